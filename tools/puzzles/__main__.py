"""draw-puzzles: the puzzle pictures of the album

draw-puzzles sheet FILE [ID...]     a contact sheet of some pictures, or of all; of one, in full size
draw-puzzles build FOLDER CACHE     all that the game shows
"""

import sys
from multiprocessing import Pool
from pathlib import Path

from PIL import Image

from drawing.cast import CastError, read_cast

from .build import build
from .group import SIZE, compose
from .puzzles import read_puzzles

_SOURCES = Path(__file__).resolve().parents[2] / "src"
_COLUMNS = 4


def _contact_sheet(puzzles):
    with Pool() as pool:
        images = pool.map(compose, puzzles, chunksize=1)
    if len(images) == 1:
        return images[0]
    width, height = SIZE[0] // 2, SIZE[1] // 2
    sheet = Image.new("RGB", (width * min(_COLUMNS, len(images)), height * -(-len(images) // _COLUMNS)))
    for i, image in enumerate(images):
        sheet.paste(image.resize((width, height), Image.LANCZOS), (i % _COLUMNS * width, i // _COLUMNS * height))
    return sheet


def main(command="", *words):
    puzzles = read_puzzles(_SOURCES / "album/content/puzzles/puzzles.list", read_cast(_SOURCES / "dating/content/cast"))
    if command == "build" and len(words) == 2:
        drawn = build(puzzles, Path(words[0]), Path(words[1]))
        if drawn:
            print(f"{drawn} new puzzle pictures")
    elif command == "sheet" and words:
        _contact_sheet([puzzle for puzzle in puzzles if not words[1:] or str(puzzle.id) in words[1:]]).save(words[0])
    else:
        sys.exit(__doc__)


try:
    main(*sys.argv[1:])
except CastError as fault:
    sys.exit(str(fault))

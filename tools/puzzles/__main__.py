"""The command line: tools/draw-puzzles --help."""

import argparse
import sys
from multiprocessing import Pool
from pathlib import Path

from PIL import Image

from people.cast import CastError, read_cast

from .build import build
from .group import SIZE, compose
from .puzzles import read_puzzles

SOURCES = Path(__file__).resolve().parents[2] / "src"


def _arguments():
    parser = argparse.ArgumentParser(prog="draw-puzzles", description="Draws the puzzle pictures of the album.")
    parser.add_argument("-j", dest="processes", type=int, help="how many processes draw; all cores if not given")
    commands = parser.add_subparsers(dest="command", required=True)

    building = commands.add_parser("build", help="all pictures that the game shows")
    building.add_argument("folder", type=Path)
    building.add_argument("cache", type=Path)

    sheet = commands.add_parser("sheet", help="a contact sheet")
    sheet.add_argument("file", type=Path, help="for example sheet.png")
    sheet.add_argument("ids", type=int, nargs="*", help="of which pictures; all if not given")
    sheet.add_argument("--columns", type=int, default=4)
    sheet.add_argument("--width", type=int, default=384, help="of one picture; 768 is full size")
    return parser.parse_args()


def _contact_sheet(puzzles, columns, width, processes):
    with Pool(processes) as pool:
        images = pool.map(compose, puzzles, chunksize=1)
    height = width * SIZE[1] // SIZE[0]
    sheet = Image.new("RGB", (width * min(columns, len(images)), height * -(-len(images) // columns)))
    for i, image in enumerate(images):
        sheet.paste(image.resize((width, height), Image.LANCZOS), (i % columns * width, i // columns * height))
    return sheet


def main():
    arguments = _arguments()
    puzzles = read_puzzles(SOURCES / "album/content/puzzles/puzzles.list", read_cast(SOURCES / "dating/content/cast"))
    if arguments.command == "build":
        drawn = build(puzzles, arguments.folder, arguments.cache, arguments.processes)
        if drawn:
            print(f"{drawn} new puzzle pictures")
        return
    chosen = [puzzle for puzzle in puzzles if not arguments.ids or puzzle.id in arguments.ids]
    _contact_sheet(chosen, arguments.columns, arguments.width, arguments.processes).save(arguments.file)


try:
    main()
except CastError as fault:
    sys.exit(str(fault))

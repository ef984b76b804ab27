"""draw-backdrops: what lies behind the board in levels

draw-backdrops sheet FILE [NAME...]    a contact sheet of some, or of all that levels show; of one, in full size
draw-backdrops build FOLDER CACHE      all that levels show

A name is level-PLACE-LIGHT, as in the templates of levels: level-harbour-dusk.
"""

import hashlib
import os
import re
import shutil
import sys
from multiprocessing import Pool
from pathlib import Path

from PIL import Image

from .picture import SIZE, compose, place_and_light

_TOOLS = Path(__file__).resolve().parents[1]
_TEMPLATES = _TOOLS.parent / "src/level/content/ingame"
_COLUMNS = 8


def _shown_names():
    texts = [path.read_text(encoding="utf-8") for path in sorted(_TEMPLATES.rglob("*ackground.xml"))]
    return sorted(set(re.findall(r"\blevel-[a-z-]+", " ".join(texts))))


def _draw(name):
    return compose(*place_and_light(name))


def _draw_into(name, entry):
    unfinished = entry.with_suffix(f".{os.getpid()}")  # another build folder may draw it, too
    _draw(name).save(unfinished, "jpeg", quality=80, optimize=True)
    unfinished.rename(entry)


def _build(folder, cache):
    folder.mkdir(parents=True, exist_ok=True)
    cache.mkdir(parents=True, exist_ok=True)
    sources = sorted([*(_TOOLS / "drawing").rglob("*.py"), *(_TOOLS / "backdrops").rglob("*.py")])
    code = hashlib.sha1(b"".join(path.read_bytes() for path in sources)).hexdigest()
    entries = {name: cache / hashlib.sha1(f"{code} {name}".encode()).hexdigest() for name in _shown_names()}
    with Pool() as pool:
        pool.starmap(_draw_into, [entry for entry in entries.items() if not entry[1].exists()], chunksize=1)
    for path in folder.glob("level-*.jpg"):
        path.unlink()
    for name, entry in entries.items():
        shutil.copyfile(entry, folder / f"{name}.jpg")


def _contact_sheet(names):
    with Pool() as pool:
        images = pool.map(_draw, names, chunksize=1)
    if len(images) == 1:
        return images[0]
    width, height = SIZE[0] // 4, SIZE[1] // 4
    sheet = Image.new("RGB", (width * min(_COLUMNS, len(images)), height * -(-len(images) // _COLUMNS)))
    for i, image in enumerate(images):
        sheet.paste(image.resize((width, height), Image.LANCZOS), (i % _COLUMNS * width, i // _COLUMNS * height))
    return sheet


def main(command="", *words):
    if command == "build" and len(words) == 2:
        _build(Path(words[0]), Path(words[1]))
    elif command == "sheet" and words:
        _contact_sheet(words[1:] or _shown_names()).save(words[0])
    else:
        sys.exit(__doc__)


try:
    main(*sys.argv[1:])
except ValueError as fault:
    sys.exit(str(fault))

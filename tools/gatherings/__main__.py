"""Fills the game's picture folder: python3 -m gatherings FOLDER CACHE FILE..."""

import hashlib
import re
import shutil
import sys
from multiprocessing import Pool
from pathlib import Path

from drawing.cast import CastError, picture_of, read_cast

from .picture import CUTS, Guest, compose

_TOOLS = Path(__file__).resolve().parents[1]
_CAST = _TOOLS.parent / "src/dating/content/cast"


def _read(path, cast):
    """A file names the place with its light, and on two lines who is there, from left to right: see docs/pictures.md."""
    fields = dict(re.findall(r"^(\w+): *(.*)", path.read_text(encoding="utf-8"), re.MULTILINE))
    guests = []
    for side in ("left", "right"):
        id_, line = fields[side].split(", ", 1)
        looks = cast[int(id_)].looks
        guests.append(Guest(looks, picture_of("gathering", f"{fields['place']}, waist, {line}", looks)))
    return path.stem, *fields["place"].split(", "), guests


def _code():
    sources = sorted([*(_TOOLS / "drawing").rglob("*.py"), *(_TOOLS / "gatherings").rglob("*.py")])
    return hashlib.sha1(b"".join(path.read_bytes() for path in sources)).hexdigest()


def _draw(name, place, light, guests, cut, target):
    unfinished = target.with_suffix(".unfinished")
    compose(place, light, name, guests, CUTS[cut]).save(unfinished, "webp", quality=86, method=4)
    unfinished.rename(target)


def main(folder, cache, files):
    folder.mkdir(parents=True, exist_ok=True)
    cache.mkdir(parents=True, exist_ok=True)
    cast = {person.id: person for person in read_cast(_CAST)}
    code, drawn, missing = _code(), [], []
    for path in files:
        try:
            gathering = _read(path, cast)
        except (ValueError, KeyError) as fault:
            raise CastError(f"{path}: {fault}") from fault
        for cut in CUTS:
            entry = cache / hashlib.sha1(repr((code, gathering, cut)).encode()).hexdigest()
            drawn.append((entry, folder / f"{path.stem}-{cut}.webp"))
            if not entry.exists():
                missing.append((*gathering, cut, entry))
    with Pool() as pool:
        pool.starmap(_draw, missing, chunksize=1)
    for entry, target in drawn:
        shutil.copyfile(entry, target)


try:
    main(Path(sys.argv[1]), Path(sys.argv[2]), [Path(file) for file in sys.argv[3:]])
except CastError as fault:
    sys.exit(str(fault))

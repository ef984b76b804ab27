"""Fills the game's picture folder. What has been drawn once, by any build folder, is taken from a cache."""

import fcntl
import filecmp
import hashlib
import os
import shutil
import time
from functools import lru_cache
from multiprocessing import Pool
from pathlib import Path
from typing import NamedTuple, Optional

from drawing import places
from drawing.cast import CastError, Person, Picture

from .cuts import portrait_images, story_images
from .living import living_layers

_PEOPLE = Path(__file__).parent
_DRAWING = _PEOPLE.parent / "drawing"
_DRAW_NOTHING = ("__main__.py", "cast.py", "sheets.py")
_KEEP_UNUSED_SECONDS = 14 * 24 * 3600


class Drawing(NamedTuple):
    """One piece of work, and one folder of the cache: a picture line, or without one her living portrait."""

    person: Person
    picture: Optional[Picture]

    def key(self):
        depends_on = (_code_digest(with_places=self.picture is not None), self.person.looks, self.picture)
        return hashlib.sha1(repr(depends_on).encode()).hexdigest()

    def images(self):
        looks = self.person.looks
        if self.picture is None:
            return {"living-" + name: image for name, image in living_layers(looks).items()}
        return (portrait_images if self.picture.key == "portrait" else story_images)(looks, self.picture)


@lru_cache(maxsize=None)
def _code_digest(with_places):
    sources = [
        path
        for path in sorted([*_PEOPLE.rglob("*.py"), *_DRAWING.rglob("*.py")])
        if path.name not in _DRAW_NOTHING and (with_places or _DRAWING / "places" not in path.parents)
    ]
    return hashlib.sha1(b"".join(path.read_bytes() for path in sources)).hexdigest()


def build(cast, folder, cache, processes=None):
    """Leaves every picture of the cast in `folder` as npcID-NAME.webp. Returns how many drawings had to be made."""
    _check_places(cast)
    drawings = [Drawing(person, picture) for person in cast for picture in (*person.pictures, None)]
    cache.mkdir(parents=True, exist_ok=True)
    # A second build that wants the same pictures waits for them rather than drawing them too.
    with open(cache / "lock", "w", encoding="utf-8") as lock:
        fcntl.flock(lock, fcntl.LOCK_EX)
        missing = [(drawing, cache / drawing.key()) for drawing in drawings if not (cache / drawing.key()).is_dir()]
        if missing:
            with Pool(processes) as pool:
                pool.starmap(_draw, missing, chunksize=1)
        _install(drawings, cache, folder)
        _forget_unused(cache)
    return len(missing)


def _check_places(cast):
    for person in cast:
        for picture in person.pictures:
            for word, known, kind in ((picture.place, places.PLACES, "place"), (picture.light, places.LIGHTS, "light")):
                if word not in known:
                    raise CastError(f'{person.file}: "{word}" is no {kind}')


def _draw(drawing, entry):
    # The entry gets its name only when it is whole, so that an interrupted build leaves nothing half made.
    unfinished = entry.with_suffix(".unfinished")
    unfinished.mkdir(exist_ok=True)
    try:
        images = drawing.images()
    except Exception as fault:
        what = drawing.picture.key if drawing.picture else "her living portrait"
        raise CastError(f"{drawing.person.file}: {what} could not be drawn: {fault!r}") from fault
    for name, image in images.items():
        is_delicate = image.mode == "RGBA" or image.width < 300
        image.save(unfinished / f"{name}.webp", quality=90 if is_delicate else 82, method=3)
    unfinished.rename(entry)


def _install(drawings, cache, folder):
    folder.mkdir(parents=True, exist_ok=True)
    stale = set(folder.glob("npc*.webp"))
    for drawing in drawings:
        entry = cache / drawing.key()
        os.utime(entry)
        for source in entry.iterdir():
            target = folder / f"npc{drawing.person.id}-{source.name}"
            if target not in stale or not filecmp.cmp(source, target, shallow=False):
                shutil.copyfile(source, target)
            stale.discard(target)
    for path in stale:
        path.unlink()


def _forget_unused(cache):
    for entry in cache.iterdir():
        if entry.is_dir() and time.time() - entry.stat().st_mtime > _KEEP_UNUSED_SECONDS:
            shutil.rmtree(entry)

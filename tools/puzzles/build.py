"""Fills the game's picture folder. What has been drawn once, by any build folder, is taken from a cache."""

import hashlib
import os
import shutil
import time
from multiprocessing import Pool
from pathlib import Path

from PIL import Image, ImageFilter

from .group import compose

_TOOLS = Path(__file__).resolve().parents[1]
_KEEP_UNUSED_SECONDS = 14 * 24 * 3600


def build(puzzles, folder, cache):
    """Leaves every picture in `folder` as puzzleID-NAME.webp. Returns how many had to be drawn."""
    cache.mkdir(parents=True, exist_ok=True)
    folder.mkdir(parents=True, exist_ok=True)
    sources = [path for package in ("drawing", "puzzles") for path in sorted((_TOOLS / package).rglob("*.py"))]
    code = hashlib.sha1(b"".join(path.read_bytes() for path in sources if path.name != "__main__.py")).hexdigest()
    entries = [(puzzle, cache / hashlib.sha1(repr((code, puzzle)).encode()).hexdigest()) for puzzle in puzzles]
    missing = [(puzzle, entry) for puzzle, entry in entries if not entry.is_dir()]
    if missing:
        with Pool() as pool:
            pool.starmap(_draw, missing, chunksize=1)
    for path in folder.glob("puzzle*.webp"):
        path.unlink()
    for puzzle, entry in entries:
        os.utime(entry)
        for source in entry.iterdir():
            shutil.copyfile(source, folder / f"puzzle{puzzle.id}-{source.name}")
    for entry in cache.iterdir():
        if time.time() - entry.stat().st_mtime > _KEEP_UNUSED_SECONDS:
            shutil.rmtree(entry, ignore_errors=True)
    return len(missing)


def _draw(puzzle, entry):
    # The entry gets its name only when it is whole. Another build folder may have been faster.
    unfinished = entry.with_name(f"{entry.name}.{os.getpid()}")
    unfinished.mkdir()
    for name, image in _images(compose(puzzle)).items():
        image.save(unfinished / f"{name}.webp", quality=84, method=3)
    try:
        unfinished.rename(entry)
    except OSError:
        shutil.rmtree(unfinished)


def _images(full):
    blurred = full.resize((192, 256), Image.LANCZOS).filter(ImageFilter.GaussianBlur(6.5))
    return {"full": full, "thumbnail": full.resize((288, 384), Image.LANCZOS), "blurred": blurred}

"""Draws the rooms: tools/draw-rooms FOLDER CACHE fills the game's folder of assets; what has been drawn once, by any
build folder, is taken from the cache. tools/draw-rooms sheet FILE.png [NAME...] shows them before, half-way and after."""

import fcntl
import hashlib
import json
import os
import shutil
import sys
import time
from multiprocessing import Pool
from pathlib import Path

from PIL import Image

from drawing import raster

from .canvas import HEIGHT, WIDTH, RoomCanvas
from .draw import draw
from .homes import HOMES

_TOOLS = Path(__file__).parents[1]
_DRAWN_WITH = (
    "drawing/svg.py",
    "drawing/curves.py",
    "drawing/colour.py",
    "drawing/raster.py",
    "drawing/places",
    "drawing/figure/props",
    "rooms",
)
_KEEP_UNUSED_SECONDS = 14 * 24 * 3600


def _digest():
    paths = [path for part in _DRAWN_WITH for path in sorted([_TOOLS / part, *(_TOOLS / part).rglob("*.py")])]
    return hashlib.sha1(b"".join(path.read_bytes() for path in paths if path.is_file())).hexdigest()


def _draw_into(folder, npc):
    images, layout = draw(f"room{npc}", HOMES[npc])
    for name, image in images.items():
        image.save(folder / f"{name}.webp", quality=88, method=3)
    (folder / f"room{npc}.json").write_text(json.dumps(layout, separators=(",", ":")))


def build(assets, cache):
    entry = cache / _digest()
    cache.mkdir(parents=True, exist_ok=True)
    with open(cache / "lock", "w", encoding="utf-8") as lock:
        fcntl.flock(lock, fcntl.LOCK_EX)
        if not entry.is_dir():
            # It gets its name only when it is whole, so that an interrupted build leaves nothing half made.
            unfinished = entry.with_suffix(".unfinished")
            unfinished.mkdir(exist_ok=True)
            with Pool() as pool:
                pool.starmap(_draw_into, [(unfinished, npc) for npc in HOMES], chunksize=1)
            unfinished.rename(entry)
        os.utime(entry)
        for old in cache.iterdir():
            if old.is_dir() and time.time() - old.stat().st_mtime > _KEEP_UNUSED_SECONDS:
                shutil.rmtree(old)
        _install(entry, assets)


def _install(entry, assets):
    for kind, folder in (("webp", assets / "pictures"), ("json", assets / "rooms")):
        folder.mkdir(parents=True, exist_ok=True)
        for stale in folder.glob(f"room*.{kind}"):
            if not (entry / stale.name).exists():
                stale.unlink()
        for source in entry.glob(f"*.{kind}"):
            shutil.copyfile(source, folder / source.name)


def _state(canvas, name):
    done = {"before": 0, "half-way": 2, "after": 8}[name]

    def is_shown(piece):
        number = piece.task + (4 if piece.state == "decoration" else 0)
        return (number >= done) if piece.state == "before" else (number < done)

    content = "".join(piece.content for piece in canvas.pieces if is_shown(piece))
    return raster.render(content, (0, 0, WIDTH, HEIGHT), (WIDTH // 2, HEIGHT // 2))


def sheet(file, names):
    homes = [home for home in HOMES.values() if not names or home.__name__.split(".")[-1] in names]
    result = Image.new("RGB", (3 * WIDTH // 2 * len(homes), HEIGHT // 2))
    for column, home in enumerate(homes):
        canvas = RoomCanvas(home.LIGHT, home.__name__)
        home.room(canvas)
        for step, name in enumerate(("before", "half-way", "after")):
            image = _state(canvas, name)
            result.paste(image, ((column * 3 + step) * WIDTH // 2, 0), image)
    result.save(file)


if sys.argv[1] == "sheet":
    sheet(sys.argv[2], sys.argv[3:])
else:
    build(Path(sys.argv[1]), Path(sys.argv[2]))

"""Fills the game's folders of films, their sounds and their thumbnails. What has been made once, by any build folder, is
taken from a cache."""

import fcntl
import hashlib
import json
import os
import shutil
import subprocess
import tempfile
import time
from multiprocessing import Pool
from pathlib import Path

import numpy

from .films import FILMS, FRAMES_PER_SECOND, SIZE

_PACKAGE = Path(__file__).parent
_KEEP_UNUSED_SECONDS = 14 * 24 * 3600
_THUMBNAIL = (SIZE[0] // 2, SIZE[1] // 2)
_PARTS = 2  # of each film, which are drawn at the same time


def build(cast, hear, assets, cache):
    """Leaves videoCg/animCgN.webm and its companions among the assets. Returns how many films had to be made."""
    cache.mkdir(parents=True, exist_ok=True)
    with open(cache / "lock", "w", encoding="utf-8") as lock:
        fcntl.flock(lock, fcntl.LOCK_EX)
        missing = [number for number in FILMS if not _entry(number, cast, cache).is_dir()]
        if missing:
            _make(missing, cast, hear, cache)
        for number in FILMS:
            _install(number, _entry(number, cast, cache), assets)
        for entry in cache.iterdir():
            if entry.is_dir() and time.time() - entry.stat().st_mtime > _KEEP_UNUSED_SECONDS:
                shutil.rmtree(entry)
    return len(missing)


def _entry(number, cast, cache):
    drawing = [path for path in (_PACKAGE.parent / "drawing").rglob("*.py") if path.name != "cast.py"]
    sources = sorted([*_PACKAGE.rglob("*.py"), *drawing, _music(number)])
    looks = repr((number, [person.looks for person in cast])).encode()
    return cache / hashlib.sha1(looks + b"".join(path.read_bytes() for path in sources)).hexdigest()


def _music(number):
    return _PACKAGE / "music" / f"{FILMS[number].__name__}.music"


def _make(numbers, cast, hear, cache):
    with tempfile.TemporaryDirectory(dir=cache) as folder:
        folder = Path(folder)
        with Pool() as pool:
            parts = [(number, part, cast, folder) for number in numbers for part in range(_PARTS)]
            pool.starmap(_draw, parts, chunksize=1)
            pool.starmap(_finish, [(number, hear, folder) for number in numbers], chunksize=1)
        for number in numbers:
            # An entry gets its name only when it is whole, so that an interrupted build leaves nothing half made.
            (folder / str(number)).rename(_entry(number, cast, cache))


# --- Drawing


def _draw(number, part, cast, folder):
    film = FILMS[number]({person.id: person for person in cast})
    count = round(film.seconds * FRAMES_PER_SECOND)
    with open(folder / f"{number}-{part}.yuv", "wb") as file:
        for i in range(count * part // _PARTS, count * (part + 1) // _PARTS):
            file.write(_yuv(film.frame(i / count)))
    if part == 0:
        (folder / str(number)).mkdir()
        film.frame(0.05).resize(_THUMBNAIL).save(folder / str(number) / "thumbnail.webp", quality=85)


def _yuv(image):
    """Brightness for each pixel, and the two colour differences for each four."""
    red, green, blue = numpy.moveaxis(numpy.asarray(image.convert("RGB")).astype(numpy.float32), 2, 0)
    brightness = 16 + 0.257 * red + 0.504 * green + 0.098 * blue
    differences = (
        128 - 0.148 * red - 0.291 * green + 0.439 * blue,
        128 + 0.439 * red - 0.368 * green - 0.071 * blue,
    )
    small = [plane.reshape(SIZE[1] // 2, 2, SIZE[0] // 2, 2).mean(axis=(1, 3)) for plane in differences]
    return b"".join(plane.round().clip(0, 255).astype(numpy.uint8).tobytes() for plane in (brightness, *small))


# --- Film and sound


def _finish(number, hear, folder):
    film = folder / str(number)
    raw = folder / f"{number}.yuv"
    with open(raw, "wb") as file:
        for part in range(_PARTS):
            file.write((folder / f"{number}-{part}.yuv").read_bytes())
    _run(
        "vpxenc", "--codec=vp8", "--i420", f"--width={SIZE[0]}", f"--height={SIZE[1]}", f"--fps={FRAMES_PER_SECOND}/1",
        "--passes=2", "--good", "--cpu-used=2", "--end-usage=cq", "--cq-level=14", "--min-q=4", "--max-q=44",
        "--target-bitrate=1800", "--kf-max-dist=9999", "--auto-alt-ref=1", "--lag-in-frames=16", "-o", film / "film.webm", raw,
    )  # fmt: skip
    score = _music(number)
    _run(hear, score, "-o", folder)
    _run("sox", "-R", folder / f"{score.stem}.wav", "-C", "4", folder / f"{number}.ogg")
    recording = (folder / f"{number}.ogg").read_bytes()
    head = json.dumps({"bus": "sfx", "loops": True, "sizes": [len(recording)]})
    (film / "sound").write_bytes(head.encode() + b"\n" + recording)


def _run(*command):
    ended = subprocess.run([str(word) for word in command], capture_output=True, check=False)
    if ended.returncode:
        raise RuntimeError(f"{command[0]} failed: {ended.stderr.decode(errors='replace')}")


def _install(number, entry, assets):
    os.utime(entry)
    for source, target in (
        ("film.webm", f"videoCg/animCg{number}.webm"),
        ("sound", f"audio/animatedCG/{number}/animCg{number}.sound"),
        ("thumbnail.webp", f"pictures/animCg{number}-thumbnail.webp"),
    ):
        (assets / target).parent.mkdir(parents=True, exist_ok=True)
        shutil.copyfile(entry / source, assets / target)

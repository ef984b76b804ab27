"""Fills the game's folder of voice lines. What has been spoken once, by any build folder, is taken from a cache."""

import hashlib
import json
import os
import shutil
import time
from multiprocessing import Pool
from pathlib import Path
from typing import NamedTuple

from .speech import LANGUAGES, speak

_KEEP_UNUSED_SECONDS = 14 * 24 * 3600


class Line(NamedTuple):
    npc: int
    voice: str
    key: str
    texts: dict  # by language


class Recording(NamedTuple):
    line: Line
    language: str

    def name(self):
        return f"{self.line.key}_{self.language}"

    def key(self):
        code = b"".join(path.read_bytes() for path in sorted(Path(__file__).parent.glob("*.py")))
        what = repr((self.line.voice, self.language, self.line.texts[self.language])).encode()
        return hashlib.sha1(code + what).hexdigest()


def read_lines(text):
    lines = []
    for row in text.splitlines():
        npc, voice, key, *texts = row.split("\t")
        lines.append(Line(int(npc), voice, key, dict(zip(LANGUAGES, texts))))
    return lines


def build(lines, folder, cache):
    """Leaves npcID/KEY_LANGUAGE.sound, an Ogg file, in the folder, and the list of them. Returns how many had to be spoken."""
    recordings = [Recording(line, language) for line in lines for language in LANGUAGES]
    cache.mkdir(parents=True, exist_ok=True)
    missing = [recording for recording in recordings if not (cache / recording.key()).exists()]
    with Pool() as pool:
        pool.starmap(_record, [(recording, cache / recording.key()) for recording in missing], chunksize=1)
    shutil.rmtree(folder, ignore_errors=True)
    for recording in recordings:
        target = folder / f"npc{recording.line.npc}" / f"{recording.name()}.sound"
        target.parent.mkdir(parents=True, exist_ok=True)
        os.utime(cache / recording.key())
        shutil.copyfile(cache / recording.key(), target)
    (folder / "voiceovers.json").write_text(json.dumps(_database(lines)), encoding="utf-8")
    for entry in cache.iterdir():
        if time.time() - entry.stat().st_mtime > _KEEP_UNUSED_SECONDS:
            entry.unlink()
    return len(missing)


def _record(recording, entry):
    # The entry gets its name only when it is whole, so that an interrupted build leaves nothing half made.
    unfinished = entry.with_name(f"{entry.name}-{os.getpid()}.ogg")
    speak(recording.line.texts[recording.language], recording.language, recording.line.voice, unfinished)
    unfinished.rename(entry)


def _database(lines):
    speakers = {}
    for line in lines:
        clips = [Recording(line, language).name() for language in LANGUAGES]
        speakers.setdefault(line.npc, []).append({"key": line.key, "clipNames": clips})
    return {"npcVoiceovers": [{"npcID": npc, "voiceoversData": spoken} for npc, spoken in speakers.items()]}

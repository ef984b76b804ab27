"""Speaks a text with one of a few voices, and leaves it as a recording.

Festival reads the text, in English or (with spanish.py) in Spanish, and says which sounds follow each other, how they are
stressed and where the speaker pauses. The engine turns that into sound; its settings make several speakers of one. At
last the recording is treated as a studio would.
"""

import math
import re
import subprocess
import tempfile
import wave
from pathlib import Path
from typing import NamedTuple

import numpy

from . import spanish


class Voice(NamedTuple):
    pitch: float  # half tones higher
    size: float  # of the throat: above 0 larger and darker, below 0 smaller and brighter
    pace: float
    melody: float  # how far the pitch rises and falls


VOICES = {
    "lively": Voice(pitch=0.8, size=-0.005, pace=0.93, melody=1.15),
    "velvet": Voice(pitch=-3.2, size=0.03, pace=0.9, melody=1.15),
    "dry": Voice(pitch=-1.4, size=0.012, pace=0.97, melody=0.8),
    "precise": Voice(pitch=0.3, size=-0.005, pace=0.96, melody=1.0),
}


class Language(NamedTuple):
    reader: str  # Festival's command
    voice: str
    encoding: str
    warp: float  # the voice's own


LANGUAGES = {
    "English": Language(
        "voice_cmu_us_slt_arctic_hts",
        "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice",
        "ascii",
        0.45,
    ),
    "Spanish": Language(
        "voice_upc_ca_ona_hts",
        "/usr/share/festival/voices/catalan/upc_ca_ona_hts/hts/upc_ca_ona.htsvoice",
        "iso-8859-15",
        0.42,
    ),
}
# The rumble goes first: it would pass for speech, and leave a pause before the first word.
_STUDIO = """highpass 85 silence 1 0.02 0.4% reverse silence 1 0.02 0.4% fade 0.05 reverse fade 0.01 pad 0.04 0.25
 equalizer 240 0.9q -2 equalizer 3000 0.8q 2.5 treble 2 6500
 compand 0.01,0.2 6:-60,-60,-30,-18,0,-6 reverb 14 40 18 100 4 -2 remix - norm -2""".split()
_LOUDNESS = -17  # dB, of every line: one who whispers is as near as one who laughs
_FRAMES_PER_SECOND = 1e7  # of a label's times


def speak(text, language, voice, file):
    """Leaves an Ogg file."""
    with tempfile.TemporaryDirectory() as folder:
        labels, sound = Path(folder) / "labels", Path(folder) / "sound.wav"
        _read(text, language, labels)
        _sing(labels, LANGUAGES[language], VOICES[voice], sound)
        if language == "Spanish":
            _breathe(labels, sound)
        treated = Path(folder) / "treated.wav"
        _run("sox", "-R", sound, "-r", "44100", treated, *_STUDIO)
        _run("sox", "-R", treated, "-C", "4", file, "gain", "-l", f"{_LOUDNESS - _loudness(treated):.2f}")


def _loudness(sound):
    """As ITU-R BS.1770 measures it: high tones count more, low ones less, and pauses don't."""
    with wave.open(str(sound)) as file:
        rate, samples = file.getframerate(), numpy.frombuffer(file.readframes(-1), numpy.int16) / 32768
    tones = numpy.fft.rfftfreq(len(samples), 1 / rate)
    heard = tones**2 / (tones**2 + 38**2) * (1 + 0.585 * tones**2 / (tones**2 + 1500**2))
    samples = numpy.fft.irfft(numpy.fft.rfft(samples) * heard, len(samples))
    block = min(int(0.1 * rate), len(samples))
    levels = numpy.mean(samples[: len(samples) // block * block].reshape(-1, block) ** 2, axis=1)
    return 10 * math.log10(2 * numpy.mean(levels[levels > numpy.mean(levels) / 10])) - 0.7


def _run(*command):
    ended = subprocess.run([str(word) for word in command], capture_output=True, check=False)
    if ended.returncode:
        raise RuntimeError(f"{command[0]} failed: {ended.stderr.decode(errors='replace')}")


# --- Reading


def _plain(text):
    """Without the signs that nobody speaks. Shouted words are words, not initials."""
    text = re.sub(r"\b[A-ZÁÉÍÓÚÑ]{2,}\b", lambda shouted: shouted[0].lower(), text)
    text = text.replace("’", "'").replace("…", ",").replace("—", ", ")
    return re.sub(r'["“”«»¿¡()]', "", text)


def _dictionary(text):
    """Festival's entries for all words of a Spanish text."""
    entries = []
    for word in sorted(set(re.findall(r"[a-záéíóúüñ]+", text.lower()))):
        sounds = " ".join(
            f"(({' '.join({'x': 'S'}.get(sound, sound) for sound in syllable.sounds)}) {int(syllable.isStressed)})"
            for syllable in spanish.syllables(word)
        )
        entries.append(f'(lex.add.entry \'("{word}" nil ({sounds})))')
    return "\n".join(entries)


def _read(text, language, labels):
    text = _plain(text)
    script = f"""({LANGUAGES[language].reader})
{_dictionary(text) if language == "Spanish" else ""}
(set! spoken (utt.synth (Utterance Text "{text}")))
(hts_dump_feats spoken hts_feats_list "{labels}")
"""
    file = labels.with_suffix(".scm")
    file.write_bytes(script.encode(LANGUAGES[language].encoding))
    _run("festival", "-b", file)


# --- Sounding


def _sing(labels, language, voice, sound):
    """Turns the labels into sound, and gives them the times at which it speaks them."""
    settings = {
        "-m": language.voice,
        "-a": language.warp + voice.size,
        "-fm": voice.pitch,
        "-r": voice.pace,
        "-jf": voice.melody,
        "-b": 0.15,
        "-od": labels.with_suffix(".timed"),
        "-ow": sound,
    }
    _run("hts_engine", *[word for pair in settings.items() for word in pair], labels)


def _breathe(labels, sound):
    """The Spanish "j": breath that already has the shape of the vowel after it."""
    with wave.open(str(sound)) as file:
        form, samples = file.getparams(), numpy.frombuffer(file.readframes(-1), numpy.int16).astype(float)
    timed = [line.split() for line in labels.with_suffix(".timed").read_text().splitlines()]
    spoken = [(int(start), int(end), re.search(r"-(.+?)\+", label)[1]) for start, end, label in timed]
    for (_, _, before), (start, end, name) in zip(spoken, spoken[1:]):
        if name in "SZ" and before != "t":
            first, last = (int(time / _FRAMES_PER_SECOND * form.framerate) for time in (start, end))
            _breathe_between(samples, first, last, form.framerate)
    with wave.open(str(sound), "w") as file:
        file.setparams(form)
        file.writeframes(samples.clip(-32768, 32767).astype(numpy.int16).tobytes())


def _breathe_between(samples, first, last, rate):
    vowel = samples[last + rate // 50 : last + rate // 50 + rate // 25]
    shape = _shape_of(vowel * numpy.hanning(len(vowel)), order=18)
    noise = numpy.random.default_rng(first).standard_normal(last - first)
    breath = numpy.zeros(len(noise) + len(shape))
    for at, value in enumerate(noise, len(shape)):
        breath[at] = value - shape @ breath[at - len(shape) : at][::-1]
    breath = numpy.diff(breath[len(shape) - 1 :])  # less of the low tones, which belong to the voice
    breath *= 0.22 * math.sqrt(numpy.mean(vowel**2) / max(numpy.mean(breath**2), 1e-9))
    edge = min(rate // 100, len(breath) // 2)
    fade = numpy.concatenate(
        [numpy.linspace(0, 1, edge), numpy.ones(len(breath) - 2 * edge), numpy.linspace(1, 0, edge)]
    )
    samples[first:last] = samples[first:last] * (1 - fade) + breath * fade


def _shape_of(samples, order):
    """The filter that the mouth is: each sample as a sum of those before it."""
    size = len(samples)
    similar = [samples[: size - lag] @ samples[lag:] for lag in range(order + 1)]
    similar[0] *= 1.0001
    grid = numpy.array([[similar[abs(row - column)] for column in range(order)] for row in range(order)])
    return -numpy.linalg.solve(grid, numpy.array(similar[1:]))

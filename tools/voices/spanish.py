"""How Spanish words sound, in the sounds of the voice that speaks them.

No Spanish voice is to be had that sounds like a person, but a Catalan one is, and it has all the sounds that Spanish
needs but one: the "j". It is spoken as a "k" here, and breathed afterwards (speech.py).
"""

import re
from typing import NamedTuple

_VOWELS = "aeiouáéíóúü"
_PLAIN = str.maketrans("áéíóúü", "aeiouu")
_ACCENTED = "áéíóú"
_CLUSTERS = {"pr", "pl", "br", "bl", "tr", "dr", "kr", "kl", "gr", "gl", "fr", "fl"}

# Each spelling with its sounds: the first that fits counts. "x" is the "j".
_SPELLINGS = [
    (re.compile(pattern), sounds)
    for pattern, sounds in (
        (r"ch", ["tS"]),
        (r"ll", ["L"]),
        (r"rr", ["rr"]),
        (r"(?:^|(?<=[nls]))r", ["rr"]),
        (r"qu", ["k"]),
        (r"gu(?=[eiéí])", ["g"]),
        (r"g(?=[eiéí])|j", ["x"]),
        (r"c(?=[eiéí])|z", ["s"]),
        (r"c|k", ["k"]),
        (r"ñ", ["J"]),
        (r"v", ["b"]),
        (r"x", ["k", "s"]),
        (r"h", []),
        (r"y$", ["i"]),
        (r"y", ["L"]),
    )
]
_UNSTRESSED = set(
    """el la los las un una de del a al en y e o u que me te se le les lo nos mi tu su mis tus sus con por para si
    como cuando donde pero porque sin ni""".split()
)


class Syllable(NamedTuple):
    sounds: list
    isStressed: bool


def _sounds(word):
    sounds, at = [], 0
    while at < len(word):
        for pattern, spoken in _SPELLINGS:
            match = pattern.match(word, at)
            if match:
                sounds += spoken
                at = match.end()
                break
        else:
            sounds.append(word[at])
            at += 1
    return sounds


def _is_vowel(sound):
    return sound in _VOWELS


def _glides(first, second):
    """Whether two vowels that follow each other share a syllable."""
    return (first in "iuü" or second in "iuü") and first not in "íú" and second not in "íú"


def _split(sounds):
    """The sounds of each syllable."""
    cores = []
    for at, sound in enumerate(sounds):
        if not _is_vowel(sound):
            continue
        if cores and cores[-1][-1] == at - 1 and _glides(sounds[at - 1], sound):
            cores[-1].append(at)
        else:
            cores.append([at])
    starts = [0]
    for before, after in zip(cores, cores[1:]):
        between = after[0] - before[-1] - 1
        joined = between >= 2 and "".join(sounds[after[0] - 2 : after[0]]) in _CLUSTERS
        starts.append(after[0] - (2 if joined else min(between, 1)))
    return [sounds[start:end] for start, end in zip(starts, [*starts[1:], len(sounds)])]


def _stressed(word, syllables):
    for number, sounds in enumerate(syllables):
        if any(sound in _ACCENTED for sound in sounds):
            return number
    return max(len(syllables) - (2 if word[-1] in _VOWELS + "ns" else 1), 0)


def _spoken(sounds, is_stressed):
    vowels = [at for at, sound in enumerate(sounds) if _is_vowel(sound)]
    strong = [at for at in vowels if sounds[at] not in "iuü"]
    core = (strong or vowels or [None])[-1 if not strong else 0]
    spoken = []
    for at, sound in enumerate(sounds):
        if sound == "tS":
            spoken += ["t", "S"]
        elif not _is_vowel(sound):
            spoken.append(sound)
        elif at == core:
            spoken.append(sound.translate(_PLAIN) + ("1" if is_stressed else ""))
        else:
            spoken.append({"i": "j", "u": "w"}.get(sound.translate(_PLAIN), sound))
    return spoken


def syllables(word):
    word = word.lower()
    split = _split(_sounds(word))
    stressed = None if word in _UNSTRESSED else _stressed(word, split)
    return [Syllable(_spoken(sounds, number == stressed), number == stressed) for number, sounds in enumerate(split)]

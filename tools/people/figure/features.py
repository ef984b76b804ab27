"""The measures of one face: those of its shape, and the small differences that make it hers alone."""

import random
from dataclasses import dataclass
from typing import NamedTuple

from ..colour import INK, brightness, mix
from .skin import Skin, skin_of


class Nose(NamedTuple):
    ridge: str  # From between the eyes over the tip to the base.
    wing: float  # The x of the near nostril's wing.
    base: float  # The y of its underside.


class Skull(NamedTuple):
    jaw: str  # From the far temple round the chin to below the ear.
    scale: tuple  # Of the whole head, hair and all.
    nose: Nose
    mouth_y: float
    mouth_width: float
    lip_fullness: float


SKULLS = {
    "oval": Skull("73,-40 72,-8 76,20 71,52 56,84 39,105 22,110 -8,101 -44,75 -62,44 -70,15", (0.96, 1),
                  Nose("28,-6 29,10 34,26 38,36 33,44", 11, 45), 68, 1, 1),
    "round": Skull("73,-40 73,-8 79,24 77,56 62,85 41,102 20,106 -16,99 -50,76 -67,44 -72,15", (1.02, 0.98),
                   Nose("27,2 28,14 33,25 38,33 34,41", 7, 42), 65, 0.97, 1.12),
    "heart": Skull("75,-40 73,-8 77,16 69,48 52,81 36,103 24,107 4,99 -36,70 -59,42 -70,15", (0.99, 0.99),
                   Nose("27,-2 27,12 32,24 38,31 33,40", 13, 41), 64, 0.9, 1.02),
    "square": Skull("73,-40 72,-8 75,20 73,54 66,83 47,105 22,110 -10,105 -50,83 -64,52 -70,15", (0.97, 1),
                    Nose("28,-8 31,9 36,26 39,37 34,45", 9, 46), 69, 1.08, 0.88),
    "long": Skull("71,-40 70,-8 73,20 69,58 57,93 41,115 23,120 -4,112 -42,83 -59,48 -68,15", (0.91, 1.01),
                  Nose("28,-9 33,8 40,26 42,41 34,50", 12, 50), 74, 1.02, 0.92),
    "diamond": Skull("70,-40 71,-10 80,17 73,48 57,82 39,108 23,112 1,104 -40,75 -63,42 -71,15", (0.96, 1.01),
                     Nose("27,-2 29,13 35,27 41,37 36,45", 5, 46), 70, 1.08, 1.25),
}

MARKS = ("freckles", "mole", "dimples")

# The near brow from its inner end; the far one is its foreshortened mirror image.
_BROWS = ("3,-21 -7,-24.5 -20,-27.5 -32,-27.5 -44,-20",  # softly arched
          "3,-22 -7,-23.5 -20,-25 -32,-25 -43,-21.5",  # straight
          "2,-22 -7,-27 -19,-29.5 -32,-27 -43,-19",  # round
          "3,-20 -8,-24 -21,-28 -32,-30 -44,-22")  # angled


@dataclass(frozen=True)
class Features:
    skull: Skull
    skin: Skin
    marks: tuple
    years: float  # How far age shows: 0 up to 26 years, 1 at 65.
    eye_shape: str
    iris: str
    eye_size: float
    eye_spacing: float
    eye_slant: float
    eyeliner: float  # 0 is none, 1 a full wing.
    brow: str
    brow_width: float
    brow_colour: str
    lip_colour: str
    lip_fullness: float
    mouth_width: float


def features_of(person):
    """The small differences follow from her name, so they are the same in every picture."""
    dice = random.Random(person.name)
    skull = SKULLS[person.face]
    skin = skin_of(person.skin)
    years = min(max((person.looks_age - 26) / 39, 0), 1)
    hair = INK if person.hair.word in ("hijab", "headwrap") else person.hair.colour
    return Features(
        skull=skull, skin=skin, marks=person.marks, years=years, eye_shape=person.eyes.word, iris=person.eyes.colour,
        eye_size=dice.uniform(0.98, 1.1) - 0.09 * years, eye_spacing=dice.uniform(-1.5, 2),
        eye_slant=dice.uniform(-2, 6) - 4 * years, eyeliner=dice.choice((0.15, 0.5, 0.7, 1)) * (1 - 0.5 * years),
        brow=dice.choice(_BROWS), brow_width=dice.uniform(0.8, 1.3),
        brow_colour=mix(mix(hair, "#5a3428", 0.25 + 0.4 * brightness(hair)), INK, 0.75 - 0.7 * brightness(skin.base)),
        lip_colour=person.lips, mouth_width=skull.mouth_width * dice.uniform(0.95, 1.06),
        lip_fullness=skull.lip_fullness * dice.uniform(0.9, 1.12) * (1.32 - 0.38 * brightness(skin.base) - 0.2 * years))

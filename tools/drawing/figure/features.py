"""The measures of one face: those of its shape, and the small differences that make it hers alone."""

import random
from dataclasses import dataclass
from typing import NamedTuple

from ..colour import INK, brightness, mix
from ..curves import points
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
    "oval": Skull(
        "73,-40 72,-8 76,20 70,51 54,81 37,101 22,105 -4,97 -42,71 -61,42 -70,15",
        (0.98, 1),
        Nose("27,-4 28,10 33,25 37,34 32,42", 12, 43),
        65,
        1,
        1,
    ),
    "round": Skull(
        "73,-40 73,-8 78,24 73,53 57,81 38,98 21,102 -7,95 -44,71 -64,42 -71,15",
        (1.02, 0.99),
        Nose("27,4 28,14 32,24 36,32 32,39", 9, 40),
        62,
        0.97,
        1.1,
    ),
    "heart": Skull(
        "75,-40 73,-8 77,17 69,48 52,79 36,99 24,103 4,96 -36,69 -59,42 -70,15",
        (1.01, 0.99),
        Nose("27,0 27,12 31,23 37,30 32,38", 14, 39),
        61,
        0.92,
        1.02,
    ),
    "square": Skull(
        "73,-40 72,-8 75,20 71,51 59,78 40,99 22,103 -2,98 -45,73 -62,46 -70,15",
        (0.97, 1),
        Nose("28,-7 30,9 35,25 38,35 33,43", 10, 44),
        65,
        1.07,
        1,
    ),
    "long": Skull(
        "71,-40 70,-8 73,20 68,55 54,87 38,108 23,112 0,105 -40,78 -59,46 -68,15",
        (0.94, 1.01),
        Nose("28,-8 32,8 38,25 40,38 33,46", 12, 47),
        69,
        1.02,
        0.96,
    ),
    "diamond": Skull(
        "70,-40 71,-10 79,18 72,48 55,80 38,103 23,107 2,100 -38,72 -62,42 -71,15",
        (0.98, 1.01),
        Nose("27,0 29,13 34,26 39,35 35,43", 7, 44),
        66,
        1.06,
        1.18,
    ),
}

_CHEEKS = {"slim": -0.5, "athletic": 0, "full": 2}

MARKS = ("freckles", "mole", "dimples")

# The near brow from its inner end; the far one is its foreshortened mirror image.
_BROWS = (
    "3,-22.5 -7,-25.5 -20,-27.5 -32,-26.5 -44,-19.5",  # softly arched
    "3,-22 -7,-23.5 -20,-25 -32,-25 -43,-21.5",  # straight
    "2,-22 -7,-27 -19,-29.5 -32,-27 -43,-19",  # round
    "3,-22.5 -8,-25.5 -21,-28 -32,-28.5 -44,-21",
)  # angled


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


def _fleshed(skull, flesh):
    """The skull with more or less on cheeks and jaw."""
    outward = (
        (0, 0),
        (0, 0),
        (0.3, 0),
        (0.8, 0.2),
        (1, 0.6),
        (0.6, 0.6),
        (0, 0.5),
        (-0.6, 0.8),
        (-0.9, 0.8),
        (-0.6, 0.2),
        (0, 0),
    )
    return skull._replace(
        jaw=[point.moved(dx * flesh, dy * flesh) for point, (dx, dy) in zip(points(skull.jaw), outward)]
    )


def features_of(looks):
    """The small differences follow from her name, so they are the same in every picture."""
    dice = random.Random(looks.name)
    skull = _fleshed(SKULLS[looks.face], _CHEEKS[looks.build] + dice.uniform(-1, 1))
    skin = skin_of(looks.skin)
    years = min(max((looks.looks_age - 26) / 39, 0), 1)
    hair = INK if looks.hair.word in ("hijab", "headwrap") else looks.hair.colour
    return Features(
        skull=skull,
        skin=skin,
        marks=looks.marks,
        years=years,
        eye_shape=looks.eyes.word,
        iris=looks.eyes.colour,
        eye_size=dice.uniform(1.1, 1.2) - 0.11 * years,
        eye_spacing=dice.uniform(0, 2.5),
        eye_slant=dice.uniform(-1, 5) - 4 * years,
        eyeliner=dice.choice((0.35, 0.6, 0.8, 1)) * (1 - 0.5 * years),
        brow=dice.choice(_BROWS),
        brow_width=dice.uniform(0.8, 1.3),
        brow_colour=mix(mix(hair, "#5a3428", 0.25 + 0.4 * brightness(hair)), INK, 0.75 - 0.7 * brightness(skin.base)),
        lip_colour=mix(looks.lips, skin.shade, 0.22),
        mouth_width=skull.mouth_width * dice.uniform(0.95, 1.06),
        lip_fullness=skull.lip_fullness * dice.uniform(0.9, 1.12) * (1.38 - 0.38 * brightness(skin.base) - 0.2 * years),
    )

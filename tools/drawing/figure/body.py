"""One body in one stance.

Clothes and poses are drawn once, for a slim woman who stands straight. `Body.fit` bends such a drawing to her build
and to the swing of her shoulders and hips, so every garment fits everybody.
"""

import math
import random
from typing import NamedTuple

from .. import svg
from ..curves import Point, points


class Build(NamedTuple):
    """How much wider than the drawing she is at each place."""

    neck: float
    shoulders: float
    bust: float
    waist: float
    hips: float
    limbs: float


BUILDS = {
    "slim": Build(0.97, 0.98, 0.98, 1, 1.02, 0.98),
    "athletic": Build(1.08, 1.12, 1.08, 1.12, 1.06, 1.13),
    "full": Build(1.16, 1.1, 1.25, 1.44, 1.26, 1.3),
}


class Stance(NamedTuple):
    sway: float  # How far the hips swing to the far side; the shoulders tilt against them.
    near_leg: str  # Knee and ankle.
    far_leg: str


AT_EASE = Stance(-20, "-36,660 -22,935", "50,652 92,922")
ANKLES_CROSSED = Stance(18, "-4,658 46,938", "36,655 -30,920")
PLANTED = Stance(-14, "-50,660 -48,936", "68,648 104,920")

SEATED = Stance(0, "96,436 62,668", "160,416 168,650")

SHADOW = "#56184f"  # Laid thinly over any cloth, it gives the shadow tone, and patterns show through it.


def _interpolated(table, y):
    if y <= table[0][0]:
        return table[0][1]
    for (top, above), (bottom, below) in zip(table, table[1:]):
        if y <= bottom:
            share = (y - top) / (bottom - top)
            return above + (below - above) * share * share * (3 - 2 * share)
    return table[-1][1]


class Body:
    def __init__(self, looks, features, stance, lean, barefoot=False):
        dice = random.Random(looks.name + " body")
        build = BUILDS[looks.build]
        weight = dice.uniform(-0.02, 0.07) + 0.06 * features.years
        self.lean = lean
        self.skin = features.skin
        self.years = features.years
        self.stance = stance
        self.barefoot = barefoot
        self.limbs = build.limbs + weight * 0.8
        self._widths = (
            (-25, build.neck),
            (25, build.shoulders + weight * 0.4),
            (125, build.bust + weight),
            (225, build.waist + weight * 1.5),
            (350, build.hips + weight),
            (935, 1),
        )
        self._sways = ((20, 0), (330, stance.sway), (935, 0))
        self._tilts = ((-30, 0), (20, stance.sway * 0.0042), (280, stance.sway * -0.005), (700, 0))

    def fit(self, source):
        return [self._fitted(point) for point in points(source)]

    def at(self, x, y):
        return self._fitted(Point(x, y))

    def fit_lines(self, text):
        """Several lines, with "|" between them."""
        return [self.fit(line) for line in text.split("|")]

    def _fitted(self, point):
        on_trunk = min(max(point.x, -110), 110)  # What is beside the trunk moves with its edge.
        x = point.x + on_trunk * (_interpolated(self._widths, point.y) - 1) + _interpolated(self._sways, point.y)
        x += max(point.y - 330, 0) * math.tan(math.radians(self.lean))  # Her legs stay upright when she leans.
        return Point(x, point.y + on_trunk * _interpolated(self._tilts, point.y), point.width, point.corner)

    def neck(self):
        """The skin of neck and chest, with the shadow of the head."""
        skin = self.skin
        shape = self.fit("-42,-110! -36,-70 -35,-38 -44,-16 -76,2! -70,120! 66,120! 60,2! 30,-14 21,-36 22,-100!")
        under_chin = self.fit("-70,-120! 40,-120! 30,-42! 8,-22 -16,-20 -30,-6 -40,30! -70,30!")
        inside = (
            svg.fill(under_chin, svg.gradient([(0.4, skin.shade), (1, skin.shade, 0.35)]))
            + svg.ellipse(0, -44, 44, 20, svg.glow(skin.line), 0.45)
            + svg.slivers(self.fit_lines("-52,5 -26,5 -4,12|14,12 30,6 50,5|0,5 5,11 10,5"), skin.shade, 3.4)
            + svg.ellipse(18, 34, 34, 18, svg.glow(skin.lit), 0.5)
            + svg.slivers(
                self.fit_lines("-28,-26 -6,-15 18,-22|-24,-14 -4,-6 16,-11"), skin.line, 1.1, max(self.years - 0.4, 0)
            )
        )
        return svg.solid(shape, skin.base, inside, skin.line, 0.9)

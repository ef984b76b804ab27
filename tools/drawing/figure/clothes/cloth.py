"""Cloth: a colour with its tones, and perhaps a pattern."""

from ... import svg
from ...colour import CREAM, PLUM, YELLOW, brightness, lit, mix, multiply, shade
from ...curves import Point, turned


def _flower(x, y, ink):
    petals = (turned(Point(x, y - 5), 72 * i, (x, y)) for i in range(5))
    return "".join(svg.circle(p.x, p.y, 3.4, ink, 0.9) for p in petals) + svg.circle(x, y, 2.5, YELLOW.light)


def _star(x, y, radius, ink):
    return svg.fill(
        [turned(Point(x, y - radius * (0.45 if i % 2 else 1), corner=True), 36 * i, (x, y)) for i in range(10)], ink
    )


# Each gives the size of a square tile and what is printed on it.
PATTERNS = {
    "stripes": lambda ink: (22, svg.rectangle(0, 6, 22, 7.5, ink, opacity=0.9)),
    "dots": lambda ink: (36, svg.circle(9, 9, 3.8, ink, 0.9) + svg.circle(27, 27, 3.8, ink, 0.9)),
    "flowers": lambda ink: (
        66,
        _flower(14, 14, ink)
        + _flower(47, 45, ink)
        + svg.ellipse(44, 14, 5, 2, ink, 0.5, 30)
        + svg.ellipse(14, 48, 5, 2, ink, 0.5, -40),
    ),
    "checks": lambda ink: (
        40,
        svg.rectangle(0, 4, 40, 15, PLUM, opacity=0.24)
        + svg.rectangle(4, 0, 15, 40, PLUM, opacity=0.24)
        + svg.stroke("M0 30H40M30 0V40", ink, 1.5, 0.5),
    ),
    "stars": lambda ink: (
        56,
        _star(13, 14, 7, ink) + _star(41, 41, 5, ink) + svg.circle(42, 12, 1.5, ink) + svg.circle(12, 44, 1.5, ink),
    ),
    "knit": None,  # A band across the chest, which the top draws.
    "oily": None,  # As it looks after an hour under a car.
}


class Cloth:
    def __init__(self, colour, pattern=""):
        self.dye, self.pattern = colour, pattern
        # Cloth is never as pure as paint, and the darkest must leave room for its shadows.
        self.colour = mix(colour, "#d8c4d4", 0.07 + max(0.3 - brightness(colour), 0) * 0.5)
        self.shade, self.lit = shade(self.colour), lit(self.colour)
        self.deep = multiply(self.colour, mix("#8c6c9c", "#c4a4b8", brightness(colour) ** 2))
        self.shadow = mix(
            "#3c1050", multiply(self.colour, multiply(self.colour, "#a07090")), 0.55
        )  # To be laid on thinly.
        self.ink = CREAM if brightness(colour) < 0.8 else "#3d5a9c"

    def plain(self, lighter=0):
        return Cloth(mix(self.dye, self.lit, lighter))

    def fill(self, shape, turn=0):
        drawn = svg.fill(shape, self.colour)
        if PATTERNS.get(self.pattern):
            size, tile = PATTERNS[self.pattern](self.ink)
            drawn += svg.fill(shape, svg.pattern(tile, size, turn - 3))
        return drawn

    def panel(self, shape, inside=""):
        """A part of a garment with its edge."""
        return self.fill(shape) + svg.solid(shape, "none", inside, self.deep, 1.2)


SHIRT = Cloth("#fffaf0")

"""What places are painted on: shapes in their own colours, graded by the light, collected in layers.

A paint is a colour, a tuple of colours (a gradient from top to bottom) or `Across` (from left to right). The sun
stands on the right; the whole place is mirrored for the other side.
"""

import math
import random
from contextlib import contextmanager

from .. import svg
from ..colour import mix
from ..stage import BLEED, FLOOR, SHEET
from .palette import darker, faded, lighter, shaded

WIDTH, HEIGHT = SHEET[2:]
MIDDLE = WIDTH / 2
SHIFT = 44  # How far a seed may move the place to either side.
LEFT = BLEED[0] - SHIFT - 16
RIGHT = WIDTH - LEFT
BOTTOM = HEIGHT + 40
HORIZON = 520


def size_at(y):
    """How large a thing that stands on the ground at `y` looks, against one beside the figure."""
    return (y - HORIZON) / (FLOOR - HORIZON)


def ground_x(offset, y):
    """Where a line that passes `offset` beside the figure and runs into the distance crosses `y`."""
    return MIDDLE + offset * size_at(y)


def spread(first, last, count):
    """`count` evenly spaced values, both ends included."""
    return [first + (last - first) * step / max(1, count - 1) for step in range(count)]


def outline(points):
    return "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in points) + "Z"


def disc(x, y, radius):
    """A circle as path data, so that hundreds can share one element."""
    arc = f"a{radius:.1f} {radius:.1f} 0 1 1"
    return f"M{x - radius:.1f} {y:.1f}{arc} {2 * radius:.1f} 0{arc} {-2 * radius:.1f} 0Z"


def oblong(x, y, width, height):
    return f"M{x:.1f} {y:.1f}h{width:.1f}v{height:.1f}h{-width:.1f}Z"


def spokes(x, y, inner, outer, count):
    """Lines that run outwards, evenly around a point."""
    return "".join(f"M{x + across * inner:.1f} {y + down * inner:.1f}L{x + across * outer:.1f} {y + down * outer:.1f}"
                   for across, down in around(count))


def around(count):
    """Evenly spaced directions."""
    return [(math.cos(step * math.tau / count), math.sin(step * math.tau / count)) for step in range(count)]


def arch(x, y, width, height):
    """An oblong with a round top."""
    return f"M{x} {y + height}V{y + width / 2}a{width / 2} {width / 2} 0 0 1 {width} 0V{y + height}Z"


def sliver(x, y, reach_x, reach_y, width):
    """A shape pointed at both ends: a leaf, a blade of grass, a ripple."""
    length = (reach_x ** 2 + reach_y ** 2) ** 0.5 or 1
    side_x, side_y = reach_y / length * width, -reach_x / length * width
    return (f"M{x:.1f} {y:.1f}q{reach_x / 2 + side_x:.1f} {reach_y / 2 + side_y:.1f} {reach_x:.1f} {reach_y:.1f}"
            f"q{-reach_x / 2 - side_x:.1f} {-reach_y / 2 - side_y:.1f} {-reach_x:.1f} {-reach_y:.1f}Z")


class Across(tuple):
    """A gradient from left to right."""


def rounded(colour):
    """The paint of a column, a pot or a trunk."""
    return Across((darker(colour, 0.28), colour, lighter(colour, 0.22), colour))


class Canvas:
    def __init__(self, light, indoors, seed):
        self.light = light
        self.random = random.Random(seed)
        self.layers = {"background": [], "middle": [], "foreground": [], "seat": [], "table": []}
        self.mirrored = False  # Whether the whole place will be: only a clock minds.
        self.snowy = light.snowing and not indoors  # Whether ground, roofs and plants are drawn under snow.
        self._elements = self.layers["middle"]
        self._grade = light.indoors if indoors else light.outdoors
        self._distance = 0.0

    # Chance

    def between(self, low, high):
        return self.random.uniform(low, high)

    def pick(self, *choices):
        return self.random.choice(choices)

    def chance(self, share):
        return self.random.random() < share

    def scatter(self, count, left, top, right, bottom):
        """Random points, the farthest first."""
        points = [(self.between(left, right), self.between(top, bottom)) for _ in range(count)]
        return sorted(points, key=lambda point: point[1])

    # Where and how the next shapes are painted

    @contextmanager
    def _changed(self, name, value):
        before = getattr(self, name)
        setattr(self, name, value)
        yield
        setattr(self, name, before)

    @contextmanager
    def _group(self, wrap):
        elements = []
        with self._changed("_elements", elements):
            yield
        self._elements.append(wrap("".join(elements)))

    def layer(self, name):
        return self._changed("_elements", self.layers[name])

    def background(self):
        return self.layer("background")

    def foreground(self):
        return self.layer("foreground")

    def at(self, x, y, scale=1.0, turn=0.0, mirrored=False):
        return self._group(lambda content: svg.placed(content, x, y, scale, turn, mirrored))

    def clipped(self, path):
        return self._group(lambda content: svg.clipped(path, content))

    def distant(self, distance):
        """Fades into the haze: 0 not at all, 1 wholly."""
        return self._changed("_distance", distance)

    def shining(self):
        """For what gives light itself, and so keeps its colour."""
        return self._changed("_grade", None)

    @contextmanager
    def outdoors(self):
        """For the view from a window."""
        with self._changed("_grade", self.light.outdoors), self._changed("snowy", self.light.snowing):
            yield

    def lamplit(self):
        """For what stands under lamps out of doors: a stall, a shop window."""
        return self._changed("_grade", self.light.indoors)

    def sunlit(self, colour, share=0.35):
        return mix(colour, self.light.sun, share)

    # Shapes

    def path(self, path, paint, opacity=1.0):
        if path:
            self._elements.append(svg.fill(path, self._paint(paint), opacity))

    def polygon(self, points, paint, opacity=1.0):
        self.path(outline(points), paint, opacity)

    def line(self, path, colour, width, opacity=1.0):
        if path:
            self._elements.append(svg.stroke(path, self._graded(colour), width, opacity))

    def rect(self, x, y, width, height, paint, radius=0, opacity=1.0):
        self._elements.append(svg.rectangle(x, y, width, height, self._paint(paint), radius, opacity))

    def band(self, top, bottom, paint, opacity=1.0):
        """Right across the picture."""
        self.rect(LEFT, top, RIGHT - LEFT, bottom - top, paint, opacity=opacity)

    def ellipse(self, x, y, radius_x, radius_y, paint, opacity=1.0):
        self._elements.append(svg.ellipse(x, y, radius_x, radius_y, self._paint(paint), opacity))

    def circle(self, x, y, radius, paint, opacity=1.0):
        self.ellipse(x, y, radius, radius, paint, opacity)

    def ring(self, x, y, radius, colour, width, opacity=1.0):
        self.line(disc(x, y, radius), colour, width, opacity)

    def box(self, x, y, width, height, colour, radius=3):
        """A solid: a light upper edge, a front that darkens downwards, a dark lower edge."""
        edge = min(4, height / 4)
        self.rect(x, y, width, height, darker(colour, 0.35), radius)
        self.rect(x, y, width, height - edge, shaded(colour), radius)
        self.rect(x, y, width, edge, lighter(colour, 0.35), min(radius, edge))

    def ball(self, x, y, radius, colour):
        self.circle(x, y, radius, (lighter(colour, 0.2), colour, darker(colour, 0.25)))
        self.ellipse(x + radius * 0.3, y - radius * 0.42, radius * 0.28, radius * 0.2, lighter(colour, 0.7), 0.8)

    def glow(self, x, y, radius, colour, opacity=0.6, height=None):
        """Soft light, without the cost of a blur."""
        if opacity > 0:
            paint = svg.glow(colour)
            self._elements.append(svg.ellipse(x, y, radius, height or radius, paint, min(1, opacity * 0.8)))

    def shadow(self, x, y, radius, height=None, opacity=0.55):
        """The soft shadow under a thing."""
        self.glow(x, y, radius, "#24103c", opacity, height or radius * 0.2)

    def shadow_below(self, x, y, width, height, opacity=0.35):
        """The shadow that a shelf or a roof throws on the wall under it."""
        self.rect(x, y, width, height, (faded("#2e1646", opacity), faded("#2e1646")))

    # From a paint to SVG

    def _graded(self, colour):
        graded = self._grade.apply(colour) if self._grade else colour
        return mix(graded, self.light.haze, self._distance)

    def _paint(self, paint):
        if isinstance(paint, str):
            return self._graded(paint)
        stops = "".join(f'<stop offset="{offset:.2f}" stop-color="{self._graded(colour)}" '
                        f'stop-opacity="{int(colour[7:] or "ff", 16) / 255:.2f}"/>'
                        for offset, colour in zip(spread(0, 1, len(paint)), paint))
        return svg.define("linearGradient", "" if isinstance(paint, Across) else 'x2="0" y2="1"', stops)

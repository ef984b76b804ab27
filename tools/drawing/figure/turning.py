"""A second turn of the head. Every head is drawn once, in three-quarter view; this turns it nearly to the front.

It bends the finished drawing: what is nearest to us moves farthest, as on a skull that turns.
"""

import math
import re

from .. import svg
from ..curves import Point

_REACH = 20  # How far what is nearest to us moves. The outline of the skull stays.

_TAG = re.compile(r"<(/?)(\w+)([^>]*?)(/?)>")
_STEP = re.compile(r"([A-Za-z])([^A-Za-z]*)")
_NUMBER = re.compile(r"[-+]?(?:\d+\.?\d*|\.\d+)")
_NUMBERS_IN_STEP = {"M": 2, "L": 2, "H": 1, "V": 1, "Q": 4, "C": 6, "A": 7, "Z": 0}


def towards_us(drawing):
    """A drawing in head space, turned."""
    return _Bending().drawing(drawing)


def _moved_by(x, y):
    if not -116 < y < 150:
        return 0
    jaw = min(max((y - 20) / 70, 0), 1)  # Down there the skull is narrower.
    nearness = _bell(x, 4 + 6 * jaw, 82 - 24 * jaw)
    if y < 0:
        nearness *= math.sqrt(1 - (y / 116) ** 2)
    elif y > 108:  # Hair that hangs below the chin stays where it hangs.
        nearness *= (150 - y) / 42
    nose = _bell(x, 28, 26) * _bell(y, 24, 34)
    far_cheek = _bell(x, 76, 16) * _bell(y, 26, 48)  # It no longer stands out.
    return -_REACH * nearness - 4 * nose - 4 * far_cheek


def _bell(value, middle, reach):
    return max(1 - ((value - middle) / reach) ** 2, 0)


class _Bending:
    """Goes through an SVG fragment and moves every point of it."""

    def __init__(self):
        self.space = (1, 0, 0, 1, 0, 0)  # The matrix from the coordinates of the present group to head space.

    def drawing(self, text):
        outer_spaces = []

        def bent(tag):
            closes, name, attributes, ends = tag.groups()
            if closes:
                if name == "g":
                    self.space = outer_spaces.pop()
                return tag[0]
            if name == "g":
                outer_spaces.append(self.space)
            return f"<{name}{self._attributes(name, attributes)}{ends}>"

        return _TAG.sub(bent, text)

    def _attributes(self, name, text):
        if name == "path":
            return re.sub(r' d="([^"]*)"', lambda found: f' d="{self._path(found[1])}"', text, count=1)
        if name == "ellipse":
            return self._ellipse(text)
        if "transform=" in text:
            self.space = _within(self.space, re.search('transform="([^"]*)"', text)[1])
        if "clip-path=" in text:
            return re.sub(r"url\(#\w+\)", lambda found: svg.redefined(found[0], self.drawing), text)
        return text

    def _ellipse(self, text):
        """It keeps its shape: an iris stays round."""
        x, y = (float(re.search(f' {key}="([^"]*)"', text)[1]) for key in ("cx", "cy"))
        new_x, new_y = self._point(x, y)
        text = text.replace(f'cx="{x:.1f}" cy="{y:.1f}"', f'cx="{new_x:.1f}" cy="{new_y:.1f}"')
        return text.replace(f" {x:.1f} {y:.1f})", f" {new_x:.1f} {new_y:.1f})")  # The point that it is turned about.

    def _path(self, data):
        """Path data in absolute steps, whatever steps it came in."""
        here = start = Point(0, 0)
        drawn = ""
        for step, text in _STEP.findall(data):
            kind, numbers = step.upper(), [float(number) for number in _NUMBER.findall(text)]
            count = _NUMBERS_IN_STEP[kind]
            if kind == "Z":
                drawn, here = drawn + "Z", start
            for i in range(0, len(numbers), count or 1):
                origin = here if step.islower() else Point(0, 0)
                part = numbers[i : i + count]
                shape = "{:.1f} {:.1f} {:g} {:g} {:g} ".format(*part[:5]) if kind == "A" else ""
                if kind == "H":
                    ends = [Point(part[0] + origin.x, here.y)]
                elif kind == "V":
                    ends = [Point(here.x, part[0] + origin.y)]
                else:
                    part = part[5:] if kind == "A" else part
                    ends = [Point(x, y).moved(origin.x, origin.y) for x, y in zip(part[::2], part[1::2])]
                here = ends[-1]
                start = here if kind == "M" and i == 0 else start
                letter = "L" if kind in "HV" or (kind == "M" and i) else kind
                drawn += letter + shape + " ".join("{:.1f} {:.1f}".format(*self._point(x, y)) for x, y, *_ in ends)
        return drawn

    def _point(self, x, y):
        a, b, c, d, e, f = self.space
        moved = _moved_by(a * x + c * y + e, b * x + d * y + f) / (a * d - b * c)
        return x + d * moved, y - b * moved


def _within(space, transform):
    """The matrix of a group with this transform, inside another group."""
    for kind, text in re.findall(r"(\w+)\(([^)]*)\)", transform):
        numbers = [float(number) for number in _NUMBER.findall(text)]
        if kind == "translate":
            inner = (1, 0, 0, 1, *numbers)
        elif kind == "scale":
            inner = (numbers[0], 0, 0, numbers[1], 0, 0)
        else:
            sine, cosine = math.sin(math.radians(numbers[0])), math.cos(math.radians(numbers[0]))
            inner = (cosine, sine, -sine, cosine, 0, 0)
        a, b, c, d, e, f = space
        g, h, i, j, k, l = inner
        space = (a * g + c * h, b * g + d * h, a * i + c * j, b * i + d * j, a * k + c * l + e, b * k + d * l + f)
    return space

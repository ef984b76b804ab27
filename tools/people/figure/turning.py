"""A second turn of the head. Every head is drawn once, in three-quarter view; this turns it nearly to the front.

It bends the finished drawing: what lies nearest to us moves farthest, as it does on a skull that turns.
"""

import math
import re

from .. import svg

_REACH = 20  # How far what is nearest to us moves. The outline of the skull stays.
_TAG = re.compile(r"<(/?)(\w+)([^>]*?)(/?)>")
_STEP = re.compile(r"([A-Za-z])([^A-Za-z]*)")
_NUMBER = re.compile(r"[-+]?(?:\d+\.?\d*|\.\d+)")
_UPRIGHT = (1, 0, 0, 1, 0, 0)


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
    def __init__(self):
        self.space = _UPRIGHT  # From the coordinates of the present group to head space.

    def point(self, x, y):
        a, b, c, d, e, f = self.space
        moved = _moved_by(a * x + c * y + e, b * x + d * y + f)
        if not moved:
            return x, y
        size = a * d - b * c
        return x + d * moved / size, y - b * moved / size

    def drawing(self, text):
        spaces, drawn, end = [], [], 0
        for tag in _TAG.finditer(text):
            closes, name, attributes, is_single = tag.groups()
            drawn.append(text[end : tag.start()])
            end = tag.end()
            if closes:
                if name == "g":
                    self.space = spaces.pop()
                drawn.append(tag[0])
                continue
            if name == "g":
                spaces.append(self.space)
            drawn.append(f"<{name}{self._bent(name, attributes)}{is_single}>")
        return "".join(drawn) + text[end:]

    def _bent(self, name, attributes):
        if name == "path":
            return re.sub(r' d="([^"]*)"', lambda found: f' d="{self.path(found[1])}"', attributes, 1)
        if name == "ellipse":
            x, y = (float(re.search(f' {key}="([^"]*)"', attributes)[1]) for key in ("cx", "cy"))
            new_x, new_y = self.point(x, y)
            attributes = attributes.replace(f'cx="{x:.1f}" cy="{y:.1f}"', f'cx="{new_x:.1f}" cy="{new_y:.1f}"', 1)
            return attributes.replace(f" {x:.1f} {y:.1f})", f" {new_x:.1f} {new_y:.1f})")  # What it is turned about.
        if name == "g" and "transform=" in attributes:
            self.space = _joined(self.space, re.search('transform="([^"]*)"', attributes)[1])
        if "clip-path=" in attributes:
            return re.sub(r"url\(#\w+\)", lambda found: svg.redefined(found[0], self.drawing), attributes)
        return attributes

    def path(self, data):
        """Path data with every point moved. Steps relative to the last point become absolute."""
        x = y = start_x = start_y = 0.0
        drawn = []
        for step, numbers in _STEP.findall(data):
            values = [float(number) for number in _NUMBER.findall(numbers)]
            kind, is_relative = step.upper(), step.islower()
            if kind == "Z":
                drawn.append("Z")
                x, y = start_x, start_y
                continue
            size = {"H": 1, "V": 1, "Q": 4, "C": 6, "A": 7}.get(kind, 2)
            for i in range(0, len(values), size):
                part = values[i : i + size]
                from_x, from_y = (x, y) if is_relative else (0, 0)
                if kind == "H":
                    part, kind_drawn = [part[0] + from_x, y], "L"
                elif kind == "V":
                    part, kind_drawn = [x, part[0] + from_y], "L"
                else:
                    kind_drawn, first = kind, 5 if kind == "A" else 0
                    for j in range(first, size, 2):
                        part[j], part[j + 1] = part[j] + from_x, part[j + 1] + from_y
                x, y = part[-2:]
                if kind == "M" and i == 0:
                    start_x, start_y = x, y
                points = part[5:] if kind_drawn == "A" else part
                moved = [value for j in range(0, len(points), 2) for value in self.point(points[j], points[j + 1])]
                if kind_drawn == "A":
                    drawn.append("A{:.1f} {:.1f} {:g} {:g} {:g} ".format(*part[:5]))
                else:
                    drawn.append("L" if kind == "M" and i else kind_drawn)
                drawn.append(" ".join(f"{value:.1f}" for value in moved))
        return "".join(drawn)


def _joined(space, transform):
    for name, numbers in re.findall(r"(\w+)\(([^)]*)\)", transform):
        values = [float(number) for number in _NUMBER.findall(numbers)]
        if name == "translate":
            space = _times(space, (1, 0, 0, 1, *values))
        elif name == "scale":
            space = _times(space, (values[0], 0, 0, values[1], 0, 0))
        else:
            sine, cosine = math.sin(math.radians(values[0])), math.cos(math.radians(values[0]))
            space = _times(space, (cosine, sine, -sine, cosine, 0, 0))
    return space


def _times(one, other):
    a, b, c, d, e, f = one
    g, h, i, j, k, l = other
    return a * g + c * h, b * g + d * h, a * i + c * j, b * i + d * j, a * k + c * l + e, b * k + d * l + f

"""Smooth curves through points.

Wherever points are asked for, they are a list of `Point`s or (x, y) pairs, or a text such as "0,0 40,-12 80,0! 40,30":
the curve passes through every point, and a "!" makes a corner. A third number is the width of a ribbon at that point.
"""

import math
from functools import lru_cache
from typing import NamedTuple


class Point(NamedTuple):
    x: float
    y: float
    width: float = 0
    corner: bool = False

    def moved(self, dx, dy):
        return Point(self.x + dx, self.y + dy, self.width, self.corner)

    def sharp(self):
        return Point(self.x, self.y, self.width, True)

    def wide(self, width):
        return Point(self.x, self.y, width, self.corner)


@lru_cache(maxsize=None)
def _parse(text):
    return tuple(Point(*map(float, word.rstrip("!").split(",")), corner=word.endswith("!")) for word in text.split())


def points(source):
    """A list of `Point`s from any way of writing points."""
    if isinstance(source, str):
        return list(_parse(source))
    return [point if isinstance(point, Point) else Point(*point) for point in source]


def distance(a, b):
    return math.hypot(b[0] - a[0], b[1] - a[1])


def direction(a, b):
    """The vector of length 1 that points from a to b."""
    length = distance(a, b) or 1
    return (b[0] - a[0]) / length, (b[1] - a[1]) / length


def heading(a, b):
    """The way from a to b in degrees, clockwise from straight up."""
    return math.degrees(math.atan2(b[0] - a[0], a[1] - b[1]))


def between(a, b, share, aside=0):
    """The point at a share of the way from a to b, and `aside` to the right of one who walks it."""
    dx, dy = direction(a, b) if aside else (0, 0)
    return Point(a[0] + (b[0] - a[0]) * share - dy * aside, a[1] + (b[1] - a[1]) * share + dx * aside)


def turned(point, degrees, centre=(0, 0)):
    """The point, turned clockwise about a centre."""
    sine, cosine = math.sin(math.radians(degrees)), math.cos(math.radians(degrees))
    x, y = point[0] - centre[0], point[1] - centre[1]
    return Point(centre[0] + x * cosine - y * sine, centre[1] + x * sine + y * cosine, *point[2:])


def _tangent(before, point, after):
    # The nearer neighbour counts for more, so that the curve does not overshoot between close points.
    back, ahead = distance(before, point) or 1, distance(point, after) or 1
    weight_back, weight_ahead = ahead**0.3 / back, back**0.3 / ahead
    x = (point.x - before.x) * weight_back + (after.x - point.x) * weight_ahead
    y = (point.y - before.y) * weight_back + (after.y - point.y) * weight_ahead
    return direction((0, 0), (x, y))


def _segment(start, start_tangent, end, end_tangent):
    reach = distance(start, end) * 0.35
    first = start_tangent and (start.x + start_tangent[0] * reach, start.y + start_tangent[1] * reach)
    second = end_tangent and (end.x - end_tangent[0] * reach, end.y - end_tangent[1] * reach)
    if not first and not second:
        return start, between(start, end, 1 / 3), between(start, end, 2 / 3), end
    return start, first or between(start, second, 0.5), second or between(end, first, 0.5), end


class Curve:
    """A smooth curve through points, as cubic Bézier segments."""

    def __init__(self, source, closed=False):
        self.points = through = points(source)
        self.closed = closed
        count = len(through)
        tangents = [
            None
            if point.corner or (not closed and i in (0, count - 1))
            else _tangent(through[i - 1], point, through[(i + 1) % count])
            for i, point in enumerate(through)
        ]
        self.segments = [
            _segment(through[i], tangents[i], through[(i + 1) % count], tangents[(i + 1) % count])
            for i in range(count if closed else count - 1)
        ]

    def at(self, share):
        """The point at a share (0 to 1) of the curve; every segment counts the same, however long it is."""
        place = min(max(share, 0), 0.99999) * len(self.segments)
        a, b, c, d = self.segments[int(place)]
        t = place % 1
        s = 1 - t
        wa, wb, wc, wd = s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t
        return Point(
            wa * a[0] + wb * b[0] + wc * c[0] + wd * d[0],
            wa * a[1] + wb * b[1] + wc * c[1] + wd * d[1],
            a.width * s + d.width * t,
        )

    def spread(self, count, start=0, end=1):
        """`count` points along the curve, the first at the share `start` and the last at `end`."""
        return [self.at(start + (end - start) * i / (count - 1)) for i in range(count)]

    def path(self):
        """The curve as SVG path data."""
        start = self.points[0]
        steps = " ".join(
            f"{b[0]:.1f} {b[1]:.1f} {c[0]:.1f} {c[1]:.1f} {d[0]:.1f} {d[1]:.1f}" for _, b, c, d in self.segments
        )
        return f"M{start.x:.1f} {start.y:.1f}C{steps}{'Z' if self.closed else ''}"


def is_path(source):
    return isinstance(source, str) and source[:1] in ("M", "")


def outline(source):
    """Path data of the closed curve through points. Path data passes as it is."""
    return source if is_path(source) else Curve(source, closed=True).path()


def line(source):
    """Path data of the open curve through points. Path data passes as it is."""
    return source if is_path(source) else Curve(source).path()


def edges(spine):
    """The left and the right edge of a ribbon along points that have widths."""
    spine = points(spine)
    left, right = [], []
    for i, point in enumerate(spine):
        back, ahead = direction(spine[max(i - 1, 0)], point), direction(point, spine[min(i + 1, len(spine) - 1)])
        dx, dy = direction((0, 0), (back[0] + ahead[0], back[1] + ahead[1]))
        half = point.width / 2
        left.append(Point(point.x + dy * half, point.y - dx * half))
        right.append(Point(point.x - dy * half, point.y + dx * half))
    return left, right


def ribbon(spine):
    """Path data of a ribbon with round ends along points that have widths: a finger, a stem, a strap."""
    spine = points(spine)
    left, right = edges(spine)
    tip, root = spine[-1].width / 2, spine[0].width / 2
    back = line(right[::-1])
    return (
        f"{line(left)}A{tip:.1f} {tip:.1f} 0 0 1 {back[1:]}"
        f"A{root:.1f} {root:.1f} 0 0 1 {left[0].x:.1f} {left[0].y:.1f}Z"
    )


def sliver(source, width, skew=1):
    """Path data of a line that tapers to both ends. A skew above 1 moves its widest part towards the end."""
    spine = points(source)
    if len(spine) < 3 or (len(spine) == 3 and skew != 1):
        spine = Curve(spine).spread(len(spine) * 2 - 1)
    last = len(spine) - 1
    left, right = edges(
        [point.wide(width * abs(math.sin(math.pi * (i / last) ** skew)) ** 0.8) for i, point in enumerate(spine)]
    )
    return outline([spine[0].sharp(), *left[1:-1], spine[-1].sharp(), *right[-2:0:-1]])

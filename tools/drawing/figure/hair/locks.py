"""The strokes from which every hair style is painted: masses, locks, plaits, ringlets, ropes and coils."""

import math
import random

from ... import svg
from ...colour import INK, brightness, channels, from_channels, mix, multiply
from ...curves import Curve, Point, between, distance, edges, heading, outline, points, ribbon, turned

NECK_PIVOT = (-8, 76)  # The head turns about this point of its own space.


class Hair:
    """One head of hair while it is painted, in head space.

    The strokes return SVG, which a style adds to `back` (behind head and body) or `front` (over both).
    """

    def __init__(self, colour, accent, tilt):
        light = brightness(colour)
        self.base = colour
        self.dark = mix(multiply(colour, "#b07c7c"), INK, 0.3 - 0.3 * light)
        self.light = mix(multiply(mix(colour, "#ffffff", 0.34 + 0.7 * light), "#ffe6d8"), self._glint(colour), 0.45)
        self.accent = accent  # The colour of ties and beads.
        self.tilt = tilt
        self.dice = random.Random(7)
        self.back = ""
        self.front = ""
        self.shadows = []  # Shapes that cast a shadow on the face.
        self.covers_ear = False

    @staticmethod
    def _glint(colour):
        """The colour itself, as bright as it can be without losing its hue."""
        gain = 1 / max(*channels(colour), 0.36)
        return from_channels(value * gain for value in channels(colour))

    def hanging(self, source):
        """The points as gravity leaves them: the lower they are, the less they follow the tilt of the head."""
        return [
            turned(point, -self.tilt * min(max((point.y - 30) / 130, 0), 1), NECK_PIVOT) for point in points(source)
        ]

    def tone(self, depth):
        """The paint of hair that lies `depth` (0 to 1) in the shadow of other hair."""
        colour = mix(self.base, self.dark, depth)
        return svg.gradient([mix(colour, self.light, 0.16), colour, mix(colour, self.dark, 0.4)], (50, -130, -40, 220))

    def mass(self, shape, depth=1):
        return svg.fill(self.hanging(shape), self.tone(depth))

    def strays(self, lines, width=2):
        return svg.slivers([self.hanging(line) for line in lines.split("|")], self.tone(0.1), width)

    def parting(self, line):
        return svg.slivers(line, self.dark, 3)

    def lock(self, one_edge, other_edge, depth=0, sheen=(0.3,), on_face=False):
        """A lock between two edges from root to tip. `sheen` lists where, as shares of its length, it shines."""
        one, other = self.hanging(one_edge), self.hanging(other_edge)
        first, second = Curve(one), Curve(other)
        shape = first.path() + "L" + Curve(other[::-1]).path()[1:] + "Z"
        if on_face:
            self.shadows.append(shape)
        dice, bends = self.dice, len(one) - 1
        breadth = max(distance(first.at(share), second.at(share)) for share in (0.3, 0.5, 0.7))

        def strand(across, start, end):
            start, end = max(start, 0.01), min(end, 0.99)
            count = max(3, round((end - start) * bends * 1.5) + 2)
            return [
                between(a, b, across) for a, b in zip(first.spread(count, start, end), second.spread(count, start, end))
            ]

        def strands(count, length):
            starts = (dice.uniform(-0.1, 1.1 - length) for _ in range(count))
            return [
                strand((i + dice.uniform(0.2, 0.8)) / count, start, start + length) for i, start in enumerate(starts)
            ]

        count = max(2, round(breadth / 9))
        drawn = svg.slivers([strand(0.86, 0, 1)], self.dark, breadth * 0.26, 0.3)
        for middle in sheen:
            reach = 0.5 / bends
            drawn += svg.slivers(
                [strand(0.45, middle - reach * 2.2, middle + reach * 2.2)],
                self.light,
                breadth * 0.6,
                0.26 * (1 - depth),
            )
            glints = [
                strand(
                    0.14 + 0.64 * (i + dice.random()) / (count + 2),
                    middle - reach * dice.uniform(0.4, 1.3),
                    middle + reach * dice.uniform(0.4, 1.3),
                )
                for i in range(count + 2)
            ]
            drawn += svg.slivers(glints, self.light, 3.4, 0.75 * (1 - depth))
        drawn += svg.slivers(strands(count, 0.6), self.light, 1.2, 0.3 * (1 - depth))
        drawn += svg.slivers(strands(count, 0.68), self.dark, 2, 0.55)
        return svg.solid(shape, self.tone(depth), drawn) + svg.slivers(
            [strand(0.98, 0, 1), strand(0.01, 0.1, 1)], self.dark, 1.8, 0.65
        )

    def tress(self, spine, **how):
        """A lock along points that have widths."""
        return self.lock(*edges(spine), **how)

    def plait(self, spine, links):
        """A plait along points that have widths; it is painted from its end up, so that each link overlaps the next."""
        along = Curve(self.hanging(spine)).spread(links + 1)
        drawn = svg.fill(ribbon([point.wide(point.width * 0.7) for point in along]), self.dark)
        link = (
            svg.edged("13,-24 24,-10 14,15 -10,29 -15,12 -4,-11", self.base, self.dark, 1.8)
            + svg.slivers("21,-8 12,12 -8,26", self.dark, 6, 0.4)
            + svg.slivers("16,-14 11,1 -2,15|8,-12 0,0 -7,12", self.light, 3, 0.7)
        )
        for i in reversed(range(links)):
            drawn += svg.placed(
                link,
                along[i].x,
                along[i].y,
                (along[i].width / 48, distance(along[i], along[i + 1]) / 22),
                turn=heading(along[i], along[i + 1]) - 180,
                mirror=i % 2 == 0,
            )
        return drawn

    def tie(self, x, y, width, turn=0):
        x, y = self.hanging([(x, y)])[0][:2]
        band = svg.rectangle(-width / 2, -5.5, width, 11, self.accent, 5) + svg.rectangle(
            -width / 4, -3.5, width * 0.6, 3, "#ffffff", 1.5, 0.45
        )
        return svg.placed(band, x, y, turn=turn)

    def rope(self, spine, width, depth=0):
        """One thin braid or loc."""
        curve = Curve(self.hanging(spine))
        path, colour = curve.path(), mix(self.base, self.dark, depth)
        lit_side = Curve([point.moved(width * 0.12, -width * 0.1) for point in curve.points]).path()
        return (
            svg.stroke(path, self.dark, width + 2)
            + svg.stroke(path, colour, width - 1)
            + svg.stroke(lit_side, self.light, width * 0.5, 0.16 * (1 - depth))
            + svg.stroke(lit_side, self.light, width * 0.4, 0.36 * (1 - depth), dashes=(self.dice.uniform(1.6, 2.6), 3))
        )

    def ringlet(self, spine, width, depth=0):
        """A curl that swings about a line, more and more widely from its root on."""
        curve, dice = Curve(self.hanging(spine)), self.dice
        length = sum(distance(a, b) for a, b in zip(curve.points, curve.points[1:]))
        steps = max(8, round(length / width * 2.6))
        along, phase, beat = curve.spread(steps + 1), dice.uniform(0, math.tau), dice.uniform(1.1, 1.35)
        wave = [
            between(a, b, 0, math.sin(phase + i * beat) * width * min(0.07 * i, 0.3)).wide(
                width * min(0.86, 0.3 + 0.2 * i, 0.06 + 0.17 * (steps - 1 - i))
            )
            for i, (a, b) in enumerate(zip(along, along[1:]))
        ]
        one, other = edges(wave)

        def strand(across, start=0, end=steps):
            return [between(a, b, across) for a, b in zip(one[start:end], other[start:end])]

        crests = [i for i in range(1, steps - 2) if math.sin(phase + i * beat) > 0.55]
        glints = [strand(across, i - 1, i + 2) for i in crests for across in (0.3, 0.55)]
        return (
            svg.edged(ribbon(wave), self.tone(depth), mix(self.base, self.dark, 0.8), 0.9)
            + svg.slivers([strand(0.85)], self.dark, width * 0.22, 0.4)
            + svg.slivers([strand(0.45)], self.dark, 1.4, 0.5)
            + svg.slivers(glints, self.light, width * 0.12, 0.6 * (1 - depth))
        )

    def cloud(self, shape, size=15, depth=0, on_face=False):
        """A mass of tight coils with a bumpy edge, lit from the upper right."""
        curve, dice = Curve(self.hanging(shape), closed=True), self.dice
        corners = curve.points
        rim = [
            point
            for a, i in zip(corners, range(len(corners)))
            for point in curve.spread(
                max(2, round(distance(a, corners[(i + 1) % len(corners)]) / size) + 1),
                i / len(corners),
                (i + 1) / len(corners),
            )[:-1]
        ]
        path = outline(corners)
        if on_face:
            self.shadows.append(path)
        paint = self.tone(depth)
        drawn = svg.fill(path, paint) + "".join(
            svg.circle(p.x, p.y, size * dice.uniform(0.45, 0.8), paint) for p in rim
        )
        left, right = min(p.x for p in rim), max(p.x for p in rim)
        top, bottom = min(p.y for p in rim), max(p.y for p in rim)
        width, height = right - left, bottom - top
        lit, shaded = [], []
        for _ in range(round(width * height / (size * size * 0.75))):
            u, v = dice.random(), dice.random()
            coil = self._coil(left + u * width, top + v * height, size * dice.uniform(0.26, 0.44))
            (lit if dice.random() < 0.45 + 0.45 * u - 0.8 * v else shaded).append(coil)
        inside = (
            svg.ellipse(left + width * 0.3, bottom, width * 0.7, height * 0.6, svg.glow(self.dark), 0.8)
            + svg.ellipse(
                left + width * 0.62,
                top + height * 0.2,
                width * 0.4,
                height * 0.24,
                svg.glow(self.light),
                0.4 * (1 - depth),
            )
            + svg.stroke("".join(lit), self.light, 1.6, 0.45 * (1 - depth))
            + svg.stroke("".join(shaded), self.dark, 2, 0.6)
        )
        return drawn + svg.clipped(path, inside)

    def _coil(self, x, y, radius):
        start = turned(Point(x - radius, y), self.dice.uniform(-40, 80), (x, y))
        end = turned(start, 170, (x, y))
        return f"M{start.x:.1f} {start.y:.1f}A{radius:.1f} {radius:.1f} 0 0 1 {end.x:.1f} {end.y:.1f}"

"""What makes a picture a special one: lanterns in the sky, fireworks, confetti, snow, petals ..."""

import math
import random
from typing import NamedTuple

from drawing import svg
from drawing.colour import BLUE, CREAM, GREEN, NIGHT, ORANGE, PURPLE, RED, WHITE, YELLOW, mix

_BRIGHT = (RED.light, YELLOW.light, GREEN.light, BLUE.light, PURPLE.light, ORANGE.light)


class Layers(NamedTuple):
    behind: str = ""  # The people stand before it.
    before: str = ""  # It lies over them: keep it thin.
    near: str = ""  # Close to our eyes, and out of focus: at the edges.


def _points(dice, count, top=0, bottom=1024, clear=0):
    """Random places, the farthest first. None is nearer than `clear` to the middle of the picture."""
    points = []
    while len(points) < count:
        x, y = dice.uniform(-20, 788), dice.uniform(top, bottom)
        if abs(x - 384) >= clear:
            points.append((x, y))
    return points


def _shining(x, y, radius, colour, opacity=0.7):
    return svg.circle(x, y, radius, svg.glow(colour), opacity)


def _star(x, y, radius, paint, opacity=1.0, points=4, waist=0.28):
    corners = []
    for step in range(points * 2):
        reach = radius if step % 2 == 0 else radius * waist
        angle = step * math.pi / points - math.pi / 2
        corners.append(f"{x + reach * math.cos(angle):.1f} {y + reach * math.sin(angle):.1f}")
    return svg.fill("M" + "L".join(corners) + "Z", paint, opacity)


def _heart(size):
    s = size
    return (
        f"M0 {s * 0.9:.1f}C{-s * 1.3:.1f} {-s * 0.05:.1f} {-s * 0.75:.1f} {-s:.1f} 0 {-s * 0.35:.1f}"
        f"C{s * 0.75:.1f} {-s:.1f} {s * 1.3:.1f} {-s * 0.05:.1f} 0 {s * 0.9:.1f}Z"
    )


# In the sky


def _sky_lantern(dice, x, y, size):
    paper = svg.gradient([YELLOW.lightest, YELLOW.light, ORANGE.light, ORANGE.full])
    body = (
        f"M{-size * 0.62:.1f} {-size:.1f}Q0 {-size * 1.3:.1f} {size * 0.62:.1f} {-size:.1f}"
        f"Q{size * 0.78:.1f} 0 {size * 0.42:.1f} {size * 0.9:.1f}H{-size * 0.42:.1f}Q{-size * 0.78:.1f} 0 {-size * 0.62:.1f} {-size:.1f}Z"
    )
    drawing = (
        svg.fill(body, paper)
        + svg.ellipse(0, size * 0.62, size * 0.4, size * 0.3, CREAM, 0.85)
        + svg.ellipse(0, size * 0.9, size * 0.42, size * 0.08, ORANGE.deep, 0.8)
    )
    return _shining(x, y, size * 3, ORANGE.light, 0.55) + svg.placed(drawing, x, y, 1, dice.uniform(-9, 9))


def sky_lanterns(seed):
    dice = random.Random(seed)
    drawing = ""
    for size, count, top, bottom in ((7, 26, 30, 420), (13, 12, 20, 380), (25, 6, 30, 330)):
        for x, y in _points(dice, count, top, bottom):
            drawing += _sky_lantern(dice, x, y, size * dice.uniform(0.85, 1.2))
    near = "".join(_sky_lantern(dice, x, y, size) for x, y, size in ((34, 700, 60), (742, 140, 52)))
    return Layers(drawing, near=near)


def fireworks(seed):
    dice = random.Random(seed)
    drawing = ""
    for x, y, radius, colour in (
        (160, 150, 150, RED.light),
        (610, 120, 170, YELLOW.light),
        (390, 70, 110, BLUE.light),
        (720, 330, 90, PURPLE.light),
        (40, 350, 80, GREEN.light),
    ):
        drawing += _shining(x, y, radius * 1.15, colour, 0.5)
        for ring, share in ((1.0, 26), (0.66, 18), (0.36, 12)):
            for step in range(share):
                angle = math.tau * (step + dice.uniform(-0.2, 0.2)) / share
                reach = radius * ring * dice.uniform(0.92, 1.05)
                end = (x + reach * math.cos(angle), y + reach * math.sin(angle) + 12 * ring)
                start = (x + reach * 0.6 * math.cos(angle), y + reach * 0.6 * math.sin(angle))
                tone = mix(colour, WHITE, dice.uniform(0.1, 0.7))
                drawing += svg.slivers([[start, end]], tone, 2.6, 0.85) + svg.circle(*end, 2.6, WHITE)
        drawing += _shining(x, y, radius * 0.3, WHITE, 0.9)
    return Layers(drawing)


def shooting_stars(seed):
    dice = random.Random(seed)
    drawing = "".join(
        _star(x, y, dice.uniform(4, 11), WHITE, dice.uniform(0.5, 1)) for x, y in _points(dice, 42, 0, 400)
    )
    for x, y in _points(dice, 7, 30, 300):
        length = dice.uniform(110, 210)
        tail = svg.gradient([(0, WHITE, 0), (1, WHITE, 0.95)], (x - length, y - length * 0.45, x, y))
        drawing += svg.slivers([[(x - length, y - length * 0.45), (x, y)]], tail, 4)
        drawing += _shining(x, y, 20, BLUE.lightest, 0.9) + _star(x, y, 11, WHITE)
    return Layers(drawing)


def balloons(seed):
    dice = random.Random(seed)

    def balloon(x, y, size, colour):
        string = f"M0 {size * 1.3:.0f}q{size * 0.3:.0f} {size:.0f} 0 {size * 2:.0f}t0 {size * 2:.0f}"
        skin = svg.gradient([mix(colour.light, WHITE, 0.25), colour.light, colour.full])
        drawing = (
            svg.stroke(string, WHITE, max(1.2, size / 26), 0.5)
            + svg.fill(
                f"M{-size * 0.14:.1f} {size * 1.32:.1f}L0 {size * 1.1:.1f}L{size * 0.14:.1f} {size * 1.32:.1f}Z",
                colour.deep,
            )
            + svg.ellipse(0, 0, size, size * 1.18, skin)
            + svg.ellipse(-size * 0.36, -size * 0.5, size * 0.2, size * 0.34, WHITE, 0.6, 24)
        )
        return svg.placed(drawing, x, y, 1, dice.uniform(-8, 8))

    colours = [RED, YELLOW, GREEN, BLUE, PURPLE, ORANGE]
    behind = "".join(
        balloon(x, y, dice.uniform(16, 38), dice.choice(colours))
        for x, y in sorted(_points(dice, 17, 20, 330), key=lambda at: at[1])
    )
    return Layers(behind, near=balloon(22, 260, 84, RED) + balloon(762, 420, 76, YELLOW))


def hearts(seed):
    dice = random.Random(seed)

    def heart(x, y, size, opacity):
        colour = dice.choice((RED, PURPLE, ORANGE))
        paint = svg.gradient([mix(colour.light, WHITE, 0.3), colour.full])
        drawing = svg.fill(_heart(size), paint, opacity) + svg.ellipse(
            -size * 0.4, -size * 0.35, size * 0.16, size * 0.24, WHITE, 0.6, 30
        )
        return _shining(x, y, size * 2.2, colour.light, 0.4) + svg.placed(drawing, x, y, 1, dice.uniform(-24, 24))

    behind = "".join(heart(x, y, dice.uniform(8, 30), 0.95) for x, y in _points(dice, 24, 10, 430))
    return Layers(behind, near=heart(30, 840, 70, 0.9) + heart(744, 90, 56, 0.9))


# In the air


def confetti(seed):
    dice = random.Random(seed)

    def pieces(count, small, large, opacity, clear=0):
        drawing = ""
        for x, y in _points(dice, count, clear=clear):
            size, colour = dice.uniform(small, large), dice.choice(_BRIGHT)
            if dice.random() < 0.3:
                piece = svg.stroke(
                    f"M{-size:.1f} 0q{size / 2:.1f} {-size:.1f} {size:.1f} 0t{size:.1f} 0", colour, size * 0.32, opacity
                )
            else:
                piece = svg.rectangle(-size / 2, -size * 0.3, size, size * dice.uniform(0.35, 0.7), colour, 1, opacity)
            drawing += svg.placed(piece, x, y, 1, dice.uniform(0, 360))
        return drawing

    return Layers(pieces(120, 7, 15, 0.95), pieces(26, 8, 16, 1, 190), pieces(12, 26, 40, 0.9, 300))


def snowfall(seed):
    dice = random.Random(seed)

    def flakes(count, small, large, opacity, clear=0):
        return "".join(
            svg.circle(x, y, dice.uniform(small, large), WHITE, opacity) for x, y in _points(dice, count, clear=clear)
        )

    return Layers(flakes(150, 2, 5, 0.85), flakes(60, 2, 5, 0.9, 120), flakes(20, 9, 20, 0.75, 260))


def _drifting(seed, shapes, colours, edge, count=60):
    """Petals and leaves: `shapes` are paths of length 1."""
    dice = random.Random(seed)

    def drift(count, small, large, clear=0):
        drawing = ""
        for x, y in _points(dice, count, clear=clear):
            colour, size = dice.choice(colours), dice.uniform(small, large)
            piece = svg.fill(dice.choice(shapes), svg.gradient([mix(colour, WHITE, 0.35), colour])) + svg.stroke(
                "M0 -9L0 9", edge, 0.9, 0.5
            )
            drawing += svg.placed(piece, x, y, (size / 10, size / 10 * dice.uniform(0.5, 1)), dice.uniform(0, 360))
        return drawing

    return Layers(drift(count, 7, 13), drift(count // 4, 8, 14, 180), drift(9, 24, 38, 290))


def petals(seed):
    petal = "M0 10C-8 4 -8 -6 -2 -10L0 -8L2 -10C8 -6 8 4 0 10Z"
    return _drifting(seed, [petal], [RED.lightest, "#ffd0dc", "#ffe4ea"], RED.light, 80)


def leaves(seed):
    leaf = "M0 12C-9 6 -9 -4 0 -12C9 -4 9 6 0 12Z"
    maple = "M0 12L-2 5L-10 7L-7 1L-12 -4L-5 -4L-5 -10L0 -6L5 -10L5 -4L12 -4L7 1L10 7L2 5Z"
    return _drifting(seed, [leaf, maple], [ORANGE.light, ORANGE.full, YELLOW.full, RED.full], ORANGE.deep)


def bubbles(seed):
    dice = random.Random(seed)

    def bubble(x, y, size):
        rim = svg.gradient([BLUE.lightest, PURPLE.lightest, RED.lightest])
        return svg.placed(
            svg.circle(0, 0, size, svg.glow(WHITE), 0.16)
            + svg.circle(0, 0, size, WHITE, 0.1)
            + svg.stroke(f"M{-size:.1f} 0a{size:.1f} {size:.1f} 0 1 1 0 0.1Z", rim, max(1.4, size / 13), 0.85)
            + svg.ellipse(-size * 0.42, -size * 0.5, size * 0.13, size * 0.26, WHITE, 0.95, 42)
            + svg.circle(size * 0.45, size * 0.5, size * 0.07, WHITE, 0.8),
            x,
            y,
        )

    return Layers(
        "".join(bubble(x, y, dice.uniform(7, 34)) for x, y in _points(dice, 30, 0, 700)),
        "".join(bubble(x, y, dice.uniform(7, 18)) for x, y in _points(dice, 9, clear=210)),
        bubble(40, 900, 84) + bubble(740, 660, 62),
    )


def fireflies(seed):
    dice = random.Random(seed)

    def lights(count, small, large, clear=0):
        return "".join(
            _shining(x, y, size * 5, YELLOW.light, 0.6) + svg.circle(x, y, size, YELLOW.lightest)
            for x, y in _points(dice, count, 60, clear=clear)
            for size in [dice.uniform(small, large)]
        )

    return Layers(lights(48, 1.6, 3.8), lights(14, 2, 4, 170), lights(6, 9, 15, 290))


def butterflies(seed):
    dice = random.Random(seed)

    def butterfly(x, y, size, colour):
        wing = "M0 0C-4 -12 -16 -15 -17 -6C-17 0 -8 2 0 1C-8 2 -13 8 -9 12C-5 14 -1 8 0 1Z"
        wings = (
            svg.fill(wing, svg.gradient([colour.light, colour.full]))
            + svg.circle(-12, -7, 2, WHITE, 0.8)
            + svg.circle(-8, 8, 1.4, WHITE, 0.8)
        )
        drawing = wings + svg.placed(wings, scale=(0.72, 1), mirror=True) + svg.slivers("0,-5 0,10", NIGHT, 2.4)
        return svg.placed(drawing, x, y, size, dice.uniform(-40, 40))

    colours = (BLUE, ORANGE, YELLOW, PURPLE)
    return Layers(
        "".join(butterfly(x, y, dice.uniform(0.8, 2), dice.choice(colours)) for x, y in _points(dice, 12, 40, 420)),
        "".join(
            butterfly(x, y, dice.uniform(0.9, 1.4), dice.choice(colours)) for x, y in _points(dice, 4, 500, clear=240)
        ),
        butterfly(58, 130, 5.2, ORANGE),
    )


# On strings


def _garland(dice, hang, step=46):
    """Two strings across the top. `hang` draws what hangs at a point."""
    drawing = ""
    for left, right, sag in ((60, 22, 120), (16, 130, 96)):
        wire, things = [], ""
        for i in range(-1, 800 // step + 2):
            t = i * step / 768
            x, y = i * step, left + (right - left) * t + sag * 4 * t * (1 - t)
            wire.append((x, y))
            things += hang(dice, x, y)
        drawing += svg.stroke("M" + "L".join(f"{x} {y:.1f}" for x, y in wire), NIGHT, 2.2, 0.6) + things
    return drawing


def fairy_lights(seed):
    def bulb(dice, x, y):
        colour = dice.choice((YELLOW.light, ORANGE.light, RED.light, YELLOW.lightest))
        return (
            _shining(x, y + 12, 40, colour, 0.75)
            + svg.rectangle(x - 3, y - 2, 6, 7, NIGHT, 1)
            + svg.ellipse(x, y + 13, 7.5, 9.5, mix(colour, WHITE, 0.35))
        )

    return Layers(_garland(random.Random(seed), bulb))


def pumpkin_lanterns(seed):
    def pumpkin(dice, x, y):
        skin = svg.gradient([ORANGE.light, ORANGE.full, ORANGE.deep])
        face = "M-9 -4l5 -5l4 6ZM9 -4l-5 -5l-4 6ZM-11 5q11 10 22 0l-4 1l-2 4l-3 -3l-3 3l-3 -4l-3 3Z"
        drawing = (
            svg.ellipse(-9, 0, 11, 14, skin)
            + svg.ellipse(9, 0, 11, 14, skin)
            + svg.ellipse(0, 0, 10, 15.5, skin)
            + svg.rectangle(-2.5, -20, 5, 7, GREEN.deep, 2)
            + svg.fill(face, YELLOW.lightest)
        )
        return _shining(x, y + 26, 62, ORANGE.light, 0.7) + svg.placed(drawing, x, y + 22, 1.25, dice.uniform(-10, 10))

    def bat(x, y, size):
        wings = "M0 -3L3 -8L4 -2C10 -12 20 -12 28 -5C22 -5 20 0 20 4C15 0 11 2 9 7C6 3 3 4 0 9C-3 4 -6 3 -9 7C-11 2 -15 0 -20 4C-20 0 -22 -5 -28 -5C-20 -12 -10 -12 -4 -2L-3 -8Z"
        return svg.placed(svg.fill(wings, NIGHT, 0.85), x, y, size, dice.uniform(-16, 16))

    dice = random.Random(seed)
    bats = "".join(bat(x, y, dice.uniform(0.6, 1.5)) for x, y in _points(dice, 11, 20, 330))
    return Layers(bats + _garland(dice, pumpkin, 96), near=bat(90, 250, 4.4))


def bunting(seed):
    def flag(dice, x, y):
        colour = dice.choice((RED, YELLOW, GREEN, BLUE, PURPLE, ORANGE))
        return svg.fill(f"M{x - 16} {y:.1f}H{x + 16}L{x} {y + 36:.1f}Z", svg.gradient([colour.light, colour.full]))

    return Layers(_garland(random.Random(seed), flag, 42))


FESTIVE = {
    "balloons": balloons,
    "bubbles": bubbles,
    "bunting": bunting,
    "butterflies": butterflies,
    "confetti": confetti,
    "fairy-lights": fairy_lights,
    "fireflies": fireflies,
    "fireworks": fireworks,
    "hearts": hearts,
    "leaves": leaves,
    "petals": petals,
    "pumpkins": pumpkin_lanterns,
    "shooting-stars": shooting_stars,
    "sky-lanterns": sky_lanterns,
    "snowfall": snowfall,
}

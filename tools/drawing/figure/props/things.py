"""Tools, papers and keepsakes."""

import math

from ... import svg
from ...colour import BLUE, GREEN, PLUM, RED, WHITE, YELLOW, deep, shade
from ...curves import Point, turned
from .paint import BRASS, DARK, PAPER, STEEL, WOOD, box, disc, gleam, thing


# Directions and reach of a five-pointed star's corners.
_STAR = [
    (math.sin(step * math.tau / 10), -math.cos(step * math.tau / 10), 16 if step % 2 else 38) for step in range(10)
]


def _writing(x, y, width, rows):
    return svg.stroke("".join(f"M{x} {y + 12 * row}h{width - 9 * (row % 3)}" for row in range(rows)), "#8a78a8", 2, 0.7)


def book():
    cover = (
        svg.rectangle(-46, -62, 11, 124, RED.deep)
        + svg.stroke(box(-24, -44, 56, 36), BRASS, 2)
        + svg.stroke("M-14-31h36M-8-21h24", BRASS, 3)
    )
    return thing(box(-42, -57, 92, 118), PAPER) + thing(box(-46, -62, 92, 120), "#c8385a", cover)


def notebook():
    rings = svg.stroke("".join(f"M-45 {y}h12" for y in range(-44, 50, 13)), STEEL, 3.4)
    return (
        thing(box(-37, -51, 80, 108), PAPER)
        + thing(
            box(-40, -55, 80, 108), "#2aa6a0", svg.rectangle(-20, -36, 46, 26, PAPER, 4) + _writing(-13, -28, 32, 2)
        )
        + rings
    )


def letter():
    return thing(
        "-42,-56! 44,-58! 42,0 45,56! -41,58! -44,0", PAPER, _writing(-30, -40, 60, 6) + svg.circle(24, 40, 8, RED.full)
    )


def map_():
    land = (
        svg.fill("-70,-30 -30,-40 0,-14 34,-26 50,10 10,36 -40,24 -70,40", GREEN.lightest)
        + svg.stroke("-44,10 -16,-10 6,14 28,-4", RED.full, 2.4, dashes=(5, 4))
        + svg.stroke("M26-12l10 10m0-10l-10 10", RED.full, 3)
        + svg.rectangle(-22, -60, 44, 120, PLUM, opacity=0.12)
    )
    return thing("-64,-46! -22,-52! 22,-44! 64,-52! 64,44! 22,52! -22,44! -64,50!", BLUE.lightest, land)


def cards():
    def card(turn, colour):
        face = thing(
            box(-22, -98, 44, 72),
            WHITE,
            svg.fill("0,-76! 9,-63! 0,-50! -9,-63!", colour) + svg.circle(-14, -89, 3, colour),
        )
        return svg.placed(face, turn=turn)

    return "".join(card(turn, colour) for turn, colour in ((-33, RED.full), (-11, DARK), (11, RED.full), (33, DARK)))


def phone():
    lenses = (
        svg.rectangle(2, -48, 20, 32, DARK, 8)
        + svg.circle(12, -40, 4.5, BLUE.light)
        + svg.circle(12, -25, 4.5, BLUE.light)
    )
    return thing(box(-28, -54, 56, 108, 11), "#ff7aa6", lenses + gleam("-20,-46 -22,-20 -21,6", 3))


def camera():
    return (
        thing(box(-20, -42, 40, 18), STEEL)
        + thing(box(28, -37, 14, 10, 2), RED.full)
        + thing(box(-50, -31, 100, 62, 9), STEEL, svg.rectangle(-52, -14, 104, 36, DARK))
        + thing(disc(2, 3, 26), STEEL)
        + svg.circle(2, 3, 20, DARK)
        + svg.circle(2, 3, 12, BLUE.deep)
        + svg.circle(7, -3, 4, WHITE, 0.8)
    )


def microphone():
    mesh = svg.stroke("".join(f"M-24 {y}h48M{y + 82} -106v48" for y in range(-100, -62, 6)), deep(STEEL), 1, 0.7)
    return (
        thing("-12,-64! 12,-64! 8,48! -8,48!", DARK)
        + thing(disc(0, -82, 21), STEEL, mesh)
        + thing(box(-15, -66, 30, 8, 2), BRASS)
    )


def record():
    grooves = svg.stroke(disc(0, 0, 50) + disc(0, 0, 42) + disc(0, 0, 33), "#7a6a94", 1, 0.7)
    return (
        thing(
            disc(0, 0, 58),
            DARK,
            grooves + svg.fill("0,0! 30,-60! 56,-36!", WHITE, 0.2) + svg.fill("0,0! -30,60! -56,36!", WHITE, 0.12),
        )
        + svg.circle(0, 0, 20, YELLOW.light)
        + svg.circle(0, 0, 3, DARK)
    )


def drum():
    """A bass drum, seen from the front. It hangs lower than the hands that hold its rim."""
    lugs = "".join(svg.placed(thing(box(-6, -128, 12, 24, 3), BRASS), turn=turn) for turn in range(15, 375, 30))
    rings = svg.stroke(disc(0, 0, 88), "#ecd0a8", 2.4) + svg.circle(0, 0, 44, BLUE.light)
    star = svg.fill(" ".join(f"{x * r},{y * r}!" for x, y, r in _STAR), YELLOW.light)
    skin = thing(disc(0, 0, 108), PAPER, rings + star + gleam("52,-74 78,-46 88,-12", 6))
    return svg.placed(thing(disc(9, 6, 122), deep(RED.full)) + thing(disc(0, 0, 122), RED.full) + lugs + skin, 0, 42)


def umbrella_handle():
    return svg.stroke("0,-20 0,-262", STEEL, 5) + svg.stroke("M0-46V36a13 13 0 0 0 26 0", "#7a4030", 9)


def umbrella_canopy():
    """Seen a little from below: the lining, the ribs, and the outside above them."""
    rim = "Q-180-296-130-278Q-70-304 0-284Q70-304 130-278Q180-296 222-262"
    seams = svg.stroke("M0-392Q-104-364-130-278M0-392V-284M0-392Q104-364 130-278", RED.deep, 2, 0.5)
    ribs = svg.stroke("M0-290L-200-244M0-290L-100-216M0-290L100-216M0-290L200-244", RED.full, 2.4)
    return (
        svg.stroke("0,-390 0,-412", STEEL, 6)
        + svg.ellipse(0, -260, 221, 50, RED.deep)
        + ribs
        + svg.stroke("0,-260 0,-290", STEEL, 5)
        + thing(
            f"M-222-262{rim}Q180-388 0-394Q-180-388-222-262Z", RED.light, seams + gleam("46,-380 120,-354 172,-308", 9)
        )
    )


def lantern():
    return (
        svg.circle(0, 84, 120, svg.glow(YELLOW.light), 0.55)
        + svg.stroke("M-20 44Q-26-22 0-22T20 44", DARK, 4)
        + svg.edged("-24,54! 24,54! 28,116! -28,116!", YELLOW.lightest, DARK, 4)
        + svg.fill("0,70! 9,96 0,108 -9,96", YELLOW.full)
        + thing("-14,36! 14,36! 32,56! -32,56!", DARK)
        + thing(box(-33, 114, 66, 11), DARK)
    )


def key():
    return (
        thing("M-5-70H5V40H26V50H16V57H26V67H-5Z", BRASS)
        + svg.stroke(disc(0, -88, 20), shade(BRASS), 11)
        + svg.stroke(disc(1, -89, 20), BRASS, 7)
        + gleam("6,-109 17,-102 21,-90", 3)
    )


def watch():
    marks = "".join(svg.circle(*turned(Point(0, 58), 30 * hour, (0, 80))[:2], 1.4, DARK) for hour in range(12))
    return (
        svg.stroke("0,-20 0,44", BRASS, 3.4, dashes=(4, 1.5))
        + thing(box(-6, 38, 12, 12), BRASS)
        + thing(disc(0, 80, 33), BRASS)
        + svg.circle(0, 80, 27, PAPER)
        + marks
        + svg.stroke("M-10 70L0 80L14 64", DARK, 2.4)
    )


def wrench():
    return thing(
        "M-8 56V-62Q-28-72-24-94Q-21-106-11-110V-88L0-82L11-88V-110Q21-106 24-94Q28-72 8-62V56Q0 66-8 56Z",
        STEEL,
        gleam("3,-60 4,-40 3,-20", 3),
    )


def brush():
    return (
        thing("-5,-70! 5,-70! 5,0 0,66! -5,0", WOOD)
        + thing(box(-6, -88, 12, 20, 2), STEEL)
        + thing("-6,-88! -9,-104 2,-128! 9,-102 6,-88!", "#6a4030", svg.rectangle(-12, -130, 24, 26, BLUE.full))
    )


def duster():
    """For what lies in sand: broad and soft."""
    bristles = "".join(
        svg.stroke(f"{x * 0.8:.0f},-84 {x},-132", tone, 3)
        for x, tone in zip(range(-26, 28, 4), ("#e8cfa0", "#c8a472", "#f4e2bc") * 5)
    )
    return (
        thing("-21,-84! 21,-84! 27,-126! 10,-133 -10,-128 -27,-133!", "#d8b888")
        + bristles
        + thing("-7,44! 7,44! 10,-20 8,-58! -8,-58! -10,-20", WOOD)
        + thing("-24,-92! 24,-92! 20,-56! -20,-56!", "#8a4e34")
        + svg.stroke("M-23-82H23", BRASS, 4)
    )


def binoculars():
    def barrel(x):
        return (
            thing(box(x - 13, -38, 26, 24), DARK)
            + thing(box(x - 21, -20, 42, 50, 9), "#3f7a5a")
            + svg.ellipse(x, 27, 20, 10, DARK)
            + svg.ellipse(x, 27, 14, 6, BLUE.light)
        )

    return thing(box(-12, -20, 24, 20), STEEL) + barrel(-25) + barrel(25)


def parcel():
    ribbon = svg.rectangle(-7, -44, 14, 90, RED.full) + svg.rectangle(-56, -6, 112, 12, RED.full)
    return (
        thing(box(-52, -40, 104, 80), "#e2b078", ribbon)
        + thing("0,-40! -18,-62 -32,-52 -22,-41", RED.light)
        + thing("0,-40! 18,-62 32,-52 22,-41", RED.light)
    )


def ball():
    def patch(x, y, turn):
        return svg.fill([turned(Point(x, y - 17, corner=True), 72 * i + turn, (x, y)) for i in range(5)], DARK)

    around = [turned(Point(4, -52), 72 * i, (4, -2)) for i in range(5)]
    seams = svg.stroke("".join(f"M4-2L{p.x:.0f} {p.y:.0f}" for p in around), DARK, 1.5)
    return thing(disc(0, 0, 52), WHITE, seams + patch(4, -2, 0) + "".join(patch(p.x, p.y, 36) for p in around))


def stone():
    spiral = [turned(Point(2 + 2 + i * 1.25, 0), 45 * i, (2, 0)) for i in range(20)]
    return thing(
        "-44,4 -30,-28 10,-34 42,-14 42,20 4,34 -30,28",
        "#c4b0a4",
        svg.stroke(spiral, "#8a7078", 7, 0.45, dashes=(1.6, 2.6)) + svg.stroke(spiral, "#7a5c68", 2),
    )

"""Small things for shelves, tables and walls.

Those that stand in rows take the canvas, their left edge and their foot, and return how wide they were.
"""

import math

from ..canvas import arch, around, disc, oblong, rounded, sliver, spokes
from ..palette import (BLUE, BRASS, BRIGHTS, CLAY, CREAM, FLAME, GREEN, INK, NAVY, OAK, ORANGE, PASTELS, PINK, RED,
                       STEEL, TEAL, WALNUT, WHITE, YELLOW, darker, shaded)
from .buildings import sailing_boat
from .plants import blossom, bouquet, cypress, foliage, pot, vine

BINDINGS = ("#b8384c", "#2f7470", "#e0a040", "#3c4c8c", "#7a3a62", "#e8d4b0", "#c8683c", "#5c8c54")


def books(c, x, y):
    left = x
    for _ in range(c.pick(2, 3, 4)):
        width, height, colour = c.between(9, 16), c.between(44, 64), c.pick(*BINDINGS)
        c.rect(left, y - height, width - 0.8, height, shaded(colour), 2)
        c.path(oblong(left + 1, y - height + 7, width - 3, 2.5) + oblong(left + 1, y - 12, width - 3, c.pick(2, 5)),
               "#ffe0a0", 0.7)
        left += width
    return left - x - 5


def book_pile(c, x, y):
    for level in range(c.pick(2, 3, 4)):
        left = x + c.between(0, 6)
        c.rect(left, y - 11 - level * 11, 46, 11, c.pick(*BINDINGS), 2)
        c.rect(left + 4, y - 8.5 - level * 11, 42, 6, CREAM)
    return 50


def jar(c, x, y):
    height = c.between(38, 58)
    c.rect(x, y - height, 32, height, "#e0f0f0", 7, 0.55)
    c.rect(x + 2, y - height * 0.78, 28, height * 0.75, rounded(c.pick(*BINDINGS, YELLOW)), 6)
    c.box(x + 3, y - height - 6, 26, 8, c.pick(BRASS, WALNUT))
    c.rect(x + 7, y - height * 0.55, 18, 13, CREAM, 2)
    return 34


def bottle(c, x, y):
    half, height = c.between(9, 14), c.between(62, 84)
    with c.at(x + half, y):
        c.path(f"M{-half} 0V{-height * 0.55}Q{-half} {-height * 0.68}-4 {-height * 0.74}V{-height}h8V{-height * 0.74}"
               f"Q{half} {-height * 0.68} {half} {-height * 0.55}V0Z", rounded(c.pick("#38985c", "#e09030", "#b83050",
                                                                                      "#78c8d8")))
        c.rect(-half + 1, -height * 0.42, half * 2 - 2, height * 0.26, CREAM, 1, 0.9)
        c.rect(-4.5, -height - 2, 9, 10, c.pick(BRASS, RED, INK), 2)
    return half * 2


def cup(c, x, y):
    colour = c.pick(WHITE, *PASTELS)
    c.ring(x + 31, y - 16, 7, colour, 3.5)
    c.path(f"M{x} {y - 27}h31v9q0 18-15.5 18t-15.5-18Z", rounded(colour))
    return 39


def teapot(c, x, y):
    colour = c.pick(WHITE, TEAL, RED, YELLOW)
    c.line(f"M{x + 14} {y - 14}q-9-3-11-20M{x + 48} {y - 32}c18-4 16 20 0 21", colour, 5)
    c.ball(x + 31, y - 20, 21, colour)
    c.circle(x + 31, y - 44, 4, darker(colour))
    return 62


def plate(c, x, y):
    c.circle(x + 26, y - 26, 26, shaded(WHITE))
    c.ring(x + 26, y - 26, 20, c.pick(BLUE, RED, TEAL), 3)
    blossom(c, x + 26, y - 26, 9, BLUE)
    return 52


def seedling(c, x, y):
    foliage(c, x + 22, y - 42, 22, 19, leaf=8)
    pot(c, x + 22, y, 0.46, c.pick(CLAY, WHITE, CLAY))
    if c.chance(0.5):
        vine(c, x + 40, y - 28, c.between(50, 100), 11)
    return 46


def carton(c, x, y):
    width, height = c.between(36, 56), c.between(28, 52)
    c.box(x, y - height, width, height, c.pick(OAK, *BINDINGS))
    c.rect(x + width / 2 - 9, y - height * 0.6, 18, 10, CREAM, 2)
    return width


def binders(c, x, y):
    colour = c.pick(*BRIGHTS)
    for left in (x, x + 17, x + 34):
        c.box(left, y - 62, 16, 62, colour, 2)
        c.path(oblong(left + 4, y - 53, 8, 24) + disc(left + 8, y - 15, 3.5), WHITE)
    return 50


def flask(c, x, y):
    shape = c.pick(f"M{x + 15} {y - 58}h10v22l15 32q0 4-4 4h-32q-4 0-4-4l15-32Z",
                   f"M{x + 15} {y - 62}h10v24a19 19 0 1 1-10 0Z", f"M{x + 6} {y - 44}h28v44h-28Z")
    c.path(shape, "#e4f6ff", 0.7)
    with c.clipped(shape):
        c.rect(x, y - 22, 40, 22, shaded(c.pick(*BRIGHTS)))
    c.line(shape, "#7ca4c0", 1.5)
    return 40


def globe(c, x, y):
    c.line(f"M{x + 14} {y - 2}h24m-12 0v-10m-18-6a26 26 0 0 0 38-36", BRASS, 3.5)
    c.ball(x + 26, y - 38, 21, "#58a8c8")
    c.path(f"M{x + 12} {y - 50}q12-8 15 2q-8 6-2 12l-5 12q-3-12-10-14ZM{x + 33} {y - 42}q12-3 10 10l-8 7Z", "#b8d078")
    return 52


def trophy(c, x, y):
    c.line(f"M{x + 10} {y - 50}c-14 0-8 18 4 18M{x + 34} {y - 50}c14 0 8 18-4 18", BRASS, 3)
    c.path(f"M{x + 8} {y - 56}h28q0 26-11 30v16h-6v-16q-11-4-11-30Z", rounded(BRASS))
    c.box(x + 9, y - 11, 26, 11, WALNUT)
    return 44


def mantel_clock(c, x, y):
    c.path(arch(x, y - 58, 46, 58), shaded(WALNUT))
    clock(c, x + 23, y - 34, 17)
    return 46


def row(c, left, right, y, things):
    """Fills a length of shelf with things chosen from `things`."""
    while left < right - 46:
        left += c.pick(*things)(c, left, y) + 6


def shelf(c, left, right, y, things, colour=WALNUT):
    c.shadow_below(left + 4, y + 10, right - left - 8, 34)
    c.path("".join(f"M{x} {y}h8v30q-8-4-8-20Z" for x in (left + 20, right - 28)), darker(colour))
    c.box(left, y, right - left, 12, colour)
    row(c, left + 8, right - 8, y, things)


def clock(c, x, y, radius, rim=BRASS, time=None):
    """Shows `time`, in hours, or any."""
    with c.at(x, y, radius / 50):
        c.circle(0, 0, 56, shaded(rim))
        with c.lamplit():
            c.circle(0, 0, 47, (CREAM, WHITE))
        c.line(spokes(0, 0, 35, 41, 12), INK, 3)
        hour, minute = around(12)[c.pick(1, 4, 6, 7)], around(12)[c.pick(8, 9, 11)]
        if time is not None:
            onwards = -math.tau if c.mirrored else math.tau
            hour, minute = ((math.sin(turn * onwards), -math.cos(turn * onwards)) for turn in (time / 12, time))
        c.line(f"M{hour[0] * 22} {hour[1] * 22}L0 0L{minute[0] * 33} {minute[1] * 33}", INK, 4)


def painting(c, x, y, width, height, frame=BRASS):
    """A landscape, a still life or an abstract, placed by its upper left corner."""
    c.rect(x - 12, y - 2, width + 18, height + 18, "#2e1646", 4, 0.22)
    c.box(x - 8, y - 8, width + 16, height + 16, frame)
    subject, ground = c.pick("hills", "sea", "flowers", "shapes"), c.pick(*PASTELS)
    with c.clipped(oblong(x, y, width, height)), c.at(x + width / 2, y + height / 2, max(width, height) / 100):
        c.rect(-50, -50, 100, 100, (c.pick(BLUE, PINK, "#78c0c0"), ground, CREAM))
        if subject == "flowers":
            c.rect(-50, 24, 100, 30, WALNUT)
            bouquet(c, 0, 34, 0.48)
        elif subject == "shapes":
            for left, top in c.scatter(7, -36, -36, 36, 36):
                c.path(c.pick(disc(left, top, c.between(8, 20)), sliver(left, top, 36, -40, 18)), c.pick(*BRIGHTS),
                       0.85)
        else:
            c.circle(14, -12, 10, FLAME)
            c.path("M-50 10Q-24-20 4 8T50 0V50H-50Z", "#8c84b8")
            if subject == "sea":
                c.rect(-50, 10, 100, 40, (BLUE, NAVY))
                sailing_boat(c, -8, 24, 0.24)
            else:
                c.path("M-50 26Q-10 30 14 14T50 16V50H-50Z", shaded(GREEN))
                cypress(c, -18, 32, 44)


def sheet(c, x, y, width=44, height=56, colour=WHITE):
    """A pinned note or chart, placed by its pin."""
    with c.at(x, y, turn=c.between(-6, 6)):
        c.rect(-width / 2 - 2, -2, width, height, "#2e1646", opacity=0.2)
        c.rect(-width / 2, -5, width, height, colour)
        if c.chance(0.5):
            c.line("".join(f"M{-width * 0.34} {top}h{width * c.between(0.4, 0.68)}"
                           for top in range(9, int(height) - 10, 8)), STEEL, 2)
        else:
            bar_chart(c, -width * 0.36, height * 0.76, width * 0.72, height * 0.6)
        c.circle(0, 0, 3, c.pick(*BRIGHTS))


def bar_chart(c, x, y, width, height):
    for step in range(5):
        tall = height * c.between(0.2 + step * 0.12, 0.4 + step * 0.15)
        c.rect(x + step * width / 5, y - tall, width / 7, tall, (TEAL, ORANGE)[step % 2], 1)


def pinboard(c, x, y, width, height):
    c.box(x, y, width, height, OAK)
    c.rect(x + 7, y + 7, width - 14, height - 15, darker(OAK, 0.15))
    for top in range(y + 20, y + height - 56, 64):
        for left in range(x + 36, x + width - 24, 54):
            sheet(c, left, top + c.between(-3, 5), 42, c.between(40, 56), c.pick(WHITE, WHITE, *PASTELS))


def cog(c, x, y, radius, colour=BRASS):
    count = max(8, int(radius / 3.4))
    for offset, tone in ((4, darker(colour, 0.6)), (0, colour)):
        with c.at(x - offset, y + offset):
            for step in range(count):
                with c.at(0, 0, turn=step * 360 / count):
                    c.rect(-radius * 1.6 / count, -radius, radius * 3.2 / count, radius * 0.25, tone, 1.5)
            c.ring(0, 0, radius * 0.72, tone, radius * 0.24)
            c.line(spokes(0, 0, 0, radius * 0.7, 5), tone, radius * 0.13)
    c.ball(x, y, radius * 0.2, colour)


def tool_board(c, x, y, width, height):
    c.box(x, y, width, height, "#c8a070")
    holes = [disc(left, top, 1.5) for left in range(x + 12, x + width - 6, 16)
             for top in range(y + 12, y + height - 8, 16)]
    c.path("".join(holes), WALNUT, 0.6)
    for top in range(y + 22, y + height - 76, 92):
        for left in range(x + 26, x + width - 16, 36):
            with c.at(left, top, c.between(0.85, 1.05)):
                c.pick(hammer, spanner, screwdriver, pliers)(c)


def hammer(c):
    c.rect(-4, 0, 8, 74, rounded(WALNUT), 3)
    c.box(-15, 0, 30, 14, "#7880a0")


def spanner(c):
    c.line("M0 14V62M-7 0c-8 18 22 18 14 0", "#7880a0", 7)
    c.ring(0, 68, 6, "#7880a0", 4)


def screwdriver(c):
    c.line("M0 20V70", "#7880a0", 3)
    c.rect(-6, 0, 12, 32, rounded(c.pick(RED, YELLOW, TEAL)), 5)


def pliers(c):
    c.line("M-3 0L4 26M3 0L-4 26", "#7880a0", 6)
    c.line("M4 26q10 18 5 40M-4 26q-10 18-5 40", c.pick(RED, NAVY), 6)


def lifebuoy(c, x, y, radius):
    c.ring(x, y, radius * 1.28, "#d8b888", 3)
    c.ring(x - 2, y + 3, radius, darker(RED, 0.4), radius * 0.55)
    c.ring(x, y, radius, WHITE, radius * 0.52)
    for turn in (45, 135, 225, 315):
        with c.at(x, y, radius / 50, turn):
            c.path("M-20-61Q0-68 20-61L11-35Q0-39-11-35Z", RED)


def guitar(c, x, y, scale, turn):
    with c.at(x, y, scale, turn):
        c.path("M0 0C-66 0-58-66-34-82C-52-132-20-142 0-142S52-132 34-82C58-66 66 0 0 0Z", rounded(ORANGE))
        c.circle(0, -92, 15, INK)
        c.path("M-6-104V-232l-4-4v-30h20v30l-4 4V-104ZM-17-48h34v8h-34Z", darker(WALNUT))
        c.line("M-3-46V-250M3-46V-250", CREAM, 0.9)

"""Furniture, and the seats and tables that a figure uses. Sizes at scale 1 are those at the back wall of a room."""

from ...colour import mix
from ...stage import FLOOR, SEAT
from ..canvas import BOTTOM, HEIGHT, LEFT, MIDDLE, RIGHT, disc, rounded, sliver, spread
from ..palette import (BRASS, CREAM, INK, IRON, LAMPLIGHT, OAK, PINK, RED, STEEL, TEAL, WALNUT, YELLOW, darker, lighter,
                       shaded)
from .land import masonry, rock
from .plants import blossom
from .rooms import SKIRTING
from .things import row


def bookcase(c, x, top, width, things, colour=WALNUT, foot=SKIRTING + 12, gap=88):
    """Placed by its upper left corner."""
    c.shadow(x + width / 2, foot, width * 0.7, 22)
    c.rect(x, top, width, foot - top, darker(colour, 0.5))
    for y in range(foot - 24, top + 70, -gap):
        c.shadow_below(x, y - gap + 10, width, 40, 0.6)
        row(c, x + 14, x + width - 8, y, things)
        c.box(x, y, width, 11, colour, 0)
    for left in (x, x + width - 13):
        c.rect(left, top, 13, foot - top, rounded(colour))
    c.box(x - 8, top - 12, width + 16, 24, colour)
    c.box(x - 3, foot - 16, width + 6, 18, colour)


def cabinets(c, left, right, top, bottom, colour, glazed_with=()):
    """A row of cupboard doors; behind glass if there are things to show."""
    c.box(left, top, right - left, bottom - top, colour)
    count = max(1, round((right - left) / 100))
    width = (right - left) / count
    for step in range(count):
        x = left + step * width
        c.rect(x + 9, top + 14, width - 18, bottom - top - 32, darker(colour, 0.2), 3)
        if glazed_with:
            for y in ((top + bottom) / 2, bottom - 20):
                row(c, x + 10, x + width - 4, y, glazed_with)
                c.rect(x + 9, y, width - 18, 3, colour)
            c.rect(x + 9, top + 14, width - 18, bottom - top - 32, "#dcf4ff", 3, 0.2)
        else:
            c.rect(x + 12, top + 18, width - 23, bottom - top - 38, shaded(colour), 2)
        c.ball(x + (18 if step % 2 else width - 18), top + 44, 4.5, BRASS)


def counter(c, left, right, colour, worktop=OAK, top=580, foot=800):
    c.shadow((left + right) / 2, foot, (right - left) * 0.65, 26)
    c.rect(left + 6, foot - 20, right - left - 12, 20, darker(colour, 0.55))
    cabinets(c, left, right, top + 14, foot - 14, colour)
    c.shadow_below(left, top + 16, right - left, 26)
    c.box(left - 10, top, right - left + 20, 18, worktop, 5)


def desk(c, left, right, colour, top=610, foot=820):
    c.shadow((left + right) / 2, foot - 6, (right - left) * 0.65, 30)
    for x in (left + 10, right - 26):
        c.path(f"M{x - 2} {top}h20l-3 {foot - top}h-14Z", rounded(darker(colour, 0.3)))
    c.box(left + 8, top + 10, right - left - 16, 40, darker(colour, 0.12))
    for share in (0.28, 0.72):
        c.box(left + (right - left) * share - 14, top + 28, 28, 6, BRASS)
    c.box(left, top, right - left, 16, colour, 5)


def chair(c, x, y, scale, colour):
    """Of bent wood, seen from the front. Its seat is 110 above the floor."""
    c.shadow(x, y, 80 * scale)
    with c.at(x, y, scale):
        c.line("M-34-12L-36-180C-40-250 40-250 36-180L34-12M-16-112V-180C-18-216 18-216 16-180V-112",
               darker(colour, 0.2), 7)
        c.line("M-42-104L-50 0M42-104L50 0M-45-52Q0-38 45-52", colour, 7)
        c.box(-54, -114, 108, 16, colour, 8)


def stool(c, x, y, scale, colour, height=110):
    c.shadow(x, y, 76 * scale)
    with c.at(x, y, scale):
        c.line(f"M-16 {10 - height}L-22-12M16 {10 - height}L22-12", darker(WALNUT), 7)
        c.line(f"M-36 {10 - height}L-48 0M36 {10 - height}L48 0M-43-40H43", WALNUT, 8)
        c.box(-54, -height - 4, 108, 22, colour, 11)


def bench(c, x, y, scale, colour):
    c.shadow(x, y, 220 * scale, 26 * scale)
    with c.at(x, y, scale):
        c.line("M-128-14V-216M128-14V-216", IRON, 8)
        for top in (-218, -188, -158):
            c.box(-150, top, 300, 23, colour, 5)
        c.path("M-148-124H148L160-108H-160Z", lighter(colour, 0.25))
        c.box(-160, -110, 320, 14, colour, 4)
        c.line("M-142-96q-12 40 0 62t-8 34M142-96q12 40 0 62t8 34M-146-168q-26 6-12 56M146-168q26 6 12 56", IRON, 8)


def sofa(c, x, y, scale, colour):
    c.shadow(x, y, 260 * scale, 30 * scale)
    with c.at(x, y, scale):
        c.line("M-160-24l-6 24M160-24l6 24", WALNUT, 10)
        for left in (-164, 0):
            c.rect(left, -226, 164, 140, (lighter(colour, 0.15), darker(colour, 0.3)), 32)
            c.path("".join(disc(left + button, -180, 3.5) for button in (44, 82, 120)), darker(colour, 0.45))
        c.rect(-176, -80, 352, 58, shaded(darker(colour, 0.15)), 12)
        for side in (-1, 1):
            c.rect(-78 + side * 78, -116, 156, 46, (lighter(colour, 0.3), colour, darker(colour, 0.15)), 18)
            with c.at(side * 112, -152, turn=side * 14):
                c.path("M-42-40Q0-32 42-40Q34 0 42 40Q0 34-42 40Q-34 0-42-40Z", shaded(c.pick(YELLOW, CREAM, PINK)))
                blossom(c, 0, 0, 17, c.pick(RED, TEAL))
            c.rect(side * 172 - 24, -152, 48, 128, rounded(colour), 22)


def packing_case(c, x, y, scale, colour=OAK):
    c.shadow(x, y, 110 * scale)
    with c.at(x, y, scale):
        for top in (-112, -84, -56, -28):
            c.box(-72, top, 144, 28, mix(colour, WALNUT, c.between(0.1, 0.35)), 1)
        c.line("M-60-12L60-100", colour, 15)
        for left in (-74, 56):
            c.box(left, -113, 18, 113, colour, 2)


def low_wall(c, x, y, scale, colour):
    c.shadow(x, y, 200 * scale, 22 * scale)
    with c.at(x, y, scale):
        masonry(c, -140, -100, 280, 100, colour, (56, 25))
        c.box(-150, -116, 300, 20, lighter(colour), 5)


def boulder(c, x, y, scale, colour):
    rock(c, x, y, scale * 1.22, colour)


def round_table(c, x, y, scale, cloth=None):
    """Its top is 180 above the floor."""
    c.shadow(x, y, 130 * scale)
    with c.at(x, y, scale):
        c.line("M0-170V-30M-46 0Q-10-6 0-40Q10-6 46 0", IRON, 9)
        if cloth:
            c.path("M-100-180L-110-56q22 16 44 6q22 16 44 4q22 12 44 0q22 12 44-4q22 10 44-6L100-180Z", rounded(cloth))
            c.path("".join(sliver(left * 0.86, -164, left * 0.14, 116, 7)
                           for left in (-66, -22, 22, 66)), darker(cloth), 0.4)
        else:
            c.ellipse(0, -173, 100, 15, darker(OAK, 0.35))
        c.ellipse(0, -180, 100, 15, lighter(cloth or OAK, 0.2))


def ladder(c, x, y, height, lean, colour=OAK):
    rungs = "".join(f"M{x + lean * share - 30} {y - height * share}h60"
                    for share in spread(0.08, 0.94, int(height / 62)))
    c.line(rungs, darker(colour, 0.15), 8)
    c.line(f"M{x - 32} {y}l{lean} {-height}M{x + 32} {y}l{lean} {-height}", colour, 10)


def screen(c, x, y, width):
    """A monitor on its foot; returns the left, top and height of what it shows."""
    height = width * 0.62
    c.path(f"M{x - 7} {y - 30}h14v24l18 6h-50l18-6Z", STEEL)
    c.glow(x, y - 24 - height / 2, width, "#88d0ff", 0.4 * c.light.lamps)
    c.rect(x - width / 2 - 5, y - height - 29, width + 10, height + 10, IRON, 6)
    return x - width / 2, y - height - 24, height


def seat(c, draw, colour):
    """What the figure sits on: `draw` is one of the seats above."""
    draw(c, MIDDLE, FLOOR - 8, (FLOOR - 8 - SEAT) / 112, colour)


def table_top(c, colour, wooden):
    """The table that she leans on, seen from close by."""
    shape = f"M{LEFT} {BOTTOM + 90}V960Q{MIDDLE} 800 {RIGHT} 960V{BOTTOM + 90}Z"
    c.path(shape, (lighter(colour, 0.08), darker(colour, 0.35)))
    with c.clipped(shape):
        if wooden:
            grain = [sliver(x, y, c.between(200, 480), c.between(-5, 5), c.between(1.5, 4))
                     for x, y in c.scatter(30, LEFT, 890, 700, HEIGHT)]
            c.path("".join(grain), darker(colour, 0.4), 0.3)
        c.glow(600, 920, 300, c.light.sun if c.light.sunbeams else LAMPLIGHT, 0.22, 60)
    c.line(f"M{LEFT} 960Q{MIDDLE} 800 {RIGHT} 960", lighter(colour, 0.55), 3.5)


def loudspeaker(c, x, y, scale):
    with c.at(x, y, scale):
        c.box(-46, -150, 92, 150, IRON, 7)
        for top, radius in ((-112, 17), (-50, 33)):
            c.circle(0, top, radius, (INK, STEEL))
            c.ring(0, top, radius, BRASS, 2.5)
            c.ball(0, top, radius * 0.36, IRON)


def suitcase(c, x, y, width, colour):
    """Lying flat; 0.41 times as high as it is wide."""
    with c.at(x, y, width / 200):
        c.shadow(0, 0, 130)
        c.box(-100, -82, 200, 82, colour, 10)
        c.line("M-98-54H98", darker(colour, 0.4), 2)
        for left in (-66, 52):
            c.rect(left, -82, 14, 81, WALNUT)
            c.box(left - 2, -60, 18, 14, BRASS)
        c.line("M-20-46q0 14 20 14t20-14", darker(WALNUT), 6)

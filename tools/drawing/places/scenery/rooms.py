"""Walls, floors and windows. The back wall meets the floor at `SKIRTING`, where a metre is about 240 units."""

from ...colour import NIGHT, mix
from ..canvas import HORIZON, LEFT, MIDDLE, RIGHT, arch, around, oblong, rounded, sliver, spread
from ..palette import BRASS, CREAM, LAMPLIGHT, WHITE, darker, faded, lighter, shaded
from .buildings import skyline, terrace
from .land import chequers, grass, masonry, planks
from .plants import tree, tree_line
from .sky import sky, weather

SKIRTING = 760


def wall(c, colour, pattern=None):
    with c.background():
        c.band(-40, SKIRTING + 4, (darker(colour, 0.3), colour, lighter(colour, 0.1), darker(colour, 0.1)))
        if pattern == "bricks":
            masonry(c, LEFT, -20, RIGHT - LEFT, SKIRTING + 30, colour, (62, 26))
            c.shadow_below(LEFT, -20, RIGHT - LEFT, 320, 0.45)
        elif pattern == "stripes":
            c.path("".join(oblong(x, -20, 22, SKIRTING + 20) for x in range(LEFT, RIGHT, 52)), WHITE, 0.13)
        elif pattern == "boards":
            for x in range(LEFT, RIGHT, 54):
                c.rect(x, -20, 52, SKIRTING + 20, c.pick(lighter(colour), darker(colour)), opacity=c.between(0.1, 0.4))
                c.line(f"M{x - 1} -20V{SKIRTING}", darker(colour, 0.5), 2, 0.5)
        elif pattern == "sprigs":
            sprigs = [sliver(x + y // 56 % 2 * 28, y, lean, -rise, 4) for x in range(LEFT, RIGHT, 56)
                      for y in range(0, SKIRTING, 56) for lean, rise in ((-11, 9), (0, 17), (11, 9))]
            c.path("".join(sprigs), WHITE, 0.2)
        c.glow(560, 380, 520, c.light.sun, 0.18 * c.light.sunbeams)
        c.band(-40, SKIRTING + 4, (faded(NIGHT, 0.5), faded(NIGHT, 0.16), faded(NIGHT, 0.3)), c.light.lamps ** 3)


def panelling(c, colour, top=590):
    with c.background():
        c.band(top, SKIRTING + 4, shaded(colour))
        for x in range(LEFT, RIGHT, 104):
            c.rect(x, top + 28, 82, SKIRTING - top - 62, darker(colour, 0.22), 3)
            c.rect(x + 4, top + 33, 75, SKIRTING - top - 70, shaded(colour), 2)
        c.box(LEFT, top - 4, RIGHT - LEFT, 15, lighter(colour, 0.12))


def tiles(c, top, bottom, colour):
    with c.background():
        c.band(top, bottom, lighter(colour, 0.5))
        for row, y in enumerate(range(top, bottom, 26)):
            for x in range(LEFT - row % 2 * 25, RIGHT, 50):
                c.rect(x, y + 1, 47, 23, mix(colour, WHITE, c.between(0, 0.3)), 3)


def floor(c, colour, chequered_with=None):
    if chequered_with:
        chequers(c, SKIRTING, colour, chequered_with)
    else:
        planks(c, SKIRTING, colour)
    c.box(LEFT, SKIRTING - 16, RIGHT - LEFT, 18, darker(colour, 0.2), 0)
    c.shadow_below(LEFT, SKIRTING, RIGHT - LEFT, 70)
    c.glow(420, 900, 420, LAMPLIGHT, 0.3 * c.light.lamps, 110)
    with c.shining():
        for left, top in ((0, 0), (112, 0), (-56, 78), (66, 78)):
            c.path(f"M{470 + left} {812 + top}h{100 + top / 8}l-50 68h{-110 - top / 8}Z", c.light.sun,
                   0.2 * c.light.sunbeams)


def rug(c, colour, y=925, width=400):
    for share, tone in ((1, darker(colour)), (0.97, colour), (0.84, CREAM), (0.81, colour), (0.62, lighter(colour)),
                        (0.5, colour)):
        c.ellipse(MIDDLE, y, width * share, width * share * 0.24, tone)
    for across, down in around(30):
        c.ellipse(MIDDLE + across * width * 0.72, y + down * width * 0.173, 9, 3.5, CREAM, 0.8)


def town_view(c):
    sky(c, sun=False)
    with c.distant(0.22):
        terrace(c, LEFT, RIGHT, 680, 0.78, (3, 3, 4))
    with c.distant(0.15):
        tree(c, c.between(640, 740), 790, 0.62)


def city_view(c):
    sky(c, sun=False)
    with c.distant(0.55):
        skyline(c, 640, 380)
    with c.distant(0.2):
        skyline(c, 780, 380)


def garden_view(c):
    sky(c, sun=False)
    with c.distant(0.45):
        tree_line(c, 560, 130)
        grass(c, 555)
    with c.distant(0.15):
        tree(c, c.between(660, 760), 700, 0.85)
        tree(c, c.between(0, 100), 680, 0.7)


def look_out(c, shapes, view):
    """Shows a view through openings in the wall."""
    with c.clipped(shapes), c.outdoors():
        view(c)
        weather(c, 700, 1.1)


def windows(c, lefts, y, width, height, view=town_view, arched=False, frame=CREAM, panes=(2, 3)):
    """A row of windows that share one view, each placed by its upper left corner."""
    shapes = [(arch if arched else oblong)(x, y, width, height) for x in lefts]
    with c.background():
        for x in lefts:
            c.glow(x + width / 2, y + height / 2, width * 1.1, c.light.sun, 0.25 * c.light.sunbeams, height * 0.8)
        c.line("".join(shapes), "#2e1646", 34, 0.2)
        look_out(c, "".join(shapes), view)
        for x, shape in zip(lefts, shapes):
            top = y + width / 2 if arched else y
            bars = "".join(f"M{left} {top}V{y + height}" for left in spread(x, x + width, panes[0] + 1))
            bars += "".join(f"M{x} {row}h{width}" for row in spread(top, y + height, panes[1] + 1))
            if arched:
                bars += "".join(f"M{x + width / 2} {top}l{across * width / 2} {down * width / 2}"
                                for across, down in around(8)[5:])
            c.path(f"M{x} {y + height * 0.8}l{width} {-height * 0.4}v{height * 0.14}l{-width * 0.85} {height * 0.34}Z",
                   WHITE, 0.07)
            c.line(bars, frame, 6)
            c.line(shape, frame, 15)
            c.shadow_below(x - 14, y + height + 14, width + 28, 30)
            c.box(x - 20, y + height, width + 40, 17, frame)


def curtain(c, x, top, width, bottom, colour, mirrored=False):
    """Hangs from `x` inwards, and is tied back to that side."""
    tie = top + (bottom - top) * 0.62
    with c.at(x, 0, mirrored=mirrored):
        for fold in range(6, 0, -1):
            reach = width * fold / 6
            c.path(f"M0 {top}H{reach}C{reach} {tie - 170} {reach * 0.8} {tie - 60} {reach * 0.34} {tie}"
                   f"Q{reach * 0.6} {tie + 70} {reach * 0.56} {bottom}H0Z",
                   shaded(darker(colour, 0.22) if fold % 2 else colour))
        c.line(f"M0 {tie - 12}Q{width * 0.15} {tie + 8} {width * 0.35} {tie}", BRASS, 7)


def column(c, x, top, foot, width, colour=CREAM):
    c.shadow(x, foot, width * 1.2)
    c.rect(x - width / 2, top, width, foot - top, rounded(colour))
    c.line("".join(f"M{x + width * share} {top + 44}V{foot - 50}"
                   for share in (-0.3, -0.1, 0.1, 0.3)), darker(colour), 3, 0.4)
    for y, reach in ((top, 0.72), (top + 18, 0.6), (foot - 38, 0.6), (foot - 20, 0.72)):
        c.box(x - width * reach, y, width * reach * 2, 20, colour, 5)


def ceiling(c, bottom, colour):
    """Beams that run towards the viewer."""
    c.band(-40, bottom, (darker(colour, 0.45), darker(colour, 0.25)))
    reach = (HORIZON + 40) / (HORIZON - bottom)
    for offset in range(-700, 701, 140):
        far, near = MIDDLE + offset, MIDDLE + offset * reach * 1.15
        c.polygon([(far - 13, bottom), (far + 13, bottom), (near + 20, -40), (near - 20, -40)], shaded(colour))
    c.shadow_below(LEFT, bottom + 16, RIGHT - LEFT, 50)
    c.box(LEFT, bottom - 4, RIGHT - LEFT, 22, colour)

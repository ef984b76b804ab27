"""What hangs or stands between the viewer and the figure. It keeps to the corners, and is blurred."""

from ..canvas import HEIGHT, WIDTH
from ..palette import BLOSSOMS, LAMPLIGHT, PINK, darker
from .plants import BARK, DEEP_LEAF, LEAF, blossom, foliage, frond, leaf, reeds


def leaves(c):
    with c.foreground():
        for turn, length in ((2, 290), (26, 230), (54, 190), (80, 170)):
            leaf(c, -24, HEIGHT + 30, length, turn + c.between(-5, 5), darker(c.pick(DEEP_LEAF, LEAF), 0.22))


def ferns(c):
    with c.foreground():
        for x, turn, length in ((-20, 6, 300), (-10, 34, 230), (790, -10, 250), (780, -44, 190)):
            frond(c, x, HEIGHT + 30, length, turn, darker(DEEP_LEAF, 0.15))


def flowers(c, colours=BLOSSOMS):
    with c.foreground():
        for x, y in c.scatter(14, 630, 1000, 800, 1070):
            leaf(c, x, y, c.between(90, 150), c.between(-60, 30), darker(DEEP_LEAF, c.between(0, 0.4)))
        if not c.snowy:
            for x, y in ((748, 900), (668, 936), (722, 976), (610, 1000), (776, 990), (668, 1022)):
                blossom(c, x, y, c.between(22, 32), c.pick(*colours))


def grasses(c, colour="#4c8450", heads=False):
    with c.foreground():
        reeds(c, 20, HEIGHT + 20, 270, 20, colour, heads)
        reeds(c, 750, HEIGHT + 20, 190, 14, colour, heads)


def bough(c, colour=LEAF):
    with c.foreground():
        c.line("M-20 50Q90 50 190-10", darker(BARK), 11)
        for x, y, radius in ((150, -12, 80), (0, 40, 90)):
            foliage(c, x, y, radius, radius * 0.65, colour, 26)


def bokeh(c, colours=(LAMPLIGHT, PINK), count=7):
    """Lights out of focus, along both sides."""
    with c.foreground(), c.shining():
        for left, right in ((-10, 110), (WIDTH - 110, WIDTH + 10)):
            for x, y in c.scatter(count, left, 260, right, HEIGHT):
                c.circle(x, y, c.between(10, 30), c.pick(*colours), c.between(0.12, 0.3) * (0.3 + c.light.lamps))

"""What makes the town Port Alba and no other: its late clock, its ferry, and Mr Bao's stall at the night market."""

from ..canvas import arch, disc, oblong, rounded, spread
from ..palette import BRASS, CREAM, INK, LAMPLIGHT, NAVY, OAK, RED, STONE, WALNUT, WHITE, darker, lighter, shaded
from .buildings import pane, stall
from .lamps import paper_lantern
from .land import masonry
from .things import clock

SANDSTONE = "#f0cca0"


def clock_tower(c, small_dial=False):
    """Of the town hall, 586 high, its foot at the origin. `c.at` places it. Nilu's small dial tells the true time."""
    masonry(c, -62, -440, 124, 440, lighter(SANDSTONE, 0.15), (31, 15))
    c.rect(-62, -440, 14, 440, darker(SANDSTONE), opacity=0.5)
    c.path("M-66-440C-66-500-14-494-5-550H5C14-494 66-500 66-440Z", rounded("#58a898"))
    c.line("M0-550v-36", BRASS, 3)
    c.path("M1-586l34 8l-34 10Z", RED)
    for top in (-446, -310, -130):
        c.box(-72, top, 144, 13, CREAM)
    c.glow(0, -372, 120, LAMPLIGHT, 0.7 * c.light.lamps)
    clock(c, 0, -372, 42, time=c.light.hour - 7 / 60)  # It is slow.
    if small_dial:
        clock(c, 0, -266, 25, time=c.light.hour)
    else:
        pane(c, arch(-20, -270, 40, 100), 2)


def ferry(c, x, y, scale):
    """The harbour ferry, 380 long at scale 1, bow to the right: navy and cream, with a red funnel."""
    with c.at(x, y, scale):
        c.shadow(0, 14, 220, 24)
        c.path("M-150-190a26 22 0 1 1 18-34a30 24 0 1 1 4 40Z", WHITE, 0.35)
        c.path("M-96-168h42v-50h-42Z", rounded(RED))
        c.rect(-96, -204, 42, 14, rounded(WHITE))
        c.box(-128, -170, 214, 52, CREAM, 8)
        c.box(-156, -118, 284, 62, WHITE, 6)
        c.path("M86-170h-62v52h84Z", shaded(CREAM))
        pane(c, "M36-158h46l12 26h-58Z", 3)
        for left in spread(-116, 2, 5):
            pane(c, oblong(left, -158, 20, 24), 3)
        for left in spread(-138, 100, 9):
            pane(c, disc(left + 4, -88, 9), 3)
        c.line("M-176-76V-56M128-118V-100H168V-56M148-100v44M-176-76h20", WHITE, 4)
        c.path("M-190-58H196Q182 12 138 14H-160Q-184 6-190-58Z", shaded(NAVY))
        c.line("M-187-40H189", RED, 7)
        c.line("M-176 6H154", WHITE, 4, 0.8)
        c.line("M168-100V-150", WALNUT, 3)
        c.path("M169-150l30 8l-30 9Z", RED)


def dumpling_stall(c, x, y, colour, goods):
    """Mr Bao's: a stall under a sign that says it all, between two red lanterns."""
    stall(c, x, y, 1.0, colour, goods)
    with c.at(x, y - 500), c.lamplit():
        c.line("M-46-30v66M46-30v66", WALNUT, 7)
        c.glow(0, -26, 150, LAMPLIGHT, 0.6 * c.light.lamps)
        c.box(-84, -74, 168, 94, RED, 18)
        c.line(oblong(-74, -64, 148, 74), BRASS, 3)
        c.path("M-44 0Q-50-34-14-40Q0-54 14-40Q50-34 44 0Q0 12-44 0Z", (WHITE, CREAM, darker(CREAM, 0.12)))
        c.line("M0-46Q-6-30-22-20M0-46Q0-30 0-18M0-46Q6-30 22-20", darker(OAK, 0.1), 2.5)
        c.circle(-12, -10, 2.6, INK)
        c.circle(12, -10, 2.6, INK)
        c.line("M-6-5q6 6 12 0", INK, 2.4)
    for side in (-1, 1):
        paper_lantern(c, x + side * 128, y - 520, 0.5, "#ff5850")


def night_market(c, left, right, y):
    """From afar: lit awnings under a row of lanterns, along the water."""
    colours = (RED, "#f7a81b", "#8a42dd", "#2aa6a0")
    c.glow((left + right) / 2, y - 12, (right - left) * 0.6, "#ffb060", 0.8 * c.light.lamps, 44)
    for step, x in enumerate(spread(left + 18, right - 18, 6)):
        with c.shining():
            c.rect(x - 15, y - 20, 30, 20, ("#ffe8a8", "#ffb058"), opacity=0.3 + 0.7 * c.light.lamps)
        with c.lamplit():
            c.polygon([(x - 14, y - 30), (x + 14, y - 30), (x + 20, y - 17), (x - 20, y - 17)], colours[step % 4])
            c.polygon([(x - 5, y - 30), (x + 5, y - 30), (x + 7, y - 17), (x - 7, y - 17)], CREAM)
    c.line(f"M{left} {y - 52}Q{(left + right) / 2} {y - 36} {right} {y - 52}", INK, 1.4)
    for step, x in enumerate(spread(left + 10, right - 10, 11)):
        with c.shining():
            c.circle(x, y - 42 - abs(step - 5) ** 2 * 0.24, 5, ("#ff5850", "#ffb838", "#ff78a0")[step % 3])

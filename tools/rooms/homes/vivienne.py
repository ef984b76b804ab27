"""Vivienne's salon by the park. The carpet has been sent away: one cannot dance on a carpet."""

from drawing.figure.props.animals import cat
from drawing.places.canvas import arch, rounded
from drawing.places.palette import BRASS, INK, PINK, RED, WALNUT, WHITE, darker, lighter, shaded
from drawing.places.scenery.lamps import candle, chandelier
from drawing.places.scenery.plants import bouquet
from drawing.places.scenery.rooms import garden_view
from drawing.places.scenery.things import mantel_clock

from ..canvas import FURNITURE, WINDOW
from ..furnishings import armchair, crooked_picture, dust_sheet, frame, ruined_sofa
from ..shell import curtains, daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "golden"


def room(c):
    old_wall(c, "#a8586c", "plaster")
    new_wall(c, "#c84468", "leaves", "#ffd49c", panels="#fff0e0", panel_top=860)
    window(c, 60, 300, 240, 500, garden_view, "arched", WHITE, (2, 3), 0.85, (384, 440))
    with c.after(WINDOW):
        curtains(c, 60, 320, 240, 470, "#2c8c88")
    old_floor(c, "#88706c")
    new_floor(c, "#b87444", "parquet", "#dca468")
    with c.before(FURNITURE):
        dust_sheet(c, 510, 1070, 350, 330)
        ruined_sofa(c, 180, 1110, 0.95, "#90848c")
        crooked_picture(c, 540, 560)
    with c.after(FURNITURE):
        fireplace(c, 510, 1080)
        armchair(c, 170, 1140, 1.25, "#2c8c88")
    with c.decoration(0):
        chandelier(c, 400, 324, 1.3)
    with c.decoration(1):
        tango(c, 520, 560)
    with c.decoration(2):
        gramophone(c, 590, 1390)
    with c.decoration(3):
        the_defendant(c, 220, 1390)
    daylight(c, 60, 300, 240, 500)


def fireplace(c, x, y):
    marble = "#fff4ec"
    c.glow(x, y - 90, 330, "#ff9c50", 0.6, 230)
    c.shadow(x, y, 210, 20)
    c.box(x - 150, y - 300, 300, 300, marble, 4)
    c.path(arch(x - 92, y - 214, 184, 214), ("#3a1428", "#1c0c20"))
    with c.shining():
        for left, height, colour in (
            (-40, 84, "#ff7830"),
            (36, 76, "#ff7830"),
            (0, 122, "#ff9838"),
            (-18, 74, "#ffd060"),
            (20, 66, "#ffd060"),
            (0, 44, "#fff4c0"),
        ):
            c.path(
                f"M{x + left - 28} {y - 26}Q{x + left - 34} {y - 26 - height * 0.5} {x + left} {y - 26 - height}"
                f"Q{x + left + 34} {y - 26 - height * 0.5} {x + left + 28} {y - 26}Z",
                colour,
            )
    for left, turn in ((-30, -7), (30, 8)):
        with c.at(x + left, y - 18, turn=turn):
            c.rect(-56, -13, 112, 26, rounded(WALNUT), 13)
    for left in (-140, 106):
        c.rect(x + left, y - 272, 34, 272, rounded(marble))
        c.line(f"M{x + left + 11} {y - 256}V{y - 20}M{x + left + 23} {y - 256}V{y - 20}", darker(marble, 0.25), 3, 0.6)
    c.path(f"M{x - 22} {y - 246}a22 22 0 0 1 44 0q-22 20-44 0Z", shaded(BRASS))
    c.box(x - 178, y - 326, 356, 32, marble, 6)
    c.box(x - 172, y - 10, 344, 16, "#d8c0c0", 3)
    with c.at(x - 26, y - 326, 1.1):
        mantel_clock(c, 0, 0)
    for left in (-140, -108):
        candle(c, x + left, y - 326, 50 if left < -120 else 36, 16)
    bouquet(c, x + 120, y - 326, 0.85, (RED, PINK, WHITE))


def tango(c, x, y):
    """She leads."""
    frame(c, x, y, 180, 216, BRASS, ("#ffd890", "#f0905c"))
    with c.at(x, y + 4, 1.08):
        c.line("M-8-16L-20 40L-34 84M-2-14L2 38L-2 84", INK, 13)
        c.path("M-22-66Q-4-74 10-64L6-10H-18Z", INK)
        c.circle(-4, -82, 14, "#e8b890")
        c.path("M-18-84Q-16-100-2-99T11-86Q0-92-18-84Z", INK)
        c.path("M14-58Q30-64 38-52L40-16Q60 30 66 68Q40 84 14 70Q24 20 18-14Z", shaded("#e02c50"))
        c.circle(28, -74, 13, "#e8b890")
        c.path("M14-76Q16-92 32-90Q46-86 41-70Q30-82 14-76Z", "#e8e4f4")
        c.line("M30-54L-10-48M-14-58L-56-74L-62-70", "#e8b890", 8)
        c.line("M44 66L58 88M30 72L22 88", "#e8b890", 7)


def gramophone(c, x, y):
    c.shadow(x, y, 120, 16)
    c.line(f"M{x - 66} {y - 130}L{x - 84} {y}M{x + 66} {y - 130}L{x + 84} {y}", darker(WALNUT, 0.1), 13)
    c.box(x - 96, y - 148, 192, 24, WALNUT, 8)
    c.box(x - 72, y - 212, 144, 66, "#a85c3c", 7)
    c.path(f"M{x - 40} {y - 178}h80v14h-80Z", BRASS)
    c.ellipse(x, y - 214, 66, 13, INK)
    c.ellipse(x, y - 215, 18, 4, RED)
    c.line(f"M{x + 54} {y - 214}q22-60-20-84", BRASS, 12)
    c.path(
        f"M{x + 40} {y - 292}Q{x - 10} {y - 300} {x - 34} {y - 424}Q{x + 40} {y - 452} {x + 118} {y - 390}"
        f"Q{x + 60} {y - 340} {x + 48} {y - 286}Z",
        rounded("#f0b040"),
    )
    with c.at(x + 42, y - 410, turn=20):
        c.ellipse(0, 0, 86, 32, lighter(BRASS, 0.45))
        c.ellipse(0, 3, 72, 24, (darker("#a86020", 0.4), "#c88430"))


def the_defendant(c, x, y):
    """A cat of that name, on a cushion fit for the bench."""
    c.shadow(x, y, 150, 18)
    c.path(
        f"M{x - 138} {y - 46}Q{x - 150} {y} {x - 116} {y}H{x + 116}Q{x + 150} {y} {x + 138} {y - 46}Q{x} {y - 96} {x - 138} "
        f"{y - 46}Z",
        shaded("#8c4cd0"),
    )
    c.path(
        f"M{x - 138} {y - 46}Q{x} {y - 96} {x + 138} {y - 46}Q{x} {y - 8} {x - 138} {y - 46}Z", lighter("#8c4cd0", 0.3)
    )
    for left in (-134, 134):
        c.ball(x + left, y - 20, 11, BRASS)
    c.prop(cat(), x, y - 108, 1.4)

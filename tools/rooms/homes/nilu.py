"""Nilu's flat over the clockmaker's workshop. She owns forty-one clocks and one chair."""

from drawing.places.canvas import rounded, spread
from drawing.places.palette import BRASS, CREAM, OAK, RED, STEEL, TEAL, WALNUT, WHITE, YELLOW, darker, lighter, shaded
from drawing.places.outdoors.town import town_hall
from drawing.places.scenery.buildings import terrace
from drawing.places.scenery.furniture import chair
from drawing.places.scenery.lamps import shaded_lamp
from drawing.places.scenery.sky import sky
from drawing.places.scenery.things import clock, cog, tool_board

from ..canvas import FURNITURE, WINDOW
from ..furnishings import broken_chair, carpet, junk, low_table, old_stove
from ..shell import daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "golden"


def the_square(c):
    sky(c, 4)
    with c.distant(0.3):
        terrace(c, -200, 950, 640, 0.7, (3, 4, 3))
    town_hall(c, 384, 680)


def room(c):
    old_wall(c, "#b48c50", "plaster")
    new_wall(c, "#e8885c", "diamonds", CREAM, panels="#7c4434", panel_top=800)
    window(c, 190, 290, 340, 340, the_square, "round", "#8c5034", (2, 2), 0.7, (384, 330))
    with c.after(WINDOW):
        dial(c, 360, 460, 170)
    old_floor(c, "#947460")
    new_floor(c, "#a8603c", "parquet", "#d09058")
    with c.before(FURNITURE):
        junk(c, 540, 1080, 1.2)
        old_stove(c, 170, 1090)
        broken_chair(c, 420, 1260)
    with c.after(FURNITURE):
        tool_board(c, 60, 700, 300, 190)
        workbench(c, 250, 1110)
        chair(c, 452, 1170, 1.2, "#e0704c")
    with c.decoration(1):
        for x, y, radius, rim in (
            (92, 400, 46, BRASS),
            (62, 520, 30, TEAL),
            (140, 560, 24, RED),
            (86, 640, 34, WALNUT),
            (640, 400, 50, WALNUT),
            (610, 516, 26, YELLOW),
            (676, 522, 24, TEAL),
        ):
            clock(c, x, y, radius, rim)
    with c.decoration(0):
        grandfather_clock(c, 620, 1130)
    with c.decoration(2):
        mobile(c, 360, 258)
    with c.decoration(3):
        carpet(c, 380, 1330, 290, "#2c8c80", "#ffe0a0")
        low_table(c, 330, 1370, 1.1, "#c87848")
        samovar(c, 300, 1272)
        for left in (390, 430):
            tulip_glass(c, left, 1270)
    daylight(c, 190, 290, 340, 340)


def dial(c, x, y, radius):
    """The window is the back of a clock face."""
    for step in range(12):
        with c.at(x, y, turn=step * 30):
            c.rect(-5, -radius + 14, 10, 34 if step % 3 else 46, darker(WALNUT, 0.2), 4)
    c.line(f"M{x} {y}L{x + 58} {y - 56}M{x} {y}L{x - 24} {y - 118}", darker(WALNUT, 0.3), 12)
    c.ball(x, y, 16, BRASS)


def workbench(c, x, y):
    c.shadow(x, y, 220, 24)
    c.line(f"M{x - 180} {y - 170}V{y}M{x + 180} {y - 170}V{y}", darker(OAK, 0.4), 22)
    c.box(x - 180, y - 60, 360, 18, darker(OAK, 0.25), 3)
    c.box(x - 176, y - 168, 352, 58, darker(OAK, 0.1), 4)
    for left in spread(x - 112, x + 112, 3):
        c.box(left - 48, y - 160, 96, 42, lighter(OAK, 0.1), 4)
        c.ball(left, y - 140, 7, BRASS)
    c.box(x - 200, y - 186, 400, 24, lighter(OAK, 0.2), 6)
    shaded_lamp(c, x - 140, y - 186, 110, 1.1)
    clock(c, x - 20, y - 236, 40)
    for left, radius in ((50, 30), (94, 21), (128, 28)):
        cog(c, x + left, y - 188 - radius, radius, (BRASS, STEEL, "#e08850")[radius % 3])


def grandfather_clock(c, x, y):
    c.shadow(x, y, 100, 16)
    wood = "#8c4830"
    c.box(x - 70, y - 46, 140, 46, wood, 4)
    c.box(x - 52, y - 330, 104, 290, lighter(wood, 0.08), 4)
    c.rect(x - 34, y - 300, 68, 232, "#3a1c24", 8)
    c.line(f"M{x} {y - 296}L{x + 12} {y - 120}", BRASS, 5)
    c.ball(x + 13, y - 112, 20, BRASS)
    for left in (-18, 18):
        c.rect(x + left - 6, y - 250 + left, 12, 54, rounded("#ffe08c"), 5)
    c.path(
        f"M{x - 78} {y - 320}V{y - 440}Q{x - 78} {y - 476} {x - 40} {y - 480}Q{x} {y - 530} {x + 40} {y - 480}"
        f"Q{x + 78} {y - 476} {x + 78} {y - 440}V{y - 320}Z",
        shaded(wood),
    )
    clock(c, x, y - 400, 52)
    c.ball(x, y - 514, 11, BRASS)


def mobile(c, x, y):
    """Cogs that turn under the ceiling."""
    c.line(f"M{x} 0V{y - 10}M{x - 286} {y + 4}Q{x} {y - 30} {x + 286} {y + 4}", darker(BRASS, 0.35), 5)
    for left, drop, radius, colour in (
        (-280, 20, 42, BRASS),
        (-196, 34, 26, "#e87c50"),
        (-110, -6, 22, STEEL),
        (110, -6, 22, TEAL),
        (196, 26, 28, "#e87c50"),
        (280, 26, 40, BRASS),
    ):
        c.line(f"M{x + left} {y - 6}V{y + drop}", darker(BRASS, 0.35), 2.5)
        cog(c, x + left, y + drop + radius, radius, colour)


def samovar(c, x, y):
    with c.at(x, y, 1.05):
        c.path("M-26 0H26L18-16H-18Z", shaded(BRASS))
        c.path("M-18-16Q-56-30-50-86Q-46-116-22-122H22Q46-116 50-86Q56-30 18-16Z", rounded("#f0b44c"))
        c.line("M-50-90q-24-4-20 20M50-90q24-4 20 20M0-52v18", darker(BRASS, 0.25), 7)
        c.path("M-24-122H24L14-140H-14Z", shaded(BRASS))
        c.rect(-20, -172, 40, 32, rounded(CREAM), 12)
        c.ball(0, -176, 7, RED)


def tulip_glass(c, x, y):
    c.path(
        f"M{x - 13} {y - 44}Q{x - 4} {y - 24} {x - 13} {y - 8}Q{x} {y + 4} {x + 13} {y - 8}Q{x + 4} {y - 24} {x + 13} "
        f"{y - 44}Z",
        ("#f8d8a0", "#c8501c"),
    )
    c.ellipse(x, y + 1, 24, 6, WHITE)

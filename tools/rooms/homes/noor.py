"""Noor's attic over the old cinema."""

from drawing.places.canvas import rounded
from drawing.places.palette import BLUE, BRASS, CREAM, INK, IRON, OAK, PINK, TEAL, WALNUT, WHITE, darker, lighter, shaded
from drawing.places.scenery.furniture import stool
from drawing.places.scenery.lamps import bulb, shaded_lamp
from drawing.places.scenery.plants import foliage, pot
from drawing.places.scenery.rooms import town_view
from drawing.places.scenery.things import book_pile, books, cup, globe, row

from ..canvas import FURNITURE, MIDDLE, WALL
from ..furnishings import dripping_bucket, junk, runner
from ..shell import daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "golden"


def room(c):
    old_wall(c, "#b0a084", "bricks")
    with c.before(WALL):
        roof(c, "#6c5c5c", "#4c4048")
    new_wall(c, "#ffb47c", None, panels=None)
    with c.after(WALL):
        roof(c, "#fff0dc", "#a86444")
    window(c, 220, 330, 280, 280, town_view, "round", WHITE, (2, 2), 0.62, (384, 440))
    old_floor(c, "#8c7068")
    new_floor(c, "#c47c4c")
    with c.before(FURNITURE):
        junk(c, 170, 1070, 1.3)
        junk(c, 520, 1080, 1.15)
        dripping_bucket(c, 350, 1240, 700)
    with c.after(FURNITURE):
        plans(c)
    with c.after(FURNITURE):
        drawing_board(c, 230, 1120)
        shelves(c, 590, 1090)
    with c.decoration(1):
        cinema_sign(c, 392, 690)
    with c.decoration(0):
        runner(c, 350, 1150, 1430, 260, "#2c9088", "#ffe4b4")
    with c.decoration(2):
        olive_tree(c, 90, 1400)
    with c.decoration(3):
        box_nine(c, 560, 1390)
    daylight(c, 220, 330, 280, 280)


def roof(c, lining, timber):
    """Slopes to both sides, on heavy beams."""
    for mirrored in (False, True):
        with c.at(MIDDLE, 0, mirrored=mirrored):
            c.path("M0 150L380 640V0H0Z", (darker(lining, 0.18), lining))
            for step in range(1, 7):
                c.line(
                    f"M{step * 62} {150 + step * 80}L{step * 62 + 210} {step * 80 - 60}", darker(lining, 0.25), 4, 0.5
                )
            c.line("M0 160L380 650", darker(timber, 0.4), 46)
            c.line("M0 152L380 642", timber, 34)
            c.line("M0 142L380 632", lighter(timber, 0.35), 4, 0.6)
    c.rect(150, 262, 420, 30, shaded(timber), 4)


def plans(c):
    """What she has drawn for others hangs lowest."""
    for x, y, turn in ((236, 776, -3), (326, 772, 4)):
        with c.at(x, y, turn=turn):
            c.rect(-38, -46, 76, 92, (BLUE, "#3c70c0"), 3)
            c.line("M-26-30H26V30H-26ZM0-30V10M0 10H26M-26 0H-12", WHITE, 3, 0.9)


def drawing_board(c, x, y):
    c.shadow(x, y, 190, 22)
    c.line(
        f"M{x - 120} {y}L{x - 70} {y - 190}M{x + 120} {y}L{x + 70} {y - 190}M{x - 96} {y - 60}H{x + 96}",
        darker(OAK, 0.2),
        15,
    )
    c.path(f"M{x - 150} {y - 296}H{x + 150}L{x + 178} {y - 150}H{x - 178}Z", shaded(lighter(OAK, 0.15)))
    c.path(f"M{x - 112} {y - 284}H{x + 84}L{x + 98} {y - 166}H{x - 130}Z", (WHITE, CREAM))
    c.line(
        f"M{x - 84} {y - 184}V{y - 236}L{x - 20} {y - 272}L{x + 46} {y - 236}V{y - 184}ZM{x - 36} {y - 184}v-32h30v32"
        f"M{x + 10} {y - 224}h20v18h-20Z",
        "#3c70c0",
        4,
    )
    c.box(x - 184, y - 158, 368, 18, OAK, 5)
    c.line(f"M{x - 134} {y - 292}L{x - 166} {y - 350}L{x - 100} {y - 384}", IRON, 8)
    c.glow(x - 70, y - 350, 110, "#ffd98a", 0.7)
    with c.at(x - 92, y - 384, turn=-40):
        c.path("M-34 32Q-30-18 0-20T34 32Z", rounded(TEAL))
    stool(c, x + 30, y + 66, 1.1, "#e87c50", 120)


def shelves(c, x, y):
    c.shadow(x, y, 130, 18)
    c.rect(x - 100, y - 330, 200, 330, darker(WALNUT, 0.4))
    for top in (-16, -118, -220):
        row(c, x - 86, x + 92, y + top, (books, book_pile, globe))
        c.box(x - 100, y + top, 200, 14, OAK, 0)
    for left in (-104, 90):
        c.rect(x + left, y - 336, 14, 336, rounded(OAK))
    c.box(x - 112, y - 346, 224, 20, OAK, 5)
    row(c, x - 90, x + 60, y - 346, (cup,))


def cinema_sign(c, x, y):
    """An arrow from the roof of the cinema, with all its bulbs."""
    c.line(f"M{x - 150} {y - 100}V{y - 40}M{x + 60} {y - 100}V{y - 40}", INK, 4, 0.6)
    shape = f"M{x - 196} {y - 44}H{x + 70}V{y - 84}L{x + 200} {y}L{x + 70} {y + 84}V{y + 44}H{x - 196}Z"
    c.glow(x, y, 300, "#ff9c50", 0.45, 150)
    c.path(shape, shaded("#e0405c"))
    c.line(shape, "#ffe8b0", 9)
    places = [(x - 178 + step * 34, y + side * 30) for step in range(8) for side in (-1, 1)]
    places += [(x + 88, y - 52), (x + 124, y - 30), (x + 160, y - 8), (x + 88, y + 52), (x + 124, y + 30)]
    for px, py in places:
        bulb(c, px, py, 7.5)
    with c.at(x - 40, y):
        c.circle(0, 0, 17, CREAM)
        for px, py in ((0, -9), (8, 4), (-8, 4)):
            c.circle(px, py, 4, "#e0405c")


def olive_tree(c, x, y):
    c.shadow(x, y, 110, 16)
    c.path(
        f"M{x - 10} {y - 90}Q{x - 26} {y - 180} {x + 4} {y - 250}L{x + 16} {y - 246}Q{x + 4} {y - 170} {x + 14} {y - 90}Z",
        rounded("#a07858"),
    )
    for left, top, size in ((-34, -300, 62), (44, -320, 66), (4, -370, 70), (10, -280, 56)):
        foliage(c, x + left, y + top, size, size * 0.72, "#8cac74", 12)
    pot(c, x, y, 1.9, "#f4e4d0")


def box_nine(c, x, y):
    """The one that she never unpacked."""
    c.shadow(x, y, 160, 18)
    c.path(
        f"M{x - 110} {y - 140}L{x - 168} {y - 188}H{x - 60}L{x} {y - 140}ZM{x + 110} {y - 140}L{x + 172} {y - 184}H{x + 70}"
        f"L{x} {y - 140}Z",
        shaded("#c08c58"),
    )
    c.rect(x - 104, y - 176, 208, 44, darker("#a87444", 0.4))
    with c.at(x - 58, y - 150, 1.2, -10):
        c.rect(-32, -84, 64, 84, (CREAM, PINK), 3)
        c.circle(0, -50, 14, "#d9a57a")
        c.path("M-24-14Q-24-36 0-36T24-14Z", TEAL)
    with c.at(x + 22, y - 148, 1.3, 8):
        c.ball(0, -40, 27, "#f0a0b0")
        c.path("M-12-74h24v14h-24Z", rounded(BRASS))
    shaded_lamp(c, x + 78, y - 140, 44, 0.6)
    c.box(x - 114, y - 142, 228, 142, "#d8a468", 4)
    c.rect(x - 16, y - 138, 32, 134, "#f0d0a0", opacity=0.8)
    c.line(f"M{x + 66} {y - 58}q-30 4-28-20t30-18t20 34t-36 40", INK, 8)

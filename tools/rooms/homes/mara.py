"""Mara's room over the night market."""

from drawing.places.canvas import sliver, spread
from drawing.places.palette import (
    BRASS,
    CREAM,
    INK,
    LAMPLIGHT,
    ORANGE,
    PINK,
    RED,
    TEAL,
    WALNUT,
    WHITE,
    YELLOW,
    darker,
    lighter,
    shaded,
)
from drawing.places.scenery.buildings import stall, terrace
from drawing.places.scenery.lamps import paper_lantern, shaded_lamp, string_lights
from drawing.places.scenery.sky import sky
from drawing.places.scenery.things import book_pile, books, jar, seedling, shelf

from ..canvas import FURNITURE, WINDOW
from ..furnishings import armchair, bed, broken_chair, carpet, dust_sheet, junk
from ..shell import curtains, daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "dusk"


def night_market(c):
    sky(c, sun=False)
    with c.distant(0.2):
        terrace(c, -200, 900, 560, 0.8, (3, 3, 4))
    for x, colour in ((160, RED), (430, TEAL), (680, ORANGE)):
        stall(c, x, 760, 0.72, colour)
    string_lights(c, (-40, 330), (400, 350), 50, 10, 7, (LAMPLIGHT, PINK, ORANGE))
    string_lights(c, (400, 350), (860, 320), 50, 10, 7, (LAMPLIGHT, ORANGE, PINK))


def room(c):
    old_wall(c, "#a8a060", "bricks")
    new_wall(c, "#48b488", "leaves", CREAM, panels="#ffeed2", panel_top=850)
    window(c, 190, 330, 310, 430, night_market, "arched", CREAM, (2, 2), 0.72, (400, 500))
    with c.after(WINDOW):
        curtains(c, 190, 350, 310, 400, "#ee5c7c")
    old_floor(c)
    new_floor(c, "#d08c50")
    with c.before(FURNITURE):
        junk(c, 170, 1060, 1.25)
        dust_sheet(c, 520, 1110, 330, 250)
        broken_chair(c, 300, 1270)
    with c.after(FURNITURE):
        shelf(c, 572, 714, 560, (books, seedling), WALNUT)
        shelf(c, 572, 714, 690, (book_pile, jar), WALNUT)
    with c.after(FURNITURE):
        bed(c, 226, 1120, 1.14, WALNUT, "#f0a83c", "#fff0f4")
        writing_desk(c, 572, 1110)
    with c.decoration(1):
        carpet(c, 300, 1310, 290, "#e0506c")
    with c.decoration(0):
        typewriter(c, 540, 920)
    with c.decoration(2):
        for x, y, scale, colour in (
            (88, 282, 1.25, RED),
            (168, 240, 0.9, YELLOW),
            (636, 262, 1.3, ORANGE),
            (548, 236, 0.85, PINK),
        ):
            paper_lantern(c, x, y, scale, colour)
    with c.decoration(3):
        armchair(c, 580, 1390, 1.4, "#3ca094", True)
        cookie_jar(c, 370, 1392)
    daylight(c, 190, 330, 310, 430)


def writing_desk(c, x, y):
    c.shadow(x, y, 170, 22)
    c.line(f"M{x - 112} {y - 180}L{x - 122} {y}M{x + 112} {y - 180}L{x + 122} {y}", darker(WALNUT, 0.2), 14)
    c.box(x - 124, y - 178, 248, 52, WALNUT, 5)
    for left in (-60, 60):
        c.box(x + left - 46, y - 168, 92, 32, lighter(WALNUT, 0.12), 4)
        c.ball(x + left, y - 152, 6, BRASS)
    c.box(x - 136, y - 192, 272, 20, lighter(WALNUT, 0.2), 6)
    shaded_lamp(c, x + 92, y - 190, 80, 0.95)


def typewriter(c, x, y):
    c.shadow(x, y, 70, 8)
    with c.at(x, y, 1.05):
        c.rect(-34, -118, 68, 70, (WHITE, CREAM), 2)
        c.line("M-24-104h44M-24-92h36M-24-80h46", INK, 2.6, 0.6)
        c.rect(-62, -62, 124, 16, (lighter(INK, 0.3), INK), 8)
        c.path("M-52-52H52L70-4Q70 0 64 0H-64Q-70 0-70-4Z", shaded("#e8505c"))
        for row, top in enumerate((-32, -21, -10)):
            for left in spread(-40 - row * 5, 40 + row * 5, 9):
                c.circle(left, top, 4.4, CREAM)


def cookie_jar(c, x, y):
    """As tall as a stool, and full of fortunes."""
    c.shadow(x, y, 80, 14)
    with c.at(x, y, 1.15):
        c.rect(-54, -120, 108, 120, "#d8f0f4", 26, 0.6)
        for left, top in (
            (-28, -16),
            (6, -14),
            (32, -20),
            (-16, -40),
            (18, -44),
            (-32, -58),
            (0, -66),
            (30, -64),
            (-12, -86),
        ):
            with c.at(left, top, 0.8, left * 2):
                c.path("M-22 4Q-18-20 0-18T22 4Q10 12 0-2Q-10 12-22 4Z", ("#ffd890", "#e09840"))
                c.rect(14, -2, 18, 5, WHITE)
        c.path(sliver(-40, -100, 4, 76, 8), WHITE, 0.7)
        c.box(-46, -138, 92, 20, RED, 8)
        c.ball(0, -144, 10, lighter(RED, 0.2))

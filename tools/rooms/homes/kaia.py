"""Kaia's flat at the beach, where Kevin is on holiday."""

from drawing.places.canvas import disc, oblong, spread
from drawing.places.indoors.leisure import coral, fish, octopus
from drawing.places.palette import (
    BRASS,
    CREAM,
    INK,
    IRON,
    NAVY,
    OAK,
    ORANGE,
    PINK,
    TEAL,
    WHITE,
    YELLOW,
    darker,
    lighter,
    shaded,
)
from drawing.places.scenery.land import water
from drawing.places.scenery.lamps import light_cone
from drawing.places.scenery.plants import palm
from drawing.places.scenery.sky import birds, sky
from drawing.places.scenery.things import jar, seedling, shelf

from ..canvas import FURNITURE
from ..furnishings import carpet, cushion, dust_sheet, junk, paint_cans
from ..shell import daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "day"


def the_bay(c):
    sky(c, 5)
    water(c, bottom=660)
    c.path("M-300 660Q200 610 500 650T1100 630V1060H-300Z", ("#fff0c8", "#f0c890"))
    c.line("M-300 660Q200 610 500 650T1100 630", WHITE, 9, 0.9)
    palm(c, 560, 800, 0.75)
    birds(c, 300, 300)


def room(c):
    old_wall(c, "#5ca0a4", "boards")
    new_wall(c, "#7cdcdc", "waves", WHITE, panels="#fff4e0", panel_top=880)
    window(c, 60, 310, 270, 430, the_bay, "arched", WHITE, (2, 2), 0.78, (430, 470))
    old_floor(c, "#80848c")
    new_floor(c, "#f0cc94")
    with c.before(FURNITURE):
        dust_sheet(c, 530, 1090, 330, 300)
        junk(c, 190, 1080, 1.2)
        paint_cans(c, 330, 1280)
    with c.after(FURNITURE):
        shelf(c, 40, 330, 860, (jar, seedling), OAK)
    with c.after(FURNITURE):
        tank(c, 520, 1100)
    with c.decoration(0):
        surfboard(c, 96, 1140)
    with c.decoration(1):
        carpet(c, 380, 1340, 290, "#ff8c6c", "#fff0d8")
    with c.decoration(2):
        for x, y, scale, colour in ((420, 326, 1.15, PINK), (530, 372, 0.9, YELLOW), (636, 318, 1.2, "#b89cf8")):
            jellyfish_lamp(c, x, y, scale, colour)
    with c.decoration(3):
        hanging_seat(c, 216, 1400)
    daylight(c, 60, 310, 270, 430)


def tank(c, x, y):
    """Its lid is screwed on. For now."""
    c.shadow(x, y, 230, 24)
    c.box(x - 176, y - 150, 352, 150, "#fff0d8", 10)
    for left in (-86, 86):
        c.box(x + left - 74, y - 128, 148, 106, WHITE, 8)
        c.ball(x + left * 0.32, y - 78, 8, TEAL)
    left, top, width, height = x - 178, y - 540, 356, 390
    c.glow(x, y - 340, 290, "#58d8f8", 0.5)
    glass = oblong(left, top, width, height)
    with c.shining():
        c.rect(left, top, width, height, ("#8cecf8", "#38b4e4", "#2070c4"), 14)
        with c.clipped(glass):
            for beam in (40, 150, 270):
                light_cone(c, left + beam, top, 16, left + beam - 50, top + height, 50, "#e0ffff", 0.4)
            for px, length in ((30, 150), (64, 110), (300, 170), (334, 120)):
                c.line(f"M{left + px} {top + height}q-24-{length / 4} 0-{length / 2}t0-{length / 2}", "#28a888", 11)
            for px, colour in ((90, "#ff88a0"), (250, "#ffb068"), (200, "#c890f8")):
                coral(c, left + px, top + height - 16, 36, 0, colour)
            c.rect(left, top + height - 24, width, 24, ("#ffe8b0", "#e0b070"))
            with c.at(x + 10, top + 176, 1.15):
                octopus(c, 0, 0)
            for px, py, scale, colour in ((60, 70, 0.75, YELLOW), (300, 250, 0.8, ORANGE), (70, 250, 0.6, PINK)):
                fish(c, left + px, top + py, scale, colour)
            c.line(
                "".join(
                    disc(px, py, c.between(3, 7))
                    for px, py in c.scatter(16, left + 20, top + 20, left + width, top + height)
                ),
                "#e8ffff",
                2.4,
                0.8,
            )
            c.polygon(
                [(left + 20, top), (left + 80, top), (left + 30, top + height), (left - 30, top + height)], WHITE, 0.16
            )
    c.line(glass, "#e8faff", 7, 0.9)
    c.box(left - 12, top - 26, width + 24, 34, NAVY, 9)
    for px in (20, 120, 236, 336):
        c.ball(left + px, top - 10, 7, BRASS)
    c.box(left - 12, y - 164, width + 24, 22, NAVY, 7)


def surfboard(c, x, y):
    c.shadow(x, y, 60, 10)
    with c.at(x, y, turn=4):
        shape = "M0 0Q-62-50-62-230Q-60-420 0-500Q60-420 62-230Q62-50 0 0Z"
        c.path(shape, (WHITE, CREAM))
        with c.clipped(shape):
            c.path("M-80-330Q0-390 80-330V-270Q0-330-80-270Z", "#ff7c5c")
            c.path("M-80-256Q0-316 80-256V-226Q0-286-80-226Z", YELLOW)
            c.path("M-80-120Q0-60 80-120V0H-80Z", "#38b0c8")
            c.rect(20, -520, 60, 540, "#2e1646", opacity=0.1)
        c.line("M0-486V-14", darker(OAK, 0.1), 4, 0.7)


def jellyfish_lamp(c, x, y, scale, colour):
    c.line(f"M{x} 0V{y - 50 * scale}", INK, 2.5, 0.7)
    with c.at(x, y, scale):
        c.glow(0, 0, 130, colour, 0.75)
        with c.shining():
            for left in spread(-34, 34, 6):
                c.line(f"M{left} 6q{c.between(-16, 16)} 28 0 52t0 {c.between(24, 54)}", lighter(colour, 0.3), 5, 0.8)
            c.path(
                "M-52 10Q-54-54 0-54T52 10Q40-2 26 10Q12-2 0 10Q-12-2-26 10Q-40-2-52 10Z",
                (lighter(colour, 0.65), colour),
            )
            c.ellipse(-18, -28, 15, 9, WHITE, 0.7)


def hanging_seat(c, x, y):
    """An egg of rattan, for whoever watches the sea or Kevin."""
    c.shadow(x, y, 130, 16)
    c.line(
        f"M{x + 6} {y - 380}Q{x + 150} {y - 430} {x + 140} {y - 200}L{x + 118} {y - 6}M{x + 40} {y - 4}H{x + 160}",
        IRON,
        11,
    )
    c.line(f"M{x} {y - 380}v40", BRASS, 5)
    c.path(
        f"M{x} {y - 344}C{x - 130} {y - 330} {x - 136} {y - 60} {x} {y - 44}C{x + 136} {y - 60} {x + 130} {y - 330} {x} "
        f"{y - 344}Z",
        shaded("#c88c54"),
    )
    c.path(
        f"M{x} {y - 304}C{x - 96} {y - 292} {x - 100} {y - 84} {x} {y - 74}C{x + 100} {y - 84} {x + 96} {y - 292} {x} "
        f"{y - 304}Z",
        darker("#8c5438", 0.35),
    )
    for level in spread(-320, -70, 7):
        c.line(f"M{x - 104} {y + level}q8-8 16 0M{x + 88} {y + level}q8-8 16 0", lighter("#c88c54", 0.4), 4, 0.8)
    cushion(c, x, y - 128, 168, 112, "#38b8c4", 0, "stripes")
    cushion(c, x + 18, y - 176, 92, 74, YELLOW, 10)

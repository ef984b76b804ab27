"""Imani sleeps while the sun shines, so her room comes alive at night."""

from drawing.places.canvas import rounded, spread
from drawing.places.palette import (
    BRASS,
    CREAM,
    INK,
    IRON,
    NAVY,
    ORANGE,
    PINK,
    RED,
    STEEL,
    TEAL,
    WALNUT,
    WHITE,
    YELLOW,
    darker,
    lighter,
    shaded,
)
from drawing.places.scenery.buildings import skyline
from drawing.places.scenery.furniture import sofa
from drawing.places.scenery.lamps import neon, shaded_lamp
from drawing.places.scenery.sky import sky

from ..canvas import FURNITURE, WINDOW
from ..furnishings import carpet, junk, paint_cans, ruined_sofa
from ..shell import curtains, daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "night"


def the_sleeping_town(c):
    sky(c, 3)
    with c.distant(0.4):
        skyline(c, 560, 300)
    skyline(c, 720, 330)


def room(c):
    old_wall(c, "#8c74a8", "bricks")
    new_wall(c, "#8450c0", "stripes", "#ffc0e0", panels="#4a2a78", panel_top=840)
    window(c, 150, 330, 420, 400, the_sleeping_town, "plain", "#ffd8a8", (3, 1), 0.8, (430, 400))
    with c.after(WINDOW):
        curtains(c, 150, 330, 420, 400, "#f07838")
    old_floor(c, "#84707c")
    new_floor(c, "#a85c58")
    with c.before(FURNITURE):
        ruined_sofa(c, 260, 1120, 1.25, "#8c9080")
        junk(c, 570, 1100, 1.1)
        paint_cans(c, 480, 1300)
    with c.after(FURNITURE):
        records(c, 560, 1110)
        sofa(c, 220, 1130, 1.28, "#f0803c")
        shaded_lamp(c, 660, 920, 76, 1.0, "#ff9cc8")
    with c.decoration(1):
        carpet(c, 320, 1330, 300, "#3cacc0", "#ffe4b0")
    with c.decoration(0):
        neon_sign(c, 360, 300)
    with c.decoration(2):
        record_player(c, 524, 900)
    with c.decoration(3):
        radio_desk(c, 540, 1400)
    daylight(c, 150, 330, 420, 400)


def records(c, x, y):
    """A cabinet full of soul."""
    c.shadow(x, y, 180, 22)
    c.box(x - 152, y - 196, 304, 186, WALNUT, 8)
    for left in (-140, 6):
        c.rect(x + left, y - 180, 134, 152, darker(WALNUT, 0.5), 4)
        position = x + left + 6
        while position < x + left + 124:
            width = c.between(5, 9)
            c.rect(
                position,
                y - c.between(140, 150),
                width - 1.2,
                112,
                c.pick(RED, YELLOW, TEAL, ORANGE, PINK, CREAM, NAVY),
            )
            position += width
    c.box(x - 160, y - 206, 320, 18, lighter(WALNUT, 0.2), 6)
    c.line(f"M{x - 130} {y - 12}v12M{x + 130} {y - 12}v12", BRASS, 10)


def record_player(c, x, y):
    c.shadow(x, y, 90, 8)
    c.path(f"M{x - 84} {y - 34}L{x - 70} {y - 128}H{x + 70}L{x + 84} {y - 34}Z", "#d8ecf8", 0.4)
    c.box(x - 88, y - 38, 176, 38, "#e85870", 8)
    c.ellipse(x - 16, y - 40, 62, 15, INK)
    c.ellipse(x - 16, y - 40, 40, 9, lighter(INK, 0.25))
    c.ellipse(x - 16, y - 41, 19, 5, YELLOW)
    c.line(f"M{x + 66} {y - 58}V{y - 42}M{x + 66} {y - 56}L{x + 22} {y - 44}", STEEL, 6)
    for left in (-64, -38, 50):
        c.ball(x + left, y - 16, 7, CREAM)


def neon_sign(c, x, y):
    """She is on the air."""
    c.glow(x, y, 330, "#ff5cb0", 0.5, 150)
    heart = f"M{x} {y + 58}C{x - 90} {y + 4} {x - 52} {y - 62} {x} {y - 18}C{x + 52} {y - 62} {x + 90} {y + 4} {x} {y + 58}Z"
    neon(c, heart, "#ff4c98")
    for reach in (92, 128, 164):
        bend = reach * 0.28
        neon(
            c,
            f"M{x - reach} {y - bend}q{-bend * 0.6} {bend} 0 {bend * 2}M{x + reach} {y - bend}q{bend * 0.6} {bend} 0 "
            f"{bend * 2}",
            "#50d8ff" if reach != 140 else "#ffc850",
        )


def radio_desk(c, x, y):
    """The show goes on from home."""
    c.shadow(x, y, 190, 22)
    c.line(f"M{x - 150} {y - 150}L{x - 160} {y}M{x + 150} {y - 150}L{x + 160} {y}", IRON, 14)
    c.path(f"M{x - 172} {y - 150}L{x - 150} {y - 196}H{x + 150}L{x + 172} {y - 150}Z", shaded("#5c5c94"))
    for left in spread(x - 126, x + 44, 7):
        c.line(f"M{left} {y - 190}V{y - 158}", INK, 5)
        c.box(left - 9, y - c.between(166, 188), 18, 11, c.pick(RED, YELLOW, TEAL, WHITE), 3)
    for left in spread(x + 74, x + 134, 3):
        for top in (-184, -164):
            c.ball(left, y + top, 7, c.pick(YELLOW, PINK, TEAL))
    c.box(x - 176, y - 152, 352, 26, WALNUT, 6)
    c.line(f"M{x - 90} {y - 194}L{x - 120} {y - 280}L{x - 30} {y - 326}", STEEL, 8)
    with c.at(x - 16, y - 318, turn=60):
        c.rect(-20, -40, 40, 76, (STEEL, IRON) * 5, 20)
        c.ring(0, 0, 42, BRASS, 5)
    c.line(f"M{x + 66} {y - 216}a44 46 0 0 1 88 0", "#ffd05a", 9)
    for left in (66, 154):
        c.rect(x + left - 13, y - 226, 26, 40, rounded("#f06888"), 11)
    c.box(x - 60, y - 122, 120, 36, IRON, 8)
    with c.shining():
        c.rect(x - 52, y - 116, 104, 24, ("#ff9488", "#f02848"), 6)

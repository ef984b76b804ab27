"""Inés lives in the wheelhouse of the old ferry."""

from drawing.figure.props.things import map_
from drawing.places.canvas import around, disc, rounded, spokes, spread
from drawing.places.palette import BRASS, CREAM, INK, NAVY, OAK, RED, WALNUT, WHITE, YELLOW, darker, lighter, shaded
from drawing.places.scenery.buildings import lighthouse, sailing_boat
from drawing.places.scenery.lamps import bunting, lantern, pendant
from drawing.places.scenery.land import water
from drawing.places.scenery.sky import birds, sky
from drawing.places.scenery.things import books, globe, lifebuoy, shelf

from ..canvas import FURNITURE, WALL
from ..furnishings import carpet, cushion, dripping_bucket, junk, torn_mattress
from ..shell import beams, daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "golden"


def open_sea(c):
    sky(c, 5)
    water(c)
    lighthouse(c, 190, 530, 1.1)
    for x, y, scale in ((470, 575, 0.55), (330, 548, 0.3), (720, 620, 0.8)):
        sailing_boat(c, x, y, scale)
    birds(c, 400, 330)


def room(c):
    old_wall(c, "#6c94b4", "boards")
    new_wall(c, "#f4ead8", "boards", panels="#3c7cac", panel_top=700)
    with c.after(WALL):
        beams(c, "#a86c44", 250)
    with c.hanging(WALL):
        pendant(c, 360, 330, NAVY, 0.9)
    window(c, 70, 360, 580, 250, open_sea, "plain", "#b87444", (4, 0), 0.78, (400, 470))
    old_floor(c, "#7c8088")
    new_floor(c, "#dca468")
    with c.before(FURNITURE):
        torn_mattress(c, 230, 1080, 400)
        junk(c, 560, 1090, 1.15)
        dripping_bucket(c, 360, 1240, 640)
    with c.after(FURNITURE):
        shelf(c, 30, 190, 790, (books, globe), OAK)
    with c.after(FURNITURE):
        bunk(c, 360, 1110)
    with c.decoration(1):
        lifebuoy(c, 610, 770, 58)
    with c.decoration(2):
        bunting(c, (-10, 270), (370, 290), 56, 11, 46)
        bunting(c, (350, 290), (730, 270), 56, 11, 46)
    with c.decoration(3):
        carpet(c, 300, 1320, 270, "#2f6ca8", CREAM)
        sea_chest(c, 170, 1350)
    with c.decoration(0):
        ships_wheel(c, 560, 1400)
    daylight(c, 70, 340, 580, 280)


def bunk(c, x, y):
    """A bench along the whole wall, with drawers below."""
    c.shadow(x, y, 360, 26)
    c.box(x - 320, y - 110, 640, 110, "#f4e4c8", 8)
    for left in spread(x - 214, x + 214, 3):
        c.box(left - 96, y - 88, 192, 66, "#fff2dc", 6)
        c.path(f"M{left - 24} {y - 62}h48a24 18 0 0 1-48 0Z", rounded(BRASS))
    c.rect(x - 316, y - 162, 632, 60, (lighter(NAVY, 0.28), NAVY), 22)
    c.line(f"M{x - 300} {y - 116}H{x + 300}", WHITE, 3.5, 0.7)
    for left, colour, turn, motif in (
        (-262, RED, -8, "stripes"),
        (-170, CREAM, 6, "heart"),
        (186, YELLOW, -6, None),
        (268, "#58b4c8", 8, "stripes"),
    ):
        cushion(c, x + left, y - 196, 112, 86, colour, turn, motif)
    c.path(
        f"M{x - 60} {y - 168}Q{x + 20} {y - 186} {x + 110} {y - 168}L{x + 124} {y - 70}Q{x + 20} {y - 50} {x - 70} "
        f"{y - 72}Z",
        shaded("#ff9c6c"),
    )
    for share in (0.25, 0.5, 0.75):
        c.line(
            f"M{x - 64} {y - 168 + 96 * share}Q{x + 24} {y - 184 + 110 * share} {x + 116} {y - 168 + 98 * share}",
            CREAM,
            6,
            0.85,
        )


def ships_wheel(c, x, y):
    c.shadow(x, y, 110, 18)
    c.path(f"M{x - 22} {y - 190}H{x + 22}L{x + 46} {y}H{x - 46}Z", rounded(WALNUT))
    c.box(x - 60, y - 18, 120, 20, darker(WALNUT, 0.2), 5)
    with c.at(x, y - 250, 1.05):
        handles = "".join(f"M0 0L{px * 128:.0f} {py * 128:.0f}" for px, py in around(8))
        c.line(handles, darker(OAK, 0.35), 15)
        c.line(handles, OAK, 10)
        for px, py in around(8):
            c.ball(px * 124, py * 124, 10, lighter(OAK, 0.1))
        c.ring(0, 5, 84, darker(OAK, 0.45), 22)
        c.ring(0, 0, 84, OAK, 20)
        c.ring(0, -2, 90, lighter(OAK, 0.5), 3)
        c.line(spokes(0, 0, 76, 92, 8), BRASS, 7)
        c.ball(0, 0, 26, BRASS)


def sea_chest(c, x, y):
    c.shadow(x, y, 130, 16)
    c.box(x - 108, y - 100, 216, 100, "#9c5c40", 6)
    c.path(
        f"M{x - 110} {y - 98}Q{x - 108} {y - 158} {x - 70} {y - 158}H{x + 70}Q{x + 108} {y - 158} {x + 110} {y - 98}Z",
        shaded("#b46c48"),
    )
    for left in (-72, 60):
        c.rect(x + left, y - 157, 14, 156, rounded(BRASS))
    c.box(x - 18, y - 116, 36, 40, BRASS, 5)
    c.path(disc(x, y - 98, 5) + f"M{x - 3} {y - 98}h6v14h-6Z", INK)
    lantern(c, x - 44, y - 160, 0.8)
    c.prop(map_(), x + 46, y - 170)

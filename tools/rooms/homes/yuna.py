"""Yuna's flat: second floor, above floods and below ladders."""

from drawing.figure.props.animals import dog
from drawing.places.canvas import rounded, spread
from drawing.places.palette import IRON, OAK, RED, WHITE, darker, lighter, shaded
from drawing.places.scenery.furniture import screen
from drawing.places.scenery.lamps import pendant, shaded_lamp
from drawing.places.scenery.rooms import city_view
from drawing.places.scenery.things import bar_chart, binders, cup, shelf

from ..canvas import FURNITURE, WALL, WINDOW
from ..furnishings import carpet, crooked_picture, dust_sheet, frame, junk
from ..shell import curtains, daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "morning"


def room(c):
    old_wall(c, "#9cac70", "plaster")
    new_wall(c, "#a4e0c8", "dots", WHITE, panels=None)
    with c.hanging(WALL):
        pendant(c, 130, 350, RED, 1.1)
        pendant(c, 236, 300, RED, 0.8)
    window(c, 320, 310, 330, 410, city_view, "plain", WHITE, (2, 1), 0.8, (384, 480))
    with c.after(WINDOW):
        curtains(c, 320, 310, 330, 410, "#fff0dc", OAK)
    old_floor(c, "#90847c")
    new_floor(c, "#ecc898", "parquet", "#f8e0b8")
    with c.before(FURNITURE):
        dust_sheet(c, 520, 1100, 340, 240)
        junk(c, 190, 1070, 1.25)
        crooked_picture(c, 170, 560)
    with c.after(FURNITURE):
        for y in (560, 700):
            shelf(c, 24, 262, y, (binders,), OAK)
    with c.after(FURNITURE):
        desk(c, 250, 1110)
        swivel_chair(c, 270, 1190)
    with c.decoration(0):
        flight_map(c, 590, 870)
    with c.decoration(1):
        carpet(c, 370, 1340, 300, "#e84868", "#fff4e4")
    with c.decoration(2):
        loaded_die(c, 596, 1350)
    with c.decoration(3):
        dogs_basket(c, 226, 1380)
    daylight(c, 320, 310, 330, 410)


def desk(c, x, y):
    c.shadow(x, y, 230, 22)
    for left in (-188, 168):
        c.rect(x + left, y - 176, 20, 176, rounded(WHITE))
    c.box(x + 60, y - 172, 112, 150, "#fff4e4", 5)
    for top in (-162, -116, -70):
        c.box(x + 68, y + top, 96, 40, WHITE, 4)
        c.box(x + 100, y + top + 14, 32, 7, RED, 3)
    c.box(x - 206, y - 192, 412, 22, OAK, 6)
    for left in (-92, 50):
        edge, top, height = screen(c, x + left, y - 190, 128)
        with c.shining():
            c.rect(edge, top, 128, height, ("#243c7c", "#182858"))
            if left < 0:
                bar_chart(c, edge + 14, top + height - 8, 100, height - 14)
            else:
                c.line(f"M{edge + 10} {top + 60}l24-14l20 8l26-26l34-8", "#70f0c0", 5)
    shaded_lamp(c, x + 160, y - 192, 84, 0.9, "#ff9cac")
    cup(c, x - 196, y - 192)


def swivel_chair(c, x, y):
    c.shadow(x, y, 90, 14)
    with c.at(x, y, 1.15):
        c.line("M0-90V-22M-52 0L0-24L52 0M0-24V2", IRON, 9)
        c.rect(-52, -118, 104, 32, shaded(RED), 14)
        c.rect(-46, -236, 92, 112, (lighter(RED, 0.2), darker(RED, 0.15)), 22)
        c.line("M-30-214H30M-30-194H30", lighter(RED, 0.4), 4, 0.6)


def flight_map(c, x, y):
    """The way to her grandmother's island. Its odds are acceptable."""
    frame(c, x, y, 210, 130, OAK, ("#a0dcf4", "#58b0e0"))
    for land in (
        "M-92-40q30-24 56-6t8 34q-26 4-30 26q-32-10-34-54Z",
        "M12-48q34-14 58 4q22 16 2 30q-30 4-40-8q-20-2-20-26Z",
        "M58 22q18-10 26 4t-10 20q-20 2-16-24Z",
    ):
        with c.at(x, y):
            c.path(land, shaded("#8cd48c"))
    for share in spread(0, 1, 12):
        px = (1 - share) ** 2 * (x - 50) + 2 * share * (1 - share) * (x + 10) + share**2 * (x + 70)
        py = (1 - share) ** 2 * (y - 8) + 2 * share * (1 - share) * (y - 74) + share**2 * (y + 30)
        c.circle(px, py, 3.4, RED)
    c.path(f"M{x + 70} {y + 36}q-16-18-10-28a11 11 0 0 1 20 0q6 10-10 28Z", RED)
    with c.at(x + 4, y - 34, 0.6, 12):
        c.path("M-40-4Q0-14 40 0Q44 6 36 7L-30 8ZM-4 0L-20-30H-8L18 0ZM-4 4L-22 30H-10L16 4Z", WHITE)


def loaded_die(c, x, y):
    """A seat in the shape of the family's luck."""
    c.shadow(x, y, 130, 18)
    with c.at(x, y, 1.2):
        c.path("M-84-112L-4-142Q0-144 6-142L84-112L4-78Z", (lighter(RED, 0.45), lighter(RED, 0.2)))
        c.path("M-86-108L2-74V4Q0 4-6 2L-80-28Q-86-30-86-36Z", shaded(RED))
        c.path("M86-108L2-74V4L80-28Q86-30 86-36Z", (darker(RED, 0.2), darker(RED, 0.4)))
        for left, top in ((-64, -76), (-22, -58), (-64, -38), (-22, -20), (-43, -48)):
            c.ellipse(left, top, 9, 10, WHITE)
        for left, top in ((24, -52), (64, -68), (24, -14), (64, -32)):
            c.ellipse(left, top, 8, 10, WHITE, 0.92)
        c.ellipse(0, -110, 16, 7, WHITE)


def dogs_basket(c, x, y):
    c.shadow(x, y, 150, 18)
    c.ellipse(x, y - 62, 128, 34, darker("#c88850", 0.4))
    c.prop(dog(), x, y - 118, 1.35)
    c.path(
        f"M{x - 134} {y - 62}Q{x} {y - 4} {x + 134} {y - 62}L{x + 116} {y - 8}Q{x} {y + 18} {x - 116} {y - 8}Z",
        shaded("#d89858"),
    )
    for level in (0.3, 0.62):
        c.line(
            f"M{x - 130 + level * 14} {y - 62 + level * 50}Q{x} {y - 6 + level * 22} {x + 130 - level * 14} "
            f"{y - 62 + level * 50}",
            darker("#d89858", 0.3),
            5,
            0.6,
        )
    c.line(f"M{x - 134} {y - 62}Q{x} {y - 4} {x + 134} {y - 62}", lighter("#d89858", 0.4), 11)

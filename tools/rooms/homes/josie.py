"""Josie lives in a van behind the film studios. It has seen more stunts than she has."""

from drawing.places.palette import (
    BLUE,
    BRASS,
    CREAM,
    INK,
    OAK,
    PINK,
    RED,
    WALNUT,
    WHITE,
    YELLOW,
    darker,
    lighter,
    shaded,
)
from drawing.places.scenery.furniture import cabinets
from drawing.places.scenery.lamps import light_cone, string_lights
from drawing.places.scenery.land import hill
from drawing.places.scenery.plants import palm
from drawing.places.scenery.sky import sky, sparkle
from drawing.places.scenery.things import jar, row, seedling, teapot

from ..canvas import FURNITURE, WALL, WIDTH, WINDOW
from ..furnishings import cushion, frame, junk, paint_cans, torn_mattress
from ..shell import daylight, new_floor, new_wall, old_floor, old_wall, window

LIGHT = "dusk"


def the_studios(c):
    sky(c, 4)
    for x, foot in ((250, 100), (520, 700)):
        light_cone(c, x, 520, 8, foot, -40, 60, "#fff0c0", 0.55)
    hill(c, 470, 430, "#8c64a0", 26, 800)
    with c.at(400, 452):
        for step, height in enumerate((40, 44, 38, 42, 40, 44)):
            c.box(-130 + step * 44, -height - 30, 32, height, WHITE, 5)
    hill(c, 560, 590, "#5c4c90", 18, 800)
    for x, colour in ((180, CREAM), (560, PINK)):
        c.path(f"M{x - 110} 700V580Q{x} 520 {x + 110} 580V700Z", shaded(colour))
        c.rect(x - 40, 620, 80, 80, darker(colour, 0.45), 3)
    palm(c, 640, 740, 0.5)
    palm(c, 90, 740, 0.42)


def room(c):
    old_wall(c, "#c08890", "boards")
    new_wall(c, "#ff9cb4", "boards", panels="#fff0dc", panel_top=800)
    with c.after(WALL):
        vault(c, "#fff0dc")
    window(c, 96, 330, 528, 270, the_studios, "plain", "#58c0c8", (2, 0), 0.72, (384, 470))
    with c.after(WINDOW):
        pelmet(c, 70, 312, 580, "#58c0c8")
    old_floor(c, "#88747c")
    new_floor(c, "#fff0dc", "tiles", "#58b8c4")
    with c.before(FURNITURE):
        torn_mattress(c, 190, 1090, 340)
        junk(c, 530, 1090, 1.2)
        paint_cans(c, 240, 1290)
    with c.after(FURNITURE):
        kitchenette(c, 548, 1090)
        bunk(c, 196, 1110)
    with c.decoration(1):
        film_posters(c)
    with c.decoration(2):
        string_lights(c, (-10, 262), (370, 262), 42, 11, 10, (YELLOW, PINK, BLUE))
        string_lights(c, (350, 262), (730, 262), 42, 11, 10, (PINK, YELLOW, BLUE))
    with c.decoration(3):
        crash_mat(c, 230, 1390)
    with c.decoration(0):
        directors_chair(c, 566, 1390)
    daylight(c, 96, 330, 528, 270)


def vault(c, colour):
    """The roof of the van."""
    c.path(f"M0 0H{WIDTH}V330Q{WIDTH} 250 {WIDTH - 110} 240H110Q0 250 0 330Z", (darker(colour, 0.28), colour))
    c.line(f"M0 330Q0 250 110 240H{WIDTH - 110}Q{WIDTH} 250 {WIDTH} 330", darker(colour, 0.35), 5, 0.6)
    c.line("".join(f"M{x} 0V236" for x in range(90, WIDTH, 108)), darker(colour, 0.3), 4, 0.4)


def pelmet(c, x, y, width, colour):
    count = 14
    step = width / count
    for number in range(count):
        tone = WHITE if number % 2 else colour
        c.path(
            f"M{x + number * step:.1f} {y}h{step:.1f}v40a{step / 2:.1f} 16 0 0 1-{step:.1f} 0Z",
            (lighter(tone, 0.1), darker(tone, 0.14)),
        )
    c.box(x - 8, y - 12, width + 16, 18, OAK, 6)


def bunk(c, x, y):
    c.shadow(x, y, 230, 24)
    c.box(x - 186, y - 130, 372, 130, "#ffcf9c", 10)
    for left in (-92, 92):
        c.box(x + left - 78, y - 104, 156, 80, "#ffe0b8", 8)
        c.ball(x + left, y - 66, 9, "#58c0c8")
    c.rect(x - 180, y - 186, 360, 66, (WHITE, "#e8d4e0"), 24)
    cushion(c, x - 122, y - 206, 112, 76, PINK, -10, "stripes")
    cushion(c, x - 62, y - 200, 96, 66, YELLOW, 8)
    c.path(
        f"M{x - 16} {y - 192}Q{x + 100} {y - 212} {x + 182} {y - 188}V{y - 92}Q{x + 130} {y - 78} {x + 80} {y - 92}"
        f"T{x - 10} {y - 88}Z",
        shaded(BLUE),
    )
    for left, top in ((30, -160), (90, -140), (140, -168), (60, -116), (130, -112)):
        sparkle(c, x + left, y + top, 13, "#ffe890")


def kitchenette(c, x, y):
    cabinets(c, x - 148, x + 160, y - 196, y - 10, "#58b8c4")
    c.box(x - 158, y - 214, 326, 22, OAK, 6)
    c.rect(x - 30, y - 214, 96, 12, "#8ca0b4", 4)
    c.line(f"M{x + 18} {y - 212}v-44c0-24-34-24-34 0", BRASS, 8)
    row(c, x - 148, x - 40, y - 214, (teapot,))
    row(c, x + 78, x + 172, y - 214, (jar, seedling))


def film_posters(c):
    """Eleven films show the back of her head. This one doesn't."""
    for x, y, turn, colours in ((470, 716, -3, ("#40308c", "#f06890")), (610, 722, 3, ("#f0803c", "#ffd870"))):
        with c.at(x, y, 0.98, turn):
            frame(c, 0, 0, 104, 124, WALNUT, colours)
            if x < 500:
                c.path("M-18 54L-6-12Q-26-20-22-44Q0-70 20-46Q30-30 12-14L30 20L52 4M-6-10L-44 14", INK)
                c.line("M-4-8L-44 12M10-8L48-24M0 20L-24 54M6 20L34 50", INK, 11)
                c.circle(2, -36, 18, INK)
                c.path("M14-48Q44-62 46-30Q30-40 16-32Z", YELLOW)
            else:
                c.path("M-46 12H46Q40 52 0 52T-46 12Z", (WHITE, CREAM))
                c.ellipse(0, 12, 46, 11, "#e85c3c")
                c.line("M-16-8c-10-14 10-20 0-36M14-8c-10-14 10-20 0-36", WHITE, 6, 0.85)


def directors_chair(c, x, y):
    c.shadow(x, y, 120, 16)
    with c.at(x, y, 1.2):
        c.line("M-62-104L54 0M62-104L-54 0M-66 0H-30M30 0H66", darker(OAK, 0.1), 11)
        c.line("M-70-108V-226M70-108V-226", OAK, 11)
        c.box(-84, -158, 40, 12, OAK, 5)
        c.box(44, -158, 40, 12, OAK, 5)
        c.path("M-68-116H68L62-96H-62Z", shaded(RED))
        c.rect(-74, -226, 148, 48, (lighter(RED, 0.15), darker(RED, 0.1)), 8)
        c.path("M0-216l5 10l11 2l-8 8l2 11l-10-5l-10 5l2-11l-8-8l11-2Z", YELLOW)
        clapperboard(c, 20, -122)


def clapperboard(c, x, y):
    with c.at(x, y, 0.9, -8):
        c.rect(-52, -64, 104, 64, (lighter(INK, 0.2), INK), 5)
        c.line("M-42-40H42M-42-22H20", WHITE, 3.5, 0.8)
        for turn, top in ((0, -78), (-14, -92)):
            with c.at(-52, top + 14, turn=turn):
                c.rect(0, -14, 104, 15, WHITE, 3)
                c.path("".join(f"M{left} -14h14l-10 15h-14Z" for left in (14, 42, 70, 96)), INK)


def crash_mat(c, x, y):
    """With the print of her last landing."""
    c.shadow(x, y, 240, 20)
    c.rect(x - 206, y - 62, 412, 62, (BLUE, darker(BLUE, 0.4)), 18)
    c.path(
        f"M{x - 168} {y - 150}H{x + 168}Q{x + 180} {y - 150} {x + 184} {y - 140}L{x + 208} {y - 62}Q{x + 208} {y - 44} "
        f"{x + 190} {y - 44}H{x - 190}Q{x - 208} {y - 44} {x - 208} {y - 62}L{x - 184} {y - 140}Q{x - 180} {y - 150} "
        f"{x - 168} {y - 150}Z",
        (lighter(BLUE, 0.35), BLUE),
    )
    c.line(f"M{x - 62} {y - 148}L{x - 72} {y - 46}M{x + 62} {y - 148}L{x + 72} {y - 46}", darker(BLUE, 0.25), 5, 0.6)
    c.path(f"M{x} {y - 128}l9 17l26 3l-19 13l5 19l-21-10l-21 10l5-19l-19-13l26-3Z", YELLOW)
    c.line(f"M{x - 150} {y - 24}h70M{x + 80} {y - 24}h70", WHITE, 9, 0.8)

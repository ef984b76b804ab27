"""Where people live."""

from ..canvas import LEFT, MIDDLE, RIGHT, disc, rounded, spokes, spread
from ..palette import (BRASS, CREAM, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, RED, STEEL, TEAL, WALNUT, WHITE, darker,
                       lighter, shaded)
from ..scenery.buildings import awning, crate
from ..scenery.foregrounds import bokeh, leaves
from ..scenery.furniture import bookcase, cabinets, counter, ladder, packing_case, round_table, sofa, suitcase
from ..scenery.lamps import lantern, light_cone, pendant, shaded_lamp, string_lights
from ..scenery.plants import house_plant
from ..scenery.rooms import city_view, curtain, floor, garden_view, look_out, rug, tiles, town_view, wall, windows
from ..scenery.sky import motes
from ..scenery.things import (book_pile, books, bottle, carton, cup, globe, jar, mantel_clock, painting, plate, row,
                              seedling, shelf, teapot)

COPPER = "#dc8450"


def kitchen(c):
    colour = c.pick("#68a898", "#5c84b8", "#e8b858", "#c86060", "#8ca868")
    wall(c, c.pick("#f8dcb8", "#f4c0a8", "#d4e4cc"), c.pick(None, "sprigs", "boards"))
    tiles(c, 380, 600, c.pick("#98d0cc", "#f8e8d8", "#a8c0e8"))
    windows(c, [490], 150, 250, 330, garden_view, frame=WHITE, panes=(2, 2))
    floor(c, "#f4e0c4", "#c87858")
    awning(c, 476, 754, 180, c.pick(RED, TEAL, ORANGE), 50)
    cabinets(c, -250, -10, 130, 350, colour, (cup, plate, jar))
    cabinets(c, 790, 1030, 130, 350, colour, (cup, plate, jar))
    shelf(c, 10, 440, 170, (jar, plate, teapot, seedling), OAK)
    shelf(c, 10, 440, 280, (jar, jar, cup, bottle), OAK)
    c.line("M20 335H300", IRON, 5)
    for x, radius in ((50, 30), (120, 38), (190, 26), (255, 32)):
        c.line(f"M{x} 335v50", IRON, 7)
        c.circle(x, 375 + radius, radius, rounded(COPPER))
        c.circle(x, 375 + radius, radius * 0.76, (darker(COPPER), lighter(COPPER)))
    counter(c, LEFT, RIGHT, colour)
    oven(c, 130, 800)
    c.line("M620 580V526c0-30-40-30-40-4M600 570h40", BRASS, 7)
    row(c, 500, 740, 480, (seedling,))
    crate(c, 716, 580, 84, c.pick("#e84048", "#ff9830"))
    row(c, 250, 550, 580, (bottle, jar, teapot))
    row(c, -240, 20, 580, (bottle, jar, teapot))
    pendant(c, 400, 70, RED)
    c.glow(130, 480, 260, LAMPLIGHT, 0.3 * c.light.lamps)
    leaves(c)


def oven(c, x, y):
    with c.at(x, y):
        c.box(-104, -222, 208, 222, CREAM, 8)
        c.rect(-80, -146, 160, 104, IRON, 12)
        c.glow(0, -90, 84, "#ffa040", 1, 52)
        c.path("M-40-70q0-30 40-30t40 30Z", shaded("#d88838"))
        c.line("M-66-68H66M-76-162H76", STEEL, 5)
        c.path("M30-166h36v80h-36Z", shaded(RED))
        for left in spread(-72, 72, 5):
            c.ball(left, -196, 8, IRON)
        c.rect(-70, -284, 96, 60, rounded(RED), 10)
        c.line("M-74-284H30M-28-292h12M-80-268h8M28-268h8", darker(RED), 7)
        c.line("M-40-304c-14-20 12-28 0-50M-6-302c-12-16 12-26 2-42", WHITE, 7, 0.45)


def living_room(c):
    paint, cloth = c.pick(("#e8a890", TEAL), ("#88b4a8", "#d8704c"), ("#b49cc8", "#e0a040"),
                          ("#6888b0", "#e8788c"), ("#f0cc88", NAVY))
    wall(c, paint, c.pick("stripes", "sprigs"))
    windows(c, [510], 140, 250, 440, c.pick(town_view, city_view, garden_view), frame=WHITE)
    floor(c, OAK)
    curtain(c, 470, 100, 100, 745, CREAM)
    curtain(c, 800, 100, 100, 745, CREAM, mirrored=True)
    c.line("M456 100H814", WALNUT, 8)
    rug(c, c.pick("#c85868", "#58789c", "#d89850"))
    for x, y, width, height in ((30, 190, 110, 140), (176, 150, 84, 84), (176, 272, 120, 92), (300, 130, 90, 104)):
        painting(c, x, y, width, height, c.pick(BRASS, WHITE, WALNUT))
    bookcase(c, -250, 200, 220, (books, books, seedling, book_pile))
    bookcase(c, 830, 200, 200, (books, books, globe))
    shaded_lamp(c, 60, 780, 330, 1.05)
    sofa(c, 220, 820, 1.15, cloth)
    house_plant(c, 720, 850, 1.5, WHITE)
    round_table(c, 580, 840, 0.8)
    teapot(c, 520, 698)
    cup(c, 595, 700)
    string_lights(c, (-20, 50), (460, 60), 50, 13, 4)
    leaves(c)


def roofs_view(c):
    with c.at(180, 40, 0.7):
        town_view(c)


def attic(c):
    wall(c, c.pick("#8c5c4c", "#587880", "#8c6078"), "boards")
    under_the_roof(c)
    shelf(c, -10, 260, 400, (books, globe, carton, mantel_clock))
    rug(c, c.pick("#58789c", "#b85060", TEAL))
    c.glow(170, 400, 240, LAMPLIGHT, 0.3 * c.light.lamps)
    ladder(c, 90, 810, 560, 70)
    for x, y, scale in ((-130, 810, 1.3), (-110, 664, 1), (250, 790, 1.1), (240, 667, 0.8), (880, 820, 1.4)):
        packing_case(c, x, y, scale)
    with c.at(520, 790, turn=6):
        painting(c, -50, -220, 150, 210)
    for y, width, colour in ((860, 220, "#3c6c70"), (770, 180, "#b0503c"), (700, 140, "#d8a050")):
        suitcase(c, 670, y, width, colour)
    lantern(c, 690, 640, 0.8)
    book_pile(c, 606, 644)
    light_cone(c, 590, 330, 100, 160, 1000, 240, c.light.sun, 0.2)
    motes(c, 30, 260, 260, 700, 800)
    bokeh(c, (LAMPLIGHT,), 3)


def under_the_roof(c):
    """What every attic has: the round window, the floor and the beams."""
    with c.background():
        c.glow(590, 330, 300, c.light.sun, 0.5)
        look_out(c, disc(590, 330, 118), roofs_view)
        c.line(spokes(590, 330, 40, 118, 8) + disc(590, 330, 40), CREAM, 6)
        c.ring(590, 330, 130, WALNUT, 18)
        c.ring(590, 330, 118, CREAM, 12)
    floor(c, "#b07850")
    for mirrored in (False, True):
        with c.at(MIDDLE, 0, mirrored=mirrored):
            c.path("M0-60L680 500V-60Z", ("#50303c", "#784c40"))
            c.line("".join(f"M{step * 70} {step * 58 - 60}l260-240" for step in range(1, 10)), WALNUT, 15)
            c.line("M0-50L680 510", darker(WALNUT), 44)
            c.line("M0-56L680 504", lighter(WALNUT, 0.1), 30)
    c.box(150, 100, 470, 30, WALNUT)
    string_lights(c, (20, 250), (620, 124), 40, 15, 4.5)


def apricot_attic(c):
    """Noor's, when it is done: apricot, and lived in."""
    wall(c, "#ffa868")
    under_the_roof(c)
    for x, y, width, height in ((210, 250, 96, 120), (326, 290, 84, 84)):
        painting(c, x, y, width, height, WHITE)
    shelf(c, -60, 180, 470, (books, cup, seedling, globe, book_pile), OAK)
    rug(c, TEAL)
    shaded_lamp(c, 60, 790, 330, 1.05)
    sofa(c, 250, 830, 1.15, TEAL)
    house_plant(c, 730, 850, 1.5, WHITE)
    round_table(c, 580, 840, 0.8)
    teapot(c, 540, 698)
    cup(c, 605, 700)
    light_cone(c, 590, 330, 100, 160, 1000, 240, c.light.sun, 0.2)
    leaves(c)

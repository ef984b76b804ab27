"""By the sea and on it."""

from ...colour import mix
from ..canvas import BOTTOM, HEIGHT, LEFT, RIGHT, Across, arch, disc, oblong, rounded, size_at, sliver, spokes
from ..palette import (BLUE, BRASS, CREAM, FLAME, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK, RED, STONE, TEAL, WALNUT,
                       WHITE, YELLOW, darker, faded, lighter, shaded)
from ..scenery.buildings import house, lighthouse, pane, sailing_boat, terrace
from ..scenery.foregrounds import bokeh, flowers, grasses
from ..scenery.furniture import ladder
from ..scenery.lamps import bunting, lantern, street_lamp, string_lights
from ..scenery.landmarks import clock_tower, ferry, night_market
from ..scenery.land import (fence, footpath, grass, paving, pebbles, planks, puddles, railing, reflection, rock, water,
                            wild_flowers)
from ..scenery.plants import bush, palm, tree_line
from ..scenery.sky import birds, sky
from ..scenery.things import lifebuoy

SAND = "#f8d8a0"


def open_sea(c):
    """Sky, a far coast on the left, and water."""
    sky(c)
    birds(c, 600, 230)
    with c.distant(0.6):
        c.path(f"M{LEFT} 522V440Q-100 400 20 450T180 486T340 522Z", shaded("#58887c"))
    water(c)


def harbour(c):
    with c.background():
        open_sea(c)
        with c.distant(0.35):
            c.path(f"M{LEFT} 545V290Q-20 270 120 390T380 545Z", shaded("#68a070"))
            for y, right in ((400, 60), (450, 150), (500, 230)):
                tree_line(c, y + 8, 36, right=right + 20)
                terrace(c, LEFT, right, y, 0.2, (2, 2, 3))
        with c.distant(0.2):
            with c.at(214, 548, 0.46):
                clock_tower(c)
            terrace(c, LEFT, 290, 548, 0.27, (2, 3))
            night_market(c, 40, 320, 548)
            c.box(LEFT, 546, 620, 12, STONE)
            c.box(620, 536, 470, 14, darker(STONE))
            lighthouse(c, 680, 538, 0.8)
        for x in (20, 110, 220):
            reflection(c, x, 562, 110, 22, opacity=0.2 + 0.5 * c.light.lamps)
    for x, y, scale in ((190, 630, 0.6), (-120, 680, 0.9), (920, 620, 0.6)):
        sailing_boat(c, x + c.between(-20, 20), y, scale)
    ferry(c, 624, 676, 0.86)
    paving(c, 850, "#c8b0a8")
    c.box(LEFT, 838, RIGHT - LEFT, 18, STONE)
    railing(c, 690, 840, IRON)
    lifebuoy(c, 620, 764, 38)
    street_lamp(c, 80, 880, 1.12)
    string_lights(c, (84, 300), (RIGHT, -130), 70, 16, 6, (LAMPLIGHT, PINK))
    flowers(c, (RED, PINK))


def deck(c):
    with c.background():
        open_sea(c)
        with c.distant(0.3):
            sailing_boat(c, 560, 545, 0.26)
        foam = [sliver(x, y, c.between(60, 170), -5, 6) for x, y in c.scatter(30, LEFT, 650, RIGHT, 800)]
        c.path("".join(foam), WHITE, 0.45)
    planks(c, 810, "#d8a470", 70)
    c.box(LEFT, 786, RIGHT - LEFT, 30, WHITE)
    c.line("".join(f"M{x} 630V790" for x in range(-230, RIGHT, 130)), WHITE, 10)
    c.line(f"M{LEFT} 686H{RIGHT}M{LEFT} 736H{RIGHT}", WHITE, 5)
    c.box(LEFT, 616, RIGHT - LEFT, 20, "#b87040", 8)
    lifebuoy(c, 630, 700, 52)
    puddles(c, 850)
    string_lights(c, (150, 210), (RIGHT, 150), 70, 16, 4.5)
    bunting(c, (100, 130), (RIGHT, 20), 70, 20, 40)
    c.shadow(0, 870, 260)
    paint = c.pick("#78b0c8", "#e8b068", "#68b0a4")
    c.rect(LEFT, 200, 490, 670, Across((darker(paint), paint, lighter(paint), darker(paint, 0.1))), 26)
    c.line("".join(f"M{LEFT} {y}h488" for y in range(250, 780, 44)), darker(paint), 2, 0.4)
    c.box(LEFT, 780, 490, 90, NAVY, 6)
    c.rect(-110, -20, 170, 200, rounded(RED))
    c.rect(-110, 40, 170, 44, rounded(WHITE))
    c.box(LEFT, 176, 520, 34, NAVY, 12)
    c.shadow_below(LEFT, 210, 490, 50)
    for x in (-100, 80):
        pane(c, disc(x, 430, 46), 2)
        c.ring(x, 430, 48, BRASS, 13)
        c.line(spokes(x, 430, 48, 48.5, 10), WALNUT, 4)
    c.line("M156 340h34", IRON, 6)
    lantern(c, 194, 334, 0.7)
    for level in range(4):
        c.line(f"M620 {900 - level * 11}a62 16 0 1 0 124 0a62 16 0 1 0-124 0", mix("#a88050", "#e8cc98", level / 3), 13)
    bokeh(c, (WHITE,), 2)


def beach(c):
    with c.background():
        open_sea(c)
        sailing_boat(c, 520, 540, 0.22)
        c.band(540, 760, (faded("#28c0c8"), faded("#28c0c8", 0.6)))
    shore = f"M{LEFT} 610Q-40 600 120 640T460 680T800 730T{RIGHT} 740"
    for rise, opacity in ((62, 0.4), (30, 0.7)):
        with c.at(rise * 2, -rise):
            c.line(shore, WHITE, 7 - rise / 20, opacity)
    c.line(shore, "#a8f0e8", 60, 0.35)
    c.path(f"{shore}V{BOTTOM}H{LEFT}Z", (lighter(SAND), SAND, darker(SAND, 0.2)))
    with c.at(0, 18):
        c.line(shore, darker(SAND), 36, 0.35)
    c.line(shore, WHITE, 11)
    c.path("".join(sliver(x, y, 200 * size_at(y), 8, 7)
                   for x, y in c.scatter(40, LEFT, 770, RIGHT, HEIGHT)), darker(SAND), 0.25)
    pebbles(c, 110, 770, SAND)
    lifeguard_tower(c, 130, 750, c.pick(RED, TEAL, BLUE))
    palm(c, 790, 860, 1.2, -110)
    palm(c, -220, 800, 1.0)
    with c.at(660, 850, turn=7):
        c.shadow(0, 0, 70)
        c.path("M-30 0C-54-120-40-240 0-300C40-240 54-120 30 0Z", rounded(c.pick(YELLOW, PINK, "#68d0c8")))
        c.line("M0-4V-290", WHITE, 11)
    with c.at(170, 930):
        c.line(spokes(0, 0, 0, 18, 5), ORANGE, 9)
    grasses(c, "#98a860")


def lifeguard_tower(c, x, y, colour):
    c.shadow(x, y, 170)
    with c.at(x, y):
        c.line("M-86 0L-66-190M86 0L66-190M-80-30L68-170M80-30L-68-170", CREAM, 9)
        for step, top in enumerate(range(-340, -190, 25)):
            c.box(-72, top, 144, 25, WHITE if step % 2 else colour, 0)
        pane(c, oblong(-46, -322, 92, 56), 2)
        c.line(oblong(-46, -322, 92, 56) + "M0-322v56", WHITE, 5)
        c.path("M-98-338L0-392L98-338Z", shaded(colour))
        c.line("M0-392v-66", WALNUT, 3)
        c.path("M1-458q22-8 46 4v28q-24-12-46-4Z", (RED, RED, YELLOW, YELLOW))
        c.box(-104, -196, 208, 14, OAK)
        c.line("M-100-196v-52H100v52M-50-196v-52M50-196v-52", WHITE, 5)
        lifebuoy(c, -60, -216, 20)
        with c.at(60, 10, 0.7):
            ladder(c, 0, 0, 280, -30, WHITE)


def lighthouse_cliff(c):
    with c.background():
        open_sea(c)
        sailing_boat(c, 690, 570, 0.3)
        for x, y, scale in ((620, 690, 0.6), (730, 720, 0.9)):
            c.path(sliver(x - 110 * scale, y, 220 * scale, 0, 22), WHITE, 0.7)
            rock(c, x, y, scale, "#80789c")
    for x, y, scale in ((440, 700, 0.7), (480, 770, 0.9), (560, 830, 0.8)):
        rock(c, x, y, scale, "#98849c")
    with c.clipped(f"M{LEFT} 590Q200 560 474 638Q420 700 500 780Q700 800 {RIGHT} 840V{BOTTOM}H{LEFT}Z"):
        grass(c, 560)
        wild_flowers(c, 110, 680, (PINK, WHITE))
        footpath(c, 650, 190)
    house(c, -30, 660, 0.95, 1, 3, WHITE)
    tower(c, 150, 670)
    fence(c, 520, RIGHT, 860, 130, WHITE)
    rock(c, 40, 800, 0.8)
    bush(c, 250, 680, 90, (PINK,))
    grasses(c)


def tower(c, x, y):
    shape = "M-84 0L-50-420H50L84 0Z"
    c.shadow(x, y, 150)
    with c.at(x, y):
        c.path(shape, rounded(WHITE))
        with c.clipped(shape):
            for top in (-370, -210):
                c.path(f"M-84 {top}q84-16 168 0v80q-84-14-168 0Z", rounded(RED))
            c.shadow_below(-84, -420, 168, 50)
        c.path(arch(-20, -76, 40, 76), shaded(NAVY))
        for top in (-180, -280, -360):
            pane(c, arch(-9, top, 18, 34), 2)
        with c.shining():
            c.path("M0-474L900-600V-380Z", Across((faded(FLAME, 0.6), faded(FLAME))), c.light.lamps)
            c.rect(-36, -506, 72, 76, ("#fff8d8", LAMPLIGHT))
        c.glow(0, -474, 190, LAMPLIGHT, 0.2 + c.light.lamps * 0.8)
        c.line("M-36-506v76M-13-506v76M13-506v76M36-506v76M-66-430v-30H66v30M-46-430v-30M46-430v-30", IRON, 3.5)
        c.box(-72, -432, 144, 16, IRON)
        c.path("M-46-504Q-36-548 0-550T46-504Z", rounded(RED))
        c.ball(0, -557, 8, IRON)

"""By the sea and on it."""

import math

from ...colour import mix
from ..canvas import (BOTTOM, HEIGHT, LEFT, MIDDLE, RIGHT, Across, arch, disc, oblong, rounded, size_at, sliver, spokes,
                      spread)
from ..palette import (BLUE, BRASS, CREAM, FLAME, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK, RED, STONE, TEAL,
                       WALNUT, WHITE, YELLOW, darker, faded, lighter, shaded)
from ..scenery.animals import duck, sheep
from ..scenery.buildings import house, lighthouse, pane, sailing_boat, terrace
from ..scenery.foregrounds import bokeh, flowers, grasses
from ..scenery.furniture import ladder
from ..scenery.lamps import bunting, lantern, street_lamp, string_lights
from ..scenery.landmarks import clock_tower, ferry, night_market
from ..scenery.land import (fence, footpath, grass, masonry, paving, pebbles, planks, puddles, railing, reflection,
                            rock, water, wild_flowers)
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
    if c.light.raining:
        breakers(c)


def breakers(c):
    """What a storm makes of the sea: long swells, the nearer the higher, with foam where they break."""
    top, deep = c.light.water[1:]
    with c.shining():
        for y in (534, 556, 588, 634, 696, 780):
            size = size_at(y)
            length, height, phase = 70 + 250 * size, 18 + 190 * size, c.between(0, 6)
            crest, foam = [], []
            for x in range(LEFT, RIGHT + 10, 10):
                swell = (0.5 + 0.5 * math.sin(phase + x / length * 2.1)) ** 1.7
                rise = swell * (0.7 + 0.3 * math.sin(phase * 3 + x / length * 0.8))
                crest.append((x, y - height * rise))
                foam.append((x, y - height * rise + height * max(0, rise - 0.35) * c.between(0.25, 0.6)))
            c.polygon(crest + [(RIGHT, y + 130), (LEFT, y + 130)], (top, mix(top, deep, 0.7), deep))
            streaks = [sliver(x, above + height * c.between(0.3, 1), -length * 0.5, height * 0.14, 2 + 5 * size)
                       for x, above in crest[::3]]
            c.path("".join(streaks), lighter(top, 0.5), 0.3)
            c.polygon(crest + foam[::-1], WHITE, 0.9)
            c.path("".join(disc(x + c.between(-9, 9), above - c.between(0, 22) * size, c.between(1, 7) * size)
                           for x, above in crest if y - above > height * 0.6), WHITE, 0.7)


def spray(c, x, y, height):
    """A wave that has broken on a rock and stands up white."""
    with c.shining():
        for step, (tone, share) in enumerate((("#b4c8e0", 1), ("#d8e6f4", 0.8), (WHITE, 0.58))):
            jets, drops = "", ""
            for lean in spread(-1, 1, 15):
                reach = height * share * (1 - lean * lean * 0.5) * c.between(0.75, 1.1)
                left, top = x + lean * height * 0.16, lean * reach * 0.75
                width = height * (0.11 - step * 0.012)
                near, far, bend = left - width, left + width, left + top * 0.5
                jets += (f"M{near} {y}C{near} {y - reach * 0.5} {bend - width} {y - reach * 0.8} "
                         f"{left + top} {y - reach}"
                         f"C{bend + width} {y - reach * 0.7} {far} {y - reach * 0.4} {far} {y}Z")
                for _ in range(3):
                    beyond = c.between(0.95, 1.3)
                    drops += disc(left + top * beyond + c.between(-9, 9), y - reach * beyond, c.between(1.5, 5.5))
            c.path(jets, (tone, tone, faded(tone, 0.6)), 0.85)
            c.path(drops, tone, 0.8)
        c.path(sliver(x - height, y + 6, height * 2, 0, height * 0.12), WHITE, 0.9)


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
    duck(c, 250, 604)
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
    if c.light.raining:
        for x, y, height in ((500, 716, 150), (610, 770, 210), (750, 830, 250)):
            spray(c, x, y, height)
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


def pier(c):
    """An island with a few roofs, more sheep than people, and one small boat for the post."""
    with c.background():
        open_sea(c)
        with c.distant(0.4):
            c.path(f"M560 524Q660 470 760 500T{RIGHT} 524Z", shaded("#58887c"))
        island = f"M{LEFT} 600V430Q-80 330 90 372T300 470Q380 540 470 560L520 600Z"
        with c.distant(0.12):
            c.path(island, (c.sunlit("#88b868", 0.3), "#5c9458"))
            with c.clipped(island):
                c.line("M-200 520Q20 470 180 500T470 580M-60 600Q60 540 150 520", "#e0cc9c", 7, 0.8)
                tufts = [sliver(x, y, 40, -4, 3) for x, y in c.scatter(60, LEFT, 380, 480, 600)]
                c.path("".join(tufts), "#407848", 0.4)
            for x, y, scale in ((-110, 470, 0.34), (30, 456, 0.38), (142, 486, 0.44), (262, 534, 0.5)):
                cottage(c, x, y, scale)
            for x, y in ((-30, 420), (60, 408), (96, 520), (206, 452), (220, 566), (330, 548), (-140, 540)):
                sheep(c, x, y, 0.3)
    post_boat(c, 600, 640)
    for x, y, scale in ((330, 650, 0.5), (420, 640, 0.34)):
        rock(c, x, y, scale, "#80789c")
    masonry(c, LEFT, 742, RIGHT - LEFT, 60, "#a49cac", (70, 30))
    paving(c, 800, "#b8b0b8", 150)
    c.box(LEFT, 732, RIGHT - LEFT, 16, STONE)
    for x in (40, 700):
        c.path(f"M{x - 18} 760V690q18-16 36 0v70Z", rounded(IRON))
        c.box(x - 26, 682, 52, 16, IRON, 8)
    sheep(c, 240, 800, 1.15)
    parcels(c, 120, 870)
    parcels(c, 640, 880)
    creel(c, 20, 860)
    puddles(c, 820)
    grasses(c, "#78985c")


def cottage(c, x, y, scale):
    """Low and white, with two chimneys."""
    with c.at(x, y, scale):
        c.shadow(0, 0, 140, 14)
        for left in (-96, 70):
            c.box(left, -176, 26, 50, WHITE)
        c.path("M-116-86L-92-150H92L116-86Z", shaded("#6c7488"))
        c.rect(-104, -88, 208, 88, shaded(WHITE))
        c.rect(-18, -66, 36, 66, c.pick(RED, TEAL, BLUE))
        for left in (-78, 42):
            pane(c, oblong(left, -66, 34, 34), 1)


def post_boat(c, x, y):
    """The post boat: open, with an engine and a small wheelhouse."""
    with c.at(x, y):
        c.shadow(0, 16, 170, 22)
        c.line("M-20-120V-190M-20-186l54 60", WALNUT, 4)
        c.path("M-18-190l34 9l-34 11Z", RED)
        c.box(-70, -120, 96, 70, WHITE, 8)
        c.box(-78, -128, 112, 14, RED, 6)
        for left in (-60, -16):
            pane(c, oblong(left, -104, 34, 30), 1)
        for left, colour in ((52, OAK), (84, "#e0b080")):
            c.box(left, -72, 30, 26, colour)
        c.path("M-150-56Q0-40 160-70Q146 10 100 18H-110Q-142 10-150-56Z", shaded("#3c78b0"))
        c.line("M-149-50Q0-34 158-64", WHITE, 7)
        c.line("M-136 2H120", RED, 6)


def parcels(c, x, y):
    """A heap that is ready to be sent, in brown paper and red string."""
    c.shadow(x, y, 110)
    for row, count in enumerate((3, 2, 1)):
        for step in range(count):
            width = c.between(58, 70)
            left, top = x + (step - count / 2) * 68, y - 46 - row * 46
            c.box(left, top, width, 46, c.pick("#d8a468", "#e2b078", "#c89458"))
            c.line(f"M{left + width / 2} {top}v46M{left} {top + 22}h{width}", RED, 3)


def creel(c, x, y):
    """For lobsters."""
    with c.at(x, y):
        c.shadow(0, 0, 90)
        c.path("M-70 0V-40Q-66-84 0-84T70-40V0Z", "#4c7c80", 0.45)
        c.line("".join(f"M{left} 0V-80" for left in range(-56, 60, 14)) + "M-68-24H68M-64-50H64", "#e8d4a8", 1.6)
        c.line("M-70 0V-40Q-66-84 0-84T70-40V0Z", WALNUT, 7)


def fishing_boat(c):
    """On board of a small one, with nothing around but water, and a light that says where home is."""
    with c.background():
        sky(c)
        water(c)
        if c.light.raining:
            breakers(c)
        with c.distant(0.15):
            c.path("M60 524Q120 488 176 486T300 524Z", darker("#58887c", 0.3))
            with c.at(176, 488, 0.62, mirrored=True):
                lighthouse(c, 0, 0, 1)
        c.glow(176, 392, 130, LAMPLIGHT, c.light.lamps)
        reflection(c, 176, 530, 130, 20, opacity=0.2 + 0.6 * c.light.lamps)
    planks(c, 830, "#b88458", 90)
    # The side of the boat, which rises to the bow.
    c.path(f"M{LEFT} 740Q{MIDDLE} 700 {RIGHT} 640V850H{LEFT}Z", shaded("#3c78b0"))
    c.line("".join(f"M{x} {742 - (x - LEFT) * 0.07}V848" for x in range(LEFT + 40, RIGHT, 120)), darker("#3c78b0"), 12)
    c.shadow_below(LEFT, 848, RIGHT - LEFT, 40)
    c.line(f"M{LEFT} 738Q{MIDDLE} 698 {RIGHT} 638", WHITE, 20)
    c.line(f"M{LEFT} 749Q{MIDDLE} 709 {RIGHT} 649", RED, 6)
    c.line("M700 860V-40", darker(OAK, 0.15), 15)
    c.line("M700 60L420-60M700 300L880 640", CREAM, 3)
    c.line("M700 420H650", IRON, 6)
    lantern(c, 648, 422, 0.9)
    net(c, 610, 880)
    c.shadow(110, 890, 110)
    c.box(30, 800, 170, 90, OAK, 3)
    c.line("M34 828H196M34 858H196", darker(OAK), 3)
    for left, top in ((60, 792), (96, 784), (132, 792), (168, 788), (80, 774), (118, 768), (150, 774)):
        with c.at(left, top, c.between(0.8, 1), c.between(-30, 30)):
            c.path("M-30 0Q0-16 24-2L38-12V10L24 2Q0 14-30 0Z", shaded("#a8c4dc"))
            c.circle(-20, -2, 2.4, INK)
    lifebuoy(c, 330, 770, 40)


def net(c, x, y):
    """In a heap, with its floats."""
    c.shadow(x, y, 150)
    shape = f"M{x - 130} {y}Q{x - 120} {y - 90} {x - 40} {y - 104}T{x + 90} {y - 84}Q{x + 150} {y - 40} {x + 140} {y}Z"
    c.path(shape, shaded("#2c7c78"))
    with c.clipped(shape):
        c.line("".join(f"M{left} {y}q40-60 20-120M{left} {y}q-40-50-10-120" for left in range(x - 150, x + 160, 18)),
               "#98d8c8", 1.6, 0.8)
    for left, top in ((-96, -60), (-40, -98), (20, -92), (76, -78), (112, -30), (-10, -40)):
        c.ball(x + left, y + top, 13, ORANGE)

"""The streets and squares of Port Alba."""

from ..canvas import (BOTTOM, HORIZON, LEFT, MIDDLE, RIGHT, Across, arch, disc, ground_x, oblong, outline, rounded,
                      size_at, sliver)
from ..palette import (BLOSSOMS, BLUE, BRASS, BRICK, CLAY, CREAM, GREEN, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK,
                       PURPLE, RED, STEEL, STONE, TEAL, WALNUT, WHITE, YELLOW, darker, lighter, shaded)
from ..scenery.animals import duck
from ..scenery.buildings import awning, crate, house, pane, passer_by, skyline, stall, terrace
from ..scenery.foregrounds import bokeh, bough, flowers, leaves
from ..scenery.furniture import bench, packing_case, suitcase
from ..scenery.lamps import bulb, bunting, lantern, paper_lantern, sag, street_lamp, string_lights
from ..scenery.landmarks import SANDSTONE, clock_tower, dumpling_stall
from ..scenery.land import footpath, grass, masonry, paving, planks, puddles, tile, water, wet_gleam, wild_flowers
from ..scenery.plants import AUTUMN, CHERRY, LEAF, bush, house_plant, pot, reeds, tree, tree_line, vine
from ..scenery.sky import birds, sky
from ..scenery.things import books, clock, jar, row, seedling, teapot
from ..scenery.vehicles import school_car


def street(c):
    with c.background():
        sky(c)
        with c.distant(0.3), c.at(500, 590, 0.9):
            clock_tower(c)
        with c.distant(0.5):
            terrace(c, 200, 600, 560, 0.42)
    paving(c, 556, "#c8b0a8", 70)
    for y, distance in ((580, 0.35), (620, 0.2), (690, 0.06)):
        scale = 0.25 + size_at(y) * 3.6
        for side in (-1, 1):
            x = MIDDLE + side * (50 + scale * 185)
            with c.distant(distance):
                house(c, x + side * 196 * scale, y, scale, 4)
                c.shadow(x, y, 150 * scale, 14)
                house(c, x, y, scale, 4 if scale > 1.2 else c.pick(3, 4))
                with c.at(x, y, scale):
                    shop_front(c)
    for x in (30, 720):
        wet_gleam(c, x, 700, 70)
        c.glow(x, 730, 260, LAMPLIGHT, 0.4 * c.light.lamps, 70)
    bunting(c, (190, 150), (578, 120), 50, 13, 28)
    string_lights(c, (190, 290), (578, 300), 40, 12, 3.5)
    passer_by(c, 330, 600, 90)
    street_lamp(c, 640, 850, 1.0)
    bush(c, 90, 770, 150, BLOSSOMS)
    pot(c, 90, 840, 1.3)
    flowers(c)


def queue(c):
    """The same street, with a line of people in it. They stand with their backs to us, and are in no hurry."""
    street(c)
    line = [(ground_x(330 - 60 * c.between(0, 1), y), y) for y in (576, 586, 598, 612, 630, 654, 686, 728, 784, 860)]
    for x, y in line:
        passer_by(c, x, y, 440 * size_at(y))
    for x, y in [(ground_x(-330 - 50 * c.between(0, 1), y), y) for y in (590, 606, 628, 660, 706, 772)]:
        passer_by(c, x, y, 440 * size_at(y))


def shop_front(c):
    colour = c.pick(RED, TEAL, NAVY, ORANGE)
    c.box(-94, -92, 188, 92, darker(colour, 0.3), 0)
    pane(c, oblong(-84, -76, 108, 56) + oblong(42, -76, 38, 74), 2)
    with c.at(-84, -20, 0.4), c.lamplit():
        row(c, 4, 270, 0, (jar, teapot, seedling, books))
    c.glow(0, 0, 130, LAMPLIGHT, 0.5 * c.light.lamps, 30)
    with c.at(0, -82, 0.5):
        awning(c, -200, 200, 0, colour, 56)


def bus_stop(c):
    """A shopping street at the kerb, where a car has stopped that shouldn't."""
    with c.background():
        sky(c)
        with c.distant(0.3), c.at(620, 600, 0.8):
            clock_tower(c)
        with c.distant(0.12):
            terrace(c, LEFT, RIGHT, 620, 0.9, (3, 3, 4))
        for x, colour in ((-80, RED), (180, TEAL), (440, ORANGE), (700, NAVY), (960, RED)):
            c.box(x - 110, 520, 220, 100, darker(colour, 0.3), 0)
            pane(c, oblong(x - 100, 536, 130, 70) + oblong(x + 44, 536, 46, 84), 2)
            with c.at(x, 536, 0.55):
                awning(c, -210, 210, 0, colour, 50)
    paving(c, 618, "#c8b0a8", 80)
    c.band(668, BOTTOM, ("#8c8098", "#5c5070"))
    c.path("".join(tile(left, left + 200, 900, 914) for left in range(-1400, 1400, 340)), WHITE, 0.8)
    for x, y in ((60, 650), (720, 656), (660, 648)):
        passer_by(c, x, y, 190)
    c.line("M96 690V250", IRON, 10)
    c.box(52, 250, 88, 88, BLUE, 14)
    c.rect(70, 268, 52, 42, WHITE, 8)
    c.path(disc(82, 316, 6) + disc(110, 316, 6), WHITE)
    c.path(oblong(76, 274, 40, 18), BLUE)
    c.box(60, 350, 72, 96, CREAM, 6)
    c.line("M72 368h48M72 384h36M72 400h48M72 416h30", INK, 4)
    school_car(c, 380, 850)
    puddles(c, 860)
    bokeh(c, (LAMPLIGHT,), 2)


def square(c, small_dial=False):
    with c.background():
        sky(c)
        birds(c, 150, 170)
        with c.distant(0.25):
            terrace(c, LEFT, RIGHT, 606, 0.72)
    paving(c, 600, "#c4acb0", 90)
    with c.distant(0.08):
        town_hall(c, 620, 630, small_dial)
    tree(c, -110, 700, 1.0)
    for x, y in ((270, 630), (520, 650), (740, 660)):
        passer_by(c, x, y, 380 * size_at(y))
    street_lamp(c, 30, 700, 0.62)
    fountain(c, 130, 800)
    for x, y in ((600, 880), (670, 910), (720, 860)):
        with c.at(x, y, mirrored=c.chance(0.5)):
            c.shadow(0, 0, 30)
            c.line("M-2 0v-10M5 0v-10", RED, 2)
            c.path("M-34-20L-8-30Q6-32 8-44q10-10 16 2l7 3l-8 2Q26-8 0-8Z", shaded("#8c90b8"))
    bough(c)


def two_dials(c):
    """The same square, once Nilu has given the late clock a small dial with the right time."""
    square(c, small_dial=True)


def rink(c):
    """The winter rink, with the town under snow behind it, and the machine that smooths the ice."""
    c.snowy = True
    with c.background():
        sky(c, 3)
        with c.distant(0.25), c.at(150, 600, 0.86):
            clock_tower(c)
        with c.distant(0.16):
            terrace(c, LEFT, RIGHT, 600, 0.72)
        tree(c, -150, 610, 0.7)
        tree(c, 880, 610, 0.7)
    c.band(596, 640, (WHITE, "#c4d0f0"))
    with c.distant(0.05):
        stall(c, 470, 640, 0.5, RED, mugs)
    c.band(640, BOTTOM, ("#e8f6fc", "#b4dcf0", "#90c4e4"))
    gleams = [sliver(x, y, 260 * size_at(y) + 60, -4, 8 * size_at(y))
              for x, y in c.scatter(24, LEFT, 700, RIGHT, BOTTOM)]
    c.path("".join(gleams), WHITE, 0.4)
    for x, width in ((150, 60), (420, 110), (640, 80)):  # What the ice gives back of the houses and the sky.
        c.path(oblong(x, 690, width, 300), WHITE, 0.14)
    c.glow(620, 760, 330, c.light.sun, 0.4, 90)
    c.box(LEFT, 626, RIGHT - LEFT, 62, WHITE, 0)
    c.line("".join(f"M{x} 632V684" for x in range(LEFT, RIGHT, 92)), "#b8c4e4", 3)
    c.band(678, 688, BLUE)
    c.band(620, 632, RED)
    resurfacer(c, 722, 800)
    string_lights(c, (LEFT, 250), (384, 200), 60, 18, 5, (LAMPLIGHT, PINK))
    string_lights(c, (384, 200), (RIGHT, 250), 60, 18, 5, (LAMPLIGHT, PINK))
    bokeh(c, (LAMPLIGHT, WHITE), 3)


def mugs(c, x, y):
    """Hot chocolate."""
    for left in (-20, 16):
        c.rect(x + left - 13, y - 34, 26, 34, rounded(RED), 5)
        c.ring(x + left + 15, y - 18, 8, RED, 4)
        c.line(f"M{x + left} {y - 42}c-10-14 10-22 0-38", WHITE, 6, 0.5)


def resurfacer(c, x, y):
    """Mr Turtle. He goes about his work with a smile."""
    shell, skin = "#2f8f5c", "#8ccc74"
    c.shadow(x, y, 190)
    with c.at(x, y):
        for left in (-84, 66):
            c.circle(left, -26, 32, INK)
            c.circle(left, -26, 17, shaded(STEEL))
        c.box(-140, -96, 262, 62, skin, 22)
        dome = "M-136-90Q-132-226 0-228Q116-226 122-90Z"
        c.path(dome, (lighter(shell, 0.3), shell, darker(shell, 0.25)))
        plates = "M-60-90L-44-146L-84-190M-44-146H36L78-192M36-146L54-90M-4-228V-216L-44-146M-4-216L36-146"
        c.line(plates, lighter(shell), 6, 0.8)
        c.box(-146, -100, 276, 18, lighter(shell, 0.35), 9)
        c.path("M-132-96Q-176-100-184-142Q-180-190-140-186Q-112-180-116-130L-108-96Z", (lighter(skin), skin))
        c.circle(-156, -152, 11, WHITE)
        c.circle(-159, -151, 6, INK)
        c.line("M-178-124Q-160-108-140-120", INK, 4)
        c.glow(-190, -110, 70, LAMPLIGHT, 0.7 * c.light.lamps)
        c.box(-36, -262, 62, 38, WALNUT, 8)
        c.line("M-44-228L-62-262M-76-256l28-12", IRON, 5)


def town_hall(c, x, y, small_dial=False):
    with c.at(x, y):
        masonry(c, -200, -230, 400, 230, SANDSTONE, (34, 15))
        c.path("M-212-230l26-54H186l26 54Z", shaded("#b85850"))
        for left in (-176, -118, 82, 140):
            for top in (-204, -104):
                c.line(arch(left, top, 36, 72), CREAM, 7)
                pane(c, arch(left, top, 36, 72), 0.9)
                c.line(f"M{left + 18} {top}v72m-18-46h36", CREAM, 2)
        clock_tower(c, small_dial)
        c.line(arch(-32, -100, 64, 100), CREAM, 10)
        c.path(arch(-32, -100, 64, 100), shaded(WALNUT))


def fountain(c, x, y):
    spray = "#e0f6ff"
    c.shadow(x, y, 240)
    with c.at(x, y):
        c.ellipse(0, -70, 180, 24, lighter(STONE))
        c.ellipse(0, -70, 162, 17, ("#58b0d0", "#a0e0f0"))
        c.path("M-30-68Q-8-100-18-130T-8-200V-310H8V-200Q28-160 18-130T30-68Z", rounded(STONE))
        for top, half in ((-210, 96), (-310, 50)):
            c.path(f"M{-half} {top}q{half * 0.2} 36 {half} 36t{half} -36Z", rounded(STONE))
            c.box(-half - 4, top - 6, half * 2 + 8, 10, lighter(STONE), 5)
            jets = [f"M{half * share} {top}q{30 * share} 10 {34 * share} {half * 0.7 + 66}"
                    for share in (-1, -0.7, -0.3, 0.35, 0.7, 1)]
            c.line("".join(jets), spray, 3.5, 0.6)
        c.line("".join(f"M0-316q{reach / 2}-120 {reach} 0" for reach in (-40, -18, 18, 40)), spray, 3.5, 0.8)
        c.path("M-180-70Q0-26 180-70V-12Q0 34-180-12Z", rounded(STONE))
        c.line("M-180-68Q0-26 180-68", lighter(STONE, 0.5), 9)
        c.line("M-120-46v44M-44-36v42M44-36v42M120-46v44", darker(STONE), 2)
        c.glow(0, -120, 170, "#b0e8ff", 0.4 * c.light.lamps)


def market(c):
    colours = c.random.sample((RED, TEAL, ORANGE, PURPLE, GREEN, BLUE), 6)
    with c.background():
        sky(c, 2)
        with c.distant(0.35), c.at(548, 590, 0.9):
            clock_tower(c)
        with c.distant(0.4):
            terrace(c, LEFT, RIGHT, 590, 0.85, (2, 2, 3))
    with c.lamplit():
        paving(c, 585, "#a88088" if c.light.moon else "#c0a098", 80)
    c.glow(MIDDLE, 560, 420, "#ff9868", 0.6 * c.light.lamps, 240)
    with c.distant(0.18):
        stall(c, 290, 620, 0.45, colours[0])
        stall(c, 490, 620, 0.45, colours[1])
        for x, y in ((340, 626), (440, 634), (262, 648), (516, 660)):
            passer_by(c, x, y, 560 * size_at(y))
    string_lights(c, (100, 330), (680, 320), 50, 16, 4, (LAMPLIGHT, PINK))
    for x, colour in zip((-250, 1010, 690), colours[2:]):
        stall(c, x, 790, 1.0, colour, c.pick(None, steamers))
    dumpling_stall(c, 80, 790, colours[5], steamers)
    for start, end, count, scale in (((LEFT, 150), (RIGHT, 190), 15, 0.42), ((LEFT, 40), (RIGHT, -30), 9, 0.78)):
        wire, hooks = sag(start, end, 50, count)
        c.line(wire, INK, 2.5)
        for step, (x, y) in enumerate(hooks):
            paper_lantern(c, x, y, scale, ("#ff5850", "#ffb838", "#ff78a0")[step % 3])
    with c.lamplit():
        crate(c, 60, 880, 130, "#ff9830")
        crate(c, 720, 870, 120, "#a0cc48")
    bokeh(c)


def steamers(c, x, y):
    levels = c.pick(1, 2, 3)
    for left in (-18, 18, 0):
        c.ball(x + left, y - levels * 20 - 5, 13, WHITE)
    for level in range(1, levels + 1):
        c.box(x - 38, y - level * 20, 76, 20, "#e0b068", 5)
    c.line(f"M{x} {y - levels * 20 - 30}c-16-20 14-30 0-56", WHITE, 9, 0.35)


def rooftop(c):
    with c.background():
        sky(c)
        birds(c, 170, 260)
        with c.distant(0.62):
            skyline(c, 620, 300)
        with c.distant(0.35):
            skyline(c, 700, 270)
        with c.distant(0.2), c.at(560, 790, 0.86):
            clock_tower(c)
        with c.distant(0.15):
            terrace(c, LEFT, RIGHT, 800, 0.6, (3, 4))
    planks(c, 780, "#b88c70")
    masonry(c, LEFT, 680, RIGHT - LEFT, 104, BRICK)
    c.box(LEFT, 664, RIGHT - LEFT, 22, STONE)
    c.shadow_below(LEFT, 784, RIGHT - LEFT, 50)
    for x, height in ((50, 80), (110, 60)):
        c.rect(x - 17, 420 - height, 34, height, rounded(CLAY))
        c.box(x - 21, 414 - height, 42, 11, CLAY)
    masonry(c, 10, 430, 140, 380, darker(BRICK, 0.1))
    c.box(0, 412, 160, 24, STONE)
    for x in (20, 44, 130):
        vine(c, x, 436, c.between(100, 240))
    c.line("M200 664V330M164 356h72M172 382h56M180 408h40", IRON, 3)
    c.line("M740 800V120", WALNUT, 9)
    string_lights(c, (LEFT, 60), (740, 130), 90, 16, 6.5)
    string_lights(c, (LEFT, 250), (740, 140), 70, 16, 5)
    string_lights(c, (740, 130), (RIGHT, 180), 40, 5)
    bush(c, 690, 740, 190, BLOSSOMS)
    packing_case(c, 690, 840, 1.1)
    house_plant(c, 170, 840, 1.1)
    lantern(c, 590, 870, 0.8)
    c.glow(MIDDLE, 880, 480, LAMPLIGHT, 0.3 * c.light.lamps, 110)
    leaves(c)


def park(c):
    crown = c.pick(LEAF, LEAF, CHERRY, AUTUMN)
    with c.background():
        sky(c)
        with c.distant(0.72):
            skyline(c, 520, 220)
        with c.distant(0.5), c.at(640, 530, 0.52):
            clock_tower(c)
        with c.distant(0.38):
            tree_line(c, 548, 95)
    grass(c, 540)
    pond = "M380 580Q600 550 1090 570V740Q700 760 560 700T380 580Z"
    c.line(pond, STONE, 10)
    with c.clipped(pond):
        water(c, 555, 760)
    for x, y in ((610, 650), (680, 625)):
        duck(c, x, y)
    wild_flowers(c, 70, 770, (WHITE, YELLOW))
    footpath(c, 545, 300)
    with c.distant(0.2):
        tree(c, 210, 580, 0.5)
        tree(c, 770, 570, 0.7, crown)
    reeds(c, 730, 750, 130)
    tree(c, 20, 740, 1.35, crown)
    bench(c, 110, 790, 0.8, OAK)
    street_lamp(c, 560, 740, 0.72)
    bush(c, 760, 900, 240, (PINK, WHITE))
    bough(c, crown)
    flowers(c)


def station(c):
    iron = c.pick("#2f6c68", "#44548c")
    with c.background():
        sky(c)
        with c.distant(0.4):
            terrace(c, LEFT, RIGHT, 570, 0.6)
    paving(c, 565, "#d0b8a8", 130)
    c.path(tile(260, 9000, 565, BOTTOM), ("#70607c", "#443858"))
    c.path(tile(215, 240, 565, BOTTOM), YELLOW)
    train(c, c.pick("#c83c48", "#2c7c70", "#3c60a8"))
    for y in (600, 660, 790):
        size = size_at(y)
        x, top = ground_x(-560, y), HORIZON - 760 * size
        with c.distant(0.4 - size * 0.6):
            c.rect(x - 20 * size, top, 40 * size, y - top, rounded(iron))
            c.box(x - 34 * size, y - 110 * size, 68 * size, 110 * size, iron)
            with c.at(x, top, size):
                c.line("M-700 0H1300M0 230Q10 20 260 0M0 230Q-10 20-260 0", iron, 20)
                c.line(disc(64, 62, 40) + disc(-64, 62, 40) + "M-700-80H1300M-700 0" + "l50-80l50 80" * 20, iron, 9)
                c.line("M800 0V150", iron, 5)
                bulb(c, 800, 150, 26)
    c.line("M170 56V170", iron, 8)
    c.glow(170, 230, 150, LAMPLIGHT, 0.6 * c.light.lamps)
    clock(c, 170, 230, 58, iron, c.light.hour)
    passer_by(c, 290, 620, 160)
    wet_gleam(c, 170, 720, 40)
    bench(c, -110, 810, 1.0, OAK)
    suitcase(c, 130, 880, 180, "#b0503c")
    suitcase(c, 126, 807, 140, "#d8a050")
    bokeh(c, (LAMPLIGHT,), 3)


def train(c, colour):
    """Stands along the platform, on the right."""
    def side(far, near, low, high):
        return [(MIDDLE + 330 * size, HORIZON + (455 - height) * size)
                for size, height in ((far, low), (far, high), (near, high), (near, low))]

    c.polygon(side(0.14, 2.1, -10, 860), darker(STEEL, 0.3))
    for far, near in ((0.14, 0.22), (0.23, 0.42), (0.44, 2.1)):
        c.polygon(side(far, near, 30, 800), Across((darker(colour), colour, lighter(colour, 0.12))))
        c.polygon(side(far, near, 410, 750), CREAM)
        c.polygon(side(far, near, 350, 366), BRASS)
        size = far * 1.05
        while size * 1.16 < near:
            c.line(outline(side(size, size * 1.16, 450, 710)), WALNUT, 9 * size)
            pane(c, outline(side(size, size * 1.16, 450, 710)), 2)
            c.polygon(side(size, size * 1.16, 660, 710), colour, 0.6)
            c.line(outline(side(size, size * 1.16, 90, 310)), darker(colour), 4 * size)
            size *= 1.24

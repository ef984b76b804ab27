"""Far from the town."""

from ..canvas import (BOTTOM, LEFT, MIDDLE, RIGHT, WIDTH, arch, disc, ground_x, oblong, rounded, size_at, sliver,
                      spokes, spread)
from ..palette import (CREAM, IRON, LAMPLIGHT, NAVY, PINK, RED, STEEL, STONE, TEAL, WALNUT, WHITE, YELLOW, darker,
                       faded, lighter, shaded)
from ..scenery.animals import sheep
from ..scenery.buildings import pane, tent
from ..scenery.foregrounds import ferns, flowers, grasses
from ..scenery.furniture import packing_case
from ..scenery.lamps import bulb
from ..scenery.land import SNOW, fence, footpath, grass, hill, mountain, pebbles, rock, tile, wild_flowers
from ..scenery.plants import BARK, LEAF, blossom, bush, frond, pine, reeds, tree
from ..scenery.sky import birds, mist, motes, sky, snowfall, stars, sunbeams

RED_ROCK = "#d8704c"


def forest(c):
    with c.background():
        sky(c, 0)
        with c.distant(0.75):
            c.band(430, 600, "#2c8468")
        for y, height, distance in ((560, 330, 0.72), (590, 470, 0.42)):
            with c.distant(distance):
                for x in range(LEFT, RIGHT, 70):
                    pine(c, x + c.between(-20, 20), y, height * c.between(0.7, 1.1), "#2c8468")
            mist(c, y - 20, 130, 0.4)
    grass(c, 580, "#58984c")
    mist(c, 585, 40, 0.4)
    footpath(c, 584, 470, "#d0a878")
    for x, y in ((250, 620), (560, 630), (170, 670), (-150, 700), (650, 700), (900, 740), (50, 800), (760, 840)):
        with c.distant(max(0, 0.34 - size_at(y) * 0.8)):
            tall_pine(c, x + c.between(-14, 14), y, size_at(y))
    rock(c, 170, 800, 0.55, "#88988c")
    for x, y, scale in ((110, 890, 1), (150, 904, 0.65), (650, 880, 0.8)):
        with c.at(x, y, scale):
            c.path("M-8 0L-5-34H5L9 0Z", rounded(CREAM))
            c.path("M-30-30C-24-66 24-66 30-30Z", shaded("#e84040"))
            c.path(disc(-12, -41, 4) + disc(4, -49, 3.5) + disc(16, -38, 3), WHITE)
    sunbeams(c)
    motes(c, 30, 0, 300, WIDTH, 860, "#f0ff98")
    ferns(c)


def tall_pine(c, x, y, size):
    """So near that only its trunk and lowest boughs are seen."""
    half = 62 * size
    c.shadow(x, y, half * 4)
    c.path(f"M{x - half * 1.6} {y}q{half * 0.6} -10 {half * 0.6} -70L{x - half * 0.7} -20h{half * 1.4}"
           f"L{x + half} {y - 70}q0 60 {half * 0.6} 70Z", rounded("#74483c"))
    furrows = [sliver(left, top, 0, 130 * size, 4 * size)
               for left, top in c.scatter(24, x - half * 0.6, 0, x + half * 0.6, y - 90)]
    c.path("".join(furrows), darker(BARK, 0.4), 0.5)
    for top in range(0, int(330 - size * 330), 64):
        for side in (-1, 1):
            frond(c, x, top + c.between(-20, 20), 90 + 200 * size, side * c.between(82, 104), "#24705c", 0.25)
    for turn in (-62, -30, 0, 34, 60):
        frond(c, x + half, y + 12, 60 + 130 * size, turn, LEAF)


def mountain_meadow(c):
    with c.background():
        sky(c, 3)
        with c.distant(0.5):
            for x, top in ((-120, 270), (380, 290), (800, 330)):
                mountain(c, x, top, 320, foot=580)
        with c.distant(0.2):
            mountain(c, 130, c.between(130, 190), 380, foot=600)
            mountain(c, 690, c.between(290, 330), 330, foot=600)
        mist(c, 570, 80)
        birds(c, 560, 190, 3)
    with c.distant(0.3):
        for x, y in hill(c, 540, 610, "#58a068", foot=700):
            if c.chance(0.7):
                pine(c, x, y + c.between(8, 30), c.between(40, 76))
    hill(c, 680, 620, "#80c060", 14, 740)
    grass(c, 690, "#80c060")
    cabin(c, 640, 690, 0.55)
    wild_flowers(c, 220, 720, (WHITE, YELLOW, "#7890f8", PINK))
    footpath(c, 692, 560)
    for x, y, height in ((-140, 780, 460), (90, 730, 260), (10, 780, 400), (830, 760, 380)):
        pine(c, x, y, height)
    rock(c, 690, 860, 0.8)
    flowers(c, (WHITE, "#8898ff", YELLOW))


def observing_hill(c):
    """The same meadow, with a telescope that points at the sun."""
    mountain_meadow(c)
    c.shadow(630, 880, 130)
    with c.at(630, 880):
        c.line("M0-250L-84 0M0-250L84 0M0-250V-14M-46-110H46", darker(WALNUT), 11)
        c.box(-26, -276, 52, 40, STEEL, 8)
        with c.at(0, -282, turn=-24):
            c.rect(-30, -170, 60, 250, rounded(WHITE), 8)
            c.rect(-37, -206, 74, 52, rounded("#e4e8f4"), 6)
            c.rect(-33, -70, 66, 13, rounded(RED))
            c.rect(-17, 76, 34, 34, rounded(IRON), 5)
            c.rect(34, -60, 13, 92, rounded(IRON), 5)
        c.path("M-6-214q60-16 66 18q10 46-4 90q-26 12-50-2q-20-50-12-106Z", (lighter(IRON, 0.1), IRON))


def cabin(c, x, y, scale):
    logs = "#a86040"
    c.shadow(x, y, 220 * scale)
    with c.at(x, y, scale):
        c.box(56, -280, 34, 100, darker(STONE))
        c.line("M74-296c-24-36 30-50 10-90s30-50 30-80", WHITE, 20, 0.3)
        with c.clipped("M-130 0V-150L0-256L130-150V0Z"):
            for top in range(-260, 0, 20):
                c.box(-130, top, 260, 21, logs, 8)
        c.line("M-156-134L0-260L156-134", darker(WALNUT), 18)
        if c.snowy:
            c.line("M-158-148L0-276L158-148", WHITE, 26)
        c.box(20, -112, 62, 112, TEAL)
        for left, top, size in ((-92, -112, 60), (-18, -200, 36)):
            c.glow(left + size / 2, top + size / 2, size * 2.2, LAMPLIGHT, 0.7 * c.light.lamps)
            pane(c, oblong(left, top, size, size), 4)
            c.line(oblong(left, top, size, size) + spokes(left + size / 2, top + size / 2, 0, size / 2, 4), CREAM, 5)


def snowfield(c):
    c.snowy = True
    with c.background():
        sky(c, 3)
        with c.distant(0.35):
            for x, top in ((-130, 330), (760, 400), (170, 320), (480, 390)):
                mountain(c, x, top, 300, "#98a8d8", 570, 0.7)
    with c.distant(0.25):
        for x, y in hill(c, 545, 565, WHITE, 10, 640)[::2]:
            pine(c, x + c.between(-9, 9), y + 14, c.between(36, 80))
    grass(c, 600)
    c.glow(MIDDLE, 760, 700, c.light.sun, 0.4, 170)
    ice = f"M{LEFT} 650Q0 610 260 650T200 740T{LEFT} 770Z"
    c.path(ice, ("#88c8ec", "#c8f0fc"))
    c.line("M20 670l60 20l-20 24m20-24l90-8l40 18M-120 700l90 14", WHITE, 2, 0.8)
    c.line(ice, WHITE, 9)
    pine(c, 790, 700, 460)
    c.glow(620, 740, 220, LAMPLIGHT, 0.6 * c.light.lamps, 50)
    cabin(c, 640, 710, 0.92)
    pine(c, 10, 830, 520)
    for x, y in ((620, 724), (780, 730), (30, 840), (720, 940)):
        c.path(f"M{x - 170} {y}q80-10 130-40t210 40q-170 22-340 0Z", SNOW)
    for step, y in enumerate(spread(750, 930, 8)):
        c.ellipse(640 - step * 20 + step % 2 * 26, y, 16 * size_at(y), 6 * size_at(y), "#98a8dc", 0.7)
    snowfall(c, 240)
    with c.foreground():
        snowfall(c, 26, 2.6)


def farm(c):
    with c.background():
        sky(c)
        birds(c, 200, 220)
        with c.distant(0.5):
            hill(c, 420, 480, "#68a878")
        with c.distant(0.25):
            for x, y in hill(c, 510, 470, "#e8c860", 16, 620)[::7]:
                bush(c, x, y + 8, c.between(30, 60))
            c.line("".join(f"M{x} 530q-30 20-110 60" for x in range(LEFT, RIGHT, 30)), "#c09840", 4, 0.6)
    hill(c, 570, 590, "#88c05c", 8, 640)
    grass(c, 610, "#88c05c")
    tree(c, 740, 650, 0.85)
    barn(c, 110, 670)
    for x, y in ((540, 640), (690, 690), (600, 730), (900, 700)):
        sheep(c, x, y, size_at(y) * 1.9)
    wild_flowers(c, 80, 760, (WHITE, YELLOW, RED))
    footpath(c, 668, 170, "#d8b480")
    fence(c, 500, RIGHT, 850, 150, "#d8b890")
    for x, y in ((-30, 850), (120, 860), (40, 770)):
        c.box(x - 76, y - 88, 152, 88, "#ecc458", 14)
        c.path("".join(sliver(left, top, 34, c.between(-5, 5), 2)
                       for left, top in c.scatter(26, x - 78, y - 82, x + 46, y - 8)), "#b88830")
        c.line(f"M{x - 36} {y - 86}v84M{x + 36} {y - 86}v84", WALNUT, 2.5)
    grasses(c, "#b0a848")


def barn(c, x, y):
    shape = "M-150 0V-190L-100-290L0-340L100-290L150-190V0Z"
    c.shadow(x, y, 240)
    with c.at(x, y):
        c.rect(-260, -300, 100, 300, rounded(STEEL))
        c.path(arch(-264, -360, 108, 62), rounded(NAVY))
        c.path(shape, shaded("#d04848"))
        with c.clipped(shape):
            c.line("".join(f"M{left} 0V-340" for left in range(-150, 150, 19)), darker("#d04848"), 2, 0.6)
        c.line("M-162-178L-104-294L0-346L104-294L162-178", WHITE, 13)
        c.line(oblong(-80, -146, 160, 144) + "M0-146V-2L-80-146M0-2L80-146M-80-2L0-146L80-2", WHITE, 7)
        pane(c, oblong(-28, -272, 56, 60), 2)
        c.line(oblong(-28, -272, 56, 60) + "M0-272v60M-28-242h56", WHITE, 5)
        bulb(c, 0, -172, 7)


def desert(c):
    sands(c)
    c.path(f"M470 578Q400 640 290 740T20 {BOTTOM}H760Q620 860 540 740T486 578Z", ("#b08c90", "#6c5470"))
    c.path("M440 660l-7 22h5l6-22ZM422 720l-8 44h9l6-44ZM406 820l-8 80h14l5-80Z", YELLOW)
    cactus(c, 670, 790, 1.1)
    cactus(c, 220, 660, 0.4)
    cactus(c, -130, 820, 0.9)
    rock(c, 60, 850, 0.8, RED_ROCK)
    rock(c, 730, 830, 0.45, RED_ROCK)
    grasses(c, "#a88850")


def dig(c):
    """Where somebody looks for bones: a trench under strings, a sieve, and a tent."""
    sands(c)
    cactus(c, 300, 650, 0.36)
    tent(c, 640, 730, 0.86)
    earth = "#b4683c"
    for left, right, top, bottom, tone in ((-760, -60, 700, 850, lighter(earth, 0.25)), (-730, -90, 708, 846, earth),
                                           (-700, -120, 722, 842, darker(earth, 0.35))):
        c.path(tile(left, right, top, bottom), shaded(tone))
    strings = "".join(f"M{ground_x(left, 694)} 694L{ground_x(left, 856)} 856" for left in range(-780, -30, 148))
    strings += "".join(f"M{ground_x(-780, y)} {y}L{ground_x(-40, y)} {y}" for y in (694, 736, 788, 856))
    c.line(strings, CREAM, 2.4)
    for y in (694, 736, 788, 856):
        for left in (-780, -40):
            x = ground_x(left, y)
            c.line(f"M{x} {y + 8}V{y - 34 * size_at(y) - 8}", WALNUT, 7 * size_at(y) + 2)
    with c.at(560, 850, turn=14):
        c.line("M0-30V-210M-22-212H22", WALNUT, 9)
        c.path("M-26-44H26V-6Q22 26 0 36Q-22 26-26-6Z", shaded(STEEL))
    packing_case(c, 700, 860, 0.9)
    with c.at(700, 760):
        c.path("M-52 0L-40-40H40L52 0Z", shaded("#f8e8c8"))
        c.line("M-30-12H34M-24-24H20", "#c8a888", 3)
    for x, y in ((470, 720), (500, 730)):
        c.path(f"M{x - 70} {y}q50-44 80-44t84 44Z", (lighter("#f4b878"), darker("#f4b878", 0.1)))
    rock(c, 730, 900, 0.4, RED_ROCK)
    grasses(c, "#a88850")


def sands(c):
    sand = "#f4b878"
    with c.background():
        sky(c, 0 if c.light.moon else 2)
        if c.light.moon:
            milky_way(c)
        with c.distant(0.5):
            butte(c, 470, 545, 0.4)
            butte(c, 760, 545, 0.6)
            hill(c, 520, 530, sand, 10)
        with c.distant(0.15):
            butte(c, 100, 570, 1.2)
    hill(c, 590, 550, sand, 16, 660)
    c.band(600, BOTTOM, (sand, darker("#e89058", 0.12)))
    for x, y in ((-200, 640), (520, 630), (-140, 760), (640, 730)):
        c.path(f"M{x} {y}q140-20 220-64q90 44 260 64Z", (lighter(sand), sand))
        c.path(f"M{x} {y}q140-20 220-64q-20 34 40 64Z", (darker(RED_ROCK, 0.1), faded(RED_ROCK, 0.1)), 0.6)
    pebbles(c, 120, 660, RED_ROCK)
    for x, y in c.scatter(16, LEFT, 640, RIGHT, 900):
        reeds(c, x, y, 90 * size_at(y), 12, "#a89858", heads=False)


def butte(c, x, y, scale):
    shape = "M-240 0L-130-100L-116-250L-96-272H-10L0-246L40-250L54-150L72-152L78-230H100L112-104L230 0Z"
    with c.at(x, y, scale):
        c.path(shape, (c.sunlit(RED_ROCK, 0.15), RED_ROCK))
        with c.clipped(shape):
            c.path("M-240 0L-116-280H-70L-80-110L-110 0ZM-30-250l-8 140l-20 60l40-56ZM72-240l14 130l-20 10Z",
                   darker(RED_ROCK, 0.5), 0.5)
            c.line("M-240-214H240M-240-106L240-98M-240-70L240-62M-240-36H240", lighter(RED_ROCK, 0.4), 6, 0.35)


def cactus(c, x, y, scale):
    limbs = "M0-16V-340M0-130h-36q-30 0-30-34v-76M0-180h34q28 0 28-32v-70"
    c.shadow(x, y, 110 * scale)
    with c.at(x, y, scale):
        for shift, tone, width in ((0, "#2c705c", 42), (5, "#4c9c68", 28), (11, c.sunlit("#68b070"), 6),
                                   (-2, "#2c705c", 2)):
            with c.at(shift, 0):
                c.line(limbs, tone, width)
        blossom(c, 4, -362, 15, PINK)


def milky_way(c):
    def along(x, scatter):
        return x, 380 - x * 0.55 + c.random.gauss(0, scatter)

    for x in range(LEFT, RIGHT, 50):
        c.glow(*along(x, 20), c.between(120, 190), "#9068e8", 0.22)
        c.glow(*along(x, 16), c.between(40, 80), "#ffc8e0", 0.24)
    with c.shining():
        dust = [disc(*along(c.between(LEFT, RIGHT), 70), c.between(0.7, 1.9)) for _ in range(900)]
        c.path("".join(dust), WHITE, 0.85)
        stars(c, 240, 500)

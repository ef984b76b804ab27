"""High up, and far south: where the air is thin or cold."""

from ..canvas import BOTTOM, HORIZON, LEFT, MIDDLE, RIGHT, disc, oblong, rounded, size_at, sliver, spread
from ..palette import (BLUE, BRASS, BRICK, CREAM, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK, PURPLE, RED, STEEL,
                       STONE, TEAL, WALNUT, WHITE, YELLOW, darker, lighter, shaded)
from ..scenery.animals import hen, llama, sheep
from ..scenery.buildings import pane, passer_by, stall, tent
from ..scenery.foregrounds import grasses
from ..scenery.furniture import bench
from ..scenery.lamps import bulb, bunting, sag
from ..scenery.land import (SNOW, fence, footpath, grass, hill, masonry, mountain, paving, pebbles, puddles, rock,
                            water, wild_flowers)
from ..scenery.plants import house_plant, pine
from ..scenery.sky import SUN_X, birds, cloud, mist, moon, northern_lights, sky, snowfall
from ..scenery.vehicles import lorry
from .coast import cottage, open_sea

ADOBE = "#c4714c"
WOVEN = (RED, YELLOW, PURPLE, "#e5389c", TEAL, ORANGE)


def high_town(c, foot):
    """Brick houses without plaster, as far as one sees, cabins on a cable, and one great white mountain."""
    with c.distant(0.28):
        mountain(c, 190, 250, 330, "#8088bc", HORIZON + 50, 0.75)
        mountain(c, 560, 120, 400, "#8088bc", HORIZON + 50, 0.75)
    for y, scale, distance in ((foot - 50, 0.34, 0.4), (foot, 0.52, 0.2)):
        with c.distant(distance):
            x = LEFT
            while x < RIGHT:
                x += brick_house(c, x, y, scale) + c.between(-4, 8) * scale
    wire, cabins = sag((LEFT, 300), (RIGHT, 400), 40, 6)
    c.line(wire, IRON, 2)
    for x, y in cabins:
        c.line(f"M{x} {y}v16", IRON, 2.5)
        c.box(x - 17, y + 16, 34, 30, RED, 8)
        c.rect(x - 12, y + 22, 24, 12, "#d8ecf8", 3)


def brick_house(c, x, y, scale):
    """Flat, with another floor to come. Some are painted like a feast day. Returns its width."""
    width, floors = c.between(130, 210), c.pick(2, 3, 3, 4)
    festive = c.pick(None, None, None, TEAL, PURPLE, ORANGE)
    wall = festive or c.pick(ADOBE, BRICK, "#b86848")
    with c.at(x, y, scale):
        if festive:
            c.rect(0, -floors * 84, width, floors * 84, shaded(wall))
        else:
            masonry(c, 0, -floors * 84, width, floors * 84, wall, (18, 8))
        rods = "".join(f"M{left} {-floors * 84}v-26" for left in spread(8, width - 8, 4))
        c.line(rods, IRON, 2)
        for floor in range(floors):
            top = -84 * (floor + 1)
            c.box(-3, top, width + 6, 9, STONE, 0)
            for left in spread(16, width - 48, max(2, int(width / 64))):
                if festive:
                    c.polygon(
                        [(left - 6, top + 44), (left + 16, top + 14), (left + 38, top + 44), (left + 16, top + 78)],
                        c.pick(YELLOW, PINK, WHITE),
                    )
                pane(c, oblong(left, top + 24, 32, 38), 0.7)
                c.line(oblong(left, top + 24, 32, 38) + f"M{left + 16} {top + 24}v38", CREAM, 3)
    return width * scale


def high_roof(c):
    with c.background():
        sky(c)
        high_town(c, 690)
        with c.shining():  # The mountain is never to be seen quite whole.
            for x, y, scale in ((470, 262, 1.2), (650, 240, 1.25), (560, 190, 1.5)):
                cloud(c, x, y, scale, c.light.cloud[0])
    paving(c, 770, "#c8a898", 150)
    masonry(c, LEFT, 694, RIGHT - LEFT, 86, ADOBE, (44, 19))
    c.box(LEFT, 680, RIGHT - LEFT, 18, STONE)
    c.shadow_below(LEFT, 780, RIGHT - LEFT, 40)
    for x in (60, 716):
        c.line(f"M{x} 800V{400}", WALNUT, 10)
    wire, pegs = sag((60, 420), (716, 420), 40, 9)
    c.line(wire, CREAM, 2.5)
    for (x, y), step in zip(pegs, range(9)):
        if abs(x - MIDDLE) > 120:
            woven_cloth(c, x - 34, y, 68, 128, step)
    for x, scale in ((30, 1.0), (740, 1.1)):
        house_plant(c, x, 860, scale)


def woven_cloth(c, x, y, width, height, step=0):
    """Hangs down in bright stripes."""
    stripes = 9
    for stripe in range(stripes):
        tone = INK if stripe == stripes // 2 else WOVEN[(stripe + step) % len(WOVEN)]
        c.rect(x + width * stripe / stripes, y, width / stripes + 0.6, height, shaded(tone))
    c.line("".join(f"M{left:.0f} {y + height}v9" for left in spread(x + 2, x + width - 2, 14)), CREAM, 2)


def high_market(c):
    with c.background():
        sky(c)
        high_town(c, 610)
    paving(c, 600, "#c8a898", 110)
    with c.distant(0.12):
        for x, y in ((300, 640), (490, 650), (560, 670)):
            passer_by(c, x, y, 520 * size_at(y))
        stall(c, 330, 650, 0.5, PURPLE)
    bunting(c, (LEFT, 130), (RIGHT, 170), 60, 18)
    for x, colour, goods in ((90, "#e5389c", soup_pot), (700, TEAL, tubers)):
        stall(c, x, 800, 1.0, colour, goods)
        for step, left in enumerate((-128, 44)):
            woven_cloth(c, x + left, 656, 84, 92, step * 2)
    with c.lamplit():
        for x, y, colour in ((40, 890, "#8850a8"), (150, 905, "#e8b048"), (720, 890, "#c86848")):
            sack(c, x, y, colour)


def soup_pot(c, x, y):
    c.line(f"M{x - 6} {y - 62}c-16-22 14-32 0-62M{x + 14} {y - 62}c14-20-10-30 4-54", WHITE, 8, 0.4)
    c.rect(x - 36, y - 52, 72, 52, rounded(STEEL), 10)
    c.box(x - 42, y - 60, 84, 13, lighter(STEEL), 6)
    c.line(f"M{x - 38} {y - 34}h-10v14h10M{x + 38} {y - 34}h10v14h-10", IRON, 4)


def tubers(c, x, y):
    for left, top, radius in ((-30, 14, 15), (0, 14, 16), (30, 14, 15), (-15, 36, 14), (16, 36, 14), (0, 56, 13)):
        c.ball(x + left, y - top, radius, c.pick("#8850a8", "#e8b060", "#c46858", "#f0d890"))


def sack(c, x, y, colour):
    c.shadow(x, y, 70)
    for left, top in ((-26, 78), (0, 84), (26, 78), (-12, 94), (14, 94)):
        c.ball(x + left, y - top, 14, colour)
    c.path(
        f"M{x - 48} {y}q-14-50 2-78q46 18 92 0q16 28 2 78Z",
        rounded("#d8b888"),
    )


def high_camp(c):
    """Above all trees: a hut of stone, a tent, and the lights of a town far below."""
    c.snowy = True
    with c.background():
        sky(c, 2)
        for distance, peaks in ((0.45, ((-150, 330), (300, 300), (840, 310))), (0.2, ((90, 150), (690, 210)))):
            with c.distant(distance):
                for x, top in peaks:
                    mountain(c, x, top, 340, "#90a0d4", 600, 1.2)
        mist(c, 590, 60, 0.5)
        for x, y in c.scatter(90, 250, 566, 640, 596):
            with c.shining():
                c.circle(x, y, c.between(1, 2.6), LAMPLIGHT, c.light.lamps)
    ridge = hill(c, 620, 600, WHITE, 12, 700)
    c.path("".join(sliver(x, y + 12, 60, 14, 8) for x, y in ridge[::6]), "#a8b4e0", 0.5)
    grass(c, 650)
    for x, y, scale in ((300, 690, 0.4), (480, 676, 0.3), (-60, 720, 0.8)):
        rock(c, x, y, scale, "#80789c")
    stone_hut(c, 130, 744, 1.35)
    tent(c, 640, 780, 1.0)
    for step, y in enumerate(spread(740, 930, 9)):
        c.ellipse(330 + step * 12 + step % 2 * 26, y, 16 * size_at(y), 6 * size_at(y), "#98a8dc", 0.7)
    rock(c, 20, 880, 0.8, "#80789c")
    snowfall(c, 120)
    with c.foreground():
        snowfall(c, 16, 2.6)


def stone_hut(c, x, y, scale):
    c.shadow(x, y, 220 * scale)
    with c.at(x, y, scale):
        masonry(c, -140, -140, 280, 140, "#948ca8", (40, 20))
        c.path("M-164-132L-110-216H110L164-132Z", shaded(WHITE))
        c.line("M-164-132H164", "#a8b4e0", 9)
        c.line("M74-216v-44", IRON, 12)
        c.box(20, -106, 56, 106, RED)
        c.glow(-64, -74, 120, LAMPLIGHT, 0.8 * c.light.lamps)
        pane(c, oblong(-96, -102, 62, 52), 4)
        c.line(oblong(-96, -102, 62, 52) + "M-65-102v52", CREAM, 6)


def fjord(c):
    """A white house with a blue door, which looks out on still water between steep mountains."""
    c.snowy = True
    with c.background():
        sky(c, 3)
        with c.distant(0.3):
            mountain(c, 420, 330, 260, "#8c98cc", 560, 1.2)
        with c.distant(0.1):
            mountain(c, -40, 110, 330, "#8c98cc", 590, 1.2)
            mountain(c, 800, 170, 330, "#8c98cc", 590, 1.2)
        water(c, 560, 660)
    for x, y in hill(c, 636, 640, WHITE, 8, 760)[::9]:
        rock(c, x, y + 16, c.between(0.14, 0.3), "#80789c")
    grass(c, 660)
    home = "#2f6fb8"
    c.shadow(620, 760, 230)
    with c.at(620, 760):
        c.box(70, -330, 34, 90, darker(BRICK))
        c.line("M88-340c-24-34 28-48 10-88s28-46 26-76", WHITE, 18, 0.3)
        c.rect(-170, -196, 340, 196, shaded("#fbf4ec"))
        c.line("".join(f"M-170 {top}H170" for top in range(-180, 0, 17)), "#c8c0d8", 2, 0.7)
        c.path("M-200-186L-140-300H140L200-186Z", shaded(WHITE))
        c.line("M-200-184H200", "#a8b4e0", 10)
        c.line("M-96 0V-150H-20V0", WHITE, 12)
        c.rect(-92, -146, 68, 146, shaded(home))
        c.line("M-80-132h44v50h-44ZM-80-66h44v50h-44Z", darker(home), 3)
        c.ball(-36, -72, 5, BRASS)
        c.glow(80, -100, 160, LAMPLIGHT, 0.8 * c.light.lamps)
        pane(c, oblong(40, -142, 82, 76), 4)
        c.line(oblong(40, -142, 82, 76) + "M81-142v76M40-104h82", home, 7)
    for step, y in enumerate(spread(776, 940, 9)):
        c.ellipse(560 - step * 16 + step % 2 * 26, y, 16 * size_at(y), 6 * size_at(y), "#98a8dc", 0.7)
    fence(c, LEFT, 300, 800, 90, "#d8b890")
    snowfall(c, 160)
    with c.foreground():
        snowfall(c, 18, 2.6)


def polar(c):
    """Ice without an end, a station on stilts, and the sky alight at night."""
    c.snowy = True
    with c.background():
        sky(c, 0 if c.light.moon else 2)
        if c.light.moon:
            northern_lights(c)
            with c.shining():
                moon(c, SUN_X, c.light.sun_y)
        with c.distant(0.35):
            for x, top in ((-130, 350), (760, 420), (170, 380), (480, 440)):
                mountain(c, x, top, 330, "#98a8d8", 570, 0.8)
    grass(c, 560)
    c.glow(MIDDLE, 760, 700, "#a0f0e8" if c.light.moon else c.light.sun, 0.4, 170)
    for x, y, length in ((-120, 640, 300), (260, 616, 220), (420, 690, 420), (-200, 790, 460), (480, 850, 420)):
        c.path(sliver(x, y, length, c.between(-8, 8), 16 * size_at(y) + 6), "#98a8dc", 0.5)
        c.path(sliver(x + 20, y - 6, length, -4, 9 * size_at(y) + 4), WHITE, 0.9)
    station_hut(c, 610, 700)
    c.line("M130 760V430M90 470l40-40l40 40M96 760l34-240l34 240", IRON, 5)
    bulb(c, 130, 424, 8, "#ff5050")
    for step, x in enumerate((250, 330, 420)):
        c.line(f"M{x} {770 - step * 24}v-{90 - step * 12}", WALNUT, 4)
        c.path(f"M{x} {682 - step * 14}l34 8l-34 12Z", (RED, YELLOW, BLUE)[step])
    for step, y in enumerate(spread(730, 930, 8)):
        c.ellipse(560 - step * 16 + step % 2 * 26, y, 16 * size_at(y), 6 * size_at(y), "#98a8dc", 0.7)
    snowfall(c, 200)
    with c.foreground():
        snowfall(c, 22, 2.6)


def station_hut(c, x, y):
    c.shadow(x, y, 280)
    with c.at(x, y):
        c.line("M-170 0V-70M-60 0V-70M60 0V-70M170 0V-70M-170 0l110-60M170 0l-110-60", IRON, 8)
        c.box(-200, -190, 400, 126, "#e0483c", 22)
        c.box(-206, -206, 412, 28, WHITE, 12)
        for left in (-164, -84, 76):
            c.glow(left + 28, -130, 110, LAMPLIGHT, 0.8 * c.light.lamps)
            pane(c, oblong(left, -156, 56, 44), 4)
            c.line(oblong(left, -156, 56, 44), CREAM, 5)
        c.box(0, -160, 50, 96, NAVY, 5)
        c.line("M2-62L-24 0M48-62L22 0M-4-44h46M-14-20h46", STEEL, 6)


def halt(c):
    """Where a night train stops for two minutes: one track, one bench, one lit window, and hens."""
    with c.background():
        sky(c, 3)
        with c.distant(0.45):
            mountain(c, 60, 330, 330, foot=590)
            mountain(c, 800, 350, 330, foot=590)
        with c.distant(0.15):
            mountain(c, 420, c.between(120, 150), 430, foot=610)
        mist(c, 570, 70)
        birds(c, 190, 230, 3)
    with c.distant(0.25):
        for x, y in hill(c, 560, 590, "#58a068", foot=700):
            if c.chance(0.5):
                pine(c, x, y + c.between(8, 24), c.between(40, 70))
    grass(c, 620, "#88bc60")
    footpath(c, 630, 250, "#e0c498")
    bakery(c, 190, 660)
    with c.distant(0.06):
        old_carriage(c, 600, 700)
    c.path(f"M{LEFT} 726H{RIGHT}V764H{LEFT}Z", ("#a09098", "#7c6c80"))
    pebbles(c, 90, 730, "#a09098")
    c.line("".join(f"M{x} 730l-8 28" for x in range(LEFT, RIGHT, 34)), WALNUT, 8)
    c.line(f"M{LEFT} 734H{RIGHT}M{LEFT} 750H{RIGHT}", STEEL, 4.5)
    paving(c, 792, "#d8bca0", 130)
    c.box(LEFT, 776, RIGHT - LEFT, 24, STONE)
    wild_flowers(c, 0, 800)
    bench(c, 120, 872, 0.78, OAK)
    c.line("M690 900V590", IRON, 9)
    c.box(610, 560, 160, 50, NAVY, 8)
    c.line("M630 586h120", CREAM, 7)
    for x, y, scale, colour in (
        (300, 850, 0.8, "#c8683c"),
        (560, 836, 0.7, WHITE),
        (610, 900, 1.0, "#b8583c"),
        (250, 930, 1.1, WHITE),
        (500, 812, 0.55, "#e0a050"),
    ):
        hen(c, x, y, scale, colour)
    puddles(c, 810)
    grasses(c)


def bakery(c, x, y):
    """A small white house. Its one window is lit whatever the hour."""
    c.shadow(x, y, 170)
    with c.at(x, y):
        c.rect(-96, -120, 192, 120, shaded(CREAM))
        c.path("M-116-112L-70-190H70L116-112Z", shaded("#c0604c"))
        c.box(30, -214, 28, 60, darker(STONE))
        c.line("M44-224c-22-32 26-46 8-84s26-44 24-70", WHITE, 16, 0.4)
        c.path(oblong(24, -82, 44, 82), shaded(TEAL))
        c.glow(-34, -60, 150, LAMPLIGHT, 0.9)
        with c.shining():
            c.rect(-62, -88, 56, 50, ("#fff0a8", "#ffb83c"))
        c.line(oblong(-62, -88, 56, 50) + "M-34-88v50M-62-63h56", WALNUT, 5)


def old_carriage(c, x, y):
    """Off the rails for good, with grass about its wheels and a plank for its tenants."""
    wood = "#7c9c88"
    c.shadow(x, y, 300)
    with c.at(x, y):
        for left in (-170, -110, 110, 170):
            c.circle(left, -20, 26, IRON)
        c.box(-240, -196, 480, 164, wood, 10)
        c.line("".join(f"M{left} -100V-36" for left in range(-226, 236, 17)), darker(wood), 2, 0.6)
        c.path("M-256-190Q0-250 256-190Z", shaded("#8c5c50"))
        for left in (-204, -126, 80, 158):
            c.rect(left, -170, 48, 58, GLOOM)
            c.line(oblong(left, -170, 48, 58), CREAM, 6)
        c.rect(-40, -172, 72, 140, GLOOM)
        c.path("M-34-34L-120 20L-96 24L30-34Z", shaded(OAK))
        c.path("".join(disc(left, top, 9) for left, top in ((-214, -60), (196, -84), (60, -52))), "#b07850", 0.6)
        c.path(
            "".join(sliver(left, 10, c.between(-14, 14), -c.between(30, 60), 5) for left in range(-250, 256, 11)),
            "#5c9450",
        )
    hen(c, x - 4, y - 34, 0.7, WHITE)
    hen(c, x - 84, y + 6, 0.66, "#c8683c")


GLOOM = ("#40345c", "#5c4c70")


def high_plain(c):
    """Above the last trees: yellow grass, a wall of loose stones, llamas, and white peaks all around."""
    with c.background():
        sky(c, 3)
        with c.distant(0.4):
            for x, top in ((-140, 300), (400, 330), (860, 300)):
                mountain(c, x, top, 330, foot=590, snow=0.75)
        with c.distant(0.15):
            mountain(c, 150, 170, 400, foot=600, snow=0.7)
            mountain(c, 650, 230, 380, foot=600, snow=0.7)
        birds(c, 430, 190, 3)
    with c.distant(0.2):
        hill(c, 560, 540, "#b08c58", 14, 700)
    hill(c, 610, 640, "#d0ac5c", 10, 740)
    grass(c, 660, "#d8b860")
    footpath(c, 664, 420, "#e4c898")
    for x, y, scale, colour in (
        (600, 690, 0.62, WHITE),
        (690, 706, 0.7, "#a8704c"),
        (150, 684, 0.56, "#e8c898"),
        (60, 720, 0.78, WHITE),
    ):
        llama(c, x, y, scale, colour)
    for x, y, scale in ((-60, 800, 0.7), (20, 812, 0.5), (90, 806, 0.42), (640, 850, 0.6), (730, 846, 0.8)):
        rock(c, x, y, scale, "#b09c98")
    grasses(c, "#c8a04c")


def isle(c):
    """The top of a small green island, all wind and sheep, with its few roofs by the shore below."""
    with c.background():
        open_sea(c)
        with c.distant(0.35):
            c.path(f"M470 526Q560 470 660 488T{RIGHT} 526Z", shaded("#58887c"))
        shore = f"M{LEFT} 640V520Q-60 508 60 540T330 590L420 640Z"
        c.path(shore, ("#80b068", "#5c9458"))
        for x, y, scale in ((-40, 556, 0.32), (70, 572, 0.36), (176, 596, 0.4)):
            cottage(c, x, y, scale)
    hill(c, 640, 690, "#88b868", 10, 800)
    grass(c, 690, "#80b060")
    wild_flowers(c, 60, 720, (PINK, PURPLE, WHITE))
    with c.distant(0.04):
        for left, top, height in ((LEFT, 700, 66), (560, 712, 74)):
            masonry(c, left, top, 330, height, "#a8a0b0", (34, 17))
    footpath(c, 700, 430, "#c8b890")
    for x, y, scale in ((150, 760, 0.95), (620, 800, 1.1), (30, 850, 1.3), (480, 716, 0.6), (740, 730, 0.8)):
        sheep(c, x, y, scale)
    puddles(c, 820, 200, 560)
    grasses(c, "#6c9458")


def mountain_pass(c):
    """Snowed in: lorries nose to tail, all the way down the mountain, with their lights on."""
    c.snowy = True
    with c.background():
        sky(c, 2)
        with c.distant(0.35):
            mountain(c, 760, 250, 360, "#90a0d4", 600, 1.2)
        with c.distant(0.12):
            mountain(c, 190, 110, 470, "#90a0d4", 640, 1.2)
        bends = [(300, 622), (40, 592), (210, 552), (20, 516), (176, 478), (50, 446), (190, 404)]
        for step, (start, end) in enumerate(zip(bends, bends[1:])):
            size = 1 - step * 0.13
            c.line(f"M{start[0]} {start[1]}L{end[0]} {end[1]}", "#b8c0e4", 15 * size)
            for share in spread(0.06, 0.94, 9 - step):
                x = start[0] + (end[0] - start[0]) * share
                y = start[1] + (end[1] - start[1]) * share - 5 * size
                c.glow(x, y, 20 * size, LAMPLIGHT, 0.3 + 0.6 * c.light.lamps)
                with c.shining():
                    c.path(disc(x - 3.4 * size, y, 2.4 * size) + disc(x + 3.4 * size, y, 2.4 * size), "#fff4cc")
    grass(c, 616)
    for x, y in ((-120, 700), (450, 640), (880, 690)):
        pine(c, x, y, c.between(190, 260))
    c.path(f"M300 620Q480 660 380 760T200 {BOTTOM}H760Q640 800 560 720T380 616Z", ("#c0c8e8", "#98a4d0"))
    for x, y, scale, colour in (
        (372, 646, 0.17, BLUE),
        (440, 676, 0.28, RED),
        (480, 730, 0.46, TEAL),
        (640, 860, 0.98, ORANGE),
    ):
        lorry(c, x, y, scale, colour)
    for x, y in ((40, 800), (760, 930)):
        c.path(f"M{x - 190} {y}q80-14 150-50t230 50q-190 24-380 0Z", SNOW)
    snowfall(c, 200)
    with c.foreground():
        snowfall(c, 20, 2.6)

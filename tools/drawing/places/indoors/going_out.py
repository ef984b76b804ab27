"""Where people eat, drink and dance."""

from ..canvas import BOTTOM, LEFT, MIDDLE, RIGHT, WIDTH, Across, arch, disc, oblong, rounded, sliver
from ..palette import BRASS, FLAME, INK, IRON, LAMPLIGHT, PINK, RED, STEEL, WALNUT, WHITE, darker, shaded
from ..scenery.buildings import sailing_boat
from ..scenery.foregrounds import bokeh, flowers, leaves
from ..scenery.furniture import chair, counter, loudspeaker, round_table, stool
from ..scenery.lamps import bulb, candle, chandelier, light_cone, neon, pendant, shaded_lamp
from ..scenery.land import planks
from ..scenery.plants import bouquet, hanging_plant, house_plant
from ..scenery.rooms import SKIRTING, ceiling, column, curtain, floor, garden_view, panelling, wall, windows
from ..scenery.sky import motes, sparkle
from ..scenery.things import bottle, cup, guitar, jar, painting, row, seedling, shelf, teapot


def cafe(c):
    paint, pattern, wood = c.pick(("#e0906c", None, "#2f7470"), ("#e8b070", "stripes", "#8c3c4c"),
                                  ("#c87058", "bricks", "#34587c"), ("#68a094", "boards", WALNUT))
    wall(c, paint, pattern)
    panelling(c, wood)
    windows(c, [440, 860], 70, 330, 560, arched=True)
    floor(c, "#f0d8b8", darker(wood, 0.1))
    shelf(c, -240, 270, 300, (jar, jar, seedling, teapot))
    shelf(c, -240, 270, 410, (cup, cup, jar))
    counter(c, -250, 270, wood)
    espresso_machine(c, 80, 580)
    cake_stand(c, 214, 580)
    row(c, -230, 0, 580, (cup, jar, teapot))
    for x, y in ((-90, 130), (90, 150), (260, 96)):
        pendant(c, x, y, wood)
    hanging_plant(c, 700, 150)
    house_plant(c, 520, 630, 0.55)
    chair(c, 770, 850, 1.25, WALNUT)
    round_table(c, 660, 890, 1.25)
    cup(c, 600, 668)
    bouquet(c, 690, 668, 0.7)
    leaves(c)


def espresso_machine(c, x, y):
    with c.at(x, y):
        for left in (-50, -8):
            cup(c, left, -104)
        c.box(-64, -106, 128, 106, STEEL, 8)
        c.box(-68, -106, 136, 40, RED, 9)
        c.rect(-52, -60, 104, 48, IRON, 4)
        c.line("M-26-56h-22M26-56h22M60-60l14 12v26", WHITE, 5)
        cup(c, -16, -12)
        for left in (-36, 0, 36):
            c.ball(left, -86, 8, WHITE)


def cake_stand(c, x, y):
    with c.at(x, y):
        c.path("M-18 0L-4-8V-20H-44v-5h88v5H4V-8L18 0Z", WHITE)
        c.box(-32, -58, 64, 33, "#a86440", 5)
        c.path("M-33-60h66v12q-8 10-16 0q-8 12-17 0q-8 10-16 0q-8 12-17 0Z", PINK)
        for left in (-20, 0, 20):
            c.ball(left, -64, 5.5, RED)
        c.path(arch(-42, -96, 84, 71), WHITE, 0.2)


def restaurant(c):
    colour = c.pick("#983850", "#2c6468", "#70406c")
    wall(c, colour, "sprigs")
    panelling(c, WALNUT)
    windows(c, [-230, 490], 130, 250, 470, arched=True)
    floor(c, "#a06448")
    for x in (-260, 460):
        curtain(c, x, 80, 110, 740, darker(BRASS, 0.12))
        curtain(c, x + 310, 80, 110, 740, darker(BRASS, 0.12), mirrored=True)
    ceiling(c, 64, WALNUT)
    painting(c, 96, 240, 150, 180)
    shelf(c, 70, 420, 530, (bottle,))
    chandelier(c, 170, 140, 0.8)
    for x, y, scale in ((-170, 830, 1.1), (660, 830, 1.1), (90, 900, 1.35), (900, 900, 1.35)):
        laid_table(c, x, y, scale, colour)
    bokeh(c, (LAMPLIGHT,))
    flowers(c, (RED, "#c82848"))


def laid_table(c, x, y, scale, colour):
    for side in (-1, 1):
        chair(c, x + side * 92 * scale, y - 16, scale, darker(WALNUT, 0.2))
    round_table(c, x, y, scale, WHITE)
    with c.at(x, y - 178 * scale, scale):
        bouquet(c, 36, -3, 0.42, (RED, PINK), colour)
        for left in (-62, 70):
            c.ellipse(left * 0.8, 5, 24, 4, STEEL, 0.6)
            wine_glass(c, left, 0)
        candle(c, -12, 0, 54, 9)


def wine_glass(c, x, y, turn=0):
    with c.at(x, y, turn=turn):
        c.path("M-8-44h16q6 22-7 26v16l8 2h-18l8-2v-16q-13-4-7-26Z", "#e8f0ff", 0.75)
        if not turn:
            c.path("M-9-32h18q-1 12-9 12t-9-12Z", "#b02848")


def bar(c):
    sign, other = c.pick(("#ff5ca8", "#48d8f0"), ("#48d8f0", "#ff5ca8"), ("#ff8c48", "#c878ff"))
    wall(c, "#683c64", "bricks")
    windows(c, [830], 160, 190, 380, frame=IRON)
    floor(c, "#583c58", "#2c2444")
    for left in (-240, 30):
        c.path(arch(left, 130, 240, 470), ("#40204c", "#a04858"))
        c.glow(left + 120, 420, 190, "#ffa850", 0.8, 260)
        c.line(arch(left, 130, 240, 470), BRASS, 6)
        for y in (300, 410, 520):
            shelf(c, left, left + 240, y, (bottle,), BRASS)
    c.glow(620, 300, 280, sign, 0.55)
    neon(c, "M540 220H690L615 310ZM615 310V390M578 392H652", sign)
    neon(c, "M612 270L676 178" + disc(632, 243, 9), other)
    neon(c, "M520 450q25-22 50 0t50 0t50 0t50 0", other)
    c.line("M290 70H760", BRASS, 6)
    for x in range(310, 760, 36):
        wine_glass(c, x, 72, 180)
    counter(c, LEFT, RIGHT, "#402858", "#c88850", 600, 830)
    c.glow(MIDDLE, 630, 700, other, 0.4, 50)
    neon(c, f"M{LEFT} 622H{RIGHT}", other)
    for x in (560, 600, 170):
        wine_glass(c, x, 600)
    bottle(c, 650, 600)
    shaded_lamp(c, 740, 600, 80, 0.8)
    for x in (-110, 90, 660, 860):
        stool(c, x, 900, 1.2, RED, 180)
    bokeh(c, (sign, other))


def ballroom(c):
    velvet = c.pick("#b83050", "#3c5ca0", "#2f7c70")
    wall(c, "#c89078")
    panelling(c, "#f8dcb8", 640)
    lefts = [-250, 20, 290, 560, 830]
    windows(c, lefts, 170, 188, 500, garden_view, arched=True, panes=(3, 4))
    floor(c, "#f8e0c0", "#c89070")
    for x in lefts:
        c.glow(x + 94, 850, 100, c.light.sky[-2], 0.4, 130)
        curtain(c, x - 14, 140, 70, 750, velvet)
        curtain(c, x + 202, 140, 70, 750, velvet, mirrored=True)
        c.path(f"M{x - 14} 130h216v26q-54 60-108 6q-54 54-108-6Z", shaded(velvet))
        column(c, x + 229, 110, 775, 48)
    c.band(-40, 72, (darker(velvet, 0.5), darker(velvet)))
    c.box(LEFT, 70, RIGHT - LEFT, 50, darker(velvet, 0.1))
    c.path("".join(oblong(x, 88, 12, 16) for x in range(LEFT, RIGHT, 24)), BRASS)
    for x in (130, 650):
        chandelier(c, x, 150, 1.15)
    for x in (40, 730):
        column(c, x, 660, 860, 56)
        bouquet(c, x, 660, 1.35, (WHITE, PINK, RED), BRASS)
    motes(c, 26, 0, 40, WIDTH, 600)
    bokeh(c, (LAMPLIGHT,))


def stage(c):
    with c.background():
        c.band(-40, SKIRTING + 4, ("#241450", "#54288c", "#8c3c94"))
        c.path("".join(sliver(x, -200, 0, 1300, 16) for x in range(LEFT, RIGHT, 44)), INK, 0.3)
        for x, y in c.scatter(46, 60, 120, 710, 700):
            sparkle(c, x, y, c.between(2, 7), LAMPLIGHT)
    planks(c, SKIRTING, "#b87850")
    c.shadow_below(LEFT, SKIRTING, RIGHT - LEFT, 150, 0.6)
    c.shadow(170, 810, 80)
    guitar(c, 170, 810, 1.15, -8)
    loudspeaker(c, 630, 810, 1.3)
    c.line("M560 900V520l-34-30M520 916l40-22l40 22", darker(STEEL), 6)
    c.ball(522, 486, 12, STEEL)
    for x, colour in ((130, "#ff9cc8"), (384, FLAME), (640, "#9cd0ff")):
        for width in (150, 210):
            light_cone(c, x, 120, 16, MIDDLE + (x - MIDDLE) * -0.2, 1100, width, colour, 0.2)
    c.glow(MIDDLE, 950, 330, FLAME, 0.8, 80)
    for x, mirrored in ((-60, False), (828, True)):
        c.rect(x if mirrored else LEFT, -20, 260, 900, Across((darker("#c42848"), "#c42848") * 4))
        curtain(c, x, -20, 250, 880, "#c42848", mirrored)
    for x in (130, 384, 640):
        c.rect(x - 22, 70, 44, 54, rounded(IRON), 10)
        bulb(c, x, 124, 15, FLAME)
    for x in range(-256, 1024, 256):
        for drop, tone in ((96, BRASS), (88, "#a01c3c"), (62, "#d03454"), (34, "#a01c3c")):
            c.path(f"M{x - 10} -10h276v{drop * 0.3}q-138 {drop * 1.4}-276 0Z", shaded(tone))
    with c.foreground():
        for x in (30, 150, 618, 738):
            bulb(c, x, 1012, 18)


def cinema(c):
    """Before the great screen, with the best seats taken."""
    with c.background():
        c.band(-40, BOTTOM, ("#241038", "#54204c", "#401c44"))
        c.glow(MIDDLE, 330, 560, "#ffe8c0", 0.6, 400)
        c.box(44, 76, 680, 476, INK, 6)
        with c.shining():
            closing_shot(c, 56, 88, 656, 452)
    for x, mirrored in ((-130, False), (898, True)):
        curtain(c, x, -20, 250, 800, "#c42848", mirrored)
    for x in range(-256, 1024, 256):
        for drop, tone in ((70, BRASS), (62, "#a01c3c"), (36, "#d03454")):
            c.path(f"M{x - 10} -10h276v{drop * 0.3}q-138 {drop * 1.4}-276 0Z", shaded(tone))
    planks(c, 640, "#b87850")
    c.box(LEFT, 628, RIGHT - LEFT, 20, darker(BRASS, 0.1))
    c.shadow_below(LEFT, 648, RIGHT - LEFT, 60, 0.5)
    light_cone(c, MIDDLE, -60, 20, MIDDLE, 1000, 300, FLAME, 0.22)
    c.glow(MIDDLE, 950, 330, FLAME, 0.8, 80)
    with c.foreground():
        for step, x in enumerate(range(-30, 800, 118)):
            if abs(x - MIDDLE) > 130:
                c.ellipse(x, 950, 30, 36, (INK, WALNUT, "#6a3c34")[step % 3])
                c.path(arch(x - 54, 968, 108, 120), shaded("#a82444"))


def closing_shot(c, x, y, width, height):
    """The last picture of a film: a ship that sails into the sunset."""
    with c.clipped(oblong(x, y, width, height)):
        c.rect(x, y, width, height, ("#5c3c8c", "#e8708c", "#ffc884"))
        c.glow(x + width * 0.74, y + height * 0.6, 170, "#fff0b8", 1)
        c.circle(x + width * 0.74, y + height * 0.6, 44, "#fff4c8")
        c.rect(x, y + height * 0.68, width, height * 0.32, ("#e89080", "#54408c"))
        c.path("".join(sliver(left, top, 70, 0, 3) for left, top in c.scatter(30, x, y + height * 0.7, x + width,
                                                                             y + height)), "#ffe0a8", 0.7)
        sailing_boat(c, x + width * 0.2, y + height * 0.78, 0.8)

"""Where people work."""

from ..canvas import BOTTOM, HEIGHT, LEFT, RIGHT, disc, oblong, rounded, sliver
from ..palette import (BLOSSOMS, BLUE, BRASS, BRIGHTS, CREAM, GREEN, INK, IRON, LAMPLIGHT, OAK, ORANGE, PINK, PURPLE,
                       RED, STEEL, TEAL, WALNUT, WHITE, YELLOW, darker, lighter, shaded)
from ..scenery.foregrounds import bokeh, leaves
from ..scenery.furniture import bookcase, cabinets, counter, desk, loudspeaker, packing_case, screen, stool
from ..scenery.lamps import bulb, bunting, paper_lantern, pendant, shaded_lamp
from ..scenery.land import paving, tile
from ..scenery.plants import bouquet, hanging_plant, house_plant
from ..scenery.rooms import (SKIRTING, ceiling, city_view, floor, garden_view, look_out, rug, tiles, town_view, wall,
                             windows)
from ..scenery.sky import motes
from ..scenery.things import (BINDINGS, bar_chart, binders, book_pile, books, bottle, carton, clock, cog, cup, flask,
                              globe, guitar, jar, mantel_clock, painting, pinboard, plate, row, seedling, sheet, shelf,
                              teapot, tool_board, trophy)
from ..scenery.vehicles import car, hearse


def office(c):
    wall(c, c.pick("#98b4c8", "#d8c0a0", "#a0bca8"))
    windows(c, [340], 90, 660, 500, city_view, frame="#e8ecf4", panes=(4, 1))
    c.path("".join(oblong(336, y, 668, 9) for y in range(90, 170, 13)), WHITE, 0.9)
    floor(c, "#a8886c")
    bookcase(c, -250, 190, 240, (binders, binders, carton, books), "#d8c8b0")
    clock(c, 230, 130, 38, IRON)
    shelf(c, 10, 290, 270, (binders, binders, seedling, books), OAK)
    pinboard(c, 20, 320, 240, 160)
    for left in (30, 150):
        for top in (560, 635, 710):
            c.box(left, top, 116, 74, "#6c8ca0")
            c.box(left + 38, top + 36, 40, 8, STEEL)
            c.rect(left + 44, top + 15, 28, 13, WHITE, 2)
    row(c, 36, 260, 560, (book_pile, carton, seedling))
    desk(c, 480, 860, OAK, 630, 860)
    left, top, height = screen(c, 610, 630, 150)
    with c.shining():
        c.rect(left, top, 150, height, ("#f0f8ff", "#c4e0f8"))
        bar_chart(c, left + 16, top + height - 10, 124, height - 20)
    cup(c, 492, 630)
    shaded_lamp(c, 740, 630, 110, 0.8)
    for x in (100, 560):
        pendant(c, x, 90, IRON, 0.85)
    house_plant(c, 10, 900, 1.3, WHITE)
    leaves(c)


def workshop(c):
    wall(c, c.pick("#58807c", "#a87858"), "boards")
    windows(c, [520], 150, 230, 330, frame=WALNUT, panes=(3, 4))
    floor(c, "#a87450")
    ceiling(c, 50, WALNUT)
    for x, y, radius, colour in ((70, 180, 66, BRASS), (176, 222, 46, "#dc8450"), (226, 150, 38, STEEL),
                                 (306, 128, 42, BRASS),
                                 (-60, 200, 54, STEEL)):
        cog(c, x, y, radius, colour)
    clock(c, 440, 150, 40, WALNUT)
    tool_board(c, -10, 300, 300, 204)
    bookcase(c, -260, 300, 220, (carton, jar, mantel_clock))
    bookcase(c, 800, 200, 230, (carton, jar, mantel_clock))
    row(c, 520, 760, 480, (jar, mantel_clock, seedling))
    packing_case(c, 130, 800, 0.9)
    desk(c, -30, 330, OAK, 590, 820)
    counter(c, 460, 790, WALNUT, OAK, 590, 820)
    row(c, 0, 300, 590, (mantel_clock, jar, carton))
    cog(c, 560, 558, 32)
    c.path("M640 590v-18h14v-34h22v14h20v-14h22v34h-14v18Z", shaded("#4c70a8"))
    c.line("M718 560h30m0-18v38", STEEL, 5)
    pendant(c, 150, 290, "#2f7470", 0.8)
    pendant(c, 640, 130, "#2f7470", 0.8)
    motes(c, 14, 460, 200, 760, 640)
    with c.foreground():
        cog(c, 10, 1010, 130, darker(BRASS, 0.35))


def garage(c):
    _garage(c)
    car(c, 690, 850, c.pick("#58b8b0", "#f0b040", "#e05050"))
    bokeh(c, (LAMPLIGHT,), 3)


def garage_with_hearse(c):
    _garage(c)
    with c.at(880, 850, 0.92):
        hearse(c, 0, 0)
    bokeh(c, (LAMPLIGHT,), 3)


def _garage(c):
    wall(c, "#b08474", "bricks")
    with c.background():
        look_out(c, oblong(400, 130, 560, 632), town_view)
        for y in range(130, 330, 22):
            c.box(400, y, 560, 23, "#8ca4b8", 0)
        c.line("M400 760V124H960V760", IRON, 16)
    paving(c, SKIRTING, "#a8a0b0", 420)
    c.path(tile(-330, -310, SKIRTING, BOTTOM), YELLOW, 0.8)
    shelf(c, -240, 330, 210, (carton, jar, bottle, trophy), IRON)
    tool_board(c, 20, 280, 280, 204)
    for top in range(570, 770, 40):
        c.box(120, top, 190, 41, "#d83c48")
        c.box(150, top + 14, 130, 7, STEEL)
    c.path(disc(145, 780, 12) + disc(285, 780, 12), INK)
    row(c, 130, 310, 570, (carton, bottle))
    for x, count in ((-150, 6), (30, 4)):
        c.shadow(x, 880, 130)
        for level in range(count):
            left = x - 85 + c.between(-7, 7)
            c.rect(left, 830 - level * 50, 170, 52, rounded("#443c58"), 20)
            c.line("".join(f"M{left + tread} {838 - level * 50}l6 17l-6 17" for tread in range(18, 156, 15)), INK, 3)
    for x in (170, 600):
        pendant(c, x, 90, "#d83c48")


def art_studio(c):
    wall(c, "#f0dcc8", "bricks")
    windows(c, [440], 70, 480, 470, frame=IRON, panes=(5, 4))
    floor(c, "#d0a878")
    for x, y in c.scatter(46, LEFT, 800, RIGHT, HEIGHT):
        c.ellipse(x, y, c.between(4, 16), c.between(2, 4), c.pick(*BRIGHTS), 0.7)
    for x, y, width, height in ((-200, 160, 170, 220), (20, 110, 120, 150), (180, 90, 150, 110), (180, 240, 90, 110)):
        painting(c, x, y, width, height, c.pick(WHITE, OAK))
    shelf(c, -10, 170, 350, (jar, bottle), OAK)
    for step, colour in enumerate(c.random.sample(BRIGHTS, 6)):
        with c.at(620 + step * 26, 810, turn=step * 4 - 7):
            height = c.between(300, 400)
            c.rect(-19, -height, 38, height, rounded(colour), 6)
            c.path("".join(disc(row % 2 * 14 - 7, -row * 20, 3.5) for row in range(1, int(height / 20))), WHITE, 0.6)
            c.ellipse(0, -height + 2, 19, 7, lighter(colour, 0.45))
    packing_case(c, 686, 840, 1.35)
    easel(c, 530, 790, 0.75)
    easel(c, 120, 880, 1.1)
    hanging_plant(c, 720, 130)
    pendant(c, 380, 80, YELLOW)
    with c.foreground():
        for turn in (-16, -4, 8, 22):
            with c.at(720, 1080, turn=turn):
                c.rect(-5, -190, 10, 190, rounded(WALNUT))
                c.path(sliver(0, -180, 0, -62, 22), c.pick(*BRIGHTS))


def easel(c, x, y, scale):
    c.shadow(x, y, 130 * scale)
    with c.at(x, y, scale):
        c.line("M0-440L10-24", WALNUT, 10)
        c.line("M-78 0L-10-470M78 0L10-470M-62-100H62", OAK, 12)
        painting(c, -84, -410, 168, 190, WHITE)
        c.box(-104, -212, 208, 16, OAK)


def sound_studio(c):
    accent = c.pick("#8850c8", "#2c8ca0", "#c85070")
    wall(c, "#383058")
    with c.background():
        for column_number, x in enumerate(range(LEFT, RIGHT, 92)):
            for row_number, y in enumerate(range(20, 660, 92)):
                tone = accent if c.chance(0.3) else "#48406c"
                with c.at(x, y, turn=(column_number + row_number) % 2 * 90):
                    c.rect(-43, -43, 86, 86, (lighter(tone, 0.08), darker(tone, 0.35)) * 5, 4)
    recording_booth(c, 470, 250)
    floor(c, "#8c5c48")
    rug(c, "#a03850")
    c.glow(630, 160, 200, "#ff3850", 0.8)
    c.box(566, 130, 128, 58, IRON, 12)
    with c.shining():
        c.rect(574, 138, 112, 40, ("#ff9488", "#f02848"), 8)
    for x in (60, 190):
        c.box(x - 52, 180, 104, 124, BRASS)
        c.rect(x - 46, 186, 92, 110, INK)
        c.circle(x, 238, 38, rounded(BRASS))
        c.ball(x, 238, 12, RED)
    for left in (-60, 470):
        mixing_desk(c, left, 600)
    loudspeaker(c, 30, 600, 1.05)
    loudspeaker(c, 740, 600, 1.05)
    left, top, height = screen(c, 185, 600, 150)
    with c.shining():
        c.rect(left, top, 150, height, "#181c48")
        for y, colour in ((top + 26, "#58f0c0"), (top + 66, "#ff78b8")):
            for x in range(8, 146, 5):
                peak = c.between(1, 16)
                c.line(f"M{left + x} {y - peak}v{peak * 2}", colour, 2.4)
    c.glow(60, 400, 260, accent, 0.4)
    c.shadow(690, 930, 90)
    guitar(c, 690, 930, 1.3, 8)
    bokeh(c, ("#ff5878", "#78c8ff"), 4)


def recording_booth(c, x, y):
    """The window into the room where they sing."""
    with c.background():
        c.rect(x, y, 330, 240, ("#a05858", "#f0a868"))
        c.path("".join(oblong(left, y, 8, 240) for left in range(x + 10, x + 330, 22)), WALNUT, 0.35)
        c.glow(x + 150, y + 110, 150, LAMPLIGHT, 0.7)
        c.line(f"M{x + 150} {y + 240}v-90m-28-50v24q0 26 28 26t28-26v-24", IRON, 6)
        c.rect(x + 132, y + 56, 36, 82, (STEEL, IRON) * 4, 18)
        c.ring(x + 92, y + 96, 26, IRON, 4)
        c.path(f"M{x} {y + 200}l240-200h60l-290 240h-10Z", WHITE, 0.12)
        c.line(oblong(x, y, 330, 240), OAK, 14)


def mixing_desk(c, left, top):
    desk(c, left, left + 380, WALNUT, top + 84, 860)
    c.path(f"M{left + 14} {top}h352l14 88h-380Z", ("#585880", "#9098b8"))
    for x in range(left + 30, left + 360, 23):
        c.line(f"M{x} {top + 46}v34", INK, 2.5)
        c.rect(x - 6, top + c.between(46, 72), 12, 8, WHITE, 2)
        c.path(disc(x, top + 22, 4) + disc(x, top + 35, 4), c.pick(*BRIGHTS))
        bulb(c, x, top + 9, 2.4, c.pick("#58f090", "#58f090", "#ff5050"))


def clinic(c):
    wall(c, c.pick("#78c4b8", "#88b8e0"))
    tiles(c, 440, 600, "#e4f0f4")
    windows(c, [520], 140, 240, 330, garden_view, frame=WHITE, panes=(2, 2))
    floor(c, "#e8f0f0", "#a8ccd0")
    c.path("".join(oblong(514, y, 252, 9) for y in range(136, 210, 13)), WHITE, 0.95)
    cabinets(c, -250, 250, 190, 390, "#f4f8fc", (flask, jar, carton))
    c.circle(130, 110, 44, WHITE)
    c.line("M130 88v44M108 110h44", GREEN, 17)
    for x, y in ((320, 220), (440, 200), (840, 220), (950, 260)):
        sheet(c, x, y, 90, 124)
    clock(c, 400, 100, 34, STEEL)
    counter(c, LEFT, 300, "#f4f8fc", "#78b8c0")
    counter(c, 470, RIGHT, "#f4f8fc", "#78b8c0")
    row(c, -200, 270, 580, (flask, flask, flask, binders))
    with c.at(620, 580):
        c.line("M18-12C60-30 54-86 10-96", "#e8ecf4", 15)
        c.line("M18-126L-14-66M-34-42H24", IRON, 13)
        c.box(-38, -14, 80, 14, "#7880a0", 6)
        c.ball(36, -48, 10, STEEL)
    row(c, 680, 1000, 580, (flask, carton))
    row(c, 540, 660, 470, (seedling,))
    c.glow(100, 440, 300, "#f0ffff", 0.5 * c.light.lamps, 90)
    stool(c, 660, 890, 1.3, TEAL)
    house_plant(c, 30, 890, 1.2, WHITE)
    leaves(c)


def till(c, x, y):
    """An old brass cash register."""
    with c.at(x, y):
        c.path("M-62 0V-30L-44-84H50V0Z", rounded(BRASS))
        c.box(-26, -116, 64, 34, BRASS, 10)
        c.rect(-16, -108, 44, 17, CREAM, 3)
        c.path("".join(disc(left - top / 4 - 8, top, 4.5) for left in range(-40, 36, 16)
                       for top in (-68, -54, -40)), CREAM)
        c.box(-68, -24, 126, 24, darker(BRASS))


def shop(c):
    colour = c.pick("#2f6c6c", "#7c3c50", "#44548c")
    odds = (jar, teapot, globe, mantel_clock, books, carton, bottle, plate, trophy, book_pile)
    wall(c, "#e0b080", "stripes")
    windows(c, [560], 170, 230, 400, arched=True, frame=colour)
    floor(c, "#e8cca4", "#a06850")
    for left in (-260, 0, 260, 820):
        bookcase(c, left, 130, 256, odds, colour, gap=100)
    row(c, -240, 510, 118, odds)
    counter(c, 470, 900, WALNUT, OAK, 630, 870)
    till(c, 620, 630)
    row(c, 690, 890, 630, (jar,))
    bunting(c, (500, 60), (1000, 90), 40, 13)
    pendant(c, 150, 110, BRASS, 0.9)
    paper_lantern(c, 690, 100, 0.7, ORANGE)
    packing_case(c, 50, 910, 1.3)
    bouquet(c, 70, 763, 1.1)
    leaves(c)


def tailor_shop(c):
    """Rolls of cloth to the ceiling, a rail of what waits to be altered, and a dummy in pins."""
    colour = c.pick("#a86478", "#5c8c94", "#b08450")
    wall(c, "#f0d4bc", "stripes")
    windows(c, [520], 150, 230, 380, arched=True, frame=colour)
    floor(c, "#d09a62")
    for left in (-260, 0, 820):
        cloth_shelves(c, left, 90, 250)
    counter(c, 440, 900, colour, OAK, 630, 870)
    till(c, 646, 630)
    sewing_machine(c, 514, 630)
    clothes_rail(c, 120, 850)
    dressmakers_dummy(c, 250, 890, 1.15)
    for x in (200, 600):
        pendant(c, x, 80, BRASS, 0.9)
    if c.light.raining:  # It comes through the ceiling, onto the till.
        for reach, tone in ((1, "#dcb070"), (0.8, "#c89450"), (0.5, "#b07c40")):
            runs = "".join(sliver(x, 20, 0, length * reach, 22 * reach)
                           for x, length in ((560, 120), (600, 210), (640, 290), (684, 190), (730, 140)))
            c.path(runs + oblong(520, -40, 250 * reach, 90 * reach), tone, 0.4)
        drops = "".join(f"M{x} {y}q-17 34 0 40q17-6 0-40Z" for x, y in ((640, 300), (652, 386), (636, 462)))
        c.path(drops, "#f0b428")
        c.path("".join(sliver(646, 508, reach, -24, 6) for reach in (-40, -20, 20, 40)), "#f0b428")
    leaves(c)


def cloth_shelves(c, x, top, width):
    """Rolls of cloth, their ends towards us."""
    foot = SKIRTING + 12
    c.shadow(x + width / 2, foot, width * 0.7, 22)
    c.rect(x, top, width, foot - top, darker(WALNUT, 0.5))
    for y in range(foot - 24, top + 70, -112):
        c.shadow_below(x, y - 102, width, 50, 0.6)
        for left in range(int(x) + 32, int(x + width) - 20, 37):
            for level, radius in ((0, 18), (1, 17)):
                tone = c.pick(*BRIGHTS, *BINDINGS, CREAM)
                middle = left + level * 17
                if middle < x + width - 26:
                    c.circle(middle, y - 18 - level * 32, radius, rounded(tone))
                    c.path(disc(middle, y - 18 - level * 32, 5), CREAM)
                    c.ring(middle, y - 18 - level * 32, 11, darker(tone, 0.3), 1.6, 0.7)
        c.box(x, y, width, 11, WALNUT, 0)
    for left in (x, x + width - 13):
        c.rect(left, top, 13, foot - top, rounded(WALNUT))
    c.box(x - 8, top - 12, width + 16, 24, WALNUT)


def sewing_machine(c, x, y):
    """An old black one, with gold on it."""
    with c.at(x, y):
        c.box(-66, -16, 132, 16, WALNUT, 4)
        c.path("M-58-16V-92Q-58-104-44-104H40Q62-104 62-80V-16H34V-64Q34-72 24-72H-30V-40H-46V-16Z",
               (lighter(INK), INK))
        c.line("M-40-90H34M48-80v50", BRASS, 3)
        c.line("M-38-40v24", STEEL, 3)
        c.circle(68, -74, 20, rounded(STEEL))
        c.box(-8, -126, 14, 22, RED, 3)


def clothes_rail(c, x, y):
    """Coats and dresses on hangers, each with its ticket."""
    c.shadow(x, y, 190)
    with c.at(x, y):
        c.line("M-150 0V-390H150V0M-174 0h48M126 0h48", IRON, 7)
        for step, left in enumerate(range(-124, 130, 40)):
            colour, length = BRIGHTS[(step * 3 + 1) % len(BRIGHTS)], c.between(190, 290)
            c.line(f"M{left} -390q10 12 0 20", STEEL, 3)
            c.path(f"M{left} -372Q{left + 26} -360 {left + 30} -330L{left + 38} {length - 360}"
                   f"Q{left} {length - 348} {left - 38} {length - 360}L{left - 30} -330Q{left - 26} -360 {left} -372Z",
                   rounded(colour))
            c.line(f"M{left} -366V{length - 360}", darker(colour), 2, 0.5)
            c.rect(left + 8, -330, 13, 18, CREAM, 2)


def dressmakers_dummy(c, x, y, scale):
    c.shadow(x, y, 90 * scale)
    with c.at(x, y, scale):
        c.line("M0-150V-20M-44 0L0-30L44 0", WALNUT, 9)
        c.path("M-18-404H18Q22-380 58-370Q66-320 44-280Q40-250 58-200Q62-170 54-146H-54Q-62-170-58-200Q-40-250-44-280"
               "Q-66-320-58-370Q-22-380-18-404Z", rounded("#ecd4b0"))
        c.line("M0-396V-148M-50-262Q0-246 50-262", darker("#ecd4b0"), 2, 0.7)
        c.ball(0, -408, 14, WALNUT)
        c.line("M-40-374Q-24-300-50-190M40-374Q28-300 44-200", YELLOW, 6)
        pins = ((-20, -330), (16, -350), (24, -300), (-28, -280), (8, -230))
        c.path("".join(disc(left, top, 3) for left, top in pins), RED)


def flower_shop(c):
    """Buckets of cut flowers on steps, ribbons over the counter, and a pile of plates that somebody may need."""
    colour = c.pick("#3c8068", "#5c7c9c", "#7c6c9c")
    wall(c, "#f4d8c8", "boards")
    windows(c, [500], 150, 250, 400, arched=True, frame=colour)
    floor(c, "#f0dcc0", "#a8b89c")
    for left in (-260, 20):
        shelf(c, left, left + 260, 250, (seedling, seedling, jar), colour)
        shelf(c, left, left + 260, 370, (seedling, seedling, jar), colour)
    for step, (top, scale) in enumerate(((560, 0.95), (690, 1.15), (830, 1.35))):
        c.box(-270, top, 520 + step * 30, 26, OAK)
        c.rect(-270, top + 26, 520 + step * 30, 110, darker(colour, 0.35))
        for x in range(-230 + step * 20, 240 + step * 20, int(92 * scale)):
            bouquet(c, x, top, scale, (c.pick(*BLOSSOMS), c.pick(*BLOSSOMS)), c.pick("#9cc8d8", STEEL, "#e8b078"))
    counter(c, 440, 900, colour, OAK, 630, 870)
    till(c, 740, 630)
    for level in range(7):
        c.ellipse(560, 624 - level * 7, 46, 9, (WHITE, "#c8d8f0"))
        c.line(f"M516 {625 - level * 7}q44 14 88 0", BLUE, 2)
    c.line("M470 90H860", WALNUT, 7)
    for x, tone in zip(range(500, 860, 60), (RED, YELLOW, PINK, TEAL, PURPLE, ORANGE)):
        c.path(f"M{x + 4} 100q18 40 0 80t6 90l-14-8q-16-40 0-84t-8-78Z", shaded(tone))
        c.circle(x, 92, 24, rounded(tone))
        c.circle(x, 92, 9, CREAM)
    hanging_plant(c, 330, 130)
    with c.foreground():
        bouquet(c, 730, 1090, 1.7, BLOSSOMS)

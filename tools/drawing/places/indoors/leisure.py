"""Where people read, train, and look at things."""

from ..canvas import BOTTOM, LEFT, MIDDLE, RIGHT, arch, around, disc, oblong, outline, rounded, sliver, spread
from ..palette import (BLOSSOMS, BRASS, BRICK, CLAY, CREAM, FLAME, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK,
                       PURPLE, RED, STONE, TEAL, WALNUT, WHITE, YELLOW, darker, lighter, shaded)
from ..scenery.foregrounds import bokeh, flowers, leaves
from ..scenery.furniture import bookcase, desk, ladder
from ..scenery.lamps import bunting, light_cone, string_lights
from ..scenery.land import masonry, paving, reflection, tile
from ..scenery.plants import DEEP_LEAF, bouquet, bush, hanging_plant, house_plant, palm
from ..scenery.rooms import SKIRTING, city_view, column, floor, garden_view, look_out, panelling, rug, wall, windows
from ..scenery.sky import motes
from ..scenery.things import book_pile, books, globe, painting, row

BONE = "#f8e8c8"


def library(c):
    wood = c.pick(WALNUT, "#70403c", "#9c6440")
    stock = (books,) * 30 + (book_pile, book_pile, globe)
    wall(c, "#68484c")
    windows(c, [500], 110, 180, 460, garden_view, arched=True, panes=(3, 4))
    panelling(c, wood)
    floor(c, "#a86c48")
    for left in (-260, -20, 220, 712):
        bookcase(c, left, 40, 340 if left > 700 else 244, stock, wood)
    c.shadow_below(LEFT, -10, RIGHT - LEFT, 260, 0.45)
    rug(c, "#983448")
    c.line("M-260 176H464", BRASS, 5)
    ladder(c, 110, 830, 670, 50)
    for left, right in ((510, 880), (-260, 50)):
        desk(c, left, right, wood, 650, 890)
        reading_lamp(c, left + 110, 650)
        row(c, left + 170, right, 650, (book_pile, globe))
    reading_lamp(c, 20, 650)
    light_cone(c, 590, 300, 80, 200, 1000, 220, c.light.sun, 0.22 * c.light.sunbeams)
    motes(c, 16, 420, 200, 720, 640)
    with c.foreground(), c.at(-50, 1040, 3.4):
        book_pile(c, 0, 0)


def reading_lamp(c, x, y):
    with c.at(x, y):
        c.glow(0, -50, 170, LAMPLIGHT, 0.4 + 0.4 * c.light.lamps)
        light_cone(c, 0, -76, 44, 0, 0, 80, opacity=0.5)
        c.line("M0-80V-4M-22-3H22M24-76v26", BRASS, 5)
        with c.shining():
            c.path("M-50-76q0-32 26-32h48q26 0 26 32Z", ("#1c7c58", "#58d08c"))
            c.rect(-50, -78, 100, 4, FLAME, 2)


def gym(c):
    colour = c.pick("#3c88c8", "#e06858", "#38a090")
    wall(c, "#ecd4b4", "bricks")
    windows(c, [-220, 60, 340, 620, 900], 60, 220, 170, city_view, frame=WHITE, panes=(3, 2))
    with c.background():
        c.band(520, SKIRTING, shaded(colour))
        c.band(494, 510, YELLOW)
    floor(c, "#e0ac6c")
    for left in (-230, -80, 70):
        c.rect(left - 8, 290, 140, 470, "#2e1646", opacity=0.12)
        c.line("".join(f"M{left} {y}h140" for y in range(300, 750, 38)), OAK, 9)
        c.line(f"M{left} 280V765M{left + 140} 280V765", darker(OAK, 0.15), 13)
    c.path("M100 410h54v110l-54 8Z", shaded(WHITE))
    c.line("M102 504l50-7M102 494l50-7", RED, 3)
    bunting(c, (200, 260), (1030, 250), 50, 20)
    for x in (530, 590):
        c.line(f"M{x} -10V380", CREAM, 5)
        c.ring(x, 402, 22, WALNUT, 7)
    for x in (250, 470):
        c.line(f"M{x} -10V640", "#c89c64", 13)
        c.line("".join(f"M{x - 5} {y}l10 7" for y in range(0, 630, 12)), WALNUT, 2, 0.7)
        c.ball(x, 644, 14, "#c89c64")
    c.line("M700 -10V300M668 340L700 296L732 340", IRON, 4)
    c.rect(652, 330, 96, 270, rounded("#d03848"), 30)
    c.rect(652, 420, 96, 50, rounded(IRON))
    for level in range(3):
        c.box(560 + c.between(-10, 10), 780 - level * 32, 330, 32, (NAVY, YELLOW, NAVY)[level], 12)
    c.ball(620, 682, 35, ORANGE)
    c.path(tile(-300, 300, 880, 1012), darker(colour, 0.4))
    c.path(tile(-298, 298, 876, 1000), shaded(colour))
    for x, radius in ((40, 34), (116, 26)):
        c.shadow(x, 860, radius * 1.6)
        c.ring(x, 860 - radius * 2, radius * 0.6, IRON, 9)
        c.ball(x, 860 - radius, radius, c.pick(TEAL, PURPLE))
    bokeh(c, (WHITE,), 2)


def museum(c):
    wall(c, c.pick("#a04850", "#3c7078", "#50588c"))
    panelling(c, STONE, 640)
    windows(c, [310], 90, 150, 400, garden_view, arched=True)
    floor(c, "#f0e0cc", "#b89c90")
    for x, y, width, height in ((70, 220, 130, 170), (80, 440, 110, 90), (-210, 240, 160, 220), (830, 200, 160, 130)):
        c.glow(x + width / 2, y + 30, width * 1.2, LAMPLIGHT, 0.5)
        painting(c, x, y, width, height)
    for x in (-10, 255, 900):
        column(c, x, 60, 780, 58)
    c.box(LEFT, 10, RIGHT - LEFT, 54, CREAM)
    c.glow(640, 360, 260, LAMPLIGHT, 0.4)
    c.box(480, 770, 520, 60, STONE)
    skeleton(c, 750, 770)
    column(c, 130, 690, 850, 70)
    c.path("M112 690l6-12C70 640 96 604 116 596v-14l-8-8h44l-8 8v14C164 604 190 640 142 678l6 12Z", rounded(CLAY))
    c.line("M98 630l10-10l11 12l11-12l11 12l11-12l10 10", INK, 4)
    c.line("M540 760Q630 850 720 760Q810 850 900 760", "#c02848", 9)
    for x in (540, 720, 900):
        c.line(f"M{x} 750V900m-22 0h44", BRASS, 8)
        c.ball(x, 744, 11, BRASS)
    motes(c, 14, 480, 100, 760, 600)
    leaves(c)


def skeleton(c, x, y):
    """A dinosaur that looks to the left."""
    with c.at(x, y):
        c.line("M-60 0V-330M130 0V-250", IRON, 4)
        c.line("M50-280L10-170L60-80L40-6H4", darker(BONE, 0.3), 15)
        spine = [(-110 + share * 400, -450 + 330 * share ** 0.55 - 70 * share) for share in spread(0, 1, 26)]
        c.line(outline(spine)[:-1], BONE, 7)
        for share in (0.3, 0.65):
            c.ball(-110 + share * 16, -450 + share * 54, 12, BONE)
        for step, (left, top) in enumerate(spine):
            c.line(f"M{left} {top}l7-{20 - step / 2}", BONE, 5)
            c.ball(left, top, 12 - step * 0.3, BONE)
            if 2 <= step <= 8:
                c.line(f"M{left} {top}q-40 {50 - abs(step - 5) * 5}-16 {116 - abs(step - 5) * 12}", BONE, 6)
        c.line("M-84-350l-50 40l-26-14m26 14l-22 10", BONE, 7)
        c.line("M30-290L-30-180L10-86L-14-6H-60", BONE, 17)
        c.ellipse(34, -286, 40, 22, shaded(BONE))
        c.path("M-96-470Q-110-530-160-522L-240-494Q-256-470-244-458L-140-456L-226-424Q-226-408-210-408L-110-430Z",
               shaded(BONE))
        c.path("".join(f"M{left} -459l5 15l5-15Z" for left in range(-240, -160, 13)), WHITE)
        c.path(disc(-138, -494, 13) + sliver(-200, -480, 40, -12, 14) + disc(-232, -482, 4), darker(WALNUT, 0.4))


def greenhouse(c):
    frame = c.pick(WHITE, "#d8f0e0")
    with c.background():
        look_out(c, oblong(LEFT, -40, RIGHT - LEFT, 810), garden_view)
        c.band(-40, SKIRTING, "#c8f0dc", 0.16)
        for radius in (190, 380, 570):
            c.line(arch(MIDDLE - radius, 400 - radius, radius * 2, 400 + radius), frame, 9)
        c.line("".join(f"M{x} 400V760"
                       for x in range(-281, RIGHT, 95)) + f"M{LEFT} 400H{RIGHT}M{LEFT} 530H{RIGHT}", frame, 5)
        c.line("".join(f"M{MIDDLE} 400l{across * 800} {down * 800}" for across, down in around(20)[11:]), frame, 5)
        masonry(c, LEFT, 660, RIGHT - LEFT, 110, BRICK)
    paving(c, SKIRTING, "#d8a080", 150)
    palm(c, 20, 780, 0.9, 50)
    for x in (-160, 210, 560, 730, 930):
        house_plant(c, x, 780, c.between(1.7, 2.2))
    for left in (-110, 530):
        desk(c, left, left + 350, "#88a898", 690, 880)
        for x in range(left + 44, left + 340, 84):
            bouquet(c, x, 690, c.between(0.8, 1.1), (c.pick(*BLOSSOMS), c.pick(*BLOSSOMS)), CLAY)
        bush(c, left + 170, 900, 210, BLOSSOMS, DEEP_LEAF)
    for x, y in ((200, 130), (570, 110), (700, 240)):
        hanging_plant(c, x, y, 1.1, CLAY)
    string_lights(c, (LEFT, 60), (RIGHT, 20), 110, 24)
    leaves(c)
    flowers(c)


def aquarium(c):
    with c.background(), c.shining():
        c.band(-40, SKIRTING + 4, ("#68dcf0", "#28a0dc", "#1860b8", "#183c88"))
        for x in range(-150, 1000, 150):
            light_cone(c, x + 90, -20, c.between(8, 34), x - 60, 700, 70, "#e0ffff", 0.3)
        for x, y in c.scatter(7, LEFT, 700, RIGHT, 770):
            c.ellipse(x, y, c.between(90, 170), c.between(80, 170), ("#2064b4", "#183c88"))
        for x, y in c.scatter(60, 330, 90, 760, 230):
            fish(c, x, y + (x - 540) ** 2 / 700, 0.26, "#b8ecff")
    with c.shining():
        for x in range(LEFT, RIGHT, 46):
            height = c.between(80, 160) + abs(x - MIDDLE) * c.between(0, 0.5)
            c.line(f"M{x} 760q-26 {-height / 6} 0 {-height / 3}t0 {-height / 3}t0 {-height / 3}",
                   c.pick("#28a890", "#208888"), 10)
        for x in (-150, 40, 150, 250, 540, 630, 730, 900):
            coral(c, x, 760, c.between(44, 66), 0, c.pick("#ff88a0", "#ffb068", "#c890f8"))
        octopus(c, 620, 390)
        for x, y in ((70, 190), (190, 260), (90, 370), (200, 450), (60, 520), (-120, 300), (880, 420), (710, 590)):
            fish(c, x, y, c.between(0.7, 1.15), c.pick(YELLOW, ORANGE, PINK))
        c.line("".join(disc(x, y, c.between(2, 7))
                       for x, y in c.scatter(60, LEFT, 40, RIGHT, 700)), "#e0ffff", 1.4, 0.55)
        c.path(f"M{LEFT} -40H{RIGHT}V300Q{MIDDLE}-220 {LEFT} 300Z", "#141c50")
        c.line(f"M{RIGHT} 300Q{MIDDLE}-220 {LEFT} 300", "#4c70b8", 10)
        c.band(SKIRTING, BOTTOM, ("#204c98", "#141848"))
        c.box(LEFT, 740, RIGHT - LEFT, 46, "#202c68")
    for x in (100, 400, 680):
        reflection(c, x, 800, 220, 90, "#68dcf8", 0.35)
    bokeh(c, ("#88e8ff",), 5)


def fish(c, x, y, scale, colour):
    with c.at(x, y, scale, c.between(-12, 12)):
        c.path("M-26 0L-52-18Q-44 0-52 18ZM-16-12Q-6-34 14-16ZM-6 14l-6 14l20-12Z", darker(colour, 0.12))
        c.path("M-32 0Q6-38 38 0Q6 36-32 0Z", shaded(colour))
        c.path(sliver(8, -18, 0, 36, 7) + sliver(-11, -14, 0, 28, 5), WHITE, 0.85)
        c.circle(24, -3, 2.8, INK)


def coral(c, x, y, length, turn, colour):
    if length > 17:
        with c.at(x, y, turn=turn):
            c.line(f"M0 0V{-length}", colour, length / 4.5)
            for side in (-1, 1):
                coral(c, 0, -length, length * c.between(0.62, 0.76), side * c.between(18, 38), colour)


def octopus(c, x, y):
    colour = "#f87868"
    with c.at(x, y, turn=10):
        for arm, tone in (("M8 20C30 80 10 110 34 150c14 20 34 0 20-12", darker(colour)),
                          ("M20 16C70 40 60 90 100 96c26 2 26-28 6-26", darker(colour)),
                          ("M26 6C70 20 90 10 104-20c8-22-18-28-20-12", colour),
                          ("M12 20C44 60 50 100 78 126", colour)):
            for mirrored in (False, True):
                with c.at(0, 0, c.between(0.88, 1.08), mirrored=mirrored):
                    c.line(arm, tone, 14)
                    c.line(arm, lighter(tone, 0.4), 3, 0.7)
        c.path("M-36 24C-30-4-56-20-54-56C-50-118 50-118 54-56C56-20 30-4 36 24Q0 44-36 24Z", (lighter(colour), colour))
        c.path(disc(18, -78, 7) + disc(32, -60, 4) + disc(2, -66, 3), lighter(colour, 0.55))
        for left in (-19, 19):
            c.circle(left, -4, 10, WHITE)
            c.circle(left - 3, -3, 5.5, INK)

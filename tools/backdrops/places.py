"""Places that only levels have, painted like those of the story (tools/drawing/places)."""

import math

from drawing.places.canvas import LEFT, MIDDLE, RIGHT, arch, disc, rounded, sliver, spread
from drawing.places.palette import (
    BLOSSOMS,
    BLUE,
    BRASS,
    BRIGHTS,
    CREAM,
    INK,
    IRON,
    LAMPLIGHT,
    OAK,
    ORANGE,
    PINK,
    PURPLE,
    RED,
    STEEL,
    TEAL,
    WALNUT,
    WHITE,
    YELLOW,
    darker,
    lighter,
    shaded,
)
from drawing.places.outdoors.outings import prizes
from drawing.places.scenery.buildings import awning, house, lighthouse, sailing_boat, terrace
from drawing.places.scenery.furniture import bookcase, counter
from drawing.places.scenery.lamps import bunting, string_lights
from drawing.places.scenery.land import fence, footpath, grass, hill, mountain, planks, water, wild_flowers
from drawing.places.scenery.plants import CHERRY, blossom, bouquet, bush, palm, pine, reeds, tree, tree_line
from drawing.places.scenery.rooms import floor, wall, windows
from drawing.places.scenery.sky import birds, sky, snowfall
from drawing.places.scenery.things import lifebuoy, row, shelf

CHOCOLATE = "#8c4c38"
MINT = "#9cdcc0"


# The sweet shop


def sweet_shop(c):
    wall(c, "#f090b0", "stripes")
    floor(c, "#fff0e4", "#f08ca8")
    shelf(c, LEFT, RIGHT, 250, (sweet_jar, sweet_jar, cake), WHITE)
    shelf(c, LEFT, RIGHT, 375, (sweet_jar, cupcake, cupcake, sweet_jar), WHITE)
    shelf(c, LEFT, RIGHT, 490, (cake, sweet_jar, cupcake), WHITE)
    awning(c, LEFT, RIGHT, 130, RED, 110)
    counter(c, LEFT, RIGHT, "#c8608c", WHITE, 640, 860)
    row(c, -240, 1000, 640, (cake, cupcake, sweet_jar, cupcake))
    for x, colour in ((150, RED), (618, TEAL), (60, YELLOW), (706, PURPLE)):
        lollipop(c, x, 700, 1.0, colour)
    for x in (118, 650):
        candy_cane(c, x, 905, 1.25, mirrored=x > MIDDLE)


def sweet_jar(c, x, foot):
    colour = c.pick(RED, YELLOW, TEAL, ORANGE, PURPLE, "#68b8f0")
    c.rect(x + 2, foot - 64, 44, 64, WHITE, 9, 0.45)
    for _, (left, top) in enumerate(c.scatter(26, x + 8, foot - 46, x + 40, foot - 7)):
        c.ball(left, top, 6, c.pick(colour, lighter(colour, 0.3), colour))
    c.rect(x + 7, foot - 58, 6, 48, WHITE, 3, 0.6)
    c.box(x + 5, foot - 76, 38, 14, colour, 5)
    return 52


def cupcake(c, x, foot):
    colour = c.pick(PINK, MINT, CREAM, "#c8a0f0", CHOCOLATE)
    c.path(f"M{x + 4} {foot - 24}h36l-7 24h-22Z", rounded(c.pick(RED, TEAL, YELLOW)))
    for half, top in ((21, 24), (16, 34), (10, 43)):
        c.rect(x + 22 - half, foot - top - 11, half * 2, 14, shaded(colour), 7)
    c.ball(x + 22, foot - 57, 6, RED)
    return 48


def cake(c, x, foot):
    icing, crumb = c.pick((PINK, CREAM), (CHOCOLATE, "#e8b888"), (MINT, WHITE), (WHITE, "#f0a8b8"))
    c.path(f"M{x + 38} {foot}l6-14h12l6 14Z", STEEL)
    c.rect(x + 4, foot - 18, 92, 6, WHITE, 3)
    c.box(x + 14, foot - 58, 72, 40, crumb, 5)
    c.path(f"M{x + 12} {foot - 60}h76v16q-9 13-18 0q-10 15-20 0q-9 13-19 0q-10 13-19 0Z", icing)
    for left in (26, 50, 74):
        c.ball(x + left, foot - 64, 7, RED)
    return 104


def lollipop(c, x, foot, scale, colour):
    with c.at(x, foot, scale):
        c.line("M0 0V-150", WHITE, 9)
        c.circle(0, -190, 48, (lighter(colour, 0.3), colour, darker(colour, 0.15)))
        c.line("M0-190c10-14 26 0 16 14s-38 8-36-14s32-34 50-14s4 50-28 48", WHITE, 7, 0.85)


def candy_cane(c, x, foot, scale, mirrored):
    c.shadow(x, foot, 60)
    stick = "M0 0V-260C0-330 90-330 90-258"
    with c.at(x, foot, scale, mirrored=mirrored):
        c.line(stick, darker(RED, 0.2), 34)
        c.line(stick, WHITE, 28)
        c.line(
            "".join(f"M-12 {y}l24-20" for y in range(-8, -250, -44)) + "M4-296l20 20M44-322l2 28M96-290l-26 10", RED, 14
        )


# The zoo


def zoo(c):
    with c.background():
        sky(c)
        birds(c, 420, 230)
        with c.distant(0.4):
            tree_line(c, 560, 120)
    grass(c, 552, "#88bc60")
    palm(c, 640, 640, 0.72, -50)
    palm(c, 60, 640, 0.8, 40)
    with c.clipped("M330 640Q520 590 1100 620V800Q700 800 520 750T330 640Z"):
        water(c, 600, 800)
    for x, y, scale in ((452, 716, 0.95), (400, 690, 0.75)):
        flamingo(c, x, y, scale)
    giraffe(c, 150, 760, 1.0)
    giraffe(c, 246, 700, 0.66)
    elephant(c, 640, 640, 0.62)
    reeds(c, 690, 770, 120)
    footpath(c, 780, 420)
    fence(c, LEFT, RIGHT, 880, 120, OAK)
    bush(c, 110, 900, 210, (YELLOW, ORANGE))
    bush(c, 670, 910, 230, (RED, PINK))


def giraffe(c, x, y, scale):
    """Looks to the right; 540 high at scale 1."""
    coat, patch = "#f8c060", "#b06838"
    c.shadow(x, y, 110 * scale)
    body = (
        "M-70-210Q-84-150-72 0H-52L-44-150H24L30 0H50Q58-120 50-200Q56-330 76-440Q80-470 60-480Q36-486 30-450"
        "Q10-320-20-226Q-56-240-70-210Z"
    )
    with c.at(x, y, scale):
        c.path(body, (lighter(coat), coat, darker(coat, 0.12)))
        with c.clipped(body):
            for left, top in c.scatter(64, -80, -450, 80, -110):
                c.ellipse(left, top, c.between(9, 15), c.between(10, 17), patch, 0.8)
        c.line("M-72-200q-22 40-10 90", coat, 6)
        c.line("M42-476l-6-40M64-480l4-38", coat, 7)
        c.path(disc(36, -520, 7) + disc(68, -522, 7), patch)
        c.path(sliver(34, -476, -44, -22, 18), coat)
        c.path("M30-482Q36-508 70-500L130-470Q150-452 132-438Q110-430 70-440Q30-446 30-482Z", shaded(coat))
        c.path("M112-474Q148-462 138-442Q124-432 104-440Z", lighter(coat, 0.5))
        c.path(disc(76, -478, 6.5) + disc(130, -458, 2.6), INK)
        c.circle(78, -481, 2.2, WHITE)


def elephant(c, x, y, scale):
    """Looks to the left; 330 high at scale 1."""
    skin = "#98a0c0"
    c.shadow(x, y, 200 * scale)
    with c.at(x, y, scale):
        c.path("M-120-210Q-90-320 60-310Q190-300 186-150V0H120V-90H10V0H-56V-100Q-110-120-120-210Z", shaded(skin))
        c.line("M184-220q30 40 14 90", skin, 8)
        c.path(
            "M-60-330Q-170-350-190-240Q-200-180-196-90Q-196-30-236-34Q-246-56-258-44Q-262 0-214-4Q-164-8-158-90"
            "Q-156-140-130-160Q-50-170-40-250Z",
            (lighter(skin), skin, darker(skin, 0.1)),
        )
        c.path("M-96-300Q-20-370 20-290Q40-200-30-150Q-90-150-100-230Z", shaded(darker(skin, 0.08)))
        c.path("M-80-290Q-20-340 6-284Q20-210-34-172Q-76-176-84-236Z", "#e8a8b8", 0.6)
        c.path("M-158-150Q-190-110-214-130Q-186-170-160-176Z", WHITE)
        c.circle(-146, -254, 8, INK)
        c.circle(-148, -257, 2.6, WHITE)


def flamingo(c, x, y, scale):
    with c.at(x, y, scale):
        c.path(sliver(-44, 2, 88, 0, 6), WHITE, 0.5)
        c.line("M4-80V0M4-60l26 16l-22 14", "#f07890", 4)
        c.line("M-22-100C-60-130-10-160-30-190", "#ff90a8", 10)
        c.path("M-34-104Q-10-130 30-112L62-92Q30-66-6-74Q-32-80-34-104Z", shaded("#ff90a8"))
        c.ball(-34, -194, 12, "#ff90a8")
        c.path("M-44-198q-16 4-14 20q10-4 16-10Z", INK)


# The wedding


def wedding(c):
    with c.background():
        sky(c)
        with c.distant(0.4):
            tree_line(c, 560, 130)
    grass(c, 552, "#84bc70")
    tree(c, -30, 700, 1.35, CHERRY)
    tree(c, 800, 700, 1.35, CHERRY)
    c.path("M330 620H438L560 1064H208Z", (lighter(RED, 0.2), RED))
    flower_arch(c, MIDDLE, 640)
    for y, scale in ((690, 0.7), (760, 0.95), (850, 1.25)):
        for side in (-1, 1):
            for place in (0, 1):
                white_chair(c, MIDDLE + side * (130 + place * 92) * scale, y, scale)
    for x, colour in ((110, RED), (150, PINK), (628, PINK), (664, RED)):
        heart_balloon(c, x, c.between(330, 410), colour)
    string_lights(c, (LEFT, 180), (MIDDLE, 130), 70, 18)
    string_lights(c, (MIDDLE, 130), (RIGHT, 180), 70, 18)
    wild_flowers(c, 50, 780, (WHITE, PINK))
    bouquet(c, 190, 900, 1.3, (WHITE, PINK, RED))
    bouquet(c, 578, 900, 1.3, (WHITE, PINK, RED))


def flower_arch(c, x, foot):
    c.glow(x, foot - 170, 260, LAMPLIGHT, 0.5)
    c.line(f"M{x - 110} {foot}V{foot - 200}a110 110 0 0 1 220 0V{foot}", WHITE, 15)
    for step in spread(0, 1, 58):
        along = step * 745
        if along < 200:
            left, top = -110, -along
        elif along > 545:
            left, top = 110, along - 745
        else:
            turn = (along - 200) / 110
            left, top = -110 * math.cos(turn), -200 - 110 * math.sin(turn)
        c.path(sliver(x + left, foot + top, c.between(-26, 26), c.between(-26, 26), 12), "#4c9860")
        blossom(
            c,
            x + left + c.between(-9, 9),
            foot + top + c.between(-9, 9),
            c.between(11, 19),
            c.pick(WHITE, PINK, RED, "#ffd0dc"),
        )
    with c.at(x, foot - 318, 0.9):
        c.path(HEART, shaded(RED))


HEART = "M0 34C-60-8-44-48-18-44Q-4-42 0-26Q4-42 18-44C44-48 60-8 0 34Z"


def heart_balloon(c, x, y, colour):
    c.line(f"M{x} {y + 40}Q{x + 14} {y + 150} {x} {y + 330}", WHITE, 2, 0.7)
    with c.at(x, y, 1.15), c.lamplit():
        c.path(HEART, (lighter(colour, 0.3), colour, darker(colour, 0.15)))
        c.ellipse(-20, -24, 7, 11, WHITE, 0.6)


def white_chair(c, x, y, scale):
    c.shadow(x, y, 46 * scale)
    with c.at(x, y, scale):
        c.line("M-26 0V-140M26 0V-140", WHITE, 7)
        c.path("M-30-150Q0-166 30-150V-74H-30Z", shaded(WHITE))
        c.box(-32, -72, 64, 12, WHITE, 5)
        c.path("M0-112l-26-13v26ZM0-112l26-13v26ZM-4-108l-10 40h10l4-28l4 28h10l-10-40Z", PINK)
        c.ball(0, -112, 6, RED)


# The toy shop


def toy_shop(c):
    wall(c, "#68a8d8", "stripes")
    windows(c, [290], 150, 188, 400, arched=True, frame=WHITE)
    floor(c, "#f0c888")
    for left in (-210, 26, 506, 742):
        bookcase(
            c, left, 150, 236, (toy_bear, bricks, ball, toy_bear, drum), RED if left in (26, 742) else YELLOW, gap=110
        )
    bunting(c, (LEFT, 60), (RIGHT, 60), 60, 26, 38)
    rocking_horse(c, 560, 880)
    with c.at(180, 880, 2.1):
        prizes(c, 0, 0)
    for x, y, colour in ((290, 890, RED), (690, 900, TEAL)):
        c.shadow(x, y, 46)
        c.ball(x, y - 34, 34, colour)


def toy_bear(c, x, foot):
    prizes(c, x + 27, foot)
    return 58


def ball(c, x, foot):
    c.ball(x + 24, foot - 23, 23, c.pick(*BRIGHTS))
    return 54


def bricks(c, x, foot):
    for left, top in ((0, 0), (30, 0), (15, 28)):
        c.box(x + left, foot - top - 28, 28, 28, c.pick(*BRIGHTS), 3)
    return 66


def drum(c, x, foot):
    c.rect(x + 2, foot - 40, 54, 40, rounded(RED), 4)
    c.line(f"M{x + 4} {foot - 34}l12 28l12-28l12 28l12-28", YELLOW, 3)
    c.rect(x, foot - 46, 58, 9, WHITE, 4)
    c.rect(x, foot - 7, 58, 7, BRASS, 3)
    return 66


def rocking_horse(c, x, foot):
    c.shadow(x, foot, 150)
    with c.at(x, foot, 0.9):
        c.line("M-130-36Q0 30 130-36", RED, 13)
        c.line("M-60-100L-74-16M50-100L66-16", OAK, 15)
        c.path("M-84-130Q-60-170 10-158Q30-230 84-244L122-206Q112-186 88-192Q70-120 60-96Q-20-76-76-92Z", shaded(CREAM))
        c.line("M14-166Q30-236 76-250M-84-126q-36 10-30 60", WALNUT, 15)
        c.path("M-40-160Q-10-150 12-158V-116Q-14-104-40-116Z", shaded(RED))
        c.path(disc(92, -222, 5), INK)


# The meadow where hot-air balloons rise


def balloon_meadow(c):
    with c.background():
        sky(c, 3)
        with c.distant(0.5):
            hill(c, 500, 470, "#68a878")
            tree_line(c, 560, 50)
        for x, y, scale, colours in ((300, 330, 0.3, (BLUE, WHITE)), (470, 250, 0.24, (ORANGE, CREAM))):
            with c.distant(0.25):
                hot_air_balloon(c, x, y, scale, colours)
    grass(c, 552)
    wild_flowers(c, 120, 640, BLOSSOMS)
    footpath(c, 560, 330)
    hot_air_balloon(c, 150, 330, 0.86, (RED, YELLOW))
    hot_air_balloon(c, 622, 372, 0.92, (PURPLE, PINK))
    hot_air_balloon(c, 396, 384, 0.5, (TEAL, CREAM))
    fence(c, LEFT, RIGHT, 880, 110, WHITE)


def hot_air_balloon(c, x, y, scale, colours):
    """Placed by the middle of its envelope, which is 260 wide at scale 1."""
    with c.at(x, y, scale, c.between(-4, 4)), c.lamplit():
        c.glow(0, 90, 200, LAMPLIGHT, 0.4 * c.light.lamps)
        c.line("M-34 148L-24 218M34 148L24 218M0 150V218", WALNUT, 4)
        for step, half in enumerate((130, 104, 74, 42, 14)):
            colour = colours[step % 2]
            c.path(
                f"M0-140C{-half * 1.35}-140 {-half * 1.4} 20 {-half * 0.3} 150H{half * 0.3}"
                f"C{half * 1.4} 20 {half * 1.35}-140 0-140Z",
                (lighter(colour, 0.2), colour, darker(colour, 0.15)),
            )
        c.box(-28, 216, 56, 40, OAK, 7)


# The harbour, full of sails


def harbour(c):
    with c.background():
        sky(c, 3)
        birds(c, 400, 250)
        with c.distant(0.35):
            terrace(c, LEFT, RIGHT, 548, 0.34, (2, 3, 4))
            lighthouse(c, 384, 552, 1.25)
        water(c, 548)
    for x, y, scale in ((300, 590, 0.55), (470, 600, 0.6), (176, 690, 2.2), (606, 710, 2.3), (-70, 760, 2.1)):
        sailing_boat(c, x, y, scale)
    planks(c, 830, "#c89874", 110)
    c.box(LEFT, 816, RIGHT - LEFT, 20, OAK)
    for x in (150, 618):
        c.rect(x - 17, 760, 34, 90, rounded(IRON), 6)
        c.box(x - 26, 752, 52, 18, IRON, 8)
    lifebuoy(c, 384, 880, 40)
    string_lights(c, (LEFT, 150), (RIGHT, 150), 90, 30, 6, (LAMPLIGHT, PINK))


# Snow


def snow(c):
    c.snowy = True
    with c.background():
        sky(c, 2)
        with c.distant(0.35):
            for x, top in ((60, 330), (400, 360), (700, 320)):
                mountain(c, x, top, 330, "#98a8d8", 570, 0.7)
    grass(c, 575)
    with c.distant(0.12):
        house(c, 384, 640, 0.8, 2, 3, CREAM)
        for x, height in ((250, 250), (520, 270)):
            pine(c, x, 650, height)
    pine(c, 140, 770, 530)
    pine(c, 640, 780, 550)
    snowman(c, 236, 820, 1.0)
    snowman(c, 540, 810, 0.8)
    snowfall(c, 300, 1.5)


def snowman(c, x, foot, scale):
    """320 high at scale 1."""
    c.shadow(x, foot, 110 * scale)
    with c.at(x, foot, scale):
        c.line("M-50-170l-66-50m20 16l-24 4M50-170l66-50m-20 16l24 4", WALNUT, 7)
        for y, radius in ((-62, 74), (-166, 54), (-248, 40)):
            c.ball(0, y, radius, "#f4f6ff")
        c.path("M-44-216Q0-190 44-216V-198Q0-172-44-198ZM20-200l16 62l-24 4l-10-60Z", RED)
        c.path("M-4-248L40-238L-4-232Z", ORANGE)
        c.path(disc(-13, -260, 5) + disc(13, -260, 5) + disc(0, -150, 5) + disc(0, -176, 5), INK)
        c.path("M-46-280H46V-270H-46ZM-28-330H28V-280H-28Z", INK)
        c.rect(-28, -294, 56, 12, RED)


PLACES = {
    "harbour": (harbour, False),
    "snow": (snow, False),
    "balloon-meadow": (balloon_meadow, False),
    "sweet-shop": (sweet_shop, True),
    "zoo": (zoo, False),
    "wedding": (wedding, False),
    "toy-shop": (toy_shop, True),
}

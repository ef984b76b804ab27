"""Where people go for a day out."""

import math

from ..canvas import (BOTTOM, HORIZON, LEFT, MIDDLE, RIGHT, Across, arch, around, disc, oblong, outline, rounded,
                      size_at, sliver, spokes, spread)
from ..palette import (BLUE, BRIGHTS, CREAM, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PINK, PURPLE, RED, STEEL, TEAL,
                       WALNUT, WHITE, YELLOW, darker, lighter, shaded)
from ..scenery.buildings import GLASS, pane, passer_by, stall
from ..scenery.foregrounds import bokeh, grasses
from ..scenery.furniture import packing_case
from ..scenery.lamps import bulb, bunting, light_cone, sag, string_lights
from ..scenery.land import grass, hill, paving, planks, puddles, rows, tile
from ..scenery.plants import tree_line
from ..scenery.sky import cloud, sky


def airfield(c):
    paint = c.pick(YELLOW, RED, "#48b0c0")  # Before the weather, so that a pilot keeps her aeroplane in every light.
    with c.background():
        sky(c, 5)
        with c.distant(0.5):
            hill(c, 470, 500, "#68a878")
            tree_line(c, 548, 40)
    grass(c, 545, "#90bc64")
    c.path(tile(-900, 1500, 640, BOTTOM) + tile(-420, 420, 546, 641), ("#b8b0c0", "#787090"))
    for y in (570, 610, 690, 820):
        c.path(tile(-12, 12, y, y + (y - HORIZON) * 0.3), WHITE, 0.8)
    c.line(f"M{LEFT} 900Q200 860 {RIGHT} 930", YELLOW, 7, 0.8)
    puddles(c, 720)
    with c.distant(0.12), c.at(60, 640):
        c.path("M-250 0V-110C-200-330 160-330 210-110V0Z", rounded("#a8bcc8"))
        c.line("M-254-106C-200-334 160-334 214-106", RED, 13)
        c.line("".join(f"M{left} 0V-160" for left in range(-230, 210, 20)), darker(STEEL), 2, 0.5)
        c.rect(-130, -160, 240, 160, ("#383050", "#685870"))
        c.glow(-10, -70, 150, LAMPLIGHT, 0.8 * c.light.lamps, 100)
        packing_case(c, 50, 0, 0.5)
        for left in range(-100, 70, 44):
            pane(c, oblong(left, -220, 36, 30), 2)
    c.line("M190 720V170", WHITE, 7)
    with c.at(188, 196, turn=-14):
        for step in range(5):
            half, left = 25 - step * 3, -14 - step * 28
            c.polygon([(left, -half), (left - 28, 3 - half), (left - 28, half - 3), (left, half)],
                      shaded(WHITE if step % 2 else "#ff6838"))
        c.line("M-14-25L0 0L-14 25", IRON, 1.5)
    aeroplane(c, 660, 780, paint)
    for x in range(-200, 300, 110):
        bulb(c, x, 660, 4, "#78b8ff")
    grasses(c)


def aeroplane(c, x, y, colour):
    """A biplane, seen from the front."""
    c.shadow(x, y, 330, 30)
    with c.at(x, y):
        c.path("M-7-240Q0-400 7-240Z", darker(colour))
        c.line("M-30-130L-76-30M30-130L76-30M-76-30H76", IRON, 7)
        c.line("M-230-296V-140M230-296V-140M-50-296L-36-230M50-296L36-230", WALNUT, 6)
        c.line("M-230-296L-60-140M-230-140L-60-296M230-296L60-140M230-140L60-296", IRON, 1.5)
        for top, half in ((-316, 300), (-148, 270)):
            c.box(-half, top, half * 2, 26, colour, 13)
            for side in (-1, 1):
                c.rect(side * (half - 56) - 14, top, 28, 24, WHITE)
        c.path(arch(-30, -272, 60, 50), GLASS, 0.8)
        c.ball(0, -176, 70, colour)
        c.circle(0, -174, 48, INK)
        c.line(spokes(0, -174, 18, 40, 9), STEEL, 9)
        c.path(sliver(0, -174, 74, -104, 22) + sliver(0, -174, -74, 104, 22), shaded(OAK))
        c.ball(0, -174, 17, WHITE)
        for left in (-92, 62):
            c.rect(left, -66, 30, 66, rounded("#443c58"), 14)


def funfair(c):
    with c.background():
        sky(c, 3)
        with c.distant(0.2):
            roller_coaster(c)
        with c.distant(0.35):
            tree_line(c, 604, 44)
        with c.distant(0.1):
            big_wheel(c, 150, 290, 215)
    with c.lamplit():
        paving(c, 600, "#98809c" if c.light.moon else "#c8a8a8", 100)
    c.glow(MIDDLE, 620, 500, "#ff88a8", 0.5 * c.light.lamps, 120)
    with c.at(430, 630), c.lamplit():
        c.rect(-100, -100, 200, 100, Across((RED, CREAM) * 6))
        for step, left in enumerate(range(-120, 120, 30)):
            c.path(f"M0-200Q{left * 0.3}-140 {left}-100q15 22 30 0Q{left * 0.3 + 9}-140 0-200Z",
                   CREAM if step % 2 else RED)
        c.path("M-30 0L0-80L30 0Z", INK)
    for x, y in ((250, 650), (520, 660), (300, 640)):
        passer_by(c, x, y, 440 * size_at(y))
    for x, y, scale in ((-200, 780, 0.75), (60, 760, 0.62), (700, 790, 0.78), (970, 790, 0.78)):
        stall(c, x, y, scale, c.pick(RED, PURPLE, TEAL), prizes)
        string_lights(c, (x - 160 * scale, y - 466 * scale), (x + 160 * scale, y - 466 * scale), 0, 9, 3.5)
    bunting(c, (330, -10), (RIGHT, 130), 60, 16)
    for x, y in c.scatter(8, 470, 420, 550, 520):
        c.line(f"M{x} {y}L516 690", WHITE, 1, 0.6)
        with c.lamplit():
            c.ball(x, y, 25, c.pick(*BRIGHTS))
    bokeh(c, (LAMPLIGHT, PINK, "#88d8ff"))


def prizes(c, x, y):
    """A toy bear."""
    fur = c.pick(OAK, PINK, "#98c8f0", YELLOW)
    with c.at(x, y):
        for left, top, radius in ((0, -24, 25), (-20, -9, 10), (20, -9, 10), (-16, -78, 9), (16, -78, 9), (0, -62, 21)):
            c.circle(left, top, radius, shaded(fur))
        c.ellipse(0, -55, 9, 7, CREAM)
        c.path(disc(-8, -66, 2.2) + disc(8, -66, 2.2) + disc(0, -57, 3), INK)


def big_wheel(c, x, y, radius):
    c.glow(x, y, radius * 1.5, "#ff88c0", 0.45 * c.light.lamps)
    c.line(spokes(x, y, 0, radius, 24) + disc(x, y, radius * 0.5), PURPLE, 3)
    c.line(disc(x, y, radius) + disc(x, y, radius * 0.88), PURPLE, 7)
    c.line(f"M{x - 110} 610L{x} {y}L{x + 110} 610", NAVY, 12)
    for step, (across, down) in enumerate(around(12)):
        with c.at(x + across * radius, y + down * radius), c.lamplit():
            colour = BRIGHTS[step % 6]
            c.line("M-17 12v20M17 12v20", WHITE, 2.5)
            c.path("M-24 14Q0-10 24 14ZM-23 30h46q0 22-23 22t-23-22Z", shaded(colour))
    for share in (0.3, 0.5, 0.7, 0.88):
        for across, down in around(24):
            bulb(c, x + across * radius * share, y + down * radius * share, 2.6, PINK if share == 0.5 else LAMPLIGHT)
    c.ball(x, y, 20, RED)


def roller_coaster(c):
    """An old wooden one: two hills of trestles."""
    track = [(x, 330 - 120 * math.cos((x - 670) / 74) + abs(x - 660) * 0.12) for x in range(376, RIGHT, 8)]
    timber = "#b07850"
    with c.clipped(outline(track + [(RIGHT, 604), (376, 604)])):
        braces = "".join(f"M{x} 610l56-120M{x} 490l56 120M{x} 490l56-120M{x} 370l56 120M{x} 370l56-120M{x} 250l56 120"
                         for x in range(360, RIGHT, 28))
        c.line(braces, darker(timber, 0.1), 2)
        c.line("".join(f"M376 {y}H{RIGHT}" for y in range(250, 610, 40)), lighter(timber), 4)
    c.line("".join(f"M{x} {y}V604" for x, y in track[::3]), timber, 5)
    c.line(outline(track)[:-1], lighter(timber, 0.3), 13)
    c.line(outline([(x, y - 5) for x, y in track])[:-1], RED, 5)
    for x, y in track[30:44:4]:
        c.circle(x, y - 27, 6, INK)
        c.box(x - 15, y - 25, 30, 19, YELLOW, 6)


def stadium(c):
    team = c.pick(RED, BLUE, ORANGE)
    with c.background():
        sky(c, 3)
        for x in (-170, 110, 700, 940):
            floodlight(c, x, 225)
        with c.distant(0.15), c.lamplit():
            stands(c, team)
    with c.lamplit():
        pitch(c)
    bokeh(c, (WHITE, team), 3)


def pitch(c):
    c.band(600, BOTTOM, ("#68d070", "#289858"))
    for upper, lower in list(rows(600, 18))[::2]:
        c.band(upper, lower, "#186c48", 0.2)
    c.line(f"M{LEFT} 660H{RIGHT}M520 660L440 740H{RIGHT}M{LEFT} 900Q100 790 {RIGHT} 850", WHITE, 5, 0.85)
    c.glow(MIDDLE, 780, 600, "#f0ffc0", 0.5 * c.light.lamps, 190)
    net = "".join(f"M{x} 470l14 180" for x in range(560, 940, 16)) + "".join(f"M560 {y}H940"
                                                                             for y in range(484, 660, 16))
    c.line(net, WHITE, 1.3, 0.65)
    c.line("M556 664V468H940V664", WHITE, 9)
    c.line("M90 780V570", WHITE, 5)
    c.path("M92 570q30 4 60 22q-30 16-60 22Z", YELLOW)
    c.shadow(640, 920, 70)
    c.ball(640, 876, 46, WHITE)
    with c.clipped(disc(640, 876, 46)):
        for x, y in [(640, 876)] + [(640 + across * 44, 876 + down * 44) for across, down in around(5)]:
            c.polygon([(x + across * 15, y + down * 15) for across, down in around(5)], INK)


def floodlight(c, x, y):
    c.line(f"M{x - 12} 400L{x - 5} {y}h10L{x + 12} 400", STEEL, 5)
    c.box(x - 58, y - 38, 116, 72, IRON, 8)
    light_cone(c, x, y, 50, MIDDLE + (x - MIDDLE) * 0.4, 700, 230, "#f0f8ff", 0.3 * c.light.lamps)
    for left in spread(x - 39, x + 39, 4):
        for top in (y - 18, y + 12):
            bulb(c, left, top, 10, "#e0f0ff")


def stands(c, team):
    c.path(f"M{LEFT} 280Q{MIDDLE} 400 {RIGHT} 280V604H{LEFT}Z", ("#303058", "#686890"))
    for tier in range(12):
        if tier == 5:
            c.line(f"M{LEFT} 426Q{MIDDLE} 496 {RIGHT} 426", WHITE, 13)
            continue
        _, seats = sag((LEFT, 322 + tier * 21), (RIGHT, 322 + tier * 21), 55 - tier * 4, 84)
        shirts = {colour: "" for colour in (team, darker(team), WHITE, YELLOW, NAVY)}
        heads = ""
        for x, y in seats:
            x += c.between(-3, 3)
            shirts[c.pick(*shirts)] += arch(round(x - 6), round(y), 12, 14)
            heads += disc(x, y - 3, 3.8)
        for colour, shapes in shirts.items():
            c.path(shapes, colour)
        c.path(heads, "#d8a080")
    c.line(f"M{LEFT} 280Q{MIDDLE} 400 {RIGHT} 280", WHITE, 20)
    for step, x in enumerate(range(LEFT, RIGHT, 110)):
        c.box(x, 572, 109, 32, (team, WHITE, NAVY)[step % 3], 1)


def flying_farm(c):
    """On the deck of an airship: beds of turnips, a rail, and clouds on all sides."""
    with c.background():
        sky(c, 6)
        with c.shining():
            for x, y, scale in ((100, 560, 1.3), (640, 600, 1.5), (380, 640, 1.7), (-60, 680, 1.8), (820, 700, 1.8)):
                cloud(c, x, y, scale, c.light.cloud[0])
    envelope(c, MIDDLE, -150, 2.0)
    for x, top in ((-60, 60), (130, 100), (640, 100), (830, 60)):
        c.line(f"M{x} {top}L{MIDDLE + (x - MIDDLE) * 1.15} 700", "#d8b888", 7)
    planks(c, 720, "#c08c5c", 90)
    c.line("".join(f"M{x} 590V730" for x in range(LEFT, RIGHT, 74)), OAK, 9)
    c.box(LEFT, 578, RIGHT - LEFT, 20, WALNUT, 8)
    c.shadow_below(LEFT, 726, RIGHT - LEFT, 40)
    for x, y, scale in ((110, 800, 0.9), (660, 800, 0.9), (40, 930, 1.25), (740, 930, 1.25)):
        turnip_bed(c, x, y, scale)
    bunting(c, (LEFT, 250), (RIGHT, 250), 50, 18)


def envelope(c, x, y, scale):
    """What keeps an airship up: striped, and a little patched. 380 long at scale 1."""
    with c.at(x, y, scale):
        shape = "M-190 0Q-150-96 0-96T190 0Q150 96 0 96T-190 0Z"
        c.path(shape, ("#f8f0d8", "#f0c880"))
        with c.clipped(shape):
            for step, left in enumerate(range(-190, 190, 54)):
                if step % 2:
                    bend = left * 0.16
                    c.path(f"M{left} -100q{bend - 6} 100 0 200h54q{bend + 8} -100 0 -200Z", shaded("#9a4fc4"))
            c.path("M-190 20Q0 120 190 20V110H-190Z", "#5c2c80", 0.3)
        c.path("M60 20l30-8l8 28l-30 8Z", ORANGE)
        c.line("M64 24l26-6M70 42l24-6", CREAM, 2)


def turnip_bed(c, x, y, scale):
    c.shadow(x, y, 130 * scale)
    with c.at(x, y, scale):
        c.rect(-110, -66, 220, 30, ("#8c5c44", "#6c4438"), 6)
        for left in (-84, -42, 0, 42, 84):
            for turn in (-34, -12, 12, 34):
                with c.at(left, -72, turn=turn):
                    c.path("M0 0C-13-14-12-40 0-56C12-40 13-14 0 0Z", shaded("#4ca85c"))
            c.path(f"M{left - 16} -58q-2-20 16-22q18 2 16 22Z", ("#b868d8", "#f4e4f0"))
        for top in (-52, -26):
            c.box(-118, top, 236, 26, OAK, 3)


def moored_airship(c):
    """It waits over a meadow, on two ropes, with its ladder down."""
    with c.background():
        sky(c, 3)
        with c.distant(0.45):
            hill(c, 470, 500, "#68a878")
            tree_line(c, 552, 44)
    grass(c, 550, "#90c468")
    with c.distant(0.04):
        envelope(c, 560, 190, 1.0)
        c.line("M430 250L470 340M560 286V340M690 250L650 340M400 226L250 700M720 226L800 690", "#c8a070", 4)
        c.path("M440 340H690L660 416H480Z", shaded(WALNUT))
        c.box(430, 330, 270, 18, OAK, 6)
        for left in range(456, 680, 36):
            c.path(f"M{left} 330q-12-20-4-30q10 8 10 30ZM{left + 6} 330q10-20 4-28q-10 8-10 28Z", "#4ca85c")
        c.line("M640 414V690M676 414V690" + "".join(f"M640 {y}h36" for y in range(436, 690, 28)), "#d8b888", 5)
    for x, y in ((250, 706), (800, 696)):
        c.shadow(x, y, 40)
        c.path(f"M{x - 10} {y}l4-44h12l4 44Z", rounded(WALNUT))
    for x, y, scale in ((110, 800, 0.9), (700, 860, 0.9)):
        turnip_bed(c, x, y, scale)
    grasses(c)

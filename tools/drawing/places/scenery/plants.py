"""Trees, bushes, flowers and house plants."""

import math

from ...colour import mix
from ..canvas import LEFT, RIGHT, Across, disc, outline, rounded, sliver, spread
from ..palette import BLOSSOMS, CLAY, WHITE, YELLOW, darker, lighter

LEAF = "#56a85a"
DEEP_LEAF = "#2c7c5c"
AUTUMN = "#ee8c38"
CHERRY = "#ffa8c4"
BARK = "#7c5444"


def foliage(c, x, y, radius_x, radius_y, colour=LEAF, leaf=13):
    """A mass of leaves in four tones, each a smaller cloud nearer to the sun than the last."""
    shade = mix(colour, "#143c54" if colour in (LEAF, DEEP_LEAF) else "#702858", 0.45)
    tones = (shade, mix(shade, colour, 0.55), colour, c.sunlit(mix(colour, "#f0f890", 0.2), 0.3))
    if c.snowy:
        tones = ("#587c90", "#94acc8", "#dce4f8", "#ffffff")
    for step, tone in enumerate(tones):
        reach = 1 - step * 0.19
        middle_x, middle_y = x + radius_x * step * 0.085, y - radius_y * step * 0.15
        puffs, leaves = "", ""
        for angle in spread(0, math.tau, max(9, int((radius_x + radius_y) * reach / leaf * 2.6))):
            out_x, out_y = math.cos(angle) * radius_x * reach, math.sin(angle) * radius_y * reach
            inner, outer, turn = c.between(0.55, 0.85), c.between(0.8, 1.04), angle + c.between(-1.1, 1.1)
            puffs += disc(middle_x + out_x * inner, middle_y + out_y * inner, leaf * c.between(0.6, 1.15))
            leaves += sliver(middle_x + out_x * outer, middle_y + out_y * outer,
                             math.cos(turn) * leaf * 1.2, math.sin(turn) * leaf * 1.2 + leaf * 0.3, leaf * 0.55)
        c.ellipse(middle_x, middle_y, radius_x * reach * 0.72, radius_y * reach * 0.72, tone)
        c.path(puffs + leaves, tone)
    gaps = c.scatter(int(radius_x * radius_y / leaf ** 2 * 0.6), x - radius_x * 0.3, y - radius_y * 0.75,
                     x + radius_x * 0.6, y)
    c.path("".join(sliver(left, top, c.between(-leaf, leaf), leaf * 0.8, leaf * 0.5) for left, top in gaps), tones[2])


def tree(c, x, y, scale, colour=LEAF):
    """About 520 high at scale 1."""
    c.shadow(x - 30 * scale, y, 190 * scale, opacity=0.4)
    with c.at(x, y, scale):
        leaf = 12 / min(1, scale) ** 0.6
        foliage(c, 0, -370, 150, 110, colour, leaf)
        c.path("M-32 2Q-14-20-16-150Q-20-220-92-300L-82-308Q-30-262-8-218Q-6-290-14-360H4Q14-290 12-236"
               "Q40-280 92-312L98-302Q30-240 18-160Q14-30 34 2Z", rounded(BARK))
        c.line("M-6-20q4-50-2-90M6-120q-2-40 2-70", darker(BARK), 2, 0.6)
        for left, top in ((-10, -455), (-105, -395), (100, -400), (-135, -310), (130, -315), (10, -370)):
            foliage(c, left + c.between(-14, 14), top + c.between(-14, 14), c.between(70, 92), 60, colour, leaf)


def pine(c, x, y, height, colour="#2c7464"):
    c.rect(x - height * 0.018, y - height * 0.2, height * 0.036, height * 0.2, darker(BARK))
    for share in spread(0.1, 0.8, 7 if height > 110 else 4):
        foot, half, rise = y - height * share, height * 0.25 * (1.04 - share), height * (0.3 - share * 0.12)
        hem = [(x + half * across, foot + (step % 2 - abs(across)) * height * c.between(0.02, 0.035))
               for step, across in enumerate(spread(-1, 1, 11))]
        waist = [(x + half * 0.35, foot - rise * 0.5), (x, foot - rise)]
        c.polygon(hem + waist + [(x - half * 0.35, foot - rise * 0.5)], (darker(colour, 0.4), darker(colour, 0.08)))
        if c.snowy:
            drift = [(x + (left - x) * 0.92, top - rise * 0.13) for left, top in hem]
            c.polygon(drift + waist + [(x - half * 0.35, foot - rise * 0.5)], Across(("#a8b8e8", WHITE)))
        else:
            c.polygon(hem[6:] + waist, c.sunlit(colour, 0.22), 0.8)


def tree_line(c, y, height, colour=LEAF, left=LEFT, right=RIGHT):
    """A distant wood."""
    for x in spread(left, right, int((right - left) / height * 1.3) + 2):
        size = height * c.between(0.42, 0.7)
        foliage(c, x, y - size * 0.6, size * 1.15, size, colour, max(5, height / 11))


def cypress(c, x, y, height):
    c.path(f"M{x} {y}c{-height * 0.2} 0 {-height * 0.1} {-height * 0.7} 0 {-height}"
           f"c{height * 0.1} {height * 0.3} {height * 0.2} {height} 0 {height}Z", rounded("#34745a"))


def frond(c, x, y, length, turn, colour, droop=0.35):
    """A feathered leaf of a palm or a fern; `turn` 0 points up."""
    with c.at(x, y, length / 100, turn, mirrored=turn < 0):
        blades = ""
        for share in spread(0.14, 1, 17):
            left, top, size = 100 * droop * share ** 2, -100 * share + 12 * share ** 3, 25 * math.sin(share * 2.5 + 0.3)
            blades += sliver(left, top, size, -size * (0.5 - share * 0.7), 3.4)
            blades += sliver(left, top, -size * (1 - share * 0.8), -size * (0.5 + share * 0.5), 3.4)
        c.path(blades, (c.sunlit(colour, 0.25), darker(colour, 0.15)))
        c.line(f"M0 0Q0-56 {100 * droop}-88", darker(colour, 0.1), 1.4)


def palm(c, x, y, scale, lean=70):
    c.shadow(x, y, 120 * scale)
    with c.at(x, y, scale):
        c.path(f"M-20 0Q-20-300 {lean - 10}-560h20Q10-300 20 0Z", rounded("#a87c58"))
        rings = (f"M{lean * share ** 2 - 17 + share * 6:.0f} {-570 * share:.0f}q14 7 {32 - share * 13:.0f} 1"
                 for share in spread(0.05, 0.95, 20))
        c.line("".join(rings), darker("#a87c58", 0.4), 2, 0.5)
        for turn in (-125, 120, -90, 85, -55, 50, -22, 14):
            frond(c, lean, -560, c.between(190, 230), turn, c.pick(LEAF, DEEP_LEAF), 0.5)
        for offset in (-13, 12, 0):
            c.ball(lean + offset, -540 - abs(offset) * 0.7, 13, BARK)


def leaf(c, x, y, length, turn, colour, stalk=0.0):
    """One broad leaf, on a stalk of `stalk` times its length."""
    with c.at(x, y, length / 100, turn):
        c.line(f"M0 0V{-100 * stalk - 5}", darker(colour, 0.1), 3)
        with c.at(0, -100 * stalk, turn=turn * 0.4 * stalk):
            c.path("M0 0C-40-12-34-70 0-104C34-70 40-12 0 0Z", (c.sunlit(colour, 0.25), colour))
            c.path("M0 0C-40-12-34-70 0-104Q-5-50 0 0Z", "#12304a", 0.24)
            c.line("M0 0Q-5-50 0-96M-1-18l20-16M-2-38l20-18M-2-58l14-16M-1-18l-20-14M-2-38l-19-16", lighter(colour),
                   1.2, 0.5)


def pot(c, x, y, scale, colour=CLAY):
    c.shadow(x, y, 56 * scale)
    with c.at(x, y, scale):
        c.path("M-34-58H34L27-4Q26 0 22 0H-22Q-26 0-27-4Z", rounded(colour))
        c.box(-38, -66, 76, 14, colour, 4)


def house_plant(c, x, y, scale, colour=CLAY):
    """About 230 high at scale 1."""
    feathered = c.chance(0.4)
    with c.at(x, y, scale):
        for turn in (-44, 42, -8, 22, -26, 6, -58, 56):
            green = c.pick(LEAF, DEEP_LEAF, "#3f9a6a")
            if feathered:
                frond(c, 0, -58, c.between(150, 200) - abs(turn), turn * 0.7, green)
            else:
                leaf(c, 0, -58, c.between(66, 84), turn * 0.8, green, c.between(0.9, 1.4) - abs(turn) / 75)
    pot(c, x, y, scale, colour)


def vine(c, x, y, length, size=15, colour=LEAF):
    """A tendril that hangs down."""
    phase = c.between(0, 6)
    points = [(x + 6 * math.sin(phase + drop / 26), y + drop)
              for drop in spread(0, length, int(length / size * 1.6) + 2)]
    c.line(outline(points)[:-1], darker(colour), 1.5)
    for side, tone in ((1, colour), (-1, mix(colour, "#14485c", 0.35))):
        c.path("".join(sliver(left, top, side * size * c.between(0.6, 1.1), size * c.between(0.2, 0.9), size * 0.62)
                       for left, top in points[side > 0::2]), tone)


def hanging_plant(c, x, y, scale=1.0, colour=WHITE):
    c.line(f"M{x} -20V{y - 90 * scale}", "#8a6650", 2)
    with c.at(x, y, scale):
        c.line("M-32 0L0-90L32 0", "#8a6650", 1.6)
        foliage(c, 0, -10, 42, 22, leaf=11)
        c.path("M-34 0H34Q32 40 0 40T-34 0Z", rounded(colour))
        for left in (-38, -22, 24, 38):
            vine(c, left, -4, c.between(60, 150))


def blossom(c, x, y, radius, colour):
    start = c.between(0, 2)
    angles = [start + step * math.tau / 5 for step in range(5)]
    petals = "".join(disc(x + math.cos(a) * radius * 0.56, y + math.sin(a) * radius * 0.52, radius * 0.46)
                     for a in angles)
    c.path(petals, (lighter(colour, 0.25), darker(colour, 0.08)))
    c.circle(x, y, radius * 0.4, darker(colour, 0.2), 0.5)
    c.circle(x, y, radius * 0.22, YELLOW)


def bush(c, x, y, width, flowers=(), colour=LEAF):
    c.shadow(x, y, width * 0.7)
    foliage(c, x, y - width * 0.27, width / 2, width * 0.31, colour, 6 + width / 36)
    if flowers and not c.snowy:
        for left, top in c.scatter(13, x - width * 0.38, y - width * 0.52, x + width * 0.38, y - width * 0.1):
            blossom(c, left, top, width * c.between(0.035, 0.06), c.pick(*flowers))


def bouquet(c, x, y, scale, colours=BLOSSOMS, vase="#9cc8d8"):
    """Flowers in a vase or a bucket, about 140 high at scale 1."""
    with c.at(x, y, scale):
        for turn in (-58, -32, -8, 20, 52):
            leaf(c, 0, -46, 42, turn, c.pick(LEAF, DEEP_LEAF), 0.7)
        heads = [(math.sin(a) * reach * 0.75, -52 - math.cos(a) * reach)
                 for reach, count in ((78, 5), (56, 4), (36, 3)) for a in spread(-0.75, 0.75, count)]
        c.line("".join(f"M0-40L{left:.0f} {top:.0f}" for left, top in heads), DEEP_LEAF, 2)
        for left, top in heads:
            blossom(c, left + c.between(-4, 4), top + c.between(-5, 5), c.between(11, 15), c.pick(*colours))
        c.path("M-24-56H24L19-3Q18 0 15 0H-15Q-18 0-19-3Z", rounded(vase))
        c.rect(-26, -58, 52, 6, lighter(vase), 3)


def reeds(c, x, y, height, count=14, colour="#6c9c54", heads=True):
    for _ in range(count):
        left, lean, tall = x + c.between(-0.25, 0.25) * height, c.between(-0.3, 0.3) * height, height * c.between(0.55,
                                                                                                                  1)
        tone = c.pick(colour, darker(colour), c.sunlit(colour))
        c.path(f"M{left} {y}q0 {-tall * 0.6} {lean} {-tall}"
               f"q{-lean * 0.8} {tall * 0.4} {height * 0.035 - lean} {tall}Z", tone)
        if heads and c.chance(0.3):
            c.line(f"M{left + lean * 0.72} {y - tall * 0.85}l{lean * 0.2} {-tall * 0.12}", BARK, height * 0.035)

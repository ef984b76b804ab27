"""Hills, mountains, grounds and water."""

import math

from ...colour import mix
from ..canvas import (BOTTOM, HEIGHT, HORIZON, LEFT, MIDDLE, RIGHT, WIDTH, ground_x, oblong, outline, size_at, sliver,
                      spread)
from ..palette import BLOSSOMS, LAMPLIGHT, STONE, WHITE, darker, faded, lighter, shaded
from .sky import SUN_X

SNOW = ("#ffffff", "#c4d0f0")


def hill(c, left_y, right_y, colour, swell=22, foot=HORIZON + 60):
    """A rolling ridge across the picture. Returns the points of its crest."""
    phase, length = c.between(0, 6), c.between(90, 140)
    crest = [(x, y + swell * math.sin(phase + x / length) + swell / 4 * math.sin(x / 41 - phase))
             for x, y in zip(spread(LEFT, RIGHT, 90), spread(left_y, right_y, 90))]
    paint = SNOW if c.snowy else (c.sunlit(colour, 0.2), darker(colour, 0.12))
    c.polygon(crest + [(RIGHT, foot), (LEFT, foot)], paint)
    return crest


def mountain(c, x, top, width, colour="#7c84b8", foot=HORIZON + 20, snow=0.4):
    def slope(reach, roughness):
        return [(x + reach * share + c.between(-1, 1) * roughness, top + (foot - top) * share + c.between(-9, 9))
                for share in spread(0.12, 1.02, 8)]

    left, right, spine = slope(-width, 18), slope(width, 18), slope(width * 0.12, 26)
    shape = outline(left[::-1] + [(x, top)] + right)
    c.path(shape, (c.sunlit(colour), colour))
    with c.clipped(shape):
        if snow:
            line = top + (foot - top) * snow
            edge = [(x + step * 19, line + (step % 2) * c.between(10, 50) - c.between(0, 20))
                    for step in range(-14, 15)]
            c.polygon([(x - width, top - 9)] + edge + [(x + width, top - 9)], WHITE)
        c.polygon([(x, top)] + spine + [(x - width * 1.2, foot + 20), (x - width, top)], "#3c3c8c", 0.36)
        gullies = [sliver(gx + c.between(10, 60), gy, c.between(25, 60), 70, 7) for gx, gy in spine]
        c.path("".join(gullies), "#3c3c8c", 0.18)


def grass(c, top, colour="#74bc5c"):
    c.band(top, BOTTOM, SNOW if c.snowy else (c.sunlit(colour, 0.45), colour, darker(colour, 0.3)))
    for tone in ("#ffffff", "#a8b4e0") if c.snowy else (c.sunlit(colour, 0.6), mix(colour, "#14584c", 0.5)):
        patches = [sliver(x, y, 160 + 300 * size_at(y), 0, 4 + 22 * size_at(y))
                   for x, y in c.scatter(14, LEFT - 100, top + 12, RIGHT, HEIGHT)]
        c.path("".join(patches), tone, 0.3)
        if not c.snowy:
            c.path("".join(tuft(c, x, y, 30 * size_at(y))
                           for x, y in c.scatter(150, LEFT, top + 10, RIGHT, BOTTOM)), tone, 0.7)


def tuft(c, x, y, height):
    return "".join(sliver(x + lean * height * 0.3, y, lean * height, -height * c.between(0.6, 1.2), height * 0.1)
                   for lean in (-0.45, 0.05, 0.45))


def wild_flowers(c, count, top, colours=BLOSSOMS):
    if c.snowy:
        return
    for x, y in c.scatter(count, LEFT, top, RIGHT, BOTTOM):
        size = 2 + 8 * size_at(y)
        c.line(f"M{x:.0f} {y:.0f}q2 {size * 2:.0f} -1 {size * 3.4:.0f}", "#3c8450", size * 0.2)
        c.ellipse(x, y, size, size * 0.68, c.pick(*colours))
        c.ellipse(x, y - size * 0.1, size * 0.32, size * 0.24, "#f7b83b")


def footpath(c, top, x=500, colour="#ecd0a4"):
    """Winds from `x` in the distance to under the figure's feet."""
    # Both edges follow one middle line, so that they never cross, wherever it begins.
    left, right = [], []
    for step in range(33):
        near = step / 32
        middle = x + (395 - x) * near ** 0.7 + 70 * math.sin(near * 7) * (1 - near)
        half_width = 12 + 335 * near ** 1.5
        y = top + (BOTTOM - top) * near
        left.append(f"{middle - half_width:.0f} {y:.0f}")
        right.append(f"{middle + half_width:.0f} {y:.0f}")
    shape = "M" + "L".join(left + right[::-1]) + "Z"
    colour = "#d0d4f0" if c.snowy else colour
    c.path(shape, (lighter(colour), darker(colour, 0.18)))
    with c.clipped(shape):
        pebbles(c, 120, top, colour)
        dapples = [sliver(left, y, 260 * size_at(y), 6, 20 * size_at(y))
                   for left, y in c.scatter(16, 0, top, 600, HEIGHT)]
        c.path("".join(dapples), darker(colour, 0.6), 0.14)
    puddles(c, 800, 200, 560)


def pebbles(c, count, top, colour):
    for x, y in c.scatter(count, LEFT, top, RIGHT, HEIGHT):
        size = c.between(3, 9) * size_at(y)
        c.ellipse(x, y, size, size * 0.45, c.pick(darker(colour, 0.25), lighter(colour, 0.4)), 0.7)


def rows(top, first):
    """The upper and lower edges of rows on the ground. The farthest is `first` deep; nearer ones are deeper."""
    growth = 1 + first / (top - HORIZON)
    while top < BOTTOM:
        below = HORIZON + (top - HORIZON) * growth
        yield top, below
        top = below


def tile(left, right, top, bottom):
    return outline([(ground_x(left, top), top), (ground_x(right, top), top),
                    (ground_x(right, bottom), bottom), (ground_x(left, bottom), bottom)])


def paving(c, top, colour=STONE, width=120):
    """Flagstones in perspective."""
    colour = mix(colour, "#eef0ff", 0.8) if c.snowy else colour
    c.band(top, BOTTOM, (colour, darker(colour, 0.34)))
    tones = ["", "", ""]
    for row, (upper, lower) in enumerate(rows(top, (top - HORIZON) * width / 1150)):
        reach = int((RIGHT - MIDDLE) / size_at(upper) / width) + 2
        for column in range(-reach, reach):
            left = (column + row % 2 / 2) * width
            tones[c.pick(0, 1, 2)] += tile(left + 3, left + width - 3, upper + (lower - upper) * 0.12, lower)
    for stones, opacity in zip(tones, (0.14, 0.24, 0.36)):
        c.path(stones, lighter(colour, 0.4), opacity)
    puddles(c, top + 60)


def planks(c, top, colour, width=90, left=-1800, right=1800):
    """Boards that run into the distance."""
    c.path(tile(left, right, top, BOTTOM), (lighter(colour, 0.1), darker(colour, 0.25)))
    seams = ""
    for offset in range(left, right, width):
        c.path(tile(offset, offset + width, top, BOTTOM), c.pick(lighter(colour), darker(colour)), c.between(0, 0.35))
        y = c.between(top, HEIGHT)
        seams += tile(offset - 1.3, offset + 1.3, top, BOTTOM) + tile(offset, offset + width, y, y + 1.5)
    c.path(seams, darker(colour, 0.6), 0.45)


def chequers(c, top, colour, other, width=150):
    c.band(top, BOTTOM, shaded(colour))
    c.path("".join(tile(column * width, (column + 1) * width, upper, lower)
                   for row, (upper, lower) in enumerate(rows(top, 20)) for column in range(-10 + row % 2, 10, 2)),
           shaded(other))


def puddles(c, top, left=0, right=WIDTH):
    if not c.light.raining:
        return
    with c.shining():
        for x, y in c.scatter(9, left, top, right, HEIGHT):
            size = c.between(60, 120) * size_at(y)
            c.path(sliver(x - size, y, size * 2, 0, size * 0.22)
                   + sliver(x - size * 0.3, y + 7, size * 1.7, 0, size * 0.16),
                   c.light.sky[2], 0.55)
            c.line(f"M{x - 16} {y}a16 3.5 0 1 0 32 0a16 3.5 0 1 0-32 0", WHITE, 1.2, 0.6)


def water(c, top=HORIZON, bottom=BOTTOM):
    light = c.light
    with c.shining():
        c.band(top, bottom, light.water)
        for tone in (light.sky[-2], darker(light.water[-1], 0.15)):
            ripples = [sliver(x, y, c.between(30, 70) + (y - top) * 0.3, 0, 1.5 + (y - top) / 70)
                       for x, y in c.scatter(100, LEFT, top + 6, RIGHT, bottom)]
            c.path("".join(ripples), tone, 0.3)
    if light.sun_y:
        c.glow(SUN_X, top + 40, 170, light.sun, 0.5, 60)
        reflection(c, SUN_X, top + 3, min(300, bottom - top), 46, lighter(light.sun, 0.4), 0.85)


def reflection(c, x, top, length, width, colour=LAMPLIGHT, opacity=0.6):
    """The broken streak of a light on water or wet ground."""
    glints = ""
    for share in spread(0, 1, int(length / 8)):
        reach = width * c.between(0.3, 1) * (0.7 + share)
        glints += sliver(x - reach + c.between(-0.6, 0.6) * reach, top + length * share ** 1.4, reach * 2, 0, 2
                         + 3 * share)
    with c.shining():
        c.path(glints, (colour, faded(colour, 0.25)), opacity)


def wet_gleam(c, x, y, width, colour=LAMPLIGHT):
    """What a lamp or a shop window leaves on the ground in the rain."""
    if c.light.raining:
        c.glow(x, y + 70, width * 1.6, colour, 0.4, 130)
        reflection(c, x, y, 190, width, colour, 0.55)


def rock(c, x, y, scale, colour="#a094a8"):
    c.shadow(x, y, 130 * scale)
    with c.at(x, y, scale):
        c.path("M-96 2Q-104-40-70-74Q-30-104 20-100Q66-96 84-58Q104-26 98 2Q0 16-96 2Z", shaded(darker(colour, 0.12)))
        c.path("M-70-74Q-30-104 20-100Q66-96 84-58L46-48L8-62L-34-54Z", WHITE if c.snowy else c.sunlit(colour, 0.4))
        c.path("M-96 2Q-104-40-70-74L-34-54L-44-20L-20 9Z", darker(colour, 0.4), 0.6)
        c.line("M46-48l8 26l-10 18M8-62l-4 22", darker(colour, 0.4), 2, 0.5)


def railing(c, top, foot, colour, gap=48):
    posts = range(LEFT, RIGHT, gap)
    c.line("".join(f"M{x} {top}V{foot}"
                   for x in posts) + f"M{LEFT} {top + 40}H{RIGHT}M{LEFT} {foot - 22}H{RIGHT}", colour, 5)
    c.line("".join(f"M{x + gap / 2 - 14} {top + 24}a14 14 0 1 0 28 0a14 14 0 1 0-28 0" for x in posts), colour, 3)
    c.band(top - 4, top + 10, colour)
    with c.shining():
        c.band(top - 5, top - 1, WHITE if c.snowy else c.light.sun, 0.7)


def fence(c, left, right, foot, height, colour):
    """Posts and two rails."""
    for share in (0.8, 0.42):
        c.box(left, foot - height * share, right - left, height * 0.11, colour)
    for x in spread(left, right, max(2, int((right - left) / height / 1.1) + 1)):
        c.box(x - height * 0.06, foot - height, height * 0.13, height, darker(colour, 0.1))


def masonry(c, x, y, width, height, colour, stone=(46, 20)):
    """A wall of bricks or stones."""
    c.rect(x, y, width, height, shaded(colour))
    length, course = stone
    tones = {lighter(colour, 0.3): "", darker(colour, 0.25): "", lighter(colour, 0.12): ""}
    for row in range(int(height / course)):
        for column in range(-1, int(width / length) + 1):
            start = x + (column + row % 2 / 2) * length
            left, right = max(x, start + 1.5), min(x + width, start + length - 1.5)
            if right > left:
                tones[c.pick(*tones)] += oblong(left, y + row * course + 1.5, right - left, course - 3)
    for tone, stones in tones.items():
        c.path(stones, tone, 0.42)

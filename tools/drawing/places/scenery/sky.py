"""Sky, sun, moon, clouds and weather."""

import math

from ...colour import mix
from ..canvas import BOTTOM, HEIGHT, HORIZON, LEFT, MIDDLE, RIGHT, WIDTH, Across, disc, sliver
from ..palette import INK, WHITE, faded

SUN_X = 628


def sky(c, clouds=4, sun=True):
    """Without the sun where it would fill a whole window."""
    light = c.light
    with c.shining():
        c.band(-40, HORIZON + 2, light.sky)
        c.band(HORIZON, HEIGHT + 40, light.sky[-1])
        stars(c, light.stars, 430 if light.moon else 190)
        if light.moon:
            moon(c, SUN_X, light.sun_y)
        elif light.eclipsed and sun:
            eclipse(c, SUN_X, light.sun_y)
            clouds = 0
        elif light.sun_y and sun:
            c.glow(SUN_X, light.sun_y, 420, light.sun, 0.75, 330)
            c.glow(SUN_X, light.sun_y, 130, "#fffbe4", 0.95)
            c.circle(SUN_X, light.sun_y, 26 + light.sun_y / 24, "#fffbe4")
        count = clouds if light.sun_y else clouds * 2
        for step in range(count):
            y = 440 - 340 * step / count + c.between(-20, 20)
            x = c.between(-60, 200) if step % 2 else c.between(520, 850)
            cloud(c, x, y, 0.5 + (460 - y) / 420, mix(light.cloud[0], light.sky[-2], y / 900))
        wisps = [sliver(x, y, c.between(120, 280), -4, 6) for x, y in c.scatter(clouds * 2, -80, 180, 700, 480)]
        c.path("".join(wisps), light.cloud[1], 0.35)


def stars(c, count, bottom):
    for opacity, radius in ((0.45, 1.1), (0.9, 1.6)):
        c.path("".join(disc(x, y, radius) for x, y in c.scatter(count, LEFT, 0, RIGHT, bottom)), WHITE, opacity)
    for x, y in c.scatter(count // 20, 0, 0, WIDTH, bottom * 0.7):
        sparkle(c, x, y, c.between(5, 9))


def sparkle(c, x, y, radius, colour=WHITE):
    c.glow(x, y, radius * 2.2, colour, 0.5)
    with c.shining():
        c.path(f"M{x} {y - radius}Q{x} {y} {x + radius} {y}Q{x} {y} {x} {y + radius}"
               f"Q{x} {y} {x - radius} {y}Q{x} {y} {x} {y - radius}Z", colour)


def moon(c, x, y):
    c.glow(x, y, 260, "#9c9cf0", 0.55)
    c.glow(x, y, 90, "#e4e8ff", 0.7)
    c.circle(x, y, 38, ("#fffbe8", "#ece4e8"))
    c.path(disc(x - 12, y - 10, 8) + disc(x + 13, y + 9, 10) + disc(x - 9, y + 19, 5), "#c8c0dc", 0.4)


def northern_lights(c):
    with c.shining():
        for base, colour in ((250, "#48f8b0"), (380, "#48e0d8")):
            phase = c.between(0, 6)
            c.glow(MIDDLE, base - 50, 700, colour, 0.22, 170)
            for x in range(LEFT, RIGHT, 7):
                foot, height = base + 60 * math.sin(phase + x / 150) - x / 9, c.between(130, 210)
                c.rect(x, foot - height, 12, height,
                       (faded("#b868f8"), faded("#8888f0", 0.1), faded(colour, 0.22), faded(colour, 0.45),
                        faded(colour)))


def eclipse(c, x, y):
    """A black sun in a silver crown."""
    c.glow(x, y, 330, "#8c9cf0", 0.6)
    c.glow(x, y, 170, "#dfe6ff", 0.9)
    for reach, opacity in ((1, 0.14), (0.75, 0.2), (0.5, 0.3)):
        streamers = ""
        for turn in (c.between(0, math.tau) for _ in range(46)):
            length = c.between(60, 150) * reach * (1.5 if abs(math.cos(turn)) > 0.75 else 1)
            streamers += sliver(x + math.cos(turn) * 34, y + math.sin(turn) * 34, math.cos(turn) * length,
                                math.sin(turn) * length, 16)
        c.path(streamers, "#f0f4ff", opacity)
    c.circle(x, y, 55, "#ffffff")
    c.circle(x, y, 51, ("#050718", "#10143c"))
    c.glow(x + 36, y - 38, 40, "#ffffff", 1)
    c.circle(x + 36, y - 38, 6, "#ffffff")


def cloud(c, x, y, scale, body):
    puffs = [(offset, 46 * (1 - abs(offset) / 165) * c.between(0.65, 1.15)) for offset in range(-126, 127, 28)]
    lit = c.light.cloud[1]
    with c.at(x, y, scale), c.clipped("M-200-140H200V-2Q0 12-200-2Z"):
        c.path("".join(disc(left, -radius * 0.62, radius) for left, radius in puffs), (lit, mix(lit, body, 0.6)))
        c.path("".join(disc(left - 7, -radius * 0.2, radius * 0.92) for left, radius in puffs),
               (mix(lit, body, 0.45), body, body))
    c.path(sliver(x - 170 * scale, y, 360 * scale, 0, 8 * scale), mix(lit, body, 0.5), 0.9)


def birds(c, x, y, count=4):
    if c.light.moon or c.light.eclipsed or not c.light.sun_y:
        return
    for left, top in c.scatter(count, x - 70, y - 45, x + 70, y + 45):
        with c.at(left, top, c.between(0.6, 1.1), c.between(-18, 18)):
            c.path("M0 0Q-8-13-20-6Q-8-8 0 4Q8-9 21-8Q8-14 0 0Z", INK if c.light.lamps else WHITE, 0.85)


def rain(c, count, size=1.0):
    """Streaks over the whole picture, if it rains."""
    if c.light.raining:
        streaks = [sliver(x, y, -8 * size, 52 * size, 2.2 * size)
                   for x, y in c.scatter(count, LEFT, -20, RIGHT, HEIGHT)]
        with c.shining():
            c.path("".join(streaks), "#eef4ff", 0.5)


def weather(c, count, size=1.0):
    """Rain or snow over the whole picture, if the light has any."""
    rain(c, count, size)
    if c.light.snowing:
        snowfall(c, count // 2, size * 2)


def snowfall(c, count, size=1.0):
    with c.shining():
        flakes = [disc(x, y, c.between(1.2, 3) * size) for x, y in c.scatter(count, LEFT, 0, RIGHT, HEIGHT)]
        c.path("".join(flakes), WHITE, 0.8)


def sunbeams(c, x=820, y=-40):
    """Shafts of light that fall from a point to the lower left."""
    with c.shining():
        for foot, width in ((-260, 150), (20, 70), (190, 130), (430, 60)):
            c.polygon([(x - 20, y), (x + 20, y), (foot + width, HEIGHT), (foot, HEIGHT)],
                      (faded(c.light.sun, 0.2), faded(c.light.sun)), c.light.sunbeams * 0.8)


def mist(c, y, height, opacity=0.6):
    with c.shining():
        haze = mix(c.light.haze, c.light.sky[-1], 0.5)
        c.band(y - height, y + height, (faded(haze), faded(haze, opacity), faded(haze)))


def motes(c, count, left, top, right, bottom, colour="#fff0b0"):
    """Dust in a sunbeam, fireflies, sparks."""
    for x, y in c.scatter(count, left, top, right, bottom):
        radius = c.between(1.2, 2.8)
        c.glow(x, y, radius * 6, colour, 0.55)
        with c.shining():
            c.circle(x, y, radius, mix(colour, WHITE, 0.6), 0.9)


def vignette(c):
    """Darkens both sides and the ground, which leads the eye to the figure."""
    shade = "#341478"
    edge, clear = faded(shade, 0.4), faded(shade)
    with c.shining():
        c.band(-40, BOTTOM, Across((edge, faded(shade, 0.24), clear, clear, clear, faded(shade, 0.1), edge)),
               0.3 + c.light.lamps * 0.6)
        c.band(780, BOTTOM, (clear, faded(shade, 0.2)))

"""Houses, tents, skylines, awnings, stalls, boats and passers-by."""

from ...colour import mix
from ..canvas import LEFT, RIGHT, arch, oblong, rounded, spread
from ..palette import (BRIGHTS, CREAM, INK, IRON, LAMPLIGHT, NAVY, OAK, ORANGE, PASTELS, RED, TEAL, WALNUT, WHITE,
                       darker, faded, lighter, shaded)
from .plants import bush

GLASS = ("#5c78a8", "#9cc0dc")


def pane(c, path, lit_share=0.65):
    """Glass that is dark by day and may be lit in the evening."""
    if c.chance(c.light.lamps * lit_share):
        with c.shining():
            c.path(path, ("#ffe8a4", "#ffb45c"))
    else:
        c.path(path, GLASS)


def house(c, x, y, scale, floors=3, bays=3, colour=None):
    """A town house: each bay is 60 wide and each floor 90 high at scale 1."""
    colour = colour or c.pick(*PASTELS)
    half, top = bays * 30 + 8, -floors * 90 - 10
    with c.at(x, y, scale):
        c.rect(-half, top, half * 2, -top, shaded(colour))
        c.rect(-half, top, 9, -top, darker(colour), opacity=0.5)
        roof(c, half, top, colour)
        shutters = c.pick(TEAL, NAVY, WALNUT, "#6c9c6c")
        for floor in range(floors):
            for bay, left in enumerate(spread(-bays * 30 + 30, bays * 30 - 30, bays)):
                if floor == 0 and bay == bays // 2:
                    c.path(arch(left - 19, -72, 38, 72), CREAM)
                    c.path(arch(left - 15, -68, 30, 68), shaded(shutters))
                else:
                    house_window(c, left, -floor * 90 - 74, shutters, detailed=scale > 0.55)


def roof(c, half, top, wall):
    tiles = WHITE if c.snowy else c.pick("#c8604c", "#b05058", "#68608c")
    c.box(half * 0.4, top - 62, 16, 50, darker(wall, 0.15))
    c.shadow_below(-half, top, half * 2, 20)
    if c.chance(0.4):
        c.polygon([(-half, top + 1), (0, top - half * 0.75), (half, top + 1)], lighter(wall, 0.12))
        c.line(f"M{-half - 3} {top + 2}L0 {top - half * 0.75}L{half + 3} {top + 2}", tiles, 10)
        c.circle(0, top - half * 0.28, 9, GLASS)
    else:
        c.polygon([(-half - 8, top), (-half + 16, top - 42), (half - 16, top - 42), (half + 8, top)], shaded(tiles))
        c.line("".join(f"M{-half + rise / 2} {top - rise}H{half - rise / 2}"
                       for rise in (10, 21, 32)), darker(tiles), 1.5, 0.5)


def house_window(c, x, y, shutters, detailed):
    c.path(oblong(x - 23, y, 46, 46), shutters)
    c.path(oblong(x - 14, y - 3, 28, 52), CREAM)
    pane(c, oblong(x - 11.5, y, 23, 45))
    if detailed:
        c.line(f"M{x} {y}v45M{x - 11} {y + 16}h22", CREAM, 1.8)
        if c.chance(0.4):
            bush(c, x, y + 54, 36, (RED, "#ff9cb0"))
            c.box(x - 18, y + 49, 36, 9, WALNUT)
        elif c.chance(0.4):
            c.line(f"M{x - 22} {y + 32}h44v20h-44Z" + "".join(f"M{x + bar} {y + 32}v20"
                                                              for bar in range(-15, 16, 6)), IRON, 1.6)


def terrace(c, left, right, y, scale, floors=(2, 3, 3, 4)):
    """A row of houses."""
    while left < right:
        bays = c.pick(2, 2, 3)
        width = (bays * 60 + 16) * scale
        house(c, left + width / 2, y, scale, c.pick(*floors), bays)
        left += width


def skyline(c, y, height, colour="#8490c0"):
    x = LEFT
    while x < RIGHT:
        width, top = c.between(44, 84), y - height * c.between(0.35, 1)
        tone = mix(colour, c.pick(*PASTELS), 0.22)
        if c.chance(0.4):
            c.path(oblong(x + width * 0.22, top - 18, width * 0.56, 19) + oblong(x + width / 2 - 1, top - 50, 2.4, 33),
                   tone)
        c.rect(x, top, width, y - top, shaded(tone))
        c.rect(x + width * 0.78, top, width * 0.22, y - top, c.sunlit(tone), opacity=0.6)
        windows = [oblong(left, row, 5, 8) for left in spread(x + 7, x + width - 13, int(width / 13))
                   for row in range(int(top) + 10, int(y) - 8, 17)]
        c.path("".join(windows), darker(tone), 0.4)
        with c.shining():
            c.path("".join(window for window in windows if c.chance(0.42 * c.light.lamps ** 2)), LAMPLIGHT)
        x += width + c.between(-6, 8)


def awning(c, left, right, y, colour, height=70):
    """Striped, with a scalloped hem at `y`."""
    count = max(4, round((right - left) / 40))
    stripe = (right - left) / count
    c.shadow_below(left + 10, y, right - left - 20, 60)
    for step in range(count):
        x, tone = left + step * stripe, CREAM if step % 2 else colour
        back = left + 22 + step * (right - left - 44) / count
        c.polygon([(back, y - height), (back + stripe, y - height), (x + stripe, y), (x, y)],
                  (darker(tone, 0.16), lighter(tone, 0.15)))
        c.path(f"M{x} {y}h{stripe}v9a{stripe / 2} {stripe * 0.4} 0 0 1 {-stripe} 0Z", darker(tone, 0.08))


def crate(c, x, y, width, colour):
    """Heaped with fruit of one colour."""
    radius = width / 11
    for layer in (2, 1, 0):
        for left in spread(x - width * (0.4 - layer * 0.09), x + width * (0.4 - layer * 0.09), 5 - layer):
            c.ball(left, y - width * 0.36 - layer * radius * 1.15, radius * c.between(0.95, 1.15), colour)
    for slat in (0.34, 0.165):
        c.box(x - width / 2, y - width * slat, width, width * 0.165, OAK, 1)


def stall(c, x, y, scale, colour, goods=None):
    """A market stall, 300 wide and 470 high at scale 1. `goods(c, x, y)` draws each heap on its counter."""
    c.glow(x, y, 300 * scale, LAMPLIGHT, 0.5 * c.light.lamps, 70 * scale)
    c.shadow(x, y, 200 * scale)
    with c.at(x, y, scale), c.lamplit():
        c.rect(-136, -400, 272, 250, (darker(colour, 0.5), darker(colour, 0.15)))
        with c.shining():
            c.rect(-136, -400, 272, 250, ("#ffe8a8", "#ffb058", "#d8684c"), opacity=0.85 * c.light.lamps)
        c.glow(0, -290, 220, "#ffc060", 0.4, 170)
        c.line("M-138 0V-400M138 0V-400", WALNUT, 9)
        for left in spread(-105, 105, 6):
            c.line(f"M{left} -390v60", WALNUT, 1.5)
            tone = c.pick("#f6dcb0", "#e05038", "#f0a040")
            for drop in range(c.pick(2, 3, 4)):
                c.ball(left + drop % 2 * 6 - 3, -345 + drop * 13, 8, tone)
        c.box(-144, -150, 288, 150, darker(colour, 0.2))
        c.line("".join(f"M{left} -138V-6" for left in range(-108, 120, 36)), darker(colour, 0.45), 2, 0.6)
        c.box(-152, -160, 304, 16, OAK)
        for left in (-94, 0, 94):
            if goods:
                goods(c, left, -160)
            else:
                crate(c, left, -160, 88, c.pick("#e84048", "#ff9830", "#a0cc48", "#ffd848", "#8850a8"))
        awning(c, -166, 166, -395, colour)


def tent(c, x, y, scale):
    """Glows from inside once it is dark."""
    c.shadow(x, y, 200 * scale)
    with c.at(x, y, scale):
        c.glow(0, -70, 240, "#ffa850", 0.8 * c.light.lamps, 150)
        shape = "M-160 0Q-110-170 0-176Q110-170 160 0Z"
        if c.light.lamps > 0.6:
            with c.shining():
                c.path(shape, ("#ffd078", "#ff9838", "#e05820"))
        else:
            c.path(shape, (lighter(ORANGE), ORANGE, darker(ORANGE)))
        c.line("M-160 0Q-60-190 70-160M160 0Q60-190-70-160", darker(ORANGE, 0.3), 5)
        c.path("M-34 0Q-26-96 6-120Q40-90 46 0Z", darker(ORANGE, 0.55), 0.75)
        c.line("M-34 0Q-26-96 6-120Q40-90 46 0", CREAM, 4)
        c.line("M-150-6l-60 20M150-6l60 20", CREAM, 2)


def sailing_boat(c, x, y, scale):
    with c.at(x, y, scale, c.between(-2, 2)):
        c.shadow(0, 12, 100, 18)
        c.line("M0-12V-186M0-184L-66-18M-2-26H60", WALNUT, 2.4)
        c.path("M5-176Q54-100 58-30H5Z", (WHITE, CREAM))
        c.path("M-6-160Q-20-80-56-28H-6Z", shaded(c.pick(*PASTELS)))
        c.path("M1-187l24 5l-24 7Z", RED)
        c.path("M-72-20H72Q62 8 38 8H-46Q-62 2-72-20Z", shaded(c.pick(NAVY, RED, TEAL)))
        c.line("M-68-17H69", WHITE, 4)


def lighthouse(c, x, y, scale):
    with c.at(x, y, scale):
        c.path("M-24 0L-14-140H14L24 0Z", rounded(WHITE))
        c.path("M-22-26L-20-54H20L22-26ZM-18-82L-16-110H16L18-82Z", rounded(RED))
        c.glow(0, -156, 90, LAMPLIGHT, c.light.lamps)
        with c.shining():
            c.path("M0-156L-330-200V-130Z", (faded(LAMPLIGHT, 0.05), LAMPLIGHT, faded(LAMPLIGHT, 0.05)),
                   0.16 * c.light.lamps)
            c.rect(-11, -168, 22, 24, "#fff4c8")
        c.path("M-21-146h42v7h-42ZM-17-167L0-186L17-167Z", INK)


def passer_by(c, x, y, height):
    """Somebody in the distance, seen from behind."""
    coat = darker(c.pick(*BRIGHTS), 0.35)
    c.shadow(x, y, height * 0.22)
    with c.at(x, y, height / 100, mirrored=c.chance(0.5)):
        c.path("M-9-48L-8 0h5L0-36L4-2h5L9-48Z", darker(NAVY, 0.3))
        c.path("M-4-84Q-13-82-14-70L-16-48h4L-10-64L-11-40Q0-37 11-40L10-64L13-49h4L14-70Q13-82 4-84Z", rounded(coat))
        c.rect(-2.5, -88, 5, 5, "#c88c6c")
        c.ellipse(0, -92, 6.6, 7.6, c.pick(INK, WALNUT, "#b87c48"))
        if c.light.raining:
            c.path("M-26-98Q0-128 26-98q-9-4-17 0q-9-4-18 0q-8-4-17 0Z", shaded(c.pick(*BRIGHTS)))

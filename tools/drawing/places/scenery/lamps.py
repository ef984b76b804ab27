"""Whatever shines."""

from ...colour import mix
from ..canvas import rounded, spread
from ..palette import BRASS, BRIGHTS, CREAM, FLAME, INK, IRON, LAMPLIGHT, WHITE, darker, faded, lighter, shaded
from .land import wet_gleam


def sag(start, end, depth, count):
    """A wire between two points as path data, and `count` points along it."""
    (left, left_y), (right, right_y) = start, end
    points = [(left + (right - left) * share, left_y + (right_y - left_y) * share + 4 * depth * share * (1 - share))
              for share in spread(0.5 / count, 1 - 0.5 / count, count)]
    return f"M{left} {left_y}Q{(left + right) / 2} {(left_y + right_y) / 2 + 2 * depth} {right} {right_y}", points


def bulb(c, x, y, radius, colour=LAMPLIGHT):
    c.glow(x, y, radius * 5.5, colour, 0.15 + 0.6 * c.light.lamps)
    with c.shining():
        c.circle(x, y, radius, mix(colour, WHITE, 0.6))


def string_lights(c, start, end, depth=50, count=12, radius=5.5, colours=(LAMPLIGHT,)):
    wire, points = sag(start, end, depth, count)
    c.line(wire + "".join(f"M{x:.0f} {y:.0f}v{radius}" for x, y in points), INK, radius * 0.36, 0.8)
    for step, (x, y) in enumerate(points):
        bulb(c, x, y + radius * 1.6, radius, colours[step % len(colours)])


def bunting(c, start, end, depth=50, count=12, size=34):
    wire, points = sag(start, end, depth, count)
    c.line(wire, CREAM, 2)
    for step, ((x, y), (next_x, next_y)) in enumerate(zip(points, points[1:])):
        corners = [(x + 3, y), (next_x - 3, next_y), ((x + next_x) / 2 + c.between(-4, 4), (y + next_y) / 2 + size)]
        c.polygon(corners, shaded(BRIGHTS[step % len(BRIGHTS)]))


def light_cone(c, x, y, width, foot_x, foot_y, foot_width, colour=LAMPLIGHT, opacity=0.3):
    with c.shining():
        c.polygon([(x - width, y), (x + width, y), (foot_x + foot_width, foot_y), (foot_x - foot_width, foot_y)],
                  (faded(colour, opacity), faded(colour)))


def pendant(c, x, y, colour, scale=1.0):
    """A lamp that hangs from the ceiling, placed by its bulb."""
    c.line(f"M{x} -20V{y - 40 * scale}", INK, 2.5)
    with c.at(x, y, scale):
        c.glow(0, 30, 190, LAMPLIGHT, 0.25 + 0.4 * c.light.lamps)
        light_cone(c, 0, 0, 42, 0, 260, 130, opacity=0.24 * c.light.lamps)
        bulb(c, 0, 4, 14)
        c.rect(-7, -54, 14, 14, rounded(BRASS), 3)
        c.path("M-48 2C-46-58 46-58 48 2Z", rounded(colour))
        with c.shining():
            c.rect(-48, 0, 96, 3.5, FLAME, 2)


def shaded_lamp(c, x, y, height, scale=1.0, colour="#ffc878"):
    """A table lamp, or a standard lamp if it is high."""
    with c.at(x, y, scale):
        c.glow(0, -height, 210, LAMPLIGHT, 0.2 + 0.55 * c.light.lamps)
        c.rect(-3, -height, 6, height, rounded(BRASS))
        c.path("M-26 0Q-22-12 0-13Q22-12 26 0Z", shaded(BRASS))
        with c.shining():
            c.path(f"M-28 {-height - 40}H28L46 {-height + 20}Q0 {-height + 28}-46 {-height + 20}Z",
                   (colour, lighter(colour, 0.75)))
            c.line("".join(f"M{step * 9} {-height - 39}L{step * 15} {-height + 21}"
                           for step in range(-2, 3)), colour, 1.5, 0.6)


def lantern(c, x, y, scale=1.0):
    """An iron lantern with four panes, 100 high at scale 1."""
    with c.at(x, y, scale):
        c.glow(0, -36, 170, LAMPLIGHT, 0.75 * c.light.lamps)
        with c.shining():
            c.path("M-27-66H27L17 0H-17Z", (FLAME, LAMPLIGHT) if c.light.lamps else ("#f4f8fc", "#c4dcec"), 0.92)
        c.line("M-27-66H27L17 0H-17ZM-10-66L-6 0M10-66L6 0", IRON, 3.4)
        c.path("M-36-64Q-12-76-6-96H6Q12-76 36-64Z", WHITE if c.snowy else IRON)
        c.circle(0, -100, 5.5, IRON)
        c.rect(-20, -2, 40, 7, IRON, 3)


def street_lamp(c, x, y, scale=1.0):
    """640 high at scale 1."""
    c.glow(x, y, 260 * scale, LAMPLIGHT, 0.5 * c.light.lamps, 60 * scale)
    c.shadow(x, y, 50 * scale)
    wet_gleam(c, x, y + 10, 40 * scale)
    with c.at(x, y, scale):
        c.path("M-22 0V-16L-14-26V-110L-7-130L-5-540H5L7-130L14-110V-26L22-16V0Z", rounded(IRON))
        c.line("M-14-116H14M-9-400H9M-26-512H26M0-500q-24-6-16-36M0-500q24-6 16-36", IRON, 5)
        lantern(c, 0, -540)


def paper_lantern(c, x, y, scale, colour):
    """Placed by its hook."""
    with c.at(x, y, scale, c.between(-5, 5)):
        c.glow(0, 56, 150, colour, 0.15 + 0.5 * c.light.lamps)
        c.line("M0 0V120", INK, 2.5)
        with c.shining():
            c.ellipse(0, 56, 50, 44, (darker(colour, 0.1), colour, darker(colour, 0.18)))
            c.glow(0, 60, 48, FLAME, 0.95, 42)
            c.line("M0 12V100M-8 12C-34 32-34 80-8 100M8 12C34 32 34 80 8 100"
                   "M-14 13C-54 30-54 82-14 99M14 13C54 30 54 82 14 99", darker(colour, 0.2), 1.5, 0.45)
            c.path("M-3 116h6l4 28h-14Z", colour)
        c.path("M-17 6h34v9h-34ZM-15 97h30v8h-30Z", INK)


def candle(c, x, y, height=44, width=14):
    c.glow(x, y - height - 10, 70, LAMPLIGHT, 0.4 + 0.4 * c.light.lamps)
    with c.shining():
        c.rect(x - width / 2, y - height, width, height, ("#fff0c8", "#e4b494"), 3)
        c.path(f"M{x} {y - height - 1}c-9-3-5-13 0-22c5 9 9 19 0 22Z", ("#ffb850", FLAME, WHITE))


def chandelier(c, x, y, scale=1.0):
    c.line(f"M{x} -20V{y}", darker(BRASS), 3)
    with c.at(x, y, scale):
        c.glow(0, -10, 240, LAMPLIGHT, 0.5)
        c.path("M0-70Q16-40 5-20Q24 10 0 40Q-24 10-5-20Q-16-40 0-70Z", rounded(BRASS))
        for reach in (-100, -66, -30, 30, 66, 100):
            c.line(f"M0 8C{reach * 0.4} 50 {reach} 46 {reach} 0m-9 0h18", BRASS, 4)
            c.path(f"M{reach * 0.8} 36l5 14l-5 9l-5-9Z", WHITE, 0.85)
            candle(c, reach, -2, 24, 8)


def neon(c, path, colour):
    with c.shining():
        for width, opacity in ((34, 0.07), (22, 0.12), (13, 0.25), (7, 1)):
            c.line(path, colour, width, opacity)
        c.line(path, WHITE, 2.5, 0.9)

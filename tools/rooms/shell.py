"""Walls, floors and windows, each in its old and its new state."""

import math

from drawing.places.canvas import Across, arch, disc, oblong, outline, sliver, spread
from drawing.places.palette import (
    BRASS,
    CREAM,
    INK,
    OAK,
    WALNUT,
    WHITE,
    darker,
    faded,
    lighter,
    shaded,
)
from drawing.places.scenery.land import masonry

from .canvas import FLOOR, FOOT, HEIGHT, MIDDLE, VANISHING, WALL, WIDTH, WINDOW

PLASTER = "#cdb49c"


# Walls


def old_wall(c, colour, under="bricks", seed_holes=5):
    """Stained paper that comes off, over bricks, boards or plaster."""
    with c.before(WALL):
        c.rect(0, 0, WIDTH, FOOT + 6, (darker(colour, 0.25), lighter(colour, 0.08), darker(colour, 0.12)))
        for x in range(0, WIDTH, 60):
            c.rect(x, 0, 30, FOOT, darker(colour, 0.25), opacity=0.22)
        for _ in range(9):
            c.glow(c.between(0, WIDTH), c.between(200, FOOT), c.between(70, 170), "#5a3c2c", 0.4, c.between(60, 200))
        cobweb(c, 0, 150, 190)
        cobweb(c, WIDTH, 150, 150, mirrored=True)
        c.rect(0, FOOT - 30, WIDTH, 34, (darker(OAK, 0.45), darker(OAK, 0.6)))
        c.rect(0, 0, WIDTH, FOOT, (faded("#1c0f38", 0.3), faded("#1c0f38"), faded("#1c0f38", 0.14)))
    with c.damage(WALL), c.clipped(oblong(-WIDTH, 0, 3 * WIDTH, FOOT - 30)):
        corners = [(70, 330), (650, 300), (90, 800), (640, 760), (360, 880), (330, 300)]
        for x, y in corners[:seed_holes]:
            bare_patch(c, x + c.between(-30, 30), y + c.between(-30, 30), c.between(60, 105), under)
        for x, y, reach in ((200, 240, 260), (560, 420, 300), (60, 560, 200)):
            crack(c, x, y, reach)


def bare_patch(c, x, y, radius, under):
    """Where the paper is gone; its torn edge curls."""
    ragged = [
        (
            x + math.cos(angle) * radius * c.between(0.7, 1.15),
            y + math.sin(angle) * radius * c.between(0.75, 1.5),
        )
        for angle in spread(0, math.tau * 0.95, 15)
    ]
    shape = outline(ragged)
    c.path(outline([(px + 5, py + 9) for px, py in ragged]), "#1c0f38", 0.35)
    with c.clipped(shape):
        left, top = x - radius * 1.3, y - radius * 1.7
        if under == "bricks":
            masonry(c, left, top, radius * 2.6, radius * 3.4, "#a8604c", (52, 24))
        elif under == "boards":
            for step in range(8):
                c.rect(left + step * radius * 0.36, top, radius * 0.34, radius * 3.4, shaded(c.pick(OAK, WALNUT)))
        else:
            c.rect(left, top, radius * 2.6, radius * 3.4, (PLASTER, darker(PLASTER)))
        c.line(shape, "#1c0f38", 12, 0.3)
    c.line(shape, "#e6d8c4", 3, 0.8)
    for px, py in ragged[1::4]:
        c.path(sliver(px, py, c.between(-16, 16), c.between(24, 52), 13), "#e6d8c4", 0.9)


def crack(c, x, y, reach):
    path, turn = f"M{x:.0f} {y:.0f}", c.between(1.1, 2)
    for _ in range(int(reach / 22)):
        turn += c.between(-0.7, 0.7)
        x, y = x + math.cos(turn) * 22, y + abs(math.sin(turn)) * 22
        path += f"L{x:.0f} {y:.0f}"
        if c.chance(0.25):
            path += f"l{c.between(-26, 26):.0f} {c.between(4, 22):.0f}M{x:.0f} {y:.0f}"
    c.line(path, "#2a1830", 3, 0.6)
    c.line(path, "#f0e4d4", 1.2, 0.5)


def cobweb(c, x, y, reach, mirrored=False):
    with c.at(x, y, mirrored=mirrored):
        angles = spread(0.02, 1.5, 6)
        lines = "".join(f"M0 0L{math.cos(a) * reach:.0f} {math.sin(a) * reach:.0f}" for a in angles)
        for share in (0.3, 0.5, 0.72, 0.92):
            points = [(math.cos(a) * reach * share, math.sin(a) * reach * share) for a in angles]
            lines += f"M{points[0][0]:.0f} {points[0][1]:.0f}" + "".join(
                f"Q{(a[0] + b[0]) * 0.46:.0f} {(a[1] + b[1]) * 0.46:.0f} {b[0]:.0f} {b[1]:.0f}"
                for a, b in zip(points, points[1:])
            )
        c.line(lines, "#f4f0ff", 1.6, 0.45)


def new_wall(c, colour, pattern=None, accent=CREAM, panels=None, panel_top=780):
    """Fresh paint or paper under a cornice, and perhaps panels below."""
    c.wall_colour = colour
    with c.after(WALL):
        c.rect(0, 0, WIDTH, FOOT + 6, (darker(colour, 0.22), colour, lighter(colour, 0.12), darker(colour, 0.06)))
        if pattern == "stripes":
            c.path("".join(oblong(x, 0, 34, FOOT) for x in range(-16, WIDTH, 72)), accent, 0.16)
            c.path("".join(oblong(x + 42, 0, 3, FOOT) for x in range(-16, WIDTH, 72)), accent, 0.3)
        elif pattern == "boards":
            for x in range(0, WIDTH, 60):
                c.rect(x, 0, 57, FOOT, c.pick(lighter(colour), darker(colour, 0.12)), opacity=c.between(0.15, 0.5))
                c.rect(x + 57, 0, 3, FOOT, darker(colour, 0.5), opacity=0.6)
        elif pattern == "bricks":
            masonry(c, 0, 0, WIDTH, FOOT, colour, (66, 29))
        elif pattern == "leaves":
            leaves = ""
            for row, y in enumerate(range(20, FOOT, 74)):
                for x in range(-30 + row % 2 * 40, WIDTH, 80):
                    leaves += sliver(x, y, -17, -15, 6) + sliver(x, y, 0, -28, 7) + sliver(x, y, 17, -15, 6)
                    leaves += sliver(x, y, 0, 16, 2)
            c.path(leaves, accent, 0.3)
        elif pattern == "diamonds":
            diamonds = "".join(
                f"M{x} {y - 15}L{x + 9} {y}L{x} {y + 15}L{x - 9} {y}Z"
                for row, y in enumerate(range(10, FOOT, 46))
                for x in range(row % 2 * 32, WIDTH + 20, 64)
            )
            c.path(diamonds, accent, 0.24)
        elif pattern == "dots":
            dots = "".join(
                disc(x, y, 5) for row, y in enumerate(range(10, FOOT, 40)) for x in range(row % 2 * 28, WIDTH + 9, 56)
            )
            c.path(dots, accent, 0.34)
        elif pattern == "waves":
            waves = "".join(
                f"M{-40 + row % 2 * 40} {y}" + "q20 -22 40 0q20 22 40 0" * 11
                for row, y in enumerate(range(30, FOOT, 52))
            )
            c.line(waves, accent, 4, 0.26)
        if panels:
            panelling(c, panels, panel_top)
        c.rect(0, 0, WIDTH, FOOT, (faded("#341478", 0.22), faded("#341478"), faded("#341478", 0.04)))
        c.glow(MIDDLE, 520, 520, c.light.sun, 0.26, 420)
        c.box(0, FOOT - 34, WIDTH, 38, panels or lighter(colour, 0.55), 0)


def panelling(c, colour, top):
    c.shadow_below(0, top - 10, WIDTH, 20)
    c.rect(0, top, WIDTH, FOOT - top, shaded(colour))
    width = 120
    for x in range(0, WIDTH, width):
        c.rect(x + 13, top + 36, width - 26, FOOT - top - 88, darker(colour, 0.26), 6)
        c.rect(x + 18, top + 42, width - 35, FOOT - top - 98, shaded(lighter(colour, 0.08)), 4)
    c.box(0, top - 8, WIDTH, 22, lighter(colour, 0.2), 0)


def beams(c, colour=WALNUT, y=236):
    """A ceiling of timber that runs towards the viewer. It belongs to the wall."""
    c.rect(0, 0, WIDTH, y, (darker(colour, 0.55), darker(colour, 0.3)))
    for offset in range(-480, 481, 120):
        far, near = MIDDLE + offset * 0.8, MIDDLE + offset * 1.9
        c.polygon([(far - 12, y), (far + 12, y), (near + 26, 0), (near - 26, 0)], shaded(lighter(colour, 0.1)))
    c.shadow_below(0, y + 14, WIDTH, 60)
    c.box(0, y - 8, WIDTH, 26, lighter(colour, 0.1), 0)


# Floors


def _across(offset, y):
    """Where a board's edge that meets the wall `offset` beside the middle crosses `y`."""
    return MIDDLE + offset * (y - VANISHING) / (FOOT - VANISHING)


def _board(left, right, top=FOOT, bottom=HEIGHT):
    return [
        (_across(left, top), top),
        (_across(right, top), top),
        (_across(right, bottom), bottom),
        (_across(left, bottom), bottom),
    ]


def old_floor(c, colour="#8c6a58"):
    """Grey boards, some of them broken, under dust and litter."""
    with c.before(FLOOR):
        c.rect(0, FOOT, WIDTH, HEIGHT - FOOT, (darker(colour, 0.1), darker(colour, 0.4)))
        for offset in range(-400, 400, 62):
            c.polygon(_board(offset, offset + 58), c.pick(lighter(colour, 0.2), darker(colour, 0.2), colour), 0.75)
            end = c.between(FOOT + 20, HEIGHT - 200)
            c.polygon(_board(offset, offset + 58, end, end + 4), INK, 0.6)
        for offset, top, depth in _holes(c):
            hole = _board(offset, offset + 60, top, top + depth)
            hole[1] = (hole[1][0] - 16, hole[1][1] + 26)
            hole[3] = (hole[3][0] + 14, hole[3][1] - 22)
            c.polygon(hole, ("#150a24", "#2c1830"))
            c.line(outline(hole), lighter(colour, 0.5), 3, 0.6)
        for _ in range(12):
            c.glow(c.between(0, WIDTH), c.between(FOOT + 30, 1420), c.between(40, 110), "#d8ccc4", 0.3, 18)
        for x, y in c.scatter(5, 60, 1120, 660, 1400):
            crumpled_paper(c, x, y, c.between(15, 26))
        c.shadow_below(0, FOOT, WIDTH, 90, 0.55)


def _holes(c):
    """Boards that are missing: how far beside the middle, where, and how long. Never two beside each other."""
    return [(offset + c.pick(0, 62), c.between(1050, 1290), c.between(60, 150)) for offset in (-276, -90, 96)]


def crumpled_paper(c, x, y, radius):
    c.shadow(x, y + radius * 0.7, radius * 1.5, 7)
    ball = [
        (x + math.cos(a) * radius * c.between(0.8, 1.15), y + math.sin(a) * radius * c.between(0.7, 0.95))
        for a in spread(0, math.tau * 0.9, 9)
    ]
    c.polygon(ball, ("#fff4e0", "#b8a8a4"))
    c.line("".join(f"M{x} {y}L{px:.0f} {py:.0f}" for px, py in ball[::2]), "#8c7c88", 2, 0.5)


def new_floor(c, colour=OAK, kind="boards", other=CREAM):
    c.floor_colour = colour
    with c.after(FLOOR):
        c.rect(0, FOOT, WIDTH, HEIGHT - FOOT, (lighter(colour, 0.08), darker(colour, 0.28)))
        if kind == "boards":
            for offset in range(-420, 420, 54):
                c.polygon(_board(offset, offset + 52), c.pick(lighter(colour, 0.25), darker(colour, 0.12), colour), 0.6)
                for end in (c.between(FOOT, 1200), c.between(1200, 1500)):
                    c.polygon(_board(offset, offset + 52, end, end + 2.5), darker(colour, 0.5), 0.6)
        elif kind in ("tiles", "parquet"):
            top, depth, row = FOOT, 26, 0
            while top < HEIGHT:
                for column in range(-9, 10):
                    is_other = (column + row) % 2
                    cell = _board(column * 66, column * 66 + 64, top, top + depth - 2)
                    c.polygon(cell, shaded(other if is_other else colour), 1 if kind == "tiles" else 0.75)
                    if kind == "parquet":
                        for share in (0.25, 0.5, 0.75):
                            strip = (
                                _board(column * 66, column * 66 + 64, top + depth * share, top + depth * share + 1.6)
                                if is_other
                                else _board(column * 66 + 64 * share, column * 66 + 64 * share + 1.6, top, top + depth)
                            )
                            c.polygon(strip, darker(colour, 0.5), 0.45)
                top, depth, row = top + depth, depth * 1.19, row + 1
        c.shadow_below(0, FOOT, WIDTH, 70, 0.4)
        c.glow(MIDDLE + 30, 1230, 330, c.light.sun, 0.34, 120)


# Windows


def _opening(kind, x, y, width, height):
    if kind == "round":
        return disc(x + width / 2, y + height / 2, width / 2)
    return (arch if kind == "arched" else oblong)(x, y, width, height)


def _bars(kind, x, y, width, height, panes):
    if kind == "round":
        middle_x, middle_y = x + width / 2, y + height / 2
        return f"M{x} {middle_y}h{width}M{middle_x} {y}v{height}"
    top = y + width / 2 if kind == "arched" else y
    bars = "".join(
        f"M{left} {y if kind != 'arched' else top}V{y + height}" for left in spread(x, x + width, panes[0] + 1)[1:-1]
    )
    bars += "".join(f"M{x} {row}h{width}" for row in spread(top, y + height, panes[1] + 1)[:-1])
    if kind == "arched":
        bars += f"M{x + width / 2} {y}V{top}M{x + width / 2} {top}L{x + width * 0.15} {y + width * 0.15}"
        bars += f"M{x + width / 2} {top}L{x + width * 0.85} {y + width * 0.15}"
    return bars


def window(c, x, y, width, height, view, kind="plain", frame=WHITE, panes=(2, 3), zoom=None, focus=(384, 420)):
    """Old and new. The `view` is a place's, of which `focus` comes into the middle."""
    shape, bars = _opening(kind, x, y, width, height), _bars(kind, x, y, width, height, panes)
    zoom = zoom or max(width, height) / 640

    def look_out():
        with c.clipped(shape), c.outdoors():
            with c.at(x + width / 2 - focus[0] * zoom, y + height / 2 - focus[1] * zoom, zoom):
                view(c)

    with c.before(WINDOW):
        look_out()
        c.path(shape, ("#5c5468", "#8c7c74", "#4c4058"), 0.72)
        with c.clipped(shape):
            for _ in range(7):
                c.glow(c.between(x, x + width), c.between(y, y + height), c.between(40, 90), "#d8c8b0", 0.35)
            centre_x, centre_y = x + width * 0.62, y + height * 0.4
            burst = "".join(
                f"M{centre_x} {centre_y}l{math.cos(a) * 130:.0f} {math.sin(a) * 130:.0f}"
                for a in (0.2, 0.9, 1.7, 2.6, 3.3, 4.1, 5.2, 5.9)
            )
            c.line(burst, WHITE, 2.5, 0.7)
            c.path(disc(centre_x, centre_y, 15), "#150a24", 0.8)
        old = darker(mixed(frame), 0.25)
        c.line(bars, old, 9)
        c.line(shape, darker(old, 0.35), 25)
        c.line(shape, old, 17)
        for turn, share in ((-11, 0.3), (8, 0.62)):
            with c.at(x + width / 2, y + height * share, turn=turn):
                c.box(-width / 2 - 34, -20, width + 68, 42, "#9c7458", 2)
                c.path("".join(disc(left, 0, 4) for left in (-width / 2 - 18, width / 2 + 18)), INK)
                c.line(
                    f"M{-width / 2} -6H{width / 2 - 20}M{-width / 2 + 30} 9H{width / 2}", darker("#9c7458", 0.4), 2, 0.6
                )
    with c.after(WINDOW):
        c.glow(x + width / 2, y + height / 2, width * 1.25, c.light.sun, 0.5, height * 0.9)
        look_out()
        with c.clipped(shape):
            c.polygon(
                [
                    (x, y + height * 0.9),
                    (x + width, y + height * 0.45),
                    (x + width, y + height * 0.6),
                    (x, y + height * 1.05),
                ],
                WHITE,
                0.1,
            )
            c.polygon(
                [
                    (x, y + height * 0.55),
                    (x + width, y + height * 0.1),
                    (x + width, y + height * 0.16),
                    (x, y + height * 0.61),
                ],
                WHITE,
                0.1,
            )
        c.line(bars, darker(frame, 0.15), 10)
        c.line(bars, frame, 7)
        c.line(shape, darker(frame, 0.4), 27)
        c.line(shape, frame, 20)
        if kind != "round":
            c.shadow_below(x - 26, y + height + 20, width + 52, 34)
            c.box(x - 30, y + height - 4, width + 60, 24, frame, 6)


def mixed(frame):
    return lighter(WALNUT, 0.25) if frame in (WHITE, CREAM) else frame


def daylight(c, x, y, width, height):
    """Gloom while the window is boarded up; afterwards a beam that falls from it, and dust that dances in it."""
    with c.light_before(WINDOW), c.shining():
        c.rect(0, 0, WIDTH, HEIGHT, (faded("#1c1046", 0.26), faded("#1c1046", 0.06), faded("#1c1046", 0.3)))
        c.rect(0, 0, WIDTH, HEIGHT, Across((faded("#1c1046", 0.3), faded("#1c1046"), faded("#1c1046", 0.3))))
    with c.light_after(WINDOW), c.shining():
        for left, right, foot, reach in ((0.05, 0.45, -190, 150), (0.55, 0.95, -20, 160)):
            c.polygon(
                [
                    (x + width * left, y + height * 0.25),
                    (x + width * right, y + height * 0.1),
                    (x + width * right + foot + reach, 1400),
                    (x + width * left + foot - 40, 1400),
                ],
                (faded(c.light.sun, 0.3), faded(c.light.sun, 0.1), faded(c.light.sun)),
            )
        for px, py in c.scatter(26, x - 130, y + 120, x + width, 1250):
            c.circle(px, py, c.between(1.5, 3.5), "#fff6d8", c.between(0.4, 0.9))
        c.rect(0, 0, WIDTH, HEIGHT, Across((faded("#341478", 0.13), faded("#341478"), faded("#341478", 0.13))))


def curtains(c, x, y, width, height, colour, rod=BRASS):
    """On both sides of a window. They belong to it."""
    reach = width * 0.36
    for side, mirrored in ((x - 46, False), (x + width + 46, True)):
        with c.at(side, 0, mirrored=mirrored):
            tie, bottom = y + height * 0.62, y + height + 60
            for fold in range(6, 0, -1):
                span = reach * fold / 6
                c.path(
                    f"M0 {y - 30}H{span}C{span} {tie - 150} {span * 0.85} {tie - 60} {span * 0.36} {tie}"
                    f"Q{span * 0.62} {tie + 70} {span * 0.58} {bottom}H0Z",
                    shaded(darker(colour, 0.2) if fold % 2 else lighter(colour, 0.06)),
                )
            c.line(f"M0 {tie - 10}Q{reach * 0.16} {tie + 8} {reach * 0.38} {tie}", BRASS, 8)
    c.line(f"M{x - 60} {y - 32}H{x + width + 60}", darker(rod, 0.2), 11)
    c.line(f"M{x - 60} {y - 34}H{x + width + 60}", lighter(rod, 0.25), 4)
    for ball in (x - 66, x + width + 66):
        c.ball(ball, y - 32, 12, rod)

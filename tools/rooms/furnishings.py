"""Furniture that the places of the story don't have, and what becomes of furniture that nobody cares for. A thing is
placed by the middle of its foot."""

from drawing.places.canvas import around, disc, rounded, spread
from drawing.places.palette import BRASS, CREAM, INK, OAK, WALNUT, WHITE, darker, lighter, shaded
from drawing.places.scenery.furniture import packing_case, sofa
from drawing.places.scenery.things import book_pile, carton


def cushion(c, x, y, width, height, colour, turn=0, motif=None):
    with c.at(x, y, (width / 100, height / 80), turn):
        c.path("M-50-38Q0-30 50-38Q42 0 50 38Q0 32-50 38Q-42 0-50-38Z", shaded(colour))
        c.path("M-50-38Q0-30 50-38Q46-20 45-10Q0-4-45-10Q-46-20-50-38Z", lighter(colour, 0.5), 0.3)
        if motif == "stripes":
            c.line("M-24-34Q-20 0-24 35M0-32V34M24-34Q20 0 24 35", WHITE, 6, 0.7)
        elif motif == "heart":
            c.path("M0 20C-34-4-20-26 0-10C20-26 34-4 0 20Z", WHITE, 0.85)


def bed(c, x, y, scale, frame, blanket, pillow=CREAM):
    """Seen from its side, 400 wide at scale 1."""
    c.shadow(x, y, 260 * scale, 30 * scale)
    with c.at(x, y, scale):
        c.path("M-212 0V-176Q-212-206-186-206T-160-176V0Z", rounded(frame))
        c.path("M180 0V-110Q180-132 198-132T216-110V0Z", rounded(frame))
        c.box(-176, -70, 368, 40, frame, 4)
        c.rect(-166, -118, 352, 56, (WHITE, "#e8d8dc"), 20)
        cushion(c, -108, -136, 100, 62, pillow, -8)
        cushion(c, -70, -128, 90, 56, lighter(blanket, 0.45), 6)
        c.path("M-40-128Q60-150 186-126Q196-90 192-42Q150-30 120-42T50-40T-14-40Q-30-80-40-128Z", shaded(blanket))
        c.path("M-40-128Q60-150 186-126Q188-118 189-108Q60-130-36-106Z", lighter(blanket, 0.55), 0.75)
        c.line("M10-100Q20-70 14-44M70-108Q84-76 78-44M134-106Q148-74 142-42", darker(blanket, 0.3), 4, 0.4)


def armchair(c, x, y, scale, colour, turned=False):
    """200 wide at scale 1."""
    c.shadow(x, y, 140 * scale, 20 * scale)
    with c.at(x, y, scale, mirrored=turned):
        c.line("M-66-20l-8 20M66-20l8 20", WALNUT, 10)
        c.path("M-78-60Q-92-214-40-226Q0-234 40-226Q92-214 78-60Z", (lighter(colour, 0.22), darker(colour, 0.2)))
        c.path(
            "".join(disc(left, top, 4) for left, top in ((-30, -180), (0, -184), (30, -180), (-15, -150), (15, -150))),
            darker(colour, 0.5),
        )
        c.rect(-80, -70, 160, 52, shaded(darker(colour, 0.14)), 12)
        c.rect(-68, -104, 136, 44, (lighter(colour, 0.32), colour, darker(colour, 0.14)), 18)
        for side in (-1, 1):
            c.rect(side * 82 - 20, -134, 40, 114, rounded(colour), 19)
            c.ellipse(side * 82, -118, 16, 13, lighter(colour, 0.3))


def low_table(c, x, y, scale, colour=OAK):
    """240 wide, its top 90 above the floor."""
    c.shadow(x, y, 150 * scale, 18 * scale)
    with c.at(x, y, scale):
        c.line("M-92-80L-102 0M92-80L102 0", darker(colour, 0.35), 11)
        c.ellipse(0, -82, 124, 21, darker(colour, 0.35))
        c.ellipse(0, -90, 124, 21, (lighter(colour, 0.35), colour))


def carpet(c, x, y, width, colour, other=CREAM, depth=0.23):
    """An oval one, lying in front of the viewer."""
    c.ellipse(x, y + 6, width * 1.01, width * depth, darker(colour, 0.55), 0.5)
    for share, tone in (
        (1, darker(colour, 0.1)),
        (0.95, other),
        (0.9, colour),
        (0.66, lighter(colour, 0.3)),
        (0.6, colour),
        (0.3, other),
        (0.25, lighter(colour, 0.2)),
    ):
        c.ellipse(x, y, width * share, width * depth * share, tone)
    beads = "".join(disc(x + width * 0.78 * px, y + width * depth * 0.78 * py, 5) for px, py in around(34))
    c.path(beads, other, 0.85)


def runner(c, x, top, bottom, width, colour, other=CREAM):
    """A long one that runs towards the viewer."""
    near = width * 1.5
    shape = f"M{x - width / 2} {top}H{x + width / 2}L{x + near / 2} {bottom}H{x - near / 2}Z"
    c.path(shape, (lighter(colour, 0.1), darker(colour, 0.2)))
    for inset in (0.07, 0.13):
        c.line(
            f"M{x - width * (0.5 - inset)} {top + 8}H{x + width * (0.5 - inset)}"
            f"L{x + near * (0.5 - inset)} {bottom - 12}H{x - near * (0.5 - inset)}Z",
            other,
            4,
            0.85,
        )
    for share in spread(0.2, 0.8, 4):
        y, half = top + (bottom - top) * share**1.2, width * (0.16 + share * 0.08)
        c.path(f"M{x - half} {y}L{x} {y - half * 0.42}L{x + half} {y}L{x} {y + half * 0.42}Z", other, 0.9)
        c.path(f"M{x - half * 0.6} {y}L{x} {y - half * 0.25}L{x + half * 0.6} {y}L{x} {y + half * 0.25}Z", colour)


def frame(c, x, y, width, height, colour=BRASS, ground=CREAM):
    """An empty frame, placed by its middle; what stands in it is drawn by the caller."""
    c.rect(x - width / 2 - 6, y - height / 2 + 4, width + 18, height + 14, "#2e1646", 4, 0.25)
    c.box(x - width / 2 - 10, y - height / 2 - 10, width + 20, height + 20, colour, 4)
    c.rect(x - width / 2, y - height / 2, width, height, ground)


# What nobody has cared for


def ruined_sofa(c, x, y, scale, colour):
    with c.at(x, y, scale, -3):
        sofa(c, 0, 0, 1, colour)
        for left, top, size in ((-70, -170, 34), (90, -90, 40), (-120, -60, 26)):
            c.path(f"M{left} {top}l{size} {-size * 0.3}l{size * 0.4} {size * 0.7}l{-size} {size * 0.5}Z", "#d8c8a8")
            c.line(f"M{left} {top}l{size} {-size * 0.3}l{size * 0.4} {size * 0.7}l{-size} {size * 0.5}Z", INK, 2.5, 0.6)
        for left in (20, 48):
            c.line(f"M{left}-118q-12-10 0-16t0-14t0-14t4-12", "#b8b4c8", 4)


def junk(c, x, y, scale=1.0):
    """Cases, cartons and old paper in a heap."""
    packing_case(c, x - 60 * scale, y, 1.1 * scale, OAK)
    packing_case(c, x + 84 * scale, y + 10, 0.9 * scale, WALNUT)
    with c.at(x - 66 * scale, y - 122 * scale, scale * 1.3, 4):
        carton(c, -24, 0)
    with c.at(x + 60 * scale, y - 92 * scale, scale * 1.2):
        book_pile(c, 0, 0)


def dust_sheet(c, x, y, width, height):
    """Over something that nobody remembers."""
    c.shadow(x, y, width * 0.62, 24)
    half = width / 2
    c.path(
        f"M{x - half} {y}Q{x - half * 0.98} {y - height * 0.5} {x - half * 0.8} {y - height * 0.72}"
        f"Q{x - half * 0.6} {y - height * 1.04} {x - half * 0.1} {y - height}"
        f"Q{x + half * 0.3} {y - height * 0.7} {x + half * 0.72} {y - height * 0.66}"
        f"Q{x + half * 0.98} {y - height * 0.4} {x + half} {y}"
        f"Q{x + half * 0.7} {y - 14} {x + half * 0.5} {y + 4}T{x} {y}T{x - half * 0.5} {y + 3}T{x - half} {y}Z",
        ("#efe8f0", "#b8a8bc"),
    )
    folds = "".join(
        f"M{x + half * share} {y - height * rise}Q{x + half * share * 1.2} {y - height * 0.3} "
        f"{x + half * share * 1.1} {y - 6}"
        for share, rise in ((-0.6, 0.86), (-0.2, 0.9), (0.2, 0.68), (0.6, 0.6))
    )
    c.line(folds, "#8c7c98", 6, 0.45)
    c.line(folds, WHITE, 2, 0.5)


def broken_chair(c, x, y, scale=1.0, colour=WALNUT):
    c.shadow(x, y, 90 * scale)
    with c.at(x, y, scale, 72):
        c.line("M-34 0L-36-180C-40-240 40-240 36-180L34-30", darker(colour, 0.2), 8)
        c.line("M-42-104L-50-10M-20-112V-190M6-112V-196", colour, 8)
        c.box(-54, -114, 108, 16, colour, 8)


def dripping_bucket(c, x, y, from_y=300):
    """Under a leak in the roof."""
    c.shadow(x, y, 70, 12)
    for drop in spread(from_y, y - 120, 5):
        c.path(f"M{x} {drop - 14}q-9 16 0 20q9-4 0-20Z", "#a8d0f0", 0.85)
    c.path(f"M{x - 42} {y - 76}H{x + 42}L{x + 32} {y}H{x - 32}Z", rounded("#98a4b8"))
    c.ellipse(x, y - 76, 42, 10, "#6c98c8")
    c.line(f"M{x - 42} {y - 74}Q{x} {y - 20} {x + 42} {y - 74}", INK, 3, 0.6)


def crooked_picture(c, x, y, turn=14):
    """Nobody can tell any more what it showed."""
    with c.at(x, y, turn=turn):
        frame(c, 0, 0, 110, 140, WALNUT, ("#a89c84", "#6c6458"))
        c.path("M-55 40Q-20 0 10 24T55 10V70H-55Z", "#5c5448", 0.7)
        c.line("M-55-70L20 10l-10 18l40 42", "#f0e8dc", 2.5, 0.7)


def paint_cans(c, x, y):
    """Dried up years ago."""
    for left, top, colour in ((-44, 0, "#a87070"), (44, 4, "#70a088"), (0, -62, "#a89860")):
        c.shadow(x + left, y + top, 50, 8)
        c.rect(x + left - 36, y + top - 60, 72, 60, rounded("#a8a8b8"), 5)
        c.path(f"M{x + left - 36} {y + top - 54}h72v14q-8 16-16 0t-18 4t-18 6t-20-8Z", colour)


def old_stove(c, x, y):
    c.shadow(x, y, 130, 18)
    rust = "#94705c"
    c.line(f"M{x - 40} {y - 230}V{y - 420}L{x - 100} {y - 470}V0", darker(rust, 0.3), 34)
    c.line(f"M{x - 70} {y - 30}l-14 30M{x + 70} {y - 30}l14 30", darker(rust, 0.4), 14)
    c.box(x - 96, y - 240, 192, 216, rust, 16)
    c.rect(x - 66, y - 150, 132, 96, darker(rust, 0.6), 10)
    c.line(f"M{x - 40} {y - 146}v86M{x} {y - 146}v86M{x + 40} {y - 146}v86", darker(rust, 0.2), 9)
    for left, top, size in ((-70, -210, 34), (50, -190, 26), (70, -60, 30)):
        c.glow(x + left, y + top, size * 1.6, "#c86c34", 0.7)


def torn_mattress(c, x, y, width):
    c.shadow(x, y, width * 0.6, 18)
    with c.at(x, y, turn=-2):
        c.rect(-width / 2, -70, width, 70, ("#d8ccb8", "#94887c"), 20)
        c.line("".join(f"M{left:.0f} -68v64" for left in spread(-width * 0.4, width * 0.4, 7)), "#7c88a4", 7, 0.6)
        c.line(f"M{width * 0.2}-66q-10-10 0-14t0-12t2-12M{width * 0.28}-66q-10-10 0-14t0-10", "#b8b4c8", 4)

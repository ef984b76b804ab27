"""What is eaten, drunk and grown."""

from ... import svg
from ...colour import BLUE, CREAM, ORANGE, PURPLE, RED, WHITE, YELLOW, deep, lit
from .paint import BRASS, LEAF, PAPER, box, disc, gleam, leaf, steam, thing


def cup():
    return (
        svg.stroke("M30-20C62-26 60 22 26 20", "#ecd8d4", 9)
        + thing("M-34-34H34V14Q32 38 0 38T-34 14Z", CREAM, svg.rectangle(-36, -20, 72, 9, RED.light))
        + svg.ellipse(0, -34, 34, 8, WHITE)
        + svg.ellipse(0, -33, 29, 5.5, "#8a5030")
        + steam(2, -44)
    )


def glass():
    bowl = "M-22-122H22Q36-60 0-50Q-36-60-22-122Z"
    return (
        svg.stroke("0,-52 0,40", "#eef2ff", 5, 0.9)
        + svg.ellipse(0, 42, 24, 5, "#eef2ff", 0.9)
        + svg.fill(bowl, WHITE, 0.35)
        + svg.solid(bowl, "none", svg.rectangle(-40, -96, 80, 50, "#f0607e", opacity=0.9), WHITE)
        + gleam("15,-114 19,-90 13,-66")
    )


def _bowl(inside):
    return (
        steam(0, -44)
        + inside
        + thing(box(-22, 22, 44, 10), BLUE.deep)
        + thing(
            "M-56-18Q0-8 56-18Q52 28 0 28T-56-18Z", BLUE.full, svg.stroke("-54,-6 0,3 54,-6", WHITE, 4, dashes=(7, 5))
        )
    )


def bowl():
    return _bowl(
        "".join(
            thing(
                f"{x - 20},-10! {x - 14},-32 {x},-42! {x + 14},-32 {x + 20},-10!",
                "#ffe9c4",
                svg.slivers(f"{x},-40 {x - 6},-32 {x - 8},-22|{x},-40 {x + 5},-32 {x + 7},-22", "#d9a878", 2),
            )
            for x in (-28, 28, 0)
        )
    )


def soup():
    leeks = "".join(svg.ellipse(x, y, 7, 3, "#e6f2b8") for x, y in ((-30, -19), (-6, -23), (14, -17), (34, -20)))
    return _bowl(svg.ellipse(0, -18, 56, 11, WHITE) + svg.ellipse(0, -18, 51, 8.5, "#9cc25c") + leeks)


def cake():
    icing = "-47,-22! 0,-30 47,-22! 47,-4 36,4 26,-4 14,8 0,-2 -14,8 -26,-3 -38,4 -47,-4"
    berries = "".join(
        thing(disc(x, y, 8), RED.full) + svg.circle(x + 2, y - 3, 2, WHITE, 0.7)
        for x, y in ((-28, -30), (0, -35), (28, -30))
    )
    return (
        thing("-64,34 0,26 64,34 0,43", "#e8ecff")
        + thing(box(-46, -20, 92, 54, 8), "#e8a860", svg.rectangle(-50, 14, 100, 7, CREAM))
        + thing(icing, RED.lightest)
        + berries
    )


def ice_cream():
    waffle = svg.stroke("M-24-50L14-6M-10-58L20-26M24-50L-14-6M10-58L-20-26", "#b9773f", 1.6)
    return (
        thing("-25,-58! 25,-58! 0,40!", "#eab56e", waffle)
        + thing("-29,-58 -26,-84 0,-96 26,-84 29,-58 12,-52 -8,-54", "#a8e6c0")
        + thing("-25,-90 -20,-114 0,-124 20,-114 25,-90 8,-84 -10,-87", RED.lightest)
        + thing(disc(3, -128, 7), RED.full)
    )


def jar():
    return (
        thing(
            box(-32, -32, 64, 76, 14),
            YELLOW.full,
            svg.rectangle(-20, -8, 44, 32, PAPER, 5) + svg.circle(2, 8, 7, RED.light),
        )
        + gleam("25,-22 27,4 25,32")
        + thing(box(-29, -45, 58, 16), RED.full)
    )


def slips():
    """A jar full of the slips from fortune cookies."""
    papers = "".join(
        svg.placed(
            svg.rectangle(-15, -4, 30, 8, colour, 1.5) + svg.stroke("-11,0 9,0", "#b07a9a", 1.2), x, y, turn=turn
        )
        for x, y, turn, colour in (
            (-12, 34, -12, WHITE),
            (14, 32, 20, PAPER),
            (-14, 20, 32, PAPER),
            (12, 18, -24, WHITE),
            (-10, 6, -30, WHITE),
            (13, 4, 14, PAPER),
            (-13, -9, 12, PAPER),
            (12, -11, -34, WHITE),
        )
    )
    return (
        thing(box(-32, -32, 64, 76, 14), "#a8d4e4", papers)
        + gleam("25,-22 27,4 25,32")
        + thing(box(-29, -45, 58, 16), RED.full)
    )


def bouquet():
    drawn = "".join(leaf(0, -30, 118, turn) for turn in (-42, -20, 24, 44))
    for x, y, colour in (
        (-34, -100, YELLOW.light),
        (34, -102, PURPLE.light),
        (0, -122, RED.light),
        (-20, -78, RED.lightest),
        (20, -78, RED.full),
        (0, -96, CREAM),
    ):
        swirl = svg.stroke(f"M{x - 2} {y}a4 4 0 1 1 6 3a9 9 0 1 1 4-12", deep(colour), 1.8, 0.7)
        drawn += thing(
            disc(x, y, 19),
            colour,
            swirl + svg.slivers([[(x - 14, y + 4), (x, y + 13), (x + 14, y + 5)]], lit(colour), 3),
        )
    return drawn + thing(
        "-48,-76! -6,-56! 48,-78! 9,0 15,50! -15,50! -9,0", "#f3d2a8", svg.stroke("-6,-56 4,0", "#c99a70", 1.6)
    )


def tomato():
    """A tomato plant, tied to its stick."""

    def sprig(x, y, length, turn):
        """One of its feathered leaves."""
        leaflets = "".join(
            leaf(0, -length * share, length * size * 1.45, side * 58, tone)
            for share, size, tone in ((0.3, 0.42, "#2f8f4c"), (0.58, 0.4, LEAF), (0.82, 0.32, "#5cb85c"))
            for side in (-1, 1)
        )
        stalk = svg.stroke(f"0,0 0,{-length}", "#3c8a48", 2.4)
        return svg.placed(stalk + leaflets + leaf(0, -length * 0.86, length * 0.6, 0), x, y, turn=turn)

    def fruit(x, y, radius, colour):
        star = "".join(leaf(x, y - radius + 2, 13, turn, "#3c8a48") for turn in (-100, -50, 0, 50, 100))
        return thing(disc(x, y, radius), colour, gleam(f"{x + 6},{y - 8} {x + 9},{y} {x + 6},{y + 6}", 3.4)) + star

    return (
        svg.stroke("4,0 4,-150", "#c89058", 4)
        + svg.stroke("0,0 -3,-40 6,-84 1,-128", "#3c8a48", 5)
        + "".join(
            sprig(*at)
            for at in (
                (-2, -34, 62, -74),
                (2, -44, 60, 70),
                (4, -78, 56, -58),
                (5, -92, 54, 58),
                (2, -122, 44, -24),
                (2, -124, 42, 26),
            )
        )
        + fruit(-22, -52, 16, RED.full)
        + thing("-31,-4! 31,-4! 24,40! -24,40!", ORANGE.full)
        + thing(box(-36, -14, 72, 16), ORANGE.light)
    )


def plant():
    leaves = "".join(
        leaf(0, -8, length, turn, colour)
        for length, turn, colour in (
            (70, -58, "#2a8a50"),
            (70, 56, "#2a8a50"),
            (88, -26, LEAF),
            (86, 28, LEAF),
            (76, 2, "#62c46a"),
        )
    )
    return leaves + thing("-31,-4! 31,-4! 24,40! -24,40!", ORANGE.full) + thing(box(-36, -14, 72, 16), ORANGE.light)


def turnip():
    blush = svg.ellipse(0, -40, 70, 52, svg.glow(PURPLE.full)) + svg.slivers(
        "-30,8 -10,14 8,12|6,26 18,24 28,16", "#c9a890", 2
    )
    return "".join(leaf(0, -34, 76, turn) for turn in (-32, 30, 0)) + thing(
        "0,-40 36,-28 44,4 20,34 2,52! -18,34 -44,4 -36,-28", "#fbeedd", blush
    )


def trophy():
    return (
        svg.stroke("M-30-50C-62-54-56-10-18-6M30-50C62-54 56-10 18-6", BRASS, 6)
        + thing("-6,0! 6,0! 8,28 20,38! -20,38! -8,28", BRASS)
        + thing("M-34-60H34Q36 2 0 6Q-36 2-34-60Z", BRASS, gleam("20,-54 21,-30 10,-6", 7))
        + thing(box(-30, 38, 60, 22), "#6a3a30", svg.rectangle(-14, 44, 28, 9, BRASS, 2))
    )

"""What the props share."""

from ... import svg
from ...colour import WHITE, deep, lit, mix, shade

BRASS = "#f2b33d"
STEEL = "#b9bfd4"
DARK = "#3a2a48"
WOOD = "#b9773f"
PAPER = "#fff6e6"
LEAF = "#3aa65a"


def thing(shape, colour, inside=""):
    """A solid thing, lit from the upper right."""
    paint = svg.define(
        "linearGradient",
        'x1="1" y1="0.2" x2="0" y2="0.7"',
        "".join(
            f'<stop offset="{offset}" stop-color="{tone}"/>'
            for offset, tone in ((0, mix(colour, lit(colour), 0.7)), (0.45, colour), (1, shade(colour)))
        ),
    )
    return svg.solid(shape, paint, inside, deep(colour), 1.2)


def box(x, y, width, height, radius=4):
    """Path data of a rectangle with round corners."""
    r, across, down = radius, width - 2 * radius, height - 2 * radius
    return (
        f"M{x + r} {y}h{across}q{r} 0 {r} {r}v{down}q0 {r} {-r} {r}h{-across}q{-r} 0 {-r} {-r}v{-down}q0 {-r} {r} {-r}Z"
    )


def disc(x, y, radius):
    return f"M{x - radius} {y}a{radius} {radius} 0 1 1 {2 * radius} 0a{radius} {radius} 0 1 1 {-2 * radius} 0Z"


def gleam(lines, width=4):
    return svg.slivers(lines, WHITE, width, 0.6)


def steam(x, y):
    return svg.placed(svg.slivers("-8,0 -14,-16 -5,-34 -10,-54|8,-2 14,-18 7,-32 11,-46", WHITE, 5.5, 0.55), x, y)


def leaf(x, y, length, turn, colour=LEAF):
    blade = thing("0,0! -17,-40 0,-100! 17,-40", colour, svg.slivers("0,0 0,-44 0,-92", deep(colour), 3, 0.7))
    return svg.placed(blade, x, y, length / 100, turn)

"""A chessboard with a game on it, for the table that she leans on. We sit on the other side, and have black."""

from ... import svg
from ...colour import CREAM
from ...curves import points
from .paint import WOOD, disc, gleam, thing

_MIDDLE, _HALF_WIDTH = 384, 330  # Of its near edge.
_FAR, _HORIZON, _SLOPE = 1.5, 560, 500  # How much farther the far edge is than the near one.

_STEM = "M-19 0H19V-7Q9-12 8-{0}H-8Q-9-12-19-7Z"


def _pawn(colour):
    return thing(_STEM.format(34), colour) + thing(disc(0, -44, 13), colour, gleam("5,-51 9,-45 7,-39", 3))


def _rook(colour):
    return thing(_STEM.format(50), colour) + thing(
        "M-17-48V-76H-9V-69H-4V-76H4V-69H9V-76H17V-48Z", colour, gleam("11,-66 12,-56", 3)
    )


def _knight(colour):
    head = "M-15-16Q-18-32-6-44L-18-40Q-30-38-29-48Q-18-70-8-78L-8-90L2-82Q24-72 18-38Q15-24 16-16Z"
    eye = svg.circle(-9, -65, 2.6, "#6a4a5c") + gleam("9,-70 14,-52 11,-36", 3)
    return thing(_STEM.format(18), colour) + thing(head, colour, eye)


def _bishop(colour):
    return (
        thing(_STEM.format(56), colour)
        + thing("M-10-54Q-19-72 0-94Q19-72 10-54Z", colour, svg.stroke("3,-84 9,-72", "#6a4a5c", 2.4))
        + thing(disc(0, -96, 4.5), colour)
    )


def _queen(colour):
    return (
        thing(_STEM.format(70), colour)
        + thing("M-13-68L-21-98L-10-86L0-102L10-86L21-98L13-68Z", colour, gleam("9,-82 9,-74", 3))
        + thing(disc(0, -106, 5), colour)
    )


def _king(colour):
    cross = "M-4-124H4V-116H11V-109H4V-98H-4V-109H-11V-116H-4Z"
    return thing(_STEM.format(72), colour) + thing(cross, colour) + thing("M-12-70L-18-98Q0-106 18-98L12-70Z", colour)


# File and row, from the far left, and who stands there.
_GAME = (
    (0.5, 0.5, _rook, True),
    (2.5, 0.5, _bishop, True),
    (4.5, 0.5, _king, True),
    (7.5, 0.5, _rook, True),
    (0.5, 1.5, _pawn, True),
    (1.5, 1.5, _pawn, True),
    (6.5, 1.5, _pawn, True),
    (5.5, 2.5, _knight, True),
    (2.5, 3.5, _queen, True),
    (7.5, 3.5, _pawn, False),
    (0.5, 4.5, _pawn, False),
    (6.5, 5.5, _king, False),
    (1.5, 6.0, _knight, False),
)


def _at(file, row):
    """Where a place on the board is on the sheet, and how large things are there."""
    size = 1 / (_FAR - (_FAR - 1) * row / 8)
    return _MIDDLE + (file / 4 - 1) * _HALF_WIDTH * size, _HORIZON + _SLOPE * size, size


def _square(left, top, right, bottom):
    corners = ((left, top), (right, top), (right, bottom), (left, bottom))
    return points(" ".join("{:.1f},{:.1f}!".format(*_at(*corner)) for corner in corners))


def chessboard():
    drawn = thing(_square(-0.4, -0.4, 8.4, 8.4), WOOD) + svg.fill(_square(0, 0, 8, 8), CREAM)
    for row in range(8):
        for file in range(row % 2, 8, 2):
            drawn += svg.fill(_square(file, row, file + 1, row + 1), "#a8684c")
    for file, row, piece, is_white in _GAME:
        x, y, size = _at(file, row)
        drawn += svg.ellipse(x - 6, y, 36 * size, 9 * size, "#3a1830", 0.35)
        drawn += svg.placed(piece("#fff2dc" if is_white else "#54405c"), x, y, 1.36 * size)
    return drawn

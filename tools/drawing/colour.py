"""Colours, written as "#rrggbb", and the palette that every screen of the game shares."""

from typing import NamedTuple


class Tones(NamedTuple):
    """One colour of the palette from its lightest to its deepest tone."""

    lightest: str
    light: str
    full: str
    deep: str


RED = Tones("#ffb3bf", "#ff6b81", "#e5294f", "#9d1238")
YELLOW = Tones("#fff0b0", "#ffd95a", "#f7a81b", "#b36a05")
GREEN = Tones("#c9f7bd", "#7fe07a", "#2fae4e", "#14703a")
BLUE = Tones("#c0e8ff", "#6cc6ff", "#2383e6", "#11509e")
PURPLE = Tones("#e6ccff", "#c58bff", "#8a42dd", "#51229a")
ORANGE = Tones("#ffd3ae", "#ff9c5a", "#ee5f1e", "#9b350a")
NIGHT = "#2a1250"
PLUM = "#5b2148"
CREAM = "#fffaf3"
WHITE = "#ffffff"
INK = "#2e1424"  # The darkest tone of any picture: nothing is black.


def channels(colour):
    """Red, green and blue, each from 0 to 1."""
    return tuple(int(colour[i : i + 2], 16) / 255 for i in (1, 3, 5))


def from_channels(values):
    return "#" + "".join(f"{round(255 * min(max(value, 0), 1)):02x}" for value in values)


def mix(colour, other, share):
    """`colour` with a share (0 to 1) of `other` in it."""
    return from_channels(a + (b - a) * share for a, b in zip(channels(colour), channels(other)))


def multiply(colour, other):
    """`colour` as it looks under a light of the colour `other`."""
    return from_channels(a * b for a, b in zip(channels(colour), channels(other)))


def brightness(colour):
    red, green, blue = channels(colour)
    return 0.3 * red + 0.59 * green + 0.11 * blue


def shade(colour):
    """The one shadow tone of cloth and things."""
    return multiply(colour, "#d6c0d4")


def deep(colour):
    """The tone of edges, seams and the deepest folds."""
    return multiply(colour, "#a888b4")


def lit(colour):
    """The tone of a face that is turned to the light."""
    return mix(colour, "#fff6e8", 0.35)

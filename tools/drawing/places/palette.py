"""The materials that many places share, and how a colour is lit and shaded."""

from ..colour import mix

WHITE = "#fffaf3"
CREAM = "#ffeed6"
INK = "#3a2148"
IRON = "#33304f"
STEEL = "#b4bfd4"
BRASS = "#e8b04e"
OAK = "#d09a62"
WALNUT = "#85503a"
PAINTED_WOOD = "#4c9490"
STONE = "#d8c0ac"
BRICK = "#b8604e"
CLAY = "#e2845a"
LAMPLIGHT = "#ffd98a"
FLAME = "#fff6d0"

RED = "#e5486f"
PINK = "#ff9cb0"
ORANGE = "#f68a48"
YELLOW = "#ffd05a"
GREEN = "#58b070"
TEAL = "#2f8a88"
BLUE = "#5a9ee6"
NAVY = "#34487e"
PURPLE = "#9a6ad8"

BRIGHTS = (RED, YELLOW, TEAL, ORANGE, BLUE, PINK, PURPLE)
PASTELS = ("#ffc4a8", "#ffe29a", "#f6b0c4", "#b4dcd0", "#b8ccf0", "#fff0dc", "#f09a80")
BLOSSOMS = (RED, PINK, YELLOW, WHITE, "#c58bff", "#ff8a66")


def lighter(colour, share=0.25):
    """Lights are warm."""
    return mix(colour, "#fff8dc", share)


def darker(colour, share=0.25):
    """Shadows are violet, never grey."""
    return mix(colour, "#2e1646", share)


def shaded(colour):
    """The gradient of a front that darkens downwards."""
    return lighter(colour, 0.12), darker(colour, 0.16)


def faded(colour, opacity=0.0):
    """A see-through stop for a gradient."""
    return f"{colour}{round(opacity * 255):02x}"

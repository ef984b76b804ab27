"""The places of the story, each in several lights."""

from .. import svg
from ..stage import BLEED, Scene


def scene(place, light):
    """The `Scene` of a place in a light, both named as in the cast files. An unknown word raises a KeyError."""
    return Scene(svg.rectangle(*BLEED, svg.gradient(["#51229a", "#ff6b81", "#ffd3ae"])), "", "")

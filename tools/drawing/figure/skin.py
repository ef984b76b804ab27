"""The tones in which a skin is painted."""

from typing import NamedTuple

from ..colour import brightness, mix, multiply


class Skin(NamedTuple):
    base: str
    shade: str
    line: str
    lit: str
    blush: str


def skin_of(base):
    """Deep skin gets stronger shadows and a golden light: white would turn it grey."""
    base = multiply(base, mix("#ffffff", "#fdeadf", min(max((brightness(base) - 0.8) / 0.1, 0), 1)))  # Never chalky.
    depth = min(max((0.82 - brightness(base)) / 0.4, 0), 1)
    return Skin(
        base=base,
        shade=multiply(base, mix("#e8c2bc", "#cfabb0", depth)),
        line=multiply(base, mix("#b87a78", "#8c5c68", depth)),
        lit=mix(base, mix("#fff4e4", "#ffbf8a", depth), 0.5 - 0.12 * depth),
        blush=mix("#f8687a", "#c23c48", depth),
    )

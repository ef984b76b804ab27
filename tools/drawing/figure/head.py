"""A head in layers, in head space."""

from typing import NamedTuple

from .. import svg
from ..curves import outline
from . import accessories
from .eyes import brows, eyes
from .face import ear, face
from .hair import styled
from .mouth import mouth


class Head(NamedTuple):
    back: str  # The hair behind the body.
    face: str  # Without eyes, brows and mouth.
    front: str  # Hair, glasses and hat, which lie over those.


def head(looks, features, wears, tilt):
    hair = styled(looks.hair.word, looks.hair.colour, looks.colour, tilt)

    def worn(kind):
        return "".join(kind[item.word](item.colour) for item in wears if item.word in kind)

    hat = worn(accessories.HATS)
    back, front, shadows = hair.back, hair.front, hair.shadows
    if hat:
        back, front = svg.clipped(accessories.BELOW_HAT, back), svg.clipped(accessories.BELOW_HAT, front)
        shadows = [*shadows, accessories.HAT_SHADOW]
    cast = svg.placed("".join(svg.fill(outline(shape), features.skin.shade) for shape in shadows), -1, 6)
    # Hair over the ear hides a stud, while hoops and drops hang out of it.
    is_hidden = looks.hair.word == "hijab" or (hair.covers_ear and any(item.word == "studs" for item in wears))
    earring = "" if is_hidden else worn(accessories.EARRINGS)
    return Head(
        back,
        ("" if hair.covers_ear else ear(features)) + face(features, svg.faded(cast, 0.85)),
        worn(accessories.GLASSES) + front + earring + (hat or worn(accessories.IN_HAIR)),
    )


def expression(features, mood):
    return mouth(features, mood) + eyes(features, mood) + brows(features, mood)

"""How near the camera is."""

from typing import NamedTuple


class Framing(NamedTuple):
    scale: float  # Of the figure.
    eye_level: float  # On the sheet.
    zoom: float  # Of the place.
    blur: float  # Of the place's middle layer; what is behind gets more.
    zoom_level: float = 330  # The height about which the place is enlarged.


FRAMINGS = {
    "close": Framing(2.1, 400, 1.55, 6),
    "waist": Framing(1.5, 300, 1.22, 2.2),
    "wide": Framing(1.0, 270, 1.08, 0.6),
    "full": Framing(0.68, 212, 1, 0),
    "seated": Framing(0.88, 222, 1.26, 0, zoom_level=1024),
}


def framing_of(picture):
    """The picture's framing, eased where its pose or prop would not fit."""
    framing = FRAMINGS[picture.framing]
    if picture.pose == "table":
        return FRAMINGS["waist"]._replace(eye_level=345 - raised(picture))  # Her elbows meet the table's edge.
    if picture.prop == "umbrella" and picture.framing in ("close", "waist"):
        framing = framing._replace(eye_level=framing.eye_level + 40)
    if picture.framing == "close" and (picture.prop or picture.pose == "heart"):
        return framing._replace(scale=1.78, eye_level=340)
    if picture.framing == "close" and picture.pose == "selfie":
        return framing._replace(scale=1.95)
    if picture.framing == "waist" and picture.pose in ("shrug", "hips"):
        return framing._replace(scale=1.38)
    return framing


def raised(picture):
    """How much higher she and her table stand, to leave room for what lies on it."""
    return 84 if picture.before_her else 0

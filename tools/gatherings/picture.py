"""Composes one picture: the place behind, and two people who enjoy it."""

from typing import NamedTuple

from drawing import places, svg
from drawing.cast import Looks, Picture
from drawing.figure.assembly import EYES, figure_in
from drawing.figure.moods import MOODS
from drawing.lighting import lit_by, shadow_behind
from drawing.raster import render, render_soft
from drawing.stage import SHEET


class Guest(NamedTuple):
    looks: Looks
    picture: Picture  # Her pose, mood and clothes.


class Spot(NamedTuple):
    x: float
    eye_level: float
    scale: float


class Cut(NamedTuple):
    """What the game shows of a gathering in one place: the rectangle `view` of the people's sheet."""

    view: tuple
    resolution: float  # Pixels to a unit.
    zoom: float  # Of the place.
    left: Spot
    right: Spot


_ZOOM_ABOUT = (SHEET[2] / 2, 330)
_BLUR = 0.7

CUTS = {
    "eventPopup": Cut((0, 0, 768, 1024), 1.25, 1, Spot(304, 146, 0.55), Spot(458, 138, 0.58)),
    "eventBanner": Cut((-60, 72, 660, 210), 1, 0.8, Spot(405, 176, 0.62), Spot(528, 166, 0.65)),
    "eventProgress": Cut((-60, 72, 640, 150), 1, 0.8, Spot(410, 150, 0.48), Spot(510, 142, 0.5)),
}


def compose(place, light, seed, guests, cut):
    """`guests` are the left one and the right one, who look at each other."""
    scene = places.scene(place, light, seed)
    size = tuple(round(side * cut.resolution) for side in cut.view[2:])

    def zoomed(layer):
        x, y = _ZOOM_ABOUT
        return svg.placed(svg.placed(layer, -x, -y), x, y, cut.zoom)

    image = render_soft(zoomed(scene.behind), cut.view, size, (1.6 + _BLUR) * cut.resolution)
    image.alpha_composite(render_soft(zoomed(scene.middle), cut.view, size, _BLUR * cut.resolution))
    for guest, spot in zip(guests, (cut.left, cut.right)):
        add_guest(image, guest, spot, spot is cut.right, scene.light, cut.view, cut.resolution)
    return image.convert("RGB")


def add_guest(image, guest, spot, mirrored, light, view=SHEET, resolution=1):
    """Puts one more before those who are there."""
    drawing = svg.placed(
        figure_in(guest.looks, guest.picture).whole(MOODS[guest.picture.mood]),
        spot.x,
        spot.eye_level - EYES[1] * spot.scale,
        spot.scale,
        mirror=mirrored,
    )
    alone = render(drawing, view, image.size)
    image.alpha_composite(shadow_behind(alone, spot.scale * resolution))
    image.alpha_composite(lit_by(alone, light, spot.scale * resolution))

"""Composes one picture: the place behind, the figure in its light, the blurred foreground."""

from typing import NamedTuple

from PIL import Image

from . import places, svg
from .colour import NIGHT
from .figure.assembly import EYES, figure_in
from .figure.moods import MOODS
from .framing import framing_of
from .lighting import lit_by
from .raster import render, render_soft
from .stage import FLOOR, SHEET

_ZOOM_LEVEL = 330  # The place is enlarged about this height.

# How far she steps back from the middle, in body space, to leave room for a gesture on her far side.
_ROOM_FOR_GESTURE = {"show": 26, "point": 16, "cheer": 6, "selfie": 10, "hair": -14, "hips": -4}


class Composition(NamedTuple):
    image: Image.Image
    figure: Image.Image  # Alone, and in plain light.
    face: tuple  # Where the middle of her face is, in pixels.


def compose(looks, picture, view=SHEET, resolution=1):
    """The rectangle `view` of the sheet, with `resolution` pixels to a unit."""
    scene, framing = places.scene(picture.place, picture.light), framing_of(picture)
    size = (round(view[2] * resolution), round(view[3] * resolution))
    side = scene.light.side
    stand = scene.stand if picture.framing in ("wide", "full") else SHEET[2] / 2
    x = stand - side * _ROOM_FOR_GESTURE.get(picture.pose, 0) * framing.scale
    y = framing.eye_level - EYES[1] * framing.scale
    figure = figure_in(looks, picture)

    def staged(drawing):
        return svg.placed(drawing, x, y, framing.scale, mirror=side < 0)

    def zoomed(layer):
        return svg.placed(svg.placed(layer, -stand, -_ZOOM_LEVEL), stand, _ZOOM_LEVEL, framing.zoom)

    def add_in_light(drawing):
        layer = render(staged(drawing), view, size)
        image.alpha_composite(lit_by(layer, scene.light, framing.scale * resolution))
        return layer

    floor_shadow = svg.ellipse(x + 20 * side, FLOOR - 14, 170, 30, svg.glow(NIGHT), 0.55) if picture.framing == "full" else ""
    image = render_soft(zoomed(scene.behind), view, size, (1.6 + framing.blur * 1.3) * resolution)
    image.alpha_composite(render_soft(zoomed(scene.middle) + floor_shadow, view, size, framing.blur * resolution))
    trunk, forearms = figure.without_forearms(MOODS[picture.mood]), figure.leaning(figure.forearms)
    if picture.pose == "table":
        alone = add_in_light(trunk)
        image.alpha_composite(render(getattr(scene, "table", "") + staged(figure.forearm_shadows), view, size))
        alone.alpha_composite(add_in_light(forearms))
    else:
        alone = add_in_light(trunk + forearms)
    if scene.front and view == SHEET:
        image.alpha_composite(render_soft(scene.front, view, size, (4 + framing.blur) * resolution))
    face_x = x + side * (EYES[0] + figure.pose.lean * 8 + figure.tilt) * framing.scale
    return Composition(image.convert("RGB"), alone, ((face_x - view[0]) * resolution, (framing.eye_level - view[1]) * resolution))

"""Composes one picture: the place behind, the figure in its light, the blurred foreground."""

import random
from typing import NamedTuple

from PIL import Image, ImageChops

from . import places, svg
from .colour import NIGHT
from .figure.assembly import EYES, figure_in
from .figure.moods import MOODS
from .figure.props import ON_THE_TABLE
from .framing import framing_of, raised
from .lighting import lit_by, shadow_behind
from .raster import render, render_soft
from .stage import FLOOR, SHEET

# How far she steps back from the middle, in body space, to leave room for a gesture on her far side.
_ROOM_FOR_GESTURE = {
    "show": 46,
    "point": 30,
    "cheer": 22,
    "selfie": 24,
    "hair": -14,
    "hips": -4,
    "shrug": -6,
    "wave": 24,
}
_SHOW_THE_FLOOR = ("full", "seated")


class Composition(NamedTuple):
    image: Image.Image
    place: Image.Image  # Without her.
    figure: Image.Image  # Alone, and in plain light.
    face: tuple  # Where the middle of her face is, in pixels.


def scene_of(looks, picture):
    """Her own kitchen keeps its colours from picture to picture, and differs from everybody else's."""
    return places.scene(picture.place, picture.light, f"{looks.name} {picture.place}")


def _standpoint(looks, picture, scene, side, figure):
    """The x about which the place is enlarged, and the x of her body."""
    if picture.framing in _SHOW_THE_FLOOR:
        return scene.stand, scene.stand
    scale, middle = framing_of(picture).scale, SHEET[2] / 2
    x = scene.stand if picture.framing == "wide" else middle
    if picture.key != "portrait" and picture.pose not in _ROOM_FOR_GESTURE:
        x += random.Random(f"{looks.name} {picture.key} aside").uniform(-48, 48)
    return x, x - side * (_ROOM_FOR_GESTURE.get(picture.pose, 0) + figure.middle_of_face().x * 0.6) * scale


def _table(drawing, arms, arm_shadows, view, size):
    """The table, which hides all of her but the arms that lie on it."""
    table = render(drawing, view, size)
    outline = table.getchannel("A")
    table.alpha_composite(render_soft(arm_shadows, view, size, size[0] / 120))
    table.putalpha(ImageChops.subtract(outline, render(arms, view, size).getchannel("A")))
    return table


def compose(looks, picture, view=SHEET, resolution=1):
    """The rectangle `view` of the sheet, with `resolution` pixels to a unit."""
    scene, framing = scene_of(looks, picture), framing_of(picture)
    size = (round(view[2] * resolution), round(view[3] * resolution))
    figure = figure_in(looks, picture)
    side = -scene.light.side if figure.pose.looks_back else scene.light.side  # Her face is turned to the light.
    stand, x = _standpoint(looks, picture, scene, side, figure)
    y = framing.eye_level - EYES[1] * framing.scale

    def staged(drawing):
        return svg.placed(drawing, x, y, framing.scale, mirror=side < 0)

    def zoomed(layer):
        return svg.placed(svg.placed(layer, -stand, -framing.zoom_level), stand, framing.zoom_level, framing.zoom)

    middle = scene.middle
    if picture.framing in _SHOW_THE_FLOOR:
        middle += svg.ellipse(stand + 20 * side, FLOOR - 10, 170, 28, svg.glow(NIGHT), 0.55)
    if picture.framing == "seated":
        middle += scene.seat
    image = render_soft(zoomed(scene.behind), view, size, (1.6 + framing.blur * 1.3) * resolution)
    image.alpha_composite(render_soft(zoomed(middle), view, size, framing.blur * resolution))
    place = image.convert("RGB")
    alone = render(staged(figure.whole(MOODS[picture.mood])), view, size)
    image.alpha_composite(shadow_behind(alone, framing.scale * resolution))
    image.alpha_composite(lit_by(alone, scene.light, framing.scale * resolution))
    if picture.pose == "table":
        image.alpha_composite(
            _table(
                svg.placed(scene.table, 0, -raised(picture)),
                staged(figure.leaning(figure.arms)),
                staged(figure.leaning(figure.arm_shadows)),
                view,
                size,
            )
        )
    if picture.before_her:
        image.alpha_composite(lit_by(render(ON_THE_TABLE[picture.before_her](), view, size), scene.light, resolution))
    if scene.front and view == SHEET:
        image.alpha_composite(render_soft(scene.front, view, size, (4 + framing.blur) * resolution))
    face_x = x + side * figure.middle_of_face().x * framing.scale
    return Composition(
        image.convert("RGB"),
        place,
        alone,
        ((face_x - view[0]) * resolution, (framing.eye_level - view[1]) * resolution),
    )

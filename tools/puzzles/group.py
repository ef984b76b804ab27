"""Composes a puzzle picture: several people in one place, and what makes the evening special."""

from gatherings.picture import add_guest
from drawing import places, svg
from drawing.raster import render_soft
from drawing.stage import SHEET

from .festive import FESTIVE

SIZE = SHEET[2:]
_ZOOM, _ZOOM_LEVEL = 1.1, 330  # Of the place: the people stand close to us.


def compose(puzzle):
    scene = places.scene(puzzle.place, puzzle.light, f"puzzle {puzzle.id}")

    def zoomed(layer):
        return svg.placed(svg.placed(layer, -scene.stand, -_ZOOM_LEVEL), scene.stand, _ZOOM_LEVEL, _ZOOM)

    image = render_soft(zoomed(scene.behind), SHEET, SIZE, 2.4)
    image.alpha_composite(render_soft(zoomed(scene.middle), SHEET, SIZE, 1.2))
    festive = [FESTIVE[word](f"{puzzle.id} {word}") for word in puzzle.festive]
    _add(image, "".join(layers.behind for layers in festive), 0)
    for guest, spot in puzzle.guests:
        looks_left = spot.x > SHEET[2] / 2 + 20  # Everybody looks towards the middle.
        add_guest(image, guest, spot, looks_left, scene.light)
    _add(image, "".join(layers.before for layers in festive), 0)
    _add(image, "".join(layers.near for layers in festive), 5)
    return image.convert("RGB")


def _add(image, drawing, blur):
    if drawing:
        image.alpha_composite(render_soft(drawing, SHEET, SIZE, blur))

"""From a home to its pictures, and to the text that tells the game where each belongs.

A piece is `NAME-N`, its silhouette `NAME-N-mask`, and what the player brings for a task `NAME-giftN`; NAME is "room5".
"""

from typing import NamedTuple

from PIL import Image, ImageChops, ImageFilter

from drawing import raster

from . import gifts
from .canvas import FLOOR, FURNITURE, HEIGHT, RENOVATIONS, WALL, WIDTH, RoomCanvas

DETAIL = 1.5  # Pixels in a unit: a phone of 1080 shows the sheet as it is.
LIGHT_DETAIL = 0.25  # Pure light has no edges.
MASK_DETAIL = 0.5
CELL = 20  # The size in units of a cell of the shape that a drop is tested with.
GIFT = 360
_SHEET = (0, 0, WIDTH, HEIGHT)
_BEYOND = 240  # So far a thing may reach beyond the sheet's edges, where wide screens show it whole.
_WIDE_SHEET = (-_BEYOND, 0, WIDTH + 2 * _BEYOND, HEIGHT)


class Box(NamedTuple):
    """In units, from the sheet's upper left corner."""

    left: float
    top: float
    right: float
    bottom: float


def _pixels(units, detail):
    return round(units * detail)


def _render(content, detail, view=_SHEET):
    return raster.render(content, view, (_pixels(view[2], detail), _pixels(view[3], detail)))


def _solid_alpha(image):
    """Without shadows and glows."""
    return image.getchannel("A").point(lambda alpha: min(255, max(0, alpha - 140) * 4))


def _silhouette(image, box):
    size = [max(1, _pixels(length, MASK_DETAIL)) for length in (box.right - box.left, box.bottom - box.top)]
    mask = Image.new("RGBA", size, "white")
    mask.putalpha(_solid_alpha(image).resize(size, Image.BOX))
    return mask


def _shape(mask):
    """Rows from the top, a "#" where there is something."""
    columns, rows = (max(1, round(length / MASK_DETAIL / CELL)) for length in mask.size)
    cells = mask.getchannel("A").resize((columns, rows), Image.BOX)
    return ["".join("#" if cells.getpixel((x, y)) > 60 else "." for x in range(columns)) for y in range(rows)]


def _goes_on(piece):
    """Wall, floor and light do so on both sides of the sheet, mirrored. A thing stands there once."""
    is_wall_or_floor = piece.state != "decoration" and piece.task in (WALL, FLOOR)
    return not piece.stands_once and (is_wall_or_floor or not piece.is_solid)


def _piece_images(name, piece):
    """The pictures of a piece, and its entry in the layout."""
    detail = DETAIL if piece.is_solid or piece.stands_once else LIGHT_DETAIL
    view = _SHEET if _goes_on(piece) else _WIDE_SHEET
    image = _render(piece.content, detail, view)
    left, top, right, bottom = (edge / detail for edge in image.getbbox())
    box = Box(view[0] + left, top, view[0] + right, bottom)
    image = image.crop(image.getbbox())
    entry = {
        "picture": name,
        "state": piece.state,
        "task": piece.task,
        "left": round(box.left, 1),
        "top": round(box.top, 1),
        "width": round(box.right - box.left, 1),
        "height": round(box.bottom - box.top, 1),
        "goesOn": _goes_on(piece),
    }
    if not piece.is_solid:
        return {name: image}, entry
    mask = _silhouette(image, box)
    return {name: image, f"{name}-mask": mask}, {**entry, "shape": _shape(mask)}


def _fitted(image):
    """What is solid of a picture, as large as a gift may be, with no more than a rim of its glow."""
    near = _solid_alpha(image).filter(ImageFilter.MaxFilter(9)).filter(ImageFilter.GaussianBlur(5))
    image.putalpha(ImageChops.multiply(image.getchannel("A"), near))
    image = image.crop(near.getbbox())
    image.thumbnail((GIFT, GIFT), Image.LANCZOS)
    fitted = Image.new("RGBA", (GIFT, GIFT))
    fitted.paste(image, ((GIFT - image.width) // 2, (GIFT - image.height) // 2))
    return fitted


def _gift(canvas, state, task):
    """Paint, boards, or the very thing that will stand there."""
    if (state, task) in (("after", WALL), ("after", FLOOR)):
        with canvas.collected() as elements:
            gifts.paint(canvas, canvas.wall_colour) if task == WALL else gifts.boards(canvas, canvas.floor_colour)
        return _fitted(_render("".join(elements), GIFT / 210, (-110, -110, 220, 220)))
    things = [piece.content for piece in canvas.pieces if (piece.state, piece.task) == (state, task) and piece.is_solid]
    if (state, task) == ("after", FURNITURE):
        things = things[-1:]  # What hangs on the wall comes first, and would make the rest small.
    return _fitted(_render("".join(things), DETAIL, _WIDE_SHEET))


def draw(name, home):
    """All pictures of a home by their names, and its layout."""
    canvas = RoomCanvas(home.LIGHT, name)
    home.room(canvas)
    images, layout = {}, []
    for number, piece in enumerate(canvas.pieces):
        drawn, entry = _piece_images(f"{name}-{number}", piece)
        images |= drawn
        layout.append(entry)
    tasks = [(state, task) for state in ("after", "decoration") for task in RENOVATIONS]
    for number, (state, task) in enumerate(tasks):
        images[f"{name}-gift{number}"] = _gift(canvas, state, task)
    return images, {"pieces": layout}

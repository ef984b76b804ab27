"""The images that the game asks for by name, cut and scaled from the drawings."""

from PIL import Image, ImageFilter

from drawing import svg
from drawing.colour import WHITE, mix, shade
from drawing.picture import compose
from drawing.raster import render
from drawing.stage import SHEET

_THUMBNAIL = (192, 256)
_MARGIN = 192  # The portrait is drawn this much wider on each side, for the broad profile picture.


def story_images(looks, picture):
    image = compose(looks, picture).image
    if picture.key == "cg-date-finished":
        return {picture.key: image}
    return {picture.key: image, picture.key + "-thumbnail": _scaled(image, _THUMBNAIL)}


def portrait_images(looks, picture):
    _, _, width, height = SHEET
    broad, place, figure, face = compose(looks, picture, (-_MARGIN, 0, width + 2 * _MARGIN, height))
    full = broad.crop((_MARGIN, 0, _MARGIN + width, height))
    avatar = _on_her_colour(looks, figure, face, 430, 160)
    return {
        "living-place": _scaled(place.crop((_MARGIN, 0, _MARGIN + width, height)), (576, 768)),
        "swipe": full.crop((0, 30, 768, 798)),
        "profile": _scaled(broad.crop((0, 66, 1152, 578)), (900, 400)),
        "profile-thumbnail": _scaled(full, _THUMBNAIL),
        "profile-avatar": avatar,
        "profile-avatar-blurred": _scaled(avatar, (64, 64)).filter(ImageFilter.GaussianBlur(4)),
        "carousel-profile": _on_her_colour(looks, figure, face, 540, 256),
        "carousel-full": full,
        "carousel-full-blur": full.filter(ImageFilter.GaussianBlur(26)),
    }


def _scaled(image, size):
    return image.resize(size, Image.LANCZOS)


def _on_her_colour(looks, figure, face, span, size):
    """A square of `span` pixels around her face, before her own colour."""
    left, top = round(face[0] - span / 2), round(face[1] - span * 0.48)
    backdrop = svg.rectangle(
        0, 0, 100, 100, svg.gradient([mix(looks.colour, WHITE, 0.3), looks.colour, shade(looks.colour)])
    ) + svg.circle(50, 44, 56, svg.glow(WHITE), 0.6)
    image = render(backdrop, (0, 0, 100, 100), (size, size))
    image.alpha_composite(_scaled(figure.crop((left, top, left + span, top + span)), (size, size)))
    return image.convert("RGB")

"""The images that the game asks for by name, cut and scaled from the drawings."""

from PIL import Image, ImageFilter

from drawing import svg
from drawing.colour import WHITE, mix, shade
from drawing.picture import compose
from drawing.raster import render
from drawing.stage import SHEET

_THUMBNAIL = (192, 256)
_MARGIN = 192  # The portrait is drawn this much wider on each side, for the broad profile picture,
_ABOVE = 140  # and up to this much higher, for the carousel:
_BANNER = 152  # so much of it lies behind banners, which leave hats and high hair free,
_LEAST_ABOVE = 44  # and so much is always shown above the portrait.
_CAROUSEL_MARGIN = 128  # What a tablet's carousel shows beside her.


def story_images(looks, picture):
    image = compose(looks, picture).image
    if picture.key == "cg-date-finished":
        return {picture.key: image}
    return {picture.key: image, picture.key + "-thumbnail": _scaled(image, _THUMBNAIL)}


def portrait_images(looks, picture):
    _, _, width, height = SHEET
    broad, place, figure, face = compose(looks, picture, (-_MARGIN, -_ABOVE, width + 2 * _MARGIN, height + _ABOVE))
    as_drawn = (_MARGIN, _ABOVE, _MARGIN + width, _ABOVE + height)
    full = broad.crop(as_drawn)
    top = max(0, min(_ABOVE - _LEAST_ABOVE, figure.getbbox()[1] - _BANNER))
    carousel = broad.crop((_MARGIN - _CAROUSEL_MARGIN, top, _MARGIN + width + _CAROUSEL_MARGIN, top + height))
    avatar = _on_her_colour(looks, figure, face, 430, 160)
    return {
        "living-place": _scaled(place.crop(as_drawn), (576, 768)),
        "swipe": full.crop((0, 30, 768, 798)),
        "profile": _scaled(broad.crop((0, _ABOVE + 66, 1152, _ABOVE + 578)), (900, 400)),
        "profile-thumbnail": _scaled(full, _THUMBNAIL),
        "profile-avatar": avatar,
        "profile-avatar-blurred": _scaled(avatar, (64, 64)).filter(ImageFilter.GaussianBlur(4)),
        "carousel-profile": _on_her_colour(looks, figure, face, 540, 256),
        "carousel-full": carousel,
        "carousel-full-blur": carousel.filter(ImageFilter.GaussianBlur(26)),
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

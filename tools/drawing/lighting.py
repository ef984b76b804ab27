"""Puts a rendered figure into the light of her place."""

from PIL import Image, ImageChops, ImageFilter

from .colour import NIGHT, channels, from_channels, mix

_FILL_LIGHT = "#fff8f0"  # A warm lamp beside the camera keeps skin alive under a blue night.


def lit_by(figure, light, scale):
    """`scale` is the number of pixels to a unit of her body."""
    alpha = figure.getchannel("A")
    colours = ImageChops.multiply(figure.convert("RGB"), Image.new("RGB", figure.size, _exposed(light.tint)))
    rims = [
        (light.rim, light.side * 16, 9, 0.24 * light.strength),
        (light.rim, light.side * 2.8, 0.8, 0.85 * light.strength),
    ]
    if light.back_rim:
        rims.append((light.back_rim, -light.side * 2.4, 0.8, 0.6 * light.strength))
    for colour, depth, softness, strength in rims:
        brightened = ImageChops.screen(colours, Image.new("RGB", figure.size, colour))
        colours = Image.composite(brightened, colours, _edge(alpha, depth * scale, softness * scale, strength))
    colours.putalpha(alpha)
    return colours


def _exposed(tint):
    """The hue of a tint without its darkness: the camera is set for her face."""
    values = channels(mix(tint, _FILL_LIGHT, 0.4))
    return from_channels(value / max(values) for value in values)


def shadow_behind(figure, scale):
    """A faint dark halo, which parts her from a place of her own colours."""
    small = figure.getchannel("A").reduce(8).filter(ImageFilter.GaussianBlur(scale * 2.4))
    halo = Image.new("RGBA", figure.size, NIGHT)
    halo.putalpha(small.point(lambda value: value * 0.24).resize(figure.size, Image.BILINEAR))
    return halo


def _edge(alpha, depth, softness, strength):
    """A mask of what lies within `depth` pixels of the right edge (the left one, if negative) and of the top."""
    moved = alpha.copy()
    moved.paste(alpha, (-round(depth), round(abs(depth) * 0.45)))
    return moved.filter(ImageFilter.GaussianBlur(softness)).point(lambda value: (255 - value) * strength)

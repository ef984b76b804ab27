"""From SVG to pixels."""

import io
import subprocess

from PIL import Image, ImageFilter

from . import svg


def render(content, view, size):
    """The rectangle `view` of an SVG fragment as an RGBA image."""
    png = subprocess.run(
        ["rsvg-convert"], input=svg.document(content, view, size).encode(), stdout=subprocess.PIPE, check=True
    ).stdout
    return Image.open(io.BytesIO(png)).convert("RGBA")


def render_soft(content, view, size, blur):
    """The same out of focus, by `blur` pixels. Detail that the blur would wipe out is not rendered at all."""
    shrink = 1 if blur < 1.5 else 2 if blur < 5 else 3
    image = render(content, view, (size[0] // shrink, size[1] // shrink)).convert("RGBa")
    if blur:
        image = Image.merge("RGBa", [band.filter(ImageFilter.GaussianBlur(blur / shrink)) for band in image.split()])
    return image.resize(size, Image.BICUBIC).convert("RGBA")

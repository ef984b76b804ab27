"""What lies behind the board: a place in a light, on a sheet that is taller than any phone's screen.

The board hides the middle. The header leaves a band free above it, and narrow boards leave their sides: there a place
has to show what it is, and so it stands as low as it can. Every screen shows the middle 720 x 1280.
"""

from PIL import Image, ImageFilter

from drawing import svg
from drawing.places import PLACES as STORY_PLACES
from drawing.places import scene
from drawing.places.canvas import MIDDLE, Canvas
from drawing.places.lights import LIGHTS
from drawing.places.scenery.sky import vignette
from drawing.raster import render

from .places import PLACES

SIZE = (1040, 1600)
_TOP, _FOOT = -40, 1064  # All that a place has.
_WIDTH = 810
_STRETCHED = 260  # So many rows at the top, of sky or of ceiling, are drawn out to fill the sheet.


def place_and_light(name):
    """What a name like "level-harbour-dusk" says."""
    place, _, light = name.removeprefix("level-").rpartition("-")
    if place not in STORY_PLACES | PLACES or light not in LIGHTS:
        raise ValueError(f'"{name}" names no place in a light')
    return place, light


def compose(place, light):
    width, height = SIZE
    drawn = width * (_FOOT - _TOP) // _WIDTH
    image = render(_paint(place, light), (MIDDLE - _WIDTH / 2, _TOP, _WIDTH, _FOOT - _TOP), (width, drawn))
    image = image.convert("RGB").filter(ImageFilter.GaussianBlur(1))
    sheet = image.crop((0, drawn - height, width, drawn))
    top = image.crop((0, 0, width, _STRETCHED))
    sheet.paste(top.resize((width, _STRETCHED + height - drawn), Image.BICUBIC), (0, 0))
    return sheet


def _paint(place, light):
    if place not in PLACES:
        painted = scene(place, light, seed=1)
        return painted.behind + painted.middle
    paint, is_indoors = PLACES[place]
    canvas = Canvas(LIGHTS[light], is_indoors, place)
    paint(canvas)
    vignette(canvas)
    return "".join(canvas.layers["background"] + canvas.layers["middle"])

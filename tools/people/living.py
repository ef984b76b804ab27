"""The layers of a living portrait, which the game moves and swaps: src/foundation/content/global/people/person.xml."""

from drawing import svg
from drawing.figure.assembly import Figure
from drawing.figure.moods import BLINKING_LIDS, MOODS
from drawing.figure.poses import GESTURES, at_rest
from drawing.raster import render

# In body space. The template places the layers by these boxes.
_WHOLE = (-190, -350, 380, 560)
_FACE = (-80, -200, 170, 170)
_ARM = (-190, -74, 386, 284)
_RESOLUTION = 1.8

LIVING_MOODS = ("smiling", "laughing", "worried", "surprised", "sad", "winking")


def living_layers(looks):
    """Images by name: back, body, head and front, each gesture's forearm, and the face in each mood, which also blinks."""
    figure = Figure(looks, looks.top, looks.wears, at_rest(f"{looks.name} portrait"))
    layers = {"back": figure.back, "body": figure.body, "head": figure.face, "front": figure.front}
    faces = {}
    for name in LIVING_MOODS:
        mood = MOODS[name]
        blinking = mood if mood.far_lids.shut else mood._replace(near_lids=BLINKING_LIDS, far_lids=BLINKING_LIDS)
        faces[name] = figure.expression(mood)
        faces[name + "-blink"] = figure.expression(blinking)
    arms = {name: Figure(looks, looks.top, looks.wears, pose) for name, pose in GESTURES.items()}
    arms = {"wave": arms["wave"].far_forearm, "heart": arms["heart"].near_forearm}
    return {**_rendered(layers, _WHOLE), **_rendered(faces, _FACE), **_rendered(arms, _ARM)}


def _rendered(drawings, box):
    """All side by side in one run of the renderer, and then cut apart."""
    x, y, width, height = box
    frame = f"M{x} {y}h{width}v{height}h{-width}Z"
    row = "".join(svg.placed(svg.clipped(frame, drawing), i * width) for i, drawing in enumerate(drawings.values()))
    across, down = round(width * _RESOLUTION), round(height * _RESOLUTION)
    sheet = render(row, (x, y, width * len(drawings), height), (across * len(drawings), down))
    return {name: sheet.crop((i * across, 0, (i + 1) * across, down)) for i, name in enumerate(drawings)}

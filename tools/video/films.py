"""The animated pictures. To add one, write its function, give it the next number in FILMS, and write its music."""

from typing import Callable, NamedTuple, Optional

from drawing.cast import Item, Picture
from drawing.stage import SHEET
from drawing.raster import render_soft

from . import air
from .actor import Actor

SIZE = (576, 768)
FRAMES_PER_SECOND = 20


class Film(NamedTuple):
    seconds: float
    actor: Actor
    place: list  # What moves behind her, as in air.py,
    air: list  # and before her.
    blinks: tuple
    glance: Optional[tuple] = None  # When she looks aside, from and to.
    sway: Callable = air.swaying(-0.4, 1.4, 3)  # Of what is close to the camera.

    def frame(self, time):
        image = self.actor.place.copy()
        for effect in self.place:
            image = effect(image, time)
        alone, shadow = self.actor.frame(time, self.blinks, self.glance)
        image.paste(shadow, (0, 0), shadow)
        image.paste(alone, (0, 0), alone)
        front = self.front()
        if front:
            moved = self.sway(front, time)
            image.paste(moved, (0, 0), moved)
        for effect in self.air:
            image = effect(image, time)
        return image

    def front(self):
        scene, framing = self.actor.scene, self.actor.framing
        if not scene.front:
            return None
        if not hasattr(self.actor, "drawn_front"):
            blur = (4 + framing.blur) * self.actor.resolution
            self.actor.drawn_front = render_soft(scene.front, SHEET, SIZE, blur)
        return self.actor.drawn_front


def _actor(person, place, light, pose, mood, prop="", top=None, wears=None, wind=1.0, framing="waist"):
    looks = person.looks
    picture = Picture("film", place, light, framing, pose, mood, top or looks.top, wears or looks.wears, prop)
    return Actor(looks, picture, SIZE[0] / SHEET[2], wind)


def night_market(cast):
    """Mara, before closing time."""
    actor = _actor(cast[5], "market", "night", "carry", "smiling", "bowl", wind=1.6)
    return Film(
        5,
        actor,
        [air.swaying(-0.02, 0.3, 5), air.lamps(actor.place, 1, 0.42)],
        [air.steam(0.49, 0.69, 120, 34), air.drifting(9, 3, ("#ffb35a", "#ff7a8a", "#ffd95a"))],
        blinks=(0.2, 0.71),
        glance=(0.42, 0.69),
    )


def evening_surf(cast):
    """Leilani, when the wind turns."""
    actor = _actor(cast[35], "beach", "dusk", "hair", "smiling", wind=3)
    return Film(
        5,
        actor,
        [air.water(0.55, 0.76, 0.22, 0.88, 4, 0.86, 2), air.palm(0.92, 0.16, 7)],
        [air.drifting(12, 4, ("#ffe6a8", "#ffc58a"), size=(4, 14), opacity=0.4)],
        blinks=(0.33, 0.86),
        glance=(0.5, 0.8),
    )


def northern_lights(cast):
    """Dagny, far from any street lamp."""
    actor = _actor(
        cast[37],
        "polar",
        "night",
        "carry",
        "smiling",
        "cup",
        Item("parka", "#e5294f"),
        (Item("beanie", "#fffaf3"),),
    )
    return Film(
        6,
        actor,
        [air.aurora(actor.place, 0.45), air.lamps(actor.place, 3, 0.2)],
        [air.steam(0.46, 0.66, 110, 26), air.falling(90, 5)],
        blinks=(0.28, 0.62),
        glance=(0.64, 0.9),
    )


def behind_the_glass(cast):
    """Kaia, who is being watched by Kevin."""
    actor = _actor(cast[26], "aquarium", "night", "heart", "surprised", wind=0.7)
    return Film(
        5,
        actor,
        [air.under_water(3.2, 0.4)],
        [air.bubbles(16, 6)],
        blinks=(0.24, 0.3, 0.8),
        glance=(0.36, 0.72),
    )


FILMS = {1: night_market, 2: evening_surf, 3: northern_lights, 4: behind_the_glass}

"""What a room is drawn on: a sheet in the game's own units, collected in pieces that the game can show and hide."""

from contextlib import contextmanager
from dataclasses import dataclass

from drawing import svg
from drawing.places.canvas import Canvas
from drawing.places.lights import LIGHTS, Grade

WIDTH, HEIGHT = 720, 1560  # Of this an ordinary phone shows y 140 to 1420, and the title covers it down to 270.
FOOT = 1010  # Where the back wall meets the floor.
MIDDLE = WIDTH / 2
VANISHING = 520  # The height at which the boards of the floor would meet.

RENOVATIONS = WALL, FLOOR, WINDOW, FURNITURE = range(4)  # The tasks, in the order of the game's configuration.

_DINGY = Grade("#f2e4da", "#20163a", 0.92)


@dataclass(frozen=True)
class Piece:
    """One or several of them belong to a state of a task. They are drawn in the order of their making."""

    state: str  # "before", "after" or "decoration"
    task: int  # Within its stage.
    content: str
    is_solid: bool  # Else it has no part in the highlight and the drop.
    stands_once: bool  # Also where wide screens show more of the wall.


class RoomCanvas(Canvas):
    def __init__(self, light, seed):
        super().__init__(LIGHTS[light], True, seed)
        self.pieces = []
        self.wall_colour = self.floor_colour = ""  # Of what the player brings for them.

    @contextmanager
    def collected(self):
        """What is drawn meanwhile goes into the list that this yields."""
        elements = []
        with self._changed("_elements", elements):
            yield elements

    @contextmanager
    def _piece(self, state, task, is_solid=True, stands_once=False):
        with self.collected() as elements:
            yield
        self.pieces.append(Piece(state, task, "".join(elements), is_solid, stands_once))

    def prop(self, content, x, y, scale=1.0, turn=0, mirrored=False):
        """Something that a person could hold, drawn about its middle (drawing/figure/props)."""
        self._elements.append(svg.placed(content, x, y, scale, turn, mirrored))

    @contextmanager
    def before(self, task, **kind):
        """What is old and dull until the task is done."""
        with self._piece("before", task, **kind), self._changed("_grade", _DINGY):
            yield

    def damage(self, task):
        """What is broken about something old. The highlight leaves it as it is."""
        return self.before(task, is_solid=False, stands_once=True)

    def after(self, task):
        return self._piece("after", task)

    def hanging(self, task):
        return self._piece("after", task, stands_once=True)

    def decoration(self, number):
        return self._piece("decoration", number)

    def light_before(self, task):
        return self._piece("before", task, is_solid=False)

    def light_after(self, task):
        return self._piece("after", task, is_solid=False)

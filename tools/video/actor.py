"""A person who breathes, blinks, looks about, and whose hair moves."""

import math

from PIL import Image

from drawing import svg
from drawing.curves import turned
from drawing.figure.assembly import EYES, NECK, figure_in
from drawing.figure.moods import BLINKING_LIDS, MOODS
from drawing.framing import framing_of
from drawing.lighting import lit_by, shadow_behind
from drawing.picture import compose, scene_of
from drawing.raster import render
from drawing.stage import SHEET

from .motion import bent, bump, wave

_HIPS = (0, 330)


class Actor:
    def __init__(self, looks, picture, resolution, wind=1.0):
        self.scene, self.framing = scene_of(looks, picture), framing_of(picture)
        self.resolution, self.wind = resolution, wind
        self.size = (round(SHEET[2] * resolution), round(SHEET[3] * resolution))
        self.mood = MOODS[picture.mood]
        self.figure = figure_in(looks, picture)
        composition = compose(looks, picture, SHEET, resolution)
        self.place = composition.place
        light = self.scene.light.side
        self.side = -light if self.figure.pose.looks_back else light
        self.x = composition.face[0] / resolution - self.side * self.figure.middle_of_face().x * self.framing.scale
        self.y = self.framing.eye_level - EYES[1] * self.framing.scale
        self.eyes = composition.face
        self.neck = self._pixel(*NECK)
        figure = self.figure
        self.back, self.body, self.face, self.front, self.forearms = map(
            self._drawn, (figure.back, figure.body, figure.face, figure.front, figure.forearms)
        )
        self._expressions = {}

    def _pixel(self, x, y):
        """Where a point of her body is in the picture."""
        on_body = turned((x, y), self.figure.pose.lean, _HIPS)
        scale = self.framing.scale
        return (
            (self.x + self.side * on_body.x * scale) * self.resolution,
            (self.y + on_body.y * scale) * self.resolution,
        )

    def _drawn(self, drawing):
        placed = svg.placed(self.figure.leaning(drawing), self.x, self.y, self.framing.scale, mirror=self.side < 0)
        return render(placed, SHEET, self.size)

    # --- Her face

    def _expression(self, time, blinks, glance):
        """The eyes close in three steps, and glance aside for a while."""
        closed = max(bump(time, at, 0.05) for at in blinks)
        step = 0 if closed < 0.25 else 1 if closed < 0.8 else 2
        looks_aside = glance and glance[0] < time < glance[1]
        if (step, looks_aside) not in self._expressions:
            self._expressions[step, looks_aside] = self._drawn(self.figure.expression(self._mood(step, looks_aside)))
        return self._expressions[step, looks_aside]

    def _mood(self, step, looks_aside):
        mood = self.mood
        if looks_aside:
            mood = mood._replace(gaze=(mood.gaze[0] + 4.5, mood.gaze[1] - 0.6))
        if step == 2:
            return mood._replace(near_lids=BLINKING_LIDS, far_lids=BLINKING_LIDS)
        sunk = 4.2 * step
        return mood._replace(
            near_lids=mood.near_lids._replace(droop=mood.near_lids.droop + sunk),
            far_lids=mood.far_lids._replace(droop=mood.far_lids.droop + sunk),
        )

    # --- Her movement, in pixels

    def _breath(self, time):
        """Shoulders and chest rise; the hips stay."""
        rise = (0.5 - 0.5 * math.cos(2 * math.pi * 2 * time)) * 3.4 * self.resolution * self.framing.scale
        height = self.size[1]

        def field(_, y):
            return 0, -rise * min(max((height - y) / (height - self.neck[1]), 0), 1)

        return field

    def _head(self, time):
        """She tilts her head a little, on shoulders that breathe."""
        turn = math.radians(1.1 * wave(time) + 0.4 * wave(time, 2, 0.2))
        breath = self._breath(time)

        def field(x, y):
            right, down = x - self.neck[0], y - self.neck[1]
            return -turn * down, turn * right + breath(x, min(y, self.neck[1]))[1]

        return field

    def _hair(self, time, phase):
        """Its ends lag behind, and the wind runs down in it."""
        head, length = self._head(time), 260 * self.resolution * self.framing.scale
        reach = 7.5 * self.resolution * self.framing.scale * self.wind

        def field(x, y):
            free = min(max((y - self.eyes[1]) / length, 0), 1.4) ** 1.4
            moved_x, moved_y = head(x, min(y, self.neck[1] + 60 * self.resolution))
            blown = wave(time, 1, phase - 0.28 * free) + 0.45 * wave(time, 3, phase + x / self.size[0] - 0.5 * free)
            return moved_x + reach * free * blown, moved_y

        return field

    def frame(self, time, blinks, glance):
        """Her alone, in the light of the place, and the shadow behind her."""
        face = Image.alpha_composite(self.face, self._expression(time, blinks, glance))
        whole = bent(self.back, self._hair(time, 0.1))
        for layer, field in (
            (self.body, self._breath(time)),
            (face, self._head(time)),
            (self.front, self._hair(time, 0)),
            (self.forearms, self._breath(time)),
        ):
            whole.alpha_composite(bent(layer, field))
        scale = self.framing.scale * self.resolution
        return lit_by(whole, self.scene.light, scale), shadow_behind(whole, scale)

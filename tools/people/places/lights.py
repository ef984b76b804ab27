"""The lights in which any place can be drawn. Scenery is painted in its own colours; the light grades them."""

from dataclasses import dataclass

from ..colour import channels, from_channels, mix


@dataclass(frozen=True)
class Grade:
    """What a light makes of white and of black, and how much colour it takes away."""

    white: str
    black: str
    greying: float = 0.0

    def apply(self, colour):
        values = channels(colour)
        grey = 0.3 * values[0] + 0.55 * values[1] + 0.15 * values[2]
        values = [value + (grey - value) * self.greying for value in values]
        ends = zip(channels(self.black), channels(self.white))
        return from_channels(black + (white - black) * value for value, (black, white) in zip(values, ends))


@dataclass(frozen=True)
class Lighting:
    sky: tuple  # From the top of the picture down to the horizon.
    cloud: tuple  # Its body, and the side that faces the sun.
    water: tuple  # From the horizon to the viewer.
    haze: str  # What distant things fade into.
    sun: str  # The colour of highlights, and of the rim on the figure.
    sun_y: float | None  # None when it is overcast.
    outdoors: Grade
    indoors: Grade
    tint: str  # Multiplies the figure out of doors.
    lamps: float = 0.0  # How strongly lamps and windows shine, 0 to 1.
    sunbeams: float = 0.0
    stars: int = 0
    moon: bool = False
    raining: bool = False


LIGHTS = {
    "morning": Lighting(
        sky=("#7cc0f4", "#b4defa", "#ffeede", "#ffe2b4"), cloud=("#f4dce4", "#fffaec"),
        water=("#ffeed4", "#9cd4e4", "#4c9cc8"), haze="#e2e4ec", sun="#fff0c0", sun_y=290,
        outdoors=Grade("#fff8ea", "#1c1830"), indoors=Grade("#fffaf0", "#1c1020"), tint="#fffaf2", sunbeams=1.0),
    "day": Lighting(
        sky=("#3c96ea", "#6cbcf8", "#a8defc", "#e4f6fa"), cloud=("#cfe2f8", "#ffffff"),
        water=("#8cd4ec", "#38acd4", "#1c7cb8"), haze="#bfe0f4", sun="#fffbe0", sun_y=50,
        outdoors=Grade("#ffffff", "#081020"), indoors=Grade("#ffffff", "#120c1c"), tint="#ffffff", sunbeams=0.7),
    "golden": Lighting(
        sky=("#7c8cd0", "#e8a8b0", "#ffc488", "#ffe8a0"), cloud=("#ee9c94", "#ffe8b4"),
        water=("#ffe0a0", "#e8988c", "#6868a8"), haze="#f8bc98", sun="#ffd27c", sun_y=380,
        outdoors=Grade("#ffe0b0", "#341430"), indoors=Grade("#ffe6c0", "#280c24"), tint="#ffeed8", lamps=0.3,
        sunbeams=1.2),
    "dusk": Lighting(
        sky=("#34206e", "#83399a", "#ea6a8e", "#ffac72", "#ffdc9c"), cloud=("#b8509c", "#ffac9c"),
        water=("#ffb890", "#c05c9c", "#5c3490", "#38206c"), haze="#b85c9c", sun="#ffb478", sun_y=478,
        outdoors=Grade("#e8a4bc", "#20104c", 0.2), indoors=Grade("#fcd0bc", "#240c38"), tint="#f6dee0", lamps=0.85,
        stars=30),
    "night": Lighting(
        sky=("#100c38", "#1e1858", "#383080", "#6a4c9c"), cloud=("#34307c", "#7470bc"),
        water=("#54489c", "#282468", "#141040"), haze="#3c3484", sun="#c4d0ff", sun_y=150,
        outdoors=Grade("#8884cc", "#0c0830", 0.25), indoors=Grade("#e8b8ac", "#180830"), tint="#e2d6ec", lamps=1.0,
        stars=130, moon=True),
    "rain": Lighting(
        sky=("#586898", "#8494b8", "#b0bcd0", "#d4d8e0"), cloud=("#6c7aa4", "#a4b0cc"),
        water=("#b8c4d4", "#6c8cac", "#3c5880"), haze="#a4b2cc", sun="#dce8ff", sun_y=None,
        outdoors=Grade("#ccd6ec", "#141838", 0.12), indoors=Grade("#f4e4dc", "#181430"), tint="#eceef8", lamps=0.7,
        raining=True),
}

"""The lights in which any place can be drawn. Scenery is painted in its own colours; the light grades them."""

from dataclasses import dataclass

from ..colour import channels, from_channels


@dataclass(frozen=True)
class Grade:
    """What a light makes of white and of black, and of the strength of colours."""

    white: str
    black: str
    saturation: float = 1.16

    def apply(self, colour):
        values = channels(colour)
        grey = 0.3 * values[0] + 0.55 * values[1] + 0.15 * values[2]
        values = [grey + (value - grey) * self.saturation for value in values]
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
    hour: float  # What the public clocks show.
    lamps: float = 0.0  # How strongly lamps and windows shine, 0 to 1.
    sunbeams: float = 0.0
    stars: int = 0
    moon: bool = False
    raining: bool = False
    snowing: bool = False
    eclipsed: bool = False


LIGHTS = {
    "morning": Lighting(
        sky=("#7cc0f4", "#b4defa", "#ffeede", "#ffe2b4"), cloud=("#f4dce4", "#fffaec"),
        water=("#e4ecdc", "#74c4dc", "#4c9cc8", "#3884b8"), haze="#d0e2f0", sun="#fff0c0", sun_y=290,
        outdoors=Grade("#fffaf0", "#0c1430"), indoors=Grade("#fffaf4", "#100c24"), tint="#fffaf2", hour=8.25,
        sunbeams=1.0),
    "day": Lighting(
        sky=("#3c96ea", "#6cbcf8", "#a8defc", "#e4f6fa"), cloud=("#cfe2f8", "#ffffff"),
        water=("#8cd4ec", "#38acd4", "#1c7cb8"), haze="#bfe0f4", sun="#fffbe0", sun_y=50,
        outdoors=Grade("#ffffff", "#081020"), indoors=Grade("#ffffff", "#120c1c"), tint="#ffffff", hour=12.25,
        sunbeams=0.7),
    "golden": Lighting(
        sky=("#7c8cd0", "#e8a8b0", "#ffc488", "#ffe8a0"), cloud=("#ee9c94", "#ffe8b4"),
        water=("#f8c898", "#7c9cc0", "#4878ac", "#345c98"), haze="#e8b0a4", sun="#ffd27c", sun_y=380,
        outdoors=Grade("#ffeac4", "#241040"), indoors=Grade("#ffeed0", "#1c0830"), tint="#ffeed8", hour=16.87,
        lamps=0.3,
        sunbeams=1.2),
    "dusk": Lighting(
        sky=("#34206e", "#83399a", "#ea6a8e", "#ffac72", "#ffdc9c"), cloud=("#b8509c", "#ffac9c"),
        water=("#ffb890", "#c05c9c", "#5c3490", "#38206c"), haze="#a05ca4", sun="#ffb478", sun_y=478,
        outdoors=Grade("#ecbccc", "#140c48", 1.05), indoors=Grade("#ffdccc", "#180834"), tint="#f6dee0", hour=20.25,
        lamps=0.85,
        stars=30),
    "night": Lighting(
        sky=("#100c38", "#1e1858", "#383080", "#6a4c9c"), cloud=("#34307c", "#7470bc"),
        water=("#54489c", "#282468", "#141040"), haze="#3c3484", sun="#c4d0ff", sun_y=150,
        outdoors=Grade("#9498dc", "#060628", 1.0), indoors=Grade("#f8d4bc", "#0c0630"), tint="#e2d6ec", hour=21.12,
        lamps=1.0,
        stars=130, moon=True),
    "rain": Lighting(
        sky=("#44548c", "#7084b4", "#a4b4d4", "#d4d8e4"), cloud=("#6c7aa4", "#a4b0cc"),
        water=("#b8c4d4", "#6c8cac", "#3c5880"), haze="#94a6cc", sun="#dce8ff", sun_y=None,
        outdoors=Grade("#bccaec", "#0a1034", 1.05), indoors=Grade("#f4e4dc", "#181430"), tint="#eceef8", hour=10.25,
        lamps=0.7,
        raining=True),
    "snowfall": Lighting(
        sky=("#8090c4", "#a8b4dc", "#ccd4ee", "#eeeaf4"), cloud=("#aeb8da", "#eceffa"),
        water=("#c4d2e6", "#7c9cc0", "#4c7098"), haze="#c4cee8", sun="#f6f4ff", sun_y=None,
        outdoors=Grade("#eceffc", "#141c48", 1.05), indoors=Grade("#fff0e2", "#1a1230"), tint="#f2f2fc", hour=8.5,
        lamps=0.6,
        snowing=True),
    "eclipse": Lighting(
        sky=("#0a0e34", "#161e50", "#343c74", "#c87468", "#ffc484"), cloud=("#2c3468", "#6c6c9c"),
        water=("#c88c80", "#38407c", "#141a48"), haze="#4c4c80", sun="#e4ecff", sun_y=190,
        outdoors=Grade("#a4acdc", "#070a2a", 1.0), indoors=Grade("#f0dcd0", "#0e0a30"), tint="#dfe0f6", hour=12.25,
        lamps=0.3,
        stars=26,
        eclipsed=True),
}

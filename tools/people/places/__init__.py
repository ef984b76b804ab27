"""The places of the story, each in every light.

`indoors/` and `outdoors/` hold one function for each place, `scenery/` what they share, `lights.py` the lights and
`canvas.py` what they are painted on. To add a place, write its function and give it a line in `PLACES`.
"""

from dataclasses import dataclass, replace
from typing import Callable

from .. import svg
from ..colour import mix
from ..stage import Light, Scene
from .canvas import WIDTH, Canvas
from .indoors import going_out, home, leisure, work
from .lights import LIGHTS
from .outdoors import coast, country, outings, town
from .palette import CREAM, LAMPLIGHT, OAK, RED, STONE, TEAL, WALNUT, WHITE
from .scenery.furniture import bench, boulder, chair, low_wall, packing_case, seat, stool, table_top
from .scenery.sky import rain, sunbeams


@dataclass(frozen=True)
class Place:
    paint: Callable
    seat: Callable = bench
    seat_colour: str = OAK
    table_colour: str = OAK
    own_light: Light | None = None  # For a place that daylight doesn't reach.


INDOORS = {
    "cafe": Place(going_out.cafe, chair, WALNUT),
    "restaurant": Place(going_out.restaurant, chair, WALNUT, WHITE),
    "bar": Place(going_out.bar, stool, RED, WALNUT, Light("#f4e0ec", "#ff9cd0", 1, 0.8, "#ffc070")),
    "ballroom": Place(going_out.ballroom, chair, CREAM, WHITE),
    "stage": Place(going_out.stage, stool, RED, WALNUT, Light("#fff4ec", "#d0e8ff", 1, 0.8, "#ff9cc8")),
    "kitchen": Place(home.kitchen, stool),
    "living-room": Place(home.living_room, stool, TEAL),
    "attic": Place(home.attic, packing_case),
    "office": Place(work.office, chair),
    "workshop": Place(work.workshop, stool),
    "garage": Place(work.garage, packing_case),
    "art-studio": Place(work.art_studio, stool),
    "sound-studio": Place(work.sound_studio, stool, RED, WALNUT, Light("#f4e4ec", "#ff9098", 1, 0.7, "#88c8ff")),
    "clinic": Place(work.clinic, stool, TEAL, WHITE),
    "shop": Place(work.shop, stool),
    "library": Place(leisure.library, chair, WALNUT, WALNUT),
    "gym": Place(leisure.gym, packing_case),
    "museum": Place(leisure.museum, bench, WALNUT, WALNUT),
    "greenhouse": Place(leisure.greenhouse, bench, CREAM),
    "aquarium": Place(leisure.aquarium, bench, TEAL, TEAL, Light("#dceaff", "#98f0ff", 1, 0.85, "#68b8ff")),
}

OUTDOORS = {
    "street": Place(town.street),
    "square": Place(town.square),
    "market": Place(town.market, packing_case),
    "rooftop": Place(town.rooftop, packing_case),
    "park": Place(town.park),
    "station": Place(town.station),
    "harbour": Place(coast.harbour),
    "deck": Place(coast.deck, bench, WHITE),
    "beach": Place(coast.beach, boulder, STONE),
    "lighthouse": Place(coast.lighthouse_cliff, low_wall, STONE),
    "forest": Place(country.forest, boulder, "#88988c"),
    "mountain": Place(country.mountain_meadow, boulder, "#a094a8"),
    "snow": Place(country.snowfield),
    "farm": Place(country.farm, low_wall, STONE),
    "desert": Place(country.desert, boulder, country.RED_ROCK),
    "airfield": Place(outings.airfield, packing_case),
    "funfair": Place(outings.funfair),
    "stadium": Place(outings.stadium, bench, WHITE),
}

PLACES = INDOORS | OUTDOORS


def scene(place, light, seed=0):
    """The `Scene` of a place in a light, both named as in the cast files. An unknown word raises a KeyError.

    The seed, a number or a text, chooses colours, small things and the side of the sun.
    """
    entry, indoors = PLACES[place], place in INDOORS
    canvas = Canvas(LIGHTS[light], indoors, f"{place} {seed}")
    side = canvas.pick(1, -1)
    entry.paint(canvas)
    _add_weather(canvas, entry, indoors)
    with canvas.layer("seat"):
        seat(canvas, entry.seat, entry.seat_colour)
    with canvas.layer("table"), canvas.lamplit():
        table_top(canvas, entry.table_colour, wooden=entry.table_colour in (OAK, WALNUT))

    def layer(name):
        content = "".join(canvas.layers[name])
        return content if side == 1 else svg.placed(content, WIDTH, mirror=True)

    on_figure = entry.own_light or _light_on_figure(canvas.light, indoors)
    return Scene(layer("background"), layer("middle"), layer("foreground"), replace(on_figure, side=side),
                 seat=layer("seat"), table=layer("table"))


def _add_weather(canvas, entry, indoors):
    if indoors and not entry.own_light:
        sunbeams(canvas)
    elif not indoors and not canvas.snowy:
        rain(canvas, 420)
        with canvas.foreground():
            rain(canvas, 40, 2)


def _light_on_figure(light, indoors):
    strength = 0.4 if light.raining else 0.55 + 0.3 * light.lamps
    if indoors:
        return Light(mix(light.tint, "#ffeedd", 0.6 * light.lamps), mix(light.sun, LAMPLIGHT, light.lamps), 1, strength * 0.85)
    return Light(light.tint, light.sun, 1, strength, LAMPLIGHT if light.moon else "")

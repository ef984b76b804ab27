"""The places of the story, each in every light.

`indoors/` and `outdoors/` hold one function for each place, `scenery/` what they share, `lights.py` the lights and
`canvas.py` what they are painted on. To add a place, write its function and give it a line in `PLACES`.
"""

from dataclasses import dataclass, replace
from typing import Callable

from .. import svg
from ..colour import mix
from ..stage import Light, Scene
from .canvas import SHIFT, WIDTH, Canvas
from .indoors import going_out, home, leisure, work
from .lights import LIGHTS
from .outdoors import coast, country, outings, town
from .palette import IRON, LAMPLIGHT, NAVY, PAINTED_WOOD, STEEL, WALNUT, WHITE
from .scenery.furniture import table_top
from .scenery.sky import rain, sunbeams, vignette


@dataclass(frozen=True)
class Place:
    paint: Callable
    table: str = WALNUT  # The colour of the table she may lean on. Light wood would be taken for skin.
    own_light: Light | None = None  # For a place that daylight doesn't reach.


INDOORS = {
    "cafe": Place(going_out.cafe),
    "restaurant": Place(going_out.restaurant, WHITE),
    "bar": Place(going_out.bar, own_light=Light("#f4e0ec", "#ff9cd0", strength=0.8, back_rim="#ffc070")),
    "ballroom": Place(going_out.ballroom, WHITE),
    "stage": Place(going_out.stage, own_light=Light("#fff4ec", "#d0e8ff", strength=0.8, back_rim="#ff9cc8")),
    "kitchen": Place(home.kitchen, PAINTED_WOOD),
    "living-room": Place(home.living_room),
    "attic": Place(home.attic),
    "office": Place(work.office, STEEL),
    "workshop": Place(work.workshop),
    "garage": Place(work.garage, STEEL),
    "art-studio": Place(work.art_studio, PAINTED_WOOD),
    "sound-studio": Place(work.sound_studio, IRON, Light("#f4e4ec", "#ff9098", strength=0.7, back_rim="#88c8ff")),
    "clinic": Place(work.clinic, STEEL),
    "shop": Place(work.shop),
    "library": Place(leisure.library),
    "gym": Place(leisure.gym),
    "museum": Place(leisure.museum),
    "greenhouse": Place(leisure.greenhouse, PAINTED_WOOD),
    "aquarium": Place(leisure.aquarium, NAVY, Light("#dceaff", "#98f0ff", strength=0.85, back_rim="#68b8ff")),
}

OUTDOORS = {
    "street": Place(town.street),
    "square": Place(town.square),
    "market": Place(town.market),
    "rooftop": Place(town.rooftop, PAINTED_WOOD),
    "park": Place(town.park, PAINTED_WOOD),
    "station": Place(town.station),
    "harbour": Place(coast.harbour),
    "deck": Place(coast.deck),
    "beach": Place(coast.beach, PAINTED_WOOD),
    "lighthouse": Place(coast.lighthouse_cliff),
    "forest": Place(country.forest),
    "mountain": Place(country.mountain_meadow),
    "snow": Place(country.snowfield),
    "farm": Place(country.farm),
    "desert": Place(country.desert),
    "airfield": Place(outings.airfield),
    "funfair": Place(outings.funfair),
    "stadium": Place(outings.stadium),
}

PLACES = INDOORS | OUTDOORS


def scene(place, light, seed=0):
    """The `Scene` of a place in a light, both named as in the cast files. An unknown word raises a KeyError.

    The seed, a number or a text, chooses colours, small things, the viewpoint and the side of the sun.
    """
    entry, indoors = PLACES[place], place in INDOORS
    canvas = Canvas(LIGHTS[light], indoors, f"{place} {seed}")
    side, shift = canvas.pick(1, -1), canvas.between(-SHIFT, SHIFT)
    entry.paint(canvas)
    _add_weather(canvas, entry, indoors)
    vignette(canvas)
    with canvas.layer("table"), canvas.lamplit():
        table_top(canvas, entry.table, wooden=entry.table in (WALNUT, PAINTED_WOOD))

    def layer(name, shift=0):
        return svg.placed("".join(canvas.layers[name]), shift + (WIDTH if side < 0 else 0), mirror=side < 0)

    on_figure = entry.own_light or _light_on_figure(canvas.light, indoors)
    return Scene(layer("background", shift), layer("middle", shift), layer("foreground"),
                 replace(on_figure, side=side), table=layer("table"))


def _add_weather(canvas, entry, indoors):
    if indoors and not entry.own_light:
        sunbeams(canvas)
    elif not indoors and not canvas.snowy:
        rain(canvas, 420)
        with canvas.foreground():
            rain(canvas, 45, 2)


def _light_on_figure(light, indoors):
    strength = 0.4 if light.raining else 0.55 + 0.3 * light.lamps
    if indoors:
        tint = mix(light.tint, "#ffeedd", 0.6 * light.lamps)
        return Light(tint, mix(light.sun, LAMPLIGHT, light.lamps), strength=strength * 0.85)
    return Light(light.tint, light.sun, strength=strength, back_rim=LAMPLIGHT if light.moon else "")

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
from .outdoors import coast, country, heights, outings, town
from .palette import CREAM, IRON, LAMPLIGHT, NAVY, OAK, PAINTED_WOOD, RED, STEEL, STONE, TEAL, WALNUT, WHITE
from .scenery.furniture import bench, boulder, chair, low_wall, packing_case, seat, stool, table_top
from .scenery.sky import sunbeams, vignette, weather


@dataclass(frozen=True)
class Place:
    paint: Callable
    seat: Callable
    seat_colour: str
    table: str = WALNUT  # The colour of the table she may lean on. Light wood would be taken for skin.
    own_light: Light | None = None  # For a place that daylight doesn't reach.


INDOORS = {
    "cafe": Place(going_out.cafe, chair, WALNUT),
    "restaurant": Place(going_out.restaurant, chair, WALNUT, WHITE),
    "bar": Place(going_out.bar, stool, RED,
                 own_light=Light("#f4e0ec", "#ff9cd0", strength=0.8, back_rim="#ffc070")),
    "ballroom": Place(going_out.ballroom, chair, CREAM, WHITE),
    "stage": Place(going_out.stage, stool, RED,
                   own_light=Light("#fff4ec", "#d0e8ff", strength=0.8, back_rim="#ff9cc8")),
    "cinema": Place(going_out.cinema, stool, RED,
                    own_light=Light("#fff2e8", "#ffe0b0", strength=0.8, back_rim="#ff9cc8")),
    "kitchen": Place(home.kitchen, stool, OAK, PAINTED_WOOD),
    "living-room": Place(home.living_room, stool, TEAL),
    "attic": Place(home.attic, packing_case, OAK),
    "apricot-attic": Place(home.apricot_attic, stool, TEAL),
    "office": Place(work.office, chair, OAK, STEEL),
    "workshop": Place(work.workshop, stool, OAK),
    "garage": Place(work.garage, packing_case, OAK, STEEL),
    "hearse-garage": Place(work.garage_with_hearse, packing_case, OAK, STEEL),
    "art-studio": Place(work.art_studio, stool, OAK, PAINTED_WOOD),
    "sound-studio": Place(work.sound_studio, stool, RED, IRON,
                          Light("#f4e4ec", "#ff9098", strength=0.7, back_rim="#88c8ff")),
    "clinic": Place(work.clinic, stool, TEAL, STEEL),
    "shop": Place(work.shop, stool, OAK),
    "tailor-shop": Place(work.tailor_shop, stool, OAK),
    "flower-shop": Place(work.flower_shop, stool, OAK),
    "library": Place(leisure.library, chair, WALNUT),
    "gym": Place(leisure.gym, packing_case, OAK),
    "museum": Place(leisure.museum, bench, WALNUT),
    "greenhouse": Place(leisure.greenhouse, bench, CREAM, PAINTED_WOOD),
    "aquarium": Place(leisure.aquarium, bench, TEAL, NAVY,
                      Light("#dceaff", "#98f0ff", strength=0.85, back_rim="#68b8ff")),
}

OUTDOORS = {
    "street": Place(town.street, bench, OAK),
    "queue": Place(town.queue, bench, OAK),
    "square": Place(town.square, bench, OAK),
    "two-dials": Place(town.two_dials, bench, OAK),
    "rink": Place(town.rink, bench, OAK),
    "bus-stop": Place(town.bus_stop, bench, OAK),
    "market": Place(town.market, packing_case, OAK),
    "rooftop": Place(town.rooftop, packing_case, OAK, PAINTED_WOOD),
    "park": Place(town.park, bench, OAK, PAINTED_WOOD),
    "station": Place(town.station, bench, OAK),
    "halt": Place(heights.halt, bench, OAK),
    "harbour": Place(coast.harbour, bench, OAK),
    "pier": Place(coast.pier, low_wall, STONE),
    "isle": Place(heights.isle, low_wall, STONE),
    "deck": Place(coast.deck, bench, WHITE),
    "fishing-boat": Place(coast.fishing_boat, packing_case, OAK),
    "beach": Place(coast.beach, boulder, STONE, PAINTED_WOOD),
    "lighthouse": Place(coast.lighthouse_cliff, low_wall, STONE),
    "forest": Place(country.forest, boulder, "#88988c"),
    "mountain": Place(country.mountain_meadow, boulder, "#a094a8"),
    "observing-hill": Place(country.observing_hill, boulder, "#a094a8"),
    "snow": Place(country.snowfield, bench, OAK),
    "fjord": Place(heights.fjord, low_wall, STONE),
    "polar": Place(heights.polar, packing_case, OAK),
    "high-camp": Place(heights.high_camp, boulder, "#80789c"),
    "mountain-pass": Place(heights.mountain_pass, packing_case, OAK),
    "high-plain": Place(heights.high_plain, boulder, "#b09c98"),
    "high-roof": Place(heights.high_roof, packing_case, OAK),
    "high-market": Place(heights.high_market, packing_case, OAK),
    "farm": Place(country.farm, low_wall, STONE),
    "desert": Place(country.desert, boulder, country.RED_ROCK),
    "dig": Place(country.dig, boulder, country.RED_ROCK),
    "airfield": Place(outings.airfield, packing_case, OAK),
    "flying-farm": Place(outings.flying_farm, packing_case, OAK),
    "moored-airship": Place(outings.moored_airship, packing_case, OAK),
    "funfair": Place(outings.funfair, bench, OAK),
    "stadium": Place(outings.stadium, bench, WHITE),
}

PLACES = INDOORS | OUTDOORS


def scene(place, light, seed=0):
    """The `Scene` of a place in a light, both named as in the cast files. An unknown word raises a KeyError.

    The seed, a number or a text, chooses colours, small things, the viewpoint and the side of the sun.
    """
    entry, indoors = PLACES[place], place in INDOORS
    canvas = Canvas(LIGHTS[light], indoors, f"{place} {seed}")
    side, shift = canvas.pick(1, -1), canvas.between(-SHIFT, SHIFT)
    canvas.mirrored = side < 0
    entry.paint(canvas)
    _add_weather(canvas, entry, indoors)
    vignette(canvas)
    with canvas.layer("seat"):
        seat(canvas, entry.seat, entry.seat_colour)
    with canvas.layer("table"), canvas.lamplit():
        table_top(canvas, entry.table, wooden=entry.table in (WALNUT, PAINTED_WOOD))

    def layer(name, shift=0):
        return svg.placed("".join(canvas.layers[name]), shift + (WIDTH if side < 0 else 0), mirror=side < 0)

    on_figure = entry.own_light or _light_on_figure(canvas.light, indoors)
    return Scene(layer("background", shift), layer("middle", shift), layer("foreground"),
                 replace(on_figure, side=side), seat=layer("seat"), table=layer("table"))


def _add_weather(canvas, entry, indoors):
    if indoors and not entry.own_light:
        sunbeams(canvas)
    elif not indoors:
        weather(canvas, 420)
        with canvas.foreground():
            weather(canvas, 45, 2)


def _light_on_figure(light, indoors):
    strength = 0.4 if light.raining else 0.55 + 0.3 * light.lamps
    if indoors:
        tint = mix(light.tint, "#ffeedd", 0.6 * light.lamps)
        return Light(tint, mix(light.sun, LAMPLIGHT, light.lamps), strength=strength * 0.85)
    return Light(light.tint, light.sun, strength=strength, back_rim=LAMPLIGHT if light.moon else "")

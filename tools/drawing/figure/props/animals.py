"""Animals, as they sit on an arm."""

from ... import svg
from ...colour import CREAM, INK, RED, WHITE, YELLOW, deep, mix
from .paint import disc, thing


def _eyes(places, radius):
    return "".join(
        svg.circle(x, y, radius, INK) + svg.circle(x + 1.4, y - 1.6, radius * 0.36, WHITE) for x, y in places
    )


def _bright_eyes(places, iris, pupil_width):
    return "".join(
        svg.ellipse(x, y, 7.4, 7, INK)
        + svg.ellipse(x, y + 0.7, 6.2, 5.8, iris)
        + svg.ellipse(x + 0.6, y, pupil_width, 5, INK)
        + svg.circle(x + 2.4, y - 2.4, 1.9, WHITE)
        for x, y in places
    )


def _body(fur, socks, markings):
    """It sits upright: a haunch, a ruff, and two forelegs that hang over the arm."""
    chin_shadow = svg.ellipse(6, -14, 46, 22, svg.glow(deep(fur)), 0.7)
    ruff = svg.fill("-14,-22 30,-22 32,4 26,18! 21,13 14,34! 7,18 0,26! -4,10 -12,12! -16,-4", CREAM)
    legs = "".join(
        thing(
            f"{x - 11},16 {x + 10},16 {x + 9},52 {x + 13},68 {x},75 {x - 12},68 {x - 9},50",
            fur,
            svg.ellipse(x, 70, 18, 17, socks) + svg.stroke(f"M{x - 4} 67v8m8 0v-8", deep(fur), 1.2),
        )
        for x in (-6, 22)
    )
    return (
        thing("-22,-30 30,-30 42,10 38,58 -10,68 -52,62 -56,22 -38,-4", fur, markings + chin_shadow)
        + thing("-34,14 -14,30 -14,62 -44,68 -62,52 -58,24", fur, markings)
        + legs
        + svg.fill("-19,8 34,8 33,28 9,22 -18,28", fur)
        + ruff
    )


def cat():
    fur = "#f0a04e"
    stripes = svg.slivers("-50,-4 -36,2 -26,12|-62,24 -46,26 -34,36|-64,44 -50,44 -38,52", deep(fur), 6, 0.55)
    face = (
        svg.fill("10,-56 19,-42 34,-32 10,-14 -16,-32 1,-42", CREAM)
        + svg.slivers("9,-84 9,-74 9,-62|-3,-82 -2,-74 0,-66|21,-82 20,-74 18,-66", deep(fur), 4, 0.6)
        + svg.slivers("-40,-48 -30,-46 -22,-43|-40,-38 -30,-38 -23,-37|54,-48 46,-46 40,-43", deep(fur), 3.4, 0.6)
    )
    return (
        thing(
            "-44,48 -68,66 -76,104 -62,134 -42,138 -42,125 -56,114 -54,82 -36,66",
            fur,
            svg.slivers("-80,84 -66,86 -50,92|-80,108 -66,106 -52,104|-64,138 -58,128 -50,118", deep(fur), 6, 0.55),
        )
        + _body(fur, CREAM, stripes)
        + thing("-30,-58! -33,-82 -28,-102! -12,-93 -1,-78!", fur, svg.fill("-25,-70! -25,-93! -10,-79!", RED.lightest))
        + thing("19,-78! 29,-94 43,-102! 47,-82 43,-58!", fur, svg.fill("27,-79! 40,-93! 39,-70!", RED.lightest))
        + thing(
            "8,-83 38,-73 47,-52 54,-42! 47,-39 50,-32! 32,-23 10,-17 -14,-23 -37,-32! -33,-39 -40,-42! -32,-52 -23,-73",
            fur,
            face,
        )
        + _bright_eyes(((-8, -52), (27, -52)), "#a8cc58", 2.8)
        + svg.fill("5,-41! 15,-41! 10,-35!", RED.light)
        + svg.stroke("M2-31q5 4 8-4q3 8 8 4", deep(fur), 1.4)
        + svg.slivers(
            "-6,-35 -24,-38 -46,-35|-6,-32 -24,-30 -42,-23|26,-35 42,-38 62,-35|26,-32 42,-30 58,-23", WHITE, 1.4
        )
    )


_FLOPPY_EARS = (
    ("-12,-89 -34,-85 -49,-56 -46,-30! -40,-35 -34,-29! -26,-48 -22,-72", "-30,-76 -40,-58 -41,-38"),
    ("27,-89 46,-84 59,-56 58,-32! 52,-36 47,-31! 41,-50 37,-72", "44,-76 52,-58 53,-40"),
)
_FOLDED_EARS = (
    ("-25,-62! -34,-84 -31,-104 -24,-108 -8,-100 0,-88!", "-24,-74 -25,-88 -20,-98"),
    ("16,-88! 26,-104 40,-108 56,-94 62,-74! 50,-80 40,-64!", "30,-94 42,-96 54,-84"),
)


def _dog(fur, ears, ear_shapes, collar, blaze, tufts=""):
    face = svg.ellipse(28, -64, 18, 20, ears, 0.55) + svg.fill(blaze, CREAM)
    return (
        thing("-48,50 -72,38 -84,12 -76,-12! -72,4 -66,2! -64,20 -46,32", ears)
        + _body(fur, CREAM, svg.ellipse(-52, 18, 26, 30, ears, 0.8))
        + svg.stroke("-20,-19 7,-10 31,-19", collar, 7)
        + thing(disc(7, -2, 5.5), YELLOW.light)
        + thing("7,-92 36,-82 42,-54 34,-30 11,-18 -16,-30 -27,-54 -22,-82", fur, face)
        + (svg.slivers(tufts, fur, 7) if tufts else "")
        + "".join(
            thing(shape, ears, svg.slivers(strand, mix(ears, INK, 0.4), 2.4, 0.7)) for shape, strand in ear_shapes
        )
        + thing("5,-31! 18,-31! 18,-18 12,-13 6,-18", RED.light, svg.stroke("M12-30v10", RED.full, 1))
        + _bright_eyes(((-6, -60), (26, -60)), "#7a4424", 4)
        + svg.slivers("-13,-70 -7,-73 0,-72|20,-72 27,-73 33,-70", deep(ears), 2.2, 0.7)
        + svg.fill("3,-47 11,-49 19,-47 16,-40 11,-38 6,-40", INK)
        + svg.ellipse(13, -46, 3, 1.3, WHITE, 0.6)
        + svg.stroke("M-4-36q9 9 15-2q6 11 14 2", INK, 1.6)
    )


def dog():
    return _dog("#e8c08c", "#9a5c34", _FLOPPY_EARS, RED.full, "9,-92 14,-62 32,-40 11,-16 -12,-40 4,-62")


def terrier():
    """Scruffy, and in its first collar."""
    tufts = (
        "-20,-44 -30,-36 -36,-24|-14,-34 -22,-24 -24,-14|38,-44 46,-36 50,-24|30,-32 36,-24 40,-14|"
        "-4,-88 -8,-100 -4,-110|6,-90 6,-102 12,-112|14,-88 18,-98 26,-104"
    )
    return _dog("#b4a49c", "#7c6a6c", (_FOLDED_EARS[1], _FLOPPY_EARS[0]), RED.full, "11,-50 34,-40 11,-14 -14,-40", tufts)


def collie():
    return _dog("#57495f", "#40344c", _FOLDED_EARS, "#2383e6", "9,-94 17,-62 34,-40 11,-16 -14,-40 1,-62")


def hen():
    feathers = "#c8703a"
    wing = thing(
        "20,6 -14,-2 -52,10! -30,40 8,42", "#a8542c", svg.slivers("-40,14 -16,18 6,16|-32,28 -12,32 6,28", "#f0b070", 3)
    )
    return (
        thing("-40,10 -82,-8 -84,-48! -64,-34! -62,-60! -36,-20", "#6a3428")
        + "".join(thing(disc(x, y, 9), RED.full) for x, y in ((18, -80), (30, -85), (42, -79)))
        + thing(
            "30,-78 50,-62 50,-24 60,20 30,64 -30,64 -62,16 -40,-14 0,-22 10,-58",
            feathers,
            svg.ellipse(32, -40, 30, 40, svg.glow("#f7c070")),
        )
        + wing
        + thing("48,-62! 68,-53! 49,-46!", YELLOW.light)
        + thing("46,-46 54,-38 48,-28 41,-37", RED.full)
        + _eyes(((36, -59),), 4)
    )

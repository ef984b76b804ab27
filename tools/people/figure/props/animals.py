"""Animals, as they sit on an arm."""

from ... import svg
from ...colour import CREAM, INK, RED, WHITE, YELLOW, deep
from .paint import disc, thing


def _eyes(places, radius):
    return "".join(
        svg.circle(x, y, radius, INK) + svg.circle(x + 1.4, y - 1.6, radius * 0.36, WHITE) for x, y in places
    )


def _paws(colour):
    legs = svg.slivers("-20,14 -18,38 -20,58|3,22 3,42 3,58|25,14 24,38 26,58", deep(colour), 2)
    return legs + "".join(
        thing(
            f"{x - 12},66 {x - 9},55 {x + 9},55 {x + 12},66 {x},71",
            colour,
            svg.stroke(f"M{x - 4} 63v8m8 0v-8", deep(colour), 1.2),
        )
        for x in (-9, 15)
    )


def cat():
    fur = "#f0a04e"
    stripes = svg.slivers("-60,0 -42,4 -30,16|-62,26 -46,28 -34,38", deep(fur), 7, 0.6) + svg.ellipse(
        4, 14, 24, 40, CREAM
    )
    face = svg.ellipse(8, -30, 22, 15, CREAM) + svg.slivers(
        "6,-84 6,-74 6,-62|-8,-82 -7,-74 -5,-66|20,-82 19,-74 17,-66", deep(fur), 4, 0.7
    )
    return (
        svg.stroke("-46,54 -70,86 -60,126 -42,134", fur, 17)
        + thing("-30,-30 30,-30 48,24 36,66 -40,68 -60,26", fur, stripes)
        + _paws(CREAM)
        + thing("-34,-62! -34,-102! -6,-80!", fur, svg.fill("-28,-70! -29,-92! -14,-79!", RED.lightest))
        + thing("18,-80! 44,-102! 46,-62!", fur, svg.fill("25,-79! 39,-92! 40,-70!", RED.lightest))
        + thing("6,-84 42,-68 48,-38 6,-14 -38,-38 -32,-68", fur, face)
        + _eyes(((-11, -51), (26, -51)), 5.4)
        + svg.fill("3,-41! 13,-41! 8,-35!", RED.light)
        + svg.stroke("M-1-30q6 4 9-4q3 8 9 4", deep(fur), 1.6)
        + svg.stroke("M-14-35l-30-3M-14-31l-28 5M30-35l28-3M30-31l26 5", WHITE, 1.1)
    )


def dog():
    fur, ears = "#f3dcb8", "#a8683c"
    return (
        svg.stroke("-50,40 -74,24 -78,-2", ears, 13)
        + thing("-30,-30 30,-30 46,24 36,66 -40,68 -60,26", fur, svg.ellipse(-52, 20, 26, 30, ears))
        + _paws(fur)
        + svg.stroke("-26,-16 4,-6 32,-16", RED.full, 8)
        + thing(disc(5, 2, 6), YELLOW.light)
        + thing("6,-92 38,-78 42,-42 8,-14 -30,-40 -28,-78", fur, svg.ellipse(26, -62, 16, 19, ears, 0.6))
        + thing("-18,-88 -42,-80 -52,-42 -38,-32 -26,-56", ears)
        + thing("28,-88 50,-80 60,-44 48,-34 38,-58", ears)
        + thing("3,-30! 17,-30! 16,-14 10,-10 4,-14", RED.light)
        + _eyes(((-7, -60), (24, -60)), 5)
        + svg.ellipse(10, -43, 8, 5.5, INK)
        + svg.stroke("M-4-33q9 7 14-4q5 11 14 4", INK, 1.7)
    )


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

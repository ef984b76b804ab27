"""Glasses, jewellery, hats and the like. Each takes a colour; what is worn around the neck takes the body, too."""

from .. import svg
from ..colour import INK, WHITE, YELLOW, deep, lit, mix, shade
from ..curves import Curve, Point, turned
from .body import SHADOW
from .clothes.cloth import Cloth

_ROUND_LENSES = (
    "M-49-6C-46-24 5-25 8-6C10 12 0 26-20 26C-42 26-51 12-49-6Z"
    "M30-6C32-22 74-23 77-7C79 10 73 24 55 24C37 24 28 12 30-6Z"
)
_SQUARE_LENSES = "M-50-18L6-17Q9-16 7 11Q6 20-4 20H-38Q-47 20-48 9ZM29-17L79-19L77 9Q76 19 68 19H40Q31 19 30 10Z"


def _spectacles(lenses, colour, width):
    frame = lenses + "M7-5Q18-11 30-5M-48-8L-70-7"
    return (
        svg.placed(svg.stroke(lenses, SHADOW, width, 0.14), -1, 4)
        + svg.fill(lenses, WHITE, 0.1)
        + svg.stroke(frame, mix(deep(colour), INK, 0.35), width + 1.8)  # Gold would be lost on a golden skin.
        + svg.stroke(frame, colour, width)
        + svg.slivers("-38,10 -33,16 -25,19|38,10 43,16 50,18", WHITE, 1.6, 0.6)
    )


def glasses(colour):
    return _spectacles(_ROUND_LENSES, colour, 2.6)


def square_glasses(colour):
    return _spectacles(_SQUARE_LENSES, colour, 3.6)


def sunglasses(colour):
    pair = (
        svg.stroke("M7-5Q18-11 30-5M-48-6Q-70 0-82 26", colour, 5)
        + svg.edged(_ROUND_LENSES, svg.gradient(["#2a1250", "#8a4a8c"]), colour, 5)
        + svg.slivers("-32,10 -22,-2 -8,-12|42,10 50,-2 62,-12", WHITE, 5, 0.4)
    )
    return svg.placed(pair, -4, -94, (0.98, 0.74), turn=-3)


def hoops(colour):
    return svg.stroke("M-71 36A11 17 0 1 0-68 36", colour, 3.4) + svg.slivers("-62,43 -59,53 -62,64", lit(colour), 2)


def studs(colour):
    return svg.edged("-70,29 -65,34 -70,39 -75,34", colour, deep(colour), 0.8) + svg.circle(
        -68.6, 32.4, 1.7, WHITE, 0.9
    )


def drops(colour):
    return (
        svg.circle(-70, 35, 2.8, lit(colour))
        + svg.edged("-70,38! -64,53 -70,61 -76,53", colour, deep(colour), 0.8)
        + svg.ellipse(-68, 52, 1.7, 3.6, WHITE, 0.7)
    )


def headband(colour):
    inside = (
        svg.ellipse(-84, -40, 40, 70, svg.glow(deep(colour)), 0.7)
        + svg.slivers("-10,-111 32,-111 64,-92", WHITE, 3.4, 0.45)
        + svg.slivers("-70,-56 -30,-98 30,-104", deep(colour), 2, 0.6)
    )
    return svg.solid(
        "-80,-8! -84,-60 -48,-104 10,-118 62,-102 84,-66 85,-40! 74,-66 52,-88 10,-99 -36,-87 -66,-54", colour, inside
    )


def flower(colour):
    petal = svg.edged(
        "0,0! -12,-16 -8,-28 8,-28 12,-16", svg.gradient([lit(colour), colour, shade(colour)]), deep(colour), 1
    ) + svg.slivers("0,-4 0,-12 0,-20", deep(colour), 2, 0.5)
    bloom = "".join(svg.placed(petal, turn=72 * i + 10) for i in range(5)) + svg.circle(0, 0, 5.5, YELLOW.light)
    return svg.placed(svg.fill("0,0! -30,10 -36,36! -10,26", "#2f9a58") + bloom, -72, -50)


def _hat_part(shape, colour, inside=""):
    paint = svg.gradient([mix(colour, lit(colour), 0.5), colour, shade(colour)], (70, -150, -110, -30))
    return svg.solid(shape, paint, inside, deep(colour))


def beanie(colour):
    ribs = svg.slivers(
        "-70,-60 -62,-116 -24,-152|-34,-70 -32,-120 -14,-154|6,-80 4,-124 -4,-156|44,-76 38,-120 8,-154",
        deep(colour),
        3,
        0.45,
    )
    turn_up = svg.stroke("-98,-30 -44,-64 24,-78 88,-56", deep(colour), 40, 0.4, dashes=(2, 7))
    return (
        _hat_part("-38,-166 -18,-186 6,-178 10,-154 -26,-146", lit(colour))
        + _hat_part("-98,-40! -92,-104 -48,-148 14,-154 66,-122 86,-66!", colour, ribs)
        + _hat_part("-96,-8! -46,-44 22,-59 86,-38! 91,-56 86,-76! 22,-97 -52,-82 -102,-46! -103,-26", colour, turn_up)
    )


def cap(colour):
    seams = svg.stroke("-6,-136 -40,-104 -50,-54", deep(colour), 1.6) + svg.stroke(
        "-6,-136 40,-112 54,-70", deep(colour), 1.6
    )
    return (
        _hat_part("-98,-26! -96,-82 -56,-126 4,-136 60,-116 85,-62! 10,-62 -50,-48", colour, seams)
        + svg.ellipse(-6, -136, 8, 4, deep(colour))
        + svg.circle(22, -98, 10, "#fffaf3", 0.9)
        + _hat_part(
            "-40,-52! 14,-78 82,-72 134,-44! 96,-36 40,-50",
            shade(colour),
            svg.slivers("0,-68 70,-67 120,-46", lit(colour), 4, 0.5),
        )
    )


def sunhat(colour):
    weave = svg.stroke("-150,-22 -60,-58 50,-78 140,-66", deep(colour), 1.2, 0.5, dashes=(5, 3))
    return (
        _hat_part("-176,-6! -130,-62 -20,-104 100,-104 166,-66! 110,-50 30,-60 -70,-36", colour, weave)
        + _hat_part("-94,-62! -88,-122 -34,-156 36,-152 72,-98! 0,-78", colour)
        + _hat_part("-95,-60! -95,-84! -10,-100 64,-118! 73,-96! 0,-77", "#c8385a")
    )


def beret(colour):
    return (
        svg.stroke("-22,-146 -26,-162", deep(colour), 6)
        + _hat_part("-97,-34! -34,-66 28,-78 86,-60! 84,-96! 0,-116! -98,-70!", shade(colour))
        + _hat_part(
            "-92,-44! -126,-66 -104,-116 -30,-148 50,-138 92,-104 78,-78! 24,-94 -36,-80",
            colour,
            svg.slivers("-110,-70 -70,-84 -30,-100", deep(colour), 7, 0.4),
        )
    )


def necklace(colour, body):
    pendant = body.at(9, 62)
    return (
        svg.stroke(body.fit("-38,-22 -24,26 9,56! 27,22 25,-20"), "#f2c668", 1.5)
        + svg.edged(
            [turned(Point(pendant.x, pendant.y - 7), 90 * i, pendant) for i in range(4)], colour, deep(colour), 1
        )
        + svg.circle(pendant.x + 2, pendant.y - 2, 2.2, WHITE, 0.8)
    )


def pearls(colour, body):
    return "".join(
        svg.circle(p.x - 0.6, p.y + 1, 4.8, deep(colour))
        + svg.circle(p.x, p.y, 4.3, colour)
        + svg.circle(p.x + 1.3, p.y - 1.3, 1.5, WHITE)
        for p in Curve(body.fit("-39,-20 -26,16 4,34 26,14 26,-20")).spread(17)
    )


def scarf(colour, body):
    cloth = Cloth(colour)

    def part(shape, folds):
        return svg.fill([point.moved(-2, 6) for point in body.fit(shape)], SHADOW, 0.22) + cloth.panel(
            body.fit(shape), svg.slivers(body.fit_lines(folds), cloth.deep, 5, 0.55)
        )

    return (
        part("6,10! 44,6! 62,80 64,150! 26,156! 22,84", "24,20 38,80 40,150")
        + svg.stroke(body.fit("26,161 64,155"), colour, 14, dashes=(3, 2.4))
        + part("-42,-50! -8,-32 27,-44! 44,-20 42,12 2,32 -48,14 -60,-20", "-50,-28 -6,-8 36,-24|-52,-4 -4,16 38,-2")
    )


def headphones(colour, body):
    drawn = svg.stroke(body.fit("-38,-40 -54,-20 -40,8"), "#3a2a48", 9) + svg.stroke(
        body.fit("24,-38 42,-20 38,6"), "#3a2a48", 9
    )
    for (x, y, *_), turn in zip(body.fit("-28,14 32,12"), (-32, 28)):
        drawn += (
            svg.ellipse(x, y - 3, 21, 26, "#3a2a48", turn=turn)
            + svg.ellipse(x, y + 2, 17, 22, svg.gradient([lit(colour), colour, shade(colour)]), turn=turn)
            + svg.ellipse(x, y + 2, 8, 11, deep(colour), 0.5, turn)
        )
    return drawn


def _named(*drawings):
    return {drawing.__name__.replace("_", "-"): drawing for drawing in drawings}


GLASSES = _named(glasses, square_glasses)
EARRINGS = _named(hoops, studs, drops)
IN_HAIR = _named(sunglasses, headband, flower)
HATS = _named(beanie, cap, sunhat, beret)
AROUND_NECK = _named(necklace, pearls, scarf, headphones)
ACCESSORIES = {**GLASSES, **EARRINGS, **IN_HAIR, **HATS, **AROUND_NECK}

# No hair shows above this line under a hat.
BELOW_HAT = "M-300 200Q-130 40-97-40L-60-84L30-96L85-66Q116 20 300 200V500H-300Z"
HAT_SHADOW = "-90,-10! -40,-42 24,-56 86,-38! 86,-110! -90,-110!"

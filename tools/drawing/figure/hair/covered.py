"""Cloth in place of hair."""

from ... import svg
from ...colour import deep, lit, mix, shade


def _cloth(hair, shape, folds, lights, depth=0):
    colour = mix(hair.base, shade(hair.base), depth)

    def lines(text):
        return [hair.hanging(line) for line in text.split("|")]

    inside = (
        svg.slivers(lines(folds), deep(colour), 11, 0.25)
        + svg.slivers(lines(folds), deep(colour), 2.6, 0.7)
        + svg.slivers(lines(lights), lit(colour), 7, 0.5)
    )
    paint = svg.gradient([mix(colour, lit(colour), 0.4), colour, shade(colour)], (90, -100, -130, 60))
    return svg.solid(hair.hanging(shape), paint, inside, deep(colour))


def hijab(hair):
    hair.covers_ear = True
    hair.back += svg.fill(
        hair.hanging("10,-120 -60,-108 -100,-40 -96,60 -80,150 60,150 84,70 90,-20 70,-90"), deep(hair.base)
    )
    brow_band = "74,-30! 52,-58 18,-66 -24,-56 -56,-22! -50,-80 20,-104 70,-76"
    far_side = "16,-123! 62,-106 89,-56 94,10 86,70 66,122 20,140! 24,109! 50,92 70,54 76,10 70,-40 50,-72 22,-86!"
    near_side = (
        "22,-86! -14,-72 -46,-36 -58,14 -48,62 -16,96 24,109 56,92! 76,100! 60,142 0,160 -70,134 -100,60 -104,-20 "
        "-82,-90 -34,-120 24,-123!"
    )
    drape = "-88,84! -100,132 -120,166 -96,216 -20,256 50,242 94,198 100,160 80,132 70,96! 0,110"
    hair.shadows += [brow_band, near_side]
    hair.front += (
        svg.fill(brow_band, mix(hair.base, "#fffaf3", 0.7))
        + _cloth(
            hair,
            drape,
            "-100,140 -40,196 40,194 88,146|-112,176 -40,230 40,226 96,176",
            "-60,200 10,214 70,186",
            depth=0.25,
        )
        + _cloth(hair, far_side, "50,-92 80,-30 80,50 56,108", "40,-108 72,-74 86,-20")
        + _cloth(
            hair,
            near_side,
            "-10,-100 -66,-44 -72,50 -20,118 50,118|-60,-92 -92,-10 -76,90 -10,142",
            "10,-108 -40,-88 -70,-40|-30,118 14,130 56,118",
        )
    )


def headwrap(hair):
    hair.back += hair.mass("-60,-40 -88,-20 -78,36 -50,60 -20,30", 0.9)
    low_turn = "78,-22! 62,-58 22,-72 -30,-56 -62,-12 -86,2! -100,-50 -78,-112 -10,-138 60,-120 88,-72"
    high_turn = "-92,-70! -106,-122 -70,-174 0,-188 60,-160 80,-104! 20,-92"
    crossing = "-90,-6! -60,-22 -16,-64 40,-96 82,-98! 70,-138! 10,-132 -60,-90 -98,-44"
    hair.shadows.append(low_turn)
    hair.front += (
        _cloth(hair, high_turn, "-84,-100 -50,-150 20,-166|-50,-110 0,-146 56,-140", "-40,-168 6,-178 46,-160", 0.3)
        + _cloth(hair, low_turn, "80,-44 50,-82 0,-96|84,-70 54,-102 10,-112", "78,-60 56,-90 24,-102", 0.15)
        + _cloth(hair, crossing, "-86,-22 -24,-80 60,-112|-86,-46 -24,-102 50,-126", "-50,-70 0,-104 56,-120")
        + _cloth(hair, "44,-128! 20,-168 30,-204! 62,-176", "44,-134 38,-164 34,-192", "52,-146 54,-168 42,-190")
        + _cloth(hair, "48,-126! 76,-164 114,-164! 96,-126", "54,-128 82,-144 106,-158", "66,-146 84,-158 102,-161")
        + _cloth(hair, "30,-126 46,-144 68,-132 64,-108 40,-106", "40,-134 48,-122 46,-108", "52,-138 61,-128 60,-116")
    )

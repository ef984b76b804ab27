"""The tops. Each function sews one; the table at the end gives it its sleeves."""

from typing import Callable, NamedTuple

from ... import svg
from ...colour import CREAM, PLUM, WHITE, mix
from ...curves import Curve
from .cloth import SHIRT, Cloth
from .tailor import AT_HIP, AT_THIGH, AT_WAIST, BELOW_HIP, FITTED, GOLD, HIGH_NECK, LOOSE, OPEN_NECK, ROUND_NECK, TUCKED

_GATHERED = "-52,186 -42,216 -40,246|58,192 48,220 46,246|-8,212 -4,230 -4,250"
_SLACK = "-70,190 -30,232 30,250|80,186 60,226 20,262"
_PLACKET = "10,48 19,120 14,250"
_SHIRT_COLLAR = "23,-34! 23,6 10,46! 24,32! 46,44! 48,10 40,-18!|-37,-38! -22,6 10,46! -8,32! -32,50! -52,14 -55,-18!"
_LAPELS = (
    "24,-34! 36,50 32,130 18,206! 56,126 74,58! 58,46! 70,30! 44,-18!|"
    "-38,-38! -28,40 -10,124 18,206! -32,132 -62,62! -46,46! -66,34! -56,-18!"
)
_SILVER = "#d9dbe8"


def tee(tailor):
    tailor.bodice(FITTED, TUCKED, ROUND_NECK)
    tailor.folds(_GATHERED)
    tailor.neckband(6, tailor.cloth.plain(0.3))


def blouse(tailor):
    tailor.bodice(FITTED, TUCKED, OPEN_NECK)
    tailor.seams(_PLACKET)
    tailor.folds(_GATHERED)
    tailor.buttons("19,72 24,112 25,152 23,192", CREAM)
    tailor.flaps("23,-32! 23,6 10,46! 34,44 50,20 42,-16!|-37,-36! -22,6 10,46! -26,48 -54,22 -55,-16!", SHIRT)


def shirt(tailor):
    tailor.bodice(FITTED, TUCKED, OPEN_NECK)
    tailor.seams(_PLACKET + "|21,48 30,120 25,250")
    tailor.patch("-58,84! -14,88! -15,126! -36,134! -57,123!")
    tailor.patch("48,86! 80,82! 84,118! 68,129! 51,123!")
    tailor.seams("-58,96 -14,100|49,98 81,94")
    tailor.folds(_GATHERED)
    tailor.buttons("19,72 24,112 25,152 22,192 -36,104 66,102", tailor.cloth.lit, 3)
    tailor.flaps(_SHIRT_COLLAR)


def sweater(tailor):
    tailor.bodice(LOOSE, AT_WAIST, ROUND_NECK)
    tailor.folds(_SLACK)
    tailor.trunk += tailor.band("-87,274 0,286 83,274", 24, ribbed=True)
    tailor.neckband(13, tailor.cloth.plain(0.25), ribbed=True)


def turtleneck(tailor):
    tailor.bodice(FITTED, TUCKED, HIGH_NECK)
    tailor.folds(_GATHERED + "|-46,4 -4,22 36,6")
    tailor.stand_collar(38)
    tailor.collar += svg.slivers(tailor.body.fit_lines("-40,-26 -4,-10 27,-22"), tailor.cloth.deep, 3, 0.7)


def cardigan(tailor):
    tailor.bodice(LOOSE, BELOW_HIP, ROUND_NECK)
    tailor.opening("-40,-24! -26,60 -14,150 -16,260 -22,400!", "48,400! 44,260 50,150 42,60 27,-24!")
    tailor.waistband(-16, 45)
    tailor.patch("-88,280! -44,286! -46,334! -94,328!")
    tailor.folds("-74,180 -52,226 -46,270")
    tailor.trunk += tailor.band("-44,-22 -30,60 -19,150 -21,260 -26,378", 12, tailor.cloth.plain(0.2), ribbed=True)
    tailor.trunk += tailor.band("31,-21 46,60 54,150 49,260 52,376", 11, tailor.cloth.plain(0.2), ribbed=True)
    tailor.buttons("-21,130 -19,180 -20,230 -22,280", CREAM, 4)


def hoodie(tailor):
    tailor.bodice(LOOSE, AT_HIP, ROUND_NECK)
    tailor.patch("-30,214! 56,214! 62,250 78,268! 76,296! -58,298! -60,270! -38,250")
    tailor.folds("-76,170 -56,206 -60,250")
    tailor.trunk += tailor.band("-101,312 0,326 96,312", 22, ribbed=True)
    tailor.hood()
    for string in tailor.body.fit_lines("-8,34 -12,80 -8,124|26,32 32,74 30,112"):
        tailor.collar += svg.stroke(string, CREAM, 3.6) + svg.circle(*string[-1][:2], 3.4, _SILVER)


def blazer(tailor):
    tailor.bodice(FITTED, BELOW_HIP, "24,10 6,28 -22,10")
    tailor.opening("-40,-24! -28,40 -10,124 18,206!", "32,130 36,50 27,-24!")
    tailor.inset("16,270! 44,384! -12,384!", tailor.below)
    tailor.seams("18,206 16,270|-46,160 -44,240 -58,360|-88,290 -42,298|56,298 86,290")
    tailor.buttons("10,228", GOLD, 5.5)
    tailor.flaps(_LAPELS)


def denim_jacket(tailor):
    tailor.bodice(LOOSE, AT_WAIST, ROUND_NECK)
    tailor.opening("-40,-24! -26,50 -16,130 -20,300!", "52,300! 54,130 40,50 27,-24!")
    tailor.waistband(-18, 52)
    tailor.patch("-76,96! -34,100! -35,120! -55,128! -76,117!")
    tailor.seams(
        "-110,72 -26,78|46,76 96,70|-25,84 -23,160 -27,278|60,90 62,160 59,276|-86,252 -22,260|-62,130 -58,254|"
        "-48,130 -50,254",
        "#ffd9a0",
        1.4,
        (5, 4),
    )
    tailor.buttons("-55,117 -30,150 -31,200 -32,268", GOLD, 3.4)
    tailor.flaps(
        "23,-38! 30,4 40,44! 50,28! 70,42! 62,4 44,-22!|-37,-42! -30,4 -22,46! -40,30! -66,50! -70,10 -58,-22!",
        tailor.cloth.plain(0.6),
    )


def leather_jacket(tailor):
    tailor.bodice(FITTED, AT_WAIST, ROUND_NECK)
    tailor.opening("-40,-24! -20,50 34,128!", "38,50 27,-24!")
    tailor.seams("34,128 22,200 -4,280|-64,190 -38,222|-66,128 -30,136", _SILVER, 3.4, (2, 1.4))
    tailor.trunk += svg.slivers(
        tailor.body.fit_lines("64,86 80,120 68,160|-44,146 -20,156 6,152|52,190 48,226 58,258"), WHITE, 6, 0.22
    )
    tailor.trunk += tailor.band("-85,268 0,279 81,268", 16)
    tailor.flaps(
        "24,-36! 38,50 34,128! 82,58! 58,42! 72,22! 44,-20!|-38,-40! -20,50 34,128! -62,78! -42,48! -72,32! -58,-20!"
    )
    tailor.collar += "".join(svg.circle(p.x, p.y, 2.8, _SILVER) for p in tailor.body.fit("-48,74 71,59 -60,28"))


def track_jacket(tailor):
    tailor.bodice(LOOSE, AT_WAIST, HIGH_NECK)
    tailor.seams("-110,70 16,112! 104,70", WHITE, 11)
    tailor.seams("6,0 17,120 12,284", _SILVER, 3.4)
    tailor.seams("-62,196 -50,244|70,196 62,242")
    tailor.folds(_SLACK)
    tailor.trunk += tailor.band("-87,274 0,286 83,274", 20, ribbed=True)
    tailor.stand_collar(22)
    tailor.collar += svg.stroke(tailor.body.fit("2,-26 6,8"), _SILVER, 3.4) + svg.stroke(
        tailor.body.fit("6,10 8,24"), WHITE, 5.5
    )


def raincoat(tailor):
    tailor.bodice(LOOSE, AT_THIGH, HIGH_NECK)
    tailor.seams("12,30 28,130 24,300 28,580")
    tailor.patch("-100,320! -42,328! -44,350! -104,342!")
    tailor.patch("60,328! 98,320! 101,342! 62,350!")
    tailor.folds("-60,380 -70,470 -74,566|74,390 84,470 88,562|-70,190 -50,240 -54,300")
    tailor.trunk += svg.slivers(
        tailor.body.fit_lines("58,66 78,116 72,170|-34,70 -22,112 -30,160|62,210 66,260 74,306"), WHITE, 7, 0.45
    )
    for y in (92, 156, 220, 284):
        tailor.seams(f"2,{y} 46,{y}", CREAM, 2.4)
        tailor.seams(f"27,{y - 9} 23,{y + 9}", "#8a5434", 6.5)
    tailor.hood()


def coat(tailor):
    tailor.bodice(LOOSE, AT_THIGH, ROUND_NECK)
    tailor.opening("-40,-24! -22,50 22,128!", "36,50 27,-24!")
    tailor.seams("22,128 52,170! 50,300 58,580|-92,310 -62,356")
    tailor.folds("-60,380 -70,470 -74,566|-66,180 -52,240 -58,300")
    tailor.buttons("-14,176 38,176 -14,232 37,232 -14,288 38,288", mix(tailor.cloth.deep, PLUM, 0.6), 6)
    tailor.flaps(
        "24,-42! 36,50 22,128! 60,104 84,56! 62,44! 78,24! 48,-26!|"
        "-38,-48! -22,50 44,160! -30,122 -72,68! -50,50! -78,32! -62,-26!"
    )


def parka(tailor):
    tailor.bodice(LOOSE, "-102,280 -120,372! 0,392 112,372! 97,280", HIGH_NECK)
    for y in range(76, 360, 54):
        tailor.folds(f"-124,{y - 14} 10,{y} 118,{y - 14}", 12)
        tailor.seams(f"-124,{y - 10} 10,{y + 4} 118,{y - 10}")
    tailor.seams("10,30 19,130 16,392", _SILVER, 3.4)
    fur = Cloth("#f6e6d2")
    tailor.behind += svg.fill(tailor.body.fit("-84,-10 -84,-54 -50,-78 20,-74 58,-50 66,-8"), fur.deep)
    for course in ("48,-44 56,-6 20,30", "-66,-48 -62,0 4,32"):
        tufts = Curve(tailor.body.fit(course)).spread(9)
        tailor.collar += "".join(svg.circle(p.x - 2, p.y + 4, 21 + 3 * (i % 2), fur.shade) for i, p in enumerate(tufts))
        tailor.collar += "".join(
            svg.circle(p.x + 1, p.y - 1, 17 + 3 * (i % 2), fur.colour) for i, p in enumerate(tufts)
        )
        tailor.collar += svg.slivers(
            [[p.moved(4, -8), p.moved(-3, 0), p.moved(-5, 11)] for p in tufts], fur.deep, 1.8, 0.45
        )


def wrap(tailor):
    tailor.bodice(FITTED, TUCKED, "28,22 14,72! -22,24")
    tailor.seams("14,72 -14,150 -62,230")
    tailor.folds("-58,228 0,192 66,176|-54,234 10,218 66,212")
    tailor.collar += tailor.band("29,-19 30,22 12,76", 6, tailor.cloth.plain(0.5)) + tailor.band(
        "-42,-20 -24,26 14,74", 6, tailor.cloth.plain(0.5)
    )


def dress(tailor):
    tailor.bodice(FITTED, TUCKED, "44,-6! 30,14 2,22 -36,12 -58,-8!")
    tailor.seams("-34,150 -30,236|54,156 46,236")
    tailor.collar += tailor.band("-58,-8 -36,12 2,22 30,14 44,-6", 4, tailor.cloth.plain(0.7))


def gown(tailor):
    tailor.bodice(FITTED, TUCKED, "44,-6! 42,30 12,62! -38,32 -58,-8!")
    tailor.folds("12,64 -30,130 -70,170|70,90 10,160 -62,206|84,140 20,196 -40,232", 7)
    tailor.trunk += svg.slivers(
        tailor.body.fit_lines("66,78 10,146 -56,192|80,128 20,184 -30,216"), tailor.cloth.lit, 6, 0.4
    )
    tailor.collar += svg.stroke(tailor.body.fit("-58,-8 -38,32 12,62! 42,30 44,-6"), GOLD, 4, dashes=(3, 1.6))


def overalls(tailor):
    tailor.bodice(FITTED, TUCKED, ROUND_NECK, SHIRT)
    tailor.neckband(5, SHIRT)
    tailor.inset("-44,92! 14,96 70,90! 68,170 90,204! 90,280! -96,280! -96,200! -50,176", tailor.cloth)
    tailor.patch("-14,124! 46,122! 44,164! 16,174! -13,166!")
    tailor.seams("-40,100 14,104 66,98", tailor.cloth.lit, 1.4, (5, 4))
    tailor.trunk += tailor.band("-64,-7 -46,40 -34,100", 17) + tailor.band("48,-6 58,40 60,98", 14)
    tailor.buttons("-34,104 60,102 -62,214", GOLD, 5.5)


def apron(tailor):
    tailor.bodice(FITTED, TUCKED, OPEN_NECK, SHIRT)
    tailor.inset("-36,76! 14,82 64,74! 66,160 90,206! 90,280! -96,280! -96,206! -48,166", tailor.cloth)
    tailor.trunk += tailor.band("-46,-16 -36,30 -29,80", 9) + tailor.band("32,-14 48,30 57,78", 8)
    tailor.patch("-6,122! 40,120! 39,154! -5,156!")
    tailor.flaps(_SHIRT_COLLAR, SHIRT)


def chef(tailor):
    tailor.bodice(LOOSE, AT_HIP, HIGH_NECK)
    tailor.seams("4,6 56,36! 66,130 58,322")
    tailor.folds(_SLACK)
    tailor.buttons("-20,62 44,62 -18,116 51,116 -18,170 50,170 -18,224 47,224", PLUM, 4.6)
    tailor.stand_collar(18)


def uniform(tailor):
    tailor.bodice(FITTED, BELOW_HIP, OPEN_NECK)
    tailor.opening("-40,-24! -22,30 14,100!", "32,30 27,-24!")
    tailor.inset("-40,-24! 27,-24! 14,60!")
    tailor.patch("2,14! 16,14! 14,28! 22,80! 14,100! 4,80! 5,28!", Cloth(PLUM))
    tailor.seams("14,100 22,130 16,380")
    tailor.patch("-66,110! -24,114! -25,128! -45,134! -66,125!")
    tailor.seams("52,112 82,108", GOLD, 5)
    tailor.buttons("14,132 14,178 10,224 10,270", GOLD, 5)
    tailor.flaps(
        "24,-34! 32,30 14,100! 62,48! 52,38! 62,24! 44,-18!|-38,-38! -22,30 14,100! -54,52! -42,40! -60,28! -56,-18!"
    )
    for strap in ("-62,-7 -102,14", "52,-4 82,13"):
        tailor.collar += tailor.band(strap, 11, Cloth(GOLD), ribbed=True)


def waistcoat(tailor):
    tailor.bodice(FITTED, "-84,262! -14,292! 12,266! 36,292! 79,262!", OPEN_NECK, SHIRT)
    tailor.inset(
        "-48,-20! -24,60 18,138! 42,60 34,-20! 64,-10! 70,60 100,110! 100,300! -100,300! -100,140! -62,90 -66,-10!",
        tailor.cloth,
    )
    tailor.buttons("16,72 18,104", SHIRT.deep, 2.6)
    tailor.seams("18,138 12,266|-56,206 -22,212|40,212 62,206")
    tailor.buttons("11,156 10,186 8,216 6,246", GOLD, 4)
    tailor.flaps(_SHIRT_COLLAR, SHIRT)


class Top(NamedTuple):
    sew: Callable
    sleeves: str
    tucked: bool = False  # The waistband of what she wears below lies over it.
    ease: float = 1
    trim: str = ""
    shirt_sleeves: bool = False
    shirt_cuffs: bool = False
    bottom: str = ""  # It goes on below the waist as this, in its own cloth.


TOPS = {
    top.sew.__name__.replace("_", "-"): top
    for top in (
        Top(tee, "short", tucked=True),
        Top(blouse, "long", tucked=True, shirt_cuffs=True),
        Top(shirt, "rolled", tucked=True),
        Top(sweater, "long", ease=1.1, trim="ribbed"),
        Top(turtleneck, "long", tucked=True, ease=0.93, trim="ribbed"),
        Top(cardigan, "long", ease=1.1, trim="ribbed"),
        Top(hoodie, "long", ease=1.14, trim="ribbed"),
        Top(blazer, "long"),
        Top(denim_jacket, "rolled", ease=1.06),
        Top(leather_jacket, "long"),
        Top(track_jacket, "long", ease=1.06, trim="striped"),
        Top(raincoat, "long", ease=1.12),
        Top(coat, "long", ease=1.12),
        Top(parka, "long", ease=1.24, trim="quilted"),
        Top(wrap, "short", tucked=True),
        Top(dress, "short", tucked=True, bottom="flared-skirt"),
        Top(gown, "long", tucked=True, ease=0.9, bottom="long-skirt"),
        Top(overalls, "short", tucked=True, shirt_sleeves=True, bottom="jeans"),
        Top(apron, "rolled", tucked=True, shirt_sleeves=True),
        Top(chef, "rolled", ease=1.06),
        Top(uniform, "long"),
        Top(waistcoat, "rolled", shirt_sleeves=True),
    )
}

"""Legs, shoes, trousers and skirts."""

from ... import svg
from ...colour import PLUM, WHITE, mix
from ...curves import Curve, between, edges, line, outline
from ..body import SEATED, SHADOW
from .tailor import GOLD

# Widths at mid thigh, knee, calf and ankle.
_BARE = (92, 58, 63, 31)
_NARROW = (97, 64, 66, 40)
_WIDE = (102, 75, 72, 64)
_FEET = (1.04, 0.84)  # The near foot points more towards us.
_WAISTBAND = "-72,222! 0,230 68,222! 72,244! 0,253 -76,244!"


def _legs(body, widths):
    """The far and the near leg, each as its outline, its spine and its ankle."""
    if body.stance is SEATED:
        return _seated_legs(body, widths)
    legs = []
    for hip, joints, flank in (
        (body.at(50, 370), body.stance.far_leg, "68,238! 90,300 102,366"),
        (body.at(-52, 370), body.stance.near_leg, "-72,238! -97,300 -110,366"),
    ):
        knee, ankle = body.fit(joints)
        outward = 1 if hip.x > body.at(0, 370).x else -1
        # A leg is no pole: the thigh swells outwards, the knee stands in, and the calf swings out behind it.
        course = (
            between(hip, knee, 0.45).moved(3 * outward, 0),
            knee.moved(-4 * outward, 0),
            between(knee, ankle, 0.33).moved(5 * outward, 0),
            ankle,
        )
        spine = [
            point.wide(width * (1 + (body.limbs - 1) * share))
            for point, width, share in zip(course, widths, (0.82, 0.95, 0.9, 0.3))
        ]
        right, left = edges(spine)
        outer, inner = (right, left) if outward > 0 else (left, right)
        shape = [
            *body.fit(flank),
            *outer[:3],
            outer[3].sharp(),
            inner[3].sharp(),
            *inner[2::-1],
            *body.fit("8,404! 12,238!" if outer is left else "-4,404! -4,238!"),
        ]
        legs.append((outline(shape), [hip.wide(110 * body.limbs), *spine], ankle))
    return legs


def _seated_legs(body, widths):
    """The thighs come towards us and to the far side, and the shins hang from the knees."""
    legs, thickness = [], 1 + (body.limbs - 1) * 0.7
    for joints, above, below in (
        (body.stance.far_leg, "68,238! 75,286 84,326 112,350", "60,430! 0,420! 0,238!"),
        (body.stance.near_leg, "26,238! 14,300 18,338 44,364", "-30,416 -74,396 -91,354 -87,298 -72,238!"),
    ):
        knee, ankle = body.fit(joints)
        shin = [
            knee.wide((widths[1] * 0.4 + 42) * thickness),
            between(knee, ankle, 0.4).wide(widths[2] * thickness),
            ankle.wide(widths[3]),
        ]
        front, back = edges(shin)
        shape = [
            *body.fit(above),
            knee.moved(8, -37 * thickness),
            front[0].moved(0, 2),
            front[1],
            front[2].sharp(),
            back[2].sharp(),
            back[1],
            back[0].moved(0, 18).sharp(),
            *body.fit(below),
        ]
        legs.append((outline(shape), shin, ankle))
    return legs


def _leg_shading(spine, shadow, light):
    right, left = edges(spine)
    gleam = [[between(a, b, 0.32) for a, b in zip(right, left)]]
    if len(spine) == 3:  # Seated: the shadow lies under the thigh.
        left = [(-106, 260), (-100, 394), (-26, 430), left[0].moved(0, 24).sharp(), *left[1:]]
    else:
        left = [left[0].moved(24, -140), *left]
    return "".join(
        svg.stroke(left, shadow, width, 0.065) + svg.slivers(gleam, light, width * 0.6, 0.055)
        for width in (58, 49, 40, 31, 22)
    )


def _shoe(body, ankle, colour, turn):
    skin = body.skin
    foot = svg.fill(
        "-15,-30! 15,-30! 18,12 42,42 20,52 -18,34", svg.gradient([(0, skin.base, 0), (0.3, skin.base)])
    ) + svg.slivers("-15,-10 -16,10 -19,30|15,-10 20,14 38,37", skin.line, 1.6)
    shoe = svg.solid(
        "-17,14! -2,32 16,36 29,26! 50,42 60,56 34,62 2,52! -4,56! -20,54! -22,32",
        colour,
        svg.slivers("30,33 43,41 52,51", WHITE, 4, 0.4) + svg.stroke("-22,54 2,53 34,62 62,57", SHADOW, 7, 0.5),
    )
    return svg.placed(foot + shoe, ankle.x, ankle.y, (turn, 1))


def _bare_foot(body, ankle, turn):
    """In the sand."""
    skin = body.skin
    toes = "".join(svg.ellipse(x, y, width, 5.5, skin.base, turn=18) for x, y, width in ((50, 52, 9), (42, 56, 7)))
    foot = svg.solid(
        "-15,-34! 15,-34! 17,10 30,30 54,46 58,56 34,61 4,54 -10,56 -21,50 -19,20",
        skin.base,
        svg.stroke("-22,54 2,55 34,63 62,58", skin.line, 8, 0.3),
        skin.line,
        1,
    )
    lines = svg.slivers("-13,-8 -14,14 -17,30|20,22 34,36 44,44", skin.line, 1.8, 0.6) + svg.stroke(
        "M40 50l8 4M33 54l7 4", skin.line, 1.2, 0.7
    )
    return svg.placed(toes + foot + lines, ankle.x, ankle.y, (turn, 1))


def _boot(ankle, turn):
    inside = svg.slivers("20,20 40,38 52,49", WHITE, 5, 0.3) + svg.stroke("-24,54 2,53 34,62 64,57", SHADOW, 9, 0.6)
    boot = svg.solid("-18,-20! 18,-20! 22,14 50,38 61,56 34,63 2,52! -4,57! -21,55! -21,20", "#8a4e34", inside)
    return svg.placed(boot, ankle.x, ankle.y, (turn, 1))


def _bare_legs(body, cloth):
    skin = body.skin
    return "".join(
        svg.solid(shape, skin.base, _leg_shading(spine, skin.line, skin.lit), skin.line, 1)
        + (_bare_foot(body, ankle, turn) if body.barefoot else _shoe(body, ankle, mix(cloth.deep, PLUM, 0.5), turn))
        for (shape, spine, ankle), turn in zip(_legs(body, _BARE), _FEET)
    )


def _trouser_legs(body, cloth, widths):
    drawn = ""
    for (shape, spine, ankle), turn in zip(_legs(body, widths), _FEET):
        knee = spine[-3]
        folds = [
            [knee.moved(-30, -14), knee.moved(-8, -2), knee.moved(16, -6)],
            [knee.moved(-28, 14), knee.moved(-10, 18), knee.moved(8, 12)],
            [ankle.moved(-20, -36), ankle.moved(0, -24), ankle.moved(18, -28)],
        ]
        inside = _leg_shading(spine, SHADOW, cloth.lit) + svg.slivers(folds, SHADOW, 4.5, 0.25)
        drawn += (_bare_foot(body, ankle, turn) if body.barefoot else _boot(ankle, turn)) + cloth.panel(shape, inside)
    if body.stance is SEATED:
        return drawn
    return drawn + svg.slivers(body.fit_lines("6,398 -20,384 -54,380|12,398 36,384 62,380"), SHADOW, 5, 0.25)


def jeans(body, cloth):
    seams = "".join(map(line, body.fit_lines("-42,252 -52,284 -90,294|52,250 60,280 85,288|28,254 28,330 12,352")))
    return (
        _trouser_legs(body, cloth, _NARROW)
        + svg.stroke(seams, cloth.lit, 1.5, 0.7, dashes=(5, 3))
        + cloth.panel(body.fit(_WAISTBAND))
        + svg.circle(*body.at(14, 241)[:2], 4.5, GOLD)
    )


def trousers(body, cloth):
    buckle = body.at(14, 241)
    return (
        _trouser_legs(body, cloth, _WIDE)
        + svg.slivers(body.fit_lines("-38,254 -46,330 -48,440|48,254 54,330 56,430"), SHADOW, 4, 0.3)
        + svg.fill(body.fit(_WAISTBAND), mix(PLUM, "#5a3020", 0.5))
        + svg.stroke(f"M{buckle.x - 10:.1f} {buckle.y - 10:.1f}h20v20h-20Z", GOLD, 3.4)
    )


def _skirt(body, cloth, length, flare, pleats, ripple):
    if body.stance is SEATED:
        return _skirt_over_lap(body, cloth, 640 if length > 800 else 520)
    swing = body.stance.sway * -0.5
    waist = Curve(body.fit("-74,240 0,248 70,240"))
    hips = Curve(body.fit("-114,360 0,372 106,360"))
    hem = Curve(body.fit([(-flare + swing, length), (swing, length + 22), (flare + swing, length - 4)]))
    scallops = [point.moved(0, ripple * (-1) ** i) for i, point in enumerate(hem.spread(pleats * 2 + 1))]
    shape = [
        waist.at(0).sharp(),
        body.at(-99, 298),
        hips.at(0),
        scallops[0].sharp(),
        *scallops[1:-1],
        scallops[-1].sharp(),
        hips.at(1),
        body.at(92, 298),
        waist.at(1).sharp(),
    ]

    def fall(share):
        return [waist.at(share), hips.at(share), hem.at(share).moved(0, 12)]

    inside = svg.stroke(fall(0), SHADOW, 70, 0.1) + svg.stroke(fall(0), SHADOW, 44, 0.12)
    for i in range(pleats):
        left, right = fall((i + 0.3) / pleats), fall((i + 0.62) / pleats)
        inside += svg.fill(
            [
                between(left[0], left[1], 0.1 + 0.3 * (i % 2)).sharp(),
                left[1],
                left[2].sharp(),
                right[2].sharp(),
                between(left[1], right[1], 0.45),
            ],
            SHADOW,
            0.2,
        )
        inside += svg.slivers([fall((i + 0.95) / pleats)], cloth.lit, 7, 0.25)
    return _bare_legs(body, cloth) + cloth.panel(shape, inside) + cloth.plain(0.3).panel(body.fit(_WAISTBAND))


def _skirt_over_lap(body, cloth, length):
    shape = body.fit(
        f"-74,240! -92,298 -99,352 -84,398 -30,428 16,454 27,{(454 + length) / 2:.0f} 22,{length}! 90,{length + 12} "
        f"150,{length - 4} 208,{length - 12}! 204,430 188,388 150,360 108,338 80,296 70,240!"
    )
    folds = body.fit_lines(
        f"-50,256 -34,356 48,430 62,{length}|-6,260 24,350 108,410 122,{length}|"
        f"40,258 72,336 160,396 176,{length - 10}"
    )
    underside = body.fit(f"-88,250 -100,370 -20,436 26,480 24,{length}")
    inside = (
        svg.slivers(folds, SHADOW, 12, 0.2)
        + svg.stroke(underside, SHADOW, 80, 0.12)
        + svg.stroke(underside, SHADOW, 46, 0.14)
        + svg.ellipse(*body.at(110, 385)[:2], 100, 40, svg.glow(cloth.lit), 0.4, turn=18)
    )
    return _bare_legs(body, cloth) + cloth.panel(shape, inside) + cloth.plain(0.3).panel(body.fit(_WAISTBAND))


def skirt(body, cloth):
    return _skirt(body, cloth, length=700, flare=146, pleats=9, ripple=2)


def flared_skirt(body, cloth):
    return _skirt(body, cloth, length=670, flare=176, pleats=5, ripple=8)


def long_skirt(body, cloth):
    return _skirt(body, cloth, length=900, flare=180, pleats=5, ripple=9)


def apron_skirt(body, cloth):
    """The lower half of an apron, to lie over a bottom."""
    folds = svg.slivers(body.fit_lines("-40,260 -54,400 -56,540|40,260 56,400 62,540"), SHADOW, 9, 0.18)
    pocket = svg.stroke(body.fit("-30,320! 54,320! 52,386! -28,388! -30,320!"), cloth.deep, 1.6)
    return cloth.panel(
        body.fit("-70,240! -88,330 -96,540! 4,556 100,540! 92,330 68,240!"), folds + pocket
    ) + cloth.plain(0.3).panel(body.fit(_WAISTBAND))


BOTTOMS = {"jeans": jeans, "trousers": trousers, "skirt": skirt, "flared-skirt": flared_skirt, "long-skirt": long_skirt}

"""Arms, bare or in sleeves, in body space."""

import math
from typing import NamedTuple

from .. import svg
from ..colour import WHITE
from ..curves import Curve, Point, between, direction, distance, edges, heading, line, outline, ribbon
from .body import SHADOW
from .hands import HAND_SCALE, hand

# Outlines as (share of the bone's length, width): the swell of shoulder and forearm, the narrow elbow and wrist.
_BARE_UPPER = ((0, 50), (0.2, 54), (0.5, 47), (0.82, 38), (1, 35))
_BARE_LOWER = ((0, 35), (0.22, 42), (0.65, 29), (1, 23.5))
_SLEEVE_UPPER = ((0, 54), (0.2, 58), (0.55, 50), (0.85, 44), (1, 40))
_SLEEVES = {  # What covers the forearm.
    "long": ((0, 40), (0.22, 47), (0.55, 40), (0.8, 35), (0.9, 30)),
    "rolled": ((0, 40), (0.14, 46), (0.3, 47)),
}
_SHORT_SLEEVE = ((0, 55), (0.2, 60), (0.46, 58))


class Sleeve(NamedTuple):
    length: str  # short, rolled or long
    cloth: object
    cuff: object
    ease: float = 1  # Above 1 for thick and loose cloth.
    trim: str = ""  # ribbed cuffs, striped or quilted sleeves


class DrawnArm(NamedTuple):
    whole: str  # From shoulder to wrist, without the hand.
    forearm: str  # The forearm once more, for where it passes before things.
    hand: str  # With the cuff that lies over it.
    shadow: str  # Path data of what it shades.


class _Bones:
    """Turns outlines into lines with widths along the two bones of one arm."""

    def __init__(self, body, shoulder, pose):
        self.shoulder = shoulder.moved(0, (body.limbs - 1) * 22)  # A thick arm must not rise above the shoulder.
        self.elbow, self.wrist = pose.elbow, pose.wrist
        self.thickness, self.nearing = body.limbs, pose.nearing

    def upper(self, profile, ease=1):
        return [
            between(self.shoulder, self.elbow, t).wide(width * ease * self.thickness * (1 + (self.nearing - 1) * t))
            for t, width in profile
        ]

    def lower(self, profile, ease=1):
        # Wrists differ far less from build to build than arms do.
        return [
            between(self.elbow, self.wrist, t).wide(
                width
                * ease
                * (self.thickness + (1.03 - self.thickness) * t * t)
                * (self.nearing + (self.nearing - 1) * t)
            )
            for t, width in profile
        ]


def arm(body, shoulder, pose, sleeve):
    """`pose` is an `Arm` of poses.py whose elbow and wrist are fitted to the body."""
    bones, skin = _Bones(body, shoulder, pose), body.skin
    upper, lower = bones.upper(_BARE_UPPER), bones.lower(_BARE_LOWER)
    bare = "" if sleeve.length == "long" else _bare([upper, lower], skin)
    forearm = _cut_to([upper, lower] if sleeve.length == "short" else [lower], bare)
    drawn_hand = pose.hand and svg.placed(
        hand(pose.hand, skin), *pose.wrist[:2], HAND_SCALE * body.limbs**0.25, pose.turn, pose.mirror
    )
    if sleeve.length == "short":
        cover = bones.upper(_SHORT_SLEEVE)
        under_hem = svg.stroke([cover[1], between(bones.shoulder, bones.elbow, 0.53)], skin.shade, 80, dashes=(999, 1))
        whole = (
            bare
            + svg.clipped(ribbon(upper), under_hem)
            + _clothed([cover], sleeve)
            + _cuff(cover[-1], bones.elbow, 7, sleeve)
        )
    else:
        cover = [bones.upper(_SLEEVE_UPPER, sleeve.ease), bones.lower(_SLEEVES[sleeve.length], sleeve.ease)]
        clothed = _clothed(cover, sleeve) + _folds(cover, sleeve.cloth)
        whole, end, beyond = bare + clothed, cover[1][-1], between(bones.elbow, bones.wrist, 2)
        forearm += _cut_to(cover, clothed, open_end=True)
        if sleeve.length == "rolled":
            cuff = _cuff(end.wide(end.width + 3), beyond, 19, sleeve)
            whole, forearm = whole + cuff, forearm + cuff
        elif pose.hand:
            drawn_hand += _cuff(end.wide(min(end.width, 33)), beyond, 17, sleeve)
    shadow = ribbon([point.moved(-3, 14) for point in lower]) + ribbon([point.moved(10, 6) for point in upper[2:]])
    return DrawnArm(whole, forearm, drawn_hand, shadow)


def _cut_to(spines, drawing, open_end=False):
    """What a drawing of a whole arm shows of the forearm."""
    wider = [[point.wide(point.width + 3) for point in spine] for spine in spines]
    return svg.clipped(_limb(wider[-1:], open_end) + _elbow(wider), drawing)


def _towards_light(spine, share):
    return [point.moved(point.width * share, -point.width * share * 0.7) for point in spine]


def _bend(upper, lower):
    """Which way the elbow points, as a vector of length 1, and the cosine of half the angle by which the arm is bent."""
    (x, y), (next_x, next_y) = direction(upper[-2], upper[-1]), direction(lower[0], lower[1])
    return direction((next_x, next_y), (x, y)), math.sqrt(max(1 + x * next_x + y * next_y, 0) / 2)


def _elbow(spines):
    """Path data of the point of the elbow, clockwise: it stands out on the outside of a bent arm."""
    if len(spines) == 1:
        return ""
    upper, lower = spines
    joint, ((out_x, out_y), cosine) = lower[0], _bend(upper, lower)
    reach = joint.width / 2 * min(1 / max(cosine, 0.1), 1.38)
    tip = Point(joint.x + out_x * reach, joint.y + out_y * reach)
    above, below = min(
        zip(edges(upper), edges(lower)), key=lambda sides: distance(sides[0][-1], tip) + distance(sides[1][0], tip)
    )
    start, end = between(above[-2], above[-1], 0.3), between(below[0], below[1], 0.8)
    blunt = joint.width * 0.16
    shape = [
        start.sharp(),
        between(tip, start, blunt / distance(tip, start)),
        between(tip, end, blunt / distance(tip, end)),
        end.sharp(),
        joint.sharp(),
    ]
    return outline(shape if above == edges(upper)[0] else shape[::-1])


def _limb(spines, open_end=False):
    """Path data of the flesh or the sleeve along one bone or both."""
    return "".join(_tube(spine, open_end and spine is spines[-1]) for spine in spines) + _elbow(spines)


def _tube(spine, open_end):
    if not open_end:
        return ribbon(spine)
    left, right = edges(spine)
    radius = spine[0].width / 2
    return f"{line(left)}L{line(right[::-1])[1:]}A{radius:.1f} {radius:.1f} 0 0 1 {left[0].x:.1f} {left[0].y:.1f}Z"


def _rounded(spines, surface, shadow, edge, open_end):
    """Tubes as one limb without a seam at the joint: all in shadow first, then the part that the light reaches."""

    def joined(towards_light=0):
        return _limb([_towards_light(spine, towards_light) for spine in spines], open_end)

    rims = [side for spine in spines for side in edges(spine)]
    drawn = svg.slivers(rims[:2], edge, 4, skew=1.8) + svg.slivers(rims[2:], edge, 3.6, skew=0.8)
    drawn += svg.stroke(_elbow(spines), edge, 2)
    colour, opacity = shadow
    in_shadow = svg.fill(joined(), colour, opacity)
    half_lit = svg.clipped(joined(0.13), surface + svg.fill(joined(), colour, opacity * 0.62))
    drawn += surface + svg.clipped(joined(), in_shadow + half_lit + svg.clipped(joined(0.22), surface))
    if len(spines) == 1:
        return drawn
    # Where the forearm lies before the upper arm, a line and a little shadow part the two.
    parting = [Curve(side).spread(4, 0.12, 1) for side in rims[2:]]
    return drawn + svg.clipped(
        ribbon(spines[0]), svg.slivers(parting, colour, 11, opacity * 0.5) + svg.slivers(parting, edge, 2.2)
    )


def _bare(bones, skin):
    surface = svg.fill(_limb(bones), skin.base)
    return _rounded(bones, surface, (skin.shade, 0.9), skin.line, open_end=False) + _gleams(bones, skin.lit)


def _gleams(spines, colour):
    lines = [[point.moved(point.width * 0.17, -point.width * 0.12) for point in spine] for spine in spines]
    return "".join(svg.slivers(lines, colour, width, 0.13) for width in (19, 12, 6))


def _clothed(spines, sleeve):
    cloth, surface = sleeve.cloth, ""
    for spine in spines:
        shape = _tube(spine, spine is spines[-1]) + (_elbow(spines) if spine is spines[-1] else "")
        surface += cloth.fill(shape, turn=heading(spine[0], spine[-1]) - 180)
    if sleeve.trim == "striped":
        course = [spines[0][0], spines[0][-1], spines[-1][-1]]
        stripes = edges([point.wide(9) for point in course])
        surface += svg.stroke("".join(line([point.sharp() for point in stripe]) for stripe in stripes), WHITE, 4, 0.9)
    if sleeve.trim == "quilted":
        surface += svg.slivers(
            [_across(point, spine[-1], 7) for spine in spines for point in spine[1:-1]], cloth.deep, 3, 0.7
        )
    return _rounded(spines, surface, (cloth.shadow, 0.36), cloth.deep, open_end=True) + _gleams(spines, cloth.lit)


def _across(point, towards, bulge, half=None):
    """A line across a limb at a point, bulging towards its end."""
    half, length = half or point.width / 2, distance(point, towards)
    return [
        between(point, towards, 0, -half),
        between(point, towards, bulge / length),
        between(point, towards, 0, half),
    ]


def _folds(spines, cloth):
    """Cloth gathers on the inside of the elbow and above the cuff."""
    (shoulder, *_, elbow), (*_, end) = spines
    bend = (elbow.x - shoulder.x) * (end.y - elbow.y) - (elbow.y - shoulder.y) * (end.x - elbow.x)
    inward = elbow.width / 45 * (1 if bend > 0 else -1)

    def fold(start, stop, *course):
        return [between(start, stop, t, aside * inward) for t, aside in course]

    folds = [fold(elbow, end, (0.6, -9), (0.8, -4), (0.98, -5)), fold(elbow, end, (0.72, 11), (0.86, 9), (0.98, 5))]
    (out_x, out_y), cosine = _bend(*spines)
    if cosine < 0.94:  # The crook squeezes it into creases that fan out towards the elbow.
        half = elbow.width / 2
        crook = elbow.moved(-out_x * half, -out_y * half)
        folds += [
            [
                crook,
                elbow.moved(aside_x * 0.34 + out_x, aside_y * 0.34 + out_y),
                elbow.moved(aside_x * 0.5 + out_x * half * 0.5, aside_y * 0.5 + out_y * half * 0.5),
            ]
            for aside_x, aside_y in ((-out_y * half, out_x * half), (out_y * half, -out_x * half))
        ]
    if distance(shoulder, end) > distance(shoulder, elbow) * 0.9:  # Else the forearm hides the upper arm.
        folds += [
            fold(shoulder, elbow, (0.66, 22), (0.74, 8), (0.78, -10)),
            fold(shoulder, elbow, (0.3, 22), (0.42, 12), (0.6, 6)),
        ]
    return svg.slivers(folds, cloth.deep, 3.8, 0.42)


def _cuff(end, towards, length, sleeve):
    cloth, half = sleeve.cuff, end.width / 2 + 1
    start, stop = (between(end, towards, along / distance(end, towards)) for along in (-3, length - 3))
    first, second = _across(start, towards, -3, half), _across(stop, towards, -3, half - 1)
    shape = [first[0].sharp(), first[1], first[2].sharp(), second[2].sharp(), second[1], second[0].sharp()]
    lower = max((0, 2), key=lambda i: first[i].y - first[i].x)
    inside = svg.stroke([first[lower], second[lower]], SHADOW, half * 0.9, 0.18)
    if sleeve.trim == "ribbed":
        inside += svg.stroke(
            [between(a, b, 0.5) for a, b in zip(first, second)], cloth.deep, length, 0.5, dashes=(1.4, 4.4)
        )
    return svg.solid(shape, cloth.colour, inside, cloth.deep, 1.1)

"""Arms, bare or in sleeves, in body space."""

from typing import NamedTuple

from .. import svg
from ..colour import WHITE
from ..curves import between, distance, edges, heading, line, ribbon
from .body import SHADOW
from .hands import hand

# Outlines as (share of the bone's length, width): the swell of shoulder and forearm, the narrow elbow and wrist.
_BARE_UPPER = ((0, 50), (0.2, 54), (0.55, 47), (0.85, 40), (1, 38))
_BARE_LOWER = ((0, 38), (0.25, 42), (0.65, 31), (1, 25))
_SLEEVE_UPPER = ((0, 54), (0.2, 58), (0.55, 52), (0.85, 47), (1, 45))
_SLEEVES = {  # What covers the forearm.
    "long": ((0, 45), (0.25, 48), (0.6, 41), (0.8, 38), (0.9, 31)),
    "rolled": ((0, 45), (0.14, 48), (0.3, 48)),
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


def arm(body, shoulder, pose, sleeve):
    """`pose` is an `Arm` of poses.py whose elbow and wrist are fitted to the body."""
    elbow, wrist, skin = pose.elbow, pose.wrist, body.skin

    def upper(profile, ease=1):
        return [between(shoulder, elbow, t).wide(width * ease * body.limbs * (1 + (pose.nearing - 1) * t))
                for t, width in profile]

    def lower(profile, ease=1):
        # Wrists differ far less from build to build than arms do.
        return [between(elbow, wrist, t).wide(width * ease * (body.limbs + (1.03 - body.limbs) * t * t)
                                              * (pose.nearing + (pose.nearing - 1) * t)) for t, width in profile]

    bones = [upper(_BARE_UPPER), lower(_BARE_LOWER)]
    whole = "" if sleeve.length == "long" else _bare(bones, skin)
    drawn_hand = svg.placed(hand(pose.hand, skin), wrist.x, wrist.y, 0.98, pose.turn, pose.mirror) if pose.hand else ""
    if sleeve.length == "short":
        cover = [upper(_SHORT_SLEEVE)]
        under_hem = svg.stroke([between(shoulder, elbow, 0.4), between(shoulder, elbow, 0.52)], skin.shade, 80, dashes=(99, 1))
        whole += svg.clipped(ribbon(bones[0]), under_hem) + _clothed(cover, sleeve) + _cuff(cover[0][-1], elbow, 7, sleeve)
        reach = bones[1]
    else:
        cover = [upper(_SLEEVE_UPPER, sleeve.ease), lower(_SLEEVES[sleeve.length], sleeve.ease)]
        whole += _clothed(cover, sleeve) + _folds(cover, sleeve.cloth)
        end, beyond = cover[1][-1], between(elbow, wrist, 2)
        if sleeve.length == "long":
            reach = cover[1]
            drawn_hand += _cuff(end.wide(min(end.width, 34 * pose.nearing ** 2)), beyond, 17, sleeve) if pose.hand else ""
        else:
            reach = [*cover[1], *bones[1][2:]]
            whole += _cuff(end.wide(end.width + 3), beyond, 19, sleeve)
    forearm = svg.clipped(ribbon([point.wide(point.width + 2.5) for point in reach]), whole)
    if sleeve.length == "rolled":
        forearm += _cuff(end.wide(end.width + 3), beyond, 19, sleeve)
    shadow = ribbon([point.moved(-3, 13) for point in bones[1]]) + ribbon([point.moved(9, 6) for point in bones[0][2:]])
    return DrawnArm(whole, forearm, drawn_hand, shadow)


def _tube(spine, open_end, towards_light=0):
    """Path data of one bone's flesh or sleeve, perhaps moved towards the light by a share of its width."""
    spine = [point.moved(point.width * towards_light, -point.width * towards_light * 0.7) for point in spine]
    if not open_end:
        return ribbon(spine)
    left, right = edges(spine)
    radius = spine[0].width / 2
    return f"{line(left)}L{line(right[::-1])[1:]}A{radius:.1f} {radius:.1f} 0 0 1 {left[0].x:.1f} {left[0].y:.1f}Z"


def _rounded(spines, surface, shadow, edge, open_end):
    """Tubes as one limb without a seam at the joint: all in shadow first, then the part that the light reaches."""
    def joined(towards_light=0):
        return "".join(_tube(spine, open_end and spine is spines[-1], towards_light) for spine in spines)

    rims = [side for spine in spines for side in edges(spine)]
    drawn = svg.slivers(rims[:2], edge, 3, 0.9, skew=2) + svg.slivers(rims[2:], edge, 3, 0.9, skew=0.8)
    colour, opacity = shadow
    in_shadow = svg.fill(joined(), colour, opacity)
    half_lit = svg.clipped(joined(0.13), surface + svg.fill(joined(), colour, opacity * 0.62))
    drawn += surface + svg.clipped(joined(), in_shadow + half_lit + svg.clipped(joined(0.22), surface))
    return drawn + svg.slivers([side[:3] for side in rims[2:] if _lies_on(side[1], spines[0])], edge, 2, 0.8, skew=1.5)


def _lies_on(point, spine):
    return any(distance(point, part) < part.width * 0.75 for part in spine[2:])


def _bare(bones, skin):
    surface = svg.fill("".join(ribbon(bone) for bone in bones), skin.base)
    gleams = [[point.moved(point.width * 0.16, -point.width * 0.12) for point in bone] for bone in bones]
    return _rounded(bones, surface, (skin.shade, 0.9), skin.line, open_end=False) + svg.slivers(gleams, skin.lit, 9, 0.25)


def _clothed(spines, sleeve):
    cloth, surface = sleeve.cloth, ""
    for spine in spines:
        surface += cloth.fill(_tube(spine, spine is spines[-1]), turn=heading(spine[0], spine[-1]) - 180)
    if sleeve.trim == "striped":
        surface += svg.stroke("".join(line([between(p, spine[-1].moved(0.1, 9), 0, aside) for p in spine[:-1]] + [
            between(spine[-1], spine[0], 0, -aside)]) for spine in spines for aside in (-4, 4)), WHITE, 4, 0.9)
    if sleeve.trim == "quilted":
        surface += svg.slivers([_across(point, spine[-1], 7) for spine in spines for point in spine[1:-1]], cloth.deep, 3, 0.7)
    return _rounded(spines, surface, (SHADOW, 0.24), cloth.deep, open_end=True)


def _across(point, towards, bulge, half=None):
    """A line across a limb at a point, bulging towards its end."""
    half, length = half or point.width / 2, distance(point, towards)
    return [between(point, towards, 0, -half), between(point, towards, bulge / length), between(point, towards, 0, half)]


def _folds(spines, cloth):
    """Cloth gathers on the inside of the elbow and above the cuff."""
    (shoulder, *_, elbow), (*_, end) = spines
    bend = (elbow.x - shoulder.x) * (end.y - elbow.y) - (elbow.y - shoulder.y) * (end.x - elbow.x)
    inward = elbow.width / 45 * (1 if bend > 0 else -1)

    def fold(start, stop, *course):
        return [between(start, stop, t, aside * inward) for t, aside in course]

    folds = [fold(shoulder, elbow, (0.66, 22), (0.74, 8), (0.78, -10)), fold(shoulder, elbow, (0.3, 22), (0.42, 12), (0.6, 6)),
             fold(elbow, end, (0.6, -9), (0.8, -4), (0.98, -5)), fold(elbow, end, (0.72, 11), (0.86, 9), (0.98, 5))]
    return svg.slivers(folds, cloth.deep, 3.6, 0.45)


def _cuff(end, towards, length, sleeve):
    cloth, half = sleeve.cuff, end.width / 2 + 1
    start, stop = (between(end, towards, along / distance(end, towards)) for along in (-3, length - 3))
    first, second = _across(start, towards, -3, half), _across(stop, towards, -3, half - 1)
    shape = [first[0].sharp(), first[1], first[2].sharp(), second[2].sharp(), second[1], second[0].sharp()]
    lower = max((0, 2), key=lambda i: first[i].y - first[i].x)
    inside = svg.stroke([first[lower], second[lower]], SHADOW, half * 0.9, 0.18)
    if sleeve.trim == "ribbed":
        inside += svg.stroke([between(a, b, 0.5) for a, b in zip(first, second)], cloth.deep, length, 0.5, dashes=(1.4, 4.4))
    return svg.solid(shape, cloth.colour, inside, cloth.deep, 1.1)

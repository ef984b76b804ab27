"""Eyes and brows, in head space. One eye is drawn about its own middle, with its outer corner to the right."""

from typing import NamedTuple

from .. import svg
from ..colour import INK, WHITE, mix
from ..curves import Point, outline, points, ribbon


class EyeShape(NamedTuple):
    upper: str  # Five points from the inner to the outer corner.
    lower: str  # Three points back from there.
    crease: float  # How far above the lashes the lid folds; 0 for no fold.


EYE_SHAPES = {
    "almond": EyeShape("-18,4.5 -11,-4 0,-8.2 11,-6.5 19.5,-1", "12,5.6 1,8.2 -10,6.8", 6.5),
    "round": EyeShape("-17,4.5 -11.5,-5 0,-9.4 11.5,-6.8 18.5,0.6", "12,6.6 1,9 -10,7.3", 7),
    "hooded": EyeShape("-18,3.5 -11,-4 0,-7 11,-5.4 19.5,1", "12,6 1,8 -10,6.4", 4.4),
    "tapered": EyeShape("-18,5 -11.5,-3.6 -1,-7.6 11,-6.2 20,-1", "12,5.6 1,8 -10,7", 0),
}

_IRIS_RADIUS = 9.8
_FAR_WIDTH = 0.82


def eyes(features, mood):
    size, spacing, slant = features.eye_size, features.eye_spacing, features.eye_slant
    near = _eye(features, mood.near_lids, mood.gaze, side=-1)
    far = _eye(features, mood.far_lids, mood.gaze, side=1)
    return svg.placed(near, -17 - spacing, 1, size, turn=slant, mirror=True) + svg.placed(
        far, 48 + spacing / 3, 0.5, (size * _FAR_WIDTH, size * 0.97), turn=-slant
    )


def brows(features, mood):
    near = points(features.brow)
    far = [Point(35 + (3 - point.x) * 0.76, point.y - 0.5) for point in near]
    return _brow(features, near, mood.near_brow) + _brow(features, far, mood.far_brow)


def _brow(features, spine, raised):
    inner_shares, widths = (1.2, 0.68, 0.25, 0.05, 0), (4.6, 5.8, 5.2, 3.8, 0.6)
    spine = [
        point.moved(0, -1.5 - raised.inner * share - raised.outer * (1 - share)).wide(width * features.brow_width)
        for point, share, width in zip(spine, inner_shares, widths)
    ]
    colour = features.brow_colour
    fading_in = svg.gradient([(0, colour, 0.5), (1, colour, 1)], (spine[0].x, 0, spine[1].x, 0))
    return svg.fill(ribbon(spine), fading_in)


def _eye(features, lids, gaze, side):
    """`side` is -1 for the near eye, which is drawn mirrored, and 1 for the far one."""
    if lids.shut:
        return _shut_eye(features, lids.shut)
    skin, shape = features.skin, EYE_SHAPES[features.eye_shape]
    resting = points(shape.upper)
    upper = [
        point.moved(0, lids.droop * sinks + lids.slant * slants)
        for point, sinks, slants in zip(resting, (0, 0.7, 1, 0.9, 0.3), (0, -1, 0, 1, 1))
    ]
    lower = [point.moved(0, -lids.lift * rises) for point, rises in zip(points(shape.lower), (1, 1.2, 0.9))]
    opening = outline([upper[0].sharp(), *upper[1:4], upper[4].sharp(), *lower])
    crease = [point.moved(0, -shape.crease * share) for point, share in zip(resting, (0.55, 0.9, 1.05, 1.05, 0.9))]

    drawn = svg.fill(
        [upper[0].sharp(), *(point.moved(1, -6) for point in resting[1:4]), upper[4].moved(6, -5), upper[4]],
        mix(skin.line, features.lip_colour, 0.3),
        0.2 + 0.25 * features.eyeliner,
    )
    drawn += svg.solid(opening, "#fff7f2", _eyeball(features, upper, gaze, side))
    drawn += svg.slivers([[upper[0], *lower[::-1], upper[4]]], mix(skin.line, INK, 0.45), 1.7, 0.85, skew=1.9)
    drawn += _lashes(upper, features.eyeliner)
    if shape.crease:
        drawn += svg.slivers([crease], skin.line, 1.4, 0.85)
    if lids.lift > 1:
        drawn += svg.slivers([[point.moved(1, 4.6) for point in lower]], skin.shade, 2.2, 0.7)
    return drawn


def _eyeball(features, upper_lid, gaze, side):
    iris, radius = features.iris, _IRIS_RADIUS
    ball = (
        svg.circle(0, 0, radius, mix(iris, INK, 0.68))
        + svg.circle(0, 0.5, radius - 1.3, iris)
        + svg.ellipse(-1.5 * side, 5, 7, 4.5, svg.glow(mix(iris, "#fff0b0", 0.55)))
        + svg.circle(0, -0.2, 4.9, "#1d0c1c")
    )
    glints = svg.circle(3.6 * side, -2.2, 2.1, WHITE) + svg.circle(-3.8 * side, 3.6, 1, WHITE, 0.7)

    def looking(part):
        # The far iris stays round although its eye is foreshortened.
        return svg.placed(
            part, gaze[0] * side + (0.6 if side > 0 else -0.8), gaze[1] - 0.5, (1.12 if side > 0 else 1, 1)
        )

    return (
        svg.circle(-18, 4.5, 3.2, "#f0a0a0")
        + looking(ball)
        + svg.stroke(upper_lid, "#4a1d3e", 7.5, 0.28)
        + looking(glints)
    )


def _lashes(lid, eyeliner):
    corner = lid[4]
    wing = corner.moved(3 + 5 * eyeliner, -2 - 4 * eyeliner)
    weight = 0.8 + 0.35 * eyeliner
    above = [point.moved(dx, -dy * weight) for point, dx, dy in zip(lid[1:], (-0.8, 0, 0.6, 0), (2.4, 3.5, 4.2, 4.4))]
    line = [lid[0].sharp(), *lid[1:4], corner.moved(0.5, 1).sharp(), wing.sharp(), *above[::-1]]
    flicks = [
        [lid[3].moved(dx, dy), lid[3].moved(dx + 5, dy - 2.2), lid[3].moved(dx + 8, dy - 6)]
        for dx, dy in ((2, -0.5), (-3, -2))
    ]
    return svg.fill(line, INK) + svg.slivers(flicks, INK, 1.6, min(1, 0.4 + eyeliner))


def _shut_eye(features, how):
    skin = features.skin
    if how == "laughing":
        return (
            svg.slivers("-17,5 -8,-1.5 4,-3.5 15,0 23,4", INK, 4.2, skew=1.25)
            + svg.slivers("14,-0.5 20,0 26,-3|11,-2 17,-3.5 21,-7", INK, 1.7)
            + svg.slivers("-12,11 1,8 15,10.5|-14,-5 1,-11 16,-7", skin.line, 1.3, 0.55)
        )
    return (
        svg.slivers("-18,4 -8,7 4,7.5 15,4.5 24,-1", INK, 3.8, skew=1.25)
        + svg.slivers("14,4 20,6 26,4|8,6.5 14,9.5 20,9.5", INK, 1.7)
        + svg.slivers("-14,-5 1,-10 16,-7", skin.line, 1.3, 0.5)
    )

"""What stays the same in every mood: ear, skull, shading, nose, marks and the lines of age. In head space."""

import random

from .. import svg
from ..colour import INK, mix
from ..curves import Curve, outline, points


def face_outline(features):
    return outline([*points(features.skull.jaw), *points("-78,-30 -60,-84 0,-104 54,-86")])


def ear(features):
    skin = features.skin
    return (
        svg.edged("-64,4 -73,-6 -83,-2 -84,15 -78,31 -70,40 -61,34", mix(skin.base, skin.shade, 0.45), skin.line, 1)
        + svg.ellipse(-73, 17, 6, 10, svg.glow(skin.line), 0.6)
        + svg.slivers("-70,7 -75,0 -80,6 -77,22|-70,12 -74,19 -69,28", skin.line, 2.2, 0.8)
    )


def face(features, cast_shadows=""):
    """The bare face, with the shadows that hair and hat cast on it."""
    skin = features.skin
    inside = _modelling(features) + cast_shadows + _nose(features) + _marks(features) + _lines_of_age(features)
    return svg.solid(face_outline(features), skin.base, inside) + svg.slivers(
        [points(features.skull.jaw)], skin.line, 2, 0.8
    )


def _modelling(features):
    """Soft shadows and lights that give the skull its planes. The cheek grows leaner with the years."""
    skin, jaw = features.skin, points(features.skull.jaw)
    chin = jaw[6]
    hollow = 8 + 12 * features.years
    turning_away = [
        (-42, -110),
        (-54, -50),
        (-55, -8),
        (-56, 20),
        (-50 + hollow, 48),
        jaw[8].moved(17, -4),
        jaw[7].moved(8, -7),
        chin.moved(2, -4),
        jaw[5].moved(10, 4),
        (30, 140),
        (-110, 120),
        (-110, -100),
    ]
    sockets = "8,-18 12,-4 13,14 10,32 17,28 19,6 16,-12"
    shadows = (
        svg.fill(turning_away, skin.shade, 0.8)
        + svg.fill(sockets, skin.shade, 0.65)
        + svg.ellipse(-15, -9, 25, 10, skin.shade, 0.6)
        + svg.ellipse(48, -9, 20, 10, skin.shade, 0.55)
        + svg.slivers([[jaw[2].moved(2, 10), jaw[3], jaw[4], jaw[5]]], skin.shade, 9, 0.4)
    )
    return (
        svg.blurred(shadows, 3.6)
        + svg.ellipse(-26, 33, 36, 23, svg.glow(skin.blush), 0.36, turn=18)
        + svg.ellipse(63, 33, 18, 19, svg.glow(skin.blush), 0.4)
        + svg.ellipse(28, -50, 40, 26, svg.glow(skin.lit), 0.65)
        + svg.ellipse(-17, 21, 22, 9, svg.glow(skin.lit), 0.65, turn=10)
        + svg.ellipse(58, 19, 15, 8, svg.glow(skin.lit), 0.7)
        + svg.ellipse(chin.x + 6, chin.y - 13, 14, 8, svg.glow(skin.lit), 0.75)
    )


def _nose(features):
    skin = features.skin
    ridge_text, wing, base = features.skull.nose
    ridge = points(ridge_text)
    tip = ridge[3]
    underside = [
        (wing + 1, base - 5, 0, True),
        (wing + 9, base - 5),
        (tip.x - 9, base - 4),
        tip.sharp(),
        (tip.x - 5, base + 1),
        (tip.x - 14, base + 4),
        (wing + 5, base + 1),
    ]
    nostril = [(wing + 5, base - 1.5), (wing + 10, base - 3), (wing + 16, base)]
    return (
        svg.ellipse(tip.x - 9, tip.y - 1, 15, 11, svg.glow(skin.blush), 0.3)
        + svg.fill(underside, skin.shade, 0.9)
        + svg.slivers([ridge[:4]], skin.shade, 3, 0.8)
        + svg.slivers([Curve(ridge).spread(5, 0.48, 1) + [(tip.x - 11, base + 1)]], skin.line, 1.9, 0.85, skew=1.3)
        + svg.slivers([[(wing + 3.5, base - 13), (wing - 0.5, base - 6), (wing + 4, base)]], skin.line, 1.9, 0.85)
        + svg.slivers([nostril], mix(skin.line, INK, 0.45), 3)
        + svg.slivers([[point.moved(-5.5, 0) for point in ridge[:3]]], skin.lit, 3.6, 0.7)
        + svg.ellipse(tip.x - 7.5, tip.y - 3, 5.5, 4.2, svg.glow(mix(skin.lit, "#ffffff", 0.3)))
    )


def _marks(features):
    skin, drawn = features.skin, ""
    if "freckles" in features.marks:
        dice = random.Random(4)
        band = Curve("-44,27 -18,29 6,24 22,17 46,25 70,26")
        for point in band.spread(34):
            drawn += svg.circle(
                point.x + dice.uniform(-3, 3),
                point.y + dice.uniform(-7, 7),
                dice.uniform(0.7, 1.3),
                skin.line,
                dice.uniform(0.35, 0.7),
            )
    if "mole" in features.marks:
        drawn += svg.circle(-22, 48, 1.9, mix(skin.line, INK, 0.55))
    return drawn


def _lines_of_age(features):
    """Each kind of line sets in at its own age and deepens from there."""
    skin, mouth = features.skin, features.skull.mouth_y
    wing, base = features.skull.nose.wing, features.skull.nose.base
    kinds = (
        (
            0.12,
            [
                [(wing - 2, base - 7), (wing - 12, base + 4), (-11, mouth - 3)],
                [(45, base - 4), (51, base + 5), (55, mouth - 7)],
            ],
        ),
        (0.2, "-2,12 -12,18 -28,17|36,12 44,17 57,16"),
        (0.3, "-41,3 -47,3 -53,1|-41,7 -47,10 -51,14|67,6 70,8 73,11"),
        (0.6, "-22,-47 14,-53 54,-49|-12,-58 18,-63 48,-59|15,-31 16,-24 15,-17"),
        (
            0.6,
            [
                [(-9, mouth + 6), (-10, mouth + 16), (-6, mouth + 27)],
                [(52, mouth + 3), (52, mouth + 12), (48, mouth + 22)],
                "-40,36 -34,52 -32,68",
                "-8,20 -20,24 -34,21",
            ],
        ),
    )
    drawn = ""
    for onset, lines in kinds:
        depth = min((features.years - onset) * 1.7, 1)
        if depth > 0:
            drawn += svg.slivers(lines, skin.shade, 4.5, 0.45 * depth) + svg.slivers(
                lines, skin.line, 1.1, 0.45 * depth
            )
    return drawn

"""Hands. Each is drawn with its wrist at the origin; all but the last two point up and have the thumb on the left."""

from typing import NamedTuple

from .. import svg
from ..colour import mix
from ..curves import Curve, between, edges, line, points, ribbon


class Hand(NamedTuple):
    palm: str  # From one side of the wrist round to the other.
    fingers: str  # Lines with widths, "|" between them, the hindmost first. They grow out of the palm.
    folded: str = ""  # Fingers that lie on the palm.
    creases: str = ""
    nails: bool = False


_BACK = "-13,4 -14,-10 -20,-34 -20,-58 -2,-64 20,-52 20,-30 14,-10 13,4"
_PALM = "-13,4 -15,-10 -23,-30 -22,-58 -2,-65 21,-54 23,-30 15,-8 13,4"
_FOLDED_THUMB = "-15,-20,19 -19,-38,15 -7,-47,12.5 5,-47,10.5"

HANDS = {
    "open": Hand(
        _PALM,
        "-9,-14,21 -26,-34,16 -36,-52,12.5 -46,-63,10|16,-44,12 24,-72,10.5 31,-92,8.5|"
        "8,-52,13 12,-86,11.5 14,-111,9|-3,-54,13.5 -3,-92,12 -4,-119,9.5|-14,-52,13.5 -18,-86,12 -22,-109,9.5",
        creases="-19,-44 -8,-32 -4,-12|-12,-52 4,-45 18,-44",
    ),
    "relaxed": Hand(
        _BACK,
        "-6,-12,18 -22,-34,14.5 -29,-54,11.5 -36,-67,9.5|15,-46,11 21,-72,10 23,-88,8.6 23,-97,7.6|"
        "7,-52,12 8,-84,11.2 6,-103,9.6 3,-114,8.2|-2,-54,13 -2,-88,11.8 -5,-108,10 -8,-119,8.6|"
        "-13,-52,13 -16,-82,11.5 -20,-100,10 -25,-110,8.6",
        creases="-9,-56 -9,-48 -7,-40|3,-57 3,-49 3,-42",
        nails=True,
    ),
    "curved": Hand(
        "-13,4 -15,-10 -21,-32 -19,-54 0,-60 22,-46 20,-26 14,-8 13,4",
        "-7,-14,18 -22,-38,14.5 -27,-58,12 -25,-74,10|16,-40,11 26,-62,10.4 34,-74,9 41,-80,7.8|"
        "7,-48,12 16,-75,11.4 26,-91,10 34,-98,8.4|-3,-50,13 4,-81,12 14,-99,10.4 23,-107,8.8|"
        "-13,-48,13 -10,-80,11.8 -3,-99,10.2 5,-108,8.8",
        creases="-8,-52 -8,-44 -8,-37|3,-50 2,-43 1,-36",
        nails=True,
    ),
    "on-hip": Hand(  # The thumb is behind her.
        "-13,4 -14,-10 -19,-28 -19,-46 -3,-56 17,-47 19,-28 14,-10 13,4",
        "14,-38,11 21,-56,10.2 29,-66,8.8 37,-70,7.6|7,-42,12 14,-66,11.2 24,-79,9.8 34,-84,8.4|"
        "-1,-44,13 5,-72,11.8 16,-86,10.4 27,-91,8.8|-11,-42,13 -7,-70,11.8 3,-84,10.4 14,-90,8.8",
        creases="-10,-48 -8,-41 -6,-35|1,-49 2,-42 3,-36",
        nails=True,
    ),
    "tucking": Hand(  # The fingertips bend towards the head.
        "-13,4 -15,-10 -21,-32 -19,-54 0,-60 22,-46 20,-26 14,-8 13,4",
        "-7,-14,18 -21,-36,14.5 -22,-56,12 -15,-72,10|16,-40,11 30,-57,10.4 42,-62,9 50,-62,7.8|"
        "7,-48,12 19,-72,11.4 34,-82,10 46,-82,8.4|-3,-50,13 6,-79,12 21,-93,10.4 36,-95,8.8|"
        "-13,-48,13 -9,-79,11.8 3,-96,10.2 18,-101,8.8",
        creases="-8,-52 -8,-44 -8,-37|3,-50 2,-43 1,-36",
        nails=True,
    ),
    "hanging": Hand(
        "-13,4 -15,-10 -19,-32 -14,-56 4,-62 17,-52 17,-28 13,-10 13,4",
        "-8,-14,17 -19,-36,14 -22,-56,11.5 -23,-71,9.5|10,-48,12 13,-78,11 7,-98,9.4 -1,-108,8|"
        "4,-52,13 6,-84,11.8 -1,-104,10 -10,-114,8.6|-5,-50,13 -4,-80,11.8 -10,-98,10 -19,-107,8.6",
    ),
    "chin": Hand(
        "-13,4 -18,-8 -36,-18 -46,-38 -36,-54 -16,-48 4,-28 13,-8 13,4",
        "-30,-46,13 -58,-52,12 -77,-45,10.4 -89,-37,8.6|-32,-37,13 -62,-39,12 -78,-27,10.4 -84,-16,8.8|"
        "-32,-28,12.5 -58,-26,11.5 -69,-14,10 -71,-4,8.4|-26,-18,11 -47,-15,10.2 -55,-6,9 -55,2,7.6",
        creases="-3,-10 -8,-5 -11,1",
        nails=True,
    ),
    "peace": Hand(
        _PALM,
        "-2,-54,14 3,-90,12.5 8,-117,10|-14,-50,14 -21,-84,12.5 -28,-108,10",
        "20,-55,11.5 17,-44,11 14,-35,9.5|10,-64,13 7,-50,12.5 4,-38,10.5|" + _FOLDED_THUMB,
    ),
    "pointing": Hand(
        _PALM,
        "-14,-50,14 -15,-86,12 -15,-114,9.5",
        "20,-55,11.5 17,-44,11 14,-35,9.5|10,-63,13 8,-50,12.5 5,-37,10.5|"
        "-2,-67,13.5 -3,-54,13 -4,-42,11|" + _FOLDED_THUMB,
    ),
    "fist": Hand(
        _PALM,
        "",
        "19,-57,12 17,-46,11.5 15,-37,10|8,-63,13 7,-50,12.5 6,-37,11|-4,-66,13.5 -4,-52,13 -4,-40,11|"
        "-16,-63,13.5 -16,-52,13 -15,-44,11|" + _FOLDED_THUMB,
    ),
    # These two reach to the right from a forearm that comes from the lower left.
    "gripping": Hand(
        "-11,-7 -3,-22 10,-42 28,-52 40,-40 38,0 22,8 8,10",
        "6,-26,18 20,-50,15 34,-61,12.5 47,-63,10.5|24,-3,12 44,-2,12 56,0,10|24,-14,13.5 47,-15,13.5 61,-12,11|"
        "24,-26,14 48,-29,14 63,-25,11.5|22,-38,14 46,-43,14 61,-39,11.5",
    ),
    "tray": Hand(
        "-12,-4 -6,-18 10,-31 34,-33 56,-30 56,-13 32,-4 11,7",
        "40,-28,12 68,-35,10.5 88,-45,8.6|42,-24,12.5 74,-28,11 98,-37,8.8|42,-20,12 72,-20,11 96,-27,8.6|"
        "40,-14,11 64,-12,10 84,-16,8|2,-18,18 14,-36,14.5 28,-47,11.5 41,-51,9.5",
        creases="18,-22 32,-24 46,-21",
    ),
}

HAND_SCALE = 0.91
GRIP = (42, -22)  # Where a handle passes through the gripping hand.
TRAY = (48, -31)  # Where a thing stands on the flat hand.


def hand(name, skin):
    shape = HANDS[name]
    fingers = [points(finger) for finger in shape.fingers.split("|") if finger]
    folded = [points(finger) for finger in shape.folded.split("|") if finger]
    palm = line(shape.palm)
    # The edge is painted first and the skin over it, so that only the outside of the whole hand keeps a line.
    drawn = svg.stroke(palm + "".join(ribbon(finger) for finger in fingers), skin.line, 2)
    drawn += svg.circle(0, 0, 13.4, skin.base)
    drawn += svg.solid(
        palm + "Z",
        skin.base,
        svg.ellipse(22, -30, 16, 34, svg.glow(skin.shade), 0.9) + svg.ellipse(-4, -34, 14, 18, svg.glow(skin.lit), 0.4),
    )
    for finger in fingers:
        drawn += _finger(finger, skin, shape.nails)
    if shape.creases:
        drawn += svg.slivers(shape.creases, skin.line, 1.2, 0.5)
    if folded:
        drawn += svg.ellipse(6, -34, 22, 14, svg.glow(skin.line), 0.5)
    for finger in folded[:-1]:
        drawn += svg.edged(ribbon(finger), skin.base, skin.line, 1)
    return drawn + (_finger(folded[-1], skin, nail=True) if folded else "")


def _finger(spine, skin, nail):
    free = Curve(spine).spread(5, 0.14, 1)
    one, other = edges(free)
    drawn = svg.fill(ribbon(spine), skin.base) + svg.slivers([other], skin.shade, 3, 0.6)
    tip = spine[-1].width / 2
    drawn += svg.stroke(f"{line(one)}A{tip} {tip} 0 0 1 {line(other[::-1])[1:]}", skin.line, 0.9, 0.85)
    if nail:
        drawn += svg.stroke(
            [between(spine[-1], spine[-2], 0.25), between(spine[-1], spine[-2], -0.08)],
            mix(skin.lit, "#ff8fa0", 0.45),
            tip * 1.15,
            0.9,
        )
    return drawn

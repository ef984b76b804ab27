"""Curls, coils, braids and locs."""

from ... import svg
from ...curves import Curve, Point, between
from . import crowns


def _ringlets(hair, inner, outer, count, width, depths):
    """Ringlets side by side between two lines, shuffled so that they overlap as they happen to."""
    inner, outer, dice = Curve(inner), Curve(outer), hair.dice
    drawn = ""
    for i in dice.sample(range(count), count):
        share, start, end = i / (count - 1), dice.uniform(0, 0.03), dice.uniform(0.8, 1)
        spine = [between(a, b, share) for a, b in zip(inner.spread(6, start, end), outer.spread(6, start, end))]
        drawn += hair.ringlet(spine, width * dice.uniform(0.85, 1.15), dice.uniform(*depths))
    return drawn


def _curly_crown(hair, near_end, far_end):
    hair.covers_ear = True
    cap = crowns.HAIRLINE + " -96,0 -94,-70 -46,-120 24,-126 76,-96 92,-30"
    hair.front += hair.mass(cap, 0.55)
    hair.shadows.append(cap)
    hair.front += _ringlets(
        hair, "30,-84 62,-62 82,-12 " + far_end[0], "26,-122 78,-104 106,-30 " + far_end[1], 5, 25, (0, 0.25)
    ) + _ringlets(
        hair, "34,-84 -22,-66 -66,-14 " + near_end[0], "32,-122 -54,-120 -114,-30 " + near_end[1], 9, 26, (0, 0.25)
    )


def long_curls(hair):
    hair.back += (
        hair.mass("20,-124 -60,-112 -110,-40 -128,70 -130,160 -90,200 80,200 116,150 114,60 96,-50")
        + _ringlets(hair, "-70,-40 -70,90 -80,250", "-96,-70 -142,70 -154,230", 5, 30, (0.25, 0.55))
        + _ringlets(hair, "60,-20 56,100 70,240", "90,-60 128,70 138,220", 5, 30, (0.25, 0.55))
    )
    _curly_crown(hair, ("-74,110 -66,280", "-128,100 -122,250"), ("86,100 82,240", "118,90 116,210"))


def curls(hair):
    hair.back += (
        hair.mass("20,-120 -56,-110 -104,-40 -114,36 -80,84 0,84 76,80 104,30 94,-50")
        + _ringlets(hair, "-70,-40 -64,40 -56,124", "-96,-80 -132,0 -134,90", 5, 28, (0.25, 0.55))
        + _ringlets(hair, "60,-20 60,50 54,120", "90,-70 122,0 122,86", 4, 28, (0.25, 0.55))
    )
    _curly_crown(hair, ("-76,84", "-124,64"), ("86,70", "114,54"))


def afro(hair):
    hair.back += hair.cloud("-6,-174 74,-152 124,-84 130,0 100,64 30,80 -60,86 -122,56 -148,-20 -134,-102 -80,-156")
    hair.front += hair.cloud(
        "80,-22 72,-54 54,-78 24,-86 -14,-80 -44,-60 -60,-28 -70,-8 -88,-22 -86,-76 -40,-118 24,-122 76,-90",
        size=9,
        on_face=True,
    )


def puff(hair):
    hair.back += hair.cloud("-24,-222 36,-204 62,-156 40,-108 -30,-90 -88,-98 -108,-150 -80,-204", size=13)
    crowns.skull_cap(hair)
    crowns.close_cap(hair)
    hair.front += svg.slivers("-68,-94 -22,-114 30,-112", hair.accent, 13)


def buzz(hair):
    crowns.close_cap(hair, opacity=0.9)


def _ropes(hair, inner, outer, count, width, depth):
    """Ropes side by side between two lines; their ends are uneven."""
    drawn = ""
    for i in reversed(range(count)):
        spine = [between(a, b, i / (count - 1)) for a, b in zip(Curve(inner).points, Curve(outer).points)]
        spine[-1] = Point(spine[-1].x + hair.dice.uniform(-7, 7), spine[-1].y + hair.dice.uniform(-18, 14))
        drawn += hair.rope(spine, width, depth + hair.dice.uniform(0, 0.25))
        if depth == 0 and i % 3 == 1:
            drawn += hair.tie(*Curve(spine).at(0.86)[:2], width + 3)
    return drawn


def _roped_crown(hair, length, width):
    hair.covers_ear = True
    hair.back += (
        hair.mass(f"16,-118 -56,-106 -98,-40 -108,60 -104,{length - 40} 90,{length - 40} 98,50 86,-60")
        + _ropes(hair, f"-50,0 -50,80 -54,{length - 20}", f"-96,-30 -116,70 -128,{length - 30}", 7, width, 0.4)
        + _ropes(hair, f"40,0 40,80 44,{length - 20}", f"88,-30 106,70 114,{length - 30}", 7, width, 0.4)
    )
    cap = crowns.HAIRLINE + " -92,0 -86,-66 -40,-112 24,-118 70,-94 86,-30"
    hair.front += hair.mass(cap, 0.9)
    hair.shadows.append(cap)
    hair.front += _ropes(
        hair,
        f"28,-82 56,-68 77,-22 82,60 74,{length - 20}",
        f"22,-120 68,-104 94,-36 102,60 102,{length - 30}",
        round(36 / width),
        width,
        0,
    ) + _ropes(
        hair,
        f"26,-82 -22,-68 -60,-16 -66,70 -58,{length}",
        f"20,-122 -56,-112 -102,-34 -112,70 -112,{length}",
        round(62 / width),
        width,
        0,
    )


def box_braids(hair):
    _roped_crown(hair, length=310, width=8)


def locs(hair):
    _roped_crown(hair, length=160, width=13)

"""Styles that are tied, plaited or pinned up."""

from . import crowns


def ponytail(hair):
    hair.back += hair.mass("-40,-112 -80,-130 -110,-80 -100,-10 -60,-20", 0.6)
    hair.back += hair.lock(
        "-52,-116 -96,-136 -134,-100 -138,-30 -124,40 -132,104 -112,160",
        "-50,-100 -78,-100 -90,-70 -86,-20 -82,40 -96,104 -112,160",
        depth=0.45,
        sheen=(),
    ) + hair.lock(
        "-46,-116 -82,-152 -132,-136 -154,-68 -142,10 -146,74 -166,122",
        "-54,-102 -82,-118 -104,-102 -112,-55 -104,10 -120,80 -166,122",
        sheen=(0.28, 0.62),
    )
    crowns.skull_cap(hair)
    hair.back += hair.tie(-60, -108, 42, turn=-42)
    crowns.combed_back(hair)
    hair.front += hair.lock(
        "40,-104 4,-104 -38,-84 -62,-44 -64,4 -57,48", "34,-78 14,-66 -20,-54 -48,-30 -59,6 -57,48", on_face=True
    ) + hair.tress("36,-94,6 66,-62,20 80,-12,11 80,34,6 86,62,0", on_face=True)


def low_ponytail(hair):
    hair.back += hair.mass("-84,10 -84,70 -66,106 -30,90 -20,20", 0.7)
    crowns.skull_cap(hair)
    hair.front += (
        hair.lock("-76,-50 -101,0 -98,56 -80,104", "-64,-36 -80,0 -74,48 -58,98", depth=0.2, sheen=())
        + hair.tress("-68,100,22 -78,150,52 -72,210,50 -78,258,30 -58,304,0", sheen=(0.3,))
        + hair.tress("-66,100,10 -58,150,24 -50,204,22 -40,256,0", sheen=(0.4,))
        + hair.tie(-68, 102, 32, -8)
    )
    crowns.side_parting(hair)


def _plait_with_tuft(hair, spine, x, y):
    return (
        hair.tress([(x, y, 14), (x + 1, y + 28, 28), (x + 8, y + 62, 0)], sheen=(0.45,))
        + hair.plait(spine, 9)
        + hair.tie(x, y + 4, 24)
    )


def braid(hair):
    crowns.skull_cap(hair)
    hair.front += hair.lock(
        "-72,-56 -101,-8 -100,48 -84,96", "-60,-40 -82,0 -76,46 -56,88", depth=0.2, sheen=()
    ) + _plait_with_tuft(hair, "-74,82,50 -72,160,46 -60,240,36 -58,284,28", -58, 282)
    crowns.middle_parting(hair)
    hair.front += hair.strays("60,-56 83,-6 83,40 90,76|-30,-56 -56,-18 -59,24 -52,58", 4)


def twin_braids(hair):
    crowns.skull_cap(hair)
    hair.back += hair.lock("74,-50 93,0 96,56 94,116", "50,-30 56,10 56,60 68,116", depth=0.3, sheen=())
    hair.front += (
        hair.lock("-72,-56 -99,-8 -96,44 -84,84", "-60,-40 -82,0 -78,42 -62,78", depth=0.2, sheen=())
        + _plait_with_tuft(hair, "-76,72,38 -78,150,36 -74,220,30 -72,270,24", -72, 268)
        + _plait_with_tuft(hair, "82,108,30 80,166,33 80,222,28 82,266,23", 82, 264)
    )
    crowns.middle_parting(hair)


def crown_braid(hair):
    crowns.skull_cap(hair)
    crowns.middle_parting(hair)
    hair.front += hair.plait("-88,-14,30 -76,-72,38 -30,-112,40 30,-116,38 72,-86,32 88,-40,22", 13)
    crowns.loose_wisps(hair)


def _knot(hair, x, y, size):
    """A round knot of hair, wound from three locks."""

    def around(text):
        return [(x + float(dx) * size, y + float(dy) * size) for dx, dy in (word.split(",") for word in text.split())]

    return (
        hair.mass(around("-1,0 -0.7,-0.7 0,-0.92 0.7,-0.7 1,0 0.7,0.7 0,0.9 -0.7,0.7"), 0.6)
        + hair.lock(
            around("-0.7,0.7 -1.05,0 -0.65,-0.75 0.3,-0.9"),
            around("-0.3,0.8 -0.5,0.1 -0.25,-0.5 0.3,-0.9"),
            depth=0.2,
            sheen=(0.6,),
        )
        + hair.lock(
            around("-0.4,0.8 -0.5,-0.1 0.1,-0.92 0.85,-0.5"), around("0.1,0.8 0,0.1 0.3,-0.4 0.85,-0.5"), sheen=(0.55,)
        )
        + hair.lock(
            around("0,0.8 0.1,0 0.65,-0.6 1.02,0.1"), around("0.5,0.8 0.55,0.4 0.75,0.2 1.02,0.1"), sheen=(0.5,)
        )
    )


def bun(hair):
    hair.back += _knot(hair, -28, -138, 43) + hair.tie(-24, -113, 62, -14)
    crowns.skull_cap(hair)
    crowns.combed_back(hair)


def messy_bun(hair):
    hair.back += (
        _knot(hair, -74, -116, 30)
        + _knot(hair, -40, -134, 46)
        + hair.strays("-84,-146 -68,-180 -26,-182 4,-150|-90,-130 -114,-112 -112,-78|-70,40 -72,76 -84,104", 3)
    )
    crowns.skull_cap(hair)
    crowns.combed_back(hair)
    hair.front += hair.tress("34,-100,6 6,-80,28 -30,-56,22 -56,-14,0", on_face=True) + hair.tress(
        "34,-100,6 56,-76,22 72,-44,14 78,-8,0", on_face=True
    )
    crowns.loose_wisps(hair)


def chignon(hair):
    hair.back += _knot(hair, -84, 52, 40)
    crowns.skull_cap(hair)
    crowns.side_parting(hair)

"""The ways in which hair lies on the skull. Styles share them and add their own lengths and knots."""

from ... import svg

HAIRLINE = "75,-14! 68,-46 52,-66 24,-74 -10,-69 -40,-51 -55,-22 -62,10!"


def skull_cap(hair):
    """The dark hair behind the head, which shows through every gap between locks."""
    hair.back += hair.mass("10,-116 -50,-106 -88,-58 -92,0 -74,48 -44,70 20,50 72,0 80,-56 56,-100", 0.8)


def side_parting(hair):
    """Swept from a parting on the far side across the brow and behind the near ear."""
    hair.front += (
        hair.lock("34,-120 66,-110 87,-74 92,-26 88,14 76,44", "34,-88 50,-76 64,-52 72,-20 76,12 76,44", on_face=True)
        + hair.lock(
            "38,-119 -8,-128 -62,-110 -93,-62 -101,-12 -96,34",
            "36,-100 0,-100 -40,-80 -66,-44 -84,-10 -96,34",
            depth=0.15,
            sheen=(0.34,),
        )
        + hair.lock(
            "38,-113 4,-116 -42,-96 -72,-58 -85,-22 -88,4",
            "36,-87 18,-71 -12,-55 -44,-39 -68,-16 -88,4",
            sheen=(0.36,),
            on_face=True,
        )
        + hair.parting("37,-120 38,-104 35,-87")
    )


def middle_parting(hair):
    """Drawn from the middle to both sides and behind the near ear."""
    hair.front += (
        hair.lock(
            "16,-120 56,-109 83,-70 90,-22 78,20", "21,-84 44,-72 62,-48 72,-16 78,20", sheen=(0.36,), on_face=True
        )
        + hair.lock(
            "20,-120 -30,-118 -76,-84 -97,-30 -94,26",
            "21,-100 -14,-98 -54,-66 -80,-26 -94,26",
            depth=0.15,
            sheen=(0.4,),
        )
        + hair.lock(
            "20,-112 -16,-110 -58,-78 -80,-36 -87,4", "22,-84 -6,-72 -38,-48 -62,-18 -87,4", sheen=(0.4,), on_face=True
        )
        + hair.parting("17,-120 21,-102 22,-83")
    )


def blunt_fringe(hair):
    hair.front += (
        hair.lock("12,-120 50,-106 73,-72 78,-30", "8,-118 24,-98 38,-68 42,-35", sheen=(0.5,), on_face=True)
        + hair.lock("12,-121 -32,-110 -60,-72 -64,-25", "12,-118 -8,-96 -18,-66 -19,-33", sheen=(0.5,), on_face=True)
        + hair.lock("13,-120 32,-100 42,-68 39,-34", "9,-120 -12,-100 -23,-66 -16,-33", sheen=(0.5,), on_face=True)
    )


def wispy_fringe(hair):
    for spine in (
        "14,-118,8 52,-96,34 72,-58,26 80,-14,0",
        "10,-118,8 -34,-98,40 -60,-56,28 -68,-4,0",
        "14,-118,6 38,-92,28 50,-60,22 58,-28,0",
        "12,-118,6 -12,-92,34 -26,-60,26 -40,-26,0",
        "13,-118,6 14,-90,28 8,-58,20 -4,-28,0",
        "14,-116,4 26,-88,14 30,-58,11 26,-32,0",
    ):
        hair.front += hair.tress(spine, sheen=(0.42,), on_face=True)


def combed_back(hair):
    """Drawn from the hairline towards the back of the crown."""
    hairline = HAIRLINE + " -72,-10 -84,-40 -60,-96 10,-112 62,-92"
    hair.shadows.append(hairline)
    hair.front += (
        hair.mass(hairline, 0.2)
        + hair.lock("-62,12 -72,-8 -86,-14 -94,-26", "-54,-30 -66,-50 -80,-62 -86,-66", depth=0.3, sheen=())
        + hair.lock("75,-16 83,-52 68,-96 20,-118", "50,-68 50,-88 36,-104 6,-116", depth=0.1, sheen=(0.45,))
        + hair.lock(
            "-58,-16 -72,-38 -86,-52 -90,-56", "-30,-59 -44,-84 -58,-96 -66,-98", depth=0.15, sheen=(0.4,), on_face=True
        )
        + hair.lock("-36,-55 -52,-78 -66,-90 -74,-88", "14,-74 2,-100 -20,-114 -40,-114", sheen=(0.4,), on_face=True)
        + hair.lock("8,-73 -4,-98 -24,-110 -44,-111", "55,-64 50,-98 20,-119 -24,-120", sheen=(0.36,), on_face=True)
    )


def close_cap(hair, opacity=1):
    """Hair that lies tight on the skull."""
    shape = HAIRLINE + " -70,-6 -84,-6! -88,-44 -64,-94 -4,-114 52,-98 78,-58"
    hair.front += svg.faded(hair.cloud(shape, size=5), opacity)


def loose_wisps(hair):
    """Two strands that have slipped out and frame the face."""
    hair.front += hair.tress("-30,-62,0 -54,-30,8 -60,14,7 -54,46,5 -60,72,0", sheen=()) + hair.tress(
        "60,-64,0 78,-26,7 82,16,6 78,46,5 84,70,0", sheen=()
    )

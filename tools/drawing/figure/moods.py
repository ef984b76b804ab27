"""What eyes, brows and mouth do in each mood."""

from typing import NamedTuple


class Lids(NamedTuple):
    droop: float = 0  # How far the upper lid sinks; below 0 it opens wide.
    lift: float = 0  # How far a smile raises the lower lid.
    slant: float = 0  # How far sorrow raises the lid's inner end and lowers its outer end.
    shut: str = ""  # "laughing" or "resting"


class Brow(NamedTuple):
    inner: float = 0  # How far each end is raised.
    outer: float = 0


class Lips(NamedTuple):
    width: float = 1
    near_corner: float = 0  # How far each corner is raised.
    far_corner: float = 0
    gap: float = 0


class Mood(NamedTuple):
    near_lids: Lids
    far_lids: Lids
    near_brow: Brow
    far_brow: Brow
    lips: Lips
    gaze: tuple = (-2.6, 0)  # Where the irises are; this is at us.
    blush: float = 0
    tilt: float = 0  # Added to the pose's tilt of the head.


def _even(lids, brow, lips, **more):
    return Mood(lids, lids, brow, brow, lips, **more)


LAUGHING_LIDS = Lids(shut="laughing")
BLINKING_LIDS = Lids(shut="resting")

MOODS = {
    "smiling": _even(Lids(0.7, 1.7), Brow(1, 0), Lips(1.08, 6.5, 7, 7.5)),
    "laughing": _even(LAUGHING_LIDS, Brow(3, 3), Lips(1.14, 7.5, 8, 16.5), blush=0.15, tilt=-4),
    "shy": _even(Lids(2.4, 1.2, 0.8), Brow(4, 0), Lips(0.98, 6, 5.5), gaze=(3, 1.6), blush=0.55, tilt=5),
    "surprised": _even(Lids(-0.4, 0.4), Brow(9, 6), Lips(0.7, -3, -3, 11), tilt=-2),
    "worried": _even(Lids(-0.8, 0.2, 0.8), Brow(11, 0), Lips(0.9, -8.5, -7.5, 4), gaze=(2.6, -0.6), tilt=-2),
    "sad": _even(Lids(5.4, 0.4, 2.2), Brow(6, -7), Lips(0.8, -6.5, -6.5), gaze=(0.5, 4), tilt=7),
    "winking": Mood(LAUGHING_LIDS, Lids(0.3, 1.4), Brow(-2, -2), Brow(3, 5), Lips(1.06, 8.5, 5, 7), blush=0.1),
    "proud": _even(Lids(1.6, 1.8), Brow(2.5, 1.5), Lips(1.08, 8, 7), gaze=(-2.8, 0.5), tilt=-3),
    "thoughtful": Mood(Lids(0.6, 0.9), Lids(0.3, 0.8), Brow(2, -1), Brow(5, 4), Lips(0.92, 2.5, 5), gaze=(2.6, -1.4)),
}

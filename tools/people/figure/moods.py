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
    "smiling": _even(Lids(0.3, 1.6), Brow(1, 1), Lips(1.1, 6.5, 7, 9.5)),
    "laughing": _even(LAUGHING_LIDS, Brow(5, 2), Lips(1.17, 8, 8.5, 19), blush=0.15, tilt=-4),
    "shy": _even(Lids(2.4, 1.2, 0.8), Brow(5, -1), Lips(0.92, 4.5, 4), gaze=(4, 1.8), blush=0.55, tilt=5),
    "surprised": _even(Lids(-1.8, -0.3), Brow(9, 6), Lips(0.62, -4, -4, 12), tilt=-2),
    "worried": _even(Lids(0, 0.3, 1.6), Brow(7, -2), Lips(0.8, -3, -2, 2.5), gaze=(3, 0)),
    "sad": _even(Lids(3, 0.4, 1.8), Brow(6, -4), Lips(0.84, -3.5, -3.5), gaze=(0.5, 2.8), tilt=6),
    "winking": Mood(LAUGHING_LIDS, Lids(0.3, 1.4), Brow(-2, -2), Brow(3, 5), Lips(1.08, 9, 5, 8.5), blush=0.1),
    "proud": _even(Lids(1.7, 1.5), Brow(1, 3), Lips(1.05, 7, 6), gaze=(-2.8, 0.5), tilt=-3),
    "thoughtful": Mood(Lids(-0.2, 0.4), Lids(-0.4, 0.2), Brow(0, -1), Brow(5, 7), Lips(0.86, 0.5, 3.5), gaze=(4, -2.4)),
}

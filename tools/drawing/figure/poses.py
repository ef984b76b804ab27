"""Poses: where elbows and wrists are, what the hands do, and how head and body lean. In body space."""

import random
from typing import NamedTuple

from .body import ANKLES_CROSSED, AT_EASE, PLANTED, SEATED, Stance

NEAR_SHOULDER = (-89, 41)
FAR_SHOULDER = (70, 41)


class Arm(NamedTuple):
    elbow: tuple
    wrist: tuple
    hand: str = ""  # One of HANDS; none where the hand is hidden.
    turn: float = 0  # Of the hand, clockwise from pointing up.
    mirror: bool = False
    behind: bool = False  # The forearm stays behind the body.
    nearing: float = 1  # Above 1 the arm grows because it reaches towards us.


class Pose(NamedTuple):
    near: Arm
    far: Arm
    tilt: float  # Of the head, clockwise.
    lean: float = 0  # Of the whole figure, about the hips.
    stance: Stance = AT_EASE
    holder: str = ""  # The hand that has the prop: near, far or both.
    looks_back: bool = False  # The head is turned against the body.
    faces_us: bool = False  # The head is turned nearly to the front.


_NEAR_HANGING = Arm((-124, 226), (-128, 384), "hanging", 178)
_FAR_HANGING = Arm((104, 222), (126, 376), "hanging", 166, mirror=True, behind=True)
_FAR_BEHIND_BACK = Arm((122, 206), (40, 316), behind=True)
_NEAR_ON_HIP = Arm((-194, 174), (-128, 262), "on-hip", 98)
_FAR_ON_HIP = Arm((178, 176), (126, 262), "on-hip", -106, mirror=True)
_FAR_AT_CHIN = Arm((96, 198), (62, 16), "chin", 4)

# An arm that holds a prop gets its hand from the prop's grip.
POSES = {
    "wave": Pose(_NEAR_ON_HIP, Arm((136, 204), (172, 48), "open", 16), tilt=-7, lean=2),
    "hips": Pose(_NEAR_ON_HIP, _FAR_ON_HIP, tilt=5, lean=-2, stance=PLANTED),
    "crossed": Pose(Arm((-110, 222), (20, 196), "curved", 48), Arm((98, 216), (-96, 206)), tilt=-6, lean=-1.5),
    "chin": Pose(
        Arm((-116, 220), (22, 236), "curved", 66),
        _FAR_AT_CHIN._replace(elbow=(92, 196)),
        tilt=6,
        lean=1,
        stance=ANKLES_CROSSED,
    ),
    "hair": Pose(
        Arm((-190, 112), (-120, -38), "tucking", 14), _FAR_BEHIND_BACK, tilt=-8, lean=2.5, stance=ANKLES_CROSSED
    ),
    "heart": Pose(Arm((-122, 218), (-36, 138), "relaxed", 50), _FAR_HANGING, tilt=7, lean=-2),
    "point": Pose(_NEAR_ON_HIP, Arm((142, 196), (186, 46), "pointing", 28), tilt=-5, lean=2),
    "shrug": Pose(
        Arm((-122, 214), (-168, 116), "tray", 16, mirror=True),
        Arm((106, 214), (152, 112), "tray", -16),
        tilt=9,
        lean=-2,
        stance=PLANTED,
    ),
    "cheer": Pose(_NEAR_ON_HIP, Arm((190, 118), (172, -46), "fist", -8), tilt=-6, lean=-3, stance=PLANTED),
    "selfie": Pose(
        Arm((-226, 168), (-470, 400), nearing=1.4), Arm((134, 212), (140, 52), "peace", 10), tilt=-3, lean=-5
    ),
    "hold": Pose(Arm((-126, 222), (-34, 186)), _FAR_BEHIND_BACK, tilt=-6, lean=2, stance=ANKLES_CROSSED, holder="near"),
    "show": Pose(_NEAR_ON_HIP, Arm((118, 214), (160, 76)), tilt=6, lean=-2, holder="far"),
    "carry": Pose(Arm((-138, 236), (-60, 230)), Arm((130, 234), (90, 226)), tilt=-7, lean=1.5, holder="both"),
    "table": Pose(Arm((-136, 240), (-4, 268), "relaxed", 94), _FAR_AT_CHIN._replace(elbow=(104, 236)), tilt=7, lean=2),
}

TABLE_WITH_PROP = Pose(
    Arm((-132, 240), (-40, 176)),
    Arm((122, 240), (14, 274), "relaxed", -94, mirror=True),
    tilt=-6,
    lean=2,
    holder="near",
)
_AT_REST = Pose(_NEAR_HANGING, _FAR_HANGING, tilt=-4)

_TOUCH_THE_HEAD = ("chin", "hair", "table", "selfie")
_NEAR_ON_LAP = Arm((-122, 222), (-24, 330), "relaxed", 116)
_FAR_ON_SEAT = Arm((112, 220), (100, 350), behind=True)


def pose_for(picture, seed):
    """The pose of a picture line. Nobody strikes a pose twice alike: lean, stance and the idle arm vary with the seed."""
    pose = TABLE_WITH_PROP if picture.pose == "table" and picture.prop else POSES[picture.pose]
    dice = random.Random(seed)
    sign = 1 if picture.pose in _TOUCH_THE_HEAD else dice.choice((1, -1))
    pose = pose._replace(tilt=pose.tilt * sign * dice.uniform(0.8, 1.3), lean=pose.lean * sign * dice.uniform(1, 2))
    if pose.stance is not PLANTED and picture.pose != "table":
        pose = pose._replace(stance=AT_EASE if pose.lean > 0 else ANKLES_CROSSED)
    if pose.far.behind:
        pose = pose._replace(far=dice.choice((_FAR_HANGING, _FAR_BEHIND_BACK, _FAR_ON_HIP)))
    if pose.near is _NEAR_ON_HIP and picture.pose != "hips":
        pose = pose._replace(near=dice.choice((_NEAR_ON_HIP, _NEAR_HANGING)))
    if picture.framing == "seated":
        pose = _seated(pose)
    may_look_back = picture.pose not in (*_TOUCH_THE_HEAD, "point", "show") and picture.key != "portrait"
    return pose._replace(looks_back=may_look_back and dice.random() < 0.45, faces_us=_faces_us(seed))


def at_rest(seed):
    """The pose of a living portrait; its head is turned as in the portrait with the same seed."""
    return _AT_REST._replace(faces_us=_faces_us(seed))


# What a living portrait does with one arm now and then. Her upper arms stay as they are at rest.
GESTURES = {
    "wave": _AT_REST._replace(far=Arm(_FAR_HANGING.elbow, (116, 74), "open", 6)),
    "heart": _AT_REST._replace(near=Arm(_NEAR_HANGING.elbow, (-34, 134), "relaxed", 48)),
}


def _faces_us(seed):
    return random.Random(seed + " turn").random() < 0.45


def _seated(pose):
    near = _NEAR_ON_LAP if pose.near in (_NEAR_ON_HIP, _NEAR_HANGING) else pose.near
    far = _FAR_ON_SEAT if pose.far in (_FAR_ON_HIP, _FAR_HANGING) else pose.far
    return pose._replace(near=near, far=far, stance=SEATED)

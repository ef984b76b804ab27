"""How hands and a prop find each other: the pose says which hand holds, the prop says with what grip."""

from typing import NamedTuple

from .. import svg
from ..curves import Point
from .hands import GRIP, TRAY
from .poses import POSES, Arm
from .props import PROPS


class Held(NamedTuple):
    near: Arm  # Fitted to the body.
    far: Arm
    prop: str = ""  # Between forearms and hands.
    behind: str = ""  # Behind all of her: the canopy of an umbrella.


def holding(body, pose, prop_name):
    near, far = _fitted(body, pose.near), _fitted(body, pose.far)
    if not prop_name:
        return Held(near, far)
    prop = PROPS[prop_name]
    if prop.grip == "arm":
        return _cradled(body, prop)
    if prop.behind:
        near, far = (_fitted(body, arm) for arm in (POSES["show"].near, POSES["show"].far._replace(wrist=(140, 96))))
        far, middle = _shown(far, prop)
    elif pose.holder == "both" and prop.grip != "handle":
        near, far, middle = _in_both_hands(body, near, far, prop)
    elif pose.holder == "far":
        far, middle = _shown(far, prop)
    else:
        near, middle = _before_chest(near if pose.holder == "near" else near._replace(wrist=body.at(-36, 196)), prop)
        if pose.holder == "both":
            far = far._replace(wrist=near.wrist.moved(2 * GRIP[0], 48), hand="gripping", mirror=True)
    turn = prop.lean
    return Held(
        near,
        far,
        svg.placed(prop.draw(), *middle[:2], turn=turn),
        svg.placed(prop.behind(), *middle[:2], turn=turn) if prop.behind else "",
    )


def _fitted(body, arm):
    return arm._replace(elbow=body.at(*arm.elbow), wrist=body.at(*arm.wrist))


def _before_chest(arm, prop):
    wrist = arm.wrist
    if prop.grip == "handle":
        return arm._replace(hand="gripping"), wrist.moved(*GRIP)
    if prop.grip == "palm":
        wrist = wrist.moved(0, 28)
        return arm._replace(wrist=wrist, hand="tray", turn=6), wrist.moved(TRAY[0], TRAY[1] + 8 - prop.half_height)
    wrist = wrist.moved(-6, max(prop.half_height - 50, 0))
    return (
        arm._replace(wrist=wrist, hand="curved", turn=58),
        wrist.moved(48 + prop.half_width, -30 - max(prop.half_height - 50, 0) * 0.7),
    )


def _shown(arm, prop):
    wrist = arm.wrist
    if prop.grip == "handle":
        wrist = wrist.moved(-12, 0)
        return arm._replace(wrist=wrist, hand="gripping", turn=-10), wrist.moved(GRIP[0] - 5, GRIP[1] - 8)
    if prop.grip == "palm":
        wrist = wrist.moved(-22, 14)
        return arm._replace(wrist=wrist, hand="tray", turn=0), wrist.moved(TRAY[0], TRAY[1] + 4 - prop.half_height)
    wrist = wrist.moved(26, 0)
    return (
        arm._replace(wrist=wrist, hand="curved", turn=-6, mirror=True),
        wrist.moved(-24, -52 - prop.half_height * 0.8),
    )


def _in_both_hands(body, near, far, prop):
    x = body.at(2, 170).x
    if prop.grip == "palm" or prop.half_height < 45:  # Fingers from both sides would hide a small thing.
        reach = 74
        return (
            near._replace(wrist=Point(x - reach, 214), hand="tray", turn=12),
            far._replace(wrist=Point(x + reach, 210), hand="tray", turn=-12, mirror=True),
            Point(x, 196 - prop.half_height),
        )
    middle = Point(x, 152 - prop.half_height * 0.5)
    reach, level = prop.half_width * 0.7 + 58, middle.y + prop.half_height * 0.55 + 30
    return (
        near._replace(wrist=Point(x - reach, level), hand="curved", turn=42),
        far._replace(wrist=Point(x + reach - 4, level + 8), hand="curved", turn=-40, mirror=True),
        middle,
    )


def _cradled(body, prop):
    """An animal sits on the near forearm."""
    near = Arm(body.at(-124, 222), body.at(-14, 258), "curved", 66)
    far = Arm(body.at(112, 222), body.at(40, 300), behind=True)
    return Held(near, far, svg.placed(prop.draw(), body.at(30, 170).x, 150, 1.3))

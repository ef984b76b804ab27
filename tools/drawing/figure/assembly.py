"""Puts a whole figure together, in body space."""

from typing import NamedTuple

from .. import svg
from ..curves import turned
from . import accessories
from .body import SEATED, SHADOW, Body
from .clothes.bottoms import BOTTOMS, apron_skirt
from .clothes.cloth import SHIRT, Cloth
from .clothes.tailor import Tailor
from .clothes.tops import TOPS
from .features import features_of
from .hair.locks import NECK_PIVOT
from .head import expression, head
from .holding import holding
from .limbs import Sleeve, arm
from .moods import MOODS
from .poses import FAR_SHOULDER, NEAR_SHOULDER, pose_for
from .turning import towards_us

HEAD_SCALE = 0.91
NECK = (-9, -62)  # Where the head's pivot lies on the body.
EYES = (0, -133)  # About where the middle of her face is.
_HIPS = (0, 330)


class Figure:
    """One person in one pose, in layers: `back`, `body`, `face`, an expression, `front` and `forearms`."""

    def __init__(self, looks, top, wears, pose, prop="", barefoot=False):
        self.features = features_of(looks)
        self.pose = pose
        body = Body(looks, self.features, pose.stance, pose.lean, barefoot)
        held = holding(body, pose, prop)
        sleeve = _sleeve(top, covers_arms=looks.hair.word == "hijab")
        near = arm(body, body.at(*NEAR_SHOULDER), held.near, sleeve)
        far = arm(body, body.at(*FAR_SHOULDER), held.far, sleeve)
        clothes = _dressed(body, looks, top, near.shadow + ("" if held.far.behind else far.shadow))
        around_neck = "".join(
            accessories.AROUND_NECK[item.word](item.colour, body)
            for item in wears
            if item.word in accessories.AROUND_NECK
        )
        parts = head(looks, self.features, wears, (pose.tilt + pose.lean) * (-1 if pose.looks_back else 1))

        self.back = held.behind + self.on_skull(parts.back)
        self.body = (
            clothes.behind
            + far.whole
            + (far.hand if held.far.behind else "")
            + clothes.trunk
            + near.whole
            + clothes.collar
            + around_neck
        )
        self.face = self.on_skull(parts.face)
        self.front = self.on_skull(parts.front)
        self.arm_shadows = svg.fill(near.shadow + far.shadow, SHADOW, 0.3)
        self.near_forearm = near.forearm + near.hand
        self.far_forearm = far.forearm + far.hand
        far_forearm, far_hand = ("", "") if held.far.behind else (far.forearm, far.hand)
        self.forearms = (
            far_forearm + near.forearm + held.prop + far_hand + near.hand
            if prop
            else far_forearm + far_hand + near.forearm + near.hand
        )
        self.arms = far.whole + near.whole + self.forearms

    def on_neck(self, drawing):
        """A drawing in head space, put where her head is."""
        scale = tuple(HEAD_SCALE * factor for factor in self.features.skull.scale)
        return svg.placed(
            svg.placed(drawing, -NECK_PIVOT[0], -NECK_PIVOT[1]), *NECK, scale, self.pose.tilt, self.pose.looks_back
        )

    def on_skull(self, drawing):
        """The same for what turns with her face."""
        return self.on_neck(towards_us(drawing) if self.pose.faces_us else drawing)

    def leaning(self, drawing):
        return svg.transformed(drawing, f"rotate({self.pose.lean:.1f} {_HIPS[0]} {_HIPS[1]})")

    def middle_of_face(self):
        x, y = EYES
        on_body = turned((2 * NECK[0] - x if self.pose.looks_back else x, y), self.pose.tilt, NECK)
        return turned(on_body, self.pose.lean, _HIPS)

    def expression(self, mood):
        if self.pose.faces_us and mood.gaze[0] < 0:  # Eyes that look at us need no glance aside any more.
            mood = mood._replace(gaze=(mood.gaze[0] + 2, mood.gaze[1]))
        return self.on_skull(expression(self.features, mood))

    def whole(self, mood):
        face = self.face + self.expression(mood)
        return self.leaning(self.back + self.body + face + self.front + self.forearms)


def figure_in(looks, picture):
    """Her `Figure` as a picture line asks for it."""
    pose = pose_for(picture, f"{looks.name} {picture.key}")
    tilt = pose.tilt + MOODS[picture.mood].tilt * (-1 if pose.looks_back else 1)
    pose = pose._replace(tilt=min(max(tilt, -12), 12))
    return Figure(looks, picture.top, picture.wears, pose, picture.prop, barefoot=picture.place == "beach")


class _Clothes(NamedTuple):
    behind: str
    trunk: str
    collar: str


def _sleeve(garment, covers_arms):
    top = TOPS[garment.word]
    cloth = SHIRT if top.shirt_sleeves else Cloth(garment.colour, garment.pattern)
    cuff = SHIRT if top.shirt_cuffs else cloth.plain(0.6 if top.sleeves == "rolled" else 0.15)
    return Sleeve("long" if covers_arms else top.sleeves, cloth, cuff, top.ease, top.trim)


def _dressed(body, looks, garment, arm_shadows):
    top, cloth = TOPS[garment.word], Cloth(garment.colour, garment.pattern)
    below = cloth if top.bottom else Cloth(looks.bottom.colour)
    tailor = Tailor(body, cloth, below)
    top.sew(tailor)
    upper = body.neck() + tailor.trunk + tailor.modelling(arm_shadows)
    lower = BOTTOMS[top.bottom or looks.bottom.word](body, below)
    if garment.word == "apron" and body.stance is not SEATED:
        lower += apron_skirt(body, cloth)
    return _Clothes(tailor.behind, upper + lower if top.tucked else lower + upper, tailor.collar)

"""What she can hold. A prop is drawn about its middle; one with a handle, about the place where the hand closes."""

from typing import Callable, NamedTuple, Optional

from . import animals, chess, food, things


class Prop(NamedTuple):
    draw: Callable
    grip: str  # fingers (around its side), handle (in the fist), palm (on the flat hand) or arm (cradled)
    half_width: float = 0
    half_height: float = 0
    lean: float = 0  # Before the chest, clockwise.
    behind: Optional[Callable] = None


PROPS = {
    "cup": Prop(food.cup, "fingers", 34, 38),
    "glass": Prop(food.glass, "handle", lean=4),
    "bowl": Prop(food.bowl, "palm", 54, 32),
    "soup": Prop(food.soup, "palm", 54, 32),
    "cake": Prop(food.cake, "palm", 60, 42),
    "ice-cream": Prop(food.ice_cream, "handle", lean=8),
    "jar": Prop(food.jar, "palm", 32, 44),
    "slips": Prop(food.slips, "palm", 32, 44),
    "bouquet": Prop(food.bouquet, "handle", lean=16),
    "plant": Prop(food.plant, "palm", 32, 40),
    "tomato": Prop(food.tomato, "palm", 32, 40),
    "turnip": Prop(food.turnip, "palm", 42, 42),
    "trophy": Prop(food.trophy, "palm", 32, 60),
    "book": Prop(things.book, "fingers", 46, 62, lean=6),
    "notebook": Prop(things.notebook, "fingers", 40, 55, lean=6),
    "letter": Prop(things.letter, "fingers", 44, 58, lean=8),
    "map": Prop(things.map_, "fingers", 64, 50, lean=-4),
    "cards": Prop(things.cards, "handle", lean=10),
    "phone": Prop(things.phone, "fingers", 28, 54, lean=8),
    "camera": Prop(things.camera, "palm", 50, 31),
    "microphone": Prop(things.microphone, "handle", lean=4),
    "record": Prop(things.record, "fingers", 56, 56),
    "drum": Prop(things.drum, "fingers", 100, 84),
    "umbrella": Prop(things.umbrella_handle, "handle", lean=-16, behind=things.umbrella_canopy),
    "lantern": Prop(things.lantern, "handle"),
    "key": Prop(things.key, "handle", lean=8),
    "watch": Prop(things.watch, "handle"),
    "wrench": Prop(things.wrench, "handle", lean=12),
    "brush": Prop(things.brush, "handle", lean=14),
    "duster": Prop(things.duster, "handle", lean=14),
    "binoculars": Prop(things.binoculars, "palm", 46, 36),
    "parcel": Prop(things.parcel, "palm", 52, 40),
    "ball": Prop(things.ball, "palm", 50, 52),
    "stone": Prop(things.stone, "palm", 42, 33),
    "cat": Prop(animals.cat, "arm"),
    "dog": Prop(animals.dog, "arm"),
    "terrier": Prop(animals.terrier, "arm"),
    "collie": Prop(animals.collie, "arm"),
    "hen": Prop(animals.hen, "arm"),
}

# What may lie before her on a table, drawn where it is on the sheet.
ON_THE_TABLE = {"chessboard": chess.chessboard}

"""What a place hands to a picture, and where the figure stands in it.

A place is drawn once, as the full framing shows it, on a sheet of 768 x 1024 that bleeds to both sides (`BLEED`) for
the wide cuts. The closer framings enlarge the place about the figure's head and put it out of focus.

Seen in full she stands on (`Scene.stand`, `FLOOR`), about 830 high and 220 wide. Seated, she rests on a seat at `SEAT`.
One metre at her distance is `METRE` units. The horizon belongs between y 480 and 620. Keep what tells the place beside
and above her, and between y 100 and 700: most framings see that band.
"""

from dataclasses import dataclass

SHEET = (0, 0, 768, 1024)
BLEED = (-256, 0, 1280, 1024)
FLOOR = 975
SEAT = 765
METRE = 450


@dataclass(frozen=True)
class Light:
    """How the light of a place falls on the figure."""

    tint: str = "#ffffff"  # She is multiplied by it. Keep it pale: a face must stay clear at night, too.
    rim: str = "#fff0d0"  # The thin bright edge on the side of the light, and a soft glow inside it.
    side: int = 1  # 1: the light comes from the right, -1: from the left. She faces it.
    strength: float = 0.6  # Of the rim, from 0 to 1.
    back_rim: str = ""  # A second, weaker rim on the other side, for neon and lanterns.


@dataclass(frozen=True)
class Scene:
    """A place in one light. The layers are SVG fragments; the picture blurs them, so they need no filter for that."""

    behind: str  # Sky, distance, far walls: covers all of BLEED, and is always a little soft.
    middle: str  # The floor and what stands near her: sharp in the wide framing, softer in the closer ones.
    front: str  # Leaves, lanterns, a rail at the edges of SHEET, clear of her. Blurred, and never enlarged.
    light: Light = Light()
    stand: float = 384  # Where she stands, from 300 to 468.
    seat: str = ""  # What she sits on in a seated pose: centred on `stand`, its top at SEAT, drawn behind her.
    table: str = ""  # What she leans on in a pose at a table: on SHEET, never enlarged, its far edge at y 880.

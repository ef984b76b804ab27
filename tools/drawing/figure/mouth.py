"""The mouth, and what a mood does to the cheeks. In head space."""

from .. import svg
from ..colour import WHITE, mix, multiply
from ..curves import Point, outline

_MIDDLE = 24
_INSIDE = "#571428"


def mouth(features, mood):
    lips, full, colour = mood.lips, features.lip_fullness, features.lip_colour
    width = lips.width * features.mouth_width
    level = features.skull.mouth_y - lips.gap * 0.28
    near = Point(_MIDDLE - 26 * width, level - lips.near_corner * 0.8, corner=True)
    far = Point(_MIDDLE + 20.5 * width, level - lips.far_corner * 0.8 - 0.5, corner=True)
    full *= 1 - min(lips.gap, 16) * 0.014 * (lips.width > 1)  # A wide smile stretches the lips thin.

    def across(drop):
        """Three points between the corners, the middle one `drop` below the line of the mouth."""
        return [
            Point(
                _MIDDLE + (corner.x - _MIDDLE) * share,
                level + drop * (1 - share**2.6) + (corner.y - level) * share**2,
            )
            for corner, share in ((near, 0.62), (near, 0), (far, 0.62))
        ]

    top, bottom, below = across(0.6), across(lips.gap + 2), across(lips.gap + 1.5 + 9.2 * full)
    peak = level - 6 * full
    bow = [
        top[0].moved(0, -3 * full),
        Point(_MIDDLE - 4.5, peak),
        Point(_MIDDLE + 1.5, peak + 1.7),
        Point(_MIDDLE + 6.5, peak - 0.2),
        top[2].moved(0.5, -3.4 * full),
    ]
    upper_colour = multiply(colour, "#e4c6cc")
    shine = (below[1].y + bottom[1].y) / 2

    drawn = _cheeks(features, mood, near, far)
    drawn += svg.ellipse(_MIDDLE - 1, below[1].y + 3, 15, 5, svg.glow(features.skin.shade))
    drawn += svg.fill([near, *below, far, *top[::-1]], svg.gradient([colour, colour, mix(colour, upper_colour, 0.8)]))
    drawn += svg.fill([near, *bow, far, *top[::-1]], upper_colour)
    gap = outline([near, *top, far, *bottom[::-1]])
    if lips.gap:
        drawn += svg.solid(gap, _INSIDE, _teeth_and_tongue(near, far, top, bottom, lips.gap))
    else:
        drawn += svg.fill(gap, mix(upper_colour, _INSIDE, 0.75))
    return drawn + svg.slivers(
        [[(_MIDDLE - 5, shine), (_MIDDLE + 2, shine + 0.2), (_MIDDLE + 9, shine - 1.6)]],
        mix(colour, WHITE, 0.55),
        2.4,
        0.7,
    )


def _teeth_and_tongue(near, far, top, bottom, gap):
    length = min(8.6, gap + 0.6) if far.x - near.x > 36 else 3.6
    teeth = [
        near.moved(3.5, -6),
        near.moved(4.5, length * 0.55),
        top[0].moved(0, length * 0.88),
        top[1].moved(0, length),
        top[2].moved(0, length * 0.85),
        far.moved(-3, length * 0.5),
        far.moved(-2, -8),
    ]
    tongue = svg.ellipse(_MIDDLE - 1, bottom[1].y + 1, 14, gap * 0.4, "#e2647a") if gap > 11 else ""
    return tongue + svg.fill(teeth, "#fffaf5") + svg.stroke([near, *top, far], "#a06878", 2.6, 0.35)


def _cheeks(features, mood, near, far):
    """The blush, and the small folds that a smile presses into the cheeks."""
    skin, drawn = features.skin, ""
    if mood.blush:
        flush = svg.glow(skin.blush)
        drawn += svg.ellipse(-20, 30, 38, 18, flush, mood.blush) + svg.ellipse(57, 28, 16, 14, flush, mood.blush)
    if mood.lips.near_corner < 4:
        return drawn
    folds = [
        [near.moved(1.5, -4), near.moved(-2, -1), near.moved(-2.5, 3.5)],
        [far.moved(-1, -3.5), far.moved(1.8, -1), far.moved(2, 3)],
    ]
    drawn += svg.slivers(folds, skin.line, 1.5, 0.75)
    if mood.lips.gap:
        drawn += svg.slivers([[near.moved(9, -20), near.moved(-2, -10), near.moved(-6, 3)]], skin.shade, 3.4, 0.6)
    if "dimples" in features.marks:
        hollow = svg.glow(skin.line)
        drawn += svg.ellipse(near.x - 9, near.y + 2, 3.4, 6, hollow, 0.55) + svg.ellipse(
            far.x + 7, far.y + 1, 2.6, 5, hollow, 0.5
        )
    return drawn

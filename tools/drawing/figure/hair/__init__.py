"""Hair styles. Each is a function that paints on a `Hair`."""

from . import covered, loose, textured, tied
from .locks import Hair

STYLES = {
    style.__name__.replace("_", "-"): style
    for style in (
        loose.waves,
        loose.straight,
        loose.fringe,
        loose.lob,
        loose.bob,
        loose.shag,
        loose.pixie,
        loose.swept,
        tied.ponytail,
        tied.low_ponytail,
        tied.braid,
        tied.twin_braids,
        tied.crown_braid,
        tied.bun,
        tied.messy_bun,
        tied.chignon,
        textured.long_curls,
        textured.curls,
        textured.afro,
        textured.puff,
        textured.buzz,
        textured.box_braids,
        textured.locs,
        covered.hijab,
        covered.headwrap,
    )
}


def styled(style, colour, accent, tilt):
    """The painted `Hair` of a head that is tilted by `tilt` degrees."""
    hair = Hair(colour, accent, tilt)
    STYLES[style](hair)
    return hair

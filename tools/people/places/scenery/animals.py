"""Animals that live in a place, rather than in somebody's arms."""

from ..canvas import around, disc, sliver
from ..palette import INK, ORANGE, RED, WHITE, YELLOW, darker, lighter, shaded


def hen(c, x, y, scale, colour=WHITE):
    """About 70 high at scale 1; pecks or looks up."""
    c.shadow(x, y, 40 * scale)
    pecks = c.chance(0.4)
    with c.at(x, y, scale, mirrored=c.chance(0.5)):
        c.line("M-4 0v-16M8 0v-16M-4 0l-8 2m8-2l6 3M8 0l-8 2m8-2l6 3", ORANGE, 3)
        c.path("M-34-58Q-20-46-8-46Q10-48 22-36Q26-12 2-12Q-24-12-34-58Z", (lighter(colour, 0.3), darker(colour, 0.18)))
        c.path(sliver(-14, -36, 26, 10, 11), darker(colour, 0.28), 0.6)
        with c.at(16, -34, turn=100 if pecks else 0):
            c.path("M-12 6Q-6-26 4-30Q18-32 18-18Q16-4 10 8Z", shaded(lighter(colour, 0.12)))
            c.path(disc(2, -32, 4.5) + disc(9, -34, 4.5) + disc(14, -9, 4), RED)
            c.path("M17-22l11 4l-11 4Z", YELLOW)
            c.circle(11, -21, 2, INK)


def sheep(c, x, y, scale):
    c.shadow(x, y, 70 * scale)
    with c.at(x, y, scale, mirrored=c.chance(0.5)):
        c.line("M-26 0v-30M-14-2v-30M18 0v-30M28-2v-30", INK, 6)
        wool = "".join(disc(across * 34, down * 19 - 50, 15) for across, down in around(11))
        c.path(wool + disc(-12, -50, 22) + disc(12, -50, 22), (WHITE, WHITE, "#d8c8d0"))
        c.path(
            "M-58-76q14-8 22 4q2 26-12 30q-14-8-10-34Z" + sliver(-56, -70, -18, 8, 8) + sliver(-38, -70, 18, 6, 8),
            "#50405c",
        )
        c.path(disc(-52, -78, 8) + disc(-42, -79, 8) + disc(-53, -63, 1.8) + disc(-43, -63, 1.8), WHITE)


def duck(c, x, y):
    with c.at(x, y):
        c.path(sliver(-34, 1, 68, 0, 5), WHITE, 0.5)
        c.path("M-24-24l-11 4l11 3Z", ORANGE)
        c.path("M-14 0Q-22-8-16-16C-32-20-20-38-10-28Q-6-22-8-15Q10-14 24-20Q22 2 6 0Z", shaded(WHITE))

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


def llama(c, x, y, scale, colour=WHITE):
    """With tassels in its ears. About 190 high at scale 1."""
    c.shadow(x, y, 80 * scale)
    with c.at(x, y, scale, mirrored=c.chance(0.5)):
        c.line("M-40 0V-60M-24 0V-60M26 0V-60M42 0V-60", darker(colour, 0.2), 11)
        wool = "M-58-60Q-66-112-30-116H30Q40-160 46-186Q58-200 72-188L70-150Q66-110 58-84Q54-50 30-48H-30Q-54-46-58-60Z"
        c.path(wool, (lighter(colour, 0.2), darker(colour, 0.14)))
        c.path("M-58-100Q-76-96-72-74Q-62-78-56-88Z", darker(colour, 0.1))
        c.path("M46-190Q54-208 70-202L96-188Q100-176 88-172L62-170Q46-174 46-190Z", shaded(lighter(colour, 0.1)))
        c.path("M52-198L46-226L62-204ZM64-202L66-228L76-202Z", darker(colour, 0.15))
        c.path(disc(45, -224, 5) + disc(67, -227, 5), RED)
        c.path(disc(72, -190, 3) + disc(94, -182, 2), INK)
        c.line("M40-140Q54-132 70-138", RED, 6)
        c.path("M-30-116H22L26-84H-34Z", RED)
        c.line("M-32-106H24M-33-94H25", YELLOW, 4)

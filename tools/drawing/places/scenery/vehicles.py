"""Cars."""

from ..canvas import rounded
from ..palette import FLAME, INK, IRON, ORANGE, PINK, RED, STEEL, WHITE, YELLOW, darker, lighter, shaded
from .buildings import GLASS
from .plants import blossom


def car(c, x, y, colour):
    """A small old car, seen from the front."""
    c.shadow(x, y, 290, 40, 0.8)
    with c.at(x, y):
        for left in (-176, 116):
            c.rect(left, -90, 60, 90, rounded("#383048"), 18)
        c.path("M-150-210Q-136-350-80-354H80Q136-350 150-210Z", shaded(lighter(colour, 0.3)))
        c.path("M-124-224Q-114-328-74-330H74Q114-328 124-224Z", GLASS)
        c.path("M-60-224l70-106h40l-70 106Z", WHITE, 0.25)
        c.path("M-190-70Q-204-200-140-218Q0-236 140-218Q204-200 190-70Z", (lighter(colour), colour, darker(colour)))
        c.line("M-90-140Q-84-206-60-220M90-140Q84-206 60-220", darker(colour), 2.5)
        c.rect(-76, -140, 152, 56, INK, 24)
        c.line("M-62-128H62M-70-112H70M-62-96H62", STEEL, 5)
        for side in (-1, 1):
            c.circle(side * 138, -158, 33, shaded(STEEL))
            c.ball(side * 138, -158, 26, FLAME)
            c.ball(side * 140, -102, 9, ORANGE)
            c.ellipse(side * 170, -240, 19, 12, shaded(STEEL))
        c.box(-200, -78, 400, 22, "#dce4f0", 11)


def hearse(c, x, y):
    """From the side, the bonnet on the right: long, black and polished, with small curtains. About 800 long."""
    black = "#3a3450"
    c.shadow(x, y, 440, 30, 0.9)
    with c.at(x, y):
        c.path("M-400-60V-170Q-396-196-360-200L-330-318Q-324-336-296-338H96Q120-338 136-322L206-206L370-190"
               "Q404-184 406-150V-60Z", (lighter(black, 0.25), black, darker(black, 0.4)))
        for left, right in ((-300, -128), (-112, 8)):
            c.path(f"M{left} -210L{left + 14} -318H{right}V-210Z", GLASS)
            for edge, way in ((left + 8, 1), (right, -1)):
                c.path(f"M{edge} -316h{way * 58}Q{edge + way * 50} -250 {edge + way * 8} -236L{edge} -210Z",
                       shaded("#f2dcec"))
        c.path("M26-210V-318H92Q108-318 118-306L178-210Z", GLASS)
        c.path("M40-210l40-108h24l-44 108Z", WHITE, 0.25)
        c.line("M-398-150H404", STEEL, 5)
        c.line("M16-336V-70M-120-200V-70M186-200V-70", darker(black, 0.5), 3)
        c.box(-96, -176, 36, 8, STEEL)
        c.box(40, -176, 36, 8, STEEL)
        c.box(-330, -352, 420, 12, STEEL, 6)
        for left, colour in ((-280, RED), (-230, WHITE), (-180, PINK), (-60, WHITE), (-10, RED)):
            blossom(c, left, -222, 17, colour)
        c.ball(392, -160, 17, "#fff4c8")
        c.box(-408, -176, 14, 34, RED, 4)
        c.box(-410, -80, 824, 20, STEEL, 10)
        for left in (-268, 276):
            wheel(c, left, -50, 54)


def wheel(c, x, y, radius):
    c.circle(x, y - 2, radius * 1.22, darker(INK, 0.4))
    c.circle(x, y, radius, INK)
    c.circle(x, y, radius * 0.6, shaded(STEEL))
    c.ball(x, y, radius * 0.2, STEEL)


def school_car(c, x, y):
    """A learner's, from the side, the bonnet on the right. About 620 long, with a plate on its roof."""
    paint = "#f4f6fa"
    c.shadow(x, y, 350, 30, 0.9)
    with c.at(x, y):
        c.path("M-306-70V-180Q-300-214-270-222L-214-330Q-206-344-186-344H62Q82-344 94-330L160-220L276-198Q312-190 314-150"
               "V-70Z", (lighter(paint), paint, darker(paint, 0.3)))
        for shape in ("M-238-222L-190-316H-66V-222Z", "M-48-222V-316H54Q66-316 74-306L128-222Z"):
            c.path(shape, GLASS)
        c.path("M-28-222l40-94h22l-40 94Z", WHITE, 0.3)
        c.rect(-304, -150, 616, 34, shaded(RED))
        c.line("M-58-330V-84M140-206V-84M-226-214V-100", darker(paint, 0.4), 2.5)
        for left in (-108, 84):
            c.box(left, -190, 34, 8, STEEL)
        c.box(-206, -408, 104, 66, YELLOW, 10)
        c.path("M-172-398h14v32h24v13h-38Z", RED)
        c.ball(298, -166, 17, FLAME)
        c.box(-310, -184, 14, 34, RED, 4)
        c.box(-318, -92, 644, 24, STEEL, 10)
        for left in (-196, 206):
            wheel(c, left, -50, 52)


def lorry(c, x, y, scale, colour):
    """From the front, with its lights on. About 430 high at scale 1."""
    c.shadow(x, y, 210 * scale, 24 * scale, 0.9)
    with c.at(x, y, scale):
        for left in (-146, 92):
            c.rect(left, -70, 54, 70, rounded("#383048"), 14)
        c.box(-160, -440, 320, 380, darker(colour, 0.35), 14)
        c.path("M-150-60V-330Q-146-404-112-408H112Q146-404 150-330V-60Z", (lighter(colour, 0.2), colour, darker(colour)))
        c.path("M-128-226V-322Q-124-346-104-348H104Q124-346 128-322V-226Z", ("#e8b878", "#7c6c94"))
        c.path("M-70-226l70-122h40l-70 122Z", WHITE, 0.2)
        c.line("M-100-228l70-30M20-228l70-30", INK, 5)
        c.rect(-96, -204, 192, 70, INK, 12)
        c.line("M-82-188H82M-82-170H82M-82-152H82", STEEL, 6)
        c.box(-158, -116, 316, 46, STEEL, 12)
        for side in (-1, 1):
            c.rect(side * 182 - 12, -330, 24, 84, rounded(INK), 8)
            c.line(f"M{side * 150} -310h{side * 26}", IRON, 6)
            c.glow(side * 118, -94, 170, "#fff0b8", 0.3 + 0.7 * c.light.lamps)
            with c.shining():
                c.circle(side * 118, -94, 22, "#fffbe8")
        for left in (-88, -44, 0, 44, 88):
            c.glow(left, -420, 30, ORANGE, 0.7 * c.light.lamps)
            with c.shining():
                c.rect(left - 9, -426, 18, 11, "#ffc860", 4)

"""What the player unpacks and carries into the room: drawn about a middle, within 100 units to every side."""

from drawing.places.canvas import rounded
from drawing.places.palette import IRON, STEEL, WALNUT, darker, lighter, shaded


def paint(c, colour):
    """A can and a roller in the colour of the new wall."""
    c.shadow(0, 84, 92, 14)
    with c.at(34, -10, turn=24):
        c.line("M0 92V10H-30V-34", IRON, 8)
        c.rect(-9, 50, 18, 52, rounded(WALNUT), 8)
        c.rect(-66, -62, 92, 38, rounded(colour), 12)
        c.rect(18, -58, 10, 30, STEEL, 4)
    c.rect(-80, -14, 104, 98, rounded("#e8ecf6"), 8)
    c.rect(-80, 12, 104, 44, shaded(colour))
    c.path("M-80-12h104v20q-8 24-18 2t-20 6t-24 12t-18-14t-24-4Z", colour)
    c.ellipse(-28, -14, 52, 13, lighter(colour, 0.3))
    c.line("M-80-12Q-28-96 24-12", IRON, 4)


def boards(c, colour):
    """A bundle for the new floor."""
    c.shadow(0, 76, 100, 14)
    for top, left in ((40, -4), (8, 6), (-24, -6), (-56, 4)):
        c.path(f"M{left - 74} {top - 16}H{left + 50}L{left + 84} {top - 34}H{left - 40}Z", lighter(colour, 0.4))
        c.rect(left - 74, top - 16, 124, 28, shaded(colour), 2)
        c.path(
            f"M{left + 50} {top - 16}L{left + 84} {top - 34}V{top - 6}L{left + 50} {top + 12}Z", darker(colour, 0.35)
        )
        c.line(f"M{left - 60} {top - 4}h60M{left - 20} {top + 4}h56", darker(colour, 0.3), 2.4, 0.6)
    for left in (-52, 20):
        c.line(f"M{left} 54V-76l34-18", "#e5486f", 11)
        c.line(f"M{left - 3} 50V-72", "#ff9cb0", 3)

"""The parts from which tops are sewn."""

from ... import svg
from ...colour import WHITE, mix
from ...curves import Curve, line, outline
from ..body import SEATED, SHADOW
from .cloth import SHIRT

GOLD = "#f7b83b"

# The two sides of the trunk, the near one from the neck down, the far one from the waist up.
FITTED = (
    "-40,-20! -68,-5 -95,12 -108,36 -102,72 -89,104 -83,155 -71,218",
    "66,220 73,182 91,153 97,119 86,76 84,38 74,13 52,-3 26,-19!",
)
LOOSE = (
    "-42,-23! -72,-8 -98,10 -111,36 -106,76 -96,110 -92,165 -86,226",
    "82,226 92,174 101,122 90,76 87,36 76,11 54,-6 28,-22!",
)

# Hems, from the near side to the far one.
TUCKED = "-72,248! 0,256 69,248!"
AT_WAIST = "-86,272! 0,282 82,272!"
AT_HIP = "-86,268 -101,312! 0,326 96,312! 81,268"
BELOW_HIP = "-96,278 -120,362! 0,380 112,362! 90,278"
AT_THIGH = "-99,280 -126,380 -152,560! 0,582 146,560! 119,380 93,280"

_OVER_LAP = "-94,280 -120,360 -104,412! -20,420! 40,366 112,336! 89,280"

# Necklines, from the far side to the near one.
ROUND_NECK = "24,4 3,16 -26,4"
HIGH_NECK = "0,-12"
OPEN_NECK = "24,10 10,48! -20,12"


class Tailor:
    """Sews one top for one body. `trunk` lies under the near arm, `collar` over it, and `behind` behind the neck."""

    def __init__(self, body, cloth, below):
        self.body, self.cloth = body, cloth
        self.below = below  # The cloth of skirt or trousers, which an open front shows.
        self.trunk = self.collar = self.behind = ""
        self.silhouette = ""
        self.is_loose = False

    def bodice(self, sides, hem, neckline, cloth=None):
        cloth = cloth or self.cloth
        self.is_loose = sides is LOOSE
        if hem is AT_THIGH and self.body.stance is SEATED:
            hem = _OVER_LAP
        self.silhouette = outline(self.body.fit(f"{sides[0]} {hem} {sides[1]} {neckline}"))
        extras = {"knit": self._knitted_band, "oily": self._smears}
        self.trunk += cloth.panel(self.silhouette, extras[cloth.pattern]() if cloth.pattern in extras else "")

    def _knitted_band(self):
        ink, fit = self.cloth.ink, self.body.fit
        row = Curve("-120,78 14,92 110,78").spread(23)
        zigzag = [point.moved(0, 8 if i % 2 else -8).sharp() for i, point in enumerate(row)]
        borders = line(fit("-120,58 14,72 110,58")) + line(fit("-120,98 14,112 110,98"))
        return svg.stroke(fit(zigzag), ink, 3.4, 0.8) + svg.stroke(borders, ink, 3.4, 0.7, dashes=(4, 4))

    def _smears(self):
        oil = "#34202c"
        streaks = (
            "40,74 56,88 66,110|44,88 54,104 58,122|-62,92 -46,104 -30,106|-66,108 -50,120 -34,122|"
            "-62,124 -50,134 -38,136|44,168 60,176 74,174|-58,186 -40,204 -16,208|-50,180 -34,194 -14,198"
        )
        smears = "".join(
            svg.stroke(line, oil, 11, 0.42) + svg.stroke(line, oil, 6, 0.4) for line in self.body.fit_lines(streaks)
        )
        return smears + "".join(
            svg.ellipse(*self.body.at(x, y)[:2], width, width * 0.8, oil, 0.6)
            for x, y, width in ((62, 132, 5), (32, 66, 3), (-70, 150, 4), (52, 214, 6), (40, 206, 3))
        )

    def inset(self, shape, cloth=SHIRT):
        """Another cloth that shows within the silhouette."""
        self.trunk += svg.clipped(self.silhouette, cloth.panel(self.body.fit(shape)))

    def opening(self, near_edge, far_edge):
        """The front stands open between two edges, the near one downwards and the far one upwards."""
        fit = self.body.fit
        self.inset(f"{near_edge} {far_edge}")
        shadow = [point.moved(3, 0) for point in fit(near_edge)]
        self.trunk += svg.clipped(
            self.silhouette, svg.clipped(fit(f"{near_edge} {far_edge}"), svg.stroke(shadow, SHADOW, 12, 0.16))
        )

    def waistband(self, left, right):
        """Skirt or trousers, as they show between the edges of an open front."""
        self.inset(f"{left},244! {right},244! {right + 3},400! {left - 6},400!", self.below)
        self.seams(f"{left},264 {right},264", self.below.deep)
        self.buttons("14,254", GOLD)

    def seams(self, lines, colour=None, width=1.6, dashes=None):
        path = "".join(line(points) for points in self.body.fit_lines(lines))
        self.trunk += svg.clipped(self.silhouette, svg.stroke(path, colour or self.cloth.deep, width, 0.85, dashes))

    def folds(self, lines, width=5):
        self.trunk += svg.clipped(self.silhouette, svg.slivers(self.body.fit_lines(lines), SHADOW, width, 0.2))

    def patch(self, shape, cloth=None):
        self.trunk += (cloth or self.cloth).panel(self.body.fit(shape))

    def buttons(self, places, colour, radius=3.6):
        for x, y, *_ in self.body.fit(places):
            self.trunk += (
                svg.circle(x - 0.6, y + 1.2, radius, SHADOW, 0.35)
                + svg.circle(x, y, radius, colour)
                + svg.circle(x + radius * 0.3, y - radius * 0.3, radius * 0.35, WHITE, 0.6)
            )

    def band(self, course, width, cloth=None, ribbed=False):
        """A hem, a belt or a neckband along a line."""
        cloth, path = cloth or self.cloth, line(self.body.fit(course))
        unbroken = (2000, 1)
        return (
            svg.stroke(path, cloth.deep, width + 2.2, dashes=unbroken)
            + svg.stroke(path, cloth.colour, width, dashes=unbroken)
            + (svg.stroke(path, cloth.deep, width, 0.5, dashes=(1.5, 5.5)) if ribbed else "")
        )

    def neckband(self, width, cloth, ribbed=False):
        self.behind += svg.stroke(self.body.fit("-43,-21 -8,-32 30,-20"), cloth.deep, width + 2)
        self.collar += self.band("-43,-21 -28,4 3,17 25,4 30,-20", width, cloth, ribbed)

    def flaps(self, shapes, cloth=None):
        """Collar points and lapels, which cast a small shadow."""
        cloth = cloth or self.cloth.plain(0.25)
        for shape in self.body.fit_lines(shapes):
            self.collar += svg.fill([point.moved(-2, 5) for point in shape], SHADOW, 0.25) + cloth.panel(shape)

    def stand_collar(self, height, cloth=None):
        cloth, top = cloth or self.cloth.plain(), -14 - height
        shape = self.body.fit(f"-40,{top - 6}! -8,{top + 8} 25,{top - 4}! 27,-28 33,-10! 2,8 -48,-12! -41,-30")
        self.collar += cloth.panel(shape, svg.ellipse(-20, top, 56, 30, svg.glow(SHADOW), 0.5))

    def hood(self, cloth=None):
        cloth = cloth or self.cloth.plain(0.12)
        self.behind += Tailor._inside_of(cloth, self.body.fit("-80,-10 -84,-50 -50,-76 20,-72 56,-48 62,-8"))
        self.flaps("24,-44! 52,-40 68,-10 46,22 10,40! 24,4|-38,-52! -28,-4 14,40! -36,32 -82,0 -78,-42", cloth)
        self.collar += svg.slivers(self.body.fit_lines("-60,-36 -50,0 -10,28|44,-26 44,0 24,24"), SHADOW, 5, 0.22)

    @staticmethod
    def _inside_of(cloth, shape):
        return svg.fill(shape, mix(cloth.shade, cloth.deep, 0.6))

    def modelling(self, arm_shadows):
        """The light and shadow that round the trunk, over whatever has been sewn."""
        fit, depth = self.body.fit, 0.55 if self.is_loose else 1
        side = fit("-150,40! -88,62 -68,104 -62,150 -50,214 -62,290 -80,380 -92,600! -170,600!")
        under_bust = fit("-66,132! -34,160 4,163 40,166 74,160 100,136! 80,190 40,196 -10,192 -52,184")
        tone = self.cloth.shadow
        shadows = (
            svg.fill(side, tone, 0.4)
            + svg.fill(under_bust, tone, 0.24 * depth)
            + svg.fill(arm_shadows, tone, 0.38)
            + svg.ellipse(-22, -4, 62, 30, tone, 0.16)
        )
        light = svg.glow(mix(self.cloth.lit, "#fff0d8", 0.3))
        lights = (
            svg.ellipse(*self.body.at(58, 104)[:2], 52, 76, light, 0.28)
            + svg.ellipse(*self.body.at(-18, 104)[:2], 70, 76, light, 0.16)
            + svg.rectangle(-200, 120, 400, 480, svg.gradient([(0, tone, 0), (0.4, tone, 0.12), (1, tone, 0.2)]))
        )
        return svg.clipped(self.silhouette, svg.blurred(shadows, 4.5) + lights)

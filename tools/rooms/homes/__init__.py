"""The homes, by the ids of those who live there. Each has its `LIGHT`, and a `room` that draws it, old and new."""

from . import imani, ines, josie, kaia, mara, nilu, noor, vivienne, yuna

HOMES = {0: ines, 1: nilu, 2: imani, 4: josie, 5: mara, 6: yuna, 7: noor, 26: kaia, 36: vivienne}

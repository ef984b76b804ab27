"""Bends pictures, and times what repeats. A film is a loop: every time runs from 0 to 1, and all that moves is back where
it was at the end."""

import math

from PIL import Image


def wave(time, times=1, phase=0):
    """From -1 to 1, so many times in a loop."""
    return math.sin(2 * math.pi * (times * time + phase))


def bump(time, middle, length):
    """From 0 up to 1 in the middle, and back."""
    away = abs((time - middle + 0.5) % 1 - 0.5) / (length / 2)
    return 0.5 + 0.5 * math.cos(math.pi * min(away, 1))


def between(value, low, high):
    """0 up to `low` and 1 from `high`, and soft between them."""
    share = min(max((value - low) / (high - low), 0), 1)
    return share * share * (3 - 2 * share)


def _lines(first, last, size, cell):
    """Of the grid of cells around a stretch, with one more on each side."""
    end = min(last + cell, size)
    return [*range(max(first // cell - 1, 0) * cell, end, cell), end]


def bent(image, field, cell=32):
    """`field(x, y)` tells by how much the point there has moved, in pixels. It is asked at the corners of cells, and only
    around what the image shows."""
    left, top, right, bottom = image.getbbox() or (0, 0, 0, 0)
    columns, rows = _lines(left, right, image.width, cell), _lines(top, bottom, image.height, cell)

    def source(x, y):
        moved_x, moved_y = field(x, y)
        return min(max(x - moved_x, 0), image.width), min(max(y - moved_y, 0), image.height)

    corners = [[source(x, y) for x in columns] for y in rows]
    mesh = []
    for row, (upper, lower) in enumerate(zip(corners, corners[1:])):
        for column, (first, second) in enumerate(zip(upper, upper[1:])):
            box = (columns[column], rows[row], columns[column + 1], rows[row + 1])
            mesh.append((box, (*first, *lower[column], *lower[column + 1], *second)))
    return image.transform(image.size, Image.MESH, mesh, Image.BILINEAR)

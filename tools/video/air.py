"""What moves around her: light, water, steam, snow, bubbles. Each is made once for a film, and then called with each frame
and its time."""

import math
import random

import numpy
from PIL import Image, ImageFilter

from .motion import bent, between, wave


def _smooth_noise(size, cells, seed):
    """From 0 to 1, in soft patches."""
    noise = numpy.random.default_rng(seed).random((cells, cells)) * 255
    return (
        numpy.asarray(Image.fromarray(noise.astype(numpy.uint8)).resize(size, Image.BICUBIC)).astype(numpy.float32)
        / 255
    )


def _lightened(image, share):
    """`share` is 0 for what stays, and may be negative."""
    pixels = numpy.asarray(image).astype(numpy.float32) * (1 + share[..., None])
    return Image.fromarray(pixels.clip(0, 255).astype(numpy.uint8))


def lamps(place, seed, strength=0.3):
    """All that shines in a colour flickers, each light in its own time. The moon is white."""
    colours = numpy.asarray(place.filter(ImageFilter.GaussianBlur(1.5))).astype(numpy.float32)
    most, least = colours.max(axis=2), colours.min(axis=2)
    shining = ((most + least * 0.3 - 250) / 60).clip(0, 1) * ((most - least - 35) / 40).clip(0, 1)
    mask = Image.fromarray((shining * 255).astype(numpy.uint8))
    mask = numpy.asarray(mask.filter(ImageFilter.GaussianBlur(9))).astype(numpy.float32) / 255 * strength
    phase = _smooth_noise(place.size, 6, seed) * 9

    def shine(image, time):
        flicker = numpy.sin(2 * math.pi * time + phase) + 0.35 * numpy.sin(2 * math.pi * 3 * time + 2 * phase)
        return _lightened(image, mask * flicker)

    return shine


def swaying(top, bottom, reach):
    """What hangs there swings, the lower the wider. As shares of the height, and in pixels."""

    def swing(image, time):
        width, height = image.size

        def field(x, y):
            depth = (y / height - top) / (bottom - top)
            free = math.sin(math.pi * min(max(depth, 0), 1))
            return reach * free * wave(time, 1, 1.7 * x / width), 0

        return bent(image, field)

    return swing


def palm(x, y, reach):
    """The leaves of a tree whose crown is there move up and down, their ends most of all."""

    def nod(image, time):
        def field(at_x, at_y):
            right, down = at_x / image.width - x, at_y / image.height - y
            free = min(math.hypot(right, down) / 0.35, 1) * (1 - between(math.hypot(right, down), 0.4, 0.62))
            blown = wave(time, 1, 0.8 * right) + 0.4 * wave(time, 2, 2 * down)
            return reach * 0.5 * free * blown, reach * free * blown

        return bent(image, field)

    return nod


def water(top, bottom, left, right, reach, sun, seed, glints=150):
    """Waves from the horizon to the shore, and sparks of the sun on them, which stands above `sun`. All in shares."""
    dice = random.Random(seed)
    sparks = []
    for _ in range(glints):
        depth = dice.random()
        across = dice.gauss(sun, 0.03 + 0.07 * depth) if dice.random() < 0.75 else dice.uniform(left, right)
        sparks.append((across, depth, dice.random(), dice.choice((2, 3, 4))))

    def surge(image, time):
        width, height = image.size

        def field(x, y):
            depth = (y / height - top) / (bottom - top)
            if not 0 < depth < 1:
                return 0, 0
            free = math.sin(math.pi * depth) ** 0.5 * (0.4 + depth)
            free *= between(x / width, left - 0.06, left + 0.06) * (1 - between(x / width, right - 0.06, right + 0.04))
            return (
                reach * free * wave(time, 1, 2.5 * depth + x / width),
                reach * free * wave(time, 1, 1.6 * depth + 1.3 * x / width + 0.3),
            )

        moved = bent(image, field, 16)
        light = Image.new("L", image.size)
        for across, depth, phase, times in sparks:
            strength = max(wave(time, times, phase), 0) ** 2
            if left < across < right and strength > 0.05:
                x, y = round(across * width), round((top + (bottom - top) * depth) * height)
                light.paste(round(255 * strength), (x, y, x + 3 + round(11 * depth), y + 2 + round(depth)))
        moved.paste("#fff6dc", (0, 0), light.filter(ImageFilter.GaussianBlur(0.7)))
        return moved

    return surge


def under_water(reach, seed):
    """Everything wavers, and shafts of light pass through it."""

    def waver(image, time):
        width, height = image.size

        def field(x, y):
            return (
                reach * wave(time, 1, 2.2 * y / height + x / width),
                0.7 * reach * wave(time, 1, 1.6 * x / width + 0.3),
            )

        across, down = numpy.meshgrid(numpy.linspace(0, 1, width), numpy.linspace(0, 1, height))
        shafts = numpy.sin(2 * math.pi * (5 * (across - 0.35 * down) + time)) * numpy.sin(
            2 * math.pi * (3 * (across - 0.3 * down) - time + seed)
        )
        return _lightened(bent(image, field), (0.2 * shafts * (1.1 - down)).astype(numpy.float32))

    return waver


def aurora(place, horizon):
    """Curtains of green light that wander."""
    pixels = numpy.asarray(place).astype(numpy.float32)
    green = ((pixels[..., 1] - pixels[..., 0] - 12) / 70).clip(0, 1)
    down = numpy.linspace(0, 1, place.height)[:, None]
    green *= (1 - down / horizon).clip(0, 1) ** 0.3
    across = numpy.linspace(0, 1, place.width)[None, :]

    def glow(image, time):
        def field(x, y):
            free = max(1 - y / image.height / horizon, 0) ** 0.5
            return 7 * free * wave(time, 1, 2 * x / image.width), 5 * free * wave(time, 1, 3 * x / image.width + 0.2)

        curtain = numpy.sin(2 * math.pi * (3 * across + 0.4 * down - time)) + 0.6 * numpy.sin(
            2 * math.pi * (7 * across + 2 * time)
        )
        return _lightened(bent(image, field), (0.34 * green * curtain).astype(numpy.float32))

    return glow


# --- Small things, each on its own way. They are drawn over the picture.


def _soft_disc(size):
    grid = numpy.linspace(-1, 1, size)
    away = numpy.hypot(*numpy.meshgrid(grid, grid))
    return Image.fromarray(((1 - away).clip(0, 1) ** 1.6 * 255).astype(numpy.uint8))


_DISC = _soft_disc(64)


def _light_spot(image, x, y, width, height, colour, opacity):
    size = (max(round(width), 1), max(round(height), 1))
    mask = _DISC.resize(size, Image.BILINEAR).point(lambda value: round(value * opacity))
    image.paste(colour, (round(x - size[0] / 2), round(y - size[1] / 2)), mask)


def steam(x, y, height, width=30, wisps=11, colour="#fff6ee"):
    """Rises from a cup there, in shares of the picture. `height` and `width` are pixels."""

    def rise(image, time):
        for i in range(wisps):
            age = (time * 2 + i / wisps) % 1
            side = math.sin(2 * math.pi * (age * 1.1 + i * 0.37)) * width * (0.15 + 0.5 * age)
            size = width * (0.5 + 1.3 * age)
            _light_spot(
                image,
                x * image.width + side,
                y * image.height - height * age,
                size,
                size * 1.5,
                colour,
                0.62 * math.sin(math.pi * age) ** 1.2,
            )
        return image

    return rise


def falling(count, seed, size=(2.5, 7), colour="#ffffff", opacity=0.85):
    """Snow: the larger flakes are nearer, and fall faster."""
    dice = random.Random(seed)
    flakes = [(dice.random(), dice.random(), dice.random() ** 2, dice.random()) for _ in range(count)]

    def fall(image, time):
        for x, y, near, phase in flakes:
            down = (y + time * (1 if near < 0.5 else 2)) % 1
            width = size[0] + (size[1] - size[0]) * near
            side = 0.02 * wave(time, 1, phase) + 0.008 * wave(time, 2, phase)
            _light_spot(
                image, (x + side) * image.width, (down * 1.04 - 0.02) * image.height, width, width, colour, opacity
            )
        return image

    return fall


def bubbles(count, seed):
    dice = random.Random(seed)
    each = [
        (dice.choice((dice.uniform(0, 0.2), dice.uniform(0.8, 1))), dice.random(), dice.random()) for _ in range(count)
    ]

    def rise(image, time):
        for x, phase, size in each:
            up = (time + phase) % 1
            side = 0.012 * wave(time, 2, phase)
            width = 5 + 9 * size
            place = ((x + side) * image.width, (1.03 - up * 1.06) * image.height)
            _light_spot(image, *place, width, width, "#d8fbff", 0.5)
            _light_spot(image, place[0] - width / 6, place[1] - width / 6, width / 2.4, width / 2.4, "#ffffff", 0.9)
        return image

    return rise


def drifting(count, seed, colours, size=(8, 30), opacity=0.3):
    """Lights out of focus, close to the camera."""
    dice = random.Random(seed)
    each = [
        (dice.random(), dice.random(), dice.random(), dice.choice(colours), dice.uniform(*size)) for _ in range(count)
    ]

    def drift(image, time):
        for x, y, phase, colour, width in each:
            place = (
                (x + 0.015 * wave(time, 1, phase)) * image.width,
                ((y - time + phase) % 1 * 1.1 - 0.05) * image.height,
            )
            _light_spot(image, *place, width, width, colour, opacity * (0.6 + 0.4 * wave(time, 2, phase)))
        return image

    return drift

"""Reads what the cast files say about looks and pictures. docs/cast.md describes them."""

import re
from typing import NamedTuple

from .figure.accessories import ACCESSORIES, HATS
from .figure.body import BUILDS
from .figure.clothes.bottoms import BOTTOMS
from .figure.clothes.cloth import PATTERNS
from .figure.clothes.tops import TOPS
from .figure.eyes import EYE_SHAPES
from .figure.features import MARKS, SKULLS
from .figure.hair import STYLES
from .figure.moods import MOODS
from .figure.poses import POSES
from .figure.props import ON_THE_TABLE, PROPS
from .framing import FRAMINGS


class CastError(Exception):
    """A fault in a cast file. Its text names the file, and with it the character."""


class Item(NamedTuple):
    """Something with a colour: a hair style, a garment, an accessory."""

    word: str
    colour: str
    pattern: str = ""


class Picture(NamedTuple):
    key: str  # portrait, cg1 ..., cg-date-finished
    place: str
    light: str
    framing: str
    pose: str
    mood: str
    top: Item
    wears: tuple
    prop: str
    before_her: str = ""  # On the table that she leans on.


class Looks(NamedTuple):
    """All that her drawings depend on, apart from a picture's own line."""

    name: str
    looks_age: int
    colour: str
    skin: str
    lips: str
    face: str
    marks: tuple
    eyes: Item
    hair: Item
    build: str
    top: Item
    bottom: Item
    wears: tuple


class Person(NamedTuple):
    id: int
    file: str
    looks: Looks
    pictures: tuple


def read_cast(folder):
    return sorted((read_person(path) for path in folder.glob("*.person")), key=lambda person: person.id)


def read_person(path):
    fields = _Fields(re.findall(r"^([\w-]+):[ \t]*(.*(?:\n .*)*)", path.read_text(encoding="utf-8"), re.MULTILINE))
    try:
        looks = _looks(fields)
        keys = ["portrait", *(f"cg{number}" for number in range(1, int(fields["pictures"]))), "cg-date-finished"]
        pictures = tuple(picture_of(key, fields[key], looks) for key in keys)
        _check_variety(pictures)
        return Person(int(fields["id"]), path.name, looks, pictures)
    except ValueError as fault:
        raise CastError(f"{path.name}: {fault}") from None


class _Fields(dict):
    def __missing__(self, key):
        raise ValueError(f'"{key}" is missing')


def _listed(text):
    return [" ".join(part.split()) for part in text.split(",")]


def _word(word, known, kind):
    if word not in known:
        raise ValueError(f'"{word}" is no {kind}')
    return word


def _colour(text):
    if not re.fullmatch("#[0-9a-fA-F]{6}", text):
        raise ValueError(f'"{text}" is no colour')
    return text


def _item(text, known, kind):
    word, colour, pattern = [*text.split(), "", "", ""][:3]
    return Item(_word(word, known, kind), _colour(colour), pattern and _word(pattern, PATTERNS, "pattern"))


def _looks(fields):
    face, *marks = _listed(fields["face"])
    wears = [] if fields["wears"] == "nothing" else _listed(fields["wears"])
    return Looks(
        name=fields["name"],
        looks_age=int(fields.get("looks-age") or fields["age"]),
        colour=_colour(fields["colour"]),
        skin=_colour(fields["skin"]),
        lips=_colour(fields["lips"]),
        face=_word(face, SKULLS, "face"),
        marks=tuple(_word(mark, MARKS, "mark") for mark in marks),
        eyes=_item(fields["eyes"], EYE_SHAPES, "eye shape"),
        hair=_item(fields["hair"], STYLES, "hair style"),
        build=_word(fields["build"], BUILDS, "build"),
        top=_item(fields["top"], TOPS, "top"),
        bottom=_item(fields["bottom"], BOTTOMS, "bottom"),
        wears=tuple(_item(text, ACCESSORIES, "accessory") for text in wears),
    )


def picture_of(key, text, looks):
    parts = _listed(text)
    if len(parts) < 5:
        raise ValueError(f"{key} needs place, light, framing, pose and mood")
    place, light, framing, pose, mood, *extras = parts
    top, wears, prop, before_her = looks.top, looks.wears, "", ""
    for extra in extras:
        verb, _, rest = extra.partition(" ")
        if verb == "holding":
            prop = _word(rest, PROPS, "prop")
        elif verb == "over":
            before_her = _word(rest, ON_THE_TABLE, "thing for a table")
        elif verb == "wearing":
            item = _item(rest, ACCESSORIES, "accessory")
            wears = (*(worn for worn in wears if not (item.word in HATS and worn.word in HATS)), item)
        else:
            top = _item(extra, TOPS, "top")
    if pose != "table" and bool(prop) != bool(POSES[_word(pose, POSES, "pose")].holder):
        raise ValueError(f'{key}: the pose "{pose}" ' + ("has no hand free for a prop" if prop else "needs a prop"))
    if before_her and pose != "table":
        raise ValueError(f'{key}: the pose "{pose}" has no table')
    framing, mood = _word(framing, FRAMINGS, "framing"), _word(mood, MOODS, "mood")
    return Picture(key, place, light, framing, pose, mood, top, wears, prop, before_her)


def _check_variety(pictures):
    seen = {}
    for picture in pictures:
        first = seen.setdefault((picture.pose, picture.place), picture)
        if first is not picture:
            raise ValueError(f"{first.key} and {picture.key} share pose and place")

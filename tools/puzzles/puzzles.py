"""Reads the list of puzzle pictures, src/album/content/puzzles/puzzles.list, which explains itself."""

import re
from typing import NamedTuple

from gatherings.picture import Guest, Spot
from drawing import places
from drawing.cast import CastError, picture_of

from .festive import FESTIVE


class Puzzle(NamedTuple):
    id: int
    place: str
    light: str
    festive: tuple
    guests: tuple  # Each with the spot where she stands, the farthest first.


def read_puzzles(file, cast):
    people = {person.id: person for person in cast}
    puzzles = []
    for number, line in enumerate(file.read_text(encoding="utf-8").splitlines(), 1):
        text = line.split("#", 1)[0].strip() if line.startswith("#") else line.strip()
        try:
            if text and line.startswith(" "):
                guest = _guest(text, people, puzzles[-1])
                puzzles[-1] = puzzles[-1]._replace(guests=(*puzzles[-1].guests, guest))
            elif text:
                puzzles.append(_puzzle(text))
                if puzzles[-1].id != len(puzzles):
                    raise ValueError("the pictures count from 1, without a gap")
        except (KeyError, ValueError) as fault:
            raise CastError(f"{file.name}:{number}: {fault}") from None
    return puzzles


def _puzzle(text):
    match = re.fullmatch(r"(\d+): ([\w-]+), ([\w-]+)((?:, [\w-]+)*)", text)
    if not match:
        raise ValueError("expected a number, a place, a light, and what is special")
    number, place, light, festive = match.groups()
    festive = tuple(festive.split(", ")[1:])
    for word, known in ((place, places.PLACES), (light, places.LIGHTS), *((word, FESTIVE) for word in festive)):
        if word not in known:
            raise ValueError(f'"{word}" has no drawing')
    return Puzzle(int(number), place, light, festive, ())


def _guest(text, people, puzzle):
    match = re.fullmatch(r"(\d+) at ([\d.]+) ([\d.]+) ([\d.]+): (.*)", text)
    if not match:
        raise ValueError("expected a character, where she is, and what she does")
    npc, *place, deed = match.groups()
    looks = people[int(npc)].looks
    picture = picture_of(f"puzzle{puzzle.id}", f"{puzzle.place}, {puzzle.light}, waist, {deed}", looks)
    return Guest(looks, picture), Spot(*map(float, place))

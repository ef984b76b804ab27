"""The command line: tools/make-films --help."""

import argparse
from pathlib import Path

from drawing.cast import read_cast

from .build import build
from .films import FILMS, SIZE

CAST_FOLDER = Path(__file__).resolve().parents[2] / "src/dating/content/cast"


def _arguments():
    parser = argparse.ArgumentParser(prog="make-films", description="Makes the animated pictures.")
    commands = parser.add_subparsers(dest="command", required=True)

    building = commands.add_parser("build", help="all that the game shows")
    building.add_argument("hear", type=Path, help="the program that plays scores")
    building.add_argument("assets", type=Path)
    building.add_argument("cache", type=Path)

    strip = commands.add_parser("strip", help="some frames of one film, side by side")
    strip.add_argument("number", type=int, choices=FILMS)
    strip.add_argument("file", type=Path, help="for example strip.png")
    strip.add_argument("--frames", type=int, default=5)
    return parser.parse_args()


def _strip(number, file, frames):
    from PIL import Image

    film = FILMS[number]({person.id: person for person in read_cast(CAST_FOLDER)})
    sheet = Image.new("RGB", (SIZE[0] * frames, SIZE[1]))
    for i in range(frames):
        sheet.paste(film.frame(i / frames), (i * SIZE[0], 0))
    sheet.save(file)


def main():
    arguments = _arguments()
    if arguments.command == "strip":
        return _strip(arguments.number, arguments.file, arguments.frames)
    made = build(read_cast(CAST_FOLDER), arguments.hear, arguments.assets, arguments.cache)
    if made:
        print(f"{made} new films")


main()

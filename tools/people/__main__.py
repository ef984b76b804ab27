"""The command line: tools/draw-people --help."""

import argparse
import sys
from pathlib import Path

from drawing.cast import CastError, read_cast

from .build import build
from .sheets import KINDS, contact_sheet

CAST_FOLDER = Path(__file__).resolve().parents[2] / "src/dating/content/cast"


def _arguments():
    parser = argparse.ArgumentParser(prog="draw-people", description="Draws the pictures of the cast.")
    parser.add_argument("-j", dest="processes", type=int, help="how many processes draw; all cores if not given")
    commands = parser.add_subparsers(dest="command", required=True)

    building = commands.add_parser("build", help="all pictures that the game shows")
    building.add_argument("folder", type=Path)
    building.add_argument("cache", type=Path)

    sheet = commands.add_parser("sheet", help="a contact sheet")
    sheet.add_argument("kind", choices=KINDS)
    sheet.add_argument("file", type=Path, help="for example sheet.png")
    sheet.add_argument("ids", type=int, nargs="*", help="of whom; everybody if not given")
    sheet.add_argument("--columns", type=int, default=8)
    sheet.add_argument("--width", type=int, default=240, help="of one picture; 768 is full size")
    return parser.parse_args()


def main():
    arguments = _arguments()
    cast = read_cast(CAST_FOLDER)
    if arguments.command == "build":
        drawn = build(cast, arguments.folder, arguments.cache, arguments.processes)
        if drawn:
            print(f"{drawn} new drawings")
        return
    chosen = [person for person in cast if not arguments.ids or person.id in arguments.ids]
    if not chosen:
        raise CastError("nobody has such an id")
    contact_sheet(chosen, arguments.kind, arguments.columns, arguments.width, arguments.processes).save(arguments.file)


try:
    main()
except CastError as fault:
    sys.exit(str(fault))

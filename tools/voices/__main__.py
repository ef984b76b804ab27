"""The command line: tools/speak --help."""

import argparse
import subprocess
import sys
from pathlib import Path

from .build import build, read_lines
from .speech import LANGUAGES, VOICES, speak


def _arguments():
    parser = argparse.ArgumentParser(prog="speak", description="Speaks the voiced lines of the stories.")
    commands = parser.add_subparsers(dest="command", required=True)

    building = commands.add_parser("build", help="all that the game plays")
    building.add_argument("list", help="check-stories, and its folder", nargs=2)
    building.add_argument("folder", type=Path)
    building.add_argument("cache", type=Path)

    trying = commands.add_parser("try", help="one text")
    trying.add_argument("voice", choices=VOICES)
    trying.add_argument("language", choices=LANGUAGES)
    trying.add_argument("text")
    trying.add_argument("file", help="for example line.ogg")
    return parser.parse_args()


def main():
    arguments = _arguments()
    if arguments.command == "try":
        return speak(arguments.text, arguments.language, arguments.voice, arguments.file)
    listed = subprocess.run([*arguments.list, "--spoken"], capture_output=True, text=True, check=False)
    if listed.returncode:
        sys.exit(listed.stderr)
    spoken = build(read_lines(listed.stdout), arguments.folder, arguments.cache)
    if spoken:
        print(f"{spoken} new voice lines")


main()

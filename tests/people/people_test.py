"""The tool that draws the cast: what it refuses, what it makes, and what it makes again."""

import re
import tempfile
import unittest
from pathlib import Path

from PIL import Image

from people.build import build
from drawing.cast import CastError, read_cast, read_person
from drawing.figure.turning import towards_us

# Of all the cast she has the fewest pictures.
POPPY = (Path(__file__).parents[2] / "src/dating/content/cast/97-poppy.person").read_text(encoding="utf-8")


def with_line(key, value):
    """Her file with another value for a key, or without the key."""
    return re.sub(rf"^{key}:.*\n", f"{key}: {value}\n" if value else "", POPPY, flags=re.MULTILINE)


class PeopleTest(unittest.TestCase):
    def setUp(self):
        self.folder = Path(self.enterContext(tempfile.TemporaryDirectory()))
        self.pictures = self.folder / "pictures"

    def build(self, text):
        (self.folder / "97-poppy.person").write_text(text, encoding="utf-8")
        return build(read_cast(self.folder), self.pictures, self.folder / "cache", processes=2)

    def test_a_fault_stops_the_build_and_names_her(self):
        portrait = re.search("^portrait: (.*)", POPPY, re.MULTILINE)[1]
        for key, value, complaint in (
            ("cg1", "", '"cg1" is missing'),
            ("skin", "pink", '"pink" is no colour'),
            ("hair", "mohawk #112233", '"mohawk" is no hair style'),
            ("cg1", "moon, day, waist, wave, smiling", '"moon" is no place'),
            ("cg1", "park, day, waist", "needs place, light"),
            ("cg1", "park, day, waist, hold, smiling", "needs a prop"),
            ("cg1", "park, day, waist, wave, smiling, holding cup", "no hand free"),
            ("cg1", portrait, "share pose and place"),
        ):
            with self.subTest(complaint), self.assertRaisesRegex(CastError, f"^97-poppy.person: .*{complaint}"):
                self.build(with_line(key, value))

    def test_a_hat_replaces_her_hat(self):
        path = self.folder / "97-poppy.person"
        path.write_text(with_line("cg1", "park, day, full, hips, sad, wearing cap #112233"), encoding="utf-8")
        self.assertEqual([item.word for item in read_person(path).pictures[1].wears], ["cap"])

    def test_a_turned_head_moves_the_face_and_nothing_beside_it(self):
        steps = '<path d="M{x} 10l10-5h4v6q1 2 3 4a5 5 0 0 1 2 2z" fill="red"/>'
        self.assertEqual(
            towards_us(steps.format(x=200)),
            '<path d="M200.0 10.0L210.0 5.0L214.0 5.0L214.0 11.0Q215.0 13.0 217.0 15.0A5.0 5.0 0 0 1 219.0 17.0Z"'
            ' fill="red"/>',
        )
        nose = float(re.search(r"M(\S+)", towards_us(steps.format(x=25)))[1])
        in_a_group = towards_us('<g transform="translate(25 10) scale(2 2)"><path d="M0 0L1 1"/></g>')
        self.assertLess(nose, 10)
        self.assertAlmostEqual(25 + 2 * float(re.search(r"M(\S+)", in_a_group)[1]), nose, delta=0.2)

    def test_every_picture_has_its_size_and_a_changed_line_redraws_one(self):
        self.assertEqual(self.build(POPPY), 4)
        for name, size in {
            "profile-avatar": (160, 160),
            "profile-avatar-blurred": (64, 64),
            "profile": (900, 400),
            "profile-thumbnail": (192, 256),
            "swipe": (768, 768),
            "cg1": (768, 1024),
            "cg1-thumbnail": (192, 256),
            "cg-date-finished": (768, 1024),
            "carousel-profile": (256, 256),
            "carousel-full": (1024, 1024),
            "carousel-full-blur": (1024, 1024),
        }.items():
            with self.subTest(name), Image.open(self.pictures / f"npc97-{name}.webp") as image:
                self.assertEqual(image.size, size)

        before = (self.pictures / "npc97-cg1.webp").read_bytes()
        self.assertEqual(self.build(with_line("tag", "Other words")), 0)
        self.assertEqual(self.build(with_line("cg1", "park, rain, seated, chin, sad")), 1)
        self.assertNotEqual((self.pictures / "npc97-cg1.webp").read_bytes(), before)
        self.assertEqual(self.build(with_line("pictures", "1")), 0)
        self.assertFalse((self.pictures / "npc97-cg1.webp").exists())


if __name__ == "__main__":
    unittest.main()

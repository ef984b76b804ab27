"""Contact sheets, for looking at many pictures at once. They are drawn afresh and touch no cache."""

from multiprocessing import Pool

from PIL import Image, ImageDraw

from drawing.cast import picture_of
from drawing.figure.moods import MOODS
from drawing.figure.poses import POSES
from drawing.picture import compose
from drawing.stage import SHEET

from .cuts import portrait_images


def _story(person):
    return [(person, picture) for picture in person.pictures]


def _portrait(person):
    return [(person, person.pictures[0])]


def _poses(person):
    lines = {pose: f"cafe, day, waist, {pose}, smiling" for pose in POSES}
    return [
        (person, picture_of(pose, line + ", holding cup" * bool(POSES[pose].holder), person.looks))
        for pose, line in lines.items()
    ]


def _moods(person):
    return [(person, picture_of(mood, f"cafe, day, close, crossed, {mood}", person.looks)) for mood in MOODS]


KINDS = {"portraits": _portrait, "avatars": _portrait, "pictures": _story, "poses": _poses, "moods": _moods}


def contact_sheet(cast, kind, columns, width, processes=None):
    """`width` is that of one picture, in pixels."""
    cells = [(kind, width, *cell) for person in cast for cell in KINDS[kind](person)]
    with Pool(processes) as pool:
        images = pool.starmap(_cell, cells, chunksize=1)
    height = images[0].height
    sheet = Image.new("RGB", (width * min(columns, len(images)), height * -(-len(images) // columns)))
    for i, image in enumerate(images):
        sheet.paste(image, (i % columns * width, i // columns * height))
    return sheet


def _cell(kind, width, person, picture):
    if kind == "avatars":
        image = portrait_images(person.looks, picture)["profile-avatar"].resize((width, width), Image.LANCZOS)
    else:
        image = compose(person.looks, picture, resolution=width / SHEET[2]).image
    label = str(person.id) if picture.key == "portrait" else f"{person.id} {picture.key}"
    pen = ImageDraw.Draw(image)
    pen.rectangle((0, 0, pen.textlength(label) + 5, 12), fill="white")
    pen.text((3, 1), label, fill="black")
    return image

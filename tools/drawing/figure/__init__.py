"""A person, drawn from parts. `assembly.py` puts them together.

She is always drawn in three-quarter view, facing right and lit from there: her near side is on the left, her far side
on the right. A picture mirrors the whole figure to turn her. There are two spaces:

- head space: the origin is on the eye line in the middle of the skull; crown at y -104, chin at about (22, 110);
- body space: the origin is the pit of the neck; waist at y 225, hips 350, knees 660, soles 990.
"""

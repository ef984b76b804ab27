"""Draws the people of the story, and the places where they are seen, from the cast files. See docs/pictures.md."""

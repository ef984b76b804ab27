"""Draws the pictures of the cast, and cuts them as the game asks for them. See docs/pictures.md."""

"""Draws the rooms that the player does up, piece by piece. See docs/pictures.md."""

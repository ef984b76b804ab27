"""Draws pictures of several people: the art of events. `docs/pictures.md` tells about it."""

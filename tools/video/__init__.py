"""Makes the animated pictures from the drawings of the cast: see docs/films.md."""

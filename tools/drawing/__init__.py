"""People, places and things, for every tool that draws: the cast, rooms, puzzles, gatherings, backdrops and films."""

"""Speaks the voiced lines of the stories: see docs/voices.md."""

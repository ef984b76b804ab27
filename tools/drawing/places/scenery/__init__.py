"""Scenery that many places share. Unless it says otherwise, a thing is placed by the middle of its foot."""

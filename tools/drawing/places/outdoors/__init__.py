"""The places out of doors. Each function paints one on a canvas, from the back to the front."""

"""The places indoors. Each function paints one on a canvas, from the back to the front."""

"""Stains on floors and tables, drawn in pale grey: the game tints them with what was spilt. Their pivot is their middle."""
import math

from shapes import oval, smooth


def blot(lobes, drops):
    """A puddle seen from above the floor's edge; each lobe is how far it ran that way."""
    def draw(d):
        points = []
        for i, reach in enumerate(lobes):
            for turn, part in ((0, reach), (0.5, 29)):
                angle = (i + turn) * 2 * math.pi / len(lobes)
                points.append((math.cos(angle) * part * 1.15, math.sin(angle) * part * 0.44))
        d.form(smooth(points, pull=1.2), "#e9e7ee", 3, glint=0)
        for x, y, r in drops:
            d.form(oval(x, y, r, r * 0.55), "#e9e7ee", 1.5, glint=0)
        d.gleam(smooth([(-28, -1), (-18, -7), (4, -9), (-4, -5), (-18, 1)]), 0.95)
    return draw


PICTURES = {
    "Blot1": blot([50, 40, 44, 36, 52, 38, 40], [(-58, 16, 7), (62, -11, 6)]),
    "Blot2": blot([42, 46, 36, 50, 40, 44], [(-54, -12, 8), (56, 15, 5)]),
    "Blot3": blot([38, 44, 50, 38, 42, 40, 46, 40], [(60, 4, 7), (-60, -2, 5), (49, 19, 4)]),
}

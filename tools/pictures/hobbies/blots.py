"""Stains on floors and tables. They are pale grey, because the game tints them with the colour of the spilt food or drink. Their
pivot is below them, so that none hangs over the floor's edge."""
import math

from shapes import oval, smooth


def blot(lobes, lean, drops):
    """A puddle on the floor, seen from the front, with several lobes."""
    def draw(d):
        points = []
        for i in range(36):
            angle = i * math.pi / 18
            r = 1 + 0.13 * math.cos(lobes * angle + lean) + 0.08 * math.cos(2 * angle + 2 * lean) + 0.05 * math.cos(3 * angle)
            points.append((math.cos(angle) * r * 45, math.sin(angle) * r * 18 - 22))
        d.form(smooth(points), "#e9e7ee", 3, glint=0)
        for x, y, r in drops:
            d.form(oval(x, y - 22, r, r * 0.55), "#e9e7ee", 1.5, glint=0)
        d.gleam(smooth([(-28, -23), (-18, -29), (4, -31), (-4, -27), (-18, -21)]), 0.95)
    return draw


def on_board(d):
    """A smaller stain, which fits on the front of a shelf's board."""
    with d.placed(0, -12.5, scale=0.48):
        blot(5, 2.2, [(-58, 3, 6), (61, 0, 5)])(d)


PICTURES = {
    "Blot1": blot(5, 0.4, [(-58, 13, 7), (61, -10, 6)]),
    "Blot2": blot(6, 2.2, [(-54, -13, 8), (56, 15, 5)]),
    "Blot3": blot(7, 4.1, [(60, 5, 7), (-62, -2, 5), (49, 19, 4)]),
    "BlotOnBoard": on_board,
}

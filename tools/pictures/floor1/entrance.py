"""The revolving door in the big window."""
import math

from colours import shade
from drawing import down
from shapes import box, line, oval, polygon

R, HIGH, STEPS = 168, 400, 8
GOLD = "#f0b54a"


def door(step):
    """The door's four leaves in a round cabin of glass. Eight steps are a quarter of a turn."""
    def draw(d):
        d.contact(0, 0, R + 26, 10)
        d.form(oval(0, -10, R + 16, 19), "#8fb8c4", 4)
        d.flat(oval(0, -14, R, 14), "#d9ecef")
        d.path(box(-R, -HIGH, 2 * R, HIGH - 12, 4), "#c9eef8", opacity=0.35)
        leaves = []
        for k in range(4):
            turn = math.radians(k * 90 + step * 90 / STEPS)
            leaves.append((math.sin(turn), math.cos(turn) * R))
        for depth, x in sorted(leaves):
            y = depth * 9
            near = (depth + 1) / 2
            pane = polygon([(0, -HIGH + 12, 2), (x, -HIGH + 12 + y, 4), (x, -16 + y, 4), (0, -16, 2)])
            d.path(pane, ("#8fd0e8", "#bfeaf6")[near > 0.5], opacity=0.42 + 0.2 * near)
            d.path(pane, None, shade("coral", 0.25 * (1 - near)), 7 + 5 * near)
            if abs(x) > 40:
                d.line(line((x * 0.22, -196 + y * 0.2), (x * 0.78, -196 + y * 0.8)), GOLD, 6 + 5 * near)
        d.line(line((0, -HIGH + 6), (0.1, -14)), GOLD, 13)
        for s in (-1, 1):
            d.form(box(s * (R + 6) - 13, -HIGH, 26, HIGH - 4, 6), "teal", 4)
            d.line(line((s * (R - 26), -HIGH + 40), (s * (R - 26) + 0.1, -60)), "white", 12, 0.5)
        d.form(box(-R - 34, -HIGH - 62, 2 * R + 68, 74, (34, 34, 10, 10)), "teal", 7)
        d.flat(box(-R - 22, -HIGH - 2, 2 * R + 44, 6, 3), GOLD)
        # The town outside.
        d.form(oval(0, -HIGH - 58, 62), "cream", 5)
        with d.inside(oval(0, -HIGH - 58, 52)):
            d.path(box(-60, -HIGH - 120, 120, 130), down("#8fd6f5", "#d9f3fb"))
            d.form(oval(0, -HIGH + 14, 74, 42), "leaf", 3)
            for x, high, colour in ((-26, 38, "coral"), (4, 52, "butter"), (30, 34, "lilac")):
                d.form(box(x - 12, -HIGH - 22 - high, 24, high, 3), colour, 3)
                d.form(polygon([(x - 16, -HIGH - 20 - high, 2), (x + 16, -HIGH - 20 - high, 2), (x, -HIGH - 38 - high, 3)]), shade(colour, 0.25), 2)
    return draw


PICTURES = {f"Door{i + 1}": door(i) for i in range(STEPS)}

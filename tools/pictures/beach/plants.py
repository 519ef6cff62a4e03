"""Palms, and the plants between them."""
from colours import light, mix, shade
from drawing import down
from home.parts import leaf
from shapes import flower, line, oval, smooth


def frond(d, x, y, length, turn, colour):
    """A palm leaf whose end hangs down. `turn` is its direction in degrees; 0 points to the right."""
    s = -1 if abs(turn) > 90 else 1
    with d.placed(x, y, flip=s < 0, turn=0):
        up = turn if s > 0 else 180 - turn
        with d.placed(turn=-up):
            droop = length * 0.36
            d.form(smooth([(0, 6, 0.3), (length * 0.3, -length * 0.17), (length * 0.68, -length * 0.06), (length, droop, 0),
                           (length * 0.86, droop * 0.8, 0.4), (length * 0.84, droop * 1.22, 0), (length * 0.68, droop * 0.66, 0.4),
                           (length * 0.62, droop * 1.14, 0), (length * 0.48, droop * 0.48, 0.4), (length * 0.4, droop * 0.9, 0),
                           (length * 0.28, droop * 0.3, 0.4), (length * 0.2, droop * 0.6, 0)]), colour, 5)
            d.line(smooth([(4, 2), (length * 0.34, -length * 0.07), (length * 0.7, length * 0.04), (length * 0.95, droop * 0.9)], closed=False),
                   light(colour, 0.3), 4, 0.7)


def trunk(d, path):
    d.line(smooth(path, closed=False), shade("wood", 0.2), 46)
    d.line(smooth([(x - 4, y) for x, y in path], closed=False), "oak", 36)
    for i in range(1, len(path) * 4 - 4):
        k, t = divmod(i / 4, 1)
        a, b = path[int(k)], path[min(int(k) + 1, len(path) - 1)]
        x, y = a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t
        d.line(line((x - 20, y - 3), (x - 2, y + 6), (x + 16, y - 1)), shade("oak", 0.24), 5, 0.75)


def palm(path):
    def draw(d):
        d.contact(path[0][0], 4, 80, 12)
        trunk(d, path)
        crown(d, *path[-1])
    return draw


def crown(d, x, y):
    for turn, length, colour in ((150, 240, "forest"), (28, 250, "forest"), (100, 210, "forest"), (178, 250, "leaf"), (2, 260, "leaf"),
                                 (124, 230, "leaf"), (56, 240, "leaf")):
        frond(d, x, y, length, turn, mix(colour, "teal", 0.12))
    d.form(oval(x, y + 4, 26, 20), "moss", 5)


def hibiscus(d):
    """A bush full of flowers."""
    d.contact(0, 0, 120, 12)
    for x, y, length, turn in ((-60, 0, 120, -52), (-34, 0, 150, -24), (0, 0, 165, 2), (36, 0, 150, 27), (62, 0, 118, 54)):
        leaf(d, x, y, length, turn, "forest" if turn % 2 else "leaf", 0.3)
    for x, y, colour in ((-88, -72, "coral"), (-22, -108, "rose"), (54, -92, "coral"), (96, -52, "marigold"), (8, -48, "marigold")):
        d.form(flower(x, y, 25, 5, 0.25), colour, 3)
        d.flat(oval(x, y, 7), "butter")


PALM = [(0, 0), (16, -190), (58, -380), (130, -560)]
LOW = [(0, 0), (-30, -130), (-90, -260), (-170, -370)]
PICTURES = {"Palm": palm(PALM), "PalmLow": palm(LOW), "Hibiscus": hibiscus}

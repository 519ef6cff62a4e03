"""Friends who sit are seen from the front. Their thighs point towards us, so only a lap with two round knees shows. It is drawn
onto the torso, and the legs hang down behind it."""
from colours import shade
from figure.skeleton import HIP_X
from patterns import PRINTS
from shapes import line, mirrored, oval, smooth

KNEE_X = HIP_X + 2.5


def knee(side, grow=0):
    x = side * KNEE_X
    return smooth([(x, -24 - grow), (x + 16 + grow, -19), (x + 21 + grow, -2), (x + 17 + grow, 13), (x, 18 + grow),
                   (x - 17 - grow, 13), (x - 21 - grow, -2), (x - 16 - grow, -19)])


def draw_knees(d, colour, grow=0):
    """Draws the knees over the torso, whose lower edge is at y = 0, and their shadows on the shins."""
    for side in (-1, 1):
        d.flat(oval(side * HIP_X, 11 + grow, 15, 13), "ink", 0.16)
    for side in (-1, 1):
        d.form(knee(side, grow), colour, 4, glint=0.24)


def draw_skirt(d, outfit):
    """A skirt lies over both knees and falls a little way down from them."""
    hem = 16 + outfit.skirt * 0.34
    wide = 47 + outfit.skirt * 0.24
    d.flat(smooth(mirrored([(0, 4), (32, 4), (34, hem + 4), (0, hem + 7)])), "ink", 0.14)
    for side in (-1, 1):
        d.flat(oval(side * 20, -19, 25, 10), "ink", 0.1)
    lap = smooth(mirrored([(0, -25), (26, -26), (43, -17), (wide, 0), (wide + 3, hem - 3, 0.5), (KNEE_X + 4, hem + 4),
                           (0, hem)]))
    d.form(lap, outfit.top, 5)
    with d.inside(lap):
        if outfit.pattern:
            PRINTS[outfit.pattern](d, (-80, -30, 80, 46), outfit.print)
        d.line(line((0, -16), (1, 2), (0, hem)), shade(outfit.top, 0.2), 3.4, 0.7)
        for side in (-1, 1):
            x = side * (KNEE_X + 2)
            d.flat(oval(x - 2, -8, 16, 11), "white", 0.2)
            d.line(line((x - 19, 4), (x, 13), (x + 19, 4)), shade(outfit.top, 0.26), 4, 0.6)
        d.line(line((-wide - 8, hem - 5), (-KNEE_X, hem + 2), (0, hem - 1), (KNEE_X, hem + 2), (wide + 8, hem - 5)),
               outfit.trim, 5.5)

"""Parts that many kinds of food share: bowls and oven dishes, heaps, noodles, and the vegetables on top."""
import math

from colours import light, shade
from shapes import box, heart, line, oval, polygon, smooth

RIM = 30        # height of a bowl's rim in pixels


def spots(d, places, size, colours, flat=0.8):
    """Draws small soft pieces, with `colours` in turn."""
    for i, (x, y) in enumerate(places):
        d.form(oval(x, y, size, size * flat), colours[i % len(colours)], size * 0.25)


def heap(colour, height=22, half=34, foot=-RIM):
    """Returns a function that draws a heap in a bowl. Its field `outline` is the heap's shape, for things that lie on it."""
    outline = smooth([(-half, foot), (-half * 0.66, foot - height * 0.8), (0, foot - height), (half * 0.66, foot - height * 0.8),
                      (half, foot), (0, foot + 6)])

    def draw(d):
        d.form(outline, colour, 3)
    draw.outline = outline
    return draw


def bowl(d, colour, content, sign=None, half=40):
    """Draws a bowl and its contents. `content` draws these; the bowl's front hides their lower end."""
    d.flat(oval(0, -RIM, half, 7.5), shade(colour, 0.3))
    content(d)
    d.form(smooth([(-half, -RIM, 0), (0, -RIM + 7.5), (half, -RIM, 0), (half * 0.7, -5), (half * 0.36, 0, 0.4),
                   (-half * 0.36, 0, 0.4), (-half * 0.7, -5)]), colour, 4)
    if sign:
        d.flat(sign, light(colour, 0.6))
    d.point("fireproof", 0, -RIM / 2)


def oven_dish(d, colour, content):
    """Draws an oven dish with two handles. `content` draws the crust along its upper edge."""
    for s in (-1, 1):
        d.form(box(s * 47 - 9, -27, 18, 9, 4), shade(colour, 0.1), 1.5)
    d.flat(oval(0, -28, 43, 7), shade(colour, 0.3))
    content(d)
    d.form(smooth([(-43, -27, 0), (0, -20), (43, -27, 0), (38, -4), (26, 0, 0.5), (-26, 0, 0.5), (-38, -4)], pull=0.8), colour, 4)
    for x in (-20, 0, 20):
        d.flat(heart(x, -9, 8), light(colour, 0.5))
    d.point("fireproof", 0, -14)


def crust(d, colour, y=-28, half=40, up=11):
    """Draws a crust of baked cheese, with an uneven edge and brown spots."""
    d.form(smooth([(-half, y), (-half * 0.7, y - up), (-half * 0.3, y - up * 0.8), (0, y - up * 1.2), (half * 0.4, y - up * 0.8),
                   (half * 0.75, y - up), (half, y), (0, y + 6)]), colour, 2.5)
    d.stamp(oval(0, 0, 4, 2.2), shade(colour, 0.16), [(-half * 0.6, y - 3), (-half * 0.1, y - 7), (half * 0.45, y - 3)])


def noodles(d, colour="butter", height=20, half=34, foot=-RIM):
    """Draws a heap of noodles in loops."""
    mound = heap(colour, height, half, foot)
    mound(d)
    with d.inside(mound.outline):
        for i in range(7):
            x = -half + 5 + i * (half * 2 - 10) / 6
            d.line(line((x - 9, foot + 2), (x - 3, foot - height * 0.7), (x + 6, foot - height * 0.8), (x + 10, foot + 2)),
                   shade(colour, 0.16), 2.2)
    d.line(line((half * 0.5, foot - height * 0.5), (half * 0.98, foot - 4), (half * 0.9, foot + 8)), colour, 4.5)


def broccoli(d, x, y, size=1.0, colour="forest", stalk="leaf"):
    with d.placed(x, y, scale=size):
        d.form(smooth([(-6, -20, 0.3), (6, -20, 0.3), (5, -2), (0, 0), (-5, -2)]), stalk, 2)
        d.form(smooth([(-17, -20), (-19, -30), (-10, -38), (0, -42), (11, -38), (19, -29), (16, -19), (7, -16), (0, -19), (-8, -16)]),
               colour, 3)
        for px, py in ((-8, -29), (3, -33), (9, -25)):
            d.flat(oval(px, py, 4, 3.2), light(colour, 0.22))


def mushroom(d, x, y, size=1.0, colour="wood"):
    with d.placed(x, y, scale=size):
        d.form(smooth([(-7, -18, 0.3), (7, -18, 0.3), (9, -3), (0, 0), (-9, -3)]), "cream", 2, glint=0)
        d.form(smooth([(-22, -17, 0.4), (-17, -32), (0, -40), (17, -32), (22, -17, 0.4), (0, -13)]), colour, 3.5)
        d.flat(oval(-8, -28, 4, 3), light(colour, 0.45))


def leaves(d, places, size=16, colour="leaf"):
    """Draws small salad leaves. Each place is x, y and an angle in degrees."""
    for x, y, turn in places:
        with d.placed(x, y, turn=turn):
            d.form(smooth([(0, 0, 0.3), (size * 0.5, -size * 0.4), (size * 0.42, -size * 0.85), (0, -size), (-size * 0.42, -size * 0.85),
                           (-size * 0.5, -size * 0.4)]), colour, 1.5)
            d.line(line((0, -2), (0.2, -size * 0.75)), light(colour, 0.5), 1.6)


def fried_egg(d, x, y, size=1.0):
    with d.placed(x, y, scale=size):
        d.form(smooth([(-24, 0), (-20, -8), (-6, -10), (8, -12), (24, -7), (25, 2), (12, 6), (0, 4), (-14, 7)]), "white", 2, glint=0)
        d.form(oval(0, -5, 9, 6), "marigold", 2)
        d.gleam(oval(-3, -7, 2.4, 1.6), 0.8)


def tomato_slice(d, x, y, r=8, flat=0.55):
    d.form(oval(x, y, r, r * flat), "cherry", 1.2)
    d.flat(oval(x, y, r * 0.68, r * flat * 0.66), light("coral", 0.2))


def cubes(d, places, size=12, colour="cream"):
    for x, y in places:
        d.form(box(x - size / 2, y - size, size, size, 3), colour, 2.5, glint=0)


def bun(d, x, y, half, colour="oak", seeds=True):
    """Draws the upper half of a roll. y is its lower edge."""
    d.form(smooth([(x - half, y, 0.3), (x - half * 0.9, y - half * 0.5), (x, y - half * 0.86), (x + half * 0.9, y - half * 0.5),
                   (x + half, y, 0.3), (x, y + 2)]), colour, 4)
    if seeds:
        d.stamp(oval(0, 0, 2.2, 1.5), "cream", [(x - half * 0.45, y - half * 0.45), (x - half * 0.05, y - half * 0.62),
                                                (x + half * 0.4, y - half * 0.44), (x + half * 0.1, y - half * 0.3)])


def frill(x0, x1, y, depth, count):
    """Returns the outline of a wavy band, as for lettuce or icing."""
    step = (x1 - x0) / count
    low = [(x1 - i * step / 2, y + (depth if i % 2 else depth * 0.3)) for i in range(count * 2 + 1)]
    return smooth([(x0, y - 3, 0.3), (x1, y - 3, 0.3)] + low)


def sprinkles(d, places, colours=("white", "butter", "sky", "mint")):
    for i, (x, y) in enumerate(places):
        a = math.radians(i * 67)
        d.line(line((x - math.cos(a) * 2.4, y - math.sin(a) * 2.4), (x + math.cos(a) * 2.4, y + math.sin(a) * 2.4)),
               colours[i % len(colours)], 2.8)


def steam(d, x, y):
    for s, dx in ((1, -8), (-1, 6)):
        d.line(line((x + dx, y), (x + dx + s * 5, y - 9), (x + dx, y - 18)), "white", 3.6, 0.65)


def wedge(width, height, back=10):
    """Returns the outlines of a piece of cake or cheese: its cut side, and its upper surface."""
    w = width / 2
    return (polygon([(-w, 0, 4), (-w, -height, 3), (w, -height, 3), (w, 0, 4)]),
            polygon([(-w, -height, 2), (w * 0.5, -height - back, 4), (w, -height, 2)]))

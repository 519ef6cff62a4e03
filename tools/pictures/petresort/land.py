"""The valley of the resort: a rosy morning sky, soft hills with blossoming orchards, a mint-green meadow and the pond."""
import math

from colours import mix, shade
from drawing import down
from horizon import sky, slice_of
from shapes import box, flower, heart, line, oval, smooth


def ridge(d, heights, colours):
    """Hills, 20 units wide, which are repeated side by side."""
    step = 2000 / len(heights)
    points = [(-1000 + i * step, -heights[i % len(heights)]) for i in range(-2, len(heights) + 3)]
    d.path(smooth([(points[0][0], 20, 0), *points, (points[-1][0], 20, 0)]), down(*colours))
    return points


def blossoming(d, x, y, size, colour):
    d.line(line((x, y), (x, y - size * 0.9)), mix("walnut", colour, 0.3), size * 0.16)
    for dx, dy, r in ((-0.42, -1.1, 0.5), (0.42, -1.14, 0.48), (0, -1.5, 0.56)):
        d.form(oval(x + dx * size, y + dy * size, r * size), colour, size * 0.06)


def hills(d):
    slice_of(d)
    with d.inside(box(-1020, -640, 2040, 660)):
        ridge(d, (430, 540, 450, 600, 480), ("#cbb6ea", "#e3c6e6", "#f5d5dc"))
        ridge(d, (300, 380, 270, 350), ("#a6d8d0", "#bfe5cf", "#d7efcf"))
        for i in range(15):
            x, row = -930 + (i * 397) % 1860, i % 3
            blossoming(d, x, -215 + row * 34 + 16 * math.sin(x / 160), 34 + row * 7, ("#f9c3d4", "#f7b2c9", "#fbd7de")[i % 3])
        ridge(d, (150, 205, 165, 120, 190), ("#8fd3a6", "#9edbae", "#aee2b4"))
        for i in range(11):
            x = -900 + (i * 523) % 1800
            blossoming(d, x, -118 + (i * 37) % 40, 62, ("rose", "#ffd0dc", "#f6a6bd", "#fff0ee")[i % 4])


def meadow(d):
    """The meadow with a sandy path and paw prints. 20 units wide; repeated side by side."""
    way = [(-1100 + i * 100, -128 + 9 * math.sin(i * math.tau / 10)) for i in range(23)]
    slice_of(d)
    with d.inside(box(-1020, -215, 2040, 230)):
        d.path(box(-1020, -215, 2040, 230), down("#98dca4", "#7fcf97", "#6cc08d"))
        for i in range(12):
            x, y = -880 + (i * 379) % 1760, -196 + (i * 41) % 60
            d.flat(oval(x, y, 96, 11), "#b5e9b0", 0.5)
        d.path(smooth([*way, (1100, 40, 0), (-1100, 40, 0)]), down("#ffeccd", "#fbdcb2", "#f3cb9a"))
        d.line(smooth(way, closed=False), "white", 7, 0.55)
    for i in range(14):
        x, y = -930 + i * 142, -78 + (36 if i % 2 else 0)
        with d.placed(x, y, 78 if i % 2 else 96, 0.8):
            paw(d, shade("#fbdcb2", 0.14), 0.75)
    for i in range(22):
        x, y = -960 + (i * 311) % 1920, -204 + (i * 29) % 54
        d.form(flower(x, y, 9, 5, 0.3), ("white", "butter", "blush", "lilac")[i % 4], 1.5)
        d.flat(oval(x, y, 3), "marigold")


def paw(d, colour, opacity=1):
    d.flat(smooth([(0, -8), (15, 4), (13, 16), (0, 13), (-13, 16), (-15, 4)]), colour, opacity)
    for x, y, r in ((-19, -8, 6), (-7.5, -20, 6.6), (7.5, -20, 6.6), (19, -8, 6)):
        d.flat(oval(x, y, r, r * 1.25), colour, opacity)


def topiary(kind):
    """A hedge cut into the shape of an animal."""
    def draw(d):
        d.contact(0, 2, 86, 11)
        d.form(box(-56, -62, 112, 62, (8, 8, 18, 18)), "white", 6, glint=0)
        d.form(box(-64, -72, 128, 20, 8), "blush", 4)
        d.form(box(-10, -120, 20, 54, 4), "wood", 3)
        d.form(oval(0, -190, 88, 82), "forest", 9)
        if kind == "Rabbit":
            for s in (-1, 1):
                d.form(smooth([(s * 18, -250), (s * 24, -356), (s * 50, -372), (s * 64, -340), (s * 54, -246)]), "forest", 7)
        else:
            for s in (-1, 1):
                d.form(smooth([(s * 20, -262, 0.4), (s * 66, -332, 0.3), (s * 84, -226, 0.4)]), "forest", 7)
        leaves = [(-58, -214), (-30, -246), (8, -256), (48, -232), (66, -184), (-70, -170), (40, -140), (-34, -136), (0, -150)]
        d.stamp(smooth([(-9, 3), (0, -9), (9, 3)]), "leaf", leaves)
        for s in (-1, 1):
            d.form(flower(s * 30, -200, 15, 5, 0.3), "white", 2)
            d.flat(oval(s * 30, -200, 5), "ink")
        d.form(heart(0, -166, 26), "rose", 2)
    return draw


def bench(d):
    """A long dog as a bench, without its legs. Its back is 0.9 units high."""
    with d.placed(flip=True):
        d.line(smooth([(-160, -84), (-194, -110), (-186, -140)], closed=False), "honeybear", 17)
        d.form(smooth([(-172, -80, 0.4), (-150, -98), (0, -92), (130, -98), (160, -76), (150, -38), (0, -32), (-150, -36)]), "honeybear", 8)
        d.form(box(-128, -100, 236, 18, 9), "coral", 4)
        d.form(smooth([(118, -96), (132, -150), (176, -170), (210, -146), (246, -128), (250, -106), (204, -92), (160, -82)]), "honeybear", 7)
        d.form(smooth([(146, -158), (176, -150), (172, -104), (150, -84), (136, -106)]), "walnut", 5)
        d.flat(oval(200, -140, 6.5, 8), "ink")
        d.flat(oval(198, -143, 2.6), "white")
        d.form(oval(248, -124, 11, 9), "ink", 2)
        d.line(line((206, -106), (224, -100), (238, -106)), "ink", 4)


def bench_legs(step=0):
    """The dog's legs. `step` tells which of them are in front; 0: the dog stands."""
    def draw(d):
        d.room(-170, -60, 340, 66)
        d.contact(0, 2, 170, 10)
        for i, x in enumerate((-124, -84, 96, 136)):
            stride, lift = step * (14 if i % 2 else -14), 7 if step == (1 if i % 2 else -1) else 0
            d.form(smooth([(x - 17, -50), (x + 17, -50), (x + stride + 14, -14 - lift), (x + stride + 20, -lift, 0.3), (x + stride - 22, -lift, 0.3), (x + stride - 15, -14 - lift)]), "honeybear", 4)
    return draw


def mole(step):
    """A mole that comes out of its hill with a find. At `step` 0 it isn't to be seen."""
    def draw(d):
        d.room(-78, -150, 156, 152)
        up = (0, 34, 70, 92)[step]
        if up:
            with d.inside(box(-78, -150, 156, 116)):
                d.form(smooth([(-34, 40 - up), (-36, -18 - up), (0, -52 - up), (36, -18 - up), (34, 40 - up)]), "slate", 6)
                for s in (-1, 1):
                    d.flat(oval(s * 13, -24 - up, 4, 5), "ink")
                    d.form(oval(s * 38, 2 - up, 13, 10), "blush", 3)
                d.form(oval(0, -12 - up, 11, 8), "rose", 2)
                if step == 3:
                    d.line(line((-24, 8 - up), (24, 8 - up)), "white", 10)
                    d.stamp(oval(0, 0, 7), "white", [(-26, 3 - up), (-26, 13 - up), (26, 3 - up), (26, 13 - up)])
        d.form(smooth([(-76, 0, 0.3), (-54, -34), (-20, -44), (22, -42), (56, -32), (76, 0, 0.3)]), "wood", 7)
        d.stamp(oval(0, 0, 5, 4), "walnut", [(-40, -16), (-8, -24), (26, -14), (48, -10), (6, -8)])
    return draw


def reeds(d):
    d.contact(0, 0, 60, 8)
    for x, high, lean in ((-40, 150, -24), (-14, 210, -8), (10, 240, 8), (34, 170, 24)):
        d.line(line((x, 0), (x + lean * 0.3, -high / 2), (x + lean, -high)), "forest", 8)
        d.form(box(x + lean - 10, -high - 34, 20, 62, 10), "walnut", 4)
    for x, lean, high in ((-56, -46, 100), (0, -20, 130), (50, 44, 110)):
        d.form(smooth([(x - 9, 0), (x + lean * 0.4 - 6, -high * 0.6), (x + lean, -high, 0.2), (x + lean * 0.4 + 12, -high * 0.5), (x + 10, 0)]), "leaf", 4)


def balloon(d):
    """A distant balloon shaped like a cat's head."""
    d.line(smooth([(0, -134), (16, -98), (-14, -60), (8, -20), (-2, 0)], closed=False), "plum", 5)
    for s in (-1, 1):
        d.form(smooth([(s * 24, -330, 0.4), (s * 84, -402, 0.3), (s * 108, -274, 0.4)]), "rose", 6)
    d.form(smooth([(0, -350), (96, -320), (130, -240), (84, -160), (0, -132), (-84, -160), (-130, -240), (-96, -320)]), "rose", 10)
    for s in (-1, 1):
        d.flat(oval(s * 44, -246, 9, 12), "ink")
        d.flat(oval(s * 44 - 3, -251, 3.6), "white")
        d.flat(oval(s * 74, -222, 15, 10), "coral", 0.45)
    d.line(line((-16, -220), (0, -208), (16, -220)), "ink", 5)
    for s in (-1, 1):
        d.form(smooth([(0, -122, 0.2), (s * 34, -142, 0.5), (s * 36, -104, 0.5)]), "butter", 4)
    d.form(oval(0, -122, 9), "marigold", 2)


PICTURES = {"Sky": sky("#86c5f3", "#bfe3f6", "#fbe6ec", "#ffd8cf"), "SkyNight": sky("#2a2a68", "#4a4b9c", "#8a78bd", "#c99cc4"), "Hills": hills, "Meadow": meadow,
            "TopiaryCat": topiary("Cat"), "TopiaryRabbit": topiary("Rabbit"), "Reeds": reeds, "Mole1": mole(0), "Mole2": mole(1), "Mole3": mole(2), "Mole4": mole(3), "Bench": bench, "BenchLegs": bench_legs(), "BenchStepsLeft": bench_legs(1), "BenchStepsRight": bench_legs(-1), "Balloon": balloon}

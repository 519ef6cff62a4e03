"""Sun cream, a water pistol, and cups for milkshakes. Drinks are white, because the game tints them."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth

TALL = smooth([(-25, -98, 0.2), (25, -98, 0.2), (27, -70), (17, -30), (8, -18, 0.5), (-8, -18, 0.5), (-17, -30), (-27, -70)])
MUG = polygon([(-29, -86, 7), (29, -86, 7), (25, 0, 12), (-25, 0, 12)])
ROUND = smooth([(-33, -66, 0.2), (33, -66, 0.2), (36, -38), (20, -8), (0, -3), (-20, -8), (-36, -38)])


def straw(d, x, y, colour, lean=14):
    d.line(line((x, y), (x + lean, y - 42)), "white", 9)
    for k in (0.15, 0.45, 0.75):
        d.line(line((x + lean * k, y - 42 * k), (x + lean * (k + 0.1), y - 42 * (k + 0.14))), colour, 8.5)


def glass(d, shape, tint="#d9f5fa"):
    d.path(shape, down((tint, 0.75), ("#bfe9f4", 0.85)))
    d.line(shape, "white", 4, 0.9)


def tall(d):
    straw(d, 6, -74, "coral")
    d.form(smooth([(-22, 0, 0.4), (-6, -8), (-5, -22), (5, -22), (6, -8), (22, 0, 0.4)]), "#d2eef6", 2)
    glass(d, TALL)
    d.form(heart(0, -58, 17), "rose", 2)


def mug(d):
    d.line(smooth([(26, -66), (50, -62), (50, -28), (25, -22)], closed=False), "#bfe3ef", 10)
    straw(d, -2, -60, "teal")
    glass(d, MUG)


def shell(d):
    """A shell as a cup, with a paper umbrella."""
    d.line(line((-12, -40), (-28, -112)), "oak", 4)
    d.form(smooth([(-62, -92, 0.2), (-38, -122), (-26, -126), (-4, -108, 0.2), (-32, -104)]), "marigold", 3)
    straw(d, 10, -50, "plum", 12)
    glass(d, ROUND, "#ffe6ee")
    d.form(oval(0, -1, 19, 5), "#ffc3d2", 2)


def drink(shape, level):
    """A drink that fills the cup up to its rim."""
    def draw(d):
        with d.inside(shape):
            d.path(box(-60, level, 120, 120), down("white", "#e6e3ea"))
            d.path(box(-60, level, 120, 6), "white")
        d.room(-30, level, 60, 40)
    return draw


def shake(shape, level, wide):
    """A thick milkshake with cream on top."""
    def draw(d):
        with d.inside(shape):
            d.path(box(-60, level, 120, 120), down("#ffffff", "#f1edf3"))
            for y in range(level + 16, 0, 20):
                d.line(line((-34, y), (0, y + 9), (34, y - 3)), "white", 6, 0.85)
        w = wide
        d.form(smooth([(-w, level + 4, 0.4), (-w * 1.06, level - 9), (-w * 0.6, level - 20), (w * 0.6, level - 20), (w * 1.06, level - 9), (w, level + 4, 0.4)]), "white", 4, glint=0)
        d.form(smooth([(-w * 0.66, level - 14), (-w * 0.5, level - 32), (0, level - 38), (w * 0.5, level - 32), (w * 0.66, level - 14)]), "white", 4, glint=0)
        d.form(smooth([(-w * 0.34, level - 32), (-w * 0.1, level - 48), (w * 0.14, level - 56, 0.3), (w * 0.34, level - 32)]), "white", 3, glint=0)
    return draw


def sunblock(d):
    """A tube of sun cream, which stands on its lid."""
    d.form(box(-17, -16, 34, 17, 5), "#ff8f7c", 3)
    d.form(smooth([(-20, -14, 0.3), (20, -14, 0.3), (27, -80, 0.2), (-27, -80, 0.2)]), "#ffd15c", 6)
    d.form(box(-29, -86, 58, 10, 4), "#f3b83f", 2)
    d.form(oval(0, -47, 13), "white", 2, glint=0)
    for i in range(8):
        with d.placed(0, -47, turn=i * 45):
            d.line(line((0, -17), (0, -21)), "white", 4)
    d.line(line((-5, -46), (0, -42), (5, -46)), "tangerine", 2.6)


def pistol(d):
    """A water pistol like an elephant. It squirts to the left, out of its trunk."""
    d.form(smooth([(8, -34, 0.4), (36, -36, 0.4), (44, 0, 0.4), (20, 2, 0.4)]), "#3fb9b6", 4)
    d.form(smooth([(-70, -62, 0.3), (-70, -46, 0.3), (-34, -44), (-6, -28), (34, -28), (52, -48), (40, -78), (6, -86), (-24, -72), (-44, -62)]), "#7fb6f2", 6)
    d.form(oval(-70, -54, 5, 10), "#5c8fd0", 2)
    d.form(smooth([(14, -74), (44, -82), (62, -56), (46, -34), (20, -40)]), "#a5cdf8", 4)
    d.flat(oval(0, -62, 4.4, 6), "ink")
    d.flat(oval(-1.4, -64, 1.7), "white")
    d.line(smooth([(2, -28), (-4, -12), (12, -8)], closed=False), "#e7edf7", 5)
    d.form(oval(16, -92, 17, 12), "#ffd15c", 4)


PICTURES = {
    "ShakeTall": tall, "ShakeMug": mug, "ShakeBowl": shell, "ShakeTallDrink": drink(TALL, -84), "ShakeMugDrink": drink(MUG, -72), "ShakeBowlDrink": drink(ROUND, -56),
    "ShakeTallCream": shake(TALL, -92, 26), "ShakeMugCream": shake(MUG, -80, 28), "ShakeBowlCream": shake(ROUND, -60, 33),
    "Sunblock": sunblock, "WaterPistol": pistol,
}

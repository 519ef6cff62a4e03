"""Necklaces for pets. They are rings whose upper half is hidden by the chin."""
from colours import shade
from shapes import box, flower, heart, line, oval, polygon, smooth, star

FRONT = line((-29, -1), (-20, 7), (0, 10.5), (20, 7), (29, -1))


def band(colour, width=7):
    def draw(d):
        d.line(line((-29, -1), (0, -9), (29, -1)), shade(colour, 0.3), width * 0.7)
        d.line(FRONT, shade(colour, 0.16), width + 1.4)
        d.line(line((-29, -2), (-20, 6), (0, 9.5), (20, 6), (29, -2)), colour, width)
    return draw


def bell(d):
    band("cherry")(d)
    d.form(oval(0, 21, 10, 9.5), "butter", 3, glint=0.5)
    d.line(line((-8, 22), (0, 24), (8, 22)), "#b9803a", 2)
    d.flat(oval(0, 27, 2), "#b9803a")


def bow(d):
    band("ocean", 6)(d)
    for side in (-1, 1):
        d.form(smooth([(side * 3, 12), (side * 20, 3, 0.6), (side * 22, 23, 0.6)]), "sky", 3)
    d.form(oval(0, 13, 6, 6.5), "ocean", 2)


def pearls(d):
    for i in range(11):
        x = -30 + i * 6
        y = -2 + 12 * (1 - (x / 30) ** 2)
        d.form(oval(x, y, 4.4 + (i == 5)), "#fdf3f0" if i % 2 else "#ffd3dc", 1.5)


def flowers(d):
    band("leaf", 4)(d)
    for x, y, colour in ((-25, 3, "rose"), (-13, 10, "butter"), (0, 13, "lilac"), (13, 10, "tangerine"), (25, 3, "rose")):
        d.form(flower(x, y, 8.5, 5), colour, 1.6)
        d.flat(oval(x, y, 2.6), "white")


def locket(d):
    band("lilac", 5)(d)
    d.form(heart(0, 22, 20), "raspberry", 3, glint=0.4)
    d.gleam(oval(-4, 18, 2.6, 1.7))


def scarf(d):
    band("teal", 6)(d)
    shape = polygon([(-28, 0, 4), (28, 0, 4), (0, 36, 5)])
    d.form(shape, "teal", 3)
    with d.inside(shape):
        d.stamp(oval(0, 0, 2.6), "cream", [(-14, 6), (0, 7), (14, 6), (-7, 15), (7, 15), (0, 24)])


def medal(d):
    band("navy", 6)(d)
    d.form(oval(0, 23, 12), "marigold", 3, glint=0.5)
    d.flat(star(0, 23, 8, 4, r=1), "#fff3c4")


def bone(d):
    band("leaf", 7)(d)
    for side in (-1, 1):
        for y in (18, 25):
            d.form(oval(side * 10, y, 4.8), "cream", 1.4)
    d.flat(box(-10, 17.5, 20, 8, 2), "cream")


NECKLACES = {"Bell": bell, "Bow": bow, "Pearls": pearls, "Flowers": flowers, "Locket": locket, "Scarf": scarf, "Medal": medal, "Bone": bone}

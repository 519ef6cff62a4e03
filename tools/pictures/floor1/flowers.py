"""Flowers that sing. A flower's pivot is where it grows from the ground. A second picture shows its head while it sings."""
from colours import light, shade
from home.parts import leaf
from shapes import flower, line, oval, smooth

KINDS = (("raspberry", 190), ("tangerine", 226), ("butter", 262), ("lilac", 298), ("coral", 334))


def head(d, y, colour, sings):
    size = 1.14 if sings else 1
    with d.placed(0, y, scale=size):
        d.form(flower(0, 0, 50, 8, 0.24), colour, 6)
        d.form(oval(0, 2, 30), "#ffe9ad" if colour != "butter" else "#ffc35c", 4)
        for s in (-1, 1):
            if sings:
                d.line(line((s * 11 - 5, -4), (s * 11, -9), (s * 11 + 5, -4)), "ink", 3)
            else:
                d.flat(oval(s * 11, -5, 3.6, 4.6), "ink")
                d.flat(oval(s * 11 - 1.2, -7, 1.4), "white")
            d.flat(oval(s * 19, 6, 5, 3.4), "coral", 0.5)
        if sings:
            d.flat(oval(0, 12, 8, 9), "#8a2f4a")
            d.flat(oval(0, 17, 5, 4), "rose")
        else:
            d.line(line((-6, 9), (0, 13), (6, 9)), "ink", 2.6)


def singer(colour, height):
    def draw(d):
        d.line(smooth([(0, 0), (-7, -height * 0.35), (6, -height * 0.7), (0, -height)], closed=False), "forest", 10)
        leaf(d, -3, -height * 0.42, 56, -54, "leaf")
        leaf(d, 3, -height * 0.62, 50, 50, "forest")
        head(d, -height, colour, False)
    return draw


def singing(colour, height):
    return lambda d: head(d, -height, colour, True)


def bed(d):
    """The flower bed, 4.4 units wide."""
    d.form(smooth([(-214, 0, 0.2), (-206, -34), (-110, -46), (0, -50), (110, -46), (206, -34), (214, 0, 0.2)]), "walnut", 5)
    for i in range(9):
        x = -200 + i * 50
        d.form(oval(x, -4, 29, 24), ("white", light("teal", 0.35))[i % 2], 4)
    d.line(line((-226, 14), (226, 14.1)), shade("teal", 0.05), 10)


PICTURES = {"FlowerBed": bed} | {f"Singer{i + 1}": singer(*kind) for i, kind in enumerate(KINDS)} \
    | {f"Singing{i + 1}": singing(*kind) for i, kind in enumerate(KINDS)}

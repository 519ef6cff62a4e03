"""The giant's cake. Four pieces stand on it, each in its own gap, under a glass cover until that is lifted."""
from colours import light, shade
from food.parts import frill
from shapes import box, heart, oval, smooth

GAPS = (-111, -37, 37, 111)
CREAMS = ("rose", "sky", "cream", "mint")
HIGH = 92  # height of the cake, on which the pieces stand, in pixels


def cake(d):
    """The cake's lower layer, on its plate."""
    d.form(oval(0, -7, 196, 15), "white", 5, glint=0)
    d.form(box(-164, -HIGH, 328, HIGH - 8, (10, 10, 16, 16)), "#ffe0a8", 8)
    d.flat(box(-164, -56, 328, 13), "coral")
    d.form(frill(-168, 168, -HIGH + 2, 13, 9), "blush", 4)
    for i in range(8):
        x = -140 + i * 40
        d.form(oval(x, -24, 8), ("cherry", "butter")[i % 2], 2)
    d.form(box(-166, -HIGH - 8, 332, 18, 9), light("blush", 0.4), 3, glint=0)
    for x, cream in zip(GAPS, CREAMS):
        d.flat(oval(x, -HIGH, 31, 6.5), shade(cream, 0.14), 0.9)
    for i, (x, cream) in enumerate(zip(GAPS, CREAMS)):
        d.point(f"gap{i + 1}", x, -HIGH + 2)


def cover(d):
    """A glass bell with a golden lock."""
    bell = smooth([(-176, -82, 0.1), (-172, -170), (-120, -226), (0, -244), (120, -226), (172, -170), (176, -82, 0.1)])
    d.path(bell, ("#cfe8fb"), opacity=0.36)
    d.path(bell, None, "#ffffff", 7, 0.9)
    d.gleam(smooth([(-148, -120), (-140, -176), (-100, -208), (-112, -176), (-128, -120)]), 0.6)
    d.form(box(-186, -92, 372, 15, 7), "#ffc64d", 4)
    d.form(oval(0, -254, 15), "#ffc64d", 3)
    d.path(smooth([(-17, -88), (-17, -112), (0, -124), (17, -112), (17, -88)], closed=False), None, "#e9a93c", 8)
    d.form(box(-29, -96, 58, 50, 14), "#ffc64d", 5)
    d.form(heart(0, -70, 24), "cherry", 1)


PICTURES = {"BigCake": cake, "CakeCover": cover}

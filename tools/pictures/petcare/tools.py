"""Grooming tools. The pivot of the comb and the brush is the lower end, which touches the pet."""
from colours import light
from shapes import box, heart, line, oval, polygon, smooth, star


def paw(d, x, y, size, colour):
    with d.placed(x, y, scale=size):
        d.flat(smooth([(-15, 8), (-11, -5), (0, -11), (11, -5), (15, 8), (0, 13)]), colour)
        d.stamp(oval(0, 0, 6, 8), colour, [(-18, -12), (-7, -23), (7, -23), (18, -12)])


def comb(d):
    for x in range(-38, 44, 11):
        d.line(line((x, -30), (x + 0.1, -4)), "#f0a52c", 5)
    d.form(smooth([(-48, -28, 0.3), (-46, -52), (-20, -66), (20, -66), (46, -52), (48, -28, 0.3)]), "marigold", 5)
    paw(d, 0, -45, 0.62, "white")


def brush(d):
    for x in range(-38, 44, 9):
        d.line(line((x, -24), (x * 1.1, -3)), "cream" if x % 2 else "#e6cfa6", 5.5)
    d.path(smooth([(-34, -44), (-24, -76), (0, -84), (24, -76), (34, -44)], closed=False), None, "teal-", 12)
    d.form(box(-50, -46, 100, 26, 12), "teal", 5)
    d.flat(heart(0, -33, 15), "white")


def dryer(d):
    """A dryer like a friendly whale, which blows to the left."""
    d.form(smooth([(4, -44, 0.3), (28, -44, 0.3), (31, -4), (20, 0), (8, -2)]), "ocean", 3)
    d.form(smooth([(40, -60), (62, -84), (64, -66), (74, -56), (54, -50)]), "ocean", 3)
    d.form(smooth([(-40, -72, 0.3), (-6, -88), (30, -80), (46, -60), (28, -40), (-8, -36), (-40, -46, 0.3)]), "sky", 6)
    d.form(box(-52, -76, 15, 34, 5), "white", 2, glint=0)
    d.flat(oval(-8, -66, 5, 6), "ink")
    d.flat(oval(-10, -68, 1.8), "white")
    d.flat(oval(2, -54, 6, 4), "rose", 0.8)
    d.point("spout", -54, -59)
    d.point("handLeft", 19, -20)
    d.point("handRight", 19, -20)


def bubble_blower(d):
    """An octopus that blows bubbles out of the top of its head."""
    for s in (-1, 1):
        d.line(smooth([(s * 16, -26), (s * 26, -6), (s * 42, -8), (s * 40, -20)], closed=False), "lilac-", 10)
        d.line(smooth([(s * 8, -24), (s * 10, -6), (s * 20, -4)], closed=False), "lilac", 10)
    d.form(smooth([(-36, -52), (-28, -88), (0, -98), (28, -88), (36, -52), (24, -22), (-24, -22)]), "lilac", 6)
    d.form(box(-9, -112, 18, 20, 4), "butter", 2)
    d.path(oval(0, -126, 17, 15), "#d6f1fb", "marigold", 6)
    for x in (-12, 12):
        d.flat(oval(x, -60, 7, 8), "white")
        d.flat(oval(x, -59, 4, 5), "ink")
    d.line(smooth([(-7, -43), (0, -38), (7, -43)], closed=False), "ink", 3)
    for x in (-23, 23):
        d.flat(oval(x, -46, 5, 3.5), "rose", 0.8)
    d.point("spout", 0, -130)


def thermometer(filled):
    """A thermometer, whose left end goes into the mouth. `filled` is how far the red line has risen, from 0 to 1."""
    def draw(d):
        d.form(box(-46, -24, 84, 17, 8), "white", 3, glint=0)
        d.form(oval(38, -15.5, 15), "cherry", 3)
        d.line(line((36, -15.5), (30 - 62 * filled, -15.5)), "cherry", 6)
        for x in (-28, -12, 4, 20):
            d.line(line((x, -23), (x + 0.1, -19)), "slate", 2)
        d.gleam(oval(33, -20, 4, 3), 0.7)
        if filled == 1:
            d.form(star(-31, -15.5, 9, r=1), "butter", 1)
        d.room(-48, -32, 104, 32)
    return draw


def syringe(d):
    """A toy syringe with a heart in place of a needle."""
    d.form(box(-5, -94, 10, 26, 3), "pearl", 2)
    d.form(box(-17, -100, 34, 9, 4), "rose", 2)
    d.form(box(-13, -74, 26, 52, 7), "#e2f5fb", 3, glint=0)
    d.flat(box(-9, -52, 18, 27, 5), "leaf")
    for y in (-62, -50, -38):
        d.line(line((3, y), (10, y + 0.1)), "slate", 2)
    d.form(box(-20, -74, 40, 8, 4), "rose", 2)
    d.form(polygon([(-7, -24, 2), (7, -24, 2), (3, -14, 1), (-3, -14, 1)]), "pearl", 1)
    d.form(heart(0, -9, 16), light("cherry", 0.1), 1.5)


PICTURES = {"Comb": comb, "Brush": brush, "Dryer": dryer, "BubbleBlower": bubble_blower, "Syringe": syringe}
PICTURES |= {f"Thermometer{i}": thermometer(i / 5) for i in range(6)}
MIDDLE = set()

"""The restaurant's own things, such as a copper pan."""
from colours import light, shade
from home.parts import leaf, pot
from restaurant.building import COPPER
from shapes import box, flower, heart, line, oval, polygon, smooth


def bow(d):
    """The violin's bow."""
    d.line(line((0, -4), (9, -74), (0, -146)), "walnut", 6)
    d.line(line((0, -12), (0.1, -140)), "white", 4)
    d.form(box(-6, -22, 12, 18, 4), "ink", 2)
    d.form(oval(0, -148, 6, 7), "butter", 2)
    d.point("handLeft", 0, -14)
    d.point("handRight", 0, -14)
    d.point("tip", 0, -76)


def saucepan(d):
    """A low copper pan, open at the top. Its front is a separate picture."""
    for s in (-1, 1):
        d.path(smooth([(s * 46, -34), (s * 64, -35), (s * 64, -22), (s * 46, -20)]), None, "butter", 7)
    d.form(oval(0, -40, 54, 9), light(COPPER, 0.2), 1.5)
    d.flat(oval(0, -39, 47, 6.4), shade(COPPER, 0.35))


def saucepan_front(d):
    d.form(smooth([(-53, -38, 0), (0, -31), (53, -38, 0), (49, -6), (38, 0), (-38, 0), (-49, -6)], pull=0.6), COPPER, 5)
    d.gleam(box(-40, -28, 7, 18, 3.5), 0.5)
    d.flat(heart(2, -16, 14), light(COPPER, 0.5))


def lid(d):
    d.form(smooth([(-54, -2, 0.2), (-40, -19), (0, -26), (40, -19), (54, -2, 0.2), (0, 3)]), COPPER, 4)
    d.form(oval(0, -31, 10, 8), "butter", 2)
    d.gleam(oval(-24, -14, 9, 3), 0.6)


def basil(d):
    """A pot of basil."""
    for x, y, length, turn in ((0, -40, 44, 0), (-8, -40, 40, -42), (8, -40, 40, 42), (-4, -58, 34, -74), (4, -58, 34, 74), (-2, -66, 34, -24), (3, -66, 34, 26)):
        leaf(d, x, y, length, turn, ("leaf", "#6cbf66")[(x + 8) % 2], 0.42)
    pot(d, "tangerine", 25, 32)
    d.flat(heart(0, -16, 15), "cream")


def stool(d):
    """A child's stool with three legs and a cushion of checked cloth."""
    wood = "#c88d58"
    for x in (-34, 34, 0):
        d.line(line((x * 0.8, -52), (x, -4)), shade(wood, 0.12 if x else 0), 11)
    d.form(box(-48, -58, 96, 12, 6), wood, 3)
    cushion = smooth([(-50, -58, 0.4), (-53, -70), (-40, -81), (0, -84), (40, -81), (53, -70), (50, -58, 0.4)])
    d.form(cushion, "white", 4)
    with d.inside(cushion):
        for x in range(-42, 50, 21):
            d.line(line((x, -90), (x + 0.1, -50)), "cherry", 9, 0.55)
        for y in (-76, -60):
            d.line(line((-60, y), (60, y + 0.1)), "cherry", 7, 0.55)
    d.point("seat", 0, -76)


PICTURES = {"ViolinBow": bow, "Saucepan": saucepan, "SaucepanFront": saucepan_front, "SaucepanLid": lid, "Basil": basil, "Stool": stool}

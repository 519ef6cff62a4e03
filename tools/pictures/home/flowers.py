"""Cut flowers, their vase and a pot."""
from colours import shade
from home.parts import leaf, pot
from shapes import flower, line, oval, smooth


def vase(d):
    d.form(smooth([(-12, -62, 0.3), (12, -62, 0.3), (10, -48), (24, -24), (14, 0, 0.4), (-14, 0, 0.4), (-24, -24),
                   (-10, -48)]), "ocean", 4)
    d.line(line((-20, -32), (0, -27), (20, -32)), "white", 4)
    d.line(line((-20, -18), (0, -13), (20, -18)), "butter", 4)
    d.flat(oval(0, -62, 12, 3), shade("ocean", 0.35))
    d.point("flower", 0, -50)


def rose(d):
    d.line(line((0, 0), (1, -30), (0, -54)), "forest", 4)
    leaf(d, 0, -22, 20, 58, "leaf")
    leaf(d, 0, -14, 18, -60, "leaf")
    d.form(smooth([(0, -78), (16, -72), (17, -56), (0, -46), (-17, -56), (-16, -72)]), "cherry", 3)
    d.line(line((-8, -62), (-3, -70), (6, -68), (6, -60), (-1, -59)), shade("cherry", 0.26), 2.6)


def tulip(colour):
    def draw(d):
        d.line(line((0, 0), (-1, -30), (0, -52)), "forest", 4.4)
        leaf(d, 0, -2, 40, 24, "leaf", 0.2)
        leaf(d, 0, -2, 34, -26, "leaf", 0.2)
        d.form(smooth([(-15, -76, 0.2), (-7, -66), (0, -80, 0.2), (7, -66), (15, -76, 0.2), (15, -56), (0, -47),
                       (-15, -56)]), colour, 3)
    return draw


def daisy(d):
    d.line(line((0, 0), (2, -30), (0, -58)), "forest", 4)
    leaf(d, 1, -18, 22, 54, "leaf")
    d.form(flower(0, -62, 21, 9, 0.26), "white", 3, glint=0)
    d.form(oval(0, -62, 8), "marigold", 2)


def sunflower(d):
    d.line(line((0, 0), (-2, -40), (0, -82)), "forest", 5)
    leaf(d, -1, -26, 27, 60, "leaf")
    leaf(d, -1, -40, 25, -58, "leaf")
    d.form(flower(0, -88, 27, 12, 0.24), "butter", 3)
    d.form(oval(0, -88, 12), "walnut", 2.5)


def poppy(d):
    d.line(line((0, 0), (3, -30), (0, -58)), "forest", 4)
    leaf(d, 1, -14, 24, 58, "leaf")
    leaf(d, 1, -24, 20, -56, "leaf")
    d.form(flower(0, -64, 22, 5, 0.3), "tangerine", 3, glint=0)
    d.form(oval(0, -64, 7), "ink", 1.5)
    d.flat(flower(0, -64, 4, 6, 0.4), "butter")


def cornflower(d):
    d.line(line((0, 0), (-2, -34), (0, -62)), "forest", 4)
    leaf(d, -1, -10, 30, 26, "leaf", 0.2)
    leaf(d, -1, -10, 26, -30, "leaf", 0.2)
    d.form(flower(0, -68, 22, 8, 0.42), "ocean", 3, glint=0)
    d.form(flower(0, -68, 11, 7, 0.36), "lilac", 1.5, glint=0)


def flower_pot(d):
    d.line(line((0, -44), (0.1, -74)), "forest", 4.4)
    leaf(d, 0, -48, 22, 62, "leaf")
    leaf(d, 0, -48, 22, -62, "leaf")
    d.form(flower(0, -82, 19, 6, 0.3), "rose", 3)
    d.form(oval(0, -82, 6), "butter", 1.5)
    pot(d, "brick", 26, 34)


def leaning(flower):
    """Returns a function that draws a cut flower leaning to the left, as in a vase."""
    def draw(d):
        with d.placed(turn=-20):
            flower(d)
        d.point("handLeft", -5, -14)
        d.point("handRight", -5, -14)
    return draw


PICTURES = {
    "Vase": vase, "Rose": leaning(rose), "Tulip": leaning(tulip("rose")), "Daisy": leaning(daisy),
    "Sunflower": leaning(sunflower), "Poppy": leaning(poppy), "Cornflower": leaning(cornflower), "FlowerPot": flower_pot,
}

"""Fruit, vegetables and other food to cook with."""
from colours import light, shade
from food.parts import broccoli, fried_egg, leaves, mushroom, sprinkles
from home.parts import leaf
from shapes import box, line, oval, polygon, smooth, star


def dipped(d, outline, edge):
    """Draws chocolate on the part of the fruit below `edge`."""
    with d.inside(outline):
        d.form(edge, "walnut", 4)


def apple(colour, is_dipped=False):
    def draw(d):
        d.line(line((0, -36), (2, -44), (5, -50)), "walnut", 4)
        leaf(d, 3, -42, 17, 62, "leaf", 0.4, False)
        outline = smooth([(0, -37), (13, -41), (24, -32), (22, -12), (10, 0), (0, -2), (-10, 0), (-22, -12), (-24, -32), (-13, -41)])
        d.form(outline, colour, 4)
        if is_dipped:
            dipped(d, outline, smooth([(-27, -24), (-16, -19), (-6, -26), (6, -20), (17, -26), (27, -22), (26, 4, 0), (-26, 4, 0)]))
        d.gleam(smooth([(-17, -24), (-14, -33), (-7, -35), (-11, -28), (-14, -20)]), 0.6)
    return draw


def cherries(d):
    for x, y, to in ((-12, -13, 3), (13, -10, 5)):
        d.line(smooth([(x, y - 10), (x * 0.6, y - 28), (to, -50)], closed=False), "forest", 4)
    leaf(d, 4, -47, 18, 70, "leaf", 0.4, False)
    for x, y in ((-12, -13), (13, -10)):
        d.form(oval(x, y, 13, 12.5), "cherry", 3)
        d.gleam(oval(x - 5, y - 5, 3, 2.4), 0.6)


def acorn(d):
    """An acorn with its tip at the bottom, as it hangs on a tree."""
    d.form(smooth([(-16, -30), (16, -30), (12, -8), (0, 2, 0.4), (-12, -8)]), "marigold", 3)
    d.gleam(oval(-7, -20, 2.6, 6), 0.5)
    d.form(smooth([(-21, -28), (-15, -45), (0, -50), (15, -45), (21, -28), (0, -23)]), "walnut", 3)
    d.line(line((0, -48), (3, -56)), "walnut", 5)


def orange(d):
    d.form(oval(0, -21, 22, 21), "tangerine", 4)
    d.flat(star(0, -40, 5, 2.4, r=0.6), "forest")
    for x, y in ((-8, -16), (4, -22), (9, -12), (-3, -8)):
        d.flat(oval(x, y, 1), shade("tangerine", 0.2))
    d.gleam(oval(-9, -30, 4.4, 3.4), 0.5)


def banana(is_dipped):
    def draw(d):
        outline = smooth([(-33, -36, 0.4), (-24, -20), (-4, -11), (16, -15), (30, -29, 0.4), (34, -24), (24, -5), (0, 2), (-24, -8), (-37, -30)])
        d.form(outline, "butter", 4)
        d.line(line((-35, -34), (-37, -40)), "walnut", 5)
        d.flat(oval(32, -28, 3), "walnut")
        d.line(line((-27, -22), (-6, -6), (20, -9)), shade("butter", 0.13), 2)
        if is_dipped:
            dipped(d, outline, smooth([(-3, -20), (2, -11), (-6, -6), (0, 5), (40, 8, 0), (42, -36, 0)]))
            sprinkles(d, ((9, -9), (18, -7), (26, -17)), ("white", "rose"))
    return draw


def watermelon(d):
    d.form(smooth([(-42, -34, 0), (42, -34, 0), (34, -10), (0, 1), (-34, -10)]), "forest", 2)
    d.flat(smooth([(-37, -34, 0), (37, -34, 0), (30, -13), (0, -5), (-30, -13)]), "#f3f8d8")
    d.form(smooth([(-33, -34, 0), (33, -34, 0), (26, -16), (0, -9), (-26, -16)]), "coral", 2)
    d.stamp(smooth([(0, -3), (1.8, 1), (0, 2.6), (-1.8, 1)]), "ink", [(-18, -27), (-6, -20), (7, -27), (18, -24),
                                                                      (0, -30)])


def grapes(d):
    d.line(line((0, -48), (2, -58)), "walnut", 4)
    leaf(d, 0, -50, 20, 70, "leaf", 0.5)
    for row, count in enumerate((4, 3, 3, 2, 1)):
        for i in range(count):
            x, y = (i - (count - 1) / 2) * 13 + (row % 2) * 1.5, -45 + row * 10
            d.form(oval(x, y, 8), "plum", 2)
            d.gleam(oval(x - 2.6, y - 3, 1.8), 0.55)


def strawberry(d):
    d.form(smooth([(0, -32), (15, -32), (17, -18), (8, -4), (0, 0), (-8, -4), (-17, -18), (-15, -32)]), "cherry", 3)
    d.stamp(oval(0, 0, 1.2, 1.8), "butter", [(-8, -22), (0, -25), (8, -22), (-4, -14), (4, -14), (0, -7)])
    for turn in (-70, -35, 0, 35, 70):
        leaf(d, 0, -30, 12, turn, "leaf", 0.36, False)


def tomato(d):
    d.form(smooth([(0, -34), (16, -37), (25, -22), (18, -3), (0, 0), (-18, -3), (-25, -22), (-16, -37)]), "cherry", 4)
    d.flat(star(0, -34, 12, 4, 6, r=1), "forest")
    d.gleam(oval(-13, -25, 4, 5), 0.5)


def carrot(d):
    for turn in (-30, -4, 24):
        leaf(d, 24, -34, 24, 45 + turn, "leaf", 0.26, False)
    d.form(smooth([(27, -38), (30, -26), (0, -9), (-34, 0, 0.3), (-16, -24), (14, -40)]), "tangerine", 4)
    for x, y in ((10, -30), (-2, -22), (14, -19), (-14, -15)):
        d.line(line((x, y), (x + 4, y + 4)), shade("tangerine", 0.2), 2)


def cheese(d):
    d.form(polygon([(-36, 0, 4), (-36, -22, 4), (30, -40, 5), (36, -24, 3), (36, 0, 4)]), "butter", 4)
    d.flat(polygon([(-36, -20, 3), (30, -38, 4), (36, -22, 2)]), light("butter", 0.4))
    for x, y, r in ((-16, -9, 5), (8, -13, 6), (24, -6, 4)):
        d.form(oval(x, y, r), shade("butter", 0.16), 0)


def egg(d):
    d.form(smooth([(0, -40), (13, -27), (15, -12), (0, 0), (-15, -12), (-13, -27)]), "#f2c59b", 4)


def lettuce(d):
    """A head with frilly outer leaves."""
    for side in (-1, 1):
        d.form(smooth([(0, 0), (side * 16, -2), (side * 31, -9), (side * 36, -22), (side * 32, -28), (side * 34, -37), (side * 25, -39),
                       (side * 22, -46), (side * 12, -40), (0, -30)]), "moss" if side < 0 else shade("leaf", 0.08), 3)
    d.form(smooth([(0, -50), (8, -46), (16, -48), (19, -39), (26, -34), (22, -24), (24, -13), (14, -4), (0, 0), (-14, -4), (-24, -13),
                   (-22, -24), (-26, -34), (-19, -39), (-16, -48), (-8, -46)]), light("leaf", 0.15), 4)
    for s in (-1, 1):
        d.line(line((0, -4), (s * 7, -18), (s * 14, -28)), light("leaf", 0.65), 2.4)
    d.line(line((0, -3), (0.1, -38)), light("leaf", 0.65), 3)


def potato(d):
    d.form(smooth([(-34, -20), (-22, -41), (4, -43), (30, -36), (38, -18), (26, -1), (0, 0), (-24, -2)]), "#c98f56", 6)
    for x, y in ((-17, -25), (3, -34), (22, -24), (-2, -12)):
        d.line(smooth([(x - 4, y), (x, y + 2.6), (x + 4, y)], closed=False), shade("#c98f56", 0.42), 2.6)


def spinach(d):
    for x, turn, length, c in ((-5, -40, 44, "forest"), (5, 40, 44, "forest"), (-3, -14, 52, "leaf"), (4, 17, 50, "leaf")):
        leaf(d, x, -8, length, turn, c, 0.36)
    d.form(box(-9, -14, 18, 9, 4), "coral", 1.5)
    d.form(polygon([(-7, -6, 1), (7, -6, 1), (9, 0, 2), (-9, 0, 2)]), "leaf", 1.5)


def cauliflower(d):
    d.form(smooth([(-22, -18), (-26, -36), (-14, -48), (0, -52), (14, -48), (26, -36), (22, -18), (0, -12)]), "cream", 4, glint=0)
    for x, y in ((-12, -36), (2, -42), (13, -33), (-2, -28)):
        d.flat(oval(x, y, 6, 4.6), "white")
    for s in (-1, 1):
        d.form(smooth([(0, 0), (s * 18, -2), (s * 34, -20), (s * 32, -38, 0.4), (s * 20, -24), (s * 8, -14)]), "leaf", 3)
    d.line(line((-24, -24), (-10, -6)), light("leaf", 0.5), 2)
    d.line(line((24, -24), (10, -6)), light("leaf", 0.5), 2)


def broccoli_head(d):
    broccoli(d, 0, 0, 1.35)


def mushrooms(d):
    mushroom(d, 12, -1, 0.85, "oak")
    mushroom(d, -9, 0, 1.15, "wood")


def tofu(d):
    d.form(box(-28, -30, 56, 30, 6), "cream", 4, glint=0)
    d.form(polygon([(-28, -29, 4), (-20, -40, 5), (22, -40, 5), (28, -29, 4)]), "white", 1, glint=0)
    leaves(d, ((-3, -32, -50), (3, -32, 45)), 12)


def eggplant(d):
    d.form(smooth([(24, -46), (32, -36), (26, -22), (14, -4), (-10, 0), (-30, -8), (-30, -24), (-14, -32), (4, -38), (14, -48)]),
           "plum", 5)
    d.gleam(smooth([(-22, -22), (-10, -27), (2, -31), (-8, -22), (-20, -15)]), 0.4)
    d.form(smooth([(16, -50), (30, -50), (38, -40), (34, -30, 0.3), (27, -38), (18, -34, 0.3), (14, -42), (6, -42, 0.3)]), "leaf", 2)
    d.line(line((27, -46), (36, -56)), "forest", 6)


def asparagus(d):
    for x, turn in ((-13, -7), (13, 7), (0, 0)):
        with d.placed(x * 0.7, 0, turn=turn):
            d.form(smooth([(-5, 0, 0.4), (-5.5, -44), (-6, -54), (0, -66), (6, -54), (5.5, -44), (5, 0, 0.4)]), "leaf", 2.5)
            for y in (-18, -32):
                d.flat(smooth([(-3, y, 0.3), (0, y - 7), (3, y, 0.3)]), "forest")
            d.flat(smooth([(-5, -48, 0.3), (0, -66), (5, -48, 0.3), (0, -44)]), "forest")
    d.form(box(-17, -26, 34, 9, 4), "lilac", 2)


def big(draw, scale=1.25):
    def drawn(d):
        with d.placed(scale=scale):
            draw(d)
    return drawn


def egg_in_pan(d):
    """A fried egg. The point "fireproof" tells the game that it gets no browner."""
    fried_egg(d, 0, 1, 1.35)
    d.point("fireproof", 0, 0)


PICTURES = {
    "Apple": big(apple("cherry")), "GreenApple": big(apple("leaf")), "Cherries": cherries, "Acorn": acorn, "Orange": big(orange), "Banana": banana(False), "BananaDipped": banana(True), "AppleDipped": big(apple("cherry", True)),
    "Watermelon": watermelon, "Grapes": grapes, "Tomato": big(tomato, 1.2), "Cheese": cheese, "Egg": big(egg, 1.2), "FriedEgg": egg_in_pan,
    "Lettuce": big(lettuce, 1.1), "Potato": potato, "Spinach": spinach, "Cauliflower": cauliflower, "Mushroom": big(mushrooms),
    "Tofu": tofu, "Broccoli": broccoli_head, "Eggplant": eggplant, "Asparagus": asparagus, "SnowManNose": carrot,
}

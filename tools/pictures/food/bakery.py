"""Bread, cakes, biscuits and puddings."""
from colours import light, shade
from food.parts import frill, sprinkles, spots, wedge
from shapes import box, heart, line, oval, polygon, smooth, star


def bread(d):
    d.form(smooth([(-46, -6), (-50, -26), (-32, -42), (0, -46), (32, -42), (50, -26), (46, -6), (0, 0)]), "wood", 5)
    for x in (-24, 0, 24):
        d.line(line((x - 7, -34), (x + 7, -22)), "sand", 7)


def slice_of_bread(d):
    """A slice of bread, from which sandwiches are made."""
    with d.placed(scale=1.1):
        d.form(smooth([(-22, -2, 0.3), (-23, -26), (-29, -38), (-18, -50), (0, -52), (18, -50), (29, -38), (23, -26),
                       (22, -2, 0.3)]), "wood", 3)
        d.form(smooth([(-17, -6, 0.3), (-18, -26), (-23, -37), (-14, -46), (0, -47), (14, -46), (23, -37), (18, -26),
                       (17, -6, 0.3)]), "#ffe6b3", 2)


def wrap(d):
    """A flat bread, a little curled."""
    d.form(smooth([(-44, -10), (-30, -20), (0, -24), (30, -20), (46, -9), (30, 0), (0, 1), (-32, 0)]), "sand", 3)
    spots(d, ((-20, -12), (2, -17), (20, -9), (-4, -6)), 4.6, (shade("sand", 0.14),), 0.55)


def cake(icing, filling, fruit):
    """A cake on a white plate, with a cherry."""
    def draw(d):
        d.form(oval(0, -3, 56, 6), "white", 2, glint=0)
        d.form(box(-46, -46, 92, 42, 8), "#ffe0a8", 4)
        d.flat(box(-46, -27, 92, 7), filling)
        d.form(smooth([(-48, -50, 0.3), (-44, -60), (44, -60), (48, -50, 0.3), (48, -36), (40, -27), (31, -37), (21, -26),
                       (10, -36), (-2, -25), (-13, -36), (-24, -28), (-33, -37), (-42, -28), (-48, -36)]), icing, 3)
        for i, x in enumerate((-30, -10, 10, 30)):
            d.form(oval(x, -62, 6.5), fruit[i % len(fruit)], 2)
        cherry(d, 0, -73)
    return draw


def piece(cream, sponge, filling, top):
    """A piece of cake: sponge, filling, sponge, and icing that runs down."""
    def draw(d):
        front, above = wedge(62, 40, 12)
        d.form(above, light(cream, 0.25), 1)
        d.form(front, sponge, 4)
        d.flat(box(-31, -23, 62, 7), filling)
        d.form(frill(-32, 32, -38, 8, 4), cream, 2)
        top(d, 0, -47)
    return draw


def cherry(d, x, y):
    d.line(line((x, y - 4), (x + 6, y - 16)), "forest", 2.6)
    d.form(oval(x, y, 8), "cherry", 2)
    d.gleam(oval(x - 2.6, y - 3, 2), 0.6)


def little_star(d, x, y):
    d.form(star(x, y - 2, 11, 5.5, r=2), "butter", 2)


def little_heart(d, x, y):
    d.form(heart(x, y - 2, 18), "raspberry", 2)


def berries(d, x, y):
    spots(d, ((x - 9, y + 1), (x + 8, y + 1), (x, y - 4)), 6, ("navy", "raspberry", "plum"), 1)


def cupcake(case, icing, on_top):
    def draw(d):
        with d.placed(scale=1.2):
            d.form(polygon([(-20, -26, 2), (20, -26, 2), (14, 0, 3), (-14, 0, 3)]), case, 3)
            for x in (-10, 0, 10):
                d.line(line((x, -23), (x * 0.8, -4)), light(case, 0.5), 2.6)
            d.form(smooth([(-24, -25), (-22, -38), (-12, -42), (-8, -52), (4, -58), (10, -46), (20, -40), (24, -26), (0, -22)]),
                   icing, 3, glint=0)
            on_top(d, 2, -59)
    return draw


def biscuit(outline, icing, details):
    """A biscuit with icing of the same shape. `outline` is a function that returns the shape in any size."""
    def draw(d):
        d.form(outline(1), "oak", 3.5)
        d.form(outline(0.78), icing, 2, glint=0)
        details(d)
    return draw


def bear_shape(size):
    s = size
    return smooth([(0, -25 - 23 * s), (9 * s, -25 - 24 * s), (18 * s, -25 - 31 * s), (27 * s, -25 - 23 * s), (24 * s, -25 - 12 * s),
                   (28 * s, -25 + 4 * s), (15 * s, -25 + 23 * s), (0, -25 + 25 * s), (-15 * s, -25 + 23 * s), (-28 * s, -25 + 4 * s),
                   (-24 * s, -25 - 12 * s), (-27 * s, -25 - 23 * s), (-18 * s, -25 - 31 * s), (-9 * s, -25 - 24 * s)])


def bear_face(d):
    for x in (-8, 8):
        d.flat(oval(x, -28, 2.6, 3.2), "walnut")
    d.flat(oval(0, -19, 3.6, 2.6), "walnut")
    d.line(line((-6, -13), (0, -10), (6, -13)), "walnut", 2.2)


def cookie(d):
    with d.placed(scale=1.3):
        d.form(oval(0, -20, 21, 20), "oak", 3)
        d.stamp(oval(0, 0, 3.4, 3), "walnut", [(-9, -28), (4, -31), (12, -20), (-12, -15), (0, -19), (5, -8)])


def donut(icing):
    def draw(d):
        with d.placed(scale=1.2):
            d.form(oval(0, -20, 26, 20), "oak", 3)
            d.form(smooth([(0, -39), (18, -35), (24, -21), (16, -12), (8, -8), (0, -11), (-10, -7), (-18, -12), (-24, -21),
                           (-18, -35)]), icing, 2)
            d.form(oval(0, -23, 8, 5.6), shade("oak", 0.2), 0)
            sprinkles(d, ((-15, -28), (-6, -34), (7, -33), (16, -25), (13, -16), (-14, -17)), ("white", "butter", "sky"))
    return draw


def pie(d):
    """A pie with a lattice, in its tin."""
    lid = smooth([(-44, -20), (-30, -32), (0, -38), (30, -32), (44, -20), (0, -14)])
    d.form(lid, "coral", 2)
    with d.inside(lid):
        for x in (-48, -24, 0, 24, 48):
            d.line(line((x - 14, -10), (x + 14, -42)), "oak", 5)
            d.line(line((x + 14, -10), (x - 14, -42)), light("oak", 0.2), 5)
    d.form(smooth([(-50, -22), (-40, -27), (0, -20), (40, -27), (50, -22), (40, -14), (0, -12), (-40, -14)]), "oak", 3)
    d.form(polygon([(-42, -17, 2), (42, -17, 2), (34, 0, 4), (-34, 0, 4)]), "pearl", 3)


def croissant(d):
    d.form(smooth([(-48, -8, 0.4), (-40, -28), (-20, -42), (0, -46), (20, -42), (40, -28), (48, -8, 0.4), (34, -8), (20, -18), (0, -21),
                   (-20, -18), (-34, -8)]), "marigold", 5)
    for s in (-1, 1):
        d.line(line((s * 10, -45), (s * 7, -21)), shade("marigold", 0.2), 3)
        d.line(line((s * 28, -38), (s * 20, -19)), shade("marigold", 0.2), 3)
    d.form(smooth([(-15, -20), (0, -23), (15, -20), (12, -13), (4, -6), (-1, -13), (-8, -10)]), "butter", 1.5)


def tiramisu(d):
    front, above = wedge(68, 42, 12)
    d.form(above, "walnut", 1)
    d.form(front, "cream", 4, glint=0)
    for y in (-31, -14):
        d.flat(box(-34, y, 68, 7), "wood")
    d.flat(box(-34, -42, 68, 6), "walnut")
    d.form(heart(0, -50, 12), "cream", 1, glint=0)


def cheesecake(above_it, sauce):
    def draw(d):
        front, above = wedge(66, 34, 14)
        d.form(above, above_it, 1)
        d.form(front, "#ffeeb8", 4)
        d.flat(polygon([(-33, -9), (33, -9), (33, -2, 3), (-33, -2, 3)]), "wood")
        d.form(frill(-33, 33, -32, 7, 4), sauce, 1.5)
        berries(d, 2, -43)
    return draw


def flan(d):
    d.form(oval(0, -4, 44, 6), "white", 2, glint=0)
    d.form(smooth([(-24, -38, 0.3), (24, -38, 0.3), (34, -5), (0, -1), (-34, -5)]), "butter", 4)
    d.form(smooth([(-25, -37, 0.5), (0, -43), (25, -37, 0.5), (27, -26), (21, -18), (14, -27), (3, -21), (-6, -28), (-15, -20), (-24, -27)]),
           "walnut", 2)
    d.gleam(oval(-9, -36, 7, 2), 0.5)


def rolls(d):
    """Three rolls in a checked napkin."""
    for x, y, turn in ((-20, -26, -14), (20, -26, 14), (0, -34, 0)):
        with d.placed(x, y, turn=turn):
            d.form(oval(0, 0, 21, 16), "#e0a05c", 4)
            for k in (-8, 4):
                d.line(line((k, 5), (k + 5, -8)), "#f9dca6", 3.4)
    napkin = smooth([(-46, -28, 0.2), (-24, -18), (0, -24, 0.3), (24, -18), (46, -28, 0.2), (32, -4), (0, 1), (-32, -4)])
    d.form(napkin, "white", 3, glint=0)
    with d.inside(napkin):
        for x in range(-40, 41, 16):
            d.flat(box(x - 4, -30, 8, 34), "cherry", 0.4)
        for y in (-22, -8):
            d.flat(box(-48, y, 96, 7), "cherry", 0.4)


PICTURES = {
    "Bread": slice_of_bread, "BreadLoaf": bread, "BreadBasket": rolls, "Wrap": wrap, "Cake": cake("rose", "coral", ("cherry",)),
    "DIYCake": cake("cream", "leaf", ("marigold", "leaf", "raspberry", "plum")), "Cupcake": cupcake("teal", "cream", cherry),
    "CupcakeStar": cupcake("ocean", "blush", little_star), "CupcakeHeart": cupcake("plum", "mint", little_heart),
    "BigCakePiece": piece("rose", "#ffe0a8", "coral", cherry), "BigCakePieceStar": piece("sky", "#ffe0a8", "white", little_star),
    "BigCakePieceHeart": piece("cream", "walnut", "rose", little_heart), "BigCakePieceBerries": piece("mint", "#ffe0a8", "lilac", berries),
    "DIYStarCookie": biscuit(lambda s: star(0, -29, 32 * s, 17 * s, r=5 * s), "butter",
                             lambda d: sprinkles(d, ((0, -40), (-9, -28), (9, -28), (0, -20)), ("coral", "teal"))),
    "DIYBearCookie": biscuit(bear_shape, "sand", bear_face),
    "DIYHeartCookie": biscuit(lambda s: heart(0, -27, 54 * s), "rose",
                              lambda d: sprinkles(d, ((-10, -34), (10, -34), (0, -24), (0, -14)), ("white",))),
    "Cookie": cookie, "Donut": donut("rose"), "DonutChocolate": donut("walnut"), "DonutMint": donut("mint"), "Pie": pie,
    "CheeseCroissant": croissant, "TiraMisu": tiramisu, "Cheesecake": cheesecake("rose", "raspberry"),
    "CheesecakeDipped": cheesecake("wood", "walnut"), "CupcakeDipped": cupcake("coral", "walnut", cherry), "DonutDipped": donut("walnut"), "Flan": flan,
}

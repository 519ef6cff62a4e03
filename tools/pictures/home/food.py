"""Food and drink."""
from colours import light, shade
from home.parts import leaf
from shapes import box, heart, line, oval, polygon, smooth, star


def apple(colour):
    def draw(d):
        d.line(line((0, -36), (2, -44), (5, -50)), "walnut", 4)
        leaf(d, 3, -42, 17, 62, "leaf", 0.4, False)
        d.form(smooth([(0, -37), (13, -41), (24, -32), (22, -12), (10, 0), (0, -2), (-10, 0), (-22, -12), (-24, -32),
                       (-13, -41)]), colour, 4)
        d.gleam(smooth([(-17, -24), (-14, -33), (-7, -35), (-11, -28), (-14, -20)]), 0.6)
    return draw


def orange(d):
    d.form(oval(0, -21, 22, 21), "tangerine", 4)
    d.flat(star(0, -40, 5, 2.4, r=0.6), "forest")
    for x, y in ((-8, -16), (4, -22), (9, -12), (-3, -8)):
        d.flat(oval(x, y, 1), shade("tangerine", 0.2))
    d.gleam(oval(-9, -30, 4.4, 3.4), 0.5)


def banana(d):
    d.form(smooth([(-33, -36, 0.4), (-24, -20), (-4, -11), (16, -15), (30, -29, 0.4), (34, -24), (24, -5), (0, 2),
                   (-24, -8), (-37, -30)]), "butter", 4)
    d.line(line((-35, -34), (-37, -40)), "walnut", 5)
    d.flat(oval(32, -28, 3), "walnut")
    d.line(line((-27, -22), (-6, -6), (20, -9)), shade("butter", 0.13), 2)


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


def bread(d):
    d.form(smooth([(-46, -6), (-50, -26), (-32, -42), (0, -46), (32, -42), (50, -26), (46, -6), (0, 0)]), "wood", 5)
    for x in (-24, 0, 24):
        d.line(line((x - 7, -34), (x + 7, -22)), "sand", 7)


def toast(d):
    outline = smooth([(-22, -2, 0.3), (-23, -26), (-29, -38), (-18, -50), (0, -52), (18, -50), (29, -38), (23, -26),
                      (22, -2, 0.3)])
    d.form(outline, "wood", 3)
    d.form(smooth([(-17, -6, 0.3), (-18, -26), (-23, -37), (-14, -46), (0, -47), (14, -46), (23, -37), (18, -26),
                   (17, -6, 0.3)]), "#ffe6b3", 2)


def cheese(d):
    d.form(polygon([(-36, 0, 4), (-36, -22, 4), (30, -40, 5), (36, -24, 3), (36, 0, 4)]), "butter", 4)
    d.flat(polygon([(-36, -20, 3), (30, -38, 4), (36, -22, 2)]), light("butter", 0.4))
    for x, y, r in ((-16, -9, 5), (8, -13, 6), (24, -6, 4)):
        d.form(oval(x, y, r), shade("butter", 0.16), 0)


def egg(d):
    d.form(smooth([(0, -40), (13, -27), (15, -12), (0, 0), (-15, -12), (-13, -27)]), "#fff0dd", 4)


def cake(d):
    d.form(oval(0, -3, 56, 6), "white", 2, glint=0)
    d.form(box(-46, -46, 92, 42, 8), "#ffe0a8", 4)
    d.flat(box(-46, -27, 92, 7), "coral")
    d.form(smooth([(-48, -50, 0.3), (-44, -60), (44, -60), (48, -50, 0.3), (48, -36), (40, -27), (31, -37), (21, -26),
                   (10, -36), (-2, -25), (-13, -36), (-24, -28), (-33, -37), (-42, -28), (-48, -36)]), "rose", 3)
    for x in (-30, -10, 10, 30):
        d.form(oval(x, -62, 6.5), "cherry", 2)
    d.line(line((0, -64), (0.1, -84)), "sky", 5)
    d.form(smooth([(0, -102, 0.3), (5, -92), (0, -86), (-5, -92)]), "marigold", 1)


def cupcake(d):
    d.form(polygon([(-20, -26, 2), (20, -26, 2), (14, 0, 3), (-14, 0, 3)]), "teal", 3)
    for x in (-10, 0, 10):
        d.line(line((x, -23), (x * 0.8, -4)), "mint", 2.6)
    d.form(smooth([(-24, -25), (-22, -38), (-12, -42), (-8, -52), (4, -58), (10, -46), (20, -40), (24, -26), (0, -22)]),
           "cream", 3, glint=0)
    d.form(oval(3, -59, 6.5), "cherry", 2)


def cookie(d):
    d.form(oval(0, -20, 21, 20), "oak", 3)
    d.stamp(oval(0, 0, 3.4, 3), "walnut", [(-9, -28), (4, -31), (12, -20), (-12, -15), (0, -19), (5, -8)])


def donut(d):
    d.form(oval(0, -20, 26, 20), "oak", 3)
    d.form(smooth([(0, -39), (18, -35), (24, -21), (16, -12), (8, -8), (0, -11), (-10, -7), (-18, -12), (-24, -21),
                   (-18, -35)]), "rose", 2)
    d.form(oval(0, -23, 8, 5.6), shade("oak", 0.2), 0)
    for i, (x, y) in enumerate(((-15, -28), (-6, -34), (7, -33), (16, -25), (13, -16), (-14, -17))):
        d.line(line((x, y), (x + (3, -2, 2)[i % 3], y + 3)), ("white", "butter", "sky")[i % 3], 3)


def ice_cream(d):
    d.form(polygon([(-15, -42, 2), (15, -42, 2), (0, 0, 3)]), "oak", 2)
    d.line(line((-9, -36), (4, -12)), shade("oak", 0.2), 2)
    d.line(line((9, -36), (-4, -12)), shade("oak", 0.2), 2)
    d.form(smooth([(-20, -44), (-18, -60), (0, -70), (18, -60), (20, -44), (12, -38), (4, -43), (-5, -37), (-13, -42)]),
           "blush", 3)
    d.form(smooth([(-13, -66), (-11, -80), (0, -87), (11, -80), (13, -66), (0, -61)]), "mint", 3)
    d.form(oval(3, -88, 5), "cherry", 1.5)


def pizza(d):
    d.form(smooth([(-36, -42, 0.4), (0, -50), (36, -42, 0.4), (33, -33), (0, -40), (-33, -33)]), "wood", 2)
    d.form(polygon([(-32, -36, 3), (0, -42, 20), (32, -36, 3), (0, 0, 4)]), "butter", 3)
    for x, y in ((-13, -31), (10, -31), (0, -17)):
        d.form(oval(x, y, 6), "cherry", 1.5)
    d.flat(oval(0, -28, 3.4, 2), "leaf")


def soup_bowl(d):
    for s, x in ((1, -10), (-1, 4), (1, 16)):
        d.line(line((x, -42), (x + s * 5, -52), (x, -62)), "white", 4, 0.6)
    d.form(oval(0, -32, 39, 8), "cream", 1.5, glint=0)
    d.flat(oval(0, -32, 33, 5.6), "tangerine")
    d.stamp(oval(0, 0, 4, 2), "leaf", [(-14, -32), (4, -34), (16, -31)])
    d.form(smooth([(-39, -31, 0), (0, -24), (39, -31, 0), (26, -6), (14, 0, 0.4), (-14, 0, 0.4), (-26, -6)]), "ocean",
           4)
    d.line(line((-34, -22), (0, -14), (34, -22)), "white", 4, 0.8)


def milk(d):
    d.form(polygon([(-20, -62, 2), (20, -62, 2), (20, 0, 3), (-20, 0, 3)]), "white", 4, glint=0)
    d.form(polygon([(-12, -80, 2), (12, -80, 2), (20, -62, 1), (-20, -62, 1)]), "sky", 2)
    d.form(box(-13, -88, 26, 10, 2), "sky", 1.5)
    d.form(smooth([(-20, -30, 0), (-8, -36), (6, -26), (20, -34, 0), (20, -3, 0.4), (-20, -3, 0.4)]), "sky", 2)
    d.form(heart(0, -46, 15), "coral", 1.5)


def juice(d):
    d.line(line((5, -52), (10, -76), (20, -80)), "cherry", 4)
    d.path(polygon([(-18, -56, 2), (18, -56, 2), (14, 0, 4), (-14, 0, 4)]), "#e9f6fb", opacity=0.75)
    d.form(polygon([(-16.5, -44, 1), (16.5, -44, 1), (13, -3, 4), (-13, -3, 4)]), "marigold", 2)
    d.gleam(box(-11, -50, 4.4, 40, 2), 0.6)
    d.point("handRight", 0, -28)


def honey(d):
    d.form(smooth([(-20, -40), (20, -40), (26, -20), (18, -1), (-18, -1), (-26, -20)]), "marigold", 4)
    d.form(box(-22, -52, 44, 14, 5), "cream", 2, glint=0)
    d.form(box(-15, -28, 30, 18, 5), "cream", 1.5, glint=0)
    d.form(oval(0, -19, 6, 4.6), "butter", 1)
    d.line(line((0, -23), (0.1, -15)), "ink", 2)


PICTURES = {
    "Apple": apple("cherry"), "GreenApple": apple("leaf"), "Orange": orange, "Banana": banana,
    "Watermelon": watermelon, "Grapes": grapes, "Strawberry": strawberry, "Tomato": tomato, "Carrot": carrot,
    "Bread": bread, "Toast": toast, "Cheese": cheese, "Egg": egg, "Cake": cake, "Cupcake": cupcake, "Cookie": cookie,
    "Donut": donut, "IceCream": ice_cream, "Pizza": pizza, "Soup": soup_bowl, "Milk": milk, "Juice": juice,
    "Honey": honey,
}

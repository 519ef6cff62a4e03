"""Sweets, ice cream, and food that is sold at a fair."""
import patterns
from colours import light, shade
from food.parts import sprinkles
from shapes import box, heart, line, oval, polygon, smooth, star


def chocolate(d):
    d.form(box(-26, -58, 52, 40, 4), "walnut", 3)
    for x in (-24, 1):
        for y in (-56, -37):
            d.form(box(x, y, 23, 17, 3), light("walnut", 0.12), 2.5)
    d.form(polygon([(-29, -34, 1), (-18, -29, 1), (-6, -35, 1), (7, -29, 1), (18, -35, 1), (29, -30, 1), (29, 0, 4), (-29, 0, 4)]), "coral", 3)
    d.flat(heart(0, -14, 16), "cream")


def sugar_cube(d):
    d.form(box(-24, -46, 48, 46, 8), "white", 6, glint=0)
    d.flat(heart(-1, -23, 15), "#f3c3d8", 0.7)


def honeycomb(d):
    """A dripping piece of honeycomb."""
    d.form(smooth([(-30, -50, 0.4), (0, -58), (30, -50, 0.4), (32, -16, 0.4), (24, -12), (20, 0, 0.6), (13, -10), (2, -12), (-6, 4, 0.6), (-14, -10), (-32, -16, 0.4)]), "marigold", 5)
    for x, y in ((-17, -41), (0, -46), (17, -41), (-17, -23), (0, -28), (17, -23)):
        d.flat(polygon([(x + 9 * a, y + 9 * b, 2) for a, b in ((0, -1), (0.87, -0.5), (0.87, 0.5), (0, 1), (-0.87, 0.5), (-0.87, -0.5))]), "#e8922e" if (x + y) % 2 else "butter")


def candy(colour, stripe):
    def draw(d):
        for s in (-1, 1):
            d.form(smooth([(s * 18, -22, 0.3), (s * 36, -38, 0.3), (s * 33, -22), (s * 38, -7, 0.3)]), light(colour, 0.2), 2)
        ball = oval(0, -22, 22)
        d.form(ball, colour, 3)
        with d.inside(ball):
            for x in (-16, 2, 20):
                d.line(line((x - 8, -46), (x + 2, -22), (x - 8, 2)), stripe, 6)
        d.gleam(oval(-8, -32, 4.4, 3), 0.6)
    return draw


def cane(d):
    d.line(smooth([(0, -4), (0, -96), (-9, -116), (-26, -116), (-34, -100)], closed=False), "white", 11)
    for y in (-14, -34, -54, -74, -94):
        d.line(line((-5, y + 4), (5, y - 4)), "cherry", 6)
    d.line(line((-10, -113), (-17, -121)), "cherry", 6)


CONE = [(-17, -48, 2), (17, -48, 2), (0, 0, 3)]


def cone(d):
    d.form(polygon(CONE), "oak", 2)
    with d.inside(polygon(CONE)):
        for x in (-24, -8, 8, 24):
            d.line(line((x - 12, -50), (x + 12, -2)), shade("oak", 0.2), 2)
            d.line(line((x + 12, -50), (x - 12, -2)), shade("oak", 0.2), 2)


def empty_cone(d):
    cone(d)
    d.form(box(-20, -54, 40, 10, 4), "wood", 2)


def paper_cone(d):
    """An ice cream cone from the café, in a striped paper sleeve."""
    empty_cone(d)
    sleeve = polygon([(-13, -34, 2), (13, -34, 2), (0, 0, 3)])
    d.form(sleeve, "white", 2, glint=0)
    with d.inside(sleeve):
        patterns.bars(d, (-14, -36, 14, 0), "raspberry", 9, 4)


def scoop(colour, x=0, y=0, size=1.0, bits=()):
    """A ball of ice cream with its frilly edge. y is its lower edge."""
    def draw(d):
        with d.placed(x, y, scale=size):
            d.form(smooth([(-25, -9), (-25, -28), (-12, -44), (0, -47), (12, -44), (25, -28), (25, -9), (28, -3), (18, 0), (8, -4), (-3, 1),
                           (-13, -4), (-21, 1), (-28, -4)]), colour, 3.5)
            d.gleam(oval(-10, -33, 5, 3.6), 0.45)
            if bits:
                sprinkles(d, ((-12, -22), (2, -36), (13, -24), (-1, -18), (8, -12)), bits)
    return draw


def ice_cream(lower, upper, is_dipped=False):
    def draw(d):
        cone(d)
        scoop(lower, 0, -43, 0.82)(d)
        scoop(upper, 0, -74, 0.68)(d)
        if is_dipped:
            d.form(smooth([(-18, -88), (-17, -98), (-8, -105), (0, -107), (8, -105), (17, -98), (18, -88), (12, -81), (6, -88), (0, -80), (-7, -88),
                           (-13, -82)]), "walnut", 2.5)
            sprinkles(d, ((-9, -97), (1, -92), (9, -98)), ("white", "butter"))
        d.form(oval(2, -108, 6), "cherry", 1.5)
    return draw


def one_ball(colour, bits=()):
    """A cone with one ball of ice cream. Further balls on it are separate things."""
    def draw(d):
        cone(d)
        scoop(colour, 0, -43, 0.95, bits)(d)
    return draw


def strawberry(d):
    d.form(smooth([(0, -40), (19, -40), (21, -23), (10, -5), (0, 0), (-10, -5), (-21, -23), (-19, -40)]), "cherry", 3.5)
    d.stamp(oval(0, 0, 1.5, 2.2), "butter", [(-10, -28), (0, -32), (10, -28), (-5, -18), (5, -18), (0, -9)])
    d.form(smooth([(-17, -42, 0.3), (-7, -47), (0, -54, 0.4), (7, -47), (17, -42, 0.3), (8, -37), (0, -32, 0.4), (-8, -37)]), "leaf", 2)


def kiwi(d):
    d.form(oval(0, -21, 24, 21), "walnut", 3)
    d.form(oval(0, -21, 20.5, 17.5), "leaf", 1.5)
    d.flat(oval(0, -21, 7, 6), "cream")
    d.stamp(oval(0, 0, 1.3, 2), "ink", [(-11, -21), (11, -21), (-6, -30), (6, -30), (-6, -12), (6, -12), (0, -33), (0, -9)])


def blueberries(d):
    for x, y in ((-13, -12), (13, -12), (0, -27)):
        d.form(oval(x, y, 13), "ocean", 3)
        d.flat(star(x, y - 6, 4.6, 2, r=0.6), "navy")


def cotton_candy(colour):
    def draw(d):
        d.line(line((0, 0), (0.1, -40)), "cream", 5)
        cloud = smooth([(0, -24), (-20, -28), (-34, -44), (-32, -64), (-18, -80), (2, -86), (22, -79), (34, -62), (33, -43), (19, -28)])
        d.form(cloud, colour, 5)
        for x, y, r in ((-12, -60, 13), (10, -50, 15), (6, -70, 9)):
            d.line(line((x - r, y), (x, y - r * 0.8), (x + r, y)), light(colour, 0.5), 3.4, 0.8)
    return draw


def popcorn(d):
    for x, y in ((-18, -56), (0, -62), (18, -56), (-9, -66), (10, -67), (-24, -50), (24, -50)):
        d.form(smooth([(x - 9, y), (x - 6, y - 9), (x + 2, y - 10), (x + 10, y - 3), (x + 6, y + 7), (x - 4, y + 7)]), "#fff1bd", 2)
    bucket = polygon([(-28, -52, 2), (28, -52, 2), (20, 0, 4), (-20, 0, 4)])
    d.form(bucket, "white", 3, glint=0)
    with d.inside(bucket):
        for x in (-22, 0, 22):
            d.line(line((x, -56), (x * 0.72, 4)), "cherry", 9)
    d.form(oval(0, -26, 13), "butter", 2)
    d.flat(star(0, -26, 8, r=1.5), "cherry")


def popcorn_piece(d):
    """A single piece of popcorn."""
    for x, y, r in ((-10, -13, 13), (11, -13, 13), (0, -25, 14), (-12, -24, 9), (13, -25, 8)):
        d.form(oval(x, y, r), "#ffeaa6", 3.5)
    d.form(oval(1, -13, 7, 5.4), "marigold", 1)


def paper_umbrella(d):
    """A paper umbrella with a cherry, for milkshakes."""
    d.line(line((0, 0), (0.1, -54)), "oak", 4)
    canopy = smooth([(-32, -38, 0.2), (-20, -56), (0, -64), (20, -56), (32, -38, 0.2), (16, -42), (0, -38), (-16, -42)])
    d.form(canopy, "raspberry", 3)
    with d.inside(canopy):
        for s in (-1, 1):
            d.form(smooth([(0, -66, 0), (s * 10, -50), (s * 16, -36, 0), (s * 24, -36, 0), (s * 18, -54)]), "butter", 0)
    d.form(oval(0, -15, 9), "cherry", 2)
    d.gleam(oval(-3, -18, 2), 0.6)


def cannon_ball(d):
    """A big round liquorice."""
    d.form(oval(0, -27, 27), "#5a5170", 5, glint=0.3)
    d.gleam(oval(-10, -38, 6, 4.4), 0.5)
    d.flat(star(4, -21, 9, r=2), "butter")


def skewer(d):
    """A skewer from the grill."""
    d.line(line((-54, -14), (50, -13.9)), "oak", 4.5)
    for i, colour in enumerate(("cherry", "wood", "marigold", "leaf", "wood")):
        x = -32 + i * 15.5
        d.form(box(x, -29, 15, 29, 6), colour, 3)
        if colour == "wood":
            d.line(line((x + 4, -22), (x + 10, -20)), "walnut", 2.4)
            d.line(line((x + 4, -9), (x + 10, -7)), "walnut", 2.4)


PICTURES = {
    "Chocolate": chocolate, "Candy": candy("coral", "cream"), "CandyMint": candy("teal", "white"), "CandyLemon": candy("butter", "tangerine"), "SugarCube": sugar_cube, "HoneyComb": honeycomb,
    "CandyCane": cane,
    "IceCream": ice_cream("blush", "mint"), "IceCreamBerry": ice_cream("lilac", "rose"), "IceCreamChocolate": ice_cream("wood", "cream"),
    "IceCreamOne": one_ball("blush"), "IceCreamOneMint": one_ball("mint", ("walnut",)), "IceCreamOneLemon": one_ball("butter"),
    "IceCreamOneChocolate": one_ball("wood"), "IceCreamOneLilac": one_ball("lilac", ("white", "butter")), "IceCreamOneSky": one_ball("sky", ("white", "rose")),
    "IceCreamDipped": ice_cream("blush", "cream", True),
    "IceCreamCone": empty_cone, "IceCreamBall": scoop("blush"), "IceCreamBallMint": scoop("mint", bits=("walnut",)),
    "IceCreamBallLemon": scoop("butter"), "IceCreamBallChocolate": scoop("wood"), "CafeIcecreamCone": paper_cone,
    "CafeIcecreamBall": scoop("lilac", bits=("white", "butter")), "CafeIcecreamBallSky": scoop("sky", bits=("white", "rose")),
    "CafeIcecreamAddOnFruit": strawberry, "CafeIcecreamAddOnKiwi": kiwi, "CafeIcecreamAddOnBerries": blueberries,
    "CottonHead": cotton_candy("rose"), "CottonHeadSky": cotton_candy("sky"), "Popcorn": popcorn, "PopcornPiece": popcorn_piece, "ShakeDecoration": paper_umbrella,
    "CannonBall": cannon_ball, "BBQ": skewer,
}

"""What the witch throws into her cauldron, and what else lies on her shelves."""

from drawing import down, glow
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def crystal_ball(d):
    d.form(smooth([(-34, -26, 0.3), (34, -26, 0.3), (46, -2, 0.3), (-46, -2, 0.3)]), "#e9b95f", 4)
    d.form(oval(0, -64, 44), "#a9c6fb", 6)
    with d.inside(oval(0, -64, 41)):
        d.path(oval(8, -50, 40, 30), glow("#f7b4e0", 0.9))
        d.path(smooth([(-40, -54), (-14, -70), (10, -52), (44, -66), (40, -36), (0, -28), (-34, -36)]), "white", opacity=0.45)
        for x, y, r in ((-14, -82, 7), (16, -74, 5), (4, -48, 6)):
            d.flat(star(x, y, r * 1.5, r * 0.6, 4, r=1), "white")
    d.gleam(oval(-18, -86, 9, 6), 0.8)


def bone(d):
    """A sugar bone with a bow."""
    d.line(line((-26, -16), (26, -16.1)), "#fff4e6", 17)
    for x in (-30, 30):
        for y in (-25, -8):
            d.form(oval(x, y, 12), "#fff4e6", 2, glint=0)
    d.flat(box(-22, -22, 44, 12, 5), "#fff4e6")
    for s in (-1, 1):
        d.form(smooth([(0, -16, 0.2), (s * 17, -29, 0.4), (s * 19, -5, 0.4)]), "plum", 2)
    d.form(oval(0, -16, 5.5), "plum", 1)


def sprig(d, colour, high=58):
    """Draws a stalk with two leaves, in a twist of moss."""
    d.line(line((0, -6), (-3, -high / 2), (0, -high)), colour, 5)
    leaf(d, 0, -14, 28, 62, colour)
    leaf(d, 0, -20, 26, -64, colour)
    d.form(smooth([(-15, -8), (0, -15), (15, -8), (10, 0), (-10, 0)]), "walnut", 2)


def moon_flower(d):
    sprig(d, "teal")
    d.form(smooth([(-7, -94), (23, -84), (26, -58), (0, -44), (-24, -54), (2, -62), (8, -78)]), "butter", 3)


def curl(d):
    """A fern that rolls up."""
    d.line(smooth([(0, -4), (-8, -30), (2, -62), (26, -72), (34, -54), (20, -44), (14, -56)], closed=False), "leaf", 8)
    for x, y, t in ((-6, -22, -70), (-5, -38, -62), (2, -54, -34), (-4, -24, 70), (0, -42, 78)):
        leaf(d, x, y, 19, t, "leaf", vein=False)
    d.form(smooth([(-15, -8), (0, -15), (15, -8), (10, 0), (-10, 0)]), "walnut", 2)


def bell_flower(d):
    d.line(smooth([(0, -4), (-4, -40), (8, -72), (28, -70)], closed=False), "forest", 5)
    leaf(d, 0, -14, 28, -58, "forest")
    d.form(smooth([(14, -68, 0.4), (28, -78), (42, -68, 0.4), (49, -40, 0.3), (28, -46), (7, -40, 0.3)]), "ocean", 3)
    d.flat(oval(28, -38, 4.5), "butter")
    d.form(smooth([(-15, -8), (0, -15), (15, -8), (10, 0), (-10, 0)]), "walnut", 2)


def star_cap(d):
    """A toadstool with a star."""
    d.form(smooth([(-9, -34, 0.3), (9, -34, 0.3), (14, 0), (-14, 0)]), "cream", 2)
    d.form(smooth([(-36, -32, 0.4), (-26, -58), (0, -70), (26, -58), (36, -32, 0.4), (0, -26)]), "raspberry", 4)
    d.flat(star(0, -48, 12, 5, r=1.5), "white")


def pumpkin(d):
    for x, w in ((-22, 18), (22, 18), (-11, 20), (11, 20), (0, 17)):
        d.form(oval(x, -25, w, 25), "tangerine", 3)
    d.line(line((0, -48), (3, -58), (10, -62)), "forest", 7)
    leaf(d, 2, -50, 22, -70, "leaf")


def berry(d):
    d.line(line((0, -4), (2, -40), (0, -66)), "forest", 5)
    leaf(d, 0, -18, 26, 62, "leaf")
    for x, y in ((-13, -46), (13, -50), (-2, -60), (-8, -74), (8, -76), (1, -38)):
        d.form(oval(x, y, 10), "plum", 2)
        d.gleam(oval(x - 3, y - 4, 2.4), 0.6)
    d.form(smooth([(-15, -8), (0, -15), (15, -8), (10, 0), (-10, 0)]), "walnut", 2)


def gem(colour, kind):
    def draw(d):
        shape = {0: [(-26, -34, 4), (-14, -52, 4), (14, -52, 4), (26, -34, 4), (0, 0, 5)], 1: [(0, -62, 4), (20, -40, 4), (20, -14, 4), (0, 0, 4), (-20, -14, 4), (-20, -40, 4)],
                 2: [(-28, -24, 7), (-12, -46, 7), (14, -46, 7), (30, -20, 7), (18, 0, 7), (-20, 0, 7)], 3: [(-18, 0, 4), (-26, -30, 4), (-6, -66, 4), (10, -40, 4), (22, -48, 4), (26, 0, 4)]}[kind]
        d.form(polygon(shape), colour, 5, glint=0.35)
        middle = (sum(p[0] for p in shape) / len(shape), sum(p[1] for p in shape) / len(shape))
        with d.inside(polygon(shape)):
            d.flat(polygon([shape[0][:2], shape[1][:2], middle]), "white", 0.4)
            d.flat(polygon([shape[2][:2], shape[3][:2], middle]), "white", 0.18)
        d.flat(star(shape[1][0] + 3, shape[1][1] + 12, 8, 2.6, 4, r=0.6), "white")
    return draw


def pillow(d):
    """A pillow that is stuffed with dreams."""
    d.form(smooth([(-56, -54, 0.3), (0, -48), (56, -54, 0.3), (50, -27), (58, -2, 0.3), (0, -6), (-58, -2, 0.3), (-50, -27)]), "navy", 6)
    d.form(smooth([(-6, -44), (12, -38), (14, -20), (-4, -11), (-18, -16), (0, -24), (4, -34)]), "butter", 2)
    for x, y in ((-34, -36), (32, -38), (36, -16), (-34, -14)):
        d.flat(star(x, y, 6, 2.6, r=0.8), "white")


def reel(d):
    """A reel of golden thread that was spun from straw."""
    d.form(box(-18, -52, 36, 46, 8), "marigold", 4)
    for y in (-44, -36, -28, -20):
        d.line(line((-16, y + 3), (16, y - 3)), "#ffe694", 4)
    for y in (-62, -12):
        d.form(box(-26, y, 52, 12, 6), "wood", 3)
    d.line(smooth([(16, -16), (34, -18), (36, -4), (48, -2)], closed=False), "marigold", 4)


def scroll(d):
    d.form(box(-32, -66, 64, 60, 3), "#fff0cb", 3, glint=0)
    for y, w in ((-52, 20), (-42, 14), (-32, 21)):
        d.line(line((-20, y), (-20 + w * 1.8, y)), "#cda86b", 4)
    d.flat(star(10, -20, 10, 4.5, r=1), "plum")
    for y in (-73, -12):
        d.form(box(-40, y, 80, 13, 6), "#f0d294", 3)


def tellurian(d):
    """A model of the sun, the earth and the moon on arms."""
    d.form(smooth([(-30, -2, 0.3), (-22, -14), (22, -14), (30, -2, 0.3)]), "#e9b95f", 3)
    d.line(line((0, -12), (0.1, -62)), "#c9973f", 7)
    d.line(line((-46, -54), (0, -44), (46, -62)), "#c9973f", 5)
    d.path(oval(0, -60, 46, 15), None, "#e9b95f", 3.5)
    d.form(star(0, -76, 27, 19, 10, r=3), "marigold", 3)
    d.form(oval(0, -76, 16), "butter", 2)
    d.form(oval(46, -70, 14), "ocean", 3)
    d.flat(smooth([(40, -76), (48, -80), (52, -70), (44, -66)]), "leaf")
    d.form(oval(-46, -60, 9), "pearl", 2)


def wand(d):
    d.line(line((-22, -6), (16, -62)), "plum", 9)
    d.line(line((-22, -6), (-17, -13)), "butter", 10)
    d.form(star(22, -74, 25, 12, r=4), "butter", 3)
    d.gleam(oval(16, -80, 4), 0.7)
    d.point("handRight", -12, -20)
    d.point("tip", 22, -74)


# Potions, drawn in layers. Their pivot is the foot; the neck ends 74 pixels above it.

ROUND = smooth([(-11, -74, 0.2), (11, -74, 0.2), (12, -56, 0.4), (34, -34), (28, -6), (0, 0), (-28, -6), (-34, -34), (-12, -56, 0.4)])
TALL = smooth([(-11, -74, 0.2), (11, -74, 0.2), (13, -62, 0.4), (25, -48), (27, -8), (18, 0, 0.4), (-18, 0, 0.4), (-27, -8), (-25, -48), (-13, -62, 0.4)])
CONE = smooth([(-11, -74, 0.2), (11, -74, 0.2), (12, -54, 0.4), (38, -8, 0.5), (28, 0, 0.5), (-28, 0, 0.5), (-38, -8, 0.5), (-12, -54, 0.4)])


def potion(shape):
    """A bottle of clear glass with a lip."""
    def draw(d):
        d.path(shape, ("#dcecfa"), "#ffffff", 5)
        d.path(shape, glow("#9db9e8", 0.35))
        d.form(box(-16, -80, 32, 10, 5), "white", 2, glint=0)
    return draw


def liquid(shape):
    """The drink in the bottle. White, because the game colours it."""
    def draw(d):
        with d.inside(shape):
            d.path(smooth([(-44, -40, 0), (-16, -45), (10, -38), (44, -42, 0), (44, 6, 0), (-44, 6, 0)]), down("white", "#dadada"))
            d.flat(oval(-10, -28, 4), "white")
            d.flat(oval(9, -16, 3), "white")
            d.flat(oval(4, -32, 2.4), "white")
    return draw


def label(sign, colour):
    """The bottle's label, and a gleam. They are in front of the drink."""
    def draw(d):
        d.form(oval(0, -20, 12), "#fff6e0", 2, glint=0)
        d.flat(sign, colour)
        d.gleam(smooth([(-22, -30), (-18, -33), (-17, -14), (-21, -12)]), 0.7)
    return draw


def stopper(colour, shape):
    """The stopper, whose lower end goes into the bottle's neck."""
    def draw(d):
        d.form(box(-8, -12, 16, 13, 3), "wood", 2)
        d.form(shape, colour, 3)
        d.gleam(oval(-4, -26, 3), 0.7)
    return draw


PICTURES = {"CrystalBall": crystal_ball, "Bone": bone, "Plant1": moon_flower, "Plant2": curl, "Plant3": bell_flower, "Plant4": star_cap, "Plant5": pumpkin, "Plant6": berry,
            "Stone1": gem("cherry", 0), "Stone2": gem("ocean", 1), "Stone3": gem("leaf", 2), "Stone4": gem("lilac", 3),
            "Pillow": pillow, "Reel": reel, "Scroll": scroll, "Tellurian": tellurian, "Wand": wand,
            "Potion1": potion(ROUND), "Potion1Liquid": liquid(ROUND), "Potion1Label": label(heart(0, -19, 14), "rose"),
            "Potion2": potion(TALL), "Potion2Liquid": liquid(TALL), "Potion2Label": label(star(0, -20, 9, 4, r=1), "marigold"),
            "Potion3": potion(CONE), "Potion3Liquid": liquid(CONE), "Potion3Label": label(flower(0, -20, 9, 5, 0.3), "ocean"),
            "Stopper1": stopper("rose", heart(0, -22, 30)), "Stopper2": stopper("butter", star(0, -25, 18, 9, r=3))}

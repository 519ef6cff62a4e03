"""Goods of the supermarket, and money."""
from colours import light, shade
from drawing import across, down
from home.parts import leaf
from home.tableware import glass
from shapes import box, flower, heart, line, oval, polygon, smooth, star
from supermarket.building import face


def carton(colour, sign):
    """A milk carton. Milk pours from the point "spout"."""
    def draw(d):
        d.form(box(-21, -66, 42, 66, 4), "white", 4, glint=0)
        d.form(polygon([(-21, -66, 1), (21, -66, 1), (14, -84, 2), (-14, -84, 2)]), colour, 2)
        d.form(box(-16, -92, 32, 10, 3), colour, 2)
        d.flat(smooth([(-21, -32, 0), (-10, -38), (2, -29), (12, -36), (21, -30, 0), (21, -4, 0.3), (17, 0, 0.2), (-17, 0, 0.2), (-21, -4, 0.3)]), colour)
        sign(d)
        d.point("spout", 13, -80)
    return draw


def cocoa(d):
    d.form(oval(0, -49, 11, 9), "walnut", 2)
    d.line(line((-5, -52), (5, -47)), "cream", 2.4)


def strawberry(d):
    d.form(smooth([(-11, -55), (0, -58), (11, -55), (0, -38, 0.4)]), "cherry", 2)
    d.flat(star(0, -58, 8, 4, r=1), "leaf")


def water(d):
    d.form(box(-7, -98, 14, 13, 3), "ocean", 2)
    bottle = smooth([(-8, -86, 0.2), (8, -86, 0.2), (19, -66), (18, -40), (20, -8), (12, 0, 0.4), (-12, 0, 0.4), (-20, -8), (-18, -40), (-19, -66)])
    d.path(bottle, down("#d4f1fc", "#8fd3f3"), opacity=0.92)
    d.path(bottle, None, "white", 2.4, 0.8)
    d.form(box(-18, -52, 36, 24, 3), "white", 2, glint=0)
    d.flat(smooth([(0, -50, 0), (6, -40), (0, -32), (-6, -40)]), "ocean")
    d.gleam(box(-13, -72, 4, 16, 2), 0.9)
    d.point("spout", 7, -94)


def juice(straw, fruit):
    """A glass with fruit on its rim. The drink is a separate picture."""
    def draw(d):
        glass(straw)(d)
        fruit(d)
    return draw


def banana(d):
    d.form(smooth([(-30, -74, 0.3), (-22, -58), (-8, -52, 0.3), (-6, -58, 0.3), (-17, -66), (-22, -78, 0.3)]), "butter", 2)


def blackberries(d):
    for x, y in ((-23, -64), (-14, -69), (-17, -58)):
        d.form(oval(x, y, 7), "plum", 2)
    leaf(d, -16, -72, 14, 20, "leaf", vein=False)


def soda(colour, sign):
    """A bottle with a straw. The drink shows through its glass."""
    def draw(d):
        d.line(line((2, -60), (7, -100), (18, -104)), "white", 4.6)
        outline = smooth([(-9, -84, 0), (9, -84, 0), (9, -70), (19, -54), (18, -6), (11, 0, 0.3), (-11, 0, 0.3), (-18, -6), (-19, -54), (-9, -70)], pull=0.9)
        d.path(outline, "#e8f7fd", opacity=0.65)
        d.path(outline, None, "white", 2.6, 0.95)
        d.form(box(-20, -42, 40, 24, 5), colour, 2)
        d.flat(sign, "white")
    return draw


def soda_liquid(d):
    """The drink in the bottle. White, because the game tints it."""
    d.path(smooth([(-7, -68, 0), (7, -68, 0), (16, -53), (15, -6), (9, -3, 0.3), (-9, -3, 0.3), (-15, -6), (-16, -53)], pull=0.9), across("white", "white", "#e4dfee"), opacity=0.9)


def washing_powder(d):
    d.form(box(-30, -78, 60, 78, 5), "ocean", 5)
    d.flat(polygon([(-30, -70, 2), (30, -78, 2), (30, -62, 2), (-30, -54, 2)]), "butter")
    d.form(oval(0, -30, 21), "white", 2, glint=0)
    for x, y, r in ((-7, -33, 8), (6, -35, 6.5), (3, -23, 7)):
        d.path(oval(x, y, r), "#d4f1fc", "sky", 2)
    d.form(box(-34, -86, 68, 12, 5), light("ocean", 0.3), 2)


def toothpaste(d):
    """A tube of toothpaste with a smile, which stands on its lid."""
    d.form(box(-10, -14, 20, 14, 4), "cherry", 2)
    d.form(polygon([(-14, -14, 4), (14, -14, 4), (21, -74, 1), (-21, -74, 1)]), "white", 4, glint=0)
    d.flat(polygon([(-19, -56, 0), (20, -62, 0), (18, -48, 0), (-17, -42, 0)]), "cherry")
    face(d, 0, -28, 0.5)
    d.flat(box(-22, -80, 44, 8, 2), "mint")


def shampoo(colour, lid, ears):
    """A shampoo bottle like an animal with a hat."""
    def draw(d):
        for s in (-1, 1):
            d.form(oval(s * 16, -58, *ears), colour, 2)
        d.form(smooth([(-18, -62), (18, -62), (25, -40), (23, -6), (12, 0, 0.4), (-12, 0, 0.4), (-23, -6), (-25, -40)]), colour, 4)
        face(d, 0, -42, 0.72)
        d.form(oval(0, -15, 14, 11), light(colour, 0.5), 2)
        d.form(box(-12, -76, 24, 14, 5), lid, 2)
        d.point("spout", 0, -76)
    return draw


def toothbrush(colour, ready):
    """A toothbrush. `ready`: it is unpacked. Otherwise, it is in its package."""
    def draw(d):
        if not ready:
            d.form(box(-19, -98, 38, 98, 6), light(colour, 0.55), 3, glint=0)
            d.flat(box(-19, -20, 38, 14, 2), colour)
            d.flat(oval(0, -90, 4), "white")
        brush(d, colour)
        if not ready:
            blister = box(-12, -84, 26, 62, 11)
            d.path(blister, "white", opacity=0.34)
            d.path(blister, None, "white", 2.2, 0.9)
            d.gleam(box(-8, -72, 3.4, 30, 1.7), 0.85)
    return draw


def brush(d, colour, bristles="white"):
    d.line(line((0, -5), (1, -34), (0, -70)), colour, 8)
    d.line(line((-1.5, -10), (-0.5, -32)), "white", 2.2, 0.6)
    d.form(box(-4, -82, 15, 20, 3), bristles, 2, glint=0)
    d.line(line((-2.5, -64), (-2.4, -82)), colour, 8)


def toothbrush_foaming(colour):
    def draw(d):
        brush(d, colour)
        for x, y, r in ((12, -82, 6), (17, -74, 5), (11, -64, 5), (19, -65, 3.4)):
            d.path(oval(x, y, r), "white", "#bfe6f5", 1.6)
    return draw


def banknote(d):
    d.form(box(-43, -42, 86, 42, 5), "#8fd08a", 3)
    d.path(box(-37, -37, 74, 32, 4), None, "#e6f7d5", 2.6)
    d.form(oval(0, -21, 13), "#fff6d0", 2, glint=0)
    d.flat(heart(0, -21, 14), "cherry")
    for s in (-1, 1):
        d.flat(star(s * 27, -21, 6, r=1), "#e6f7d5")


def coffee_pot(d):
    """A coffee pot with its handle on the left and its spout on the right."""
    d.path(smooth([(-22, -50), (-44, -54), (-46, -24), (-24, -16)], closed=False), None, "walnut", 7)
    pot = smooth([(-22, -62, 0.2), (20, -62, 0.2), (34, -66, 0.2), (27, -48), (33, -12), (22, 0, 0.4), (-22, 0, 0.4), (-33, -12), (-27, -46)])
    d.path(pot, "#e3f4fa", opacity=0.75)
    d.path(smooth([(-29, -36), (29, -36), (32, -12), (21, -3, 0.4), (-21, -3, 0.4), (-32, -12)]), down("#96603f", "#6d412b"))
    d.path(pot, None, "white", 2.6, 0.95)
    d.gleam(box(-20, -52, 5, 34, 2.5), 0.7)
    d.form(box(-24, -70, 46, 10, 5), "cherry", 2)
    d.form(oval(-1, -74, 6), "walnut", 2)
    d.point("spout", 31, -64)
    d.point("handLeft", -43, -34)
    d.point("handRight", -43, -34)


def vase(d):
    """A pear as a vase."""
    d.form(smooth([(-17, -72, 0.2), (17, -72, 0.2), (15, -52), (34, -22), (22, 0, 0.4), (-22, 0, 0.4), (-34, -22), (-15, -52)]), "#c7da62", 5)
    d.form(box(-20, -77, 40, 9, 4), "#e0ea9a", 2)
    face(d, 0, -24, 0.85)
    d.point("top", 0, -72)


def plate(d):
    d.form(smooth([(-46, -10), (0, -13), (46, -10), (26, 0, 0.4), (-26, 0, 0.4)]), "#ff8079", 3)
    d.form(oval(0, -10, 46, 5), "#8fd06c", 1)
    d.flat(oval(0, -10, 37, 3.4), "#ff9a8f")
    d.point("top", 0, -9)


def chair(d):
    """A chair for the café, with a slice of orange as its back."""
    for x in (-38, 38):
        d.form(box(x - 5, -84, 10, 84, 5), "#e8b476", 2)
    for x in (-24, 24):
        d.line(line((x, -90), (x * 1.1, -128)), "#e8b476", 9)
    d.form(oval(0, -168, 55, 52), "tangerine", 5)
    d.flat(oval(0, -168, 45, 42), "#fff0cf")
    for i in range(8):
        with d.placed(0, -168, turn=i * 45):
            d.flat(smooth([(0, -5, 0), (12, -34), (0, -39), (-12, -34)]), "marigold")
    d.form(box(-51, -98, 102, 17, 8), "tangerine", 3)
    d.point("seat", 0, -92)


PICTURES = {"MilkCocoa": carton("walnut", cocoa), "MilkBerry": carton("rose", strawberry), "WaterBottle": water, "GlassBanana": juice("leaf", banana),
            "GlassBerry": juice("rose", blackberries), "SodaStar": soda("ocean", star(0, -30, 9, r=1)), "SodaLeaf": soda("forest", flower(0, -30, 9, 5, 0.4)),
            "SodaHeart": soda("cherry", heart(0, -29, 15)), "SodaBottleLiquid": soda_liquid, "WashingPowder": washing_powder, "ToothpasteTube": toothpaste,
            "ShampooDuck": shampoo("butter", "tangerine", (6, 5)), "ShampooFrog": shampoo("leaf", "forest", (9, 9)),
            "Banknote": banknote, "CoffeePot": coffee_pot, "PearVase": vase, "PlateMelon": plate, "CafeChair": chair}
for name, colour in (("Rose", "rose"), ("Ocean", "ocean"), ("Butter", "marigold")):
    PICTURES |= {f"Brush{name}Packed": toothbrush(colour, False), f"Brush{name}": toothbrush(colour, True), f"Brush{name}Foam": toothbrush_foaming(colour)}

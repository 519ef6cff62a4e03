"""Crockery, pots and pans."""
import patterns
from colours import light, shade
from drawing import across
from shapes import box, heart, line, oval, polygon, smooth, star


def cup(colour, sign):
    """A cup with its handle on the right. While it is empty, its dark inside can be seen."""
    def draw(d):
        d.path(smooth([(16, -40), (32, -42), (36, -28), (28, -15), (15, -13)]), None, shade(colour, 0.1), 7)
        d.form(smooth([(-20, -50, 0), (20, -50, 0), (19, -14), (12, 0, 0.4), (-12, 0, 0.4), (-19, -14)], pull=0.8),
               colour, 4)
        d.flat(oval(0, -50, 20, 8), light(colour, 0.35))
        d.flat(oval(0, -50, 17, 6), shade(colour, 0.55))
        d.flat(sign, "white")
        d.point("handRight", 33, -28)
        d.point("handLeft", 33, -28)
    return draw


def cup_liquid(d):
    """The drink in the cup. It stands a little above the brim, so that it can be seen from far away. The game tints it."""
    d.flat(smooth([(-18, -50), (-13, -59), (0, -63), (13, -59), (18, -50), (10, -45), (0, -43.6), (-10, -45)]), "#e6e0ea")
    d.flat(smooth([(-13, -53), (-10, -58), (0, -61), (9, -58.6), (4, -56), (-7, -54)]), "white")


def glass(straw=None):
    """An empty glass. The drink is a separate picture."""
    def draw(d):
        if straw:
            d.line(line((4, -8), (9, -70), (22, -75)), straw, 5)
        outline = polygon([(-19, -60, 1), (19, -60, 1), (14, 0, 5), (-14, 0, 5)])
        d.path(outline, "#dff3fb", opacity=0.6)
        d.path(outline, None, "white", 2.6, 0.95)
        d.line(line((-12, -2), (12, -1.9)), "#b9dcea", 3)
        d.gleam(box(-12, -52, 4.6, 42, 2), 0.8)
    return draw


def glass_liquid(d):
    """The drink in the glass. White, because the game tints it."""
    d.path(polygon([(-16, -47, 1), (16, -47, 1), (12, -4, 4), (-12, -4, 4)]), across("white", "white", "#e4dfee"), opacity=0.92)
    d.path(oval(0, -47, 16, 2.6), "white")


def plate(colour):
    def draw(d):
        d.form(smooth([(-46, -9), (0, -2), (46, -9), (26, 0), (0, 2), (-26, 0)]), shade(colour, 0.12), 1)
        d.form(oval(0, -10, 47, 8.5), colour, 2, glint=0.1)
        d.flat(oval(0, -10, 30, 4.6), shade(colour, 0.08))
        d.point("top", 0, -8)
    return draw


def frying_pan(d):
    d.line(line((40, -12), (92, -18)), "walnut", 11)
    d.form(smooth([(-44, -16, 0), (0, -11), (44, -16, 0), (34, 0, 0.5), (-34, 0, 0.5)], pull=0.8), "slate", 3)
    d.form(oval(0, -16, 44, 7), "#565a78", 1.5)
    d.point("top", 0, -15)
    d.point("handRight", 72, -15)
    d.point("handLeft", 72, -15)


def cooking_pot(d):
    """An open pot full of water. Food in it is drawn behind the separate front."""
    for s in (-1, 1):
        d.path(smooth([(s * 40, -48), (s * 55, -49), (s * 55, -38), (s * 40, -36)]), None, "walnut", 7)
    d.form(oval(0, -56, 46, 9), light("cherry", 0.15), 1.5)
    d.flat(oval(0, -55, 40, 6.6), "#a9dcee")
    for x, y, r in ((-20, -55, 3.4), (4, -57, 2.6), (22, -54, 3)):
        d.path(oval(x, y, r, r * 0.7), None, "white", 1.6)


def cooking_pot_front(d):
    d.form(smooth([(-44, -54, 0), (0, -47), (44, -54, 0), (42, -8), (30, 0), (-30, 0), (-42, -8)], pull=0.6), "cherry", 5)
    d.gleam(box(-33, -42, 7, 30, 3.5), 0.35)
    d.flat(heart(2, -23, 17), light("cherry", 0.4))


def kettle(d):
    d.path(smooth([(-26, -50), (-22, -80), (0, -90), (22, -80), (26, -50)], closed=False), None, "walnut", 7)
    d.form(smooth([(26, -30), (44, -46), (50, -62, 0.4), (40, -62, 0.4), (22, -44)]), "teal", 2)
    d.form(smooth([(-28, -52), (0, -60), (28, -52), (37, -20), (32, 0, 0.4), (-32, 0, 0.4), (-37, -20)]), "teal", 5)
    d.form(oval(0, -61, 7, 6), "butter", 1.5)
    d.point("spout", 46, -62)


def carton(d):
    """A carton of milk."""
    d.form(polygon([(-20, -62, 2), (20, -62, 2), (20, 0, 3), (-20, 0, 3)]), "white", 4, glint=0)
    d.form(polygon([(-12, -80, 2), (12, -80, 2), (20, -62, 1), (-20, -62, 1)]), "sky", 2)
    d.form(box(-13, -88, 26, 10, 2), "sky", 1.5)
    d.form(smooth([(-20, -30, 0), (-8, -36), (6, -26), (20, -34, 0), (20, -3, 0.4), (-20, -3, 0.4)]), "sky", 2)
    d.form(heart(0, -46, 15), "coral", 1.5)
    d.point("spout", 13, -82)


def spoon(d):
    d.line(line((0, -4), (0.1, -44)), "stone", 5.4)
    d.form(smooth([(0, -70), (10, -62), (8, -46), (0, -40), (-8, -46), (-10, -62)]), "pearl", 2.5)
    d.point("handRight", 0, -16)


def fork(d):
    d.line(line((0, -4), (0.1, -46)), "stone", 5.4)
    d.form(smooth([(-13, -72, 0), (-8, -72, 0), (-7, -54), (-3, -54), (-2.6, -72, 0), (2.6, -72, 0), (3, -54), (7, -54),
                   (8, -72, 0), (13, -72, 0), (12, -48), (0, -38), (-12, -48)], pull=0.8), "pearl", 2)
    d.point("handRight", 0, -16)


def knife(d):
    """A butter knife with a round tip."""
    d.line(line((0, -4), (0.1, -26)), "coral", 7)
    d.form(smooth([(-5, -28, 0), (5, -28, 0), (8, -54), (2, -72), (-5, -68)]), "pearl", 2)
    d.point("handRight", 0, -16)


def shaker(colour, holes):
    def draw(d):
        d.form(smooth([(-13, -40, 0), (13, -40, 0), (18, -6), (12, 0, 0.4), (-12, 0, 0.4), (-18, -6)], pull=0.7), colour, 4)
        d.form(smooth([(-15, -38, 0), (-10, -54), (0, -59), (10, -54), (15, -38, 0)]), "pearl", 2.5)
        d.stamp(oval(0, 0, 1.9), "slate", [(-5, -50), (5, -50), (0, -54)][:holes])
        d.flat(heart(0, -17, 13), light(colour, 0.55))
    return draw


PICTURES = {
    "CupCoral": cup("coral", heart(0, -25, 17)), "CupBlue": cup("ocean", star(0, -25, 10, r=2)),
    "CupYellow": cup("butter", oval(0, -25, 7)), "CupLiquid": cup_liquid, "Glass": glass(), "GlassStraw": glass("cherry"),
    "GlassLiquid": glass_liquid, "PlateWhite": plate("white"),
    "PlateBlue": plate("sky"), "PlateCoral": plate("blush"), "FryingPan": frying_pan,
    "CookingPot": cooking_pot, "CookingPotFront": cooking_pot_front, "Kettle": kettle, "Milk": carton, "Spoon": spoon, "Fork": fork,
    "Knife": knife, "Salt": shaker("sky", 3), "Pepper": shaker("tangerine", 2),
}

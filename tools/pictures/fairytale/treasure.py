"""Gold, weapons of wood, and whatever else a dragon collects."""
import math

from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star

GOLD = "#ffc64d"


def big_cup(d):
    for s in (-1, 1):
        d.path(smooth([(s * 34, -92), (s * 66, -86), (s * 56, -48), (s * 26, -44)]), None, GOLD, 9)
    d.form(smooth([(-44, -106, 0.2), (44, -106, 0.2), (38, -58), (10, -34), (-10, -34), (-38, -58)]), GOLD, 7)
    d.form(oval(0, -106, 46, 8), light(GOLD, 0.4), 2)
    d.flat(oval(0, -105, 37, 5), shade(GOLD, 0.35))
    d.form(box(-8, -40, 16, 24, 4), GOLD, 3)
    d.form(smooth([(-32, 0, 0.3), (-24, -17), (24, -17), (32, 0, 0.3)]), GOLD, 4)
    d.form(heart(0, -74, 28), "cherry", 2)


def small_cup(d):
    d.form(smooth([(-26, -64, 0.2), (26, -64, 0.2), (20, -34), (6, -24), (-6, -24), (-20, -34)]), GOLD, 5)
    d.form(oval(0, -64, 27, 5), light(GOLD, 0.4), 1)
    d.form(box(-5, -28, 10, 18, 3), GOLD, 2)
    d.form(smooth([(-20, 0, 0.3), (-15, -11), (15, -11), (20, 0, 0.3)]), GOLD, 3)
    d.flat(oval(0, -46, 6), "ocean")


def coin_lying(d):
    d.form(oval(0, -9, 24, 9), shade(GOLD, 0.12), 2)
    d.form(oval(0, -12, 24, 9), GOLD, 2)
    d.path(oval(0, -12, 17, 6), None, "#ffe79a", 2.5)


def coin_standing(d):
    d.form(oval(0, -24, 24), GOLD, 4)
    d.path(oval(0, -24, 18), None, "#ffe79a", 3)
    d.flat(polygon([(-11, -16), (-12, -32), (-5, -25), (0, -35), (5, -25), (12, -32), (11, -16)], 1), "#e79b2a")


EGG = smooth([(0, -78), (22, -62), (31, -30), (18, -4), (0, 0), (-18, -4), (-31, -30), (-22, -62)])
ZIGZAG = [(-32, -38), (-22, -48), (-13, -36), (-3, -48), (7, -36), (17, -48), (25, -38), (32, -46)]


def egg(d):
    """An egg. White, because the game tints it."""
    d.form(EGG, "#ffffff", 6, glint=0)
    d.gleam(oval(-10, -52, 6, 12), 0.9)
    for x, y, r in ((8, -34, 7), (-12, -22, 5), (12, -56, 4)):
        d.flat(star(x, y, r * 1.4, r * 0.6, 4, r=0.6), "#fff7d2")


def cracked_egg(d):
    egg(d)
    with d.inside(EGG):
        d.line("M" + "L".join(f"{x} {y}" for x, y in ZIGZAG), "#7a5a86", 3.5)
        d.line("M-3 -48L2 -60L-4 -68", "#7a5a86", 3)


def egg_shell(d):
    """The empty eggshell after the pet has hatched."""
    d.room(-32, -78, 64, 78)
    d.flat(oval(0, -40, 30, 9), "#c9b9d6")
    with d.inside(polygon([*ZIGZAG, (40, 4), (-40, 4)])):
        d.form(EGG, "#ffffff", 6, glint=0)
        for x, y, r in ((10, -22, 7), (-12, -18, 5)):
            d.flat(star(x, y, r * 1.4, r * 0.6, 4, r=0.6), "#fff7d2")


def sword(d):
    """A sword of painted wood with its point up. It is held by its hilt."""
    d.form(polygon([(-12, -46, 3), (12, -46, 3), (12, -150, 6), (0, -172, 6), (-12, -150, 6)]), "#dfe8f8", 4)
    d.line(line((0, -54), (0.1, -150)), "white", 4)
    d.form(smooth([(-42, -44), (-36, -58, 0.5), (0, -50), (36, -58, 0.5), (42, -44), (0, -34)]), GOLD, 4)
    d.form(box(-7, -40, 14, 30, 5), "plum", 3)
    d.form(oval(0, -8, 10), GOLD, 2)
    d.flat(oval(0, -47, 6), "cherry")
    d.point("handRight", 0, -24)


def knife(d):
    """A pirate's blunt wooden knife."""
    d.form(smooth([(-8, -30, 0.3), (10, -30, 0.3), (26, -66), (22, -104), (2, -84), (-8, -58)]), "#dfe8f8", 4)
    d.path(smooth([(-12, -28), (-30, -18), (-14, 0), (0, -2)], closed=False), None, GOLD, 6)
    d.form(box(-8, -32, 17, 32, 6), "cherry", 3)
    d.form(box(-16, -36, 32, 9, 4), GOLD, 2)
    d.point("handRight", 0, -15)


def telescope(d):
    with d.placed(0, -21, -90 + 74):
        d.form(box(-50, -10, 36, 20, 4), "walnut", 3)
        d.form(box(-18, -14, 36, 28, 4), "brick", 4)
        d.form(box(14, -18, 36, 36, 5), "walnut", 4)
        for x, h in ((-22, 15), (10, 18), (44, 21), (-54, 13)):
            d.form(box(x, -h, 9, h * 2, 4), GOLD, 2)
    d.point("handRight", 0, -20)


def harp(d):
    """A small golden harp with a face."""
    d.line(smooth([(-32, -12), (-44, -70), (-34, -128)], closed=False), GOLD, 13)
    d.line(smooth([(-34, -128), (-6, -112), (22, -128), (46, -108)], closed=False), GOLD, 13)
    d.line(smooth([(46, -106), (34, -52), (-26, -8)], closed=False), GOLD, 17)
    for x, top, low in ((-24, -118, -22), (-11, -112, -30), (3, -114, -40), (17, -120, -53), (30, -118, -72)):
        d.line(line((x, top), (x + 0.1, low)), "white", 3)
    d.form(oval(-35, -136, 17), light(GOLD, 0.25), 3)
    d.flat(oval(-41, -138, 2.6, 3.4), "ink")
    d.flat(oval(-30, -138, 2.6, 3.4), "ink")
    d.line(line((-41, -129), (-35, -126), (-30, -129)), "ink", 2.4)
    d.point("handRight", -40, -60)


def axe(d):
    """An axe as tall as a child. It cuts nothing but beanstalks."""
    d.form(box(-10, -196, 20, 196, 9), "wood", 5)
    d.form(box(-13, -40, 26, 34, 8), "cherry", 3)
    head = smooth([(-8, -186, 0.3), (-34, -178), (-76, -202, 0.3), (-90, -150), (-76, -98, 0.3), (-34, -124), (-8, -116, 0.3)])
    d.form(head, "#b9c5e6", 7)
    d.line(line((-77, -196), (-88, -150), (-77, -104)), "white", 8)
    d.form(box(-16, -190, 34, 80, 9), "slate", 5)
    d.form(heart(1, -150, 22), "butter", 1)
    d.point("handRight", 0, -60)


def sign(d):
    """The signal that tells the train to go."""
    d.form(box(-6, -112, 12, 112, 4), "white", 3, glint=0)
    for y in (-92, -66, -40):
        d.flat(box(-6, y, 12, 13), "raspberry")
    d.form(oval(0, -126, 33), "raspberry", 4)
    d.form(oval(0, -126, 25), "#c9efae", 2)
    d.form(polygon([(-12, -112, 3), (14, -126, 4), (-12, -140, 3)]), "forest", 2)
    d.form(smooth([(-26, 0, 0.3), (-18, -12), (18, -12), (26, 0, 0.3)]), "plum", 3)


def lamp(d):
    """The train's lamp, with a star."""
    d.path(smooth([(-14, -58), (0, -78), (14, -58)], closed=False), None, "#c9973f", 6)
    d.form(box(-26, -62, 52, 54, 14), "#e9b95f", 4)
    d.form(oval(0, -35, 19), "#fff3b0", 3)
    d.flat(star(0, -35, 13, 6, r=1.6), "marigold")
    d.form(box(-20, -10, 40, 10, 4), "plum", 2)


# Three boxes and their lids

BOXES = {"1": ("raspberry", "butter"), "2": ("ocean", "white"), "3": ("forest", "blush")}


def chest_back(colours):
    def draw(d):
        d.contact(0, 2, 80, 7)
        d.form(box(-70, -86, 140, 50, 8), shade(colours[0], 0.3), 4)
    return draw


def chest_front(colours):
    def draw(d):
        d.form(box(-76, -72, 152, 72, (6, 6, 12, 12)), colours[0], 7)
        for x in (-58, 44):
            d.form(box(x, -72, 14, 72, 3), colours[1], 2)
        d.form(heart(0, -36, 32), colours[1], 2)
    return draw


def lid(colours, kind):
    def draw(d):
        d.form(smooth([(-80, 0, 0.2), (-74, -34), (-40, -54), (40, -54), (74, -34), (80, 0, 0.2)]), colours[0], 7)
        d.form(box(-82, -12, 164, 14, 6), colours[1], 3)
        for x in (-52, 52):
            d.line(line((x, -46 if abs(x) < 60 else -40), (x * 1.06, -10)), colours[1], 12)
        d.form({"1": heart(0, -32, 28), "2": star(0, -32, 17, 8, r=2), "3": flower(0, -32, 15, 5, 0.3)}[kind], colours[1], 2)
    return draw


def stone(d):
    """The stone in which the sword sticks. The sword is drawn behind it."""
    d.contact(0, 4, 150, 12)
    d.form(smooth([(-140, 4, 0.2), (-128, -70), (-80, -112), (-10, -124), (70, -116), (126, -76), (142, 4, 0.2)]), "stone", 13)
    for x, y, r in ((-88, -38, 15), (84, -50, 19), (30, -24, 12)):
        d.flat(oval(x, y, r, r * 0.6), shade("stone", 0.14))
    d.form(smooth([(-136, -14), (-104, -34), (-60, -16), (-30, 4, 0.3), (-138, 4, 0.3)]), "leaf", 4)
    d.form(smooth([(60, 4, 0.3), (88, -20), (134, -14), (142, 4, 0.3)]), "leaf", 4)
    d.form(smooth([(-30, -78, 0.3), (0, -86), (30, -78, 0.3), (24, -46), (0, -34), (-24, -46)]), GOLD, 3)
    d.flat(polygon([(-12, -52), (-14, -70), (-6, -62), (0, -74), (6, -62), (14, -70), (12, -52)], 1), "white")


# The wooden toys, and the bundles that they come in

def bundle(bow):
    """Three logs tied together. The toy inside comes out when they are tapped."""
    def draw(d):
        for x, y in ((-26, -20), (26, -20), (0, -56)):
            d.form(oval(x, y, 26, 22), "walnut", 4)
            d.form(oval(x, y, 20, 17), "oak", 2)
            d.path(oval(x, y, 11, 9), None, shade("oak", 0.2), 3)
        d.line(line((-50, -36), (0, -30), (50, -36)), bow, 9)
        for s in (-1, 1):
            d.form(smooth([(0, -33, 0.2), (s * 22, -48, 0.4), (s * 24, -20, 0.4)]), bow, 2)
        d.form(oval(0, -33, 7), bow, 1)
    return draw


def woodpecker(step):
    """A wooden bird that pecks at its tree."""
    def draw(d):
        d.room(-62, -132, 130, 134)
        d.form(smooth([(-40, 0, 0.3), (-30, -14), (44, -14), (54, 0, 0.3)]), "wood", 3)
        d.form(box(-34, -120, 26, 110, 8), "walnut", 5)
        d.form(smooth([(-52, -108), (-20, -136), (12, -108), (-20, -98)]), "leaf", 4)
        with d.placed(26, -12, (-16, -6, 6, 14)[step]):
            d.line(line((0, 0), (0.1, -22)), "#c9973f", 5)
            d.form(smooth([(-14, -26), (16, -22), (26, -50), (8, -78), (-10, -66)]), "cherry", 4)
            d.form(oval(-4, -78, 15), "cherry", 3)
            d.form(polygon([(-17, -84, 2), (-38, -76, 2), (-16, -72, 2)]), "marigold", 1)
            d.flat(oval(-8, -81, 3.4), "white")
            d.flat(smooth([(4, -54), (20, -50), (14, -32), (2, -36)]), "white", 0.7)
            d.form(smooth([(-2, -92), (8, -104, 0.4), (10, -88)]), "plum", 1)
    return draw


def windmill(step):
    def draw(d):
        d.room(-70, -158, 140, 160)
        d.form(polygon([(-34, 0, 5), (-22, -92, 5), (22, -92, 5), (34, 0, 5)]), "oak", 5)
        d.form(smooth([(-30, -88, 0.3), (0, -122), (30, -88, 0.3)]), "coral", 4)
        d.form(box(-10, -28, 20, 28, (10, 10, 2, 2)), "walnut", 2)
        d.form(oval(0, -54, 8), "sky", 2)
        for i in range(4):
            with d.placed(0, -92, step * 22.5 + i * 90):
                d.form(box(-3, -62, 22, 52, 4), ("butter", "white")[i % 2], 2)
                d.line(line((0, 0), (0.1, -62)), "walnut", 5)
        d.form(oval(0, -92, 8), "cherry", 2)
    return draw


def mug(d):
    """A glass mug for lemonade."""
    d.path(smooth([(26, -58), (52, -54), (50, -20), (27, -16)], closed=False), None, "#dcecfa", 10)
    d.path(box(-30, -72, 60, 72, (6, 6, 12, 12)), "#e4f1fb", "white", 5)
    d.form(box(-32, -10, 64, 11, 5), "white", 2, glint=0)
    d.point("handRight", 46, -38)


def mug_liquid(d):
    """The lemonade with its bubbles. White, because the game colours it."""
    d.path(box(-26, -58, 52, 48, (3, 3, 8, 8)), down("white", "#dddddd"))
    for x, y, r in ((-12, -42, 4), (8, -30, 3.4), (-4, -22, 3), (14, -48, 3)):
        d.flat(oval(x, y, r), "white")


def mug_lemon(d):
    """A slice of lemon on the rim, and a gleam."""
    d.form(oval(20, -72, 17), "butter", 2)
    d.flat(oval(20, -72, 12.5), "#fff3bd")
    for i in range(3):
        a = i * math.pi / 3
        d.line(line((20 - math.cos(a) * 11, -72 - math.sin(a) * 11), (20 + math.cos(a) * 11, -72 + math.sin(a) * 11)), "butter", 2.5)
    d.gleam(box(-22, -60, 7, 42, 3), 0.75)


PICTURES = {"BigCup": big_cup, "SmallCup": small_cup, "CoinLying": coin_lying, "CoinStanding": coin_standing, "GoldEgg": egg, "GoldEggCracked": cracked_egg, "GoldEggShell": egg_shell, "Sword": sword, "PirateKnife": knife, "PirateTelescope": telescope,
            "GoldenHarp": harp, "GiantAxe": axe, "TrainSign": sign, "TrainLamp": lamp, "SwordStone": stone,
            "WoodBundleRed": bundle("cherry"), "WoodBundleBlue": bundle("ocean"),
            **{f"Woodpecker{i + 1}": woodpecker(i) for i in range(4)}, **{f"Windmill{i + 1}": windmill(i) for i in range(4)},
            "Mug": mug, "MugLiquid": mug_liquid, "MugLemon": mug_lemon}
for number, colours in BOXES.items():
    PICTURES |= {f"Box{number}Back": chest_back(colours), f"Box{number}Front": chest_front(colours), f"Lid{number}": lid(colours, number)}

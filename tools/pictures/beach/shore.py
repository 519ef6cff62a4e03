"""Furniture on the sand: the bar in a pineapple, sun beds, the watchtower with its slide, and the net."""
from colours import light, mix, shade
from drawing import down, glow
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star

FRUIT = smooth([(0, -520), (130, -500), (212, -400), (232, -260), (210, -90), (150, 0, 0.4), (-150, 0, 0.4), (-210, -90), (-232, -260),
                (-212, -400), (-130, -500)])
HATCH = box(-142, -330, 284, 176, (80, 80, 10, 10))


def pineapple(d):
    """A bar in a giant pineapple. Its hatch is open."""
    d.contact(0, 2, 240, 16)
    for turn, length, colour in ((-64, 190, "forest"), (62, 195, "forest"), (-40, 240, "leaf"), (40, 235, "leaf"), (-18, 260, "forest"), (20, 265, "forest"),
                                 (0, 290, "leaf")):
        leaf(d, turn * 1.1, -496, length, turn, mix(colour, "teal", 0.15), 0.22)
    d.form(FRUIT, "marigold", 16)
    with d.inside(FRUIT):
        for i in range(-9, 10):
            d.line(line((i * 62 - 240, 20), (i * 62, -250), (i * 62 + 240, -540)), shade("marigold", 0.16), 6, 0.7)
            d.line(line((i * 62 + 240, 20), (i * 62, -250), (i * 62 - 240, -540)), shade("marigold", 0.16), 6, 0.7)
        d.stamp(star(0, 0, 10, 4, 4, r=2), "butter", [(x * 62 + (31 if y % 2 else 0), -70 - y * 62) for y in range(8) for x in range(-4, 5)])
    d.form(box(-158, -346, 316, 196, (92, 92, 16, 16)), "oak", 6)
    d.path(HATCH, down("#6d3f63", "#8c5570"))
    with d.inside(HATCH):
        d.flat(box(-150, -262, 300, 9), "wood")
        for x, colour in ((-104, "teal"), (-64, "coral"), (68, "butter"), (104, "lilac")):
            d.form(polygon([(x - 14, -296, 4), (x + 14, -296, 4), (x + 10, -262, 4), (x - 10, -262, 4)]), colour, 3)
        for x in (-70, 0, 70):
            d.path(oval(x, -316, 34), glow("butter", 0.6))
            d.flat(oval(x, -318, 7), "cream")


def bar_counter(d):
    """The bar's counter, in front of the friend who serves."""
    d.form(box(-236, -128, 472, 126, (10, 10, 16, 16)), "teal", 8)
    for i in range(8):
        x = -206 + i * 59
        d.form(smooth([(x - 29, -124, 0.1), (x + 29, -124, 0.1), (x + 29, -92, 0.5), (x, -76), (x - 29, -92, 0.5)]), "white" if i % 2 else "coral", 3, glint=0.1)
    d.form(polygon([(-250, -150, 5), (250, -150, 5), (266, -128, 6), (-266, -128, 6)]), light("oak", 0.3), 2)
    d.form(box(-266, -130, 532, 20, 8), "oak", 4)
    for x, colour in ((-130, "coral"), (0, "butter"), (130, "rose")):
        d.form(flower(x, -38, 25, 5, 0.26), colour, 3)
        d.flat(oval(x, -38, 7), "cream")


def crab(d, claws=0, eyes=True):
    """The crab that serves at the bar."""
    for s in (-1, 1):
        for k in (0, 1):
            d.line(line((s * 46, -18 - k * 10), (s * (74 + k * 6), -12 - k * 16), (s * (84 + k * 8), 2 - k * 8)), shade("cherry", 0.12), 9)
        x, y = s * (78 + claws * 4), -58 - claws * 34
        d.line(line((s * 48, -36), (s * 72, -40), (x, y)), shade("cherry", 0.1), 13)
        with d.placed(x, y, s * (18 - claws * 18)):
            d.form(smooth([(-6, 6), (-25, -14), (-19, -40), (-5, -46, 0.2), (0, -24, 0.2), (10, -45, 0.2), (24, -28), (18, 0)]), "cherry", 4)
    d.form(smooth([(-58, -40), (-34, -70), (0, -76), (34, -70), (58, -40), (38, -8), (0, 0), (-38, -8)]), "cherry", 6)
    for s in (-1, 1):
        d.line(line((s * 18, -66), (s * 22, -92)), shade("cherry", 0.1), 8)
        d.form(oval(s * 22, -98, 15), "white", 2, glint=0)
        if eyes:
            d.flat(oval(s * 20, -97, 7, 8.5), "ink")
            d.flat(oval(s * 17, -100, 2.6), "white")
        else:
            d.line(line((s * 22 - 8, -96), (s * 22, -102), (s * 22 + 8, -96)), "ink", 4)
        d.flat(oval(s * 38, -34, 9, 6), "coral", 0.8)
    if claws:
        d.flat(smooth([(-13, -36, 0.2), (13, -36, 0.2), (8, -22), (0, -18), (-8, -22)]), shade("cherry", 0.6))
    else:
        d.line(line((-12, -34), (0, -26), (12, -34)), shade("cherry", 0.6), 5)


def lounger(d):
    """A sun bed. The friend's head lies on the left."""
    d.contact(0, 2, 180, 12)
    for x in (-120, 130):
        d.form(box(x - 8, -54, 16, 56, 5), "white", 4, glint=0)
    d.form(polygon([(-196, -122, 9), (-176, -132, 9), (-96, -66, 6), (180, -66, 9), (180, -46, 9), (-108, -46, 9)]), "white", 5, glint=0)
    d.form(polygon([(-184, -142, 9), (-164, -146, 9), (-90, -82, 8), (172, -82, 10), (172, -64, 8), (-100, -64, 8)]), "teal", 5)
    for x in (-50, 10, 70, 130):
        d.flat(polygon([(x - 9, -81), (x + 9, -81), (x + 9, -66), (x - 9, -66)]), "white", 0.9)
    d.point("pillow", -150, -124)


def parasol(d):
    d.contact(0, 0, 34, 7)
    d.line(line((0, -4), (0, -500)), "white", 15)
    tips = [-250, -150, -50, 50, 150, 250]
    for i in range(5):
        a, b = tips[i], tips[i + 1]
        d.form(smooth([(0, -560, 0), (b * 0.66, -518, 0.6), (b, -404, 0), ((a + b) / 2, -424), (a, -404, 0), (a * 0.66, -518, 0.6)]),
               ("coral", "white", "coral", "white", "coral")[i], 5, glint=0.15)
    d.form(oval(0, -566, 13), "butter", 3)


def tower(d):
    """The watchtower. Its platform for a friend is 3.4 units high."""
    d.contact(0, 2, 150, 14)
    for a, b in ((-130, -88), (130, 88)):
        d.line(line((a, -6), (b, -560)), shade("white", 0.12), 22)
        d.line(line((a - 4, -6), (b - 4, -560)), "white", 14)
    for y in (-60, -120, -180, -240, -300):
        d.line(line((-124 - y * 0.05 * 1.5 - 8, y), (124 + y * 0.075 + 8, y)), "oak", 13)
    d.form(polygon([(-142, -356, 6), (142, -356, 6), (152, -330, 6), (-152, -330, 6)]), "oak", 6)
    d.point("top", 0, -344)


def tower_front(d):
    """The watchtower's rail, board and roof."""
    d.form(box(-140, -416, 250, 16, 8), "white", 4, glint=0)
    d.form(box(-140, -382, 250, 50, 10), "cherry", 5)
    for x in (-94, -15, 64):
        d.form(heart(x, -356, 27), "white", 2, glint=0)


def tower_roof(d):
    d.form(smooth([(0, -690, 0.3), (90, -636), (178, -566, 0.2), (150, -552), (-150, -552), (-178, -566, 0.2), (-90, -636)]), "cherry", 9)
    for x in (-88, 0, 88):
        d.flat(smooth([(x * 0.15, -684, 0), (x * 1.2 + 20, -556, 0.2), (x * 1.2 - 20, -556, 0.2)]), "white", 0.9)
    d.line(line((0, -690), (0, -748)), "stone", 6)
    d.form(smooth([(3, -746, 0.2), (44, -740), (72, -748, 0.2), (70, -712, 0.2), (40, -706), (3, -712, 0.2)]), "butter", 3)


def slide(d):
    """The slide from the watchtower's edge down to the water, 4 units further right."""
    for x, high in ((110, 264), (260, 150)):
        d.line(line((x, 0), (x, -high)), "white", 14)
    path = [(0, -345), (70, -330), (170, -232), (270, -130), (360, -92), (430, -96)]
    d.line(smooth([(x, y + 7) for x, y in path], closed=False), shade("teal", 0.25), 62)
    d.line(smooth(path, closed=False), "teal", 54)
    d.line(smooth([(x, y - 4) for x, y in path], closed=False), "mint", 28)
    for i in range(4):
        x, y = 60 + i * 90, -320 + i * 68
        d.line(smooth([(x, y - 20), (x + 24, y), (x + 40, y + 12)], closed=False), "white", 5, 0.7)


def net(d):
    """The net for ball games between two teams."""
    for x in (-150, 150):
        d.contact(x, 2, 30, 7)
        d.form(box(x - 9, -292, 18, 294, 7), "white", 5, glint=0)
        d.form(oval(x, -296, 14), "coral", 3)
    for i in range(11):
        d.line(line((-138 + i * 27.6, -268), (-138 + i * 27.6, -166)), "white", 4, 0.95)
    for i in range(5):
        d.line(line((-142, -262 + i * 24), (142, -262 + i * 24)), "white", 4, 0.95)
    d.form(box(-150, -280, 300, 18, 7), "coral", 4)
    d.form(box(-150, -174, 300, 12, 5), "coral", 3)


PICTURES = {
    "Pineapple": pineapple, "BarCounter": bar_counter, "Crab": crab, "CrabBlink": lambda d: crab(d, 0, False),
    "CrabClap": lambda d: crab(d, 0.6), "CrabCheer": lambda d: crab(d, 1, False), "Lounger": lounger, "Parasol": parasol,
    "Tower": tower, "TowerFront": tower_front, "TowerRoof": tower_roof, "Slide": slide, "Net": net,
}

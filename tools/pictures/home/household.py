"""Bathroom things and other small things of a home."""
import patterns
from colours import light, shade
from drawing import down
from home.lids import opens
from home.parts import cushion, gleams
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def toothbrush(d):
    d.line(line((0, -4), (1, -30), (0, -58)), "coral", 7)
    d.line(line((-1.5, -6), (-0.5, -30)), "white", 2, 0.6)
    d.form(box(-4, -74, 13, 19, 3), "white", 2, glint=0)
    d.line(line((-2.5, -57), (-2.4, -75)), "coral", 7)
    d.line(line((7, -71), (7.1, -58)), "sky", 3)
    d.point("handRight", 0, -18)


def toothpaste(d):
    d.form(box(-8, -12, 16, 12, 3), "white", 2, glint=0)
    d.form(polygon([(-12, -12, 3), (12, -12, 3), (17, -66, 1), (-17, -66, 1)]), "mint", 4)
    d.flat(star(0, -36, 9, 4.5, r=1.5), "white")
    d.flat(box(-18, -70, 36, 7, 2), "teal")


def washing_liquid(d):
    """A squeezable bottle of washing-up liquid."""
    d.form(polygon([(-5, -92, 2), (5, -92, 2), (8, -78, 2), (-8, -78, 2)]), "coral", 2)
    d.form(box(-13, -80, 26, 12, 4), "coral", 2)
    d.form(smooth([(-14, -69, 0.3), (14, -69, 0.3), (25, -52), (20, -32), (26, -8), (18, 0, 0.4), (-18, 0, 0.4), (-26, -8), (-20, -32), (-25, -52)]), "leaf", 5)
    d.form(oval(0, -31, 17), "white", 2, glint=0)
    d.path(oval(0, -31, 10), None, "sky", 3)
    for x, y, r in ((17, -96, 7), (28, -82, 4.5), (-16, -100, 5)):
        d.path(oval(x, y, r), "#dff3fb", "white", 2, 0.9)


def towel(colour):
    def draw(d):
        d.form(box(-38, -14, 76, 14, 6), colour, 3)
        d.form(box(-38, -27, 76, 15, 7), light(colour, 0.14), 3)
        d.line(line((-28, -19.5), (34, -19.4)), "white", 3.4)
    return draw


def bottle(colour, lid, sign):
    """A bottle for the bath, with a lid to press."""
    def draw(d):
        d.line(line((0, -60), (0.1, -80)), "white", 6)
        d.form(box(-6, -88, 26, 10, 5), lid, 2)
        d.form(box(-10, -68, 20, 12, 3), lid, 2)
        d.form(smooth([(-18, -60, 0.4), (18, -60, 0.4), (23, -44), (22, -5), (12, 0, 0.4), (-12, 0, 0.4), (-22, -5), (-23, -44)]),
               colour, 4)
        d.form(box(-15, -42, 30, 26, 7), "white", 1, glint=0)
        d.flat(sign, colour)
    return draw


def sponge(d):
    d.form(box(-26, -22, 52, 22, 6), "butter", 3)
    d.form(box(-26, -29, 52, 10, 5), "leaf", 2)
    d.stamp(oval(0, 0, 2, 1.6), shade("butter", 0.18), [(-16, -12), (-4, -7), (8, -14), (18, -8), (-10, -5)])


def toilet_paper(d):
    d.form(box(-19, -36, 38, 36, 6), "white", 3, glint=0)
    d.form(oval(0, -35, 19, 6), "white", 1, glint=0)
    d.flat(oval(0, -35, 6, 2.4), "oak")
    d.form(box(11, -34, 10, 34, 2), "white", 1.5, glint=0)


def alarm_face(d):
    for s in (-1, 1):
        d.line(line((s * 16, -8), (s * 22, -1)), "walnut", 6)
        d.form(smooth([(s * 8, -62), (s * 14, -72), (s * 27, -66), (s * 30, -54), (s * 20, -54)]), "butter", 2)
    d.line(line((0, -62), (0.1, -72)), "slate", 4)
    d.form(oval(0, -34, 31), "coral", 4)
    d.form(oval(0, -34, 23), "white", 2, glint=0)
    for i in range(4):
        with d.placed(0, -34, turn=i * 90):
            d.line(line((0, -18.5), (0.1, -16.5)), "ink", 3)


def alarm_clock(d):
    alarm_face(d)
    d.line(line((0, -34), (0.1, -47)), "ink", 3.4)
    d.line(line((0, -34), (9, -29)), "ink", 3.4)
    d.flat(oval(0, -34, 3), "coral")


def phone(lit):
    def draw(d):
        d.form(box(-15, -58, 30, 58, 7), "ink", 2)
        screen = box(-12, -52, 24, 44, 3)
        d.path(screen, down("#8fd8f5", "#c9b3f2") if lit else "#565a78")
        if lit:
            for i, c in enumerate(("coral", "butter", "leaf", "white", "tangerine", "teal")):
                d.flat(box(-9.5 + (i % 3) * 7, -46 + i // 3 * 8, 5, 5, 1.5), c)
        gleams(d, screen, -8, -48, 24, 0.3)
        d.point("handRight", 0, -18)
    return draw


def watering_can(d):
    d.path(smooth([(-24, -48), (-50, -44), (-48, -18), (-24, -12)], closed=False), None, shade("ocean", 0.1), 7)
    d.form(smooth([(20, -22), (48, -52), (54, -48), (26, -8)], pull=0.6), "ocean", 2)
    d.form(polygon([(43, -60, 2), (64, -44, 2), (56, -40, 2), (42, -50, 2)]), "butter", 2)
    d.form(box(-28, -50, 54, 50, (4, 4, 9, 9)), "ocean", 5)
    d.form(box(-31, -55, 60, 10, 5), light("ocean", 0.2), 2)
    d.form(flower(-1, -22, 12, 6, 0.3), "white", 2, glint=0)
    d.flat(oval(-1, -22, 4), "butter")
    d.point("handLeft", -49, -31)
    d.point("handRight", -49, -31)
    d.point("spout", 54, -54)


def umbrella(d):
    """The open umbrella. It is only open while a friend holds it, with its roof above a grown-up's hair."""
    d.line(line((0, -294), (0, -14), (6, -3), (16, -6), (17, -15)), "walnut", 6)
    dome = smooth([(0, -346), (72, -324), (122, -264, 0), (102, -276), (81, -264, 0), (61, -276), (41, -264, 0),
                   (20, -276), (0, -264, 0), (-20, -276), (-41, -264, 0), (-61, -276), (-81, -264, 0), (-102, -276),
                   (-122, -264, 0), (-72, -324)])
    d.form(dome, "cherry", 6)
    with d.inside(dome):
        for s in (-1, 1):
            d.flat(smooth([(0, -346, 0), (s * 43, -308), (s * 41, -254, 0), (s * 81, -254, 0), (s * 70, -308)]),
                   "white")
    d.line(line((0, -346), (0.1, -356)), "walnut", 5)
    d.point("handRight", 0, -24)
    d.point("handLeft", 0, -24)


def umbrella_shut(d):
    d.line(line((0, -110), (0, -14), (6, -3), (16, -6), (17, -15)), "walnut", 6)
    d.form(smooth([(0, -150, 0), (8, -130), (13, -50, 0), (4, -44), (0, -50, 0), (-4, -44), (-13, -50, 0), (-8, -130)]),
           "cherry", 3)
    d.line(line((2, -140), (5, -54)), "white", 4)
    d.form(box(-12, -80, 24, 7, 3), "butter", 1.5)
    d.point("handRight", 0, -24)


def umbrella_half(d):
    """The half-open umbrella."""
    d.line(line((0, -190), (0, -14), (6, -3), (16, -6), (17, -15)), "walnut", 6)
    dome = smooth([(0, -252), (34, -216), (58, -148, 0), (39, -157), (19, -148, 0), (0, -157), (-19, -148, 0), (-39, -157), (-58, -148, 0), (-34, -216)])
    d.form(dome, "cherry", 5)
    with d.inside(dome):
        for s in (-1, 1):
            d.flat(smooth([(0, -252, 0), (s * 19, -210), (s * 19, -142, 0), (s * 39, -142, 0), (s * 33, -210)]), "white")
    d.line(line((0, -252), (0.1, -260)), "walnut", 5)
    d.point("handRight", 0, -24)
    d.point("handLeft", 0, -24)


def pillow(colour, pattern):
    def draw(d):
        outline = cushion(d, -42, -50, 84, 48, colour, 5, 4)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-38, -46, 42, 0), "white")
    return draw


def basket(d):
    d.path(smooth([(-36, -40), (-28, -76), (0, -86), (28, -76), (36, -40)], closed=False), None, "wood", 7)
    outline = smooth([(-44, -42, 0), (44, -42, 0), (34, -3), (0, 1), (-34, -3)], pull=0.8)
    d.form(outline, "oak", 4)
    with d.inside(outline):
        for row, y in enumerate((-32, -20, -8)):
            for x in range(-44, 50, 16):
                d.line(line((x + (8 if row % 2 else 0) - 4, y), (x + (8 if row % 2 else 0) + 4, y + 0.1)),
                       shade("oak", 0.24), 4)
    d.form(box(-47, -48, 94, 12, 6), "wood", 2)
    d.point("top", 0, -42)


def broom(d):
    d.line(line((0, -34), (0.1, -178)), "oak", 7)
    d.form(smooth([(-11, -44, 0.3), (11, -44, 0.3), (26, -2, 0.3), (0, 1), (-26, -2, 0.3)], pull=0.7), "butter", 3)
    for x in (-12, -4, 4, 12):
        d.line(line((x * 0.7, -30), (x * 1.3, -4)), shade("butter", 0.2), 2)
    d.form(box(-13, -48, 26, 11, 4), "coral", 2)
    d.point("handRight", 0, -100)


def flashlight(d):
    d.form(box(-32, -20, 42, 16, 5), "cherry", 3)
    d.form(polygon([(8, -20, 2), (26, -26, 3), (26, 2, 3), (8, -4, 2)]), "slate", 2)
    d.form(box(24, -25, 7, 26, 3), "#fff2b8", 1)
    d.form(box(-14, -23, 12, 5, 2), "white", 1, glint=0)
    d.point("handRight", -14, -12)


def iron(d):
    d.path(smooth([(-28, -18), (-24, -42), (6, -44), (20, -20)], closed=False), None, "ocean", 9)
    d.form(smooth([(-36, -4, 0.3), (-34, -24), (10, -25), (46, -4, 0.3)], pull=0.8), "sky", 3)
    d.form(box(-38, -7, 88, 7, 3), "stone", 1.5)


def suitcase(d):
    d.path(smooth([(-14, -66), (-12, -80), (12, -80), (14, -66)], closed=False), None, "walnut", 6)
    d.form(box(-48, -66, 96, 64, 11), "marigold", 5)
    for x in (-26, 26):
        d.form(box(x - 6, -67, 12, 66, 2), "walnut", 2)
        d.form(box(x - 8, -50, 16, 11, 3), "butter", 1.5)
    d.form(heart(2, -26, 18), "cherry", 2)
    d.form(oval(-3, -50, 8), "sky", 1.5)


def chest():
    """A wooden chest with metal bands and a lock for the heart-shaped key."""
    def front(d):
        d.form(box(-44, -45, 88, 45, (3, 3, 8, 8)), "wood", 5)
        d.line(line((-40, -24), (40, -23.9)), shade("wood", 0.2), 2.4)
        for x in (-30, 30):
            d.form(box(x - 6, -45, 12, 45, 3), "marigold", 2)
        d.form(box(-13, -40, 26, 30, 7), "butter", 2)
        d.flat(heart(0, -27, 13), "ink")
        d.line(line((0, -25), (0.1, -17)), "ink", 3)

    def lid(d):
        """The chest's lid. The pivot is the middle of its lower edge."""
        d.form(box(-48, -26, 96, 26, (14, 14, 4, 4)), "oak", 4)
        for x in (-30, 30):
            d.form(box(x - 6, -26, 12, 26, 3), "marigold", 2)
        d.form(box(-8, -11, 16, 10, 3), "butter", 2)

    def inside(d):
        d.flat(box(-42, -54, 84, 20, 4), "#4b2f4f")

    def standing(high):
        """The open lid, seen from inside, as its hinges are at the back. `high` is its height in pixels."""
        def draw(d):
            d.form(polygon([(-47, -46, 3), (47, -46, 3), (45, -46 - high, 12), (-45, -46 - high, 12)]), "oak", 4)
            d.flat(polygon([(-41, -46, 2), (41, -46, 2), (39, -40 - high, 9), (-39, -40 - high, 9)]), shade("wood", 0.25))
        return draw

    return opens("Chest", front, lid, inside, [(0, -44), (0, -54), standing(24), standing(36)])


def feeding_bottle(d):
    d.form(smooth([(-5, -62), (0, -70), (5, -62), (10, -56), (-10, -56)]), "#ffd9b0", 2)
    d.form(box(-14, -57, 28, 10, 4), "coral", 2)
    d.form(box(-14, -47, 28, 47, 9), "white", 3, glint=0)
    for y in (-36, -26, -16):
        d.line(line((3, y), (9, y + 0.1)), "sky", 2.4)
    d.point("handRight", 0, -24)


def dummy(d):
    d.path(oval(0, -9, 9), None, "sky", 5)
    d.form(smooth([(-17, -20), (0, -26), (17, -20), (13, -13), (0, -11), (-13, -13)]), "white", 2, glint=0)
    d.form(oval(0, -18, 7, 6), "coral", 1.5)


def rattle(d):
    d.line(line((0, -4), (0.1, -38)), "butter", 7)
    d.form(oval(0, -52, 18), "coral", 3)
    d.stamp(star(0, 0, 5, r=1), "white", [(-7, -56), (6, -58), (0, -46)])
    d.form(oval(0, -4, 6), "teal", 1.5)
    d.point("handRight", 0, -16)


PICTURES = {
    "Toothbrush": toothbrush, "Toothpaste": toothpaste, "WashingLiquid": washing_liquid, "TowelBlue": towel("sky"),
    "TowelRose": towel("rose"),
    "Shampoo": bottle("lilac", "butter", flower(0, -29, 9, 5, 0.3)), "ShowerGel": bottle("teal", "coral", star(0, -29, 9, r=1.5)),
    "Sponge": sponge, "ToiletPaper": toilet_paper, "AlarmClock": alarm_clock, "Phone": phone(False),
    "WateringCan": watering_can, "Umbrella": umbrella, "UmbrellaShut": umbrella_shut, "UmbrellaHalf": umbrella_half,
    "PillowStars": pillow("ocean", "stars"),
    "Basket": basket, "Broom": broom, "Flashlight": flashlight, "Iron": iron,
    "Suitcase": suitcase, "FeedingBottle": feeding_bottle, "Dummy": dummy, "Rattle": rattle,
} | chest()

"""Things for the feast, which can be carried."""
from colours import light, shade
from drawing import glow
from home.lids import opens
from newyear.feast import lantern_body
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def coin(d):
    """A coin with a square hole."""
    d.form(oval(0, -21, 21), "butter", 4)
    d.path(oval(0, -21, 16.5), None, shade("butter", 0.22), 2.4)
    d.form(box(-6, -27, 12, 12, 2), shade("butter", 0.34), 1, glint=0)
    d.gleam(oval(-11, -31, 3.4, 2.4), 0.7)


def money(d):
    note = box(-42, -44, 84, 44, 6)
    d.form(note, "rose", 3)
    d.path(box(-36, -38, 72, 32, 4), None, "cream", 2.4)
    d.form(oval(0, -22, 13), "cream", 2, glint=0)
    d.form(flower(0, -22, 10, 5, 0.34), "cherry", 1)
    d.stamp(oval(0, 0, 3.2), "butter", [(-27, -22), (27, -22)])


def red_packet():
    def front(d):
        d.form(polygon([(-27, -68, 3), (0, -44, 4), (27, -68, 3), (27, 0, 7), (-27, 0, 7)]), "cherry", 4)
        d.form(oval(0, -41, 9), "butter", 2)
        d.line(smooth([(-16, -16), (-8, -24), (0, -16), (8, -24), (16, -16)], closed=False), "butter", 3.6)

    def flap(d):
        d.form(polygon([(-27, -72, 6), (27, -72, 6), (27, -66, 2), (0, -42, 4), (-27, -66, 2)]), light("cherry", 0.12), 3)
        d.form(oval(0, -41, 9), "butter", 2)

    def raised(high):
        def draw(d):
            d.form(smooth([(-27, -66, 0.2), (27, -66, 0.2), (0, -66 - high, 0.5)]), light("cherry", 0.3), 3)
        return draw

    def inside(d):
        d.flat(box(-25, -70, 50, 36, 5), shade("cherry", 0.45))

    return opens("RedPacket", front, flap, inside, [flap, raised(8), raised(20), raised(28)])


def drumstick(d):
    d.line(line((-34, -8), (36, -62)), "oak", 11)
    d.line(line((-33, -10), (34, -62)), light("oak", 0.4), 3)
    d.form(oval(42, -68, 17), "cherry", 4)
    d.line(line((-38, -6), (-50, -16)), "butter", 6)
    d.line(line((-38, -6), (-44, 4)), "butter", 6)


def plate(d):
    d.form(smooth([(-62, -16, 0.2), (0, -10), (62, -16, 0.2), (34, -1), (0, 0), (-34, -1)]), "white", 3, glint=0)
    d.form(oval(0, -16, 62, 9), "white", 2, glint=0)
    d.path(oval(0, -16, 47, 5.6), None, "rose", 3)


def bowl_back(d):
    d.flat(oval(0, -50, 62, 11), shade("teal", 0.42))


def bowl_heap(d):
    """The chopped filling in a bowl. The pivot is its lower end, which the bowl hides."""
    d.form(smooth([(-54, 0, 0.3), (-50, -20), (-26, -40), (0, -50), (28, -40), (50, -20), (54, 0, 0.3), (0, 8)]), "#d98a6a", 7)
    for i, (x, y) in enumerate(((-34, -14), (-18, -30), (0, -40), (16, -26), (34, -12), (-4, -18), (22, -38), (-30, -26))):
        d.form(oval(x, y, 6, 5), ("leaf", "tangerine", "leaf", "butter")[i % 4], 1)


def bowl_front(d):
    d.form(smooth([(-64, -52, 0.1), (-32, -43), (0, -40), (32, -43), (64, -52, 0.1), (52, -18), (26, 0, 0.4), (-26, 0, 0.4), (-52, -18)]), "teal", 7)
    d.line(smooth([(-62, -50), (-32, -42), (0, -39), (32, -42), (62, -50)], closed=False), light("teal", 0.5), 4)
    for x in (-28, 0, 28):
        d.form(flower(x, -22 + abs(x) * 0.06, 8, 5, 0.34), "cream", 1)


def bag(opened):
    """A silk bag with a golden string. `opened` draws only the inside, as the front is then a separate picture."""
    def draw(d):
        if opened:
            d.form(smooth([(-42, -92, 0.3), (-20, -100), (0, -96), (20, -100), (42, -92, 0.3), (34, -66), (-34, -66)]), light("cherry", 0.1), 3)
            d.flat(oval(0, -76, 34, 12), "#7a2440")
            return
        d.form(smooth([(-30, -104, 0.3), (-12, -96), (0, -106), (12, -96), (30, -104, 0.3), (13, -78), (-13, -78)]), light("cherry", 0.15), 3)
        sack(d, 13)
        d.line(smooth([(-16, -78), (0, -73), (16, -78)], closed=False), "butter", 7)
        d.line(smooth([(12, -74), (26, -62), (22, -46)], closed=False), "butter", 4)
        d.form(oval(22, -42, 6), "butter", 2)
    return draw


def sack(d, neck):
    d.form(smooth([(-neck, -78, 0.3), (-44, -52), (-50, -18), (-34, 0), (34, 0), (50, -18), (44, -52), (neck, -78, 0.3)]), "cherry", 8)
    d.form(flower(0, -32, 18, 5, 0.34), "butter", 3)
    d.flat(oval(0, -32, 5), "cherry")


def bag_front(d):
    d.form(smooth([(-36, -74, 0.2), (0, -64), (36, -74, 0.2), (48, -44), (50, -18), (34, 0), (-34, 0), (-50, -18), (-48, -44)]), "cherry", 8)
    d.line(smooth([(-36, -73), (0, -63), (36, -73)], closed=False), "butter", 6)
    d.form(flower(0, -32, 18, 5, 0.34), "butter", 3)
    d.flat(oval(0, -32, 5), "cherry")


# Lanterns to carry, which glow when they are lit. Their pivot is the upper end, where they hang.

def hanging(draw, high, scale=0.76):
    def hung(d):
        with d.placed(0, high * scale, scale=scale):
            draw(d)
    return hung


def handle(d, top):
    d.line(line((0, -top + 4), (0.1, -128)), "walnut", 4)
    d.path(oval(0, -top - 6, 10), None, "butter", 5)


def paper(d, outline, colour, lit, depth=7):
    d.form(outline, colour, depth)
    if lit:
        with d.inside(outline):
            d.path(oval(0, -76, 62, 58), glow("#fff8cf", 1))


def round_lantern(lit):
    def draw(d):
        handle(d, 148)
        lantern_body(d, 0, -78, 52, 46, "marigold" if lit else "cherry", lit)
    return draw


def rabbit_lantern(lit):
    def draw(d):
        handle(d, 158)
        colour = "#ffe9a8" if lit else "white"
        for s in (-1, 1):
            d.form(smooth([(s * 6, -100), (s * 10, -140), (s * 26, -146), (s * 32, -122), (s * 26, -98)]), colour, 4, glint=0)
            d.form(smooth([(s * 13, -104), (s * 17, -132), (s * 25, -134), (s * 24, -106)]), "rose", 1)
        paper(d, oval(0, -64, 52, 47), colour, lit)
        for s in (-1, 1):
            d.flat(oval(s * 19, -70, 5.5, 7), "ink")
            d.path(oval(s * 34, -54, 13, 9), glow("rose", 0.9))
        d.form(oval(0, -58, 5, 4), "coral", 1)
        d.line(line((-7, -48), (0, -44), (7, -48)), "ink", 3)
        d.line(line((0, -16), (0.1, 0)), "cherry", 8)
    return draw


def fish_lantern(lit):
    def draw(d):
        handle(d, 144)
        colour = "butter" if lit else "tangerine"
        d.form(smooth([(30, -72), (62, -112, 0.3), (74, -94), (64, -72), (74, -50), (60, -34, 0.3)]), "cherry", 4)
        d.form(smooth([(-20, -108), (4, -130, 0.4), (28, -106)]), "cherry", 3)
        paper(d, smooth([(-66, -72), (-40, -108), (6, -114), (46, -78), (46, -66), (6, -30), (-40, -36)]), colour, lit)
        d.form(oval(-38, -80, 11), "white", 2, glint=0)
        d.flat(oval(-40, -80, 6), "ink")
        for x in (-8, 12):
            d.line(smooth([(x, -92), (x + 10, -72), (x, -52)], closed=False), shade(colour, 0.2), 4)
        d.line(line((0, -32), (0.1, 0)), "cherry", 8)
    return draw


def star_lantern(lit):
    def draw(d):
        handle(d, 146)
        colour = "#b7f2df" if lit else "teal"
        paper(d, star(0, -72, 62, 35, r=9), colour, lit)
        d.form(oval(0, -72, 15), "butter", 3)
        d.line(line((0, -36), (0.1, 0)), "rose", 8)
    return draw


def firecrackers(d):
    """A string of little red firecrackers."""
    d.path(oval(0, -156, 9), None, "butter", 5)
    d.line(line((0, -148), (0.1, -8)), "walnut", 4)
    d.form(box(-17, -146, 34, 22, 7), "butter", 3)
    for i in range(5):
        for s in (-1, 1):
            with d.placed(s * 4, -116 + i * 23, turn=s * 34):
                d.form(box(-7 + s * 4, 0, 14, 33, 5), "cherry" if (i + (s > 0)) % 2 else "coral", 3)
                d.flat(box(-7 + s * 4, 5, 14, 5), "butter")
    d.line(line((0, -10), (6, 0)), "slate", 3)


def sparkler(colour, emblem):
    def draw(d):
        d.line(line((0, -4), (0.1, -92)), "slate", 5)
        d.line(line((0, -2), (0.1, -26)), colour, 10)
        d.form(emblem, colour, 4)
    return draw


def fireworks(d):
    """A painted tube that shoots stars."""
    d.line(line((0, -4), (0.1, -36)), "oak", 9)
    d.form(box(-15, -104, 30, 76, 6), "plum", 4)
    for y in (-92, -70, -48):
        d.line(line((-12, y + 4), (12, y - 4)), "butter", 7)
    d.form(box(-18, -110, 36, 13, 5), "cherry", 2)


# Dumplings

def pleats(d, colour, top=-44, wide=24):
    for i in range(-2, 3):
        d.line(smooth([(i * wide * 0.36, top + abs(i) * 3.4), (i * wide * 0.42 + 2, top + 8 + abs(i) * 3), (i * wide * 0.44, top + 14 + abs(i) * 2)], closed=False), shade(colour, 0.2), 2.6)


def crescent(colour):
    def draw(d):
        d.form(smooth([(-38, -4, 0.4), (-34, -24), (-18, -40), (0, -46), (18, -40), (34, -24), (38, -4, 0.4), (20, 0), (-20, 0)]), colour, 5, glint=0.05)
        pleats(d, colour)
    return draw


def bun(d):
    d.form(smooth([(-32, -4, 0.4), (-35, -22), (-20, -40), (-5, -46), (0, -54, 0.4), (5, -46), (20, -40), (35, -22), (32, -4, 0.4), (0, 1)]), "cream", 5, glint=0.05)
    for i in range(-2, 3):
        d.line(smooth([(i * 1.6, -48), (i * 6, -38), (i * 10.5, -28)], closed=False), shade("cream", 0.2), 2.6)


def happy(d):
    crescent("#ffd9c9")(d)
    for s in (-1, 1):
        d.line(line((s * 11 - 4, -15), (s * 11, -19), (s * 11 + 4, -15)), "ink", 2.6)
        d.path(oval(s * 21, -10, 7, 5), glow("rose", 1))
    d.line(line((-4, -10), (0, -7), (4, -10)), "ink", 2.4)


def ingot(d):
    """A dumpling shaped like an old gold bar."""
    d.form(oval(0, -28, 20, 17), "#ffeeb8", 3)
    d.form(smooth([(-46, -36, 0.3), (-22, -25), (0, -22), (22, -25), (46, -36, 0.3), (34, -6), (18, 0), (-18, 0), (-34, -6)]), "#ffe29a", 5)


def goldfish(d):
    d.form(smooth([(22, -14), (46, -34, 0.3), (44, -16), (48, 0, 0.3)]), "#ffc9a0", 3)
    d.form(smooth([(-36, -16), (-22, -36), (4, -38), (28, -18), (20, -2), (-22, 0)]), "#ffdcc0", 4)
    for x in (-4, 8):
        d.line(smooth([(x, -30), (x + 6, -18), (x, -7)], closed=False), shade("#ffdcc0", 0.2), 2.6)
    d.flat(oval(-22, -20, 3), "ink")


PICTURES = {
    "Coin": coin, "Money": money, "Drumstick": drumstick, "Plate": plate,
    "BowlBack": bowl_back, "BowlHeap": bowl_heap, "BowlFront": bowl_front,
    "BagClosed": bag(False), "BagOpen": bag(True), "BagFront": bag_front,
    "Lantern": hanging(round_lantern(False), 167), "LanternLit": hanging(round_lantern(True), 167), "LanternRabbit": hanging(rabbit_lantern(False), 177), "LanternRabbitLit": hanging(rabbit_lantern(True), 177),
    "LanternFish": hanging(fish_lantern(False), 163), "LanternFishLit": hanging(fish_lantern(True), 163), "LanternStar": hanging(star_lantern(False), 165), "LanternStarLit": hanging(star_lantern(True), 165),
    "Firecrackers": hanging(firecrackers, 168), "Fireworks": fireworks,
    "SparklerStar": sparkler("marigold", star(0, -106, 21, 10, r=3)), "SparklerHeart": sparkler("rose", heart(0, -104, 36)),
    "SparklerFlower": sparkler("teal", flower(0, -106, 20, 5, 0.34)),
} | red_packet()
FOOD = {"Dumpling": crescent("cream"), "DumplingBun": bun, "DumplingHappy": happy, "DumplingGreen": crescent("#cfe8b0"), "DumplingIngot": ingot, "DumplingFish": goldfish}

"""The great stone cat, with a temple between its paws, and its well and lotus pond."""
import math

from colours import light, shade
from drawing import down
from shapes import box, line, oval, polygon, smooth, star

STONE = "#efb26e"
BLUE = "#27a7b4"
DOORWAY = smooth([(-122, -8, 0), (-122, -236, 0.4), (-74, -308), (0, -330), (74, -308), (122, -236, 0.4), (122, -8, 0)])
GEMS = {"Round": "coral", "Square": "teal", "Drop": "plum"}


def blocks(d, outline, colour, rows, left, right):
    """Draws hints of the stones from which the cat is built."""
    with d.inside(outline):
        for i, y in enumerate(rows):
            for x in range(left + (i % 2) * 60, right, 170):
                d.line(line((x, y), (x + 74, y + 0.1)), shade(colour, 0.13), 5, 0.55)


def body(d):
    """The cat's body, which lies with its paws stretched out, and the dark doorway."""
    d.contact(0, 4, 480, 18)
    tail = [(330, -40), (450, -66), (492, -160), (440, -214), (398, -176)]
    d.line(smooth(tail, closed=False), shade(STONE, 0.2), 62)
    d.line(smooth([(x - 3, y - 5) for x, y in tail], closed=False), STONE, 52)
    back = smooth([(-392, -6, 0.3), (-420, -160), (-352, -356), (-210, -468), (0, -500), (210, -468), (352, -356), (420, -160), (392, -6, 0.3)])
    d.form(back, STONE, 20, glint=0.3)
    blocks(d, back, STONE, (-400, -330, -258, -186), -380, 380)
    # The front of the temple.
    front = smooth([(-196, 0, 0.2), (-196, -300, 0.4), (-150, -438), (0, -474), (150, -438), (196, -300, 0.4), (196, 0, 0.2)])
    d.form(front, light(STONE, 0.35), 10, glint=0.2)
    d.path(DOORWAY, down("#3a2560", "#6a3a72", "#a85c66"))
    with d.inside(DOORWAY):
        d.stamp(star(0, 0, 6, 3, 4, r=0.5), "#ffe9a8", [(-84, -226), (-30, -286), (46, -262), (90, -206), (6, -222), (-56, -176)])
        for s in (-1, 1):
            d.path(box(s * 96 - 15, -170, 30, 170), "#8a4a68", opacity=0.6)
        d.path(polygon([(-122, -8), (122, -8), (96, -44), (-96, -44)]), "#d88a5f")


def front(d):
    """The frame of the doorway, and the two paws. Friends can stand in front of them."""
    d.path(DOORWAY, None, shade(STONE, 0.24), 12)
    for s in (-1, 1):
        paw = smooth([(s * 142, 8, 0.4), (s * 132, -70), (s * 176, -130), (s * 262, -146), (s * 344, -110), (s * 366, -40), (s * 350, 10, 0.4), (s * 240, 18)])
        d.form(paw, light(STONE, 0.12), 11, glint=0.3)
        for x in (196, 252, 308):
            d.line(line((s * x, 8), (s * (x + 4), -22), (s * x, -44)), shade(STONE, 0.24), 8, 0.8)
        with d.inside(paw):
            d.path(box(s * 250 - 120, -116, 240, 27), BLUE)
            d.stamp(oval(0, 0, 7), "butter", [(s * 250 + x, -102.5) for x in range(-90, 91, 30)])
    d.room(-370, -330, 740, 350)


def head(mood):
    """The cat's head. The pivot is its chin."""
    def draw(d):
        for s in (-1, 1):
            cloth = smooth([(s * 90, -290), (s * 210, -250), (s * 292, -130), (s * 306, 60, 0.4), (s * 190, 92, 0.4), (s * 160, -60)])
            d.form(cloth, BLUE, 8, glint=0.15)
            with d.inside(cloth):
                for i in range(8):
                    y = -240 + i * 46
                    d.line(line((s * 60, y - 26), (s * 200, y), (s * 330, y + 50)), "butter", 17)
            d.form(smooth([(s * 76, -262, 0.3), (s * 176, -392, 0.35), (s * 212, -214, 0.3)]), STONE, 8)
            d.flat(smooth([(s * 112, -268, 0.3), (s * 170, -346, 0.35), (s * 188, -240, 0.3)]), "#f59a92")
        skull = smooth([(-212, -92), (-196, -206), (-104, -284), (0, -298), (104, -284), (196, -206), (212, -92), (128, 8), (0, 30), (-128, 8)])
        d.form(skull, STONE, 14, glint=0.32)
        d.form(smooth([(-204, -196), (-104, -262), (0, -272), (104, -262), (204, -196), (190, -236), (100, -308), (0, -324), (-100, -308), (-190, -236)]), "butter", 5)
        d.form(oval(0, -292, 29), "coral", 5)
        d.gleam(oval(-9, -302, 7), 0.7)
        eyes(d, mood)
        for s in (-1, 1):
            d.path(oval(s * 142, -68, 36, 24), "#f47e70", opacity=0.45)
            for y, tip in ((-58, -74), (-38, -36)):
                d.line(line((s * 118, y), (s * 180, (y + tip) / 2 - 3), (s * 238, tip)), shade(STONE, 0.3), 6, 0.7)
        d.form(smooth([(-22, -84, 0.6), (0, -90), (22, -84, 0.6), (0, -58)]), "#e5626a", 3)
        if mood == "awake":
            d.flat(smooth([(-46, -42, 0.4), (0, -50), (46, -42, 0.4), (0, 6)]), "#8c3352")
            d.flat(smooth([(-24, -14), (0, -26), (24, -14), (0, 4)]), "rose")
        d.line(line((-54, -48), (-26, -32), (0, -58)), shade(STONE, 0.5), 8)
        d.line(line((54, -48), (26, -32), (0, -58)), shade(STONE, 0.5), 8)
        d.room(-312, -396, 624, 492)
    return draw


def eyes(d, mood):
    for s in (-1, 1):
        x, y = s * 96, -140
        dark = shade(STONE, 0.6)
        if mood == "asleep":
            d.line(line((x - 42, y - 6), (x, y + 20), (x + 42, y - 6)), dark, 11)
            d.line(line((x + s * 40, y - 6), (x + s * 66, y - 18)), dark, 9)
            continue
        if mood == "blinks":
            d.line(line((x - 42, y), (x, y + 4), (x + 42, y)), dark, 11)
            continue
        d.form(smooth([(x - 54, y + 2, 0.5), (x, y - 46), (x + 54, y + 2, 0.5), (x, y + 42)]), "#fffbe8", 3, glint=0)
        d.form(oval(x, y, 33, 37), "#36cfc4", 4)
        d.flat(oval(x, y, 12, 30), "ink")
        d.flat(oval(x - 13, y - 15, 8), "white")
        d.line(line((x - s * 56, y + 2), (x, y - 48), (x + s * 58, y), (x + s * 80, y - 16)), dark, 9)


def door(step):
    """The door: a slab with the sun on it, which sinks into the ground."""
    def draw(d):
        with d.inside(DOORWAY):
            with d.placed(0, (0, 70, 150, 240, 330)[step]):
                d.form(box(-124, -332, 248, 330, 4), light(STONE, 0.14), 9)
                d.form(oval(0, -168, 58), "marigold", 6)
                for i in range(12):
                    a = math.radians(i * 30)
                    d.line(line((math.cos(a) * 72, -168 + math.sin(a) * 72), (math.cos(a) * 96, -168 + math.sin(a) * 96)), "tangerine", 10)
                for s in (-1, 1):
                    d.line(line((s * 20 - 9, -172), (s * 20, -180), (s * 20 + 9, -172)), "ink", 5)
                d.line(line((-15, -152), (0, -142), (15, -152)), "ink", 5)
        d.room(-122, -330, 244, 322)
    return draw


def gem_shape(kind, size):
    if kind == "Round":
        return oval(0, 0, size)
    if kind == "Square":
        return polygon([(-size * 0.92, -size * 0.92), (size * 0.92, -size * 0.92), (size * 0.92, size * 0.92), (-size * 0.92, size * 0.92)], size * 0.24)
    return smooth([(0, -size * 1.2, 0.2), (size * 0.9, size * 0.16), (0, size), (-size * 0.9, size * 0.16)])


def hollow(kind):
    """The hollow into which one of the gems fits."""
    def draw(d):
        d.form(oval(0, 0, 43), "butter", 4)
        d.flat(gem_shape(kind, 30), shade(GEMS[kind], 0.5))
        d.path(gem_shape(kind, 30), None, shade(GEMS[kind], 0.2), 4, opacity=0.8)
    return draw


def gem(kind):
    colour = GEMS[kind]

    def draw(d):
        with d.placed(0, -29):
            outline = gem_shape(kind, 28)
            d.form(outline, colour, 5, glint=0.5)
            with d.inside(outline):
                d.flat(gem_shape(kind, 15), light(colour, 0.42), 0.8)
                d.gleam(polygon([(-30, -8), (-6, -34), (4, -34), (-30, 6)]), 0.5)
    return draw


# The well that fills golden cups

def chalice(d):
    """A goblet as high as a friend, with a place for a cup at its foot."""
    d.contact(0, 2, 150, 11)
    d.form(smooth([(-104, 0, 0.2), (-92, -28), (-26, -48), (-20, -110), (20, -110), (26, -48), (92, -28), (104, 0, 0.2)]), "marigold", 7)
    outline = smooth([(-126, -292, 0.3), (126, -292, 0.3), (112, -190), (52, -118), (-52, -118), (-112, -190)])
    d.form(outline, "marigold", 11, glint=0.5)
    with d.inside(outline):
        d.path(box(-140, -252, 280, 26), BLUE)
        d.stamp(oval(0, 0, 7), "butter", [(x, -239) for x in range(-110, 121, 28)])
    for s in (-1, 1):
        d.line(smooth([(s * 112, -262), (s * 164, -264), (s * 160, -190), (s * 98, -176)], closed=False), "marigold-", 17)
        d.line(smooth([(s * 112, -264), (s * 161, -265), (s * 157, -192), (s * 98, -179)], closed=False), "marigold", 11)
    d.form(oval(0, -292, 130, 25), "butter", 4)
    d.flat(oval(0, -292, 112, 17), "marigold--")


def chalice_water(d):
    """The water in the goblet, which runs over the rim and into the basin. White, because the game colours it."""
    d.path(oval(0, -292, 108, 15), "white")
    d.path(smooth([(-14, -420), (0, -436), (14, -420), (24, -296), (-24, -296)]), "white", opacity=0.9)
    for s in (-1, 1):
        d.line(smooth([(s * 4, -424), (s * 40, -430), (s * 62, -380), (s * 70, -300)], closed=False), "white", 14, 0.85)
    d.path(smooth([(-20, -284, 0.2), (20, -284, 0.2), (25, -180), (28, -34), (-28, -34), (-25, -180)]), "white", opacity=0.85)
    d.path(oval(0, -32, 136, 17), "white")


def chalice_basin(d):
    outline = smooth([(-164, -42, 0.3), (-90, -25), (0, -20), (90, -25), (164, -42, 0.3), (146, 10), (70, 24), (0, 27), (-70, 24), (-146, 10)])
    d.form(outline, BLUE, 7)
    with d.inside(outline):
        d.stamp(star(0, 0, 13, 7, 8, r=1), "butter", [(x, -2 + 4 * math.cos(x / 60)) for x in range(-120, 121, 40)])


def jewel_button(d):
    """The button that changes the colour of the water."""
    d.form(oval(0, 0, 41), "butter", 5)
    for i, colour in enumerate(("coral", "marigold", "leaf", "ocean", "plum")):
        a = math.radians(i * 72 - 90)
        with d.placed(math.cos(a) * 17, math.sin(a) * 17, i * 72):
            d.form(smooth([(-9, 9), (0, -14, 0.5), (9, 9)]), colour, 2)
    d.flat(oval(0, 0, 8), "white")


# Pond and lotus

POND, POND_WATER = oval(0, -60, 372, 72), down("#2ea4bd", "#49c6cc", "#86e0d6")


def pond(d):
    d.form(oval(0, -58, 392, 86), "#f7dca8", 6)
    d.path(POND, POND_WATER)
    with d.inside(POND):
        for x, y, w in ((-210, -92, 90), (60, -104, 110), (230, -74, 70), (-70, -64, 90)):
            d.line(line((x - w / 2, y), (x, y - 4), (x + w / 2, y)), "white", 5, 0.5)


def pond_near(d):
    """The front half of the pond's water. It hides the lower part of friends who bathe, and otherwise looks like the water
    behind it."""
    with d.inside(smooth([(-400, -72, 0), (400, -72, 0), (400, 40, 0), (-400, 40, 0)])):
        d.path(POND, POND_WATER)


def pond_front(d):
    water = smooth([(-360, -40), (-200, -26), (0, -22), (200, -26), (360, -40), (300, -14), (150, 7), (0, 12), (-150, 7), (-300, -14)])
    d.path(water, down("#62cfd0", "#8ee4d8"), opacity=0.6)
    d.form(smooth([(-392, -50, 0.3), (-330, -14), (-170, 8), (0, 14), (170, 8), (330, -14), (392, -50, 0.3), (370, 0), (220, 29), (0, 37), (-220, 29), (-370, 0)]), "#f7dca8", 6)
    d.stamp(oval(0, 0, 13, 7), BLUE, [(x, 24 - (x / 100) ** 2 * 2.3) for x in range(-300, 301, 60)])


def papyrus(d):
    """Reeds with tufts like fireworks."""
    d.contact(0, 2, 90, 9)
    for x, high, lean in ((-50, 250, -34), (-18, 330, -8), (22, 292, 20), (54, 226, 46)):
        d.line(line((x * 0.5, 0), (x, -high * 0.5), (x + lean, -high)), "forest", 9)
        for i in range(-4, 5):
            a = math.radians(i * 21 - 90)
            r = 62 - abs(i) * 3
            d.line(line((x + lean, -high), (x + lean + math.cos(a) * r * 0.6, -high + math.sin(a) * r * 0.75), (x + lean + math.cos(a) * r, -high + math.sin(a) * r + abs(i) * 5)),
                   "leaf" if i % 2 else "moss", 6)


def lotus(colour):
    def draw(d):
        for turn, length in ((-66, 52), (66, 52), (-42, 62), (42, 62)):
            petal(d, turn, length, shade(colour, 0.08))
        for turn, length in ((-22, 68), (22, 68), (0, 72)):
            petal(d, turn, length, colour)
        d.form(smooth([(-34, -6), (0, -16), (34, -6), (0, 5)]), "leaf", 2)
    return draw


def petal(d, turn, length, colour):
    with d.placed(0, -4, turn):
        d.form(smooth([(0, 0), (17, -length * 0.45), (0, -length, 0.3), (-17, -length * 0.45)]), colour, 3, glint=0.45)


def lotus_leaf(colour, wide):
    """A floating lotus leaf that carries a young friend."""
    def draw(d):
        d.form(smooth([(-wide, -20), (-wide * 0.7, -36), (0, -42), (wide * 0.7, -36), (wide, -20), (wide * 0.7, -4), (0, 3), (-wide * 0.7, -4)]), colour, 6)
        for x in (-0.7, -0.35, 0, 0.35, 0.7):
            d.line(line((0, -26), (wide * x, -8 if abs(x) < 0.5 else -16)), light(colour, 0.4), 4, 0.6)
        d.line(line((0, -26), (wide * 0.24, -39)), shade(colour, 0.3), 6)
    return draw


PICTURES = {
    "CatBody": body, "CatFront": front, "CatAsleep": head("asleep"), "CatBlinks": head("blinks"), "CatAwake": head("awake"),
    **{f"TempleDoor{i + 1}": door(i) for i in range(5)}, **{f"Hollow{k}": hollow(k) for k in GEMS}, **{f"Gem{k}": gem(k) for k in GEMS},
    "Chalice": chalice, "ChaliceWater": chalice_water, "ChaliceBasin": chalice_basin, "JewelButton": jewel_button,
    "Pond": pond, "PondNear": pond_near, "PondFront": pond_front, "Papyrus": papyrus,
    "Lotus1": lotus("rose"), "Lotus2": lotus("#fff4f2"), "Lotus3": lotus("lilac"),
    "LotusLeaf1": lotus_leaf("leaf", 92), "LotusLeaf2": lotus_leaf("teal", 80), "LotusLeaf3": lotus_leaf("moss", 100),
}

"""Things that friends find on a beach or take there."""
from colours import light, mix, shade
from drawing import across, down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def umbrella_and_straw(d, x, y):
    d.line(line((x + 12, y + 10), (x + 24, y - 42), (x + 40, y - 46)), "coral", 7)
    d.line(line((x - 14, y + 8), (x - 20, y - 44)), "oak", 4)
    d.form(smooth([(x - 58, y - 32, 0), (x - 48, y - 54), (x - 20, y - 66), (x + 8, y - 54), (x + 18, y - 32, 0), (x - 2, y - 38), (x - 20, y - 32, 0),
                   (x - 40, y - 38)]), "butter", 4)
    d.line(line((x - 20, y - 64), (x - 20, y - 34)), "tangerine", 3)


def green_coconut(d):
    d.form(smooth([(0, -62), (28, -54), (34, -26), (20, -2), (0, 2), (-20, -2), (-34, -26), (-28, -54)]), "leaf", 6)
    d.form(smooth([(-16, -58), (0, -72), (16, -58), (8, -50), (0, -56), (-8, -50)]), "moss", 2)


def brown_coconut(d):
    shell = oval(0, -29, 32, 30)
    d.form(shell, "walnut", 6)
    with d.inside(shell):
        for i in range(7):
            d.line(line((-28 + i * 9, -12 + i % 2 * 8), (-24 + i * 9, -34)), shade("walnut", 0.25), 2.5)
    d.stamp(oval(0, 0, 4.2), shade("walnut", 0.55), [(-9, -43), (9, -43), (0, -33)])


def opened(outer, inner):
    """Half a coconut with a straw and an umbrella. The drink is a separate picture."""
    def draw(d):
        umbrella_and_straw(d, 0, -38)
        d.form(oval(0, -36, 34, 12), inner, 3, glint=0)
        d.flat(oval(0, -36, 26, 8), shade(inner, 0.2))
    return draw


def opened_front(outer):
    def draw(d):
        d.form(smooth([(-35, -37, 0), (-18, -28), (0, -25), (18, -28), (35, -37, 0), (30, -14), (15, 0), (-15, 0), (-30, -14)]), outer, 5)
        d.form(heart(0, -12, 13), "white", 1, glint=0)
    return draw


def coconut_drink(d):
    d.flat(oval(0, -35, 26, 8), "white")


def milk_glass(d):
    """A tall glass with a slice of pineapple on its rim."""
    d.line(line((6, -10), (18, -108)), "coral", 7)
    glass = polygon([(-27, -82, 5), (27, -82, 5), (20, 0, 9), (-20, 0, 9)])
    d.path(glass, across("#d8f1f6", "white", "#c3e6ef"), opacity=0.75)
    d.form(smooth([(14, -98), (40, -92), (46, -70), (26, -60, 0.4), (20, -80, 0.4)]), "butter", 3)
    d.flat(smooth([(12, -100), (42, -95), (49, -70), (43, -71), (36, -88), (14, -94)]), "marigold")
    d.room(-30, -112, 80, 112)


def milk_drink(d):
    d.flat(polygon([(-22, -64, 3), (22, -64, 3), (17, -5, 7), (-17, -5, 7)]), "white")


def bottle(d):
    """A bottle that lies on its side, open to the left."""
    glass = smooth([(-104, -52, 0.2), (-60, -54, 0.5), (-34, -74), (56, -76), (88, -66), (94, -38), (88, -10), (56, 0), (-34, -2), (-60, -22, 0.5),
                    (-104, -24, 0.2)])
    d.path(glass, down("#d4f5e6", "#a9e3cf"), opacity=0.8)


def bottle_front(d):
    glass = smooth([(-104, -52, 0.2), (-60, -54, 0.5), (-34, -74), (56, -76), (88, -66), (94, -38), (88, -10), (56, 0), (-34, -2), (-60, -22, 0.5),
                    (-104, -24, 0.2)])
    d.path(glass, "#7fd6bd", stroke="#4fb9a0", width=5, opacity=0.36)
    d.form(box(-118, -57, 20, 38, 7), "#8fdcc6", 3)
    d.gleam(smooth([(-24, -64), (50, -66), (72, -56), (50, -60), (-20, -57)]), 0.8)
    d.gleam(smooth([(-24, -12), (40, -9), (70, -18), (40, -14)]), 0.4)


def paper(d, half, low=-2, high=-178):
    """A chart, as far as it is unrolled. `half` is half its width in pixels."""
    sheet = polygon([(-half, high, 6), (half, high + 3, 6), (half, low, 6), (-half, low - 2, 6)])
    d.form(sheet, "#f4dfad", 5)
    with d.inside(sheet):
        d.path(box(-130, -190, 260, 200), across("#f4dfad", "#fbeecb", "#eed49a"))
        sea = smooth([(-110, -160), (110, -160), (110, -20), (-110, -20)])
        d.flat(sea, "#a9e0d2", 0.8)
        d.form(smooth([(-84, -50), (-70, -112), (-12, -138), (52, -118), (86, -76), (50, -36), (-30, -28)]), "butter", 4)
        d.form(smooth([(-62, -66), (-52, -100), (-8, -118), (22, -100), (8, -74), (-30, -58)]), "leaf", 3)
        d.line(line((-40, -84), (-36, -104), (-28, -114)), "wood", 5)
        for turn in (-80, -30, 20, 70):
            with d.placed(-28, -114, turn):
                d.flat(smooth([(-4, 0), (-6, -14), (0, -24, 0.2), (6, -14), (4, 0)]), "forest")
        for i, (x, y) in enumerate(((-14, -62), (4, -56), (20, -64), (32, -78))):
            d.flat(oval(x, y, 4), "cherry")
        for a, b in (((36, -104), (58, -80)), ((58, -104), (36, -80))):
            d.line(line(a, b), "cherry", 10)


def map_frame(open):
    """A treasure map. `open` unrolls it, from 0 to 1."""
    def draw(d):
        half = 9 + 108 * open
        if open:
            paper(d, half)
        for s in (-1, 1) if open else (0,):
            with d.placed(s * half, 0):
                high = 182 if open else 70
                d.form(box(-12, -high, 24, high, 10), "#ecd096", 4)
                d.flat(oval(0, -high + 6, 7, 4), shade("#ecd096", 0.3))
        if not open:
            d.form(box(-14, -43, 28, 13, 4), "cherry", 2)
            d.form(oval(3, -36, 8), "cherry", 2)
        d.room(-122, -186, 244, 188)
    return draw


def beach_ball(d):
    ball = oval(0, -42, 42)
    d.form(ball, "white", 7, glint=0)
    with d.inside(ball):
        for i, colour in enumerate(("coral", "butter", "teal")):
            with d.placed(-6, -52, i * 120 + 14):
                d.form(smooth([(0, 0, 0), (-30, -46), (-22, -96), (22, -96), (30, -46)]), colour, 5)
    d.form(oval(-6, -52, 8), "white", 2, glint=0)
    d.gleam(smooth([(-32, -54), (-22, -72), (-4, -78), (-16, -68), (-26, -52)]), 0.6)


def sand_castle(d):
    for x, high in ((-34, 62), (34, 62), (0, 84)):
        d.form(polygon([(x - 20, -high, 3), (x + 20, -high, 3), (x + 25, 0, 5), (x - 25, 0, 5)]), "#f0cb8a", 5)
        for i in (-1, 0, 1):
            d.form(box(x - 5 + i * 15, -high - 10, 10, 13, 2), "#f0cb8a", 2)
    d.flat(box(-9, -26, 18, 26, (9, 9, 0, 0)), shade("#f0cb8a", 0.45))
    d.line(line((0, -92), (0, -126)), "walnut", 4)
    d.form(polygon([(2, -126, 2), (30, -116, 3), (2, -104, 2)]), "coral", 2)
    d.stamp(flower(0, 0, 6, 5, 0.3), "white", [(-34, -36), (34, -36), (0, -58)])


def bucket(d):
    d.line(smooth([(-31, -56), (-26, -88), (0, -100), (26, -88), (31, -56)], closed=False), "white", 7)
    d.form(oval(0, -58, 35, 9), shade("ocean", 0.2), 2)


def bucket_sand(d):
    d.form(smooth([(-31, -56, 0.3), (-20, -72), (0, -80), (20, -72), (31, -56, 0.3), (0, -50)]), "#f0cb8a", 4)


def bucket_front(d):
    body = smooth([(-36, -59, 0), (0, -49), (36, -59, 0), (27, -2, 0.3), (0, 2), (-27, -2, 0.3)])
    d.form(body, "ocean", 6)
    d.form(star(0, -26, 17, 8, 5, r=3), "butter", 2)
    d.line(smooth([(-36, -59), (0, -49), (36, -59)], closed=False), light("ocean", 0.3), 6)


def shovel(colour, mark):
    def draw(d):
        d.line(line((0, -40), (0, -104)), shade(colour, 0.1), 12)
        d.line(line((-17, -108), (17, -108)), colour, 13)
        d.form(smooth([(-23, -52, 0.3), (23, -52, 0.3), (22, -20), (0, 0), (-22, -20)]), colour, 5)
        d.form(mark(0, -32), "white", 1, glint=0)
    return draw


def cushion(d):
    d.form(smooth([(-56, -62, 0.6), (0, -68), (56, -62, 0.6), (60, -32), (56, -3, 0.6), (0, 2), (-56, -3, 0.6), (-60, -32)]), "teal", 6)
    for x in (-34, 0, 34):
        d.line(line((x, -62), (x + 0.1, -4)), "white", 9, 0.85)


def megaphone(d):
    """A megaphone that points to the right."""
    d.line(line((-16, -36), (-20, -10)), shade("cherry", 0.2), 14)
    d.form(polygon([(-38, -62, 8), (6, -68, 4), (6, -34, 4), (-38, -40, 8)]), "white", 4, glint=0)
    d.form(smooth([(2, -68, 0.2), (52, -92, 0.2), (60, -50), (52, -10, 0.2), (2, -34, 0.2)]), "cherry", 6)
    d.form(oval(54, -51, 12, 42), "white", 4, glint=0)
    d.flat(oval(55, -51, 7, 32), shade("cherry", 0.3))


def toy_plane(d):
    """A small wooden toy plane."""
    d.form(smooth([(-62, -34), (-70, -62, 0.5), (-52, -66), (-34, -42)]), "teal", 3)
    d.form(smooth([(-66, -34), (-20, -44), (34, -46), (60, -30), (34, -14), (-20, -18)]), "oak", 5)
    d.form(smooth([(-24, -30), (-32, -10), (-14, -2), (22, -14), (24, -28)]), "coral", 3)
    d.form(smooth([(4, -42), (12, -54), (26, -52), (30, -42)]), "#bfeaf7", 2)
    d.form(oval(66, -30, 5, 24), "butter", 2)
    d.form(oval(62, -30, 6), "cherry", 2)
    for x in (-12, 24):
        d.form(oval(x, -4, 8), "ink", 2)


CONCHS = ("coral", "rose", "marigold", "lilac", "teal", "butter", "blush")


def conch(i):
    """One of seven seashells, shaped like a horn, fan or tower. conch_sea() draws the water in its opening."""
    colour = CONCHS[i]

    def winding(d):
        for x, y, r in ((-58, -34, 8), (-47, -36, 15), (-33, -38, 23)):
            d.form(smooth([(x - r * 0.5, y - r), (x + 2, y - r - 9, 0.2), (x + r * 0.6, y - r), (x + r * 0.7, y + r * 0.9), (x - r * 0.4, y + r * 0.8)]), light(colour, 0.2), 3)
        d.form(smooth([(-30, -68), (-20, -82, 0.2), (-8, -70), (6, -80, 0.2), (16, -64), (44, -38), (70, -8, 0.3), (40, -6), (6, 0), (-26, -6), (-36, -36)]), colour, 6)
        d.form(smooth([(-14, -36), (10, -46), (38, -28), (62, -9, 0.2), (30, -9), (0, -10)]), light(colour, 0.75), 3)

    def fan(d):
        edge = [(-46, -34), (-38, -56), (-20, -70), (0, -75), (20, -70), (38, -56), (46, -34), (12, -3, 0.3), (-12, -3, 0.3)]
        d.form(smooth(edge), colour, 6)
        with d.inside(smooth(edge)):
            for x in (-46, -28, -9, 9, 28, 46):
                d.line(line((x * 0.16, 0), (x, -76)), light(colour, 0.5), 5, 0.8)
        d.form(smooth([(-22, -8), (0, -14), (22, -8), (14, 0), (-14, 0)]), colour, 2)
        d.flat(oval(0, -28, 17, 11), light(colour, 0.72))

    def tower(d):
        for k, (x, r) in enumerate(((42, 9), (28, 15), (10, 22), (-14, 28))):
            d.form(oval(x, -6 - r, r * 0.9, r), light(colour, 0.25) if k % 2 else colour, 4)
        d.flat(oval(-20, -26, 15, 18), light(colour, 0.72))

    return (winding, fan, tower)[i % 3]


def conch_sea(i):
    """The little sea in the shell's opening."""
    x, y, rx, ry = ((14, -24, 17, 9), (0, -28, 14, 8), (-20, -26, 12, 14))[i % 3]

    def draw(d):
        d.flat(oval(x, y, rx, ry), "#58cdd6")
        d.line(line((x - rx * 0.6, y), (x - rx * 0.1, y - 4), (x + rx * 0.5, y)), "white", 3)
    return draw


def candle(d, high, mark):
    d.line(line((0, -high), (2, -high - 14)), "ink", 3)
    d.form(box(-22, -high, 44, high, (9, 9, 6, 6)), "lilac", 5)
    d.form(oval(0, -high + 2, 21, 6), light("lilac", 0.5), 1)
    d.form(mark, "white", 1, glint=0)


def flame(high):
    def draw(d):
        d.path(oval(1, -high - 24, 42), glow("butter", 0.55))
        d.form(smooth([(1, -high - 46, 0.2), (13, -high - 24), (1, -high - 8), (-11, -high - 24)]), "marigold", 2)
        d.flat(smooth([(1, -high - 30, 0.2), (6, -high - 19), (1, -high - 11), (-4, -high - 19)]), "cream")
    return draw


def pearls(colours):
    """A string of pearls, wound up."""
    def draw(d):
        for i, (x, y) in enumerate(((-30, -12), (-34, -30), (-20, -46), (0, -52), (20, -46), (34, -30), (30, -12), (13, -5), (-13, -5))):
            d.form(oval(x, y, 11), colours[i % len(colours)], 3)
            d.gleam(oval(x - 4, y - 4, 3), 0.9)
    return draw


def tray(d):
    """A scallop shell to serve cups on."""
    d.form(smooth([(-86, -16, 0.3), (-40, -24), (40, -24), (86, -16, 0.3), (60, -1), (-60, -1)]), "blush", 4)
    d.form(oval(0, -17, 78, 9), light("blush", 0.5), 1)


PICTURES = {
    "CoconutGreen": green_coconut, "CoconutBrown": brown_coconut,
    "CoconutGreenOpen": opened("leaf", "cream"), "CoconutGreenFront": opened_front("leaf"),
    "CoconutBrownOpen": opened("walnut", "cream"), "CoconutBrownFront": opened_front("walnut"), "CoconutDrink": coconut_drink,
    "Milk": milk_glass, "MilkDrink": milk_drink, "Bottle": bottle, "BottleFront": bottle_front,
    **{f"Map{i}": map_frame(i / 5) for i in range(6)},
    "Ball": beach_ball, "SandCastle": sand_castle, "Bucket": bucket, "BucketSand": bucket_sand, "BucketFront": bucket_front,
    "ShovelRed": shovel("coral", lambda x, y: heart(x, y, 18)), "ShovelBlue": shovel("ocean", lambda x, y: star(x, y, 10, 5, 5, r=2)),
    "Cushion": cushion, "Megaphone": megaphone, "ToyPlane": toy_plane,
    **{f"Conch{i + 1}": conch(i) for i in range(7)}, **{f"Conch{i + 1}Sea": conch_sea(i) for i in range(7)},
    "CandleShort": lambda d: candle(d, 44, star(0, -20, 10, 5, 5, r=2)), "CandleTall": lambda d: candle(d, 74, heart(0, -36, 18)),
    "CandleShortFlame": flame(44), "CandleTallFlame": flame(74),
    "PearlsWhite": pearls(("white", "pearl")), "PearlsRose": pearls(("rose", "white")), "PearlsSea": pearls(("teal", "lilac", "white")), "Tray": tray,
}

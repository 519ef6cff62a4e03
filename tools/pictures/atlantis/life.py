"""The animals of Atlantis: seahorses to ride on, shining jellyfish, an anemone in which somebody may hide, and small fish."""
from colours import light, mix, shade
from drawing import glow
from shapes import box, line, oval, smooth, star


def seahorse(colour, accent, look="open"):
    """A seahorse that looks to the right. A friend can sit on its saddle."""
    def draw(d):
        # tail, rolled up below
        d.line(smooth([(-66, -128), (-96, -76), (-72, -26), (-18, -16), (4, -48), (-22, -70), (-40, -52)], closed=False), shade(colour, 0.14), 42)
        d.line(smooth([(-68, -132), (-98, -80), (-74, -31), (-20, -21), (0, -50), (-22, -71), (-38, -55)], closed=False), colour, 33)
        for x, y in ((-128, -176), (-136, -216), (-120, -254)):
            d.form(smooth([(x + 34, y - 20), (x - 12, y - 16, 0.3), (x + 30, y + 16)]), accent, 4)
        body = smooth([(-104, -244), (-60, -276), (10, -268), (50, -300), (56, -380), (120, -400), (150, -330), (126, -220), (70, -130), (-10, -92), (-80, -116), (-116, -180)])
        d.form(body, colour, 12)
        with d.inside(body):
            d.flat(smooth([(70, -380), (150, -350), (160, -200), (80, -110), (0, -80), (40, -150), (78, -230)]), light(colour, 0.5))
            for i in range(5):
                d.line(line((66 + i * 3 - (i > 2) * (i - 2) * 18, -320 + i * 44), (150 - (i > 2) * 20, -306 + i * 42)), shade(colour, 0.1), 6)
        for x, y, high in ((28, -452, 34), (62, -474, 40), (98, -470, 34)):
            d.form(smooth([(x - 18, y + 26), (x - 4, y - high * 0.6, 0.3), (x + 20, y + 22)]), accent, 4)
        d.form(smooth([(20, -400), (44, -452), (100, -466), (146, -440), (168, -404), (236, -396, 0.5), (244, -366, 0.5), (236, -344, 0.5), (160, -344), (90, -326), (36, -350)]), colour, 9)
        d.flat(oval(240, -370, 7, 15), shade(colour, 0.45))
        if look == "open":
            d.form(oval(118, -404, 24, 26), "white", 3, glint=0)
            d.flat(oval(124, -402, 12, 15), "ink")
            d.flat(oval(119, -408, 5), "white")
        else:
            d.line(line((98, -400), (118, -414), (138, -400)), "ink", 7)
        d.flat(oval(92, -364, 17, 12), "coral", 0.6)
        d.form(smooth([(-106, -246), (-56, -266), (24, -262), (36, -242), (10, -196), (-46, -186), (-96, -204)]), accent, 6)
        d.line(smooth([(-100, -240), (-40, -248), (28, -246)], closed=False), "cream", 8)
        d.form(star(-36, -216, 17, 9, 5, r=4), "cream", 2)
        d.point("seat", -38, -254)
    return draw


def carousel(d):
    """The floor of the seahorses' carousel."""
    d.contact(0, 6, 560, 22)
    d.form(smooth([(-560, -40, 0.4), (-300, -62), (0, -68), (300, -62), (560, -40, 0.4), (520, 8, 0.4), (0, 22), (-520, 8, 0.4)]), "mint", 11)
    d.line(smooth([(-540, -36), (-280, -16), (0, -10), (280, -16), (540, -36)], closed=False), "cream", 12)
    for i in range(9):
        x = -440 + i * 110
        d.form(oval(x, -8 + abs(i - 4) * -4 + 4, 13), ("coral", "butter", "lilac")[i % 3], 3)


def pole(d):
    d.form(box(-9, -560, 18, 560, 8), "marigold", 4)
    d.form(oval(0, -566, 18), "butter", 3)


def canopy(d):
    """The carousel's roof: a giant sunshade of shells."""
    colours = ("coral", "cream", "rose", "cream", "coral", "cream", "rose", "cream", "coral")
    tips = [-580 + i * 1160 / 9 for i in range(10)]
    for i in range(9):
        a, b = tips[i], tips[i + 1]
        d.form(smooth([(0, -150, 0), (b * 0.62, -118, 0.6), (b, 0, 0), ((a + b) / 2, 26), (a, 0, 0), (a * 0.62, -118, 0.6)]), colours[i], 6, glint=0.15)
    d.form(star(0, -170, 44, 22, 5, r=6), "butter", 4)


def jelly(lit, colour):
    """A jellyfish that is a lamp."""
    def draw(d):
        if lit:
            d.path(oval(0, 60, 170), glow(light(colour, 0.4), 0.7))
        for i, x in enumerate((-50, -18, 18, 50)):
            d.line(smooth([(x, 84), (x + 14, 128), (x - 8, 170), (x + 8, 206 + (i % 2) * 26)], closed=False), light(colour, 0.2), 10, 0.9)
        d.form(smooth([(-92, 84, 0.3), (-88, 20), (-48, -28), (0, -40), (48, -28), (88, 20), (92, 84, 0.3), (60, 100), (30, 86), (0, 100), (-30, 86), (-60, 100)]), light(colour, 0.55) if lit else colour, 9)
        for s in (-1, 1):
            if lit:
                d.flat(oval(s * 26, 38, 8, 10), "ink")
                d.flat(oval(s * 26 - 3, 34, 3), "white")
            else:
                d.line(line((s * 26 - 10, 38), (s * 26, 45), (s * 26 + 10, 38)), "ink", 5)
            d.flat(oval(s * 50, 56, 11, 8), "coral", 0.6)
        d.line(line((-10, 56), (0, 63), (10, 56)), "ink", 4)
    return draw


def anemone(look):
    """A sea anemone, from which a hidden friend may look out."""
    def draw(d):
        d.contact(0, 4, 150, 13)
        for i in range(9):
            x = -128 + i * 32
            d.line(smooth([(x * 0.7, -40), (x * 0.96, -120), (x * 1.2 + (12 if i % 2 else -12), -196 - (4 - abs(i - 4)) * 13)], closed=False), shade("raspberry", 0.1), 30)
            d.flat(oval(x * 1.2 + (12 if i % 2 else -12), -196 - (4 - abs(i - 4)) * 13, 18), "blush")
        if look != "empty":
            d.flat(oval(0, -116, 88, 50), "#4b2454")
            for s in (-1, 1):
                x = s * 32
                if look == "blink":
                    d.line(line((x - 15, -116), (x, -108), (x + 15, -116)), "butter", 7)
                else:
                    d.flat(oval(x, -118, 22, 25), "white")
                    d.flat(oval(x + {"left": -9, "right": 9}.get(look, 0), -116, 11, 14), "ink")
        for i in range(8):
            x = -112 + i * 32
            d.line(smooth([(x * 0.8, -20), (x, -70), (x * 1.1 + (10 if i % 2 else -10), -104 - (i * 37) % 26)], closed=False), "raspberry", 30)
            d.flat(oval(x * 1.1 + (10 if i % 2 else -10), -104 - (i * 37) % 26, 18), "butter")
        d.form(smooth([(-128, -50, 0.4), (0, -66), (128, -50, 0.4), (112, 0, 0.4), (-112, 0, 0.4)]), "plum", 9)
    return draw


def coral(colour, high):
    def draw(d):
        d.contact(0, 3, 90, 10)
        for turn, length in ((-48, 0.66), (-22, 0.94), (4, 1.1), (28, 0.88), (50, 0.6)):
            with d.placed(0, 4, turn):
                d.line(line((0, 0), (5, -high * length / 2), (0, -high * length)), shade(colour, 0.14), 34)
                d.line(line((-2, 0), (3, -high * length / 2), (-2, -high * length)), colour, 26)
                d.line(line((0, -high * length * 0.55), (18, -high * length * 0.72), (22, -high * length * 0.86)), colour, 18)
    return draw


def weed(d):
    d.contact(0, 3, 60, 9)
    for x, high, colour in ((-34, 250, "forest"), (26, 320, "leaf"), (64, 190, "teal")):
        d.line(smooth([(x * 0.4, 0), (x + 18, -high * 0.3), (x - 14, -high * 0.6), (x + 10, -high)], closed=False), colour, 24)


def eel(up):
    """An eel in a broken column, which hides its lower part. The pivot is at the column's top."""
    def draw(d):
        y = 40 - up * 150
        d.line(smooth([(0, 130), (6, 60 + y * 0.3), (-5, 30 + y * 0.7), (0, y)], closed=False), shade("moss", 0.14), 46)
        d.line(smooth([(-2, 130), (4, 60 + y * 0.3), (-7, 30 + y * 0.7), (-2, y)], closed=False), "moss", 38)
        d.form(smooth([(-34, y + 4), (-30, y - 40), (0, y - 58), (34, y - 42), (56, y - 14), (34, y + 10), (0, y + 16)]), "moss", 7)
        for x in (-8, 22):
            d.form(oval(x, y - 32, 12, 13), "white", 2, glint=0)
            d.flat(oval(x + 3, y - 31, 6, 8), "ink")
        if up > 0.9:
            d.flat(smooth([(14, y - 10), (46, y - 12), (30, y + 6)]), shade("cherry", 0.4))
        else:
            d.line(line((14, y - 8), (30, y - 3), (46, y - 11)), "ink", 4)
        d.room(-60, -180, 120, 320)
    return draw


def whale(d):
    """A distant whale, whose colours are close to the water's. It swims to the left."""
    blue, dark = mix("ocean", "#48c9d3", 0.72), mix("navy", "#48c9d3", 0.45)
    d.form(smooth([(210, -20), (300, -70, 0.5), (380, -130, 0.3), (372, -66), (410, -20, 0.3), (330, -14), (230, 30)]), blue, 8)
    body = smooth([(-280, 0), (-250, -90), (-130, -136), (40, -120), (180, -50), (270, -20), (190, 40), (40, 86), (-130, 90), (-250, 60)])
    d.form(body, blue, 14)
    with d.inside(body):
        d.flat(smooth([(-300, 16), (-140, 34), (20, 38), (170, 40), (40, 130), (-200, 130)]), light(blue, 0.45))
    d.form(smooth([(-70, 40), (-20, 120), (40, 150, 0.4), (30, 50)]), blue, 6)
    d.flat(oval(-196, -14, 12, 14), dark)
    d.line(line((-262, 22), (-214, 34), (-170, 20)), dark, 7)


PICTURES = {
    "SeahorseRose": seahorse("rose", "raspberry"),
    "SeahorseButter": seahorse("marigold", "coral"),
    "SeahorseSky": seahorse("sky", "ocean"),
    **{f"Eel{i + 1}": eel(i / 4) for i in range(5)}, "Whale": whale,
    "Carousel": carousel, "Pole": pole, "Canopy": canopy,
    "JellyRose": jelly(False, "rose"), "JellyRoseOn": jelly(True, "rose"), "JellyLilac": jelly(False, "lilac"), "JellyLilacOn": jelly(True, "lilac"),
    "Anemone": anemone("empty"), "AnemonePeep": anemone("peep"), "AnemoneLeft": anemone("left"), "AnemoneRight": anemone("right"), "AnemoneBlink": anemone("blink"),
    "CoralRed": coral("coral", 170), "CoralLilac": coral("lilac", 210), "CoralYellow": coral("marigold", 140), "Weed": weed,
}

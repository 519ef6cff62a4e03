"""Nine shells to find, each about 0.9 units wide. Each has a voice of its own, from low to high."""
import math

from colours import light, shade
from shapes import box, line, oval, smooth


def fan(colour, ribs):
    def draw(d):
        d.form(box(-16, -13, 32, 13, 5), shade(colour, 0.15), 2)
        shape = smooth([(0, -4, 0.3), (-46, -40), (-40, -74), (0, -86), (40, -74), (46, -40)])
        d.form(shape, colour, 5)
        with d.inside(shape):
            for i in range(ribs):
                a = (i - (ribs - 1) / 2) * 1.9 / ribs
                d.line(line((0, -4), (math.sin(a) * 96, -4 - math.cos(a) * 96)), light(colour, 0.45), 5)
        d.flat(oval(-12, -46, 4, 5), "ink"); d.flat(oval(12, -46, 4, 5), "ink")
        d.line(line((-7, -34), (0, -30), (7, -34)), "ink", 3)
    return draw


def snail(colour, stripe):
    def draw(d):
        d.form(smooth([(-48, -2, 0.3), (-40, -18), (44, -18), (50, -2, 0.3)]), light(colour, 0.5), 2)
        d.form(smooth([(-42, -16), (-44, -56), (-10, -84), (30, -72), (46, -38), (34, -10), (-20, -6)]), colour, 6)
        d.line(smooth([(28, -14), (34, -48), (4, -66), (-22, -46), (-10, -24), (10, -30), (8, -44)], closed=False), stripe, 7)
    return draw


def spire(colour, stripe):
    """A tower-shaped seashell that lies on its side, with a wide mouth."""
    def draw(d):
        with d.placed(-18, -31, 72):
            for y, r in ((-70, 7), (-60, 12), (-45, 18), (-26, 24), (-1, 31)):
                whorl = smooth([(0, y - r * 0.66), (r * 0.92, y - r * 0.3), (r * 0.9, y + r * 0.42), (0, y + r * 0.7), (-r * 0.9, y + r * 0.42), (-r * 0.92, y - r * 0.3)])
                d.form(whorl, colour, 4)
                if r > 10:
                    d.line(line((-r * 0.72, y - r * 0.12), (0, y + r * 0.16), (r * 0.72, y - r * 0.12)), stripe, r * 0.17)
        d.form(oval(-28, -22, 18, 20), stripe, 3)
        d.flat(oval(-28, -21, 11, 13), shade(colour, 0.45))
    return draw


def conch(colour, lip):
    """A seashell with a pointed top, knobs on both sides, and a wide glossy mouth."""
    def draw(d):
        for x, y, r in ((-2, -92, 8), (-1, -80, 16), (0, -66, 25)):
            d.form(oval(x, y, r, r * 0.62), colour, 3)
        for x, y, turn in ((-40, -50, -62), (-26, -63, -34), (27, -63, 34), (41, -50, 62)):
            with d.placed(x, y, turn):
                d.form(smooth([(-8, 4), (0, -15, 0.4), (8, 4)]), light(colour, 0.45), 2)
        d.form(smooth([(0, -66), (34, -60), (46, -42), (36, -20), (10, -2, 0.6), (-10, -2, 0.6), (-34, -22), (-46, -42), (-34, -60)]), colour, 5)
        d.line(line((-38, -50), (-14, -56), (10, -54)), light(colour, 0.5), 5)
        d.form(smooth([(12, -54), (38, -44), (32, -20), (6, -6, 0.5), (-6, -20), (-2, -42)]), lip, 3)
        d.flat(smooth([(13, -45), (26, -37), (20, -22), (5, -14, 0.5), (2, -24), (4, -38)]), shade(lip, 0.45))
    return draw


def nautilus(d):
    """A seashell that is rolled up like a wheel, with stripes from its middle outwards."""
    rim = smooth([(48, -34, 0.4), (38, -66), (8, -86), (-28, -78), (-47, -46), (-34, -13), (-2, -1), (24, -6, 0.5), (22, -26)])
    d.form(rim, "#fff0d0", 5)
    with d.inside(rim):
        for turn in range(-200, 60, 37):
            x, y = math.cos(math.radians(turn)), math.sin(math.radians(turn))
            d.line(line((2 + x * 17, -44 + y * 17), (x * 36 - y * 5, -44 + y * 36 + x * 5), (x * 64, -44 + y * 64)), "#ff9f6a", 8)
    d.form(smooth([(48, -34, 0.4), (28, -40), (14, -28), (12, -10), (24, -3, 0.5), (42, -14)]), "#ffc9a8", 3)
    d.flat(smooth([(40, -31), (26, -32), (19, -22), (22, -11), (34, -17)]), "#a8604e")
    d.line(smooth([(14, -34), (18, -50), (4, -60), (-11, -50), (-7, -36), (4, -38), (4, -46)], closed=False), "#e0805a", 5)


PICTURES = {"Shell1": conch("#8f7fe6", "#ffc9dd"), "Shell2": snail("#5aa8e0", "#d8f0ff"), "Shell3": fan("#ff8fb0", 7), "Shell4": spire("#7fd6b0", "#e8fff2"), "Shell5": nautilus,
            "Shell6": snail("#ff9f5c", "#fff0c8"), "Shell7": fan("#ffd75c", 5), "Shell8": spire("#ff7f8c", "#ffe0dc"), "Shell9": conch("#5fd3c0", "#ffe3a8")}

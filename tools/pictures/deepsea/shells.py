"""Nine shells to find, each about 0.9 wide. Each has a voice of its own, from low to high."""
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
    def draw(d):
        shape = smooth([(0, -104, 0.3), (14, -74), (26, -40), (34, -10), (0, -1), (-34, -10), (-26, -40), (-14, -74)])
        d.form(shape, colour, 5)
        with d.inside(shape):
            for y in (-84, -64, -42, -18):
                d.line(line((-40, y - 7), (0, y + 4), (40, y - 3)), stripe, 8)
        d.flat(oval(8, -13, 13, 8), shade(colour, 0.4))
    return draw


def conch(colour, lip):
    """Whorls that wind up to a point, with knobs on their shoulder, and a wide glossy mouth."""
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


def cone(d):
    shape = smooth([(-40, -70), (0, -84), (40, -70), (26, -30), (4, -1, 0.3), (-22, -30)])
    d.form(shape, "#fff0d0", 5)
    with d.inside(shape):
        for y in (-66, -46, -26):
            d.line(smooth([(-50, y), (-20, y + 9), (10, y - 2), (50, y + 7)], closed=False), "#ff9f6a", 7)


PICTURES = {"Shell1": conch("#8f7fe6", "#ffc9dd"), "Shell2": snail("#5aa8e0", "#d8f0ff"), "Shell3": fan("#ff8fb0", 7), "Shell4": spire("#7fd6b0", "#e8fff2"), "Shell5": cone,
            "Shell6": snail("#ff9f5c", "#fff0c8"), "Shell7": fan("#ffd75c", 5), "Shell8": spire("#ff7f8c", "#ffe0dc"), "Shell9": conch("#5fd3c0", "#ffe3a8")}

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


def spiky(colour, tip):
    def draw(d):
        for turn in range(-90, 91, 30):
            with d.placed(0, -40, turn=turn):
                d.form(smooth([(-9, -20), (0, -58, 0.3), (9, -20)]), tip, 2)
        d.form(smooth([(-40, -30), (-26, -66), (26, -66), (40, -30), (26, -2), (-26, -2)]), colour, 5)
        d.flat(smooth([(-16, -20), (0, -46), (20, -26), (6, -8)]), light(colour, 0.6))
    return draw


def cone(d):
    shape = smooth([(-40, -70), (0, -84), (40, -70), (26, -30), (4, -1, 0.3), (-22, -30)])
    d.form(shape, "#fff0d0", 5)
    with d.inside(shape):
        for y in (-66, -46, -26):
            d.line(smooth([(-50, y), (-20, y + 9), (10, y - 2), (50, y + 7)], closed=False), "#ff9f6a", 7)


PICTURES = {"Shell1": spiky("#8f7fe6", "#c9bdf8"), "Shell2": snail("#5aa8e0", "#d8f0ff"), "Shell3": fan("#ff8fb0", 7), "Shell4": spire("#7fd6b0", "#e8fff2"), "Shell5": cone,
            "Shell6": snail("#ff9f5c", "#fff0c8"), "Shell7": fan("#ffd75c", 5), "Shell8": spire("#ff7f8c", "#ffe0dc"), "Shell9": spiky("#ffb8d8", "#7df0dc")}

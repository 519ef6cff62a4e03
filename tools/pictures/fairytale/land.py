"""An open book under an evening sky. All that stands on it is cut out of paper: it has a white edge."""
import math

from colours import shade
from drawing import across, down
from horizon import sky, slice_of
from shapes import box, flower, line, oval, polygon, smooth, star

PAPER = "#fffaf0"


def cut(d, outline, colour, depth=8, edge=9, glint=0.16):
    """Draws a shape cut out of coloured paper, with a white edge."""
    d.path(outline, PAPER, PAPER, edge * 2)
    d.form(outline, colour, depth, glint)


def ridge(d, heights, colours, edge=9):
    """Hills, 20 units wide, which are repeated side by side."""
    step = 2000 / len(heights)
    points = [(-1000 + i * step, -heights[i % len(heights)]) for i in range(-2, len(heights) + 3)]
    d.line(smooth(points, closed=False), PAPER, edge * 2)
    d.path(smooth([(points[0][0], 40, 0), *points, (points[-1][0], 40, 0)]), down(*colours))


def paper_fir(d, x, y, size, colour):
    tree = polygon([(x, y - size * 2.1, 5), (x + size * 0.42, y - size * 1.35, 5), (x + size * 0.26, y - size * 1.35, 3), (x + size * 0.62, y - size * 0.7, 5),
                    (x + size * 0.4, y - size * 0.7, 3), (x + size * 0.8, y, 6), (x - size * 0.8, y, 6), (x - size * 0.4, y - size * 0.7, 3),
                    (x - size * 0.62, y - size * 0.7, 5), (x - size * 0.26, y - size * 1.35, 3), (x - size * 0.42, y - size * 1.35, 5)])
    d.path(tree, PAPER, PAPER, 9)
    d.form(tree, colour, size * 0.09)


def hills(d):
    slice_of(d)
    with d.inside(box(-1020, -760, 2040, 790)):
        ridge(d, (480, 610, 520, 680, 560), ("#b9a5ea", "#cdb3ea", "#e6c3e4"))
        for i in range(9):
            paper_fir(d, -900 + i * 226, -330 - 40 * math.sin(i * 2.1), 62 + 12 * (i % 3), ("#9c8bdc", "#a99ae3", "#8f86d6")[i % 3])
        ridge(d, (290, 350, 260, 330), ("#7fc9c9", "#93d8c6", "#b1e6c9"))
        for i in range(11):
            paper_fir(d, -930 + i * 186, -180 - 30 * math.sin(i * 1.7), 58 + 16 * (i * 7 % 3), ("#57b3a5", "#6cc3ae", "#4aa598")[i % 3])
        ridge(d, (120, 165, 105, 150, 130), ("#83cf8e", "#98db97"))


def page(d):
    """The ground: a page of an open book with a border and lines of writing, and below it the edges of the other pages. 20 units
    wide; repeated side by side."""
    slice_of(d)
    d.path(box(-1020, -212, 2040, 230), down("#fff1d2", "#fff8e8", "#fdeccb"))
    d.path(box(-1020, -212, 2040, 7), "white")
    d.path(box(-1020, -190, 2040, 8), "#e9b95f")
    for i in range(-1, 20):
        x = -950 + i * 100
        d.flat(smooth([(x - 28, -172), (x, -180), (x + 28, -172), (x, -166)]), ("#f0a3b5", "#b8a1e6", "#8fcfc0")[i % 3], 0.8)
        d.flat(oval(x + 50, -173, 4.5), "#e9b95f")
    for row, y in enumerate((-128, -98, -68)):
        for i in range(14):
            x = -985 + i * 143 + row * 31
            d.line(line((x, y), (x + 50 + (i * 37 + row * 53) % 56, y + 0.1)), "#ecd5ac", 7)
    for y in (-30, -20, -10, 0):
        d.path(box(-1020, y, 2040, 4), "#e6c996")


def fold(d):
    """A fold in the ground, which is an open book."""
    d.path(box(-70, -206, 70, 212), across(("#c08e58", 0), ("#c08e58", 0.12), ("#a7764c", 0.42)))
    d.path(box(0, -206, 70, 212), across(("white", 0.75), ("white", 0.2), ("white", 0)))


def hung_star(colour, size):
    """A star on a thread that hangs down from above the view."""
    def draw(d):
        d.line(line((0, -size), (0.1, -size - 260)), "white", 3, 0.7)
        d.path(star(0, 0, size, size * 0.5, r=size * 0.14), PAPER, PAPER, 10)
        d.form(star(0, 0, size, size * 0.5, r=size * 0.14), colour, size * 0.12)
        for s in (-1, 1):
            d.flat(oval(s * size * 0.19, -size * 0.02, size * 0.06, size * 0.08), "ink")
        d.line(line((-size * 0.12, size * 0.16), (0, size * 0.23), (size * 0.12, size * 0.16)), "ink", size * 0.05)
    return draw


def toadstool(colour, size):
    def draw(d):
        d.contact(0, 0, size * 0.5, 6)
        d.form(smooth([(-size * 0.2, -size * 0.6, 0.3), (size * 0.2, -size * 0.6, 0.3), (size * 0.28, 0), (-size * 0.28, 0)]), "cream", size * 0.06)
        d.form(smooth([(-size * 0.7, -size * 0.52, 0.4), (-size * 0.5, -size * 0.96), (0, -size * 1.2), (size * 0.5, -size * 0.96), (size * 0.7, -size * 0.52, 0.4), (0, -size * 0.44)]), colour, size * 0.09)
        for x, y, r in ((-0.34, -0.74, 0.1), (0.05, -0.96, 0.12), (0.36, -0.7, 0.09), (0.02, -0.62, 0.07)):
            d.form(oval(x * size, y * size, r * size, r * size * 0.8), "white", 1, glint=0)
        for s in (-1, 1):
            d.flat(oval(s * size * 0.09, -size * 0.28, size * 0.03, size * 0.045), "ink")
    return draw


def rose_bush(d):
    d.contact(0, 2, 120, 10)
    d.form(smooth([(-118, 0, 0.3), (-136, -60), (-90, -120), (-20, -146), (60, -130), (124, -70), (116, 0, 0.3)]), "forest", 10)
    for i, (x, y) in enumerate(((-84, -52), (-40, -102), (10, -60), (52, -106), (88, -48), (-20, -20), (50, -24))):
        d.form(flower(x, y, 20, 7, 0.16), ("rose", "blush", "raspberry")[i % 3], 3)
        d.flat(flower(x, y, 9, 5, 0.2), shade(("rose", "blush", "raspberry")[i % 3], 0.2))


def bush_peep(state):
    """The rose bush with somebody who hides in it and looks out."""
    def draw(d):
        rose_bush(d)
        if state == "Blink":
            for s in (-1, 1):
                d.line(line((s * 22 - 12, -74), (s * 22, -68), (s * 22 + 12, -74)), "white", 5)
            return
        d.flat(oval(0, -74, 52, 26), "#244f3f")
        for s in (-1, 1):
            d.flat(oval(s * 22, -74, 15, 17), "white")
            d.flat(oval(s * 22 + {"Left": -6, "Right": 6}.get(state, 0), -73, 8, 10), "ink")
    return draw


PICTURES = {"Sky": sky("#7d9df0", "#b9b2f4", "#f3c3e2", "#ffdfc9"), "SkyNight": sky("#211f5e", "#443a92", "#7c5bb0", "#c78cc0"),
            "Hills": hills, "Page": page, "Fold": fold, "Toadstool": toadstool("cherry", 110), "ToadstoolBlue": toadstool("ocean", 74),
            "RoseBush": rose_bush, "RoseBushPeep": bush_peep(""), "RoseBushLeft": bush_peep("Left"), "RoseBushRight": bush_peep("Right"), "RoseBushBlink": bush_peep("Blink"),
            "StarGold": hung_star("butter", 46), "StarRose": hung_star("blush", 36), "StarBlue": hung_star("#a9d8fb", 40)}

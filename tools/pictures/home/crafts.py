"""Things to draw with, and presents."""
import math

import patterns
from colours import light, shade
from home.lids import opens
from shapes import box, flower, heart, line, oval, polygon, smooth


def paper(d):
    d.form(polygon([(-26, -62, 3), (26, -60, 3), (28, 0, 3), (-27, -1, 3)]), "white", 2, glint=0)
    d.line(line((-14, -12), (-14, -30), (0, -42), (14, -30), (14, -12), (-14, -12)), "coral", 3)
    d.flat(oval(15, -48, 5), "butter")
    d.line(line((-20, -8), (20, -7.9)), "leaf", 3)


# Drawings that a pen adds to the sheet, one after the other.

def house(d):
    """Adds a door, a window, flowers and sunbeams to the house on the sheet of paper."""
    paper(d)
    d.flat(box(-5, -25, 10, 12, 3), "ocean")
    d.flat(oval(0, -32, 3.4), "sky")
    for x, y in ((6, -54), (15, -57), (23, -54), (24, -46)):
        d.line(line((15 + (x - 15) * 0.8, -48 + (y + 48) * 0.85), (x, y)), "marigold", 2.4)
    for x, colour in ((-20, "rose"), (19, "lilac")):
        d.line(line((x, -9), (x + 0.1, -16)), "leaf", 2.4)
        d.flat(flower(x, -18, 5, 5), colour)


def two_friends(d):
    paper(d)
    for x, colour in ((-20, "ocean"), (20, "plum")):
        d.line(line((x, -10), (x + 0.1, -22)), colour, 3)
        d.line(line((x - 4, -19), (x + 4, -18.9)), colour, 2.6)
        d.flat(oval(x, -27, 4.6), colour)
    d.flat(heart(0, -22, 9), "raspberry")
    d.flat(heart(-15, -50, 6), "raspberry")


def rainbow(d):
    paper(d)
    for r, colour in ((23.5, "cherry"), (20.5, "marigold"), (17.5, "ocean")):
        way = [(r * math.cos(a * math.pi / 8), -12 - 1.9 * r * math.sin(a * math.pi / 8)) for a in range(9)]
        d.line(smooth(way, closed=False), colour, 3)
    d.flat(oval(15, -48, 6), "butter")


def cat(d):
    """Turns the house on the sheet of paper into a cat's head."""
    paper(d)
    for s in (-1, 1):
        d.flat(oval(s * 5.5, -27, 2.4, 3), "ink")
        d.line(line((s * 7, -20), (s * 19, -22)), "ink", 1.6)
        d.line(line((s * 14, -30), (s * 11, -46), (s * 4, -39)), "coral", 3)
    d.flat(heart(0, -20, 5), "rose")


def present(name, colour, ribbon, pattern):
    def front(d):
        outline = box(-38, -48, 76, 48, 4)
        d.form(outline, colour, 4)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-36, -44, 40, 4), light(colour, 0.6))
        d.flat(box(-7, -48, 14, 48), ribbon)

    def lid(d):
        """The lid. The pivot is the middle of its lower edge."""
        d.form(box(-42, -18, 84, 18, 5), colour, 3)
        d.form(box(-7, -18, 14, 18, 1), ribbon, 1)
        for s in (-1, 1):
            d.form(smooth([(0, -18), (s * 10, -38), (s * 28, -40), (s * 24, -22)]), ribbon, 2.5)
        d.form(oval(0, -21, 7), ribbon, 2)

    def inside(d):
        d.flat(box(-36, -62, 72, 20, 4), shade(colour, 0.45))

    return opens(name, front, lid, inside, [(0, -48), (3, -66, 8), (16, -74, 26), (28, -57, 46)])


PICTURES = {
    "Paper": paper, "Paper1": house, "Paper2": two_friends, "Paper3": rainbow, "Paper4": cat, "GiftBlue": present("GiftBlue", "sky", "white", "stars")["GiftBlue"],
} | present("GiftRed", "cherry", "butter", "dots")

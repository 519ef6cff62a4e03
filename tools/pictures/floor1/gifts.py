"""Gift wrapping: a rack with four rolls, sheets of paper, and the table."""
import math

import patterns
from colours import light, shade
from drawing import down
from home.wraps import bow
from shapes import box, heart, line, oval, polygon, smooth

PAPERS = {  # colour and pattern of each paper, the same as on wrapped things
    "Blue": ("ocean", "stars"), "Green": ("leaf", "flowers"), "Orange": ("tangerine", "dots"), "Yellow": ("butter", "hearts"),
}
WIDE, HIGH = 560, 138   # size of the table in pixels


def print_on(d, outline, colour, print_, area):
    d.form(outline, colour, 4)
    with d.inside(outline):
        patterns.PRINTS[print_](d, area, light(colour, 0.55) if colour != "butter" else "coral")


def rack(d):
    """The rack on the wall. The rolls hang from its rod, 1.35 units apart. The pivot is the middle of the rod."""
    d.form(box(-296, -34, 592, 30, 14), "wood", 5)
    for s in (-1, 1):
        d.form(box(s * 280 - 12, -48, 24, 74, 10), "raspberry", 4)
    d.line(line((-276, 4), (276, 4.1)), "stone", 12)
    bow(d, 0, -34, "raspberry", 1.15)


def roll(name, step):
    """A roll, from which paper comes down and is rolled up again."""
    colour, print_ = PAPERS[name]
    low = 92 + 74 * math.sin(step / 9 * math.pi)

    def draw(d):
        d.room(-62, -30, 124, 215)
        edge = [(52 - i * 13, low - (9 if i % 2 else 0), 2) for i in range(9)]
        print_on(d, polygon([(-52, 0), (52, 0)] + edge), colour, print_, (-44, 34, 52, low))
        d.form(box(-60, -28, 120, 56, 20), light(colour, 0.14), 6)
        turn = step * 40 % 56
        for y in (-28 + turn, -28 + (turn + 28) % 56):
            d.line(line((-46, y), (46, y + 0.1)), light(colour, 0.5), 4, 0.7)
        for s in (-1, 1):
            d.form(oval(s * 60, 0, 8, 25), "cream", 3)
            d.flat(oval(s * 60, 0, 4, 12), "wood")
    return draw


def sheet(name):
    """A sheet of paper to carry. The pivot is its middle."""
    colour, print_ = PAPERS[name]

    def draw(d):
        outline = smooth([(-66, -60, 0.1), (0, -68), (66, -60, 0.1), (60, 0), (66, 44, 0.1), (44, 64, 0.1), (0, 56), (-66, 64, 0.1), (-60, 0)])
        print_on(d, outline, colour, print_, (-56, -50, 60, 60))
        d.form(smooth([(67, 42, 0), (38, 36), (43, 66, 0)]), "cream", 2)
    return draw


def table(d):
    """The table. Things stand on its top. Goods are shown in a niche in its front, at the point "shelf"."""
    d.contact(0, 0, WIDE / 2 + 12, 11)
    d.form(box(-WIDE / 2 + 14, -HIGH + 8, WIDE - 28, HIGH - 8, 12), "#ffc4cf", 7)
    d.path(box(34, -HIGH + 34, 216, 88, 12), down(shade("raspberry", 0.4), "#c05f8a"))
    d.form(box(30, -20, 224, 12, 5), "cream", 3)
    for x in (-210, -150, -90, -30):
        d.form(heart(x, -32, 26), "rose", 2)
    d.form(box(-WIDE / 2, -HIGH - 14, WIDE, 30, 12), "cream", 5, glint=0)
    d.flat(box(-WIDE / 2 + 8, -HIGH - 10, WIDE - 16, 8, 4), "white")
    d.point("shelf", 142, -20)


def table_paper(name):
    """Paper that hangs over the table's edge. The pivot is on the table's top."""
    colour, print_ = PAPERS[name]

    def draw(d):
        edge = [(86 - i * 17.2, 62 + (8 if i % 2 else 0), 2) for i in range(11)]
        print_on(d, polygon([(-78, -9), (78, -9), (86, 12)] + edge + [(-86, 12)]), colour, print_, (-74, 24, 86, 64))
        d.path(polygon([(-78, -9), (78, -9), (86, 11), (-86, 11)]), light(colour, 0.35))
        d.line(line((-84, 12), (84, 12.1)), light(colour, 0.6), 3)
    return draw


def scissors(d):
    """The scissors that always lie on the table."""
    d.path(oval(-20, -8, 11, 7), None, "cherry", 6)
    d.path(oval(-14, -18, 11, 7), None, "cherry", 6)
    d.line(line((-8, -10), (30, -14)), "stone", 5)
    d.line(line((-4, -16), (30, -9)), "pearl", 5)


PICTURES = {"Rack": rack, "GiftTable": table, "TableScissors": scissors} \
    | {f"Sheet{name}": sheet(name) for name in PAPERS} | {f"TablePaper{name}": table_paper(name) for name in PAPERS} \
    | {f"Roll{name}{i + 1}": roll(name, i) for name in PAPERS for i in range(10)}

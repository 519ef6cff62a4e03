"""Things to draw with, and presents."""
import patterns
from colours import light
from shapes import box, flower, line, oval, polygon, smooth


def crayons(d):
    for i, colour in enumerate(("cherry", "marigold", "leaf", "ocean", "plum")):
        x = -21 + i * 10.5
        high = 56 + (i * 7) % 12
        d.form(polygon([(x, -high - 10, 2), (x + 5, -high, 1), (x + 5, -12, 0), (x - 5, -12, 0), (x - 5, -high, 1)]),
               colour, 1.5)
    d.form(box(-30, -40, 60, 40, 5), "butter", 4)
    d.flat(flower(0, -20, 12, 6, 0.3), "white")
    d.flat(oval(0, -20, 4), "coral")


def paper(d):
    d.form(polygon([(-26, -62, 3), (26, -60, 3), (28, 0, 3), (-27, -1, 3)]), "white", 2, glint=0)
    d.line(line((-14, -12), (-14, -30), (0, -42), (14, -30), (14, -12), (-14, -12)), "coral", 3)
    d.flat(oval(15, -48, 5), "butter")
    d.line(line((-20, -8), (20, -7.9)), "leaf", 3)


def paint_box(d):
    d.form(box(-42, -16, 84, 16, 5), "white", 3, glint=0)
    for i, colour in enumerate(("cherry", "tangerine", "butter", "leaf", "ocean", "plum")):
        d.form(oval(-31 + i * 12.4, -15, 5.6, 3.6), colour, 1)
    d.line(line((-30, -24), (22, -30)), "oak", 4.4)
    d.line(line((22, -30), (32, -31.5)), "ocean", 6)


def present(colour, ribbon, pattern):
    def draw(d):
        outline = box(-38, -54, 76, 54, 4)
        d.form(outline, colour, 4)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-36, -50, 40, 4), light(colour, 0.6))
        d.flat(box(-7, -54, 14, 54), ribbon)
        d.form(box(-42, -66, 84, 18, 5), colour, 3)
        d.form(box(-7, -66, 14, 18, 1), ribbon, 1)
        for s in (-1, 1):
            d.form(smooth([(0, -66), (s * 10, -86), (s * 28, -88), (s * 24, -70)]), ribbon, 2.5)
        d.form(oval(0, -69, 7), ribbon, 2)
    return draw


PICTURES = {
    "Crayons": crayons, "Paper": paper, "PaintBox": paint_box,
    "GiftRed": present("cherry", "butter", "dots"), "GiftBlue": present("sky", "white", "stars"),
}

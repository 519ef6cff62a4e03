"""Things to draw with, and presents."""
import patterns
from colours import light
from shapes import box, line, oval, polygon, smooth


def paper(d):
    d.form(polygon([(-26, -62, 3), (26, -60, 3), (28, 0, 3), (-27, -1, 3)]), "white", 2, glint=0)
    d.line(line((-14, -12), (-14, -30), (0, -42), (14, -30), (14, -12), (-14, -12)), "coral", 3)
    d.flat(oval(15, -48, 5), "butter")
    d.line(line((-20, -8), (20, -7.9)), "leaf", 3)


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
    "Paper": paper,
    "GiftRed": present("cherry", "butter", "dots"), "GiftBlue": present("sky", "white", "stars"),
}

"""Things to draw with, and presents."""
import patterns
from colours import light, shade
from home.lids import opens
from shapes import box, line, oval, polygon, smooth


def paper(d):
    d.form(polygon([(-26, -62, 3), (26, -60, 3), (28, 0, 3), (-27, -1, 3)]), "white", 2, glint=0)
    d.line(line((-14, -12), (-14, -30), (0, -42), (14, -30), (14, -12), (-14, -12)), "coral", 3)
    d.flat(oval(15, -48, 5), "butter")
    d.line(line((-20, -8), (20, -7.9)), "leaf", 3)


def present(name, colour, ribbon, pattern):
    def front(d):
        outline = box(-38, -48, 76, 48, 4)
        d.form(outline, colour, 4)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-36, -44, 40, 4), light(colour, 0.6))
        d.flat(box(-7, -48, 14, 48), ribbon)

    def lid(d):
        """Its origin is the middle of its lower edge."""
        d.form(box(-42, -18, 84, 18, 5), colour, 3)
        d.form(box(-7, -18, 14, 18, 1), ribbon, 1)
        for s in (-1, 1):
            d.form(smooth([(0, -18), (s * 10, -38), (s * 28, -40), (s * 24, -22)]), ribbon, 2.5)
        d.form(oval(0, -21, 7), ribbon, 2)

    def inside(d):
        d.flat(box(-36, -62, 72, 20, 4), shade(colour, 0.45))

    return opens(name, front, lid, inside, [(0, -48), (3, -66, 8), (16, -74, 26), (28, -57, 46)])


PICTURES = {
    "Paper": paper, "GiftBlue": present("GiftBlue", "sky", "white", "stars")["GiftBlue"],
} | present("GiftRed", "cherry", "butter", "dots")

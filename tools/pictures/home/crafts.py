"""Books, things to draw with, instruments and presents."""
import patterns
from colours import light, shade
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def book(colour, picture, trim="butter"):
    """Standing, its cover to the front."""
    def draw(d):
        d.form(box(-25, -64, 52, 64, 4), "cream", 2, glint=0)
        d.form(box(-28, -66, 52, 66, 5), colour, 4)
        d.line(line((-21, -63), (-20.9, -3)), shade(colour, 0.24), 3)
        picture(d, 2, -30, trim)
        d.line(line((-9, -55), (13, -54.9)), trim, 4.4)
    return draw


def star_cover(d, x, y, colour):
    d.form(star(x, y, 15, 7.5, r=3), colour, 2)


def heart_cover(d, x, y, colour):
    d.form(heart(x, y, 27), colour, 2)


def whale_cover(d, x, y, colour):
    d.form(smooth([(x - 16, y + 4), (x - 8, y - 8), (x + 8, y - 4), (x + 16, y - 12, 0), (x + 14, y + 4),
                   (x + 2, y + 11), (x - 10, y + 10)]), colour, 2)
    d.flat(oval(x - 9, y + 1, 1.8), "ink")


def book_open(d):
    d.form(smooth([(-48, -8, 0.3), (0, -3), (48, -8, 0.3), (50, 0, 0.3), (0, 3), (-50, 0, 0.3)]), "ocean", 2)
    for s in (-1, 1):
        d.form(smooth([(0, -6, 0), (s * 24, -14), (s * 47, -10, 0), (s * 44, -42, 0), (s * 22, -46), (0, -38, 0)],
                      pull=0.9), "cream", 2, glint=0)
    for y in (-34, -27, -20):
        d.line(line((9, y), (24, y - 4), (38, y - 1)), "stone", 2.6)
    d.form(flower(-23, -27, 11, 6, 0.3), "coral", 2)
    d.flat(oval(-23, -27, 3.4), "butter")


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


def guitar(d):
    with d.placed(0, -4, turn=0):
        d.form(box(-6, -168, 12, 96, 3), "walnut", 3)
        d.form(smooth([(-9, -160), (-11, -186), (0, -194), (11, -186), (9, -160)], pull=0.7), "wood", 3)
        for s in (-1, 1):
            for y in (-182, -170):
                d.flat(oval(s * 13, y, 3.6), "butter")
        body = smooth([(0, -92), (20, -90), (30, -74), (22, -58), (36, -36), (34, -10), (14, 3), (-14, 3), (-34, -10),
                       (-36, -36), (-22, -58), (-30, -74), (-20, -90)])
        d.form(body, "marigold", 6)
        d.form(oval(0, -52, 12), shade("walnut", 0.3), 1.5)
        d.form(box(-14, -20, 28, 8, 3), "walnut", 1.5)
        for x in (-3.4, 0, 3.4):
            d.line(line((x, -174), (x + 0.1, -18)), "cream", 1.1)
        d.gleam(smooth([(-26, -20), (-27, -36), (-20, -44), (-19, -24)]), 0.4)
    d.point("handLeft", 0, -52)
    d.point("handRight", 0, -118)


def drum(d):
    d.form(box(-42, -54, 84, 52, 10), "cherry", 5)
    for x in (-42, -14, 14):
        d.line(line((x + 2, -44), (x + 14, -10), (x + 26, -44)), "butter", 3.4)
    for y, colour in ((-56, "white"), (-10, "white")):
        d.form(box(-45, y, 90, 11, 5), colour, 2, glint=0)
    d.form(oval(0, -56, 43, 8), "cream", 1.5, glint=0)
    for s in (-1, 1):
        d.line(line((s * 4, -62), (s * 34, -86)), "oak", 5)
        d.form(oval(s * 3, -62, 6), "oak", 1.5)


def trumpet(d):
    d.line(line((-44, -28), (22, -28)), "marigold", 8)
    d.path(smooth([(-20, -28), (-24, -12), (-10, -6), (10, -6), (20, -14), (14, -28)]), None, "marigold", 7)
    for x in (-8, 0, 8):
        d.line(line((x, -28), (x + 0.1, -40)), "butter", 5)
        d.flat(oval(x, -43, 4), "white")
    d.form(smooth([(14, -33), (34, -36), (50, -52, 0.3), (52, -28), (50, -4, 0.3), (34, -20), (14, -23)]), "butter", 4)
    d.form(oval(-47, -28, 4, 6), "butter", 1)
    d.point("handRight", 0, -22)


def xylophone(d):
    d.form(polygon([(-48, -18, 4), (48, -14, 4), (48, 0, 3), (-48, 0, 3)]), "oak", 2)
    for i, colour in enumerate(("cherry", "tangerine", "butter", "leaf", "sky", "plum")):
        h = 34 - i * 3
        d.form(box(-45 + i * 15.4, -11 - h, 12.6, h + 6, 4), colour, 2)
    d.line(line((-24, -50), (22, -60)), "walnut", 3.6)
    d.form(oval(26, -61, 6.6), "coral", 2)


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
    "BookStar": book("plum", star_cover), "BookHeart": book("teal", heart_cover, "blush"),
    "BookWhale": book("coral", whale_cover, "sky"), "BookOpen": book_open, "Crayons": crayons, "Paper": paper,
    "PaintBox": paint_box, "Guitar": guitar, "Drum": drum, "Trumpet": trumpet, "Xylophone": xylophone,
    "GiftRed": present("cherry", "butter", "dots"), "GiftBlue": present("sky", "white", "stars"),
}

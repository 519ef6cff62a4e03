"""Books and magazines, each shut and open. The picture on the cover is also inside."""
import math

from colours import light, shade
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star


# Pictures for covers, about 34 pixels large. x and y are the middle.

def star_sign(d, x, y):
    d.form(star(x, y, 17, 8.5, r=3), "butter", 2)


def heart_sign(d, x, y):
    d.form(heart(x, y, 31), "blush", 2)


def whale_sign(d, x, y):
    d.form(smooth([(x - 18, y + 4), (x - 9, y - 9), (x + 9, y - 5), (x + 18, y - 14, 0), (x + 16, y + 4), (x + 2, y + 12),
                   (x - 11, y + 11)]), "sky", 2)
    d.flat(oval(x - 10, y + 1, 2), "ink")


def rocket_sign(d, x, y):
    with d.placed(x, y, turn=28):
        d.form(smooth([(-5, 12), (0, 24, 0.3), (5, 12)]), "marigold", 1)
        for s in (-1, 1):
            d.form(polygon([(s * 6, 2, 1), (s * 14, 14, 2), (s * 5, 12, 1)]), "coral", 1)
        d.form(smooth([(0, -20, 0.4), (8, -6), (7, 12), (-7, 12), (-8, -6)]), "white", 2, glint=0)
        d.flat(oval(0, -4, 3.6), "ocean")


def dinosaur_sign(d, x, y):
    d.form(smooth([(x - 19, y + 4, 0.3), (x - 8, y - 3), (x + 2, y - 8), (x + 6, y - 19), (x + 17, y - 18), (x + 17, y - 11),
                   (x + 12, y - 8), (x + 11, y + 8), (x + 9, y + 15), (x + 4, y + 15), (x + 2, y + 8), (x - 3, y + 15),
                   (x - 8, y + 14), (x - 8, y + 8)]), "mint", 2)
    d.flat(oval(x + 11, y - 15, 1.8), "ink")


def castle_sign(d, x, y):
    d.form(box(x - 15, y - 4, 30, 18, 1), "rose", 2)
    for s in (-1, 1):
        d.form(box(x + s * 13 - 4.5, y - 10, 9, 24, 1), "blush", 1.5)
        d.form(polygon([(x + s * 13, y - 21, 1), (x + s * 13 + 7, y - 9, 1), (x + s * 13 - 7, y - 9, 1)]), "ocean", 1)
    d.flat(box(x - 4, y + 3, 8, 11, (4, 4, 0, 0)), "walnut")


def dress_sign(d, x, y):
    d.form(smooth([(x - 6, y - 17, 0), (x + 6, y - 17, 0), (x + 5, y - 5), (x + 16, y + 16, 0), (x - 16, y + 16, 0), (x - 5, y - 5)],
                  pull=0.8), "raspberry", 2)
    d.line(line((x - 5, y - 5), (x + 5, y - 4.9)), "butter", 3)


def car_sign(d, x, y):
    d.form(smooth([(x - 18, y + 6), (x - 15, y - 4), (x - 8, y - 12), (x + 6, y - 12), (x + 11, y - 4), (x + 18, y - 1),
                   (x + 18, y + 7), (x, y + 8)]), "cherry", 2)
    for s in (-1, 1):
        d.form(oval(x + s * 10, y + 8, 5), "slate", 1)


def cat_sign(d, x, y):
    for s in (-1, 1):
        d.form(polygon([(x + s * 14, y - 17, 2), (x + s * 15, y - 2, 2), (x + s * 4, y - 9, 2)]), "ginger", 1)
    d.form(oval(x, y + 2, 16, 13), "ginger", 2)
    for s in (-1, 1):
        d.flat(oval(x + s * 6, y, 2, 2.6), "ink")
    d.line(line((x - 4, y + 7), (x, y + 9), (x + 4, y + 7)), "ink", 1.6)


def flower_sign(d, x, y):
    for s in (-1, 1):
        leaf(d, x, y + 17, 20, s * 62, "forest")
    d.form(flower(x, y - 3, 15, 6, 0.3), "white", 2, glint=0)
    d.flat(oval(x, y - 3, 5), "marigold")


def ball_sign(d, x, y):
    d.form(oval(x, y, 16), "white", 2, glint=0)
    d.flat(flower(x, y, 6, 5, 0.1), "ink")
    for i in range(5):
        a = math.radians(i * 72 - 90)
        d.flat(oval(x + math.cos(a) * 13, y + math.sin(a) * 13, 3), "ink")


def soup_sign(d, x, y):
    for i in (-1, 0, 1):
        d.line(line((x + i * 8, y - 6), (x + i * 8 + 3, y - 11), (x + i * 8, y - 17)), "oak", 2.6)
    d.form(smooth([(x - 18, y, 0), (x + 18, y, 0), (x + 9, y + 14), (x - 9, y + 14)]), "coral", 2)


# Shut books, which stand with their cover to the front

def book(colour, sign):
    def draw(d):
        d.form(box(-30, -76, 64, 76, 4), "cream", 2, glint=0)
        d.form(box(-34, -78, 64, 78, 6), colour, 4)
        d.line(line((-26, -74), (-25.9, -4)), shade(colour, 0.24), 3.4)
        sign(d, 3, -36)
        d.line(line((-11, -65), (17, -64.9)), light(colour, 0.62), 5)
    return draw


def magazine(colour, sign):
    """A thin, soft magazine, whose title is as wide as the cover."""
    def draw(d):
        d.form(polygon([(-30, -77, 2), (34, -76, 5), (33, -1, 5), (-30, 0, 2)]), "pearl", 1.5, glint=0)
        d.form(polygon([(-33, -79, 2), (31, -79, 5), (31, -2, 5), (-33, -1, 2)]), colour, 2.5)
        d.flat(box(-27, -73, 52, 12, 3), "white")
        for x, w in ((-23, 12), (-8, 16), (11, 10)):
            d.line(line((x, -67), (x + w, -66.9)), shade(colour, 0.25), 4.4)
        sign(d, -1, -36)
        d.line(line((-22, -12), (6, -11.9)), "white", 3.6)
    return draw


def newspaper(d):
    d.form(box(-35, -46, 72, 44, 4), "pearl", 2, glint=0)
    d.form(box(-37, -50, 72, 50, 4), "white", 3, glint=0)
    d.line(line((-28, -41), (26, -40.9)), "ink", 6)
    d.flat(box(-29, -32, 26, 20, 2), "sky")
    d.flat(oval(-18, -23, 5), "butter")
    for y in (-30, -23, -16):
        d.line(line((3, y), (27, y + 0.1)), "stone", 3)
    d.line(line((-28, -6.5), (27, -6.4)), "stone", 3)


def menu(d):
    d.form(box(-29, -78, 58, 78, 5), "cherry", 4)
    d.form(box(-22, -71, 44, 64, 3), "cream", 1.5, glint=0)
    soup_sign(d, 0, -46)
    for y in (-23, -15):
        d.line(line((-13, y), (13, y + 0.1)), "oak", 3)


# Open books, which friends hold with the pages to the front

def pages(d, colour, paper, rim):
    if rim:
        d.form(smooth([(-60, -8, 0.3), (0, -3), (60, -8, 0.3), (62, 1, 0.3), (0, 4), (-62, 1, 0.3)]), colour, 2)
        for s in (-1, 1):
            d.form(polygon([(0, -56, 2), (s * 62, -62, 5), (s * 62, 0, 5), (0, 3, 2)]), colour, 2)
    for s in (-1, 1):
        d.form(smooth([(0, -4, 0), (s * 28, -10), (s * 57, -5, 0), (s * 55, -58, 0), (s * 28, -63), (0, -55, 0)], pull=0.9),
               paper, 2.5, glint=0)
    d.line(line((0, -54), (0.1, -5)), shade(paper, 0.16), 2.4)


def writing(d, left, right, top, rows):
    for i in range(rows):
        y = top + i * 8.6
        d.line(line((left, y), ((left + right) / 2, y - 2.6), (right - (12 if i == rows - 1 else 0), y)), "stone", 3)


def open_book(colour, sign, rim=True):
    def draw(d):
        pages(d, colour, "cream" if rim else "white", rim)
        if not rim:
            d.flat(polygon([(-52, -56, 3), (-6, -56, 2), (-6, -12, 2), (-53, -12, 3)]), light(colour, 0.45))
        sign(d, -29, -34)
        writing(d, 9, 49, -47, 5)
    return draw


def open_newspaper(d):
    for s in (-1, 1):
        d.form(polygon([(0, -74, 2), (s * 56, -80, 3), (s * 56, -4, 3), (0, 0, 2)]), "white", 3, glint=0)
    d.line(line((0, -72), (0.1, -3)), "stone", 2.4)
    d.line(line((-48, -68), (-9, -65)), "ink", 6)
    d.flat(polygon([(-48, -56, 2), (-9, -54, 2), (-9, -28, 2), (-48, -29, 2)]), "sky")
    d.flat(oval(-28, -42, 7), "butter")
    writing(d, -48, -9, -18, 2)
    writing(d, 9, 48, -62, 7)


def open_menu(d):
    for s in (-1, 1):
        d.form(polygon([(0, -72, 2), (s * 48, -78, 5), (s * 48, -2, 5), (0, 2, 2)]), "cherry", 3)
        d.form(polygon([(s * 4, -65, 1), (s * 42, -70, 3), (s * 42, -9, 3), (s * 4, -5, 1)]), "cream", 1.5, glint=0)
    soup_sign(d, -23, -44)
    for i, colour in enumerate(("marigold", "leaf", "rose")):
        d.form(oval(13, -55 + i * 17, 5), colour, 1)
        d.line(line((22, -55 + i * 17), (36, -56 + i * 17)), "oak", 3)
    for y in (-20, -13):
        d.line(line((-35, y), (-12, y + 0.6)), "oak", 3)


BOOKS = {"Star": ("plum", star_sign), "Heart": ("teal", heart_sign), "Whale": ("coral", whale_sign),
         "Rocket": ("navy", rocket_sign), "Dinosaur": ("tangerine", dinosaur_sign), "Castle": ("lilac", castle_sign)}
MAGAZINES = {"Dress": ("blush", dress_sign), "Car": ("sky", car_sign), "Cat": ("mint", cat_sign),
             "Flower": ("leaf", flower_sign), "Ball": ("marigold", ball_sign)}
PICTURES = {f"Book{name}": book(*look) for name, look in BOOKS.items()}
PICTURES |= {f"Book{name}Open": open_book(*look) for name, look in BOOKS.items()}
PICTURES |= {f"Magazine{name}": magazine(*look) for name, look in MAGAZINES.items()}
PICTURES |= {f"Magazine{name}Open": open_book(*look, rim=False) for name, look in MAGAZINES.items()}
PICTURES |= {"Newspaper": newspaper, "NewspaperOpen": open_newspaper, "Menu": menu, "MenuOpen": open_menu}

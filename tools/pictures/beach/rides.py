"""Floating things to ride on. Each has two pictures: one behind the rider and one in front."""
from colours import light, shade
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def lilo(d):
    """An air bed, seen from above: striped tubes side by side, and a plump pillow on the left."""
    for i in range(5):
        y, wide = -86 + i * 17, 4 * i
        d.form(box(-150 - wide, y, 304 + 2 * wide, 21, 10.5), ("rose", "white")[i % 2], 4, glint=0.1)
    for x in (-24, 66):
        d.line(line((x, -78), (x * 1.05, -8)), "raspberry", 3, opacity=0.45)
    d.form(smooth([(-170, -78), (-152, -96), (-104, -96), (-88, -78), (-84, -44), (-90, -10), (-108, 2), (-164, 2), (-182, -12), (-180, -44)]), "butter", 8)
    for y in (-66, -28):
        d.line(line((-166, y), (-133, y + 4), (-102, y)), "marigold", 4)
    d.form(heart(-134, -44, 24), "raspberry", 2)
    d.form(box(168, -16, 15, 10, 4), "butter", 2)
    d.point("seat", 10, -34)


def surfboard(d):
    board = smooth([(-196, -18), (-120, -34), (60, -36), (160, -44), (204, -66, 0.1), (176, -22), (90, -4), (-110, -2)])
    d.form(board, "coral", 6)
    with d.inside(board):
        d.line(smooth([(-200, -18), (0, -19), (210, -52)], closed=False), "white", 9)
        d.form(polygon([(-120, -40), (-70, -40), (-90, 0), (-140, 0)]), "teal", 2)
    d.form(polygon([(-156, -8, 3), (-122, -6, 3), (-148, 22, 6)]), "teal", 3)
    d.point("seat", 0, -32)


def ring(d):
    """The rear part of a flamingo-shaped swimming ring, with the rider's seat."""
    d.form(smooth([(-104, -42), (-60, -66), (0, -72), (60, -66), (104, -42), (60, -14), (0, -10), (-60, -14)]), shade("rose", 0.16), 6)
    d.point("seat", 0, -18)


def ring_front(d):
    d.line(smooth([(78, -48), (112, -84), (98, -132), (66, -146)], closed=False), shade("rose", 0.16), 33)
    d.line(smooth([(76, -48), (109, -84), (95, -132), (66, -146)], closed=False), "rose", 27)
    d.form(smooth([(90, -172), (104, -146), (84, -122), (52, -130), (46, -154), (64, -174)]), "rose", 5)
    d.form(smooth([(54, -156), (34, -152), (26, -132, 0.2), (44, -130), (58, -136)]), "ink", 3)
    d.form(smooth([(56, -158), (42, -154), (38, -142), (58, -138)]), "cream", 2)
    d.flat(oval(72, -154, 5.5, 7), "ink")
    d.flat(oval(70, -157, 2), "white")
    d.form(smooth([(-110, -44, 0.3), (-60, -30), (0, -26), (60, -30), (110, -44, 0.3), (116, -20), (80, 2), (0, 8), (-80, 2), (-116, -20)]), "rose", 8)
    d.form(smooth([(-104, -34), (-140, -64, 0.3), (-128, -26), (-146, -18, 0.3), (-108, -8)]), light("rose", 0.3), 4)
    d.gleam(smooth([(-84, -18), (-30, -10), (20, -9), (-30, -4), (-80, -10)]), 0.5)


def boat(d):
    """A rubber boat for two."""
    d.form(smooth([(-214, -78, 0.6), (-160, -92), (160, -92), (214, -100, 0.6), (196, -44), (-196, -40)]), shade("tangerine", 0.3), 6)
    for x in (-76, 76):
        d.form(box(x - 50, -66, 100, 22, 10), "butter", 4)
    d.point("seat1", -76, -56)
    d.point("seat2", 76, -56)


def boat_front(d):
    d.form(smooth([(-232, -66, 0.6), (-196, -64), (-60, -56), (100, -56), (196, -72), (240, -108, 0.3), (236, -44), (190, -4), (100, 6), (-140, 6),
                   (-214, -10)]), "tangerine", 10)
    d.line(smooth([(-214, -34), (-60, -26), (100, -26), (222, -62)], closed=False), "white", 11)
    for x in (-150, 0, 140):
        d.form(oval(x, -30 if x else -26, 15), "white", 2, glint=0)
        d.form(oval(x, -30 if x else -26, 8), "ocean", 2)
    d.line(line((-40, -96), (60, 4)), "oak", 10)
    d.form(smooth([(46, -14), (66, -10), (96, 32), (82, 44), (62, 30)]), "oak", 4)


PICTURES = {"Lilo": lilo, "Surfboard": surfboard, "Ring": ring, "RingFront": ring_front, "Boat": boat, "BoatFront": boat_front}

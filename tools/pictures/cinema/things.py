"""Things that can be carried about in the cinema."""
import math

from colours import light, shade
from shapes import box, line, oval, polygon, smooth, star

MIDDLE = {"ReelGrey", "ReelBlue", "ReelRed", "ReelOrange", "ReelYellow"}


def reel(colour):
    """A reel with film on it. The pivot is its middle."""
    def draw(d):
        d.form(oval(0, 0, 50), colour, 5)
        d.flat(oval(0, 0, 41), shade(colour, 0.3))
        d.flat(oval(0, 0, 36), "#4a3b55")
        for i in range(5):
            a = math.radians(i * 72 - 90)
            d.form(oval(math.cos(a) * 24, math.sin(a) * 24, 12.5), light(colour, 0.35), 2)
        d.form(oval(0, 0, 12), colour, 2)
        d.flat(oval(0, 0, 4.5), "ink")
        d.gleam(oval(-30, -32, 8, 5), 0.5)
    return draw


def ticket(d):
    d.form(polygon([(-38, -40, 5), (38, -40, 5), (38, -28), (32, -20, 5), (38, -12), (38, 0, 5), (-38, 0, 5), (-38, -12), (-32, -20, 5), (-38, -28)]), "butter", 3)
    d.form(star(-4, -20, 13, 6, 5, r=2), "cherry", 1.5)
    for y in (-34, -26, -18, -10):
        d.line(line((22, y), (22.1, y + 3)), "marigold", 3)


def bucket(d):
    """The back of a wide box for popcorn."""
    d.form(polygon([(-48, -86, 5), (48, -86, 5), (38, 0, 6), (-38, 0, 6)]), "#c9b7a6", 3)


def bucket_front(d):
    front = polygon([(-50, -72, 3), (-33, -66), (-16, -72), (0, -66), (16, -72), (33, -66), (50, -72, 3), (39, 0, 6), (-39, 0, 6)], 3)
    d.form(front, "white", 4, glint=0)
    with d.inside(front):
        for i in range(-2, 3):
            d.flat(polygon([(i * 20 - 5, -80), (i * 20 + 5, -80), (i * 15.6 + 4, 4), (i * 15.6 - 4, 4)]), "cherry")
    d.form(oval(0, -36, 21), "butter", 3)
    d.flat(star(0, -36, 14, 6, 5, r=2), "cherry")


def candy_stick(colour):
    def draw(d):
        d.form(smooth([(-4, -78, 0.3), (4, -78, 0.3), (8, -2, 0.3), (-8, -2, 0.3)]), "cream", 2)
        for y in (-12, -26, -40):
            d.line(line((-6.4, y), (6.4, y - 7)), colour, 6)
        d.point("top", 0, -62)
    return draw


def green_box(d):
    """The back of a box for props."""
    d.form(box(-62, -62, 124, 62, 6), shade("forest", 0.3), 3)


def green_box_front(d):
    d.form(box(-66, -54, 132, 54, 7), "leaf", 5)
    d.form(box(-70, -60, 140, 13, 5), "forest", 3)
    for x in (-40, 40):
        d.form(star(x, -25, 13, 6, 5, r=2), "butter", 2)
    d.form(box(-17, -34, 34, 12, 6), "forest", 2)


def bolt(d):
    """Lightning of cardboard, for a stormy film."""
    d.form(polygon([(8, -118, 5), (-34, -54, 5), (-6, -54, 4), (-20, 0, 5), (34, -72, 5), (6, -72, 4), (30, -118, 5)]), "marigold", 5)
    d.line(line((6, -104), (-16, -66)), "butter", 6)


def sword(d):
    """A wooden sword with a star."""
    d.form(polygon([(0, -142, 4), (11, -122, 5), (9, -44, 2), (-9, -44, 2), (-11, -122, 5)]), "pearl", 3)
    d.line(line((-2, -118), (-1.9, -52)), "white", 3.4)
    d.form(box(-30, -46, 60, 13, 6), "marigold", 3)
    d.form(box(-6, -35, 12, 28, 4), "walnut", 2)
    d.form(oval(0, -7, 8.6), "cherry", 2)


PICTURES = {
    "ReelGrey": reel("stone"), "ReelBlue": reel("ocean"), "ReelRed": reel("cherry"), "ReelOrange": reel("tangerine"), "ReelYellow": reel("butter"),
    "Ticket": ticket, "Bucket": bucket, "BucketFront": bucket_front, "CandyStick1": candy_stick("rose"), "CandyStick2": candy_stick("sky"),
    "GreenBox": green_box, "GreenBoxFront": green_box_front, "Bolt": bolt, "Sword": sword,
}

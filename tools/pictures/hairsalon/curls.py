"""A heap of cut hair in which somebody hides."""
from math import cos, sin

from colours import shade
from shapes import line, oval, smooth
from world.hiding import eyes

# The locks of hair in the heap: x, y, radius and colour.
CURLS = [(-56, -34, 32, "cocoa"), (56, -34, 31, "coral"), (-40, -84, 32, "butter"), (40, -84, 33, "plum"), (0, -122, 33, "ocean"),
         (-36, -22, 27, "mint"), (36, -22, 27, "butter"), (0, -18, 26, "cocoa")]


def curl(d, x, y, r, colour):
    """Draws a rolled-up lock of hair."""
    side = -1 if x < 0 else 1
    d.form(smooth([(x - side * r, y + r * 0.1), (x - side * r * 0.6, y - r * 0.8), (x + side * r * 0.2, y - r), (x + side * r * 0.9, y - r * 0.75),
                   (x + side * r * 1.45, y - r * 0.95, 0.4), (x + side * r * 1.1, y - r * 0.1), (x + side * r * 0.75, y + r * 0.7), (x, y + r), (x - side * r * 0.75, y + r * 0.7)]),
           colour, 5)
    turn = [(x + side * r * (0.72 - i * 0.065) * cos(i * 0.75 - 0.7), y + r * (0.72 - i * 0.065) * sin(i * 0.75 - 0.7)) for i in range(11)]
    d.line(line(*turn), shade(colour, 0.2), 4.5)


def heap(look):
    """The heap. `look` tells where the eyes in it look. "shut": they are shut. None: nobody is in the heap."""
    def draw(d):
        d.room(-104, -164, 208, 172)
        d.contact(0, 0, 86, 8)
        for one in CURLS[:5]:
            curl(d, *one)
        if look is not None:
            d.flat(oval(0, -66, 46, 30), "#4a2f4f")
            eyes(d, 0, -68, look if look != "shut" else None, 0.95)
        else:
            curl(d, 0, -64, 36, "blush")
        for one in CURLS[5:]:
            curl(d, *one)
    return draw


PICTURES = {"Curls": heap(None), "CurlsPeep": heap(0), "CurlsLeft": heap(-1), "CurlsRight": heap(1), "CurlsBlink": heap("shut")}

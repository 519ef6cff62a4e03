"""Balloons: limp, blown up, and twisted into animals. Their pivot is the knot."""
from colours import light, shade
from shapes import heart, line, oval, polygon, smooth


def limp(colour):
    """A limp balloon with a wide neck to blow into."""
    def draw(d):
        d.room(-42, -92, 84, 92)
        d.form(polygon([(-6, -18, 2), (6, -18, 2), (13, 0, 3), (-13, 0, 3)]), colour, 2)
        d.form(smooth([(0, -91), (25, -84), (36, -62), (28, -36), (9, -15), (-9, -15), (-28, -36), (-36, -62), (-25, -84)]), colour, 6)
        d.line(line((-9, -13), (9, -13)), shade(colour, 0.28), 4)
        d.gleam(smooth([(-25, -64), (-20, -77), (-10, -83), (-13, -72), (-18, -61)]), 0.65)
        for s in (-1, 1):
            d.line(line((s * 11 - 5, -54), (s * 11, -50), (s * 11 + 5, -54)), "ink", 2.6)
        d.flat(oval(0, -41, 3.2, 3), shade(colour, 0.45))
    return draw


def big(colour):
    def draw(d):
        d.form(polygon([(0, -14, 1), (11, 3, 3), (-11, 3, 3)]), colour, 1.5)
        d.form(smooth([(0, -156), (40, -143), (58, -104), (46, -56), (12, -16), (-12, -16), (-46, -56), (-58, -104), (-40, -143)]), colour, 9)
        d.gleam(smooth([(-40, -108), (-32, -130), (-16, -140), (-22, -124), (-30, -104)]), 0.65)
        for s in (-1, 1):
            d.flat(oval(s * 15, -88, 4.6, 6), "ink")
            d.flat(oval(s * 15 - 1.4, -90.5, 1.7), "white")
            d.flat(oval(s * 27, -74, 7, 4.4), light(colour, 0.45), 0.8)
        d.line(line((-9, -73), (0, -67), (9, -73)), "ink", 3)
    return draw


def string(d):
    """The balloon's string, which hangs from the knot."""
    d.line(smooth([(0, 2), (6, 60), (-6, 130), (5, 200), (-5, 270), (3, 340), (0, 400)], closed=False), "slate", 3.4)
    d.form(heart(0, 396, 17), "rose", 1.5)


class Knots:
    """Draws animals from long balloons that are twisted into bubbles. Each bubble lies between two points."""

    def __init__(self, d, colour):
        self.d, self.colour = d, colour

    def bubble(self, x1, y1, x2, y2, thick, colour=None):
        import math
        length, turn = math.hypot(x2 - x1, y2 - y1), math.degrees(math.atan2(y2 - y1, x2 - x1))
        colour = colour or self.colour
        with self.d.placed((x1 + x2) / 2, (y1 + y2) / 2, turn):
            self.d.form(oval(0, 0, length / 2 + 2, thick), colour, 3.5)
            self.d.gleam(oval(-length * 0.16, -thick * 0.5, length * 0.18, thick * 0.16), 0.6)

    def face(self, x, y, side=1):
        self.d.flat(oval(x, y, 3, 3.8), "ink")
        self.d.flat(oval(x - 0.9, y - 1.3, 1.1), "white")
        self.d.line(line((x + side * 8, y + 9), (x + side * 12, y + 10), (x + side * 16, y + 7)), "ink", 2)


def four_legs(k, height=34, back=-34, front=26, body=13):
    for x in (back + 9, front + 9):
        k.bubble(x, -height, x + 4, 0, 8.5, shade(k.colour, 0.12))
    for x in (back, front):
        k.bubble(x, -height, x - 3, 0, 9)
    k.bubble(back - 4, -height - 8, front + 8, -height - 8, body)


def dog(k):
    k.bubble(-42, -44, -56, -78, 6.5)
    four_legs(k)
    k.bubble(32, -44, 38, -74, 10)
    k.bubble(30, -78, 22, -104, 8, shade(k.colour, 0.12))
    k.bubble(38, -80, 68, -76, 12)
    k.bubble(40, -80, 34, -108, 8.5)
    k.face(50, -83)
    k.d.flat(oval(69, -78, 4.5, 4), "ink")


def giraffe(k):
    k.bubble(-40, -50, -52, -66, 5)
    four_legs(k, 42, -30, 20, 12)
    k.bubble(26, -50, 34, -84, 10)
    k.bubble(34, -82, 38, -116, 9)
    for x in (36, 46):
        k.bubble(x, -126, x - 2, -144, 4.5, shade(k.colour, 0.15))
    k.bubble(34, -122, 64, -116, 10.5)
    k.face(46, -124)
    k.d.stamp(oval(0, 0, 4.4), shade(k.colour, 0.24), [(-22, -54), (-6, -46), (8, -54), (29, -66), (36, -98)])


def swan(k):
    k.bubble(-52, -30, -34, -52, 8)
    k.bubble(-46, -18, 34, -18, 18)
    k.bubble(-34, -34, 14, -30, 13, light(k.colour, 0.22))
    k.bubble(34, -22, 46, -54, 9)
    k.bubble(46, -52, 34, -86, 8.5)
    k.bubble(32, -92, 56, -90, 11)
    k.bubble(58, -88, 72, -84, 5, "marigold")
    k.d.flat(oval(46, -95, 3, 3.8), "ink")
    k.d.flat(oval(45, -96.4, 1.1), "white")


def crocodile(k):
    k.bubble(-78, -30, -44, -20, 7)
    for x in (-30, 10):
        k.bubble(x, -16, x - 4, 0, 8)
    k.bubble(-46, -24, 26, -24, 15)
    for x in (-34, -14, 6):
        k.d.form(polygon([(x - 9, -36, 2), (x + 9, -36, 2), (x, -50, 3)]), shade(k.colour, 0.15), 1.5)
    k.bubble(24, -20, 78, -16, 7, shade(k.colour, 0.1))
    k.bubble(24, -32, 74, -30, 9.5)
    k.bubble(28, -44, 40, -44, 8)
    k.d.flat(oval(35, -45, 3.4, 4), "ink")
    k.d.flat(oval(34, -46.4, 1.2), "white")
    k.d.stamp(polygon([(-3, 0, 1), (3, 0, 1), (0, 6, 1)]), "white", [(x, -22) for x in (44, 54, 64)])


def rabbit(k):
    k.bubble(-14, -84, -24, -128, 8.5)
    k.bubble(10, -84, 16, -128, 8.5, shade(k.colour, 0.1))
    for s in (-1, 1):
        k.bubble(s * 10, -8, s * 32, -5, 9)
        k.bubble(s * 16, -46, s * 30, -28, 6.5)
    k.bubble(0, -52, 0, -8, 22)
    k.bubble(-20, -74, 20, -74, 21)
    for s in (-1, 1):
        k.d.flat(oval(s * 9, -78, 3.2, 4.2), "ink")
        k.d.flat(oval(s * 9 - 1, -79.8, 1.2), "white")
    k.d.flat(heart(0, -67, 8), "rose")


def animal(colour, knot):
    def draw(d):
        d.room(-44, -90, 88, 90)
        knot(Knots(d, colour))
    return draw


KINDS = {"Red": ("cherry", dog), "Yellow": ("marigold", giraffe), "Blue": ("ocean", swan), "Green": ("leaf", crocodile),
         "Orange": ("tangerine", rabbit)}


def scrap(colour):
    """A scrap of a balloon that has popped."""
    return lambda d: d.form(smooth([(-12, -4), (-4, -13), (10, -9), (13, 3), (3, 12), (-7, 7)]), colour, 2)


PICTURES = {"BalloonString": string}
for name, (colour, knot) in KINDS.items():
    PICTURES |= {f"Balloon{name}": limp(colour), f"Balloon{name}Big": big(colour), f"Balloon{name}Special": animal(colour, knot),
                 f"Scrap{name}": scrap(colour)}

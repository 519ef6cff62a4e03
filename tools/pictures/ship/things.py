"""The travellers' luggage, and the captain's instruments."""
import math

from colours import light, shade
from drawing import down
from home.parts import board
from shapes import box, flower, heart, line, oval, polygon, smooth, star

BRASS, WOOD = "#ffc94f", "#c98a52"


# Suitcases on wheels, 1.3 units wide. Each looks like an animal.

def grip(d, high=-172):
    d.line(smooth([(-24, -128), (-24, high + 6, 0.3), (-16, high), (16, high), (24, high + 6, 0.3), (24, -128)], closed=False), "slate", 7)


def wheels(d):
    for x in (-42, 42):
        d.form(oval(x, -8, 9), "ink", 2)


def face(d, kind):
    if kind == "Crab":
        for s in (-1, 1):
            d.form(oval(s * 18, -92, 12), "white", 2, glint=0)
            d.flat(oval(s * 18, -91, 6), "ink")
            d.form(smooth([(s * 36, -50), (s * 56, -72), (s * 50, -42)]), light("coral", 0.3), 2)
        d.line(line((-12, -64), (0, -56), (12, -64)), "ink", 4)
    elif kind == "Frog":
        for s in (-1, 1):
            d.flat(oval(s * 24, -84, 7, 9), "ink")
            d.flat(oval(s * 36, -66, 9, 6), "rose", 0.7)
        d.line(smooth([(-26, -62), (0, -48), (26, -62)], closed=False), "ink", 4)
    else:
        d.form(smooth([(-28, -70), (0, -84), (28, -70), (0, -52)]), "marigold", 3)
        for s in (-1, 1):
            d.flat(oval(s * 26, -92, 7, 9), "ink")


CASES = {"Crab": "coral", "Frog": "leaf", "Duck": "#ffd35c"}


def case_shut(kind):
    def draw(d):
        grip(d)
        wheels(d)
        d.form(box(-64, -132, 128, 122, 24), CASES[kind], 7)
        for x in (-64, 58):
            d.flat(box(x, -112, 6, 80, 3), shade(CASES[kind], 0.25), 0.6)
        face(d, kind)
        d.point("handLeft", 0, -168)
        d.point("handRight", 0, -168)
    return draw


def case_lid(kind):
    """The suitcase's lid and inside, behind the contents."""
    def draw(d):
        grip(d, -186)
        d.form(box(-66, -160, 132, 104, 24), shade(CASES[kind], 0.1), 6)
        d.flat(box(-54, -148, 108, 84, 17), light(CASES[kind], 0.7))
        d.stamp(heart(0, 0, 11), light(CASES[kind], 0.3), [(-34, -124), (0, -106), (34, -124), (-34, -88), (34, -88)])
        d.flat(box(-60, -74, 120, 26, 8), shade(CASES[kind], 0.45))
    return draw


def case_front(kind):
    def draw(d):
        wheels(d)
        d.form(box(-66, -60, 132, 50, (8, 8, 22, 22)), CASES[kind], 6)
        d.flat(box(-60, -56, 120, 6, 3), light(CASES[kind], 0.45))
        for x in (-30, 30):
            d.flat(box(x - 7, -62, 14, 18, 5), BRASS)
    return draw


def baggage_car(d):
    """A luggage trolley with a brass arch, 3.3 units wide."""
    d.line(smooth([(-140, -34, 0.3), (-138, -190), (-70, -256), (70, -256), (138, -190), (140, -34, 0.3)], closed=False), shade(BRASS, 0.2), 17)
    d.line(smooth([(-140, -34, 0.3), (-138, -190), (-70, -256), (70, -256), (138, -190), (140, -34, 0.3)], closed=False), BRASS, 11)
    d.form(star(0, -258, 24, r=4), "coral", 3)
    d.form(box(-158, -54, 316, 12, 5), light("raspberry", 0.25), 1)
    d.point("top", 0, -50)


def baggage_front(d):
    d.form(box(-162, -46, 324, 22, 9), "raspberry", 4)
    for x in (-110, 110):
        d.form(oval(x, -15, 16), "ink", 3)
        d.flat(oval(x, -15, 6), BRASS)


def chart(d):
    """A sea chart with a route to a cross."""
    d.form(smooth([(-58, -76, 0.2), (0, -70), (58, -78, 0.2), (60, -4, 0.2), (0, 0), (-60, -6, 0.2)]), "#fff0cd", 4)
    d.flat(smooth([(-44, -58), (-16, -62), (-12, -38), (-36, -32)]), "leaf")
    d.flat(smooth([(18, -36), (46, -40), (44, -14), (20, -16)]), "teal")
    for x, y in ((-14, -24), (-4, -30), (6, -38), (16, -50)):
        d.flat(oval(x, y, 2.8), "coral")
    d.line(line((24, -62), (36, -50)), "coral", 5)
    d.line(line((36, -62), (24, -50)), "coral", 5)


# Drawings that a pen adds to the sea chart and the ship's log.

def chart_with_ship(d):
    chart(d)
    d.flat(smooth([(-14, -20, 0.2), (18, -20, 0.2), (10, -9), (-6, -9)]), "coral")
    d.line(line((2, -20), (2.1, -42)), "walnut", 2.6)
    d.flat(polygon([(4, -42, 1), (18, -25, 1), (4, -25, 1)]), "ocean")


def chart_with_palm(d):
    chart(d)
    for x, y in ((-36, -56), (-34, -58), (-24, -58), (-20, -54)):
        d.line(smooth([(-28, -50), ((x - 28) / 2, y - 3), (x * 1.1 + 3, y + 8)], closed=False), "teal", 3.4)
    d.line(line((-28, -50), (-27, -34)), "walnut", 3.6)
    d.flat(heart(30, -24, 12), "raspberry")


def logbook_sheet(d):
    """A page of the ship's log, with a drawing of a whale and lines of writing."""
    d.form(polygon([(-40, -88, 4), (40, -88, 4), (40, 0, 4), (-40, 0, 4)]), "white", 4, glint=0)
    d.flat(box(-40, -88, 80, 14, 4), "sky")
    d.flat(smooth([(-24, -48), (-8, -62), (12, -56), (24, -64, 0.3), (20, -44), (0, -38)]), "ocean")
    for y in (-26, -16):
        d.line(line((-26, y), (26, y + 0.1)), "stone", 3)


def log_of_the_whale(d):
    """The whale on the page gets a smile."""
    logbook_sheet(d)
    d.flat(oval(-15, -50, 2.4), "white")
    d.line(smooth([(-20, -45), (-15, -43), (-10, -45)], closed=False), "white", 2)
    for x in (-14, -6, 2):
        d.line(smooth([(-6, -61), (-6 + (x + 6) * 0.6, -69), (x + (x + 6) * 0.3, -66)], closed=False), "sky", 2.8)
    for x in (-20, -8, 4, 16):
        d.flat(heart(x, -16, 7), "raspberry")


def log_of_the_storm(d):
    logbook_sheet(d)
    d.flat(oval(26, -66, 6), "butter")
    d.line(smooth([(-30, -40), (-20, -33), (-10, -40), (0, -33), (10, -40), (20, -33), (30, -40)], closed=False), "teal", 3.4)
    d.line(smooth([(-24, -26), (-12, -30), (0, -24), (12, -30), (24, -26)], closed=False), "plum", 3)
    d.line(smooth([(-24, -16), (-12, -20), (0, -14), (10, -18)], closed=False), "plum", 3)


def pen(d):
    """A gull's feather as a pen, upright."""
    d.form(smooth([(0, -14, 0.2), (-15, -50), (-10, -96), (14, -122, 0.3), (19, -80), (10, -40)]), "white", 4, glint=0)
    d.flat(smooth([(13, -121, 0.3), (-8, -98), (16, -92)]), "sky")
    d.line(smooth([(0, 0), (2, -50), (10, -108)], closed=False), "stone", 3.4)
    d.line(line((0, -1), (0.6, -14)), "navy", 6)
    d.point("handLeft", 1, -26)
    d.point("handRight", 1, -26)


def binoculars(d):
    """Binoculars with large eyes, seen from behind. 1.1 units wide."""
    for s in (-1, 1):
        d.form(smooth([(s * 10, -64, 0.3), (s * 38, -64, 0.3), (s * 54, -10, 0.3), (s * 30, 2), (s * 6, -10, 0.3)]), "navy", 5)
        d.form(oval(s * 30, -8, 25, 13), BRASS, 3)
        d.flat(oval(s * 30, -8, 18, 8), "#9fe4f4")
        d.gleam(oval(s * 30 - 6, -11, 6, 3), 0.9)
        d.form(box(s * 24 - 16, -74, 32, 13, 5), "coral", 3)
    d.form(box(-12, -48, 24, 20, 6), BRASS, 3)
    d.point("handLeft", 0, -36)
    d.point("handRight", 0, -36)


def compass(turn):
    """A compass in its box, 1 unit wide. Its needle is a fish, which turns to the north."""
    def draw(d):
        d.room(-56, -102, 112, 104)
        d.form(box(-50, -30, 100, 30, 9), WOOD, 4)
        d.form(oval(0, -52, 50), BRASS, 5)
        d.flat(oval(0, -52, 41), "#fffaf0")
        for k in range(8):
            a = math.radians(k * 45)
            d.flat(oval(math.sin(a) * 34, -52 - math.cos(a) * 34, 3.4 if k % 2 else 5), "coral" if k == 0 else "ocean")
        with d.placed(0, -52, turn=turn):
            d.form(smooth([(0, -30, 0.3), (11, -8), (4, 12, 0.5), (13, 27, 0.3), (-13, 27, 0.3), (-4, 12, 0.5), (-11, -8)]), "coral", 2)
            d.flat(oval(0, -15, 3), "white")
        d.gleam(oval(-19, -74, 10, 5), 0.7)
    return draw


def dividers(d):
    """Dividers for measuring distances on the chart. They look like a crane on two long legs."""
    d.line(line((0, -84), (-24, -2)), "slate", 7)
    d.line(line((0, -84), (24, -20)), "slate", 7)
    d.form(box(17, -24, 12, 24, (3, 3, 6, 6)), "marigold", 2)
    d.form(oval(0, -88, 13), BRASS, 3)
    d.form(box(-5, -112, 10, 17, 4), "coral", 2)
    d.line(line((-13, -40), (0, -36), (13, -42)), BRASS, 5)


def glass(d):
    """A tall glass with a straw. The drink is a separate picture."""
    d.line(line((6, -10), (28, -104)), "coral", 6)
    d.path(smooth([(-27, -84, 0.2), (27, -84, 0.2), (21, -6, 0.3), (0, 0), (-21, -6, 0.3)]), "#dff4fb", opacity=0.62)
    d.path(oval(0, -84, 27, 5), None, "white", 3, 0.9)
    d.form(oval(0, -4, 20, 5), "sky", 2)
    d.gleam(box(-19, -76, 6, 50, 3), 0.6)


def drink(d):
    d.path(smooth([(-24, -64, 0.2), (24, -64, 0.2), (19, -10, 0.3), (0, -5), (-19, -10, 0.3)]), "#ffffff")


def plant(d):
    """A flower in a sailor's mug."""
    d.line(line((0, -44), (3, -104)), "forest", 6)
    for s in (-1, 1):
        d.form(smooth([(0, -56), (s * 22, -84), (s * 36, -80, 0.3), (s * 22, -58)]), "leaf", 3)
    d.form(flower(3, -112, 30, 6, 0.32), "rose", 4)
    d.form(oval(3, -112, 11), "butter", 2)
    d.form(smooth([(-30, -48, 0.2), (30, -48, 0.2), (25, -3, 0.4), (-25, -3, 0.4)]), "white", 4, glint=0)
    for y in (-36, -20):
        d.line(line((-28, y), (0, y + 3), (27, y)), "ocean", 6)


PICTURES = {"BaggageCar": baggage_car, "BaggageCarFront": baggage_front, "Chart": chart, "Chart1": chart_with_ship, "Chart2": chart_with_palm, "LogSheet": logbook_sheet, "LogSheet1": log_of_the_whale, "LogSheet2": log_of_the_storm, "Feather": pen, "Binoculars": binoculars, "Dividers": dividers,
            "Glass": glass, "GlassDrink": drink, "MugFlower": plant}
PICTURES |= {f"{name}{kind}": draw(kind) for kind in CASES for name, draw in (("Case", case_shut), ("CaseLid", case_lid), ("CaseFront", case_front))}
PICTURES |= {f"Compass{i + 1}": compass(turn) for i, turn in enumerate((0, 70, 150, 235, 310, 25, -30, 14))}

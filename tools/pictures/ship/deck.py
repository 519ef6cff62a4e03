"""The deck's furniture, and the boat that floats in front of it."""
import math

from colours import light, mix, shade
from drawing import down, glow
from home.parts import board
from shapes import box, flower, heart, line, oval, polygon, smooth, star

WOOD, BRASS = "#c98a52", "#ffc94f"


def helm(d):
    """The post for the steering wheel: a seahorse's tail, 2.3 units wide. The wheel turns around the point "axle"."""
    d.contact(0, 0, 110, 9)
    d.form(box(-100, -26, 200, 26, 12), WOOD, 5)
    d.form(smooth([(-58, -24, 0.4), (-36, -90), (-44, -170), (-30, -230), (30, -230), (44, -170), (36, -90), (58, -24, 0.4)]), "teal", 8)
    for y in (-60, -100, -140):
        d.line(line((-32, y), (0, y + 8), (32, y)), light("teal", 0.35), 8)
    d.point("axle", 0, -232)


def wheel(d):
    """The steering wheel, 3.5 units wide, with a face in its middle."""
    for k in range(8):
        with d.placed(0, 0, turn=k * 45):
            d.form(smooth([(-8, -40), (-8, -128), (-13, -146), (-10, -172), (0, -180), (10, -172), (13, -146), (8, -128), (8, -40)]), "coral" if k == 0 else WOOD, 3)
    d.path(oval(0, 0, 116), None, shade(WOOD, 0.2), 30)
    d.path(oval(-2, -3, 116), None, WOOD, 24)
    d.path(oval(-3, -5, 120), None, light(WOOD, 0.35), 5)
    for k in range(8):
        a = math.radians(k * 45 + 22.5)
        d.flat(oval(math.cos(a) * 116, math.sin(a) * 116, 6), BRASS)
    d.form(oval(0, 0, 48), BRASS, 7)
    for s in (-1, 1):
        d.flat(oval(s * 16, -6, 5, 7), "ink")
        d.flat(oval(s * 27, 8, 7, 5), "rose", 0.7)
    d.line(smooth([(-12, 10), (0, 18), (12, 10)], closed=False), "ink", 4)


def funnel(puff):
    """The ship's chimney, 3 units wide and 4.1 high. It puffs out its cheeks before it toots."""
    def draw(d):
        d.room(-170, -430, 340, 440)
        d.contact(0, 0, 130, 10)
        w = (0, 8, 18, -4)[puff]
        high = (0, -8, 6, -18)[puff]
        d.form(smooth([(-104, -4, 0.2), (-112 - w, -170), (-96, -360 + high, 0.2), (96, -360 + high, 0.2), (112 + w, -170), (104, -4, 0.2), (0, 8)]), "coral", 12)
        d.flat(smooth([(-104, -286 + high * 0.7, 0.1), (0, -270 + high * 0.7), (104, -286 + high * 0.7, 0.1), (99, -338 + high, 0.1), (0, -322 + high), (-99, -338 + high, 0.1)]), "white")
        d.form(oval(0, -362 + high, 100, 24), "navy", 3)
        d.flat(oval(0, -360 + high, 80, 15), "ink")
        for s in (-1, 1):
            if puff in (1, 2):
                d.line(line((s * 42 - 15, -196), (s * 42, -206), (s * 42 + 15, -196)), "ink", 7)
            else:
                d.form(oval(s * 42, -200, 23, 26), "white", 2, glint=0)
                d.flat(oval(s * 42 - 2, -198, 13, 16), "ink")
                d.flat(oval(s * 42 - 7, -205, 5), "white")
            d.flat(oval(s * (74 + w * 0.5), -156, 22 + w * 0.7, 16 + w * 0.6), "#ffb1a4", 0.9)
        if puff == 3:
            d.flat(oval(0, -138, 20, 24), "#7a2f52")
        elif puff:
            d.flat(oval(0, -146, 9, 7), "#7a2f52")
        else:
            d.line(smooth([(-32, -152), (0, -130), (32, -152)], closed=False), "#7a2f52", 8)
        d.form(box(-118, -20, 236, 24, 10), "navy", 4)
        d.point("steam", 0, -380)
    return draw


def bell(d):
    """The frame of the ship's bell, 1.9 units wide and 2.9 high."""
    d.contact(0, 0, 90, 8)
    for x in (-74, 74):
        board(d, x - 10, -270, 20, 270, WOOD, 7)
    d.form(smooth([(-104, -262, 0.3), (0, -300), (104, -262, 0.3), (100, -240, 0.3), (0, -266), (-100, -240, 0.3)]), "navy", 5)
    d.point("bell", 0, -262)


def bell_cup(d):
    """The bell. The pivot is where it hangs."""
    d.line(line((0, 0), (0.1, 22)), BRASS, 10)
    d.flat(oval(0, 132, 15), shade(BRASS, 0.35))
    d.form(smooth([(0, 18), (34, 40), (40, 84), (62, 124, 0.3), (0, 134), (-62, 124, 0.3), (-40, 84), (-34, 40)]), BRASS, 7)
    d.flat(heart(0, 80, 25), "coral")


def lounger(colour, other):
    """A deck chair of striped cloth, 2.4 units wide. It is seen from the front, like the friend who sits in it."""
    def draw(d):
        d.contact(0, 0, 122, 9)
        for s in (-1, 1):
            d.line(line((s * 72, -150), (s * 98, -6)), shade(WOOD, 0.2), 14)
            d.line(line((s * 104, -6), (s * 92, -252)), WOOD, 15)
        cloth = smooth([(-86, -246, 0.3), (86, -246, 0.3), (84, -150), (100, -76, 0.3), (0, -70), (-100, -76, 0.3), (-84, -150)])
        d.form(cloth, colour, 6)
        with d.inside(cloth):
            for x in (-66, -22, 22, 66):
                d.line(line((x, -256), (x, -120), (x * 1.15, -60)), other, 20)
            d.flat(smooth([(-110, -118), (0, -104), (110, -118), (110, -126), (0, -120), (-110, -126)]), "ink", 0.14)
        d.line(line((-102, -248), (102, -248)), light(WOOD, 0.15), 15)
        d.line(line((-106, -74), (106, -74)), light(WOOD, 0.15), 13)
        d.point("seat", 0, -92)
    return draw


def parasol(d):
    """A sunshade like a jellyfish, 4 units wide and 4.3 high."""
    d.contact(0, 0, 50, 7)
    d.line(line((0, -4), (0.1, -400)), "white", 13)
    d.form(box(-44, -18, 88, 18, 8), "plum", 4)
    for x, tall in ((-140, 56), (-84, 82), (84, 82), (140, 56)):
        d.line(smooth([(x, -306), (x - 13, -306 + tall * 0.4), (x + 9, -306 + tall * 0.7), (x - 5, -306 + tall)], closed=False), light("rose", 0.3), 13)
    shape = smooth([(-200, -300, 0.3), (-170, -378), (0, -430), (170, -378), (200, -300, 0.3), (150, -288), (100, -304), (50, -288), (0, -304), (-50, -288), (-100, -304), (-150, -288)])
    d.form(shape, "rose", 9)
    for x, y, r in ((-104, -366, 15), (-40, -396, 11), (110, -350, 17), (60, -392, 9)):
        d.flat(oval(x, y, r), light("rose", 0.5))
    for s in (-1, 1):
        d.flat(oval(s * 36, -346, 7, 9), "ink")
    d.line(smooth([(-14, -332), (0, -323), (14, -332)], closed=False), "ink", 5)


def mast(d):
    """The mast at the back of the ship, 4.6 units high, with a row of flags on its right."""
    d.contact(0, 0, 50, 7)
    board(d, -10, -430, 20, 430, "white", 9, grain=False)
    d.form(oval(0, -436, 17), BRASS, 4)
    d.line(smooth([(0, -410), (110, -330), (240, -290)], closed=False), "white", 5)
    for i, (x, y, colour) in enumerate(((30, -386, "coral"), (80, -350, "butter"), (132, -322, "teal"), (186, -302, "plum"))):
        d.form(polygon([(x, y, 3), (x + 42, y + 22, 3), (x + 10, y + 64, 5)]), colour, 3)


def barrel_table(d):
    """A low round table made from a barrel, 2.2 units wide."""
    d.contact(0, 0, 80, 8)
    d.form(smooth([(-50, -96, 0.2), (50, -96, 0.2), (58, -46), (46, -3, 0.3), (-46, -3, 0.3), (-58, -46)]), "ocean", 6)
    for y in (-74, -24):
        d.line(line((-54, y), (0, y + 6), (54, y)), BRASS, 7)
    d.form(oval(0, -102, 108, 17), light(WOOD, 0.3), 3)
    d.path(oval(0, -102, 92, 12), None, light(WOOD, 0.1), 4)
    d.point("top", 0, -102)


def boat(d):
    """A small boat like a duckling, 5 units wide: the part behind the riders."""
    d.form(smooth([(-220, -120, 0.3), (0, -100), (220, -124, 0.3), (170, -40), (-170, -40)]), shade("#ffd35c", 0.25), 6)
    for x in (-84, 84):
        d.form(box(x - 62, -92, 124, 17, 7), WOOD, 4)
    d.point("seat1", -84, -88)
    d.point("seat2", 84, -88)


def boat_front(d):
    shape = smooth([(-236, -126, 0.3), (-100, -96), (90, -94), (226, -150, 0.3), (214, -60), (130, 6), (-130, 6), (-216, -50)])
    d.form(shape, "#ffd35c", 11)
    with d.inside(shape):
        d.path(smooth([(-260, -30), (0, -14), (260, -30), (260, 40), (-260, 40)]), "coral")
        d.line(smooth([(-260, -34), (0, -18), (260, -34)], closed=False), "white", 9)
    d.form(smooth([(-20, -74), (70, -82), (128, -56), (60, -26), (-4, -36)]), light("#ffd35c", 0.3), 5)   # a wing
    with d.placed(-236, -168):
        d.form(smooth([(40, 60), (-6, 58), (-54, 20), (-50, -38), (0, -64), (50, -36), (56, 20)]), "#ffd35c", 7)
        d.form(smooth([(-44, -6), (-96, 6), (-90, 26), (-40, 28)]), "tangerine", 4)
        d.flat(oval(-18, -18, 8, 11), "ink")
        d.flat(oval(-21, -22, 3), "white")
        d.flat(oval(-4, 8, 13, 9), "rose", 0.7)
        d.form(smooth([(0, -60), (-6, -92), (14, -84), (26, -96), (24, -62)]), "#ffd35c", 3)


def buoy(d):
    """A buoy that rocks on the waves, 1.6 units wide. The pivot is at the water's surface."""
    d.form(smooth([(-70, -29), (0, -43), (70, -29), (56, 39), (-56, 39)]), "coral", 6)
    d.form(polygon([(-40, -31, 4), (-18, -185, 4), (18, -185, 4), (40, -31, 4)]), "white", 5, glint=0)
    d.flat(polygon([(-33, -81), (-27, -123), (27, -123), (33, -81)]), "coral")
    d.form(oval(0, -201, 27), "butter", 4)
    d.path(oval(0, -201, 60), glow("butter", 0.5))


def gull(wing):
    """A gull on the rail. It cries when it is tapped."""
    def draw(d):
        d.room(-70, -130, 140, 140)
        for x in (-8, 10):
            d.line(line((x, -22), (x + 0.1, 0)), "tangerine", 6)
        d.form(smooth([(-44, -58), (-20, -80), (26, -62), (66, -52, 0.3), (30, -24), (-20, -20)]), "white", 5, glint=0)
        if wing:
            d.form(smooth([(-16, -58), (20, -122), (64, -124, 0.3), (40, -56), (10, -44)]), "pearl", 4)
        else:
            d.form(smooth([(-16, -58), (20, -62), (60, -44, 0.3), (16, -34)]), "pearl", 4)
        d.form(oval(-32, -84, 27), "white", 4, glint=0)
        d.form(smooth([(-54, -84), (-84, -76 - wing * 8, 0.3), (-54, -70)]), "tangerine", 2)
        if wing:
            d.form(smooth([(-52, -72), (-78, -58, 0.3), (-48, -62)]), "tangerine", 2)
        d.flat(oval(-40, -90, 5), "ink")
    return draw


PICTURES = {"Helm": helm, "Wheel": wheel, "Bell": bell, "BellCup": bell_cup, "LoungerRed": lounger("coral", "white"), "LoungerTeal": lounger("teal", "#fff3dc"), "Parasol": parasol,
            "Mast": mast, "BarrelTable": barrel_table, "Boat": boat, "BoatFront": boat_front, "Buoy": buoy, "Gull": gull(0), "GullCries": gull(1)}
PICTURES |= {f"Funnel{i + 1}": funnel(i) for i in range(4)}

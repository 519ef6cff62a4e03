"""Furniture in the whale's belly: the heart that drives the ship, a bunk, the captain's charts and a kitchen."""
import math

from colours import light, mix, shade
from drawing import down, glow
from home.parts import board, cushion, knob, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star

WOOD, BRASS = "#c98a52", "#ffc94f"


def engine(d):
    """The ship's engine without its heart: a stand and brass pipes, 5.2 units wide and 4.4 high."""
    d.contact(0, 0, 240, 12)
    for s in (-1, 1):
        for colour, wide in ((shade(BRASS, 0.25), 40), (BRASS, 30), (light(BRASS, 0.5), 6)):
            d.line(smooth([(s * 70, -330), (s * 100, -420), (s * 200, -410), (s * 222, -300), (s * 222, -30)], closed=False), colour, wide)
        d.form(box(s * 222 - 30, -150, 60, 22, 8), "coral", 3)
        d.form(box(s * 222 - 30, -300, 60, 22, 8), "coral", 3)
    d.form(smooth([(-190, -40, 0.2), (-120, -92), (120, -92), (190, -40, 0.2), (200, 0, 0.2), (-200, 0, 0.2)]), "navy", 8)
    for x in (-130, -65, 0, 65, 130):
        d.flat(oval(x, -26, 9), BRASS)


def heart_beat(step):
    """The heart that drives the ship, with a glowing furnace. `step` 0: at rest. 1 to 3: larger. The pivot is its middle."""
    def draw(d):
        d.room(-210, -190, 420, 400)
        big = (1, 1.07, 1.13, 1.04)[step]
        with d.placed(0, 0, scale=big):
            shape = smooth([(0, -100, 0.25), (70, -156), (150, -130), (172, -40), (110, 70), (0, 160, 0.45), (-110, 70), (-172, -40), (-150, -130), (-70, -156)])
            d.form(shape, "#f2617a", 15)
            d.gleam(oval(-104, -96, 25, 14), 0.5)
            for a in range(10):
                x, y = math.cos(a * math.tau / 10) * 62, math.sin(a * math.tau / 10) * 46 + 56
                d.flat(oval(x, y, 6), BRASS)
            d.form(oval(0, 56, 52, 37), "#7a2f52", 4)
            d.flat(smooth([(-36, 74), (-26, 46), (-14, 58), (0, 28 - step * 4), (14, 56), (28, 40), (36, 74), (0, 88)]), "marigold")
            d.flat(smooth([(-17, 76), (0, 50 - step * 3), (17, 76), (0, 85)]), "butter")
            for s in (-1, 1):
                if step in (1, 2):
                    d.line(line((s * 60 - 17, -42), (s * 60, -56), (s * 60 + 17, -42)), "ink", 8)
                else:
                    d.flat(oval(s * 60, -48, 13, 17), "ink")
                    d.flat(oval(s * 60 - 5, -54, 5), "white")
                d.flat(oval(s * 98, -16, 21, 14), "#ffb3c0", 0.8)
            d.line(smooth([(-24, -24), (0, -8), (24, -24)], closed=False), "ink", 7)
    return draw


def gear(colour, r):
    """A cogwheel. The pivot is its middle."""
    def draw(d):
        for k in range(8):
            with d.placed(0, 0, turn=k * 45):
                d.form(box(-r * 0.2, -r * 1.26, r * 0.4, r * 0.5, 5), colour, 2)
        d.form(oval(0, 0, r), colour, 6)
        d.flat(oval(0, 0, r * 0.56), shade(colour, 0.22))
        d.form(oval(0, 0, r * 0.26), "white", 2, glint=0)
        for k in range(4):
            a = k * math.tau / 4 + 0.4
            d.flat(oval(math.cos(a) * r * 0.76, math.sin(a) * r * 0.76, r * 0.07), light(colour, 0.5))
    return draw


def bunk(d):
    """A bed like a shell, built into the wall, 5 units wide. The sleeper's head lies on the left."""
    d.contact(0, 0, 240, 11)
    shell = smooth([(-250, -90, 0.2), (-262, -220), (-190, -320), (0, -366), (190, -320), (262, -220), (250, -90, 0.2)])
    d.form(shell, "#f6b6c8", 12)
    with d.inside(shell):
        for x in (-260, -170, -85, 0, 85, 170, 260):
            d.line(smooth([(x * 0.2, -60), (x * 0.8, -220), (x, -380)], closed=False), light("#f6b6c8", 0.5), 12)
    board(d, -258, -70, 516, 56, WOOD, 12)
    for x in (-236, 210):
        d.form(box(x, -16, 26, 16, 5), shade(WOOD, 0.2), 2)
    cushion(d, -236, -106, 472, 44, "white", 5)
    cushion(d, -234, -142, 118, 50, "butter", 5)
    d.point("pillow", -178, -106)


def blanket(d):
    """The blanket, in front of the sleeper."""
    shape = smooth([(-72, -168, 0.3), (60, -184), (236, -156, 0.3), (248, -80), (238, -42, 0.3), (-62, -42, 0.3), (-69, -80)])
    d.form(shape, "ocean", 7)
    d.form(smooth([(-74, -170, 0.3), (-18, -178), (-12, -100), (-18, -40), (-64, -40, 0.3)]), "white", 5, glint=0)
    for x, y, flip in ((20, -124, 1), (110, -88, -1), (184, -124, 1)):
        d.flat(smooth([(x - 24 * flip, y), (x, y - 13), (x + 17 * flip, y, 0.4), (x + 32 * flip, y - 12, 0.3), (x + 32 * flip, y + 12, 0.3), (x + 17 * flip, y, 0.4), (x, y + 13)]), "butter")


def chart_table(d):
    """A table for charts, 4 units wide and 1.5 high."""
    d.contact(0, 0, 170, 10)
    for s in (-1, 1):
        d.form(smooth([(s * 160, -140, 0.2), (s * 110, -140, 0.2), (s * 120, -70), (s * 100, -3, 0.3), (s * 164, -3, 0.3), (s * 150, -70)]), "teal", 5)
    board(d, -120, -118, 240, 46, light("teal", 0.2), 8, grain=False)
    for x in (-60, 60):
        knob(d, x, -95, BRASS, 9)
    top(d, -204, -160, 408, WOOD, 17, 12)
    d.point("top", 0, -152)


def table(d):
    """A dining table that a turtle carries, 3.8 units wide and 1.5 high."""
    d.contact(0, 0, 150, 10)
    for s in (-1, 1):
        d.form(smooth([(s * 50, -30), (s * 130, -36), (s * 150, -8), (s * 110, 0), (s * 60, -4)]), "leaf", 4)
    d.form(smooth([(-130, -20, 0.4), (-100, -100), (0, -134), (100, -100), (130, -20, 0.4)]), "forest", 9)
    for x, y in ((-56, -62), (0, -84), (56, -62), (-4, -36)):
        d.flat(flower(x, y, 20, 6, 0.1), light("forest", 0.3))
    d.form(smooth([(-120, -34), (-130, -84), (-176, -92), (-200, -60), (-176, -32)]), "leaf", 5)
    d.flat(oval(-178, -66, 5, 7), "ink")
    d.line(line((-190, -50), (-180, -44), (-168, -48)), "ink", 4)
    top(d, -190, -160, 380, "#fff3dc", 17, 12)
    d.point("top", 0, -152)


def keg(colour):
    """A little barrel to sit on."""
    def draw(d):
        d.contact(0, 0, 55, 8)
        d.form(smooth([(-46, -84, 0.2), (46, -84, 0.2), (56, -42), (44, -2, 0.3), (-44, -2, 0.3), (-56, -42)]), WOOD, 6)
        for y in (-64, -22):
            d.line(line((-50, y), (0, y + 6), (50, y)), BRASS, 7)
        cushion(d, -52, -104, 104, 24, colour, 4)
        d.point("seat", 0, -98)
    return draw


def galley(d):
    """A stove like a crab, 2.2 units wide. The top is 1.69 units high, and the grates for pans are 1.82 units high."""
    d.contact(0, 0, 100, 9)
    for s in (-1, 1):
        for y in (-40, -74):
            d.line(smooth([(s * 84, y), (s * 116, y - 10), (s * 120, y + 26)], closed=False), "coral", 13)
    d.form(box(-96, -160, 192, 158, 22), "coral", 9)
    d.form(box(-104, -173, 208, 22, 9), "ink", 3)
    for s in (-1, 1):
        d.form(oval(s * 40, -164, 31, 6), "slate", 1)
        for side in (-1, 1):
            d.line(line((s * 40 + side * 30, -165), (s * 40 + side * 25, -179)), "slate", 4)
        d.line(line((s * 40 - 33, -180), (s * 40 + 33, -179.9)), "slate", 4.5)
        d.form(oval(s * 46, -126, 19), "white", 2, glint=0)
        d.flat(oval(s * 46 - 2, -124, 10, 12), "ink")
        d.flat(oval(s * 46 - 5, -129, 4), "white")
    d.form(box(-64, -94, 128, 72, 20), "#7a2f52", 4)


def galley_fire(d):
    """The fire in the stove's mouth."""
    d.flat(smooth([(-44, -32), (-30, -62), (-14, -48), (0, -76), (16, -48), (32, -66), (44, -32)]), "marigold")
    d.flat(smooth([(-17, -32), (0, -54), (17, -32)]), "butter")


def porthole(view):
    """A round window, 2.2 units wide, with a view above or below the water. The pivot is its middle."""
    def draw(d):
        d.form(oval(0, 0, 108), BRASS, 8)
        d.flat(oval(0, 0, 84), shade(BRASS, 0.35))
        d.path(oval(0, 0, 80), down("#7ad3ea", "#3a97d0", "#2b6fb8"))
        with d.inside(oval(0, 0, 80)):
            if view == 0:
                for x, y, r in ((-30, 30, 8), (-20, 0, 5), (34, -20, 7), (24, -50, 4)):
                    d.path(oval(x, y, r), None, "white", 3, 0.7)
                d.line(smooth([(-50, 90), (-58, 50), (-42, 20), (-54, -8)], closed=False), "leaf", 11)
                d.line(smooth([(50, 90), (40, 56), (54, 30)], closed=False), "rose", 11)
            elif view == 1:
                d.form(smooth([(-48, 0), (-10, -38), (34, -10), (64, -34, 0.3), (64, 34, 0.3), (34, 10), (-10, 38)]), "marigold", 6)
                for x in (-4, 22):
                    d.line(smooth([(x, -28), (x + 7, 0), (x, 28)], closed=False), "white", 8)
                d.flat(oval(-26, -8, 8), "ink"); d.flat(oval(-29, -11, 3), "white")
            elif view == 2:
                d.form(smooth([(-50, 10), (-46, -36), (0, -60), (46, -36), (50, 10), (0, 20)]), "plum", 6)
                for x in (-42, -15, 15, 42):
                    d.line(smooth([(x, 6), (x * 1.2, 40), (x * 1.1 + 8, 74)], closed=False), "plum", 16)
                for s in (-1, 1):
                    d.flat(oval(s * 18, -18, 10, 12), "white"); d.flat(oval(s * 18, -16, 5, 7), "ink")
                d.line(line((-9, 2), (0, 8), (9, 2)), "ink", 4)
            else:
                d.form(smooth([(-26, 90), (-40, 30), (0, 12), (40, 30), (26, 90)]), "teal", 5)
                d.form(smooth([(-46, 40), (-52, -30), (0, -62), (52, -30), (46, 40)]), "raspberry", 5)
                d.form(oval(0, -4, 33, 36), "#dc9a66", 4)
                for s in (-1, 1):
                    d.flat(oval(s * 13, -6, 4, 6), "ink"); d.flat(oval(s * 21, 6, 6, 4), "rose", 0.7)
                d.line(line((-8, 10), (0, 15), (8, 10)), "ink", 3.4)
                d.form(star(0, -46, 15, r=3), "butter", 2)
        d.gleam(oval(-40, -44, 20, 11), 0.45)
        for k in range(8):
            a = math.radians(k * 45 + 22)
            d.flat(oval(math.cos(a) * 95, math.sin(a) * 95, 5), shade(BRASS, 0.3))
    return draw


def barrel_front(d):
    shape = smooth([(-96, -176, 0.2), (0, -166), (96, -176, 0.2), (122, -90), (98, -6, 0.3), (0, 4), (-98, -6, 0.3), (-122, -90)])
    d.form(shape, WOOD, 9)
    with d.inside(shape):
        for x in (-60, -20, 20, 60):
            d.line(smooth([(x * 0.9, -180), (x * 1.15, -90), (x * 0.9, 6)], closed=False), shade(WOOD, 0.17), 4)
        for y in (-144, -34):
            d.line(smooth([(-130, y - 4), (0, y + 8), (130, y - 4)], closed=False), BRASS, 15)
    with d.placed(0, -84):
        d.form(smooth([(-34, 4), (-6, -18), (18, -2, 0.5), (38, -18, 0.3), (38, 22, 0.3), (18, 6, 0.5), (-6, 24)]), "sky", 3)
        d.flat(oval(-17, -1, 4), "ink")


def barrel(eyes, found=False):
    """A barrel in which somebody hides. `eyes` tells where he looks, from -1 to 1. None: his eyes are shut."""
    def draw(d):
        d.contact(0, 0, 104, 9)
        d.flat(oval(0, -176, 97, 22), "#5b3a2c")
        if not found:
            d.form(smooth([(-66, -150), (-62, -214), (0, -232), (62, -214), (66, -150)]), "#4b2b5c", 3, glint=0)
            for s in (-1, 1):
                if eyes is None:
                    d.line(line((s * 24 - 11, -198), (s * 24, -193), (s * 24 + 11, -198)), "#ffe9b8", 4)
                else:
                    d.flat(oval(s * 24, -198, 14), "white")
                    d.flat(oval(s * 24 + eyes * 5, -197, 7), "ink")
            d.form(oval(4, -226, 104, 18), light(WOOD, 0.2), 5)
        barrel_front(d)
    return draw


def barrel_open(d):
    barrel(None, True)(d)


def stairs(d):
    """Stairs up to the right, one storey high, between two ropes."""
    steps, rise, run = 14, 40, 32
    left = -steps * run / 2
    d.contact(-170, 0, 70, 8)
    d.line(line((left + 16, -6), (left + steps * run + 4, -steps * rise + 12)), shade(WOOD, 0.2), 26)
    for i in range(steps):
        x, y = left + i * run, -(i + 1) * rise
        d.form(box(x - 6, y - 3, run + 22, 15, 6), "#f7dcae" if i % 2 else "#f9b9a0", 3)
    for i in (0, 4, 8, 12):
        x, y = left + i * run + run / 2, -(i + 1) * rise
        d.line(line((x, y - 2), (x + 0.1, y - 104)), BRASS, 9)
        d.form(oval(x, y - 108, 10), BRASS, 2)
    for i in (0, 4, 8):
        x, y = left + i * run + run / 2, -(i + 1) * rise - 104
        d.line(line((x, y), (x + 64, y - 66), (x + 128, y - 160)), "#ffffff", 10)


def lamp(on):
    """A lamp like a blowfish. The pivot is where it hangs."""
    def draw(d):
        d.line(line((0, 0), (0.1, 60)), "white", 6)
        if on:
            d.path(oval(0, 104, 130), glow("#ffe09a", 0.55))
        colour = "#fff0b8" if on else "#e8c98a"
        for k in range(12):
            with d.placed(0, 104, turn=k * 30):
                d.form(polygon([(-8, -46), (0, -66, 3), (8, -46)]), colour, 1)
        d.form(oval(0, 104, 50), colour, 7)
        for s in (-1, 1):
            d.flat(oval(s * 18, 96, 6, 8), "ink")
        d.path(oval(0, 116, 7), None, "tangerine", 5)
    return draw


def shelf(d):
    """A shelf between two ropes, 3.2 units wide."""
    for s in (-1, 1):
        d.line(line((s * 130, -10), (s * 110, -110)), "white", 7)
        d.form(oval(s * 110, -114, 9), BRASS, 2)
    board(d, -160, -17, 320, 21, WOOD, 7)
    d.point("top", 0, -17)


PICTURES = {"Engine": engine, "GearBig": gear("teal", 60), "GearSmall": gear("marigold", 40), "Bunk": bunk, "Blanket": blanket, "ChartTable": chart_table, "Table": table,
            "KegRed": keg("coral"), "KegTeal": keg("teal"), "Galley": galley, "GalleyFire": galley_fire, "Barrel": barrel(0), "BarrelLeft": barrel(-1), "BarrelRight": barrel(1), "BarrelAsleep": barrel(None),
            "BarrelOpen": barrel_open, "BarrelFront": barrel_front, "Stairs": stairs, "Lamp": lamp(False), "LampOn": lamp(True), "Shelf": shelf}
PICTURES |= {f"Heart{i + 1}": heart_beat(i) for i in range(4)}
PICTURES |= {f"Porthole{i + 1}": porthole(i) for i in range(4)}

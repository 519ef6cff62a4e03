"""Furniture of the studio, the winter garden and the loft."""
import math

from colours import light, mix, shade
from drawing import across, down
from home.parts import knob, leaf, pot, top
from shapes import box, flower, heart, line, mirrored, oval, polygon, smooth, star
from world.hiding import eyes

IRON = "#2b8a86"
CLAY = "#df8a68"


def tube(d, points, colour, width):
    """A pipe along a line, lit from above."""
    way = smooth(points, closed=False)
    d.line(way, shade(colour, 0.28), width)
    d.line(smooth([(x - 2, y - 4) for x, y in points], closed=False), colour, width - 12)
    d.line(smooth([(x - 4, y - width * 0.2) for x, y in points], closed=False), light(colour, 0.45), width * 0.22)


def slide(d):
    """A pipe that winds down through two storeys. Its lower end is open to the right."""
    d.contact(0, 0, 90, 10)
    pitch, radius, top, coils = 206, 78, -990, 4
    tilt = 34

    def coil(start, near):
        """Returns the points of half a turn, from one side to the other."""
        side = 1 if near else -1
        return [(side * radius * math.cos(t * math.pi / 8), start + pitch / 2 * t / 8 + side * tilt * math.sin(t * math.pi / 8)) for t in range(9)]

    far = [coil(top + 40 + pitch * i + pitch / 2, False) for i in range(coils)]
    near = [coil(top + 40 + pitch * i, True) for i in range(coils + 1)]
    for way in far:
        tube(d, way, shade("coral", 0.12), 88)
    d.path(box(-11, top, 22, -top, 4), across(light(IRON, 0.4), IRON, shade(IRON, 0.2)))
    tube(d, [(radius, top), (radius, top + 40)], "coral", 88)
    for i, way in enumerate(near[:-1]):
        tube(d, way, "coral" if i % 2 else "butter", 90)
        x, y = way[4]
        for dx in (-34, 0, 34):
            d.form(oval(x + dx, y + (2 - abs(dx) * 0.14), 13), "#8edbe0", 3)
            d.gleam(oval(x + dx - 4, y - 4, 4), 0.7)
    last = near[-1][0]
    tube(d, [last, (last[0] - 6, last[1] + 30), (60, -96), (118, -58), (176, -46)], "coral", 90)
    d.form(oval(186, -48, 20, 48), shade("butter", 0.1), 4)
    d.flat(oval(190, -48, 13, 38), "#5b3350")
    d.point("out", 200, -40)


def whale_mouth(d):
    """The upper end of the slide: a whale whose mouth is the entrance."""
    d.contact(0, 0, 150, 10)
    body = smooth([(-158, -4, 0.2), (-166, -110), (-128, -206), (-40, -250), (60, -244), (140, -190), (166, -100), (158, -4, 0.2)])
    d.form(body, "#3fa5b5", 12)
    d.form(smooth([(150, -60), (196, -112), (216, -172, 0.3), (236, -128), (268, -118, 0.3), (238, -74), (190, -30), (150, -10)]), "#3fa5b5", 7)
    d.path(smooth([(-122, -6, 0), (-124, -90), (-84, -146), (-10, -160), (60, -142), (94, -88), (92, -6, 0)]), down("#4b2f55", "#80405c"))
    d.form(smooth([(-120, -4, 0), (-88, -40), (-14, -54), (60, -40), (92, -4, 0)]), "rose", 5)
    for x in (-112, 104):
        d.flat(oval(x, -178 if x < 0 else -160, 13, 15), "#2d2440")
        d.flat(oval(x - 4, -184 if x < 0 else -166, 4.5), "white")
    for s in (-1, 1):
        d.line(line((-8, -246), (-8 + s * 12, -286), (-8 + s * 40, -290)), "#bfeaf0", 12)
    d.point("in", -14, -20)


def easel(d):
    """An easel without a page, which is a separate picture."""
    d.contact(0, 0, 80, 7)
    wood = "#c88d58"
    d.line(line((20, -180), (54, -8)), shade(wood, 0.2), 10)
    for x in (-1, 1):
        d.line(line((x * 12, -312), (x * 66, -4)), wood, 12)
    d.form(box(-90, -110, 180, 16, 5), wood, 3)
    d.form(box(-9, -312, 18, 34, 4), wood, 3)


def page(picture):
    def draw(d):
        d.flat(box(-78, -282, 160, 180, 4), "ink", 0.14)
        d.form(box(-82, -286, 160, 180, 4), "#fffaf0", 4, glint=0)
        with d.inside(box(-76, -280, 148, 168, 2)):
            picture(d)
    return draw


def painted_sea(d):
    d.path(box(-80, -290, 160, 190), down("#ffd9a0", "#ffb28e"))
    d.form(oval(20, -196, 32), "coral", 4)
    d.path(smooth([(-80, -186, 0), (-30, -192), (30, -182), (80, -190, 0), (80, -100, 0), (-80, -100, 0)]), "teal")
    for x, y in ((-50, -164), (6, -150), (34, -168), (-26, -132)):
        d.line(line((x, y), (x + 16, y - 6), (x + 32, y)), "white", 5)


def painted_cat(d):
    d.flat(box(-80, -290, 160, 190), "#bfe6dc")
    d.form(smooth([(-48, -214, 0.3), (-40, -262, 0.2), (-14, -238), (14, -238), (38, -262, 0.2), (46, -214), (34, -164), (0, -150), (-38, -164)]), "marigold", 6)
    for x in (-20, 18):
        d.flat(oval(x, -206, 7, 9), "ink")
    d.line(line((-12, -184), (0, -176), (12, -184)), "ink", 5)
    d.line(line((-2, -192), (2, -192)), "coral", 8)


def painted_shapes(d):
    d.flat(box(-80, -290, 160, 190), "#fff0cd")
    d.flat(oval(-30, -236, 32), "ocean")
    d.flat(polygon([(30, -270, 4), (66, -206, 4), (-4, -206, 4)]), "coral")
    d.flat(box(-52, -186, 62, 56, 6), "butter")
    d.flat(oval(38, -154, 24), "teal")
    d.line(line((-70, -124), (-20, -196), (20, -130), (68, -190)), "plum", 8)


def painted_rainbow(d):
    d.flat(box(-80, -290, 160, 190), "#9adcec")
    for r, colour in ((76, "cherry"), (64, "marigold"), (52, "butter"), (40, "leaf"), (28, "ocean")):
        d.flat(oval(0, -150, r), colour)
    d.flat(oval(0, -150, 16), "#9adcec")
    d.flat(box(-80, -150, 160, 60), "leaf")
    d.form(heart(0, -128, 26), "rose", 2)


def painted_clay(d, body):
    d.form(body, CLAY, 11)
    with d.inside(body):
        for y, colour in ((-128, "teal"), (-62, "marigold")):
            d.line(line((-112, y - 4), (0, y + 8), (112, y - 4)), colour, 13)
        d.stamp(star(0, 0, 10, 5, r=3), "#ffe9c4", [(-74, -98), (-37, -90), (0, -88), (37, -90), (74, -98)])


def hiding_pot(lid, look=None):
    """A clay pot as high as a child, in which somebody may hide. `lid` tells how far its lid is raised, in pixels."""
    def draw(d):
        d.contact(0, 0, 84, 9)
        body = smooth(mirrored([(0, -176), (70, -172, 0.2), (108, -120), (96, -54), (60, -4, 0.3), (0, 2)]))
        if lid:
            d.flat(smooth([(-66, -170, 0), (66, -170, 0), (62, -196 - lid, 0), (-62, -196 - lid, 0)], pull=0.5), "#3a2446")
            eyes(d, 0, -176 - lid / 2, look, 0.8)
        painted_clay(d, body)
        d.form(box(-78, -186, 156, 22, 10), light(CLAY, 0.15), 4)
        with d.placed(0, -lid, turn=-7 if lid else 0):
            d.form(smooth([(-84, -184, 0.2), (-60, -212), (0, -224), (60, -212), (84, -184, 0.2)]), shade(CLAY, 0.08), 5)
            d.form(oval(0, -230, 15, 12), "marigold", 3)
        d.room(-118, -290, 236, 296)
    return draw


def open_pot(d):
    """The pot after the hidden friend was found. The lid leans at its side, and things fit in."""
    d.contact(0, 0, 84, 9)
    d.flat(oval(0, -178, 72, 17), "#4b2f4f")
    d.path(oval(0, -178, 72, 17), None, light(CLAY, 0.15), 11)


def open_pot_front(d):
    body = smooth(mirrored([(0, -168), (70, -172, 0.2), (108, -120), (96, -54), (60, -4, 0.3), (0, 2)]))
    painted_clay(d, body)
    d.line(line((-74, -176), (0, -164), (74, -176)), light(CLAY, 0.2), 12)


def lemon_tree(d):
    d.contact(0, 0, 60, 8)
    d.line(line((0, -50), (4, -130), (-2, -200)), "#8f6a45", 14)
    d.form(smooth([(-40, -170), (-96, -196), (-106, -256), (-62, -308), (0, -330), (66, -308), (104, -252), (92, -196), (40, -168), (0, -180)]), "#5fae6a", 11)
    for x, y, t in ((-66, -240, -20), (-20, -296, 10), (44, -276, 30), (70, -220, 40), (-30, -210, -30), (20, -230, 14)):
        leaf(d, x, y, 30, t, "#7cc47a", vein=False)
    pot(d, CLAY, 44, 54)


def palm(d):
    d.contact(0, 0, 66, 8)
    d.form(smooth([(-15, -40, 0), (-10, -150), (2, -240), (16, -240), (10, -150), (15, -40, 0)], pull=0.6), "#b98a58", 5)
    for y in range(-220, -60, 26):
        d.line(line((-10, y), (4, y + 6), (14, y)), "#94693f", 4)
    for turn, length, colour in ((-118, 150, "#3f9a6c"), (112, 150, "#3f9a6c"), (-84, 170, "#4fae72"), (80, 168, "#4fae72"), (-50, 160, "#63bd78"),
                                 (46, 158, "#63bd78"), (-16, 140, "#7ccb82"), (18, 136, "#7ccb82")):
        leaf(d, 8, -240, length, turn, colour, wide=0.17)
    pot(d, "teal", 48, 50)


def hanging_plant(d):
    """A plant that hangs from the glass roof. The pivot is where it is fixed."""
    for x in (-34, 34):
        d.line(line((0, 0), (x, 92)), "#b98a58", 4)
    for x, y, t in ((-40, 110, 160), (-20, 130, 172), (4, 140, 180), (26, 126, 186), (42, 108, 202), (-52, 100, 140), (54, 98, 222)):
        leaf(d, x, y - 10, 78, t, "#5fae6a" if x % 4 else "#83c98a", wide=0.24)
    d.form(smooth([(-44, 84, 0), (44, 84, 0), (34, 124), (0, 136), (-34, 124)]), "butter", 5)
    for x, y in ((-26, 82), (0, 74), (24, 82)):
        d.form(flower(x, y, 13, 5, 0.3), "rose", 2)
        d.flat(oval(x, y, 4), "butter")


def book_ladder(d):
    """A wall of books behind the gallery, with a ladder. Things can stand on its boards."""
    wood = "#b9794a"
    d.contact(0, 0, 190, 7)
    d.form(box(-190, -352, 380, 352, 8), wood, 5)
    for row, y in enumerate((-344, -232, -120)):
        d.flat(box(-180, y, 360, 100, 3), shade(wood, 0.42))
    for y, low in ((-232, 0), (-120, 0), (-10, 0)):
        d.form(box(-184, y - 4, 368, 12, 3), light(wood, 0.2), 2)
    colours = ("teal", "coral", "butter", "plum", "ocean", "cream", "leaf", "rose")
    x, i = -176, 0
    while x < -62:
        width, high = 14 + (i * 5) % 9, 70 + (i * 13) % 22
        d.form(box(x, -236 - high, width, high, 2), colours[i % 8], 2)
        x, i = x + width + 2, i + 1
    x = 66
    while x < 164:
        width, high = 13 + (i * 7) % 10, 66 + (i * 11) % 24
        d.form(box(x, -124 - high, width, high, 2), colours[i % 8], 2)
        x, i = x + width + 2, i + 1
    for s in (-1, 1):
        d.line(line((128 + s * 22, -356), (152 + s * 26, -4)), "#e6b57c", 9)
    for y in range(-320, -20, 50):
        at = 128 + 24 * (356 + y) / 352
        d.line(line((at - 22, y), (at + 24, y)), "#e6b57c", 8)


def potters_wheel(d):
    """A potter's wheel. The vase on it is a separate picture."""
    d.contact(0, 0, 84, 8)
    wood = "#c88d58"
    for x in (-60, 60):
        d.line(line((x, -84), (x * 1.15, -4)), shade(wood, 0.12), 14)
    d.form(oval(0, -26, 58, 11), shade(wood, 0.1), 4)
    d.form(box(-7, -90, 14, 66), "slate", 2)
    top(d, -86, -108, 172, wood, 13, 10)
    d.form(oval(0, -106, 40, 8), "stone", 3)


def vase(step):
    """The clay on the wheel. Each tap shows the next `step`, from a lump to a vase. The pivot is at its foot."""
    half = {1: [(0, -32), (24, -27), (32, -11), (27, 0, 0.3), (0, 2)],
            2: [(0, -46), (28, -44, 0.3), (24, -22), (18, 0, 0.3), (0, 2)],
            3: [(0, -62), (12, -62, 0.3), (10, -48), (24, -24), (14, 0, 0.4), (0, 0)]}[step]

    def draw(d):
        outline = smooth(mirrored(half))
        d.form(outline, "#d8946f", 4)
        with d.inside(outline):
            for y in range(-60, 0, 11):
                d.line(line((-40, y), (0, y + 4), (40, y)), "#c47c58", 2, 0.7)
    return draw


def paint_shelf(d):
    """A low, long shelf with drawers full of colours. Things can stand on it."""
    d.contact(0, 0, 104, 7)
    wood = "#e6b57c"
    d.form(box(-100, -112, 200, 106, 8), wood, 5)
    for i, colour in enumerate(("coral", "marigold", "butter", "teal", "ocean", "plum")):
        x, y = -92 + (i % 3) * 63, -98 + (i // 3) * 46
        d.form(box(x, y, 58, 41, 5), mix(colour, "cream", 0.25), 3)
        knob(d, x + 29, y + 20, "white", 5)
    top(d, -108, -126, 216, light(wood, 0.1), 12, 9)
    for x in (-84, 84):
        d.form(box(x - 7, -8, 14, 10, 3), shade(wood, 0.25), 2)


PICTURES = {
    "TubeSlide": slide, "WhaleMouth": whale_mouth,
    "EaselLegs": easel, "EaselSea": page(painted_sea), "EaselCat": page(painted_cat), "EaselShapes": page(painted_shapes),
    "EaselRainbow": page(painted_rainbow),
    "ClayPotShut": hiding_pot(0), "ClayPotPeep": hiding_pot(30, 0), "ClayPotPeepLeft": hiding_pot(36, -1), "ClayPotPeepRight": hiding_pot(36, 1),
    "ClayPotOpen": open_pot, "ClayPotFront": open_pot_front,
    "LemonTree": lemon_tree, "Palm": palm, "HangingPlant": hanging_plant, "BookWall": book_ladder,
    "PottersWheel": potters_wheel, "Clay1": vase(1), "Clay2": vase(2), "Clay3": vase(3), "PaintShelf": paint_shelf,
}

"""The little train that rides through the stories, its rails and its halt."""
import math

from colours import light, shade
from drawing import glow
from fairytale.land import PAPER
from shapes import box, heart, line, oval, polygon, smooth, star


def rails(d):
    """Rails, 4 units wide, which are repeated side by side."""
    for x in range(-175, 200, 50):
        d.form(box(x - 15, -13, 30, 20, 5), "wood", 3)
    d.path(box(-204, -20, 408, 9), "#e9b95f")
    d.path(box(-204, -12, 408, 3), "#b98a3d")
    d.sides = (-202, 404)


def engine(d):
    """The engine, which drives to the right. The driver sits in the open cab, behind "EngineFront"."""
    d.form(smooth([(-160, -50, 0.2), (-170, -170), (-146, -228), (-96, -246), (-48, -228), (-26, -170), (-34, -50, 0.2)]), "raspberry", 8)
    d.path(smooth([(-142, -60, 0.2), (-150, -166), (-130, -210), (-96, -224), (-64, -210), (-46, -166), (-52, -60, 0.2)]), "#fff0cf")
    d.form(box(-40, -176, 190, 130, (10, 60, 50, 6)), "rose", 11)
    for x in (4, 74):
        d.path(box(x, -176, 14, 130), "butter")
    d.form(smooth([(60, -172, 0.2), (70, -222), (52, -272, 0.3), (120, -272, 0.3), (102, -222), (112, -172, 0.2)]), "plum", 6)
    d.form(box(46, -286, 80, 20, 9), "butter", 4)
    d.form(smooth([(-8, -176, 0.3), (0, -210), (32, -210), (40, -176, 0.3)]), "butter", 4)
    d.form(box(-166, -62, 330, 26, 10), "plum", 6)
    d.form(polygon([(150, -52, 6), (206, -10, 6), (150, -6, 6)]), "butter", 5)
    d.flat(oval(134, -120, 9, 12), "ink")
    d.flat(oval(131, -125, 3.5), "white")
    d.flat(oval(100, -120, 8, 11), "ink")
    d.line(line((100, -92), (118, -82), (136, -92)), "ink", 6)
    d.path(oval(90, -98, 15, 10), glow("coral", 0.8))


def cab(d):
    d.form(smooth([(-180, -134, 0.2), (-100, -118), (-20, -134, 0.2), (-24, -46, 0.3), (-172, -46, 0.3)]), "raspberry", 8)
    d.line(smooth([(-174, -130), (-100, -114), (-26, -130)], closed=False), "butter", 9)
    d.form(heart(-98, -80, 40), "butter", 3)


def wheel(d):
    d.form(oval(0, 0, 39), "plum", 5)
    d.form(oval(0, 0, 28), "butter", 3)
    for i in range(4):
        a = i * math.pi / 4
        d.line(line((-math.cos(a) * 24, -math.sin(a) * 24), (math.cos(a) * 24, math.sin(a) * 24)), "marigold", 6)
    d.form(oval(0, 0, 10), "plum", 2)


def wagon(colour):
    """The back of a wagon: a high rest like a shell, and the bench."""
    def draw(d):
        d.form(smooth([(-118, -60, 0.2), (-130, -170), (-90, -236), (0, -256), (90, -236), (130, -170), (118, -60, 0.2)]), shade(colour, 0.14), 8)
        d.path(smooth([(-98, -66, 0.2), (-106, -166), (-74, -216), (0, -232), (74, -216), (106, -166), (98, -66, 0.2)]), "#fff0cf")
        for x in (-62, 0, 62):
            d.line(line((x, -214 + abs(x) * 0.3), (x + 0.1, -100)), "#f3dcae", 7)
        d.form(box(-106, -100, 212, 40, 14), light(colour, 0.1), 5)
        d.line(line((-172, -44), (-126, -44)), "#b98a3d", 12)
        d.line(line((126, -44), (172, -44)), "#b98a3d", 12)
    return draw


def wagon_front(colour, sign):
    def draw(d):
        d.form(smooth([(-138, -112, 0.2), (-70, -96), (0, -92), (70, -96), (138, -112, 0.2), (134, -34, 0.4), (-134, -34, 0.4)]), colour, 9)
        d.line(smooth([(-132, -108), (-70, -92), (0, -88), (70, -92), (132, -108)], closed=False), "butter", 10)
        d.form(sign, "butter", 3)
    return draw


def gate(d):
    """The gate above the train's stop, 6 units wide. A small train is on its sign."""
    d.contact(-270, 0, 46, 7)
    d.contact(270, 0, 46, 7)
    for s in (-1, 1):
        d.path(box(s * 270 - 24, -560, 48, 560, 12), PAPER, PAPER, 14)
        d.form(box(s * 270 - 24, -560, 48, 560, 12), "lilac", 8)
        for y in range(-520, -20, 90):
            d.line(line((s * 270 - 20, y + 34), (s * 270 + 20, y)), "white", 13, 0.9)
        d.form(oval(s * 270, -576, 32), "butter", 5)
    arch = smooth([(-300, -500, 0.2), (-150, -620), (0, -660), (150, -620), (300, -500, 0.2), (240, -480, 0.2), (120, -540), (0, -560), (-120, -540), (-240, -480, 0.2)])
    d.path(arch, PAPER, PAPER, 16)
    d.form(arch, "plum", 9)
    for x, y in ((-190, -556), (-110, -592), (110, -592), (190, -556)):
        d.form(star(x, y, 20, 9, r=3), "butter", 2)
    d.form(oval(0, -610, 66), "white", 6, glint=0)
    d.form(box(-38, -634, 40, 44, 6), "raspberry", 3)
    d.form(box(-4, -620, 42, 30, (4, 14, 4, 4)), "rose", 3)
    d.form(box(14, -640, 14, 22, 3), "plum", 2)
    for x in (-22, 6, 28):
        d.form(oval(x, -584, 9), "butter", 2)


PICTURES = {"Rails": rails, "Engine": engine, "EngineFront": cab, "TrainWheel": wheel, "WagonBlue": wagon("ocean"), "WagonBlueFront": wagon_front("ocean", star(0, -66, 20, 9, r=3)),
            "WagonGreen": wagon("teal"), "WagonGreenFront": wagon_front("teal", heart(0, -66, 36)), "Halt": gate}

"""The giant's castle, cut out of paper, his long table, and the beanstalk that leads up to him."""
import math

from colours import light, shade
from drawing import down, glow
from fairytale.land import PAPER, cut
from home.parts import leaf
from shapes import box, heart, line, oval, polygon, smooth

WALL, ROOF = "#f3dcf0", "plum"


def tower(d, x, foot, width, high, roof):
    half = width / 2
    cut(d, box(x - half, foot - high, width, high, 6), WALL, 12)
    for row in range(int(high // 92)):
        for k in (-1, 1):
            d.flat(box(x + k * half * 0.44 + (row % 2) * 14 - 18, foot - high + 60 + row * 92, 32, 15, 5), shade(WALL, 0.09), 0.8)
    d.path(polygon([(x - half - 26, foot - high + 4, 10), (x, foot - high - roof, 8), (x + half + 26, foot - high + 4, 10)]), PAPER, PAPER, 18)
    d.form(polygon([(x - half - 26, foot - high + 4, 10), (x, foot - high - roof, 8), (x + half + 26, foot - high + 4, 10)]), ROOF, 12)
    d.flat(polygon([(x - half * 0.4, foot - high + 2), (x, foot - high - roof + 16), (x + half * 0.4, foot - high + 2)]), "lilac", 0.85)
    d.line(line((x, foot - high - roof), (x + 0.1, foot - high - roof - 76)), "#e9b95f", 7)
    d.form(smooth([(x + 3, foot - high - roof - 74, 0), (x + 36, foot - high - roof - 80), (x + 70, foot - high - roof - 68, 0.2), (x + 62, foot - high - roof - 40, 0.2), (x + 34, foot - high - roof - 46), (x + 3, foot - high - roof - 38, 0)]), "butter", 4)


WINDOWS = ((-560, -520, 36), (560, -520, 36), (-560, -300, 32), (560, -300, 32), (-330, -560, 32), (330, -560, 32))


def window(d, x, y, r, glass):
    shape = smooth([(x - r, y + r * 1.1, 0.2), (x - r, y - r * 0.4), (x, y - r * 1.4), (x + r, y - r * 0.4), (x + r, y + r * 1.1, 0.2)])
    d.path(shape, None, "white", 14)
    d.path(shape, down(*glass))
    d.line(line((x, y - r * 1.3), (x + 0.1, y + r)), "white", 6)


def castle(d):
    """The castle, 17 units wide. In its middle there is room for the giant."""
    d.path(oval(0, 6, 800, 22), glow("#7a5a9a", 0.3))
    tower(d, -330, 0, 170, 700, 190)
    tower(d, 330, 0, 170, 700, 190)
    wall = box(-640, -440, 1280, 440, 8)
    cut(d, wall, WALL, 14)
    for i in range(13):
        x = -600 + i * 100
        d.path(box(x - 30, -492, 60, 64, 8), PAPER, PAPER, 14)
        d.form(box(x - 30, -492, 60, 64, 8), WALL, 6)
    d.flat(box(-640, -440, 1280, 30), WALL)
    for i in range(22):
        d.flat(box(-600 + i * 211 % 1180, -380 + (i * 83) % 330, 44, 17, 5), shade(WALL, 0.09), 0.8)
    tower(d, -600, 0, 230, 640, 230)
    tower(d, 600, 0, 230, 640, 230)
    for x, y, r in WINDOWS:
        window(d, x, y, r, ("#8fc9f2", "#dff1fb"))
    for s in (-1, 1):
        d.form(polygon([(s * 400 - 50, -380, 3), (s * 400 + 50, -380, 3), (s * 400 + 50, -170, 2), (s * 400, -212, 2), (s * 400 - 50, -170, 2)]), "rose", 6)
        d.form(heart(s * 400, -300, 50), "butter", 3)


def castle_light(d):
    """The lights in the castle's windows at night."""
    d.room(-760, -960, 1520, 960)
    for x, y, r in WINDOWS:
        d.path(oval(x, y, r * 2.6), glow("#ffce6b", 0.55))
        window(d, x, y, r, ("#ffe08a", "#ffc35a"))


def table(d):
    """The giant's table. Its cloth hangs down in front."""
    d.contact(0, 2, 350, 14)
    for x in (-300, 300):
        d.form(box(x - 26, -170, 52, 172, 10), "walnut", 7)
    hem = [(x * 50, -22 if x % 2 else -52) for x in range(6, -7, -1)]
    cloth = smooth([(-344, -186, 0.1), (344, -186, 0.1), (352, -52), *hem, (-352, -52)])
    d.form(cloth, "#fff3f0", 9, glint=0)
    for i in range(7):
        d.form(heart(-300 + i * 100, -104, 28), "rose", 2)
    d.form(box(-352, -206, 704, 30, 12), "white", 5, glint=0)
    d.point("top", 0, -194)


def beanstalk(d):
    """Two stems that wind around each other, higher than the view."""
    d.contact(0, 4, 110, 12)
    d.form(smooth([(-130, 4, 0.2), (-70, -36), (0, -46), (70, -36), (130, 4, 0.2)]), "walnut", 8)
    def stem(phase):
        return [(math.sin(y / 118 + phase) * (48 - y * 0.012) + 10, -y) for y in range(10, 1160, 52)]
    for phase, colour, width in ((math.pi, "forest", 44), (0, "leaf", 50)):
        d.line(smooth(stem(phase), closed=False), PAPER, width + 16)
    for phase, colour, width in ((math.pi, "forest", 44), (0, "leaf", 50)):
        d.line(smooth(stem(phase), closed=False), colour, width)
        d.line(smooth([(x - 11, y) for x, y in stem(phase)], closed=False), light(colour, 0.3), 9, 0.55)
    for y, s, size in ((-190, -1, 150), (-330, 1, 170), (-480, -1, 180), (-640, 1, 165), (-800, -1, 160), (-950, 1, 150)):
        leaf(d, s * 34, y, size, s * 66, ("leaf", "forest")[s > 0], 0.34)
        d.line(smooth([(s * -36, y - 40), (s * -80, y - 66), (s * -96, y - 36), (s * -78, y - 24)], closed=False), "leaf", 7)
    for x, y in ((-92, -250), (96, -420), (-100, -590), (92, -740)):
        d.form(smooth([(x, y), (x + 20, y + 26), (x + 14, y + 74), (x, y + 92), (x - 14, y + 74), (x - 20, y + 26)]), "#a9dc6a", 4)
        for k in (28, 50, 70):
            d.flat(oval(x, y + k, 8), light("#a9dc6a", 0.45))


def notch(d):
    """The cut that the axe has made in the right-hand side of a stem."""
    d.flat(polygon([(27, -25, 3), (-15, 0, 4), (27, 25, 3)]), shade("leaf", 0.3))
    d.flat(polygon([(27, -19, 2), (-7, 0, 3), (27, 19, 2)]), "#fdf0c2")
    for y in (-7, 7):
        d.line(line((23, y), (6, y * 0.3)), "#dcc781", 3.5)


def nest(d):
    """The hen's nest, up in the beanstalk."""
    d.form(smooth([(-92, -34, 0.3), (0, -22), (92, -34, 0.3), (70, 12), (0, 26), (-70, 12)]), "#d9a05c", 7)
    for i in range(9):
        x = -74 + i * 18
        d.line(line((x, 8 - abs(x) * 0.1), (x + 22, -18)), ("#f0c27c", "#b47b3e")[i % 2], 5)


def cloud(d):
    d.path(smooth([(-190, 0, 0.3), (-214, -50), (-150, -96), (-90, -84), (-30, -140), (56, -128), (96, -84), (166, -92), (212, -44), (188, 0, 0.3)]), PAPER, PAPER, 14)
    d.form(smooth([(-190, 0, 0.3), (-214, -50), (-150, -96), (-90, -84), (-30, -140), (56, -128), (96, -84), (166, -92), (212, -44), (188, 0, 0.3)]), "#e9e4fb", 12, glint=0)


PICTURES = {"Castle": castle, "CastleLight": castle_light, "GiantTable": table, "Beanstalk": beanstalk, "Notch": notch, "Nest": nest, "Cloud": cloud}

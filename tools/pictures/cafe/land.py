"""The enchanted wood, and the giants' tablecloth that is spread in it."""
import math

from colours import light, shade
from drawing import down, glow
from horizon import sky, slice_of
from shapes import box, flower, line, oval, smooth

LILAC, MINT, GOLD = "#c6b0f0", "#a5e0d0", "#f2c46a"


def ridge(d, heights, colours):
    """Hills, 20 units wide, which are repeated side by side."""
    step = 2000 / len(heights)
    points = [(-1000 + i * step, -heights[i % len(heights)]) for i in range(-2, len(heights) + 3)]
    d.path(smooth([(points[0][0], 20, 0), *points, (points[-1][0], 20, 0)]), down(*colours))


def toadstool(d, x, y, size, cap, stem="#fbeede", spots="white"):
    with d.placed(x, y, scale=size):
        d.form(smooth([(-24, 4, 0.2), (-18, -70), (-26, -150, 0.3), (26, -150, 0.3), (18, -70), (24, 4, 0.2)]), stem, 7)
        d.form(smooth([(-118, -128, 0.35), (-92, -204), (0, -248), (92, -204), (118, -128, 0.35), (0, -112)]), cap, 11)
        for sx, sy, r in ((-62, -176, 15), (-8, -212, 19), (54, -180, 17), (12, -152, 12)):
            d.path(oval(sx, sy, r, r * 0.8), spots, opacity=0.75)


def rose(d, x, y, r, colour):
    """A rose, seen from the front."""
    d.form(flower(x, y, r * 1.06, 7, 0.12), colour, r * 0.14)
    d.form(oval(x + r * 0.04, y - r * 0.04, r * 0.62), light(colour, 0.25), r * 0.1)
    d.line(smooth([(x - r * 0.3, y + r * 0.02), (x, y - r * 0.32), (x + r * 0.28, y), (x + r * 0.02, y + r * 0.22), (x - r * 0.08, y)], closed=False), shade(colour, 0.2), r * 0.1)


def wood(d):
    """The distant wood: hills like scoops of ice cream, and toadstools as high as trees."""
    slice_of(d)
    with d.inside(box(-1020, -700, 2040, 720)):
        ridge(d, (470, 600, 500, 640, 520), ("#b4a5ea", "#cdb9ee", "#e9d0ee"))
        for x, size, cap in ((-820, 1.5, "#dca8e0"), (-260, 1.9, "#b9a2ea"), (330, 1.6, "#e6aed6"), (760, 2.0, "#c3a6ea")):
            toadstool(d, x, -190, size, cap, "#eadcf5", "#f6e9fb")
        ridge(d, (260, 330, 240, 320), ("#8cc9cf", "#a2d9cf", "#bce6d2"))
        for i, (x, size) in enumerate(((-640, 0.9), (-60, 1.1), (560, 0.95))):
            toadstool(d, x, -190, size, ("#f3a3b9", "#f7bd86", "#ee9cc0")[i])
        for i in range(16):
            x = -930 + (i * 397) % 1860
            d.form(oval(x, -180 + (i * 31) % 50, 74, 66), ("#6fbfb0", "#7cc9b4", "#63b3a8")[i % 3], 7)


def hedge(d):
    """Roses behind the tablecloth."""
    slice_of(d)
    with d.inside(box(-1020, -330, 2040, 350)):
        for i in range(-1, 22):
            high = 150 + 46 * math.sin(i * math.tau / 5) + (22 if i % 2 else 0)
            d.form(oval(-1000 + i * 100, -high * 0.5, 92, high * 0.62), ("#4ea393", "#5bb09a")[i % 2], 8)
        for i in range(20):
            x, y = -950 + i * 100, -62 - (i * 37) % 96
            rose(d, x, y, 24 + (i * 7) % 12, ("#f6a2c0", "#fff0e6", "#c9b0f2", "#ffc9a8")[i % 4])


def cloth(d):
    """The checked tablecloth with its lace, 20 units wide. Repeated side by side."""
    slice_of(d)
    with d.inside(box(-1020, -222, 2040, 240)):
        d.path(box(-1020, -200, 2040, 220), down("#fbf4ff", "#f1e6fc"))
        for i in range(-6, 6):
            d.flat(box(i * 200 - 50, -200, 100, 220), LILAC, 0.34)
        for y, high in ((-176, 34), (-106, 44), (-14, 60)):
            d.flat(box(-1020, y, 2040, high), LILAC, 0.3)
        for i in range(-11, 11):
            d.form(oval(i * 100 + 50, -196, 56, 20), "white", 3, glint=0)
            d.flat(oval(i * 100 + 50, -197, 9, 6), LILAC, 0.8)
        d.path(box(-1020, -186, 2040, 12), down(("#7d5aa8", 0.16), ("#7d5aa8", 0)))


def lantern(lit):
    """A lamp: a teacup that hangs upside down on a cord."""
    def draw(d):
        d.line(line((0, 0), (0.1, -122)), GOLD, 6)
        if lit:
            d.path(oval(0, 40, 120), glow("#fff0b0", 0.7))
        d.form(oval(0, 22, 36, 30), "#fff3a0" if lit else "#d9cbe8", 5)
        d.form(smooth([(-70, 18, 0.2), (-62, -30), (-26, -62), (26, -62), (62, -30), (70, 18, 0.2), (0, 26)]), "#f9b4cb", 7)
        d.line(line((-66, 12), (0, 21), (66, 12)), GOLD, 7)
        d.form(oval(0, -66, 12), GOLD, 3)
    return draw


PICTURES = {"Sky": sky("#7f8fe4", "#b3aef2", "#efc9ee", "#ffe0cf", "#fff0cf"), "SkyNight": sky("#1f2160", "#3d3b8e", "#7263b4", "#b78cc4", "#d7a5c0"),
            "Wood": wood, "Hedge": hedge, "Cloth": cloth, "LanternOff": lantern(False), "LanternOn": lantern(True)}

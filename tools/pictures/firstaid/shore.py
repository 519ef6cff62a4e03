"""A quiet bay in the morning: a pearly sky, round green islands, shallow water and warm sand."""
import math

from colours import light, shade
from drawing import down, glow
from horizon import sky
from shapes import box, line, oval, smooth, star


def bay(d):
    """The bay, 20 units wide. Repeated side by side. The horizon is 4.6 units high."""
    d.sides = (-1002, 2004)
    with d.inside(box(-1020, -620, 2040, 640)):
        for x, wide, high, colour in ((-620, 260, 120, "#a9dccf"), (-430, 170, 74, "#bfe6d4"), (330, 300, 150, "#a1d8cd"), (600, 190, 84, "#b8e4d3")):
            d.path(smooth([(x - wide, -455, 0.2), (x - wide * 0.6, -455 - high * 0.8), (x, -455 - high), (x + wide * 0.62, -455 - high * 0.7), (x + wide, -455, 0.2)]), down(light(colour, 0.2), colour))
        d.path(box(-1020, -460, 2040, 480), down("#9fe0e6", "#7fd3dc", "#a9e6df", "#d4f3e6"))
        for i in range(26):
            x, y = -960 + (i * 383) % 1920, -440 + (i * 53) % 210
            long = 20 + (y + 440) * 0.16
            d.line(line((x - long, y), (x, y - 4), (x + long, y)), "white", 4, 0.65)


def beach(d):
    """The beach, 20 units wide. Repeated side by side. Foam runs along its upper edge."""
    d.sides = (-1002, 2004)
    edge = [(-1100 + i * 100, -206 + 12 * math.sin(i * math.tau / 5)) for i in range(23)]
    with d.inside(box(-1020, -250, 2040, 270)):
        d.line(smooth([(x, y - 6) for x, y in edge], closed=False), "white", 22, 0.9)
        d.path(smooth([*edge, (1100, 40, 0), (-1100, 40, 0)]), down("#ffe3b8", "#ffeccd", "#fbdcb2"))
        for i in range(13):
            x, y = -900 + (i * 379) % 1800, -150 + (i * 47) % 110
            d.flat(oval(x, y, 92, 8), "#fff6e2", 0.6)
        for i in range(40):
            d.flat(oval(-980 + (i * 317) % 1960, -176 + (i * 61) % 165, 3.2, 2.4), "#e9bf8f", 0.7)
    for i, (x, y) in enumerate(((-760, -34), (-310, -24), (140, -36), (640, -26))):
        d.form(star(x, y, 17, 9, 5, turn=i * 31, r=5), ("coral", "butter", "rose", "tangerine")[i], 2)


def palm(d):
    d.contact(0, 2, 80, 10)
    trunk = smooth([(-26, 0, 0.2), (-18, -200), (18, -400), (56, -520, 0.3), (78, -512, 0.3), (46, -380), (18, -190), (28, 0, 0.2)])
    d.form(trunk, "wood", 7)
    with d.inside(trunk):
        for i in range(9):
            y = -50 - i * 54
            d.line(line((-40 + i * 9, y), (6 + i * 10, y + 15), (50 + i * 9, y)), shade("wood", 0.2), 6)
    for turn, long in ((-104, 250), (-66, 270), (-22, 220), (24, 230), (66, 270), (106, 240)):
        with d.placed(66, -516, turn):
            frond = smooth([(0, 0, 0.2), (46, -long * 0.4), (30, -long * 0.8), (-26, -long, 0.2), (-20, -long * 0.6), (-26, -long * 0.25)])
            d.form(frond, ("forest", "leaf")[turn % 4 == 0], 6)
            d.line(line((0, -8), (12, -long * 0.5), (-18, -long * 0.92)), light("leaf", 0.4), 5)


def coral_bush(d):
    """A little reef that stands on the sand."""
    d.contact(0, 2, 80, 9)
    for x, turn, high, colour in ((-40, -18, 130, "rose"), (40, 20, 120, "coral"), (0, 0, 170, "raspberry")):
        with d.placed(x, 0, turn):
            d.line(line((0, -4), (0.1, -high)), colour, 24)
            for s in (-1, 1):
                d.line(line((0, -high * 0.42), (s * 26, -high * 0.56), (s * 30, -high * 0.8)), colour, 17)
            d.line(line((-4, -12), (-4.1, -high + 4)), light(colour, 0.5), 5, 0.8)
    for x in (-62, 58):
        d.form(oval(x, -9, 30, 16), "pearl", 4)


def hermit(look):
    """A big snail shell in which somebody may hide. `look` tells where the eyes look. None: there are no eyes."""
    def draw(d):
        d.room(-124, -206, 248, 208)
        d.contact(0, 2, 120, 12)
        d.form(smooth([(-112, 0, 0.3), (-116, -70), (-60, -160), (10, -200, 0.4), (70, -160), (116, -70), (110, 0, 0.3)]), "#f7c9a4", 10)
        for y, half in ((-150, 46), (-112, 80)):
            d.line(line((-half, y + 12), (0, y + 26), (half + 8, y + 6)), "#e99c7c", 12, 0.75)
        hole = smooth([(-74, -4, 0.2), (-80, -60), (0, -92), (80, -60), (74, -4, 0.2)])
        d.path(hole, down("#6b3a55", "#93506a"))
        d.path(hole, None, "#fff0dc", 9)
        if look is not None:
            for s in (-1, 1):
                if look == "shut":
                    d.line(line((s * 27 - 12, -40), (s * 27, -34), (s * 27 + 12, -40)), "white", 5)
                    continue
                d.flat(oval(s * 27, -42, 15, 17), "white")
                d.flat(oval(s * 27 + look * 6, -41, 7.5, 9.5), "ink")
    return draw


def whale(d):
    """A whale far out in the bay. The pivot is at the water's surface."""
    for x, top in ((-26, -96), (-6, -108), (14, -94)):
        d.line(line((-6, -56), (x * 0.7 - 2, top + 12), (x * 1.5, top + 8)), "white", 7, 0.9)
    body = smooth([(-96, 6, 0.2), (-92, -34), (-40, -62), (30, -44), (76, -10), (104, -36, 0.4), (98, -64, 0.3), (124, -48), (150, -62, 0.3), (138, -26), (110, 6, 0.2)])
    d.form(body, "ocean", 6)
    with d.inside(body):
        d.path(smooth([(-110, -12), (-40, -2), (60, 10), (60, 30), (-110, 30)]), "#d9f0fa")
    d.flat(oval(-58, -25, 5, 7), "ink")
    d.path(oval(-46, -10, 12, 7), glow("coral", 0.8))
    d.line(smooth([(-130, 6), (-80, 1), (-20, 8), (40, 2), (100, 8), (160, 4)], closed=False), "white", 8, 0.9)


PICTURES = {"Whale": whale, "Sky": sky("#8dd0ee", "#c3ebf2", "#fdf3e4", "#ffe0cf"), "SkyNight": sky("#24306e", "#3f559f", "#7d83c2", "#c7a9cc"), "Bay": bay, "Beach": beach, "Palm": palm, "CoralBush": coral_bush,
            "Hermit": hermit(None), "HermitPeep": hermit(0), "HermitPeepLeft": hermit(-1), "HermitPeepRight": hermit(1), "HermitBlink": hermit("shut")}

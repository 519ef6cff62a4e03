"""The water, distant towers, and the ground. Pictures that are 20 units wide are repeated side by side."""
import math

from beach.land import endless
from colours import light, mix, shade
from drawing import Gradient, down, glow
from shapes import box, line, oval, polygon, smooth, star

WATER = ("#8eeee0", "#48c9d3", "#2c9fc6", "#3079b4")
SAND = ("#ffeccb", "#f6d6a8", "#e3b892")


def water(d):
    endless(d)
    d.path(box(-1005, -1140, 2010, 1160), down(*WATER))
    rays(d, "white", 0.3)


def water_night(d):
    endless(d)
    d.path(box(-1005, -1140, 2010, 1160), down("#3d5fb0", "#2f4b9b", "#2b3a86", "#2d2f70"))
    rays(d, "#c9d6ff", 0.2)


def rays(d, colour, strength):
    for x, wide, low in ((-820, 90, 900), (-560, 46, 700), (-180, 120, 980), (150, 56, 760), (420, 100, 900), (770, 60, 700)):
        d.path(polygon([(x, -1140), (x + wide, -1140), (x + wide * 1.7 - 150, -1140 + low), (x - wide * 0.7 - 150, -1140 + low)]),
               Gradient([(colour, strength), (colour, 0)]))


def waves(d):
    """The water's surface from below, 20 units wide."""
    endless(d)
    for shift, high, colour in ((44, 16, "#b4f3e8"), (22, 11, "#e0fbf3")):
        edge = [(-1000 + i * 100, shift + math.sin(i * math.tau / 5) * high + math.sin(i * math.tau / 20 * 3) * 5) for i in range(-1, 22)]
        with d.inside(box(-1005, -30, 2010, 120)):
            d.path(smooth([(-1100, -40, 0)] + edge + [(1100, -40, 0)]), colour)


def tower(d, x, y, wide, high, wall, roof, lit=True):
    """A round tower with a roof like a shell."""
    d.form(polygon([(x - wide * 0.44, y - high), (x + wide * 0.44, y - high), (x + wide / 2, y), (x - wide / 2, y)]), wall, wide * 0.07)
    peak = smooth([(x, y - high - wide * 1.15, 0.2), (x + wide * 0.3, y - high - wide * 0.62), (x + wide * 0.62, y - high + 6, 0.2), (x + wide * 0.3, y - high + 16),
                   (x, y - high + 6), (x - wide * 0.3, y - high + 16), (x - wide * 0.62, y - high + 6, 0.2), (x - wide * 0.3, y - high - wide * 0.62)])
    d.form(peak, roof, wide * 0.07)
    with d.inside(peak):
        for s in (-0.34, 0, 0.34):
            d.line(line((x, y - high - wide * 1.1), (x + s * wide, y - high + 14)), light(roof, 0.4), wide * 0.035, 0.8)
    if lit:
        for i in range(max(1, int(high / (wide * 1.1)))):
            yy = y - high + wide * (0.55 + i * 1.05)
            d.form(smooth([(x - wide * 0.13, yy + wide * 0.2, 0.1), (x - wide * 0.13, yy - wide * 0.08), (x, yy - wide * 0.22), (x + wide * 0.13, yy - wide * 0.08), (x + wide * 0.13, yy + wide * 0.2, 0.1)]), "butter", 2)


def city(night):
    """Distant towers, pale in the water."""
    def draw(d):
        endless(d)
        haze = "#3c4f9f" if night else "#5cc6d2"
        for i, (x, wide, high) in enumerate(((-860, 120, 330), (-740, 90, 220), (-560, 150, 430), (-420, 100, 270), (-100, 110, 250), (20, 160, 380), (160, 90, 230),
                                             (430, 120, 300), (560, 170, 470), (700, 110, 280), (860, 90, 200))):
            tower(d, x, 40, wide, high, mix("mint", haze, 0.72), mix("sky" if i % 2 else "lilac", haze, 0.5), False)
            d.flat(oval(x, 40 - high * 0.62, wide * 0.12, wide * 0.18), "butter" if night else light(haze, 0.45), 0.9)
        hill = [(-1100, 10), (-1000, 0), (-700, -70), (-350, -10), (0, -60), (350, -6), (650, -80), (1000, 0), (1100, 10), (1100, 140, 0), (-1100, 140, 0)]
        with d.inside(box(-1005, -300, 2010, 500)):
            d.path(smooth(hill), mix(haze, "#2c8fb8" if not night else "#2b3a86", 0.5))
    return draw


def reef(night):
    """Columns and kelp, nearer than the towers."""
    def draw(d):
        endless(d)
        deep = "#27357f" if night else "#2f8fb4"
        for x, high, broken in ((-840, 420, 0), (-250, 300, 1), (-120, 470, 0), (640, 480, 0), (780, 260, 1)):
            colour = mix("pearl", deep, 0.5)
            d.form(box(x - 36, -high, 72, high + 40, 6), colour, 9)
            for s in (-16, 4, 22):
                d.line(line((x + s, -high + 14), (x + s + 0.1, 20)), shade(colour, 0.12), 5)
            if broken:
                d.form(smooth([(x - 40, -high + 12), (x - 18, -high - 16), (x + 8, -high + 2), (x + 40, -high + 14)]), colour, 3)
            else:
                d.form(box(x - 54, -high - 26, 108, 30, 12), light(colour, 0.2), 5)
        for x, high, colour in ((-960, 300, "teal"), (-690, 260, "forest"), (-640, 350, "teal"), (60, 300, "forest"), (110, 220, "teal"), (330, 330, "teal"), (380, 240, "forest"), (905, 320, "forest")):
            tint = mix(colour, deep, 0.45)
            d.line(smooth([(x, 30), (x + 16, -high * 0.25), (x - 12, -high * 0.5), (x + 14, -high * 0.75), (x, -high)], closed=False), tint, 12)
            for i in range(1, 7):
                s = 1 if i % 2 else -1
                y = -high * i / 7
                with d.placed(x, y, s * 50):
                    d.flat(oval(0, -22, 11, 26), tint)
    return draw


def sand(d):
    endless(d)
    edge = [(-1000 + i * 125, -206 + math.sin(i * math.tau / 8) * 9 + math.sin(i * math.tau / 4 + 1) * 5) for i in range(-1, 18)]
    with d.inside(box(-1005, -260, 2010, 300)):
        d.path(smooth([(-1200, 60, 0)] + edge + [(1200, 60, 0)]), down(*SAND))
        d.line(smooth(edge, closed=False), "white", 9, 0.6)
    for i in range(24):
        x, y = -930 + (i * 433) % 1860, -176 + (i * 41) % 170
        half = 30 + (i * 17) % 40
        d.line(smooth([(x - half, y), (x - half / 2, y - 6), (x, y), (x + half / 2, y - 6), (x + half, y)], closed=False), shade(SAND[1], 0.14), 5, 0.45)
    for i in range(7):
        # Ripples of light on the ground.
        x, y = -880 + i * 283, -150 + (i * 53) % 110
        d.line(smooth([(x - 90, y), (x - 40, y + 14), (x, y), (x + 44, y + 16), (x + 96, y + 2)], closed=False), "white", 7, 0.4)
    for x, y, colour, turn in ((-640, -70, "coral", 12), (330, -36, "lilac", -20), (810, -110, "marigold", 30)):
        with d.placed(x, y, turn):
            d.form(star(0, 0, 20, 10, 5, r=6), mix(colour, "sand", 0.15), 3)


def mosaic(d):
    """A path of coloured stones."""
    for i in range(26):
        x = -520 + i * 41.6
        d.form(box(x - 17, -16 + abs(i - 12.5) * 0.3, 34, 20, 8), ("mint", "cream", "blush", "cream")[i % 4], 3)
        d.form(box(x - 19 + 10, 10 + abs(i - 12.5) * 0.3, 36, 24, 9), ("cream", "sky", "cream", "butter")[i % 4], 3)


PICTURES = {"Water": water, "WaterNight": water_night, "Waves": waves, "City": city(False), "CityNight": city(True), "Reef": reef(False), "ReefNight": reef(True),
            "Sand": sand, "Mosaic": mosaic}

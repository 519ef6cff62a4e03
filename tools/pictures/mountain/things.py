"""Things in the hut, and equipment for a climb."""
from colours import light, shade
from drawing import down, glow
from home.parts import leaf
from shapes import box, heart, line, oval, polygon, smooth, star


def bolster(d):
    """A long knitted pillow with tassels."""
    for s in (-1, 1):
        d.line(line((s * 66, -24), (s * 84, -14)), "marigold", 7)
        d.line(line((s * 66, -24), (s * 86, -26)), "marigold", 7)
    shape = smooth([(-68, -24), (-58, -46), (0, -50), (58, -46), (68, -24), (58, -2), (0, 1), (-58, -2)])
    d.form(shape, "teal", 6)
    with d.inside(shape):
        for x in (-40, 40):
            d.path(box(x - 9, -60, 18, 70), "#fff3e0")
        d.form(star(0, -24, 18, 7, 6, r=2), "#fff3e0", 0, glint=0)


def photo(d):
    """A framed photo of the bear as a cub."""
    d.line(line((14, -40), (34, -2)), "walnut", 8)
    d.form(polygon([(-42, -92, 7), (42, -92, 7), (46, 0, 7), (-46, 0, 7)]), "oak", 5)
    d.path(box(-33, -82, 66, 72, 5), down("#a9d5f8", "#f6e6f2"))
    with d.inside(box(-33, -82, 66, 72, 5)):
        for s in (-1, 1):
            d.form(oval(s * 17, -58, 9), "#fbfcff", 2, glint=0)
        d.form(oval(0, -38, 25, 23), "#fbfcff", 4, glint=0)
        d.stamp(oval(0, 0, 3), "ink", [(-9, -42), (9, -42)])
        d.flat(oval(0, -34, 5, 3.5), "ink")
        d.line(line((-6, -27), (0, -24), (6, -27)), "ink", 2.6)


def vase(d):
    d.form(smooth([(-20, -88, 0.3), (0, -84), (20, -88, 0.3), (14, -70), (34, -38), (22, -4, 0.4), (-22, -4, 0.4), (-34, -38), (-14, -70)]), "#8ec9f2", 5)
    d.form(star(0, -34, 15, 6, 6, r=2), "white", 0, glint=0)
    d.point("top", 0, -84)


def edelweiss(d):
    d.line(smooth([(0, 0), (4, -40), (0, -78)], closed=False), "forest", 6)
    leaf(d, 2, -22, 34, 60, "leaf")
    leaf(d, 2, -34, 30, -58, "leaf")
    for r, tips, turn in ((34, 7, -90), (23, 7, -64)):
        d.form(star(0, -88, r, r * 0.46, tips, turn=turn, r=5), "#fdfbf2", 3, glint=0)
    d.stamp(oval(0, 0, 4.5), "butter", [(0, -88), (-7, -92), (7, -92), (-5, -82), (5, -82)])


def candle(colour, mark, tone="white"):
    def draw(d):
        d.line(line((0, -95), (0, -84)), "ink", 3)
        d.form(box(-20, -86, 40, 82, 8), colour, 5)
        d.form(smooth([(-20, -80), (-10, -88), (20, -82), (19, -62, 0.6), (10, -72), (0, -56, 0.6), (-9, -72), (-19, -66)]), light(colour, 0.4), 2)
        d.flat(mark, tone)
        d.form(smooth([(-34, -10, 0.4), (34, -10, 0.4), (22, 1), (-22, 1)]), "butter", 3)
    return draw


def candle_flame(d):
    d.path(oval(0, -104, 32), glow("butter", 0.5))
    d.form(smooth([(0, -126, 0.2), (9, -104), (0, -94), (-9, -104)]), "marigold", 0, glint=0)
    d.flat(smooth([(0, -114, 0.2), (4, -102), (0, -97), (-4, -102)]), "#fff7c9")


def alpenstock(d):
    """A long walking stick with an iron tip."""
    d.line(line((0, -20), (0, -200)), shade("walnut", 0.2), 13)
    d.line(line((-2, -20), (-2, -200)), "wood", 8)
    d.form(polygon([(-6, -26, 2), (6, -26, 2), (0, 0, 2)]), "stone", 2)
    d.line(smooth([(2, -176), (30, -160), (26, -124), (3, -116)], closed=False), "cherry", 6)
    d.form(box(-9, -190, 18, 20, 4), "cherry", 2)
    d.form(oval(0, -208, 15), "walnut", 4)
    d.point("handLeft", 0, -110)
    d.point("handRight", 0, -110)


def trophy(d):
    """A prize for the bravest ride: a golden cup with a star of snow."""
    for s in (-1, 1):
        d.line(smooth([(s * 34, -98), (s * 58, -96), (s * 54, -62), (s * 26, -54)], closed=False), shade("butter", 0.25), 9)
        d.line(smooth([(s * 34, -100), (s * 56, -97), (s * 52, -64), (s * 26, -56)], closed=False), "butter", 5)
    d.form(box(-9, -50, 18, 28, 4), "marigold", 3)
    d.form(smooth([(-42, -112, 0.2), (0, -106), (42, -112, 0.2), (34, -66), (0, -42), (-34, -66)]), "butter", 6)
    d.form(star(0, -82, 17, 7, 6, r=2), "white", 0, glint=0)
    d.form(box(-32, -26, 64, 26, 6), "cherry", 4)


PICTURES = {"Bolster": bolster, "Photo": photo, "Vase": vase, "Edelweiss": edelweiss,
            "CandleGreen": candle("leaf", star(0, -32, 12, 6, r=2)), "CandlePurple": candle("plum", heart(0, -32, 22)), "CandleWhite": candle("#f4efe6", heart(0, -32, 22), "cherry"),
            "CandleFlame": candle_flame, "Alpenstock": alpenstock, "Trophy": trophy}

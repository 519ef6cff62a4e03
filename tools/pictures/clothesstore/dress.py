"""The fitting room: a ball gown as high as the house, with a room behind a curtain in its skirt. Its pictures have their
pivot at the gown's foot. The room's floor is 0.2 units higher."""
import math

from colours import light, shade
from drawing import down, glow
from home.parts import gleams
from shapes import box, heart, line, oval, polygon, smooth, star

HALF, HIGH = 158, 412     # half the width, and the height, of the skirt's doorway, in pixels
SILK, TRIM = "#e0568f", "butter"


def scallops(d, x1, x2, y, colour, count, deep=26):
    step = (x2 - x1) / count
    for i in range(count):
        x = x1 + i * step
        d.form(smooth([(x, y - 10, 0), (x + step, y - 10, 0), (x + step * 0.9, y + deep * 0.5), (x + step / 2, y + deep), (x + step * 0.1, y + deep * 0.5)]), colour, 2.5)


def hanger(d):
    """The hanger at the mirror's upper edge, for clothes to try on."""
    d.line(smooth([(0, -330), (10, -318), (0, -306), (0, -296)], closed=False), "stone", 5)
    d.form(smooth([(0, -302, 0.3), (50, -276), (46, -264, 0.3), (0, -282), (-46, -264, 0.3), (-50, -276)]), "wood", 3)


def gown(d):
    """The gown with the fitting room in its skirt, but without the curtain."""
    d.contact(0, 2, 345, 16)
    d.form(oval(0, -8, 336, 30), "white", 5, glint=0)
    d.form(oval(0, -14, 316, 22), "marigold", 3)
    skirt = smooth([(-58, -560, 0), (58, -560, 0), (150, -500), (262, -350), (318, -150), (330, -34, 0.2), (0, -14), (-330, -34, 0.2), (-318, -150), (-262, -350), (-150, -500)])
    d.form(skirt, SILK, 12)
    with d.inside(skirt):
        for k in (-5, -4, -3, 3, 4, 5):
            d.line(line((k * 12, -560), (k * 42, -360), (k * 64, -10)), shade(SILK, 0.16), 8, 0.6)
            d.line(line((k * 12 + 8, -560), (k * 42 + 14, -360), (k * 64 + 16, -10)), light(SILK, 0.35), 5, 0.5)
        d.stamp(star(0, 0, 13, 6, r=2), TRIM, [(s * x, y) for s in (-1, 1) for x, y in ((196, -330), (232, -210), (196, -120), (276, -90), (262, -270))])
    for s in (-1, 1):
        scallops(d, s * 246 - 78, s * 246 + 78, -34, "white", 4)
    # the bodice, with puffed sleeves and a bow
    for s in (-1, 1):
        d.form(smooth([(s * 60, -722), (s * 118, -742), (s * 148, -692), (s * 122, -640), (s * 70, -646)]), light(SILK, 0.3), 7)
        d.form(box(s * 106 - 34, -652, 68, 20, 9), TRIM, 3)
    d.form(smooth([(-62, -738, 0.3), (-28, -716), (0, -708), (28, -716), (62, -738, 0.3), (78, -676), (52, -562, 0.2), (0, -540), (-52, -562, 0.2), (-78, -676)]), SILK, 8)
    for i in range(3):
        d.form(oval(0, -684 + i * 36, 8), TRIM, 2)
    d.form(box(-24, -790, 48, 82, (14, 14, 4, 4)), "#f6d7b0", 4)
    d.form(oval(0, -800, 26, 18), "walnut", 4)
    # the little room
    opening = box(-HALF, -HIGH, HALF * 2, HIGH - 18, (HALF, HALF, 4, 4))
    d.path(opening, down("#8c3f74", "#c26a94", "#f0a9b4"))
    with d.inside(opening):
        for x in range(-150, 160, 50):
            d.line(line((x, -HIGH), (x + 0.1, -40)), "#ffd3dc", 7, 0.25)
        d.path(oval(0, -360, 210, 150), glow("#fff0b8", 0.75))
        glass = box(-70, -330, 140, 268, 60)
        d.path(glass, down("#e6fbff", "#aee0ee"))
        gleams(d, glass, -56, -310, 130, 0.55)
        d.path(glass, None, TRIM, 9)
        d.path(polygon([(-170, -18), (170, -18), (128, -64), (-128, -64)]), "#f8dcb8")
        hanger(d)
    d.form(oval(0, -384, 17), "#fffbe2", 2, glint=0)
    d.path(opening, None, "white", 11)


def curtain(part):
    """The curtain. `part` closes it, from 0 to 1. It ends above the floor, so that a friend's feet can be seen and pulled."""
    def draw(d):
        d.room(-HALF, -HIGH, HALF * 2, HIGH - 60)
        for s in (-1, 1):
            inner = 122 * (1 - part)                       # pixels from the middle to the curtain's edge
            low = 132 * (1 - part)
            cloth = smooth([(s * 160, -360, 0), (s * 140, -394), (s * (inner * 0.8 + 6), -404, 0), (s * inner, -300), (s * (low + 8 * (1 - part)), -180),
                            (s * low, -70, 0.2), (s * 160, -64, 0)], pull=0.8)
            d.form(cloth, "teal", 6)
            with d.inside(cloth):
                for i in range(1, 6):
                    u = i / 6
                    d.line(line((s * (160 - (160 - inner) * u), -400), (s * (160 - (160 - inner) * u) + 3, -240), (s * (160 - (160 - low) * u), -66)), shade("teal", 0.2), 5, 0.8)
                if part > 0.5:
                    d.stamp(heart(0, 0, 26), "#bdf0e4", [(s * x, y) for x, y in ((44, -330), (104, -270), (44, -210), (104, -150), (44, -104))])
            if part < 0.3:
                d.form(box(s * 146 - 20, -196, 40, 15, 6), TRIM, 2.5)
    return draw


def valance(d):
    """The cloth over the curtain's upper edge."""
    for i in range(9):
        a = math.radians(-80 + i * 20)
        x, y = math.sin(a) * 150, -254 - math.cos(a) * 150
        d.form(oval(x, y, 33), ("white", "#ffc2d4")[i % 2], 4, glint=0.05)
    with d.placed(0, -424):
        for s in (-1, 1):
            d.form(smooth([(0, 0, 0), (s * 36, -34), (s * 78, -26), (s * 76, 18), (s * 34, 20)]), TRIM, 4)
            d.form(smooth([(0, 4, 0), (s * 16, 10), (s * 40, 62), (s * 16, 58)]), "marigold", 3)
        d.form(oval(0, 0, 18, 16), "marigold", 3)


def hat_box_body(d):
    d.form(box(-78, -92, 156, 92, (4, 4, 22, 22)), "mint", 6)
    for x in range(-60, 70, 30):
        d.line(line((x, -84), (x + 0.1, -8)), "white", 9, 0.7)


def hat_box(eyes):
    """A round box whose lid moves. `eyes` tells where the eyes in it look, from -1 to 1. None hides them."""
    def draw(d):
        d.contact(0, 0, 84, 6)
        hat_box_body(d)
        lift = 0 if eyes is None else 26
        if lift:
            d.flat(box(-72, -120, 144, 32, 6), "#3f2c50")
            for s in (-1, 1):
                d.flat(oval(s * 24 + eyes * 12, -104, 12, 11), "white")
                d.flat(oval(s * 24 + eyes * 17, -103, 6), "ink")
        with d.placed(0, -90 - lift, 4 if lift else 0):
            d.form(box(-86, -34, 172, 38, 13), "coral", 5)
            for s in (-1, 1):
                d.form(smooth([(0, -34, 0), (s * 20, -66), (s * 52, -58), (s * 42, -36)]), TRIM, 3)
    return draw


def hat_box_open(d):
    """The hat box after the hidden friend was found, with only paper in it."""
    d.contact(0, 0, 84, 6)
    for i, (x, y, r) in enumerate(((-60, -142, 40), (58, -144, 42), (0, -160, 48), (-78, -108, 32), (78, -108, 32), (-30, -112, 42), (34, -114, 42))):
        d.form(oval(x, y, r), ("white", "#ffd9e2")[i % 2], 5, glint=0)
    hat_box_body(d)
    d.form(box(-88, -98, 176, 22, 9), light("mint", 0.3), 3)


PICTURES = {"Gown": gown, "Valance": valance, "HatBox": hat_box(None), "HatBoxPeep": hat_box(0), "HatBoxPeepLeft": hat_box(-1), "HatBoxPeepRight": hat_box(1),
            "HatBoxOpen": hat_box_open}
PICTURES |= {f"Curtain{i + 1}": curtain(i / 5) for i in range(6)}

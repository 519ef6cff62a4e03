"""The big elephant, whose trunk is a slide from its back, and its calf, which is a shower."""
import math

from colours import light, shade
from drawing import down
from shapes import box, flower, heart, line, oval, smooth, star

SKIN = "#f59ab8"
# The way of the riders down the trunk, and the trunk's width at each point.
WAY = [(70, -560), (190, -548), (300, -486), (390, -388), (480, -292), (590, -226), (700, -208), (790, -226)]
WIDTHS = (60, 118, 128, 120, 108, 98, 92, 96)


def ribbon(points, above, below):
    """Returns the outline of a band along `points`. `above` and `below` are its widths on both sides."""
    upper, lower = [], []
    for i, (x, y) in enumerate(points):
        a, b = points[max(0, i - 1)], points[min(len(points) - 1, i + 1)]
        long = math.hypot(b[0] - a[0], b[1] - a[1])
        nx, ny = (b[1] - a[1]) / long, -(b[0] - a[0]) / long
        upper.append((x + nx * above[i], y + ny * above[i]))
        lower.append((x - nx * below[i], y - ny * below[i]))
    return smooth([(*upper[0], 0.5), *upper[1:-1], (*upper[-1], 0.5), (*lower[-1], 0.5), *reversed(lower[1:-1]), (*lower[0], 0.5)])


def leg(d, x, colour, wide=104):
    d.form(smooth([(x - wide * 0.46, -200), (x, -262), (x + wide * 0.46, -200), (x + wide * 0.5, -60), (x + wide * 0.58, -6, 0.4), (x, 4), (x - wide * 0.58, -6, 0.4), (x - wide * 0.52, -60)]), colour, 8)
    for k in (-1, 0, 1):
        d.form(oval(x + k * wide * 0.32, -8, 13, 12), "#fff0e4", 2)


def body(d):
    d.contact(-90, 0, 330, 22)
    # The ladder up to its back.
    for x in (-470, -396):
        d.line(line((x, -4), (x + 130, -520)), "#e6ebf5", 17)
    for k in range(6):
        d.line(line((-452 + k * 21, -70 - k * 82), (-380 + k * 21, -70 - k * 82)), "coral", 15)
    d.line(smooth([(-310, -400), (-370, -380), (-376, -320), (-352, -280)], closed=False), shade(SKIN, 0.12), 17)
    d.form(smooth([(-352, -262), (-380, -236), (-350, -222), (-332, -250)]), "#e2678f", 4)
    leg(d, -150, shade(SKIN, 0.16))
    leg(d, 66, shade(SKIN, 0.16))
    d.form(smooth([(-338, -330), (-300, -470), (-180, -548), (-20, -560), (110, -520), (160, -380), (130, -220), (40, -160), (-240, -160), (-320, -220)]), SKIN, 20)
    leg(d, -250, SKIN, 118)
    leg(d, -26, SKIN, 118)
    # The cloth on its back.
    cloth = smooth([(-262, -512, 0.3), (-150, -560), (20, -566, 0.3), (44, -460), (36, -330, 0.2), (-100, -306), (-246, -330, 0.2), (-276, -420)])
    d.form(cloth, "#38b6b0", 10)
    with d.inside(cloth):
        d.line(smooth([(-290, -352), (-100, -326), (60, -350)], closed=False), "#ffd15c", 22)
        for x in range(-250, 60, 50):
            d.form(oval(x, -400 + abs(x + 105) * -0.05, 13), "#ffe6a8", 2)
    d.form(heart(-106, -440, 92), "#ff8a80", 6)
    for x in range(-236, 50, 44):
        y = -324 + 16 * math.cos((x + 100) / 120) - 12
        d.form(oval(x, y + 26, 10, 17), "#ffb640", 3)


def head(eyes):
    """The head with the trunk, down which water runs."""
    def draw(d):
        far = ribbon([(x, y + 10) for x, y in WAY[1:]], [w * 0.36 for w in WIDTHS[1:]], [w * 0.62 for w in WIDTHS[1:]])
        d.form(far, SKIN, 12)
        d.form(smooth([(60, -440), (84, -548), (180, -570), (290, -540), (332, -440), (290, -330), (190, -290), (96, -330)]), SKIN, 16)
        d.path(ribbon([(x, y - 4) for x, y in WAY], [w * 0.3 for w in WIDTHS], [w * 0.12 for w in WIDTHS]), "#7fe0ec")
        d.line(smooth([(x, y - 20) for x, y in WAY], closed=False), "white", 8, 0.85)
        # The end of the trunk, from which the water flows.
        d.form(oval(792, -226, 24, 46), shade(SKIN, 0.22), 4)
        d.flat(oval(795, -228, 14, 32), "#6fd6e6")
        d.form(smooth([(232, -350), (300, -316), (356, -330, 0.3), (318, -284), (240, -296)]), "#fff6e6", 5)
        d.line(line((130, -334), (176, -306), (226, -326)), shade(SKIN, 0.45), 8)
        d.path(oval(150, -372, 36, 24), "#ff7f9d", opacity=0.5)
        if eyes == "shut":
            d.line(line((182, -428), (206, -414), (230, -428)), shade(SKIN, 0.5), 9)
        else:
            d.flat(oval(206, -424, 21, 26), "ink")
            d.flat(oval(199, -433, 8.5), "white")
            d.flat(oval(213, -412, 4), "white")
        for x, y in ((226, -466), (206, -472)):
            d.line(line((x, y), (x + 6, y - 15)), shade(SKIN, 0.45), 5)
        d.room(50, -620, 790, 340)
    return draw


def trunk_front(d):
    """The front edge of the slide, in front of the riders."""
    rim = [(x, y + 26) for x, y in WAY[2:]]
    d.form(ribbon(rim, [w * 0.1 for w in WIDTHS[2:]], [w * 0.46 for w in WIDTHS[2:]]), SKIN, 10)
    d.line(smooth([(x, y + 20) for x, y in WAY[2:]], closed=False), light(SKIN, 0.5), 7)
    for (x, y), (u, v) in zip(rim[1:-1], rim[2:]):
        for t in (0.15, 0.65):
            px, py = x + (u - x) * t, y + (v - y) * t
            long = math.hypot(u - x, v - y)
            nx, ny = -(v - y) / long, (u - x) / long
            d.line(line((px + nx * 14, py + ny * 14), (px + nx * 27 - (u - x) / long * 6, py + ny * 27), (px + nx * 40, py + ny * 40)), shade(SKIN, 0.2), 6)


def ear(d):
    """An ear. The pivot is its upper end, around which it flaps."""
    d.form(smooth([(20, -20), (-60, -66), (-160, -50), (-196, 40), (-160, 150), (-80, 196), (-10, 130), (26, 50)]), shade(SKIN, 0.07), 14)
    d.form(smooth([(-4, 6), (-64, -28), (-134, -14), (-158, 44), (-130, 124), (-78, 150), (-26, 96)]), "#ffc3d2", 8)


# The calf

LILAC = "#b7a5ea"


def calf(look):
    """The calf, which sits on its hind legs with its trunk in the air."""
    def draw(d):
        d.contact(0, 0, 130, 12)
        d.line(smooth([(-110, -40), (-146, -60), (-140, -96)], closed=False), shade(LILAC, 0.14), 11)
        d.form(smooth([(-116, -60), (-104, -170), (-40, -230), (50, -210), (90, -120), (76, -10, 0.5), (0, 4), (-96, -6, 0.5)]), LILAC, 13)
        d.form(smooth([(-30, -60), (-20, -150), (30, -170), (60, -110), (50, -30), (0, -16)]), "#ddd2fa", 7, glint=0)
        for x in (-84, 66):
            d.form(smooth([(x - 46, 0, 0.4), (x - 40, -42), (x, -58), (x + 42, -40), (x + 48, 0, 0.4)]), LILAC, 7)
            for k in (-1, 0, 1):
                d.form(oval(x + k * 22, -6, 10, 9), "#fff0e4", 2)
        # The trunk, above the head and to the front.
        way = [(50, -280), (110, -290), (150, -340), (160, -420), (190, -490), (246, -512), (290, -484)]
        d.form(ribbon(way, (34, 34, 32, 30, 28, 27, 30), (34, 34, 32, 30, 28, 27, 30)), LILAC, 8)
        for x, y, turn in ((150, -372, 80), (160, -420, 84), (172, -458, 62)):
            with d.placed(x, y, turn=turn - 90):
                d.line(line((-16, 0), (0, 5), (16, 0)), shade(LILAC, 0.2), 5)
        d.form(oval(300, -476, 32, 18), shade(LILAC, 0.25), 3)
        d.form(smooth([(-84, -270), (-70, -350), (0, -384), (74, -350), (92, -270), (50, -206), (-40, -206)]), LILAC, 12)
        d.form(smooth([(-40, -330), (-110, -370), (-176, -330), (-176, -250), (-120, -206), (-56, -236)]), shade(LILAC, 0.08), 9)
        d.form(smooth([(-60, -316), (-110, -340), (-148, -310), (-146, -260), (-112, -236), (-70, -258)]), "#ffc3d2", 5)
        if look == "glad":
            d.line(line((14, -286), (34, -308), (54, -286)), shade(LILAC, 0.5), 8)
        else:
            d.flat(oval(34, -294, 14, 18), "ink")
            d.flat(oval(29, -300, 5.6), "white")
        d.path(oval(10, -250, 22, 14), "#ff8fae", opacity=0.55)
        d.line(line((24, -236), (48, -222), (72, -240)), shade(LILAC, 0.45), 6)
        # A bathing cap with a flower.
        d.form(smooth([(-76, -320, 0.3), (-50, -386), (6, -410), (60, -384), (80, -330, 0.3), (0, -352)]), "#ffd15c", 7)
        d.form(flower(-24, -386, 26, 5, 0.34), "#ff8a80", 4)
        d.room(-190, -545, 540, 560)
    return draw


PICTURES = {"Elephant": body, "ElephantHead": head("open"), "ElephantBlink": head("shut"), "ElephantTrunk": trunk_front, "ElephantEar": ear, "Calf": calf("calm"), "CalfGlad": calf("glad")}

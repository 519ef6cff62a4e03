"""The potter's camp: a kiln like a face that bakes pots in its mouth, a wheel, a stall with paints, and an elephant that turns
pots into clay again."""
import math

from colours import light, mix, shade
from desert.pots import BANDS, BODIES, RAW
from drawing import Gradient, down
from home.parts import board, leg, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star

CLAY = "#e58e62"
MOUTH = smooth([(-138, -62, 0.3), (-142, -180), (-96, -264), (0, -288), (96, -264), (142, -180), (138, -62, 0.3)])


def kiln(d):
    """A round oven with a wide mouth. Pots lie on its tongue."""
    d.contact(0, 2, 280, 16)
    for s in (-1, 1):
        d.form(smooth([(s * 130, 0), (s * 150, -56), (s * 220, -62), (s * 258, -24), (s * 244, 2)]), shade(CLAY, 0.1), 8)
    d.form(smooth([(-70, -520, 0.4), (-60, -640, 0.4), (60, -640, 0.4), (70, -520, 0.4)]), CLAY, 9)
    d.form(box(-78, -664, 156, 40, 18), light(CLAY, 0.2), 6)
    d.form(smooth([(-226, -8, 0.4), (-252, -170), (-214, -380), (-112, -520), (0, -552), (112, -520), (214, -380), (252, -170), (226, -8, 0.4), (0, 6)]), CLAY, 18)
    for s in (-1, 1):
        for x, y in ((196, -100), (206, -190), (190, -280)):
            d.flat(oval(s * x, y, 12), "butter", 0.85)
    d.path(MOUTH, down("#4b2440", "#7b2f45", "#b04a46"))
    with d.inside(MOUTH):
        for x, high, colour in ((-92, 96, "coral"), (-40, 140, "tangerine"), (24, 120, "coral"), (82, 136, "tangerine")):
            d.path(smooth([(x - 44, -60), (x - 30, -60 - high * 0.5), (x + 4, -60 - high, 0.2), (x + 28, -60 - high * 0.5), (x + 44, -60)]), colour, opacity=0.55)
        d.form(smooth([(-150, -40), (-120, -92), (0, -104), (120, -92), (150, -40)]), "#f08a8a", 6, glint=0.2)


def kiln_front(d):
    """The kiln's lower lip, which hides the feet of the pots in its mouth."""
    d.form(smooth([(-164, -74, 0.4), (-110, -62), (0, -54), (110, -62), (164, -74, 0.4), (168, -38), (110, -18), (0, -12), (-110, -18), (-168, -38)]), light(CLAY, 0.14), 7)


def kiln_eyes(mood):
    def draw(d):
        for s in (-1, 1):
            x = s * 84
            if mood == "glad":
                d.line(line((x - 30, -12), (x, -38), (x + 30, -12)), shade(CLAY, 0.62), 11)
            else:
                d.form(oval(x, -20, 36, 39), "white", 4, glint=0)
                d.flat(oval(x - s * 5, -10 if mood == "down" else -20, 21, 24), "ink")
                d.flat(oval(x - s * 5 - 7, -20 if mood == "down" else -31, 7.5), "white")
            d.path(oval(s * 152, 36, 32, 20), "#ff6f6a", opacity=0.5)
            d.line(line((x - 24, -84), (x - s * 3, -96), (x + 24, -84)), shade(CLAY, 0.34), 9)
        d.room(-190, -104, 380, 168)
    return draw


def kiln_door(step):
    """The kiln's mouth. `step` 0: shut to bake, with cheeks full of fire. 4: open."""
    def draw(d):
        if step < 4:
            drop = (0, 60, 120, 180)[step]
            with d.inside(MOUTH):
                lid = smooth([(-160, -300, 0), (160, -300, 0), (160, -56 - drop, 0.4), (0, -36 - drop * 1.1), (-160, -56 - drop, 0.4)])
                d.form(lid, light(CLAY, 0.08), 10)
                if step == 0:
                    d.line(line((-104, -150), (0, -92), (104, -150)), shade(CLAY, 0.55), 13)
                    for s in (-1, 1):
                        d.path(oval(s * 74, -196, 46, 38), Gradient([("#ffd35a", 0.9), ("#ff8c3f", 0.5), ("#ff8c3f", 0)], radial=True))
        d.room(-142, -288, 284, 250)
    return draw


def wheel(d):
    """The bench of the potter's wheel, with a great treadle in the shape of a sun."""
    d.contact(0, 2, 170, 12)
    for s in (-1, 1):
        leg(d, s * 128, -112, 112, "wood", 24)
    board(d, -150, -130, 300, 26, "oak", 9)
    d.form(box(-13, -160, 26, 130, 6), "walnut", 4)


def treadle(step):
    """The treadle, which turns when a foot or a finger moves it."""
    def draw(d):
        turn = step * 15
        d.form(oval(0, 0, 84), shade("marigold", 0.1), 5)
        for i in range(8):
            a = math.radians(i * 45 + turn)
            with d.placed(math.cos(a) * 84, math.sin(a) * 84, i * 45 + turn + 90):
                d.form(smooth([(-17, 6, 0.4), (0, -24, 0.5), (17, 6, 0.4)]), "coral" if i % 2 else "marigold", 3)
        d.form(oval(0, 0, 72), "butter", 7)
        d.line(smooth([(6 * i * math.cos(i * 0.9 + turn * 0.05) * 0.72, 6 * i * math.sin(i * 0.9 + turn * 0.05) * 0.72) for i in range(1, 13)], closed=False), "tangerine", 8)
        d.room(-112, -112, 224, 224)
    return draw


def disc(step):
    """The plate on which the clay stands."""
    def draw(d):
        d.form(box(-92, -20, 184, 26, 13), "stone", 4)
        d.form(oval(0, -20, 92, 15), light("stone", 0.4), 2)
        for i in range(3):
            x = math.cos(math.radians(i * 60 + step * 20)) * 62
            d.flat(oval(x, -20 + (4 if i % 2 else -4), 10, 3), shade("stone", 0.16))
    return draw


def stall(d):
    """The potter's stall, open on all sides. Finished pots stand on its upper board."""
    d.contact(0, 2, 290, 14)
    for s in (-1, 1):
        d.form(box(s * 246 - 12, -640, 24, 640, 8), "wood", 5)
    board(d, -252, -338, 504, 22, "oak", 8)
    for x in (-200, 200):
        d.form(polygon([(x - 10, -318, 3), (x + 10, -318, 3), (x + 4, -282, 3), (x - 4, -282, 3)]), "wood", 2)
    d.path(box(-234, -322, 468, 18), shade("#f8d9a6", 0.3), opacity=0.22)


def stall_table(d):
    """The potter's table, with a cloth of tiles."""
    for s in (-1, 1):
        leg(d, s * 206, -130, 130, "wood", 26)
    top(d, -246, -158, 492, "oak", 20, 14)
    cloth = smooth([(-96, -146, 0.2), (96, -146, 0.2), (96, -62, 0.3), (48, -46), (0, -62, 0.3), (-48, -46), (-96, -62, 0.3)])
    d.form(cloth, "teal", 5, glint=0.2)
    with d.inside(cloth):
        d.stamp(star(0, 0, 16, 9, 8, r=1), "butter", [(x, y) for y in (-118, -76) for x in (-72, -24, 24, 72)])


def awning(d):
    """A striped awning with a scalloped edge, above the potter's table."""
    stripes = ("coral", "#fff4df")
    count, wide = 10, 58
    left = -count * wide / 2
    for i in range(count):
        x, colour = left + i * wide, stripes[i % 2]
        inner = 0.86
        d.form(polygon([(x * inner, -104, 0), ((x + wide) * inner, -104, 0), (x + wide + 0.6, 0, 0), (x, 0, 0)]), colour, 0.1, glint=0.15)
        d.form(smooth([(x, -3, 0), (x + wide, -3, 0), (x + wide - 3, 22), (x + wide / 2, 36), (x + 3, 22)]), colour, 3, glint=0.1)
    d.form(box(left * 0.88, -118, -left * 1.76, 22, 10), "wood", 4)
    for x in (left * 0.84, -left * 0.84):
        d.form(oval(x, -124, 16), "butter", 3)


def lantern_post(lit):
    """A lamp post as high as a house door, with coloured glass on top."""
    def draw(d):
        d.contact(0, 1, 44, 7)
        d.form(box(-8, -330, 16, 330, 7), "wood", 4)
        d.form(box(-24, -14, 48, 14, 7), "walnut", 3)
        glass = smooth([(-30, -440), (-52, -390), (-30, -342), (30, -342), (52, -390), (30, -440)])
        d.form(glass, "#ffe38c" if lit else "teal", 6, glint=0.6 if lit else 0.3)
        for x in (-17, 17):
            d.line(line((x, -440), (x * 1.7, -390), (x, -342)), "marigold", 6)
        d.form(smooth([(-38, -436, 0.4), (0, -474, 0.5), (38, -436, 0.4)]), "marigold", 4)
        d.form(box(-34, -346, 68, 16, 7), "marigold", 3)
        d.form(oval(0, -476, 8), "coral", 2)
    return draw


def elephant(step):
    """An elephant whose trunk pours water into the bowl in front of it."""
    grey = mix("elephant", "teal", 0.18)

    def draw(d):
        d.contact(14, 2, 190, 13)
        d.form(smooth([(-58, 0, 0.3), (-84, -120), (-20, -220), (74, -214), (138, -120), (128, 0, 0.3)]), grey, 12)
        for x in (-30, 96):
            for i in (-1, 0, 1):
                d.flat(oval(x + i * 17, -6, 8, 7), light(grey, 0.6))
        d.form(smooth([(58, -210), (142, -262), (178, -190), (150, -112), (88, -120)]), shade(grey, 0.08), 8)
        d.form(smooth([(80, -200), (134, -232), (154, -186), (134, -138), (98, -142)]), "#f5a9b6", 4)
        d.form(smooth([(-72, -170), (-62, -270), (10, -312), (86, -274), (98, -180), (50, -116), (-30, -116)]), grey, 11)
        lift = 0 if step else 1
        trunk = [(-40, -160), (-92, -164), (-132, -196), (-160, -238 + 22 * lift), (-196, -236 + 34 * lift)]
        d.line(smooth(trunk, closed=False), shade(grey, 0.2), 50)
        d.line(smooth([(x, y - 3) for x, y in trunk], closed=False), grey, 41)
        for x, y in ((-76, -166), (-112, -182), (-142, -208 + 9 * lift)):
            d.line(line((x - 8, y + 14), (x - 4, y), (x - 12, y - 14)), shade(grey, 0.2), 4, 0.6)
        if step:
            d.line(line((-34, -226), (-18, -240), (-2, -226)), "ink", 7)
        else:
            d.flat(oval(-18, -226, 11, 13), "ink")
            d.flat(oval(-22, -231, 4), "white")
        d.path(oval(8, -186, 20, 13), "rose", opacity=0.55)
        d.form(smooth([(-48, -288, 0.4), (4, -330, 0.3), (58, -292, 0.4), (4, -272)]), "coral", 5)
        d.form(star(4, -296, 13, 7, 5), "butter", 2)
        d.room(-230, -340, 410, 344)
    return draw


def spout(step):
    """The water that falls from the trunk into the bowl."""
    def draw(d):
        drift = (0, 5, -4)[step]
        d.path(smooth([(-17, -8), (-2, -26), (14, -8), (22, 70), (26 + drift, 168), (-24 + drift, 168), (-20, 70)]), down("#d5f8f7", "#7fdbe2", "#5fcbd9"), opacity=0.85)
        for x, y in ((-6, 20), (6, 64), (-8, 106), (4, 140)):
            d.line(line((x, y + drift), (x + 1, y + 22 + drift)), "white", 5, 0.8)
        d.stamp(oval(0, 0, 6), "#d5f8f7", [(-36 + drift, 156), (38 - drift, 150), (-24, 138 + drift), (30, 130 - drift)])
        d.room(-46, -28, 92, 200)
    return draw


def dry(d):
    """An empty picture, for when no water runs."""
    d.room(-46, -28, 92, 200)


def bowl(d):
    """The rear part of the elephant's water bowl."""
    d.contact(0, 2, 92, 10)
    d.flat(oval(0, -64, 92, 17), shade("teal", 0.34))
    d.path(oval(0, -60, 82, 12), "#7fdbe2")


def bowl_front(d):
    outline = smooth([(-96, -66, 0.3), (-60, -53), (0, -48), (60, -53), (96, -66, 0.3), (74, -16), (46, 0), (-46, 0), (-74, -16)])
    d.form(outline, "teal", 7)
    with d.inside(outline):
        d.stamp(smooth([(0, -12, 0.4), (9, 3), (0, 11), (-9, 3)]), "#a7ece8", [(x, -26) for x in range(-60, 61, 30)])


# Tools

def colour_pot(which):
    """A fat jar of glaze, which runs over its rim."""
    colour = BODIES[which][1]

    def draw(d):
        d.form(smooth([(-32, -56, 0.3), (-42, -34), (-34, -4, 0.5), (0, 1), (34, -4, 0.5), (42, -34), (32, -56, 0.3)]), "#fff1d8", 6, glint=0)
        d.form(smooth([(-34, -58, 0.3), (34, -58, 0.3), (36, -42), (22, -34), (12, -44), (2, -22), (-8, -40), (-20, -30), (-36, -42)]), colour, 3)
        d.form(oval(0, -58, 35, 9), shade(colour, 0.1), 2)
        d.path(oval(0, -59, 28, 6), light(colour, 0.3))
    return draw


def brush(d):
    """An upright brush whose tip is in the paint."""
    d.form(polygon([(-5, -44, 2), (5, -44, 2), (4, -112, 4), (-4, -112, 4)]), "wood", 2)
    d.form(box(-7, -50, 14, 20, 3), "pearl", 2)
    d.form(oval(0, -112, 6), "coral", 2)


def brush_tip(which):
    def draw(d):
        d.form(smooth([(-8, -33, 0.3), (8, -33, 0.3), (11, -16), (0, 3, 0.2), (-11, -16)]), BANDS[which], 3, glint=0.3)
    return draw


def paint_jar(which):
    """A small jar of paint, drawn in front of its brush."""
    def draw(d):
        d.form(smooth([(-25, -40, 0.3), (25, -40, 0.3), (27, -6, 0.5), (0, 1), (-27, -6, 0.5)]), "#bfe6ea", 4)
        d.form(smooth([(-25, -30, 0.2), (0, -27), (25, -30, 0.2), (26, -7, 0.5), (0, -1), (-26, -7, 0.5)]), BANDS[which], 4, glint=0.15)
        d.form(box(-29, -45, 58, 9, 4), "#eafafa", 2)
        d.form(heart(0, -15, 15), "coral" if which != 3 else "white", 1)
    return draw


def hammer(d):
    """A soft rubber hammer. The pivot is the end of its handle."""
    d.form(box(-6, -90, 12, 90, 6), "oak", 3)
    d.form(box(-40, -126, 80, 44, 15), "coral", 6)
    for x in (-46, 32):
        d.form(box(x, -130, 15, 52, 7), "butter", 3)
    d.flat(star(0, -104, 12, 6, 5), "white")


PICTURES = {
    "Kiln": kiln, "KilnFront": kiln_front, "KilnLooks": kiln_eyes("open"), "KilnLooksDown": kiln_eyes("down"), "KilnGlad": kiln_eyes("glad"),
    **{f"KilnDoor{i + 1}": kiln_door(i) for i in range(5)},
    "Wheel": wheel, **{f"Treadle{i + 1}": treadle(i) for i in range(3)}, **{f"Disc{i + 1}": disc(i) for i in range(3)},
    "Stall": stall, "StallTable": stall_table, "Awning": awning, "Lantern": lantern_post(False), "LanternOn": lantern_post(True),
    "Elephant": elephant(0), "ElephantPours": elephant(1), **{f"Spout{i + 1}": spout(i) for i in range(3)}, "SpoutDry": dry, "ClayBowl": bowl, "ClayBowlFront": bowl_front,
    **{f"ColourPot{i}": colour_pot(i) for i in (1, 2, 3)}, "Brush": brush, **{f"BrushTip{i}": brush_tip(i) for i in (1, 2, 3)},
    **{f"PaintJar{i}": paint_jar(i) for i in (1, 2, 3)}, "Hammer": hammer,
}

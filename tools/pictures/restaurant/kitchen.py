"""The kitchen in the pot: the big oven with a cook's face, and the furniture around it."""
import math

from colours import light, shade
from drawing import down, glow
from home.kitchen import tap
from home.parts import handle, knob, leg, top
from restaurant.building import COPPER
from shapes import box, heart, line, oval, polygon, smooth, star
from world.hiding import chest_pictures

FACE = "#ffe9d2"
MOUTH = smooth([(-128, -128, 0), (128, -128, 0), (136, -190), (96, -262), (0, -284), (-96, -262), (-136, -190)])


def cook(d):
    """An oven with a laughing face. It bakes in its mouth, and sleeps while it is cold. The pivot is its foot."""
    d.contact(0, 0, 300, 14)
    # The cook's hat, which is the chimney.
    for x, y, r in ((-150, -712, 96), (150, -712, 96), (-70, -782, 108), (74, -784, 108), (0, -720, 120)):
        d.form(oval(x, y, r), "white", 12, glint=0)
    d.form(box(-176, -690, 352, 110, 16), "white", 9, glint=0)
    for x in range(-140, 160, 47):
        d.line(line((x, -676), (x + 0.1, -604)), "pearl", 7)
    # The face.
    face = smooth([(-280, -96, 0.2), (-296, -300), (-230, -520), (-130, -590), (130, -590), (230, -520), (296, -300), (280, -96, 0.2)])
    d.form(face, FACE, 14)
    with d.inside(face):
        for s in (-1, 1):
            d.path(oval(s * 206, -330, 84), glow("#ff8f7a", 0.75))
    d.form(box(-190, -612, 380, 40, 18), "cherry", 6)
    for s in (-1, 1):        # the eyes of the sleeping oven
        d.line(line((s * 150, -440), (s * 104, -418), (s * 58, -440)), "ink", 13)
        d.line(line((s * 152, -502), (s * 106, -522), (s * 66, -506)), "walnut", 17)
    d.path(MOUTH, down("#3a2038", "#6d3542", "#a8503f"))
    with d.inside(MOUTH):
        d.form(oval(0, -126, 132, 26), "#c98a66", 4)
    d.path(MOUTH, None, "brick", 20)
    moustache = smooth([(0, -318, 0.2), (60, -338), (136, -306), (196, -318), (224, -362), (232, -296), (170, -252), (84, -258), (0, -288, 0.2),
                        (-84, -258), (-170, -252), (-232, -296), (-224, -362), (-196, -318), (-136, -306), (-60, -338)])
    d.form(moustache, "walnut", 9)
    d.form(oval(0, -352, 44, 38), "#ffb69a", 8)
    # The oven's base, with wood for the fire.
    d.form(box(-306, -118, 612, 118, (12, 12, 20, 20)), "brick", 9)
    for row, y in enumerate((-104, -70, -36)):
        for i in range(7):
            x = -296 + i * 86 + (row % 2) * 36
            if x + 74 < 300:
                d.flat(box(x, y, 74, 26, 6), light("brick", 0.12 + 0.1 * ((i + row) % 2)), 0.8)
    store = box(-104, -92, 208, 92, (60, 60, 0, 0))
    d.path(store, down("#40283a", "#6a4044"))
    for x, y in ((-60, -20), (-18, -20), (24, -20), (64, -20), (-40, -54), (3, -54), (46, -54)):
        d.form(oval(x, y, 21, 19), "wood", 4)
        d.flat(oval(x, y, 12, 11), "sand")
        d.path(oval(x, y, 6, 5), None, "wood", 2)
    d.point("mouth", 0, -132)


def cook_awake(d):
    """The oven's open eyes, which look at the food in its mouth. They cover the sleeping ones."""
    for s in (-1, 1):
        d.flat(oval(s * 104, -436, 60, 52), FACE)
        d.form(oval(s * 104, -440, 45, 50), "white", 3, glint=0)
        d.flat(oval(s * 94, -424, 25, 29), "ink")
        d.gleam(oval(s * 94 - 9, -434, 9, 10), 1)
    d.path(MOUTH, down(("#ff9a3d", 0.35), ("#ffcf5a", 0.85)))


def fire(step):
    """The fire in the oven's mouth. Each `step` is one picture of the animation."""
    def draw(d):
        for i, (x, high) in enumerate(((-84, 74), (-44, 106), (0, 122), (44, 104), (84, 76))):
            h = high * (0.84 + 0.2 * math.sin(i * 2.4 + step * math.pi / 2))
            lean = 9 * math.sin(i * 1.3 + step * math.pi / 2)
            for part, colour in ((1, "tangerine"), (0.68, "marigold"), (0.38, "#fff0a0")):
                w = 27 * part
                d.path(smooth([(x - w, -138), (x - w * 0.6 + lean * 0.4, -138 - h * part * 0.55), (x + lean, -138 - h * part, 0.3), (x + w * 0.7 + lean * 0.4, -138 - h * part * 0.5), (x + w, -138), (x, -130)]), colour)
        d.room(-124, -280, 248, 152)
    return draw


def stove(d):
    """A copper stove with two burners."""
    d.contact(0, 0, 92, 7)
    for x in (-66, 66):
        leg(d, x, -20, 20, "walnut", 16)
    d.form(box(-84, -156, 168, 140, 10), "#e5604f", 6)
    d.form(box(-78, -150, 156, 28, 8), "cream", 3)
    for i, x in enumerate((-54, -26, 26, 54)):
        knob(d, x, -136, "butter", 8)
    d.form(box(-64, -112, 128, 84, 16), light("#e5604f", 0.25), 4)
    glass = oval(0, -66, 42, 30)
    d.path(glass, down("#59406b", "#a8604f"))
    d.path(glass, None, "butter", 7)
    handle(d, -34, -104, 68, "butter", 7)
    d.form(polygon([(-80, -174, 5), (80, -174, 5), (90, -160, 4), (-90, -160, 4)]), "slate", 2)
    d.form(box(-90, -161, 180, 9, 4), "butter", 2)
    for x in (-40, 40):
        d.flat(oval(x, -167, 27, 4.6), "ink")
        for s in (-1, 1):
            d.line(line((x + s * 30, -166), (x + s * 25, -179)), "ink", 4)
        d.line(line((x - 33, -180), (x + 33, -179.9)), "ink", 4.5)


def sink(d):
    """A sink like a bowl as large as a friend, in a cupboard."""
    d.contact(0, 0, 108, 8)
    d.flat(box(-92, -16, 184, 16, 2), "walnut")
    d.form(box(-100, -156, 200, 142, 10), "cream", 6)
    for s in (-1, 1):
        d.form(box(-92 if s < 0 else 4, -84, 88, 62, 8), light("cream", 0.4), 3)
        knob(d, s * 14, -54, "cherry", 6)
    top(d, -108, -172, 216, "oak", 12, 12)
    d.form(smooth([(-72, -160, 0), (72, -160, 0), (60, -112), (34, -94), (-34, -94), (-60, -112)]), "sky", 6)
    d.stamp(heart(0, 0, 17), "white", [(-36, -130), (0, -122), (36, -130)])
    d.form(oval(0, -162, 76, 9), "white", 2, glint=0)
    d.flat(oval(0, -161, 62, 5.4), "#bfe3f2")
    tap(d, 0, -170)


def worktop(d):
    """A worktop, 3 units wide, with a shelf below."""
    d.contact(0, 0, 162, 9)
    for x in (-136, 136):
        leg(d, x, -20, 20, "walnut", 18)
    d.form(box(-150, -152, 300, 136, 8), "#7fc9a4", 7)
    d.flat(box(-136, -138, 272, 106, 6), shade("#7fc9a4", 0.45))
    d.path(box(-136, -138, 272, 40, 6), down(("ink", 0.25), ("ink", 0)))
    d.flat(box(-136, -34, 272, 10, 3), light("#7fc9a4", 0.4))
    top(d, -160, -172, 320, "oak", 14, 12)
    d.point("top", 0, -166)


def carton(d, cut=False):
    """Draws the body of the big milk carton, which is as high as a grown-up."""
    d.contact(0, 0, 96, 8)
    d.form(polygon([(-84, -346, 4), (84, -346, 4), (84, 0, 10), (-84, 0, 10)]), "white", 8, glint=0)
    d.form(polygon([(-52, -430, 6), (52, -430, 6), (84, -346, 3), (-84, -346, 3)]), "sky", 6)
    d.form(box(-56, -458, 112, 36, 7), "sky", 4)


def fridge(d):
    carton(d)
    wave = smooth([(-84, -110, 0), (-40, -134), (10, -104), (50, -130), (84, -112, 0), (84, -6, 0.3), (-84, -6, 0.3)])
    d.form(wave, "sky", 5)
    with d.placed(0, -226):     # a cow, which looks at the friend who opens the carton
        for s in (-1, 1):
            d.form(smooth([(s * 38, -26, 0.3), (s * 72, -40), (s * 70, -14), (s * 40, -8)]), "#f2c9b0", 3)
        d.form(smooth([(-46, -40), (0, -52), (46, -40), (44, 16), (0, 34), (-44, 16)]), "cream", 5)
        d.form(smooth([(8, -48), (46, -40), (44, -6), (16, -14)]), "walnut", 2)
        d.form(oval(0, 20, 40, 24), "#ffb5ab", 4)
        for s in (-1, 1):
            d.flat(oval(s * 20, -14, 6, 8), "ink" if s < 0 else "white")
            d.flat(oval(s * 13, 18, 5, 7), "#c9706c")
    handle(d, 66, -206, 62, "cherry", 11, upright=True)


def fridge_open(d):
    carton(d)
    d.path(box(-70, -334, 140, 312, 10), down("#f3fbff", "#cfe8f4"))
    for i, y in enumerate((-256, -182, -108)):
        d.flat(box(-70, y, 140, 6, 2), "#a9cbdd")
        d.point(f"shelf{i + 1}", 0, y + 2)
    d.form(box(-60, -80, 120, 52, 8), "#bfe0ee", 3)
    handle(d, -18, -66, 36, "white", 5)
    d.form(polygon([(84, -340, 6), (144, -320, 10), (144, -24, 10), (84, -8, 6)]), "#e8f4fa", 4)
    for y, colour in ((-250, "tangerine"), (-170, "leaf"), (-90, "coral")):
        d.form(box(100, y - 22, 14, 30, 5), colour, 2)
        d.form(polygon([(92, y, 3), (136, y + 5, 3), (136, y + 30, 4), (92, y + 27, 4)]), "#bfe0ee", 2)


def shelf(d):
    """A wooden spoon on two hooks, as a shelf."""
    d.path(box(-150, 2, 270, 18, 8), down(("ink", 0.16), ("ink", 0)))
    for x in (-84, 92):
        d.path(smooth([(x, -14), (x, 6), (x + 12, 14), (x + 20, 2)], closed=False), None, "slate", 8)
    d.form(smooth([(-186, -10), (-160, -30), (-126, -30), (-88, -22, 0.5), (160, -22, 0.2), (166, -10), (160, 2, 0.2), (-88, 2, 0.5), (-126, 12), (-160, 12)]), "oak", 5)
    d.flat(oval(-146, -9, 26, 12), shade("oak", 0.16))


def rail(d):
    """The rail from which the pans hang. The pivot is its middle."""
    d.line(line((-190, 3), (190, 3.1)), "ink", 12, 0.15)
    d.line(line((-190, 0), (190, 0.1)), "butter", 12)
    for x in (-194, 194):
        d.form(oval(x, 0, 14), "cherry", 3)


def pan(number, turn=0):
    """A pan that is a bell, so that nobody wants to cook in it. Smaller ones ring higher."""
    r = 46 - number * 4.5

    def draw(d):
        with d.placed(0, 0, turn):
            d.path(oval(0, 6, 8), None, "slate", 5)
            d.line(line((0, 14), (0.1, 70)), "cherry", 8)
            top, low = 66, 72 + 2 * r
            d.form(oval(0, low + 4, r * 0.26), "walnut", 3)
            d.form(smooth([(0, top), (r * 0.56, top + r * 0.34), (r * 0.66, low - r * 0.6), (r, low, 0.2), (0, low + r * 0.12), (-r, low, 0.2),
                           (-r * 0.66, low - r * 0.6), (-r * 0.56, top + r * 0.34)]), COPPER, 6)
            d.flat(heart(0, top + r * 1.1, r * 0.6), light(COPPER, 0.5))
        d.room(-70, -6, 140, 190)
    return draw


def call_bell(pressed):
    def draw(d):
        d.form(box(-34, -10, 68, 10, 5), "walnut", 2)
        d.form(smooth([(-31, -10, 0), (-24, -34), (0, -44), (24, -34), (31, -10, 0)]), "butter", 5)
        d.form(oval(0, -46 if pressed else -52, 8, 7), "cherry", 2)
        d.gleam(oval(-13, -28, 4, 8), 0.9)
        if pressed:
            for s in (-1, 1):
                d.line(line((s * 34, -50), (s * 46, -60)), "marigold", 5)
            d.line(line((0, -62), (0.1, -76)), "marigold", 5)
        d.room(-50, -80, 100, 82)
    return draw


def cheese(out):
    """A piece of cheese in which a mouse lives. `out` tells how far the mouse looks out."""
    def draw(d):
        d.contact(0, 0, 150, 9)
        d.form(polygon([(-140, -62, 8), (126, -170, 10), (140, -150, 8), (140, 0, 8), (-140, 0, 8)]), "butter", 8)
        d.form(polygon([(-140, -62, 4), (126, -172, 8), (140, -152, 5), (140, -128, 3), (-130, -44, 3)]), light("butter", 0.45), 2)
        for x, y, r in ((-84, -24, 15), (98, -30, 20), (88, -92, 13), (-28, -62, 10)):
            d.flat(oval(x, y, r, r * 0.92), shade("butter", 0.24))
            d.flat(oval(x + 2, y + 2, r * 0.8, r * 0.72), shade("butter", 0.36))
        hole = oval(32, -48, 38, 36)
        d.path(hole, down("#8d5a2e", "#b97a3c"))
        with d.inside(hole):
            y = -14 - 44 * out
            for s in (-1, 1):
                d.form(oval(32 + s * 19, y - 20, 14), "mouse", 3)
                d.flat(oval(32 + s * 19, y - 19, 8), "blush")
            d.form(smooth([(8, y), (32, y - 24), (56, y), (46, y + 30), (18, y + 30)]), "mouse", 4)
            d.stamp(oval(0, 0, 3.6, 4.6), "ink", [(23, y - 3), (41, y - 3)])
            d.flat(oval(32, y + 7, 5, 4), "rose")
        d.path(hole, None, shade("butter", 0.2), 6)
    return draw


def tureen(d):
    """The soup tureen without its lid. A friend hides in it."""
    for s in (-1, 1):
        d.path(smooth([(s * 100, -84), (s * 138, -82), (s * 134, -48), (s * 98, -46)], closed=False), None, "cherry", 13)
    d.form(smooth([(-116, -96, 0), (116, -96, 0), (104, -36), (58, -10, 0.5), (66, 0, 0.3), (-66, 0, 0.3), (-58, -10, 0.5), (-104, -36)]), "white", 8, glint=0)
    d.stamp(heart(0, 0, 24), "cherry", [(x, -58 + abs(x) * 0.06) for x in (-70, -35, 0, 35, 70)])


def tureen_lid(d, lift):
    d.form(smooth([(-120, -96 - lift, 0.15), (-104, -134 - lift), (0, -168 - lift), (104, -134 - lift), (120, -96 - lift, 0.15)]), "white", 8, glint=0)
    d.line(line((-108, -108 - lift), (108, -107.9 - lift)), "cherry", 9)
    d.form(oval(0, -180 - lift, 20, 18), "cherry", 4)


def tureen_open(d):
    """The tureen after the hidden friend was found. Its lid leans at the back."""
    d.contact(0, 0, 122, 8)
    with d.placed(44, -62, 24):
        d.form(smooth([(-120, 0, 0.15), (-104, -38), (0, -72), (104, -38), (120, 0, 0.15)]), "white", 8, glint=0)
        d.line(line((-108, -12), (108, -11.9)), "cherry", 9)
        d.form(oval(0, -84, 20, 18), "cherry", 4)
    d.form(oval(0, -96, 116, 18), "white", 3, glint=0)
    d.flat(oval(0, -95, 104, 13), "marigold")
    d.point("inside", 0, -34)


PICTURES = {
    "Cook": cook, "CookAwake": cook_awake, "Stove": stove, "Sink": sink, "Worktop": worktop, "Fridge": fridge, "FridgeOpen": fridge_open, "Shelf": shelf, "Rail": rail,
    "CallBell": call_bell(False), "CallBellPressed": call_bell(True),
}
PICTURES |= {f"Fire{i + 1}": fire(i) for i in range(4)} | {f"Pan{i + 1}": pan(i) for i in range(5)} | {f"Pan{i + 1}Ringing": pan(i, 11) for i in range(5)}
PICTURES |= {f"Cheese{i + 1}": cheese(i / 4.2) for i in range(4)}
PICTURES |= {name.replace("Chest", "Tureen"): draw for name, draw in chest_pictures("white", tureen, tureen_lid).items()}
PICTURES["TureenOpen"] = tureen_open

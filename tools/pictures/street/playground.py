"""A swing, a basketball hoop, a fountain that splashes, and hiding places."""
from colours import light, shade
from drawing import down
from home.parts import board, knob
from horizon import sky
from shapes import box, flower, line, oval, polygon, smooth, star
from world.hiding import eyes

WOOD = "#e6b57c"


def swing_frame(d):
    """The frame of the swings, 4 units wide. The seats hang at the points "left" and "right"."""
    for s in (-1, 1):
        d.contact(s * 186, 0, 44, 6)
        d.line(line((s * 160, -372), (s * 216, -4)), shade("coral", 0.16), 16)
        d.line(line((s * 160, -372), (s * 156, -4)), "coral", 18)
    d.form(box(-186, -392, 372, 28, 13), "butter", 5)
    for x in (-90, 90):
        d.form(oval(x, -366, 10), "slate", 3)
        d.point("left" if x < 0 else "right", x, -364)


def swing_seat(d):
    """A swing's seat with its ropes, behind the friend who sits on it. The pivot is where it hangs."""
    for x in (-42, 42):
        d.line(line((0 + x * 0.5, 0), (x, 268)), "#f3e0bd", 7)
    d.form(box(-56, 262, 112, 19, 8), "teal", 4)


def hoop(d):
    """A basketball hoop on a pole. The front of its net is a separate picture."""
    d.contact(0, 0, 44, 7)
    d.form(box(-9, -470, 18, 470, 5), "slate", 4)
    d.form(box(-94, -560, 188, 136, 14), "#fffaf0", 6, glint=0)
    d.path(box(-80, -546, 160, 108, 8), None, "coral", 8)
    d.form(star(0, -494, 24, 12, r=5), "butter", 3)
    d.path(oval(0, -418, 52, 12), None, shade("tangerine", 0.2), 10)


def hoop_net(pull):
    def draw(d):
        low = -336 + pull
        for i in range(-4, 5):
            d.line(line((i * 12.5, -414), (i * 9 + 6, (-414 + low) / 2), (i * 6, low)), "white", 4)
            d.line(line((i * 12.5, -414), (i * 9 - 6, (-414 + low) / 2), (i * 6, low)), "white", 4)
        d.line(smooth([(-52, -418), (-30, -408), (0, -405), (30, -408), (52, -418)], closed=False), "tangerine", 11)
    return draw


def fountain(d):
    """The far rim of the fountain, its water and its column."""
    d.contact(0, 0, 226, 13)
    d.form(oval(0, -74, 214, 36), "pearl", 5)
    d.path(oval(0, -73, 196, 28), down("#58bfe0", "#9be4ee"))
    d.form(smooth([(-20, -70), (-13, -210), (13, -210), (20, -70)], pull=0.5), "pearl", 5)
    d.form(smooth([(-94, -206, 0.4), (0, -212), (94, -206, 0.4), (52, -176), (0, -168), (-52, -176)]), "pearl", 6)
    d.flat(oval(0, -206, 82, 7), "sky")
    # A stone fish, from which the water comes.
    d.form(smooth([(-22, -214), (-26, -246), (0, -270), (26, -246), (22, -214)]), "#f0c05e", 5)
    d.flat(oval(-9, -244, 4), "ink")
    d.flat(oval(9, -244, 4), "ink")


def fountain_front(d):
    outline = smooth([(-214, -74, 0), (-150, -46), (0, -36), (150, -46), (214, -74, 0), (204, -18, 0.5), (130, 4), (0, 10), (-130, 4), (-204, -18, 0.5)])
    d.form(outline, "stone", 8)
    with d.inside(outline):
        d.stamp(box(0, 0, 58, 20, 5), light("stone", 0.3), [(-196, -40), (-120, -18), (-40, -26), (42, -22), (120, -26)])
    d.line(smooth([(-212, -74), (-150, -46), (0, -36), (150, -46), (212, -74)], closed=False), "pearl", 15)


def jets(high):
    """The fountain's water, which rises by `high` pixels."""
    def draw(d):
        tip = -272
        for s in (-1, 1):
            d.line(smooth([(s * 2, tip), (s * 40, tip - high), (s * 84, tip - high * 0.3), (s * 118, -82)], closed=False), "#c9eef8", 13, 0.9)
            d.line(smooth([(s * 2, tip), (s * 22, tip - high * 0.8), (s * 46, tip - high * 0.2), (s * 60, -210)], closed=False), "white", 8, 0.85)
            d.flat(oval(s * 118, -76, 22, 6), "white", 0.7)
        d.line(line((0, tip), (0.1, tip - high * 0.9)), "white", 9, 0.9)
        d.room(-140, -420, 280, 350)
    return draw


def bush(look):
    """A bush in which somebody hides. `look` tells where the eyes look. "shut": they are shut. "none": nobody is there."""
    def draw(d):
        d.contact(0, 0, 110, 9)
        d.form(smooth([(-104, 2), (-124, -44), (-92, -82), (-76, -132), (-14, -150), (36, -130), (80, -124), (100, -74), (124, -36), (104, 2), (0, 6)]),
               "forest", 10)
        if look != "none":
            d.flat(smooth([(-52, -76), (-30, -104), (10, -108), (46, -94), (50, -66), (10, -50), (-34, -54)]), "#26463f")
            eyes(d, 0, -80, look if look != "shut" else None, 0.9)
        d.stamp(flower(0, 0, 11, 5, 0.3), "butter", [(-82, -50), (-56, -116), (28, -132), (84, -84), (96, -28), (-20, -22), (44, -30)])
        d.stamp(oval(0, 0, 3.4), "coral", [(-82, -50), (-56, -116), (28, -132), (84, -84), (96, -28), (-20, -22), (44, -30)])
        d.room(-126, -156, 252, 164)
    return draw


def mailbox_inside(colour):
    """An open letter box with room for a letter. Its flap is a separate picture."""
    def draw(d):
        d.contact(0, 0, 32, 6)
        board(d, -9, -112, 18, 112, "oak")
        d.form(box(-56, -196, 112, 92, (40, 40, 8, 8)), colour, 6)
        d.flat(box(-45, -184, 90, 74, (32, 32, 4, 4)), shade(colour, 0.55))
    return draw


def mailbox_flap(colour, step):
    """The letter box's flap. `step` opens it, from 0 to 2."""
    def draw(d):
        if step == 2:
            d.form(box(-47, -110, 94, 30, 8), shade(colour, 0.1), 4)
            return
        low, high = -106, (-186, -150)[step]
        d.form(polygon([(-47, low, 4), (47, low, 4), (44, high, 26), (-44, high, 26)]), light(colour, 0.08), 5)
        d.form(polygon([(-24, -150 + step * 20, 3), (24, -150 + step * 20, 3), (24, -124 + step * 8, 3), (-24, -124 + step * 8, 3)]), "#fffaf0", 2, glint=0)
        knob(d, 0, -116, "butter", 5)
        d.room(-50, -190, 100, 86)
    return draw


def nest(bird):
    """A birdhouse, empty or with a bird that looks out."""
    def draw(d):
        if bird:
            d.form(smooth([(-13, -176), (-15, -196), (0, -210), (16, -196), (14, -176)]), "butter", 3)
            d.flat(polygon([(12, -198, 1), (26, -192, 2), (12, -187, 1)]), "tangerine")
            d.flat(oval(3, -197, 3), "ink")
            return
        board(d, -8, -150, 16, 150, "wood")
        d.contact(0, 0, 22, 5)
        d.form(box(-50, -236, 100, 92, 6), "sky", 5)
        d.form(polygon([(0, -296, 8), (70, -230, 6), (-70, -230, 6)]), "coral", 5)
        d.form(oval(0, -192, 21), shade("sky", 0.55), 2)
        d.line(line((0, -162), (0.1, -154)), "wood", 8)
    return draw


def petal(d):
    """A petal that falls from a tree in blossom."""
    d.form(smooth([(0, -13, 0.3), (11, -2), (0, 13, 0.4), (-11, -2)]), "#ffe4e6", 3)


def fallen_leaf(d):
    d.form(smooth([(0, -15, 0.2), (10, 0), (0, 15, 0.2), (-10, 0)]), "butter", 3)
    d.line(line((0, -10), (0.1, 12)), "marigold", 2)


SKIES = {"SkyStreet": sky("#79c6f2", "#a9dff6", "#e4f5ee", "#fff1d6"), "SkyStreetNight": sky("#2a2c63", "#3d4488", "#6266ad", "#9a8cc4")}
PICTURES = {
    "SwingFrame": swing_frame, "SwingSeat": swing_seat, "Hoop": hoop, "HoopNet1": hoop_net(0), "HoopNet2": hoop_net(26), "HoopNet3": hoop_net(-10),
    "SplashFountain": fountain, "SplashFountainFront": fountain_front, "Jets1": jets(40), "Jets2": jets(58), "Jets3": jets(48),
    "JetsHigh1": jets(118), "JetsHigh2": jets(136), "JetsHigh3": jets(104),
    "BushPeep": bush(0), "BushPeepLeft": bush(-1), "BushPeepRight": bush(1), "BushBlink": bush("shut"), "BushEmpty": bush("none"),
    "LetterBox": mailbox_inside("cherry"), "LetterBoxFlap1": mailbox_flap("cherry", 0), "LetterBoxFlap2": mailbox_flap("cherry", 1),
    "LetterBoxFlap3": mailbox_flap("cherry", 2),
    "LetterBoxBlue": mailbox_inside("ocean"), "LetterBoxBlueFlap1": mailbox_flap("ocean", 0), "LetterBoxBlueFlap2": mailbox_flap("ocean", 1),
    "LetterBoxBlueFlap3": mailbox_flap("ocean", 2),
    "BirdHouse": nest(False), "Chick": nest(True), "Petal": petal, "FallenLeaf": fallen_leaf,
}

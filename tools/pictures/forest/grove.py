"""The home of the small animals: a tree higher than the view, flowers as high as friends, and a beehive."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import flower, line, oval, smooth

BARK = "#a8755a"


def tree(d):
    """The tree. Birds sit on its branches, at the points "perch1" to "perch4"."""
    d.contact(0, 0, 290, 18)
    for side, y, reach, rise in ((-1, -470, 392, 44), (1, -360, 380, 40), (1, -620, 330, 46), (-1, -680, 300, 40)):
        d.form(smooth([(side * 90, y + 62), (side * 200, y + 22), (side * reach, y, 0.6), (side * (reach + 6), y - 20, 0.6), (side * 210, y - 16), (side * 80, y - rise)]), BARK, 8)
        for k, turn in ((0.99, 50), (0.8, 20), (0.94, 112)):
            leaf(d, side * reach * k, y - 8, 50, side * turn, "leaf" if turn != 20 else "forest")
    d.form(smooth([(-142, -1040, 0), (-134, -640), (-140, -330), (-176, -120), (-300, -10, 0.2), (-170, 6), (-60, -14), (40, 6), (150, -4), (300, -12, 0.2), (180, -120), (142, -330), (136, -640), (146, -1040, 0)]), BARK, 22)
    for x, y in ((-96, -200), (104, -250), (-84, -560), (94, -620), (-60, -700), (20, -640), (70, -840), (-40, -900)):
        d.line(smooth([(x, y - 50), (x + 10, y), (x - 4, y + 48)], closed=False), shade(BARK, 0.26), 7, 0.55)
    d.form(smooth([(-268, -24), (-200, -66), (-150, -50), (-120, -14), (-190, 0)]), "#86c765", 6)
    d.form(smooth([(170, -30), (210, -66), (258, -40), (280, -10), (200, 0)]), "#74bb62", 6)
    # Toadstools that form a ladder.
    for x, y, wide in ((118, -270, 54), (-126, -350, 48), (124, -470, 44)):
        s = 1 if x > 0 else -1
        d.form(smooth([(x - s * 20, y), (x + s * wide, y + 4, 0.4), (x + s * wide * 0.7, y - 26), (x - s * 16, y - 30)]), "#ffb27a", 4)


def burrow(look):
    """A round door in the trunk. `look` tells who looks out of it; None: it is empty."""
    def draw(d):
        d.form(smooth([(-98, 0, 0.3), (-106, -90), (-72, -174), (0, -204), (72, -174), (106, -90), (98, 0, 0.3), (0, 6)]), light(BARK, 0.3), 9)
        hole = smooth([(-76, -8, 0.2), (-82, -88), (-54, -152), (0, -176), (54, -152), (82, -88), (76, -8, 0.2), (0, -4)])
        d.path(hole, down("#38233f", "#5e3a4a"))
        if look is None:
            with d.inside(hole):
                d.path(smooth([(-80, -24), (0, -34), (80, -24), (80, 6, 0), (-80, 6, 0)]), "#8fce6e")
        elif look != "dark":
            for x in (-24, 24):
                d.form(oval(x, -92, 17, 19), "#fff9e0", 2, glint=0)
                d.flat(oval(x + {"left": -6, "right": 6}.get(look, 0), -90, 8, 10), "ink")
        d.form(smooth([(-110, 4, 0.3), (-70, -16), (0, -20), (70, -16), (110, 4, 0.3), (0, 16)]), "#b9b3c6", 5)
        d.room(-112, -208, 224, 224)
    return draw


def tall_flower(colour, second, high, petals, face="smile"):
    """A tall flower. Somebody with wings can sit in its middle, at the point "seat"."""
    def draw(d):
        d.contact(0, 0, 60, 8)
        d.line(smooth([(0, 0), (12, -high * 0.35), (-8, -high * 0.7), (0, -high)], closed=False), "#5aa860", 17)
        d.line(smooth([(-4, 0), (8, -high * 0.35), (-12, -high * 0.7), (-4, -high)], closed=False), "#7cc46e", 6)
        leaf(d, 8, -high * 0.24, 92, 58, "leaf")
        leaf(d, -2, -high * 0.42, 84, -56, "forest")
        d.form(flower(0, -high, 108, petals, 0.24), colour, 12)
        d.form(flower(0, -high, 70, petals, 0.16), second, 6)
        d.form(oval(0, -high, 44), "#ffd768", 6)
        for s in (-1, 1):
            if face == "smile":
                d.flat(oval(s * 14, -high - 4, 5, 7), "#8a5a3c")
            else:
                d.line(line((s * 14 - 7, -high - 4), (s * 14, -high + 3), (s * 14 + 7, -high - 4)), "#8a5a3c", 4)
            d.path(oval(s * 27, -high + 8, 8, 6), "coral", opacity=0.6)
        d.line(line((-10, -high + 13), (0, -high + 20), (10, -high + 13)), "#8a5a3c", 4)
        d.point("seat", 0, -high + 62)
    return draw


def hive(d):
    """A beehive that hangs from a branch. The pivot is the upper end of its rope."""
    d.line(line((0, 0), (1, 66)), "#f2dfbb", 9)
    for i, (y, w) in enumerate(((74, 62), (112, 96), (152, 112), (192, 102), (230, 70))):
        d.form(smooth([(-w, y, 0.8), (-w * 0.9, y - 23), (0, y - 28), (w * 0.9, y - 23), (w, y, 0.8), (w * 0.9, y + 23), (0, y + 27), (-w * 0.9, y + 23)]), "#f6b84c" if i % 2 else "#ffca66", 7)
    d.form(oval(0, 160, 35, 37), "#fff0c2", 4, glint=0)
    d.flat(oval(0, 161, 26, 29), "#5e3a3e")


PICTURES = {
    "Tree": tree, "Burrow": burrow(None), "BurrowPeep": burrow("peep"), "BurrowLeft": burrow("left"), "BurrowRight": burrow("right"), "BurrowDark": burrow("dark"),
    "FlowerRose": tall_flower("rose", "blush", 330, 8), "FlowerSky": tall_flower("#79b8ee", "#cfe8fb", 250, 7, "sleeps"), "FlowerCoral": tall_flower("coral", "butter", 390, 9), "Hive": hive,
}

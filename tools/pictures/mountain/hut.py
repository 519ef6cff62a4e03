"""The bear's woolly hat, which is a hut. Its rim is rolled up, and smoke rises from its pompon."""
import math

from colours import light, shade
from drawing import down, glow
from home.parts import cushion
from mountain.land import snowy
from shapes import box, flower, heart, line, oval, polygon, smooth, star

RED = "#e65a5f"
ARCH = [(-490, 10, 0), (-496, -230), (-440, -366), (-240, -424), (0, -436), (240, -424), (440, -366), (496, -230), (490, 10, 0)]
OPEN = smooth(ARCH)


def knitted(d, outline, left, right, low, high, colour):
    """Draws rows of stitches on the outline."""
    with d.inside(outline):
        for row, y in enumerate(range(high, low, 44)):
            places = [(x, y) for x in range(left, right, 46)]
            d.stamp("M-19 -14C-8 -12 -2 2 0 14C2 2 8 -12 19 -14C20 4 10 22 0 26C-10 22 -20 4 -19 -14Z", light(colour, 0.13), places)


def hat(d):
    """The hat with the room inside. The pivot is the middle of the floor's back edge."""
    d.path(oval(0, 8, 690, 26), glow("#5a6cb4", 0.35))
    dome = smooth([(-600, -90, 0.3), (-590, -300), (-500, -540), (-300, -700), (0, -752), (300, -700), (500, -540), (590, -300), (600, -90, 0.3)])
    d.form(dome, RED, 30, glint=0.1)
    knitted(d, dome, -620, 640, -60, -740, RED)
    with d.inside(dome):
        zig = [(i * 42, (-620 if i % 2 == 0 else -566) + i * i * 1.4) for i in range(-15, 16)]
        d.path(polygon(zig + [(x, y + 36) for x, y in reversed(zig)]), "#fff6e6")
        for i in range(-7, 8):
            x, drop = i * 84, i * i * 5.5
            d.flat(heart(x, -654 + drop, 32), "#fff6e6")
        d.path(smooth([(-330, -660), (-250, -690), (-150, -672), (-40, -706), (80, -684), (200, -700), (330, -650), (330, -800), (-330, -800)]), "white", opacity=0.96)
    d.path(OPEN, down("#a8634f", "#d9976a", "#e8b27f"))
    with d.inside(OPEN):
        for y in range(-470, -20, 62):
            d.path(box(-500, y, 1000, 5), shade("#c98560", 0.25), opacity=0.5)
            for k in range(3):
                x = -430 + (y * 7 % 260) + k * 320
                d.line(line((x, y + 30), (x + 30, y + 32), (x + 62, y + 30)), shade("#c98560", 0.2), 3, 0.5)
        d.path(box(-500, -40, 1000, 60), down("#b87450", "#9b5c46"))
        d.path(oval(0, -250, 520, 300), glow("#ffdf9c", 0.55))
    rim(d)


def rim(d):
    """Draws the hat's rolled rim, on the left and right of the room and above it."""
    arch = [(-536, 6), (-544, -236), (-480, -400), (-260, -472), (0, -486), (260, -472), (480, -400), (544, -236), (536, 6)]
    d.line(smooth([(x, y + 8) for x, y in arch], closed=False), shade("#fff3e0", 0.25), 104)
    d.line(smooth(arch, closed=False), "#fff3e0", 96)
    ribs = []
    for (ax, ay), (bx, by) in zip(arch, arch[1:]):
        for k in range(6):
            ribs.append((ax + (bx - ax) * k / 6, ay + (by - ay) * k / 6))
    for x, y in ribs:
        a = math.atan2(y + 190, x * 0.85)
        if y > -60:
            a = 0 if x > 0 else math.pi
        d.line(line((x - math.cos(a) * 36, y - math.sin(a) * 36), (x + math.cos(a) * 36, y + math.sin(a) * 36)), shade("#fff3e0", 0.13), 8, 0.8)


def pompon(d):
    for r, colour in ((116, shade("#fff6e8", 0.12)), (104, "#fff6e8"), (66, "#ffffff")):
        d.form(flower(0 - (116 - r) * 0.25, -84 - (116 - r) * 0.25, r * 0.8, 15, 0.1), colour, 0, glint=0)


def window(night):
    """A round window, through which mountains show."""
    def draw(d):
        d.form(oval(0, 0, 74), "oak", 6)
        glass = oval(0, 0, 58)
        d.path(glass, down("#2d3c86", "#8b82bd") if night else down("#8fc0f2", "#ffe3e4"))
        with d.inside(glass):
            d.path(smooth([(-70, 70, 0), (-60, 20, 0.2), (-24, -14, 0.2), (4, 16, 0.2), (30, -2, 0.2), (70, 40, 0), (70, 70, 0)]), "#8d88c8" if night else "#f4f0ff")
            if night:
                d.stamp(star(0, 0, 6, 2.5, r=1), "butter", [(-22, -32), (14, -38), (34, -20)])
        d.path(box(-4, -60, 8, 120), "oak")
        d.path(box(-60, -4, 120, 8), "oak")
    return draw


def mitten_bed(d):
    """A bed in a mitten."""
    d.contact(0, 2, 250, 12)
    for x in (-190, 190):
        d.form(box(x - 16, -30, 32, 32, 8), "walnut", 4)
    d.form(smooth([(-236, -24, 0.3), (-244, -150), (-224, -180), (-190, -168), (-186, -96), (0, -98), (190, -98), (238, -70), (236, -24, 0.3)]), shade("ocean", 0.1), 9)
    cushion(d, -190, -130, 108, 48, "#fff6e6", 6)
    d.point("pillow", -170, -112)


def mitten(d):
    """The part of the mitten that covers the sleeper: the hand and the thumb."""
    shape = smooth([(-58, -20, 0.3), (-64, -142), (-36, -176), (80, -180), (196, -166), (252, -110), (244, -40), (196, -18, 0.4)])
    d.form(smooth([(20, -150), (30, -196), (74, -222), (122, -208), (124, -170)]), light("ocean", 0.08), 7)
    d.form(shape, "ocean", 12, glint=0.16)
    with d.inside(shape):
        for x, y in ((0, -100), (70, -100), (140, -100)):
            d.form(star(x + 22, y, 25, 10, 6, r=3), "white", 0, glint=0)
        d.path(box(-72, -200, 58, 200), "#fff3e0")
        for y in range(-190, 0, 17):
            d.line(line((-68, y), (-18, y + 1)), shade("#fff3e0", 0.14), 5, 0.8)


def stove(lit):
    """A round iron stove with a cat's face. Its pipe ends in the hut's back wall."""
    def draw(d):
        iron = "#5f6a9e"
        d.contact(0, 0, 120, 9)
        d.form(oval(0, -330, 40), iron, 5)
        d.form(box(-17, -336, 34, 150, (17, 17, 4, 4)), light(iron, 0.12), 6)
        d.form(box(-26, -264, 52, 18, 7), iron, 3)
        for s in (-1, 1):
            d.line(smooth([(s * 64, -30), (s * 84, -12), (s * 92, 0)], closed=False), iron, 19)
            d.form(polygon([(s * 46, -196, 5), (s * 92, -244, 8), (s * 100, -172, 5)]), iron, 5)
        d.form(smooth([(-86, -196), (0, -206), (86, -196), (116, -116), (98, -34), (0, -18), (-98, -34), (-116, -116)]), iron, 12, glint=0.16)
        d.form(box(-104, -212, 208, 22, 10), light(iron, 0.15), 4)
        mouth = smooth([(-60, -96), (0, -104), (60, -96), (54, -50), (0, -38), (-54, -50)])
        d.path(mouth, "#42284c")
        if lit:
            with d.inside(mouth):
                d.path(oval(0, -56, 84, 50), glow("#ffb04d", 0.9))
                d.form(smooth([(-46, -36), (-40, -70, 0.3), (-24, -58), (-8, -96, 0.2), (10, -60), (30, -82, 0.3), (44, -36)]), "tangerine", 2)
                d.form(smooth([(-24, -36), (-14, -58), (-2, -76, 0.3), (12, -54), (22, -36)]), "butter", 0)
        for x in (-34, 0, 34):
            d.line(line((x, -100), (x * 0.94, -42)), iron, 6)
        for s in (-1, 1):
            d.flat(oval(s * 40, -146, 11, 13), "butter" if lit else "#2f2850")
            d.line(line((s * 70, -118), (s * 104, -126)), light(iron, 0.35), 4)
            d.line(line((s * 70, -108), (s * 104, -106)), light(iron, 0.35), 4)
        d.form(smooth([(-10, -130), (10, -130), (0, -118)]), "rose", 1)
        d.point("top", 0, -204)
    return draw


def trunk_table(d):
    """A slice of a tree trunk as a table."""
    d.contact(0, 0, 140, 10)
    d.form(smooth([(-92, -130, 0.2), (-84, -50), (-112, 0, 0.3), (112, 0, 0.3), (84, -50), (92, -130, 0.2)]), "walnut", 10)
    for x in (-46, 4, 48):
        d.line(smooth([(x, -112), (x + 6, -66), (x - 4, -22)], closed=False), shade("walnut", 0.3), 6, 0.6)
    d.form(smooth([(-166, -146), (0, -166), (166, -146), (160, -122), (0, -108), (-160, -122)]), "oak", 5)
    for r in (118, 74, 34):
        d.path(oval(0, -144, r, r * 0.13), None, shade("oak", 0.16), 4)


def wool_stool(d):
    """A ball of wool with its thread, as a stool."""
    d.contact(0, 0, 78, 8)
    d.line(smooth([(58, -12), (100, -6), (120, -22), (104, -34)], closed=False), "marigold", 6)
    ball = oval(0, -46, 76, 48)
    d.form(ball, "marigold", 8)
    with d.inside(ball):
        for k in range(-3, 4):
            d.line(smooth([(k * 26 - 44, -100), (k * 26, -46), (k * 26 + 16, 4)], closed=False), shade("marigold", 0.16), 5, 0.7)
        d.line(smooth([(-80, -60), (0, -70), (80, -52)], closed=False), light("marigold", 0.4), 5)
    d.point("seat", 0, -82)


def shelf(d):
    """A ski on two pegs, as a shelf."""
    for x in (-90, 90):
        d.form(oval(x, 4, 11), "walnut", 3)
    d.form(smooth([(-156, -12, 0.3), (130, -12, 0.3), (176, -34), (188, -30), (166, 2), (130, 8), (-156, 8, 0.3)]), "cherry", 4)
    d.line(line((-130, -4), (110, -4)), "white", 5)


def lamp(lit):
    """A lantern that hangs from the hut's woollen ceiling."""
    def draw(d):
        d.line(line((0, 0), (0, 44)), "walnut", 5)
        if lit:
            d.path(oval(0, 84, 92), glow("butter", 0.75))
        d.form(box(-29, 58, 58, 58, 14), "#fff3a8" if lit else "#dfe6f7", 3)
        d.form(smooth([(-40, 60, 0.3), (0, 34), (40, 60, 0.3)]), "cherry", 4)
        d.form(box(-36, 112, 72, 13, 6), "cherry", 3)
        d.path(box(-3, 60, 6, 54), "cherry")
    return draw



def igloo(state):
    """An igloo with somebody in its door. `state` tells where the eyes look; "open": nobody is there."""
    def draw(d):
        if state in ("open", "shut", "peep", "left", "right"):
            d.path(oval(0, 2, 200, 16), glow("#5a6cb4", 0.3))
            dome = smooth([(-182, 0, 0), (-178, -110), (-106, -214), (0, -246), (106, -214), (178, -110), (182, 0, 0)])
            snowy(d, dome, 14)
            with d.inside(dome):
                for y in (-46, -98, -148, -196):
                    d.line(line((-190, y), (0, y - 10), (190, y)), "#bccdf0", 6)
                for k, y in enumerate((0, -50, -102, -152)):
                    for x in range(-150 + (k % 2) * 34, 190, 70):
                        d.line(line((x, y - 8), (x * 0.97, y - 44)), "#bccdf0", 6)
            d.form(smooth([(-104, 2, 0), (-104, -84), (-64, -142), (0, -160), (64, -142), (104, -84), (104, 2, 0)]), "white", 8, glint=0)
            door = smooth([(-76, 2, 0), (-74, -72), (-42, -116), (0, -128), (42, -116), (74, -72), (76, 2, 0)])
            d.path(door, down("#3d4a94", "#6a78c2"))
            if state != "open":
                with d.inside(door):
                    for s in (-1, 1):
                        if state == "shut":
                            d.line(line((s * 24 - 12, -58), (s * 24, -52), (s * 24 + 12, -58)), "#c6d4fb", 5)
                        else:
                            d.form(oval(s * 24, -58, 16, 18), "#fffdf8", 0, glint=0)
                            d.flat(oval(s * 24 + {"left": -6, "right": 6}.get(state, 0), -56, 8, 10), "ink")
    return draw


PICTURES = {"Hat": hat, "HatNight": hat, "Pompon": pompon, "PomponNight": pompon, "HatWindow": window(False), "HatWindowNight": window(True), "MittenBed": mitten_bed, "Mitten": mitten,
            "CatStove": stove(False), "CatStoveOn": stove(True), "TrunkTable": trunk_table, "WoolStool": wool_stool, "SkiShelf": shelf,
            "HatLamp": lamp(False), "HatLampOn": lamp(True),
            "Igloo": igloo("open"), "IglooPeep": igloo("peep"), "IglooLeft": igloo("left"), "IglooRight": igloo("right"), "IglooShut": igloo("shut")}

"""The rooms of the pet hotel: blocks, 4.2 units wide and high, which stand on and beside each other. Each is for one kind of
pet."""
import math

from colours import light, mix, shade
from drawing import down, glow
from home.parts import board
from petresort.land import paw
from shapes import box, flower, heart, line, oval, polygon, smooth, star

HALF, HIGH, FLOOR = 210, 420, 44
INSIDE = box(-186, -396, 372, 372, 24)


def shell(d, frame, wall, floor, width=1, opening=None):
    """Draws an empty hotel room, and returns the outline of its inside."""
    wide = HALF * width
    d.form(box(-wide + 1, -HIGH + 1, wide * 2 - 2, HIGH - 2, 36), frame, 11)
    inside = opening or box(-wide + 24, -HIGH + 24, wide * 2 - 48, HIGH - 48, 24)
    d.path(inside, None, light(frame, 0.35), 8)
    d.path(inside, down(*wall))
    with d.inside(inside):
        d.path(box(-wide, -FLOOR - 26, wide * 2, 60), down(light(floor, 0.3), floor))
        d.path(box(-wide, -HIGH + 20, wide * 2, 44), down(("ink", 0.16), ("ink", 0)))
    return inside


def ledge(d, x, y, width, colour="oak"):
    """Draws a shelf. y is its upper edge."""
    d.form(box(x - width / 2, y, width, 20, 9), colour, 5)
    for s in (-1, 1):
        d.form(polygon([(x + s * width * 0.3 - 6, y + 18), (x + s * width * 0.3 + 6, y + 18), (x + s * width * 0.3 + 2, y + 40), (x + s * width * 0.3 - 2, y + 40)], 2), shade(colour, 0.15), 2)


def emblem(d, colour):
    """Draws a paw on the lower edge of the hotel room's frame."""
    with d.placed(0, -12, scale=0.42):
        paw(d, colour, 0.9)


def bone(d, x, y, size, turn, colour, opacity=1):
    with d.placed(x, y, turn, size):
        d.line(line((-22, 0), (22, 0)), colour, 13, opacity)
        d.stamp(oval(0, 0, 9), colour, [(-25, -7), (-25, 7), (25, -7), (25, 7)])


def dog(d):
    with d.inside(shell(d, "ocean", ("#cfeafd", "#e7f5fe"), "oak")):
        for i in range(12):
            bone(d, -150 + i % 4 * 102 + (i // 4 % 2) * 50, -350 + i // 4 * 84, 0.62, 32 if i % 2 else -32, "#a9d7f6")
        d.form(polygon([(-96, -52, 6), (-96, -208, 2), (0, -298, 4), (96, -208, 2), (96, -52, 6)]), "#fbe2b4", 6)
        for y in (-180, -148, -116, -84):
            d.line(line((-92, y), (92, y + 0.1)), shade("#fbe2b4", 0.1), 4)
        d.form(polygon([(-130, -204, 12), (0, -318, 14), (130, -204, 12), (112, -184, 10), (0, -282, 10), (-112, -184, 10)]), "coral", 7)
        d.path(smooth([(-56, -52, 0), (-58, -128), (0, -176), (58, -128), (56, -52, 0)]), down("#8a5a5c", "#b17f6c"))
        bone(d, 0, -214, 0.8, 0, "white")
    emblem(d, "white")


def cat(d):
    with d.inside(shell(d, "rose", ("#ffe0e6", "#fff0ec"), "#f2b6a6")):
        for i in range(9):
            d.flat(heart(-150 + i % 3 * 150, -340 + i // 3 * 110, 30), "#ffc9d4", 0.8)
        d.form(box(-14, -330, 28, 290, 6), "sand", 5)
        for y in range(-320, -50, 17):
            d.line(line((-13, y), (13, y + 5)), shade("sand", 0.18), 4)
        d.line(smooth([(98, -400), (104, -340), (96, -292)], closed=False), shade("rose", 0.2), 4)
        d.form(smooth([(70, -280), (94, -298), (116, -284), (134, -298, 0.2), (132, -264, 0.2), (114, -274), (94, -262)]), "marigold", 4)
        d.flat(oval(88, -283, 3.4), "ink")
    ledge(d, -92, -172, 176, "#ff9db0")
    ledge(d, 92, -252, 176, "#ff9db0")
    emblem(d, "white")


def hamster_hole(d, x, y):
    d.form(oval(x, y, 92, 92), "oak", 7)
    d.path(oval(x, y, 76, 76), down("#a8704f", "#cf9563"))
    with d.inside(oval(x, y, 76, 76)):
        for i in range(12):
            px = x - 70 + i * 13
            d.line(line((px, y + 76), (px + (7 if i % 2 else -6), y + 46 + i % 3 * 6)), "butter", 6)


HOLES = ((-92, -146), (92, -146))


def hamster(d):
    with d.inside(shell(d, "marigold", ("#ffe7b0", "#fff3d0"), "wood")):
        for x in (-146, 146):
            d.form(smooth([(x, -322), (x + 22, -300), (x + 14, -262), (x, -250), (x - 14, -262), (x - 22, -300)]), "#8a5a4c", 4)
            d.line(line((x, -312), (x + 0.1, -262)), "white", 5)
    for x, y in HOLES:
        hamster_hole(d, x, y)
    emblem(d, "white")


def hamster_wheel(d):
    """The hamster wheel, which turns around its middle."""
    d.form(oval(0, 0, 84, 84), "white", 5, glint=0)
    d.path(oval(0, 0, 70), down("#ffd9a0", "#ffeccb"))
    for i in range(8):
        with d.placed(0, 0, i * 45):
            d.line(line((0, 0), (0.1, -72)), "white", 5)
    d.form(oval(0, 0, 10), "coral", 2)


def round_door(step):
    """A round door with its hinge on the left. `step` 0 is shut."""
    def draw(d):
        d.room(-78, -78, 156, 156)
        wide = (76, 58, 34, 10)[step]
        x = -76 + wide
        d.form(oval(x, 0, wide, 76), "leaf", 7)
        if wide > 20:
            d.form(oval(x, -14, wide * 0.36, 27), "#fff0c0", 3)
            d.form(oval(x + wide * 0.62, 16, wide * 0.11, 8), "butter", 2)
    return draw


def dragon(d):
    with d.inside(shell(d, "#7b5aa0", ("#4a3572", "#7d4a80", "#e0746a"), "#a9565e")):
        for x, high in ((-150, 150), (-96, 90), (104, 110), (160, 170)):
            d.form(polygon([(x - 34, -400, 6), (x + 34, -400, 6), (x, -400 + high, 10)]), "#5c4488", 5)
        d.path(oval(0, -60, 170, 90), glow("#ffb24a", 0.75))
        d.form(smooth([(-190, -20, 0), (-150, -66), (-70, -84), (0, -112), (70, -88), (150, -62), (190, -20, 0)]), "marigold", 7)
        d.stamp(oval(0, 0, 13, 8), "butter", [(-120, -58), (-70, -70), (-30, -88), (24, -92), (70, -70), (116, -54), (-8, -60), (40, -52), (-90, -40)])
        d.form(polygon([(-52, -112, 3), (-30, -126, 3), (-8, -112, 3), (-30, -84, 3)]), "teal", 3)
        d.form(polygon([(56, -100, 3), (76, -112, 3), (96, -100, 3), (76, -74, 3)]), "coral", 3)
        for x, y, r in ((-120, -240, 4), (10, -300, 5), (70, -220, 3.4), (-40, -190, 3.4)):
            d.flat(star(x, y, r * 2.6, r, 4, r=0.6), "#ffd98a")
    emblem(d, "#ffd98a")


def gate(step):
    """The two leaves of a castle's gate. `step` 0 is shut."""
    def draw(d):
        d.room(-190, -376, 380, 380)
        wide = (190, 134, 78, 20)[step]
        for s in (-1, 1):
            left = -190 if s < 0 else 190 - wide
            outer = (26, 5, 5, 26) if s < 0 else (5, 26, 26, 5)
            d.form(box(left, -376, wide, 380, outer), "#8d6ab8", 7)
            if wide > 60:
                for i in (0.3, 0.66):
                    d.line(line((left + wide * i, -362), (left + wide * i + 0.1, -10)), shade("#8d6ab8", 0.2), 5)
            for y in (-300, -86):
                d.form(box(left, y, wide, 24, 5), "#ffc765", 3)
            if wide > 60:
                d.path(oval(left + wide * (0.84 if s < 0 else 0.16), -186, 15 * wide / 184, 17), None, "#ffc765", 7)
    return draw


def pool(d):
    """A pool as wide as two rooms. Its water's surface is 2 units above the pivot."""
    with d.inside(shell(d, "teal", ("#d7f3fb", "#f2fbfb"), "sky", 2)):
        for i in range(7):
            x = -360 + i * 120
            d.path(None or oval(x, -330, 34), None, "white", 9, 0.8)
            d.flat(oval(x, -330, 26), "#a8dff5", 0.7)
        d.path(box(-396, -200, 792, 176), down("#8fe4ea", "#4fbfda", "#3a9fcd"))
        for x, colour in ((-330, "coral"), (-60, "rose"), (320, "marigold")):
            for turn, high in ((-36, 46), (-8, 74), (22, 60)):
                with d.placed(x, -28, turn):
                    d.line(line((0, 4), (0.1, -high)), mix(colour, "#4fbfda", 0.15), 16)
        for x in (-240, 90, 210):
            d.line(smooth([(x, -24), (x + 14, -60), (x - 8, -96), (x + 8, -136)], closed=False), mix("leaf", "#4fbfda", 0.3), 11)
        d.path(box(-396, -60, 792, 40), down("#f3dcaa", "#e5c48c"))
    emblem(d, "white")


def pool_front(d):
    """The glass and the water in front of the swimmers."""
    water = smooth([(-394, -196, 0)] + [(-394 + i * 788 / 12, -200 + (5 if i % 2 else -5)) for i in range(1, 12)] + [(394, -196, 0), (392, -28, 0), (-392, -28, 0)])
    d.path(water, down(("#b9f3f3", 0.42), ("#55c4dd", 0.34), ("#3a9fcd", 0.3)))
    d.line(smooth([(-392 + i * 784 / 12, -200 + (5 if i % 2 else -5)) for i in range(13)], closed=False), "white", 7, 0.85)
    d.gleam(polygon([(-350, -50), (-300, -50), (-230, -176), (-280, -176)]), 0.26)
    d.gleam(polygon([(-280, -50), (-262, -50), (-192, -176), (-210, -176)]), 0.26)


def bird_ropes(d):
    """The bar and ring from which the bird's swing hangs. The pivot is the swing's middle."""
    d.line(line((0, -70), (0.1, 0)), "oak", 12)
    d.path(oval(0, -78, 16), None, "marigold", 9)


def bird_cage(d):
    """A round summer house for birds, without bars, 3.5 units high. The pivot is where it hangs."""
    d.form(smooth([(0, 0, 0.3), (60, 22), (150, 74), (176, 124, 0.3), (0, 138), (-176, 124, 0.3), (-150, 74), (-60, 22)]), "sky", 9)
    for x in (-110, -38, 38, 110):
        d.line(smooth([(x * 0.25, 10), (x * 0.8, 60), (x * 1.1, 128)], closed=False), "white", 8, 0.7)
    inside = smooth([(-158, 128, 0.2), (158, 128, 0.2), (170, 220), (140, 306, 0.4), (-140, 306, 0.4), (-170, 220)])
    d.path(inside, down("#e4f6ff", "#fff6e4"))
    for x in (-152, 152):
        d.line(smooth([(x, 126), (x * 1.09, 220), (x * 0.92, 306)], closed=False), "white", 13)
    d.line(line((-150, 244), (150, 244)), "wood", 13)
    d.form(box(-170, 296, 340, 40, 18), "ocean", 7)
    for i in range(5):
        d.form(flower(-128 + i * 64, 306, 15, 5, 0.3), ("rose", "butter", "white")[i % 3], 2)
    d.form(oval(0, 136, 20), "butter", 4)


def lizard_branch(d):
    """A branch that grows to the left, out of a room's wall."""
    d.line(smooth([(200, -150), (110, -122), (0, -130), (-120, -104), (-176, -120)], closed=False), "wood", 40)
    d.line(smooth([(200, -156), (110, -128), (0, -136), (-120, -110), (-170, -124)], closed=False), light("wood", 0.3), 12, 0.6)
    d.line(smooth([(60, -130), (20, -210), (-40, -262)], closed=False), "wood", 22)
    for x, y, turn, size in ((-176, -130, -60, 1.2), (-150, -96, -140, 0.8), (-46, -268, -40, 1.1), (-30, -276, 20, 1), (40, -196, 60, 0.9), (150, -150, 10, 0.8)):
        with d.placed(x, y, turn, size):
            d.form(smooth([(0, 4), (-30, -30), (0, -92, 0.2), (30, -30)]), "leaf", 5)
            d.line(line((0, 0), (0.1, -70)), light("leaf", 0.4), 4)
    for x, y in ((-100, -136), (96, -146)):
        d.form(flower(x, y, 20, 5, 0.3), "tangerine", 3)
        d.flat(oval(x, y, 6), "butter")


def lizard(d):
    """The lizard's room, which is open on the left. The branch grows from its stone wall."""
    d.form(box(-209, -44, 418, 43, 18), "moss", 7)
    d.form(box(168, -HIGH + 2, 40, HIGH - 4, 18), "moss", 7)
    d.path(oval(0, -40, 180, 30), glow("butter", 0.5))
    for x, w in ((-120, 66), (-30, 84), (70, 70)):
        d.form(smooth([(x - w / 2, -40), (x - w * 0.36, -72), (x + w * 0.2, -80), (x + w / 2, -42)]), "stone", 5)
    d.form(oval(148, -372, 36), "butter", 5)
    d.path(oval(148, -372, 84), glow("butter", 0.6))


def meadow_roof(d):
    """A stable with grass on its roof. A pet can graze there, or another room can stand on it."""
    with d.inside(shell(d, "lilac", ("#e7dcff", "#fbeffb"), "#d9b8ea")):
        for i, colour in enumerate(("#ff9db4", "#ffc98a", "#fff0a0", "#a5e6c8", "#a8d6fb", "#c8b2f5")):
            d.path(oval(0, -70, 176 - i * 21, 210 - i * 22), None, colour, 22, 0.85)
        for x, y, r in ((-140, -90, 30), (-110, -84, 40), (-74, -92, 26), (74, -92, 26), (110, -84, 40), (140, -90, 30)):
            d.flat(oval(x, y, r), "white")
        for x, y in ((-150, -330), (150, -320), (0, -370)):
            d.flat(star(x, y, 15, 7, 5, r=2), "white", 0.9)
    d.form(smooth([(-209, -HIGH + 34, 0.2), (-209, -HIGH + 2, 0.3), (209, -HIGH + 2, 0.3), (209, -HIGH + 34, 0.2), (172, -HIGH + 56), (130, -HIGH + 34), (84, -HIGH + 58), (36, -HIGH + 34), (-14, -HIGH + 60),
                   (-62, -HIGH + 34), (-112, -HIGH + 56), (-160, -HIGH + 34), (-190, -HIGH + 50)]), "leaf", 5)
    for i in range(6):
        x = -170 + i * 68
        d.form(flower(x, -HIGH + 18, 12, 5, 0.3), ("white", "rose", "butter")[i % 3], 1.5)
    emblem(d, "white")


def snake(d):
    with d.inside(shell(d, "tangerine", ("#ffd9a8", "#ffc9a0", "#ffe6c4"), "#f0c07e")):
        d.form(oval(100, -310, 44), "butter", 5, glint=0)
        d.path(smooth([(-200, -100), (-110, -170), (0, -120), (110, -160), (210, -110), (210, 0), (-210, 0)]), down("#f5b87c", "#eda56a"))
        d.path(smooth([(-200, -80), (-60, -106), (60, -78), (200, -98), (210, 0), (-210, 0)]), down("#ffd79c", "#f3c283"))
        for x, size in ((-126, 1), (150, 0.6)):
            with d.placed(x, -64, scale=size):
                d.line(line((0, 0), (0.1, -150)), "forest", 40)
                d.line(line((-8, -8), (-7.9, -144)), "leaf", 10)
                d.line(line((0, -60), (-52, -66), (-54, -112)), "forest", 22)
                d.line(line((0, -84), (48, -88), (50, -128)), "forest", 22)
                d.form(flower(0, -172, 20, 5, 0.3), "rose", 3)
        d.form(smooth([(20, -56), (36, -90), (80, -96), (112, -56)]), "brick", 5)
    emblem(d, "white")


def frog(d):
    with d.inside(shell(d, "forest", ("#cdf2d4", "#e9fbe0"), "#79cbb4")):
        for x, high in ((-160, 220), (-136, 280), (150, 250), (172, 190)):
            d.line(line((x, -50), (x + 6, -high)), "leaf", 9)
            d.form(box(x - 5, -high - 40, 22, 62, 11), "walnut", 4)
        d.path(box(-190, -96, 380, 80), down("#8fe0dc", "#55bfd0"))
        d.line(line((-186, -96), (186, -96)), "white", 6, 0.8)
        d.line(smooth([(0, -80), (-10, -150), (6, -222)], closed=False), "forest", 14)
        for s in (-1, 1):
            with d.placed(-92 * s + 30, -352, s * 14):
                d.form(smooth([(0, -16, 0.3), (13, 4), (0, 14), (-13, 4)]), "sky", 2)
    for x, y, w in ((4, -226, 172), (-106, -106, 150), (112, -130, 130)):
        d.form(smooth([(x - w / 2, y + 2), (x, y - 7), (x + w / 2, y + 2), (x + w * 0.36, y + 19), (x - w * 0.36, y + 19)]), "leaf", 5)
    emblem(d, "white")


def farm(d):
    with d.inside(shell(d, "cherry", ("#f9d6b4", "#fde7cb"), "#dcaa6c")):
        for x in range(-170, 190, 48):
            d.line(line((x, -400), (x + 0.1, -40)), "#eec197", 5)
        d.form(oval(0, -318, 48), "white", 5, glint=0)
        d.path(oval(0, -318, 36), down("#9bd8f4", "#dff4f6"))
        d.line(line((0, -354), (0.1, -282)), "white", 7)
        d.line(line((-36, -318), (36, -317.9)), "white", 7)
        d.form(box(-176, -118, 130, 78, 12), "butter", 6)
        for i in range(7):
            d.line(line((-168 + i * 18, -110), (-160 + i * 18, -48)), shade("butter", 0.15), 4)
        for x in range(-176, -40, 16):
            d.line(line((x, -118), (x + 6, -134)), "butter", 6)
    ledge(d, 96, -176, 176, "wood")
    for i in range(8):
        d.line(line((22 + i * 21, -178), (30 + i * 21, -194)), "butter", 7)
    emblem(d, "white")


def insects(d):
    with d.inside(shell(d, "leaf", ("#fff0b8", "#fdf8da"), "#a9cf72")):
        for x, y, r, colour in ((-120, -290, 56, "coral"), (120, -330, 46, "lilac"), (20, -210, 40, "marigold")):
            d.line(smooth([(x, y), (x * 0.8 + 8, -130), (x * 0.6, -40)], closed=False), "forest", 12)
            d.form(flower(x, y, r, 7, 0.3), colour, 6)
            d.form(oval(x, y, r * 0.34), "butter", 3)
        d.form(smooth([(84, -40), (92, -110), (140, -112), (150, -40)]), "cream", 5)
        d.form(smooth([(40, -100, 0.3), (70, -160), (118, -178), (166, -160), (194, -100, 0.3), (118, -86)]), "cherry", 7)
        d.stamp(oval(0, 0, 10, 8), "white", [(76, -128), (118, -152), (158, -124), (112, -112)])
    for x, y in ((-110, -148), (96, -262)):
        d.form(smooth([(x - 88, y + 6), (x - 40, y - 5), (x + 40, y - 5), (x + 92, y + 4, 0.2), (x + 40, y + 22), (x - 44, y + 22)]), "forest", 5)
        d.line(line((x - 70, y + 8), (x + 74, y + 7)), "leaf", 4)
    emblem(d, "white")


def crescent(x, y, r):
    """Returns the outline of a moon that is open to the upper right."""
    outer = [(x + math.cos(math.radians(a)) * r, y + math.sin(math.radians(a)) * r) for a in range(10, 271, 26)]
    inner = [(x + r * 0.4 + math.cos(math.radians(a)) * r * 0.78, y - r * 0.34 + math.sin(math.radians(a)) * r * 0.78) for a in range(215, 79, -27)]
    return smooth([(*outer[0], 0.2), *outer[1:-1], (*outer[-1], 0.2), *inner])


def stars(d):
    with d.inside(shell(d, "plum", ("#3d3f8e", "#6b5fb8", "#c596cf"), "#a88be0")):
        d.form(crescent(96, -314, 46), "butter", 4, glint=0)
        for i in range(14):
            d.flat(star(-166 + i * 127 % 330, -374 + i * 89 % 210, 9 + i % 3 * 3, 4, 5, r=1), "#fff0b0", 0.9)
        for x, y, r in ((-150, -62, 44), (-90, -74, 54), (-20, -62, 46), (60, -70, 54), (130, -66, 46), (180, -58, 36)):
            d.form(oval(x, y, r), "#e9dcff", 5)
    for x, y in ((-92, -216),):
        for dx, r in ((-56, 22), (-22, 31), (20, 30), (56, 21)):
            d.form(oval(x + dx, y + 16, r, r * 0.7), "white", 4, glint=0)
        d.flat(box(x - 66, y + 8, 132, 18, 9), "white")
    emblem(d, "#fff0b0")


def roof(kind):
    """One of four roofs for the top of a tower, 4.2 units wide."""
    def draw(d):
        eaves = box(-209, -32, 418, 31, 14)
        if kind == 1:      # striped, with a flag
            d.line(line((0, -196), (0.1, -270)), "stone", 7)
            d.form(smooth([(2, -268, 0.3), (66, -256), (60, -236), (2, -226, 0.3)]), "marigold", 4)
            tent = smooth([(0, -206, 0.2), (84, -124), (204, -26, 0.2), (-204, -26, 0.2), (-84, -124)])
            d.form(tent, "coral", 9)
            with d.inside(tent):
                for i in (-2, 0, 2):
                    d.flat(polygon([(0, -210), (i * 44 - 22, 0), (i * 44 + 22, 0)]), "white", 0.95)
            d.form(eaves, "white", 5, glint=0)
        elif kind == 2:    # a cat's head
            for s in (-1, 1):
                d.form(polygon([(s * 66, -110, 10), (s * 168, -232, 24), (s * 196, -60, 14)]), "#f7a8bc", 7)
                d.form(polygon([(s * 110, -116, 8), (s * 160, -188, 14), (s * 174, -80, 10)]), "#ffe0e4", 4)
            d.form(smooth([(-206, -20, 0.2), (-190, -110), (-90, -152), (90, -152), (190, -110), (206, -20, 0.2)]), "#f7a8bc", 9)
            for s in (-1, 1):
                d.flat(oval(s * 74, -92, 12, 15), "ink")
                d.flat(oval(s * 74 - 4, -98, 4.6), "white")
                for i in (-1, 1):
                    d.line(line((s * 116, -64 + i * 7), (s * 164, -64 + i * 15)), "white", 5)
            d.form(heart(0, -66, 24), "cherry", 2)
            d.form(eaves, "rose", 5)
        elif kind == 3:    # a dome of glass with a bone
            d.form(smooth([(-196, -20, 0.2), (-176, -110), (-90, -176), (0, -192), (90, -176), (176, -110), (196, -20, 0.2)]), "#9fe0e6", 9)
            for x in (-110, 0, 110):
                d.line(smooth([(x * 0.2, -190), (x, -110), (x * 1.3, -24)], closed=False), "white", 8)
            bone(d, 0, -212, 1, 0, "white")
            d.form(eaves, "teal", 5)
        else:              # thatch with a hatch for somebody small
            d.form(smooth([(-206, -16, 0.3), (-140, -130), (-40, -206), (40, -206), (140, -130), (206, -16, 0.3)]), "butter", 11)
            for i in range(9):
                x = -170 + i * 42
                d.line(line((x * 0.3, -180), (x * 0.9, -40)), shade("butter", 0.13), 5)
            d.form(oval(0, -92, 50), "wood", 5)
            d.path(oval(0, -92, 38), down("#7a4a50", "#a8706a"))
            for s in (-1, 1):
                d.flat(oval(s * 13, -92, 6, 8), "white")
                d.flat(oval(s * 13, -90, 3, 4.4), "ink")
            d.form(eaves, "oak", 5)
    return draw


PICTURES = {"RoomDog": dog, "RoomCat": cat, "RoomHamster": hamster, "HamsterWheel": hamster_wheel, "RoomDragon": dragon, "RoomPool": pool, "RoomPoolFront": pool_front, "BirdRopes": bird_ropes, "BirdCage": bird_cage,
            "RoomLizard": lizard, "LizardBranch": lizard_branch, "RoomUnicorn": meadow_roof, "RoomSnake": snake, "RoomFrog": frog, "RoomFarm": farm, "RoomInsects": insects,
            "RoomStars": stars} | {f"RoundDoor{i + 1}": round_door(i) for i in range(4)} | {f"Roof{i}": roof(i) for i in range(1, 5)} | {f"Gate{i + 1}": gate(i) for i in range(4)}

"""The terrace: a melon as a hot tub, loungers, cabins, shelves and lamps."""
import math

from colours import light, mix, shade
from drawing import down
from home.parts import cushion, leaf, top
from shapes import box, flower, heart, line, oval, polygon, smooth


def melon(d):
    """Half a melon full of warm water; two friends sit in it."""
    d.contact(0, 0, 300, 20)
    d.form(oval(0, -176, 318, 62), "#5fbf63", 8)
    d.form(oval(0, -176, 298, 53), "#f3ffd9", 4, glint=0)
    d.path(oval(0, -174, 280, 46), down("#f77b8b", "#ff9aa3"))
    d.path(oval(0, -164, 262, 37), down("#8fe6ea", "#56cbdb"))


def melon_front(d):
    with d.inside(oval(0, -164, 262, 37)):
        d.path(box(-270, -166, 540, 60), down("#7fdde6", "#4fc3d6"))
    for x, r in ((-200, 17), (-150, 22), (-96, 18), (-30, 24), (34, 18), (90, 24), (150, 19), (204, 16)):
        d.form(oval(x, -164 + (x % 7), r), "#f2fdff", 3, glint=0)
    wall = smooth([(-318, -178, 0.2), (-240, -151), (-120, -135), (0, -130), (120, -135), (240, -151), (318, -178, 0.2), (296, -70), (220, -8), (0, 6), (-220, -8), (-296, -70)])
    d.form(wall, "#62c168", 16)
    with d.inside(wall):
        for x in (-236, -142, -46, 50, 146, 240):
            d.path(smooth([(x - 14, -190), (x + 14, -190), (x + 24 - x * 0.05, -100), (x * 0.8 + 10, 10), (x * 0.8 - 12, 10), (x - 26 - x * 0.05, -90)]), "#3f9c58", opacity=0.75)
    d.line(smooth([(-314, -172), (-240, -147), (-120, -131), (0, -126), (120, -131), (240, -147), (314, -172)], closed=False), "#f3ffd9", 13)


def lounger(d):
    """A lounger in the sun. The friend's head lies on the left."""
    d.contact(0, 0, 200, 13)
    for x in (-160, 160):
        d.line(line((x, -70), (x + (8 if x > 0 else -8), -6)), "#f0b877", 17)
    d.form(box(-212, -88, 424, 30, 12), "#ffce86", 6)
    cushion(d, -206, -116, 412, 40, "#ff9fb0", 6, 2)
    for x in range(-130, 190, 52):
        d.line(line((x, -112), (x, -82)), "#fff3dc", 13)
    cushion(d, -208, -142, 92, 40, "#fff3dc")


def parasol(colour):
    """A sunshade like a slice of fruit."""
    def draw(d):
        d.contact(0, 0, 60, 8)
        d.form(oval(0, -8, 44, 12), "#fff3dc", 3)
        d.line(line((0, -8), (0, -530)), "#fff6e6", 15)

        def half(rx, ry, foot):
            arc = [(-rx * math.cos(math.radians(a)), foot - ry * math.sin(math.radians(a))) for a in range(0, 181, 20)]
            return smooth([(*arc[0], 0.15), *arc[1:-1], (*arc[-1], 0.15), (0, foot - 14)])
        d.form(half(250, 196, -500), colour, 11)
        d.path(half(218, 168, -512), "#fff8df")
        for i in range(5):
            a, b = math.radians(7 + i * 34), math.radians(37 + i * 34)
            edge = [(-196 * math.cos(t), -522 - 150 * math.sin(t)) for t in (a, (a + b) / 2, b)]
            middle = (a + b) / 2
            foot = (-34 * math.cos(middle), -528 - 22 * math.sin(middle))
            d.form(polygon([(*foot, 5), (*edge[0], 16), (*edge[1], 30), (*edge[2], 16)]), light(colour, 0.25), 4)
    return draw


STRIPES = {"A": ("#ff9fb0", "#fff6e6"), "B": ("#5fc9cf", "#fff6e6")}


def cabin(look, colours=STRIPES["B"]):
    """A changing cabin. Two eyes look through the heart in its door while somebody hides there."""
    def draw(d):
        main, pale = colours
        d.contact(0, 0, 140, 12)
        wall = box(-124, -400, 248, 400, (8, 8, 10, 10))
        d.form(wall, pale, 10, glint=0)
        with d.inside(wall):
            for x in range(-124, 130, 62):
                d.path(box(x, -410, 31, 412), main)
        d.form(polygon([(-152, -388, 12), (0, -500, 16), (152, -388, 12), (132, -366, 8), (0, -462, 10), (-132, -366, 8)]), "coral", 7)
        d.form(polygon([(-116, -378), (0, -462), (116, -378)], 6), "#fff6e6", 4, glint=0)
        d.form(flower(0, -402, 24, 6), "#ffb640", 4)
        if look == "open":
            d.path(box(-84, -336, 168, 330, 14), down("#6b5a8e", "#8a75a8"))
            d.line(line((-60, -296), (60, -296)), "#d8cdea", 8)
            return
        d.form(box(-84, -336, 168, 300, 14), mix(main, "#fff6e6", 0.28), 7)
        for y in (-120, -94, -68):
            d.line(line((-56, y), (56, y)), shade(main, 0.12), 6)
        d.flat(heart(0, -232, 118), "#4b3a66")
        if look != "dark":
            shift = {"left": -7, "right": 7}.get(look, 0)
            for x in (-21, 21):
                d.flat(oval(x, -250, 16, 18), "white")
                d.flat(oval(x + shift, -248, 8, 10), "ink")
        # The feet of the hidden friend.
        for s in (-1, 1):
            d.form(smooth([(s * 14, -2), (s * 12, -30), (s * 40, -32), (s * 62, -12), (s * 56, 0)]), "#8ecb5c" if look != "dark" else "#74ab50", 4)
        d.form(oval(64, -186, 9), "#ffd15c", 2)
    return draw


def cabin_door(open, colours=STRIPES["B"]):
    """The cabin's door, in front of the friend who changes. The shut one includes the wall around it, as ears and hats are wider
    than the door."""
    def draw(d):
        main, pale = colours
        d.room(-124, -346, 264, 348)
        if open:
            out, drop = (138, 6) if open == 1 else (20, 3)
            d.form(smooth([(84, -340, 0.2), (out, -334 + drop, 0.2), (out, -4 + drop, 0.2), (84, -6, 0.2)]), mix(main, "#fff6e6", 0.25), 6)
            return
        with d.inside(box(-124, -366, 248, 366, (0, 0, 10, 10))):
            for x in range(-124, 130, 62):
                d.path(box(x, -366, 31, 368), main)
                d.path(box(x + 31, -366, 31, 368), pale)
        d.form(box(-84, -336, 168, 330, 14), mix(main, "#fff6e6", 0.28), 7)
        for y in (-120, -94, -68):
            d.line(line((-56, y), (56, y)), shade(main, 0.12), 6)
        d.form(heart(0, -232, 104), "#fff6e6", 4)
        d.form(oval(64, -186, 9), "#ffd15c", 2)
    return draw


def shelf(d):
    """A shelf for towels and other dry things."""
    d.contact(0, 0, 160, 10)
    for x in (-146, 146):
        d.form(box(x - 11, -336, 22, 336, 8), "#ffce86", 4)
        d.form(oval(x, -342, 17), "coral", 4)
    for y in (-298, -196, -94):
        top(d, -158, y - 12, 316, "#fff0d6", 15, 9)
    d.point("shelf1", 0, -96)
    d.point("shelf2", 0, -198)
    d.point("shelf3", 0, -300)


def lamp(lit):
    """A lamp like a lotus made of paper."""
    def draw(d):
        d.contact(0, 0, 40, 6)
        d.line(smooth([(0, -4), (-8, -120), (0, -250)], closed=False), "#57b87c", 13)
        leaf(d, -4, -60, 80, -58, "#67c27c", 0.34)
        leaf(d, -4, -90, 76, 56, "#67c27c", 0.34)
        petal = "#ffe9a8" if lit else "#ffc3d2"
        for turn in (-58, 58, -30, 30, 0):
            with d.placed(0, -244, turn=turn):
                d.form(smooth([(0, 6), (-30, -40), (0, -98, 0.3), (30, -40)]), light(petal, 0.1) if turn else petal, 5)
        d.form(oval(0, -262, 15), "#fff3a8" if lit else "#ffd15c", 2)
        d.room(-92, -350, 184, 356)
    return draw


def arch(d):
    """The entrance: two elephants' trunks that greet each other, and a sign without words."""
    d.contact(-170, 0, 60, 9)
    d.contact(170, 0, 60, 9)
    for s in (-1, 1):
        way = [(s * 170, 0), (s * 176, -160), (s * 170, -320), (s * 130, -450), (s * 50, -506)]
        d.line(smooth(way, closed=False), "#d9809f", 76)
        d.line(smooth([(x - 5, y - 4) for x, y in way], closed=False), "#f59ab8", 66)
        for y in (-90, -150, -210, -270, -330):
            d.line(line((s * 172 - 26, y), (s * 172, y + 9), (s * 172 + 24, y)), "#d9809f", 6)
        leaf(d, s * 190, -4, 130, s * 38, "#57b87c", 0.32)
        leaf(d, s * 200, -4, 100, s * 66, "#6cc47a", 0.32)
    d.form(box(-128, -618, 256, 124, 40), "#fff8ea", 8, glint=0)
    d.form(smooth([(-96, -528), (-70, -544), (-44, -530), (-18, -544), (8, -530), (34, -544), (60, -530), (90, -540), (96, -516), (60, -508), (-60, -508), (-96, -514)]), "#45bcd6", 4)
    d.form(oval(4, -560, 34), "#ffb640", 5)
    d.flat(oval(4, -560, 15), "#fff8ea")
    d.line(line((-22, -578), (-10, -590)), "coral", 12)
    d.line(line((18, -592), (30, -580)), "coral", 12)


def bush(d):
    d.contact(0, 0, 120, 10)
    for turn, length, colour in ((-62, 170, "#4fae86"), (62, 170, "#4fae86"), (-32, 230, "#57b87c"), (34, 220, "#57b87c"), (0, 250, "#6cc47a")):
        leaf(d, 0, -2, length, turn, colour, 0.34)
    for x, y, colour in ((-60, -70, "#ff8a80"), (10, -110, "#ffc35c"), (70, -60, "#f58fb4")):
        d.form(flower(x, y, 27, 5, 0.34), colour, 4)
        d.form(oval(x, y, 8), "butter", 2)


def guard_chair(d):
    """A high chair for a lifeguard."""
    d.contact(0, 0, 130, 12)
    for s in (-1, 1):
        d.line(line((s * 70, -340), (s * 116, -6)), "#fffaf0", 19)
    for k in range(4):
        w = 108 - k * 11
        d.line(line((-w, -60 - k * 74), (w, -60 - k * 74)), "coral", 15)
    d.form(box(-96, -520, 192, 190, (50, 50, 10, 10)), "#fffaf0", 8, glint=0)
    d.form(heart(0, -440, 84), "coral", 5)
    d.form(box(-108, -352, 216, 30, 12), "#ff8f7c", 6)
    d.point("seat", 0, -346)


PICTURES = {
    "Melon": melon, "MelonFront": melon_front, "Lounger": lounger, "ParasolLemon": parasol("#ffd34f"),
    "Cabin": cabin("open"), "CabinPeep": cabin("peep"), "CabinLeft": cabin("left"), "CabinRight": cabin("right"), "CabinDark": cabin("dark"),
    "CabinDoor1": cabin_door(1), "CabinDoor2": cabin_door(0.5), "CabinDoor3": cabin_door(0),
    "Shelf": shelf, "Lotus": lamp(False), "LotusOn": lamp(True), "Arch": arch, "Bush": bush, "GuardChair": guard_chair,
}

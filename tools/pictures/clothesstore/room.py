"""Patchwork walls as high as the house, a gallery on spools of thread, and the great window."""
from colours import light, shade
from drawing import down
from home.parts import pot, strip
from patterns import PRINTS
from shapes import box, flower, heart, line, oval, polygon, smooth, star

HIGH, DEEP = 1030, 100
PATCHES = (("#ffe9c4", "#ffd894", "dots"), ("#d3efe6", "#b0ddd0", "checks"), ("#ffdcd8", "#f9bdbb", "hearts"), ("#e6def6", "#cfc1ec", "stars"),
           ("#fff4de", "#f6d9a8", "flowers"), ("#d9ecf8", "#b5d7ee", "stripes"))


def wall(shift):
    """A wall of cloth squares that are sewn together, 4 units wide and two storeys high."""
    def draw(d):
        d.slice()
        d.path(box(-203, -HIGH, 406, HIGH), "#fff1d8")
        for row in range(5):
            for column in (0, 1):
                colour, ink, kind = PATCHES[(row * 2 + column * 3 + shift) % len(PATCHES)]
                x, y = -201 + column * 201, -HIGH + row * 206
                area = box(x, y, 202, 207)
                d.path(area, colour)
                with d.inside(area):
                    size = {"dots": (44, 8), "hearts": (56, 24), "stars": (58, 15), "flowers": (62, 18)}.get(kind, (50, 14))
                    PRINTS[kind](d, (x + 12, y + 12, x + 196, y + 200), ink, *size)
                for k in range(6):      # stitches
                    d.line(line((x + 10 + k * 34, y + 3), (x + 26 + k * 34, y + 3.1)), "white", 5)
                    d.line(line((x + 3, y + 10 + k * 34), (x + 3.1, y + 26 + k * 34)), "white", 5)
        d.path(box(-203, -30, 406, 30), down("#c98b5a", "#b27548"))
    return draw


def ground(d):
    """A wooden floor in a herringbone pattern, 4 units wide."""
    d.slice()
    area = box(-203, -DEEP, 406, DEEP + 2)
    d.path(area, down("#d9a06c", "#e9b983"))
    with d.inside(area):
        for x in range(-240, 240, 50):
            for y in (-100, -66, -32):
                d.path(polygon([(x, y + 34), (x + 25, y), (x + 50, y + 34), (x + 50, y + 52), (x + 25, y + 18), (x, y + 52)]), ("#f0c893", "#cf9560")[((x + 240) // 50) % 2], opacity=0.5)
    d.path(box(-203, 0, 406, 80), down("#a9683f", "#8d5433"))
    strip(d, -3, 16, "butter")


def measure(d, x1, x2, y, high=46):
    """A tape measure along an edge."""
    d.form(box(x1, y, x2 - x1, high, 4), "butter", 4)
    for i, x in enumerate(range(int(x1) + 16, int(x2) - 8, 24)):
        d.line(line((x, y + 5), (x + 0.1, y + (24 if i % 5 == 0 else 15))), "ink", 4)


def gallery(d):
    """The gallery, 12 units wide. The pivot is the left end of its front edge."""
    d.path(box(0, -100, 1200, 102), down("#d9a06c", "#f0c48f"))
    for x in range(30, 1200, 90):
        d.line(line((x + 12, -98), (x, 0)), "#cf9560", 4)
    d.path(box(0, 44, 1200, 26), down(("ink", 0.25), ("ink", 0)))
    measure(d, 0, 1206, -2)


def spool(d):
    """A spool of thread as a column that carries the gallery. The pivot is at its foot."""
    d.contact(0, 0, 62, 5)
    d.form(box(-40, -500, 80, 480, 4), "coral", 8)
    for y in range(-492, -30, 22):
        d.line(line((-39, y), (0, y + 7), (39, y + 2)), shade("coral", 0.16), 4.5)
    for y in (-524, -34):
        d.form(box(-62, y, 124, 34, 12), "oak", 5)


def ladder(d):
    """A ladder that leans on the gallery. Its rungs look like rolls of cloth."""
    for x in (-46, 46):
        d.line(line((x + 16, 0), (x - 16, -640)), "oak", 17)
        d.line(line((x + 12, -6), (x - 20, -632)), "white", 4, 0.35)
    for i in range(11):
        y = -44 - i * 54
        d.line(line((-52 - y * -0.05 + 16, y), (52 - y * -0.05 + 16, y + 0.1)), ("coral", "teal", "marigold", "lilac")[i % 4], 17)


def window(night):
    """The great arched window, 7 units wide. The pivot is the middle of its sill."""
    def draw(d):
        frame = box(-350, -760, 700, 760, (350, 350, 6, 6))
        d.form(frame, "white", 8, glint=0)
        glass = box(-318, -728, 636, 706, (318, 318, 4, 4))
        d.path(glass, down("#26306b", "#5b62ad", "#a985c2") if night else down("#8fd5f6", "#d3f1f7", "#fff0d4"))
        with d.inside(glass):
            if night:
                d.form(oval(130, -560, 50), "#fff2b8", 5)
                d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff2b8", [(-190, -520), (-90, -640), (10, -500), (210, -400), (-230, -360), (-40, -380)])
            else:
                d.form(oval(140, -560, 56), "butter", 4)
                for x, y in ((-150, -520), (60, -410)):
                    d.form(smooth([(x - 90, y), (x - 60, y - 36), (x - 10, y - 56), (x + 44, y - 34), (x + 84, y)]), "white", 4, glint=0)
            for i, (x, wide, high) in enumerate(((-330, 130, 240), (-200, 110, 330), (-90, 130, 200), (50, 110, 300), (160, 150, 230))):
                tint = ("#f7b7a3", "#fbd793", "#b4d8ee", "#d9bde8", "#b4e0c8")[i]
                tint = shade(tint, 0.55) if night else tint
                d.form(polygon([(x, -high), (x + wide / 2, -high - 56), (x + wide, -high), (x + wide, 10), (x, 10)], 4), tint, 6)
                d.stamp(box(-11, -15, 22, 30, 4), "#ffe9a0" if night else "white", [(x + wide * k, -high + 46 + r * 62) for k in (0.3, 0.7) for r in range(int(high // 70))])
        for x in (-106, 106):
            d.line(line((x, -26), (x + 0.1, -690)), "white", 14)
        for y in (-230, -440):
            d.line(line((-316, y), (316, y + 0.1)), "white", 14)
        d.form(box(-376, -22, 752, 30, 8), "butter", 5)
    return draw


def doll(colour, second):
    """A dressmaker's dummy, on which a garment hangs. The pivot is at its foot."""
    def draw(d):
        d.contact(0, 0, 52, 5)
        for s in (-1, 1):
            d.line(line((0, -40), (s * 40, -5)), "walnut", 9)
        d.line(line((0, -30), (0.1, -120)), "walnut", 11)
        d.form(smooth([(-22, -290, 0.3), (22, -290, 0.3), (52, -268), (46, -200), (38, -170), (54, -112, 0.2), (0, -102), (-54, -112, 0.2), (-38, -170), (-46, -200), (-52, -268)]), colour, 6)
        d.line(line((0, -284), (0.1, -108)), second, 4)
        d.form(box(-13, -318, 26, 34, 6), colour, 2)
        d.form(oval(0, -322, 16, 11), "walnut", 3)
        d.point("clothes", 0, -270)
    return draw


def hat_tree(d):
    """A stand for three hats. The pivot is at its foot."""
    d.contact(0, 0, 60, 5)
    d.form(box(-56, -14, 112, 14, 6), "walnut", 3)
    d.line(line((0, -10), (0.1, -330)), "walnut", 13)
    for x, y in ((-92, -190), (92, -230)):
        d.line(line((0, y + 44), (x * 0.6, y + 40), (x, y + 8)), "walnut", 10)
    for i, (x, y) in enumerate(((0, -336), (-92, -188), (92, -228))):
        d.form(oval(x, y, 32, 17), ("coral", "teal", "butter")[i], 4)


def rug(d):
    """The carpet in front of the fitting room."""
    d.form(oval(0, 0, 190, 30), "raspberry", 4)
    d.path(oval(0, -1, 160, 21), None, "butter", 5)
    d.flat(polygon([(-34, 8), (0, -16), (34, 8), (14, 6), (14, 14), (-14, 14), (-14, 6)], 2), "butter")


def garland(d):
    """Buttons on a thread that hangs between two points, 8 units apart. The pivot is the left one."""
    d.line(smooth([(0, 0), (200, 74), (400, 96), (600, 74), (800, 0)], closed=False), "white", 5)
    for i in range(1, 12):
        u = i / 12
        x, y = u * 800, 4 * 98 * u * (1 - u)
        colour = ("coral", "teal", "butter", "lilac", "leaf")[i % 5]
        d.form(oval(x, y, 28), colour, 5)
        d.path(oval(x, y, 19), None, light(colour, 0.4), 3)
        for a, b in ((-6, -6), (6, -6), (-6, 6), (6, 6)):
            d.flat(oval(x + a, y + b, 3.4), shade(colour, 0.45))


def cactus(d):
    d.form(smooth([(-20, -30, 0), (-24, -66), (0, -96), (24, -66), (20, -30, 0)]), "leaf", 4)
    for x in (-9, 9):
        d.line(line((x, -38), (x * 1.2, -62), (x * 0.5, -86)), "forest", 2.4)
    d.form(flower(8, -94, 13, 6, 0.3), "rose", 2)
    d.flat(oval(8, -94, 4), "butter")
    pot(d, "marigold", 25, 30)


def hanger(d):
    """A clothes hanger. The pivot is on its lower edge."""
    d.path(smooth([(0, -26), (0, -36), (10, -42), (9, -53), (-3, -55)], closed=False), None, "slate", 4.5)
    d.path(polygon([(0, -28, 6), (40, -6, 5), (-40, -6, 5)]), None, "oak", 8)
    d.flat(heart(0, -14, 9), "coral")
    d.point("handLeft", 0, -30)
    d.point("handRight", 0, -30)


PICTURES = {"Wall1": wall(0), "Wall2": wall(4), "Ground": ground, "Gallery": gallery, "Spool": spool, "Ladder": ladder, "Window": window(False),
            "WindowNight": window(True), "DollCream": doll("#f6e3c4", "coral"), "DollTeal": doll("#9ddccb", "white"), "HatTree": hat_tree, "Rug": rug,
            "Garland": garland, "Cactus": cactus, "Hanger": hanger}

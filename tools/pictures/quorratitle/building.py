"""The shopping centre behind its forecourt, with all lights on, and its big door."""
from colours import light
from drawing import across, down, glow
from screens.title import shop_window
from shapes import box, heart, line, oval, polygon, smooth, star

AWNINGS = ("coral", "teal", "rose", "ocean", "leaf", "cherry")
FLAGS = ("coral", "marigold", "leaf", "ocean")
DOORWAY = box(-150, -236, 300, 236, (60, 60, 0, 0))
DOOR_STEPS = 9  # number of pictures from shut to open


def building(d):
    d.contact(0, 0, 800, 14)
    for i, x in enumerate((-700, -430, 430, 700)):
        d.line(line((x, -350), (x, -446)), "stone", 7)
        d.form(smooth([(x + 3, -444, 0.4), (x + 62, -436), (x + 70, -408), (x + 3, -402, 0.4)]), FLAGS[i], 4)
    for s in (-1, 1):
        d.form(box(s * 530 - 260, -330, 520, 330, 12), "lilac", 9)
        d.form(box(s * 530 - 274, -354, 548, 36, 10), "plum" if s < 0 else "teal", 5)
        for i in range(3):
            x = s * 530 - 160 + i * 160
            d.path(oval(x, -80, 104, 96), glow("butter", 0.35))
            shop_window(d, x, -30, AWNINGS[i + (s > 0) * 3])
            d.path(oval(x, -250, 92, 74), glow("butter", 0.4))
            d.form(box(x - 52, -290, 104, 74, (34, 34, 8, 8)), "butter", 4)
            d.line(line((x, -286), (x, -220)), "cream", 6)
    d.form(smooth([(-290, 0, 0.2), (-290, -348, 0.4), (-150, -460), (0, -492), (150, -460), (290, -348, 0.4), (290, 0, 0.2)]),
           "white", 10, glint=0)
    glass = smooth([(-256, -270, 0.2), (-256, -340, 0.4), (-136, -428), (0, -456), (136, -428), (256, -340, 0.4),
                    (256, -270, 0.2)])
    d.path(glass, down("#ffd9a0", "butter", "#fff0c4"))
    with d.inside(glass):
        for x in (-128, 0, 128):
            d.line(line((x, -250), (x, -500)), "white", 10)
        d.line(line((-270, -350), (270, -350)), "white", 10)
        d.gleam(polygon([(-210, -260), (-120, -260), (0, -470), (-90, -470)]), 0.3)
    for s in (-1, 1):
        d.form(box(s * 216 - 34, -232, 68, 226, 10), "rose" if s < 0 else "ocean", 4)
        d.form((heart if s < 0 else lambda x, y, size: star(x, y, size / 2, size / 4, 5, r=4))(s * 216, -170, 44), "white", 3)
        d.form(oval(s * 216, -96, 17), "butter", 3)
    d.path(oval(0, -514, 110), glow("butter", 0.6))
    d.form(star(0, -518, 50, 26, 5, r=7), "butter", 6)


def doorway(d):
    """The bright hall behind the door."""
    d.form(box(-168, -254, 336, 254, (72, 72, 0, 0)), "marigold", 6)
    d.path(DOORWAY, down("#fff6dc", "butter", "#ffe2a0"))
    with d.inside(DOORWAY):
        d.path(polygon([(-150, 0), (150, 0), (84, -62), (-84, -62)]), down(light("coral", 0.4), light("coral", 0.1)))
        for s in (-1, 1):
            d.flat(box(s * 112 - 12, -200, 24, 142, 8), "cream")
            d.flat(oval(s * 62, -190, 15), "white", 0.9)
        d.flat(oval(0, -206, 19), "white", 0.9)


def door(d, open):
    """Draws the two leaves of the door, which slide into the walls. `open` goes from 0 to 1."""
    d.room(-150, -236, 300, 236)
    with d.inside(DOORWAY):
        for s in (-1, 1):
            x = s * (75 + 154 * open)
            d.form(box(x - 75, -240, 150, 240, 4), "teal", 5)
            d.path(box(x - 58, -222, 116, 204, 12), slanted())
            d.gleam(polygon([(x - 40, -30), (x - 8, -30), (x + 44, -210), (x + 12, -210)]), 0.35)
            d.form(box(x - s * 56 - 5, -132, 10, 52, 5), "butter", 1)


def slanted():
    return across("#a8e3dc", "mint", "#8fd6d0")


def steps(i):
    way = i / DOOR_STEPS
    return way * way * (3 - 2 * way)


PICTURES = {"Building": building, "Doorway": doorway,
            **{f"Door{i}": lambda d, i=i: door(d, steps(i)) for i in range(DOOR_STEPS + 1)}}

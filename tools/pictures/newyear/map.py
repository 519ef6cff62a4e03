"""The building that stands for New Year's Eve on the map, and its sign."""
from colours import shade
from home.houses import windows
from hub.parts import door, ground, light_dot, stair, wall
from hub.signs import sticker
from shapes import box, line, oval, smooth


def building(d):
    ground(d, 330)
    stair(d, 560, "sand")
    wall(d, 440, 230, "#ffe1b0", y=-8)
    for x in (-196, -92, 92, 196):
        d.line(line((x, -16), (x, -236)), "cherry", 26)
    door(d, 0, "cherry", 124, 170, "butter")
    pagoda_roof(d, -226, 620, 110)
    wall(d, 300, 150, "#ffe1b0", y=-320)
    windows(d, ((-78, -356), (78, -356)), 76, 70, frame="cherry", sill=False, curtain="butter")
    pagoda_roof(d, -456, 460, 110)
    d.form(oval(0, -580, 24), "butter", 4)
    for x in (-250, 250):
        lantern(d, x, -214)
    for x in (-168, 168):
        lantern(d, x, -440, 0.8)
    d.point("sign", 0, -720)


def pagoda_roof(d, y, width, height):
    w = width / 2
    d.form(smooth([(-w * 0.42, y - height, 0.2), (w * 0.42, y - height, 0.2), (w * 0.66, y - height * 0.3), (w + 26, y - 34, 0.2),
                   (w * 0.8, y + 16), (0, y + 22), (-w * 0.8, y + 16), (-w - 26, y - 34, 0.2), (-w * 0.66, y - height * 0.3)]),
           "cherry", 8)
    d.line(line((-w * 0.78, y + 10), (0, y + 17), (w * 0.78, y + 10)), "butter", 10)


def lantern(d, x, y, scale=1.0):
    with d.placed(x, y, scale=scale):
        d.line(line((0, -30), (0, 0)), "walnut", 5)
        light_dot(d, 0, 40, 30, "tangerine")
        d.form(oval(0, 38, 44, 38), "tangerine", 6)
        for s in (-1, 1):
            d.form(box(-20, 34 + s * 38 - 6, 40, 12, 5), "butter", 2)
        d.line(line((0, 80), (0, 108)), "cherry", 7)


def sign(d):
    d.line(line((0, -110), (0, -70)), "walnut", 8)
    d.line(line((0, 74), (0, 112)), "butter", 12)
    d.form(oval(0, 0, 92, 74), "cherry", 10)
    for x in (-44, 0, 44):
        d.line(smooth([(x * 0.7, -62), (x, 0), (x * 0.7, 62)], closed=False), shade("cherry", 0.15), 7)
    for y in (-78, 60):
        d.form(box(-40, y, 80, 20, 7), "butter", 3)


ON_MAP = {"ChineseNewYear": building, "SignChineseNewYear": sticker(sign)}

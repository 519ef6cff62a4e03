"""The building that stands for the desert on the map, and its sign."""
from colours import shade
from drawing import down
from hub.parts import ground
from hub.signs import sticker
from shapes import line, oval, polygon, smooth


def building(d):
    ground(d, 370)
    d.path(oval(0, -20, 360, 60), down("#ffe2a1", "marigold"))
    for x, wide, high, colour in ((140, 340, 260, "sand"), (-70, 460, 380, "butter")):
        d.form(polygon([(x, -high, 12), (x + wide / 2, -8, 10), (x - wide / 2, -8, 10)]), colour, 8)
        d.flat(polygon([(x, -high + 8, 8), (x + wide / 2 - 8, -10, 6), (x + wide * 0.14, -10, 6)]), shade(colour, 0.16))
    d.flat(smooth([(-102, -8, 0.2), (-102, -60), (-70, -86), (-38, -60), (-38, -8, 0.2)]), "walnut")
    for x, y, size in ((-290, -10, 1), (270, 0, 0.8)):
        with d.placed(x, y, scale=size):
            d.line(line((0, 0), (0, -150)), "forest", 36)
            d.line(smooth([(0, -60), (52, -64, 0.4), (54, -116)], closed=False), "forest", 24)
            d.line(smooth([(0, -84), (-48, -88, 0.4), (-50, -126)], closed=False), "forest", 24)
    d.point("sign", -70, -490)


def sign(d):
    d.form(polygon([(0, -96, 10), (112, 86, 12), (-112, 86, 12)]), "butter", 8)
    d.flat(polygon([(0, -86, 8), (104, 80, 10), (30, 80, 6)]), "marigold")
    d.flat(smooth([(-44, 80, 0.2), (-44, 44), (-22, 26), (0, 44), (0, 80, 0.2)]), "walnut")


ON_MAP = {"Desert": building, "SignDesert": sticker(sign)}

"""The building that stands for the forest on the map, and its sign."""
import home.outside
from colours import shade
from drawing import down
from hub.parts import drawn, ground, tent
from hub.signs import sticker
from shapes import line, oval, polygon


def building(d):
    ground(d, 330)
    d.path(oval(0, -20, 320, 54), down("forest", shade("forest", 0.1)))
    for x, y, size in ((-170, -46, 1.15), (150, -50, 1.3), (-20, -30, 1.0), (-250, -10, 0.7), (254, -8, 0.74)):
        d.add(drawn(home.outside, "TreeFir"), x, y, scale=size)
    tent(d, 70, -4, 230, 170, ("marigold", "cream"), 4)
    d.form(polygon([(70, -130, 5), (108, 0, 5), (32, 0, 5)]), "walnut", 4)
    d.point("sign", -10, -560)


def sign(d):
    d.line(line((0, 110), (0, 70)), "wood", 24)
    for y, wide in ((84, 96), (30, 78), (-24, 58)):
        d.form(polygon([(0, y - 98, 12), (wide, y, 14), (-wide, y, 14)]), "forest", 8)


ON_MAP = {"Forest": building, "SignForest": sticker(sign)}

"""The building that stands for the supermarket on the map, and its sign."""
import supermarket.building as shop
from hub.signs import sticker
from hub.parts import drawn
from shapes import line, oval, smooth


def building(d):
    d.add(drawn(shop, "Front"), 0, 0, scale=0.84)
    with d.placed(0, 4, scale=0.84):
        shop.shut_door(d)
    d.point("sign", 0, -770)


def sign(d):
    d.line(line((2, -60), (10, -104)), "walnut", 12)
    d.form(smooth([(12, -82), (44, -116), (86, -106), (58, -74)]), "leaf", 5)
    d.form(smooth([(0, -62), (52, -76), (96, -30), (84, 48), (38, 94), (0, 82), (-38, 94), (-84, 48), (-96, -30), (-52, -76)]),
           "cherry", 12)
    d.gleam(oval(-52, -24, 15, 23), 0.55)


ON_MAP = {"Supermarket": building, "SignSupermarket": sticker(sign)}

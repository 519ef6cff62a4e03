"""The building that stands for the mountain on the map, and its sign."""
import mountain.bear
import mountain.hut
from hub.parts import drawn, ground
from hub.signs import sticker
from shapes import polygon, smooth


def building(d):
    ground(d, 370)
    for x, y, wide, high, colour in ((150, 0, 440, 400, "#8f9ccb"), (-90, 0, 560, 560, "#a5b1dc")):
        peak = polygon([(x, y - high, 34), (x + wide / 2, y, 20), (x - wide / 2, y, 20)])
        d.form(peak, colour, 16)
        with d.inside(peak):
            d.flat(smooth([(x - wide, y - high * 0.62), (x - wide * 0.13, y - high * 0.6), (x - wide * 0.05, y - high * 0.72),
                           (x + wide * 0.05, y - high * 0.56), (x + wide * 0.13, y - high * 0.7), (x + wide, y - high * 0.64),
                           (x + wide, y - high * 1.3), (x - wide, y - high * 1.3)]), "white")
    for part in ("BearBody", "BearHead", "BearSleeps"):
        d.add(drawn(mountain.bear, part), -190, 0, scale=0.31)
    d.add(drawn(mountain.hut, "Hat"), 236, 22, scale=0.2)
    d.add(drawn(mountain.hut, "Pompon"), 236, -124, scale=0.2)
    d.point("sign", -90, -660)


def sign(d):
    outline = polygon([(0, -108, 18), (112, 92, 18), (-112, 92, 18)])
    d.form(outline, "#95a2d2", 9)
    with d.inside(outline):
        d.flat(smooth([(-60, -20), (-28, -8), (-10, -30), (14, -6), (36, -28), (70, -12), (60, -140), (-60, -140)]), "white")


ON_MAP = {"Mountain": building, "SignMountain": sticker(sign)}

"""The building that stands for the deep sea on the map, and its sign."""
from drawing import down
from hub.signs import sticker
from hub.parts import water
from shapes import box, line, oval, smooth


def building(d):
    d.line(line((40, -320), (40, -390), (96, -390)), "marigold", 24)
    d.form(box(-64, -330, 170, 110, 30), "marigold", 7)
    d.form(smooth([(-290, -130), (-220, -220), (0, -250), (200, -220), (290, -120), (200, -20), (0, 10), (-220, -20)]),
           "butter", 13)
    for x in (-130, 10, 150):
        d.form(oval(x, -124, 50), "white", 5, glint=0)
        d.path(oval(x, -124, 36), down("#8bd4f2", "#d9f3fb"))
        d.gleam(oval(x - 12, -136, 9, 7), 0.9)
    d.form(smooth([(-280, -120), (-350, -190), (-366, -120), (-350, -50)]), "coral", 6)
    water(d, 400, -6, 30)
    d.point("sign", 0, -500)


def sign(d):
    d.form(smooth([(70, -4), (116, -52), (118, 48)]), "tangerine", 6)
    d.form(smooth([(-110, 0), (-60, -62), (20, -60), (84, -4), (20, 56), (-60, 60)]), "tangerine", 10)
    for x in (-24, 30):
        d.line(line((x, -46), (x + 12, 0), (x, 46)), "white", 17)
    d.flat(oval(-68, -14, 9, 12), "ink")
    d.flat(oval(-71, -19, 3.4), "white")


ON_MAP = {"DeepSea": building, "SignDeepSea": sticker(sign)}

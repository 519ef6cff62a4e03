"""The building that stands for the playground on the map, and its sign."""
from colours import light, shade
from drawing import down
from hub.parts import ground
from hub.signs import sticker
from shapes import box, line, oval, polygon, smooth


def building(d):
    ground(d, 350)
    d.path(oval(0, -24, 340, 60), down(light("sand", 0.3), "sand"))
    for x in (-210, -90):
        d.line(line((x, -20), (x, -400)), "ocean", 20)
    for y in (-90, -170, -250):
        d.line(line((-206, y), (-94, y)), "butter", 15)
    d.form(polygon([(-150, -520, 12), (-40, -388, 10), (-260, -388, 10)]), "cherry", 8)
    d.form(box(-236, -290, 172, 26, 10), "wood", 4)
    d.line(smooth([(-84, -282), (-20, -240), (70, -120), (150, -50), (230, -40)], closed=False), shade("marigold", 0.2), 62)
    d.line(smooth([(-84, -286), (-20, -246), (70, -126), (150, -58), (230, -48)], closed=False), "marigold", 46)
    d.line(line((110, -20), (170, -360)), "leaf", 16)
    d.line(line((310, -20), (250, -360)), "leaf", 16)
    d.line(line((160, -356), (262, -356)), "leaf", 18)
    for x in (186, 236):
        d.line(line((x, -352), (x - 16, -170)), "stone", 6)
    d.form(box(152, -180, 88, 18, 8), "cherry", 3)
    d.point("sign", 40, -560)


def sign(d):
    for x in (-92, -36):
        d.line(line((x, 104), (x, -80)), "ocean", 16)
    for y in (64, 14, -36):
        d.line(line((-90, y), (-38, y)), "butter", 12)
    d.line(smooth([(-36, -76), (10, -50), (50, 40), (112, 84)], closed=False), "coral", 44)


ON_MAP = {"PlayGround": building, "SignPlayGround": sticker(sign)}

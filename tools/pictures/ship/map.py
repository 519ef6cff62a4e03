"""The building that stands for the ship on the map, and its sign."""
from hub.signs import sticker
from hub.parts import water
from shapes import box, line, oval, smooth


def building(d):
    """A whale with a captain's cap, and a deck on its back."""
    d.form(box(10, -420, 84, 150, 16), "coral", 7)
    d.flat(box(10, -388, 84, 24), "white")
    d.form(box(-70, -330, 260, 100, 18), "white", 7, glint=0)
    d.stamp(oval(0, 0, 20), "sky-", [(-26 + i * 86, -280) for i in range(3)])
    d.form(smooth([(230, -150), (300, -260), (236, -330), (226, -372, 0.4), (316, -340), (392, -384, 0.4), (392, -330), (350, -260), (320, -90)]), "#5a8fd8", 9)
    shape = smooth([(-350, -110), (-330, -220), (-220, -276), (-90, -244), (200, -232), (300, -180), (320, -80), (220, 12, 0.4), (-220, 12, 0.4), (-330, -30)])
    d.form(shape, "#5a8fd8", 14)
    with d.inside(shape):
        d.flat(smooth([(-380, -100, 0), (-290, -70), (-200, -100), (-150, -150, 0.5), (-120, -80), (340, -50, 0), (340, 60, 0), (-380, 60, 0)]), "#e6f1fb")
        d.line(smooth([(-380, -100, 0), (-290, -70), (-200, -100), (-150, -150, 0.5)], closed=False), "#3f5c98", 9)
    d.form(oval(-178, -180, 24, 27), "white", 3, glint=0)
    d.flat(oval(-183, -177, 14, 17), "ink")
    d.flat(oval(-112, -146, 22, 14), "rose", 0.7)
    d.form(smooth([(-300, -270), (-310, -320), (-230, -350), (-140, -320), (-150, -262)]), "white", 6, glint=0)
    d.form(smooth([(-306, -268, 0.3), (-226, -288), (-148, -264, 0.3), (-150, -240), (-230, -254), (-320, -238)]), "navy", 4)
    water(d, 400)
    d.point("sign", 0, -570)


def sign(d):
    d.path(oval(0, -84, 22), None, "navy", 16)
    d.line(line((0, -56), (0, 92)), "navy", 24)
    d.line(line((-48, -34), (48, -34)), "navy", 22)
    d.line(smooth([(-92, 26), (-64, 82), (0, 98), (64, 82), (92, 26)], closed=False), "navy", 24)


ON_MAP = {"Ship": building, "SignShip": sticker(sign)}

"""The building that stands for the beach on the map, and its sign."""
from colours import light, shade
from drawing import down
from hub.parts import ground, tent
from hub.signs import sticker
from shapes import line, oval, polygon, smooth


def building(d):
    ground(d, 360)
    d.path(oval(0, -20, 350, 62), down(light("sand", 0.45), "sand"))
    palm(d, -210, -30, 1)
    with d.placed(90, -40, 8):
        d.line(line((0, 0), (0, -300)), "white", 15)
        tent(d, 0, -226, 360, 110, ("coral", "white"), 6)
    d.form(polygon([(30, -24, 9), (176, -24, 9), (206, -84, 9), (220, -78, 9), (192, 2, 9), (30, 2, 9)]), "ocean", 5)
    d.form(oval(-70, -26, 36), "white", 5, glint=0)
    for i, colour in enumerate(("cherry", "butter", "teal")):
        with d.placed(-70, -26, i * 120):
            d.flat(smooth([(0, 0, 0), (-17, -31), (17, -31)]), colour)
    d.point("sign", 40, -500)


def palm(d, x, y, size):
    with d.placed(x, y, scale=size):
        d.line(smooth([(0, 0), (10, -130), (50, -270)], closed=False), shade("wood", 0.15), 36)
        d.line(smooth([(0, 0), (10, -130), (50, -270)], closed=False), "wood", 26)
        for turn in (-100, -62, -22, 24, 66, 102):
            with d.placed(50, -276, turn):
                d.form(smooth([(-14, 0), (-34, -90), (0, -190, 0.3), (34, -90), (14, 0)]), "leaf", 6)
        for dx in (-16, 18):
            d.form(oval(50 + dx, -256, 18), "walnut", 4)


def sign(d):
    with d.placed(0, 0, 10):
        d.line(line((0, 112), (0, -60)), "wood", 14)
        tent(d, 0, 0, 220, 104, ("coral", "butter"), 6)


ON_MAP = {"Beach": building, "SignBeach": sticker(sign)}

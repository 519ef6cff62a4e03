"""The building that stands for the police station on the map, and its sign."""
from drawing import down
from home.houses import windows
from hub.parts import doors, ground, ledge, light_dot, wall
from hub.signs import sticker
from shapes import box, line, oval, smooth, star


def building(d):
    ground(d, 330)
    wall(d, 560, 440, "#bcd9f3")
    ledge(d, 0, -430, 600, "navy", 52)
    d.form(box(-110, -590, 220, 124, 12), "#d9eafa", 6)
    ledge(d, 0, -578, 256, "navy", 34)
    d.path(oval(0, -640, 100), down(("ocean", 0.0), ("ocean", 0.3)))
    d.form(smooth([(-44, -610, 0), (-42, -660), (0, -690), (42, -660), (44, -610, 0)]), "ocean", 6)
    d.gleam(oval(-16, -654, 8, 15), 0.7)
    d.point("sign", 0, -820)
    doors(d, 0, "navy", 170)
    windows(d, ((-196, -90), (196, -90)), 106, 140, curtain="white")
    windows(d, ((-180, -292), (0, -292), (180, -292)), 96, 84, sill=False, curtain="butter")
    for x in (-132, 132):
        d.line(line((x, 0), (x, -130)), "slate", 8)
        light_dot(d, x, -146, 20, "sky")


def sign(d):
    d.form(star(0, 8, 118, 66, 5, r=18), "butter", 9)
    d.form(oval(0, 8, 44), "ocean", 5)
    d.flat(star(0, 8, 27, 14, 5, r=3), "white")


ON_MAP = {"PoliceStation": building, "SignPoliceStation": sticker(sign)}

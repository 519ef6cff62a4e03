"""The building that stands for the town on the map, and its sign."""
import home.outside
from hub.parts import drawn, ground, light_dot, plaque
from hub.signs import sticker
from shapes import box, line, oval, polygon


def building(d):
    """The middle of the town: a clock, a tram and people who meet."""
    ground(d, 380)
    d.form(polygon([(-380, 20, 30), (-330, -74, 30), (330, -74, 30), (380, 20, 30)]), "#a29cc0", 6)
    d.stamp(box(-28, -4, 56, 9, 4), "white", [(x, -24) for x in (-240, -120, 0, 120, 240)])
    d.add(drawn(home.outside, "LanternOn"), -300, -70, scale=0.85)
    d.add(drawn(home.outside, "LanternOn"), 300, -70, scale=0.85)
    d.line(line((0, -70), (0, -360)), "slate", 26)
    d.form(box(-50, -96, 100, 32, 10), "slate", 4)
    plaque(d, 0, -420, 74, "white", "ocean")
    for i in range(12):
        with d.placed(0, -420, i * 30):
            d.line(line((0, -60), (0.1, -52)), "stone", 6)
    d.line(line((0, -420), (0, -466)), "ink", 11)
    d.line(line((0, -420), (34, -402)), "ink", 11)
    bus(d, 0, -6)
    d.point("sign", 0, -620)


def bus(d, x, y):
    with d.placed(x, y):
        d.form(box(-180, -200, 360, 176, (46, 56, 26, 26)), "coral", 9)
        d.form(box(-180, -84, 360, 18, 2), "white", 2, glint=0)
        for i in range(4):
            glass = box(-158 + i * 82, -176, 70, 74, 14)
            d.flat(glass, "sky")
            face = ("peach", "cocoa", "fox", "honey")[i]
            with d.inside(glass):
                d.form(oval(-122 + i * 82, -118, 26), face, 4)
                for s in (-1, 1):
                    d.flat(oval(-122 + i * 82 + s * 9, -122, 3.4, 4.4), "ink")
        for wheel in (-104, 104):
            d.form(oval(wheel, -22, 36), "ink", 4)
            d.form(oval(wheel, -22, 16), "pearl", 3)
        light_dot(d, 172, -58, 11)


def sign(d):
    d.form(box(-106, -76, 212, 136, (36, 36, 18, 18)), "coral", 8)
    for x in (-72, -4, 64):
        d.flat(box(x - 26, -52, 52, 48, 12), "#c9edf8")
    d.line(line((-98, 20), (98, 20)), "white", 10)
    for x in (-58, 58):
        d.form(oval(x, 62, 28), "ink", 4)
        d.flat(oval(x, 62, 11), "pearl")


ON_MAP = {"Ostrel1": building, "SignOstrel1": sticker(sign)}

"""The building that stands for the fairytale ride on the map, and its sign."""
from drawing import down
from hub.parts import door, flag, ground, tent, wall
from hub.signs import sticker
from shapes import box, line, oval, star


def building(d):
    ground(d, 350)
    for x, wide, high, colour in ((-220, 120, 330, "#f1d7f5"), (220, 120, 330, "#f1d7f5"), (0, 180, 460, "#fbe9fb")):
        wall(d, wide, high, colour, x=x)
        tent(d, x, -high + 4, wide + 46, 170, ("plum", "lilac"), 3)
        flag(d, x, -high - 156, 64, "butter")
        d.path(oval(x, -high + 90, 22, 32), down("#ffe7a8", "#ffc95e"))
    outline = wall(d, 400, 220, "#f7dff7")
    for x in range(-180, 181, 72):
        d.form(box(x - 22, -256, 44, 50, 8), "#f7dff7", 4)
    door(d, 0, "wood", 130, 160, "lilac")
    d.point("sign", 0, -800)


def sign(d):
    with d.placed(0, 0, 34):
        d.line(line((0, 112), (0, -10)), "plum", 20)
        d.form(star(0, -44, 78, 40, 5, r=12), "butter", 8)
    for x, y, r in ((-86, -20, 14), (96, 40, 12)):
        d.form(star(x, y, r * 1.6, r * 0.6, 4, r=2), "butter", 2)


ON_MAP = {"FairytaleRide": building, "SignFairytaleRide": sticker(sign)}

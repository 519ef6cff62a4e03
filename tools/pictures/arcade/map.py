"""The building that stands for the arcade on the map, and its sign."""
from hub.parts import big_window, board, doors, ground, ledge, light_dot, wall
from hub.signs import sticker
from shapes import box, line, oval


def building(d):
    ground(d, 310)
    wall(d, 520, 420, "#6a58b8")
    ledge(d, 0, -404, 560, "teal", 44)
    doors(d, 110, "mint", 170, 190, "rose")
    glass = big_window(d, -136, -60, 170, 150, "rose")
    with d.inside(glass):
        d.flat(box(-230, -220, 200, 170), "navy")
        for x, y, colour in ((-190, -150, "butter"), (-140, -120, "coral"), (-90, -160, "mint"), (-160, -90, "sky")):
            d.flat(box(x - 11, y - 11, 22, 22, 3), colour)
    board(d, 0, -306, 420, 76, "navy", "rose", 18)
    for i in range(5):
        light_dot(d, -160 + i * 80, -306, 17, ("butter", "coral", "mint", "sky", "rose")[i])
    d.point("sign", 0, -560)


def sign(d):
    d.form(box(-96, 40, 192, 62, 24), "plum", 7)
    d.line(line((0, 50), (0, -40)), "stone", 22)
    d.form(oval(0, -62, 50), "cherry", 8)
    d.gleam(oval(-17, -82, 12, 9), 0.7)
    d.form(oval(-60, 58, 17, 10), "butter", 3)
    d.form(oval(60, 58, 17, 10), "leaf", 3)


ON_MAP = {"Arcade": building, "SignArcade": sticker(sign)}

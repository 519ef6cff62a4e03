"""A piano and tables made of blocks, and a lamp like a balloon."""
from colours import shade
from drawing import down
from home.parts import top
from playable.fun import keyboard, sheet_music
from shapes import box, heart, line, oval, polygon, smooth, star


def block(d, x, y, width, height, colour):
    d.form(box(x, y, width, height, 7), colour, 5)


def piano(d):
    d.contact(0, 0, 166, 8)
    for i in range(3):
        block(d, -150 + i * 100, -232, 100, 78, ("sky", "butter", "leaf")[i])
    for i in range(4):
        block(d, -150 + i * 75, -96, 75, 48, ("leaf", "coral", "sky", "butter")[i])
    for i in range(3):
        block(d, -150 + i * 100, -50, 100, 50, ("cherry", "ocean", "marigold")[i])
    for i, shape in enumerate((star(-100, -25, 16, 8, r=2), heart(0, -24, 28), oval(100, -25, 13))):
        d.form(shape, "white", 2, glint=0)
    for i, x in enumerate((-104, 104)):
        d.form((polygon([(x - 20, -178, 3), (x + 20, -178, 3), (x, -212, 5)]), oval(x, -194, 17))[i], "white", 3, glint=0)
    for i in range(4):
        block(d, -162 + i * 81, -246, 81, 20, ("cherry", "ocean")[i % 2])
    d.form(box(-164, -158, 328, 66, 8), "cherry", 4)
    keyboard(d, shade("cherry", 0.45))
    sheet_music(d)


def table(d):
    """A table whose legs are towers of blocks."""
    d.contact(0, 0, 168, 8)
    for x in (-140, 140):
        for i in range(4):
            block(d, x - 19, -33 - i * 32, 38, 33, ("cherry", "butter", "ocean", "leaf")[i if x < 0 else 3 - i])
    top(d, -177, -156, 354, "white", 15, 13)
    d.stamp(oval(0, 0, 5), "sky", [(x, -135) for x in range(-150, 151, 60)])
    d.point("top", 0, -147)


def lamp(lit):
    """A lamp: a balloon on a stack of rings."""
    def draw(d):
        d.contact(0, 0, 46, 6)
        for i, colour in enumerate(("cherry", "marigold", "leaf", "sky")):
            d.form(box(i * 6 - 44, -22 - i * 21, 88 - i * 12, 22, 11), colour, 4)
        d.line(line((0, -84), (0.1, -236)), "white", 9)
        balloon = smooth([(0, -236, 0.2), (40, -272), (52, -312), (34, -346), (0, -356), (-34, -346), (-52, -312), (-40, -272)])
        d.form(balloon, "#fff1b5" if lit else "rose", 6)
        if lit:
            d.path(balloon, down(("#ff9d6b", 0.6), ("#ffd98a", 0.1)))
        d.gleam(oval(-20, -326, 9, 14), 0.6)
        d.form(polygon([(-10, -228, 2), (10, -228, 2), (0, -242, 2)]), "cherry", 2)
        d.point("glow", 0, -290)
    return draw


PICTURES = {"Piano": piano, "Table": table, "FloorLamp": lamp(False), "FloorLampOn": lamp(True)}

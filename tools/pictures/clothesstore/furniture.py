"""A chair made from a pincushion between two spools, and the shop's door."""
from colours import light, shade
from drawing import down
from home.houses import door_frame, open_doorway
from home.parts import cushion, leg
from shapes import box, heart, line, oval, smooth


def button(d, x, y, r, colour):
    d.form(oval(x, y, r), colour, r * 0.2)
    d.path(oval(x, y, r * 0.72), None, shade(colour, 0.16), r * 0.1)
    d.stamp(oval(0, 0, r * 0.13), shade(colour, 0.45), [(x + sx * r * 0.25, y + sy * r * 0.25) for sx in (-1, 1) for sy in (-1, 1)])


def armchair(d):
    d.contact(0, 0, 122, 8)
    for x in (-84, 84):
        leg(d, x, -20, 20, "wood", 15)
    d.form(smooth([(-78, -40, 0), (-104, -170), (-84, -244), (-36, -256), (0, -236), (36, -256), (84, -244), (104, -170), (78, -40, 0)], pull=0.9), "rose", 8)
    for x in (-56, 56):
        d.line(line((0, -168), (x * 0.6, -206), (x, -232)), shade("rose", 0.14), 4)
        d.line(line((0, -168), (x * 0.7, -150), (x * 1.5, -128)), shade("rose", 0.14), 4)
    button(d, 0, -170, 24, "butter")
    for x, y, colour in ((-58, -252, "teal"), (48, -262, "sky")):
        d.line(line((x, y + 22), (x + 5, y - 14)), "pearl", 4)
        d.form(oval(x + 6, y - 20, 9), colour, 2, glint=0.5)
    cushion(d, -74, -98, 148, 36, light("rose", 0.3), 5)
    d.form(box(-84, -66, 168, 46, 10), "rose", 6)
    for x in range(-60, 61, 24):
        d.line(line((x - 6, -42), (x + 6, -41.9)), "white", 4)
    for s in (-1, 1):
        d.form(box(s * 92 - 22, -128, 44, 108, 10), "teal", 6)
        for y in range(-108, -36, 13):
            d.line(line((s * 92 - 20, y), (s * 92 + 20, y + 5)), shade("teal", 0.15), 3)
        for y in (-144, -32):
            d.form(box(s * 92 - 29, y, 58, 18, 8), "oak", 4)
    d.point("seat", 0, -92)


def frame(d):
    """The door's frame, with a measuring tape around it."""
    d.contact(0, 0, 124, 8)
    door_frame(d, 190, 380, "butter")
    for y in range(-300, -10, 22):
        for s in (-1, 1):
            d.line(line((s * 110, y), (s * (99 if y % 44 else 103), y + 0.1)), "walnut", 3)


def door(d):
    frame(d)
    leaf = box(-95, -380, 190, 380, (57, 57, 3, 3))
    d.form(leaf, "raspberry", 6)
    d.line(box(-81, -366, 162, 354, (46, 46, 3, 3)), light("raspberry", 0.5), 3)
    glass = heart(0, -280, 122)
    d.path(glass, None, shade("raspberry", 0.25), 11)
    d.path(glass, down("#8fd0ee", "#d8f3fb"))
    for i, (x, y) in enumerate(((-39, -160), (39, -160), (-39, -76), (39, -76))):
        colour = ("blush", "butter", "mint", "lilac")[i]
        d.form(box(x - 36, y - 38, 72, 76, 5), colour, 3)
        for k in (-22, 0, 22):
            d.line(line((x + k - 6, y - 30), (x + k + 6, y - 29.9)), "white", 3)
            d.line(line((x + k - 6, y + 30), (x + k + 6, y + 30.1)), "white", 3)
    button(d, 74, -118, 15, "butter")
    d.point("floor", 0, 0)


def door_open(d):
    frame(d)
    open_doorway(d, "raspberry")
    for y, colour in ((-154, "blush"), (-72, "mint")):
        d.form(box(-86, y - 34, 38, 70, 4), colour, 2)
    d.flat(heart(-66, -276, 40), "#bfe6f4")
    d.point("floor", 0, 0)


def lamp(lit):
    """A lamp with a skirt as its shade and a spool as its foot."""
    def draw(d):
        d.contact(0, 0, 44, 6)
        d.form(box(-32, -64, 64, 54, 6), "lilac", 5)
        for y in range(-54, -12, 11):
            d.line(line((-30, y), (30, y + 4)), shade("lilac", 0.15), 3)
        for y in (-76, -14):
            d.form(box(-42, y, 84, 15, 7), "oak", 3)
        d.line(line((0, -76), (0.1, -250)), "oak", 9)
        skirt = smooth([(-22, -338, 0.2), (22, -338, 0.2), (70, -246, 0.2)] + [(x, -236 + (9 if i % 2 else 0)) for i, x in enumerate((47, 23, 0, -23, -47))] + [(-70, -246, 0.2)], pull=0.7)
        d.form(skirt, "#fff1b5" if lit else "teal", 5)
        if lit:
            d.path(skirt, down(("#ff9d6b", 0.7), ("#ffd98a", 0.1)))
        for x in (-44, -15, 15, 44):
            d.line(line((x * 0.4, -324), (x, -252)), shade("marigold" if lit else "teal", 0.12), 3, 0.6)
        d.form(box(-25, -344, 50, 12, 5), "butter", 2)
        d.point("glow", 0, -280)
    return draw


PICTURES = {"FloorLamp": lamp(False), "FloorLampOn": lamp(True), "Armchair": armchair, "Door": door, "DoorOpen": door_open}

"""The photo corner: a wall that shows how tall a friend is, a camera, and a press that prints posters. Camera and press must fit
the templates floor2/PhotoCamera and floor2/PrinterTable."""
from colours import light, shade
from drawing import down
from police.parts import BLUE, CREAM, GOLD, NAVY, SKY
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def chart(d):
    """The measuring wall, 4 units wide. Its stripes are as far apart as a head is high. The pivot is the middle of its lower
    edge."""
    area = box(-200, -470, 400, 470, 16)
    d.path(area, None, NAVY, 20)
    d.path(area, CREAM)
    with d.inside(area):
        for i, colour in enumerate(("#ffd0c2", "#ffe9a8", "#c9efcf", "#bfe3f8", "#dccff5")):
            d.flat(box(-200, -94 - i * 94, 400, 94), colour)
            d.line(line((-200, -94 - i * 94), (200, -93.9 - i * 94)), "white", 7)
            for k in range(1, 4):
                d.line(line((-196, -94 * i - k * 23.5), (-160 if k == 2 else -174, -94 * i - k * 23.4)), NAVY, 5, 0.6)
        # A mouse, a cat, a bear and a giraffe's nose.
        d.form(oval(150, -40, 22, 17), "#a9abc0", 3)
        d.form(oval(166, -58, 9), "#a9abc0", 2)
        d.flat(oval(160, -42, 2.8), "ink")
        for s in (-1, 1):
            d.form(smooth([(150 + s * 26, -138, 0.4), (150 + s * 28, -176, 0.2), (150 + s * 6, -160)]), "ginger", 2)
            d.form(oval(150 + s * 22, -344, 12), "honeybear", 2)
        d.form(oval(150, -138, 29, 24), "ginger", 3)
        d.form(oval(150, -322, 32, 28), "honeybear", 3)
        d.form(heart(150, -234, 46), "coral", 3)
        d.form(star(150, -422, 28, 14, r=3), GOLD, 3)
        for x, y in ((150, -140), (150, -324)):
            d.stamp(oval(0, 0, 3.2), "ink", [(x - 10, y), (x + 10, y)])
            d.flat(oval(x, y + 8, 5, 3.6), "#6b3b45")


def mat(d):
    """A mat on the street that shows where to stand."""
    d.flat(oval(0, -6, 168, 40), "white", 0.95)
    d.flat(oval(0, -6, 150, 33), "#ffd35e")
    for s in (-1, 1):
        with d.placed(s * 32, -6):
            d.flat(oval(0, 5, 19, 13), NAVY)
            d.flat(oval(s * 2, -13, 13, 6), NAVY)


def camera(d):
    """A box camera on three legs, with a cloth, bellows and a display. The pivot is on the ground."""
    d.contact(0, 0, 74, 7)
    for x in (-62, 4, 62):
        d.line(line((x * 0.2, -180), (x, -6)), "walnut", 13)
    d.form(box(-26, -196, 52, 24, 8), GOLD, 3)
    d.form(box(-84, -324, 168, 134, 18), NAVY, 8)
    d.form(box(-62, -292, 124, 118 - 8, 12), GOLD, 3)
    d.flat(box(-53, -285, 106, 98, 7), "#20305f")
    d.form(smooth([(-88, -312, 0.2), (-140, -300), (-150, -248), (-138, -206), (-88, -204, 0.2)]), "ink", 5)
    d.form(oval(-146, -256, 15, 40), "#8fd2f2", 4)
    d.form(box(-92, -334, 184, 24, 10), BLUE, 4)


def shutter(d):
    d.form(box(-26, -8, 52, 14, 5), NAVY, 2)
    d.form(box(-19, -24, 38, 20, (12, 12, 2, 2)), "cherry", 3)


def table(d):
    """A table with room for the press on the left and posters on the right, 1.4 units high."""
    d.contact(0, 0, 160, 9)
    d.form(box(-146, -128, 292, 124, 12), BLUE, 9)
    for x in (-132, 6):
        d.form(box(x, -108, 126, 84, 10), SKY, 5)
        d.form(box(x + 44, -74, 38, 10, 5), GOLD, 2)
    d.form(polygon([(-148, -150, 4), (148, -150, 4), (162, -128, 4), (-162, -128, 4)]), light("oak", 0.25), 3)
    d.form(box(-162, -132, 324, 15, 6), "oak", 4)


def press(d):
    """The press on the table. A poster comes out on its right. The pivot is the middle of its lower edge."""
    d.form(box(-70, -152, 140, 152, (26, 26, 8, 8)), "coral", 8)
    d.form(box(-52, -122, 78, 52, 9), "#ffe9c4", 3)
    for s in (-1, 1):
        d.flat(oval(-13 + s * 17, -102, 5, 7), "ink")
    d.line(smooth([(-24, -89), (-13, -82), (-2, -89)], closed=False), "ink", 4)
    d.flat(box(44, -134, 18, 124, 7), "#7a3048")
    d.stamp(oval(0, 0, 7), "butter", [(-40, -28), (-14, -28)])
    d.flat(oval(12, -28, 7), "leaf")


PICTURES = {"Chart": chart, "Mat": mat, "Camera": camera, "Shutter": shutter, "PressTable": table, "Press": press}

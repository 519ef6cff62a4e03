"""The pupils' things: paper and pens, the globe, plaster figures, paints and boxes."""
from colours import light, shade
from drawing import across, down
from home.parts import gleams
from shapes import box, flower, line, oval, polygon, smooth, star


def sheet(d):
    d.form(box(-34, -88, 68, 88, 4), "#fffdf6", 2.5, glint=0)
    for y in range(-68, -8, 12):
        d.line(line((-27, y), (27, y + 0.1)), "#cfe2ee", 1.8)
    d.line(line((-22, -84), (-21.9, -4)), "#f5b3ad", 1.6)


def sums(d):
    sheet(d)
    for i, y in enumerate((-70, -46)):
        for k in range(i + 1):
            d.flat(oval(-12 + k * 10, y, 4.4), "coral")
        d.line(line((8, y), (14, y + 0.1)), "ocean", 2.6)
        d.line(line((11, y - 3), (11.1, y + 3)), "ocean", 2.6)
        d.flat(oval(22, y, 4.4), "coral")
    d.line(line((-12, -22), (-2, -12), (20, -34)), "leaf", 5)


def letters(d):
    sheet(d)
    for x, letter, colour in ((-11, "A", "coral"), (8, "B", "ocean"), (25, "C", "leaf")):
        d.text(x, -56, letter, 25, colour, 20)
    d.form(star(8, -28, 16, 8, r=2), "butter", 2)


def house(d):
    sheet(d)
    d.form(box(-13, -38, 34, 28, 2), "sky", 2)
    d.form(polygon([(4, -62, 3), (28, -37, 2), (-20, -37, 2)]), "coral", 2)
    d.flat(box(0, -26, 9, 16, 2), "walnut")
    d.form(oval(20, -72, 8), "butter", 1.5)
    d.line(line((-20, -9), (4, -8), (28, -9)), "leaf", 4)


def cat(d):
    sheet(d)
    d.form(smooth([(-17, -38), (-17, -66, 0), (-5, -57), (11, -57), (23, -66, 0), (23, -38), (3, -24)]), "lilac", 3)
    for x in (-6, 12):
        d.flat(oval(x, -45, 2.6, 3.4), "ink")
    d.line(line((-2, -36), (3, -33), (8, -36)), "ink", 2)
    for x, colour in ((-14, "rose"), (4, "marigold"), (21, "rose")):
        d.line(line((x, -5), (x + 0.1, -14)), "leaf", 2.4)
        d.flat(flower(x, -16, 6, 5), colour)


def pen(colour, kind):
    """A pen that leans a little, with its tip down."""
    def draw(d):
        with d.placed(-20, 0, 32):
            if kind == "pencil":
                d.path(polygon([(0, 0, 1), (8, -19, 1), (-8, -19, 1)]), "#f6d3a0")
                d.path(polygon([(0, 0, 1), (3.4, -8), (-3.4, -8)]), shade(colour, 0.2))
                d.path(box(-8, -76, 16, 58, 1), across(light(colour, 0.35), colour, shade(colour, 0.22)))
                d.form(box(-8.5, -84, 17, 10, 2), "pearl", 2)
                d.form(box(-8, -94, 16, 12, 6), "rose", 2)
            else:
                d.path(polygon([(0, 0, 1), (7, -20, 1), (-7, -20, 1)]), "stone")
                d.form(box(-8, -80, 16, 62, 5), colour, 3)
                d.form(box(-8.5, -42, 17, 8, 3), "white", 1)
                d.line(line((10, -76), (10.1, -52)), "pearl", 4)
                d.form(box(-4.5, -92, 9, 13, 4), "butter", 2)
        d.point("handLeft", 4, -36)
        d.point("handRight", 4, -36)
    return draw


def pointer(d):
    """A pointer with a hand at its end."""
    d.line(line((-26, -4), (20, -98)), "wood", 8)
    d.line(line((-27, -8), (17, -96)), light("wood", 0.4), 2)
    d.form(oval(-26, -6, 8), "coral", 2)
    with d.placed(22, -104, 26):
        d.form(smooth([(-9, 6, 0.3), (9, 6, 0.3), (12, -8), (8, -16), (3, -15), (3, -32, 0.6), (-4, -32, 0.6), (-5, -12), (-13, -8)]), "butter", 2.5)
    d.point("handLeft", -18, -22)
    d.point("handRight", -18, -22)


def set_square(d):
    outline = polygon([(-42, 0, 5), (42, 0, 5), (-42, -78, 6)])
    hole = polygon([(-25, -15, 3), (4, -15, 3), (-25, -43, 3)])
    d.path(outline, "#7fdccf", opacity=0.85)
    d.path(hole, "white", opacity=0.75)
    d.line(outline, "teal", 3.5)
    d.line(hole, "teal", 2.5)
    for x in range(-34, 34, 7):
        d.line(line((x, -2), (x + 0.1, -7 if (x + 34) % 14 else -11)), shade("teal", 0.3), 2)


LANDS = (((0, -16), (26, -24), (36, -6), (20, 8), (22, 22), (8, 14)), ((58, -26), (96, -28), (104, -10), (84, 6), (92, 24), (72, 26), (62, 0)),
         ((128, 6), (146, -2), (152, 14), (136, 20)))
AROUND = 168


def globe(turn):
    """A globe. `turn` tells how far it has turned, from 0 to 1."""
    def draw(d):
        d.form(smooth([(-30, 0, 0.3), (-22, -10), (0, -14), (22, -10), (30, 0, 0.3)]), "walnut", 3)
        d.line(line((0, -10), (0.1, -20)), "butter", 6)
        with d.placed(0, -58, 18):
            ball = oval(0, 0, 36)
            d.line(line((0, -46), (0.1, 46)), "butter", 5)
            d.form(ball, "#6fc3ee", 6)
            with d.inside(ball):
                for i, land in enumerate(LANDS):
                    for lap in (-AROUND, 0, AROUND):
                        x = lap - 60 + turn * AROUND
                        if -110 < x + land[0][0] < 50:
                            d.flat(smooth([(px + x, py) for px, py in land]), ("leaf", "#f5c062", "#f58f78")[i])
                d.flat(oval(0, -37, 17, 6), "white")
                d.path(ball, across(("white", 0.25), ("white", 0), ("navy", 0.3)))
            d.line(smooth([(0, -46), (32, -33), (46, 0), (32, 33), (0, 46)], closed=False), "butter", 5.5)
        d.point("handLeft", 0, -14)
        d.point("handRight", 0, -14)
    return draw


def pencil_case(d):
    """The back of a pencil case, behind the pens in it."""
    d.form(box(-52, -54, 104, 52, 9), shade("ocean", 0.25), 3)


def pencil_case_front(d):
    d.form(box(-54, -36, 108, 36, (4, 4, 12, 12)), "ocean", 5)
    d.line(line((-48, -34), (48, -33.9)), "butter", 5)
    for x, colour in ((-30, "coral"), (0, "butter"), (30, "mint")):
        d.form(star(x, -17, 9, 4.5, r=1.5), colour, 1)


def lunch_box(d):
    d.line(smooth([(-18, -56), (-14, -72), (14, -72), (18, -56)], closed=False), "forest", 7)
    d.form(box(-48, -60, 96, 58, 12), shade("leaf", 0.3), 3)


def lunch_box_front(d):
    d.form(box(-50, -38, 100, 38, (4, 4, 14, 14)), "leaf", 5)
    d.form(oval(0, -18, 13, 12), "cherry", 2.5)
    d.line(line((0, -29), (3, -35)), "walnut", 2.5)
    for x in (-34, 34):
        d.form(box(x - 6, -42, 12, 13, 4), "butter", 2)


PLASTER = "#f4f0ec"


def plinth(d, width=30):
    d.form(box(-width, -15, width * 2, 15, 4), shade(PLASTER, 0.07), 3, glint=0)


def plaster_cat(d):
    plinth(d)
    d.form(smooth([(-24, -14, 0.2), (-20, -40), (20, -40), (24, -14, 0.2)]), PLASTER, 5, glint=0)
    d.form(smooth([(-30, -56), (-30, -94, 0), (-13, -82), (13, -82), (30, -94, 0), (30, -56), (0, -36)]), PLASTER, 6, glint=0)
    for s in (-1, 1):
        d.line(line((s * 7, -60), (s * 13, -64), (s * 19, -60)), shade(PLASTER, 0.35), 3)
    d.line(line((-6, -50), (0, -47), (6, -50)), shade(PLASTER, 0.35), 3)


def plaster_shapes(d):
    plinth(d, 40)
    d.form(box(-38, -49, 36, 35, 3), PLASTER, 6, glint=0)
    d.form(smooth([(20, -72, 0.15), (42, -18, 0.3), (20, -12), (-2, -18, 0.3)], pull=0.7), PLASTER, 7, glint=0)
    d.form(oval(-20, -65, 17), PLASTER, 5, glint=0)


def plaster_elephant(d):
    plinth(d, 36)
    d.form(smooth([(-30, -14, 0), (-34, -54), (0, -68), (30, -52), (32, -14, 0), (14, -14, 0), (10, -26), (-8, -26), (-12, -14, 0)]), PLASTER, 6, glint=0)
    d.form(smooth([(8, -58), (20, -82), (42, -76), (47, -52), (56, -26), (44, -24), (34, -44), (16, -42)]), PLASTER, 5, glint=0)
    d.form(oval(16, -60, 14, 17), shade(PLASTER, 0.05), 4, glint=0)
    d.flat(oval(37, -62, 3), shade(PLASTER, 0.5))


def paint_pot(colour):
    """A glass pot full of paint."""
    def draw(d):
        glass = smooth([(-26, -44, 0.2), (26, -44, 0.2), (24, -8, 0.6), (14, 0), (-14, 0), (-24, -8, 0.6)], pull=0.8)
        d.flat(glass, "#e4f3f8", 0.9)
        with d.inside(glass):
            d.path(box(-30, -33, 60, 40), down(light(colour, 0.2), colour, shade(colour, 0.12)))
            d.flat(oval(0, -33, 26, 5), light(colour, 0.4))
            gleams(d, glass, -20, -40, 34, 0.5)
        d.line(oval(0, -44, 26, 5.5), "#b9d8e4", 3.5)
        d.point("spout", 0, -44)
        d.point("handLeft", 0, -20)
        d.point("handRight", 0, -20)
    return draw


PAINTS = ("cherry", "butter", "leaf", "ocean", "lilac", "rose")
PICTURES = {
    "Paper": sheet, "Paper1": sums, "Paper2": letters, "Paper3": house, "Paper4": cat, "AutoPencil": pen("coral", "pen"), "GreenPencil": pen("leaf", "pencil"),
    "BluePencil": pen("ocean", "pencil"), "Pointer": pointer, "SetSquare": set_square, "PencilCase": pencil_case, "PencilCaseFront": pencil_case_front,
    "LunchBox": lunch_box, "LunchBoxFront": lunch_box_front, "PlasterCat": plaster_cat, "PlasterShapes": plaster_shapes, "PlasterElephant": plaster_elephant}
PICTURES |= {f"Globe{i + 1}": globe(i / 12) for i in range(12)}
PICTURES |= {f"Paint{i + 1}": paint_pot(colour) for i, colour in enumerate(PAINTS)}

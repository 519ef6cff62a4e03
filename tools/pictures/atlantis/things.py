"""Things from Atlantis that can be carried."""
from colours import light, shade
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def trident(d):
    d.form(box(-9, -196, 18, 196, 8), "marigold", 4)
    for s in (-1, 1):
        d.line(smooth([(0, -186), (s * 34, -190), (s * 44, -226), (s * 44, -268)], closed=False), "marigold", 15)
        d.form(polygon([(s * 44, -308, 4), (s * 44 + 21, -262, 5), (s * 44 - 21, -262, 5)]), "butter", 3)
    d.line(line((0, -186), (0.1, -280)), "marigold", 15)
    d.form(polygon([(0, -330, 4), (24, -276, 5), (-24, -276, 5)]), "butter", 3)
    d.form(oval(0, -190, 19), "coral", 4)
    d.point("handLeft", 0, -100)
    d.point("handRight", 0, -100)


def staff(d):
    """A staff with a small octopus arm at its end, which holds a pearl."""
    d.form(box(-8, -210, 16, 210, 7), "coral", 4)
    d.line(smooth([(0, -204), (-26, -222), (-38, -252), (-22, -284), (10, -290), (34, -270)], closed=False), "coral", 16)
    d.form(oval(0, -250, 32), "pearl", 5, glint=0.5)
    d.gleam(oval(-10, -262, 8), 0.9)
    d.line(smooth([(0, -204), (18, -214), (30, -228)], closed=False), "coral", 14)
    for y in (-60, -120, -180):
        d.form(oval(0, y, 12, 7), "butter", 2)
    d.point("handLeft", 0, -96)
    d.point("handRight", 0, -96)
    d.point("tip", 0, -250)


def vase(d):
    d.form(smooth([(-22, -92, 0.3), (22, -92, 0.3), (16, -72), (40, -42), (24, 0, 0.4), (-24, 0, 0.4), (-40, -42), (-16, -72)]), "sky", 6)
    d.form(box(-26, -98, 52, 13, 6), "cream", 3)
    d.line(smooth([(-37, -40), (-18, -32), (0, -42), (18, -32), (37, -40)], closed=False), "coral", 7)


def table_flower(d):
    """A shell full of sea flowers, for a feast."""
    for x, y, r, colour in ((-42, -66, 25, "rose"), (42, -66, 25, "lilac"), (0, -86, 31, "coral"), (-20, -52, 21, "butter"), (24, -50, 20, "white")):
        d.line(line((x, y), (x * 0.4, -20)), "forest", 6)
        d.form(flower(x, y, r, 6, 0.26), colour, 4)
        d.flat(oval(x, y, r * 0.3), "butter" if colour != "butter" else "tangerine")
    for s in (-1, 1):
        d.form(smooth([(s * 30, -26), (s * 74, -48, 0.2), (s * 60, -16)]), "leaf", 3)
    d.form(smooth([(-64, -36, 0.3), (-32, -28), (0, -36), (32, -28), (64, -36, 0.3), (40, -4), (0, 0), (-40, -4)]), "cream", 5)


PICTURES = {"Trident": trident, "Staff": staff, "SmallVase": vase, "TableFlower": table_flower}

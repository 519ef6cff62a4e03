"""The hairdresser's tools."""
from shapes import box, heart, line, oval, polygon, smooth, star


def spray_can(d):
    """A spray can. White, because the game gives it the colour of its contents. The pivot is its middle, around which it tips
    over."""
    d.form(box(-17, -26, 34, 66, 8), "white", 4, glint=0)
    d.form(smooth([(-17, -22, 0.3), (-9, -38), (9, -38), (17, -22, 0.3)]), "white", 2, glint=0)


def spray_top(d):
    """The parts of the spray can that keep their own colour."""
    d.form(box(-6, -50, 12, 14, 4), "pearl", 1.5, glint=0)
    d.flat(oval(0, -47, 2.4), "ink")
    d.form(box(-17, -2, 34, 26, 2), "cream", 2, glint=0)
    d.line(smooth([(-8, 18), (-6, 6), (2, 2), (8, 10), (3, 18)], closed=False), "ink", 3)


def half_scissors(side, colour):
    """One half of the scissors. Its handle is on `side`, and its blade on the other. The pivot is the screw."""
    def draw(d):
        s = -side
        d.form(polygon([(-s * 5, 4, 2), (s * 3, 6, 2), (s * 13, -46, 2), (s * 4, -48, 3)]), "pearl", 2, glint=0)
        d.line(line((0, 0), (side * 9, 16)), colour, 8)
        d.path(oval(side * 14, 28, 10, 13), None, colour, 7)
        d.flat(oval(0, 0, 3.4), "slate")
    return draw


def comb(d):
    d.form(box(-9, -92, 14, 92, 6), "coral", 3)
    for y in range(-86, -26, 8):
        d.line(line((4, y), (21, y + 0.1)), "coral", 4.4)
    d.flat(heart(-2, -12, 10), "white")
    d.point("handLeft", -2, -16)
    d.point("handRight", -2, -16)


def clipper(d):
    """A hair clipper. The pivot is its foot."""
    d.form(smooth([(-16, 0, 0.3), (-18, -30), (-15, -62, 0.3), (15, -62, 0.3), (18, -30), (16, 0, 0.3)]), "teal", 4)
    d.form(box(-17, -70, 34, 11, 3), "marigold", 2)
    for x in range(-14, 18, 7):
        d.line(line((x, -72), (x + 0.1, -80)), "stone", 4)
    d.form(box(-6, -42, 12, 20, 5), "white", 1.5, glint=0)
    d.flat(oval(0, -36, 3.5), "cherry")
    d.point("handRight", 0, -24)


def dryer(d):
    """A hair dryer, which blows to the left."""
    d.form(smooth([(2, -40, 0.3), (26, -40, 0.3), (30, -4), (20, 0), (8, -2)]), "raspberry", 3)
    d.form(smooth([(-34, -68, 0.2), (8, -74), (36, -60), (36, -42), (8, -30), (-34, -38, 0.2)]), "rose", 5)
    d.form(box(-44, -70, 13, 34, 4), "white", 2, glint=0)
    d.form(oval(16, -52, 11), "white", 2, glint=0)
    d.form(star(16, -52, 8, 4, r=1), "butter", 1)
    d.point("spout", -46, -53)
    d.point("handLeft", 18, -18)
    d.point("handRight", 18, -18)


def bottle(d):
    d.form(smooth([(-18, 0, 0.3), (-22, -26), (-10, -50, 0.4), (10, -50, 0.4), (22, -26), (18, 0, 0.3)]), "#bfeaf6", 4)
    d.flat(smooth([(-16, -3, 0.3), (-19, -24), (0, -28), (19, -24), (16, -3, 0.3)]), "ocean", 0.55)
    d.form(box(-9, -62, 18, 14, 3), "marigold", 2)
    d.form(polygon([(-28, -78, 3), (14, -78, 5), (16, -62, 3), (-10, -62, 2), (-28, -70, 3)]), "marigold", 2)
    d.line(line((-8, -62), (-15, -50)), "marigold-", 5)
    d.point("spout", -29, -74)


PICTURES = {"SprayCan": spray_can, "SprayTop": spray_top, "Comb": comb, "Clipper": clipper, "Dryer": dryer, "Bottle": bottle}
for kind, tint in (("", "coral"), ("Gold", "marigold")):
    PICTURES |= {f"Scissors{kind}Left": half_scissors(-1, tint), f"Scissors{kind}Right": half_scissors(1, tint)}

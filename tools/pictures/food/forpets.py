"""Tins and bags of food for pets, shut and open. The picture on each shows which pets like the food."""
from colours import light, shade
from food.parts import heap, spots
from shapes import box, line, oval, smooth


def fish(x, y, size):
    return smooth([(x - 14 * size, y), (x - 6 * size, y - 8 * size), (x + 7 * size, y - 7 * size), (x + 14 * size, y),
                   (x + 23 * size, y - 8 * size, 0.3), (x + 23 * size, y + 8 * size, 0.3), (x + 14 * size, y), (x + 7 * size, y + 7 * size), (x - 6 * size, y + 8 * size)])


def bone(x, y, size):
    s = size
    return smooth([(x - 9 * s, y - 4 * s, 0.3), (x + 9 * s, y - 4 * s, 0.3), (x + 13 * s, y - 11 * s), (x + 20 * s, y - 7 * s), (x + 18 * s, y), (x + 20 * s, y + 7 * s), (x + 13 * s, y + 11 * s),
                   (x + 9 * s, y + 4 * s, 0.3), (x - 9 * s, y + 4 * s, 0.3), (x - 13 * s, y + 11 * s), (x - 20 * s, y + 7 * s), (x - 18 * s, y), (x - 20 * s, y - 7 * s), (x - 13 * s, y - 11 * s)])


def carrot(x, y, size):
    return smooth([(x - 20 * size, y + 3 * size, 0.5), (x + 4 * size, y - 8 * size), (x + 12 * size, y - 6 * size), (x + 13 * size, y + 3 * size), (x + 6 * size, y + 8 * size)])


def sign(d, what, x, y, size, colour):
    d.form({"fish": fish, "bone": bone, "carrot": carrot, "seed": lambda x, y, s: smooth([(x, y - 12 * s, 0.3), (x + 9 * s, y + 2 * s), (x, y + 11 * s), (x - 9 * s, y + 2 * s)])}[what](x, y, size), colour, 2)
    if what == "fish":
        d.flat(oval(x - 7 * size, y - 2 * size, 1.8), "ink")
    if what == "carrot":
        for turn in (-7, 0, 7):
            d.line(line((x + 12 * size, y - 2 * size), (x + 22 * size, y + (turn - 2) * size)), "leaf", 3.4)
    if what == "seed":
        d.line(line((x, y - 6 * size), (x, y + 6 * size)), "white", 2.5)


def tin(colour, what, mark, open_=False):
    def draw(d):
        if open_:
            d.form(smooth([(-20, -42), (-28, -62), (-8, -76), (14, -70), (20, -52), (4, -42)]), "pearl", 3)
            d.line(line((-8, -66), (6, -63)), "stone", 3.5)
            heap("wood", 14, 23, -39)(d)
            spots(d, ((-13, -43), (-3, -49), (9, -47), (16, -42), (3, -41)), 5, ("walnut", "oak"))
        d.form(box(-28, -41, 56, 41, 6), colour, 4)
        if open_:
            d.path(smooth([(-28, -41), (0, -35), (28, -41)], closed=False), None, "pearl", 4)
        else:
            d.form(oval(0, -41, 28, 5.5), "pearl", 1.5)
            d.line(line((6, -42), (16, -42)), "stone", 3)
        d.flat(box(-28, -31, 56, 24), light(colour, 0.6), 0.9)
        sign(d, what, -3 if what == "fish" else 0, -19, 0.92, mark)
        d.point("handRight", 0, -20)
    return draw


def bag(colour, what, mark, open_=False):
    def draw(d):
        if open_:
            heap("oak", 16, 24, -66)(d)
            spots(d, ((-15, -70), (-6, -78), (6, -79), (15, -71), (0, -69)), 5.5, ("wood", "tangerine", "leaf"))
            outline = [(-28, -68, 0.2), (-18, -62, 0.2), (-9, -70, 0.2), (0, -61, 0.2), (9, -70, 0.2), (18, -62, 0.2), (28, -68, 0.2)]
        else:
            outline = [(-25, -84, 0.2), (25, -84, 0.2), (24, -74, 0.4), (29, -62)]
        d.form(smooth(outline + [(32, -30), (29, -3, 0.3), (0, 1), (-29, -3, 0.3), (-32, -30)] + ([] if open_ else [(-29, -62), (-24, -74, 0.4)])), colour, 5)
        if not open_:
            d.line(line((-22, -75), (22, -75)), shade(colour, 0.2), 3)
            d.stamp(oval(0, 0, 2), light(colour, 0.6), [(-14, -80), (0, -80), (14, -80)])
        d.flat(oval(0, -31, 23, 20), "cream")
        sign(d, what, 0, -31, 0.95, mark)
        d.point("handRight", 0, -36)
    return draw


KINDS = {"": (tin, "teal", "fish", "ocean"), "Bone": (tin, "coral", "bone", "white"),
         "Carrot": (bag, "lilac", "carrot", "tangerine"), "Seeds": (bag, "marigold", "seed", "walnut")}
PICTURES = {}
for name, (make, *look) in KINDS.items():
    PICTURES |= {f"PetFoodWrapped{name}": make(*look), f"PetFoodUnWrapped{name}": make(*look, open_=True)}

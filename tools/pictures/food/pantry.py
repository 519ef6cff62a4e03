"""Grains, drinks, and food for pets."""
from colours import light
from food.parts import bowl, heap, noodles, spots
from shapes import box, heart, line, oval, polygon, smooth, star


def rice(d):
    def grains(d):
        mound = heap("white", 24)
        mound(d)
        d.stamp(oval(0, 0, 3, 1.6), "pearl", [(-16, -38), (-6, -46), (6, -40), (14, -45), (20, -36), (-2, -34), (-22, -33)])
    bowl(d, "ocean", grains, star(0, -14, 9, r=1.5))


def pasta(d):
    bowl(d, "leaf", lambda d: noodles(d, "butter", 22), heart(0, -14, 14))


def glass(colour, straw=None, slice_of=None):
    """A full glass."""
    def draw(d):
        if straw:
            d.line(line((6, -50), (11, -80), (22, -84)), straw, 5)
        d.path(polygon([(-20, -60, 2), (20, -60, 2), (15, 0, 5), (-15, 0, 5)]), "#e9f6fb", opacity=0.8)
        d.form(polygon([(-18, -49, 1), (18, -49, 1), (14, -3, 5), (-14, -3, 5)]), colour, 2.5)
        if slice_of:
            d.form(oval(-17, -59, 12), slice_of, 2)
            d.flat(oval(-17, -59, 8.6), light(slice_of, 0.5))
            for x, y in ((-17, -66), (-23, -56), (-11, -56)):
                d.line(line((-17, -59), (x, y)), slice_of, 1.6)
        d.gleam(box(-12, -54, 4.6, 44, 2), 0.6)
        d.point("handRight", 0, -30)
    return draw


def soda_can(d):
    d.form(box(-17, -58, 34, 58, (7, 7, 6, 6)), "cherry", 4)
    d.form(polygon([(-13, -63, 2), (13, -63, 2), (17, -54, 1), (-17, -54, 1)]), "pearl", 2)
    d.form(smooth([(-17, -34, 0), (-6, -40), (6, -30), (17, -37, 0), (17, -20, 0), (6, -14), (-6, -24), (-17, -18, 0)]), "cream", 1, glint=0)
    d.stamp(oval(0, 0, 2.6), "white", [(-8, -46), (5, -50), (9, -42), (-4, -9)])


def medicine(d):
    d.form(box(-11, -58, 22, 13, 4), "white", 2, glint=0)
    d.form(smooth([(-10, -46, 0), (10, -46, 0), (22, -36), (22, -4), (16, 0, 0.5), (-16, 0, 0.5), (-22, -4), (-22, -36)], pull=0.7), "sky", 4)
    d.form(box(-17, -30, 34, 22, 5), "white", 2, glint=0)
    d.flat(heart(0, -19, 13), "coral")


def wrapper(d):
    """A sheet of dough, rolled out."""
    d.form(smooth([(-36, -8), (-20, -16), (0, -18), (22, -16), (37, -8), (22, 0), (0, 2), (-22, 0)]), "cream", 3, glint=0)
    d.stamp(oval(0, 0, 3, 1.2), "white", [(-14, -9), (4, -12), (16, -7), (-2, -5)])


def stuffing(d):
    d.form(smooth([(-27, -5), (-24, -20), (-10, -30), (8, -31), (23, -21), (28, -6), (0, 0)]), "#dfae85", 4)
    spots(d, ((-13, -14), (2, -22), (14, -12), (-4, -8)), 4, ("leaf", "tangerine", "forest"))


PICTURES = {
    "Rice": rice, "Pasta": pasta, "Milk": glass("white", "ocean"), "Water": glass("#9bd8f0", "teal"),
    "Fruitjuice": glass("marigold", "cherry", "tangerine"), "FruitjuiceBerry": glass("rose", "leaf", "raspberry"), "Sodacan": soda_can,
    "PetMedicineBottle": medicine, "DumplingWrapper": wrapper,
    "DumplingStuffing": stuffing,
}

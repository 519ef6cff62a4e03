"""Drinks and snacks from the coffee bar."""
from floor3.drinks import kernel
from shapes import box, line, oval, polygon, star


def soda_cup(d):
    """A clear plastic cup with a straw."""
    d.line(line((8, -12), (20, -86)), "#ff8f9f", 6)
    cup = polygon([(-26, -62, 4), (26, -62, 4), (20, 0, 6), (-20, 0, 6)])
    d.path(cup, "#e3f6fd", opacity=0.72)
    d.path(cup, None, "white", 4)
    d.form(box(-30, -68, 60, 10, 5), "#4cb2ee", 2)


def soda_liquid(d):
    """The drink in the cup. White, because the game tints it."""
    d.path(polygon([(-22, -50, 3), (22, -50, 3), (17.5, -4, 5), (-17.5, -4, 5)]), "white", opacity=0.86)
    for x, y, r in ((-9, -20, 3), (6, -34, 3.6), (9, -14, 2.4), (-4, -40, 2.4)):
        d.flat(oval(x, y, r), "#d9eef5")


def popcorn_box(d):
    d.form(polygon([(-33, -66, 4), (33, -66, 4), (26, 0, 5), (-26, 0, 5)]), "#c9b7a6", 3)
    front = polygon([(-35, -56, 3), (-18, -50), (0, -56), (18, -50), (35, -56, 3), (27, 0, 5), (-27, 0, 5)], 2)
    d.form(front, "white", 3, glint=0)
    with d.inside(front):
        for i in (-2, 0, 2):
            d.flat(polygon([(i * 12 - 6, -62), (i * 12 + 6, -62), (i * 9.5 + 5, 2), (i * 9.5 - 5, 2)]), "#3f8fd2")
    d.flat(star(0, -26, 13, 6, 5, r=2), "#ffcf56")


def popcorn_heap(d):
    """The popcorn in the box, which shows above its edge."""
    for x, y in ((-22, -60), (-8, -63), (8, -62), (22, -60), (-14, -71), (2, -74), (16, -70), (-4, -82), (8, -81)):
        kernel(d, x, y, 10, ("#fff6d2", "#ffe7a3")[(x + y) % 2])


PICTURES = {"SodaCup": soda_cup, "SodaLiquid": soda_liquid, "PopcornBox": popcorn_box, "PopcornHeap": popcorn_heap}

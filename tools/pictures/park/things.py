"""Things to take to the park."""
from colours import shade
from home.parts import top
from shapes import box, heart, line, oval, polygon, smooth

KRAFT = "#f2c183"


def duck_food(d):
    """A paper bag of duck food, open at the top."""
    d.form(smooth([(-32, 0, 0.2), (-36, -70, 0.2), (-24, -76), (0, -72), (24, -77), (36, -70, 0.2), (32, 0, 0.2)]), KRAFT, 5)
    d.flat(oval(0, -73, 30, 6), shade(KRAFT, 0.4))
    d.stamp(oval(0, 0, 4), "#fff0c0", [(-18, -75), (-8, -78), (3, -76), (14, -78), (21, -74)])
    d.form(oval(0, -36, 24), "#fff7e6", 3, glint=0)
    d.form(smooth([(-16, -34, 0.4), (-4, -30), (6, -36), (16, -26), (8, -20), (-9, -20)]), "butter", 2)
    d.form(oval(7, -43, 8), "butter", 2)
    d.flat(smooth([(13, -46), (22, -42, 0.3), (13, -39)]), "tangerine")
    d.flat(oval(8, -45, 1.8), "ink")
    d.point("spout", 0, -76)


def picnic_basket(d):
    """A picnic basket with a cloth over its rim."""
    with d.placed(scale=0.84):
        woven_basket(d)


def woven_basket(d):
    d.path(smooth([(-58, -74), (-50, -132), (0, -152), (50, -132), (58, -74)], closed=False), None, "wood", 11)
    d.form(smooth([(-76, -78, 0.2), (76, -78, 0.2), (66, -4, 0.4), (0, 2), (-66, -4, 0.4)]), "oak", 6)
    with d.inside(smooth([(-76, -78, 0.2), (76, -78, 0.2), (66, -4, 0.4), (0, 2), (-66, -4, 0.4)])):
        for y in (-56, -36, -16):
            for i in range(-4, 5):
                d.line(line((i * 19 - 6 + (y % 40 > 10) * 9, y), (i * 19 + 7 + (y % 40 > 10) * 9, y + 0.1)), shade("oak", 0.2), 6)
    cloth = smooth([(-80, -86, 0.2), (80, -86, 0.2), (78, -66), (50, -48, 0.3), (24, -62), (0, -38, 0.3), (-24, -62), (-50, -48, 0.3), (-78, -66)])
    d.form(cloth, "#fff6e6", 4, glint=0)
    with d.inside(cloth):
        for i in range(-4, 5):
            d.path(box(i * 22 - 5, -90, 10, 60), "coral", opacity=0.5)
        d.path(box(-84, -74, 168, 9), "coral", opacity=0.5)


def pizza_lid(d, x, y, size=1.0):
    """Draws the picture on a pizza box."""
    with d.placed(x, y, scale=size):
        d.flat(smooth([(-26, -12), (0, -17), (26, -12), (0, 18, 0.3)]), "marigold")
        d.line(line((-27, -12), (0, -18), (27, -12)), "wood", 7)
        d.stamp(oval(0, 0, 4.5, 3.5), "cherry", [(-9, -6), (9, -5), (0, 5)])


def pizza_box(step):
    """The lid of a pizza box. `step` opens it, from 0 to 3. In the end it is so low that it hides nobody behind it."""
    def draw(d):
        if step == 0:
            d.form(polygon([(-56, -42, 5), (56, -42, 5), (66, -17, 4), (-66, -17, 4)]), "#fff4e0", 3, glint=0)
            d.path(polygon([(-50, -39, 4), (50, -39, 4), (58, -20, 4), (-58, -20, 4)]), None, "coral", 3)
            pizza_lid(d, 0, -29, 0.5)
        else:
            high = (0, 40, 62, 24)[step]
            lean = (0, 5, 2, -5)[step]
            inset = (0, 8, 8, 5)[step]
            d.form(polygon([(-56, -36, 3), (56, -36, 3), (58 + lean, -36 - high, 7), (-58 - lean, -36 - high, 7)]), "#f4d6ab", 4)
            d.path(polygon([(-47, -42, 2), (47, -42, 2), (49 + lean, inset - 36 - high, 5), (-49 - lean, inset - 36 - high, 5)]), "#ffe9c9")
            if step == 2:
                d.form(heart(0, -36 - high * 0.5, 24), "coral", 2)
        d.room(-66, -126, 132, 128)
    return draw


def pizza_tray(d):
    """The inside of the pizza box, without its lid."""
    d.flat(polygon([(-55, -38, 3), (55, -38, 3), (64, -15, 3), (-64, -15, 3)]), "#e8c493")


def pizza_front(d):
    d.form(box(-66, -19, 132, 19, 4), "#fff4e0", 3, glint=0)
    d.path(box(-60, -13, 120, 6, 3), "coral")


def park_chair(d):
    """A striped deck chair for a child."""
    for s in (-1, 1):
        d.line(line((s * 40, -4), (s * 28, -62)), "wood", 9)
        d.line(line((s * 34, -58), (s * 38, -132)), "wood", 9)
    back = polygon([(-36, -134, 8), (36, -134, 8), (32, -56, 6), (-32, -56, 6)])
    d.form(back, "#fff6e2", 4, glint=0)
    with d.inside(back):
        for x in (-26, 0, 26):
            d.path(box(x - 7, -140, 14, 90), "teal", opacity=0.85)
    top(d, -44, -66, 88, "#fff0d0", 9, 10)
    d.form(oval(0, -134, 10), "coral", 2)
    d.point("seat", 0, -58)




PICTURES = {"DuckFood": duck_food, "PicnicBasket": picnic_basket, "PizzaLid1": pizza_box(0), "PizzaLid2": pizza_box(1), "PizzaLid3": pizza_box(2), "PizzaLid4": pizza_box(3), "PizzaBox": pizza_tray,
            "PizzaBoxFront": pizza_front, "DeckChair": park_chair}

"""Food bowls with ears, the vet's bag and the shop's basket."""
from colours import light, shade
from food.forpets import bone, carrot, fish
from food.parts import spots
from shapes import box, heart, line, oval, smooth

RIM = 40


def bowl(colour, ears, sign):
    """An empty food bowl, seen a little from above, so that its inside shows."""
    def draw(d):
        d.room(-62, -62, 124, 66)
        for s in (-1, 1):
            if ears == "cat":
                d.form(smooth([(s * 57, -RIM - 1, 0.2), (s * 47, -RIM - 22, 0.2), (s * 27, -RIM - 5, 0.2)]), colour, 3)
            elif ears == "dog":
                d.form(smooth([(s * 44, -RIM - 3), (s * 60, -RIM - 8), (s * 66, -RIM + 16), (s * 54, -RIM + 22)]), shade(colour, 0.14), 3)
            else:
                d.form(oval(s * 36, -RIM - 12, 10, 16), colour, 3)
                d.flat(oval(s * 36, -RIM - 11, 5, 10), "blush")
        d.form(oval(0, -RIM, 56, 11), light(colour, 0.3), 2)
        d.flat(oval(0, -RIM + 1, 48, 8), shade(colour, 0.34))
        d.form(smooth([(-56, -RIM, 0), (0, -RIM + 11), (56, -RIM, 0), (47, -5, 0.5), (34, 0, 0.4), (-34, 0, 0.4), (-47, -5, 0.5)]), colour, 5)
        d.flat(sign(-3 if sign is fish else 0, -15, 0.85), "cream")
        if sign is carrot:
            for y in (-22, -17, -12):
                d.line(line((10, -17), (19, y)), "cream", 3)
        d.point("top", 0, -RIM)
        d.point("handRight", 0, -24)
    return draw


def meal(d):
    """The food in a bowl. It can also lie on the ground, as its pivot is its lower edge."""
    d.form(smooth([(-47, -9), (-34, -24), (-14, -32), (12, -33), (33, -24), (47, -9), (30, -1), (0, 2), (-30, -1)]), "wood", 4)
    spots(d, ((-31, -12), (-17, -22), (-1, -27), (15, -23), (31, -12), (-9, -10), (9, -11), (-22, -4), (22, -4), (0, -2)), 7, ("walnut", "oak", "tangerine"))


def bag_back(d):
    """The inside of the bag, and the part of it that shows above the front."""
    d.form(smooth([(-66, -8, 0.3), (-70, -74, 0.4), (-58, -90, 0.4), (58, -90, 0.4), (70, -74, 0.4), (66, -8, 0.3)]), shade("coral", 0.3), 3, glint=0)
    d.flat(box(-58, -82, 116, 70, 10), "#7c4a5c")


def bag_front(d):
    d.form(smooth([(-68, -66, 0.2), (0, -58), (68, -66, 0.2), (72, -30), (66, -2, 0.4), (-66, -2, 0.4), (-72, -30)]), "coral", 7)
    d.line(smooth([(-62, -56), (0, -48), (62, -56)], closed=False), light("coral", 0.5), 2.5)
    d.form(oval(0, -29, 21), "white", 3)
    d.flat(heart(0, -28, 25), "raspberry")
    for x in (-54, 54):
        d.form(oval(x, -12, 5), "butter", 1.5)


def lid(open_):
    """The bag's lid, with its hinge at the back. `open_` goes from 0 to 1."""
    def draw(d):
        d.room(-80, -164, 160, 120)
        if open_ < 0.5:
            top = -104 - open_ * 34
            d.path(smooth([(-20, top + 4), (-19, top - 18), (0, top - 23), (19, top - 18), (20, top + 4)], closed=False), None, "butter", 8)
            d.form(smooth([(-72, -66, 0.2), (-70, -86), (-50, top, 0.6), (50, top, 0.6), (70, -86), (72, -66, 0.2), (0, -56 - open_ * 30)]), light("coral", 0.08), 6)
            d.form(box(-11, -70 - open_ * 24, 22, 18, 5), "butter", 2.5)
        else:
            top = -90 - 62 * (open_ * 2 - 1)
            d.form(smooth([(-66, -82, 0.2), (-68, top + 18), (-50, top, 0.6), (50, top, 0.6), (68, top + 18), (66, -82, 0.2)]), "coral", 4)
            if open_ == 1:
                d.flat(box(-56, top + 9, 112, 50, 12), "#ffd9cd")
                d.flat(heart(0, top + 32, 22), "coral")
    return draw


def basket_back(d):
    d.path(smooth([(-52, -50), (-44, -96), (0, -116), (44, -96), (52, -50)], closed=False), None, "#8a5a3a", 9)
    d.path(smooth([(-49, -60), (-42, -94), (0, -112), (40, -96)], closed=False), None, "#b98150", 3)
    d.form(oval(0, -50, 58, 10), "#7c4e35", 2)


def basket_front(d):
    """The front of a shopping basket, with a carrot. A paw would suggest that pets fit in."""
    outline = smooth([(-58, -50, 0), (0, -41), (58, -50, 0), (50, -14), (40, 0, 0.4), (-40, 0, 0.4), (-50, -14)])
    d.form(outline, "#c98d57", 5)
    with d.inside(outline):
        for row, y in enumerate((-38, -25, -12)):
            for x in range(-60, 64, 20):
                d.line(smooth([(x + row % 2 * 10 - 6, y + 2), (x + row % 2 * 10, y - 2), (x + row % 2 * 10 + 6, y + 2)], closed=False), "#a06a42", 4.5)
    d.line(smooth([(-57, -49), (0, -40), (57, -49)], closed=False), "#e0ac72", 7)
    d.form(oval(0, -19, 17), "leaf", 3)
    d.flat(carrot(-2, -19, 0.62), "cream")
    for y in (-23, -19, -15):
        d.line(line((5, -19), (12, y)), "cream", 2.2)


PICTURES = {
    "BowlBlue": bowl("sky", "cat", fish), "BowlRed": bowl("coral", "dog", bone), "BowlGreen": bowl("leaf", "rabbit", carrot), "Meal": meal,
    "MedicineBagBack": bag_back, "MedicineBagFront": bag_front, "BasketBack": basket_back, "BasketFront": basket_front,
} | {f"MedicineBagLid{i + 1}": lid(open_) for i, open_ in enumerate((0, 0.3, 0.65, 1))}

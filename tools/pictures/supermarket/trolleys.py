"""Shopping baskets and trolleys. Things in them show between their bars."""
from colours import light, shade
from shapes import box, heart, line, oval, polygon, smooth
from supermarket.building import face


def shopping_basket(d):
    """A shopping basket. The pivot is its lower edge. Things stand at the point "top"."""
    d.path(smooth([(-46, -44), (-40, -92), (0, -106), (40, -92), (46, -44)], closed=False), None, "#b8323f", 8)
    shape = polygon([(-56, -52, 3), (56, -52, 3), (44, 0, 9), (-44, 0, 9)])
    d.form(shape, "cherry", 5)
    for x in (-34, -17, 0, 17, 34):
        d.flat(box(x - 4.5, -38, 9, 28, 4), "#a5283a")
    d.form(box(-60, -60, 120, 14, 7), light("cherry", 0.2), 3)
    d.point("handRight", 0, -104)
    d.point("handLeft", 0, -104)


def cart_back(d):
    """The far side of the trolley: handle, rear bars and the frame, without wheels. 2.4 units wide."""
    d.line(smooth([(-146, -206, 0.3), (-112, -204), (-96, -176), (-74, -46, 0.3), (96, -44, 0.3)], closed=False), "slate", 10)
    d.line(line((-160, -206), (-120, -205.9)), "cherry", 17)
    shape = polygon([(-100, -168, 5), (124, -184, 5), (104, -78, 8), (-84, -78, 8)])
    d.flat(shape, "#c9d2e6", 0.75)


def bars(d, corners, colour, step):
    (left, top_left), (right, top_right), (low_right, low), (low_left, _) = corners
    count = int((right - left) / step)
    for i in range(count + 1):
        t = i / count
        d.line(line((left + (right - left) * t, top_left + (top_right - top_left) * t), (low_left + (low_right - low_left) * t, low)), colour, 5)
    for k in (0.36, 0.7):
        d.line(line((left + (low_left - left) * k, top_left + (low - top_left) * k), (right + (low_right - right) * k, top_right + (low - top_right) * k)), colour, 4.4)


def cart_front(d):
    """The near side of the trolley, in front of the things in it."""
    bars(d, ((-100, -168), (124, -184), (104, -78), (-84, -78)), "pearl", 30)
    d.line(line((-100, -168), (124, -184)), "cherry", 11)
    d.line(line((-84, -78), (104, -77.9)), "slate", 9)
    d.form(box(-22, -150, 62, 50, 12), "butter", 4)
    face(d, 9, -126, 0.95)


def wheel(size, colour):
    def draw(d):
        d.form(oval(0, 0, size), "ink", 3)
        d.form(oval(0, 0, size * 0.58), colour, 2)
        for turn in (0, 90):
            with d.placed(0, 0, turn=turn):
                d.line(line((0, -size * 0.4), (0.1, size * 0.4)), light(colour, 0.5), 2.6)
    return draw


def small_cart_back(d):
    """A trolley for children, which looks like a ladybird."""
    d.line(smooth([(-94, -126, 0.3), (-72, -122), (-58, -58), (-50, -22, 0.3), (52, -22, 0.3)], closed=False), "walnut", 8)
    d.line(line((-104, -126), (-80, -125.9)), "butter", 14)
    d.flat(smooth([(-66, -94, 0.2), (72, -94, 0.2), (60, -30, 0.3), (0, -24), (-54, -30, 0.3)]), "#7d2233")


def small_cart_front(d):
    shape = smooth([(-68, -88, 0.2), (74, -88, 0.2), (66, -40), (38, -24), (-32, -24), (-60, -40)])
    d.form(shape, "cherry", 6)
    with d.inside(shape):
        for x, y, r in ((-44, -66, 9), (-18, -42, 9), (2, -72, 8)):
            d.flat(oval(x, y, r), "ink")
        d.flat(smooth([(26, -96, 0), (90, -96, 0), (90, -10, 0), (34, -10, 0), (22, -54)]), "ink")
    for y in (-66,):
        d.flat(oval(46, y, 9, 10), "white")
        d.flat(oval(49, y + 1, 4.6, 6), "ink")
    d.line(line((40, -46), (50, -41), (59, -47)), "white", 3)
    d.form(box(-72, -95, 150, 12, 6), "#b8323f", 3)


PICTURES = {"ShoppingBasket": shopping_basket, "CartBack": cart_back, "CartFront": cart_front, "CartWheel": wheel(21, "cherry"),
            "LadybirdCart": small_cart_back, "LadybirdCartFront": small_cart_front, "LadybirdCartWheel": wheel(18, "butter")}
MIDDLE = {"CartWheel", "LadybirdCartWheel"}

"""Two rides on springs, a duck and a car. The seat moves and squeezes its spring. The seat's pivot is the upper end of the
spring."""
from colours import light, shade
from shapes import box, line, oval, smooth, star


def base(colour):
    def draw(d):
        d.contact(0, 0, 66, 8)
        d.form(box(-58, -20, 116, 20, 10), colour, 4)
        d.form(box(-36, -30, 72, 14, 7), light(colour, 0.3), 3)
    return draw


def spring(d):
    """The metal spring below the seat, 0.6 units high."""
    for i in range(5):
        y = -6 - i * 12
        d.line(line((-24, y), (0, y + 7), (24, y - 4)), "stone" if i % 2 else "slate", 8)


def duck(d):
    """The part of the duck behind its rider."""
    d.form(smooth([(64, -66), (96, -104, 0.4), (112, -68), (96, -22), (60, -12)]), "marigold", 4)
    d.form(smooth([(-86, -74), (-72, -20), (-30, 2), (40, 2), (84, -20), (88, -62), (50, -74), (-40, -82)]), "butter", 8)
    d.point("seat", 12, -74)


def duck_front(d):
    """The duck's head, handles and wing, in front of its rider."""
    d.form(smooth([(-52, -34), (-96, -62), (-104, -112), (-70, -120), (-44, -84)]), "butter", 5)
    d.form(oval(-86, -142, 45, 42), "butter", 7)
    d.form(smooth([(-120, -150), (-158, -142), (-150, -124), (-120, -120)]), "tangerine", 3)
    d.flat(oval(-96, -154, 7, 9), "ink")
    d.flat(oval(-98, -157, 3), "white")
    d.flat(oval(-78, -134, 9, 6), "coral", 0.6)
    d.form(smooth([(-90, -180), (-96, -206, 0.4), (-78, -194), (-66, -208, 0.4), (-68, -180)]), "marigold", 2)
    d.line(line((-62, -104), (-34, -112)), "cherry", 13)
    d.form(smooth([(-20, -46), (30, -56), (70, -40), (48, -8), (4, -6)]), "marigold", 5)
    d.form(box(-2, -12, 58, 14, 7), "cherry", 3)


def car(d):
    d.form(box(26, -122, 76, 100, (26, 22, 8, 8)), shade("ocean", 0.1), 5)
    d.flat(box(-84, -70, 160, 50, 8), shade("ocean", 0.4))
    d.point("seat", 12, -62)


def car_front(d):
    outline = smooth([(-118, -14, 0.4), (-122, -52), (-96, -70), (-52, -74), (-34, -62), (56, -58), (96, -80, 0.5), (114, -50), (112, -12, 0.4), (80, 0), (-90, 0)])
    d.line(line((-50, -72), (-36, -108)), "slate", 9)
    d.path(oval(-30, -112, 11, 24), None, "slate", 9)
    d.form(outline, "ocean", 8)
    with d.inside(outline):
        d.flat(box(-130, -30, 260, 12), "white")
    d.form(oval(-110, -46, 12, 14), "butter", 3)
    d.form(star(10, -32, 25, 12, r=3), "butter", 3)
    for x in (-70, 70):
        d.form(oval(x, 0, 29), "ink", 4)
        d.form(oval(x, 0, 14), "pearl", 3)


PICTURES = {
    "RiderBase": base("coral"), "RiderBaseTeal": base("teal"), "Spring": spring, "Duck": duck, "DuckFront": duck_front,
    "SpringCar": car, "SpringCarFront": car_front,
}

"""The counter with its shutter, a bench and a chair made from letters, the box for parcels, and the sack in which somebody
hides."""
from colours import light, shade
from drawing import down
from home.parts import cushion, leg, top
from postoffice.hall import palm
from shapes import box, heart, line, oval, polygon, smooth


def counter(d):
    """The counter with two shelves. The shutter in front of them is a separate picture."""
    d.contact(0, 0, 220, 12)
    d.form(box(-210, -160, 420, 160, (8, 8, 12, 12)), "cherry", 8)
    hole = box(-176, -140, 352, 122, 8)
    d.path(hole, down("#6b2f4a", "#a8525a"))
    d.flat(box(-176, -84, 352, 8, 2), light("cherry", 0.4))
    d.flat(box(-176, -26, 352, 8, 2), light("cherry", 0.4))
    top(d, -224, -178, 448, "#fbe3b0", 14, 12)
    d.point("top", 0, -172)


def shutter(step):
    """The shutter, striped like the edge of an airmail letter. `step` 0 is shut, and 4 is open."""
    def draw(d):
        d.room(-178, -144, 356, 130)
        high = (126, 96, 66, 38, 16)[step]
        d.form(box(-178, -144, 356, high, 8), "cream", 4)
        with d.inside(box(-178, -144, 356, high, 8)):
            y = -144 + high - 126
            while y < -18:
                d.line(line((-176, y), (176, y + 0.1)), "#e9cf9d", 3)
                y += 18
            for i in range(-12, 13):
                x = i * 30
                d.flat(polygon([(x, -144 + high - 20), (x + 14, -144 + high - 20), (x + 4, -144 + high), (x - 10, -144 + high)]), ("ocean", "cherry")[i % 2])
            if high > 60:
                d.form(heart(0, -144 + high - 62, 50), "cherry", 4)
    return draw


def bench(d):
    """A bench with an open envelope as its back."""
    d.contact(0, 0, 176, 10)
    for x in (-140, 140):
        leg(d, x, -40, 40, "navy", 18)
    d.form(box(-164, -196, 328, 150, 16), "coral", 7)
    d.path(polygon([(-156, -192, 10), (156, -192, 10), (0, -100, 16)]), "cream")
    d.form(heart(0, -124, 44), "cherry", 4)
    cushion(d, -168, -84, 336, 40, "ocean", 6)
    for x in (-84, 84):
        d.flat(oval(x, -64, 6), light("ocean", 0.4))
    d.form(box(-170, -50, 340, 20, 9), "marigold", 4)
    d.point("seat", 0, -80)


def chair(d):
    """A light chair for children, which can be carried. Its back is a stamp."""
    for x in (-32, 32):
        d.line(line((x, -56), (x * 1.2, -4)), "marigold", 9)
    d.form(box(-38, -140, 76, 86, 7), "white", 3, glint=0)
    d.stamp(oval(0, 0, 4), "white", [(s * 38, -132 + k * 14) for s in (-1, 1) for k in range(6)] + [(-30 + k * 15, -140) for k in range(5)])
    d.form(box(-28, -130, 56, 66, 5), "sky", 3)
    d.flat(heart(0, -98, 30), "cherry")
    d.form(box(-44, -68, 88, 18, 8), "cherry", 4)
    d.point("seat", 0, -66)
    d.point("handLeft", 0, -58)
    d.point("handRight", 0, -58)


def cart(d):
    """The back of a box for parcels. It has feet and no wheels, so that nobody takes it for a vehicle."""
    d.contact(0, 0, 160, 10)
    for x in (-104, 104):
        d.form(box(x - 17, -44, 34, 44, (3, 3, 8, 8)), "walnut", 4)
    d.form(box(-150, -118, 300, 74, 8), shade("teal", 0.35), 4)


def cart_front(d):
    d.form(polygon([(-158, -112, 8), (158, -112, 8), (140, -34, 12), (-140, -34, 12)]), "teal", 7)
    d.flat(box(-152, -104, 304, 9, 4), light("teal", 0.5))
    d.form(box(-44, -92, 88, 50, 6), "cream", 3)
    d.line(line((-38, -86), (0, -60), (38, -86)), "sand-", 5)
    d.flat(heart(0, -62, 20), "cherry")


def sack(shape, look=None):
    """A mail sack: tied up, with somebody's eyes in the gap, or open."""
    def draw(d):
        d.contact(0, 0, 122, 10)
        if shape == "open":
            d.form(oval(0, -176, 92, 24), shade("sand", 0.45), 3)
            return
        d.form(smooth([(-46, -206, 0.3), (-104, -150), (-124, -70), (-104, -8, 0.6), (0, 0), (104, -8, 0.6), (124, -70), (104, -150), (46, -206, 0.3)]), "sand", 9)
        for s in (-1, 1):
            d.line(line((s * 20, -200), (s * 44, -160), (s * 50, -120)), shade("sand", 0.15), 5)
        if look is not None:
            d.path(oval(0, -206, 62, 30), "#4d3350")
            if look != "shut":
                for s in (-1, 1):
                    d.form(oval(s * 22, -208, 15, 17), "white", 2, glint=0)
                    d.flat(oval(s * 22 + look * 6, -206, 8, 9), "ink")
            else:
                for s in (-1, 1):
                    d.line(line((s * 22 - 10, -207), (s * 22, -202), (s * 22 + 10, -207)), "white", 4)
        d.form(smooth([(-66, -196, 0.4), (0, -182), (66, -196, 0.4), (62, -176), (0, -164), (-62, -176)]), "cherry", 4)
        emblem(d)
    return draw


def emblem(d):
    d.form(oval(0, -82, 42), "cherry", 4)
    d.form(box(-24, -98, 48, 32, 4), "cream", 2)
    d.line(line((-21, -95), (0, -80), (21, -95)), "sand-", 4)


def sack_front(d):
    d.form(smooth([(-96, -176, 0.3), (0, -158), (96, -176, 0.3), (122, -74), (104, -8, 0.6), (0, 0), (-104, -8, 0.6), (-122, -74)]), "sand", 9)
    d.form(smooth([(-100, -182, 0.3), (0, -162), (100, -182, 0.3), (104, -160, 0.3), (0, -138), (-104, -160, 0.3)]), light("sand", 0.35), 3)
    emblem(d)


def clock(ring, dial, far=False):
    """A clock like a postmark. With `far`, it shows the time of a distant place with palms."""
    def draw(d):
        d.flat(oval(4, 6, 86), "#a9713c", 0.2)
        d.form(oval(0, 0, 86), ring, 6)
        d.form(oval(0, 0, 70), dial, 4, glint=0)
        if far:
            with d.placed(30, 46, 8, 0.4):
                palm(d)
        for i, (x, y) in enumerate(((0, -56), (56, 0), (0, 56), (-56, 0))):
            d.flat(heart(x, y, 15) if i == 0 else oval(x, y, 6), "cherry")
        for s in (-1, 1):
            for k in range(3):
                a = s * 92
                d.line(line((a, -16 + k * 16), (a + s * 22, -23 + k * 16), (a + s * 44, -16 + k * 16)), ring, 6, 0.6)
    return draw


PICTURES = {"Counter": counter, **{f"Shutter{i + 1}": shutter(i) for i in range(5)}, "Bench": bench, "Chair": chair, "Cart": cart, "CartFront": cart_front,
            "SackOpen": sack("open"), "SackFront": sack_front, "SackPeep": sack("tied", 0), "SackPeepLeft": sack("tied", -1),
            "SackPeepRight": sack("tied", 1), "SackShut": sack("tied", "shut"), "Clock": clock("ocean", "cream"),
            "ClockFar": clock("teal", "#d3effa", far=True)}
MIDDLE = ("Clock", "ClockFar")

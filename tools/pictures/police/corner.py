"""Surprises in the corners: a mouse in her own small cell, a clock, and a traffic cone with eyes."""
from colours import shade
from drawing import down
from police.parts import CREAM, GOLD, NAVY, badge
from shapes import box, line, oval, polygon, smooth, star

HOLE = box(-36, -58, 72, 58, (34, 34, 2, 2))


def mouse(step):
    """A mouse in the skirting board, first behind bars, and then in front of them."""
    def draw(d):
        d.room(-46, -70, 150, 74)
        d.path(HOLE, None, GOLD, 9)
        d.path(HOLE, down("#4a3f7c", "#7a6ab0"))
        x, inner = (0, 4, 34, 66)[step], step < 2

        def body():
            d.form(smooth([(x - 20, 0, 0.2), (x - 22, -22), (x, -34), (x + 20, -22), (x + 21, 0, 0.2)]), "white", 3)
            with d.inside(box(x - 24, -24, 48, 26, 8)):
                for y in (-20, -11, -2):
                    d.line(line((x - 24, y), (x + 24, y + 0.1)), NAVY, 4.5)
            for s in (-1, 1):
                d.form(oval(x + s * 13, -50, 9), "#b8b9d0", 2)
                d.flat(oval(x + s * 13, -50, 5), "#ffb9b9")
            d.form(oval(x, -38, 17, 15), "#b8b9d0", 3)
            for s in (-1, 1):
                d.flat(oval(x + s * 6, -40, 2.6, 3.6), "ink")
            d.flat(oval(x, -33, 3), "#ff8f9d")

        if inner:
            with d.inside(HOLE):
                body()
        if step:
            lift = (0, 34, 50, 50)[step]
            with d.inside(HOLE), d.placed(0, -lift):
                bars(d)
        else:
            bars(d)
        if not inner:
            body()
    return draw


def bars(d):
    for x in (-20, 0, 20):
        d.line(line((x, -54), (x + 0.1, -3)), "#c5d0f0", 5)


def cone(shape):
    """A traffic cone, 2 units high. `shape` None: it stands on the ground. Otherwise two eyes look left (-1), ahead (0) or
    right (1) from under it."""
    def draw(d):
        d.room(-106, -246, 212, 252)
        d.contact(0, 0, 104, 8)
        rise = 0 if shape is None else 32
        if shape is not None:
            d.flat(box(-70, -54, 140, 52, 14), "#3a2b58")
            for s in (-1, 1):
                d.flat(oval(s * 26, -26, 17, 19), "white")
                d.flat(oval(s * 26 + shape * 7, -24, 9, 11), "ink")
                d.flat(oval(s * 26 + shape * 7 - 3, -28, 3), "white")
        with d.placed(0, -rise, 0 if shape is None else shape * 3):
            body = smooth([(-72, -18, 0), (-22, -196, 0.2), (0, -206), (22, -196, 0.2), (72, -18, 0)], pull=0.6)
            d.form(body, "tangerine", 9)
            with d.inside(body):
                for y, high in ((-156, 32), (-92, 36)):
                    d.flat(polygon([(-90, y), (90, y), (90, y + high), (-90, y + high)]), "white", 0.95)
            d.form(box(-98, -26, 196, 25, 9), shade("tangerine", 0.12), 5)
    return draw


def tipped(d):
    """The cone lies on its side after the hidden friend was found."""
    d.contact(0, 0, 110, 7)
    with d.placed(78, -66, -84):
        body = smooth([(-66, -18, 0), (-20, -172, 0.2), (0, -182), (20, -172, 0.2), (66, -18, 0)], pull=0.6)
        d.form(body, "tangerine", 8)
        with d.inside(body):
            d.flat(box(-90, -140, 180, 28), "white", 0.95)
            d.flat(box(-90, -84, 180, 32), "white", 0.95)
        d.form(box(-74, -26, 148, 24, 9), shade("tangerine", 0.12), 5)


def clock(d):
    """A clock without its hands, which are separate pictures. The pivot is its middle."""
    d.form(oval(0, 0, 62), NAVY, 7)
    for i in range(12):
        with d.placed(0, 0, i * 30):
            d.flat(star(0, -56, 6, 3, r=1) if i % 3 == 0 else oval(0, -55, 2.6), GOLD)
    d.form(oval(0, 0, 47), CREAM, 3, glint=0)
    badge(d, 0, 0, 24, "#ffe3a6", False)
    for i in range(4):
        with d.placed(0, 0, i * 90):
            d.flat(box(-2.5, -42, 5, 10, 2), NAVY)


PICTURES = {f"Mouse{i + 1}": mouse(i) for i in range(4)} | {"ConeShut": cone(None), "ConePeep": cone(0), "ConePeepLeft": cone(-1), "ConePeepRight": cone(1),
                                                         "ConeTipped": tipped, "Clock": clock}

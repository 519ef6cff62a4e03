"""The washroom: a cubicle with its door, the toilet and the paper."""
from colours import light, shade
from drawing import down, glow
from home.kitchen import toilet
from shapes import box, heart, line, oval, polygon, smooth

WALL, TILE = "#5fc4bd", "#e9fbf8"
INSIDE = box(-142, -448, 284, 448, (16, 16, 0, 0))
RIM = [(-46, -84), (46, -84), (42, -44), (24, -18), (32, 0, 0.3), (-32, 0, 0.3), (-24, -18), (-42, -44)]


def cubicle(d):
    d.contact(0, 0, 178, 11)
    d.form(box(-168, -520, 336, 520, (34, 34, 6, 6)), WALL, 8)
    d.path(INSIDE, down("#d2f4ef", TILE))
    with d.inside(INSIDE):
        for y in range(-420, 0, 56):
            d.line(line((-142, y), (142, y + 0.1)), "white", 4)
        for i, x in enumerate(range(-118, 142, 56)):
            d.line(line((x, -448), (x + 0.1, 0)), "white", 4)
        for x, y, colour in ((-90, -336, "#ffc4d6"), (78, -392, "#ffe08a"), (-34, -392, "#bfe3ff"), (78, -112, "#ffc4d6")):
            d.flat(heart(x, y, 22), colour)
        d.flat(box(-142, -26, 284, 26), "#a5ddd6")
    d.path(INSIDE, None, shade(WALL, 0.15), 7)


def lamp(occupied):
    """The lamp above the door, which tells if the cubicle is occupied. The pivot is its middle."""
    def draw(d):
        if occupied:
            d.path(oval(0, 0, 54, 36), glow("#ff9a86", 0.7))
        d.form(box(-44, -21, 88, 42, 19), "white", 4, glint=0)
        d.form(oval(0, 0, 15), "cherry" if occupied else "leaf", 3)
        for s in (-1, 1):
            d.flat(oval(s * 28, -2, 3.5, 5), "ink")
        d.gleam(oval(-5, -6, 4, 3), 0.7)
    return draw


def door(step):
    """The door, which turns around its left edge. `step` 0 is shut, and 3 is open."""
    def draw(d):
        d.room(-146, -452, 292, 452)
        width = (284, 200, 104, 34)[step]
        lean = (0, 12, 18, 10)[step]
        leaf = polygon([(-142, -446, 10), (-142 + width, -446 - lean, 10), (-142 + width, -12 + lean, 4), (-142, -14, 4)])
        d.form(leaf, "#ff9cb8", 7)
        if step == 3:
            return
        cx, squeeze = -142 + width / 2, width / 284
        for y, h in ((-412, 160), (-214, 160)):
            d.form(box(cx - 104 * squeeze, y, 208 * squeeze, h, 14 * squeeze), light("#ff9cb8", 0.3), 4)
        if step == 0:
            d.form(heart(0, -330, 84), "white", 4)
            d.form(heart(0, -132, 52), "#ffd3df", 3)
        d.form(oval(-142 + width - 26 * squeeze, -226, 12 * squeeze, 14), "marigold", 3)
    return draw


def bowl(d):
    toilet(d)


def bowl_front(d):
    """The toilet's front, which hides what falls in."""
    d.form(smooth(RIM, pull=0.9), "white", 5, glint=0)
    d.flat(heart(0, -52, 20), "#ffc4d6")


def lid(step):
    """The toilet's lid. `step` 0 is shut, and 3 is open."""
    def draw(d):
        d.room(-58, -192, 116, 116)
        top, height = ((-98, 18), (-116, 30), (-130, 42), (-138, 46))[step]
        d.form(oval(0, top, 54, height), "#ff9cb8", 5)
        d.form(heart(0, top, min(34, height * 1.1)), "white", 2)
    return draw


def paper_box(d):
    """The box on the wall, in front of the paper. The pivot is its middle."""
    d.form(box(-36, -34, 72, 66, 18), "marigold", 5)
    d.form(box(-26, -24, 52, 30, 10), light("marigold", 0.35), 3)
    for s in (-1, 1):
        d.flat(oval(s * 11, -11, 4, 5), "ink")
    d.flat(box(-25, 16, 50, 7, 3), shade("marigold", 0.4))


def paper(d):
    """The paper that hangs out of the box."""
    d.form(polygon([(-21, 0, 1), (21, 0, 1), (21, 44, 3), (-21, 40, 3)]), "white", 3, glint=0)
    d.stamp(oval(0, 0, 2.6), "#bfe3ff", [(-11, 12), (9, 14), (-5, 27), (12, 30)])


PICTURES = {"Cubicle": cubicle, "LampFree": lamp(False), "LampOccupied": lamp(True), "Toilet": bowl, "ToiletFront": bowl_front,
            "PaperBox": paper_box, "Paper": paper}
PICTURES |= {f"CubicleDoor{i + 1}": door(i) for i in range(4)} | {f"ToiletLid{i + 1}": lid(i) for i in range(4)}

"""Smaller furniture: a rack for robes and towels, singing bowls, a fruit bar, a stool, and a basket in which somebody hides."""
from drawing import down, glow
from home.parts import leaf, top
from shapes import box, flower, line, oval, smooth
from spa.building import awake

BAMBOO, JOINT = "#edd08c", "#b8924e"


def cane(d, x, y, length, upright=True, width=20):
    """Draws a bamboo cane. x and y are its upper or left end."""
    d.form(box(x - width / 2, y, width, length, 8) if upright else box(x, y - width / 2, length, width, 8), BAMBOO, 4)
    for k in range(46, int(length), 62):
        if upright:
            d.line(line((x - width * 0.46, y + k), (x + width * 0.46, y + k)), JOINT, 3.6)
        else:
            d.line(line((x + k, y - width * 0.46), (x + k, y + width * 0.46)), JOINT, 3.6)


def rack(d):
    """Three hooks for robes below a shelf for towels. 4.2 units wide and 4.6 high."""
    d.contact(0, 0, 200, 9)
    for x in (-182, 182):
        cane(d, x, -440, 440)
        d.form(box(x - 34, -14, 68, 14, 7), BAMBOO, 3)
    cane(d, -212, -322, 424, False)
    top(d, -208, -414, 416, "#fff3dc", 15, 10)
    for i, x in enumerate((-118, 0, 118)):
        d.line(line((x, -312), (x + 0.1, -296)), "#e8a93c", 8)
        d.flat(oval(x, -294, 9), "#ffd35c")
        d.point(f"hook{i + 1}", x, -290)
    leaf(d, 182, -432, 62, 38, "#6cc08e")
    leaf(d, 182, -432, 52, -30, "#8ed8a4")
    d.point("top", 0, -408)


def bowls(d):
    """The table for the singing bowls, 5 units wide."""
    d.contact(0, 0, 230, 10)
    for x in (-196, 196):
        d.form(smooth([(x - 26, -104, 0.3), (x + 26, -104, 0.3), (x + 20, -50), (x + 32, 0, 0.3), (x - 32, 0, 0.3), (x - 20, -50)]), "#c7588f", 5)
    d.form(box(-250, -126, 500, 34, 15), "#ef86b0", 5)
    for x in range(-230, 240, 46):
        d.form(smooth([(x - 21, -96, 0.2), (x + 21, -96, 0.2), (x, -64, 0.3)]), "#ffd35c", 3)
    top(d, -254, -142, 508, "#fbb2cf", 12, 11)


def bowl(size, struck=False):
    """A golden singing bowl. The pivot is its foot."""
    def draw(d):
        w = 50 * size
        if struck:
            d.path(oval(0, -w * 0.62, w * 1.7), glow("#fff0a8", 0.85))
        d.form(oval(0, -w * 0.06, w * 0.66, w * 0.2), "#f0656c", 3)
        d.form(smooth([(-w, -w * 1.02, 0.2), (w, -w * 1.02, 0.2), (w * 0.84, -w * 0.4), (w * 0.3, -w * 0.08), (-w * 0.3, -w * 0.08), (-w * 0.84, -w * 0.4)]), "#ffe07a" if struck else "#f4b93f", 5)
        d.form(oval(0, -w * 1.02, w, w * 0.19), "#fff0a8" if struck else "#ffd76a", 2)
        d.flat(oval(0, -w * 1.0, w * 0.84, w * 0.12), "#b97a2a")
        d.flat(flower(0, -w * 0.52, w * 0.2, 6, 0.3), "#fff3c4")
    return draw


def bar(d):
    """The fruit bar: two shelves with a leaf as their roof. 4.6 units wide and 5 high."""
    d.contact(0, 0, 210, 10)
    for x in (-188, 188):
        cane(d, x, -400, 400)
    d.form(box(-206, -146, 412, 142, 16), "#5fc3ea", 7)
    for x in range(-180, 200, 60):
        d.form(smooth([(x - 26, -60), (x, -92), (x + 26, -60), (x, -28)]), "#a9e3f2", 2)
    inner = box(-188, -282, 376, 108, 10)
    d.path(inner, down("#fff3dc", "#ffe6c2"), opacity=0.9)
    for name, y in (("shelf1", -178), ("shelf2", -292)):
        top(d, -212, y + 12, 424, "#fff3dc", 13, 9)
        d.point(name, 0, y + 18)
    d.form(smooth([(-262, -388, 0.3), (-190, -452), (0, -502), (190, -452), (262, -388, 0.3), (130, -400), (0, -392), (-130, -400)]), "#6cc08e", 8)
    for s in (-1, 1):
        for x in (60, 130, 196):
            d.line(line((s * 8, -486), (s * x * 0.6, -446), (s * x, -404)), "#a3dfb4", 4, 0.8)
    d.line(line((0, -494), (0.1, -398)), "#a3dfb4", 6)
    d.form(oval(0, -426, 42), "#ffe36b", 5)
    d.path(oval(0, -426, 33), None, "#fff6c8", 5)
    awake(d, 0, -426, 0.95)


def stool(d):
    """A mushroom to sit on."""
    d.contact(0, 0, 62, 7)
    d.form(smooth([(-38, -62, 0.3), (38, -62, 0.3), (34, -24), (48, 0, 0.3), (-48, 0, 0.3), (-34, -24)]), "#fff3dc", 5)
    d.form(smooth([(-86, -54), (-62, -84), (0, -96), (62, -84), (86, -54), (0, -44)]), "#f0656c", 6)
    for x, y, r in ((-46, -70, 9), (0, -82, 10), (46, -70, 9)):
        d.flat(oval(x, y, r, r * 0.7), "white")
    d.point("seat", 0, -84)


def basket(eyes, found=False):
    """A basket for used towels, in which somebody hides. `eyes` tells where he looks, from -1 to 1. None: his eyes are shut."""
    def draw(d):
        d.contact(0, 0, 120, 9)
        if found:
            d.form(oval(0, -176, 122, 28), "#c58c4c", 4)
            d.flat(oval(0, -174, 106, 20), "#6a4234")
        else:
            for x, y, wide, colour in ((-60, -196, 66, "#8fe0d2"), (56, -200, 70, "#ffe08a"), (0, -224, 76, "#fffdf8")):
                d.form(smooth([(x - wide, y + 26), (x - wide * 0.8, y - 22), (x, y - 36), (x + wide * 0.8, y - 22), (x + wide, y + 26), (x, y + 44)]), colour, 6, glint=0.05)
            d.form(smooth([(-62, -196), (0, -222), (62, -196), (0, -170)]), "#4b2b5c", 3, glint=0)
            for s in (-1, 1):
                if eyes is None:
                    d.line(line((s * 22 - 10, -196), (s * 22, -191), (s * 22 + 10, -196)), "#ffe9b8", 4)
                else:
                    d.flat(oval(s * 22, -196, 13), "white")
                    d.flat(oval(s * 22 + eyes * 5, -195, 6.5), "ink")
        basket_front(d)
    return draw


def basket_front(d):
    shape = smooth([(-124, -176, 0.2), (0, -160), (124, -176, 0.2), (112, -70), (96, -4, 0.3), (0, 2), (-96, -4, 0.3), (-112, -70)])
    d.form(shape, "#e9b96c", 8)
    with d.inside(shape):
        for row, y in enumerate(range(-168, 10, 26)):
            for x in range(-140, 150, 56):
                at = x + (28 if row % 2 else 0)
                d.line(line((at - 20, y), (at, y + 4), (at + 20, y)), "#cf9648", 9, 0.6)
    for s in (-1, 1):
        d.path(oval(s * 122, -118, 17, 25), None, "#cf9648", 10)
    d.form(flower(0, -84, 34, 5, 0.3), "#f79fc0", 4)
    d.form(oval(0, -84, 12), "butter", 2)


def reeds(d):
    """Bulrushes that sway."""
    for x, y, lean, colour in ((-42, -300, -16, "#5bbf9d"), (0, -372, 4, "#4fae8c"), (44, -262, 20, "#5bbf9d")):
        d.line(smooth([(x * 0.4, 0), (x * 0.8, y * 0.5), (x + lean, y)], closed=False), colour, 8)
        d.form(box(x + lean - 13, y - 62, 26, 76, 13), "#b0754c", 4)
    for turn, length, colour in ((-34, 170, "#6cc08e"), (28, 190, "#6cc08e"), (-12, 230, "#8ed8a4"), (48, 130, "#8ed8a4"), (-54, 120, "#8ed8a4")):
        leaf(d, 0, 2, length, turn, colour, 0.1, vein=False)


PICTURES = {"Rack": rack, "Bowls": bowls, "Bar": bar, "Stool": stool, "Basket": basket(0), "BasketLeft": basket(-1), "BasketRight": basket(1), "BasketAsleep": basket(None),
            "BasketOpen": basket(0, True), "BasketFront": basket_front, "Reeds": reeds}
SIZES = (1.2, 1.08, 0.96, 0.84, 0.72)
PICTURES |= {f"Bowl{i + 1}": bowl(size) for i, size in enumerate(SIZES)}
PICTURES |= {f"BowlStruck{i + 1}": bowl(size, True) for i, size in enumerate(SIZES)}

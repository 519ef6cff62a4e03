from colours import light, shade
from drawing import down
from home.parts import knob, leaf
from shapes import box, flower, line, oval, polygon, smooth

WATER = down("#a9e0f2", "#6fbfe2")
STONES = [(-178, 30), (-142, 36), (-100, 38), (-54, 42), (-4, 38), (44, 42), (92, 38), (136, 36), (174, 30)]


def stone(d, x, y, width, height, colour):
    d.form(smooth([(x - width / 2, y), (x - width * 0.36, y - height * 0.8), (x, y - height), (x + width * 0.36, y - height * 0.85),
                   (x + width / 2, y - 2), (x + width * 0.3, y + height * 0.25), (x - width * 0.3, y + height * 0.3)]), colour, 4)


def pond(d):
    """The far shore of the pond and its water. Friends bathe between this picture and the near shore."""
    d.contact(0, -8, 212, 16)
    for i, (x, _) in enumerate(STONES[1:-1]):
        stone(d, x * 0.98, -108 - (1 - abs(x) / 150) * 16, 50, 22, ("stone", "pearl", "stone")[i % 3])
    d.path(oval(0, -64, 192, 58), WATER)
    d.path(oval(0, -66, 182, 51), None, "white", 3, 0.35)
    for x, y, w in ((-96, -88, 40), (30, -96, 56), (104, -76, 34)):
        d.line(line((x, y), (x + w / 2, y - 4), (x + w, y)), "white", 4, 0.6)
    for x in (-150, -138, -162):
        leaf(d, x, -90, 78 + (x % 5) * 6, (x + 150) * 0.9, "forest", 0.13, vein=False)
    d.line(line((-146, -92), (-142, -188)), "forest", 4)
    d.form(box(-148, -208, 12, 36, 6), "walnut", 2)


def pond_front(d):
    """The near half of the water, in front of the bathing friends' feet."""
    water = smooth([(-192, -64, 0), (-90, -60), (0, -63), (90, -60), (192, -64, 0), (142, -25), (0, -6), (-142, -25)], pull=0.9)
    d.path(water, down(("#8fd3ec", 0.7), ("#5fb2da", 0.9)))
    with d.inside(water):
        with d.placed(62, -40):
            d.form(smooth([(12, 0), (28, -10, 0), (25, 0), (28, 10, 0)]), "tangerine", 1.5)
            d.form(smooth([(-20, 0), (-6, -9), (15, 0), (-6, 9)]), "tangerine", 2)
            d.flat(oval(-11, -2, 2), "ink")
        d.line(line((-50, -40), (-30, -44), (-10, -40)), "white", 3.5, 0.6)
    d.form(oval(-104, -48, 26, 8), "leaf", 2)
    d.form(flower(-110, -56, 12, 7, 0.35), "rose", 2)
    d.flat(oval(-110, -56, 4), "butter")
    for i, (x, size) in enumerate(STONES):
        stone(d, x * 1.04, 4 - abs(x) ** 2 / 620, 52, size * 0.6, ("pearl", "stone", "stone")[i % 3])


def trampoline(sink):
    """A trampoline. `sink` tells how far its mat is pressed down. Below 0, it swings up."""
    def draw(d):
        d.contact(0, 0, 142, 9)
        for x in (-112, -44, 44, 112):
            d.line(line((x, -62), (x * 1.06, -4)), shade("ocean", 0.1), 9)
        d.form(oval(0, -66, 146, 24), "coral", 5)
        for i in range(8):
            x = -122 + i * 35
            d.flat(oval(x, -66 + (1 if i in (0, 7) else 14), 8, 4), "white", 0.7)
        d.path(oval(0, -69, 112, 15), down("#3b4272", "#565f97"))
        if sink > 0:
            d.path(smooth([(-108, -69, 0), (-40, -69 + sink * 0.7), (0, -69 + sink), (40, -69 + sink * 0.7), (108, -69, 0),
                           (0, -60)]), "#2e3460")
        if sink < 0:
            d.form(smooth([(-108, -69, 0), (-50, -78 + sink * 0.7), (0, -80 + sink), (50, -78 + sink * 0.7), (108, -69, 0),
                           (0, -56)]), "#565f97", 3)
        d.path(oval(0, -69 + sink * 0.8, 44, 5.5), None, "butter", 4)
        d.room(-148, -120, 296, 126)
        d.point("seat", 0, -66)
    return draw


def bin_lid(d):
    """The bin's lid, with its hinge on the left."""
    d.form(smooth([(-5, 2, 0.3), (2, -12), (43, -21), (84, -12), (91, 2, 0.3)], pull=0.9), light("leaf", 0.15), 4)
    d.form(box(-7, -3, 100, 9, 4), "leaf", 2)
    knob(d, 43, -23, "butter", 8)


def arrow(d):
    """An arrow that points up. The pivot is its middle."""
    shape = polygon([(0, -46, 9), (42, 2, 9), (19, 2, 3), (19, 40, 8), (-19, 40, 8), (-19, 2, 3), (-42, 2, 9)])
    d.path(shape, None, "white", 13)
    d.form(shape, "coral", 5)


def chute(d):
    """A chute on the wall. Things that are put in come out one storey lower. The pivot is its lower edge."""
    d.form(box(-58, -176, 116, 172, 16), "butter", 5)
    d.form(box(-46, -164, 92, 92, 14), "white", 3, glint=0)
    d.path(box(-37, -155, 74, 74, 12), down("#33284a", "#5c4a78"))
    d.form(smooth([(-46, -84, 0), (46, -84, 0), (52, -62), (0, -54), (-52, -62)]), "coral", 4)
    d.form(polygon([(-13, -46, 4), (13, -46, 4), (13, -28, 2), (25, -28, 4), (0, -8, 5), (-25, -28, 4), (-13, -28, 2)]), "white", 2, glint=0)


PICTURES = {
    "Pond": pond, "PondFront": pond_front, "Trampoline": trampoline(0), "TrampolineDown": trampoline(9),
    "TrampolineUp": trampoline(-22), "BinLid": bin_lid, "StairsArrow": arrow, "Chute": chute,
}

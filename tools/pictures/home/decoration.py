"""Lamps, clock, pictures, rugs and plants."""
import patterns
from colours import light, shade
from drawing import down, glow
from home.parts import gleams, leaf, pane, pot
from shapes import box, flower, line, oval, polygon, smooth, star


def floor_lamp(lit):
    def draw(d):
        d.contact(0, 0, 42, 6)
        d.form(smooth([(-40, 0), (-28, -12), (0, -16), (28, -12), (40, 0), (0, 4)]), "walnut", 3)
        d.line(line((0, -12), (0.1, -250)), "walnut", 8)
        if not lit:
            d.line(line((22, -240), (22.1, -196)), "pearl", 2.4)
        d.form(smooth([(-34, -330, 0.2), (34, -330, 0.2), (64, -242, 0.2), (0, -234), (-64, -242, 0.2)], pull=0.7),
               "#fff1b5" if lit else "coral", 5)
        if lit:
            d.path(smooth([(-34, -330, 0.2), (34, -330, 0.2), (64, -242, 0.2), (0, -234), (-64, -242, 0.2)], pull=0.7),
                   down(("#ff9d6b", 0.75), ("#ffd98a", 0.1)))
            d.line(line((22, -240), (22.1, -196)), "pearl", 2.4)
        d.flat(oval(22, -193, 5), "butter")
        d.point("glow", 0, -270)
    return draw


def table_lamp(lit):
    def draw(d):
        d.form(smooth([(-24, 0, 0.3), (-28, -20), (-12, -44), (12, -44), (28, -20), (24, 0, 0.3)]), "sky", 4)
        d.form(smooth([(-24, -104, 0.2), (24, -104, 0.2), (44, -48, 0.2), (0, -42), (-44, -48, 0.2)], pull=0.7),
               "#ffeeb0" if lit else "cream", 4)
        d.stamp(star(0, 0, 6, r=1), "marigold", [(-18, -72), (2, -86), (18, -66)])
        d.point("glow", 0, -76)
    return draw


def ceiling_lamp(lit):
    """A ceiling lamp. The pivot is where it hangs."""
    def draw(d):
        d.form(box(-18, 0, 36, 9, 4), "white", 2, glint=0)
        d.line(line((0, 6), (0.1, 74)), "slate", 4)
        d.form(oval(0, 128, 17), "#fff6cf" if lit else "pearl", 3)
        d.form(smooth([(0, 68), (20, 74), (62, 112), (70, 126, 0.2), (0, 118), (-70, 126, 0.2), (-62, 112), (-20, 74)]),
               "marigold", 5)
        d.point("glow", 0, 130)
    return draw


def lamp_glow(d):
    """The light around a lamp that is on. Its middle belongs at the point "glow" of the lamp's picture."""
    d.path(oval(0, 0, 190), glow("#ffe59a", 0.55))


def wall_clock(d):
    """A clock without its hands, which are separate pictures. All have their pivot in the middle."""
    d.flat(oval(4, 7, 50), "ink", 0.14)
    d.form(oval(0, 0, 50), "coral", 6)
    d.form(oval(0, 0, 39), "white", 3, glint=0)
    for i in range(12):
        with d.placed(turn=i * 30):
            d.line(line((0, -32), (0.1, -29 if i % 3 else -26)), "ink" if i % 3 == 0 else "stone", 4)


def clock_hand(length, width, colour):
    def draw(d):
        d.line(line((0, 5), (0.1, -length)), colour, width)
        d.flat(oval(0, 0, width * 0.9), colour)
    return draw


def wall_picture(frame, paint):
    def draw(d):
        d.flat(box(-57, -41, 120, 94, 6), "ink", 0.14)
        d.form(box(-60, -46, 120, 92, 7), frame, 5)
        canvas = box(-49, -35, 98, 70, 3)
        d.path(canvas, "cream")
        with d.inside(canvas):
            paint(d)
    return draw


def sea(d):
    d.path(box(-50, -36, 100, 72), down("#fce3b4", "#ffc39a", "#57a8d8", "ocean"))
    d.form(oval(20, -10, 13), "butter", 2)
    d.form(smooth([(-30, 4, 0), (-8, 4, 0), (-12, 14), (-26, 14)]), "cherry", 2)
    d.form(polygon([(-20, -26), (-20, 0), (-2, 0)]), "white", 1, glint=0)
    d.line(line((0, 18), (16, 15), (32, 18)), "white", 3, 0.7)


def whale(d):
    d.path(box(-50, -36, 100, 72), "#bfe9ec")
    d.form(smooth([(-34, 2), (-20, -16), (10, -16), (28, 0), (40, -14, 0), (46, -4), (36, 10), (20, 22), (-18, 22)]),
           "ocean", 4)
    d.flat(oval(-20, 0, 2.6), "ink")
    d.line(line((-6, -18), (-8, -27), (-14, -29)), "white", 3)
    d.line(line((-6, -18), (-3, -27), (3, -29)), "white", 3)


def bouquet(d):
    d.path(box(-50, -36, 100, 72), "#dcd2f4")
    for x, y, colour in ((-14, -10, "coral"), (12, -12, "butter"), (0, -22, "white"), (-2, -2, "rose")):
        d.line(line((x, y), (0, 20)), "forest", 2.4)
        d.form(flower(x, y, 10, 6, 0.3), colour, 2)
    d.form(smooth([(-11, 10, 0.2), (11, 10, 0.2), (14, 28), (0, 34), (-14, 28)]), "teal", 3)


def childs_drawing(d):
    d.line(line((-30, 26), (-30, 0), (-12, -14), (6, 0), (6, 26), (-30, 26)), "cherry", 3.4)
    d.line(line((-16, 26), (-16, 12), (-7, 12), (-7, 26)), "ocean", 3)
    d.line(line((22, 26), (22, 8)), "walnut", 3.4)
    d.line(line((22, 8), (32, -2), (22, -12), (12, -3), (22, 8)), "leaf", 4)
    d.flat(oval(32, -24, 7), "butter")
    d.line(line((-46, 28), (46, 27.9)), "leaf", 4)


def mirror(d):
    """A mirror for the wall. The pivot is its middle."""
    d.flat(oval(4, 7, 58, 78), "ink", 0.13)
    d.form(oval(0, 0, 58, 78), "butter", 6)
    glass = oval(0, 0, 47, 67)
    pane(d, glass, ("#cbe6f0", "#f3fbfc"))
    gleams(d, glass, -26, -46, 70, 0.6)


def rug_round(d):
    """A round carpet, drawn flat because it lies on the floor."""
    for i, colour in enumerate(("coral", "cream", "teal", "butter")):
        k = 1 - i * 0.24
        d.flat(oval(0, -30, 150 * k, 30 * k), shade(colour, 0.16) if i == 0 else colour)
        if i == 0:
            d.flat(oval(0, -32, 150, 30), colour)


def rug_long(d):
    for x in range(-178, 184, 13):
        d.line(line((x + (x * 0.02), -6), (x * 1.04, 1)), "cream", 4)
    outline = polygon([(-162, -66, 4), (162, -66, 4), (184, -4, 4), (-184, -4, 4)])
    d.form(outline, "ocean", 3)
    with d.inside(outline):
        d.line(line((-190, -16), (190, -15.9)), "butter", 6)
        d.line(line((-190, -56), (190, -55.9)), "butter", 5)
        for x in range(-130, 140, 52):
            d.flat(polygon([(x, -48), (x + 20, -36), (x, -24), (x - 20, -36)]), "coral")
            d.flat(polygon([(x, -42), (x + 9, -36), (x, -30), (x - 9, -36)]), "white")


def rug_cloud(d):
    d.form(smooth([(-120, -12), (-134, -34), (-100, -52), (-60, -62), (-10, -70), (50, -64), (96, -56), (134, -36),
                   (124, -12), (70, 0), (10, -3), (-60, 0)]), "#cfe7f6", 5)
    d.stamp(star(0, 0, 9, r=2), "white", [(-76, -32), (-30, -46), (14, -24), (58, -44), (92, -24)])


def plant_tall(d):
    d.contact(0, 0, 50, 6)
    for x, y, length, turn in ((0, -60, 130, -12), (0, -60, 136, 16), (-4, -60, 122, -38), (4, -60, 118, 42),
                               (-8, -56, 92, -64), (8, -56, 92, 66), (0, -60, 112, 2)):
        leaf(d, x, y, length, turn, "forest" if turn % 4 else "leaf", 0.2)
    pot(d, "cream", 44, 56)
    patterns.dots(d, (-24, -36, 26, -14), "coral", 16, 3.5)


PICTURES = {
    "FloorLamp": floor_lamp(False), "FloorLampOn": floor_lamp(True), "TableLamp": table_lamp(False),
    "TableLampOn": table_lamp(True), "CeilingLamp": ceiling_lamp(False), "CeilingLampOn": ceiling_lamp(True),
    "LampGlow": lamp_glow, "Clock": wall_clock, "ClockHour": clock_hand(17, 5.5, "ink"),
    "ClockMinute": clock_hand(28, 4, "ink"),
    "PictureWhale": wall_picture("white", whale), "PictureBouquet": wall_picture("teal", bouquet),
    "PictureDrawing": wall_picture("butter", childs_drawing), "Mirror": mirror, "RugRound": rug_round,
    "RugLong": rug_long, "RugCloud": rug_cloud, "PlantTall": plant_tall,
}

"""What stands and hangs in living room, bedroom and hall. Things that hold somebody come as a back and a front."""
import patterns
from colours import light, shade
from drawing import down, glow
from home.parts import board, cushion, gleams, handle, knob, leaf, leg, pane, panel, pot, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def chair(colour, seat):
    def draw(d):
        d.contact(0, 0, 62, 6)
        for x in (-44, 44):
            leg(d, x, -70, 66, shade(colour, 0.12), 13)
        back = smooth([(-50, -84, 0), (-54, -168), (-34, -196), (0, -202), (34, -196), (54, -168), (50, -84, 0)], pull=0.9)
        d.form(back, colour, 5)
        d.form(heart(0, -150, 38), shade(colour, 0.3), 0)
        top(d, -56, -90, 112, colour, 11, 9)
        d.form(smooth([(-47, -83), (-40, -96), (0, -100), (40, -96), (47, -83), (0, -78)]), seat, 4)
        for x in (-48, 48):
            leg(d, x, -71, 71, colour, 14)
        d.point("seat", 0, -90)
    return draw


def high_chair(d):
    d.contact(0, 0, 70, 6)
    d.form(smooth([(-44, -120, 0), (-46, -214), (0, -226), (46, -214), (44, -120, 0)], pull=0.9), "butter", 5)
    for s in (-1, 1):
        d.line(line((s * 36, -126), (s * 58, -6)), "oak", 14)
    d.line(line((-48, -46), (48, -46)), "oak", 10)
    top(d, -50, -140, 100, "oak", 12, 8)
    d.point("seat", 0, -134)


def high_chair_front(d):
    """The tray, in front of the child."""
    top(d, -62, -178, 124, "white", 9, 12)
    d.point("top", 0, -168)


def stool(d):
    d.contact(0, 0, 48, 5)
    for x in (-30, 30):
        d.line(line((x * 0.8, -66), (x * 1.2, -5)), "oak", 12)
    d.form(smooth([(-48, -72), (-40, -86), (0, -90), (40, -86), (48, -72), (0, -64)]), "coral", 5)
    d.point("seat", 0, -82)


def armchair(d):
    d.contact(0, 0, 122, 8)
    for x in (-84, 84):
        leg(d, x, -24, 24, "walnut", 15)
    d.form(smooth([(-88, -40, 0), (-96, -190), (-70, -236), (0, -246), (70, -236), (96, -190), (88, -40, 0)], pull=0.9), "teal", 8)
    for x, y in ((-40, -196), (0, -202), (40, -196), (-22, -166), (22, -166)):
        d.flat(oval(x, y, 4), shade("teal", 0.28))
    cushion(d, -74, -98, 148, 36, light("teal", 0.12), 5)
    d.form(box(-84, -66, 168, 46, 10), "teal", 6)
    for s in (-1, 1):
        d.form(smooth([(s * 66, -24, 0.3), (s * 64, -120), (s * 90, -138), (s * 114, -120), (s * 112, -24, 0.3)], pull=0.9), "teal", 6)
    d.point("seat", 0, -92)


def sofa(colour, pillows):
    def draw(d):
        d.contact(0, 0, 226, 9)
        for x in (-176, 176):
            leg(d, x, -24, 24, "walnut", 16)
        for s in (-1, 1):
            cushion(d, -176 if s < 0 else 2, -216, 174, 150, colour, 8)
        for s in (-1, 1):
            cushion(d, -172 if s < 0 else 2, -100, 170, 38, light(colour, 0.14), 5)
        d.form(box(-190, -68, 380, 48, 12), colour, 6)
        for s in (-1, 1):
            d.form(smooth([(s * 166, -22, 0.3), (s * 164, -126), (s * 192, -146), (s * 220, -126), (s * 216, -22, 0.3)], pull=0.9), colour, 7)
        for s, (pillow, pattern) in zip((-1, 1), pillows):
            with d.placed(s * 124, -134, turn=s * 10):
                outline = cushion(d, -38, -34, 76, 70, pillow, 5, 2)
                with d.inside(outline):
                    patterns.PRINTS[pattern](d, (-30, -28, 36, 32), "white")
        d.point("seatLeft", -86, -96)
        d.point("seatRight", 86, -96)
    return draw


def bed(frame, sheet):
    """Head end left. The blanket is a picture of its own, in front of the sleeper."""
    def draw(d):
        d.contact(0, 0, 214, 9)
        for x in (-186, 190):
            leg(d, x, -44, 44, frame, 18)
        board(d, 176, -148, 26, 122, frame, 12)
        board(d, -190, -70, 380, 34, frame, 6)
        cushion(d, -178, -112, 356, 46, "white", 5, 2)
        d.flat(box(-172, -82, 344, 9, 4), sheet, 0.6)
        board(d, -206, -226, 30, 200, frame, 14)
        cushion(d, -172, -146, 108, 48, "cream", 6, 5)
        d.line(line((-158, -124), (-134, -127), (-118, -122)), "sand", 3)
        d.point("pillow", -116, -124)
        d.point("lie", 0, -108)
    return draw


def blanket(colour, pattern, print_colour):
    def draw(d):
        outline = smooth([(-62, -146, 0.4), (20, -156), (110, -152), (176, -134), (184, -100), (182, -44, 0.4), (120, -38), (60, -44), (0, -38), (-60, -44), (-72, -96)])
        d.form(outline, colour, 7)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-70, -150, 190, -36), print_colour)
            d.line(line((-48, -160), (-60, -100), (-48, -30)), "white", 30)
            d.line(line((-34, -160), (-45, -100), (-33, -30)), "ink", 3, 0.12)
    return draw


def cot(d):
    """A baby's bed: back, mattress; the front rails are a picture of their own."""
    d.contact(0, 0, 112, 7)
    for x in range(-72, 80, 24):
        board(d, x - 4, -160, 8, 110, "white", grain=False)
    cushion(d, -90, -88, 180, 30, "mint", 4, 2)
    cushion(d, -84, -112, 62, 32, "white", 4)
    for x in (-104, 90):
        board(d, x, -186, 14, 186, "white", 7, grain=False)
    d.form(box(-104, -172, 208, 13, 6), "white", 3, glint=0)
    d.line(line((92, -180), (96, -262), (60, -286), (16, -274)), "pearl", 7)
    for x, colour, shape in ((-14, "butter", star(-14, -222, 16, r=3)), (18, "coral", heart(18, -214, 28)), (50, "sky", oval(50, -226, 13))):
        d.line(line((16 if x < 40 else 40, -274), (x, -236)), "pearl", 3)
        d.form(shape, colour, 3)
    d.point("pillow", -54, -100)
    d.point("lie", 0, -86)


def cot_front(d):
    for x in range(-72, 80, 24):
        board(d, x - 4, -112, 8, 80, "white", grain=False)
    d.form(box(-100, -124, 200, 14, 6), "white", 3, glint=0)
    d.form(box(-100, -42, 200, 18, 6), "white", 3, glint=0)


def table(colour, cloth=None):
    def draw(d):
        d.contact(0, 0, 176, 8)
        for x in (-136, 136):
            leg(d, x, -130, 118, shade(colour, 0.16), 17)
        d.form(box(-148, -134, 296, 22, 4), shade(colour, 0.1), 3)
        for x in (-150, 150):
            leg(d, x, -132, 132, colour, 20)
        top(d, -176, -156, 352, colour, 13, 14)
        if cloth:
            d.form(smooth([(-110, -155, 0), (110, -155, 0), (122, -140, 0), (114, -96, 0), (0, -74, 0), (-114, -96, 0), (-122, -140, 0)], pull=0.6), cloth, 4)
            patterns.dots(d, (-92, -140, 94, -100), "white", 26, 4)
        d.point("top", 0, -148)
    return draw


def coffee_table(d):
    d.contact(0, 0, 120, 7)
    for x in (-84, 84):
        d.line(line((x, -62), (x * 1.14, -6)), "walnut", 13)
    top(d, -122, -84, 244, "oak", 13, 13)
    d.point("top", 0, -76)


def bedside_table(d):
    d.contact(0, 0, 64, 6)
    for x in (-44, 44):
        leg(d, x, -24, 24, "oak", 13)
    d.form(box(-56, -108, 112, 88, 6), "oak", 5)
    for y in (-96, -58):
        panel(d, -46, y, 92, 32, "oak")
        knob(d, 0, y + 16, "white")
    top(d, -62, -122, 124, "oak", 10, 9)
    d.point("top", 0, -116)


def wardrobe(d):
    d.contact(0, 0, 142, 9)
    for x in (-108, 108):
        leg(d, x, -20, 20, "walnut", 18)
    d.form(box(-132, -386, 264, 370, 8), "#f7c9a8", 7)
    d.form(box(-146, -402, 292, 24, 10), "oak", 4)
    for s in (-1, 1):
        x = -122 if s < 0 else 4
        d.form(box(x, -370, 118, 268, 6), "#fbd9bd", 4)
        panel(d, x + 16, -352, 86, 232, "#fbd9bd", 10)
        handle(d, s * 16, -258, 44, "butter", 8, upright=True)
    d.form(box(-122, -94, 244, 68, 6), "#fbd9bd", 4)
    handle(d, -26, -60, 52, "butter", 8)


def wardrobe_open(d):
    d.contact(0, 0, 142, 9)
    for x in (-108, 108):
        leg(d, x, -20, 20, "walnut", 18)
    d.form(box(-132, -386, 264, 370, 8), "#f7c9a8", 7)
    d.form(box(-122, -370, 244, 268, 4), "walnut", 4)
    d.path(box(-122, -370, 244, 268, 4), down(("ink", 0.3), ("ink", 0.05)))
    d.line(line((-120, -338), (120, -337.9)), "pearl", 8)
    d.form(box(-146, -402, 292, 24, 10), "oak", 4)
    d.form(box(-122, -94, 244, 68, 6), "#fbd9bd", 4)
    handle(d, -26, -60, 52, "butter", 8)
    for s in (-1, 1):
        d.form(polygon([(s * 124, -370, 4), (s * 196, -350, 6), (s * 196, -82, 6), (s * 124, -102, 4)]), "#fbd9bd", 4)
        d.flat(polygon([(s * 138, -346, 5), (s * 182, -334, 5), (s * 182, -110, 5), (s * 138, -124, 5)]), shade("#fbd9bd", 0.09))
    for i, x in enumerate((-90, -30, 30, 90)):
        d.point(f"hanger{i + 1}", x, -338)


def shelf(colour):
    """On the wall; its pivot is the middle of the lower edge."""
    def draw(d):
        for x in (-88, 88):
            d.line(line((x, -10), (x, 8), (x * 0.86, -6)), "slate", 7)
        d.path(box(-124, 0, 248, 10, 5), down(("ink", 0.16), ("ink", 0)))
        top(d, -130, -30, 260, colour, 12, 10)
        d.point("top", 0, -24)
    return draw


def bookcase(d):
    d.contact(0, 0, 128, 8)
    d.form(box(-122, -372, 244, 372, 10), "oak", 7)
    for i in range(4):
        y = -358 + i * 88
        d.flat(box(-108, y, 216, 76, 4), shade("oak", 0.34))
        d.path(box(-108, y, 216, 30, 4), down(("ink", 0.26), ("ink", 0)))
        d.flat(box(-108, y + 70, 216, 8, 2), light("oak", 0.35))
        d.point(f"shelf{i + 1}", 0, y + 73)


def chest_of_drawers(d):
    d.contact(0, 0, 120, 7)
    for x in (-90, 90):
        leg(d, x, -20, 20, "walnut", 15)
    d.form(box(-112, -184, 224, 168, 8), "sky", 6)
    for i in range(3):
        y = -174 + i * 50
        d.form(box(-102, y, 204, 44, 7), light("sky", 0.3), 3)
        for x in (-52, 52):
            knob(d, x, y + 22, "white", 6)
    top(d, -120, -200, 240, "oak", 11, 10)
    d.point("top", 0, -194)


def floor_lamp(lit):
    def draw(d):
        d.contact(0, 0, 42, 6)
        d.form(smooth([(-40, 0), (-28, -12), (0, -16), (28, -12), (40, 0), (0, 4)]), "walnut", 3)
        d.line(line((0, -12), (0.1, -250)), "walnut", 8)
        if not lit:
            d.line(line((22, -240), (22.1, -196)), "pearl", 2.4)
        d.form(smooth([(-34, -330, 0.2), (34, -330, 0.2), (64, -242, 0.2), (0, -234), (-64, -242, 0.2)], pull=0.7), "#fff1b5" if lit else "coral", 5)
        if lit:
            d.path(smooth([(-34, -330, 0.2), (34, -330, 0.2), (64, -242, 0.2), (0, -234), (-64, -242, 0.2)], pull=0.7), down(("#ff9d6b", 0.75), ("#ffd98a", 0.1)))
            d.line(line((22, -240), (22.1, -196)), "pearl", 2.4)
        d.flat(oval(22, -193, 5), "butter")
        d.point("glow", 0, -270)
    return draw


def table_lamp(lit):
    def draw(d):
        d.form(smooth([(-24, 0, 0.3), (-28, -20), (-12, -44), (12, -44), (28, -20), (24, 0, 0.3)]), "sky", 4)
        d.form(smooth([(-24, -104, 0.2), (24, -104, 0.2), (44, -48, 0.2), (0, -42), (-44, -48, 0.2)], pull=0.7), "#ffeeb0" if lit else "cream", 4)
        d.stamp(star(0, 0, 6, r=1), "marigold", [(-18, -72), (2, -86), (18, -66)])
        d.point("glow", 0, -76)
    return draw


def ceiling_lamp(lit):
    """Hangs from its pivot."""
    def draw(d):
        d.form(box(-18, 0, 36, 9, 4), "white", 2, glint=0)
        d.line(line((0, 6), (0.1, 74)), "slate", 4)
        d.form(oval(0, 128, 17), "#fff6cf" if lit else "pearl", 3)
        d.form(smooth([(0, 68), (20, 74), (62, 112), (70, 126, 0.2), (0, 118), (-70, 126, 0.2), (-62, 112), (-20, 74)]), "marigold", 5)
        d.point("glow", 0, 130)
    return draw


def lamp_glow(d):
    """The light around any lamp that is on; lies over or behind it at the lamp's point "glow"."""
    d.path(oval(0, 0, 190), glow("#ffe59a", 0.55))


def wall_clock(d):
    """Without hands: these turn about the same pivot, the middle."""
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
    d.form(smooth([(-34, 2), (-20, -16), (10, -16), (28, 0), (40, -14, 0), (46, -4), (36, 10), (20, 22), (-18, 22)]), "ocean", 4)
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
    """On the wall; pivot in the middle."""
    d.flat(oval(4, 7, 58, 78), "ink", 0.13)
    d.form(oval(0, 0, 58, 78), "butter", 6)
    glass = oval(0, 0, 47, 67)
    pane(d, glass, ("#cbe6f0", "#f3fbfc"))
    gleams(d, glass, -26, -46, 70, 0.6)


def rug_round(d):
    """Lies on the floor, so it is drawn flat."""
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
    d.form(smooth([(-120, -12), (-134, -34), (-100, -52), (-60, -62), (-10, -70), (50, -64), (96, -56), (134, -36), (124, -12), (70, 0), (10, -3), (-60, 0)]), "#cfe7f6", 5)
    d.stamp(star(0, 0, 9, r=2), "white", [(-76, -32), (-30, -46), (14, -24), (58, -44), (92, -24)])


def plant_tall(d):
    d.contact(0, 0, 50, 6)
    for x, y, length, turn in ((0, -60, 130, -12), (0, -60, 136, 16), (-4, -60, 122, -38), (4, -60, 118, 42), (-8, -56, 92, -64), (8, -56, 92, 66), (0, -60, 112, 2)):
        leaf(d, x, y, length, turn, "forest" if turn % 4 else "leaf", 0.2)
    pot(d, "cream", 44, 56)
    patterns.dots(d, (-24, -36, 26, -14), "coral", 16, 3.5)


def plant_hanging(d):
    """Hangs from its pivot."""
    for s in (-1, 1):
        d.line(line((0, 0), (s * 34, 70)), "sand", 3.4)
    for x, bottom in ((-38, 168), (-20, 132), (26, 150), (42, 184), (4, 126)):
        d.line(line((x * 0.7, 80), (x, 104), (x * 1.05, bottom)), "forest", 3.4)
        for i, y in enumerate(range(96, bottom, 15)):
            leaf(d, x, y, 19, 110 if i % 2 else -110, "leaf" if i % 3 else "forest", 0.42, False)
    d.form(smooth([(-42, 66, 0.2), (42, 66, 0.2), (34, 98), (0, 112), (-34, 98)]), "coral", 5)


def cactus(d):
    for s, y, high in ((-1, -84, 34), (1, -70, 44)):
        d.line(line((0, y + 10), (s * 30, y + 8), (s * 33, y - high * 0.6)), shade("forest", 0.15), 17)
        d.line(line((0, y + 8), (s * 29, y + 6), (s * 32, y - high * 0.6)), "forest", 14)
    d.form(box(-19, -136, 38, 104, 19), "forest", 4)
    for x in (-7, 6):
        d.line(line((x, -118), (x, -50)), light("forest", 0.4), 2.4)
    d.form(flower(6, -138, 13, 6, 0.3), "rose", 2)
    pot(d, "brick", 32, 36)


def coat_hooks(d):
    """On the wall; pivot in the middle."""
    board(d, -100, -14, 200, 28, "oak", 12)
    for i, x in enumerate((-72, -24, 24, 72)):
        d.line(line((x, 0), (x, 14), (x + 7, 17), (x + 10, 9)), "slate", 6)
        knob(d, x, -1, ("coral", "butter", "teal", "lilac")[i], 7)
        d.point(f"hook{i + 1}", x, 14)


def television(d):
    d.contact(0, 0, 130, 6)
    d.form(box(-54, -12, 108, 12, 5), "slate", 3)
    d.form(box(-10, -30, 20, 22, 2), "slate", 3)
    d.form(box(-128, -178, 256, 152, 12), "ink", 5)
    screen = box(-117, -168, 234, 130, 6)
    d.path(screen, down("#5a7fb8", "#8fc6dd"))
    with d.inside(screen):
        d.form(smooth([(-130, -40), (-120, -80), (-60, -96), (0, -72), (60, -90), (130, -70), (130, -30)]), "leaf", 5)
        d.form(oval(64, -136, 15), "butter", 3)
    gleams(d, screen, -70, -160, 90, 0.22)


def piano(d):
    d.contact(0, 0, 160, 8)
    d.form(box(-150, -232, 300, 232, 8), "walnut", 7)
    d.form(box(-160, -246, 320, 20, 8), shade("walnut", 0.1), 3)
    panel(d, -128, -212, 256, 70, "walnut", 10)
    panel(d, -128, -88, 256, 64, "walnut", 10)
    d.form(box(-158, -126, 316, 32, 6), shade("walnut", 0.06), 4)
    d.flat(box(-146, -128, 292, 19, 3), "white")
    for i in range(1, 21):
        d.line(line((-146 + i * 13.9, -126), (-146 + i * 13.9 + 0.1, -111)), "stone", 1.3)
        if i % 7 not in (3, 0):
            d.flat(box(-149.5 + i * 13.9, -129, 7.5, 11, 2), "ink")
    d.form(polygon([(-40, -146, 3), (0, -140, 1), (0, -186, 1), (-40, -192, 3)]), "cream", 2)
    d.form(polygon([(40, -146, 3), (0, -140, 1), (0, -186, 1), (40, -192, 3)]), "cream", 2)
    d.point("top", 0, -240)
    d.point("keys", 0, -118)


def toy_box(d):
    """Open; its front is a picture of its own."""
    d.contact(0, 0, 108, 7)
    d.form(polygon([(-92, -100, 8), (92, -100, 8), (98, -170, 14), (-98, -170, 14)]), "coral", 5)
    d.form(star(0, -136, 22, 12, r=4), "butter", 3)
    d.flat(box(-96, -102, 192, 50, 4), shade("walnut", 0.3))
    d.point("inside", 0, -30)


def toy_box_front(d):
    d.form(box(-100, -88, 200, 88, 10), "sky", 6)
    d.form(box(-106, -96, 212, 20, 9), "butter", 4)
    for x, colour in ((-60, "coral"), (0, "white"), (60, "leaf")):
        d.form(oval(x, -38, 19), colour, 4)
    d.flat(heart(-60, -37, 17), "white")
    d.flat(flower(0, -38, 12, 6, 0.3), "marigold")
    d.flat(star(60, -38, 12, r=2), "white")


def fireplace(lit):
    def draw(d):
        d.contact(0, 0, 150, 7)
        d.form(box(-136, -216, 272, 216, 6), "#f1d9c9", 6)
        with d.inside(box(-136, -216, 272, 216, 6)):
            d.stamp(box(0, 0, 40, 18, 5), shade("#f1d9c9", 0.07), [(x, y) for x, y in patterns.spread(-130, -200, 130, -10, 52)])
        d.form(box(-82, -146, 164, 146, (70, 70, 2, 2)), shade("brick", 0.2), 3)
        d.flat(box(-70, -134, 140, 134, (60, 60, 0, 0)), "#4b2c46")
        for y, turn in ((-14, 3), (-28, -5)):
            with d.placed(0, y, turn=turn):
                board(d, -46, -9, 92, 17, "wood", 8)
        if lit:
            d.path(oval(0, -50, 90, 66), glow("#ffb04d", 0.6))
            d.form(smooth([(-36, -22), (-42, -56), (-26, -88, 0.2), (-16, -64), (0, -116, 0.2), (16, -68), (28, -84, 0.2), (42, -52), (36, -22), (0, -14)]), "tangerine", 3)
            d.flat(smooth([(-20, -22), (-22, -46), (0, -84, 0.3), (22, -46), (20, -22), (0, -16)]), "butter")
        top(d, -156, -236, 312, "oak", 14, 10)
        d.point("top", 0, -230)
    return draw


PICTURES = {
    "ChairOak": chair("oak", "coral"), "ChairWhite": chair("white", "sky"), "ChairTeal": chair("teal", "butter"), "HighChair": high_chair, "HighChairFront": high_chair_front, "Stool": stool,
    "Armchair": armchair, "SofaCoral": sofa("coral", (("butter", "dots"), ("teal", "stars"))), "SofaLilac": sofa("lilac", (("coral", "hearts"), ("sky", "flowers"))),
    "BedOak": bed("oak", "sky"), "BedWhite": bed("white", "rose"), "BlanketStars": blanket("ocean", "stars", "butter"), "BlanketFlowers": blanket("rose", "flowers", "white"),
    "Cot": cot, "CotFront": cot_front, "Table": table("oak", "teal"), "TableWhite": table("white"), "CoffeeTable": coffee_table, "BedsideTable": bedside_table,
    "Wardrobe": wardrobe, "WardrobeOpen": wardrobe_open, "ShelfOak": shelf("oak"), "ShelfWhite": shelf("white"), "Bookcase": bookcase, "ChestOfDrawers": chest_of_drawers,
    "FloorLamp": floor_lamp(False), "FloorLampOn": floor_lamp(True), "TableLamp": table_lamp(False), "TableLampOn": table_lamp(True), "CeilingLamp": ceiling_lamp(False),
    "CeilingLampOn": ceiling_lamp(True), "LampGlow": lamp_glow, "Clock": wall_clock, "ClockHour": clock_hand(17, 5.5, "ink"), "ClockMinute": clock_hand(28, 4, "ink"),
    "PictureSea": wall_picture("oak", sea), "PictureWhale": wall_picture("white", whale), "PictureBouquet": wall_picture("teal", bouquet), "PictureDrawing": wall_picture("butter", childs_drawing),
    "Mirror": mirror, "RugRound": rug_round, "RugLong": rug_long, "RugCloud": rug_cloud, "PlantTall": plant_tall, "PlantHanging": plant_hanging, "Cactus": cactus, "CoatHooks": coat_hooks,
    "Television": television, "Piano": piano, "ToyBox": toy_box, "ToyBoxFront": toy_box_front, "Fireplace": fireplace(False), "FireplaceOn": fireplace(True),
}

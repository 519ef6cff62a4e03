"""Seats and beds. If they surround a friend, the back and the front are two pictures."""
import patterns
from colours import light, shade
from home.parts import board, cushion, leg, top
from shapes import box, heart, line, oval, smooth, star


def chair(colour, seat):
    def draw(d):
        d.contact(0, 0, 62, 6)
        for x in (-44, 44):
            leg(d, x, -70, 66, shade(colour, 0.12), 13)
        back = smooth([(-50, -84, 0), (-54, -168), (-34, -196), (0, -202), (34, -196), (54, -168), (50, -84, 0)],
                      pull=0.9)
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
    """The tray of the high chair, in front of the child."""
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
    d.form(smooth([(-88, -40, 0), (-96, -190), (-70, -236), (0, -246), (70, -236), (96, -190), (88, -40, 0)], pull=0.9),
           "teal", 8)
    for x, y in ((-40, -196), (0, -202), (40, -196), (-22, -166), (22, -166)):
        d.flat(oval(x, y, 4), shade("teal", 0.28))
    cushion(d, -74, -98, 148, 36, light("teal", 0.12), 5)
    d.form(box(-84, -66, 168, 46, 10), "teal", 6)
    for s in (-1, 1):
        d.form(smooth([(s * 66, -24, 0.3), (s * 64, -120), (s * 90, -138), (s * 114, -120), (s * 112, -24, 0.3)],
                      pull=0.9), "teal", 6)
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
            d.form(smooth([(s * 166, -22, 0.3), (s * 164, -126), (s * 192, -146), (s * 220, -126), (s * 216, -22, 0.3)],
                          pull=0.9), colour, 7)
        for s, (pillow, pattern) in zip((-1, 1), pillows):
            with d.placed(s * 124, -134, turn=s * 10):
                outline = cushion(d, -38, -34, 76, 70, pillow, 5, 2)
                with d.inside(outline):
                    patterns.PRINTS[pattern](d, (-30, -28, 36, 32), "white")
        d.point("seatLeft", -86, -96)
        d.point("seatRight", 86, -96)
    return draw


def bed(frame, sheet):
    """A bed with its head end on the left. The blanket is a separate picture, in front of the sleeper."""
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
        # The blanket covers a grown-up's arms, but ends below the mouth.
        outline = smooth([(-42, -166, 0.4), (20, -180), (110, -176), (176, -156), (186, -110), (184, -38, 0.4),
                          (120, -30), (60, -36), (0, -30), (-40, -36), (-50, -100)])
        d.form(outline, colour, 7)
        with d.inside(outline):
            patterns.PRINTS[pattern](d, (-70, -176, 190, -30), print_colour)
            d.line(line((-28, -184), (-37, -100), (-28, -20)), "white", 30)
            d.line(line((-14, -184), (-22, -100), (-13, -20)), "ink", 3, 0.12)
    return draw


def cot(d):
    """A baby's bed: back and mattress. The front rails are a separate picture. The padding has no gaps, through which a baby's
    feet would seem to stick out."""
    d.contact(0, 0, 112, 7)
    d.form(box(-96, -158, 192, 126, 8), light("butter", 0.45), 4)
    for x in range(-72, 80, 24):
        board(d, x - 4, -160, 8, 110, "white", grain=False)
    cushion(d, -90, -88, 180, 30, "mint", 4, 2)
    cushion(d, -84, -112, 62, 32, "white", 4)
    for x in (-104, 90):
        board(d, x, -186, 14, 186, "white", 7, grain=False)
    d.form(box(-104, -172, 208, 13, 6), "white", 3, glint=0)
    d.line(line((92, -180), (96, -262), (60, -286), (16, -274)), "pearl", 7)
    for x, colour, shape in ((-14, "butter", star(-14, -222, 16, r=3)), (18, "coral", heart(18, -214, 28)),
                             (50, "sky", oval(50, -226, 13))):
        d.line(line((16 if x < 40 else 40, -274), (x, -236)), "pearl", 3)
        d.form(shape, colour, 3)
    d.point("pillow", -54, -100)
    d.point("lie", 0, -86)


def cot_front(d):
    for x in range(-72, 80, 24):
        board(d, x - 4, -112, 8, 80, "white", grain=False)
    d.form(box(-100, -124, 200, 14, 6), "white", 3, glint=0)
    d.form(box(-100, -42, 200, 18, 6), "white", 3, glint=0)


PICTURES = {
    "ChairOak": chair("oak", "coral"), "ChairWhite": chair("white", "sky"), "ChairTeal": chair("teal", "butter"),
    "HighChair": high_chair, "HighChairFront": high_chair_front, "Stool": stool, "Armchair": armchair,
    "SofaCoral": sofa("coral", (("butter", "dots"), ("teal", "stars"))),
    "BedOak": bed("oak", "sky"),
    "BedWhite": bed("white", "rose"), "BlanketStars": blanket("ocean", "stars", "butter"),
    "BlanketFlowers": blanket("rose", "flowers", "white"), "Cot": cot, "CotFront": cot_front,
}

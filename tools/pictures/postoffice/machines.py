"""The machines for the post: the letter box that eats letters, the scales, the stamp press, the packing machine and the
pigeonholes."""
import math

from colours import light, shade
from drawing import down
from home.parts import board
from shapes import box, heart, line, oval, polygon, smooth, star

BODY = "cherry"


def face(d, x, y, size, look=0):
    """Draws two bright eyes and rosy cheeks. `look` turns the eyes, from -1 to 1."""
    for s in (-1, 1):
        d.form(oval(x + s * size * 0.62, y, size * 0.4, size * 0.46), "white", size * 0.05, glint=0)
        d.flat(oval(x + s * size * 0.62 + look * size * 0.12, y + size * 0.06, size * 0.22, size * 0.27), "ink")
        d.flat(oval(x + s * size * 0.62 + look * size * 0.12 - size * 0.07, y - size * 0.05, size * 0.08), "white")


def eyes(size, shut):
    """The eyes of a machine that blinks. The pivot is between them."""
    def draw(d):
        d.room(-size * 1.1, -size * 0.5, size * 2.2, size)
        if not shut:
            return face(d, 0, 0, size)
        for s in (-1, 1):
            x = s * size * 0.62
            d.line(line((x - size * 0.32, 0), (x, size * 0.16), (x + size * 0.32, 0)), "ink", size * 0.1)
    return draw


def cheeks(d, x, y, apart, size):
    for s in (-1, 1):
        d.flat(oval(x + s * apart, y, size, size * 0.62), "rose", 0.65)


# The letter box, 5.4 units high

def letter_box(d):
    d.contact(0, 0, 168, 12)
    d.form(box(-150, -56, 300, 56, (16, 16, 8, 8)), "navy", 6)
    body = box(-134, -470, 268, 420, (40, 40, 6, 6))
    d.form(body, BODY, 12)
    d.path(box(-120, -458, 34, 396, 16), down(("white", 0.36), ("white", 0.08)))
    d.form(smooth([(-160, -452, 0.3), (-150, -492), (-84, -536), (0, -550), (84, -536), (150, -492), (160, -452, 0.3), (0, -440)]), shade(BODY, 0.12), 8)
    d.path(smooth([(-128, -480), (-70, -520), (0, -532)], closed=False), None, "white", 8, 0.4)
    d.form(box(-166, -462, 332, 26, 12), "butter", 4)
    d.form(box(-40, -566, 80, 30, 8), "marigold", 4)          # the beginning of the tube
    for s in (-1, 1):                                           # eyebrows like bent envelopes
        d.line(line((s * 70, -414), (s * 46, -428), (s * 22, -414)), shade(BODY, 0.4), 9)
    cheeks(d, 0, -304, 104, 20)
    d.form(box(-76, -176, 152, 96, 10), "cream", 4)             # a picture of a letter
    d.line(line((-68, -168), (0, -116), (68, -168)), "sand-", 7)
    d.form(heart(0, -118, 40), BODY, 4)


def mouth(open_):
    """The letter box's mouth, which smiles. The pivot is the middle of its upper edge."""
    def draw(d):
        high = 18 + 66 * open_

        def lips(wide, more):
            return smooth([(-wide, -more, 0.5), (0, 8 - more), (wide, -more, 0.5), (wide * 0.72, high * 0.7 + more), (0, high + 8 + more), (-wide * 0.72, high * 0.7 + more)])

        d.form(lips(98, 13), "butter", 4)
        d.path(lips(84, 0), down("#4b1f3d", "#7c2f4c"))
        with d.inside(lips(84, 0)):
            if open_ > 0.2:
                d.form(oval(0, high + 14, 48, 34 * open_ + 4), "rose", 4)
            d.flat(smooth([(-60, -6), (0, 4), (60, -6), (52, 6 + 9 * open_), (0, 15 + 9 * open_), (-52, 6 + 9 * open_)]), "white")
    return draw


# The scales, 5.7 units high. Friends can stand on them, too

def scales(d):
    d.contact(0, 0, 170, 12)
    d.form(box(-24, -440, 48, 420, 12), "ocean", 6)
    d.path(box(-16, -430, 11, 380, 5), "white", opacity=0.35)
    d.form(oval(0, -456, 128), "ocean", 9)
    d.form(oval(0, -456, 106), "cream", 5, glint=0)
    for i in range(11):
        a = math.radians(-210 + i * 24)
        x, y = math.cos(a), math.sin(a)
        d.line(line((x * 80, -456 + y * 80), (x * 94, -456 + y * 94)), ("leaf", "marigold", "cherry")[min(2, i // 4)], 10 if i % 2 == 0 else 6)
    face(d, 0, -470, 42)
    cheeks(d, 0, -438, 52, 12)
    d.line(line((-24, -416), (0, -402), (24, -416)), "walnut", 6)
    d.form(smooth([(-30, -584), (-16, -606), (0, -596), (16, -606), (30, -584), (0, -576)]), "butter", 3)   # a little crown


def plate(d):
    """The scales' plate, which sinks under a weight. The pivot is the middle of its lower edge."""
    d.form(polygon([(-146, -26, 8), (146, -26, 8), (166, -6, 8), (-166, -6, 8)]), light("ocean", 0.35), 2)
    d.form(box(-166, -12, 332, 26, 10), "marigold", 4)


def scales_foot(d):
    d.form(box(-150, -26, 300, 26, 8), "navy", 4)


def needle(d):
    """The needle, which points up. The pivot is its round end."""
    d.form(smooth([(-9, 0), (-4, -72), (0, -88), (4, -72), (9, 0), (0, 10)]), "cherry", 2)
    d.form(oval(0, 0, 15), "cherry", 3)
    d.gleam(oval(-4, -5, 4), 0.7)


# The stamp press, 4.5 units high

def press(d):
    d.contact(0, 0, 140, 10)
    for s in (-1, 1):
        d.form(box(s * 112 - 13, -420, 26, 410, 8), "navy", 5)
    d.form(box(-138, -126, 276, 126, (10, 10, 8, 8)), "ocean", 7)
    d.form(polygon([(-126, -142, 6), (126, -142, 6), (140, -120, 6), (-140, -120, 6)]), "cream", 2)
    d.form(heart(0, -62, 62), "butter", 3)
    d.form(box(-144, -440, 288, 44, 16), "navy", 6)
    for x, colour in ((-90, "cherry"), (-45, "butter"), (0, "mint"), (45, "butter"), (90, "cherry")):
        d.form(oval(x, -418, 11), colour, 3)


def press_head(d):
    """A rubber stamp as large as a child. The pivot is the middle of its lower edge."""
    d.form(oval(0, -206, 44, 38), "butter", 6)
    d.form(smooth([(-20, -176, 0.3), (20, -176, 0.3), (24, -120), (56, -88, 0.3), (-56, -88, 0.3), (-24, -120)]), "marigold", 6)
    d.form(box(-84, -92, 168, 68, 14), "cherry", 7)
    face(d, 0, -62, 34)
    d.form(box(-76, -26, 152, 24, 6), "slate", 3)
    d.flat(box(-72, -6, 144, 7, 3), "ink")


# The packing machine, 8 units wide and 6 high

def packer(d):
    d.contact(0, 0, 320, 14)
    for x in (-150, 150):
        d.form(box(x - 34, -60, 68, 60, 10), "navy", 5)
    for s in (-1, 1):                                           # tables on both sides
        d.form(box(s * 300 - 12, -140, 24, 140, 6), "navy", 4)
    d.form(box(-392, -164, 784, 40, 14), "marigold", 5)
    for x in range(-370, 380, 38):
        d.form(oval(x, -144, 12), "cream", 2)
    body = box(-214, -500, 428, 440, 46)
    d.form(body, "oak", 12)
    with d.inside(body):
        d.flat(box(-24, -500, 48, 440), "#f6deb0", 0.8)         # tape holds it together
        d.flat(box(-214, -110, 428, 60), shade("oak", 0.12))
    for s in (-1, 1):                                           # the carton's open flaps
        d.form(polygon([(s * 206, -470, 6), (s * 120, -498, 6), (s * 196, -566, 10), (s * 278, -526, 10)]), light("oak", 0.25), 5)
    cheeks(d, 0, -350, 112, 19)
    for s, turn in ((-1, 1), (1, 1)):                           # arrows for the way in and the way out
        d.form(polygon([(s * 178 - 16, -420, 3), (s * 178 + 4, -420, 3), (s * 178 + 4, -434, 3), (s * 178 + 24, -410, 4), (s * 178 + 4, -386, 3), (s * 178 + 4, -400, 3), (s * 178 - 16, -400, 3)]), "teal", 3)


def packer_front(d):
    """The machine's front, which hides the things in it: two doors of rubber strips, and the round window in front of the wheel."""
    for s in (-1, 1):
        d.path(box(s * 214 - 34, -318, 68, 156, 10), "#5b3a48")
        for k in range(4):
            d.form(box(s * 214 - 33 + k * 17, -316, 15, 150, 6), ("coral", "cream")[k % 2], 2)
        d.form(box(s * 214 - 44, -336, 88, 26, 12), "cherry", 4)
    d.path(oval(0, -226, 92), "#7a4a35")


def wheel(d):
    """A cogwheel with a heart in its middle, around which it turns."""
    points = []
    for i in range(32):
        r = 82 if i % 4 in (0, 1) else 66
        a = math.radians(i * 11.25)
        points.append((math.cos(a) * r, math.sin(a) * r, 4))
    d.form(polygon(points), "butter", 5)
    for i in range(5):
        a = math.radians(i * 72 - 90)
        d.flat(oval(math.cos(a) * 42, math.sin(a) * 42, 11), shade("butter", 0.25))
    d.form(heart(0, 2, 40), "cherry", 3)


def tape(d):
    """The roll of tape on top, which turns around its middle."""
    d.form(oval(0, 0, 70), "teal", 7)
    d.flat(oval(0, 0, 52), light("teal", 0.35))
    d.path(oval(0, 0, 43), None, "teal", 4)
    d.form(oval(0, 0, 30), "cream", 4)
    for i in range(3):
        a = math.radians(i * 120)
        d.flat(oval(math.cos(a) * 16, math.sin(a) * 16, 6), "walnut")


# The pigeonholes, 7 units wide and 6.3 high

HOLES = ((-249, "heart"), (-83, "star"), (83, "sun"), (249, "leaf"))
ROWS = ((-455, "coral"), (-318, "ocean"), (-181, "teal"))


def sign(d, kind, x, y, colour):
    d.form(oval(x, y, 15), "cream", 2)
    if kind == "heart":
        d.flat(heart(x, y, 17), colour)
    elif kind == "star":
        d.flat(star(x, y, 10), colour)
    elif kind == "sun":
        d.flat(star(x, y, 11, 7, 9, r=1), colour)
    else:
        d.flat(smooth([(x - 9, y + 7, 0.2), (x - 5, y - 7), (x + 9, y - 8, 0.2), (x + 5, y + 6)]), colour)


def pigeonholes(d):
    d.contact(0, 0, 350, 14)
    d.form(smooth([(-120, -590, 0), (-104, -640), (-40, -668), (40, -668), (104, -640), (120, -590, 0)], pull=0.8), "cherry", 6)
    d.flat(heart(0, -624, 50), "cream")
    d.form(box(-348, -604, 696, 604, 18), "oak", 9)
    for y, colour in ROWS:
        for x, kind in HOLES:
            hole = box(x - 74, y - 122, 148, 122, (34, 34, 4, 4))
            d.path(box(x - 79, y - 127, 158, 129, (38, 38, 6, 6)), shade("oak", 0.2))
            d.path(hole, down(shade(colour, 0.28), light(colour, 0.12)))
            d.flat(polygon([(x - 74, y), (x + 74, y), (x + 62, y - 13), (x - 62, y - 13)]), light(colour, 0.5))
            sign(d, kind, x, y + 1, colour)
    bay = box(-323, -160, 646, 148, 14)
    d.path(bay, down("#7b4c3c", "#a86f4c"))
    d.flat(polygon([(-323, -12), (323, -12), (300, -34), (-300, -34)]), "#d8a06b")
    board(d, -358, -618, 716, 26, "marigold")


PICTURES = {"LetterBox": letter_box, "Eyes": eyes(74, False), "EyesShut": eyes(74, True), "Mouth1": mouth(0), "Mouth2": mouth(0.45), "Mouth3": mouth(1), "Scales": scales, "ScalesPlate": plate,
            "ScalesFoot": scales_foot, "ScalesNeedle": needle, "Press": press, "PressHead": press_head, "Packer": packer, "PackerFront": packer_front,
            "PackerWheel": wheel, "PackerTape": tape, "Pigeonholes": pigeonholes}

"""The fronts of the shops. Each has its own colours and its own roof above the window. The shop's sign from the map hangs at the
point "sign", and the door stands at the point "door". The pivot is where the front meets the floor."""
import math

from colours import shade
from drawing import down
from home.parts import gleams
from shapes import box, line, oval, polygon, smooth, star

WIDE, HIGH = 740, 560


def cloth(colours, points=7):
    """A striped awning."""
    def draw(d):
        step = (WIDE + 40) / points
        for i in range(points):
            x = -WIDE / 2 - 20 + i * step
            d.form(polygon([(x + step * 0.1, -HIGH + 60), (x + step * 0.9, -HIGH + 60), (x + step, -HIGH + 140), (x + step, -HIGH + 172, 22), (x, -HIGH + 172, 22), (x, -HIGH + 140)]),
                   colours[i % 2], 4, glint=0.15)
    return draw


def bulbs(colour):
    """A band of light bulbs, as over a theatre."""
    def draw(d):
        d.form(box(-WIDE / 2 - 24, -HIGH + 64, WIDE + 48, 84, 18), colour, 6)
        for i in range(13):
            d.flat(oval(-WIDE / 2 + 10 + i * 60, -HIGH + 106, 14), ("#fff6cf", "butter")[i % 2])
    return draw


def wave(colour, second):
    """A soft wave of two colours."""
    def draw(d):
        for dy, tint in ((22, second), (0, colour)):
            low = [(x, -HIGH + 140 + dy + (18 if i % 2 else -10)) for i, x in enumerate(range(380, -400, -95))]
            d.form(smooth([(-390, -HIGH + 62, 0.2), (390, -HIGH + 62, 0.2)] + low), tint, 4)
    return draw


def front(wall, frame, roof, goods):
    def draw(d):
        d.contact(0, 0, 370, 12)
        d.form(box(-WIDE / 2, -HIGH + 30, WIDE, HIGH - 30, (24, 24, 4, 4)), wall, 8)
        d.form(box(-WIDE / 2 - 8, -40, WIDE + 16, 40, 6), frame, 5)
        glass = box(-WIDE / 2 + 36, -372, 380, 306, 18)
        d.path(glass, down("#fff8e2", "#ffeabf"))
        with d.inside(glass):
            goods(d, -WIDE / 2 + 226)
        gleams(d, glass, -300, -372, 150, 0.3)
        d.path(glass, None, frame, 14)
        opening = box(96, -396, 230, 396, (24, 24, 0, 0))
        d.path(opening, down(shade(wall, 0.45), shade(wall, 0.3)))
        d.path(opening, None, frame, 12)
        roof(d)
        d.point("sign", 0, -HIGH - 10)
        d.point("door", 211, 0)
    return draw


def shelf(d, x, y):
    d.form(box(x - 170, y, 340, 14, 5), "oak", 3)


def toys(d, x):
    shelf(d, x, -84)
    shelf(d, x, -220)
    d.form(oval(x - 120, -126, 40), "cherry", 6)
    d.form(box(x - 60, -156, 70, 70, 10), "ocean", 5)
    d.form(star(x - 25, -120, 24, 12, 5, r=3), "butter", 2)
    d.form(polygon([(x + 40, -86, 6), (x + 130, -86, 6), (x + 85, -176, 10)]), "leaf", 5)
    for i, colour in enumerate(("coral", "marigold", "teal", "plum")):
        d.form(box(x - 140 + i * 74, -268, 50, 48, 8), colour, 4)


def clothes(d, x):
    """A ball gown on a dummy, between a hat and a little suit."""
    for i in range(5):
        d.flat(box(x - 190 + i * 80, -380, 40, 330), "#ffd9dd", 0.8)
    d.form(oval(x, -66, 176, 22), "white", 3, glint=0)
    d.form(smooth([(x, -214), (x + 30, -206), (x + 62, -140), (x + 92, -72, 0.3), (x - 92, -72, 0.3), (x - 62, -140), (x - 30, -206)]), "raspberry", 8)
    d.form(smooth([(x - 34, -292, 0.3), (x - 14, -280), (x + 14, -280), (x + 34, -292, 0.3), (x + 28, -212, 0.3), (x - 28, -212, 0.3)]), "raspberry", 5)
    d.form(box(x - 31, -222, 62, 15, 6), "butter", 2)
    d.form(oval(x, -312, 17, 20), "#ffe3cf", 3)
    d.stamp(oval(0, 0, 6.5), "blush", [(x - 44, -110), (x - 12, -140), (x + 22, -104), (x + 48, -124), (x - 20, -92), (x + 58, -90)])
    d.line(line((x - 136, -74), (x - 135.9, -168)), "slate", 7)
    d.form(oval(x - 136, -172, 46, 11), "teal", 3)
    d.form(smooth([(x - 162, -174, 0.2), (x - 156, -214), (x - 136, -222), (x - 116, -214), (x - 110, -174, 0.2)]), "teal", 4)
    d.line(line((x - 160, -182), (x - 136, -179), (x - 112, -182)), "butter", 7)
    d.line(line((x + 134, -330), (x + 134.1, -292)), "slate", 5)
    d.form(smooth([(x + 112, -292, 0.3), (x + 156, -292, 0.3), (x + 180, -236), (x + 164, -230), (x + 162, -176, 0.2), (x + 106, -176, 0.2), (x + 104, -230), (x + 88, -236)]), "sky", 5)
    d.stamp(oval(0, 0, 4), "navy", [(x + 134, -262), (x + 134, -234), (x + 134, -206)])
    for dx in (114, 150):
        d.form(smooth([(x + dx - 18, -74, 0.2), (x + dx - 14, -96), (x + dx + 2, -100), (x + dx + 6, -86), (x + dx + 20, -74, 0.3)]), "cherry", 3)


def salon(d, x):
    """The big shell above the hair machine, a chair on each side, and bubbles."""
    d.flat(box(x - 200, -380, 400, 330), "#d8f2f0")
    for turn in range(-75, 76, 25):
        with d.placed(x, -92, turn):
            d.form(smooth([(-14, 0, 0.2), (-34, -206), (0, -228), (34, -206), (14, 0, 0.2)]), ("rose", "blush")[turn // 25 % 2], 5)
    d.form(oval(x, -92, 40, 24), "rose", 4)
    for s, colour in ((-1, "teal"), (1, "plum")):
        cx = x + s * 116
        d.line(line((cx, -70), (cx + 0.1, -120)), "slate", 12)
        d.form(oval(cx, -68, 34, 8), "slate", 2)
        d.form(box(cx - 40 + s * 22, -212, 36, 96, 16), colour, 4)
        d.form(box(cx - 42, -134, 84, 26, 12), colour, 4)
    for dx, y, r in ((-168, -316, 18), (-134, -346, 11), (166, -300, 15), (140, -340, 20), (176, -344, 8)):
        d.flat(oval(x + dx, y, r), "white", 0.75)
        d.flat(oval(x + dx - r * 0.3, y - r * 0.3, r * 0.28), "white")


def pets(d, x):
    shelf(d, x, -84)
    for s, colour in ((-1, "oak"), (1, "coral")):
        d.form(smooth([(x + s * 84 - 70, -84), (x + s * 84 - 62, -116), (x + s * 84, -108), (x + s * 84 + 62, -116), (x + s * 84 + 70, -84)]), colour, 5)
    d.line(line((x, -370), (x + 0.1, -300)), "slate", 5)
    d.path(box(x - 46, -300, 92, 110, (46, 46, 8, 8)), None, "butter-", 7)


def games(d, x):
    """The wheel of fortune, a rocket to ride and a machine, under neon."""
    d.path(box(x - 200, -380, 400, 330), down("navy", "#6a4aa8"))
    for i, colour in enumerate(("#ff8fd0", "#7df0e6", "#ffe27a", "#7df0e6", "#ff8fd0")):
        d.path(star(x - 168 + i * 84, -344 + (i % 2) * 12, 17, 8, r=2), None, colour, 5)
    d.form(box(x - 190, -84, 380, 22, 6), "plum", 3)
    wheel = (x, -206)
    d.form(polygon([(x - 18, -190, 4), (x + 18, -190, 4), (x + 44, -82, 4), (x - 44, -82, 4)]), "teal", 4)
    d.form(oval(*wheel, 84), "marigold", 5)
    with d.inside(oval(*wheel, 72)):
        for i, colour in enumerate(("coral", "butter", "sky", "leaf", "rose", "lilac", "tangerine", "mint")):
            a, b = math.radians(i * 45), math.radians(i * 45 + 45)
            d.flat(polygon([wheel, (x + 110 * math.cos(a), wheel[1] + 110 * math.sin(a)), (x + 110 * math.cos(b), wheel[1] + 110 * math.sin(b))]), colour)
    d.form(oval(*wheel, 17), "white", 3)
    d.form(polygon([(x - 13, -302, 3), (x + 13, -302, 3), (x, -272, 3)]), "cherry", 2)
    # the machine, with a face on its screen
    d.form(box(x - 178, -240, 84, 158, (20, 20, 6, 6)), "raspberry", 5)
    d.flat(box(x - 167, -224, 62, 56, 8), "#1f2858")
    for s in (-1, 1):
        d.flat(oval(x - 136 + s * 12, -202, 5, 7), "#7df0e6")
    d.line(line((x - 146, -184), (x - 136, -179), (x - 126, -184)), "#7df0e6", 4)
    d.form(box(x - 182, -156, 92, 18, 7), "butter", 3)
    d.form(oval(x - 152, -162, 9), "cherry", 2)
    # the rocket
    for s in (-1, 1):
        d.form(polygon([(x + 132 + s * 20, -142, 4), (x + 132 + s * 50, -96, 6), (x + 132 + s * 20, -104, 4)]), "cherry", 3)
    d.form(smooth([(x + 132, -256, 0.3), (x + 164, -186), (x + 156, -100, 0.3), (x + 108, -100, 0.3), (x + 100, -186)]), "white", 6, glint=0)
    d.form(oval(x + 132, -178, 17), "sky", 3)
    d.path(oval(x + 132, -178, 17), None, "marigold", 5)


FRONTS = {
    "ToyStore": front("#ffd27a", "cherry", cloth(("cherry", "cream")), toys),
    "ClothesStore": front("#bfe6dd", "teal", wave("raspberry", "blush"), clothes),
    "HairSalon": front("#d9c8f2", "plum", wave("teal", "mint"), salon),
    "PetStore": front("#cdeaa8", "forest", cloth(("tangerine", "cream")), pets),
    "Arcade": front("#6a58b8", "teal", bulbs("navy"), games),
}


PICTURES = {f"Front{name}": draw for name, draw in FRONTS.items()}

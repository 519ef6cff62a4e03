"""The claw machine: a glass case full of soft toys, and a claw with a kind face."""
from colours import light, shade
from drawing import down, glow
from home.parts import gleams
from shapes import box, heart, line, oval, polygon, smooth, star

BODY, TRIM, DEEP = "#f277a4", "#ffd25e", "#8a55b5"
CASE = box(-176, -482, 352, 316, 8)
BULBS = [(-160 + i * 40, -636) for i in range(9)]


def back(d):
    """The inside of the case, behind the toys."""
    d.contact(0, 0, 206, 12)
    d.path(CASE, down("#7b5cc4", "#b08fe6", "#e3c7f7"))
    with d.inside(CASE):
        for i, (x, y) in enumerate(((-140, -440), (-60, -400), (30, -446), (120, -410), (150, -330), (-20, -330), (70, -360))):
            d.flat(star(x, y, 12 + i % 3 * 4, r=2), "#fff3c4", 0.55)
        d.form(box(-176, -184, 352, 20, 2), "#ffe3f0", 3)
    d.form(box(-160, -468, 320, 14, 7), "pearl", 3)
    # The chute down to the tray.
    d.form(smooth([(-172, -272, 0), (-38, -272, 0), (-52, -166, 0), (-158, -166, 0)]), light("#6cc9c4", 0.1), 5)
    d.flat(oval(-105, -271, 66, 10), "#35506e")
    d.line(line((-105, -246), (-104.9, -204)), "white", 9)
    d.line(line((-122, -219), (-105, -202)), "white", 9)
    d.line(line((-88, -219), (-105, -202)), "white", 9)


def front(d):
    """The cabinet, in front of the toys. Won toys land in the opening on the left, which begins 0.16 units above the ground."""
    d.flat(box(-176, -482, 352, 316, 8), "white", 0.06)
    gleams(d, CASE, 60, -470, 200, 0.22)
    for s in (-1, 1):
        d.form(box(s * 182 - 12, -490, 24, 330, 5), BODY, 5)
    d.form(box(-196, -176, 392, 176, (10, 10, 12, 12)), BODY, 8)
    d.form(box(-202, -186, 404, 24, 10), TRIM, 4)
    tray = box(-174, -152, 138, 136, 14)
    d.path(tray, down("#4a3268", "#73529c"))
    d.path(tray, None, TRIM, 8)
    d.form(polygon([(4, -118, 10), (158, -118, 10), (170, -58, 12), (-8, -58, 12)]), light(DEEP, 0.2), 6)
    for x in (-6, 170):
        d.flat(heart(x * 0.94 + 5, -30, 18), "#ffd9e6")
    # The sign, which is high enough to hide the end of the claw's rod.
    d.form(box(-200, -664, 400, 190, (46, 46, 10, 10)), BODY, 8)
    d.form(box(-172, -612, 344, 112, 24), DEEP, 5)
    for s in (-1, 1):
        d.form(star(s * 126, -556, 32, 16, r=4), TRIM, 4)
    # A bear looks out between the stars.
    for s in (-1, 1):
        d.form(oval(s * 36, -590, 17), "#e9a863", 3)
        d.flat(oval(s * 36, -589, 8), "#ffe0bd")
    d.form(oval(0, -556, 50, 44), "#e9a863", 6)
    d.flat(oval(0, -540, 24, 18), "#ffe9cf")
    d.flat(oval(0, -549, 9, 6), "ink")
    d.line(line((-9, -537), (0, -531), (9, -537)), "ink", 4)
    for s in (-1, 1):
        d.flat(oval(s * 19, -565, 6, 7.5), "ink")
        d.flat(oval(s * 19 - 2, -568, 2.4), "white")
        d.flat(oval(s * 33, -546, 8, 5), "#ff9d9d", 0.7)
    for x, y in BULBS:
        d.flat(oval(x, y, 12), shade(BODY, 0.3))
        d.flat(oval(x, y, 9), "#d9a0b4")


def bulb(d):
    d.path(oval(0, 0, 26), glow("#fff3a8", 0.8))
    d.flat(oval(0, 0, 11), "#fff7c9")


def button(d):
    d.flat(oval(0, 2, 50, 24), shade(DEEP, 0.3))
    d.form(smooth([(-43, -2), (-38, -26), (0, -40), (38, -26), (43, -2), (0, 17)]), "cherry", 7)
    d.flat(star(0, -17, 15, 7, r=2), "#fff3c4")
    d.gleam(oval(-18, -27, 9, 4), 0.6)


def carriage(d):
    d.form(box(-44, -14, 88, 30, 10), TRIM, 4)
    for s in (-1, 1):
        d.form(oval(s * 26, -15, 9), "slate", 2)


def claw(d):
    """The claw without its jaws. The pivot is 1.28 units below the jaws' joints, at the lower edge of a held toy."""
    d.form(box(-6, -300, 12, 150, 4), "pearl", 3)
    d.form(smooth([(-42, -126, 0.3), (-38, -160), (0, -176), (38, -160), (42, -126, 0.3)]), "#6cc9c4", 5)
    for s in (-1, 1):
        d.flat(oval(s * 14, -148, 8, 9), "white")
        d.flat(oval(s * 14, -146, 4.5, 5.5), "ink")
    d.line(line((-7, -134), (0, -131), (7, -134)), "ink", 3)
    d.room(-2, -2, 4, 4)


def jaw(side):
    """A jaw of the claw. The pivot is its joint."""
    def draw(d):
        d.path(smooth([(0, 0), (side * 28, 28), (side * 20, 62), (-side * 4, 74)], closed=False), None, shade("#6cc9c4", 0.28), 15)
        d.path(smooth([(0, 0), (side * 28, 27), (side * 20, 60), (-side * 4, 72)], closed=False), None, "#8be0da", 9)
        d.form(oval(0, 0, 10), TRIM, 2)
    return draw


PICTURES = {"ClawBack": back, "ClawFront": front, "ClawBulb": bulb, "ClawButton": button, "ClawCarriage": carriage, "Claw": claw,
            "JawLeft": jaw(-1), "JawRight": jaw(1)}
MIDDLE = ("ClawBulb",)

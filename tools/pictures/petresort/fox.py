"""The resort's house: a great fox that lies in the meadow. Its belly is cut open and shows the bakery."""
from colours import light
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth, star

FUR, BELLY = "fox", "#fff3e2"
BACK = [(-915, 0, 0), (-950, -250), (-890, -500), (-660, -650), (-300, -706), (200, -716), (600, -668), (850, -500), (930, -250), (905, 0, 0)]
ROOM = [(-800, 0, 0), (-828, -240), (-770, -430), (-560, -546), (-260, -590), (200, -598), (540, -556), (740, -430), (806, -230), (790, 0, 0)]


def tail(d):
    outline = smooth([(700, -60), (960, -30), (1170, -130), (1290, -350), (1270, -600), (1130, -800, 0.5), (1060, -900, 0.2), (1010, -720), (1040, -560), (1010, -400), (880, -300)])
    d.form(outline, FUR, 14)
    with d.inside(outline):
        d.path(smooth([(950, -620, 0.3), (1040, -660, 0.3), (1090, -610, 0.3), (1160, -670, 0.3), (1210, -610, 0.3), (1320, -660, 0.3), (1200, -960), (1000, -960)]), down("white", BELLY))


def body(night=False):
    """The fox's fur, and the bakery's wall with tiles and a round window at each end."""
    def draw(d):
        fur_and_room(d)
        for x in (-600, 590):
            window(d, x, -392, night)
    return draw


def fur_and_room(d):
    d.contact(0, 4, 1010, 22)
    tail(d)
    d.form(smooth(BACK), FUR, 18)
    d.line(smooth([(x * 0.93, y * 0.95) for x, y, *_ in BACK[1:-1]], closed=False), light(FUR, 0.3), 10, 0.5)
    room = smooth(ROOM)
    d.path(room, None, BELLY, 34)
    d.path(room, down("#fff0d6", "#ffe6cb", "#ffdcc6"))
    with d.inside(room):
        for i in range(-11, 12):
            d.flat(box(i * 76 - 19, -640, 38, 430), "#ffd3c4", 0.45)
        d.path(box(-840, -250, 1680, 250), down("#bfeedd", "#a4e2cf"))
        for j in range(4):
            for i in range(-14, 15):
                x = i * 62 + (31 if j % 2 else 0)
                d.flat(box(x - 28, -244 + j * 56, 56, 50, 9), "#d3f5e8" if (i + j) % 5 else "#fff8e8", 0.75)
        d.form(box(-850, -262, 1700, 20, 8), "white", 5, glint=0)
        d.path(box(-840, -36, 1680, 40), down("#e9b184", "#d99b70"))
        d.path(smooth([(x, y) for x, y, *_ in ROOM]), None, ("#7a3f52"), 16, 0.16)


def window(d, x, y, night):
    d.form(oval(x, y, 84), "white", 6, glint=0)
    glass = oval(x, y, 68)
    d.path(glass, down("#2d2f72", "#6a62ae") if night else down("#9bd8f4", "#dff4f6"))
    with d.inside(glass):
        for sx, sy in ((-34, -30), (20, -44), (40, 6), (-12, 4)) if night else ():
            d.flat(star(x + sx, y + sy, 8, 3, 4, r=1), "#fff0b0")
        d.flat(oval(x - 30, y + 76, 70, 44), "#4c6f8e" if night else "#9edbae")
        d.flat(oval(x + 44, y + 80, 60, 42), "#426384" if night else "#8fd3a6")
        d.gleam(polygon([(x - 60, y + 50), (x - 30, y + 60), (x + 34, y - 64), (x + 4, y - 70)]), 0.35)
    d.line(line((x, y - 68), (x + 0.1, y + 68)), "white", 9)
    d.line(line((x - 68, y), (x + 68, y + 0.1)), "white", 9)


def head(d):
    """The fox's head. The pivot is the chin."""
    for s in (-1, 1):
        d.form(polygon([(s * 70, -330, 30), (s * 225, -520, 36), (s * 290, -230, 40)]), FUR, 9)
        d.form(polygon([(s * 128, -335, 18), (s * 214, -445, 22), (s * 246, -280, 22)]), "blush", 5)
    skull = smooth([(0, -395), (150, -372), (262, -272), (330, -128, 0.45), (215, -60), (110, -8), (0, 10), (-110, -8), (-215, -60), (-330, -128, 0.45), (-262, -272), (-150, -372)])
    d.form(skull, FUR, 15)
    with d.inside(skull):
        for s in (-1, 1):
            d.path(smooth([(0, -108, 0.2), (s * 70, -178), (s * 190, -176), (s * 350, -130), (s * 220, 30), (0, 40)]), down("white", BELLY))
    for s in (-1, 1):
        d.path(oval(s * 196, -112, 44, 30), glow("coral", 0.55))
    d.form(smooth([(-42, -118), (0, -136), (42, -118), (24, -84), (0, -72), (-24, -84)]), "#5a3350", 6)
    d.gleam(oval(-12, -118, 12, 6), 0.6)
    d.line(line((0, -74), (0.1, -56)), "#5a3350", 8)


def face(openness, yawn=0.0):
    """The eyes and the mouth. `openness` 0: asleep. 1: awake."""
    def draw(d):
        d.room(-175, -250, 350, 250)
        for s in (-1, 1):
            x, y = s * 118, -196
            if openness < 0.2:
                d.line(line((x - 40, y - 4), (x, y + 20), (x + 40, y - 4)), "#5a3350", 11)
                continue
            d.flat(oval(x, y, 34, 42 * openness), "#4a2a48")
            with d.inside(oval(x, y, 34, 42 * openness)):
                d.flat(oval(x, y + 24, 26, 22), "#d98a3c")
                d.flat(oval(x - 10, y - 16, 13, 14), "white")
        if yawn:
            hole = smooth([(-40 - 14 * yawn, -46), (0, -58), (40 + 14 * yawn, -46), (34, -46 + 52 * yawn), (0, -40 + 62 * yawn), (-34, -46 + 52 * yawn)])
            d.flat(hole, "#7c2b46")
            with d.inside(hole):
                d.flat(oval(0, -30 + 60 * yawn, 34, 26), "#ff9a9a")
        else:
            d.line(line((-56, -52), (-28, -34), (0, -54, 0), (28, -34), (56, -52)), "#5a3350", 8)
    return draw


PICTURES = {"Fox": body(), "FoxNight": body(night=True), "FoxHead": head, "FoxFace1": face(0), "FoxFace2": face(0.5), "FoxFace3": face(1), "FoxFace4": face(0.6, 0.6), "FoxFace5": face(0, 1)}

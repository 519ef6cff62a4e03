"""A giant turtle with the clinic in its shell, which is 40 units wide and cut open. The head looks out on the left."""
import math

from colours import light, mix, shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth

SKIN, PLATE, SHELL = "#8fd9a8", "#2fae9f", "#1f8f8c"
BACK = [(-1985, 0), (-2000, -260), (-1840, -560), (-1400, -800), (-700, -945), (0, -990)]
ROOM = [(-1850, 0), (-1862, -250), (-1705, -500), (-1300, -705), (-650, -835), (0, -875)]


def arch(half, pull=0.2):
    """Returns an outline from the ground on the left over the top to the ground on the right. `half` is its left half."""
    points = half + [(-x, y) for x, y in reversed(half[:-1])]
    return [(*points[0], 0), *points[1:-1], (*points[-1], 0)]


def along(half, t):
    """Returns a point on the arch. `t` runs from 0, on the left, to 1."""
    points = half + [(-x, y) for x, y in reversed(half[:-1])]
    at = t * (len(points) - 1)
    i = min(int(at), len(points) - 2)
    f, p = at - i, [points[max(0, min(len(points) - 1, i + k))] for k in (-1, 0, 1, 2)]
    return tuple(0.5 * (2 * p[1][k] + (p[2][k] - p[0][k]) * f + (2 * p[0][k] - 5 * p[1][k] + 4 * p[2][k] - p[3][k]) * f * f
                        + (3 * p[1][k] - p[0][k] - 3 * p[2][k] + p[3][k]) * f ** 3) for k in (0, 1))


def hexagon(x, y, r, soft=8):
    return polygon([(x + r * math.cos(math.radians(a)), y + r * math.sin(math.radians(a))) for a in range(0, 360, 60)], soft)


def plates(d):
    count = 17
    for i in range(count):
        a, b = (i + 0.07) / count, (i + 0.93) / count
        corners = []
        for t, side in ((a, 0.1), ((a + b) / 2, 0.05), (b, 0.1), (b, 0.8), ((a + b) / 2, 0.86), (a, 0.8)):
            (ox, oy), (ix, iy) = along(BACK, t), along(ROOM, t)
            corners.append((ox + (ix - ox) * side, oy + (iy - oy) * side))
        d.form(polygon(corners, 26), PLATE if i % 2 else mix(PLATE, "mint", 0.35), 7)


def window(d, x, y, r):
    d.form(hexagon(x, y, r + 17, 14), "white", 6, glint=0)
    glass = hexagon(x, y, r)
    d.path(glass, down("#8fd3ee", "#d9f3f4"))
    with d.inside(glass):
        d.path(oval(x - r * 0.5, y + r * 0.5, r * 0.62, r * 0.3), down("#bfe6d4", "#a9dccf"))
        d.path(box(x - r, y + r * 0.46, r * 2, r), down("#86d6de", "#b9ebe4"))
        d.gleam(polygon([(x - r * 0.8, y + r * 0.5), (x - r * 0.45, y + r * 0.6), (x + r * 0.4, y - r), (x, y - r)]), 0.35)
    d.line(line((x, y - r * 0.87), (x + 0.1, y + r * 0.87)), "white", 9)
    d.line(line((x - r, y), (x + r, y + 0.1)), "white", 9)


def shell(d):
    d.contact(0, 4, 2060, 20)
    d.form(smooth(arch(BACK)), SHELL, 16)
    plates(d)
    room = smooth(arch(ROOM))
    d.path(room, None, "#fff3dc", 30)
    d.path(room, down("#fff6e4", "#ffeeda", "#ffe4d2"))
    with d.inside(room):
        for i in range(-15, 16):
            for j in range(5):
                x, y = i * 132, -330 - j * 152 - (76 if i % 2 else 0)
                d.path(hexagon(x, y, 80, 10), None, "#ffd7c2", 7, 0.5)
        d.path(box(-1900, -262, 3800, 262), down("#c4f0e4", "#a5e2d4"))
        for i in range(-30, 31):
            d.flat(box(i * 62 - 26, -240, 52, 200, 24), "#d9f7ee" if i % 5 else "#ffe9da", 0.8)
        d.form(box(-1900, -274, 3800, 22, 8), "white", 5, glint=0)
        d.path(box(-1900, -38, 3800, 42), down("#f0c39a", "#dfa67d"))
        d.path(room, None, "#7a3f52", 18, 0.13)
    for x, y, r in ((-1180, -470, 105), (-560, -590, 112), (560, -590, 112), (1180, -470, 105)):
        window(d, x, y, r)


def part(left, right):
    """A part of the shell, which is too wide for one picture."""
    def draw(d):
        shell(d)
        d.sides = (left, right - left)
    return draw


def foot(flip):
    def draw(d):
        s = -1 if flip else 1
        d.contact(0, 2, 190, 14)
        d.form(smooth([(-s * 190, 0, 0.3), (-s * 200, -54), (-s * 90, -104), (s * 40, -190), (s * 170, -210), (s * 190, 0, 0.3)]), SKIN, 12)
        for x, y, r in ((40, -120, 28), (96, -78, 22), (110, -150, 20), (0, -66, 20), (-60, -50, 15)):
            d.form(hexagon(s * x, y, r, 7), "#6cc795", 3)
        for x in (-168, -120, -72):
            d.form(oval(s * x, -12, 19, 14), "#fff3dc", 3)
    return draw


def tail(d):
    d.form(smooth([(-60, -120, 0.2), (40, -110), (160, -40, 0.3), (130, 0, 0.4), (-60, 0, 0.2)]), SKIN, 9)


def neck(d):
    """The neck. The pivot is on the ground, where the neck leaves the shell."""
    outline = smooth([(60, -130, 0.2), (-110, -150), (-250, -260), (-330, -420), (-340, -560, 0.2), (-610, -560, 0.2), (-600, -380), (-480, -170), (-300, -40), (60, -10, 0.2)])
    d.form(outline, SKIN, 16)
    with d.inside(outline):
        d.path(smooth([(-620, -560, 0.2), (-560, -400), (-440, -210), (-270, -90), (60, -50, 0.2), (60, 30), (-640, 30)]), "#d4f3cf", opacity=0.8)
        for x, y, r in ((-370, -500, 34), (-340, -410, 27), (-290, -300, 32), (-215, -215, 26), (-120, -165, 26), (-30, -130, 22)):
            d.form(hexagon(x, y, r, 8), "#6cc795", 3)
    d.form(smooth([(-610, -500, 0.3), (-480, -462), (-335, -500, 0.3), (-338, -452, 0.3), (-480, -412), (-598, -452, 0.3)]), "coral", 7)
    d.form(heart(-500, -424, 62), "white", 3, glint=0)


def head(d):
    """The head without its face, which is a separate picture. The pivot is the chin."""
    for s in (-1, 1):
        d.form(oval(s * 208, -150, 30, 40), shade(SKIN, 0.1), 4)
    d.form(smooth([(0, -392), (150, -368), (232, -250), (224, -110), (120, -14), (0, 6), (-120, -14), (-224, -110), (-232, -250), (-150, -368)]), SKIN, 17)
    for x, y, r in ((-120, -318, 25), (126, -312, 27), (180, -256, 18)):
        d.form(hexagon(x, y, r, 7), "#6cc795", 3)
    for s in (-1, 1):
        d.path(oval(s * 156, -118, 46, 33), glow("coral", 0.6))
    cap = smooth([(-150, -336, 0.2), (-182, -450, 0.4), (0, -494), (182, -450, 0.4), (150, -336, 0.2), (0, -362)])
    d.form(cap, "white", 9, glint=0)
    d.form(smooth([(-156, -344, 0.2), (0, -372), (156, -344, 0.2), (150, -310, 0.2), (0, -338), (-150, -310, 0.2)]), "coral", 4)
    d.form(heart(0, -418, 66), "coral", 4)


def face(eyes, mouth=0.0):
    """The face. `eyes`: 0 is shut, 1 is open. `mouth`: how wide it is open, from 0 to 1."""
    def draw(d):
        d.room(-150, -270, 300, 275)
        for s in (-1, 1):
            x, y = s * 92, -196
            if eyes < 0.2:
                d.line(line((x - 38, y), (x, y + 20), (x + 38, y)), "ink", 11)
                continue
            eye = oval(x, y, 38, 48 * eyes)
            d.flat(eye, "ink")
            with d.inside(eye):
                d.flat(oval(x + 4, y + 30, 28, 24), "#4d8f86")
                d.flat(oval(x - 12, y - 17, 15, 16), "white")
        for s in (-1, 1):
            d.flat(oval(s * 15, -130, 5, 6), shade(SKIN, 0.5))
        if not mouth:
            d.line(line((-66, -84), (0, -50), (66, -84)), "ink", 10)
            return
        hole = smooth([(-66, -92), (0, -102), (66, -92), (52, -92 + 74 * mouth), (0, -92 + 92 * mouth), (-52, -92 + 74 * mouth)])
        d.flat(hole, "#8a3350")
        with d.inside(hole):
            d.form(oval(0, -80 + 82 * mouth, 44, 36 * mouth + 6), "#ff9aa0", 4)
            d.flat(box(-34, -106, 68, 18, 8), "white")
    return draw


PICTURES = {"ShellLeft": part(-2070, -690), "ShellMiddle": part(-694, 694), "ShellRight": part(690, 2070), "FootLeft": foot(False), "FootRight": foot(True), "Tail": tail, "Neck": neck, "Head": head,
            "Face1": face(1), "Face2": face(0.5), "Face3": face(0), "Face4": face(1, 0.5), "Face5": face(0.6, 1)}

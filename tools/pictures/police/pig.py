"""The safe: a big pig that guards the finds. The pivot is where it sits."""
from colours import light, shade
from drawing import down, glow
from police.parts import GOLD, NAVY, cap
from shapes import box, line, oval, polygon, smooth, star

SKIN, R, Y = "#ff9fae", 152, -206


def pig(d):
    d.contact(0, 0, 300, 15)
    for s in (-1, 1):
        d.form(smooth([(s * 150, -60), (s * 262, -66), (s * 290, -20), (s * 240, 0), (s * 140, 0)]), shade(SKIN, 0.06), 8)
        d.flat(smooth([(s * 252, -4), (s * 262, -34), (s * 288, -28), (s * 282, -4)]), "#c2566f")
    body = smooth([(0, -420), (170, -388), (270, -260), (262, -110), (180, -18), (0, 0), (-180, -18), (-262, -110), (-270, -260), (-170, -388)])
    d.form(body, SKIN, 16)
    for s in (-1, 1):
        d.form(smooth([(s * 96, -556, 0.4), (s * 176, -604), (s * 200, -520), (s * 150, -474)]), SKIN, 7)
        d.flat(smooth([(s * 126, -552), (s * 168, -580), (s * 180, -524), (s * 148, -496)]), "#ff7f96")
    d.form(smooth([(0, -610), (120, -586), (176, -496), (150, -406), (66, -366), (-66, -366), (-150, -406), (-176, -496), (-120, -586)]), SKIN, 11)
    for s in (-1, 1):
        d.flat(oval(s * 66, -500, 13, 17), "ink")
        d.flat(oval(s * 66 - 4, -507, 5), "white")
        d.flat(oval(s * 112, -456, 24, 15), "#ff7f96", 0.6)
    d.form(oval(0, -450, 58, 40), "#ffc0c8", 6)
    for s in (-1, 1):
        d.flat(oval(s * 20, -451, 8, 13), "#c2566f")
    d.line(line((-26, -397), (0, -388), (26, -397)), "#c2566f", 6)
    cap(d, 0, -588, 1.15)
    # The pig's belly, which is the safe.
    d.form(oval(0, Y, R + 22), "#9fb0dc", 9)
    d.path(oval(0, Y, R), down("#4a3f7c", "#6a5aa0"))
    with d.inside(oval(0, Y, R)):
        d.path(oval(0, Y - 20, 150), glow("#ffe08a", 0.45))
        for y in (-186, -84):
            d.form(box(-170, y, 340, 14, 3), "#c9b3e2", 3)
    d.stamp(oval(0, 0, 7), "#eef2ff", [(0, Y - R - 11), (0, Y + R + 11), (-R - 11, Y), (R + 11, Y), (116, Y - 116), (-116, Y - 116), (116, Y + 116), (-116, Y + 116)])


def door(part):
    """The safe's door, which swings to the left. `part` opens it, from 0 to 1."""
    def draw(d):
        d.room(-R * 2 - 60, Y - R - 8, R * 3 + 70, R * 2 + 16)
        wide = R * (1 - part * 1.42)           # below 0: the door has swung past its hinge
        x = -R + wide
        rx = max(abs(wide), 14)
        d.form(oval(x - (10 if wide < 0 else 0), Y, rx + 5, R + 3), "#8393c8", 6)
        d.form(oval(x, Y, rx, R), "#c5d0f0" if wide > 0 else "#a9b6e0", 8 * rx / R + 2)
        if wide > 30:
            k = wide / R
            d.path(oval(x, Y, rx * 0.78, R * 0.78), None, "#9fb0dc", 6)
            d.path(oval(x, Y, 56 * k, 56), None, GOLD, 13)
            for a, b in (((0, -66), (0, 66)), ((-66, 0), (66, 0.1))):
                d.line(line((x + a[0] * k, Y + a[1]), (x + b[0] * k, Y + b[1])), GOLD, 12)
            for px, py in ((0, -68), (0, 68), (-68, 0), (68, 0)):
                d.form(oval(x + px * k, Y + py, 13 * k + 1, 13), "cherry", 3)
            d.form(oval(x, Y, 22 * k, 22), light(GOLD, 0.3), 3)
        d.form(box(-R - 20, Y - 40, 18, 80, 6), NAVY, 3)
    return draw


PICTURES = {"Pig": pig} | {f"PigDoor{i + 1}": door(i / 5) for i in range(6)}

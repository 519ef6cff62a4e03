"""The food belt with its two hatches, the glass cabinet above it, and the freezer."""
import math

from colours import light, shade
from drawing import down, glow
from floor3.parts import GOLD, HIGH, WOOD, counter, sparkle
from home.parts import gleams
from shapes import box, heart, line, oval, polygon

WIDE = 760
TOP = -HIGH - 6     # height at which food rides on the belt
RUNS = 5            # number of pictures in which the belt moves on by one plate


def belt(step):
    def draw(d):
        counter(d, WIDE, "#4f9f8d")
        area = box(-WIDE / 2 + 8, TOP - 14, WIDE - 16, 26, 12)
        d.form(area, "#55597c", 4)
        with d.inside(area):
            for x in range(-400, 400, 40):
                at = x + step * 40 / RUNS
                d.flat(polygon([(at, TOP - 14), (at + 12, TOP - 14), (at + 8, TOP + 12), (at - 4, TOP + 12)]), "#7b80a6")
        d.flat(box(-WIDE / 2 + 8, TOP + 10, WIDE - 16, 4, 2), GOLD)
    return draw


def doily(d):
    """A doily that marks a place on the belt."""
    d.form(oval(0, 0, 54, 11), "white", 2, glint=0)
    d.path(oval(0, -0.5, 41, 7), None, "#ffc9c4", 3)


def hatch(mirror):
    """One of the two little houses over the ends of the belt. Food comes out of one and goes into the other."""
    def draw(d):
        s = -1 if mirror else 1
        roof = ("#f2786a", "cream")
        wall = box(-84, TOP - 176, 168, 190, (14, 14, 4, 4))
        d.form(wall, "#ffe3b4", 7)
        with d.inside(wall):
            for y in range(-300, -130, 34):
                d.line(line((-84, y), (84, y + 0.1)), "#f3cf95", 3)
        d.form(box(-84, TOP + 2, 168, 14, 4), GOLD, 3)
        # The chef looks out.
        d.path(oval(0, TOP - 84, 48), down("#8ed4ef", "#c9eef8"))
        with d.inside(oval(0, TOP - 84, 48)):
            d.form(oval(0, TOP - 62, 33, 32), ("#f2b887", "#8b5a3c")[mirror], 4)
            d.form(oval(0, TOP - 38 + 20, 44, 22), "white", 4, glint=0)
            for k in (-1, 1):
                d.flat(oval(k * 11 + s * 3, TOP - 64, 4, 5), "ink")
                d.flat(oval(k * 19 + s * 3, TOP - 55, 5, 3.4), "coral", 0.5)
            d.line(line((-6 + s * 3, TOP - 52), (s * 3, TOP - 47), (6 + s * 3, TOP - 52)), "ink", 3)
            d.form(box(-25, TOP - 104, 50, 22, 5), "white", 3, glint=0)
            for x, r in ((-20, 15), (0, 18), (20, 15)):
                d.form(oval(x, TOP - 112, r), "white", 3, glint=0)
        d.path(oval(0, TOP - 84, 48), None, WOOD, 8)
        for i in range(5):
            d.form(box(-100 + i * 40, TOP - 214, 40, 52, (0, 0, 20, 20)), roof[i % 2], 4, glint=0.1)
        d.form(box(-106, TOP - 226, 212, 18, 8), GOLD, 4)
    return draw


# --- The cabinet on the wall

def cabinet(d):
    """The cabinet: two halves with a shelf each, 6 units wide and 2.3 high."""
    d.form(box(-306, -236, 612, 236, 16), WOOD, 8)
    for s in (-1, 1):
        d.path(box(s * 148 - 142, -222, 284, 200, 10), down("#ffe9bd", "#f6c98d"))
        d.path(oval(s * 148, -212, 120, 34), glow("#fffbe2", 0.9))
    d.form(box(-300, -26, 600, 16, 5), light(WOOD, 0.35), 3)
    d.form(box(-316, -10, 632, 16, 6), GOLD, 4)
    d.form(box(-316, -250, 632, 20, 8), GOLD, 4)


def cabinet_door(d):
    """A door of the cabinet, 3 units wide. The pivot is the middle of its lower edge."""
    pane = box(-148, -208, 296, 200, 8)
    d.path(pane, "#d9f3fc", opacity=0.3)
    gleams(d, pane, -90, -200, 150, 0.42)
    d.path(pane, None, "white", 9)
    d.form(oval(0, -100, 17, 26), GOLD, 4)
    d.flat(oval(0, -100, 8, 16), shade(GOLD, 0.3))


# --- The freezer

def freezer(d):
    """The freezer's inside, with two shelves at the points "shelf1" and "shelf2"."""
    d.contact(0, 0, 122, 9)
    d.form(box(-116, -390, 232, 382, 20), "#8fd6f2", 8)
    d.path(box(-94, -302, 188, 276, 10), down("#5aa9d6", "#bfeafa"))
    for x, y, r in ((-66, -280, 10), (50, -262, 13), (-30, -190, 8), (72, -160, 9), (-74, -100, 11), (22, -70, 8)):
        sparkle(d, x, y, r)
    for y in (-170, -40):
        d.form(box(-96, y, 192, 13, 5), "white", 3, glint=0)
    sign = box(-96, -372, 192, 56, 16)
    d.form(sign, "#ffb9cf", 4)
    for x, colour in ((-54, "#fff0d4"), (0, "#f98fa9"), (54, "#9ae3c8")):
        d.form(polygon([(x - 11, -345, 2), (x + 11, -345, 2), (x, -322, 3)]), "oak", 2)
        d.form(oval(x, -350, 13), colour, 2)
    d.form(box(-112, -18, 224, 14, 5), "#5f9fc4", 3)
    d.point("shelf1", 0, -170)
    d.point("shelf2", 0, -40)


def freezer_door(step):
    """The freezer's door of frosted glass, hinged on the left. `step` 0 is shut, and 5 is wide open."""
    def draw(d):
        open_ = step / 5
        width = 196 * math.cos(math.radians(open_ * 76))
        lean = 22 * math.sin(math.radians(open_ * 76))
        left, right = -98, -98 + width
        pane = polygon([(left, -306, 8), (right, -306 - lean, 8), (right, -22 + lean * 0.7, 8), (left, -22, 8)])
        d.room(-106, -340, 212, 340)
        d.path(pane, "#e6f8ff", opacity=0.55)
        if step < 3:
            d.line(line((left + width * 0.6, -290), (left + width * 0.2, -150)), "white", 14, 0.5)
            for x, y, r in ((0.25, -80, 13), (0.7, -230, 15), (0.75, -110, 9)):
                sparkle(d, left + width * x, y, r, "#ffffff")
        d.path(pane, None, "white", 10)
        d.line(line((right - 15, -205), (right - 14.9, -130)), GOLD, 11)
    return draw


# --- The sign over the bar

def bar_sign(d):
    """A neon sign for the wall: a cup with a straw. The pivot is its middle."""
    d.form(box(-150, -74, 300, 148, 40), "#3a2f5c", 6)
    d.path(box(-138, -62, 276, 124, 32), None, "#ffc7f0", 5)
    d.path(oval(0, 0, 118, 60), glow("#ff9ae0", 0.35))
    for x, colour in ((-78, "#8ff0ff"), (78, "#ffe27a")):
        d.path(polygon([(x - 24, -22, 6), (x + 24, -22, 6), (x + 17, 40, 6), (x - 17, 40, 6)]), None, colour, 6)
        d.line(line((x + 4, -22), (x + 16, -48)), colour, 6)
    d.path(heart(0, 4, 54), None, "#ff8fb6", 7)


PICTURES = {
    "Doily": doily, "HatchLeft": hatch(False), "HatchRight": hatch(True), "Cabinet": cabinet, "CabinetDoor": cabinet_door,
    "Freezer": freezer, "BarSign": bar_sign,
} | {f"Belt{i + 1}": belt(i) for i in range(RUNS)} | {f"FreezerDoor{i + 1}": freezer_door(i) for i in range(6)}
MIDDLE = {"Doily", "BarSign"}

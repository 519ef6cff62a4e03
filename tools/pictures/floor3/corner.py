"""A photo booth with three backdrops, the board for photos, and the frog that eats things nobody needs."""
from colours import shade
from drawing import down
from floor3.parts import WOOD, lamp_row, sparkle
from shapes import box, flower, heart, line, oval, polygon, smooth, star

BACK = box(-162, -362, 324, 330, 12)


def booth(d):
    """The back of the booth. The backdrops and the friend in the booth are in front of it."""
    d.contact(0, 0, 200, 11)
    d.form(box(-192, -430, 384, 430, (30, 30, 8, 8)), "#f98fa9", 8)
    d.flat(BACK, "#6b4a7e")


def booth_bench(d):
    """The bench. A friend sits at the point "seat"."""
    d.form(box(-174, -88, 300, 26, 12), "#ffd25e", 5)
    d.form(box(-136, -64, 272, 52, 6), shade("#ffb63d", 0.12), 5)
    d.point("seat", 0, -84)


def booth_front(d):
    """The frame with lamp and lens, in front of the friend in the booth."""
    for s in (-1, 1):
        d.form(box(s * 178 - 16, -400, 32, 400, 8), "#ef6f92", 6)
    d.form(box(-196, -20, 392, 20, 6), "#d9567c", 4)
    d.form(box(-200, -460, 400, 107, (34, 34, 12, 12)), "#ef6f92", 8)
    lamp_row(d, -186, -372, 372, 11, 8)
    d.form(box(-58, -436, 116, 58, 14), "slate", 5)
    d.form(oval(0, -407, 23), "pearl", 4)
    d.flat(oval(0, -407, 15), "#37507e")
    d.gleam(oval(-5, -412, 5, 4), 0.9)
    d.form(box(28, -430, 20, 12, 4), "butter", 2)
    for s in (-1, 1):
        d.form(heart(s * 112, -407, 36), "white", 3)


def backdrop(paint):
    def draw(d):
        with d.inside(BACK):
            paint(d)
        d.path(BACK, None, "white", 7)
    return draw


def beach(d):
    d.path(box(-164, -364, 328, 334), down("#7fd0f5", "#c9effa", "#fff0c9"))
    d.form(oval(100, -306, 30), "#ffd25e", 4)
    d.path(box(-164, -170, 328, 60), down("#3fa9d8", "#7fd6e0"))
    d.form(smooth([(-174, -112, 0), (-60, -128), (60, -112), (174, -126, 0), (174, -20, 0), (-174, -20, 0)]), "#f6d79a", 4)
    d.line(smooth([(-118, -100), (-110, -190), (-92, -262)], closed=False), "wood", 15)
    for turn in (-110, -70, -30, 20, 60, 100):
        with d.placed(-92, -262, turn):
            d.form(smooth([(0, 0, 0), (15, -42), (0, -86, 0), (-12, -42)]), "leaf", 3)


def space(d):
    d.path(box(-164, -364, 328, 334), down("#1f2358", "#463a8c", "#8a5ab8"))
    for i in range(16):
        sparkle(d, -148 + (i * 67) % 300, -346 + (i * 41) % 200, 5 + i % 3 * 3, "#fff3c4")
    d.form(oval(74, -284, 34), "#ff9a6a", 5)
    d.path(oval(74, -284, 56, 13), None, "#ffe08a", 7)
    d.form(smooth([(-174, -84, 0), (-70, -118), (20, -96), (90, -122), (174, -98, 0), (174, -20, 0), (-174, -20, 0)]), "#c9c2e6", 5)
    for x in (-84, 30, 104):
        d.flat(oval(x, -66, 19, 8), "#a79fcc")


def meadow(d):
    d.path(box(-164, -364, 328, 334), down("#bfe9fb", "#eafaf0"))
    for i, colour in enumerate(("#ff8a80", "#ffb95c", "#ffe27a", "#9fdc8c", "#7cc8f3", "#bda2ea")):
        d.path(oval(0, -110, 200 - i * 15, 190 - i * 15), None, colour, 16)
    d.form(smooth([(-174, -120, 0), (-50, -150), (60, -126), (174, -148, 0), (174, -20, 0), (-174, -20, 0)]), "leaf", 5)
    for x, y, colour in ((-108, -96, "white"), (-44, -116, "rose"), (46, -98, "butter"), (112, -116, "white")):
        d.form(flower(x, y, 15), colour, 2)
        d.flat(oval(x, y, 5), "marigold")


# --- The board

def board(d):
    """The board for photos on two legs, 2.5 units wide. Things are pinned to its middle."""
    d.contact(0, 0, 116, 8)
    for s in (-1, 1):
        d.line(line((s * 74, -120), (s * 100, -5)), WOOD, 15)
    d.form(box(-128, -352, 256, 258, 14), "#4f9fd0", 7)
    d.path(box(-112, -336, 224, 226, 8), down("#f0cd96", "#e6b87a"))
    d.stamp(oval(0, 0, 3.2), "#cf9a5e", [(-98 + (i * 53) % 198, -326 + (i * 31) % 208) for i in range(40)])
    for x, y, colour in ((-66, -306, "cherry"), (70, -326, "butter"), (86, -180, "teal"), (-84, -170, "lilac")):
        d.form(oval(x, y, 7), colour, 2)
    d.form(heart(0, -358, 50), "cherry", 4)


# --- The frog

def frog(step):
    """The back of a bin whose lid is the upper half of a frog's head. `step` 0 is shut, and 4 is wide open."""
    def draw(d):
        tilt = (0, -14, -30, -44, -52)[step]
        d.room(-80, -236, 170, 236)
        d.flat(oval(0, -110, 56, 17), "#7b2f45")
        with d.placed(-56, -112, tilt):
            with d.placed(56, 0):
                d.form(smooth([(-64, 2, 0.2), (-56, -34), (0, -50), (56, -34), (64, 2, 0.2), (0, 12)]), "#83c75d", 6)
                for s in (-1, 1):
                    d.form(oval(s * 32, -46, 22), "#83c75d", 4)
                    d.flat(oval(s * 32, -49, 14), "white")
                    d.flat(oval(s * 31, -48, 7, 8.5), "ink")
                    d.flat(oval(s * 31 - 2.4, -51, 2.6), "white")
    return draw


def frog_body(d):
    """The frog's body, in front of the things that fall into it."""
    d.contact(0, 0, 64, 8)
    for s in (-1, 1):
        d.form(oval(s * 44, -9, 26, 11), "#6fb34c", 3)
    d.form(smooth([(-64, -112, 0.1), (0, -98), (64, -112, 0.1), (66, -50), (46, -8), (-46, -8), (-66, -50)]), "#83c75d", 7)
    d.flat(oval(0, -48, 36, 32), "#d7efad")
    d.line(smooth([(-62, -110), (0, -96), (62, -110)], closed=False), "#4f8a35", 5)
    for s in (-1, 1):
        d.flat(oval(s * 52, -92, 8, 5.5), "#ff9a8a", 0.7)
    for i in range(3):
        with d.placed(0, -48, i * 120):
            d.line(line((-11, -15), (8, -17)), "#6fb34c", 6)
            d.flat(polygon([(8, -25), (20, -16), (8, -8)]), "#6fb34c")


PICTURES = {
    "Booth": booth, "BoothBench": booth_bench, "BoothFront": booth_front, "BackdropBeach": backdrop(beach),
    "BackdropSpace": backdrop(space), "BackdropMeadow": backdrop(meadow), "PhotoBoard": board, "FrogBody": frog_body,
} | {f"Frog{i + 1}": frog(i) for i in range(5)}

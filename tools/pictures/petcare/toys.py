"""Toys that a pet carries in its mouth, and the ball on which it rides."""
from home.parts import leaf
from petcare.tools import paw
from shapes import box, line, oval, smooth


def bone(d):
    for x in (-36, 36):
        for y in (-28, -12):
            d.form(oval(x, y, 14, 13), "cream", 3)
    d.form(box(-36, -29, 72, 18, 6), "cream", 3)
    d.flat(oval(-38, -20, 12, 10), "cream")
    d.flat(oval(36, -21, 10, 8), "#fff8e8")


def frisbee(d):
    d.form(oval(0, -15, 50, 15), "coral", 5)
    d.form(oval(0, -19, 37, 9), "tangerine", 2)
    with d.placed(0, -19, scale=0.5):
        paw(d, 0, 3, 0.75, "cream")


def carrot(d):
    for turn in (58, 84, 110):
        leaf(d, 32, -17, 34, turn, "leaf", vein=False)
    d.form(smooth([(36, -28), (40, -16), (32, -5), (0, -8), (-40, -14, 0.3), (0, -27)]), "tangerine", 4)
    for x, y in ((-10, -24), (10, -27), (2, -10)):
        d.line(line((x, y), (x + 5, y + 5)), "#d96a25", 3)


def feather(d):
    """Feathers on a stick. They are at the left end, where a pet bites."""
    d.line(line((-18, -18), (50, -8)), "oak", 6)
    for x, y, length, turn, colour in ((-14, -18, 40, -62, "rose"), (-14, -18, 40, -116, "sky"), (-14, -18, 46, -88, "butter")):
        leaf(d, x, y, length, turn, colour, 0.3)
    d.form(oval(-13, -18, 8), "raspberry", 2)
    d.flat(oval(50, -8, 5), "coral")


def mouse(d):
    d.line(smooth([(34, -12), (50, -22), (58, -8), (70, -18)], closed=False), "rose", 5)
    d.form(smooth([(-46, -8, 0.5), (-18, -36), (18, -38), (40, -16), (34, 0, 0.4), (-30, 0, 0.4)]), "mouse", 5)
    d.form(oval(-6, -38, 13), "mouse", 3)
    d.flat(oval(-6, -37, 7.5), "blush")
    d.flat(oval(-26, -20, 4), "ink")
    d.form(oval(-47, -9, 5), "rose", 1)
    for y in (-12, -3):
        d.line(line((-34, -8), (-22, y)), "slate", 2)


def wool_ball(d):
    ball = oval(0, 0, 55)
    d.form(ball, "rose", 8)
    with d.inside(ball):
        for turn in (12, 76, 140):
            with d.placed(turn=turn):
                for y in (-44, -28, -12):
                    d.line(smooth([(-70, y + 16), (0, y - 8), (70, y + 16)], closed=False), "#ffc9d3" if y == -28 else "raspberry", 4, 0.7)


def wool_end(d):
    """The end of the wool's thread, which stays on the ground."""
    d.line(smooth([(0, -6), (30, -4), (48, -14), (62, -5), (84, -5)], closed=False), "raspberry", 5)


PICTURES = {"Bone": bone, "Frisbee": frisbee, "Carrot": carrot, "Feather": feather, "Mouse": mouse, "WoolBall": wool_ball, "WoolEnd": wool_end}
MIDDLE = {"WoolBall"}

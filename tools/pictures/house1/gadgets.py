"""Things that ring, wave or shine when they are picked up, and tableware."""
import math

from drawing import down
from home.household import toothbrush
from home.parts import gleams
from home.tableware import fork, plate
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def robot_body(d):
    """The robot without its arms and eyes, which are separate pictures. The arms belong at the points "left" and "right"."""
    for s in (-1, 1):
        d.form(box(s * 13 - 8, -18, 16, 18, 4), "slate", 2)
        d.point("left" if s < 0 else "right", s * 27, -46)
    d.form(box(-27, -58, 54, 44, 9), "sky", 4)
    d.form(box(-17, -50, 34, 17, 5), "white", 1.5, glint=0)
    for x, colour in ((-9, "coral"), (0, "butter"), (9, "leaf")):
        d.flat(oval(x, -41.5, 3.2), colour)
    d.line(line((0, -98), (0.1, -110)), "slate", 4)
    d.form(oval(0, -112, 6), "cherry", 1.5)
    d.form(box(-25, -98, 50, 38, 12), "sky", 4)
    d.flat(box(-18, -90, 36, 20, 9), "ink")
    d.point("eyes", 0, -80)
    d.point("handLeft", 0, -48)
    d.point("handRight", 0, -48)


def robot_arm(angle):
    """The robot's right arm. It hangs a little outwards at `angle` 0, and points up at 145 degrees. The pivot is the shoulder."""
    def draw(d):
        a = math.radians(angle + 35)
        x, y = math.sin(a) * 20, math.cos(a) * 20
        d.line(line((0, 0), (x, y)), "stone", 7)
        d.form(oval(x, y, 7.5), "coral", 2)
        d.room(-10, -32, 42, 62)
    return draw


def robot_eyes(open_):
    def draw(d):
        for s in (-1, 1):
            if open_:
                d.flat(oval(s * 8, 0, 4.4), "#9ff0e0")
            else:
                d.path(smooth([(s * 8 - 5, 1), (s * 8, -4), (s * 8 + 5, 1)], closed=False), None, "#9ff0e0", 3)
        d.room(-15, -7, 30, 14)
    return draw


def candle_lamp(lit):
    """A candle in a little glass house, which can be carried."""
    def draw(d):
        glass = box(-17, -58, 34, 46, 5)
        if not lit:
            d.path(smooth([(-13, -72), (-12, -92), (12, -92), (13, -72)], closed=False), None, "walnut", 4.5)
        d.path(glass, down("#fff3b8", "#ffcf66") if lit else down("#d5ecf3", "#a8cbdc"))
        d.form(box(-7, -36, 14, 24, 4), "cream", 2.5, glint=0)
        d.line(line((0, -36), (0.1, -41)), "ink", 2.4)
        if lit:
            d.form(smooth([(0, -58, 0.3), (6.5, -46), (0, -38), (-6.5, -46)]), "tangerine", 1)
            d.flat(smooth([(0, -50, 0.3), (3, -44), (0, -39), (-3, -44)]), "#fff6c8")
        gleams(d, glass, -14, -55, 26, 0.45)
        if not lit:
            for x in (-19, 19):
                d.line(line((x, -58), (x + 0.1, -12)), "coral", 5)
            d.form(box(-25, -13, 50, 13, 6), "coral", 3)
            d.form(polygon([(-27, -56, 5), (0, -79, 7), (27, -56, 5)]), "coral", 3)
            d.flat(heart(0, -63, 11), "cream")
            d.point("handLeft", 0, -90)
            d.point("handRight", 0, -90)
    return draw


def fork_with_heart(d):
    fork(d)
    d.form(box(-5.5, -32, 11, 31, 5.5), "rose", 2)
    d.flat(heart(0, -16, 9), "white")


def toothbrush_in_use(d):
    """The toothbrush with a curl of toothpaste on it."""
    toothbrush(d)
    d.form(smooth([(4, -56), (13, -59), (11, -66), (14, -73), (5, -76)]), "mint", 2)


def patterned_plate(colour, sign, of_sign):
    def draw(d):
        plate(colour)(d)
        d.stamp(sign, of_sign, [(-38, -10.5), (-24, -5.5), (-8, -3.8), (8, -3.8), (24, -5.5), (38, -10.5), (-16, -16), (16, -16)])
    return draw


PICTURES = {
    "RobotBody": robot_body, **{f"RobotArm{i + 1}": robot_arm(a) for i, a in enumerate((0, 60, 110, 145))},
    "RobotEyes": robot_eyes(True), "RobotEyesHappy": robot_eyes(False),
    "CandleLamp": candle_lamp(False), "CandleLampLight": candle_lamp(True),
    "ForkHeart": fork_with_heart, "ToothbrushPaste": toothbrush_in_use,
    "PlateStars": patterned_plate("ocean", star(0, 0, 3.4, r=0.6), "butter"),
    "PlateFlowers": patterned_plate("leaf", flower(0, 0, 3, 5, 0.3), "white"),
}

"""The Ferris wheel, shaped like a peacock's tail. Friends sit in six of its feathers."""
import math

from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth

REACH = 320  # pixels from the wheel's hub to its rim, where the friends' gondolas hang


def stand(d):
    """The wheel's two long legs. The hub is 5 units above the ground."""
    d.contact(0, 4, 300, 16)
    for s in (-1, 1):
        d.form(polygon([(s * 4 - 16, -530), (s * 4 + 16, -530), (s * 214 + 22, 0), (s * 214 - 22, 0)], 8), "marigold", 7)
        for k in (0.3, 0.55, 0.8):
            x, y = s * (4 + 210 * k), -530 * (1 - k)
            d.line(line((x - 15, y + 8), (x + 15, y - 8)), "white", 8, 0.8)
        foot = s * 214
        for toe in (-54, 0, 54):
            d.line(line((foot, -14), (foot + toe, -2)), "tangerine", 20)
    d.form(box(-150, -250, 300, 22, 10), "marigold", 4)


def tail(d):
    """The turning part of the Ferris wheel, which looks like a peacock's tail."""
    for i in range(12):
        with d.placed(0, 0, i * 30):
            if i % 2 == 0:
                d.form(smooth([(-16, 0), (-34, -190), (-50, 40 - REACH), (0, 6 - REACH), (50, 40 - REACH), (34, -190), (16, 0)]), ("#2f9fc0", "#4a7fdc")[i // 2 % 2], 9)
                d.line(line((0, -60), (0.1, -REACH + 60)), "#d8fff0", 9, 0.85)
                for k in range(5):
                    y = -100 - k * 40
                    for s in (-1, 1):
                        d.line(line((0, y), (s * 22, y - 26)), "#d8fff0", 4, 0.6)
            else:
                d.form(smooth([(-12, 0), (-30, -160), (-26, -236), (0, -274), (26, -236), (30, -160), (12, 0)]), ("#38bfae", "#7d6ade", "#e86a9c")[i // 2 % 3], 8)
                d.flat(oval(0, -222, 17, 23), "butter")
                d.flat(oval(0, -216, 9, 13), "raspberry")
    d.path(oval(0, 0, REACH), None, "marigold", 15)
    d.path(oval(0, 0, REACH), None, "#fff3c4", 5)
    d.path(oval(0, 0, 170), glow("#2b2f80", 0.35))  # a soft shadow around the peacock


def gondola(colour):
    """The back of a gondola, behind the friend. It looks like the round spot on a peacock's feather. The pivot is its middle,
    where the wheel holds it."""
    def draw(d):
        with d.inside(polygon([(-130, -148), (130, -148), (130, 4), (106, 30), (-106, 30), (-130, 4)])):
            d.form(smooth([(0, -146), (104, -96), (128, 4), (84, 96), (0, 128), (-84, 96), (-128, 4), (-104, -96)]), "#2a9d98", 9)
            d.form(oval(0, -2, 104, 106), "butter", 6)
            d.form(oval(0, 4, 84, 86), colour, 6)
            for i in range(9):
                a = math.radians(-150 + i * 15)
                d.flat(oval(math.cos(a) * 66, 4 + math.sin(a) * 68, 5), "#fff6d0")
    return draw


def basket(colour):
    def draw(d):
        d.form(smooth([(-112, 14, 0.3), (0, 24), (112, 14, 0.3), (92, 96), (44, 132), (-44, 132), (-92, 96)]), colour, 9)
        d.form(smooth([(-120, 2), (0, 14), (120, 2), (118, 26), (0, 38), (-118, 26)]), "butter", 5)
        d.form(heart(0, 84, 54), "#fff4e4", 3)
    return draw


def peacock(d):
    """The smiling peacock on the hub. The pivot is at the hub."""
    d.form(smooth([(0, -60), (82, -20), (108, 64), (62, 138), (0, 156), (-62, 138), (-108, 64), (-82, -20)]), "#3657c8", 11)
    d.form(smooth([(0, 4), (50, 30), (56, 88), (0, 132), (-56, 88), (-50, 30)]), "#6fd3e6", 6)
    for i, y in enumerate((50, 74, 98)):
        d.stamp(smooth([(-10, -5), (10, -5), (0, 9)]), "#3657c8", [(x, y) for x in ((-24, 0, 24), (-34, -12, 12, 34), (-20, 0, 20))[i]])
    for s in (-1, 1):
        d.form(smooth([(s * 74, -4), (s * 130, 36), (s * 122, 100), (s * 82, 116), (s * 72, 60)]), "#4b7be6", 6)
        d.line(line((s * 38, -152), (s * 52, -190)), "#3657c8", 6)
        d.form(oval(s * 54, -196, 13), "raspberry", 3)
    d.line(line((0, -156), (0.1, -204)), "#3657c8", 6)
    d.form(oval(0, -212, 14), "marigold", 3)
    d.form(smooth([(0, -166), (76, -140), (94, -70), (56, -8), (0, 6), (-56, -8), (-94, -70), (-76, -140)]), "#3f66dc", 9)
    for s in (-1, 1):
        d.form(oval(s * 38, -84, 34, 38), "white", 4, glint=0)
        d.path(oval(s * 60, -36, 20, 13), glow("raspberry", 0.75))
    d.form(smooth([(-20, -58), (0, -68), (20, -58), (0, -24)]), "marigold", 4)


def eyes(openness):
    def draw(d):
        d.room(-74, -124, 148, 80)
        for s in (-1, 1):
            x = s * 35
            if openness:
                d.flat(oval(x, -82, 16, 21 * openness), "ink")
                d.flat(oval(x - 5, -82 - 8 * openness, 6.5), "white")
            else:
                d.form(oval(s * 38, -84, 35, 39), "#4d74e4", 3)
                d.line(line((x - 18, -82), (x, -70), (x + 18, -82)), "ink", 6)
    return draw


def lever(d):
    """The switch that starts the wheel: a feather in a box."""
    d.contact(0, 2, 56, 8)
    d.form(box(-48, -86, 96, 86, (14, 14, 8, 8)), "raspberry", 6)
    d.form(box(-56, -98, 112, 20, 9), "butter", 4)


def lever_arm(d):
    d.form(box(-7, -92, 14, 96, 7), "white", 3, glint=0)
    d.form(smooth([(0, -176), (26, -140), (24, -104), (0, -84), (-24, -104), (-26, -140)]), "teal", 5)
    d.form(oval(0, -122, 15, 19), "butter", 3)
    d.flat(oval(0, -118, 8, 11), "ocean")


GONDOLAS = ("#f7719c", "#ff9a4f", "#9c7be8")
PICTURES = {"WheelStand": stand, "WheelTail": tail, "Peacock": peacock, "PeacockEyes1": eyes(1), "PeacockEyes2": eyes(0.5), "PeacockEyes3": eyes(0), "Lever": lever, "LeverArm": lever_arm}
for number, colour in enumerate(GONDOLAS, 1):
    PICTURES |= {f"Gondola{number}": gondola(colour), f"Basket{number}": basket(shade(colour, 0.12))}

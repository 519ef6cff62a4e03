"""The parts of a snowman, and tools for building one."""
from colours import light, shade
from mountain.land import snowy
from shapes import box, line, oval, smooth, star


def body(d):
    """The snowman's body: two balls, one on the other, with three buttons."""
    snowy(d, smooth([(-88, -4, 0.5), (-108, -52), (-78, -104), (0, -118), (78, -104), (108, -52), (88, -4, 0.5), (0, 2)]), 12)
    snowy(d, smooth([(-66, -102), (-76, -142), (-44, -182), (0, -190), (44, -182), (76, -142), (66, -102), (0, -88)]), 10)
    for y, colour in ((-162, "ocean"), (-132, "ocean"), (-64, "ocean")):
        d.form(oval(0, y, 8.5), colour, 2)
    d.point("handLeft", 0, -60)
    d.point("handRight", 0, -60)


def head(d):
    snowy(d, smooth([(-50, -6), (-66, -52), (-44, -100), (0, -114), (44, -100), (66, -52), (50, -6), (0, 2)]), 10)
    for s in (-1, 1):
        d.form(oval(s * 32, -80, 8, 9), "ink", 2)
        d.gleam(oval(s * 32 - 3, -83, 2.6), 0.9)
        d.path(oval(s * 44, -54, 11, 8), "#ff9db4", opacity=0.65)
    d.stamp(oval(0, 0, 4), "ink", [(-24, -32), (-13, -24), (0, -21), (13, -24), (24, -32)])


def stripes(d, outline, places):
    with d.inside(outline):
        for a, b in places:
            d.line(line(a, b), "#fff3e0", 11)


def scarf(d):
    """The folded scarf."""
    for y, w in ((-12, 62), (-33, 56)):
        shape = box(-w, y - 12, 2 * w, 24, 11)
        d.form(shape, "cherry", 4)
        stripes(d, shape, [((x, y - 14), (x, y + 14)) for x in (-40, -6, 28)])
    for x in (40, 50, 60):
        d.line(line((x, -2), (x + 4, 9)), "cherry", 5)


def scarf_worn(d):
    """The scarf around a neck. The pivot is under the chin."""
    end = smooth([(22, -2), (56, -2), (66, 66, 0.3), (30, 70, 0.3)])
    d.form(end, shade("cherry", 0.05), 4)
    stripes(d, end, [((18, 24), (68, 22)), ((20, 50), (70, 48))])
    for x in (34, 46, 58):
        d.line(line((x, 68), (x + 1, 80)), "cherry", 5)
    ring = smooth([(-64, -16, 0.7), (0, -4), (64, -16, 0.7), (66, 8), (0, 22), (-66, 8)])
    d.form(ring, "cherry", 5)
    stripes(d, ring, [((x, -22), (x * 0.96, 26)) for x in (-48, -20, 8)])


def arm(d):
    """The snowman's arm: a twig with a mitten, which points to the right."""
    d.line(smooth([(0, 0), (34, -16), (74, -26)], closed=False), "walnut", 10)
    d.line(line((44, -19), (56, -44)), "walnut", 7)
    d.form(smooth([(64, -42), (92, -52), (112, -36), (104, -12), (74, -10)]), "ocean", 4)
    d.form(smooth([(74, -40), (78, -62), (92, -60), (92, -42)]), "ocean", 3)
    d.line(line((66, -40), (72, -12)), "#fff3e0", 9)


def arm_left(d):
    with d.placed(flip=True):
        arm(d)


def snow_ball(d):
    snowy(d, oval(0, -25, 27, 26), 6)
    d.stamp(oval(0, 0, 3, 2), "#bccdf0", [(-9, -34), (8, -22), (-4, -12), (13, -36)])


def bucket(d):
    """A bucket, which can be filled with snow."""
    d.line(smooth([(-44, -66), (-30, -108), (30, -108), (44, -66)], closed=False), "pearl", 7)
    d.flat(oval(0, -68, 46, 11), shade("teal", 0.4))


def bucket_front(d):
    shape = smooth([(-48, -68, 0.2), (0, -58), (48, -68, 0.2), (36, -4, 0.3), (0, 2), (-36, -4, 0.3)])
    d.form(shape, "teal", 6)
    d.form(star(0, -32, 18, 7, 6, r=2), "white", 0, glint=0)


def shovel(d):
    d.line(line((0, -52), (0, -168)), shade("oak", 0.2), 13)
    d.line(line((-2, -52), (-2, -168)), "oak", 9)
    d.line(line((-22, -172), (22, -172)), "cherry", 15)
    d.form(smooth([(-38, -66, 0.3), (38, -66, 0.3), (34, -14), (0, 2), (-34, -14)]), "ocean", 6)
    d.line(line((-16, -52), (-14, -20)), light("ocean", 0.4), 5)
    d.point("handLeft", 0, -130)
    d.point("handRight", 0, -130)


def snow_heap(d):
    """A heap of snow to dig in."""
    snowy(d, smooth([(-170, 4, 0.2), (-132, -52), (-64, -74), (-10, -112), (56, -96), (96, -54), (170, 4, 0.2)]), 12)
    d.stamp(oval(0, 0, 4, 3), "#bccdf0", [(-90, -30), (-30, -62), (20, -40), (70, -34), (-50, -16), (110, -14)])


PICTURES = {"SnowManBody": body, "SnowManHead": head, "Scarf": scarf, "ScarfWorn": scarf_worn, "SnowManArm": arm, "SnowManArmLeft": arm_left,
            "SnowBall": snow_ball, "SnowBucket": bucket, "SnowBucketFront": bucket_front, "SnowShovel": shovel, "SnowHeap": snow_heap}

"""Furniture for pets: a running wheel, the cats' tree house with a toy that dangles, and a rope."""
import math

from drawing import down
from home.parts import cushion, leaf, top
from petcare.tools import paw
from petcare.travel import hole
from shapes import box, flower, heart, line, oval, polygon, smooth

R = 128


def wheel_stand(d):
    d.contact(0, 0, 130, 10)
    for s in (-1, 1):
        d.line(line((s * 6, -152), (s * 98, -12)), "walnut", 15)
    d.form(box(-128, -22, 256, 22, 11), "wood", 5)


def wheel(d):
    """The part of the running wheel behind the pet."""
    d.path(oval(0, 0, R - 4), "#fff3cf", opacity=0.82)
    for i in range(6):
        a = math.radians(i * 60)
        d.line(line((0, 0), (math.cos(a) * (R - 8), math.sin(a) * (R - 8))), "marigold", 9, 0.85)
        with d.placed(math.cos(a + 0.52) * 84, math.sin(a + 0.52) * 84, i * 60 + 120):
            paw(d, 0, 4, 0.72, ("coral", "teal", "lilac")[i % 3])
    d.form(oval(0, 0, 18), "coral", 3)


def wheel_rim(d):
    """The part of the running wheel in front of the pet."""
    d.path(oval(0, 0, R), None, "tangerine", 19)
    d.path(oval(0, 0, R + 5), None, "#ffb07a", 4, 0.9)
    places = [(math.cos(math.radians(a)) * R, math.sin(math.radians(a)) * R) for a in range(0, 360, 30)]
    d.stamp(oval(0, 0, 6), "cream", places)


def wheel_front(d):
    """The front edge of the board below the running wheel, with a sunflower."""
    d.form(box(-128, -20, 256, 20, 10), "oak", 4)
    d.form(flower(0, -12, 22, 8), "butter", 2)
    d.flat(oval(0, -12, 8), "walnut")


def cat_house(d):
    """A mushroom house for cats, and a trunk with two boards to lie on."""
    d.contact(0, 0, 190, 12)
    d.form(smooth([(92, 0, 0), (98, -150), (90, -330), (104, -470, 0.3), (140, -470, 0.3), (146, -330), (138, -150), (152, 0, 0)]), "#b5764a", 7)
    for y in range(-440, -20, 26):
        d.line(smooth([(97, y), (118, y + 7), (141, y)], closed=False), "#e6c08c", 8)
    d.path(box(-156, -150, 190, 148, 30), down("#5b3a57", "#8c5d78"))
    d.form(oval(-62, -14, 88, 13), "lilac", 3)
    for x, y, wide, colour in ((118, -286, 170, "leaf"), (118, -474, 150, "coral")):
        top(d, x - wide / 2, y - 10, wide, "#c98d57", 15, 10)
        cushion(d, x - wide / 2 + 9, y - 17, wide - 18, 17, colour, 4, 3)
    for x, y, turn in ((152, -210, 60), (92, -380, -60), (150, -372, 70)):
        leaf(d, x, y, 46, turn, "leaf")
    d.point("low", 118, -290)
    d.point("high", 118, -478)


def cat_house_front(d):
    """The front of the house, with an opening for the small door. The door's foot is at x = -62, 12 pixels above the ground."""
    d.form(box(-166, -164, 208, 164, (20, 20, 24, 24)) + hole(-132, -146, 140, 134, 18), "cream", 6)
    d.form(smooth([(-206, -148), (-190, -214), (-130, -268), (-62, -282), (6, -268), (66, -214), (82, -148), (0, -164), (-62, -168), (-124, -164)]), "cherry", 10)
    for x, y, r in ((-130, -214, 17), (-62, -238, 21), (8, -216, 16), (-174, -172, 10), (48, -176, 11), (-88, -188, 9)):
        d.flat(oval(x, y, r, r * 0.85), "white", 0.95)
    for x, s in ((-112, -1), (-12, 1)):
        d.form(polygon([(x - 24, -262, 6), (x + s * 9, -312, 7), (x + 24, -262, 6)]), "cherry", 4)
        d.flat(polygon([(x - 11, -266, 4), (x + s * 6, -293, 4), (x + 12, -266, 4)]), "blush")
    for x in (-152, 26):
        d.flat(flower(x, -22, 9, 5, 0.4), "butter")


def dangling_fish(d):
    """The cats' toy, a fish on a thread. The pivot is the thread's upper end."""
    d.line(line((0, 0), (0.1, 62)), "white", 3)
    d.form(smooth([(0, 104), (-22, 128, 0.3), (0, 121), (22, 128, 0.3)]), "ocean", 3)
    d.form(smooth([(0, 56), (19, 78), (0, 110), (-19, 78)]), "sky", 4)
    d.flat(oval(-5, 72, 3.4), "ink")
    for y in (84, 93):
        d.line(smooth([(-9, y), (0, y + 5), (9, y)], closed=False), "ocean", 2.5)
    d.form(oval(0, 2, 6), "butter", 1)


def rope(d):
    """A rope with knots to hold on to, and a ring at its end. The pivot is its upper end."""
    d.line(smooth([(0, -6), (3, 70), (-2, 150), (0, 216)], closed=False), "#b98448", 17)
    for y in range(4, 214, 15):
        d.line(line((-5, y + 7), (6, y)), "#efcf98", 5)
    for y, colour in ((66, "coral"), (138, "teal")):
        d.form(oval(0, y, 19, 15), colour, 4)
    d.path(oval(0, 260, 46, 42), None, "marigold", 17)
    d.path(oval(-3, 256, 45, 41), None, "butter", 5, 0.9)
    d.form(heart(0, 214, 36), "cherry", 3)


PICTURES = {"WheelStand": wheel_stand, "Wheel": wheel, "WheelRim": wheel_rim, "WheelFront": wheel_front, "CatHouse": cat_house,
            "CatHouseFront": cat_house_front, "DanglingFish": dangling_fish, "Rope": rope}
MIDDLE = {"Wheel", "WheelRim"}

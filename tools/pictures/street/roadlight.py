"""A lamp post like a flower, with three bells that light up and a button at a child's height."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, oval, smooth

BELLS = ((-112, -452, "coral"), (0, -520, "lilac"), (112, -452, "marigold"))  # where the bells hang, and their colours


def stalk(d, x, y):
    if x:
        s = 1 if x > 0 else -1
        way = smooth([(0, -400), (s * 16, -490), (s * 70, -520), (x, y - 4)], closed=False)
        d.path(way, None, shade("teal", 0.15), 13)
        d.path(way, None, "teal", 9)


def bell(d, x, y, colour):
    with d.placed(x, y):
        d.form(smooth([(-10, 0, 0.3), (10, 0, 0.3), (26, 34), (40, 58, 0), (20, 62), (0, 58), (-20, 62), (-40, 58, 0), (-26, 34)]), colour, 5)
        d.form(oval(0, -1, 13, 8), "forest", 2)


def road_light(d):
    d.contact(0, 0, 40, 7)
    for x, y, _ in BELLS:
        stalk(d, x, y)
    d.form(box(-8, -500, 16, 496, 8), "teal", 4)
    d.form(box(-27, -15, 54, 16, 8), "teal", 4)
    for s, y in ((1, -250), (-1, -310)):
        d.form(smooth([(0, y, 0), (s * 20, y - 30), (s * 52, y - 34, 0.3), (s * 38, y - 4)]), "leaf", 3)
    for x, y, colour in BELLS:
        with d.placed(x, y + 58):
            d.form(oval(0, 4, 15, 15), "pearl", 3)
        bell(d, x, y, colour)
    d.form(box(-25, -176, 50, 56, 14), "butter", 4)
    d.form(heart(0, -149, 31), "coral", 3)


def road_light_on(d):
    """The lamp post's glowing bells and button."""
    for x, y, colour in BELLS:
        d.path(oval(x, y + 66, 74), glow("#fff0a8", 0.75))
        d.form(oval(x, y + 62, 15), "#fff8d2", 2)
        bell(d, x, y, light(colour, 0.12))
    d.path(heart(0, -149, 31), down("#fff6c8", "#ffcf5c"))


PICTURES = {"RoadLight": road_light, "RoadLightOn": road_light_on}

"""The building that stands for the amusement park on the map, and its sign."""
from colours import shade
from hub.parts import ground, striped_roof
from hub.signs import sticker
from shapes import box, line, oval, smooth, star

BRIGHT = ("coral", "marigold", "butter", "leaf", "teal", "ocean", "plum", "rose")


def building(d):
    ground(d, 360)
    for s in (-1, 1):
        d.line(line((0, -330), (s * 150, 0)), "slate", 24)
    for i in range(8):
        with d.placed(0, -330, i * 45):
            d.line(line((0, 0), (0.1, -230)), "white", 10)
    d.path(oval(0, -330, 232), None, "plum", 20)
    for i in range(8):
        with d.placed(0, -330, i * 45), d.placed(0, -232, -i * 45):
            d.form(smooth([(-40, -8, 0.3), (40, -8, 0.3), (30, 42), (0, 50), (-30, 42)]), BRIGHT[i], 5)
            d.line(line((-36, -8), (0, -40), (36, -8)), shade(BRIGHT[i], 0.2), 6)
    d.form(star(0, -330, 46, 25, 5, r=8), "butter", 5)
    d.form(box(-76, -92, 152, 92, 10), "cream", 5)
    striped_roof(d, 152, -120, 40, ("cherry", "white"), 6, 12)
    d.point("sign", 0, -740)


def sign(d):
    for s in (-1, 1):
        d.line(line((0, -10), (s * 62, 110)), "slate", 16)
    for i in range(4):
        with d.placed(0, -10, i * 45):
            d.line(line((0, -78), (0.1, 78)), "pearl", 9)
    d.path(oval(0, -10, 78), None, "plum", 14)
    for i, colour in enumerate(("coral", "marigold", "butter", "leaf", "teal", "ocean", "lilac", "rose")):
        with d.placed(0, -10, i * 45):
            d.form(oval(0, -82, 20), colour, 4)


ON_MAP = {"AmusementPark": building, "SignAmusementPark": sticker(sign)}

"""The toy rocket, its launch pad, and a toy aeroplane that hangs from the ceiling."""
from shapes import box, heart, line, oval, polygon, smooth, star


def rocket(step):
    """The rocket, whose windows blink while it flies. The pivot is its middle."""
    def draw(d):
        d.room(-58, -96, 116, 186)
        for s in (-1, 1):
            d.form(polygon([(s * 26, 8, 3), (s * 56, 62, 6), (s * 50, 78, 4), (s * 18, 58, 3)]), "cherry", 4)
        d.form(box(-17, 58, 34, 16, 4), "slate", 3)
        d.form(smooth([(0, -92, 0.5), (34, -44), (32, 30), (22, 62, 0.2), (-22, 62, 0.2), (-32, 30), (-34, -44)]), "white", 7)
        d.form(smooth([(0, -92, 0.5), (21, -70), (31, -46, 0.3), (0, -39), (-31, -46, 0.3), (-21, -70)]), "cherry", 4)
        d.form(oval(0, -14, 20), "marigold", 3)
        d.form(oval(0, -14, 14), "sky", 3)
        for i, x in enumerate((-24, 24)):
            d.form(oval(x, -12, 4.4), ("butter", "teal")[(i + step) % 2], 1)
        d.form(oval(0, 12, 33, 11), "ocean", 3)
        d.flat(oval(0, 13, 27, 7), "ink")
    return draw


def cockpit(d):
    """The front of the open cockpit, in front of the friend who sits there. It has the same pivot as the rocket."""
    d.room(-58, -96, 116, 186)
    d.form(smooth([(-34, 12, 0.2), (0, 25), (34, 12, 0.2), (28, 50), (0, 58), (-28, 50)]), "ocean", 5)
    d.form(star(0, 39, 12, 6, r=3), "butter", 2)


def pad(d):
    """The launch pad. The pivot is its foot. The rocket stands at the point "top"."""
    d.contact(0, 0, 100, 9)
    d.form(polygon([(-96, 0, 5), (96, 0, 5), (74, -40, 6), (-74, -40, 6)]), "slate", 6)
    d.form(box(-80, -52, 160, 16, 7), "butter", 4)
    d.stamp(polygon([(-8, 0), (4, 0), (-2, 12), (-14, 12)]), "slate", [(x, -50) for x in range(-60, 76, 24)])
    d.form(oval(0, -18, 32, 15), "cherry", 4)
    d.flat(star(0, -19, 11, 5, r=2), "butter")
    d.form(box(62, -206, 14, 160, 5), "teal", 3)
    for y in (-186, -146, -106, -66):
        d.flat(box(64, y, 10, 7, 2), "white")
    d.form(box(36, -168, 34, 10, 4), "teal", 2)
    d.form(oval(69, -210, 11), "cherry", 2)


def plane(d):
    """An aeroplane. The pivot is where it hangs."""
    d.line(line((0, 0), (0, 78)), "stone", 3)
    d.form(polygon([(62, 104, 4), (104, 66, 6), (106, 112, 4)]), "ocean", 3)
    d.form(smooth([(-92, 110), (-72, 86), (0, 76), (70, 88), (104, 104), (60, 132), (-40, 142), (-86, 130)]), "butter", 6)
    d.form(smooth([(-34, 84), (-24, 60), (12, 60), (22, 80), (0, 88)]), "sky", 3)
    d.form(smooth([(-30, 116, 0.4), (34, 116, 0.4), (58, 152, 0.5), (4, 156, 0.5)]), "coral", 4)
    d.form(oval(-95, 113, 9, 11), "cherry", 2)
    d.form(oval(-101, 92, 5, 21), "slate", 2)
    d.form(oval(-101, 134, 5, 21), "slate", 2)
    d.form(heart(62, 112, 17), "coral", 1)


PICTURES = {"RocketPad": pad, "Plane": plane, "Rocket1": rocket(0), "Rocket2": rocket(1), "RocketFront": cockpit}
MIDDLE = {"Rocket1", "Rocket2", "RocketFront"}

"""Larger toys: a winner's podium, a slide, and a tank of water with a shell in it."""
import patterns
from colours import light, shade
from drawing import down
from shapes import box, flower, heart, line, oval, smooth, star


def podium(d):
    """A podium with a low step for large toys, and a high one for small ones."""
    d.contact(-4, 0, 108, 8)
    d.form(box(24, -132, 72, 132, 8), "coral", 5)
    d.form(box(-104, -54, 134, 54, 8), "ocean", 5)
    d.flat(box(18, -138, 84, 13, 6), light("coral", 0.3))
    d.flat(box(-110, -60, 142, 13, 6), light("ocean", 0.35))
    d.form(star(60, -82, 22), "butter", 2)
    d.form(heart(-38, -22, 24), "butter", 2)
    d.point("low", -40, -55)
    d.point("high", 60, -133)


def slide(d):
    d.contact(-92, 0, 42, 7)
    d.contact(120, 0, 52, 7)
    for x in (-124, -66):
        d.line(line((x, -250), (x + 0.1, -4)), "butter", 11)
    for y in range(-200, -10, 34):
        d.line(line((-122, y), (-68, y)), "marigold", 8)
    d.form(box(-136, -206, 82, 16, 8), "coral", 3)
    way = [(-62, -198, 0), (-20, -176), (46, -84), (104, -24), (164, -16, 0)]
    d.line(smooth([(x, y - 16) + tuple(p) for x, y, *p in way], closed=False), shade("teal", 0.16), 26)
    d.line(smooth(way, closed=False), "teal", 26)
    d.line(smooth([(x, y - 5) + tuple(p) for x, y, *p in way], closed=False), light("teal", 0.35), 7)
    d.form(heart(-95, -232, 26), "rose", 3)


GLASS = box(-150, -262, 300, 212, 16)


def tank(d):
    """The water tank with sand and plants. Things in it are between this picture and its front."""
    d.contact(0, 0, 158, 9)
    d.path(GLASS, down("#a9e0ef", "#3f8fc4"))
    with d.inside(GLASS):
        for x, y, size in ((-112, -64, 1.1), (-88, -60, 0.8), (116, -62, 1.2)):
            with d.placed(x, y, scale=size):
                for side in (-1, 1):
                    d.line(smooth([(0, 0), (side * 9, -30), (side * -5, -62), (side * 9, -98)], closed=False), ("leaf", "forest")[side > 0], 9)
        d.form(smooth([(-160, -74, 0), (-80, -86), (20, -72), (100, -84), (160, -74, 0), (160, -40, 0), (-160, -40, 0)]), "sand", 4)
        d.stamp(oval(0, 0, 3), shade("sand", 0.2), [(-60, -66), (-24, -60), (14, -64), (66, -66), (96, -60)])


def tank_front(d):
    d.path(box(-150, -232, 300, 182, (0, 0, 16, 16)), down(("#8fd3ec", 0.22), ("#3f8fc4", 0.42)))
    d.line(line((-144, -232), (-60, -236), (20, -232)), "white", 4, 0.7)
    d.line(line((20, -232), (90, -228), (144, -232)), "white", 4, 0.7)
    d.gleam(box(-134, -214, 10, 100, 5), 0.45)
    d.path(GLASS, None, "pearl", 7, 0.9)
    d.form(box(-160, -58, 320, 58, 12), "lilac", 5)
    patterns.dots(d, (-146, -48, 146, -8), "white", 30, 4)
    d.form(flower(0, -29, 17, 6, 0.3), "butter", 2)


def shell(d):
    """The lower half of the shell, with the pearl. The pivot is on the left, where the lid turns, too."""
    d.form(smooth([(0, -4, 0), (34, -12), (76, -4, 0), (62, 16), (38, 22), (12, 14)]), shade("rose", 0.12), 3)
    d.form(oval(44, -12, 11), "pearl", 2)


def shell_lid(d):
    lid = smooth([(0, 2, 0), (6, -24), (34, -40), (66, -28), (80, 0, 0), (40, 6)])
    d.form(lid, "rose", 3)
    with d.inside(lid):
        for x in (18, 38, 58):
            d.line(line((4, 2), (x, -40)), shade("rose", 0.2), 3)


PICTURES = {"furniture/Podium": podium, "furniture/ToySlide": slide, "furniture/Tank": tank, "furniture/TankFront": tank_front,
            "things/Shell": shell, "things/ShellLid": shell_lid}

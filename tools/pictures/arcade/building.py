"""The arcade's rooms: a dark ceiling, neon arches, and a carpet with a wild pattern."""
from arcade.parts import NIGHT, bulbs, neon
from colours import light, shade
from drawing import down, glow
from home.parts import gleams, leaf, pot
from shapes import box, line, oval, polygon, smooth, star

WIDE, HIGH = 404, 780  # pixels of a slice of wall. Slices overlap a little, so that no seam shows.


def wall(first, second):
    def draw(d):
        area = box(-202, -HIGH, WIDE, HIGH)
        d.path(area, down("#2c2359", NIGHT, "#54409a"))
        with d.inside(area):
            d.path(oval(0, -160, 260, 340), glow(first, 0.2))
            d.stamp(oval(0, 0, 3), "lilac", [(-190 + (i * 97) % 380, -740 + (i * 61) % 420) for i in range(16)])
            d.stamp(star(0, 0, 9, 3.5, 4, r=1), "butter", [(-150, -640), (120, -560), (40, -715)])
            d.flat(box(-202, -34, WIDE, 34), shade(NIGHT, 0.4))
        neon(d, line((-202, -40), (202, -39.9)), second, 5)
        arch = smooth([(-172, -46, 0.1), (-172, -330, 0.8), (0, -560), (172, -330, 0.8), (172, -46, 0.1)], closed=False)
        neon(d, arch, first, 7)
        inner = smooth([(-146, -46, 0.1), (-146, -322, 0.8), (0, -524), (146, -322, 0.8), (146, -46, 0.1)], closed=False)
        d.line(inner, second, 3, 0.55)
    return draw


def ceiling(d):
    """The ceiling's edge, in front of the wall. The pivot is at its top."""
    d.path(box(-202, 0, WIDE, 62), down("#1f1844", "#2c2359"))
    neon(d, smooth([(-200, 66, 0.4), (-100, 92), (0, 66, 0.4), (100, 92), (200, 66, 0.4)], closed=False), "teal", 5)
    bulbs(d, [(x, 34) for x in range(-175, 200, 50)], ("butter", "rose", "sky", "mint"), 9)


def ground(d):
    area = box(-202, -190, WIDE, 200)
    d.path(area, down("#3b2a78", "#2b2058"))
    with d.inside(area):
        for i, (x, y) in enumerate(((-160, -150), (-60, -60), (30, -142), (140, -70), (-130, -36), (96, -24), (182, -158))):
            colour = ("teal", "raspberry", "marigold", "sky", "lilac", "coral", "leaf")[i]
            with d.placed(x, y, turn=i * 47):
                if i % 3 == 0:
                    d.line(smooth([(-34, 0), (-17, -12), (0, 0), (17, 12), (34, 0)], closed=False), colour, 9)
                elif i % 3 == 1:
                    d.flat(polygon([(-20, 14), (20, 14), (0, -20)], 5), colour)
                else:
                    d.path(oval(0, 0, 15), None, colour, 8)
        d.stamp(oval(0, 0, 4), "butter", [(-190 + (i * 71) % 380, -176 + (i * 37) % 160) for i in range(14)])
        d.flat(box(-202, -190, WIDE, 9), shade(NIGHT, 0.5))


def door_frame(d):
    """The bright hall behind the door's leaves, and a frame of neon around them."""
    opening = box(-120, -390, 240, 390, (40, 40, 0, 0))
    d.path(opening, down("#fff8e2", "#ffe6b0"))
    with d.inside(opening):
        d.flat(box(-120, -40, 240, 40), "oak")
        with d.placed(14, -24, scale=1.1):
            for turn, length in ((-38, 92), (38, 92), (-14, 122), (16, 116)):
                leaf(d, 0, -44, length, turn)
            pot(d, "mint")


def door_neon(d):
    path = smooth([(-132, 0, 0), (-132, -340, 0.6), (0, -412), (132, -340, 0.6), (132, 0, 0)], closed=False)
    d.line(path, shade(NIGHT, 0.4), 34)
    neon(d, path, "rose", 8)
    d.form(polygon([(-60, -424, 8), (60, -424, 8), (60, -404, 4), (-60, -404, 4)]), "butter", 3)


def leaf_of(colour, side):
    def draw(d):
        left = 0 if side > 0 else -120
        outline = box(left, -388, 120, 388, (0, 40, 0, 0) if side > 0 else (40, 0, 0, 0))
        d.form(outline, colour, 6)
        pane = box(left + 18, -330, 84, 190, 20)
        d.path(pane, down(light("sky", 0.3), "sky"))
        gleams(d, pane, left + 20, -326, 90, 0.45)
        d.form(box(left + (8 if side > 0 else 96), -150 + 40, 16, 74, 8), "butter", 3)
    return draw


PICTURES = {
    "WallPink": wall("rose", "teal"), "WallTeal": wall("teal", "marigold"), "WallGold": wall("marigold", "rose"),
    "Ceiling": ceiling, "Ground": ground,
    "DoorFrame": door_frame, "DoorNeon": door_neon, "DoorLeft": leaf_of("teal", -1), "DoorRight": leaf_of("teal", 1),
}

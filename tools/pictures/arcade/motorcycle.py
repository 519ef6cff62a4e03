"""The racing game: its cabinet, the motorcycle from behind, and a little planet with everything that stands on it."""
import math

from arcade.parts import bulbs, neon
from colours import light
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

HOLE = (-250, -608, 500, 453)  # the screen's opening in the cabinet: left, top, width and height in pixels


def back(d):
    """The evening sky on the racing game's screen."""
    d.contact(0, 0, 290, 12)
    sky = box(HOLE[0] - 14, HOLE[1] - 14, HOLE[2] + 28, HOLE[3] + 28)
    d.path(sky, down("#3d3486", "#a86bb4", "#ffb59a"))
    for i in range(17):
        d.flat(oval(-232 + (i * 137) % 470, -594 + (i * 61) % 150, 2.5 + i % 3), "butter", 0.8)
    d.form(oval(168, -532, 30), "butter", 5)
    for x, y in ((156, -540), (178, -524), (172, -546)):
        d.flat(oval(x, y, 5), "marigold", 0.5)


def planet(d):
    """The upper half of the planet. The pivot is the planet's middle."""
    with d.inside(box(-256, -330, 512, 334)):
        d.flat(oval(0, 0, 303), "mint", 0.35)
        d.path(oval(0, 0, 294.5), down(light("leaf", 0.35), "leaf"))


def front(d):
    """The frame around the screen, the sign above it and the desk below."""
    x, y, w, h = HOLE
    outer = [(-288, 0, 10), (-288, -650, 40), (-196, -752, 46), (196, -752, 46), (288, -650, 40), (288, 0, 10)]
    inner = [(x, y, 26), (x, y + h, 6), (x + w, y + h, 6), (x + w, y, 26)]
    ring = polygon(outer) + polygon(inner)
    d.path(ring, down("#6a4bb0", "#4a3590"))
    neon(d, box(x - 8, y - 8, w + 16, h + 14, (30, 30, 8, 8)), "teal", 5)
    neon(d, line((-262, -654), (-190, -734), (0, -736), (190, -734), (262, -654)), "coral", 5)
    # The sign: a helmet between two flags.
    for s in (-1, 1):
        for i in range(4):
            for j in range(3):
                d.flat(box(s * 112 - 36 + i * 18, -712 + j * 18, 18, 18), "white" if (i + j) % 2 else "#2b2350")
    d.form(smooth([(0, -730), (46, -706), (48, -664, 0.3), (-48, -664, 0.3), (-46, -706)]), "coral", 6, glint=0.5)
    d.path(box(-34, -700, 68, 22, 10), down("sky", "#4a6fb8"))
    # The desk.
    d.form(box(-288, -156, 576, 156, (14, 14, 10, 10)), "coral", 8)
    d.line(line((-270, -18), (270, -17.9)), "butter", 7, 0.7)
    bulbs(d, [(v, -138) for v in range(-100, 101, 40)], ("butter", "mint"), 7)


def motorcycle(d):
    """The motorcycle from behind. The pivot is the foot of its wheel, around which it leans. The rider sits at the point "seat"."""
    d.room(-110, -178, 220, 182)
    # Handlebars and mirrors.
    d.line(smooth([(-92, -134, 0), (-62, -148), (62, -148), (92, -134, 0)], closed=False), "slate", 10)
    for s in (-1, 1):
        d.form(box(s * 92 - 16, -144, 32, 18, 9), "ink", 3)
        d.line(line((s * 66, -146), (s * 78, -166)), "slate", 5)
        d.form(oval(s * 82, -168, 15, 10), "sky", 3, glint=0.7)
    # The wheel, the pipes, and the tail over them.
    d.form(box(-23, -86, 46, 88, 22), "#3b3358", 6)
    for y in (-60, -44, -28, -12):
        d.line(line((-15, y), (0, y + 6), (15, y)), "#6b6292", 4)
    for s in (-1, 1):
        d.form(box(s * 48 - 11, -64, 22, 46, 10), "lilac", 4, glint=0.6)
        d.flat(oval(s * 48, -24, 7, 6), "ink")
    body = smooth([(0, -132, 0.7), (54, -122), (68, -84), (44, -54), (0, -46), (-44, -54), (-68, -84), (-54, -122)])
    d.form(body, "cherry", 8, glint=0.4)
    d.form(box(-44, -134, 88, 26, 13), "plum", 5)
    d.form(heart(0, -78, 28), "butter", 3, glint=0.6)
    for s in (-1, 1):
        d.form(oval(s * 42, -84, 9, 7), "tangerine", 2, glint=0.7)
    d.point("seat", 0, -122)


def trunk(d, height=34):
    d.form(box(-7, -height, 14, height + 2, 4), "wood", 3)


def tree_round(d):
    trunk(d)
    d.form(oval(0, -68, 42, 44), "forest", 7, glint=0.4)
    d.stamp(oval(0, 0, 6), "cherry", [(-16, -76), (12, -88), (16, -56), (-10, -50)])


def tree_fir(d):
    trunk(d, 24)
    for y, r in ((-18, 42), (-48, 34), (-78, 25)):
        d.form(polygon([(0, y - 46, 7), (r, y, 9), (-r, y, 9)]), "teal", 5)


def tree_candy(d):
    trunk(d, 40)
    d.form(smooth([(0, -122), (36, -94), (40, -58), (0, -36), (-40, -58), (-36, -94)]), "rose", 7, glint=0.4)
    d.stamp(oval(0, 0, 5), "white", [(-14, -90), (14, -98), (20, -66), (-20, -60), (0, -74)])


def house(d):
    d.form(box(-46, -56, 92, 58, 6), "cream", 5)
    d.form(polygon([(0, -108, 8), (62, -52, 8), (-62, -52, 8)]), "coral", 6)
    d.flat(box(-10, -32, 20, 34, (10, 10, 0, 0)), "wood")
    for s in (-1, 1):
        d.flat(box(s * 28 - 9, -42, 18, 18, 5), "butter")


def flowers(d):
    for x, y, colour in ((-20, -34, "rose"), (4, -48, "butter"), (24, -30, "white")):
        d.line(line((x, y), (x * 0.5, 0)), "forest", 5)
        d.form(oval(x, y, 13), colour, 3)
        d.flat(oval(x, y, 5), "tangerine")


def grass(d):
    for x, top in ((-24, -30), (-10, -46), (4, -36), (16, -50), (28, -28)):
        d.flat(polygon([(x, top, 2), (x * 0.6 + 8, 1, 1), (x * 0.6 - 8, 1, 1)]), "forest")


def arrow(d):
    """An arrow that points to the left."""
    outline = polygon([(-62, 0, 10), (0, -56, 10), (0, -26, 4), (54, -26, 12), (54, 26, 12), (0, 26, 4), (0, 56, 10)])
    d.line(outline, "white", 16)
    d.form(outline, "tangerine", 7, glint=0.5)


def wrong(d):
    for s in (-1, 1):
        d.line(line((-26, s * 26), (26, -s * 26)), "white", 26)
    for s in (-1, 1):
        d.line(line((-26, s * 26), (26, -s * 26)), "cherry", 16)


def sign(d):
    d.flat(oval(0, 0, 132), "white", 0.9)
    d.path(oval(0, 0, 120), down("#6a4bb0", "#3a2d6e"))
    bulbs(d, [(math.cos(a) * 126, math.sin(a) * 126) for a in (i * math.pi / 6 for i in range(12))], ("butter", "coral"), 6)


def go(d):
    """The starting flag after the countdown, as large as its digits."""
    d.room(-30, -84, 60, 94)
    d.line(line((-24, -74), (-24, 2)), "butter", 5)
    for i in range(4):
        for j in range(3):
            d.flat(box(-22 + i * 12, -74 + j * 12, 12.3, 12.3), "#2b2350" if (i + j) % 2 else "white")


def well_done(d):
    """A winner's cup."""
    d.room(-30, -84, 60, 94)
    for s in (-1, 1):
        d.line(smooth([(s * 19, -66, 0), (s * 32, -62), (s * 28, -44), (s * 14, -38, 0)], closed=False), "marigold", 5)
    d.form(smooth([(-22, -74, 0), (22, -74, 0), (18, -40), (0, -28), (-18, -40)]), "butter", 3, glint=0.6)
    d.form(box(-4, -30, 8, 20, 2), "marigold", 1)
    d.form(box(-17, -12, 34, 12, 4), "marigold", 2)
    d.flat(star(0, -54, 12, 6, 5, r=1), "coral")


PICTURES = {
    "MotoBack": back, "MotoPlanet": planet, "MotoFront": front, "Motorcycle": motorcycle,
    "MotoTree1": tree_round, "MotoTree2": tree_fir, "MotoTree3": tree_candy, "MotoHouse": house, "MotoFlower": flowers,
    "MotoGrass": grass, "MotoArrow": arrow, "MotoWrong": wrong, "MotoSign": sign, "MotoGo": go, "MotoWellDone": well_done,
}

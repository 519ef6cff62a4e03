"""The tree house with its slide, the ball pool at its end, and the racetrack with a loop."""
import math

from colours import light, shade
from home.parts import board
from playground.building import frond
from shapes import box, flower, line, oval, smooth, star

DECK = -480         # y of the platform's upper edge


def tower(d):
    """The part of the tree house behind the friends on it."""
    d.flat(oval(0, -2, 190, 16), "ink", 0.14)
    trunk = smooth([(-50, -860, 0), (50, -860, 0), (42, -600), (48, -300), (74, -60), (104, 0, 0), (-104, 0, 0), (-74, -60), (-48, -300), (-42, -600)])
    d.form(trunk, "wood", 12)
    for x, y, turn in ((-10, -140, 4), (16, -330, -6), (-14, -640, 3)):
        with d.placed(x, y, turn):
            d.line(line((0, 0), (5, -50), (0, -110)), shade("wood", 0.16), 5)
    hole = oval(0, -700, 34, 44)
    d.flat(hole, "#5d3c3a")
    with d.inside(hole):
        d.form(smooth([(-26, -650), (-22, -700), (0, -714), (22, -700), (26, -650)]), "lilac", 4)
        for s in (-1, 1):
            d.flat(oval(s * 9, -692, 7), "white")
            d.flat(oval(s * 9, -691, 4), "ink")
    for s in (-1, 1):      # struts under the platform
        d.line(line((s * 52, -330), (s * 150, DECK + 30)), "walnut", 20)
        d.line(line((s * 160, DECK), (s * 160.1, -800)), "oak", 16)
    for y in (-596, -556):
        d.line(line((-160, y), (0, y + 12), (160, y)), "cream", 7)
    for i, (x, y, r) in enumerate(((-190, -806, 78), (190, -806, 78), (-110, -880, 96), (112, -884, 96), (0, -920, 104), (0, -820, 110))):
        d.form(smooth([(x - r, y), (x - r * 0.7, y - r * 0.72), (x, y - r), (x + r * 0.7, y - r * 0.7), (x + r, y), (x + r * 0.6, y + r * 0.62), (x, y + r * 0.7), (x - r * 0.6, y + r * 0.6)]),
               ("#2fae8f", "#3fbf94", "#54c99a", "#3bb58c", "#62d2a0", "#48c298")[i], 10)
    for x in (-148, -90):        # the ladder
        d.line(line((x, DECK + 20), (x - 26, -6)), "oak", 13)
    for i in range(8):
        y = DECK + 64 + i * 52
        x = -150 - (y - DECK) * 0.054
        d.line(line((x, y), (x + 62, y + 0.1)), "butter", 12)
    d.point("deck", 0, DECK)


def deck(d):
    """The platform's front edge, in front of the friends' feet. It has the same pivot as the tree house."""
    board(d, -186, DECK - 2, 372, 34, "wood", 10, 5)
    d.form(box(-186, DECK + 28, 372, 14, 6), shade("wood", 0.18), 2)
    for i, x in enumerate(range(-150, 151, 60)):
        d.form(smooth([(x - 24, DECK + 38, 0), (x + 24, DECK + 38, 0), (x, DECK + 78, 0)]), ("coral", "cream", "teal", "butter", "lilac", "coral")[i], 3)


SLIDE = [(96, -478), (170, -474), (250, -424), (340, -310), (430, -196), (520, -136), (610, -122)]


def ribbon(d, points, colour, width, rim):
    way = smooth(points, closed=False)
    d.line(way, shade(colour, 0.28), width + 9)
    d.line(way, colour, width)
    return way


def slide(d):
    for x, y in ((268, -400), (440, -184)):
        d.line(line((x, y), (x + 0.1, -6)), "oak", 18)
        d.form(oval(x, -6, 26, 9), "walnut", 3)
    way = ribbon(d, [(x, y - 16) for x, y in SLIDE], "#b593ea", 42, 0)
    d.line(way, light("lilac", 0.5), 9, 0.7)


def slide_front(d):
    way = ribbon(d, [(x, y + 18) for x, y in SLIDE], "plum", 25, 0)
    d.line(smooth([(x, y + 12) for x, y in SLIDE], closed=False), light("plum", 0.4), 6)
    for x, y in ((200, -440), (300, -343), (392, -226), (484, -138)):
        d.form(star(x, y + 8, 14, 6.5, r=2), "butter", 2)


BALLS = ("coral", "butter", "teal", "lilac", "cream", "tangerine")


def heap(d, points, r):
    for i, (x, y) in enumerate(points):
        d.form(oval(x, y, r), BALLS[(i * 7 + i // 5) % 6], r * 0.2)
        d.gleam(oval(x - r * 0.35, y - r * 0.4, r * 0.18), 0.7)


def pool(d):
    d.flat(oval(0, 2, 296, 24), "ink", 0.14)
    d.form(oval(0, -96, 288, 58), "teal", 6)
    d.path(oval(0, -92, 262, 44), shade("teal", 0.3))
    heap(d, [(-232 + i * 42, -92 - 22 * math.sin(i / 11 * math.pi) - (i % 2) * 7) for i in range(12)], 25)
    heap(d, [(-218 + i * 40, -78 + (i % 3) * 4) for i in range(12)], 25)


def pool_front(d):
    heap(d, [(-240 + i * 40, -62 + 16 * math.sin(i / 12 * math.pi) + (i % 2) * 5) for i in range(13)], 25)
    wall = smooth([(-288, -96, 0.1), (-200, -62), (0, -44), (200, -62), (288, -96, 0.1), (276, -20, 0.4), (150, 6), (0, 12), (-150, 6), (-276, -20, 0.4)])
    d.form(wall, "teal", 8)
    with d.inside(wall):
        for i, x in enumerate(range(-240, 241, 80)):
            y = -24 + 16 * math.cos(x / 290 * 1.4)
            with d.placed(x, y - 6, 0, 0.9):         # footprints
                d.flat(oval(0, 4, 15, 12), "cream", 0.75)
                d.stamp(oval(0, 0, 5, 8), "cream", [(-13, -12), (0, -17), (13, -12)])
    d.line(smooth([(-286, -95), (-200, -62), (0, -44), (200, -62), (286, -95)], closed=False), light("teal", 0.45), 13)


def ocean_ball(colour, mark):
    def draw(d):
        disc = oval(0, -27, 27)
        d.form(disc, colour, 5)
        with d.inside(disc):
            mark(d)
        d.gleam(smooth([(-17, -38), (-9, -47), (-1, -50), (-7, -42), (-12, -34)]), 0.75)
    return draw


def ring(d):
    d.line(line((-30, -30), (0, -18), (30, -30)), "white", 6, 0.8)


# The racetrack leads down from its crater, once round the loop, and out. These are the loop's middle and radius.
LOOP = (10, -258, 134)


def around(start, end, count=13, r=0.0):
    x, y, size = LOOP
    return [(x + math.cos(math.radians(start + (end - start) * i / (count - 1))) * (size + r),
             y + math.sin(math.radians(start + (end - start) * i / (count - 1))) * (size + r)) for i in range(count)]


def rail(d, points):
    way = smooth(points, closed=False)
    d.line(way, shade("tangerine", 0.3), 27)
    d.line(way, "tangerine", 19)
    d.line(way, "cream", 4)


def track(d):
    d.flat(oval(-30, -2, 300, 18), "ink", 0.13)
    rock = smooth([(-330, 0, 0), (-300, -160), (-286, -330), (-268, -446, 0.3), (-176, -446, 0.3), (-150, -320), (-104, -140), (-60, 0, 0)])
    d.form(rock, "#9c7fb4", 12)
    with d.inside(rock):
        d.flat(smooth([(-290, -460, 0), (-160, -460, 0), (-166, -392), (-188, -340), (-204, -398), (-226, -300), (-246, -394), (-272, -384)]), "#ff8a5c")
        d.flat(smooth([(-262, -460, 0), (-190, -460, 0), (-204, -410), (-226, -350), (-240, -412)]), "butter")
        for x, y, r in ((-250, -210, 20), (-180, -150, 26), (-258, -80, 30), (-130, -50, 22)):
            d.flat(oval(x, y, r, r * 0.72), shade("#9c7fb4", 0.14))
    for i, (x, y, r) in enumerate(((-222, -500, 26), (-196, -546, 34), (-232, -600, 28))):
        d.flat(oval(x, y, r), "white", 0.5 - i * 0.1)
    for x, y in ((-70, -190), (144, -200), (236, -90)):
        d.line(line((x, y), (x + 0.1, -4)), "teal", 14)
        d.form(oval(x, -4, 22, 8), shade("teal", 0.2), 2)
    rail(d, [(-268, -452), (-210, -440), (-120, -296), (-50, -168), (10, -120)])
    rail(d, around(90, -90, r=4))
    for i, x in enumerate((-300, -76)):
        for turn in (-34, 0, 34):
            frond(d, x + turn * 0.3, -2, 62, turn, ("teal", "leaf")[i])


def track_front(d):
    rail(d, around(-90, -274, r=4) + [(70, -116), (150, -104), (250, -76)])
    d.form(star(10, LOOP[1] - 138, 27, 13, r=3), "butter", 4)
    d.form(box(246, -150, 9, 146, 4), "oak", 2)          # the flag at the finish
    cloth = box(255, -150, 66, 46, 4)
    d.form(cloth, "white", 3)
    with d.inside(cloth):
        d.stamp(box(0, 0, 16.5, 15.4), "ink", [(255 + 16.5 * c, -150 + 15.4 * r) for r in range(3) for c in range(4) if (r + c) % 2])


PICTURES = {"Tower": tower, "TowerDeck": deck, "Slide": slide, "SlideFront": slide_front, "Pool": pool, "PoolFront": pool_front,
            "Track": track, "TrackFront": track_front,
            "OceanBall1": ocean_ball("coral", ring), "OceanBall2": ocean_ball("butter", lambda d: d.flat(star(2, -24, 14, 6), "tangerine")),
            "OceanBall3": ocean_ball("teal", lambda d: d.stamp(oval(0, 0, 5), "white", [(-12, -18), (4, -12), (16, -24), (2, -32)])),
            "OceanBall4": ocean_ball("lilac", lambda d: d.flat(flower(2, -24, 13, 5), "white")),
            "OceanBall5": ocean_ball("#7cc7f5", ring)}

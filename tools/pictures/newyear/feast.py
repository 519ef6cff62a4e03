"""The street's furniture: the drum, the fireworks, lamps, the wishing tree, and the kitchen under a giant steamer."""
from colours import light, shade
from drawing import glow
from home.parts import board
from newyear.building import blossom
from shapes import box, flower, heart, line, oval, polygon, smooth, star

BAMBOO = "#f2c98a"


def drum(d):
    """A drum taller than a grown-up. Its skin is a separate picture."""
    d.contact(0, 0, 190, 12)
    for s in (-1, 1):
        d.line(smooth([(s * 60, -60), (s * 150, -20), (s * 176, -4)], closed=False), "teal", 26)
        d.line(smooth([(s * 164, -190), (s * 178, -90), (s * 160, -8)], closed=False), "teal", 24)
        d.form(oval(s * 168, -212, 24), "butter", 5)
        d.line(line((s * 168, -190), (s * 168.1, -120)), "marigold", 9)
    d.form(oval(0, -196, 172, 166), "cherry", 16)
    d.stamp(oval(0, 0, 8), "butter", [(158 * c, -196 + 152 * s) for c, s in ((0, -1), (0.5, -0.87), (0.87, -0.5), (1, 0), (0.87, 0.5), (0.5, 0.87), (0, 1), (-0.5, 0.87), (-0.87, 0.5), (-1, 0), (-0.87, -0.5), (-0.5, -0.87))])


def drum_skin(d):
    """The skin of the drum. The pivot is its middle."""
    d.form(oval(0, 0, 140, 134), "cream", 9, glint=0.1)
    d.path(oval(0, 0, 112, 107), None, "rose", 6)
    d.form(flower(0, 0, 66, 5, 0.34), "cherry", 6)
    d.flat(oval(0, 0, 19), "butter")
    for s in (-1, 1):
        d.flat(oval(s * 7, -2, 3.4), "ink")
    d.line(line((-6, 7), (0, 11), (6, 7)), "ink", 3)


TUBES = ((-130, 360, "marigold", "butter"), (0, 420, "cherry", "rose"), (130, 360, "teal", "mint"))


def rim(d, x, high):
    d.form(box(x - 57, -high - 12, 114, 32, 12), "butter", 5)


def launcher(d):
    """A cart with three tubes, out of which rockets fly. Its buttons and wheels are separate pictures."""
    d.contact(0, 0, 260, 12)
    for x, high, colour, spot in TUBES:
        d.form(box(x - 48, -high + 8, 96, high - 98, 2), colour, 9)
        d.line(line((x - 44, -high + 84), (x + 44, -high + 60)), spot, 15)
        d.line(line((x - 44, -high + 140), (x + 44, -high + 116)), spot, 15)
        with d.inside(smooth([(x - 60, -high - 4, 0), (x - 42, -high - 4, 0), (x - 30, -high + 1.7), (x, -high + 4), (x + 30, -high + 1.7), (x + 42, -high - 4, 0),
                              (x + 60, -high - 4, 0), (x + 60, -high + 24, 0), (x - 60, -high + 24, 0)])):
            rim(d, x, high)
    d.form(box(-226, -196, 452, 152, 22), "plum", 12)
    d.path(box(-212, -182, 424, 124, 15), None, "butter", 5)
    d.line(line((220, -112), (292, -140)), "butter", 15)
    d.form(box(278, -184, 26, 88, 12), "cherry", 6)  # a handle for pulling the cart


def launcher_mouths(d):
    """The far side of the tubes, behind the rockets in them."""
    for x, high, colour, _ in TUBES:
        rim(d, x, high)
        d.flat(oval(x, -high - 4, 42, 8), shade(colour, 0.55))


def fuse(d):
    """The fuse, which hangs out of the cart's left side and glows at its end. The pivot is where it comes out."""
    cord = smooth([(0, 0), (-34, 10), (-58, -14), (-46, -44), (-70, -75)], closed=False)
    d.line(cord, shade("oak", 0.25), 13)
    d.line(cord, light("oak", 0.5), 6)
    d.path(oval(-70, -78, 30), glow("marigold", 0.9))
    d.form(star(-70, -78, 19), "butter", 4, glint=0)



def button(colour, emblem):
    """A button big enough for small hands. The pivot is its middle."""
    def draw(d):
        d.flat(oval(0, 6, 49), "ink", 0.3)
        d.form(oval(0, 0, 49), colour, 8)
        d.form(emblem, "white", 2, glint=0)
    return draw


def stall(d):
    """The kitchen's back wall and posts. The giant steamer lies on its beams."""
    d.contact(0, 2, 350, 12)
    d.form(box(-300, -440, 600, 440, 4), "#ffe6c4", 6, glint=0)
    for x in range(-260, 300, 104):
        d.line(line((x, -430), (x + 0.1, -150)), shade("#ffe6c4", 0.1), 4)
    for y in (-300, -205):
        board(d, -270, y, 540, 14, "wood", 5)
    for x in (-316, 316):
        d.form(box(x - 17, -450, 34, 450, 5), "cherry", 7)
        d.form(box(x - 24, -16, 48, 16, 5), "stone", 3)
    d.form(box(-350, -462, 700, 32, 10), "butter", 6)


def tier(d, y, high, width):
    """Draws a ring of woven bamboo. y is its lower edge."""
    w = width / 2
    outline = box(-w, y - high, width, high, 20)
    d.form(outline, BAMBOO, 12)
    with d.inside(outline):
        for x in range(int(-w), int(w) + 20, 34):
            d.line(line((x, y - high), (x + 20, y)), shade(BAMBOO, 0.16), 5)
            d.line(line((x + 20, y - high), (x, y)), light(BAMBOO, 0.4), 4, 0.7)
    for edge in (y - high + 8, y - 8):
        d.line(line((-w + 10, edge), (w - 10, edge + 0.1)), shade(BAMBOO, 0.28), 14)


def steamer(d):
    """The steamer's two rings, 6.6 units wide. The pivot is the middle of the lower edge."""
    tier(d, 0, 104, 660)
    tier(d, -100, 104, 640)
    d.form(oval(0, -102, 92, 74), "cherry", 8)
    d.path(oval(0, -102, 78, 62), None, "butter", 6)
    d.form(smooth([(-46, -84, 0.4), (-41, -110), (-20, -130), (0, -136), (20, -130), (41, -110), (46, -84, 0.4), (0, -78)]), "cream", 5, glint=0)
    for x in (-18, -6, 6, 18):
        d.line(line((x, -124 + abs(x) * 0.3), (x * 1.2, -110)), shade("cream", 0.2), 4)


def steamer_lid(d):
    """The steamer's lid. The pivot is the middle of its lower edge."""
    outline = smooth([(-318, 0, 0.1), (-300, -62), (-170, -122), (0, -142), (170, -122), (300, -62), (318, 0, 0.1)])
    d.form(outline, BAMBOO, 14)
    with d.inside(outline):
        for x in range(-330, 340, 44):
            d.line(smooth([(x, 6), (x * 0.66, -70), (x * 0.2, -150)], closed=False), shade(BAMBOO, 0.16), 6)
        for y, w in ((-40, 330), (-84, 270), (-118, 180)):
            d.line(line((-w, y + 14), (0, y - 14), (w, y + 14)), light(BAMBOO, 0.4), 5, 0.8)
    d.line(line((-306, -4), (306, -3.9)), shade(BAMBOO, 0.28), 16)
    d.form(oval(0, -152, 40, 24), "cherry", 6)


def giant_dumpling(glad):
    """The giant dumpling that looks out of the steamer."""
    def draw(d):
        d.form(smooth([(-96, 0, 0.2), (-104, -50), (-64, -98), (0, -122), (64, -98), (104, -50), (96, 0, 0.2)]), "cream", 9, glint=0)
        for x in (-46, -16, 16, 46):
            d.line(smooth([(x * 0.6, -112 + abs(x) * 0.3), (x * 0.9, -94 + abs(x) * 0.3), (x, -78 + abs(x) * 0.2)], closed=False), shade("cream", 0.16), 6)
        for s in (-1, 1):
            if glad:
                d.line(line((s * 30 - 10, -44), (s * 30, -54), (s * 30 + 10, -44)), "ink", 5)
            else:
                d.flat(oval(s * 30, -46, 8, 10), "ink")
                d.flat(oval(s * 30 - 3, -50, 3), "white")
            d.path(oval(s * 54, -28, 16, 11), glow("rose", 0.9))
        d.line(line((-10, -30), (0, -22), (10, -30)), "ink", 4.5)
    return draw


def counter(d):
    """The counter on which dumplings are made, 5.8 units wide."""
    d.contact(0, 0, 300, 10)
    d.form(box(-280, -136, 560, 136, 8), "cherry", 8)
    for x in (-184, 0, 184):
        d.path(box(x - 76, -112, 152, 88, 14), None, "butter", 6)
        blossom(d, x, -68)
    d.form(polygon([(-284, -162, 4), (284, -162, 4), (300, -142, 4), (-300, -142, 4)]), light("oak", 0.3), 1)
    d.form(box(-300, -144, 600, 18, 6), "oak", 3)


def oven(d):
    """A brick oven with a steaming rack on top. Food lies on the rack, 1.17 units above the ground."""
    d.contact(0, 0, 82, 8)
    body = box(-72, -92, 144, 92, 14)
    d.form(body, "brick", 8)
    with d.inside(body):
        for row, y in enumerate(range(-86, 0, 22)):
            for x in range(-90 + row % 2 * 20, 90, 40):
                d.line(line((x, y), (x + 0.1, y + 20)), shade("brick", 0.18), 3)
            d.line(line((-80, y + 21), (80, y + 21.1)), shade("brick", 0.18), 3)
    d.flat(smooth([(-46, -7, 0), (-46, -46), (0, -78), (46, -46), (46, -7, 0)]), "#4a2348")
    for x, y, turn in ((-13, -15, 4), (13, -15, -4), (0, -25, 2)):  # logs, which show that a fire can burn here
        with d.placed(x, y, turn):
            d.line(line((-16, 0), (16, 0.1)), "wood", 10)
            d.flat(oval(16, 0, 4, 5), light("wood", 0.4))
    d.form(box(-58, -118, 116, 30, 10), BAMBOO, 5)
    d.line(line((-52, -98), (52, -97.9)), shade(BAMBOO, 0.24), 7)


def oven_fire(d):
    """The oven's fire, and steam at its sides. The pivot is 1.18 units above the ground."""
    d.path(oval(0, 82, 96, 66), glow("marigold", 0.9))
    for x, high, wide, colour in ((-23, 44, 15, "coral"), (23, 48, 15, "coral"), (0, 62, 20, "tangerine"), (-10, 32, 10, "butter"), (11, 36, 10, "butter")):
        d.form(smooth([(x - wide, 108), (x - wide * 0.9, 108 - high * 0.5), (x, 108 - high, 0.2), (x + wide * 0.9, 108 - high * 0.5), (x + wide, 108)]), colour, 3)
    for s in (-1, 1):
        d.line(smooth([(s * 64, 0), (s * 72, -22), (s * 60, -42), (s * 70, -66)], closed=False), "white", 9, 0.7)


def table(d):
    """A round table for the feast. Things stand on it, 1.47 units above the ground."""
    d.contact(0, 0, 130, 10)
    for s in (-1, 1):
        d.line(smooth([(s * 20, -126), (s * 44, -60), (s * 96, -8)], closed=False), shade("cherry", 0.2), 18)
    d.form(box(-26, -126, 52, 110, 10), "cherry", 6)
    d.form(oval(0, -142, 177, 21), light("cherry", 0.2), 2)
    d.form(smooth([(-177, -142, 0.1), (-90, -124), (0, -120), (90, -124), (177, -142, 0.1), (168, -122), (90, -106), (0, -102), (-90, -106), (-168, -122)]), "cherry", 5)
    d.line(smooth([(-164, -122), (-90, -110), (0, -106), (90, -110), (164, -122)], closed=False), "butter", 5)


def stool(d):
    """A stool like a small drum. Its seat is 0.82 units high."""
    d.contact(0, 0, 54, 8)
    d.form(smooth([(-44, -78, 0.2), (44, -78, 0.2), (56, -40), (44, 0, 0.2), (-44, 0, 0.2), (-56, -40)]), "teal", 7)
    d.stamp(oval(0, 0, 4), "butter", [(x, y) for x in (-30, -10, 10, 30) for y in (-62, -14)])
    d.form(oval(0, -80, 47, 10), "butter", 3)


def lamp(lit):
    """A post with two lanterns."""
    def draw(d):
        d.contact(0, 0, 36, 7)
        d.form(smooth([(-30, 0, 0.3), (-22, -24), (-9, -40), (-8, -440), (8, -440), (9, -40), (22, -24), (30, 0, 0.3)], pull=0.7), "teal", 5)
        d.line(smooth([(-84, -446), (-60, -472), (0, -462), (60, -472), (84, -446)], closed=False), "butter", 11)
        d.form(oval(0, -478, 14), "butter", 3)
        for s in (-1, 1):
            d.line(line((s * 78, -450), (s * 78.1, -436)), "butter", 5)
            if lit:
                d.path(oval(s * 78, -384, 96), glow("#ffb648", 0.5))
            lantern_body(d, s * 78, -384, 50, 42, "marigold" if lit else "cherry", lit)
        d.point("glow", 0, -384)
        d.room(-180, -500, 360, 500)
    return draw


def lantern_body(d, x, y, w, h, colour, lit):
    """Draws a round paper lantern with a tassel below."""
    d.line(line((x, y + h), (x + 0.1, y + h + 34)), "marigold" if colour != "marigold" else "cherry", 8)
    d.form(oval(x, y, w, h), colour, w * 0.14)
    if lit:
        d.path(oval(x, y, w * 0.9, h * 0.9), glow("#fff6c4", 0.95))
    for k in (-0.62, 0, 0.62):
        d.line(smooth([(x + k * w * 0.5, y - h * 0.93), (x + k * w * 1.08, y), (x + k * w * 0.5, y + h * 0.93)], closed=False), shade(colour, 0.18), w * 0.07, 0.7)
    for s in (-1, 1):
        d.form(box(x - w * 0.42, y + s * h * 0.95 - 5, w * 0.84, 11, 4), "butter", 2)


def garland(d):
    """A chain of lanterns above the street, 8 units wide. The pivot is the middle between its ends."""
    rope = [(-400, 0), (-200, 44), (0, 58), (200, 44), (400, 0)]
    d.line(smooth(rope, closed=False), "walnut", 5)
    for i, (x, y) in enumerate(((-300, 28), (-150, 50), (0, 58), (150, 50), (300, 28))):
        lantern_body(d, x, y + 46, 40 if i % 2 else 50, 36 if i % 2 else 44, ("cherry", "marigold", "cherry", "marigold", "cherry")[i], False)


def garland_light(d):
    for x, y in ((-300, 74), (-150, 96), (0, 104), (150, 96), (300, 74)):
        d.path(oval(x, y, 82), glow("#ffb648", 0.75))


def shine(d):
    """The light around a lamp at night."""
    d.path(oval(0, 0, 170), glow("#ffb648", 0.48))


def stall_light(d):
    """The light over the kitchen stall at night."""
    d.path(oval(0, -300, 330, 190), glow("#ffb648", 0.2))


def wishing_tree(d):
    """A tree in blossom. Wishes hang from its golden hooks."""
    d.contact(0, 0, 130, 13)
    d.form(smooth([(-44, 0, 0.4), (-24, -70), (-30, -190), (-150, -290), (-210, -330), (-130, -310), (-20, -260), (-10, -380), (14, -270), (120, -320), (214, -350), (150, -290), (32, -180), (26, -70), (48, 0, 0.4), (0, 6)],
                  pull=0.8), "walnut", 9)
    crown = smooth([(-90, -318), (-210, -286), (-274, -340), (-252, -420), (-190, -470), (-150, -560), (-40, -600), (60, -590), (150, -550), (190, -470), (262, -430), (280, -350), (214, -290), (90, -320), (0, -296)])
    d.form(crown, "#ff9db4", 18)
    spots = [(-220, -350), (-170, -420), (-110, -500), (-120, -366), (-30, -545), (-40, -440), (40, -372), (70, -540), (120, -460), (180, -390), (228, -350), (140, -330), (-60, -350), (10, -490)]
    d.stamp(flower(0, 0, 21, 5, 0.3), "#fff3f2", spots)
    d.stamp(oval(0, 0, 6), "cherry", spots)
    for x, y in ((-200, -270), (-100, -284), (0, -262), (100, -284), (200, -270)):
        d.line(smooth([(x, y - 30), (x, y), (x + 9, y + 9), (x + 15, y)], closed=False), "butter", 6)


def firework(colour):
    """One spark of the big stars that fireworks draw in the sky."""
    def draw(d):
        d.path(oval(0, 0, 30), glow(colour, 0.7))
        d.path(star(0, 0, 22, 9, 4, r=2), "white")
    return draw


STAR, RING, HEART = star(0, 0, 32, 16, r=5), flower(0, 0, 31, 5, 0.34), heart(0, 0, 52)
PICTURES = {
    "Drum": drum, "DrumSkin": drum_skin, "Launcher": launcher, "LauncherMouths": launcher_mouths, "Fuse": fuse, "ButtonStar": button("marigold", STAR), "ButtonHeart": button("cherry", HEART),
    "ButtonFlower": button("teal", RING), "Stall": stall, "Steamer": steamer, "SteamerLid": steamer_lid, "GiantDumpling1": giant_dumpling(False),
    "GiantDumpling2": giant_dumpling(True), "Counter": counter, "Oven": oven, "OvenFire": oven_fire, "Table": table, "Stool": stool,
    "Lamp": lamp(False), "LampOn": lamp(True), "Garland": garland, "GarlandLight": garland_light, "WishingTree": wishing_tree, "Shine": shine, "StallLight": stall_light,
    "SparkGold": firework("#ffc03d"), "SparkRose": firework("#ff5f8f"), "SparkTeal": firework("#3fd6c0"),
}
MIDDLE = {"Shine", "SparkGold", "SparkRose", "SparkTeal"}

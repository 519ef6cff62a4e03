"""The puppet stage, its curtain and its backdrops. Their pivot is the middle of the stage's foot."""
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

WIDE, FLOOR, TOP = 270, -50, -412  # half the width of the stage's opening, and the y of its lower and upper edge
OPENING = box(-WIDE, TOP, WIDE * 2, FLOOR - TOP)


def meadow(d):
    with d.inside(OPENING):
        d.path(OPENING, down("#9fdcff", "#e5f8ff"))
        d.flat(oval(175, -340, 36), "#ffe27a")
        for x, y, s in ((-180, -345, 1), (60, -370, 0.8)):
            with d.placed(x, y, 0, s):
                d.flat(smooth([(-46, 10), (-30, -10), (-6, -20), (20, -12), (44, 10)]), "white", 0.9)
        d.flat(smooth([(-300, -40, 0), (-300, -150), (-120, -190), (60, -140), (300, -180), (300, -40, 0)]), "mint")
        for x, tall in ((-130, 170), (-20, 170), (-75, 130)):
            wide = 21 if tall > 150 else 52
            d.form(box(x - wide, -130 - tall, wide * 2, tall + 10, 3), "blush", 5)
            if tall > 150:
                d.form(polygon([(x - 30, -128 - tall, 3), (x + 30, -128 - tall, 3), (x, -188 - tall, 4)]), "plum", 4)
        d.stamp(box(-8, 0, 16, 16, 2), "blush", [(-112, -274), (-88, -274), (-62, -274), (-38, -274)])
        d.form(box(-95, -182, 40, 62, (20, 20, 0, 0)), "walnut", 3)
        for x in (-130, -20):
            d.flat(box(x - 7, -262, 14, 26, (7, 7, 2, 2)), "#6a4f86")
        d.flat(smooth([(-300, 0, 0), (-300, -110), (-100, -140), (120, -100), (300, -130), (300, 0, 0)]), "leaf")
        for x, y, c in ((110, -96, "coral"), (160, -108, "butter"), (215, -96, "lilac"), (-210, -98, "butter"), (60, -80, "white")):
            d.flat(oval(x, y, 9), c)
            d.flat(oval(x, y, 3.6), "marigold")


def sea(d):
    with d.inside(OPENING):
        d.path(OPENING, down("#ffc9a3", "#fff0cf"))
        d.flat(oval(-110, -220, 62), "#ff9d6e")
        d.flat(box(-300, -200, 600, 220), "ocean")
        d.line(line((120, -190), (120, -362)), "walnut", 9)
        d.form(polygon([(112, -350, 4), (112, -212, 4), (18, -212, 4)]), "white", 4)
        d.form(polygon([(129, -340, 4), (129, -212, 4), (200, -212, 4)]), "coral", 4)
        d.form(smooth([(10, -202, 0), (226, -202, 0), (196, -146), (40, -146)]), "cherry", 6)
        d.stamp(oval(0, 0, 9), "butter", [(72, -176), (118, -176), (164, -176)])
        for y, colour in ((-158, light("ocean", 0.18)), (-118, light("ocean", 0.3)), (-80, light("ocean", 0.45))):
            points = [(-320, 40, 0)] + [(x, y + (14 if i % 2 else -8)) for i, x in enumerate(range(-320, 340, 40))] + [(340, 40, 0)]
            d.flat(smooth(points), colour)
        d.form(smooth([(-210, -104), (-180, -150), (-120, -152), (-84, -122), (-100, -96), (-160, -90)]), "slate", 5)
        d.flat(oval(-116, -126, 5), "ink")


def space(d):
    with d.inside(OPENING):
        d.path(OPENING, down("#2c2f6b", "#6a4f9c"))
        d.stamp(star(0, 0, 7, r=1), "#ffeaa0", [(-230, -380), (-170, -290), (-90, -360), (-10, -300), (70, -385), (130, -320), (230, -360), (240, -230), (-235, -200),
                                              (-40, -220)])
        d.form(oval(-150, -240, 46), "tangerine", 7)
        d.line(smooth([(-222, -222), (-160, -216), (-80, -256)], closed=False), "butter", 9)
        with d.placed(120, -210, 18):
            d.flat(smooth([(-18, 52), (18, 52), (0, 104)]), "marigold")
            for s in (-1, 1):
                d.form(polygon([(s * 24, 16, 3), (s * 52, 58, 4), (s * 20, 50, 3)]), "cherry", 3)
            d.form(smooth([(0, -92, 0.5), (32, -40), (28, 52, 0.2), (-28, 52, 0.2), (-32, -40)]), "white", 6)
            d.form(oval(0, -18, 15), "sky", 3)
        d.flat(smooth([(-300, 0, 0), (-300, -110), (-80, -142), (140, -116), (300, -140), (300, 0, 0)]), "pearl")
        for x, y, r in ((-190, -92, 26), (-40, -104, 18), (90, -86, 30), (210, -100, 18)):
            d.flat(oval(x, y, r, r * 0.4), "stone")


def platform(d):
    """The stage, and its back wall behind the backdrops."""
    d.contact(0, 0, 350, 10)
    d.form(box(-320, -440, 640, 440, 10), "plum", 6)
    d.form(box(-338, -62, 676, 62, 8), "wood", 6)
    d.form(box(-346, -66, 692, 18, 7), "oak", 3)
    for x in range(-270, 300, 90):
        d.form(star(x, -24, 15, 8, r=2), "butter", 2)


def frame(d):
    """The pillars and the roof, in front of the curtain."""
    for s in (-1, 1):
        d.form(box(s * 300 - 30, -424, 60, 372, 8), "raspberry", 6)
        for y in range(-380, -80, 60):
            d.form(heart(s * 300, y, 22), "blush", 2)
    d.form(smooth([(-350, -404, 0.3), (-350, -448), (-200, -452), (-110, -468), (0, -472), (110, -468), (200, -452), (350, -448), (350, -404, 0.3)]), "raspberry", 7)
    for i in range(10):
        d.form(smooth([(-315 + i * 63, -410, 0), (-252 + i * 63, -410, 0), (-262 + i * 63, -384), (-284 + i * 63, -376), (-305 + i * 63, -384)]),
               ("butter", "white")[i % 2], 3)
    d.form(box(-350, -416, 700, 12, 5), "marigold", 3)


def curtain(step):
    """The left half of the curtain, from `step` 0, drawn aside, to 9, closed. The pivot is its upper outer corner."""
    def draw(d):
        width = 52 + (WIDE - 52 + 4) * step / 9
        folds = 6
        each = width / folds
        d.room(0, 0, WIDE + 6, 366)
        foot = 360
        edge = [(0, 0, 0), (width, 0, 0), (width, foot * 0.5), (width - (9 - step) * 1.2, foot - 4, 0.3)]
        shape = smooth(edge + [(0, foot, 0)])
        d.form(shape, "cherry", 4)
        with d.inside(shape):
            for i in range(folds):
                d.flat(box(i * each + each * 0.62, 0, each * 0.38, foot), shade("cherry", 0.3), 0.6)
                d.flat(box(i * each + each * 0.12, 0, each * 0.16, foot), light("cherry", 0.35), 0.5)
            d.flat(box(0, foot - 24, width, 13), "marigold")
        if step < 6:
            d.form(box(-2, 206, width + 3, 13, 6), "marigold", 2)
    return draw


def twinkle(step):
    def draw(d):
        d.room(-42, -42, 84, 84)
        glow = (0, 0.35, 0.75, 1, 0.75, 0.35, 0)[step]
        if glow:
            d.flat(oval(0, 0, 22 + glow * 18), "#fff0a0", 0.16 + glow * 0.2)
        with d.placed(0, 0, glow * 18, 1 + glow * 0.25):
            d.form(star(0, 0, 21, 10, r=3), "#fff2a8" if glow > 0.5 else "marigold", 2.5)
    return draw


def speaker(d):
    """A loudspeaker like a friendly face."""
    d.contact(0, 0, 62, 7)
    d.form(box(-62, -196, 124, 192, 18), "teal", 7)
    d.form(box(-50, -184, 100, 168, 13), "navy", 3)
    for s in (-1, 1):
        d.form(oval(s * 23, -146, 20), "pearl", 3)
        d.flat(oval(s * 23, -146, 9), "ink")
        d.flat(oval(s * 23 - 3, -150, 3), "white")
    d.form(oval(0, -70, 41), "stone", 4)
    d.form(oval(0, -70, 31), "slate", 5)
    d.form(oval(0, -70, 13), "butter", 3)


PICTURES = {"Stage": platform, "StageFrame": frame, "Speaker": speaker, "BackdropCastle": meadow, "BackdropSea": sea, "BackdropSpace": space}
PICTURES |= {f"Curtain{i + 1}": curtain(i) for i in range(10)}
PICTURES |= {f"StageStar{i + 1}": twinkle(i) for i in range(7)}
MIDDLE = {f"StageStar{i + 1}" for i in range(7)}

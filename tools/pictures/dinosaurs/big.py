"""The big dinosaur. It lies on its back, and its belly is a trampoline.

Body, belly and feet share one pivot: the floor below the middle of the belly. Neck, head, tail and arm have their pivot where
they are attached."""
import math

from colours import light, shade
from shapes import heart, line, oval, polygon, smooth

SKIN, BELLY, SPIKE = "#5cb2e8", "butter", "coral"


def spike(d, x, y, turn, size=1.0):
    with d.placed(x, y, turn, size):
        d.form(polygon([(-30, 12, 8), (0, -50, 12), (30, 12, 8)]), SPIKE, 4)


def spots(d, places, colour=SKIN):
    for x, y, r in places:
        d.flat(oval(x, y, r, r * 0.86), shade(colour, 0.1))


def body(d):
    d.contact(0, 0, 490, 16)
    d.form(smooth([(-430, -14, 0.5), (-486, -100), (-456, -204), (-340, -262), (-180, -246), (0, -240), (180, -246), (330, -262), (440, -222), (490, -120), (446, -16, 0.5), (200, 0), (-200, 0)]), SKIN, 16)
    spots(d, ((-430, -150, 22), (-400, -104, 14), (-300, -92, 20), (-254, -66, 11), (70, -76, 24), (122, -98, 13), (20, -56, 12), (410, -150, 26), (440, -100, 15), (300, -70, 17)))
    d.line(line((-130, -44), (-70, -32), (-10, -42)), shade(SKIN, 0.1), 6)


def belly(press):
    """The trampoline. `press` is above 0 while a friend lands on it, and below 0 while it swings back up."""
    def draw(d):
        d.room(-330, -292, 640, 170)
        dip = max(press, 0)
        wide, high, y = 300 + 8 * press, 66 - 5 * press, -200 + 4 * press
        d.form(oval(0, y, wide, high), shade(SKIN, 0.16), 5)
        for i in range(26):
            a = math.radians(i * 360 / 26 + 7)
            x, z = math.cos(a), math.sin(a)
            d.line(line((x * (wide - 6), y + z * (high - 4)), (x * (wide - 26), y + z * (high - 15))), "cream", 5)
        d.form(oval(0, y + 3 * dip, wide - 24, high - 13), BELLY, 4)
        mat = oval(0, y + 3 * dip, wide - 26, high - 15)
        with d.inside(mat):
            for i, shape in enumerate((0.78, 0.55, 0.32)):
                d.path(oval(0, y + 4 - 5 * press * i + 12 * dip * i, (wide - 26) * shape, (high - 15) * shape), light(BELLY, 0.16 + 0.14 * i) if press <= 0 else shade(BELLY, 0.05 * (i + 1) * (0.4 + dip)))
            d.flat(oval(0, y + 6 + 20 * press, 17, 6), shade(BELLY, 0.3))
    return draw


def foot(d, x, y, turn, far=False):
    """Draws a leg that sticks up into the air, with its sole to the front. x and y are the hip."""
    skin = shade(SKIN, 0.1) if far else light(SKIN, 0.08)
    with d.placed(x, y, turn):
        d.form(smooth([(-78, 20), (-66, -60), (-50, -120), (50, -120), (70, -50), (84, 20), (0, 56)]), skin, 8)
        d.form(oval(0, -148, 72, 66), skin, 8)
        for k, toe in enumerate((-50, 0, 50)):
            d.form(oval(toe, -204 + abs(toe) * 0.22, 23, 20), "cream", 3)
        d.flat(oval(0, -140, 50, 42), light("rose", 0.35))
        d.flat(heart(0, -138, 44), "rose")


def feet(kick):
    """The dinosaur's feet. `kick`, from -1 to 1, swings them in opposite directions."""
    def draw(d):
        d.room(-600, -460, 420, 420)
        foot(d, -276, -196, 2 - 12 * kick, True)
        foot(d, -396, -170, -20 + 12 * kick)
    return draw


def arm(d):
    """The arm, which waves. The pivot is its shoulder."""
    d.form(smooth([(-20, 26), (-34, -30), (-60, -84), (-50, -116), (-16, -116), (4, -84), (26, -30), (28, 22), (4, 40)]), light(SKIN, 0.08), 6)
    for x, y in ((-58, -112), (-36, -126), (-12, -120)):
        d.form(oval(x, y, 13, 14), "cream", 2)


def tail(d):
    for x, y, turn, size in ((-92, -74, -52, 0.75), (-146, -122, -66, 0.62), (-166, -186, -84, 0.5)):
        spike(d, x, y, turn, size)
    d.form(smooth([(50, 40, 0.5), (-60, 38), (-140, 2), (-182, -80), (-176, -190), (-130, -236, 0.4), (-112, -216), (-128, -150), (-110, -78), (-50, -42), (50, -70, 0.5)]), SKIN, 9)
    spots(d, ((-60, 0, 15), (-120, -44, 12), (-20, 8, 9)))


def neck(d):
    """The neck, from the shoulders up. The head belongs at the point "head"."""
    for x, y, turn, size in ((100, -90, 72, 0.9), (128, -190, 84, 0.95), (126, -296, 92, 0.9), (98, -396, 108, 0.8)):
        spike(d, x, y, turn, size)
    d.form(smooth([(-96, 110, 0.5), (-84, 0), (-22, -110), (0, -230), (-14, -340), (-50, -430), (20, -486), (80, -430), (112, -320), (122, -190), (92, -60), (30, 120, 0.5)]), SKIN, 12)
    d.flat(smooth([(-84, 90), (-70, 0), (-12, -106), (10, -230), (-4, -340), (-36, -420), (2, -410), (34, -330), (44, -226), (22, -100), (-26, 10), (-36, 100)]), BELLY)
    for y, x, turn in ((-30, -34, -24), (-100, 2, -14), (-176, 22, -4), (-252, 24, 4), (-326, 12, 12)):
        with d.placed(x, y, turn):
            d.line(line((-24, 0), (2, 7), (26, 0)), shade(BELLY, 0.16), 5)
    spots(d, ((84, -130, 15), (88, -250, 12), (62, -20, 17), (74, -360, 11)))
    d.point("head", 14, -450)


def leaf(d, x, y, turn, size, colour="leaf"):
    with d.placed(x, y, turn, size):
        d.form(smooth([(0, 0, 0), (20, -26), (0, -74, 0), (-20, -26)]), colour, 3)
        d.line(line((0, -6), (0.1, -56)), shade(colour, 0.2), 3)


def head(jaw=0.0, mood="calm", mouthful=0.0):
    """The head. `jaw` opens the mouth, from 0 to 1."""
    def draw(d):
        d.room(-252, -280, 390, 360)
        for x, y, turn in ((46, -206, 34), (94, -150, 62)):
            spike(d, x, y, turn, 0.8)
        # The lower jaw and the inside of the mouth, behind the upper jaw
        turn = -jaw * 19
        c, n = math.cos(math.radians(turn)), math.sin(math.radians(turn))
        hinged = [(x * c - y * n, x * n + y * c) for x, y in ((-204, -30), (-150, -6), (-50, 8))]
        if jaw:
            inside = smooth([(10, -40, 0), (-214, -46, 0), (*hinged[0], 0.3), hinged[1], hinged[2], (10, 10, 0)])
            d.flat(inside, shade("raspberry", 0.35))
            with d.inside(inside), d.placed(0, 0, turn):
                d.flat(oval(-96, 0, 78, 24), "rose")
        else:
            d.flat(smooth([(50, -60), (-150, -60), (-204, -50), (-170, -10), (-50, 16), (50, 10)]), shade(SKIN, 0.1))
        with d.placed(0, 0, turn):
            d.form(smooth([(50, -20), (0, 2), (-60, 2), (-150, -12), (-206, -40, 0.5), (-210, -6), (-156, 22), (-56, 32), (50, 30)]), light(SKIN, 0.1), 6)
        if mouthful:
            for x, turn, size in ((-196, -70, 0.8), (-168, -112, 0.95), (-142, -140, 0.7), (-206, -38, 0.7)):
                leaf(d, x, -22 + 20 * jaw, turn, size * mouthful, "leaf" if turn % 4 else "forest")
        d.form(smooth([(74, 6), (98, -70), (88, -150), (30, -206), (-44, -206), (-98, -158), (-150, -130), (-214, -116), (-242, -74), (-222, -38, 0.7), (-140, -26), (-60, -16), (0, 20)]), light(SKIN, 0.06), 10)
        spots(d, ((56, -150, 12), (74, -116, 8), (-8, -186, 9)))
        for x, y in ((-206, -88), (-176, -98)):
            d.flat(oval(x, y, 8, 7), shade(SKIN, 0.42))
        if not jaw:
            d.line(smooth([(-218, -40), (-150, -26), (-80, -22), (-40, -42)], closed=False), shade(SKIN, 0.42), 6)
        else:
            d.stamp(polygon([(-9, 0, 1), (9, 0, 1), (0, 16, 3)]), "white", [(-196, -36), (-160, -30), (-122, -26)])
        d.flat(oval(-14, -58, 30, 19), "rose", 0.6)
        d.form(oval(-40, -124, 50, 50), light(SKIN, 0.2), 4)
        if mood == "glad":
            d.line(line((-76, -112), (-42, -150), (-8, -112)), "ink", 11)
        else:
            d.flat(oval(-42, -124, 36, 38), "white")
            looks = -12 if mood == "up" else 8
            d.flat(oval(-52, -124 + looks, 21, 24), "ink")
            d.flat(oval(-59, -134 + looks, 8), "white")
            d.flat(oval(-46, -114 + looks, 4), "white", 0.7)
    return draw


def lids(shut):
    """The dinosaur's eyelid, drawn over its open eye."""
    def draw(d):
        d.room(-252, -280, 390, 360)
        if shut:
            d.flat(oval(-42, -124, 39, 41), light(SKIN, 0.14))
            d.line(line((-76, -118), (-42, -98), (-8, -118)), "ink", 8)
    return draw


def bed(d):
    """The leaves on which the dinosaur lies, in front of its feet and at its shoulder."""
    for i, x in enumerate(range(-470, 480, 52)):
        side = -1 if i % 2 else 1
        leaf(d, x, 14, side * 38 + (i * 13) % 20 - 10, 0.72 + (i * 7 % 5) * 0.06, ("forest", "leaf", "teal")[i % 3])


def ladder(d):
    """A ladder that leans on the dinosaur's side, to the right."""
    with d.placed(0, 0, 13):
        for y in range(-34, -250, -44):
            d.form(polygon([(-46, y - 9, 6), (46, y - 9, 6), (46, y + 9, 6), (-46, y + 9, 6)]), "cream", 3)
        for x in (-46, 46):
            d.form(polygon([(x - 11, -262, 10), (x + 11, -262, 10), (x + 11, 4, 6), (x - 11, 4, 6)]), "oak", 4)


# How far a landing presses the trampoline down, in each picture of the animation. Below 0, it swings up.
SWING = (0.8, 1, 0.6, -0.3, -0.7, -0.4, 0.2, 0.45, 0.15, -0.2, -0.1, 0)
BREATH = (-0.12, -0.3, -0.46, -0.55, -0.5, -0.34, -0.16, 0)
REACH = ((0.2, "up"), (0.5, "up"), (0.8, "up"), (1, "up"), (1, "up"), (0.7, "up"))
CHEW = (0, 0.35, 0, 0.35, 0, 0.3, 0, 0.25, 0)

PICTURES = {"BigBody": body, "BigArm": arm, "BigTail": tail, "BigNeck": neck, "BigBed": bed, "Ladder": ladder, "BigHead": head(),
            "Leaf": lambda d: leaf(d, 0, 37, 0, 1)}
PICTURES |= {f"Belly{i + 1}": belly(press) for i, press in enumerate(SWING)}
PICTURES |= {f"Breath{i + 1}": belly(press) for i, press in enumerate(BREATH)}
PICTURES |= {f"Feet{i + 1}": feet(kick) for i, kick in enumerate((0, 0.5, 1, 0.5, 0, -0.5, -1, -0.5))}
PICTURES |= {f"HeadReach{i + 1}": head(jaw, mood, 0 if i < 3 else 1) for i, (jaw, mood) in enumerate(REACH)}
PICTURES |= {f"HeadChew{i + 1}": head(jaw, "glad", max(0, 1 - i * 0.14)) for i, jaw in enumerate(CHEW)}
PICTURES |= {f"HeadLaugh{i + 1}": head(jaw, "glad") for i, jaw in enumerate((0.55, 0.8, 1, 0.75))}
PICTURES |= {f"Lids{i + 1}": lids(shut) for i, shut in enumerate((False, True))}

"""The inside of a water lily: its petals are the walls, open to the sky, and its leaves float on the water and are the floor."""
import math

from colours import light, mix, shade
from drawing import down, glow
from home.parts import leaf
from shapes import box, flower, line, oval, smooth

WALL, DEEP = 812, 190


def petal(x, tip, half, base=30):
    return smooth([(x - half * 0.66, base), (x - half, -tip * 0.32), (x - half * 0.8, -tip * 0.62), (x - half * 0.22, -tip * 0.86), (x, -tip, 0.1),
                   (x + half * 0.22, -tip * 0.86), (x + half * 0.8, -tip * 0.62), (x + half, -tip * 0.32), (x + half * 0.66, base)])


def wall(night):
    """Two rows of petals, and above them the sky. 4 units wide."""
    top, low = ("#28306e", "#7a6cc0") if night else ("#a0dff3", "#e9f6f4")
    far = ("#8868c2", "#a184cc", "#b79ad6") if night else ("#f6a0c2", "#f9bfd6", "#fbd3e0")
    near = ("#a67acb", "#c3a2dc", "#d6bfe8") if night else ("#f9b3cf", "#fde2ea", "#fff8f5")

    def draw(d):
        d.slice()
        area = box(-203, -WALL, 406, WALL)
        d.path(area, down(top, low))
        with d.inside(area):
            if night:
                d.stamp(oval(0, 0, 2.6), "#fff6cf", [(-170, -790), (-96, -740), (-30, -796), (44, -764), (118, -792), (178, -736), (-136, -700), (128, -704)])
            else:
                for x, y in ((-118, -746), (96, -772)):
                    for dx, r in ((-34, 15), (-6, 24), (26, 17)):
                        d.flat(oval(x + dx, y - r * 0.3, r + 8, r), "white", 0.75)
            for x in (-400, 0, 400):
                row(d, x, 716, 232, far)
            for x in (-600, -200, 200, 600):
                row(d, x, 600, 226, near)
        d.path(box(-203, -70, 406, 70), down(("#4b8f9c", 0), ("#4b8f9c", 0.2)))
        pebbles(d, night)
    return draw


def row(d, x, tip, half, colours):
    for wider in (16, 10, 5):
        d.path(petal(x, tip + wider, half + wider), mix(colours[0], "plum", 0.35), opacity=0.07)
    shape = petal(x, tip, half)
    d.path(shape, down(*colours))
    with d.inside(shape):
        for bend in (-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84):
            d.line(smooth([(x + bend * half * 0.6, 30), (x + bend * half * 0.9, -tip * 0.32), (x + bend * half * 0.74, -tip * 0.6), (x + bend * half * 0.12, -tip * 0.92)], closed=False),
                   colours[0], 3, 0.3)
        d.path(shape, None, "white", 12, 0.4)


def pebbles(d, night):
    """Smooth white stones between the water and the wall of petals."""
    tint = "#8f92c8" if night else "#eef2f7"
    for i, x in enumerate(range(-200, 201, 40)):
        wide, high = ((27, 15), (22, 11), (25, 18), (23, 13))[i % 5 % 4 if x not in (-200, 200) else 0]
        d.form(oval(x, -high + 3, wide, high), tint if i % 2 == 0 else shade(tint, 0.08), 4, glint=0)


def ground(night):
    """Leaves side by side on the water. 4 units wide."""
    water = ("#253a86", "#3b59a8") if night else ("#62cfd0", "#8be3dc")
    leaves = ("#3f6f96", "#4a7fa2", "#568fae") if night else ("#7fce9a", "#93dba6", "#a6e6b2")

    def draw(d):
        d.slice()
        area = box(-203, -DEEP, 406, DEEP + 2)
        d.path(area, down(*water))
        with d.inside(area):
            d.path(box(-204, -DEEP, 408, 26), down(("#1d5f80", 0.3), ("#1d5f80", 0)))
            for x, y in ((-196, -150), (-4, -151), (204, -150)):
                pad(d, x, y, 93, 19, leaves[0], water[1])
            for x, y in ((-300, -99), (-100, -99), (100, -99), (300, -99)):
                pad(d, x, y, 96, 25, leaves[1], water[1])
            for x, y in ((-200, -40), (0, -40), (200, -40)):
                pad(d, x, y, 97, 30, leaves[2], water[1])
            for x, y in ((-100, -146), (100, -36), (-100, -30)):
                d.line(line((x - 15, y), (x, y - 4), (x + 15, y)), "white", 3, 0.35 if night else 0.8)
            d.flat(flower(-101, -45, 12, 6, 0.4), "lilac" if night else "#fbc4da")
            d.flat(oval(-101, -45, 4), "butter")
        d.path(box(-203, 0, 406, 210), down("#2c4a94", "#22336f") if night else down("#4fbcc6", "#2f8fae"))
        for x, y, r in ((-150, 40, 8), (-70, 70, 5), (10, 34, 6), (90, 62, 9), (160, 30, 5)):
            d.path(oval(x, y, r), None, "white", 2.5, 0.5)
    return draw


def pad(d, x, y, wide, high, colour, water):
    """Draws a leaf on the water, with the notch that water lilies have."""
    d.flat(oval(x + 2, y + 6, wide, high), "#2a6f9c", 0.35)
    d.form(oval(x, y, wide, high), colour, 4, glint=0.12)
    for turn in (20, 70, 120, 165, 205, 250, 335):
        a = math.radians(turn)
        d.line(line((x, y), (x + math.cos(a) * wide * 0.8, y + math.sin(a) * high * 0.8)), light(colour, 0.3), 2.4, 0.6)
    d.flat(smooth([(x, y, 0), (x + wide * 1.02, y + high * 0.02, 0), (x + wide * 0.96, y + high * 0.34, 0)]), water)


def sun(night):
    """The sun with its eyes shut, or at night the moon. 2.3 units wide. The pivot is its middle."""
    def draw(d):
        if night:
            d.path(oval(0, 0, 150), glow("#fff2b8", 0.55))
            d.form(smooth([(30, -92), (-52, -82), (-96, 0), (-52, 82), (30, 92), (-10, 44), (-18, -6), (-4, -56)]), "#ffeeb0", 7)
            d.line(line((-68, -12), (-56, -5), (-44, -12)), "#a8803f", 5)
            d.line(line((-56, 26), (-44, 34), (-31, 28)), "#a8803f", 5)
            d.flat(oval(-66, 10, 10, 7), "coral", 0.5)
            d.room(-115, -115, 230, 230)
            return
        d.path(oval(0, 0, 150), glow("#ffe59a", 0.7))
        for turn in range(0, 360, 30):
            with d.placed(0, 0, turn=turn):
                d.form(smooth([(-15, -82), (0, -114, 0.4), (15, -82)]), "marigold", 3)
        d.form(oval(0, 0, 80), "butter", 8)
        calm(d, 0, 4, 1.9)
        d.room(-115, -115, 230, 230)
    return draw


def lantern(on):
    """A lily bud as a lamp. The pivot is where it hangs."""
    def draw(d):
        d.line(smooth([(0, 0), (7, 36), (-3, 74), (0, 108)], closed=False), "#5aa982", 7)
        if on:
            d.path(oval(0, 166, 140), glow("#ffe0b0", 0.55))
        colour = "#fff0c4" if on else "#e8b7ce"
        for s in (-1, 1):
            d.form(smooth([(s * 6, 104), (s * 52, 130), (s * 66, 182), (s * 42, 220, 0.2), (s * 8, 190)]), light(colour, 0.1) if on else colour, 5)
        d.form(smooth([(0, 100), (38, 134), (38, 190), (0, 236, 0.15), (-38, 190), (-38, 134)]), colour, 6)
        for s in (-1, 0, 1):
            leaf(d, s * 10, 96, 48, 180 - s * 62, "#6cc08e", vein=False)
    return draw


def calm(d, x, y, size=1.0, skin="ink"):
    """Draws a resting face: closed eyes, cheeks and a smile."""
    with d.placed(x, y, scale=size):
        for s in (-1, 1):
            d.line(line((s * 14 - 7, -5), (s * 14, 0), (s * 14 + 7, -5)), skin, 3.4)
            d.flat(oval(s * 25, 7, 6.5, 4.5), "rose", 0.6)
        d.line(line((-6, 8), (0, 12), (6, 8)), skin, 3.2)


def awake(d, x, y, size=1.0):
    """Draws a face with open eyes, cheeks and a smile."""
    with d.placed(x, y, scale=size):
        for s in (-1, 1):
            d.flat(oval(s * 14, -4, 5, 6.6), "ink")
            d.flat(oval(s * 14 - 1.8, -6.6, 1.9), "white")
            d.flat(oval(s * 25, 7, 6.5, 4.5), "rose", 0.6)
        d.line(line((-7, 7), (0, 13), (7, 7)), "ink", 3.2)


def shelf(d):
    """A leaf as a shelf for the wall, 3.4 units wide."""
    d.line(smooth([(-30, 70), (-70, 40), (-84, 6)], closed=False), "#5aa982", 9)
    d.line(smooth([(-30, 70), (40, 44), (84, 6)], closed=False), "#5aa982", 9)
    d.form(smooth([(-176, -14), (-120, -24), (0, -27), (120, -24), (176, -14), (120, 8), (0, 15), (-120, 8)]), "#6cc08e", 5)
    d.flat(smooth([(-166, -15), (-110, -23), (0, -25), (110, -23), (166, -15), (90, -7), (-90, -7)]), "#b3e8bd")
    d.point("top", 0, -16)


def gecko(step):
    """A gecko on the wall, which puts out its tongue from `step` 0 to 3."""
    def draw(d):
        d.line(smooth([(-40, 44), (-74, 66), (-70, 96), (-44, 98)], closed=False), "#5fc2a8", 11)
        for x, y, tx, ty in ((-26, 22, -58, 6), (-10, 40, -22, 74), (14, -8, -10, -40), (30, 10, 58, 32)):
            d.line(line((x, y), (tx, ty)), "#5fc2a8", 10)
            d.flat(oval(tx, ty, 9), "#83d9bd")
        d.form(smooth([(-52, 46), (-30, 8), (10, -22), (34, -6), (22, 26), (-16, 56)]), "#5fc2a8", 5)
        if step:
            d.line(smooth([(54, -52), (74, -66), (70 + step * 16, -66 - step * 14)], closed=False), "coral", 8)
            d.flat(oval(70 + step * 16, -66 - step * 14, 8), "coral")
        d.form(oval(38, -34, 31, 28), "#72d0b4", 5)
        for dx, dy in ((-13, -12), (15, -16)):
            d.form(oval(38 + dx, -34 + dy, 12), "white", 2, glint=0)
            d.flat(oval(41 + dx, -36 + dy, 6), "ink")
        d.line(line((28, -20), (42, -15), (56, -26)), "ink", 3)
        for x, y in ((-22, 30), (-4, 12), (12, 2)):
            d.flat(oval(x, y, 5), "#b9f0dc")
        d.room(-80, -130, 220, 240)
    return draw


PICTURES = {"Wall": wall(False), "WallNight": wall(True), "Ground": ground(False), "GroundNight": ground(True), "Sun": sun(False), "Moon": sun(True), "Lantern": lantern(False), "LanternOn": lantern(True),
            "Shelf": shelf}
PICTURES |= {f"Gecko{step + 1}": gecko(step) for step in range(4)}
MIDDLE = {"Sun", "Moon"}

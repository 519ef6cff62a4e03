"""Pots of clay: four shapes, raw or baked, in four colours, with three painted bands, and in pieces. Colour 0 is the clay's own."""
import math

from colours import light, mix, shade
from shapes import flower, heart, line, oval, polygon, smooth, star

RAW, FIRED = "#d3a27e", "#d98052"
BODIES = (("#d3a27e", FIRED), ("#f2988d", "#ef5f56"), ("#8fd0c6", "#1fa698"), ("#f4d78d", "#ffc02e"))
BANDS = (None, "#fffaf0", "#3b4f9a", "#d94a80")

# Half of each outline from the rim to the foot, as x and height, and the heights at which the three painted bands lie.
SHAPES = {
    "Vase": ([(24, 124), (20, 112), (22, 100), (44, 78), (50, 54), (40, 22), (26, 2)], (84, 59, 32)),
    "Bowl": ([(54, 78), (57, 70), (55, 50), (44, 26), (24, 8), (22, 0)], (63, 44, 25)),
    "Jug": ([(30, 112), (28, 96), (33, 76), (46, 52), (48, 30), (38, 4)], (91, 61, 32)),
    "Cat": ([(34, 84), (45, 76), (49, 54), (47, 28), (36, 2)], (70, 48, 22)),
}


def half_width(points, high):
    for (xa, ya), (xb, yb) in zip(points, points[1:]):
        if yb <= high <= ya:
            return xb + (xa - xb) * (high - yb) / (ya - yb)
    return points[-1][0]


def outline(points):
    right = [(x, -y) for x, y in points]
    right[0], right[-1] = (*right[0], 0.3), (*right[-1], 0.3)
    left = [(-p[0],) + tuple(p[1:]) for p in reversed(right)]
    return smooth(right + [(0, 1)] + left)


def extras(d, name, colour):
    """Draws the handles and ears of a pot, behind its body."""
    if name == "Jug":
        d.line(smooth([(28, -94), (66, -92), (68, -58), (42, -40)], closed=False), shade(colour, 0.2), 13)
        d.line(smooth([(28, -96), (64, -93), (65, -60), (42, -43)], closed=False), colour, 8)
    if name == "Vase":
        for s in (-1, 1):
            d.line(smooth([(s * 20, -106), (s * 44, -112), (s * 46, -88), (s * 40, -78)], closed=False), shade(colour, 0.18), 9)
            d.line(smooth([(s * 20, -107), (s * 43, -112), (s * 44, -90), (s * 40, -80)], closed=False), colour, 5)
    if name == "Cat":
        for s in (-1, 1):
            d.form(smooth([(s * 12, -82, 0.3), (s * 32, -116, 0.4), (s * 45, -72, 0.3)]), colour, 3)
            d.flat(smooth([(s * 22, -86, 0.3), (s * 32, -104, 0.4), (s * 38, -82, 0.3)]), shade(colour, 0.2))


def pot(name, colour, fired):
    points, _ = SHAPES[name]

    def draw(d):
        extras(d, name, colour)
        body = outline(points)
        d.form(body, colour, 8, glint=0.3)
        rim, high = points[0]
        if name != "Cat":
            d.form(oval(0, -high, rim + 4, 8), light(colour, 0.22), 2)
            d.flat(oval(0, -high - 0.6, rim - 2, 4.6), shade(colour, 0.5))
        else:
            face(d, colour)
        if fired:
            d.gleam(smooth([(-points[2][0] * 0.72, -high * 0.66), (-points[2][0] * 0.54, -high * 0.76), (-points[2][0] * 0.44, -high * 0.62), (-points[2][0] * 0.6, -high * 0.4)]), 0.5)
        size(d)
    return draw


def face(d, colour):
    dark = shade(colour, 0.62)
    for s in (-1, 1):
        d.line(line((s * 17 - 7, -64), (s * 17, -70), (s * 17 + 7, -64)), dark, 4)
    d.flat(smooth([(-5, -56), (5, -56), (0, -50)]), dark)
    d.line(line((-8, -46), (-3, -44), (0, -50), (3, -44), (8, -46)), dark, 2.6)


def size(d):
    """Gives all pictures of pots the same size, so that a pot keeps its place while it changes."""
    d.room(-56, -80, 112, 80)


def pattern(d, kind, colour, half):
    """Draws one of three patterns, along the middle of a band."""
    if kind == 0:
        d.line(smooth([(-half - 8 + i * 9, 5 if i % 2 else -5) for i in range(int((half + 8) * 2 / 9) + 2)], closed=False), colour, 5)
    elif kind == 1:
        shapes = [i * 16 for i in range(-5, 6)]
        d.stamp(oval(0, 0, 5), colour, [(x, 0) for x in shapes])
        d.line(line((-70, -9), (70, -8.9)), colour, 2.4)
        d.line(line((-70, 9), (70, 9.1)), colour, 2.4)
    else:
        d.stamp(heart(0, 0, 15), colour, [(i * 19, 0) for i in range(-4, 5)])


def band(name, which, kind, colour):
    points, heights = SHAPES[name]

    def draw(d):
        high = heights[which]
        with d.inside(outline(points)):
            with d.placed(0, -high):
                pattern(d, kind, colour, half_width(points, high))
        size(d)
    return draw


def lump(kind):
    """A lump of soft clay."""
    rows = (
        [(-50, -8), (-46, -34), (-18, -56), (16, -50), (44, -36), (50, -8), (20, 1), (-22, 1)],
        [(-46, -8), (-50, -30), (-26, -44), (2, -62), (30, -46), (48, -24), (44, -4), (0, 2)],
        [(-52, -8), (-40, -40), (-8, -48), (14, -60), (40, -40), (52, -12), (30, 1), (-26, 1)],
    )

    def draw(d):
        d.form(smooth(rows[kind]), RAW, 9, glint=0.3)
        for x, y, w in ((-22, -22, 16), (12, -34, 14), (20, -14, 12)):
            d.line(line((x - w / 2, y), (x, y + 4), (x + w / 2, y)), shade(RAW, 0.2), 4, 0.6)
        d.gleam(smooth([(-36, -28), (-24, -42), (-10, -46), (-22, -36)]), 0.4)
    return draw


def growing(name, step):
    """The clay between lump and pot, with the traces of two hands. `step` goes from 0 to 3."""
    points, _ = SHAPES[name]
    t = (0.12, 0.38, 0.64, 0.86)[step]

    def draw(d):
        wobble = (5, -6, 4, -2)[step]
        high = points[0][1]
        grown = []
        for i, (x, y) in enumerate(points):
            k = i / (len(points) - 1)
            lx, ly = 22 + 30 * math.sin(math.pi * min(1, 0.2 + k * 0.8) * 0.9), 52 * (1 - k)
            grown.append((lx + (x - lx) * t, ly + (y - ly) * t))
        right = [(x + wobble * (y / high), -y) for x, y in grown]
        left = [(-x + wobble * (y / high), -y) for x, y in reversed(grown)]
        d.form(smooth(right + [(0, 1)] + left), RAW, 8, glint=0.3)
        for i in range(3):
            y = -high * t * (0.25 + i * 0.22) - 6
            d.line(line((-24 + wobble, y), (wobble, y + 5), (24 + wobble, y)), shade(RAW, 0.2), 4, 0.6)
        size(d)
        d.room(-56, -high - 9, 112, high + 9)  # as high as the finished pot, so that a finger can also touch the clay up there
    return draw


def broken(name, colour):
    """A broken pot: clean, round pieces that couldn't cut anybody."""
    def draw(d):
        dark = shade(colour, 0.34)
        d.flat(smooth([(-30, -34, 0.4), (-4, -48, 0.3), (34, -32, 0.4), (20, -4), (-20, -4)]), dark)
        for x, y, turn, points in (
                (-26, -4, -12, [(-26, 2), (-28, -26, 0.4), (-8, -40, 0.4), (4, -18, 0.4), (20, -12, 0.5), (18, 3)]),
                (24, -3, 14, [(-20, 3), (-18, -18, 0.4), (-4, -24, 0.4), (8, -44, 0.4), (26, -24, 0.5), (22, 3)]),
                (0, 0, 4, [(-15, 2), (-12, -14, 0.5), (4, -20, 0.4), (16, -6, 0.5), (12, 3)])):
            with d.placed(x, y, turn):
                d.form(smooth(points), colour, 4, glint=0.3)
        if name == "Cat":
            d.line(line((-34, -24), (-28, -28), (-22, -24)), shade(colour, 0.6), 3.5)
        else:
            d.flat(star(28, -20, 6, 3), light(colour, 0.6), 0.8)
        d.flat(oval(-54, -2, 5, 4), colour)
        d.flat(oval(56, -2, 4, 3), colour)
    return draw


def pictures():
    table = {f"Lump{i + 1}": lump(i) for i in range(3)}
    for name in SHAPES:
        for i, (raw, fired) in enumerate(BODIES):
            table |= {f"{name}Raw{i}": pot(name, raw, False), f"{name}Baked{i}": pot(name, fired, True), f"{name}Broken{i}": broken(name, fired)}
        for step in range(4):
            table[f"{name}Grows{step + 1}"] = growing(name, step)
        for which, place in enumerate(("Top", "Middle", "Bottom")):
            for kind in range(3):
                for i, colour in enumerate(BANDS[1:], 1):
                    table[f"{name}{place}{kind + 1}Paint{i}"] = band(name, which, kind, colour)
    return table


PICTURES = pictures()

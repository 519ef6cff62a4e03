"""Sand to scoop, the castle that grows from it, and the spot where something is buried."""
from colours import light, mix, shade
from drawing import down
from shapes import box, flower, heart, line, oval, polygon, smooth, star

SAND = "#efbf74"


def heap(d):
    d.contact(0, 2, 170, 13)
    hill = smooth([(-170, 0, 0.2), (-110, -50), (-50, -108), (10, -124), (66, -92), (120, -40), (170, 0, 0.2)])
    d.form(hill, SAND, 10)
    with d.inside(hill):
        for i in range(24):
            d.flat(oval(-130 + (i * 97) % 260, -100 + (i * 31) % 98, 4, 3), shade(SAND, 0.2), 0.6)
    d.form(star(-78, -36, 17, 8, 5, r=5), "coral", 3)


def block(d, x, width, high, merlons, y=0):
    wall = polygon([(x - width / 2, y - high, 3), (x + width / 2, y - high, 3), (x + width / 2 + 7, y, 5), (x - width / 2 - 7, y, 5)])
    d.form(wall, SAND, 9)
    step = width / (merlons * 2 - 1)
    for i in range(merlons):
        d.form(box(x - width / 2 + i * 2 * step, y - high - step * 0.9, step, step + 5, 4), SAND, 4)


def pointed(d, x, y, width, high, colour):
    """A roof in the shape of a shell, with a flag."""
    d.line(line((x, y - high), (x, y - high - 48)), "walnut", 6)
    d.form(polygon([(x + 3, y - high - 48, 3), (x + 46, y - high - 34, 4), (x + 3, y - high - 18, 3)]), colour, 3)
    d.form(polygon([(x, y - high, 9), (x + width / 2, y, 7), (x - width / 2, y, 7)]), light(colour, 0.15), 6)
    for s in (-0.4, 0, 0.4):
        d.line(line((x, y - high + 12), (x + width * s, y - 5)), "white", 4, 0.6)


def window(d, x, y):
    d.flat(box(x - 13, y - 40, 26, 40, (13, 13, 2, 2)), shade(SAND, 0.5))
    d.flat(box(x - 17, y - 2, 34, 7, 3), light(SAND, 0.5))


def castle(stage):
    """The sandcastle. `stage` 0 is an outline of shells; 5 is a palace higher than a house door."""
    def draw(d):
        d.contact(0, 3, 250, 15)
        d.form(smooth([(-260, 2, 0.2), (-200, -15), (0, -21), (200, -15), (260, 2, 0.2)]), shade(SAND, 0.08), 4)
        if stage == 0:
            for i, colour in enumerate(("coral", "white", "rose", "white", "marigold", "white", "teal")):
                x = -190 + i * 63
                d.form(smooth([(x - 17, -10), (x - 13, -27), (x, -34), (x + 13, -27), (x + 17, -10), (x, -5)]), colour, 3)
            d.line(line((0, -18), (0, -100)), "oak", 7)
            d.form(polygon([(3, -100, 3), (52, -84, 5), (3, -66, 3)]), "coral", 3)
            return
        if stage >= 4:
            block(d, 0, 150, 390, 3)
            window(d, 0, -286)
            d.form(heart(0, -232, 34), "rose", 3)
        if stage >= 3:
            for s in (-1, 1):
                block(d, s * 118, 92, 272, 2)
                window(d, s * 118, -182)
        if stage >= 2:
            for s in (-1, 1):
                block(d, s * 196, 92, 178, 2)
                window(d, s * 196, -96)
        block(d, 0, 310, 118, 6)
        gate = box(-42, -92, 84, 92, (42, 42, 3, 3))
        d.form(box(-54, -104, 108, 104, (54, 54, 3, 3)), light(SAND, 0.3), 4)
        d.path(gate, down(shade(SAND, 0.65), shade(SAND, 0.45)))
        d.stamp(flower(0, 0, 12, 5, 0.3), "white", [(-118, -58), (118, -58), (-82, -30), (82, -30)])
        if stage >= 5:
            pointed(d, 0, -404, 176, 130, "coral")
            for s, colour in ((-1, "teal"), (1, "marigold")):
                pointed(d, s * 118, -284, 112, 92, colour)
                pointed(d, s * 196, -190, 112, 84, "rose" if s < 0 else "lilac")
            for s in (-1, 1):
                d.form(star(s * 84, -92, 15, 7, 5, r=4), "coral", 2)
    return draw


def hole(stage):
    """Where the treasure is buried. `stage` 0: a cross of sticks. 1 and 2: a hole that shows more and more of the chest's lid.
    3: the empty hole."""
    def draw(d):
        if stage == 0:
            d.flat(oval(0, -20, 96, 26), shade(SAND, 0.12), 0.7)
            for a, b in (((-50, -36), (50, -4)), ((50, -36), (-50, -4))):
                d.line(line((a[0], a[1] + 4), (b[0], b[1] + 4)), shade("cherry", 0.4), 17)
                d.line(line(a, b), "cherry", 15)
            return
        wide = 70 + stage * 26
        d.form(smooth([(wide * 0.7, -8, 0.3), (wide * 0.95, -50), (wide * 1.25, -62 - stage * 8), (wide * 1.6, -40), (wide * 1.8, 0, 0.3)]), SAND, 6)
        d.form(oval(0, -20, wide + 12, 20 + stage * 5), light(SAND, 0.25), 4)
        d.path(oval(0, -20, wide, 14 + stage * 5), down(shade(SAND, 0.72), shade(SAND, 0.5)))
        if stage < 3:
            half, top = (52, -48) if stage == 1 else (78, -76)
            d.form(smooth([(-half, -10, 0.2), (-half * 0.95, top * 0.75), (0, top), (half * 0.95, top * 0.75), (half, -10, 0.2)]), "wood", 4)
            for s in (-1, 1):
                d.line(line((s * half * 0.62, top * 0.84), (s * half * 0.62, -16)), "butter", 9)
            d.form(box(-11, -28, 22, 20, 6), "marigold", 3)
    return draw


def treasure(d):
    """The open treasure chest. Things can lie in it."""
    d.form(smooth([(-94, -96, 0.2), (-90, -152), (0, -176), (90, -152), (94, -96, 0.2)]), shade("wood", 0.15), 6)
    d.path(smooth([(-80, -96, 0.2), (-76, -144), (0, -162), (76, -144), (80, -96, 0.2)]), down(shade("plum", 0.3), "plum"))
    for x in (-58, 58):
        d.line(line((x, -98), (x, -158)), "butter", 9)
    d.path(box(-90, -98, 180, 40), shade("walnut", 0.5))
    for i in range(13):
        d.form(oval(-72 + i * 12, -76 - (i * 7) % 13, 13), "butter" if i % 3 else "marigold", 3)
    d.point("inside", 0, -76)


def treasure_front(d):
    d.form(box(-98, -70, 196, 70, (5, 5, 12, 12)), "wood", 7)
    for x in (-62, 62):
        d.form(box(x - 8, -70, 16, 70, 3), "butter", 3)
    d.form(box(-98, -74, 196, 13, 5), "butter", 3)
    d.form(box(-15, -62, 30, 34, 8), "marigold", 3)
    d.flat(oval(0, -48, 5), "ink")
    d.form(smooth([(-120, 6, 0.2), (-104, -15), (-40, -22), (30, -15), (106, -20), (124, 6, 0.2)]), SAND, 5)


PICTURES = {"Heap": heap, **{f"Castle{i}": castle(i) for i in range(6)}, **{f"Hole{i}": hole(i) for i in range(4)},
            "Treasure": treasure, "TreasureFront": treasure_front}

"""Furniture of the city: throne, organ, table, bed, and the rock with the trident."""
from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star

TUBES = ("coral", "marigold", "butter", "leaf", "sky", "lilac", "rose")


def scallop(d, x, y, wide, high, colour, depth=12):
    """A shell that stands upright on its hinge."""
    top = [(x + wide * a, y - high * b) for a, b in ((-0.5, 0.5), (-0.47, 0.74), (-0.36, 0.84), (-0.3, 0.94), (-0.14, 0.95), (0, 1), (0.14, 0.95), (0.3, 0.94), (0.36, 0.84), (0.47, 0.74), (0.5, 0.5))]
    shell = smooth([(x - wide * 0.16, y, 0.2)] + top + [(x + wide * 0.16, y, 0.2)])
    d.form(shell, colour, depth)
    with d.inside(shell):
        for a, b in ((-0.48, 0.64), (-0.33, 0.9), (-0.12, 0.98), (0.12, 0.98), (0.33, 0.9), (0.48, 0.64)):
            d.line(line((x + wide * a * 0.16, y), (x + wide * a, y - high * b)), light(colour, 0.5), wide * 0.024, 0.8)


def foot(d):
    """The throne's base of three steps. A star-shaped button in front of it turns the throne."""
    d.contact(0, 4, 230, 16)
    for y, half, colour in ((0, 226, "mint"), (-34, 190, "cream"), (-66, 158, "mint")):
        d.form(box(-half, y - 36, half * 2, 38, 13), colour, 7)


def throne(d):
    foot(d)
    scallop(d, 0, -110, 340, 400, "coral")
    d.form(star(0, -500, 38, 19, 5, r=6), "butter", 4)
    for s in (-1, 1):
        d.form(box(s * 112 - 22, -196, 44, 100, 18), "marigold", 6)
        d.form(oval(s * 112, -204, 32), "butter", 5)
    d.form(box(-106, -156, 212, 60, 24), "raspberry", 8)
    d.point("seat", 0, -148)


def golden_ball(d):
    foot(d)
    scallop(d, 0, -110, 340, 400, "lilac")
    d.path(oval(0, -250, 190), glow("butter", 0.8))
    d.form(smooth([(-80, -100, 0.2), (-40, -140), (-70, -172, 0.3), (70, -172, 0.3), (40, -140), (80, -100, 0.2)]), "teal", 6)
    d.form(oval(0, -262, 104), "marigold", 16, glint=0.6)
    for x, y, r in ((-40, -300, 18), (-58, -268, 8)):
        d.gleam(oval(x, y, r), 0.75)
    for s in (-1, 1):
        d.flat(oval(s * 32, -264, 10, 13), "ink")
        d.flat(oval(s * 32 - 4, -270, 4), "white")
        d.flat(oval(s * 58, -240, 13, 9), "coral", 0.6)
    d.line(line((-18, -238), (0, -224), (18, -238)), "ink", 6)


def star_button(d):
    d.form(oval(0, 0, 42), "raspberry", 6)
    d.form(star(0, 1, 32, 16, 5, r=5), "butter", 4)


def organ(d):
    """An organ whose tubes are corals. A fish lives in each."""
    d.contact(0, 4, 330, 18)
    for i, colour in enumerate(TUBES):
        x, high = -258 + i * 86, tube_height(i)
        d.form(smooth([(x - 30, -60, 0.1), (x - 28, -high * 0.5), (x - 38, -high, 0.3), (x + 38, -high, 0.3), (x + 28, -high * 0.5), (x + 30, -60, 0.1)]), colour, 8)
        d.form(oval(x, -high, 42, 15), light(colour, 0.4), 3)
        d.flat(oval(x, -high + 1, 28, 8.5), shade(colour, 0.55))
        for y in range(120, int(high) - 50, 70):
            d.flat(oval(x + (9 if y % 4 else -9), -y, 7), light(colour, 0.45), 0.85)
    d.form(smooth([(-330, -92, 0.3), (-160, -112), (0, -104), (160, -112), (330, -92, 0.3), (316, -10, 0.4), (0, 6), (-316, -10, 0.4)]), mix("mint", "teal", 0.25), 12)
    for i, colour in enumerate(TUBES):
        d.form(flower(-258 + i * 86, -50, 27, 5, 0.24), colour, 4)
        d.flat(oval(-258 + i * 86, -50, 8), "cream")


def tube_height(i):
    return 300 + (3 - abs(3 - i)) * 78


def organ_fish(colour):
    """A fish that looks out of its tube while it sings. The pivot is the tube's opening."""
    def draw(d):
        d.form(smooth([(-26, 0, 0.2), (-31, -46), (0, -84), (31, -46), (26, 0, 0.2)]), light(colour, 0.2), 5)
        d.form(smooth([(-8, -78), (0, -112, 0.3), (14, -80)]), colour, 3)
        for s in (-1, 1):
            d.form(smooth([(s * 28, -36), (s * 54, -54, 0.3), (s * 50, -18, 0.3)]), colour, 3)
            d.flat(oval(s * 12, -50, 5.5, 7), "ink")
            d.flat(oval(s * 12 - 2, -53, 2.2), "white")
        d.flat(oval(0, -26, 9, 11), shade("cherry", 0.5))
    return draw


def table(d):
    """A table laid for a feast. Two friends fit behind it."""
    d.contact(0, 4, 300, 16)
    for x in (-210, 210):
        d.form(smooth([(x - 60, 0, 0.3), (x - 26, -60), (x - 46, -126, 0.3), (x + 46, -126, 0.3), (x + 26, -60), (x + 60, 0, 0.3)]), "mint", 8)
    d.form(smooth([(-306, -154, 0.2), (306, -154, 0.2), (296, -96), (236, -70), (178, -98), (118, -70), (60, -98), (0, -70), (-60, -98), (-118, -70), (-178, -98), (-236, -70), (-296, -96)]), "blush", 7)
    d.form(box(-320, -170, 640, 32, 15), "cream", 5)
    for x in (-236, -118, 0, 118, 236):
        d.form(heart(x, -104, 22), "coral", 2)


def bench(d):
    """Two big shells to sit on, behind the table."""
    for x in (-126, 126):
        scallop(d, x, 0, 200, 270, "lilac" if x < 0 else "sky", 9)


def bed(d):
    """A bed in an open clam. The friend's head lies on the left."""
    d.contact(0, 4, 300, 18)
    scallop(d, 0, -40, 560, 380, "rose", 14)
    d.form(smooth([(-292, -130, 0.2), (0, -152), (292, -130, 0.2), (250, -20), (120, 6), (-120, 6), (-250, -20)]), light("rose", 0.35), 12)
    d.form(box(-252, -160, 504, 50, 24), "white", 6, glint=0)
    d.form(box(-246, -190, 130, 56, 26), "butter", 6)
    d.point("pillow", -190, -168)


def bed_front(d):
    """The front of the bed: a blanket of seaweed, and the clam's lip."""
    d.form(smooth([(-70, -196, 0.4), (80, -212), (250, -176, 0.4), (262, -110, 0.3), (90, -92), (-70, -104, 0.3)]), "teal", 9)
    for x, y in ((0, -160), (90, -170), (180, -150), (46, -124), (140, -126)):
        d.form(star(x, y, 16, 8, 5, r=4), "butter", 2)
    edge = [(-300, -134, 0.3), (-225, -104), (-150, -126), (-75, -98), (0, -120), (75, -98), (150, -126), (225, -104), (300, -134, 0.3), (262, -24), (120, 8), (-120, 8), (-262, -24)]
    d.form(smooth(edge), "rose", 12)
    for s in (-1, 1):
        d.line(line((s * 52 - 15, -46), (s * 52, -36), (s * 52 + 15, -46)), "ink", 6)
    d.line(line((-12, -30), (0, -23), (12, -30)), "ink", 5)


def rock(d):
    """The rock in which the golden trident is stuck."""
    d.contact(0, 4, 180, 15)
    stone = smooth([(-176, 0, 0.3), (-168, -90), (-110, -160), (-34, -190), (50, -184), (126, -140), (172, -70), (180, 0, 0.3)])
    colour = mix("lilac", "slate", 0.35)
    d.form(stone, colour, 14)
    for x, y, r in ((-96, -70, 22), (96, -60, 28), (60, -126, 14)):
        d.flat(oval(x, y, r, r * 0.65), light(colour, 0.3), 0.6)
    d.flat(oval(6, -180, 34, 9), shade(colour, 0.5))
    for s in (-1, 1):
        d.flat(oval(s * 30, -86, 8, 10), "ink")
        d.flat(oval(s * 30 - 3, -90, 3), "white")
    d.line(line((-14, -62), (0, -52), (14, -62)), "ink", 5)
    for x, colour in ((-140, "coral"), (146, "butter")):
        for turn, high in ((-36, 44), (0, 62), (32, 48)):
            with d.placed(x, 0, turn):
                d.line(line((0, 0), (3, -high / 2), (0, -high)), colour, 14)


def rock_front(d):
    """The front edge of the cleft that holds the trident."""
    d.form(smooth([(-46, -186, 0.4), (-20, -172), (6, -168), (32, -172), (58, -186, 0.4), (50, -150), (6, -136), (-40, -150)]), light(mix("lilac", "slate", 0.35), 0.25), 4, glint=0.1)


def spring(tall):
    """An underwater spring: a small chimney that blows bubbles."""
    def draw(d):
        d.contact(0, 4, 130, 13)
        chimney(d, tall)
    return draw


def chimney(d, tall):
    colour, top = mix("coral", "plum", 0.35), -150 * tall
    d.form(smooth([(-138, 0, 0.3), (-100, top * 0.46), (-74, top, 0.3), (74, top, 0.3), (100, top * 0.46), (138, 0, 0.3)]), colour, 12)
    d.form(oval(0, top, 78, 21), light(colour, 0.35), 4)
    d.flat(oval(0, top + 1, 58, 13), "#6b2c5c")
    for s in (-1, 1):
        d.flat(oval(s * 26, top * 0.56, 8, 10), "ink")
        d.flat(oval(s * 26 - 3, top * 0.56 - 4, 3), "white")
        d.flat(oval(s * 50, top * 0.44, 11, 8), "coral", 0.8)
    d.form(oval(0, top * 0.37, 13, 15), shade("cherry", 0.5), 2)


PICTURES = {"Throne": throne, "GoldenBall": golden_ball, "StarButton": star_button, "Organ": organ, **{f"OrganFish{i + 1}": organ_fish(c) for i, c in enumerate(TUBES)},
            "Table": table, "Bench": bench, "Bed": bed, "BedFront": bed_front, "Rock": rock, "RockFront": rock_front, "Spring": spring(1), "SpringUp": spring(1.14), "SpringDown": spring(0.8)}

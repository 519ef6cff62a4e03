"""Benches, a trunk and wall decoration for each floor. All seats are as high as that of the bench in the street."""
from colours import light, shade
from home.parts import board, cushion, leaf, leg, top
from house1.surprises import cuckoo_clock, hiding_picture, misty_mirror
from playable.doors import frames
from shapes import box, flower, heart, line, oval, smooth, star
from world.hiding import eyes

SEAT = -82


def garden_bench(d):
    """A bench of white iron, with a rose that grows through its back."""
    d.contact(0, 0, 150, 9)
    for s in (-1, 1):
        d.line(smooth([(s * 132, -2), (s * 122, -40), (s * 130, -78), (s * 128, -120), (s * 112, -150)], closed=False), "white", 12)
        d.line(smooth([(s * 130, -92), (s * 150, -116), (s * 138, -134), (s * 124, -120)], closed=False), "white", 9)
    d.line(smooth([(-118, -146), (-60, -172), (0, -180), (60, -172), (118, -146)], closed=False), "white", 12)
    for x in range(-90, 91, 30):
        d.line(line((x, SEAT), (x, -172 + abs(x) * 0.2)), "pearl", 6)
    d.line(smooth([(-120, -100), (-70, -132), (-20, -112), (36, -140), (96, -118)], closed=False), "forest", 6)
    for x, y, turn in ((-88, -122, -30), (-42, -122, 30), (8, -126, -40), (62, -132, 40)):
        leaf(d, x, y, 26, turn)
    for x, y, colour in ((-66, -134, "rose"), (22, -138, "butter"), (88, -124, "rose")):
        d.form(flower(x, y, 15), colour, 3)
        d.flat(oval(x, y, 5), "cream")
    top(d, -148, SEAT, 296, "teal", 14, 12)
    d.point("seat", 0, -74)


def boutique_bench(d):
    """A round, soft bench, as in a hat shop."""
    d.contact(0, 0, 150, 9)
    for x in (-118, -40, 40, 118):
        leg(d, x, -46, 46, "marigold", 13, 0.5)
    d.form(smooth([(-146, -60, 0.4), (-142, -140), (-96, -170), (-48, -150), (0, -182), (48, -150), (96, -170), (142, -140), (146, -60, 0.4)]), "raspberry", 7)
    for x in (-94, 0, 94):
        d.flat(heart(x, -124, 26), light("raspberry", 0.35))
    cushion(d, -150, SEAT + 2, 300, 42, "rose", 6)
    d.point("seat", 0, -74)


def party_bench(d):
    """A bench painted like a rainbow."""
    d.contact(0, 0, 150, 9)
    for x in (-112, 112):
        leg(d, x, -156, 156, "white", 18)
    for y, colour in ((-162, "coral"), (-136, "butter"), (-110, "sky")):
        board(d, -148, y, 296, 21, colour, 9, grain=False)
    top(d, -152, SEAT, 304, "leaf", 14, 12)
    for x in (-112, 112):
        d.form(star(x, -172, 20, 10, r=4), "marigold", 3)
    d.point("seat", 0, -74)


def trunk_body(d):
    d.form(box(-112, -96, 224, 96, 12), "plum", 7)
    d.stamp(star(0, 0, 10, 5, r=1), "butter", [(-58, -62), (-18, -34), (24, -66), (62, -30)])
    for x in (-94, 94):
        d.form(box(x - 13, -98, 26, 98, 6), "marigold", 3)


def trunk_lid(d, lift):
    d.form(smooth([(-118, -94 - lift, 0.15), (-116, -136 - lift, 0.6), (0, -158 - lift), (116, -136 - lift, 0.6), (118, -94 - lift, 0.15)]), light("plum", 0.12), 7)
    d.form(box(-118, -106 - lift, 236, 16, 7), "marigold", 3)
    d.form(star(0, -126 - lift, 19, 9, r=4), "butter", 3)


def trunk(lift, look=None):
    """A magician's trunk, in which somebody may hide. `lift` raises its lid."""
    def draw(d):
        d.contact(0, 0, 122, 8)
        if lift:
            d.flat(box(-108, -100 - lift, 216, lift + 16, 4), "#2a1c44")
            eyes(d, 0, -92 - lift / 2, look, 0.9)
        trunk_body(d)
        trunk_lid(d, lift)
        d.room(-124, -210, 248, 214)
    return draw


def trunk_open(d):
    d.contact(0, 0, 122, 8)
    d.form(smooth([(-114, -92, 0.2), (-108, -180, 0.5), (0, -204), (108, -180, 0.5), (114, -92, 0.2)]), light("plum", 0.12), 6)
    d.flat(smooth([(-102, -96, 0.2), (-97, -170, 0.5), (0, -190), (97, -170, 0.5), (102, -96, 0.2)]), shade("raspberry", 0.15))
    d.stamp(star(0, 0, 9, 4, r=1), "butter", [(-64, -134), (-20, -160), (30, -136), (70, -158)])
    d.flat(box(-108, -108, 216, 40, 5), "#2a1c44")


def trunk_front(d):
    trunk_body(d)
    d.form(box(-116, -102, 232, 16, 7), "marigold", 3)


def garden_clock(part):
    return cuckoo_clock(part, "white", "teal", "raspberry", "butter")


def hat(d):
    d.form(oval(0, -30, 44, 10), "plum", 3)
    d.form(smooth([(-26, -32, 0.2), (-22, -66), (0, -74), (22, -66), (26, -32, 0.2)]), "plum", 4)
    d.line(line((-25, -40), (0, -36), (25, -40)), "butter", 7)
    d.form(heart(18, -48, 17), "cherry", 2)


def hat_picture(part):
    return hiding_picture(part, "raspberry", ("#fff3dc", "#ffd9dd"), hat)


def heart_mirror(part):
    glass = misty_mirror(part)

    def draw(d):
        for x, y in ((-40, -62), (40, -62), (-44, 62), (44, 62), (0, -78), (0, 78)):
            d.form(heart(x * 1.25, y, 32), "raspberry", 3)
        glass(d)
    return draw


PICTURES = {**frames("GardenClock", 4, garden_clock), **frames("HatPicture", 5, hat_picture), **frames("HeartMirror", 5, heart_mirror),
            "BenchGarden": garden_bench, "BenchBoutique": boutique_bench, "BenchParty": party_bench,
            "TrunkShut": trunk(0), "TrunkPeep": trunk(26, 0), "TrunkPeepLeft": trunk(34, -1), "TrunkPeepRight": trunk(34, 1),
            "TrunkOpen": trunk_open, "TrunkFront": trunk_front}

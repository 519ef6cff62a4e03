"""School bags, each with a face, and a very large one in which somebody hides. Things in a bag show above its upper edge."""
from colours import light, shade
from shapes import box, line, oval, polygon, smooth, star


def eyes(d, y=-62, apart=17, white=False):
    for s in (-1, 1):
        if white:
            d.flat(oval(s * apart, y, 9, 10), "white")
        d.flat(oval(s * apart, y, 5, 6), "ink")
        d.flat(oval(s * apart - 1.6, y - 2.2, 1.8), "white")


def smile(d, y=-50, wide=8):
    d.line(line((-wide, y), (0, y + 7), (wide, y)), "ink", 3.4)


def pocket(d, colour):
    d.form(box(-31, -36, 62, 29, (6, 6, 14, 14)), light(colour, 0.3), 3)
    d.line(line((-24, -28), (24, -27.9)), shade(colour, 0.2), 3)
    d.form(oval(0, -26, 4.5), "butter", 1)


def bag(colour, ears, face):
    def draw(d):
        # A handle, as friends carry bags in the hand and not on the back.
        handle = smooth([(-25, -84), (-23, -122), (0, -139), (23, -122), (25, -84)], closed=False)
        d.line(handle, shade(colour, 0.34), 12)
        d.line(handle, shade(colour, 0.16), 7)
        ears(d, colour)
        d.form(smooth([(-42, -68), (-30, -92), (0, -97), (30, -92), (42, -68), (45, -24), (38, -3), (0, 0), (-38, -3), (-45, -24)]), colour, 6)
        face(d, colour)
        pocket(d, colour)
    return draw


def round_ears(d, colour):
    for s in (-1, 1):
        d.form(oval(s * 29, -92, 15), colour, 3)
        d.flat(oval(s * 29, -91, 7), light(colour, 0.5))


def pointed_ears(d, colour):
    for s in (-1, 1):
        d.form(polygon([(s * 40, -112, 6), (s * 42, -70, 5), (s * 8, -90, 5)]), colour, 3)
        d.flat(polygon([(s * 36, -101, 4), (s * 37, -80, 3), (s * 20, -90, 3)]), light(colour, 0.5))


def long_ears(d, colour):
    for s in (-1, 1):
        with d.placed(s * 20, -86, s * 12):
            d.form(oval(0, -18, 11, 27), colour, 3)
            d.flat(oval(0, -18, 5, 18), "blush")


def frog_eyes(d, colour):
    for s in (-1, 1):
        d.form(oval(s * 24, -94, 16), colour, 3)
        d.flat(oval(s * 24, -96, 10), "white")
        d.flat(oval(s * 24, -95, 5.5), "ink")


def feelers(d, _):
    for s in (-1, 1):
        d.line(line((s * 12, -90), (s * 18, -108), (s * 29, -113)), "ink", 4)
        d.form(oval(s * 30, -113, 6), "coral", 1.5)


def fin(d, colour):
    for s in (-1, 1):
        d.form(smooth([(0, -92, 0), (s * 8, -112), (s * 36, -117, 0.3), (s * 26, -97)]), colour, 3)


def spikes(d, _):
    for x, y, turn in ((-30, -88, -26), (0, -95, 0), (30, -88, 26)):
        with d.placed(x, y, turn):
            d.form(polygon([(0, -24, 4), (13, 4, 3), (-13, 4, 3)]), "butter", 2)


def bear(d, colour):
    d.flat(oval(0, -51, 17, 12), light(colour, 0.55))
    eyes(d, -66)
    d.flat(oval(0, -57, 6, 4), "ink")
    smile(d, -51, 6)


def frog(d, _):
    d.line(line((-22, -64), (0, -48), (22, -64)), "ink", 3.6)
    for s in (-1, 1):
        d.flat(oval(s * 30, -58, 7, 5), "rose", 0.6)


def bee(d, _):
    d.flat(smooth([(-43, -52, 0), (0, -46), (43, -52, 0), (45, -38, 0), (0, -32), (-45, -38, 0)]), "#6b4a44")
    d.flat(smooth([(-44, -12, 0), (0, -6), (44, -12, 0), (40, -3, 0), (0, 0), (-40, -3, 0)]), "#6b4a44")
    eyes(d, -74)
    smile(d, -66, 6)


def cat(d, colour):
    eyes(d, -66)
    d.flat(polygon([(-5, -59, 2), (5, -59, 2), (0, -53, 2)]), "raspberry")
    for s in (-1, 1):
        d.line(line((0, -53), (s * 5, -46), (s * 11, -50)), "ink", 3)
        for y in (-58, -51):
            d.line(line((s * 22, y), (s * 38, y - 2)), shade(colour, 0.35), 2.4)


def whale(d, colour):
    d.flat(smooth([(-45, -44, 0), (0, -52), (45, -44, 0), (40, -3, 0), (0, 0), (-40, -3, 0)]), light(colour, 0.6))
    eyes(d, -68, 22)
    smile(d, -58, 10)


def ladybird(d, _):
    d.flat(smooth([(-40, -70), (-28, -92), (0, -97), (28, -92), (40, -70), (0, -62)]), "#5a4050")
    eyes(d, -78, 15, white=True)
    for x, y, r in ((-28, -50, 7), (28, -50, 7), (0, -47, 6), (-36, -26, 5), (36, -26, 5)):
        d.flat(oval(x, y, r), "#5a4050")


def rabbit(d, _):
    eyes(d, -66)
    d.flat(oval(0, -57, 5, 4), "rose")
    smile(d, -53, 6)
    for s in (-1, 1):
        d.flat(oval(s * 29, -54, 7, 5), "rose", 0.6)


def fox(d, _):
    for s in (-1, 1):
        d.flat(smooth([(s * 42, -70, 0.2), (s * 18, -58), (0, -44, 0.2), (s * 24, -40), (s * 44, -46, 0.2)]), "#fff3dc")
    eyes(d, -68)
    d.flat(oval(0, -50, 6, 5), "ink")


def dinosaur(d, colour):
    for x, y in ((-32, -80), (33, -60), (-36, -48)):
        d.flat(oval(x, y, 5, 4), shade(colour, 0.2))
    eyes(d, -70, 16, white=True)
    smile(d, -56, 12)
    d.flat(polygon([(-7, -51, 1), (-1, -49, 1), (-4, -44, 1)]), "white")


BAGS = (("wood", round_ears, bear), ("leaf", frog_eyes, frog), ("butter", feelers, bee), ("lilac", pointed_ears, cat), ("ocean", fin, whale),
        ("cherry", feelers, ladybird), ("#f3e9ee", long_ears, rabbit), ("tangerine", pointed_ears, fox), ("teal", spikes, dinosaur))


def satchel_body(d, high=176):
    d.form(box(-122, -high, 244, high, (16, 16, 34, 34)), "coral", 9)
    for s in (-1, 1):
        d.form(box(s * 76 - 13, -high + 4, 26, high - 10, 4), "butter", 3)
    d.form(box(-48, -82, 96, 64, 14), light("coral", 0.25), 4)
    d.form(star(0, -50, 21, 10, r=3), "white", 2, glint=0)


def satchel(look):
    """A school bag as high as a child. `look` None: it is shut. Otherwise two eyes look left (-1), ahead (0) or right (1)
    from under its flap."""
    def draw(d):
        d.contact(0, 0, 132, 8)
        d.room(-132, -306, 264, 306)
        lift = 0 if look is None else 74
        if lift:
            d.flat(box(-108, -244, 216, 90, 8), "#3f2c50")
            for s in (-1, 1):
                d.flat(oval(s * 30 + look * 12, -193, 17, 16), "white")
                d.flat(oval(s * 30 + look * 18, -192, 8.5), "ink")
        satchel_body(d)
        with d.placed(0, -176 - lift):
            d.line(smooth([(-26, -28), (-22, -52), (22, -52), (26, -28)], closed=False), "walnut", 12)
            d.form(smooth([(-128, 24, 0.3), (-126, -16), (-100, -34), (100, -34), (126, -16), (128, 24, 0.3), (60, 40), (-60, 40)]), "cherry", 7)
            for s in (-1, 1):
                d.form(box(s * 76 - 17, 18, 34, 30, 7), "pearl", 3)
    return draw


def satchel_open(d):
    d.contact(0, 0, 132, 8)
    d.form(smooth([(-118, -160, 0.2), (-126, -226), (-96, -258), (96, -258), (126, -226), (118, -160, 0.2)]), "cherry", 7)
    d.flat(box(-112, -190, 224, 60, 10), "#7d3a4c")


def satchel_front(d):
    satchel_body(d)


PICTURES = {f"Bag{i + 1}": bag(*look) for i, look in enumerate(BAGS)}
PICTURES |= {"SatchelShut": satchel(None), "SatchelPeep": satchel(0), "SatchelPeepLeft": satchel(-1), "SatchelPeepRight": satchel(1),
             "SatchelOpen": satchel_open, "SatchelFront": satchel_front}

"""Instruments. The marked points are where a hand holds them."""
from colours import light, shade
from home.parts import leaf
from shapes import box, flower, line, oval, polygon, smooth, star


def strings(d, xs, top, foot, width=1.2):
    for x in xs:
        d.line(line((x, top), (x + 0.1, foot)), "cream", width)


def pegs(d, x, ys, colour="butter", r=3.6):
    for s in (-1, 1):
        for y in ys:
            d.flat(oval(s * x, y, r), colour)


def waisted(scale, colour, depth):
    """Draws the body of a violin or a cello, which stands on its lower end."""
    half = [(0, -100), (17, -97), (27, -84), (26, -68), (18, -56), (18, -46), (30, -34), (33, -16), (20, -2), (0, 0)]
    points = half + [(-x, y) for x, y in half[-2:0:-1]]

    def draw(d):
        with d.placed(scale=scale):
            d.form(smooth(points), colour, depth)
            for s in (-1, 1):
                d.line(smooth([(s * 13, -62), (s * 9, -52), (s * 14, -42), (s * 10, -33)], closed=False), shade(colour, 0.42), 2.6)
    return draw


def bow(d, x, top, foot):
    d.line(line((x, top), (x + 0.1, foot)), "white", 2)
    d.line(line((x, top), (x + 7, (top + foot) / 2), (x, foot)), "walnut", 4)
    d.form(oval(x + 1, foot - 6, 4, 7), "ink", 1)


def violin(colour, neck, shine=False):
    def draw(d):
        d.form(box(-5, -134, 10, 56, 3), neck, 2)
        d.form(smooth([(-6, -130), (-6, -146), (3, -153), (8, -146), (6, -130)]), neck, 2)
        pegs(d, 9, (-143, -134), "cream" if shine else "butter", 3)
        waisted(0.82, colour, 5)(d)
        d.form(box(-5, -80, 10, 34, 3), shade(neck, 0.3), 1)
        d.form(smooth([(-5, -26), (5, -26), (3, -6), (-3, -6)]), shade(neck, 0.3), 1)
        strings(d, (-2.4, 0.8), -140, -22, 1)
        d.line(line((-8, -30), (8, -29.9)), "cream", 3.4)
        bow(d, 37, -128, -14)
        if shine:
            for x, y, r in ((-22, -76, 8), (20, -12, 6), (30, -92, 5)):
                d.flat(star(x, y, r, r * 0.3, 4, r=1), "white")
        d.point("handLeft", 0, -48)
        d.point("handRight", 0, -48)
    return draw


def cello(d):
    d.line(line((0, -14), (0.1, -2)), "slate", 6)
    with d.placed(0, -12):
        d.form(box(-7, -208, 14, 84, 4), "walnut", 3)
        d.form(smooth([(-8, -202), (-8, -222), (4, -232), (11, -222), (8, -202)]), "walnut", 3)
        pegs(d, 13, (-219, -207))
        waisted(1.35, "wood", 7)(d)
        d.form(box(-7, -134, 14, 58, 4), shade("walnut", 0.35), 1.5)
        d.form(smooth([(-8, -42), (8, -42), (5, -12), (-5, -12)]), shade("walnut", 0.35), 1.5)
        strings(d, (-4, 0, 4), -212, -36)
        d.line(line((-12, -50), (12, -49.9)), "cream", 4)
    bow(d, 56, -170, -20)
    d.point("handLeft", 0, -98)
    d.point("handRight", 0, -98)


def plucked(colour, scale, sign):
    """A guitar or a ukulele, depending on `scale`."""
    def draw(d):
        with d.placed(0, -4 * scale, scale=scale):
            d.form(box(-6, -168, 12, 96, 3), "walnut", 3)
            d.form(smooth([(-9, -160), (-11, -186), (0, -194), (11, -186), (9, -160)], pull=0.7), "wood", 3)
            pegs(d, 13, (-182, -170))
            d.form(smooth([(0, -92), (20, -90), (30, -74), (22, -58), (36, -36), (34, -10), (14, 3), (-14, 3), (-34, -10),
                           (-36, -36), (-22, -58), (-30, -74), (-20, -90)]), colour, 6)
            d.form(oval(0, -52, 12), shade("walnut", 0.3), 1.5)
            d.form(box(-14, -20, 28, 8, 3), "walnut", 1.5)
            sign(d)
            strings(d, (-3.4, 0, 3.4), -174, -18, 1.1 / scale)
            d.gleam(smooth([(-26, -20), (-27, -36), (-20, -44), (-19, -24)]), 0.4)
        d.point("handLeft", 0, -50 * scale)
        d.point("handRight", 0, -50 * scale)
    return draw


def sun(d):
    d.flat(star(23, -22, 6, r=1), "coral")


def hibiscus(d):
    d.flat(flower(22, -20, 9, 5, 0.3), "white")
    d.flat(oval(22, -20, 3), "butter")


def trumpet(d):
    d.line(line((-44, -28), (22, -28)), "marigold", 8)
    d.path(smooth([(-20, -28), (-24, -12), (-10, -6), (10, -6), (20, -14), (14, -28)]), None, "marigold", 7)
    for x in (-8, 0, 8):
        d.line(line((x, -28), (x + 0.1, -40)), "butter", 5)
        d.flat(oval(x, -43, 4), "white")
    d.form(smooth([(14, -33), (34, -36), (50, -52, 0.3), (52, -28), (50, -4, 0.3), (34, -20), (14, -23)]), "butter", 4)
    d.form(oval(-47, -28, 4, 6), "butter", 1)
    d.point("handRight", 0, -22)
    d.point("handLeft", 0, -22)


def saxophone(d):
    d.line(smooth([(-34, -104, 0), (-18, -112), (-6, -104), (-4, -70), (0, -32), (12, -12), (26, -20), (31, -40)], closed=False), "marigold", 13)
    d.line(smooth([(-34, -104, 0), (-18, -112), (-7, -104)], closed=False), "butter", 7)
    d.line(line((-38, -101), (-30, -106)), "ink", 9)
    d.form(smooth([(24, -34), (18, -62, 0.3), (34, -66), (50, -58, 0.3), (38, -32)]), "butter", 4)
    d.flat(oval(34, -61, 14, 4), shade("marigold", 0.35))
    for x, y in ((-5, -90), (-3, -76), (-1, -62), (2, -48), (6, -34)):
        d.form(oval(x, y, 5), "cream", 1.5)
    d.point("handLeft", -2, -68)
    d.point("handRight", -2, -68)


def microphone(d):
    d.form(smooth([(-7, -44, 0.3), (7, -44, 0.3), (4.5, 0, 0.3), (-4.5, 0, 0.3)]), "plum", 2.5)
    d.form(oval(0, -58, 17), "pearl", 4, glint=0)
    with d.inside(oval(0, -58, 17)):
        for i in range(-3, 4):
            d.line(line((i * 8 - 8, -80), (i * 8 + 8, -36)), "stone", 1.6)
            d.line(line((i * 8 + 8, -80), (i * 8 - 8, -36)), "stone", 1.6)
    d.form(box(-12, -47, 24, 7, 3), "butter", 1.5)
    d.flat(star(0, -24, 4.4, r=0.6), "butter")
    d.point("handLeft", 0, -20)
    d.point("handRight", 0, -20)


def harp(d):
    pillar, neck, board = (34, -8), [(34, -150), (22, -164), (4, -146), (-16, -134), (-34, -140)], (-34, -140)
    for i in range(7):
        x = -22 + i * 8
        d.line(line((x, -134 - max(0, i - 2) * 3.5), (x + 0.1, -76 + x * 1.88)), ("coral", "cream")[i % 3 > 0], 1.8)
    d.line(line(board, (34, -12)), "marigold", 15)
    d.line(line((34, -150), pillar), "butter", 9)
    d.line(smooth(neck, closed=False), "butter", 11)
    d.form(smooth([(30, -156), (44, -168), (42, -146)]), "butter", 2)
    d.form(box(14, -12, 40, 12, 5), "marigold", 3)
    leaf(d, 34, -60, 14, 60, "mint")
    leaf(d, 34, -74, 14, -60, "mint")
    d.point("handLeft", -8, -92)
    d.point("handRight", -8, -92)


def bongos(d):
    """A pair of bongos, with the larger one on the left."""
    d.form(box(-14, -36, 28, 12, 3), "walnut", 2)
    for x, r, high, colour in ((-25, 25, 50, "cherry"), (24, 20, 46, "teal")):
        d.form(polygon([(x - r, -high, 3), (x + r, -high, 3), (x + r * 0.78, 0, 6), (x - r * 0.78, 0, 6)]), colour, 4)
        d.line(line((x - r * 0.86, -16), (x, -13), (x + r * 0.86, -16)), "butter", 3.6)
        d.form(box(x - r - 2, -high - 4, r * 2 + 4, 10, 4), "pearl", 2, glint=0)
        d.form(oval(x, -high - 4, r, 6), "cream", 1.5, glint=0)
    d.point("handLeft", 0, -42)
    d.point("handRight", 0, -42)


def djembe(high, colour, sign):
    """A tall drum with ropes. The small one sounds high, and the large one low."""
    def draw(d):
        r = high * 0.3
        d.form(smooth([(-r, -high, 0), (r, -high, 0), (r * 0.94, -high * 0.66), (r * 0.42, -high * 0.36), (r * 0.7, 0, 0.3),
                       (-r * 0.7, 0, 0.3), (-r * 0.42, -high * 0.36), (-r * 0.94, -high * 0.66)], pull=0.8), colour, 5)
        zigzag = [(-r + r * 2 * i / 6, -high * (0.92 if i % 2 else 0.66)) for i in range(7)]
        for a, b in zip(zigzag, zigzag[1:]):
            d.line(line(a, b), "cream", 2.6)
        with d.inside(oval(0, -high * 0.16, r * 0.56, high * 0.1)):
            d.stamp(sign, "butter", [(-11, -high * 0.12), (0, -high * 0.14), (11, -high * 0.12)])
        d.form(box(-r - 3, -high - 4, r * 2 + 6, 11, 4), light(colour, 0.4), 2)
        d.form(oval(0, -high - 4, r, 7), "cream", 1.5, glint=0)
        d.point("handLeft", 0, -high * 0.86)
        d.point("handRight", 0, -high * 0.86)
    return draw


def xylophone(d):
    d.form(polygon([(-48, -18, 4), (48, -14, 4), (48, 0, 3), (-48, 0, 3)]), "oak", 2)
    for i, colour in enumerate(("cherry", "tangerine", "butter", "leaf", "sky", "plum")):
        h = 34 - i * 3
        d.form(box(-45 + i * 15.4, -11 - h, 12.6, h + 6, 4), colour, 2)
    d.line(line((-24, -50), (22, -60)), "walnut", 3.6)
    d.form(oval(26, -61, 6.6), "coral", 2)
    d.point("handLeft", 0, -12)
    d.point("handRight", 0, -12)


def keys(d, x, y, width, high, count):
    """Draws white piano keys, and black ones in groups of two and three."""
    d.form(box(x, y, width, high, 3), "white", 1.5, glint=0)
    one = width / count
    for i in range(1, count):
        d.line(line((x + i * one, y + 2), (x + i * one + 0.1, y + high - 2)), "stone", 1.4)
        if i % 7 not in (0, 3):
            d.flat(box(x + i * one - 2.6, y, 5.2, high * 0.56, 1.6), "ink")


def toy_piano(d):
    """A small upright piano, which a friend holds in front of the chest."""
    for x in (-42, 34):
        d.form(box(x, -20, 8, 20, 3), "cherry-", 1.5)
    d.form(box(-44, -70, 88, 40, 7), "cherry", 4)
    d.form(box(-48, -74, 96, 9, 4), "cherry+", 2)
    d.form(box(-50, -36, 100, 20, 5), "cherry", 3)
    keys(d, -44, -38, 88, 16, 8)
    d.flat(star(0, -52, 9, r=1.5), "butter")
    d.point("handLeft", 0, -22)
    d.point("handRight", 0, -22)


def keyboard(d):
    """A keyboard with a neck like a guitar's, for players who want to jump about."""
    d.form(polygon([(28, -40, 5), (70, -48, 6), (70, -34, 5), (28, -18, 4)]), "plum", 3)
    for i, colour in enumerate(("butter", "mint", "sky")):
        d.flat(oval(40 + i * 10, -33 - i * 2.4, 3.4), colour)
    d.form(polygon([(-58, -48, 12), (34, -46, 8), (34, -4, 8), (-44, 0, 14)]), "sky", 5)
    keys(d, -36, -28, 62, 22, 8)
    for x in (-34, -22, -10):
        d.flat(oval(x, -37, 3.6), "cream")
    d.flat(star(16, -37, 6, r=1), "butter")
    d.point("handLeft", 0, -14)
    d.point("handRight", 0, -14)


def pipe_organ(d):
    """An organ small enough for a lap, with pipes like a fairground organ's."""
    for i, high in enumerate((58, 70, 84, 84, 70, 58)):
        x = -33 + i * 11.4
        d.form(box(x, -30 - high, 9, high, 4), ("butter", "marigold")[i % 2], 2)
        d.flat(oval(x + 4.5, -48, 2.6, 3.6), "walnut")
    d.line(line((-36, -74), (36, -73.9)), "cherry", 6)
    d.form(box(-42, -42, 84, 42, 7), "teal", 4)
    keys(d, -34, -30, 68, 16, 7)
    d.flat(flower(0, -7, 5, 5, 0.3), "butter")
    d.point("handLeft", 0, -20)
    d.point("handRight", 0, -20)


def shell_organ(d):
    """An organ whose coral pipes grow out of a shell."""
    for i, high in enumerate((44, 60, 76, 62, 46)):
        x = -26 + i * 13
        lean = (i - 2) * 3
        d.line(line((x, -20), (x + lean, -30 - high)), ("coral", "rose", "lilac", "rose", "coral")[i], 11)
        d.flat(oval(x + lean, -32 - high, 4, 2.6), "ink")
    fan = smooth([(-46, -34), (-30, -44), (0, -40), (30, -44), (46, -34), (36, -10), (12, 0), (-12, 0), (-36, -10)])
    d.form(fan, "cream", 5)
    with d.inside(fan):
        for x in (-30, -15, 0, 15, 30):
            d.line(line((x * 0.2, 4), (x * 1.3, -46)), "blush", 3)
    d.flat(oval(0, -12, 6), "white")
    d.point("handLeft", 0, -24)
    d.point("handRight", 0, -24)


def red_drum(d):
    """A drum for New Year: red and gold, with two rows of studs."""
    barrel = smooth([(-34, -58, 0.2), (34, -58, 0.2), (41, -30), (34, -2, 0.2), (-34, -2, 0.2), (-41, -30)])
    d.form(barrel, "cherry", 6)
    d.form(oval(0, -58, 35, 9), "cream", 2, glint=0)
    with d.inside(barrel):
        for y in (-45, -15):
            d.stamp(oval(0, 0, 3.2), "butter", [(x, y + 6 * (1 - (x / 40) ** 2)) for x in (-33, -22, -11, 0, 11, 22, 33)])
    d.path(oval(0, -23, 9), None, "butter", 3.4)
    d.point("handLeft", 0, -52)
    d.point("handRight", 0, -52)


PICTURES = {
    "Violin": violin("tangerine", "walnut"), "GoldenViolin": violin("butter", "marigold", shine=True), "Cello": cello,
    "Guitar": plucked("marigold", 0.84, sun), "Ukulele": plucked("teal", 0.6, hibiscus), "Trumpet": trumpet,
    "Saxophone": saxophone, "Microphone": microphone, "Harp": harp, "Bongos": bongos, "Xylophone": xylophone,
    "DrumHigh": djembe(88, "coral", oval(0, 0, 3)), "DrumLow": djembe(118, "plum", oval(0, 0, 4)),
    "ToyPiano": toy_piano, "Keyboard": keyboard, "PipeOrgan": pipe_organ, "ShellOrgan": shell_organ, "DrumRed": red_drum,
}

"""Sky, dunes and pyramids. Pictures that are 20 units wide are repeated side by side."""
from colours import light, mix, shade
from drawing import down
from horizon import OVERLAP, WIDE, endless, ridge, sky
from shapes import box, flower, line, oval, polygon, smooth

SAND = ("#ffe7b0", "#fbcf8c", "#f2b36e")


def dunes(heights, colours, crests):
    """Dunes whose crests have a bright side and one in the shade."""
    def draw(d):
        edge = ridge(heights)
        with d.inside(box(-WIDE / 2 - OVERLAP, -420, WIDE + 2 * OVERLAP, 420)):
            d.path(edge, down(*colours))
            with d.inside(edge):
                for x, y, length in crests:
                    for at in (x - WIDE, x, x + WIDE):
                        d.path(smooth([(at, -y, 0), (at + length * 0.16, -y * 0.72), (at + length * 0.08, -y * 0.4), (at + length * 0.3, 0, 0),
                                       (at + length * 1.1, 0, 0), (at + length * 0.7, -y * 0.52), (at + length * 0.34, -y * 0.84)]),
                               shade(colours[1], 0.16), opacity=0.55)
    return draw


FAR = (210, 250, 200, 180, 262, 228, 190, 236)
NEAR = (120, 176, 152, 100, 88, 150, 190, 142)


def ground(sand, pale):
    """The sand on which friends walk, with ripples."""
    return lambda d: draw_ground(d, sand, pale)


def draw_ground(d, sand, pale):
    edge = ridge((346, 332, 342, 328, 350))
    with d.inside(box(-WIDE / 2 - OVERLAP, -380, WIDE + 2 * OVERLAP, 380)):
        d.path(edge, down(*sand))
        with d.inside(edge):
            for i in range(30):
                x, y = -950 + (i * 433) % 1900, -300 + (i * 71) % 286
                half = 40 + (i * 17) % 50
                d.line(line((x - half, y), (x - half * 0.4, y + 7), (x, y), (x + half * 0.4, y - 5), (x + half, y + 2)), shade(sand[1], 0.14), 5, 0.4)
            for x, y, r in ((-760, -70, 150), (-250, -40, 190), (240, -90, 140), (700, -50, 180)):
                d.path(oval(x, y, r, r * 0.1), pale, opacity=0.6)
    d.stamp(oval(0, 0, 6, 3.4), shade(sand[2], 0.14), [(-960 + i * 91, -250 + (i * 67) % 230) for i in range(21)])
    d.stamp(oval(0, 0, 3.6, 2.2), pale, [(-920 + i * 117, -270 + (i * 59) % 250) for i in range(16)])


def pyramid(d, x, wide, high, colour, tip=None):
    left = polygon([(x - wide / 2, 0), (x - wide * 0.04, -high), (x + wide * 0.16, 0)])
    right = polygon([(x + wide * 0.15, 0), (x - wide * 0.04, -high), (x + wide / 2, 0)])
    d.path(right, down(shade(colour, 0.14), shade(colour, 0.05)))
    d.path(left, down(light(colour, 0.3), light(colour, 0.1)))
    for i in range(1, 7):
        y = -high * i / 7.4
        a, b = 1 + y / high, -wide * 0.04
        d.line(line((b + x + (-wide * 0.46) * a + 8, y), (b + x + wide * 0.2 * a - 4, y + 0.1)), shade(colour, 0.1), 3, 0.5)
    if tip:
        top = high * 0.17
        d.path(polygon([(x - wide * 0.04, -high - 2), (x - wide * 0.04 - wide * 0.078, -high + top), (x - wide * 0.04 + wide * 0.034, -high + top)]), light(tip, 0.3))
        d.path(polygon([(x - wide * 0.04, -high - 2), (x - wide * 0.04 + wide * 0.033, -high + top), (x - wide * 0.04 + wide * 0.092, -high + top)]), tip)


def pyramids(right, middle, left):
    """Distant pyramids, one with a golden tip."""
    def draw(d):
        pyramid(d, 210, 420, 260, right)
        pyramid(d, -60, 560, 400, middle, "butter")
        pyramid(d, -330, 300, 180, left)
    return draw


def caravan(d):
    """Small camels one behind the other, on their way over a crest."""
    colour = shade("#d98f6c", 0.16)
    for i, x in enumerate((-130, -40, 50, 130)):
        size = 1 if i < 3 else 0.7
        with d.placed(x, -i * 2, scale=size):
            d.flat(smooth([(-26, -30), (-14, -46, 0.6), (-4, -34), (8, -47, 0.6), (20, -32), (26, -34), (34, -52), (46, -54), (46, -47), (36, -44), (28, -22), (-24, -18)]), colour)
            for leg in (-20, -12, 12, 20):
                d.line(line((leg, -22), (leg + (2 if leg % 8 else -2), 0)), colour, 4.5)
            d.flat(box(-5, -43, 13, 18, 4), ("coral", "teal", "butter", "rose")[i])


def cactus(glad):
    """A cactus with a face and a flower on its head. `glad` makes it smile and raise its arms."""
    def draw(d):
        green = mix("leaf", "teal", 0.35)
        d.contact(0, 0, 70, 10)
        lift = 26 if glad else 0
        for s, y, high in ((-1, -90, 92), (1, -124, 82)):
            d.line(smooth([(0, y), (s * 70, y - 6), (s * 84, y - 30 - lift * 0.4), (s * (84 + lift * 0.3), y - high - lift)], closed=False), shade(green, 0.2), 47)
            d.line(smooth([(0, y - 2), (s * 68, y - 9), (s * 81, y - 32 - lift * 0.4), (s * (81 + lift * 0.3), y - high - lift - 1)], closed=False), green, 38)
        d.form(smooth([(-52, -6, 0.4), (-56, -130), (-50, -236), (0, -272), (50, -236), (56, -130), (52, -6, 0.4), (0, 4)]), green, 9)
        for x in (-26, 0, 26):
            d.line(line((x, -24), (x * 1.1, -130), (x * 0.9, -232)), shade(green, 0.13), 4, 0.5)
        for s in (-1, 1):
            if glad:
                d.line(line((s * 20 - 8, -186), (s * 20, -196), (s * 20 + 8, -186)), "ink", 5)
            else:
                d.flat(oval(s * 20, -188, 6.5, 8), "ink")
                d.flat(oval(s * 20 - 2, -191, 2.4), "white")
            d.path(oval(s * 34, -168, 10, 7), "rose", opacity=0.6)
        if glad:
            d.flat(smooth([(-13, -172, 0.3), (13, -172, 0.3), (0, -156)]), "#8d3350")
        else:
            d.line(line((-9, -171), (0, -164), (9, -171)), "ink", 4)
        d.form(flower(-14, -268, 25, 5, 0.3), "rose", 4)
        d.form(oval(-14, -268, 8), "butter", 2)
        d.room(-120, -320, 240, 322)
    return draw


def meerkat(step):
    """A meerkat that comes out of its burrow, from `step` 0 to 3."""
    def draw(d):
        d.flat(oval(0, -6, 62, 17), shade(SAND[2], 0.42))
        up = (0, 42, 92, 128)[step]
        if up:
            with d.inside(smooth([(-70, -300, 0), (70, -300, 0), (62, -6, 0), (30, 8), (-30, 8), (-62, -6, 0)])):
                with d.placed(0, 136 - up):
                    fur = "#e0a566"
                    d.form(smooth([(-34, 20), (-38, -40), (-27, -90), (27, -90), (38, -40), (34, 20)]), fur, 5)
                    d.form(smooth([(-18, 20), (-20, -40), (0, -74), (20, -40), (18, 20)]), light(fur, 0.6), 2)
                    for s in (-1, 1):
                        d.form(oval(s * 30, -130, 11), shade(fur, 0.34), 2)
                    d.form(smooth([(-36, -112), (-26, -146), (0, -156), (26, -146), (36, -112), (18, -88), (0, -82), (-18, -88)]), fur, 5)
                    for s in (-1, 1):
                        d.flat(oval(s * 15, -120, 11, 13), shade(fur, 0.42))
                        d.flat(oval(s * 14 + 1, -120, 6), "ink")
                        d.flat(oval(s * 14 - 1, -123, 2.2), "white")
                    d.flat(oval(0, -100, 7, 5), "ink")
                    d.line(line((-7, -93), (0, -89), (7, -93)), "ink", 3)
                    for s in (-1, 1):
                        d.line(line((s * 30, -64), (s * 18, -46), (s * 8, -50)), shade(fur, 0.14), 12)
        d.form(smooth([(-104, 12, 0.3), (-76, -8), (-50, 2), (0, 9), (50, 2), (76, -8), (104, 12, 0.3), (0, 22)]), SAND[0], 5, glint=0.1)
        d.room(-106, -140, 212, 164)
    return draw


PICTURES = {
    "Sky": sky("#4fb7e4", "#9adfe6", "#fdf0cf", "#ffd3a4"), "SkyNight": sky("#221f5c", "#46398c", "#875ba6", "#d58aa8"),
    "DunesFar": endless(dunes(FAR, ("#f9c9a8", "#f2ad9a", "#eba19b"), ((-760, 246, 250), (-20, 196, 200), (310, 258, 280), (800, 232, 200)))),
    "DunesNear": endless(dunes(NEAR, ("#ffd795", "#f8b878", "#f3ab72"), ((-740, 176, 300), (480, 188, 320), (-30, 92, 180)))),
    "Ground": endless(ground(SAND, "#fff3d0")), "GroundNight": endless(ground(("#8f86c9", "#786fb8", "#5f589f"), "#b3abe2")),
    "DunesFarNight": endless(dunes(FAR, ("#6d5aa6", "#5d4d98", "#544790"), ((-760, 246, 250), (-20, 196, 200), (310, 258, 280), (800, 232, 200)))),
    "DunesNearNight": endless(dunes(NEAR, ("#8573bd", "#7264ae", "#6458a2"), ((-740, 176, 300), (480, 188, 320), (-30, 92, 180)))),
    "Pyramids": pyramids("#f0b49a", "#f2bd92", "#eeb0a0"), "PyramidsNight": pyramids("#6c5aa8", "#7866b4", "#6352a0"), "Caravan": caravan, "Cactus": cactus(False), "CactusGlad": cactus(True),
    "Meerkat1": meerkat(0), "Meerkat2": meerkat(1), "Meerkat3": meerkat(2), "Meerkat4": meerkat(3),
}

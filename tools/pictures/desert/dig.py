"""The digging site: a whale's bones that make music, heaps of sand to be brushed away, and the camel that brought the diggers."""
import math

from colours import light, mix, shade
from desert.landscape import SAND
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

BONE = "#fffbf2"
WET = "#dd9a5c"  # colour of the damp heaps of sand
FUR = "#e2a25f"


def bone(d, path, width, colour=BONE):
    d.line(smooth(path, closed=False), shade(colour, 0.24), width)
    d.line(smooth([(x - width * 0.07, y - width * 0.1) for x, y in path], closed=False), colour, width * 0.78)


# The whale's skeleton, with its head on the left. Each rib is a separate picture, because a child can play on them.

SPINE = [(-300, -232), (-120, -330), (60, -352), (230, -316), (370, -236), (470, -176), (560, -190)]


def whale(d):
    """The spine, the jaw and the tail, and the sand from which they stick out."""
    d.contact(60, 4, 520, 16)
    bone(d, SPINE, 40)
    for i in range(15):
        t = i / 14 * (len(SPINE) - 1)
        k = min(int(t), len(SPINE) - 2)
        (ax, ay), (bx, by) = SPINE[k], SPINE[k + 1]
        x, y = ax + (bx - ax) * (t - k), ay + (by - ay) * (t - k)
        d.form(smooth([(x - 11, y - 8), (x, y - 36 + abs(i - 6) * 1.6, 0.5), (x + 11, y - 8)]), BONE, 2)
    for s in (-1, 1):
        fluke = smooth([(556, -196), (580, -240 - 26 * s), (640, -262 - 60 * s), (668, -236 - 56 * s, 0.4), (626, -192 - 18 * s), (576, -166)])
        d.form(fluke, BONE, 7)


def whale_head(mood):
    """The whale's head. The pivot is its neck, at the front end of the spine."""
    def draw(d):
        jaw = 26 if mood == "sings" else 0
        d.form(smooth([(10, 40), (-90, 70 + jaw), (-230, 66 + jaw), (-332, 26 + jaw), (-352, 44 + jaw, 0.5), (-250, 116 + jaw), (-90, 122 + jaw), (26, 78)]), shade(BONE, 0.06), 8)
        d.form(smooth([(24, -34), (-30, -96), (-130, -114), (-250, -64), (-372, 18, 0.5), (-300, 34), (-180, 30), (-60, 52), (30, 44)]), BONE, 11)
        for i in range(7):
            x = -300 + i * 36
            d.form(smooth([(x - 9, 26 + i * 0.8, 0.3), (x + 9, 26 + i * 0.8, 0.3), (x, 52 + i, 0.6)]), BONE, 2)
        if mood == "sings":
            d.line(line((-112, -32), (-82, -54), (-52, -32)), shade(BONE, 0.7), 11)
        else:
            d.flat(oval(-82, -34, 33, 36), shade(BONE, 0.4))
            d.flat(oval(-86, -34, 20, 22), "ink")
            d.flat(oval(-93, -42, 7), "white")
        d.path(oval(-132, 4, 24, 15), "rose", opacity=0.5)
        d.room(-376, -120, 410, 290)
    return draw


def rib(which, down_):
    """One of seven ribs. Each has another length and colour, like the keys of a xylophone."""
    colour = ("coral", "tangerine", "butter", "leaf", "teal", "ocean", "lilac")[which]
    high = (206, 240, 262, 270, 258, 226, 186)[which]

    def draw(d):
        tint = mix(BONE, colour, 1 if down_ else 0.62)
        bone(d, [(0, 0), (34, high * 0.34), (30, high * 0.72), (-4, high)], 31, tint)
        d.form(oval(0, 0, 23), tint, 4)
        d.room(-26, -26, 84, high + 46)
    return draw


def sand_bank(sand, ripple):
    """The sand that covers the lower ends of the whale skeleton's ribs."""
    return lambda d: draw_bank(d, sand, ripple)


def draw_bank(d, sand, ripple):
    d.form(smooth([(-400, 24, 0.2), (-330, -26), (-180, -74), (10, -96), (200, -84), (360, -34), (450, 24, 0.2), (20, 40)]), sand, 9, glint=0.45, drop=1)
    for x, y, w in ((-220, -22, 80), (-60, -56, 110), (170, -48, 100), (300, -14, 60)):
        d.line(line((x - w / 2, y), (x, y + 7), (x + w / 2, y - 1)), ripple, 5, 0.5)


def heap(step):
    """Sand over a find. The brush wipes it away, layer by layer."""
    high = (104, 80, 52, 26, 0)[step]

    def draw(d):
        d.contact(0, 3, 150, 10, 0.2)
        d.form(smooth([(-146, 4, 0.3), (-120, -16), (0, -26), (120, -16), (146, 4, 0.3), (0, 14)]), SAND[0], 4, glint=0.2)
        d.path(oval(0, -12, 104, 17), down(shade(SAND[2], 0.36), shade(SAND[2], 0.2)))
        if high:
            mound = smooth([(-126, 0, 0.3), (-88, -high * 0.5), (-30, -high * 0.96), (12, -high), (66, -high * 0.7), (126, 0, 0.3), (0, 8)])
            d.form(mound, WET, 10, glint=0.3)
            for i in range(3):
                y = -high * (0.2 + i * 0.2)
                d.line(line((-56 + i * 12, y), (-10, y + 5), (46 - i * 12, y - 3)), shade(WET, 0.16), 4, 0.6)
        d.room(-150, -110, 300, 130)
    return draw


def heap_mark(d):
    """A little flag with a brush, which marks a spot to dig."""
    d.line(line((0, 0), (0.1, -150)), "wood", 8)
    d.form(smooth([(2, -150, 0.2), (84, -132, 0.4), (78, -104), (84, -84, 0.4), (2, -78, 0.2)]), "coral", 4)
    with d.placed(38, -114, 40):
        d.line(line((0, -4), (0.1, -24)), "white", 6)
        d.form(box(-11, -5, 22, 22, 6), "butter", 2)


def heap_front(d):
    """The front edge of the hollow under a heap of sand."""
    d.form(smooth([(-118, -8, 0.3), (-60, 1), (0, 4), (60, 1), (118, -8, 0.3), (80, 13), (0, 19), (-80, 13)]), SAND[0], 4, glint=0.25)


# The camel. Its body rocks above the legs, and its head nods.

def camel_legs(step=0):
    """Near and far legs swing against each other as it walks."""
    def draw(d):
        d.contact(0, 3, 220, 13)
        for x, back, swing in ((-112, 1, -1), (142, 1, 1), (-152, 0, 1), (104, 0, -1)):
            colour = shade(FUR, 0.14) if back else FUR
            y = -6 if back else 0
            foot, knee = x + swing * step * 30, x + swing * step * 10
            if swing * step < 0:
                y -= 8  # the foot that goes ahead is lifted
            d.form(smooth([(x - 30, -220, 0.3), (x + 30, -220, 0.3), (knee + 19, -104 + y), (foot + 19, -18 + y), (foot - 19, -18 + y), (knee - 19, -104 + y)]), colour, 5)
            d.form(smooth([(foot - 32, y, 0.4), (foot - 25, -24 + y), (foot + 21, -24 + y), (foot + 25, y, 0.4)]), shade(colour, 0.24), 3)
    return draw


def camel_body(d):
    """The camel's body. One seat is between the humps, another behind them."""
    tail = [(200, -64), (246, -40), (250, 20)]
    d.line(smooth(tail, closed=False), shade(FUR, 0.16), 13)
    d.form(oval(250, 30, 14, 20), "walnut", 3)
    d.form(smooth([(-200, -20), (-196, -98), (-152, -144), (-124, -214), (-84, -214), (-50, -132), (0, -110), (46, -132), (84, -206), (124, -206), (154, -128), (206, -74), (196, 12), (120, 58), (-110, 62)]), FUR, 15)
    for x in (-104, 104):
        d.form(smooth([(x - 27, -190), (x - 8, -222), (x + 12, -222), (x + 30, -188), (x, -170)]), shade(FUR, 0.26), 4)


def camel_cloth(d):
    """The cloth over the camel's side, in front of the riders' legs."""
    cloth = smooth([(-74, -112, 0.4), (0, -100), (74, -112, 0.4), (84, 20, 0.3), (0, 30), (-84, 20, 0.3)])
    d.form(cloth, "raspberry", 7, glint=0.2)
    with d.inside(cloth):
        d.path(box(-90, -88, 180, 14), "butter")
        d.path(box(-90, 2, 180, 10), "butter")
        d.stamp(star(0, 0, 17, 9, 8, r=1), "#7fe0d6", [(-44, -36), (0, -32), (44, -36)])
    for x in range(-72, 73, 24):
        d.form(smooth([(x - 7, 22), (x, 15), (x + 7, 22), (x + 8, 44), (x - 8, 44)]), "teal", 2)


def camel_head(mood):
    """The head on its long neck, which looks to the left. The pivot is the lower end of the neck."""
    def draw(d):
        neck = [(8, 10), (-48, 24), (-84, -40), (-74, -150), (-92, -216)]
        d.line(smooth(neck, closed=False), shade(FUR, 0.2), 82)
        d.line(smooth([(x - 5, y - 3) for x, y in neck], closed=False), FUR, 70)
        d.form(smooth([(-70, -296, 0.4), (-40, -326), (-30, -282)]), shade(FUR, 0.1), 4)
        chew = 8 if mood == "chews" else 0
        d.form(smooth([(-210, -196), (-180, -152 + chew), (-110, -162 + chew), (-100, -200)]), shade(FUR, 0.1), 5)
        d.form(smooth([(-46, -270), (-96, -300), (-148, -272), (-212, -246), (-232, -212), (-208, -184), (-140, -188), (-66, -184), (-36, -216)]), FUR, 9)
        d.form(smooth([(-118, -292), (-100, -330), (-66, -336), (-40, -306), (-60, -284), (-92, -296)]), shade(FUR, 0.28), 5)
        d.flat(oval(-216, -220, 7, 5), shade(FUR, 0.5))
        d.line(line((-214, -194), (-178, -182 + chew * 0.4), (-142, -196)), shade(FUR, 0.5), 7)
        if mood == "glad":
            d.line(line((-122, -238), (-106, -254), (-90, -238)), "ink", 8)
        else:
            d.flat(oval(-106, -242, 13, 15), "ink")
            d.flat(oval(-111, -248, 5), "white")
            for i in (-1, 0, 1):
                d.line(line((-108 + i * 10, -258), (-112 + i * 16, -270)), "ink", 5)
        d.path(oval(-122, -210, 18, 11), "rose", opacity=0.6)
        for i, colour in enumerate(("coral", "butter", "teal", "butter", "coral")):
            d.form(oval(-118 + i * 18, -112 + (2 - abs(i - 2)) * 7, 12), colour, 3)
        d.room(-240, -345, 300, 410)
    return draw


def scarab(step):
    """A beetle that rolls its ball of gold along the sand."""
    def draw(d):
        x = (0, 26, 52, 78)[step]
        with d.placed(x + 44, -31, step * 50):
            d.form(oval(0, 0, 32), "marigold", 6, glint=0.5)
            d.flat(star(6, -4, 12, 6, 5), "butter")
        with d.placed(x - 16, -14, -12):
            for i in (-16, 0, 16):
                d.line(line((i, 6), (i + (5 if step % 2 else -5), 16)), "ink", 4)
            d.form(smooth([(-34, 8, 0.4), (-28, -20), (0, -31), (26, -18), (34, 8, 0.4)]), "teal", 5, glint=0.5)
            d.line(line((-2, -29), (-5, 7)), shade("teal", 0.4), 3)
            d.flat(oval(25, -8, 4), "white")
            d.flat(oval(26, -8, 2), "ink")
        d.room(-60, -70, 200, 74)
    return draw


def tent(d):
    """The diggers' tent, with a bed of cushions inside."""
    d.contact(0, 2, 300, 13)
    left = smooth([(0, -430, 0.2), (-150, -250), (-300, 0, 0.2), (0, 0, 0)])
    right = smooth([(0, -430, 0.2), (150, -250), (300, 0, 0.2), (0, 0, 0)])
    for outline in (left, right):
        d.path(outline, down("#4c3b78", "#7d5a94"))
    for i, (x, colour) in enumerate(((-120, "coral"), (-36, "marigold"), (48, "teal"), (126, "raspberry"))):
        d.form(smooth([(x - 58, -18), (x - 48, -54), (x, -62), (x + 48, -54), (x + 58, -18), (x, -6)]), colour, 6)
    d.stamp(star(0, 0, 7, 3.5, 4, r=0.5), "#ffe9a8", [(-60, -220), (40, -250), (0, -170), (86, -170), (-104, -150)])


def tent_flaps(open_by):
    """The two flaps of the tent. `open_by` 1: held open by ribbons. 0: closed."""
    def draw(d):
        for s in (-1, 1):
            def edge(x):
                return s * (x * open_by + 8 * (open_by - 1))
            wing = smooth([(s * -6, -440, 0.2), (s * 156, -262), (s * 322, 6, 0.2), (edge(200), 8, 0.2), (edge(148), -140), (edge(60), -290)])
            d.form(wing, "#ffefd0", 7, glint=0.1)
            with d.inside(wing):
                for i in range(5):
                    spread = 62 - (1 - open_by) * 6
                    d.line(line((s * (-14 + i * 3), -440), (s * (120 * open_by + 22 * (1 - open_by) + i * spread), -170), (s * (160 * open_by + 30 * (1 - open_by) + i * (92 - (1 - open_by) * 14)), 30)), "ocean", 17, 0.85)
            if open_by == 1:
                d.form(box(s * 146 - 22, -156, 44, 16, 8), "coral", 3)
        d.line(line((0, -426), (0.1, -500)), "wood", 9)
        d.form(smooth([(3, -500, 0.2), (74, -480, 0.4), (3, -456, 0.2)]), "coral", 3)
        d.room(-330, -510, 660, 530)
    return draw


PICTURES = {
    "Whale": whale, "WhaleHead": whale_head("looks"), "WhaleSings": whale_head("sings"), "SandBank": sand_bank(SAND[1], shade(SAND[2], 0.12)), "SandBankNight": sand_bank("#8a80c6", "#6c63aa"),
    **{f"Rib{i + 1}": rib(i, False) for i in range(7)}, **{f"Rib{i + 1}Sounds": rib(i, True) for i in range(7)},
    **{f"Heap{i + 1}": heap(i) for i in range(5)}, "HeapMark": heap_mark, "HeapFront": heap_front,
    "CamelLegs": camel_legs(), "CamelStepsLeft": camel_legs(1), "CamelStepsRight": camel_legs(-1), "CamelBody": camel_body, "CamelCloth": camel_cloth, "CamelHead": camel_head("looks"), "CamelChews": camel_head("chews"), "CamelGlad": camel_head("glad"),
    **{f"Scarab{i + 1}": scarab(i) for i in range(4)}, "Tent": tent, "TentFront": tent_flaps(1), "TentShut": tent_flaps(0), "TentHalf1": tent_flaps(0.35), "TentHalf2": tent_flaps(0.7),
}

"""Where eggs are kept warm: a hen that is a tea cosy, her nest, the eggs and their cracks."""
from cafe.land import GOLD, LILAC, MINT
from colours import light, mix, shade
from drawing import down, glow
from pets.eggs import ACCENTS, COLOURS, PATTERNS
from shapes import box, flower, heart, line, oval, polygon, smooth, star

WOOL = "#f58fae"
SHELL = smooth([(0, -150), (44, -120), (60, -62), (40, -12), (0, 0), (-40, -12), (-60, -62), (-44, -120)])
PLAIN = {"None": "#fff0d8", **COLOURS}


def shell(colour, pattern):
    """An eggshell. Its colour is that of the pet in it."""
    def draw(d):
        paint = PLAIN[colour] or "#fff0d8"
        accent = ACCENTS.get(colour, GOLD)
        d.form(SHELL, mix(paint, "white", 0.16), 8)
        with d.inside(SHELL):
            if pattern == "Dot":
                for x, y, r in ((-30, -104, 11), (16, -120, 9), (34, -76, 13), (-8, -72, 14), (-42, -46, 12), (14, -32, 12), (46, -24, 10), (-18, -8, 9)):
                    d.flat(oval(x, y, r), accent)
            if pattern == "Strip":
                for y in (-112, -72, -32):
                    d.line(smooth([(-70, y), (-46, y - 12), (-23, y + 4), (0, y - 12), (23, y + 4), (46, y - 12), (70, y)], closed=False), accent, 12)
            if pattern == "Star":
                for x, y, r in ((-24, -98, 17), (26, -108, 13), (16, -58, 21), (-34, -46, 16), (4, -18, 13), (46, -34, 12)):
                    d.flat(star(x, y, r, r=2), accent)
        d.gleam(oval(-24, -112, 9, 14), 0.55)
    return draw


def crack(step):
    """The crack in an egg. `step` 0: none. 4: open at the top, with two eyes in the dark."""
    zigzag = [(-58, -70), (-40, -84), (-26, -66), (-8, -86), (8, -66), (26, -86), (40, -68), (58, -82)]

    def draw(d):
        d.room(-62, -152, 124, 154)
        if step == 0:
            return
        with d.inside(SHELL):
            if step == 4:
                hole = polygon([*zigzag, (58, -100), (38, -122), (24, -104), (6, -126), (-10, -104), (-26, -124), (-40, -104), (-58, -104)])
                d.flat(hole, "#5a3a72")
                for x in (-18, 18):
                    d.flat(oval(x, -92, 8, 10), "white")
                    d.flat(oval(x + 1, -91, 4.6, 6.4), "ink")
            count = (0, 4, 6, 8, 8)[step]
            start = (8 - count) // 2
            d.line("M" + "L".join(f"{x} {y}" for x, y in zigzag[start:start + count]), "#7a5a86", 4.5)
            if step >= 2:
                d.line("M-8 -86L-2 -104L-12 -116", "#7a5a86", 3.6)
                d.line("M26 -86L34 -100", "#7a5a86", 3.6)
            if step >= 3:
                d.line("M8 -66L2 -50L14 -38", "#7a5a86", 3.6)
                d.line("M-26 -66L-34 -50", "#7a5a86", 3.6)
    return draw


def knitted(d, outline, colour, rows):
    """Rows of stitches across a soft body."""
    with d.inside(outline):
        for y, half in rows:
            d.stamp("M-9 -6L0 4L9 -6L9 1L0 11L-9 1Z", light(colour, 0.3), [(x, y) for x in range(-half, half + 1, 26)])


def hen(wings, eyes="open"):
    """The hen, 4.9 units high. `wings` raises her wings, from 0 to 1."""
    def draw(d):
        d.room(-300, -500, 600, 505)
        d.contact(0, 2, 230, 12)
        # comb and tail
        for x, y, r in ((-34, -452, 30), (8, -468, 34), (48, -446, 28)):
            d.form(oval(x, y, r), "cherry", 6)
        for i, (x, y) in enumerate(((206, -250), (236, -206), (246, -156))):
            d.form(oval(x, y, 56, 34), (LILAC, MINT, "butter")[i], 7)
        body = smooth([(0, -446), (96, -412), (136, -320), (176, -230), (226, -120), (212, -20, 0.6), (0, 0), (-212, -20, 0.6), (-226, -120), (-176, -230), (-136, -320), (-96, -412)])
        d.form(body, WOOL, 15)
        knitted(d, body, WOOL, [(y, 208) for y in range(-400, -20, 42)])
        with d.inside(body):
            d.path(box(-260, -64, 520, 80), down("#ffe3b0", "#ffd389"))
            for x in range(-240, 250, 32):
                d.line(line((x, -62), (x + 0.1, 10)), shade("#ffd389", 0.14), 6)
        # face
        for s in (-1, 1):
            x, y = s * 54, -340
            if eyes == "shut":
                d.line(line((x - 20, y), (x, y + 11), (x + 20, y)), "ink", 8)
            else:
                d.flat(oval(x, y, 15, 18), "ink")
                d.flat(oval(x - 5, y - 7, 6), "white")
            d.path(oval(s * 92, -300, 30, 20), glow("cherry", 0.5))
        gape = 12 if wings else 0
        d.form(polygon([(-30, -318, 8), (0, -334, 6), (30, -318, 8), (0, -284 + gape, 8)]), "marigold", 5)
        if wings:
            d.flat(oval(0, -305, 13, 7), "#a8452f")
        d.form(smooth([(-14, -284 + gape, 0.3), (0, -290 + gape), (14, -284 + gape, 0.3), (12, -256 + gape), (0, -246 + gape), (-12, -256 + gape)]), "cherry", 4)
        d.form(heart(0, -196, 62), "#fff3e2", 5)
        for s in (-1, 1):
            with d.placed(s * 158, -226, turn=-s * wings * 104, flip=s < 0):
                wing = smooth([(-34, -14, 0.5), (20, -26), (62, 30), (66, 104), (30, 140, 0.6), (-10, 104), (-38, 50)])
                d.form(wing, light(WOOL, 0.28), 9)
                for i in range(3):
                    d.line(line((-4 + i * 20, 62 - i * 12), (10 + i * 18, 84 - i * 10)), shade(WOOL, 0.1), 6)
    return draw


def straw(d, outline, seed=0):
    with d.inside(outline):
        for i in range(46):
            x, y = -300 + (i * 137 + seed) % 600, -96 + (i * 53) % 96
            lean = -26 if i % 2 else 26
            d.line(line((x - 34, y + lean * 0.3), (x + 34, y - lean * 0.3)), ("#fff0b8", "#d99a4a", "#f9d98a")[i % 3], 5, 0.8)


def nest(d):
    """The nest behind the eggs, 6 units wide. Its front hides the eggs' lower ends."""
    d.contact(0, 4, 310, 15)
    ring = smooth([(-290, -62), (-200, -92), (0, -100), (200, -92), (290, -62), (200, -30), (0, -20), (-200, -30)])
    d.form(ring, "#c98a45", 6)
    straw(d, ring, 40)


def nest_front(d):
    front = smooth([(-304, -66, 0.5), (-210, -44), (0, -34), (210, -44), (304, -66, 0.5), (286, -14), (160, 6), (0, 12), (-160, 6), (-286, -14)])
    d.form(front, "#eebb6a", 8)
    straw(d, front)
    for x, colour in ((-250, LILAC), (256, "#f6a2c0"), (0, MINT)):
        d.form(flower(x, -20, 18, 5, 0.3), colour, 3)
        d.flat(oval(x, -20, 6), "butter")


def eggcup(colour):
    """A giant's eggcup, 1.3 units high. The egg stands in it."""
    def draw(d):
        d.contact(0, 2, 56, 8)
        d.form(smooth([(-48, 0, 0.2), (-40, -12), (-12, -24), (-13, -56), (13, -56), (12, -24), (40, -12), (48, 0, 0.2)]), colour, 5)
        d.form(smooth([(-66, -134, 0.2), (66, -134, 0.2), (58, -86), (24, -50), (-24, -50), (-58, -86)]), colour, 7)
        d.path(oval(0, -134, 66, 11), shade(colour, 0.3))
    return draw


def eggcup_front(colour):
    def draw(d):
        d.form(smooth([(-66, -134, 0), (-30, -125), (30, -125), (66, -134, 0), (58, -86), (24, -50), (-24, -50), (-58, -86)]), colour, 7)
        d.line(line((-65, -132), (0, -122), (65, -132)), GOLD, 5)
        d.flat(heart(0, -88, 28), "white", 0.85)
    return draw


PICTURES = {"Hen1": hen(0), "Hen2": hen(0.55), "Hen3": hen(1), "HenBlinks": hen(0, "shut"), "Nest": nest, "NestFront": nest_front,
            "EggcupMint": eggcup(MINT), "EggcupMintFront": eggcup_front(MINT), "EggcupLilac": eggcup(LILAC), "EggcupLilacFront": eggcup_front(LILAC),
            "EggcupPeach": eggcup("#ffc29a"), "EggcupPeachFront": eggcup_front("#ffc29a"),
            **{f"Crack{i}": crack(i) for i in range(5)},
            **{f"Egg{colour}{'' if pattern == 'None' else pattern}": shell(colour, pattern) for colour in COLOURS for pattern in PATTERNS}}

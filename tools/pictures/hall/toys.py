"""Soft toys, letter cubes, and goods that several shops sell."""
from colours import light, shade
from drawing import glow
from home.parts import board
from shapes import box, heart, line, oval, polygon, smooth, star


def face(d, y=-70, wide=13, mouth=True):
    for s in (-1, 1):
        d.flat(oval(s * wide, y, 4.2, 5), "ink")
        d.flat(oval(s * wide - 1.2, y - 1.8, 1.5), "white")
        d.flat(oval(s * (wide + 9), y + 11, 5.5, 3.6), "coral", 0.45)
    if mouth:
        d.line(line((-5, y + 12), (0, y + 15.5), (5, y + 12)), "ink", 2.2)


def plush(fur, belly, ears=None, nose=None, after=None, patch=None):
    """A sitting soft toy, seen from the front. `ears`, `nose`, `after` and `patch` draw what makes it a certain animal."""
    def draw(d):
        for s in (-1, 1):
            d.form(oval(s * 27, -10, 15, 11), fur, 3)
            d.flat(oval(s * 29, -9, 7, 6), belly)
            d.form(smooth([(s * 18, -46), (s * 42, -40), (s * 44, -26), (s * 24, -24)]), fur, 3)
        d.form(oval(0, -27, 28, 26), fur, 5)
        d.flat(oval(0, -23, 17, 17), belly)
        if ears:
            ears(d, fur, belly)
        d.form(smooth([(0, -104), (28, -96), (38, -74), (28, -52), (0, -46), (-28, -52), (-38, -74), (-28, -96)]), fur, 6)
        if patch:
            patch(d)
        if after != frog_eyes:
            face(d, mouth=not nose)
        if nose:
            nose(d, fur, belly)
        if after:
            after(d, fur, belly)
        d.flat(heart(0, -22, 13), "rose")
    return draw


def round_ears(d, fur, belly):
    for s in (-1, 1):
        d.form(oval(s * 27, -98, 13), fur, 3)
        d.flat(oval(s * 27, -97, 7), belly)


def pointed_ears(d, fur, belly):
    for s in (-1, 1):
        d.form(polygon([(s * 12, -92, 4), (s * 38, -82, 5), (s * 34, -120, 6)]), fur, 3)
        d.flat(polygon([(s * 21, -94, 2), (s * 33, -89, 3), (s * 32, -109, 4)]), belly)


def big_ears(d, fur, belly):
    for s in (-1, 1):
        d.form(smooth([(s * 26, -96), (s * 56, -104), (s * 66, -78), (s * 50, -56), (s * 28, -62)]), fur, 4)
        d.flat(smooth([(s * 34, -90), (s * 52, -94), (s * 57, -78), (s * 46, -66), (s * 34, -70)]), belly)


def trunk(d, fur, belly):
    d.form(smooth([(-10, -66), (10, -66), (12, -44), (24, -36), (20, -26), (2, -30), (-9, -46)]), fur, 4)
    for y in (-54, -46):
        d.line(line((-5, y), (5, y + 1)), shade(fur, 0.2), 2)


def frog_eyes(d, fur, belly):
    for s in (-1, 1):
        d.form(oval(s * 19, -101, 14), fur, 3)
        d.flat(oval(s * 19, -103, 8), "white")
        d.flat(oval(s * 18, -102, 4.5), "ink")


def wide_mouth(d, fur, belly):
    d.line(line((-20, -62), (0, -54), (20, -62)), "ink", 2.6)


def beak(d, fur, belly):
    d.form(smooth([(-11, -60), (0, -67), (11, -60), (0, -50, 0.3)]), "tangerine", 2.5)


def comb(d, fur, belly):
    for x, r in ((-10, 9), (2, 11), (13, 8)):
        d.form(oval(x, -106, r), "cherry", 2.5)


def snout(d, fur, belly):
    d.form(oval(0, -59, 14, 10), shade(fur, 0.06), 3)
    for s in (-1, 1):
        d.flat(oval(s * 5, -59, 2.6, 3.6), shade(fur, 0.45))


def wide_snout(d, fur, belly):
    d.form(smooth([(-27, -50), (-15, -60), (15, -60), (27, -50), (20, -37), (-20, -37)]), light(fur, 0.2), 4)
    for s in (-1, 1):
        d.flat(oval(s * 9, -53, 2.8, 3.4), shade(fur, 0.45))
    d.line(line((-9, -44), (0, -41), (9, -44)), shade(fur, 0.45), 2.2)


def muzzle(d, fur, belly):
    d.form(oval(0, -59, 13, 10), belly, 2)
    d.flat(oval(0, -64, 5, 3.6), "ink")
    d.line(line((-5, -56), (0, -53), (5, -56)), "ink", 2)


def mask(d, fur, belly):
    d.flat(smooth([(0, -74), (14, -60), (30, -58), (18, -48), (0, -46), (-18, -48), (-30, -58), (-14, -60)]), belly)
    muzzle(d, fur, belly)


def feelers(d, fur, belly):
    for s in (-1, 1):
        d.form(smooth([(s * 30, -44), (s * 62, -64), (s * 66, -40), (s * 40, -28)]), "pearl", 2)
        d.line(line((s * 10, -98), (s * 16, -114), (s * 24, -120)), "ink", 3.4)
        d.form(oval(s * 26, -121, 6), "ink", 1.5)


def stripes(d, fur, belly):
    for y in (-40, -12):
        d.line(line((-24, y), (0, y + 4), (24, y)), "ink", 7, 0.8)


def arms(d, fur, belly):
    """Draws the frill that the cuttlefish has in place of ears."""
    d.form(smooth([(0, -128), (22, -110), (44, -96), (46, -72), (30, -52), (-30, -52), (-46, -72), (-44, -96), (-22, -110)]), light(fur, 0.25), 4)


def white_face(d):
    d.flat(smooth([(0, -78), (14, -88), (28, -78), (26, -60), (0, -51), (-26, -60), (-28, -78), (-14, -88)]), "white")


def little_arms(d, fur, belly):
    for i, x in enumerate((-24, -12, 0, 12, 24)):
        d.line(line((x * 0.7, -52), (x, -42), (x * 1.25, -34 - (i % 2) * 5)), fur, 8)


PLUSH = {
    "Chicken": plush("white", "#fff0c9", comb, beak), "Frog": plush("leaf", "#e6f3b8", None, wide_mouth, frog_eyes),
    "Pinguin": plush("navy", "white", None, beak, None, white_face), "Elephant": plush("elephant", "blush", big_ears, trunk),
    "Hippo": plush("hippo", "#e6d3f2", round_ears, wide_snout), "Pig": plush("piglet", "#ffd9d4", pointed_ears, snout),
    "Fox": plush("fox", "cream", pointed_ears, mask), "Bee": plush("butter", "#fff0c0", feelers, None, stripes),
    "Bear": plush("honeybear", "#f0cf9f", round_ears, muzzle), "Cuddlefish": plush("coral", "#ffd6c0", arms, None, little_arms),
}


def baby_doll(d):
    """A sleeping baby doll in a blanket, with a curl on its forehead."""
    blanket = smooth([(-37, -66), (-44, -38), (-30, -6), (0, 0), (30, -6), (44, -38), (37, -66), (0, -56)])
    d.form(blanket, "butter", 5)
    with d.inside(blanket):
        d.stamp(oval(0, 0, 4), "tangerine", [(-24, -26), (22, -22), (0, -12), (-4, -40), (28, -46), (-34, -48)])
        d.line(smooth([(34, -62), (6, -40), (-16, -4)], closed=False), shade("butter", 0.16), 4)
    d.form(oval(0, -82, 40, 37), "butter", 5)                       # the hood
    d.form(oval(0, -80, 31, 29), "#f6c7a2", 4)
    d.line(smooth([(0, -108), (9, -102), (2, -95), (-5, -100)], closed=False), "#8a5a3c", 4)
    for s in (-1, 1):
        d.path(oval(s * 19, -71, 8, 6), glow("blush", 0.9))
        d.line(line((s * 12 - 6, -80), (s * 12, -76), (s * 12 + 6, -80)), "ink", 3)
    d.line(line((-5, -67), (0, -64), (5, -67)), "#b05a58", 3)


def letter(i):
    """A wooden cube, seen a little from above."""
    def draw(d):
        colour = ("cherry", "ocean", "leaf", "marigold", "plum", "teal")[i % 6]
        d.form(polygon([(-34, -70, 4), (-24, -84, 4), (42, -84, 4), (34, -70, 4)]), light("oak", 0.4), 2)
        d.form(polygon([(34, -70, 4), (42, -84, 4), (42, -14, 4), (34, 0, 4)]), shade("oak", 0.12), 2)
        d.form(box(-36, -71, 71, 71, 7), "oak", 4)
        d.flat(box(-28, -63, 55, 55, 6), "cream")
        d.text(0, -17, chr(ord("A") + i), 52, colour, 54)
    return draw


def pallet(d):
    d.contact(0, 0, 116, 6, 0.2)
    for x in (-108, -20, 68):
        d.form(box(x, -22, 40, 22, 3), "wood", 3)
    for x in range(-116, 110, 47):
        board(d, x, -36, 44, 16, "oak", 4)
    d.point("top", 0, -34)


def carton(d):
    """A box for toys. Something in it shows through its window."""
    d.form(box(-46, -104, 92, 104, 6), "ocean", 6)
    d.flat(box(-46, -30, 92, 30, (0, 0, 6, 6)), "butter")
    d.flat(oval(0, -64, 31), "#d8f1fb")
    d.flat(star(0, -64, 20, 9, 5, r=2), "marigold")
    d.gleam(smooth([(-22, -74), (-12, -86), (2, -88), (-8, -78), (-16, -68)]), 0.7)
    d.form(box(-46, -112, 92, 14, 4), "navy", 3)


def hose(d):
    """The nozzle of a hose as it hangs from its hook. The pivot is where the hose begins."""
    d.form(polygon([(-11, -40, 4), (11, -40, 4), (8, 2, 4), (-8, 2, 4)]), "marigold", 4)
    d.form(polygon([(-17, -58, 4), (17, -58, 4), (11, -38, 3), (-11, -38, 3)]), "ocean", 3)
    d.form(box(9, -30, 11, 22, 4), "cherry", 2)
    d.point("spout", 0, -58)


def hose_reel(d):
    d.form(box(-36, -36, 72, 72, 14), "white", 4, glint=0)
    for r, colour in ((30, "leaf"), (21, "leaf+"), (12, "leaf")):
        d.path(oval(0, 0, r), None, colour, 8)
    d.form(oval(0, 0, 8), "slate", 2)
    d.form(box(44, -26, 20, 14, 5), "slate", 3)
    d.point("hook", 54, -24)


def switch(on):
    def draw(d):
        d.form(box(-24, -34, 48, 68, 10), "white", 4, glint=0)
        d.flat(box(-14, -24, 28, 48, 8), shade("pearl", 0.1))
        d.form(box(-12, -22 if on else 0, 24, 22, 6), "butter" if on else "stone", 3)
    return draw


PICTURES = {f"Pluche{name}": draw for name, draw in PLUSH.items()}
PICTURES["PlucheBaby"] = baby_doll
PICTURES |= {f"Letter{chr(ord('A') + i)}": letter(i) for i in range(26)}
PICTURES |= {"Pallet": pallet, "ToyCarton": carton, "Hose": hose, "HoseReel": hose_reel, "SwitchOn": switch(True), "SwitchOff": switch(False)}

"""Hats and glasses. A hat's pivot is the middle of its rim, which the game puts on the head's hat line."""
from colours import light, shade
from drawing import Drawing
from patterns import PRINTS
from shapes import box, even, flower, heart, line, oval, smooth, star

HAT_LINE = 44  # pixels from the top of the head down to the rim of a hat


def sinks(d, by):
    """Marks by how many pixels this hat may sink on pets, and on friends with eyes on top of the head, such as frogs."""
    d.point("sunk", 0, by)


def brim(d, colour, wide, thick=13, bend=5):
    d.form(smooth([(-wide, -thick * 0.5 - 2), (-wide * 0.5, -thick), (0, -thick - 1), (wide * 0.5, -thick),
                   (wide, -thick * 0.5 - 2), (wide * 0.6, bend), (0, bend + 4), (-wide * 0.6, bend)]), colour, 4)


def straw_hat(d):
    dome = even([(0, -78), (40, -74), (70, -52), (80, -10), (78, -2, 0), (0, 4)])
    d.form(dome, "butter", 6)
    with d.inside(dome):
        for y in (-62, -48):
            d.line(line((-90, y), (0, y + 6), (90, y)), shade("butter", 0.1), 2.2)
        d.line(line((-90, -20), (0, -13), (90, -20)), "coral", 17)
    brim(d, "butter", 124, 15, 7)
    for x in (-78, -36, 8, 52, 90):
        d.line(line((x, -5), (x + 12, -4.5)), shade("butter", 0.14), 2.2)
    d.form(flower(-52, -20, 15, 6, 0.32), "white", 3, glint=0)
    d.form(oval(-52, -20, 5.6), "tangerine", 2)


def bobble_hat(d):
    d.form(flower(0, -88, 23, 11, 0.13), "white", 4, glint=0)
    dome = even([(0, -76), (42, -70), (74, -44), (84, -8), (80, 0), (0, 4)])
    d.form(dome, "teal", 6)
    with d.inside(dome):
        for x in (-60, -36, -12, 12, 36, 60):
            d.line(line((x * 0.5, -74), (x, -40), (x * 1.14, 0)), "mint", 5)
    d.form(smooth([(-88, -20), (0, -16), (88, -20), (90, -4), (84, 6), (0, 11), (-84, 6), (-90, -4)], pull=0.8),
           "cream", 4)
    for x in range(-72, 80, 16):
        d.line(line((x, -12), (x * 1.01, 3)), "sand", 2.8)


def cap_hat(d):
    dome = even([(0, -74), (44, -68), (76, -42), (85, -6), (82, 2), (0, 4)])
    d.form(dome, "cherry", 6)
    d.line(line((-28, -70), (-40, -36), (-42, 0)), shade("cherry", 0.22), 2.4)
    d.line(line((28, -70), (40, -36), (42, 0)), shade("cherry", 0.22), 2.4)
    d.form(oval(0, -75, 8, 5), "white", 2, glint=0)
    d.form(oval(0, -36, 18), "white", 3, glint=0)
    d.form(star(0, -36, 13, 6.5, r=2), "butter", 2)
    d.form(smooth([(-72, -6), (0, -14), (72, -6), (86, 10), (60, 18), (0, 17), (-60, 18), (-86, 10)]), "ocean", 5)


def crown_hat(d):
    d.form(smooth([(-78, 0, 0), (-86, -56, 0), (-48, -32), (-42, -34), (0, -78, 0), (42, -34), (48, -32), (86, -56, 0),
                   (78, 0, 0), (0, 7)]), "butter", 6)
    d.line(line((-75, -10), (0, -4), (75, -10)), shade("butter", 0.16), 3)
    for x, y, colour in ((-86, -58, "cherry"), (0, -81, "ocean"), (86, -58, "cherry")):
        d.form(oval(x, y, 9), colour, 2.5)
    d.form(heart(0, -28, 24), "cherry", 3)
    for s in (-1, 1):
        d.form(oval(s * 44, -20, 8), "teal", 2)


def chef_hat(d):
    d.form(smooth([(-70, -30), (-104, -60), (-92, -104), (-52, -108), (-28, -136), (14, -134), (34, -112), (74, -116),
                   (102, -84), (94, -48), (70, -30)]), "white", 7, glint=0)
    for x in (-40, 0, 38):
        d.line(line((x, -36), (x * 1.2, -70)), "pearl", 4)
    d.form(smooth([(-82, -42, 0.4), (0, -38), (82, -42, 0.4), (84, 0, 0.4), (0, 6), (-84, 0, 0.4)]), "white", 5,
           glint=0)


def magic_hat(d):
    cone = smooth([(-80, -2, 0.3), (-44, -70), (-12, -128), (34, -156, 0), (30, -120), (50, -66), (80, -2, 0.3),
                   (0, 4)])
    d.form(cone, "plum", 7)
    with d.inside(cone):
        for x, y, r in ((-34, -48, 12), (26, -78, 11), (4, -112, 8), (42, -34, 8)):
            d.flat(star(x, y, r, turn=x, r=1.5), "butter")
        d.line(line((-90, -14), (0, -7), (90, -14)), "butter", 13)
    brim(d, "plum", 120, 13, 6)


def bucket_hat(d):
    dome = even([(0, -72), (44, -69), (66, -58), (84, -12), (0, -4)])
    d.form(dome, "mint", 6)
    with d.inside(dome):
        PRINTS["flowers"](d, (-80, -70, 84, 0), "white")
    d.form(smooth([(-82, -18), (0, -12), (82, -18), (106, 8), (60, 16), (0, 18), (-60, 16), (-106, 8)], pull=0.9),
           "mint", 5)
    for y in (0, 8):
        d.line(line((-90, y - 4), (0, y + 3), (90, y - 4)), shade("mint", 0.14), 2)


def party_hat(d):
    cone = smooth([(-42, -4, 0), (0, -112, 0), (42, -4, 0), (0, 5)])
    for turn in (-44, -16, 14, 42):
        with d.placed(0, -112, turn=turn):
            d.form(smooth([(0, 4), (-5, -10), (0, -22), (5, -10)]), "butter", 1.5)
    d.form(cone, "raspberry", 5)
    with d.inside(cone):
        for y in (-96, -72, -48, -24, 0):
            d.line(line((-50, y + 14), (50, y - 14)), "sky", 8)
    for x in range(-36, 45, 12):
        d.form(oval(x, -1 + (1 - (x / 40) ** 2) * 5, 8), "white", 2, glint=0)


def wreath(d):
    sinks(d, 18)
    for i, x in enumerate(range(-80, 81, 20)):
        y = -16 - (1 - (x / 90) ** 2) * 10
        with d.placed(x, y, turn=x * 0.4 + (40 if i % 2 else -40)):
            d.form(smooth([(0, -22), (9, -8), (0, 8), (-9, -8)]), "leaf", 2.5)
    for i, x in enumerate((-70, -38, 0, 38, 70)):
        y = -14 - (1 - (x / 90) ** 2) * 12
        d.form(flower(x, y, 21 if x == 0 else 17, 6, 0.3), ("rose", "white", "coral", "white", "lilac")[i], 3,
               glint=0.1)
        d.form(oval(x, y, 6), "butter", 2)


def ribbon(d):
    sinks(d, 28)
    for s in (-1, 1):
        d.form(smooth([(0, -42), (s * 30, -64), (s * 52, -58), (s * 52, -26), (s * 30, -20)]), "coral", 4)
        d.line(line((s * 10, -42), (s * 30, -45)), shade("coral", 0.24), 3)
    d.form(oval(0, -42, 11, 12), "coral", 3)


def lying_ribbon(d):
    """The ribbon on the ground. It is drawn lower than on a head, so that its ends touch the ground."""
    with d.placed(0, 20):
        ribbon(d)
    sinks(d, 8)


def headphones(d):
    sinks(d, 32)
    d.line(line((-89, 26), (-83, -12), (-50, -42), (0, -54), (50, -42), (83, -12), (89, 26)), "slate", 13)
    d.line(line((-87, 16), (-80, -12), (-48, -40), (0, -52), (46, -41)), light("slate", 0.3), 4)
    for s in (-1, 1):
        d.form(box(s * 91 - 17, 6, 34, 56, 15), "coral", 4)
        d.form(box(s * 80 - 7, 10, 14, 48, 7), "ink", 2)


def helmet(d):
    dome = even([(0, -84), (46, -76), (80, -44), (88, 0), (80, 8), (0, 8)])
    d.form(dome, "marigold", 7)
    with d.inside(dome):
        d.line(line((0, -90), (0.1, 10)), "white", 22)
    d.line(line((-90, 0), (0, 5), (90, 0)), shade("marigold", 0.24), 8)
    d.gleam(smooth([(-62, -36), (-48, -58), (-30, -68), (-36, -56), (-50, -38)]), 0.6)


def pirate_hat(d):
    d.form(smooth([(-112, -4), (-92, -34), (-48, -66), (0, -86), (48, -66), (92, -34), (112, -4), (70, -2), (0, 6),
                   (-70, -2)]), "ink", 6)
    d.line(line((-106, -8), (-70, -10), (0, -3), (70, -10), (106, -8)), "butter", 5)
    d.form(heart(0, -42, 36), "white", 3, glint=0)
    d.flat(oval(-7, -45, 3.4), "ink")
    d.flat(oval(7, -45, 3.4), "ink")
    d.line(line((-6, -34), (0, -31), (6, -34)), "ink", 3)


def cat_ears(d):
    sinks(d, 32)
    d.line(line((-83, 10), (-72, -14), (-40, -42), (0, -50), (40, -42), (72, -14), (83, 10)), "ink", 8)
    for s in (-1, 1):
        d.form(smooth([(s * 22, -44), (s * 46, -86, 0.4), (s * 60, -82), (s * 68, -22)]), "ink", 4)
        d.flat(smooth([(s * 34, -44), (s * 50, -71), (s * 58, -34)]), "rose")


def festive_hat(d):
    """A round hat of red silk for New Year's Day."""
    d.form(even([(0, -74), (40, -68), (70, -40), (80, 0), (74, 10), (0, 14)]), "cherry", 7)
    for s in (-1, 1):
        d.line(line((s * 6, -72), (s * 34, -40), (s * 40, 8)), shade("cherry", 0.2), 4)
    d.line(line((-80, 4), (0, 13), (80, 4)), "butter", 13)
    d.form(oval(0, -78, 12), "butter", 3)
    d.form(heart(0, -24, 26), "butter", 3)


def police_cap(d):
    """A police cap with a star on its front."""
    d.form(even([(0, -92), (56, -86), (104, -58), (92, -30, 0.4), (84, -16), (0, -8)]), "#34508f", 7)
    d.form(smooth([(-85, -28, 0), (0, -18), (85, -28, 0), (84, 0, 0), (0, 10), (-84, 0, 0)], pull=0.8), "#24386d", 3)
    d.line(line((-84, -4), (0, 5), (84, -4)), "marigold", 5)
    d.form(smooth([(-74, 0, 0), (0, 8), (74, 0, 0), (60, 18), (0, 25), (-60, 18)]), "ink", 4)
    d.form(star(0, -48, 25, 12.5, r=3), "marigold", 3)
    d.flat(oval(0, -48, 6), "butter")


HATS = [("StrawHat", straw_hat), ("BobbleHat", bobble_hat), ("Cap", cap_hat), ("Crown", crown_hat),
        ("ChefHat", chef_hat), ("MagicHat", magic_hat), ("BucketHat", bucket_hat),
        ("PartyHat", party_hat), ("FlowerWreath", wreath), ("Ribbon", ribbon), ("Headphones", headphones),
        ("Helmet", helmet), ("PirateHat", pirate_hat), ("CatEars", cat_ears), ("FestiveHat", festive_hat), ("PoliceCap", police_cap)]
LYING = [("RibbonLying", lying_ribbon)]  # hats that look different while nobody wears them


# Glasses. Their pivot is the middle of the lower edge, and the bridge sits between the eyes.

def glasses(rim, glass, width, outline, see=0.3, shine=None):
    """`shine` is the colour of a thin line along a dark rim. It makes the rim visible on dark skin."""
    def frame(d, outline_of_it, width):
        d.line(outline_of_it, rim, width)
        if shine:
            d.line(outline_of_it, shine, width * 0.5)

    def draw(d):
        for s in (-1, 1):
            shape = outline(s * 30, -23)
            d.path(shape, glass, opacity=see)
            frame(d, line((s * 53, -27), (s * 72, -31)), width)
            frame(d, shape, width)
            d.line(line((s * 30 - 10, -28), (s * 30 - 3, -35)), "white", 4, 0.75)
        frame(d, line((-8, -25), (0, -28), (8, -25)), width)
    return draw


def diving_mask(d):
    d.line(line((-76, -36), (76, -35)), "ink", 11)
    outline = smooth([(-56, -48), (0, -52), (56, -48), (60, -22), (36, -4), (10, -14), (0, -20), (-10, -14), (-36, -4),
                      (-60, -22)])
    d.path(outline, "sky", "ocean", 8)
    d.line(line((-42, -24), (-26, -40)), "white", 6, 0.8)


GLASSES = [("RoundGlasses", glasses("walnut", "white", 8, lambda x, y: oval(x, y, 21), shine="butter")),
           ("ReadingGlasses", glasses("slate", "white", 6, lambda x, y: box(x - 21, y - 13, 42, 28, 12), shine="pearl")),
           ("SunGlasses", glasses("ink", "#43305c", 5, lambda x, y: smooth([(x - 22, y - 13), (x, y - 16),
                                                                            (x + 22, y - 13), (x + 18, y + 13),
                                                                            (x, y + 19), (x - 18, y + 13)]), 0.9)),
           ("HeartGlasses", glasses("cherry", "rose", 5, lambda x, y: heart(x, y + 2, 50), 0.75)),
           ("StarGlasses", glasses("marigold", "butter", 5, lambda x, y: star(x, y, 27, 16, r=4), 0.6)),
           ("CatEyeGlasses", glasses("teal", "white", 5.4, lambda x, y: smooth([(x - (1 if x > 0 else -1) * 20, y - 11),
                                                                                (x + (1 if x > 0 else -1) * 29, y - 21,
                                                                                 0.5),
                                                                                 (x + (1 if x > 0 else -1) * 20,
                                                                                  y + 10), (x, y + 17),
                                                                                (x - (1 if x > 0 else -1) * 18,
                                                                                 y + 10)]))),
           ("DivingMask", diving_mask)]


def draw_hat(style):
    d = Drawing()
    style(d)
    return d

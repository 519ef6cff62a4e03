"""Birds, a hen, lizards, a frog, a snake, and creatures from fairy tales."""
from pets.furry import sitting  # noqa: F401
from pets.kin import *  # noqa: F403 - the family's own words


# Birds: a round body that leans to the right, a folded wing, and a tail

def bird_body(d, p):
    outline = smooth([(-44, -36), (-30, -66), (0, -70), (30, -50), (46, -24), (30, -9), (-2, -6), (-32, -12)])
    for x in (-20, 2):
        d.line(line((x, -10), (x, -3)), p.paws, 4)
        d.line(smooth([(x - 8, -2), (x, -4), (x + 8, -2)], closed=False), p.paws, 4.4)
    d.form(outline, p.fur, 5)
    with d.inside(outline):
        d.flat(oval(-22, -30, 25, 27), p.belly)
        if p.coat == "owl":
            for x, y in ((-34, -38), (-22, -38), (-10, -38), (-28, -28), (-16, -28), (-34, -18), (-22, -18), (-10, -18)):
                d.line(line((x - 3.4, y), (x, y + 3), (x + 3.4, y)), p.mark, 2.4)
    wing = smooth([(2, -52), (22, -54), (44, -34), (58, -12, 0.5), (34, -14), (12, -22)])
    d.form(wing, p.mark, 4)
    with d.inside(wing):
        for i, colour in enumerate(p.more.get("feathers", ())):
            d.flat(smooth([(16 + i * 15, -60), (60 + i * 14, -60), (66, 0), (34 + i * 13, -8), (24 + i * 14, -24)]), colour)
    for y in (-30, -22):
        d.line(line((28, y - 2), (38, y + 2), (46, y + 9)), shade(p.mark, 0.2), 2, 0.7)


def bird_tail(d, p):
    long = p.more.get("tail", 0)
    for i, colour in enumerate(p.more.get("plumes", (p.mark, p.fur))):
        turn = i * 11
        with d.placed(32, -26 + i * 3, turn=turn - 8):
            d.form(smooth([(0, -7), (34 + long, -6), (45 + long, 1), (34 + long, 8), (0, 8)]), colour, 2.5)


def bird_head(d, p):
    CRESTS.get(p.crest, nothing)(d, p)
    outline = skull(38, 34, 1)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        FACES.get(p.coat, nothing)(d, p)


def nothing(d, p):
    pass


def mohawk(d, p):
    for x, y, turn, long in ((10, -28, 38, 30), (3, -30, 18, 36), (-6, -29, -6, 32)):
        with d.placed(x, y, turn=turn):
            d.form(smooth([(-5.5, 4), (-7, -long * 0.6), (4, -long - 6, 0.6), (8, -long * 0.5), (6, 4)]), p.more.get("crest", p.mark), 2)


def tuft(d, p):
    for x, turn in ((-5, -26), (5, 26), (0, 0)):
        with d.placed(x, -29, turn=turn):
            d.form(smooth([(-5, 3), (-5, -9), (0, -16), (5, -9), (5, 3)]), p.fur, 2)


def owl_ears(d, p):
    for side in (-1, 1):
        d.form(smooth([(side * 10, -29), (side * 30, -50, 0.4), (side * 38, -18)]), p.mark, 3)


def cock_comb(d, p):
    for x, y, r in ((-11, -35, 8), (1, -40, 10.5), (13, -35, 8)):
        d.form(oval(x, y, r, r * 1.1), "cherry", 2.5)


CRESTS = {"mohawk": mohawk, "tuft": tuft, "owl": owl_ears, "comb": cock_comb}


def budgie(d, p):
    d.flat(smooth([(0, -40), (30, -38), (50, -6), (42, 40), (-42, 40), (-50, -6), (-30, -38)]), "white" if not p.more.get("mask") else p.more["mask"])
    for y in (-27, -20):
        for side in (-1, 1):
            d.line(line((side * 12, y), (side * 23, y + 3)), p.mark, 2.6)


def parrot(d, p):
    for side in (-1, 1):
        d.flat(oval(side * 18, 1, 14.5, 14), "white")


def owl(d, p):
    for side in (-1, 1):
        d.flat(oval(side * 17, 1, 20, 21), p.belly)


def toucan(d, p):
    d.flat(smooth([(0, -14), (20, -18), (34, -2), (30, 22), (0, 42), (-30, 22), (-34, -2), (-20, -18)]), p.belly)


def cockatiel(d, p):
    for side in (-1, 1):
        d.flat(oval(side * 27, 11, 9, 8), "tangerine", 0.9)


FACES = {"budgie": budgie, "parrot": parrot, "owl": owl, "toucan": toucan, "cockatiel": cockatiel}


def bird_face(d, p, mood):
    if p.coat != "cockatiel":
        cheeks(d, p, 27, 12)
    eyes(d, p, mood)
    if p.coat == "toucan":
        if mood == "Happy":
            d.form(smooth([(6, 20), (-10, 22), (-32, 30), (-24, 40), (-2, 33)]), "#c9453f", 1.5)
        bill = smooth([(10, 18), (8, 7), (-5, 2), (-28, 6), (-46, 21), (-50, 34, 0.5), (-38, 29), (-20, 25), (0, 26)])
        d.form(bill, p.nose, 3)
        with d.inside(bill):
            d.flat(smooth([(-36, 4), (-30, 20), (-38, 48), (-70, 38)]), "ink")
            d.flat(smooth([(14, -2), (-8, -2), (-34, 4), (-30, 11), (-6, 8), (14, 10)]), "butter")
        return
    if mood == "Happy":
        d.form(smooth([(-7, 10), (7, 10), (5, 21), (0, 24), (-5, 21)]), shade(p.nose, 0.24), 1.5)
        d.flat(oval(0, 17, 3.4, 3.6), "#ff8b8b")
    hooked = p.coat in ("parrot", "budgie", "cockatiel", "owl")
    d.form(smooth([(-8.5, 9), (-5, 3), (0, 1), (5, 3), (8.5, 9), (3.4, 14), (0, 20 if hooked else 17, 0.4), (-3.4, 14)]), p.nose, 2)


# The hen

def hen_body(d, p):
    for x in (-20, 4):
        d.line(line((x, -12), (x, -3)), "tangerine", 4.4)
        d.line(smooth([(x - 9, -2), (x, -4), (x + 9, -2)], closed=False), "tangerine", 4.6)
    outline = smooth([(-46, -36), (-30, -62), (4, -58), (30, -56), (58, -62), (58, -32), (36, -10), (-6, -6), (-36, -14)])
    d.form(outline, p.fur, 5)
    d.form(smooth([(0, -46), (26, -46), (46, -34), (34, -18), (12, -18)]), p.mark, 3)
    for x in (20, 30):
        d.line(line((x, -26), (x + 7, -29)), shade(p.mark, 0.2), 2)


def hen_tail(d, p):
    for turn in (12, -14, -40):
        with d.placed(44, -44, turn=turn):
            d.form(smooth([(0, -9), (24, -12), (34, 0), (24, 10), (0, 9)]), p.mark, 3)


def hen_face(d, p, mood):
    cheeks(d, p)
    eyes(d, p, mood)
    for side in (-1, 1):
        d.form(oval(side * 4.4, 25, 5.4, 8.5), "cherry", 1.8)
    if mood == "Happy":
        d.form(smooth([(-8, 11), (8, 11), (5, 21), (0, 23), (-5, 21)]), "#b9552f", 1.2)
    d.form(smooth([(-10, 11), (-5, 4), (0, 2), (5, 4), (10, 11), (0, 17, 0.6)]), "marigold", 2)


# Lizards, which are long and low, with a curled tail

def lizard_body(d, p):
    outline = smooth([(-40, -22), (-28, -46), (0, -52), (30, -42), (50, -22), (46, -5), (20, -2), (-24, -2)])
    d.form(outline, p.fur, 5)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -40, -50, 92, 52)
        elif p.coat == "dots":
            for x, y, r in ((4, -44, 5), (20, -36, 6), (36, -24, 5), (20, -20, 4), (8, -28, 4)):
                d.flat(oval(x, y, r), p.mark)
        elif p.coat == "bands":
            for x in (2, 18, 34):
                d.line(line((x + 2, -58), (x - 3, -22)), p.mark, 6)
        d.flat(smooth([(-34, -44), (-8, -44), (4, -20), (40, -8), (40, 4), (-40, 4)]), p.belly)
    for x in (-29, 0, 34):
        d.form(smooth([(x - 7, -22), (x + 7, -22), (x + 7, -7), (x + 9, -1), (x - 14, -1), (x - 8, -7)]), p.fur, 2.4, glint=0.35)
        for toe in (-10, -4, 2):
            d.line(line((x + toe, -3), (x + toe - 1, -1)), shade(p.fur, 0.25), 1.5)
    if p.crest == "spikes":
        for x, y, turn in ((4, -50, 8), (18, -46, 24), (31, -38, 36), (42, -28, 48)):
            with d.placed(x, y, turn=turn):
                d.form(polygon([(-6, 4, 1), (0, -11, 3), (6, 4, 1)]), p.mark, 1.5)


def lizard_tail(d, p):
    if p.tail == "spiral":
        d.line(smooth([(36, -12), (62, -8), (82, -24), (76, -46), (58, -46), (54, -31), (66, -28)], closed=False), p.fur, 12)
        d.line(smooth([(66, -12), (78, -24), (76, -38)], closed=False), p.mark, 3.4)
    elif p.tail == "paddle":
        d.form(smooth([(30, -24), (56, -34), (84, -36), (92, -20), (80, -6), (40, -3)]), p.fur, 4)
        d.flat(smooth([(58, -34), (84, -36), (92, -20), (80, -22), (62, -27)]), p.mark, 0.7)
    else:
        d.form(smooth([(34, -18), (60, -14), (78, -26), (88, -48, 0.5), (94, -26), (82, -4), (56, 0), (34, -2)]), p.fur, 4)


def lizard_head(d, p):
    if p.crest == "gills":
        for side in (-1, 1):
            for y, turn in ((-18, -34), (-4, -8), (10, 18)):
                with d.placed(side * 36, y, turn=side * turn):
                    d.form(smooth([(-4 * side, -5), (side * 17, -8), (side * 28, -1), (side * 17, 6), (-4 * side, 5)]), p.mark, 2)
    elif p.crest == "helmet":
        d.form(smooth([(-24, -22), (-10, -48), (10, -58), (22, -46), (26, -20)]), p.mark, 4)
    elif p.crest == "spikes":
        for turn in (-76, -50, -25, 0, 25, 50, 76):
            with d.placed(0, 4, turn=turn):
                d.form(polygon([(-7, -32, 1), (0, -49, 3), (7, -32, 1)]), p.mark, 1.5)
    for side in (-1, 1):
        d.form(oval(side * p.eye_x, -p.eyes - 2, 14, 14), p.fur, 3)
    outline = smooth([(0, -28), (24, -26), (40, -10), (46, 10), (34, 27), (0, 32), (-34, 27), (-46, 10), (-40, -10), (-24, -26)])
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -42, -28, 86, 30)
        d.flat(oval(0, 28, 38, 16), p.belly)
        if p.coat == "dots":
            for x, y, r in ((-6, -21, 4), (7, -15, 3), (0, -7, 2.4)):
                d.flat(oval(x, y, r), p.mark)
        elif p.coat == "bands":
            d.line(line((-7, -30), (0, -16), (7, -30)), p.mark, 4)


def bulging(d, p, mood):
    """Draws eyes that stand out at the top of the head."""
    if mood != "Sleeping":
        for side in (-1, 1):
            d.flat(oval(side * p.eye_x, -p.eyes, 10.6, 11), "white")
    eyes(d, p, mood)


def lizard_face(d, p, mood):
    cheeks(d, p, 32, 11)
    bulging(d, p, mood)
    for side in (-1, 1):
        d.flat(oval(side * 4, 5, 1.5), shade(p.fur, 0.4))
    smile(d, p, 14, 14, mood, 2.8)
    if p.coat == "dots" and mood == "Happy":
        d.line(line((0, 24), (1, 34), (-4, 40)), "#ff7f8f", 4)


# The frog

def frog_body(d, p):
    for flip in (True, False):
        with d.placed(HEAD_X, 0, flip=flip):
            d.form(smooth([(22, -34), (42, -36), (54, -18), (48, -2), (24, -1)]), p.fur, 4)
            d.form(smooth([(22, -5), (42, -8), (60, -4), (58, 0), (24, 0)]), p.mark, 1.6)
    outline = smooth([(-54, -20), (-44, -48), (-16, -58), (12, -48), (24, -20), (14, -3), (-16, 0), (-46, -3)])
    d.form(outline, p.fur, 5)
    with d.inside(outline):
        d.flat(oval(-16, -16, 28, 26), p.belly)
    for x in (-32, 0):
        d.form(smooth([(x - 6, -26), (x + 6, -26), (x + 6, -6), (x + 11, -1), (x - 11, -1), (x - 6, -6)]), p.fur, 2.4)


def frog_head(d, p):
    for side in (-1, 1):
        d.form(oval(side * p.eye_x, -p.eyes - 1, 15.5), p.fur, 3)
    outline = smooth([(0, -24), (30, -24), (49, -4), (50, 12), (32, 28), (0, 31), (-32, 28), (-50, 12), (-49, -4), (-30, -24)])
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        d.flat(oval(0, 33, 44, 18), p.belly)


def frog_face(d, p, mood):
    cheeks(d, p, 34, 6, 0.65)
    bulging(d, p, mood)
    for side in (-1, 1):
        d.flat(oval(side * 4.5, -4, 1.6), shade(p.fur, 0.4))
    if mood == "Happy":
        grin(d, 4, 25, 20)
    else:
        d.line(line((-25, 5), (-12, 12), (0, 14), (12, 12), (25, 5)), p.ink, 3)


# The snake: a coil, with the head above it

def snake_body(d, p):
    for y, rx, ry, x in ((-12, 52, 13, 6), (-30, 42, 13, 3), (-47, 31, 12.5, -2)):
        ring = oval(x, y, rx, ry)
        d.form(ring, p.fur, 4)
        with d.inside(ring):
            for i in range(-4, 5):
                d.flat(oval(x + i * 21 + (10 if y == -30 else 0), y - 2, 6, 8), p.mark)
                d.flat(oval(x + i * 21 + (10 if y == -30 else 0), y - 2, 2.6, 3.6), p.belly)


def snake_tail(d, p):
    d.form(smooth([(40, -2), (64, -6), (76, -26), (84, -44, 0.4), (90, -22), (80, -2), (60, 4)]), p.fur, 3)
    d.flat(oval(83, -33, 5, 4), p.mark)


def snake_head(d, p):
    outline = smooth([(0, -30), (22, -27), (36, -12), (42, 10), (28, 27), (0, 32), (-28, 27), (-42, 10), (-36, -12), (-22, -27)])
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        d.flat(oval(0, -31, 12, 13), p.mark)
        d.flat(oval(0, 30, 32, 13), p.belly)


def snake_face(d, p, mood):
    cheeks(d, p, 29, 12)
    if mood != "Sleeping":
        d.line(line((0, 20), (0, 31)), "cherry", 3)
        d.line(smooth([(-5, 37), (0, 31, 0), (5, 37)], closed=False), "cherry", 3)
    eyes(d, p, mood)
    smile(d, p, 16, 11, mood)


# Creatures from fairy tales

def pobble_body(d, p):
    for x in (-32, 0):
        d.form(smooth([(x - 12, -8), (x, -15), (x + 12, -8), (x + 15, -2), (x, 0), (x - 15, -2)]), p.mark, 2.5)
    outline = smooth([(-54, -26), (-42, -50), (-16, -58), (10, -50), (24, -26), (8, -9), (-16, -6), (-40, -9)])
    d.form(outline, p.fur, 4)
    if p.pattern:
        with d.inside(outline):
            patterned(d, p, -52, -24, 78, 18)


def pobble_tail(d, p):
    d.line(line((14, -20), (36, -14), (48, -28)), p.fur, 9)
    d.form(oval(51, -36, 12), p.mark, 3)


def pobble_head(d, p):
    for side in (-1, 1):
        d.line(line((side * 14, -38), (side * 18, -58), (side * 31, -66)), shade(p.fur, 0.1), 6)
        d.form(oval(side * 34, -68, 10), p.mark, 2.5)
    fluff = flower(0, 0, 49, 15, 0.09)
    d.form(fluff, p.fur, 5, glint=0.35)
    with d.inside(fluff):
        if p.pattern:
            patterned(d, p, -50, -50, 104, 50)
        d.flat(oval(0, 9, 33, 27), p.belly)
    d.form(smooth([(-8, -42), (-11, -58), (0, -54), (5, -64), (11, -50), (9, -41)]), p.fur, 2)


def pobble_face(d, p, mood):
    cheeks(d, p, 27, 14, 0.7)
    eyes(d, p, mood)
    smile(d, p, 15, 9, mood, 3)
    if mood != "Happy":
        d.flat(box(-3.6, 17.6, 7.2, 6, (0, 0, 2, 2)), "white")


def horn(d):
    shape = smooth([(-9, -28), (0, -68, 0.3), (9, -28)], pull=0.6)
    d.form(shape, "butter", 2.5, glint=0.5)
    with d.inside(shape):
        for y in (-34, -43, -52):
            d.line(line((-10, y + 3), (10, y - 3)), "marigold", 2.6)


def unicorn_ears(d, p):
    for side in (-1, 1):
        d.form(smooth([(side * 12, -28), (side * 20, -46), (side * 34, -55, 0.4), (side * 38, -38), (side * 34, -18)]), p.fur, 3)
        d.flat(smooth([(side * 20, -31), (side * 25, -42), (side * 33, -47, 0.4), (side * 33, -30)]), p.inner)


def unicorn_mane(d, p):
    """Draws a mane of long waves that fall down on the right."""
    for i, (out, low) in enumerate(((20, 36), (13, 33), (6, 29), (-1, 24))):
        d.form(smooth([(6, -40), (30 + out * 0.6, -42), (40 + out, -14), (33 + out, 4), (42 + out, 20), (30 + out, low), (22 + out * 0.5, 18), (24, 0)]), p.more["mane"][i], 3)


def unicorn_head(d, p):
    unicorn_ears(d, p)
    outline = skull(40, 35, 1)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -42, -36, 86, 36)
        d.flat(oval(0, 26, 30, 17), p.belly)
    for i, (end, turn) in enumerate(((31, -4), (19, -9), (5, -12))):
        d.form(smooth([(-8 + i * 2, -38), (16, -38), (end, turn, 0.5), (end - 12, -22)]), p.more["mane"][2 - i], 2.4)
    horn(d)


def unicorn_tail(d, p):
    colours = p.more["mane"]
    for i, (bend, colour) in enumerate(zip((0, 9, 18), colours)):
        d.form(smooth([(42, -26 + bend * 0.3), (64, -46 + bend), (88, -40 + bend), (90, -14 + bend * 0.5), (98, -2), (78, -2), (70, -18 + bend * 0.4), (60, -26 + bend)]), colour, 3)


def unicorn_face(d, p, mood):
    cheeks(d, p)
    eyes(d, p, mood)
    for side in (-1, 1):
        d.flat(oval(side * 6, 16, 1.9, 2.4), shade(p.belly, 0.35))
    smile(d, p, 22, 7, mood)


def dragon_wings(d, p):
    for x, y, turn, size in ((18, -48, 12, 1.0),):
        with d.placed(x, y, turn=turn, scale=size):
            d.form(smooth([(-6, 6), (2, -28), (24, -46, 0.4), (58, -40, 0.4), (50, -24), (54, -10, 0.3), (36, -8), (30, 6, 0.3), (14, 4)]), p.mark, 4)
            for end in ((50, -36), (46, -10), (28, 2)):
                d.line(line((2, 0), end), shade(p.mark, 0.18), 2.4)
    d.form(smooth([(36, -2), (60, -2), (82, -16), (88, -36), (80, -38), (70, -24), (52, -18), (36, -20)]), p.fur, 4)
    d.form(polygon([(74, -34, 3), (96, -34, 3), (86, -54, 4)]), p.mark, 2)


def dragon_body(d, p):
    sitting(d, p)
    for x, y, turn in ((14, -62, 20), (28, -53, 34), (41, -40, 44)):
        with d.placed(x, y, turn=turn):
            d.form(polygon([(-6, 4, 2), (0, -9, 3), (6, 4, 2)]), p.mark, 1.5)


def dragon_head(d, p):
    for side in (-1, 1):
        d.form(smooth([(side * 14, -26), (side * 20, -46), (side * 32, -56, 0.5), (side * 33, -40), (side * 32, -22)]), "sand", 3)
        d.form(smooth([(side * 34, -10), (side * 58, -22, 0.4), (side * 52, -8), (side * 60, 2, 0.4), (side * 38, 9)]), p.mark, 2.5)
    for x, y in ((0, -33),):
        d.form(polygon([(x - 7, y + 4, 2), (x, y - 11, 3), (x + 7, y + 4, 2)]), p.mark, 1.5)
    outline = skull(41, 34, 2)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -42, -36, 86, 38)
        d.flat(oval(0, 24, 28, 17), p.belly)


def dragon_face(d, p, mood):
    cheeks(d, p)
    eyes(d, p, mood)
    for side in (-1, 1):
        d.flat(oval(side * 6, 11, 2.2, 1.8), shade(p.fur, 0.4))
    smile(d, p, 20, 11, mood)
    if mood != "Happy":
        for side in (-1, 1):
            d.flat(polygon([(side * 7.6 - 2.4, 20, 0.5), (side * 7.6 + 2.4, 20, 0.5), (side * 7.6, 25.4, 1)]), "white")


FAMILIES = {
    "bird": (bird_head, None, bird_body, bird_tail, bird_face), "hen": (bird_head, None, hen_body, hen_tail, hen_face),
    "lizard": (lizard_head, None, lizard_body, lizard_tail, lizard_face), "frog": (frog_head, None, frog_body, None, frog_face),
    "snake": (snake_head, None, snake_body, snake_tail, snake_face), "pobble": (pobble_head, None, pobble_body, pobble_tail, pobble_face),
    "unicorn": (unicorn_head, unicorn_mane, sitting, unicorn_tail, unicorn_face), "dragon": (dragon_head, None, dragon_body, dragon_wings, dragon_face),
}

"""Cats, dogs, hamsters and the pig. They sit with their rump to the right."""
from pets.kin import *  # noqa: F403 - the family's own words

TORSO = smooth([(-38, -40), (-30, -62), (-10, -68), (12, -62), (36, -46), (52, -24), (50, -5), (34, 0), (-26, 0), (-38, -8)])


def torso(d, p, outline=TORSO):
    d.form(outline, p.fur, 5)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -38, -66, 92, 70)
        else:
            COATS.get(p.coat, (nothing, nothing))[1](d, p)
        d.flat(smooth([(-34, -62), (-2, -62), (4, -44), (-6, -33), (-28, -33), (-36, -44)]), p.belly)


def sitting(d, p):
    paws = p.paws or p.fur
    torso(d, p)
    d.form(oval(31, -20, 22, 19.5), p.fur if not p.coat.startswith("patches") else p.mark, 4)
    if p.pattern:
        with d.inside(oval(31, -20, 20, 17)):
            patterned(d, p, 14, -36, 40, 24)
    d.form(oval(22, -5.6, 14, 6.6), paws, 2)
    for x in (-27, -8):
        leg = smooth([(x - 9, -34), (x, -39), (x + 9, -34), (x + 9.5, -8), (x + 10, -1), (x - 10, -1), (x - 9.5, -8)], pull=0.9)
        d.form(leg, p.fur, 2.6, glint=0.3)
        d.form(oval(x - 0.5, -5.4, 11, 6.4), paws, 2)
    for x in (-31, -25, -11, -5, 16, 22):
        d.line(line((x, -4), (x, -1.6)), shade(paws, 0.25), 1.5)


def nothing(d, p):
    pass


# Tails, behind the body

def cat_tail(d, p):
    shape = smooth([(38, -4), (62, -2), (80, -20), (76, -46), (84, -64), (74, -72), (62, -58), (62, -34), (54, -18), (38, -14)])
    d.form(shape, p.fur, 4)
    with d.inside(shape):
        if p.coat in ("tabby", "points"):
            for y in ((-20, -36, -52) if p.coat == "tabby" else ()):
                d.line(line((52, y - 2), (88, y + 3)), p.mark, 5.5)
        if p.coat != "plain":
            d.flat(smooth([(56, -56), (80, -50), (96, -80), (60, -82)]), p.mark if p.coat != "bib" else p.belly)


def fluffy_tail(d, p):
    d.form(smooth([(36, -4), (60, 0), (86, -14), (96, -44), (82, -74), (66, -66), (58, -38), (40, -22)]), p.fur, 6)
    d.flat(smooth([(78, -40), (94, -48), (82, -74), (66, -66), (68, -52)]), p.belly, 0.8)


def wag_tail(d, p):
    shape = smooth([(36, -8), (56, -8), (72, -24), (80, -46), (73, -53), (62, -42), (50, -26), (36, -22)])
    d.form(shape, p.fur, 3)
    if p.coat in ("mask", "saddle", "cap"):
        with d.inside(shape):
            d.flat(oval(80, -52, 15, 14), p.belly)


def curled_tail(d, p):
    d.form(oval(56, -46, 20, 19), p.fur, 4)
    d.line(line((52, -54), (64, -52), (64, -42), (55, -41)), shade(p.fur, 0.2), 3)


def pompon_tail(d, p):
    d.line(line((46, -18), (58, -28), (66, -42)), p.fur, 8)
    d.form(flower(68, -52, 15, 8, 0.14), p.fur, 3)


def stub_tail(d, p):
    d.form(oval(50, -14, 11, 10), p.fur, 3)


def piglet_tail(d, p):
    d.line(smooth([(48, -24), (60, -26), (64, -36), (56, -40), (54, -31), (66, -28), (74, -36)], closed=False), shade(p.fur, 0.12), 5)


TAILS = {"cat": cat_tail, "fluffy": fluffy_tail, "wag": wag_tail, "curled": curled_tail, "pompon": pompon_tail, "stub": stub_tail, "piglet": piglet_tail}


# Ears

def both(draw):
    def pair(d, p):
        for flip in (True, False):
            with d.placed(flip=flip):
                draw(d, p)
    return pair


def ear_colour(p):
    return p.mark if p.coat in ("points", "mask", "saddle", "cap", "patches", "bernard", "pug", "panda", "spots") else p.fur


@both
def cat_ears(d, p):
    d.form(smooth([(8, -28), (20, -46), (33, -57, 0.4), (39, -54, 0.7), (43, -34), (41, -10)], pull=0.9), ear_colour(p), 3)
    d.flat(smooth([(20, -31), (26, -42), (34, -49, 0.4), (37, -34), (35, -20)], pull=0.9), p.inner)


@both
def folded_ears(d, p):
    d.form(smooth([(14, -30), (24, -39), (38, -38), (44, -25), (36, -20), (24, -24)]), ear_colour(p), 3)
    d.line(line((21, -29), (32, -28), (40, -24)), shade(ear_colour(p), 0.24), 2)


@both
def bat_ears(d, p):
    d.form(smooth([(12, -24), (24, -52), (46, -70), (56, -62), (56, -36), (40, -8)]), ear_colour(p), 4)
    d.flat(smooth([(26, -26), (34, -48), (48, -60), (50, -38), (39, -18)]), p.inner)


@both
def prick_ears(d, p):
    d.form(smooth([(8, -28), (18, -52), (28, -62, 0.6), (38, -54), (42, -30), (40, -12)]), ear_colour(p), 4)
    d.flat(smooth([(20, -32), (25, -48), (30, -52), (35, -36), (34, -24)]), p.inner)


@both
def hanging_ears(d, p):
    d.form(smooth([(24, -32), (40, -30), (53, -10), (55, 16), (46, 26), (36, 16), (33, -8)]), ear_colour(p), 4)


@both
def long_ears(d, p):
    d.form(smooth([(26, -30), (42, -28), (54, -6), (60, 28), (50, 42), (38, 34), (34, 0)]), ear_colour(p), 5)


@both
def flop_ears(d, p):
    d.form(smooth([(14, -30), (28, -44), (46, -42), (54, -24), (50, -8), (42, -12), (32, -22)]), ear_colour(p), 4)


@both
def curly_ears(d, p):
    for x, y, r in ((38, -16, 13), (45, -2, 14), (46, 14, 13.5), (41, 27, 10)):
        d.form(oval(x, y, r), p.mark, 3.5)


@both
def mouse_ears(d, p):
    d.form(oval(29, -30, 14, 13.5), ear_colour(p), 3)
    d.flat(oval(30, -29, 8, 8), p.inner)


@both
def pig_ears(d, p):
    d.form(smooth([(10, -30), (20, -50), (38, -54), (46, -40), (46, -18, 0.3), (34, -26)]), p.fur, 3.5)
    d.flat(smooth([(22, -33), (28, -44), (38, -46), (42, -28), (34, -32)]), p.inner)


EARS = {"cat": cat_ears, "folded": folded_ears, "bat": bat_ears, "prick": prick_ears, "hanging": hanging_ears, "long": long_ears,
        "flop": flop_ears, "curly": curly_ears, "mouse": mouse_ears, "pig": pig_ears}
OVER = {"hanging", "long", "curly", "folded"}  # ears that lie in front of the head


# Markings on the head and on the body

def tabby(d, p):
    for x, length in ((-11, -20), (0, -15), (11, -20)):
        d.line(line((x * 1.15, -38), (x, length)), p.mark, 5)
    for side in (-1, 1):
        for y in (7, 16):
            d.line(line((side * 46, y - 3), (side * 34, y)), p.mark, 4)


def tabby_body(d, p):
    for x, y in ((14, -66), (29, -56), (43, -42)):
        d.line(line((x + 4, y - 4), (x - 5, y + 16)), p.mark, 5.5)


def points(d, p):
    d.flat(smooth([(0, -10), (15, -4), (21, 10), (14, 26), (0, 31), (-14, 26), (-21, 10), (-15, -4)]), p.mark, 0.9)


def bib(d, p):
    d.flat(smooth([(0, -24, 0.4), (7, -4), (22, 8), (26, 24), (0, 40), (-26, 24), (-22, 8), (-7, -4)]), p.belly)


def patches(d, p):
    d.flat(smooth([(4, -40), (30, -40), (50, -14), (34, 8), (12, 4), (4, -16)]), p.mark)
    d.flat(smooth([(-48, -30), (-24, -42), (-12, -30), (-20, -14), (-44, -12)]), p.more.get("third", p.mark))


def patches_body(d, p):
    d.flat(oval(16, -62, 17, 13), p.more.get("third", p.mark))


def spots(d, p):
    for x, y, r in ((-30, -20, 5), (-12, -28, 4), (24, -25, 6), (35, -4, 4), (-36, 8, 4), (4, -30, 2.6), (30, 19, 3.4)):
        d.flat(oval(x, y, r), p.mark)


def spots_body(d, p):
    for x, y, r in ((6, -56, 5), (24, -48, 4.4), (38, -36, 5), (14, -42, 3.4), (46, -16, 4), (-33, -26, 3.5)):
        d.flat(oval(x, y, r), p.mark)


def mask(d, p):
    """The markings of a husky: dark above, pale below, with two pale brows."""
    d.flat(smooth([(0, -16), (10, -30), (28, -18), (44, -2), (46, 50), (-46, 50), (-44, -2), (-28, -18), (-10, -30)]), p.belly)


def cheeks_of_white(d, p):
    d.flat(smooth([(0, -36, 0.4), (6, -14), (18, 6), (50, 4), (46, 44), (-46, 44), (-50, 4), (-18, 6), (-6, -14)]), p.belly)


def bernard(d, p):
    d.flat(smooth([(0, -40), (10, -34), (7, -8), (20, 10), (28, 44), (-28, 44), (-20, 10), (-7, -8), (-10, -34)]), p.belly)


def saddle(d, p):
    for side in (-1, 1):
        d.flat(oval(side * 13, -15, 4.4, 3.2), p.more.get("tan", p.belly))
    d.flat(smooth([(-30, 22), (-18, 4), (0, 0), (18, 4), (30, 22), (0, 44)]), p.more.get("tan", p.belly))


def saddle_body(d, p):
    d.flat(smooth([(-6, -70), (40, -70), (66, -24), (40, -30), (14, -40)]), p.mark)


def pug(d, p):
    d.flat(smooth([(0, -2), (16, 3), (24, 15), (16, 29), (0, 33), (-16, 29), (-24, 15), (-16, 3)]), p.mark)
    d.line(line((-8, -18), (0, -21), (8, -18)), shade(p.fur, 0.24), 2.4)


def stripe(d, p):
    d.flat(smooth([(-5, -44), (5, -44), (6, -22), (0, -12), (-6, -22)]), p.mark)


def stripe_body(d, p):
    d.line(line((0, -68), (34, -52), (56, -22)), p.mark, 8)


def panda(d, p):
    d.flat(smooth([(-50, -50), (50, -50), (50, -2), (30, 2), (12, -8), (0, -32, 0.5), (-12, -8), (-30, 2), (-50, -2)]), p.mark)


def panda_body(d, p):
    d.flat(smooth([(16, -72), (70, -50), (70, 8), (24, 8), (30, -20)]), p.mark)


COATS = {"tabby": (tabby, tabby_body), "points": (points, nothing), "bib": (bib, nothing), "patches": (patches, patches_body),
         "spots": (spots, spots_body), "mask": (mask, nothing), "cheeks": (cheeks_of_white, nothing), "bernard": (bernard, patches_body),
         "saddle": (saddle, saddle_body), "pug": (pug, nothing), "stripe": (stripe, stripe_body), "panda": (panda, panda_body),
         "cap": (cheeks_of_white, saddle_body)}


# Heads

def head(d, p, outline):
    if p.ears and p.ears not in OVER:
        EARS[p.ears](d, p)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        if p.pattern:
            patterned(d, p, -42, -36, 86, 34)
        else:
            COATS.get(p.coat, (nothing, nothing))[0](d, p)
    if p.ears in OVER:
        EARS[p.ears](d, p)


def cat_head(d, p):
    for side in (-1, 1):
        for y, end in ((9, 5), (15, 16)):
            d.line(line((side * 34, y), (side * 54, end)), light(p.fur, 0.7), 1.8)
    head(d, p, skull(42, 34, 1.5))
    if p.coat not in ("bib", "points"):
        for side in (-1, 1):
            d.flat(oval(side * 7, 17, 10, 8), p.belly)


def dog_head(d, p):
    head(d, p, skull(40, 35, 1, p.more.get("crown", 0)))
    if p.coat != "pug":
        d.form(smooth([(0, 1), (13, 5), (20, 16), (14, 28), (0, 31), (-14, 28), (-20, 16), (-13, 5)]), p.belly, 2, glint=0.2)
    if p.crest == "puff":
        for x, y, r in ((-20, -32, 13), (20, -32, 13), (0, -39, 17)):
            d.form(oval(x, y, r), p.mark, 3.5)
    elif p.crest == "fringe":
        for side in (-1, 1):
            d.form(smooth([(0, -42), (side * 24, -38), (side * 44, -16), (side * 42, 3, 0.4), (side * 31, -5), (side * 25, 1, 0.4), (side * 16, -9),
                           (side * 9, -4, 0.4), (0, -14)]), p.mark, 2.5, glint=0.3)


def hamster_head(d, p):
    head(d, p, skull(42, 32, 5))
    for side in (-1, 1):
        d.flat(oval(side * 23, 13, 17, 13), p.belly)
    d.flat(oval(0, 16, 14, 12), p.belly)


def pig_head(d, p):
    head(d, p, skull(42, 34, 2))
    d.form(oval(0, 10, 16, 11.5), p.mark, 2.5)
    for side in (-1, 1):
        d.flat(oval(side * 5.4, 9.5, 2.5, 3.8), shade(p.mark, 0.42))


def ruff(d, p):
    """Draws long fur around the head."""
    d.form(flower(0, 3, 53, 13, 0.1), light(p.fur, 0.62), 4)


def hamster_body(d, p):
    outline = smooth([(-44, -18), (-36, -50), (-8, -66), (28, -56), (48, -30), (46, -6), (28, 0), (-32, 0)])
    d.form(outline, p.fur, 5)
    with d.inside(outline):
        COATS.get(p.coat, (nothing, nothing))[1](d, p)
        d.flat(oval(-15, -20, 24, 30), p.belly)
    for x in (-30, 0):
        d.form(oval(x, -4.6, 11, 5.6), p.paws or "piglet", 1.6)
    for side in (-1, 1):
        d.form(oval(-15 + side * 12, -30, 7, 5.6), p.paws or "piglet", 1.6)


def face(d, p, mood):
    cheeks(d, p)
    eyes(d, p, mood)
    if p.kind == "pig":
        smile(d, p, 26, 6.5, mood, 2.4)
    elif p.kind == "dog":
        if p.coat == "pug":
            snub(d, replace(p, ink="#2b2038"), mood, 10, 1.1)
        else:
            snub(d, p, mood, 9, 1.2)
    else:
        snub(d, p, mood, 11 if p.kind == "cat" else 10, 1.0 if p.kind == "cat" else 0.85)


def extra_body(d, p):
    if p.tail:
        TAILS[p.tail](d, p)


def extra_head(d, p):
    if p.crest == "ruff":
        ruff(d, p)


FAMILIES = {
    "cat": (cat_head, extra_head, sitting, extra_body, face), "dog": (dog_head, extra_head, sitting, extra_body, face),
    "hamster": (hamster_head, None, hamster_body, extra_body, face), "pig": (pig_head, None, sitting, extra_body, face),
}

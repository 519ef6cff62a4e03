"""Insects, a spider, and sea animals."""
from pets.kin import *  # noqa: F403 - the family's own words


def feelers(d, p, tip=None):
    for side in (-1, 1):
        d.line(line((side * 12, -28), (side * 15, -47), (side * 29, -56)), shade(p.fur, 0.12), 4.4)
        d.form(oval(side * 31, -57, 6.5), tip or p.mark, 2)


def legs(d, colour, places, width=5):
    for x, y, kx, ky, fx in places:
        d.line(smooth([(x, y), (kx, ky), (fx, -3)], closed=False, pull=0.7), colour, width)
        d.form(oval(fx + 1, -3.4, 5.6, 3.6), colour, 1)


def round_head(d, p, wide=40, tall=33):
    outline = skull(wide, tall, 1.5)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        d.flat(oval(0, 24, 26, 15), p.belly, 0.85)


def ant_head(d, p):
    feelers(d, p)
    round_head(d, p)


def ant_body(d, p):
    legs(d, shade(p.fur, 0.16), ((-24, -28, -40, -22, -42), (-10, -26, -14, -14, -18), (6, -26, 8, -14, 8), (22, -28, 34, -26, 36)))
    d.form(oval(42, -32, 33, 25), p.fur, 5)
    for x in (40, 54):
        d.line(line((x, -54), (x + 5, -34), (x, -12)), shade(p.fur, 0.18), 3)
    d.form(oval(-2, -32, 20, 17), p.fur, 4)
    d.form(oval(-18, -36, 15, 15), p.fur, 3)
    d.flat(heart(24, -36, 11), p.mark)


def beetle_head(d, p):
    feelers(d, p, p.fur)
    outline = skull(36, 31, 1)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        d.flat(oval(0, 6, 28, 22), p.belly)


def beetle_body(d, p):
    legs(d, p.fur, ((-20, -14, -30, -12, -34), (6, -12, 6, -8, 4), (34, -12, 42, -10, 44)), 6)
    shell = smooth([(-38, -12), (-34, -44), (-4, -66), (34, -62), (60, -36), (62, -12), (40, -8), (-20, -8)])
    d.form(shell, p.mark, 6, glint=0.3)
    with d.inside(shell):
        d.line(line((4, -70), (16, -40), (12, -4)), shade(p.mark, 0.3), 3)
        for x, y, r in ((28, -48, 8), (44, -26, 7.5), (24, -22, 7), (-6, -24, 7), (-2, -52, 6)):
            d.flat(oval(x, y, r), p.fur)
    d.gleam(oval(30, -58, 11, 3.4), 0.35)


def spider_head(d, p):
    outline = flower(0, 0, 40, 17, 0.07)
    d.form(outline, p.fur, 4.5, glint=0.3)
    with d.inside(outline):
        d.flat(oval(0, 21, 24, 15), p.belly)
    for side in (-1, 1):
        d.flat(oval(side * 9, -20, 4), p.ink)
        d.flat(oval(side * 9 - 1.2, -21.4, 1.4), "white")


def spider_body(d, p):
    dark = shade(p.fur, 0.12)
    legs(d, dark, ((-20, -34, -50, -62, -64), (-20, -28, -42, -40, -48), (-4, -20, -4, -12, -6), (18, -20, 20, -12, 20), (36, -30, 60, -46, 62),
                   (40, -36, 74, -66, 84)), 6)
    d.form(flower(26, -45, 34, 17, 0.07), p.fur, 5)
    for x, y, r in ((28, -61, 7), (42, -46, 6), (27, -41, 5)):
        d.flat(heart(x, y, r * 1.9), p.mark)


def insect_face(d, p, mood):
    cheeks(d, p, 28, 11, 0.6)
    eyes(d, p, mood)
    smile(d, p, 14, 8, mood)


# Sea animals

def crab_body(d, p):
    for side in (-1, 1):
        with d.placed(HEAD_X, 0, flip=side < 0):
            for x, ky in ((20, -12), (34, -16)):
                d.line(smooth([(x, -18), (x + 16, ky - 6), (x + 20, -3)], closed=False), p.mark, 6)
            d.line(line((34, -34), (52, -40), (56, -56)), p.mark, 8)
            claw = smooth([(42, -60), (44, -84), (56, -92, 0.5), (58, -74), (64, -90, 0.6), (76, -78), (74, -60), (58, -50)])
            d.form(claw, p.fur, 4)
    d.form(smooth([(-66, -24), (-54, -44), (-16, -54), (22, -44), (34, -24), (14, -8), (-16, -5), (-46, -8)]), p.mark, 4)


def crab_head(d, p):
    for side in (-1, 1):
        d.line(line((side * 15, -20), (side * 17, -34)), p.mark, 7)
        d.form(oval(side * 17, -p.eyes, 13), p.fur, 3)
    outline = smooth([(0, -24), (30, -21), (50, -2), (44, 17), (22, 25), (0, 27), (-22, 25), (-44, 17), (-50, -2), (-30, -21)])
    d.form(outline, p.fur, 5, glint=0.35)
    with d.inside(outline):
        d.flat(oval(0, 28, 34, 11), p.belly)
        for x, y, r in ((-32, -8, 4), (-24, -16, 2.6), (33, -7, 3.4)):
            d.flat(oval(x, y, r), light(p.fur, 0.55))


def crab_face(d, p, mood):
    cheeks(d, p, 28, 6, 0.8)
    if mood != "Sleeping":
        for side in (-1, 1):
            d.flat(oval(side * 17, -p.eyes, 10), "white")
    eyes(d, p, mood)
    smile(d, p, 5, 11, mood, 3)


def shrimp_body(d, p):
    legs(d, p.mark, ((-26, -18, -30, -12, -32), (-12, -16, -14, -10, -15), (2, -16, 2, -10, 2), (16, -18, 18, -12, 19)), 4.4)
    outline = smooth([(-42, -30), (-30, -56), (2, -68), (38, -60), (60, -36), (62, -10), (50, -2), (42, -16), (32, -26), (8, -18), (-24, -12)])
    d.form(outline, p.fur, 5, glint=0.3)
    with d.inside(outline):
        for a, b in (((0, -76), (-6, -12)), ((20, -74), (12, -14)), ((40, -66), (26, -20)), ((66, -46), (38, -22)), ((74, -22), (42, -12))):
            d.line(line(a, ((a[0] + b[0]) / 2 + 6, (a[1] + b[1]) / 2), b), p.mark, 4)


def shrimp_tail(d, p):
    for turn in (-34, -4, 26):
        with d.placed(54, -14, turn=turn):
            d.form(smooth([(0, -6), (18, -11), (30, 0), (18, 9), (0, 6)]), p.mark, 2.5)


def shrimp_head(d, p):
    for side in (-1, 1):
        d.line(smooth([(side * 10, -26), (side * 22, -52), (side * 48, -58), (side * 58, -40)], closed=False), p.mark, 3.4)
    d.form(polygon([(-9, -26, 2), (0, -49, 4), (9, -26, 2)]), p.mark, 2)
    round_head(d, p, 38, 33)


def manatee_body(d, p):
    outline = smooth([(-48, -22), (-34, -54), (0, -66), (36, -54), (62, -26), (54, -6), (20, 0), (-30, 0)])
    d.form(outline, p.fur, 6)
    with d.inside(outline):
        d.flat(oval(-10, 3, 62, 18), p.belly)
    for x, turn in ((-40, 14), (12, -14)):
        with d.placed(x, -22, turn=turn):
            d.form(smooth([(-9, -6), (9, -6), (13, 14), (2, 22), (-12, 16)]), shade(p.fur, 0.06), 3)


def manatee_tail(d, p):
    d.form(smooth([(40, -22), (66, -28), (90, -36), (102, -18), (92, 0), (66, -3), (42, -4)]), p.fur, 4)


def walrus_tail(d, p):
    for turn in (-34, 6):
        with d.placed(60, -12, turn=turn):
            d.form(smooth([(-14, -8), (14, -12), (34, -8), (32, 5), (8, 8), (-14, 8)]), shade(p.fur, 0.08), 3)


def muzzled_head(d, p):
    d.form(skull(43, 36, 3), p.fur, 5, glint=0.3)
    if p.kind == "walrus":
        for side in (-1, 1):
            d.form(smooth([(side * 7, 20), (side * 17, 20), (side * 15, 42), (side * 10, 47), (side * 7, 40)]), "white", 2)
    for side in (-1, 1):
        d.form(oval(side * 13, 16, 17, 13), p.belly, 2.5)
        for x, y in ((10, 13), (18, 12), (14, 19)):
            d.flat(oval(side * x, y, 1.5), shade(p.belly, 0.35))


def muzzled_face(d, p, mood):
    cheeks(d, p, 33, 4)
    eyes(d, p, mood)
    d.flat(oval(0, 5, 7, 4.8), shade(p.fur, 0.45))
    d.flat(oval(-2, 3.6, 2.4, 1.3), "white", 0.5)
    if mood == "Happy":
        grin(d, 25, 9, 11)
    else:
        d.line(line((-6, 26), (0, 29), (6, 26)), p.ink, 2.4)


FAMILIES = {
    "ant": (ant_head, None, ant_body, None, insect_face), "beetle": (beetle_head, None, beetle_body, None, insect_face),
    "spider": (spider_head, None, spider_body, None, insect_face), "crab": (crab_head, None, crab_body, None, crab_face),
    "shrimp": (shrimp_head, None, shrimp_body, shrimp_tail, insect_face), "manatee": (muzzled_head, None, manatee_body, manatee_tail, muzzled_face),
    "walrus": (muzzled_head, None, manatee_body, walrus_tail, muzzled_face),
}

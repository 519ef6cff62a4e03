"""Heads without face and hair: skull, ears, and the markings of the animals."""
from colours import light, mix, shade
from drawing import Drawing
from figure.skeleton import EYES, EYE_X, skull
from shapes import flower, line, mirrored, oval, smooth, star


def draw_head(who):
    d = Drawing()
    outline = skull(who.wide, who.cheeks, who.chin)
    EARS[who.ears](d, who)
    d.form(outline, who.skin, 6, glint=0.3)
    with d.inside(outline):
        if who.markings:
            MARKINGS[who.markings](d, who)
        if who.beard:
            beard(d, who)
    if who.muzzle == "soft":
        soft_muzzle(d, who)
    return d


def both(draw):
    """Turns a function that draws the right ear into one that draws both ears."""
    def draw_pair(d, who):
        for flip in (True, False):
            with d.placed(flip=flip):
                draw(d, who)
    return draw_pair


@both
def human_ears(d, who):
    d.form(smooth([(66, 68), (80, 62), (89, 72), (85, 90), (72, 97)]), who.skin, 3)
    d.line(line((76, 72), (82, 76), (78, 86)), shade(who.skin, 0.2), 2.6)


@both
def pointed_ears(d, who):  # cat, fox
    d.form(smooth([(14, 14), (30, -12), (56, -42, 0.5), (66, -40), (74, -8), (74, 46)], pull=0.9), who.skin, 4)
    d.flat(smooth([(36, 8), (44, -12), (57, -29), (63, -6), (63, 26)], pull=0.9), who.inner_ear)


@both
def round_ears(d, who):  # bear, raccoon
    d.form(oval(56, 8, 26, 25), who.ear or who.skin, 5)
    d.flat(oval(58, 10, 15, 14), who.inner_ear)


@both
def long_ears(d, who):  # rabbit
    d.form(smooth([(12, 16), (8, -30), (18, -82), (36, -96), (50, -78), (52, -34), (48, 16)]), who.skin, 5)
    d.flat(smooth([(24, 6), (20, -32), (28, -72), (36, -78), (41, -66), (42, -30), (38, 6)]), who.inner_ear)


@both
def side_ears(d, who):  # monkey
    d.form(oval(80, 66, 23, 24), who.skin, 4)
    d.flat(oval(82, 67, 14, 15), who.inner_ear)


def leaf_ear(d, who):
    d.form(smooth([(60, 36), (84, 26), (110, 34), (116, 46), (100, 60), (76, 62), (62, 56)]), who.skin, 4)
    d.flat(smooth([(76, 43), (92, 37), (106, 44), (94, 52), (78, 53)]), who.inner_ear)


leaf_ears = both(leaf_ear)  # sheep: the ears stick out to the side


@both
def horned_ears(d, who):
    d.form(smooth([(30, 12), (36, -14), (50, -28, 0), (56, -12), (54, 16)]), "sand", 4)
    d.form(smooth([(62, 34), (84, 22), (112, 30), (117, 42), (102, 56), (78, 58), (64, 54)]), who.mark, 4)
    d.flat(smooth([(78, 40), (94, 34), (107, 40), (95, 48), (80, 50)]), who.inner_ear)


@both
def flap_ears(d, who):  # elephant
    d.form(smooth([(52, 24), (86, 4), (122, 22), (130, 66), (112, 104), (84, 108), (62, 92)]), who.skin, 6)
    d.flat(smooth([(74, 36), (94, 24), (114, 38), (117, 66), (103, 90), (86, 92), (74, 78)]), who.inner_ear, 0.8)


@both
def small_ears(d, who):  # hippo
    d.form(oval(50, 4, 15, 16), who.skin, 3)
    d.flat(oval(51, 6, 8, 9), who.inner_ear)


@both
def folded_ears(d, who):  # pig
    d.form(smooth([(22, 14), (32, -14), (58, -22), (72, -4), (76, 24, 0), (58, 18), (44, 22)]), who.skin, 4)
    d.flat(smooth([(42, 10), (52, -6), (64, -2), (72, 18), (58, 12)]), who.inner_ear)


@both
def antennae(d, who):
    d.line(line((24, 14), (30, -20), (48, -36)), shade(who.skin, 0.12), 7)
    d.form(oval(50, -40, 13), who.mark, 3)


@both
def fin_ears(d, who):
    d.form(smooth([(66, 44), (92, 22, 0.5), (112, 26, 0), (102, 46), (116, 60, 0), (100, 72), (104, 92, 0), (72, 94)]),
           who.mark, 4)


@both
def stub_horns(d, who):
    d.form(smooth([(24, 18), (30, -10), (50, -34, 0.5), (58, -14), (62, 24)]), who.mark, 4)


@both
def eye_bumps(d, who):  # frog
    d.form(oval(EYE_X + who.eye_apart, EYES - who.eye_lift, 29, 30), who.skin, 5)


def mane(d, who):  # lion
    d.form(flower(0, 62, 128, 13, 0.1), who.mark, 8)
    d.flat(flower(0, 62, 106, 13, 0.1), light(who.mark, 0.3), 0.8)
    with d.placed(0, 4):
        round_ears(d, who)


@both
def tufts(d, who):  # owl
    d.form(smooth([(10, 8), (36, -2), (62, -12), (92, -30, 0), (88, 10), (78, 52)]), who.skin, 4)
    d.flat(smooth([(56, 4), (72, -8), (87, -21, 0), (83, 6), (74, 28)]), who.inner_ear)


@both
def knobs(d, who):  # giraffe
    d.line(line((26, 14), (28, -12), (32, -32)), shade(who.skin, 0.08), 12)
    d.form(oval(33, -38, 13), who.mark, 3)
    leaf_ear(d, who)


def unicorn_horn(d, who):
    pointed_ears(d, who)
    d.form(smooth([(-15, 10), (-4, -62, 0.4), (4, -62, 0.4), (15, 10)], pull=0.6), who.mark, 4)
    for y, wide in ((-6, 11), (-24, 8), (-41, 5.5)):
        d.line(line((-wide, y), (wide, y - 7)), light(who.mark, 0.7), 4)


@both
def big_round_ears(d, who):  # mouse
    d.form(oval(72, -2, 42, 41), who.skin, 6)
    d.flat(oval(74, 1, 28, 27), who.inner_ear)


def spikes(d, who):  # hedgehog
    d.form(star(0, 42, 116, 92, 19, r=5), who.mark, 7)
    d.flat(star(0, 42, 96, 80, 19, turn=-80, r=4), light(who.mark, 0.22))
    with d.placed(0, 10):
        small_ears(d, who)


def stripes(d, who):
    for x, length in ((-17, 22), (0, 30), (17, 22)):
        d.line(line((x * 1.1, 2), (x, length)), who.mark, 7.5)
    for side in (-1, 1):
        for y in (84, 98):
            d.line(line((side * 82, y - 3), (side * 64, y)), who.mark, 6)


def mask(d, who):
    for side in (-1, 1):
        d.flat(smooth([(side * 6, 74), (side * 20, 56), (side * 44, 56), (side * 82, 86), (side * 70, 102),
                       (side * 30, 96)]), who.mark)
    d.flat(smooth([(-60, 52), (-28, 40), (-6, 60), (0, 68), (6, 60), (28, 40), (60, 52), (30, 49), (8, 70), (0, 82),
                   (-8, 70), (-30, 49)]),
           light(who.skin, 0.8))


def white_cheeks(d, who):  # fox
    for side in (-1, 1):
        d.flat(smooth([(0, 92), (side * 14, 84), (side * 46, 78), (side * 90, 70), (side * 80, 130), (0, 140)]),
               who.mark)


def patch(d, who):  # cow
    d.flat(smooth([(8, -8), (50, -6), (90, 40), (80, 92), (44, 102), (14, 84), (10, 48), (22, 20)]), who.mark)


def pale_face(d, who):  # monkey
    d.flat(smooth(mirrored([(0, 50), (26, 40), (54, 54), (62, 88), (46, 122), (0, 138)])), who.mark)


def blaze(d, who):  # a lighter brow and chin
    d.flat(smooth(mirrored([(0, 92), (40, 88), (60, 106), (40, 136), (0, 140)])), who.mark, 0.9)


def spots(d, who):
    for x, y, r in ((-52, 30, 9), (-34, 16, 6), (-60, 52, 5), (50, 22, 8), (62, 44, 5), (22, 10, 5)):
        d.flat(oval(x, y, r), who.mark)


def eye_patches(d, who):  # panda
    for side in (-1, 1):
        with d.placed(side * 32, 78, turn=side * 28):
            d.flat(oval(0, 2, 22, 28), who.mark)


def pale_chin(d, who):  # frog
    d.flat(smooth(mirrored([(0, 100), (50, 92), (96, 80), (80, 140), (0, 142)])), who.belly, 0.9)


def heart_face(d, who):  # penguin
    d.flat(smooth(mirrored([(0, 52, 0), (24, 34), (56, 44), (66, 82), (48, 122), (0, 138)])), who.mark)


def eye_discs(d, who):  # owl
    for side in (-1, 1):
        d.flat(oval(side * 31, 76, 32, 34), who.mark)


def patches(d, who):  # giraffe
    for points in ([(-62, 16), (-38, 8), (-30, 24), (-44, 38), (-62, 34)], [(-8, 2), (14, 0), (20, 18), (4, 28), (-12, 20)],
                   [(40, 14), (58, 16), (72, 36), (56, 42), (42, 32)], [(62, 58), (84, 52), (84, 82), (66, 78)],
                   [(-86, 56), (-66, 60), (-66, 80), (-84, 84)]):
        d.flat(smooth(points, pull=0.7), who.mark, 0.85)


def soft_muzzle(d, who):  # bear, cat, rabbit
    d.flat(smooth(mirrored([(0, 82), (18, 84), (31, 98), (22, 115), (0, 119)])), who.belly)


def snout(d, who):  # pig, cow
    d.form(oval(0, 95, 27, 17), who.inner_ear, 4)
    for side in (-1, 1):
        d.flat(oval(side * 9, 93, 3.6, 5), shade(who.inner_ear, 0.4))


def big_snout(d, who):  # hippo
    d.form(smooth(mirrored([(0, 82), (30, 80), (60, 92), (64, 114), (40, 134), (0, 138)])), light(who.skin, 0.25), 6)
    for side in (-1, 1):
        d.flat(oval(side * 22, 93, 5, 4), shade(who.skin, 0.35))


def trunk(d, who):  # elephant
    d.form(smooth([(-17, 80), (0, 74), (17, 80), (18, 106), (26, 128), (42, 130), (50, 138), (44, 152), (20, 154),
                   (-4, 140), (-16, 112)]),
           who.skin, 5)
    for y in (98, 110, 122):
        d.line(line((-9 + (y - 98) * 0.25, y), (0 + (y - 98) * 0.25, y + 2.5), (9 + (y - 98) * 0.3, y)),
               shade(who.skin, 0.2), 2.4)


def beard(d, who):
    outline = smooth([(-90, 66, 0), (-66, 74), (-52, 98), (-24, 92), (0, 89), (24, 92), (52, 98), (66, 74), (90, 66, 0),
                      (84, 150, 0), (-84, 150, 0)])
    d.flat(outline, who.brow)
    d.flat(smooth(mirrored([(0, 99), (13, 99), (20, 105), (12, 114), (0, 117)])), mix(who.skin, who.brow, 0.12))


EARS = {"human": human_ears, "pointed": pointed_ears, "round": round_ears, "long": long_ears, "side": side_ears,
        "leaf": leaf_ears, "horned": horned_ears, "flap": flap_ears, "small": small_ears, "folded": folded_ears,
        "antennae": antennae, "fins": fin_ears, "horns": stub_horns, "eye bumps": eye_bumps, "mane": mane, "tufts": tufts,
        "knobs": knobs, "unicorn horn": unicorn_horn, "big round": big_round_ears, "spikes": spikes,
        "none": lambda d, who: None}
MARKINGS = {"stripes": stripes, "mask": mask, "white cheeks": white_cheeks, "patch": patch, "pale face": pale_face,
            "blaze": blaze, "spots": spots, "eye patches": eye_patches, "pale chin": pale_chin,
            "heart face": heart_face, "eye discs": eye_discs, "patches": patches}
SNOUTS = {"snout": snout, "big": big_snout, "trunk": trunk}  # part of the face's picture, which is in front of a cream mask

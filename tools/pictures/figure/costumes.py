"""Draws an outfit: its parts over the torso, arms and legs, and the garment without a wearer, hanging and folded."""
from dataclasses import replace

from colours import light, shade
from drawing import Drawing
from figure.sitting import draw_knees, draw_skirt
from figure.skeleton import HIP, HIP_X, SEAT, SHOULDER, SHOULDER_X, arm, foot, leg, torso
from patterns import PRINTS
from shapes import box, even, flower, heart, line, mirrored, oval, polygon, smooth, star

CHEST = (0, -62)


def bodice(outfit):
    if outfit.neck == "straps":
        hem, out = outfit.skirt, outfit.skirt * 0.62
        return even([(0, -74), (14, -78), (24, -100, 0), (33, -100, 0), (40, -76), (46 + out * 0.4, -34),
                     (45.5 + out, -8 + hem), (32 + out, 5 + hem, 1), (0, 8 + hem)])
    return torso(2, outfit.skirt, outfit.skirt * 0.62)


def draw_top(outfit):
    d = Drawing()
    if outfit.neck == "hood":
        d.form(smooth(mirrored([(0, -120), (34, -116), (48, -100), (30, -84), (0, -80)])), shade(outfit.top, 0.12), 4)
    outline = bodice(outfit)
    if outfit.legs and not outfit.skirt:
        d.form(torso(1.6, 2), outfit.legs, 5, glint=0, drop=0)
        outline = torso(2.4, -14) if outfit.neck != "straps" else outline
    if outfit.detail == "tutu":
        for i, colour in enumerate((light(outfit.top, 0.2), light(outfit.top, 0.5))):
            d.form(smooth([(-30, -30), (30, -30), (72 - i * 6, -4 - i * 7), (54, 6 - i * 8), (36, 1 - i * 8),
                           (18, 9 - i * 8), (0, 3 - i * 8), (-18, 9 - i * 8), (-36, 1 - i * 8),
                           (-54, 6 - i * 8), (-72 + i * 6, -4 - i * 7)]), colour, 4)
        outline = even([(0, -74), (14, -78), (24, -100, 0), (33, -100, 0), (40, -76), (43, -44), (40, -22), (0, -16)])
    d.form(outline, outfit.top, 5)
    with d.inside(outline):
        if outfit.pattern:
            PRINTS[outfit.pattern](d, (-80, -112, 80, 66), outfit.print)
        if outfit.skirt and outfit.detail not in ("tutu", "coat"):
            for x in (-1, 0, 1):
                d.line(line((x * 17, -8), (x * 21, 8), (x * 27, 60)), shade(outfit.top, 0.16), 2.6, 0.7)
            if outfit.detail not in ("belt", "apron"):
                d.line(line((-48, -26), (0, -21), (48, -26)), shade(outfit.top, 0.18), 3, 0.8)
        elif outfit.sleeve and outfit.legs:
            d.line(line((-50, -19), (0, -13), (50, -19)), outfit.trim, 5.5)
        if outfit.skirt:
            y = outfit.skirt
            d.line(line((-90, -4 + y), (-40, 3 + y), (0, 5 + y), (40, 3 + y), (90, -4 + y)), outfit.trim, 5.5)
        if outfit.detail:
            DETAILS[outfit.detail](d, outfit)
    NECKS[outfit.neck](d, outfit)
    if outfit.emblem:
        EMBLEMS[outfit.emblem](d, *CHEST)
    return d


def draw_sitting_top(outfit):
    """Returns the outfit's upper part for a sitting friend, or None for a tutu, which sitting doesn't change."""
    if outfit.detail == "tutu":
        return None
    open_coat = outfit.detail == "coat"
    d = draw_top(outfit if open_coat else replace(outfit, skirt=min(outfit.skirt, 4)))
    if outfit.skirt and not open_coat:
        draw_skirt(d, outfit)
    else:
        draw_knees(d, outfit.legs, 1.6)
    return d


def draw_sleeve(outfit):
    if not outfit.sleeve:
        return None
    d = Drawing()
    outline = arm(2.6 if outfit.sleeve > 40 else 4, outfit.sleeve - 3)
    d.form(outline, outfit.top, 3, glint=0.14)
    with d.inside(outline):
        if outfit.pattern:
            PRINTS[outfit.pattern](d, (-22, -16, 22, 70), outfit.print)
        y = outfit.sleeve - 1
        d.line(line((-24, y - 1), (0, y + 2), (24, y - 1)), outfit.trim, 6)
    return d


def draw_trousers(outfit):
    if not (outfit.legs or outfit.shoes or outfit.socks):
        return None
    d = Drawing()
    if outfit.socks:
        sock = smooth([(-15, 44), (15, 44), (15, 66), (-15, 66)], pull=0.6)
        d.form(sock, outfit.socks, 3)
        d.line(line((-13, 47), (0, 49), (13, 47)), shade(outfit.socks, 0.16), 2)
    boots = outfit.boots and outfit.shoes
    if outfit.legs:
        outline = leg(2.2 if outfit.leg_length > 50 else 3.4, outfit.leg_length + (4 if boots else 3))
        d.form(outline, outfit.legs, 3, glint=0)
        if not boots:
            with d.inside(outline):
                y = outfit.leg_length + 1
                d.line(line((-24, y), (0, y + 2), (24, y)), shade(outfit.legs, 0.16), 4)
    if outfit.shoes:
        if boots:
            d.form(smooth([(-18, 42, 0.4), (18, 42, 0.4), (17.5, 58), (27, 64), (30, 73), (20, 78), (0, 78.5),
                           (-15, 78), (-19, 70), (-17, 56)]), outfit.shoes, 4)
            d.line(line((-17, 45), (0, 47), (17, 45)), light(outfit.shoes, 0.45), 4)
        else:
            d.form(foot(1.8), outfit.shoes, 4)
            d.line(line((4, 60), (10, 64)), light(outfit.shoes, 0.7), 2.6)
            d.line(line((9, 58.5), (15, 62.5)), light(outfit.shoes, 0.7), 2.6)
        d.line(line((-15, 77), (5, 78.2), (24, 76)), light(outfit.shoes, 0.65) if outfit.shoes != "white" else "pearl",
               3.2)
    return d


# Necklines

def round_neck(d, outfit):
    d.line(line((-17, -112), (-10, -103), (0, -100), (10, -103), (17, -112)), outfit.trim, 5)


def v_neck(d, outfit):
    d.flat(smooth([(-17, -114), (17, -114), (0, -78, 0)]), "white")
    d.line(line((-18, -112), (0, -78)), outfit.trim, 5)
    d.line(line((18, -112), (0, -78)), outfit.trim, 5)


def collar(d, outfit):
    for s in (-1, 1):
        d.form(polygon([(0, -104, 2), (s * 20, -114, 3), (s * 31, -100, 5), (s * 14, -86, 5)]), outfit.trim, 2, glint=0)


def hood_neck(d, outfit):
    d.line(line((-22, -108), (-12, -95), (0, -91), (12, -95), (22, -108)), shade(outfit.top, 0.24), 7)
    for s in (-1, 1):
        d.line(line((s * 9, -92), (s * 10, -74)), outfit.trim, 3)
        d.flat(oval(s * 10, -72, 2.6, 3.6), outfit.trim)


def straps(d, outfit):
    pass


NECKS = {"round": round_neck, "v": v_neck, "collar": collar, "hood": hood_neck, "straps": straps}


# Details, such as buttons and pockets

def button(d, x, y, colour, r=3.8):
    d.flat(oval(x + 0.7, y + 1, r), "ink", 0.18)
    d.flat(oval(x, y, r), colour)


def buttons(d, outfit):
    d.line(line((0.5, -84), (0, 40)), shade(outfit.top, 0.2), 2.2)
    for y in (-70, -52, -34, -16, 2, 20)[:4 + outfit.skirt // 12]:
        button(d, 6 if outfit.neck != "hood" else 8, y, outfit.trim)


def double_buttons(d, outfit):
    d.line(line((-18, -96), (-17, 10)), shade(outfit.top, 0.16), 2.2)
    for y in (-74, -56, -38):
        button(d, -11, y, outfit.trim)
        button(d, 12, y, outfit.trim)


def zip_front(d, outfit):
    d.line(line((0, -92), (0.5, 10)), outfit.trim, 3.4)
    d.flat(box(-3, -60, 6, 11, 3), outfit.trim)
    for s in (-1, 1):
        d.line(line((s * 32, -40), (s * 20, -26)), shade(outfit.top, 0.3), 3.4)


def bow(d, outfit):
    for s in (-1, 1):
        d.form(smooth([(0, -84), (s * 18, -94), (s * 21, -84), (s * 18, -74)]), "cherry", 2)
    d.form(oval(0, -84, 5, 5), "cherry", 1.5)


def scarf(d, outfit):
    d.form(smooth([(-15, -98), (0, -88), (15, -98), (9, -78), (11, -54, 0), (0, -62), (-11, -54, 0), (-9, -78)]),
           outfit.trim, 3)


def pearls(d, outfit):
    for x, y in ((-22, -98), (-15, -90), (-8, -85), (0, -83), (8, -85), (15, -90), (22, -98)):
        button(d, x, y, "white", 4)


def waistcoat(d, outfit):
    for s in (-1, 1):
        d.form(smooth([(s * 20, -112, 0), (s * 36, -104), (s * 34, -80), (s * 48, -56), (s * 48, -10), (s * 12, -3, 0),
                       (s * 1, -14, 0), (s * 1, -62, 0)]), outfit.trim, 3)
    for y in (-52, -36, -20):
        button(d, 0, y, "butter", 3.2)


def dungarees(d, outfit):
    cloth = outfit.legs
    d.flat(polygon([(-50, -34), (50, -34), (50, 10), (-50, 10)]), cloth)
    for s in (-1, 1):
        d.line(line((s * 22, -72), (s * 27, -112)), shade(cloth, 0.08), 9)
    d.form(box(-28, -78, 56, 50, (9, 9, 0, 0)), cloth, 3, glint=0.1)
    if not outfit.emblem:
        d.line(line((-13, -60), (-13, -46), (0, -41), (13, -46), (13, -60), (-13, -60)), shade(cloth, 0.25), 2.4)
    for s in (-1, 1):
        button(d, s * 21, -70, "butter", 4)


def pockets(d, outfit):
    d.line(line((0, -86), (0.5, 2)), shade(outfit.top, 0.22), 2.4)
    for s in (-1, 1):
        d.form(box(s * 23 - 11, -72, 22, 20, 4), light(outfit.top, 0.15), 2.5)
        d.form(box(s * 23 - 12, -75, 24, 8, 4), shade(outfit.top, 0.1), 1.5)
        button(d, s * 23, -70, outfit.trim, 2.4)


def apron(d, outfit):
    d.form(smooth([(-26, -30), (26, -30), (34, 4), (26, 26), (0, 30), (-26, 26), (-34, 4)], pull=0.8), "white", 3,
           glint=0)
    d.line(line((-54, -30), (0, -25), (54, -30)), "white", 7)
    d.form(box(-14, -12, 28, 18, (3, 3, 8, 8)), outfit.top, 2)


def tutu(d, outfit):
    d.form(heart(0, -60, 15), "white", 1.5, glint=0)


def belt(d, outfit):
    d.line(line((-60, -29), (0, -24), (60, -29)), outfit.trim, 9)
    d.form(box(-8, -32, 16, 15, 4), "butter" if outfit.trim != "butter" else "marigold", 2)


def panel(d, outfit):
    d.form(box(-22, -74, 44, 32, 7), "slate", 3)
    for x, colour in ((-12, "coral"), (0, "butter"), (12, "mint")):
        d.flat(oval(x, -64, 4), colour)
    d.line(line((-13, -51), (13, -50.5)), "sky", 4)
    d.line(line((-52, -28), (0, -23), (52, -28)), outfit.trim, 6)


def coat(d, outfit):
    for s in (-1, 1):
        d.form(smooth([(s * 19, -114, 0), (s * 44, -108), (s * 60, -40), (s * 64, 36), (s * 10, 36, 0), (s * 6, -50),
                       (s * 9, -88)]), "white", 4, glint=0)
        d.form(box(s * 28 - 11, -24, 22, 19, 4), "pearl", 2, glint=0)
    d.line(line((-20, -104), (-14, -74), (0, -64), (14, -74), (20, -104)), "slate", 3.6)
    d.form(oval(0, -60, 6.5), "sky", 2)


DETAILS = {"buttons": buttons, "double buttons": double_buttons, "zip": zip_front, "bow": bow, "scarf": scarf,
           "pearls": pearls, "waistcoat": waistcoat,
           "dungarees": dungarees, "pockets": pockets, "apron": apron, "tutu": tutu, "belt": belt, "panel": panel,
           "coat": coat}


# Emblems on the chest

def heart_emblem(d, x, y):
    d.form(heart(x, y, 27), "coral", 3)


def star_emblem(d, x, y):
    d.form(star(x, y, 18, 9, r=4), "butter", 3)


def flower_emblem(d, x, y):
    d.form(flower(x, y, 17, 7, 0.3), "white", 2.5, glint=0)
    d.form(oval(x, y, 6.5), "tangerine", 2)


def rainbow_emblem(d, x, y):
    for r, colour in ((16, "cherry"), (11.5, "butter"), (7, "sky")):
        d.line(line((x - r, y + 8), (x - r * 0.72, y + 7 - r * 0.8), (x, y + 8 - r * 1.1),
                    (x + r * 0.72, y + 7 - r * 0.8), (x + r, y + 8)), colour, 4.6)


def rocket_emblem(d, x, y):
    with d.placed(x, y, turn=32):
        d.flat(smooth([(-5, 14), (0, 26, 0), (5, 14)]), "butter")
        for s in (-1, 1):
            d.form(smooth([(s * 7, 0), (s * 15, 10), (s * 13, 17, 0), (s * 5, 12)]), "cherry", 1.5)
        d.form(smooth([(0, -24, 0.3), (10, -8), (8, 14, 0), (-8, 14, 0), (-10, -8)]), "white", 3, glint=0)
        d.form(oval(0, -4, 4.6), "ocean", 1.2)


def banana_emblem(d, x, y):
    d.form(smooth([(x - 20, y - 12, 0), (x - 8, y + 1), (x + 8, y + 2), (x + 20, y - 8, 0), (x + 15, y + 10),
                   (x, y + 16), (x - 15, y + 8)]), "butter", 3)
    d.line(line((x - 20, y - 12), (x - 19, y - 9)), "walnut", 4)


def fish_emblem(d, x, y):
    d.form(smooth([(x + 8, y), (x + 22, y - 11, 0), (x + 18, y), (x + 22, y + 11, 0)]), "tangerine", 2)
    d.form(smooth([(x - 20, y), (x - 5, y - 11), (x + 12, y), (x - 5, y + 11)]), "tangerine", 3)
    d.flat(oval(x - 11, y - 2, 2.2), "ink")


EMBLEMS = {"heart": heart_emblem, "star": star_emblem, "flower": flower_emblem, "rainbow": rainbow_emblem,
           "rocket": rocket_emblem,
           "banana": banana_emblem, "fish": fish_emblem}


# The garment without a wearer

def draw_hanging(outfit):
    """Returns the garment on a hanger, put together from the parts that a friend wears."""
    d = Drawing(middle=True)
    legs, sleeve = draw_trousers(_without_shoes(outfit)), draw_sleeve(outfit)
    for flip in (True, False):
        if legs:
            d.add(legs, (-1 if flip else 1) * HIP_X, SEAT - HIP, flip=flip)
    d.add(draw_top(outfit))
    for flip in (True, False):
        if sleeve:
            d.add(sleeve, (-1 if flip else 1) * SHOULDER_X, SEAT - SHOULDER, turn=14 if flip else -14, flip=flip)
    return d


def draw_folded_front(outfit):
    """Returns the garment folded as in a shop: its sleeves lie across it, below the collar."""
    d = Drawing(middle=True)
    d.form(box(-40, -50, 80, 50, (14, 14, 6, 6)), outfit.top, 5)
    for s in (-1, 1):
        d.form(smooth([(s * 40, -44), (s * 45, -30), (s * 41, -12), (s * 16, -7, 0.3), (s * 13, -18, 0.3), (s * 29, -25)]), shade(outfit.top, 0.1), 3)
        d.line(line((s * 16, -8), (s * 13.5, -17)), outfit.trim, 5)
    d.line(line((0, -42), (0.1, -3)), shade(outfit.top, 0.3), 2.5)
    for y in (-31, -20, -9):
        d.line(line((-7, y), (7, y + 0.1)), outfit.trim, 4)
    for s in (-1, 1):
        d.form(smooth([(0, -42, 0), (s * 4, -54, 0.2), (s * 17, -56, 0.3), (s * 15, -44, 0.3)]), outfit.trim, 2, glint=0)
    return d


def draw_folded(outfit):
    if outfit.fold == "front": return draw_folded_front(outfit)
    d = Drawing(middle=True)
    under = outfit.legs or shade(outfit.top, 0.1)
    d.form(box(-45, -17, 90, 17, 8), under, 4)
    top = box(-43, -40, 86, 25, (11, 11, 9, 9))
    d.form(top, outfit.top, 4)
    with d.inside(top):
        if outfit.pattern:
            PRINTS[outfit.pattern](d, (-42, -40, 44, -14), outfit.print)
        d.line(line((-44, -19), (0, -17), (44, -19)), outfit.trim, 4)
    d.form(smooth([(-20, -39), (0, -44), (20, -39), (10, -31), (0, -29), (-10, -31)]), outfit.trim, 2, glint=0)
    d.line(line((-10, -38), (0, -35.5), (10, -38)), shade(outfit.top, 0.35), 3.4)
    return d


def _without_shoes(outfit):
    return replace(outfit, shoes="", socks="", boots=False)

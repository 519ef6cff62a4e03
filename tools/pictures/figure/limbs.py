"""Bare bodies: torso, arm and leg of people and of animals that walk upright."""
from colours import light, shade
from drawing import Drawing
from figure.sitting import draw_knees
from figure.skeleton import HAND, arm, foot, leg, torso
from shapes import even, line, oval, smooth


def draw_torso(who):
    d = Drawing()
    if who.tail:
        TAILS[who.tail](d, who)
    d.form(torso(), who.skin, 5, drop=1.5)
    if who.human:
        vest = even([(0, -78), (13, -84), (20, -104), (30, -101), (39, -72), (44, -34), (43, -8), (30, 3), (0, 5)])
        d.form(vest, "cream", 4)
        d.line(line((-15, -86), (0, -77), (15, -86)), "sand", 2)
    else:
        d.flat(oval(0, -42, 30, 40), who.belly, 0.9)
    return d


def draw_sitting_torso(who):
    d = draw_torso(who)
    draw_knees(d, who.limbs or who.skin)
    return d


def draw_arm(who):
    d = Drawing()
    d.form(arm(), who.limbs or who.skin, 3, glint=0.12)
    hand(d, who)
    d.point("hand", 0, HAND)
    return d


def hand(d, who):
    colour = who.paws or who.limbs or who.skin
    d.form(smooth([(-9, 60), (-17, 64), (-19, 72), (-13, 76), (-8, 72)]), colour, 2, glint=0.1)
    d.form(smooth([(0, 57), (11, 60), (14, 72), (10, 84), (0, 88), (-10, 84), (-13, 72), (-10, 60)]), colour, 3,
           glint=0.15)
    if who.human:
        for x in (-3, 4):
            d.line(line((x, 81), (x + 0.6, 86)), shade(colour, 0.22), 1.6)


def draw_fingers(who):
    """Returns the lower half of the hand, which the game draws in front of a held thing."""
    d = Drawing()
    colour = who.paws or who.limbs or who.skin
    d.form(smooth([(0, 67), (11, 68), (14, 75), (10, 84), (0, 88), (-10, 84), (-14, 75), (-11, 68)]), colour, 3, glint=0.15)
    for x in (-4.5, 4) if who.human else ():
        d.line(line((x, 79), (x + 0.6, 86)), shade(colour, 0.22), 1.6)
    return d


def draw_leg(who):
    d = Drawing()
    d.form(leg(), who.limbs or who.skin, 3, glint=0.1)
    colour = who.feet or who.paws or who.limbs or who.skin
    d.form(foot(), colour, 3, glint=0.15)
    for x in (12, 18):
        d.line(line((x, 70), (x + 1.5, 74)), shade(colour, 0.25), 1.8)
    return d


def cat_tail(d, who):
    curl = line((30, -8), (66, -6), (82, -40), (70, -66), (78, -88))
    d.line(curl, shade(who.skin, 0.14), 17)
    d.line(line((30, -10), (65, -8), (80, -40), (68, -66), (76, -88)), who.skin, 13)
    d.line(line((69, -70), (71, -78), (76, -88)), who.mark, 14)


def brush_tail(d, who):
    d.form(smooth([(20, 0), (54, 2), (92, -22), (104, -66), (88, -98), (80, -66), (58, -44), (28, -26)]), who.skin, 6)
    d.flat(smooth([(104, -66), (88, -98), (80, -66), (84, -54), (94, -58), (101, -52)]), who.mark)


def ring_tail(d, who):
    outline = smooth([(22, -2), (58, 4), (92, -18), (99, -62), (84, -86), (72, -62), (56, -36), (28, -24)])
    d.form(outline, who.skin, 6)
    with d.inside(outline):
        for a, b in (((44, -40), (62, 12)), ((64, -48), (92, 0)), ((68, -66), (110, -42)), ((78, -92), (92, -78))):
            d.line(line(a, b), who.mark, 10)


def puff_tail(d, who):
    d.form(oval(46, -12, 17, 16), light(who.skin, 0.5), 4)


def thin_tail(d, who):
    d.line(line((34, -14), (58, -4), (70, -22), (64, -38)), shade(who.skin, 0.1), 6)
    d.form(smooth([(64, -34), (73, -46), (64, -60), (56, -46)]), who.mark, 3)


def curl_tail(d, who):
    d.line(line((38, -14), (54, -8), (60, -20), (50, -25), (47, -16), (58, -6), (68, -10)), shade(who.skin, 0.12), 6)


def rainbow_tail(d, who):
    for i, colour in enumerate(("#f59ac0", "#c9a2ea", "#8fc4f2", "#ffe08a")):
        d.line(line((30, -12 + i * 5), (64, -14 + i * 9), (78 - i * 6, -52 + i * 8), (88 - i * 8, -84 + i * 6)), colour, 11)


TAILS = {"cat": cat_tail, "brush": brush_tail, "ring": ring_tail, "puff": puff_tail, "thin": thin_tail,
         "curl": curl_tail, "rainbow": rainbow_tail}

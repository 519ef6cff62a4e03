"""The measures that all figures share, so that every garment, hat and hairstyle fits everybody. They are in pixels.

Heights are above the ground. Parts are drawn around their joint: a torso around its seat, a limb around the joint where it
swings, and a head around its top. Hats, glasses and food have their places below or above the top of the head."""
from shapes import even, smooth

CROWN, SHOULDER, HIP, SEAT = 305, 149, 76, 66
SHOULDER_X, HIP_X = 35, 20
CHIN = 135        # from the top of the head down to the chin
EYES, EYE_X, MOUTH = 76, 29, 104
HAND = 76         # from the shoulder down to the hand
SOLE = HIP        # from the hip down to the sole

SKULL = [(0, 0), (31, 5), (57, 21), (74, 48), (79, 79), (71, 108), (48, 127), (22, 134), (0, 135)]


def skull(wide=1.0, cheeks=0, chin=0):
    """Returns the head's outline. `cheeks` and `chin` push it outwards there, in pixels."""
    push = (0, 0, 0, 0, cheeks * 0.5, cheeks, cheeks * 0.8, 0, 0)
    return even([(x * wide + p, y + (chin if y > 120 else 0)) for (x, y), p in zip(SKULL, push)])


def torso(grow=0, hem=0, flare=0):
    """Returns the body's outline. For clothes, `grow` makes it larger all around, `hem` lowers the lower edge, and `flare`
    widens it there."""
    g = grow
    return even([(0, -114 - g), (16, -112 - g), (35 + g, -98 - g * 0.5), (43 + g, -70), (44.5 + g + flare * 0.4, -34),
                 (43 + g + flare, -8 + hem), (30 + g * 0.5 + flare, 3 + hem, 1), (0, 5 + hem)])


def arm(grow=0, end=66):
    """Returns the outline of an arm or a sleeve, from the shoulder down to `end`."""
    g = grow
    return smooth([(0, -14 - g), (10 + g * 0.7, -10 - g * 0.7), (14 + g, 0), (13.4 + g, end * 0.5), (11.5 + g, end),
                   (0, end + 5),
                   (-11.5 - g, end), (-13.4 - g, end * 0.5), (-14 - g, 0), (-10 - g * 0.7, -10 - g * 0.7)])


def leg(grow=0, end=66):
    g = grow
    return smooth([(0, -15 - g), (11 + g, -11 - g), (17 + g, 0), (16 + g, end * 0.5), (13.5 + g, end), (0, end + 3),
                   (-13.5 - g, end), (-16 - g, end * 0.5), (-17 - g, 0), (-11 - g, -11 - g)])


def foot(grow=0):
    g = grow
    return smooth([(-14 - g, 60 - g), (8, 56 - g), (23 + g, 63 - g), (26 + g, 72), (18, 76.5), (0, 77), (-13, 76),
                   (-17 - g, 70)])

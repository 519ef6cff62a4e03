"""The mascots of the game's maker, for message windows: Brollo, large and calm, and Pobble, small and full of feelings."""
from colours import shade
from shapes import even, line, oval, smooth


def eye(d, x, y, size=1.0, closed=False):
    if closed:
        return d.line(line((x - 8 * size, y + 2), (x, y - 6 * size), (x + 8 * size, y + 2)), "ink", 4.5 * size)
    d.flat(oval(x, y, 7 * size, 9 * size), "ink")
    d.flat(oval(x - 2.2 * size, y - 3.2 * size, 2.6 * size), "white")


def laugh(d, x, y, width, height):
    mouth = smooth([(x - width, y, 0.2), (x, y + 4), (x + width, y, 0.2), (x + width * 0.6, y + height * 0.8),
                    (x, y + height), (x - width * 0.6, y + height * 0.8)])
    d.flat(mouth, "ink")
    with d.inside(mouth):
        d.flat(oval(x, y + height, width * 0.7, height * 0.42), "coral")


def smile(d, x, y, width, depth=8):
    d.line(line((x - width, y), (x, y + depth), (x + width, y)), "ink", 4.5)


def arm(d, x, y, turn, colour, length=56, thick=19, finger=False):
    """Draws an arm that hangs down. A positive `turn` lifts it to the left, a negative one to the right."""
    with d.placed(x, y, turn):
        d.form(smooth([(-thick * 0.7, -6), (0, -thick * 0.7), (thick * 0.7, -6), (thick * 0.9, length * 0.7), (0, length),
                       (-thick * 0.9, length * 0.7)]), colour, 4)
        if finger:
            d.form(smooth([(-6, length - 12), (6, length - 12), (6, length + 14), (0, length + 20), (-6, length + 14)]), colour, 3)


def brollo(d, mood, left=24, right=-24, finger=False):
    colour = "teal"
    d.contact(0, 0, 84, 9)
    for s in (-1, 1):
        d.form(smooth([(s * 12, -16), (s * 52, -20), (s * 62, -2), (s * 36, 3), (s * 10, 0)]), shade(colour, 0.12), 4)
        with d.placed(s * 44, -196, s * 16):
            d.form(smooth([(-17, 12), (-18, -14), (0, -28), (18, -14), (17, 12)]), colour, 4)
            d.flat(smooth([(-8, 8), (-9, -8), (0, -16), (9, -8), (8, 8)]), "mint")
    arm(d, -72, -104, left, colour)
    d.form(even([(0, -214), (52, -202), (78, -158), (82, -96), (78, -42), (46, -8), (0, -4)]), colour, 10)
    d.flat(even([(0, -96), (36, -84), (48, -50), (32, -18), (0, -12)]), "mint")
    arm(d, 72, -104, right, colour, finger=finger)
    for s in (-1, 1):
        eye(d, s * 26, -152, 1.15, closed=mood == "jolly")
        d.flat(oval(s * 48, -132, 12, 8), "coral", 0.55)
    if mood == "jolly":
        laugh(d, 0, -136, 21, 27)
    else:
        smile(d, 0, -136, 13, 10)


def pobble(d, mood, left=30, right=-30, hat=False):
    colour = "marigold"
    d.contact(0, 0, 52, 7)
    for s in (-1, 1):
        d.form(oval(s * 20, -5, 17, 8), "tangerine", 3)
    arm(d, -46, -50, left, colour, 36, 13)
    d.form(even([(0, -118), (34, -108), (54, -74), (54, -38), (34, -10), (0, -5)]), colour, 8)
    arm(d, 46, -50, right, colour, 36, 13)
    if hat:
        d.form(smooth([(-42, -96), (-34, -134), (10, -158), (40, -132), (42, -96), (0, -104)]), "cherry", 6)
        d.form(smooth([(-50, -92), (0, -108), (50, -92), (50, -80), (0, -94), (-50, -80)]), "white", 3, glint=0)
        d.form(oval(14, -160, 13), "white", 3, glint=0)
    else:
        for x, turn in ((-8, -28), (0, 2), (8, 30)):
            with d.placed(x, -112, turn):
                d.form(smooth([(-5, 6), (-6, -16), (0, -26), (6, -16), (5, 6)]), "tangerine", 2)
    for s in (-1, 1):
        eye(d, s * 18, -70, 0.95, closed=mood == "happy")
        d.flat(oval(s * 35, -56, 9, 6), "coral", 0.6)
        if mood == "annoyed":
            d.line(line((s * 28, -86), (s * 10, -84)), "ink", 4.5)
    if mood == "annoyed":
        d.line(line((-9, -47), (0, -53), (9, -47)), "ink", 4.5)
    elif mood == "happy":
        laugh(d, 0, -60, 15, 19)
    else:
        smile(d, 0, -56, 9, 7)


def both(d):
    with d.placed(-46, 0):
        brollo(d, "smile", left=148)
    with d.placed(82, 0):
        pobble(d, "happy", right=-150)


# Icons for message windows, named as in the C++ enumeration HeaderIcons
PICTURES = {
    "Brollo_Jolly": lambda d: brollo(d, "jolly", 130, -130),
    "Brollo_Smile": lambda d: brollo(d, "smile"),
    "Brollo_Wave": lambda d: brollo(d, "smile", right=-150),
    "Brollo_PointAt": lambda d: brollo(d, "smile", right=-78, finger=True),
    "Brollo_Pobble_Wave": both,
    "Pobble_Annoyed": lambda d: pobble(d, "annoyed", 24, -24),
    "Pobble_Happy": lambda d: pobble(d, "happy", 140, -140),
    "Pobble_RedHat": lambda d: pobble(d, "smile", hat=True),
    "Pobble_Smile": lambda d: pobble(d, "smile"),
}

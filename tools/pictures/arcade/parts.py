"""Parts that the arcade's machines share: neon, screens, digits, the slot for coins and the printer for tickets."""
from colours import light, shade
from drawing import down, slant
from shapes import box, line, oval, polygon, smooth, star

NIGHT = "#3a2d6e"  # colour of walls and cabinets


def neon(d, path, colour, width=7):
    """A neon tube: a wide glow, the colour, and a bright middle."""
    d.line(path, colour, width * 3.4, 0.16)
    d.line(path, colour, width * 2, 0.26)
    d.line(path, colour, width)
    d.line(path, light(colour, 0.8), width * 0.36, 0.9)


def cabinet(d, outline, colour, trim=None, depth=9):
    """The body of a machine, with a rim of neon."""
    d.form(outline, colour, depth)
    if trim:
        neon(d, outline, trim, 5)


def screen(d, x, y, width, height, r=16, colour="#241b4d"):
    outline = box(x, y, width, height, r)
    d.flat(box(x - 9, y - 9, width + 18, height + 18, r + 8), shade(NIGHT, 0.3))
    d.path(outline, down(light(colour, 0.16), colour))
    return outline


def bulbs(d, places, colours, r=8):
    for i, (x, y) in enumerate(places):
        d.flat(oval(x, y, r * 1.9), colours[i % len(colours)], 0.25)
        d.form(oval(x, y, r), colours[i % len(colours)], r * 0.3, glint=0.6)


SEGMENTS = {  # the seven strokes from which digits are made, as on a scoreboard
    "a": ((-15, -74), (15, -74)), "b": ((20, -69), (20, -43)), "c": ((20, -31), (20, -5)), "d": ((-15, 0), (15, 0)),
    "e": ((-20, -31), (-20, -5)), "f": ((-20, -69), (-20, -43)), "g": ((-15, -37), (15, -37)),
}
DIGITS = ("abcdef", "bc", "abged", "abgcd", "fgbc", "afgcd", "afgedc", "abc", "abcdefg", "abcdfg")


def digit(number):
    def draw(d):
        d.room(-30, -84, 60, 94)
        for name, (a, b) in SEGMENTS.items():
            path = line(a, (b[0] + 0.1, b[1]))
            if name in DIGITS[number]:
                d.line(path, "butter", 15, 0.25)
                d.line(path, "butter", 9)
            else:
                d.line(path, "lilac", 9, 0.12)
    return draw


def coin(d):
    d.form(oval(0, -29, 29), "marigold", 4, glint=0.5)
    d.flat(oval(-1, -30, 21), "butter")
    d.form(star(-1, -29, 16, 7.5, 5, r=2), "tangerine", 2)


def ticket(d):
    """A ticket with a notch on each side."""
    outline = polygon([(-42, 0, 3), (-42, -22, 0), (-36, -30, 4), (-42, -38, 0), (-42, -60, 3),
                       (42, -60, 3), (42, -38, 0), (36, -30, 4), (42, -22, 0), (42, 0, 3)])
    d.form(outline, "rose", 2.5, glint=0.35)
    d.path(box(-28, -51, 56, 42, 6), "blush")
    d.form(star(0, -29, 17, 8, 5, r=2), "raspberry", 2)
    d.stamp(oval(0, 0, 2.4), "raspberry-", [(x, -1) for x in range(-30, 31, 12)])


def coin_slot(d):
    """The part of the slot behind the coin: a bright plate with the opening."""
    d.form(box(-74, -62, 148, 124, 26), "marigold", 6, glint=0.4)
    d.flat(box(-62, -51, 124, 102, 18), "#5b2b70")
    d.line(line((-2, -34), (-1.9, 34)), "ink", 16)
    for y in (-34, 0, 34):
        d.line(smooth([(-52, y - 9, 0), (-40, y, 0), (-52, y + 9, 0)], closed=False), "butter", 6)


def coin_slot_front(d):
    """The right half of the slot, behind which the coin disappears."""
    d.form(box(0, -62, 74, 124, (4, 26, 26, 4)), "marigold", 6, glint=0.4)
    d.form(star(37, 0, 24, 11, 5, r=3), "butter", 3)


def coin_arrow(d):
    d.form(polygon([(-44, -15, 5), (0, -15, 2), (0, -36, 6), (44, 0, 8), (0, 36, 6), (0, 15, 2), (-44, 15, 5)]), "butter", 4, glint=0.5)


def ticket_printer(d):
    """The printer, which hides the upper end of the tickets. They come out at its lower edge, where the pivot is."""
    d.form(box(-66, -84, 132, 86, (22, 22, 8, 8)), "teal", 6, glint=0.35)
    d.form(star(0, -48, 25, 12, 5, r=3), "rose", 3)
    d.line(line((-48, -7), (48, -6.9)), "ink", 9)


def post(d):
    """A post that holds a ticket printer or coin slot at its point "top"."""
    d.contact(0, 0, 62, 8)
    d.form(box(-15, -226, 30, 220, 8), "slate", 5)
    neon(d, line((0, -214), (0.1, -34)), "teal", 4)
    d.form(polygon([(-56, 0, 8), (-34, -30, 10), (34, -30, 10), (56, 0, 8)]), "plum", 5)
    d.point("top", 0, -220)


def time_bar(d):
    d.flat(box(-6, -19, 312, 38, 19), "ink", 0.5)
    d.room(-6, -19, 312, 38)


def time_bar_front(d):
    d.path(box(0, -13, 300, 26, 13), slant("coral", "marigold", "leaf"))


PICTURES = {f"Digit{n}": digit(n) for n in range(10)} | {
    "Coin": coin, "Ticket": ticket, "CoinSlot": coin_slot, "CoinSlotFront": coin_slot_front, "CoinArrow": coin_arrow,
    "TicketPrinter": ticket_printer, "Post": post, "TimeBar": time_bar, "TimeBarFront": time_bar_front,
}

"""Chunky letters for the games' names, made of thick round lines. A letter is 100 high and stands on y = 0."""
from colours import lit, shade
from drawing import slant
from shapes import oval, smooth


def curve(*points, closed=False):
    return smooth(points, closed=closed)


def corner(x, y):
    return (x, y, 0)


# width, lines
LETTERS = {
    "A": (76, [curve(corner(0, 0), corner(38, -100), corner(76, 0)), curve((17, -34), (59, -34))]),
    "B": (60, [curve(corner(0, 0), corner(0, -100), (32, -100), (52, -77), (32, -54), corner(0, -54)),
               curve(corner(0, -54), (36, -54), (60, -27), (36, 0), corner(0, 0))]),
    "D": (68, [curve(corner(0, 0), corner(0, -100), (38, -96), (68, -50), (38, -4), corner(0, 0))]),
    "E": (56, [curve(corner(56, -100), corner(0, -100), corner(0, 0), corner(56, 0)), curve((0, -52), (46, -52))]),
    "I": (8, [curve((4, -100), (4, 0))]),
    "K": (62, [curve(corner(0, -100), corner(0, 0)), curve(corner(58, -100), corner(4, -48), corner(62, 0))]),
    "L": (52, [curve(corner(0, -100), corner(0, 0), corner(52, 0))]),
    "N": (70, [curve(corner(0, 0), corner(0, -100), corner(70, 0), corner(70, -100))]),
    "O": (84, [oval(42, -50, 42, 50)]),
    "P": (60, [curve(corner(0, 0), corner(0, -100), (34, -100), (60, -72), (34, -43), corner(0, -43))]),
    "Q": (84, [oval(42, -50, 42, 50), curve((56, -26), (84, 4))]),
    "R": (64, [curve(corner(0, 0), corner(0, -100), (36, -100), (62, -72), (36, -45), corner(0, -45)),
               curve((30, -45), (64, 0))]),
    "S": (60, [curve((57, -86), (32, -101), (4, -84), (14, -58), (46, -45), (58, -20), (32, 1), (2, -14))]),
    "T": (70, [curve((0, -100), (70, -100)), curve((35, -100), (35, 0))]),
    "U": (70, [curve((0, -100), (0, -36, 0.8), (35, 0), (70, -36, 0.8), (70, -100))]),
    "V": (74, [curve(corner(0, -100), corner(37, 0), corner(74, -100))]),
    "W": (104, [curve(corner(0, -100), corner(28, 0), corner(52, -66), corner(76, 0), corner(104, -100))]),
    "Z": (64, [curve(corner(2, -100), corner(64, -100), corner(0, 0), corner(64, 0))]),
}
THICK, GAP = 30, 46


def width(word):
    return sum(LETTERS[c][0] + GAP for c in word) - GAP


def word(d, text, y, colours, scale=1.0, dance=(5, -4, 3, -5, 4, -3), steps=(0, 5, -2, 4, -3, 3),
         cloud=True):
    """In the middle above y. Every letter leans its own way. A white cloud may lie behind all of them."""
    x, places = -width(text) / 2, []
    for i, c in enumerate(text):
        wide, lines = LETTERS[c]
        places.append((x + wide / 2, steps[i % len(steps)], dance[i % len(dance)], "".join(lines), wide,
                       colours[i % len(colours)]))
        x += wide + GAP
    with d.placed(0, y, scale=scale):
        for colour, thick, drop in ((shade("ocean", 0.5), THICK + 34, 12), ("white", THICK + 34, 0)) if cloud else ():
            for cx, up, turn, lines, wide, _ in places:
                with d.placed(cx, up + drop, turn), d.placed(-wide / 2):
                    d.path(lines, colour, colour, thick)
        for cx, up, turn, lines, wide, colour in places:
            with d.placed(cx, up, turn), d.placed(-wide / 2):
                with d.placed(0, 5):
                    d.line(lines, shade(colour, 0.32), THICK)
                d.line(lines, slant(lit(colour, 0.5), colour), THICK - 1)
                with d.placed(-4, -6):
                    d.line(lines, "white", 5, 0.42)

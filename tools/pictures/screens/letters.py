"""Thick, round letters for the games' names. A letter is 100 pixels high and stands on y = 0."""
import json
import re
import unicodedata
from functools import cache
from math import fsum
from pathlib import Path

from colours import lit, shade
from drawing import slant
from shapes import number, outline_points, oval, smooth


def curve(*points, closed=False):
    return smooth(points, closed=closed)


def moved(line, x):
    return re.sub(r"(-?[\d.]+) (-?[\d.]+)", lambda p: f"{number(float(p[1]) + x)} {p[2]}", line)


def corner(x, y):
    return (x, y, 0)


# For each letter: its width and its lines.
LETTERS = {
    "A": (76, [curve(corner(0, 0), corner(38, -100), corner(76, 0)), curve((17, -34), (59, -34))]),
    "B": (60, [curve(corner(0, 0), corner(0, -100), (32, -100), (52, -77), (32, -54), corner(0, -54)),
               curve(corner(0, -54), (36, -54), (60, -27), (36, 0), corner(0, 0))]),
    "C": (72, [curve((72, -80), (46, -101), (10, -82), (0, -50), (10, -18), (46, 1), (72, -20))]),
    "D": (68, [curve(corner(0, 0), corner(0, -100), (38, -96), (68, -50), (38, -4), corner(0, 0))]),
    "E": (56, [curve(corner(56, -100), corner(0, -100), corner(0, 0), corner(56, 0)), curve((0, -52), (46, -52))]),
    "F": (54, [curve(corner(54, -100), corner(0, -100), corner(0, 0)), curve((0, -52), (44, -52))]),
    "G": (78, [curve((74, -80), (46, -101), (10, -82), (0, -48), (12, -14), (44, 0), (76, -14), corner(76, -44),
                     corner(48, -44))]),
    "H": (68, [curve((0, -100), (0, 0)), curve((68, -100), (68, 0)), curve((0, -50), (68, -50))]),
    "I": (8, [curve((4, -100), (4, 0))]),
    "J": (46, [curve((46, -100), (46, -30, 0.8), (24, 0), (0, -16))]),
    "K": (62, [curve(corner(0, -100), corner(0, 0)), curve(corner(58, -100), corner(4, -48), corner(62, 0))]),
    "L": (52, [curve(corner(0, -100), corner(0, 0), corner(52, 0))]),
    "M": (90, [curve(corner(0, 0), corner(6, -100), corner(45, -34), corner(84, -100), corner(90, 0))]),
    "N": (70, [curve(corner(0, 0), corner(0, -100), corner(70, 0), corner(70, -100))]),
    "O": (84, [oval(42, -50, 42, 50)]),
    "Ø": (84, [oval(42, -50, 42, 50), curve((2, 6), (82, -106))]),
    "P": (60, [curve(corner(0, 0), corner(0, -100), (34, -100), (60, -72), (34, -43), corner(0, -43))]),
    "Q": (84, [oval(42, -50, 42, 50), curve((56, -26), (84, 4))]),
    "R": (64, [curve(corner(0, 0), corner(0, -100), (36, -100), (62, -72), (36, -45), corner(0, -45)),
               curve((30, -45), (64, 0))]),
    "S": (60, [curve((57, -86), (32, -101), (4, -84), (14, -58), (46, -45), (58, -20), (32, 1), (2, -14))]),
    "T": (70, [curve((0, -100), (70, -100)), curve((35, -100), (35, 0))]),
    "U": (70, [curve((0, -100), (0, -36, 0.8), (35, 0), (70, -36, 0.8), (70, -100))]),
    "V": (74, [curve(corner(0, -100), corner(37, 0), corner(74, -100))]),
    "W": (104, [curve(corner(0, -100), corner(28, 0), corner(52, -66), corner(76, 0), corner(104, -100))]),
    "Y": (70, [curve(corner(0, -100), corner(35, -46), corner(70, -100)), curve((35, -46), (35, 0))]),
    "Z": (64, [curve(corner(2, -100), corner(64, -100), corner(0, 0), corner(64, 0))]),
    " ": (24, []),
    "Б": (60, [curve(corner(54, -100), corner(0, -100), corner(0, 0)),
               curve(corner(0, -54), (36, -54), (60, -27), (36, 0), corner(0, 0))]),
    "Г": (54, [curve(corner(54, -100), corner(0, -100), corner(0, 0))]),
    "Д": (88, [curve(corner(14, 0), corner(32, -100), corner(74, -100), corner(74, 0)),
               curve(corner(0, 20), corner(0, 0), corner(88, 0), corner(88, 20))]),
    "З": (58, [curve((2, -84), (28, -101), (54, -78), (28, -53, 0.4), (58, -26), (28, 1), (0, -16))]),
    "Л": (74, [curve((0, 0), (14, -18), (20, -100, 0), (74, -100, 0), (74, 0))]),
    "П": (70, [curve(corner(0, 0), corner(0, -100), corner(70, -100), corner(70, 0))]),
    "У": (70, [curve(corner(0, -100), corner(36, -40)), curve((70, -100), (34, -20), (6, 0))]),
    "Ь": (60, [curve(corner(0, 0), corner(0, -100)), curve(corner(0, -54), (36, -54), (60, -27), (36, 0), corner(0, 0))]),
}
# Accents above or below a letter. x = 0 is the letter's middle.
ACCENTS = {
    "\u0300": [curve((-12, -148), (8, -136))],
    "\u0302": [curve(corner(-18, -134), corner(0, -150), corner(18, -134))],
    "\u0307": [curve((-1, -146), (1, -142))],
    "\u0308": [curve((x - 1, -146), (x + 1, -142)) for x in (-26, 26)],
    "\u0327": [curve((0, 0), (4, 22), (-12, 30))],
}
LETTERS.update({russian: LETTERS[latin] for russian, latin in zip("АВЕКНОРСТ", "ABEKHOPCT")})
NOTO = Path(__file__).parent / "noto.json"  # thai and East Asian letters, which borrow.py copies from fonts
# For each script: the lines' thickness, and the letters' size relative to Latin ones. OURS is for Latin and Russian.
OURS = (30, 1)
MANNERS = {"THAI": (20, 1), "HANGUL": (17, 1.2), "CJK": (11, 1.2), "KATAKANA": (22, 1.2), "HIRAGANA": (19, 1.2)}
# Letters with another thickness: thinner if they have many strokes, and thicker if they have few.
THICK = {"렐": 12, "벨": 12, "을": 11, "섬": 12, "플": 11, "プ": 17, "ザ": 18, "ゾ": 18, "小": 15, "广": 14, "町": 14, "尔": 13, "村": 13,
         "尼": 12, "瓦": 12, "贝": 12, "奥": 10, "奧": 9.5, "庫": 9.5, "場": 9, "假": 9, "镇": 9, "島": 9, "廣": 7.5, "鎮": 7.5, "爾": 7,
         "露": 7}
GAP = 16


@cache
def noto():
    return json.loads(NOTO.read_text())


def is_outline(letter):
    """True if the letter comes from a font. Such a letter is a thin outline to be filled, while the others are lines."""
    return letter[0] > "\u0500"


def letters(text):
    """Returns the text's letters, each together with its accents."""
    found = []
    for c in text:
        if unicodedata.category(c) == "Mn":
            found[-1] += c
        else:
            found.append(c)
    return found


def manner(letter):
    script = unicodedata.name(letter[0]).split()[0].split("-")[0]
    thick, size = MANNERS.get(script, OURS)
    return THICK.get(letter, thick), size


@cache
def accented(letter):
    plain, accent = unicodedata.normalize("NFD", letter)
    wide, parts = LETTERS[plain]
    return wide, parts + [moved(part, wide / 2) for part in ACCENTS[accent]]


def lines(letter):
    """Returns a letter's width, its lines or outlines, and the lines' thickness."""
    wide, parts = noto()[letter] if is_outline(letter) else LETTERS.get(letter) or accented(letter)
    return wide, parts, manner(letter)[0]


def height(text):
    """Returns two values of y: the text's upper and lower edge."""
    ups = [y for c in letters(text) for part in lines(c)[1] for _, y in outline_points(part)]
    return min(ups), max(ups)


def width(text):
    """Returns the text's width from the middle of its leftmost stroke to the middle of its rightmost one. Uses fsum(), because
    sum() rounds differently in some versions of Python."""
    wide, _, thick = zip(*map(lines, letters(text)))
    return fsum(wide + thick) - (thick[0] + thick[-1]) / 2 + GAP * (len(wide) - 1)


def word(d, text, y, colours, scale=1.0, dance=(5, -4, 3, -5, 4, -3), steps=(0, 5, -2, 4, -3, 3), cloud=True):
    """Draws a text above y, with its middle at x = 0. Each letter leans its own way. With `cloud`, a white cloud lies behind the
    text."""
    x, places = -width(text) / 2, []
    for i, c in enumerate(letters(text)):
        wide, parts, thick = lines(c)
        x += thick / 2 if i else 0
        if parts:
            places.append((x + wide / 2, steps[i % len(steps)], dance[i % len(dance)], moved("".join(parts), -wide / 2), thick,
                           is_outline(c), colours[i % len(colours)]))
        x += wide + thick / 2 + GAP
    with d.placed(0, y, scale=scale):
        for colour, drop in ((shade("ocean", 0.5), 12), ("white", 0)) if cloud else ():
            for cx, up, turn, line, thick, _, _ in places:
                with d.placed(cx, up + drop, turn):
                    d.trace(line, colour, thick + 34, filled=True)
            # Fills the gaps between the letters. The band is broad, because a narrow one would look like a stroke of an Asian
            # letter.
            if len(places) > 1:
                d.line(curve((places[0][0], drop - 48), (places[-1][0], drop - 52)), colour, 112 if places[0][5] else 60)
        for cx, up, turn, line, thick, filled, colour in places:
            fine = thick / 30
            with d.placed(cx, up, turn):
                with d.placed(0, 5 * fine):
                    d.trace(line, shade(colour, 0.32), thick, filled=filled)
                d.trace(line, slant(lit(colour, 0.5), colour), thick - 1, filled=filled)
                with d.placed(-4 * fine, -6 * fine):
                    d.trace(line, "white", (1 if filled else 5) * fine, 0.42, filled)

#!/usr/bin/env python3
"""Copies letters from the thinnest Noto fonts into noto.json, so that drawing the games' names needs no fonts.

Run it when a game's name gets new Asian letters: tools/pictures/screens/borrow.py [/usr/share/fonts]. It needs the packages
fonts-noto-cjk-extra, fonts-noto-extra and python3-fonttools."""
import json
import sys
import unicodedata
from functools import cache
from pathlib import Path

from fontTools.pens.basePen import BasePen
from fontTools.pens.transformPen import TransformPen
from fontTools.ttLib import TTFont

sys.path.insert(0, str(Path(__file__).parent.parent))

from screens.letters import NOTO, is_outline, letters  # noqa: E402
from screens.names import STEMS, names  # noqa: E402
from shapes import outline_points, pair  # noqa: E402

FONTS = Path(sys.argv[1] if len(sys.argv) > 1 else "/usr/share/fonts")
CJK = "opentype/noto/NotoSansCJK-Thin.ttc"
# For each script: the font file, the font's number in it, the scale at which letters are 100 high, and how far they reach below the
# line.
SCRIPTS = {"THAI": ("truetype/noto/NotoSansThai-Thin.ttf", 0, 0.172, 0), "HANGUL": (CJK, 1, 0.108, 76),
           "CJK": (CJK, 2, 0.108, 76), "KATAKANA": (CJK, 0, 0.118, 60), "HIRAGANA": (CJK, 0, 0.118, 60)}


class Outline(BasePen):
    text = ""

    def add(self, command, *points):
        self.text += command + " ".join(pair(*p) for p in points)

    def _moveTo(self, p):
        self.add("M", p)

    def _lineTo(self, p):
        self.add("L", p)

    def _curveToOne(self, *points):
        self.add("C", *points)

    def _qCurveToOne(self, *points):
        self.add("Q", *points)

    def _closePath(self):
        self.text += "Z"


@cache
def opened(file, number):
    return TTFont(FONTS / file, fontNumber=number)


def outline(letter, x=0):
    file, number, size, hanging = SCRIPTS[unicodedata.name(letter[0]).split()[0].split("-")[0]]
    font = opened(file, number)
    glyphs, pen = font.getGlyphSet(), Outline(None)
    for character in letter:  # an accent's outline is on the left of its own origin, so it comes to lie over the letter before it
        name = font.getBestCmap()[ord(character)]
        # Moves accents further away, because the logos' lines are thicker than the font's.
        apart = 0 if character == letter[0] else 12 if character in "ุู" else -17
        glyphs[name].draw(TransformPen(pen, (size, 0, 0, -size, x, apart - hanging * size)))
        x += glyphs[name].width * size
    return pen.text


def entry(letter):
    """Returns a letter's width, and a list with its outline, which begins at x = 0."""
    across = [x for x, _ in outline_points(outline(letter))]
    return round(max(across) - min(across), 1), [outline(letter, -min(across))]


wanted = sorted({letter for game in STEMS for _, parts in names(game) for part in parts for letter in letters(part)
                 if is_outline(letter)})
rows = (f"{json.dumps(letter, ensure_ascii=False)}: {json.dumps(entry(letter))}" for letter in wanted)
NOTO.write_text("{\n" + ",\n".join(rows) + "\n}\n")

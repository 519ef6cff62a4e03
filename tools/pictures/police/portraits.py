#!/usr/bin/env python3
"""Draws the faces on the posters that a new game begins with, as the camera in the police station would. Needs rsvg-convert."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))

from colours import ROOT  # noqa: E402
from overview import CAST, put_person  # noqa: E402
from sheet import Sheet  # noqa: E402

for name, colour in (("Monster15", "#ffe9a8"), ("Raccoon", "#c9efcf")):
    sheet = Sheet(192, 192, colour)
    who = CAST[name]
    size = 1.05 / who.scale if who.child else 0.98
    put_person(sheet, who, 96, 20 + 305 * who.scale * size, "Happy", scale=size)
    sheet.save(ROOT / f"assets/pictures/police/Wanted{name}.png")

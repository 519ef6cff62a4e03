#!/usr/bin/env python3
"""Outlines of words, kept in printed.json, so that pictures look the same on every computer, whichever fonts it has.

Run it to add words: tools/pictures/printed.py "Coming soon!" … This needs rsvg-convert and the fonts of tools/packages.txt."""
import json
import re
import subprocess
import sys
from functools import cache
from pathlib import Path

from shapes import pair

FILE = Path(__file__).parent / "printed.json"
SIZE = 100  # font size of the outlines; the middle of a word's lower edge is at 0, 0


@cache
def kept():
    return json.loads(FILE.read_text())


def outline(text):
    if text not in kept():
        raise SystemExit(f'No outline is kept of "{text}". Run: tools/pictures/printed.py "{text}"')
    return kept()[text]


def set_in_type(text):
    fine = 10
    svg = (f'<svg xmlns="http://www.w3.org/2000/svg" width="9000" height="2000"><text x="4500" y="1000" text-anchor="middle"'
           f' font-family="Quicksand, Noto Sans, Noto Sans CJK SC, sans-serif" font-weight="bold" font-size="{SIZE * fine}">{text}</text></svg>')
    made = subprocess.run(["rsvg-convert", "-f", "svg"], input=svg, capture_output=True, text=True, check=True).stdout
    line = re.search(r' d="(M[^"]*)"', made)[1]

    def placed(step):
        values = [float(v) for v in step[2].split()]
        points = [((x - 4500) / fine, (y - 1000) / fine) for x, y in zip(values[::2], values[1::2])]
        return step[1] + " ".join(pair(*p) for p in points)

    line = re.sub(r"([MLCZ])([^MLCZ]*)", placed, line)
    return re.sub(r"M[^MLC]*$", "", line)


if __name__ == "__main__":
    table = kept() if FILE.exists() else {}
    table.update({text: set_in_type(text) for text in sys.argv[1:]})
    rows = (f"{json.dumps(text, ensure_ascii=False)}: {json.dumps(line)}" for text, line in sorted(table.items()))
    FILE.write_text("{\n" + ",\n".join(rows) + "\n}\n")

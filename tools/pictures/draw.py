#!/usr/bin/env python3
"""Draws every picture of the game into assets/pictures and lists them in docs/pictures.md, which isn't committed.

    tools/pictures/draw.py                  all pictures
    tools/pictures/draw.py things/Ball …    only pictures whose names begin like this; docs/pictures.md stays as it is
    tools/pictures/draw.py --check          changes nothing, and names the pictures that are out of date
"""
import importlib
import json
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

from colours import ROOT

sys.path.append(str(ROOT / "tools"))
from made import ONLY_CHECK, remark, write  # noqa: E402

FOLDER = ROOT / "assets/pictures"


def readable(table):
    """Returns the table as JSON, with one line for each entry of a group."""
    def group(value):
        if not isinstance(value, dict):
            return json.dumps(value)
        return "{\n" + ",\n".join(f"    {json.dumps(k)}: {json.dumps(v)}" for k, v in value.items()) + "\n  }"

    return "{\n" + ",\n".join(f"  {json.dumps(name)}: {group(value)}" for name, value in table.items()) + "\n}\n"


def marked(drawing, folder):
    text = drawing.svg()
    # The remark about the source is the second line, as the game reads the size from the first line and marked points at the end.
    head, _, rest = text.partition("\n")
    return f"{head}\n<!-- {remark(text, f'tools/pictures/{folder}', 'tools/pictures/draw.py')} -->\n{rest}"


def row(name, drawing):
    x, y, width, height = drawing.area()
    pivot = "middle" if drawing.middle else f"{-x / 100:.2f}, {(y + height) / 100:.2f}"
    points = "; ".join(f"{n} {px / 100:.2f}, {-py / 100:.2f}" for n, (px, py) in drawing.points.items())
    return f"| {name} | {width / 100:.2f} × {height / 100:.2f} | {pivot} | {points} |\n"


def draw(folder, wanted=""):
    """Returns the folder's description, and the name, the SVG text and the line for docs/pictures.md of each wanted picture."""
    module = importlib.import_module(f"{folder}.pictures")
    drawings = [(name, drawing) for name, make in module.pictures() if name.startswith(wanted) and (drawing := make())]
    return module.__doc__, [(name, marked(drawing, folder), row(name, drawing)) for name, drawing in drawings]


def listing(folders):
    text = ("# Pictures\n\nMade by `tools/pictures/draw.py`. Sizes and places are in world units; the pivot is given"
            " from the lower left corner, the marked points from the pivot, y upwards.\n")
    for about, drawn in folders:
        text += f"\n## {about}\n\n| picture | size | pivot | points |\n|---|---|---|---|\n" + "".join(row for *_, row in drawn)
    return text


def main(wanted):
    names = () if ONLY_CHECK else tuple(wanted)
    places = sorted(file.parent.name for file in Path(__file__).parent.glob("*/pictures.py"))
    if names:
        folders = [draw(place, names) for place in places]
    else:
        with ProcessPoolExecutor() as processes:
            folders = list(processes.map(draw, places))
    files = {}
    for name, text, _ in (picture for _, drawn in folders for picture in drawn):
        if name in files:
            raise SystemExit(f"two pictures are called {name}")
        files[name] = text
        write(FOLDER / f"{name}.svg", text)
    if not names:
        import figure.pictures
        write(ROOT / "assets/data/figures.json", "// Made from tools/pictures/figure by tools/pictures/draw.py\n" + readable(figure.pictures.table(files)))
        for file in FOLDER.rglob("*.svg"):
            if str(file.relative_to(FOLDER).with_suffix("")) not in files and "by tools/pictures/draw.py" in file.read_text():
                print(f"{file} is out of date: nobody draws it any more")
    if not names and not ONLY_CHECK:
        write(ROOT / "docs/pictures.md", listing(folders))
    print(f"{len(files)} pictures, {sum(map(len, files.values())) // 1024} KB")


if __name__ == "__main__":
    main(sys.argv[1:])

#!/usr/bin/env python3
"""Draws every picture of the game into assets/pictures and lists them in docs/pictures.md (not committed).

    tools/pictures/draw.py                  all of them
    tools/pictures/draw.py things/Ball …    only those whose name begins so (the list stays as it is)
    tools/pictures/draw.py --check          changes nothing, and names those that are out of date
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
    """JSON with one line for each entry of each group."""
    def group(value):
        if not isinstance(value, dict):
            return json.dumps(value)
        return "{\n" + ",\n".join(f"    {json.dumps(k)}: {json.dumps(v)}" for k, v in value.items()) + "\n  }"

    return "{\n" + ",\n".join(f"  {json.dumps(name)}: {group(value)}" for name, value in table.items()) + "\n}\n"


def marked(drawing, folder):
    text = drawing.svg()
    head, _, rest = text.partition("\n")  # the game reads size and points quickly where they stand first and last
    return f"{head}\n<!-- {remark(text, f'tools/pictures/{folder}', 'tools/pictures/draw.py')} -->\n{rest}"


def row(name, drawing):
    x, y, width, height = drawing.area()
    pivot = "middle" if drawing.middle else f"{-x / 100:.2f}, {(y + height) / 100:.2f}"
    points = "; ".join(f"{n} {px / 100:.2f}, {-py / 100:.2f}" for n, (px, py) in drawing.points.items())
    return f"| {name} | {width / 100:.2f} × {height / 100:.2f} | {pivot} | {points} |\n"


def draw(folder, wanted=""):
    """What a folder is about, and of its wanted pictures (name, file, line in the list)."""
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

#!/usr/bin/env python3
"""Draws every picture of the game into assets/pictures and lists them in docs/pictures.md (not committed).

    tools/pictures/draw.py                  all of them
    tools/pictures/draw.py things/Ball …    only those whose name begins so (the list stays as it is)
"""
import importlib
import json
import sys
from pathlib import Path

import figure.pictures
from colours import ROOT

sys.path.append(str(ROOT / "tools"))
from made import remark, write  # noqa: E402

FOLDER = ROOT / "assets/pictures"
GROUPS = {
    "people": "The cast: one folder for each character type", "hair": "Hair, tinted by the game",
    "clothes": "Outfits over body, arms and legs",
    "hats": "Hats", "glasses": "Glasses", "rooms": "Walls, floors and what is built in", "furniture": "Furniture",
    "outside": "Street and garden",
    "sky": "Sky by day and by night", "things": "Things to drag", "food": "Food and dishes", "wraps": "Parcels around wrapped things",
    "dock": "Where the friends live who are in other places",
    "effects": "Small pictures that fly", "title": "The title", "loader": "Loading screens, in frames",
    "supermarket": "The supermarket",
    "park": "The park",
    "restaurant": "The restaurant",
    "hall": "The shopping centre: the building and its shop fronts",
    "floor1": "… its ground floor", "floor2": "… its first gallery", "floor3": "… its second gallery", "floor4": "… its top floor",
    "cinema": "The cinema", "hairsalon": "The hair salon", "clothesstore": "The clothes store", "quorratitle": "The shopping centre's title",
    "pool": "The swimming pool",
    "beach": "The beach", "belvanetitle": "The island's title",
    "fairytale": "The fairytale ride: a book whose pages stand up",
    "amusement": "The amusement park",
    "petresort": "The pet resort: its valley, its house and the hotel's rooms", "lurratitle": "The animal resort's title",
    "atlantis": "Atlantis",
    "beach": "The beach", "mountain": "The mountain", "belvanetitle": "The island's title",
    "desert": "The desert", "pottery": "Pots of clay: raw, baked, painted and in pieces",
    "firstaid": "The first-aid centre",
    "cafe": "The enchanted café: a teapot, its wood, eggs and ice cream",
    "ship": "The ship", "deepsea": "The deep sea",
    "arcade": "The arcade", "playground": "The playground", "petstore": "The pet store", "pets": "Pets: one folder for each species",
    "petcare": "What is for the pets", "toystore": "The toy store", "newyear": "The new-year's night",
    "school": "The school",
    "postoffice": "The post office",
    "maker": "The maker's friends, who bring messages",
    "map": "The hub map: islands, places and the signs over them", "ui": "Buttons and windows",
}


def readable(table):
    """JSON with one line for each entry of each group."""
    def group(value):
        if not isinstance(value, dict):
            return json.dumps(value)
        return "{\n" + ",\n".join(f"    {json.dumps(k)}: {json.dumps(v)}" for k, v in value.items()) + "\n  }"

    return "{\n" + ",\n".join(f"  {json.dumps(name)}: {group(value)}" for name, value in table.items()) + "\n}\n"


def marked(drawing):
    text = drawing.svg()
    head, _, rest = text.partition("\n")  # the game reads size and points quickly where they stand first and last
    return f"{head}\n<!-- {remark(text, drawing.source, 'tools/pictures/draw.py')} -->\n{rest}"


def listing(drawn):
    text = ("# Pictures\n\nMade by `tools/pictures/draw.py`. Sizes and places are in world units; the pivot is given"
            " from the lower left corner, the marked points from the pivot, y upwards.\n")
    for group, title in GROUPS.items():
        text += f"\n## {title}\n\n| picture | size | pivot | points |\n|---|---|---|---|\n"
        for name, drawing in drawn.items():
            if name.split("/")[0] == group:
                x, y, width, height = drawing.area()
                pivot = "middle" if drawing.middle else f"{-x / 100:.2f}, {(y + height) / 100:.2f}"
                points = "; ".join(f"{n} {px / 100:.2f}, {-py / 100:.2f}" for n, (px, py) in drawing.points.items())
                text += f"| {name} | {width / 100:.2f} × {height / 100:.2f} | {pivot} | {points} |\n"
    return text


def main(wanted):
    drawn = {}
    for file in sorted(Path(__file__).parent.glob("*/pictures.py")):
        for name, drawing in importlib.import_module(f"{file.parent.name}.pictures").pictures():
            if name in drawn:
                raise SystemExit(f"two pictures are called {name}")
            drawn[name] = drawing
            drawing.source = f"tools/pictures/{file.parent.name}"
    chosen = {name: d for name, d in drawn.items() if not wanted or name.startswith(tuple(wanted))}
    for name, drawing in chosen.items():
        write(FOLDER / f"{name}.svg", marked(drawing))
    if not wanted:
        write(ROOT / "assets/data/figures.json", "// Made from tools/pictures/figure by tools/pictures/draw.py\n" + readable(figure.pictures.table(drawn)))
        write(ROOT / "docs/pictures.md", listing(drawn))
    print(f"{len(chosen)} pictures, {sum(len(d.svg()) for d in chosen.values()) // 1024} KB")


if __name__ == "__main__":
    main(sys.argv[1:])

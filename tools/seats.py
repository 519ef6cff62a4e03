#!/usr/bin/env python3
"""Shows who sits how: a picture of furniture with grown-ups, children and big ears on every seat.

    tools/seats.py PICTURE.png furniture/Sofa floor1/SpringDuck …      templates; build/play/vesk must be built
"""
import json
import re
import subprocess
import sys
from pathlib import Path

from templates import ASSETS

SCENE = ASSETS / "scenes/TrySeats.json"
ROWS = (("Human01", "Cat", "Human05"), ("HumanChild01", "ChildCat", "ChildCow"), ("Elephant", "Brollo", "Cow"))
BOTTOM = {True: -0.46, False: -0.66}   # below a child's or a grown-up's seat are its feet
WIDE, HIGH = 4, 6


def seats(node, path=""):
    """(path, whether for children alone) of each seat below."""
    for child in node.get("children", []):
        below = f"{path}/{child.get('name', '')}".strip("/")
        if child.get("template") in ("areas/Seat", "areas/ChildSeat") or '"animalPose": "Sit"' in json.dumps({**child, "children": []}):
            yield below, child.get("template") == "areas/ChildSeat"
        yield from seats(child, below)


def template(name):
    text = (ASSETS / f"templates/{name}.json").read_text()
    return json.loads(re.sub(r"^\s*//.*$", "", text, flags=re.MULTILINE))


def scene(templates):
    rows, walls = [], []
    for r, cast in enumerate(ROWS):
        pieces = []
        for i, name in enumerate(templates):
            below = {}
            for n, (path, for_children) in enumerate(seats(template(name))):
                who = (ROWS[1] if for_children else cast)[(i + n) % 3]
                below[path] = {"children": [{"template": f"characters/{who}", "at": [0, BOTTOM["Child" in who]]}]}
            pieces.append({"template": name, "name": f"Piece{i}", "at": [WIDE * (i + 1.5), 0.85], "below": below})
        rows.append({"template": "areas/Floor", "name": f"Row{r}", "at": [0, HIGH * r], "children": pieces})
        walls += [{"template": "rooms/Stripes", "name": f"Wall{r}-{i}", "at": [WIDE * (i + 0.5), HIGH * r]} for i in range(len(templates) + 2)]
    middle = [WIDE * (len(templates) + 2) / 2, HIGH * 1.5]   # the round buttons lie over both ends
    return {"objects": [{
        "template": "places/House", "name": SCENE.stem, "LocalSceneManager": {"dontLoadData": True},
        "below": {"Floors/Ground": {"at": middle, "BoxCollider2D": {"size": [100, 18]}}, "CameraRig": {"at": middle}, "CameraRig/Camera": {"Camera": {"size": 9}}},
        "children": walls + rows}]}


def main(picture, *templates):
    picture = Path(picture).resolve()
    script = picture.with_suffix(".txt")
    script.write_text(f"wait 2\nscreenshot {picture.stem}\n")
    SCENE.write_text(json.dumps(scene(templates)))
    try:
        subprocess.run([ASSETS.parent / "build/play/vesk", "--scene", SCENE.stem, "--script", script, "--out", picture.parent,
                        "--size", f"{max(1200, 320 * (len(templates) + 2))}x1440"], check=True, stdout=subprocess.DEVNULL)
    finally:
        SCENE.unlink()
        script.unlink()


if __name__ == "__main__":
    if len(sys.argv) < 3:
        raise SystemExit(__doc__)
    main(*sys.argv[1:])

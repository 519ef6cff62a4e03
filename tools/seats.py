#!/usr/bin/env python3
"""Draws furniture with grown-ups, children and friends with big ears on every seat and bed, to check how they sit and sleep.

    tools/seats.py PICTURE.png furniture/Sofa Forest/Camp#Bed …

Name templates, or pieces of a scene after `#`. build/play/vesk must be built.
"""
import json
import re
import subprocess
import sys
from pathlib import Path

from templates import ASSETS

SCENE = ASSETS / "scenes/TrySeats.json"
ROWS = (("Human01", "Cat", "Human05"), ("HumanChild01", "ChildCat", "ChildCow"), ("Elephant", "Brollo", "Cow"))
BOTTOM = {True: -0.46, False: -0.66}   # units from a seat to the feet of a child (True) or a grown-up (False)
ASLEEP = {True: 2.53, False: 3.05}      # units from the head end of a bed to the feet of a sleeping child or grown-up
WIDE, HIGH = 4, 6


def seats(node, path=""):
    """Yields the path and the template of each seat and bed in the object and its children."""
    if not path and "template" in node:
        yield from seats(read(f"templates/{node['template']}"))
    for child in node.get("children", []):
        below = f"{path}/{child.get('name', '')}".strip("/")
        if child.get("template") in ("areas/Seat", "areas/ChildSeat", "areas/Sleep") or '"animalPose": "Sit"' in json.dumps({**child, "children": []}):
            yield below, child.get("template")
        yield from seats({"children": child.get("children", [])}, below)


def read(name):
    text = (ASSETS / f"{name}.json").read_text()
    return json.loads(re.sub(r"^\s*//.*$", "", text, flags=re.MULTILINE))


def piece(name):
    """Returns the piece of furniture as it is in the scene, or a copy of the template."""
    scene, _, own = name.partition("#")
    if not own:
        return {"template": name}
    return next(node for node in read(f"scenes/{scene}")["objects"] if node.get("name") == own)


def scene(names):
    rows, walls = [], []
    for r, cast in enumerate(ROWS):
        pieces = []
        for i, name in enumerate(names):
            node = piece(name)
            for n, (path, kind) in enumerate(seats(node)):
                if node.get("below", {}).get(path, {}) is None:
                    continue   # the scene has removed this seat
                who = (ROWS[1] if kind == "areas/ChildSeat" else cast)[(i + n) % 3]
                at = [ASLEEP["Child" in who], 0] if kind == "areas/Sleep" else [0, BOTTOM["Child" in who]]
                seat = next((child for child in node.get("children", []) if child.get("name") == path), None)
                if seat is None:
                    seat = node.setdefault("below", {}).setdefault(path, {})
                seat["children"] = [{"template": f"characters/{who}", "at": at}]
            pieces.append({**node, "name": f"Piece{i}", "at": [WIDE * (i + 1.5), 0.85]})
        rows.append({"template": "areas/Floor", "name": f"Row{r}", "at": [0, HIGH * r], "children": pieces})
        walls += [{"template": "rooms/Stripes", "name": f"Wall{r}-{i}", "at": [WIDE * (i + 0.5), HIGH * r]} for i in range(len(names) + 2)]
    middle = [WIDE * (len(names) + 2) / 2, HIGH * 1.5]   # both ends stay empty, because the game's buttons cover them
    return {"objects": [{
        "template": "places/House", "name": SCENE.stem, "LocalSceneManager": {"dontLoadData": True},
        "below": {"Floors/Ground": {"at": middle, "BoxCollider2D": {"size": [100, 18]}}, "CameraRig": {"at": middle}, "CameraRig/Camera": {"Camera": {"size": 9}}},
        "children": walls + rows}]}


def main(picture, *names):
    picture = Path(picture).resolve()
    script = picture.with_suffix(".txt")
    script.write_text(f"wait 2\nscreenshot {picture.stem}\n")
    SCENE.write_text(json.dumps(scene(names)))
    try:
        subprocess.run([ASSETS.parent / "build/play/vesk", "--scene", SCENE.stem, "--script", script, "--out", picture.parent,
                        "--size", f"{max(1200, 320 * (len(names) + 2))}x1440"], check=True, stdout=subprocess.DEVNULL)
    finally:
        SCENE.unlink()
        script.unlink()


if __name__ == "__main__":
    if len(sys.argv) < 3:
        raise SystemExit(__doc__)
    main(*sys.argv[1:])

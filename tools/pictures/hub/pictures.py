"""The pictures of the map, and the buttons and windows for travelling. A place's building and sign are drawn in its own folder,
in map.py."""
import importlib
from pathlib import Path

from drawing import drawn
from hub import buttons, icons, land, signs


def pictures():
    places = [importlib.import_module(f"{file.parent.name}.map") for file in sorted(Path(__file__).parents[1].glob("*/map.py"))]
    return drawn({"map": [land, signs, *(place.ON_MAP for place in places)], "ui": [buttons, icons]})

"""The pictures of the hub map, and the buttons and windows that go with travelling."""
from drawing import Drawing
from hub import buttons, land, pets, plaza, signs, town, travel

GROUPS = {"map": [land, town, plaza, travel, pets, signs], "ui": [buttons]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

"""The pictures of the hub map, and the buttons and windows that go with travelling."""
from drawing import drawn
from hub import buttons, icons, land, pets, plaza, signs, town, travel

GROUPS = {"map": [land, town, plaza, travel, pets, signs], "ui": [buttons, icons]}


def pictures():
    return drawn(GROUPS)

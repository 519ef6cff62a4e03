"""The title screen of the animal resort's game."""
from drawing import drawn
from lurratitle import guests


def pictures():
    return drawn({"lurratitle": [guests]})

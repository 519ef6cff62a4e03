"""The title of the animal resort."""
from drawing import drawn
from lurratitle import guests


def pictures():
    return drawn({"lurratitle": [guests]})

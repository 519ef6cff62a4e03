"""The deep sea: violet night with lights, and a yellow submarine that is an anglerfish."""
from deepsea import creatures, deep, shells, submarine
from drawing import drawn


def pictures():
    return drawn({"deepsea": [deep, submarine, creatures, shells]})

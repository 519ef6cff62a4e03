"""Furniture in which things splash, bounce and disappear: the pond, the trampoline, the bin and the chute to the next storey."""
from drawing import drawn
from splash import play

GROUPS = {"furniture": [play]}


def pictures():
    return drawn(GROUPS)

"""The forest: toadstools as high as houses, a camp, and a river."""
from drawing import drawn
from forest import things

GROUPS = {"forest": [things]}


def pictures():
    return drawn(GROUPS)

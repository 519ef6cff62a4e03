"""The artists' house: a tall one with a studio, a winter garden, a loft and a roof terrace."""
from atelier import belongings, horizon, mural, rooms, studio, terrace
from drawing import drawn

GROUPS = {"rooms": [rooms], "sky": [horizon], "furniture": [mural, studio, terrace], "things": [belongings]}


def pictures():
    return drawn(GROUPS)

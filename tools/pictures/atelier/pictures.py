"""The artists' house: a tall one with a studio, a winter garden, a loft and a roof terrace."""
from atelier import belongings, horizon, mural, rooms, studio, terrace
from drawing import drawn

def pictures():
    return drawn({"atelier": [rooms, horizon, mural, studio, terrace, belongings]})

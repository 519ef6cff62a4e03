"""The pet resort: its valley, the fox with the bakery, the hotel's rooms."""
from drawing import drawn
from petresort import fox, land, rooms


def pictures():
    return drawn({"petresort": [land, fox, rooms]})

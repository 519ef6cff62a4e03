"""The pet resort: its valley, the fox with the bakery, the hotel's rooms."""
from drawing import drawn
from petresort import bakery, fox, land, rooms, water


def pictures():
    return drawn({"petresort": [land, fox, rooms, water, bakery]})

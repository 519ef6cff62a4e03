"""Furniture that reacts to a tap, such as doors, a piano and a shop's till."""
from drawing import drawn
from playable import doors, fun, shop


def pictures():
    return drawn({"": [doors, fun, shop]})

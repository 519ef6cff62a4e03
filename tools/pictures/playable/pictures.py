"""Furniture that reacts to a tap: it opens, plays or sells."""
from drawing import drawn
from playable import doors, fun, shop


def pictures():
    return drawn({"": [doors, fun, shop]})

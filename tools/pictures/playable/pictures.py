"""Furniture that answers: what opens, plays and sells."""
from drawing import drawn
from playable import doors, fun, shop


def pictures():
    return drawn({"": [doors, fun, shop]})

"""Furniture that answers: what opens, plays and sells."""
from drawing import Drawing
from playable import doors, fun, shop

MODULES = [doors, fun, shop]


def pictures():
    for module in MODULES:
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield name, d

"""The first home: what lies about there, and what there is to find in its corners."""
from drawing import Drawing
from house1 import belongings, surprises

MODULES = [belongings, surprises]


def pictures():
    for module in MODULES:
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield name, d

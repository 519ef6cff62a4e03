"""The first home: the family's things, and surprises in its corners."""
from drawing import drawn
from house1 import belongings, fishtank, gadgets, surprises


def pictures():
    return drawn({"house1": [belongings, surprises, fishtank, gadgets]})

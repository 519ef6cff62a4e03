"""The pet store: a clearing in a great hollow tree, with windows like animals' heads."""
from drawing import drawn
from petstore import feeding, furniture, litter, owl, room, tree


def pictures():
    return drawn({"petstore": [room, furniture, tree, feeding, litter, owl]})

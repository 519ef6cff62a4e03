"""The pet store: a clearing in a great hollow tree, where all windows have ears."""
from drawing import drawn
from petstore import feeding, furniture, litter, owl, room, tree


def pictures():
    return drawn({"petstore": [room, furniture, tree, feeding, litter, owl]})

"""Small wild animals, such as birds and insects. assets/data/Managers/WildAnimalManager.json tells how they move."""
from drawing import drawn
from wild import birds, insects


def pictures():
    return drawn({"wild": [birds, insects]})

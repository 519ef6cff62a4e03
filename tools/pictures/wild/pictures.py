"""The small wild animals of the island's places. assets/data/Managers/WildAnimalManager.json tells how they move."""
from drawing import drawn
from wild import birds, insects


def pictures():
    return drawn({"wild": [birds, insects]})

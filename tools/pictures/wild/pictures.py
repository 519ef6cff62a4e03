"""The small wild animals of the island's places. How they move stands in assets/data/Managers/WildAnimalManager.json."""
from drawing import drawn
from wild import birds, insects


def pictures():
    return drawn({"wild": [birds, insects]})

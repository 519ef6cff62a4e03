"""The ship, a whale with a captain's cap: cabins in its belly, a deck on its back, and what travellers carry."""
from drawing import drawn
from ship import cabins, deck, sea, things, whale


def pictures():
    return drawn({"ship": [sea, whale, deck, cabins, things]})

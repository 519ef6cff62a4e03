"""The title screen of the shopping centre's game: the building in the evening, and everything for its opening."""
from drawing import drawn
from quorratitle import building, evening


def pictures():
    return drawn({"quorratitle": [building, evening]})

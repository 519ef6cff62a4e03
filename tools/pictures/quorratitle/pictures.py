"""The title of the shopping centre: the building at nightfall, and what its opening needs."""
from drawing import drawn
from quorratitle import building, evening


def pictures():
    return drawn({"quorratitle": [building, evening]})

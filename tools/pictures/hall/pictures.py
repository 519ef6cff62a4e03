"""The building of the shopping centre. The furniture of each floor is drawn in a folder of its own."""
from drawing import drawn
from hall import building, escalator, furniture, garden, shops, toys


def pictures():
    return drawn({"hall": [building, escalator, furniture, garden, shops, toys]})

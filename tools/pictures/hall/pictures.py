"""The shopping centre as a building. What stands on a floor is drawn in that floor's own folder."""
from drawing import drawn
from hall import building, escalator, furniture, garden, shops, toys


def pictures():
    return drawn({"hall": [building, escalator, furniture, garden, shops, toys]})

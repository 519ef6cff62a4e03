"""The new-year's night on the street: its houses, the dragon, the kitchen, the fireworks and what belongs to the feast."""
from drawing import drawn
from newyear import building, dragon, feast, things, visitors


def pictures():
    return drawn({"newyear": [building, dragon, feast, things, visitors], "food": [things.FOOD]})

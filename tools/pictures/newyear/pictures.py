"""New Year's Eve on the street: its houses, the dragon, the kitchen, the fireworks and everything for the feast."""
from drawing import drawn
from newyear import building, dragon, feast, things, visitors


def pictures():
    return drawn({"newyear": [building, dragon, feast, things, visitors], "food": [things.FOOD]})

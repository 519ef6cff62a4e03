"""The restaurant: dinner on a giant's table. The door is in a teapot, the gallery is a chopping board, the kitchen a pot."""
from drawing import drawn
from restaurant import building, dining, kitchen, things


def pictures():
    return drawn({"restaurant": [building, dining, kitchen, things]})

"""The third floor: the cinema's entrance, the coffee bar with its machines, the checkout and the photo corner."""
from drawing import drawn
from floor3 import bar, belt, cinema, corner, drinks, moon, things


def pictures():
    return drawn({"floor3": [drinks, bar, belt, cinema, corner, moon, things]})

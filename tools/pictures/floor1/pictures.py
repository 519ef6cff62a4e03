"""The ground floor: cash machine, fountain, revolving door, the toy shop's window, spring riders and gift wrapping."""
from drawing import drawn
from floor1 import cash, entrance, flowers, fountain, gifts, riders, window


def pictures():
    return drawn({"floor1": [cash, fountain, entrance, window, riders, gifts, flowers]})

"""The supermarket: a giant's picnic basket, full of good things."""
from drawing import drawn
from supermarket import animals, building, goods, stands, toyballs, trolleys


def pictures():
    return drawn({"supermarket": [building, stands, animals, goods, trolleys, toyballs]})

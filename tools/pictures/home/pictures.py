"""All pictures of the first home and its street."""
from drawing import drawn
from home import (crafts, decoration, dock, effects, flowers, furniture, household, houses, kitchen, outside,
                  rooms, seats, sky, tableware, toys, wraps)

GROUPS = {
    "sky": [sky],
    "outside": [houses, outside],
    "rooms": [rooms],
    "furniture": [seats, furniture, decoration, kitchen],
    "things": [toys, crafts, tableware, household, flowers],
    "wraps": [wraps],
    "dock": [dock],
    "effects": [effects],
}


def pictures():
    return drawn(GROUPS)

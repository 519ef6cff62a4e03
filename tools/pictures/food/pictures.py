"""Every kind of food that the cookbook knows, and what flies at a meal."""
from drawing import drawn
from food import bakery, dishes, effects, market, pantry, sweets

GROUPS = {"food": [market, bakery, sweets, pantry, dishes], "effects": [effects]}


def pictures():
    return drawn(GROUPS)

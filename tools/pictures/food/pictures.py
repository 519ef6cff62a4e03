"""Every kind of food that the cookbook knows, and what flies at a meal."""
from drawing import drawn
from food import bakery, dishes, effects, forpets, market, pantry, sweets

GROUPS = {"food": [market, bakery, sweets, pantry, forpets, dishes], "effects": [effects]}


def pictures():
    return drawn(GROUPS)

"""Every kind of food that the cookbook knows, and the crumbs and drops that fly at a meal."""
from drawing import drawn
from food import bakery, dishes, effects, forpets, market, pantry, sweets

GROUPS = {"food": [market, bakery, sweets, pantry, forpets, dishes], "effects": [effects]}


def pictures():
    return drawn(GROUPS)

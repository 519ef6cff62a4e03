"""Every kind of food that the cookbook knows, and what flies at a meal."""
from drawing import Drawing
from food import bakery, dishes, effects, market, pantry, sweets

GROUPS = {"food": [market, bakery, sweets, pantry, dishes], "effects": [effects]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

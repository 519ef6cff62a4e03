"""Every kind of food that the cookbook knows; what stands on the ground is drawn on its foot."""
from drawing import Drawing
from food import bakery, dishes, market, pantry, sweets


def pictures():
    for module in (market, bakery, sweets, pantry, dishes):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"food/{name}", d

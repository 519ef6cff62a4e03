"""Day and night, hiding places, and the buttons over the friends' room."""
from drawing import Drawing
from world import categories, hiding, sky


def pictures():
    for module in (sky, hiding, categories):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield name, d

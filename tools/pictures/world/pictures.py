"""Day and night, hiding places, a little theatre, and the buttons over the friends' room."""
from drawing import Drawing
from world import categories, hiding, sky, theatre


def pictures():
    for module in (sky, hiding, categories, theatre):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield name, d

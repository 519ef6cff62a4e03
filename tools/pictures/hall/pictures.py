"""The shopping centre as a building. What stands on a floor is drawn in that floor's own folder."""
from drawing import Drawing
from hall import building, escalator, garden, shops, toys


def pictures():
    for module in (building, escalator, garden, shops, toys):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"hall/{name}", d

"""The title of the shopping centre: the building at nightfall, and what its opening needs."""
from drawing import Drawing
from quorratitle import building, evening


def pictures():
    for module in (building, evening):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"quorratitle/{name}", d

"""What stands on the top floor of the shopping centre."""
from drawing import Drawing
from floor4 import balloons, party


def pictures():
    for module in (balloons, party):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"floor4/{name}", d

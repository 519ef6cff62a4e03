"""What stands on the top floor of the shopping centre."""
from drawing import Drawing
from floor4 import balloons, dinosaur, party, stage


def pictures():
    for module in (balloons, dinosaur, party, stage):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"floor4/{name}", d

"""The second floor: the photo corner, the claw machine, the washroom, and what lives in the shops' windows."""
from drawing import Drawing
from floor2 import claw, photo, washroom, windows


def pictures():
    for module in (photo, claw, washroom, windows):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in getattr(module, "MIDDLE", ()))
            draw(d)
            yield f"floor2/{name}", d

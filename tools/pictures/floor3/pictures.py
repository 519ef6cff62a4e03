"""The third floor: the cinema's entrance, the coffee bar with its machines, the checkout and the photo corner."""
from drawing import Drawing
from floor3 import bar, belt, cinema, corner, drinks, things


def pictures():
    for module in (drinks, bar, belt, cinema, corner, things):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in getattr(module, "MIDDLE", ()))
            draw(d)
            yield f"floor3/{name}", d

"""The ground floor: cash machine, fountain, revolving door, the toy shop's window, spring riders and gift wrapping."""
from drawing import Drawing
from floor1 import cash, entrance, fountain, gifts, riders, window


def pictures():
    for module in (cash, fountain, entrance, window, riders, gifts):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in getattr(module, "MIDDLE", ()))
            draw(d)
            yield f"floor1/{name}", d

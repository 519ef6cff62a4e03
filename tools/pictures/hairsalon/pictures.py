"""The hair salon: a grotto by the sea, with a great shell over the machine."""
from drawing import Drawing
from hairsalon import machine, room, tools


def pictures():
    for module in (room, machine, tools):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"hairsalon/{name}", d

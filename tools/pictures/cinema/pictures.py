"""The cinema: its halls, machines, things and films."""
from cinema import building, films, machines, things
from drawing import Drawing


def pictures():
    for module in (building, machines, things, films):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in module.MIDDLE)
            draw(d)
            yield f"cinema/{name}", d

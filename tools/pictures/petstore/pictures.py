"""The pet store: a clearing in a great hollow tree, where all windows have ears."""
from drawing import Drawing
from petstore import room, tree


def pictures():
    for module in (room, tree):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"petstore/{name}", d

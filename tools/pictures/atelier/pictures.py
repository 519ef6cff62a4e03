"""The artists' house: a tall one with a studio, a winter garden, a loft and a roof terrace."""
from atelier import belongings, horizon, mural, rooms, studio, terrace
from drawing import Drawing

GROUPS = {"rooms": [rooms], "sky": [horizon], "furniture": [mural, studio, terrace], "things": [belongings]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

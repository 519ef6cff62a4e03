"""What there is to play with in the street between the two homes."""
from drawing import Drawing
from street import belongings, playground

GROUPS = {"outside": [playground], "things": [belongings]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

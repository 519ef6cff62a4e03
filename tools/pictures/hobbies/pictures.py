"""What is read, played and spilt: books, flowers, instruments and stains."""
from drawing import Drawing
from hobbies import blots, books, instruments

GROUPS = {"effects": [blots], "things": [books, instruments]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

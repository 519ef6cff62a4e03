"""Where things splash, bounce and disappear: the pond, the trampoline, the bin's lid, the way up and down."""
from drawing import Drawing
from splash import play

GROUPS = {"furniture": [play]}


def pictures():
    for folder, modules in GROUPS.items():
        for module in modules:
            for name, draw in module.PICTURES.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

"""What there is to play with in the street between the two homes."""
from drawing import Drawing
from street import belongings, playground

GROUPS = {"sky": playground.SKIES, "outside": playground.PICTURES, "things": belongings.PICTURES}


def pictures():
    for folder, drawings in GROUPS.items():
        for name, draw in drawings.items():
            d = Drawing()
            draw(d)
            yield f"{folder}/{name}", d

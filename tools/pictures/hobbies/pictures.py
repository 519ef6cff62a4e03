"""What is read, played and spilt: books, flowers, instruments and stains; and what opens or gives things."""
from drawing import Drawing
from hobbies import blots, books, gadgets, instruments

GROUPS = {
    "effects": [blots.PICTURES],
    "things": [books.PICTURES, instruments.PICTURES, gadgets.THINGS],
    "furniture": [gadgets.FURNITURE],
}


def pictures():
    for folder, lists in GROUPS.items():
        for drawings in lists:
            for name, draw in drawings.items():
                d = Drawing()
                draw(d)
                yield f"{folder}/{name}", d

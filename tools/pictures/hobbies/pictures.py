"""What is read, played and spilt: books, flowers, instruments and stains; and what opens or gives things."""
from drawing import drawn
from hobbies import blots, books, gadgets, instruments

GROUPS = {
    "effects": [blots],
    "things": [books, instruments, gadgets.THINGS],
    "furniture": [gadgets.FURNITURE],
}


def pictures():
    return drawn(GROUPS)

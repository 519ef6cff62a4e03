"""Books, flowers, instruments and stains, and things that open or from which others are taken."""
from drawing import drawn
from hobbies import blots, books, gadgets, instruments

GROUPS = {
    "effects": [blots],
    "things": [books, instruments, gadgets.THINGS],
    "furniture": [gadgets.FURNITURE],
}


def pictures():
    return drawn(GROUPS)

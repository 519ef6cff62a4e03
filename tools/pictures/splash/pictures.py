"""Where things splash, bounce and disappear: the pond, the trampoline, the bin's lid, the way up and down."""
from drawing import drawn
from splash import play

GROUPS = {"furniture": [play]}


def pictures():
    return drawn(GROUPS)

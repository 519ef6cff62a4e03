"""What there is to play with in the street between the two homes."""
from drawing import drawn
from street import belongings, playground

GROUPS = {"sky": [playground.SKIES], "outside": [playground], "things": [belongings]}


def pictures():
    return drawn(GROUPS)

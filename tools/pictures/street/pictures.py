"""What there is to play with in the street between the two homes."""
from drawing import drawn
from street import belongings, playground, roadlight

GROUPS = {"sky": [playground.SKIES], "outside": [playground, roadlight], "things": [belongings]}


def pictures():
    return drawn(GROUPS)

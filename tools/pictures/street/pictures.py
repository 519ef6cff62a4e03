"""Toys and furniture for the street between the two homes."""
from drawing import drawn
from street import belongings, playground, roadlight

def pictures():
    return drawn({"street": [playground.SKIES, playground, roadlight, belongings]})

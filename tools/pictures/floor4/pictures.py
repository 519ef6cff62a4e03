"""Furniture and things of the top floor of the shopping centre."""
from drawing import drawn
from floor4 import balloons, dinosaur, party, stage


def pictures():
    return drawn({"floor4": [balloons, dinosaur, party, stage]})

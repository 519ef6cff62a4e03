"""The beach: a bay with a lagoon that is cut open, so that one sees who swims in it."""
from beach import land, plane, plants
from drawing import drawn


def pictures():
    return drawn({"beach": [land, plane, plants]})

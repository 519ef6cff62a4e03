"""The beach: a bay with a lagoon that is cut open, so that one sees who swims in it."""
from beach import digging, land, plane, plants, rides, shore, swimmers, things
from drawing import drawn


def pictures():
    return drawn({"beach": [land, plants, shore, digging, plane, rides, swimmers, things]})

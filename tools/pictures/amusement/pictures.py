"""The amusement park: its evening over the sea of tents, rides that are animals, stalls, and what visitors carry about."""
from amusement import carousel, land, rides, stalls, things, wheel
from drawing import drawn


def pictures():
    return drawn({"amusement": [land, wheel, carousel, rides, stalls, things]})

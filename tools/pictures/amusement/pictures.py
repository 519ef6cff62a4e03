"""The amusement park: a fair in the evening, rides shaped like animals, stalls, and things to carry about."""
from amusement import carousel, land, rides, stalls, things, wheel
from drawing import drawn


def pictures():
    return drawn({"amusement": [land, wheel, carousel, rides, stalls, things]})

"""The swimming pool: an elephant whose trunk is the slide, and the animals that bathe with it."""
from drawing import drawn
from pool import bar, elephant, land, terrace, things, water


def pictures():
    return drawn({"pool": [land, water, elephant, bar, terrace, things]})

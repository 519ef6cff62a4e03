"""Day and night, hiding places, a little theatre, and the buttons above the dock."""
from drawing import drawn
from world import categories, hiding, sky, theatre


def pictures():
    return drawn({"": [sky, hiding, categories, theatre]})

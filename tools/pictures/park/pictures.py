"""The park: everything around the duck pond."""
from drawing import drawn
from park import frog, icecream, landscape, oak, paths, pond, things

GROUPS = {"park": [landscape, pond, frog, icecream, oak, paths, things]}


def pictures():
    return drawn(GROUPS)

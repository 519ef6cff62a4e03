"""The forest: toadstools as high as houses, a camp, and a river."""
from drawing import drawn
from forest import camp, grove, landscape, river, things, toadstool

GROUPS = {"forest": [landscape, toadstool, camp, grove, river, things]}


def pictures():
    return drawn(GROUPS)

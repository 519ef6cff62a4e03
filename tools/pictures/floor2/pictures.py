"""The second floor: the photo corner, the claw machine, the washroom, and what lives in the shops' windows."""
from drawing import drawn
from floor2 import claw, photo, washroom, windows


def pictures():
    return drawn({"floor2": [photo, claw, washroom, windows]})

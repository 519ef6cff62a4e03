"""The desert: a potter's camp, a great stone cat, and what lies under the sand."""
from desert import dig, landscape, pots, pottery, temple, things
from drawing import drawn


def pictures():
    return drawn({"desert": [landscape, pottery, temple, dig, things], "pottery": [pots]})

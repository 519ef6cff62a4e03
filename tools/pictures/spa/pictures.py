"""The spa inside a water lily: its furniture, and things for bathing."""
from drawing import drawn
from spa import baths, building, helpers, stands, things


def pictures():
    return drawn({"spa": [building, baths, helpers, stands, things]})

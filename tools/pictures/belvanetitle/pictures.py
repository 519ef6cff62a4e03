"""The island's title."""
from belvanetitle import harbour
from drawing import drawn


def pictures():
    return drawn({"belvanetitle": [harbour]})

"""The title screen of the island's game."""
from belvanetitle import harbour
from drawing import drawn


def pictures():
    return drawn({"belvanetitle": [harbour]})

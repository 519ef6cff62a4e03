"""The icons of message windows, and the logo of the game's maker."""
from drawing import drawn
from maker import friends, logo


def pictures():
    return drawn({"maker": [friends, logo]})

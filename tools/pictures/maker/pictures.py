"""The pictures of the framework's messages, and of the maker's intro."""
from drawing import drawn
from maker import friends, logo


def pictures():
    return drawn({"maker": [friends, logo]})

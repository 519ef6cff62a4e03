"""The title screen of Belvane, the game about an island."""
from belvanetitle import harbour
from drawing import drawn


def pictures():
    return drawn({"belvanetitle": [harbour]})

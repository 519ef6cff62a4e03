"""The pictures of the screens around the game."""
from drawing import drawn
from screens import loader, logos, title


def pictures():
    return drawn({"title": [title, logos], "loader": [loader]})

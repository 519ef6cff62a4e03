"""The pictures of the title, loading and other screens."""
from drawing import drawn
from screens import loader, logos, title


def pictures():
    return drawn({"title": [title, logos], "loader": [loader]})

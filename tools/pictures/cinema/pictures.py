"""The cinema: its halls, machines, things and films."""
from cinema import building, films, furniture, machines, things
from drawing import drawn


def pictures():
    return drawn({"cinema": [building, furniture, machines, things, films]})

"""The cinema: its halls, machines, things and films."""
from cinema import building, films, machines, things
from drawing import drawn


def pictures():
    return drawn({"cinema": [building, machines, things, films]})

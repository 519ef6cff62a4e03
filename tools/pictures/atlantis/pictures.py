"""Atlantis: a city below the sea, around a king of stone who sleeps."""
from atlantis import king, life, sea, things, town
from drawing import drawn


def pictures():
    return drawn({"atlantis": [sea, king, town, life, things]})

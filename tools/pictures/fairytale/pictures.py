"""The fairytale ride, a pop-up book: a magic wood, the giant's castle, a dragon's cave and a little train."""
from drawing import drawn
from fairytale import cake, castle, cauldron, dragon, giant, land, magic, train, treasure, wood


def pictures():
    return drawn({"fairytale": [land, wood, cauldron, castle, giant, dragon, train, magic, treasure, cake]})

"""What pets are groomed with, what they play with, and where they run, climb and sleep."""
from drawing import drawn
from petcare import furniture, tools, toys, travel


def pictures():
    return drawn({"petcare": [tools, toys, travel, furniture]})

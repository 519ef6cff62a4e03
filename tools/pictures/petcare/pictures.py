"""Tools for grooming pets, their toys, and furniture in which they run, climb and sleep."""
from drawing import drawn
from petcare import furniture, tools, toys, travel


def pictures():
    return drawn({"petcare": [tools, toys, travel, furniture]})

"""The toy store: its castle, toys that move when they are tapped, the railway, and rings to stack."""
from drawing import drawn
from toystore import castle, dinosaur, furniture, lamps, railway, rocket, stacking, stage, things, town, windups


def pictures():
    return drawn({"toystore": [castle, furniture, windups, dinosaur, lamps, railway, rocket, stacking, stage, things, town]})

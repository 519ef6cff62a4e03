"""The toy store: what moves there when it is tapped, the railway, and rings to stack."""
from drawing import drawn
from toystore import dinosaur, lamps, railway, rocket, stacking, stage, things, town, windups


def pictures():
    return drawn({"toystore": [windups, dinosaur, lamps, railway, rocket, stacking, stage, things, town]})

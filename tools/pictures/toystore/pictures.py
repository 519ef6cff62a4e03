"""The toy store: what moves there when it is tapped, the railway, and rings to stack."""
from drawing import Drawing
from toystore import dinosaur, lamps, railway, rocket, stacking, stage, things, town, windups


def pictures():
    for module in (windups, dinosaur, lamps, railway, rocket, stacking, stage, things, town):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in module.MIDDLE)
            draw(d)
            yield f"toystore/{name}", d

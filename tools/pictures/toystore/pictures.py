"""The toy store: what moves there when it is tapped, the railway, and rings to stack."""
<<<<<<< HEAD
from drawing import drawn
from toystore import dinosaur, lamps, railway, rocket, stacking, stage, things, town, windups


def pictures():
    return drawn({"toystore": [windups, dinosaur, lamps, railway, rocket, stacking, stage, things, town]})
=======
from drawing import Drawing
from toystore import castle, dinosaur, lamps, railway, rocket, stacking, stage, things, town, windups


def pictures():
    for module in (castle, windups, dinosaur, lamps, railway, rocket, stacking, stage, things, town):
        for name, draw in module.PICTURES.items():
            d = Drawing(middle=name in module.MIDDLE)
            draw(d)
            yield f"toystore/{name}", d
>>>>>>> b791bfc9 (The toy store is a castle of giant blocks: each toy has a stage of its own, friends take the stairs, the rocket flies before all that stands there)

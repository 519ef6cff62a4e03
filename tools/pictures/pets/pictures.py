"""Pets: for each species a folder of parts. How they go together is told in assets/data/Managers/PetVisualManager.json, which tools/petlooks.py makes."""
from drawing import Drawing
from pets import furry
from pets.cast import CAST
from pets.kin import HEAD_X, MOODS, POOPS, splash

FAMILIES = furry.FAMILIES
PARTS = ("Head", "ExtraHead", "Body", "ExtraBody")


def sized(p, draw, *more):
    d = Drawing()
    with d.placed(scale=p.size):
        draw(d, p, *more)
    return d


def mud(p, asleep):
    d = Drawing()
    head = -(p.head_asleep if asleep else p.head)
    with d.placed(scale=p.size):
        splash(d, [(34, -24, 14), (8, -40, 8)])
        with d.placed(HEAD_X / p.size, 0):
            splash(d, [(-24, head + 16, 10), (20, head - 22, 11)])
    return d


def parts(p):
    """Those that have anything to show."""
    family = FAMILIES[p.kind]
    for part, draw in zip(PARTS, family):
        if draw:
            d = sized(p, draw)
            if d.parts[1:-1]:
                yield part, d
    for mood in MOODS:
        yield f"Face{mood}", sized(p, family[4], mood)
    yield "Mud", mud(p, False)
    yield "SleepMud", mud(p, True)


def pictures():
    for p in CAST:
        for part, d in parts(p):
            yield f"pets/{p.name}/{part}", d
    for name, draw in POOPS.items():
        d = Drawing()
        draw(d)
        yield f"pets/Poop{name}", d

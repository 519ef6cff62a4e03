"""Pets: each has a folder of parts. assets/data/Managers/PetVisualManager.json tells how they fit together; tools/petlooks.py
writes it."""
import math
from functools import partial

from drawing import Drawing, picture
from pets import furry, small, wild
from pets.cast import CAST
from pets.eggs import DYED, HATCHED, hatched
from pets.kin import HEAD_X, MOODS, POOPS, splash
from pets.necklaces import NECKLACES

FAMILIES = furry.FAMILIES | wild.FAMILIES | small.FAMILIES
PARTS = ("Head", "ExtraHead", "Body", "ExtraBody")


def draw_part(d, p, draw, part):
    # Scales the part. The body's neck stays at HEAD_X, below the head.
    with d.placed(HEAD_X * (1 - p.size) if part.endswith("Body") else 0, 0, scale=p.size):
        draw(d, p)


def draw_whole(d, p, part):
    """Draws a part and the extra part behind it."""
    draws = dict(zip(PARTS, FAMILIES[p.kind]))
    for each in ("Extra" + part, part):
        if draws[each]:
            draw_part(d, p, draws[each], each)


def face(p, mood):
    d = Drawing()
    with d.placed(scale=p.size):
        FAMILIES[p.kind][4](d, p, mood)
    return d


def mud(p, asleep):
    """Returns the mud on a pet. It never covers the eyes, and there is none on the body where the sleeping head lies."""
    d = Drawing()
    head = -(p.head_asleep if asleep else p.head)
    with d.placed(HEAD_X * (1 - p.size), 0, scale=p.size):
        splash(d, [(x, y, r) for x, y, r in p.mud if not asleep or math.hypot(x - HEAD_X, y - head) > 44 + r * 0.5])
        splash(d, [(HEAD_X - 25, head + 16, 9), (HEAD_X + 24, head + (18 if p.eyes > 2 else -18), 9)])
    return d


def part_of(p, part, draw):
    """Returns the part's picture, or None if there is nothing to show."""
    d = Drawing()
    if draw:
        draw_part(d, p, draw, part)
    return d if d.parts[1:-1] else None


def parts(p):
    for part, draw in zip(PARTS, FAMILIES[p.kind]):
        yield part, partial(part_of, p, part, draw)
    for mood in MOODS:
        yield f"Face{mood}", partial(face, p, mood)
    yield "Mud", partial(mud, p, False)
    yield "SleepMud", partial(mud, p, True)


def pictures():
    for p in CAST:
        yield from ((f"pets/{p.name}/{part}", draw) for part, draw in parts(p))
        if p.name in HATCHED:
            yield from ((f"pets/{p.name}/{part}", draw) for part, draw in hatched(p, draw_whole))
        if p.name in DYED:
            yield from ((f"pets/{p.name}/{part}", draw) for part, draw in hatched(p, draw_whole, ("None",)))
    for name, draw in POOPS.items():
        yield f"pets/Poop{name}", partial(picture, draw)
    for name, draw in NECKLACES.items():
        yield f"pets/Necklace{name}", partial(picture, draw, True)

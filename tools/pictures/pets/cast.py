"""All species: one line says how each differs from its family."""
from dataclasses import replace

from pets.kin import Pet

CAT = Pet(kind="cat", ears="cat", tail="cat", coat="tabby")
DOG = Pet(kind="dog", ears="hanging", tail="wag", nose="#4a3550", iris="#8a5a3c", mouth=-18, hat=35)
HAMSTER = Pet(kind="hamster", size=0.82, ears="mouse", head=78, head_asleep=36, eyes=2, eye_x=18, neck=42, poop="Crumbs", hole=(48, 8), nose="#e8707c", iris="#6b4640",
              tail="")


def cats():
    yield replace(CAT, fur="ginger", mark="#dd7431")
    yield replace(CAT, fur="#a9abc0", mark="#757a9c", iris="#e0b23f")
    yield replace(CAT, fur="#57486c", mark="#57486c", belly="#fffaf2", paws="#fffaf2", coat="bib", inner="#b78aa8", iris="#c8d84a")
    yield replace(CAT, fur="#f8e6cb", mark="#8f6250", belly="#f8e6cb", paws="#8f6250", coat="points", inner="#c99480", iris="#4fa8ee", nose="#5a3a40")
    yield replace(CAT, fur="#fff8ec", mark="#ef9446", belly="#fffdf8", coat="patches", iris="#6aa84f", lashes=True, more={"third": "#6b5468"})
    yield replace(CAT, fur="#fff6ee", mark="#fff6ee", belly="#fffdf8", coat="plain", tail="fluffy", crest="ruff", iris="#5ab0e8", lashes=True, inner="#ffc4c4")
    yield replace(CAT, fur="#8fa3c4", mark="#8fa3c4", belly="#b9c8e0", coat="plain", ears="folded", iris="#f0a63c", nose="#5e6c92", eye=1.12)


def dogs():
    """By name: 10 is not the last in the game's list, but here."""
    yield replace(DOG, fur="#b9703f", mark="#7d4630", belly="#fffaf2", paws="#fffaf2", coat="bernard", size=1.14)
    yield replace(DOG, fur="#eebd82", mark="#eebd82", belly="#fff3df", ears="bat", size=0.8, eye=1.2, eye_x=18)
    yield replace(DOG, fur="#fffaf2", mark="#4a3b55", belly="#fffdf8", coat="spots", ears="flop")
    yield replace(DOG, fur="#93502f", mark="#93502f", belly="#d99a66", ears="long", size=0.92)
    yield replace(DOG, fur="#f29a4b", mark="#f29a4b", belly="#fff8ec", coat="cheeks", ears="prick", tail="curled", paws="#fff8ec")
    yield replace(DOG, fur="#fbd0c4", mark="#f7b4ad", belly="#ffe9e0", ears="curly", crest="puff", tail="pompon", lashes=True, hat=44)
    yield replace(DOG, fur="#eccb9c", mark="#5b4450", belly="#f6e0bd", coat="pug", ears="folded", tail="curled", eye=1.22, eye_x=20, eyes=3, size=0.88, nose="#2b2038")
    yield replace(DOG, fur="#7f8bb0", mark="#7f8bb0", belly="#fffaf2", coat="mask", ears="prick", tail="fluffy", iris="#58b9f2", paws="#fffaf2")
    yield replace(DOG, fur="#f6cd7c", mark="#eab35c", belly="#fff0cc", ears="hanging", tail="fluffy", coat="cap")
    yield replace(DOG, fur="#fffaf2", mark="#a7adc4", belly="#fffdf8", ears="hanging", coat="patches", crest="fringe", tail="stub", eyes=-2, hat=40)


def hamsters():
    yield replace(HAMSTER, fur="#f0ae62")
    yield replace(HAMSTER, fur="#b4b4c6", mark="#6f6a88", coat="stripe", belly="#fffaf2")
    yield replace(HAMSTER, fur="#fff6ea", mark="#fff6ea", belly="#fffdf8", iris="#c8425a", inner="#ffb3b3")
    yield replace(HAMSTER, fur="#fff3e2", mark="#8a5a44", belly="#fffdf8", coat="panda")
    yield replace(HAMSTER, fur="#c98a5c", mark="#8f5a3c", belly="#ffe6c4", coat="stripe")


def numbered(kind, pets):
    return [replace(pet, name=f"{kind}{i:02}") for i, pet in enumerate(pets, 1)]


CAST = [*numbered("Cat", cats()), *numbered("Dog", dogs()), *numbered("Hamster", hamsters()),
        Pet(name="Pig", kind="pig", fur="piglet", belly="#ffd3cd", mark="#f38f98", paws="#ee8c95", inner="#ff9aa2", ears="pig", tail="piglet", coat="plain", mouth=-26, eyes=6, eye_x=19)]

"""All kinds of pets: one line for each tells how it differs from its family."""
from dataclasses import replace

from pets.kin import Pet

CAT = Pet(kind="cat", ears="cat", tail="cat", coat="tabby")
BIRD = Pet(kind="bird", mud=((24, -30, 10), (-14, -24, 8)), size=0.82, head=88, head_asleep=56, neck=52, paws="#ef9a5a", nose="marigold", iris="#6b4640", poop="Blob", hole=10, mouth=-14)
LIZARD = Pet(kind="lizard", mud=((24, -26, 10), (36, -10, 6)), size=0.95, head=66, head_asleep=34, neck=36, eyes=15, eye_x=22, eye=0.95, hat=28, mouth=-17, poop="Green", hole=8, tail="long", iris="#8a6a3a")
DOG = Pet(kind="dog", ears="hanging", tail="wag", nose="#4a3550", iris="#8a5a3c", mouth=-18, hat=35)
HAMSTER = Pet(kind="hamster", size=0.82, ears="mouse", head=78, head_asleep=36, eyes=2, eye_x=18, neck=42, poop="Crumbs", hole=8, nose="#e8707c", iris="#6b4640",
              tail="")


def cats():
    yield replace(CAT, fur="ginger", mark="#dd7431")
    yield replace(CAT, fur="#a9abc0", mark="#757a9c", iris="#e0b23f")
    yield replace(CAT, fur="#57486c", mark="#57486c", belly="#fffaf2", paws="#fffaf2", coat="bib", inner="#b78aa8", iris="#c8d84a")
    yield replace(CAT, fur="#f8e6cb", mark="#8f6250", belly="#f8e6cb", paws="#8f6250", coat="points", inner="#c99480", iris="#4fa8ee", nose="#5a3a40")
    yield replace(CAT, fur="#fff8ec", mark="#ef9446", belly="#fffdf8", coat="patches", iris="#6aa84f", lashes=True, more={"third": "#6b5468"})
    yield replace(CAT, fur="#f6cfae", mark="#f6cfae", belly="#fff0e0", coat="plain", tail="fluffy", head_asleep=50, crest="ruff", iris="#5ab0e8", lashes=True, inner="#ffc4c4")
    yield replace(CAT, fur="#8fa3c4", mark="#8fa3c4", belly="#b9c8e0", coat="plain", ears="folded", iris="#f0a63c", nose="#5e6c92", eye=1.12)


def dogs():
    """Yields Dog01 to Dog10 in the order of their numbers, which isn't the order of ItemPetType."""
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


def birds():
    yield replace(BIRD, fur="#62b4f0", mark="#3f86cf", belly="#a5dcfa", coat="budgie", nose="#f2c66b")
    yield replace(BIRD, fur="#ffd95e", mark="#f7b23c", belly="#fff0ad", crest="tuft", nose="#f58a4a", size=0.74)
    yield replace(BIRD, fur="#ea5149", mark="#3f8fd2", belly="#f4786c", coat="parrot", nose="#4a3b55", more={"tail": 26, "feathers": ("#ffd04a", "#3f8fd2"), "plumes": ("#3f8fd2", "#ffd04a", "#ea5149")})
    yield replace(BIRD, fur="#fff1b8", mark="#b9bccd", belly="#fff8de", coat="cockatiel", crest="mohawk", nose="#a8a2b4", more={"crest": "#ffd04a", "tail": 10})
    yield replace(BIRD, fur="#b07a52", mark="#7f523c", belly="#f7dfb8", coat="owl", crest="owl", nose="#f2a93c", eye=1.36, eye_x=17, eyes=-1, iris="#f0a02c")
    yield replace(BIRD, fur="#4b4068", mark="#382f52", belly="#fffaf0", coat="toucan", eyes=8, nose="#ff8a3d", iris="#3f9fe0", blush="tangerine", size=0.88)


def lizards():
    yield replace(LIZARD, fur="#8fd05c", mark="#ffe07a", belly="#e4f5b0", coat="dots")
    yield replace(LIZARD, fur="#35b5a6", mark="#f0824e", belly="#b5ecd6", coat="bands", crest="helmet", tail="spiral", hat=42)
    yield replace(LIZARD, fur="#edb469", mark="#cc7a44", belly="#fdeac0", crest="spikes", hat=32)
    yield replace(LIZARD, fur="#ffb8cb", mark="#ee6f9c", belly="#ffe3ea", crest="gills", tail="paddle", eyes=4, eye_x=24, eye=0.9, poop="Blob")


def others():
    yield Pet(name="Chicken01", kind="hen", size=0.92, fur="#fffaf0", mark="#f3dcc0", belly="#fffdf8", crest="comb", head=92, head_asleep=56, neck=54, hat=36, iris="#8a5a3c", poop="Blob", hole=14)
    yield Pet(name="Pobble", kind="pobble", mud=((2, -24, 8), (-38, -36, 7)), fur="#8f7fe0", mark="#ffd35c", belly="#dcd3ff", iris="#ef7fb0", eye=1.3, eye_x=17, eyes=3, head=74, head_asleep=50, hat=42, neck=-44, neck_on_head=True, mouth=-18, poop="Rainbow", hole=10)
    yield Pet(name="Unicorn", kind="unicorn", dots="#ffc9dd", size=1.08, fur="#fff6f6", belly="#ffe2ea", mark="#ffb9d2", paws="#c9a8ee", inner="#ffb3cd", iris="#9a6ae0", lashes=True, coat="plain", mouth=-24, hat=38, poop="Rainbow",
              more={"mane": ("#ff9dc4", "#b79df2", "#86d4f0", "#ffdf80")})
    yield Pet(name="Dragon", kind="dragon", size=1.08, fur="#5cc48e", belly="#fff0b0", mark="#ff8a5c", paws="#4aaf7c", iris="#f0a02c", coat="plain", mouth=-21, hat=28, poop="Ember")
    yield Pet(name="Ant", kind="ant", mud=((46, -36, 10), (-4, -30, 6)), size=0.72, fur="#e86b4c", mark="#ffd35c", belly="#f7a58c", iris="#8a4a3c", eye=1.15, head=74, head_asleep=38, neck=38, poop="Crumbs", hole=12)
    yield Pet(name="Beetle", kind="beetle", mud=((40, -34, 11), (8, -40, 7)), size=0.74, fur="#43385c", mark="#ef4f4f", belly="#ffe3cf", iris="#7a5a8a", eye=1.1, eye_x=14, head=66, head_asleep=34, neck=34, poop="Crumbs", hole=8)
    yield Pet(name="Crab", kind="crab", mud=((-44, -20, 8), (14, -22, 8)), size=0.86, fur="#ff7b54", mark="#e2563f", belly="#ffd0a8", eyes=38, eye_x=17, eye=0.92, head=48, head_asleep=32, hat=54, neck=22, mouth=-8, poop="Green", hole=8)
    yield Pet(name="Frog", kind="frog", mud=((-40, -14, 9), (12, -26, 8)), size=0.9, fur="#77c957", mark="#58ac4a", belly="#eaf7b8", eyes=24, eye_x=24, eye=1.0, iris="#d99a2c", head=66, head_asleep=38, hat=42, neck=36, mouth=-8, poop="Green", hole=8)
    yield Pet(name="Manatee", kind="manatee", size=1.1, fur="#93abc9", mark="#93abc9", belly="#c9d9ea", iris="#4a6a9a", eye=0.9, eye_x=22, eyes=5, head=62, head_asleep=40, neck=26, mouth=-24, poop="Green", hole=8)
    yield Pet(name="Shrimp", kind="shrimp", mud=((36, -44, 9), (10, -40, 7)), size=0.76, fur="#ff9f8c", mark="#f0705f", belly="#ffd9c8", eye=1.1, iris="#b0504a", head=72, head_asleep=38, neck=36, poop="Crumbs", hole=8)
    yield Pet(name="Snake", kind="snake", mud=((30, -14, 9), (-20, -30, 7)), size=0.92, fur="#a5d150", mark="#4f9e63", belly="#fff3b5", iris="#d98a2c", eyes=3, head=84, head_asleep=58, hat=30, neck=56, mouth=-18, poop="Dark", hole=8)
    yield Pet(name="Spider", kind="spider", mud=((34, -26, 9), (40, -50, 7)), size=0.74, fur="#7f62b8", mark="#ffb0cf", belly="#cdb8ee", iris="#5a3f9a", eye=1.15, eyes=-2, head=62, head_asleep=42, neck=32, poop="Crumbs", hole=8)
    yield Pet(name="Walrus", kind="walrus", size=1.14, fur="#b0785c", mark="#b0785c", belly="#e9c3a2", iris="#6b4640", eye=0.95, eye_x=20, eyes=7, head=66, head_asleep=50, neck=26, mouth=-24, poop="Dark", hole=8)


def numbered(kind, pets):
    return [replace(pet, name=f"{kind}{i:02}") for i, pet in enumerate(pets, 1)]


CAST = [*numbered("Cat", cats()), *numbered("Dog", dogs()), *numbered("Hamster", hamsters()), *numbered("Bird", birds()), *numbered("Lizard", lizards()), *others(),
        Pet(name="Pig", kind="pig", fur="piglet", belly="#ffd3cd", mark="#f38f98", paws="#ee8c95", inner="#ff9aa2", ears="pig", tail="piglet", coat="plain", mouth=-26, eyes=6, eye_x=19)]

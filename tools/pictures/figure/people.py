"""The cast: one line for each character, which tells how it differs from others of its kind."""
from dataclasses import dataclass, replace

from colours import light


@dataclass(frozen=True)
class Person:
    name: str = ""
    human: bool = True
    child: bool = False
    scale: float = 1.0          # size of the whole figure in the game
    skin: str = "peach"
    belly: str = ""             # animals: colour of tummy and muzzle
    mark: str = ""              # animals: colour of markings, tail tip and horns
    paws: str = ""
    limbs: str = ""             # colour of arms and legs; empty: the skin's
    feet: str = ""              # colour of the feet; empty: the paws'
    inner_ear: str = "blush"
    wide: float = 1.0
    cheeks: float = 0
    chin: float = 0
    ears: str = "human"
    ear: str = ""               # colour of the ears; empty: the skin's
    markings: str = ""
    muzzle: str = ""
    tail: str = ""
    eye_size: float = 1.0
    eye_white: bool = False
    eyes: int = 2
    eye_lift: float = 0         # how much higher than usual the eyes are, in pixels
    eye_apart: float = 0
    iris: str = "#8a5a6c"
    ink: str = "ink"
    lashes: bool = False
    brow: str = "#6b4640"
    brow_width: float = 3.6
    freckles: bool = False
    beard: bool = False
    moustache: bool = False
    wrinkles: bool = False
    blush: str = "coral"
    nose: str = "button"
    muzzle_ink: str = "#5a3450"
    lips: str = "#a8435a"
    mouth_width: float = 13
    mouth_drop: float = 0
    hair: str = "Bald"          # name of a style in hair.py
    hair_colour: str = ""       # empty: the style's usual colour
    costume: int = 1


GROWN = Person()
ELDER = replace(GROWN, wrinkles=True, scale=0.95, brow="#c9c0cf", brow_width=4.4, cheeks=2)
CHILD = replace(GROWN, child=True, scale=0.7, eye_size=1.18, cheeks=5, mouth_width=11)
TODDLER = replace(CHILD, scale=0.58, eye_size=1.24, cheeks=8, mouth_width=9)
BABY = replace(CHILD, scale=0.48, eye_size=1.2, cheeks=9, mouth_width=8, brow="")
ANIMAL = replace(GROWN, human=False, brow="", nose="paw", mouth_width=12, hair="Bald", mouth_drop=1)


def cub(animal, **changes):
    return replace(animal, child=True, scale=0.7, eye_size=1.2, cheeks=5, **changes)


CAT = replace(ANIMAL, name="Cat", skin="ginger", belly="#fff0d8", mark="#e07a34", paws="#fff0d8", ears="pointed",
              markings="stripes", muzzle="soft",
              tail="cat", iris="#6aa84f", lashes=True, costume=13)
RABBIT = replace(ANIMAL, name="Brollo", skin="hare", belly="#fff3e2", mark="#fff3e2", paws="", ears="long",
                 muzzle="soft", tail="puff", costume=14)
BEAR = replace(ANIMAL, name="Bear", skin="honeybear", belly="#f0cf9f", mark="#8f5a3c", ears="round",
               inner_ear="#e3b283", muzzle="soft", tail="", wide=1.03, cheeks=3, costume=15)
FOX = replace(ANIMAL, name="Fox", skin="fox", belly="#fff3e2", mark="#fff3e2", paws="#6b3b45", ears="pointed",
              inner_ear="#6b3b45", markings="white cheeks", tail="brush", costume=16)
COW = replace(ANIMAL, name="Cow", skin="cow", belly="#ffe6dc", mark="#8f5f55", paws="#8f5f55", ears="horned",
              inner_ear="#ffb9b0", markings="patch", muzzle="snout", tail="thin",
              nose="", mouth_drop=14, lashes=True, hair="HairStyle18", costume=17)
ELEPHANT = replace(ANIMAL, name="Elephant", skin="elephant", belly="#c6d4ec", mark="#86a0cc", ears="flap",
                   inner_ear="#f3b9c6", muzzle="trunk", tail="thin", nose="",
                   mouth_drop=8, hair="HairStyle18", hair_colour="ElephantBlue", costume=18)
HIPPO = replace(ANIMAL, name="Hippo", skin="hippo", belly="#d5bfe2", mark="#8f6fa8", ears="small", inner_ear="#f3b9c6",
                muzzle="big", nose="", mouth_drop=12, tail="curl", wide=1.02, costume=19)
PIG = replace(ANIMAL, name="Pig", skin="piglet", belly="#ffd3cd", mark="#f08c94", paws="#e98a93", ears="folded",
              inner_ear="#ff9aa2", muzzle="snout", tail="curl", nose="", mouth_drop=14, costume=20)
RACCOON = replace(ANIMAL, name="Raccoon", skin="raccoon", belly="#eef0f8", mark="#565a78", paws="#565a78", ears="round",
                  inner_ear="#dfe2ef", markings="mask", muzzle="soft", tail="ring", ink="#2b2138",
                  eye_white=True, costume=21)
MONKEY = replace(ANIMAL, name="Monkey", skin="monkey", belly="#f6cfa4", mark="#f6cfa4", paws="#f0bf90", ears="side",
                 inner_ear="#f6cfa4", markings="pale face", nose="button", tail="cat",
                 hair="HairStyle18", lips="#8a4038", muzzle_ink="#8a4038", costume=22)
SHEEP = replace(ANIMAL, name="Sheep", skin="#ffe1cf", belly="#fff3e2", mark="#fff3e2", ears="leaf", inner_ear="#ffb9b0",
                tail="puff", hair="HairStyle17", lashes=True, costume=23)
PANDA = replace(ANIMAL, name="Panda", skin="snow", belly="#fffdf6", mark="#544a66", limbs="#544a66", ear="#544a66",
                inner_ear="#74688a", ears="round", markings="eye patches", muzzle="soft", tail="puff", eye_white=True,
                wide=1.05, cheeks=6, costume=20)
FROG = replace(ANIMAL, name="Frog", skin="#8ccb5e", belly="#f2f3bf", mark="#5da547", ears="eye bumps", markings="pale chin",
               nose="nostrils", eye_size=1.35, eye_white=True, eye_lift=46, eye_apart=13, mouth_width=40, mouth_drop=-14,
               lips="#4c7f3c", iris="#e0a030", wide=1.08, cheeks=8, costume=27)
PENGUIN = replace(ANIMAL, name="Penguin", skin="#4f6494", belly="#fff8ee", mark="#fff8ee", feet="#ffa544", ears="none",
                  markings="heart face", nose="beak", mouth_drop=13, tail="", wide=0.98, cheeks=4, hair="HairStyle18",
                  hair_colour="ElephantBlue", costume=7)
LION = replace(ANIMAL, name="Lion", skin="#f8c267", belly="#fff0d0", mark="#c8683a", ears="mane", inner_ear="#e79a58",
               muzzle="soft", tail="thin", nose="paw", iris="#6aa84f", costume=4)
OWL = replace(ANIMAL, name="Owl", skin="#a97a5c", belly="#f5dfbd", mark="#f7e6c8", ears="tufts", inner_ear="#7f5643",
              markings="eye discs", nose="beak", eye_size=1.5, eye_white=True, iris="#f2a93b", mouth_drop=13, tail="",
              feet="#f2a93b", costume=6)
GIRAFFE = replace(ANIMAL, name="Giraffe", skin="#ffd987", belly="#fff3d6", mark="#c98448", ears="knobs", inner_ear="#ffb9a0",
                  markings="patches", muzzle="big", nose="", mouth_drop=12, tail="thin", lashes=True, paws="#a5683c",
                  wide=0.94, costume=24)
UNICORN = replace(ANIMAL, name="Unicorn", skin="#fff6f6", belly="#ffe3ea", mark="#ffd66b", ears="unicorn horn",
                  inner_ear="#ffb3c8", markings="", muzzle="soft", tail="rainbow", lashes=True, paws="#c9a2ea",
                  iris="#7a6fd0", nose="nostrils", muzzle_ink="#c0788c", hair="HairStyle12", hair_colour="Purple", costume=19)

# Monsters: small shy creatures that hide. They have the same body as other friends, in colours of their own.
MONSTER = replace(ANIMAL, scale=0.7, child=True, nose="", eye_size=1.3, mouth_width=14, mouth_drop=-4, costume=0)


def monster(number, skin, mark, ears, **more):
    return replace(MONSTER, name=f"Monster{number:02}", skin=skin, mark=mark, belly=light(skin, 0.55), ears=ears,
                   **more)


CAST = [
    RABBIT, COW, ELEPHANT, HIPPO, CAT, PIG, BEAR, RACCOON, MONKEY, SHEEP, FOX,
    cub(COW, name="ChildCow", costume=11), cub(HIPPO, name="ChildHippo", costume=24),
    cub(RACCOON, name="ChildRaccoon", costume=12), cub(CAT, name="ChildCat", costume=14),
    cub(PIG, name="ChildPig", costume=27),
    PANDA, FROG, PENGUIN, LION, OWL, GIRAFFE, UNICORN,
    cub(ANIMAL, name="ChildMouse", skin="mouse", belly="#e6e6f2", mark="#8587a4", ears="big round", inner_ear="#ffbcc4",
        paws="#ffc9c9", muzzle="soft", muzzle_ink="#d8647c", tail="cat", costume=14),
    cub(ANIMAL, name="ChildDuck", skin="#ffd958", belly="#fff0a8", mark="#ffb43a", feet="#ff9440", ears="none", nose="beak",
        mouth_drop=13, tail="puff", hair="HairStyle11", hair_colour="Yellow", costume=13),
    cub(ANIMAL, name="ChildHedgehog", skin="#f6d3ad", belly="#fff0d8", mark="#8a5a48", ears="spikes", inner_ear="#ffb9a0",
        muzzle="soft", tail="", costume=12),
    replace(GROWN, name="Human01", skin="amber", lashes=True, hair="HairStyle12", hair_colour="DarkBrown", costume=1),
    replace(GROWN, name="Human02", skin="peach", hair="HairStyle15", hair_colour="RedBrown", brow="#a04a32",
            brow_width=4.6, chin=3, beard=True, costume=2),
    replace(GROWN, name="Human03", skin="cocoa", lashes=True, hair="HairStyle4", hair_colour="Black", brow="#33202b",
            lips="#c0505e", costume=3),
    replace(GROWN, name="Human04", skin="chestnut", hair="HairStyle13", hair_colour="Black", brow="#2d1c28",
            brow_width=4.6, lips="#d4686c", chin=3, costume=4),
    replace(GROWN, name="Human05", skin="honey", lashes=True, hair="HairStyle2", hair_colour="Black", brow="#3f2f45",
            costume=5),
    replace(ELDER, name="Human06", skin="porcelain", lashes=True, hair="HairStyle9", hair_colour="White", costume=6),
    replace(ELDER, name="Human07", skin="cinnamon", hair="HairStyle10", hair_colour="Grey", brow="#e9e4ee",
            moustache=True, costume=7),
    replace(GROWN, name="Human08", skin="porcelain", freckles=True, lashes=True, hair="HairStyle5",
            hair_colour="Orange", brow="#c26a35", iris="#3f8f6f", costume=8),
    replace(GROWN, name="Human09", skin="honey", hair="HairStyle1", hair_colour="Black", brow="#3f2f45", brow_width=4.4,
            chin=2, costume=9),
    replace(GROWN, name="Human10", skin="peach", lashes=True, hair="HairStyle16", hair_colour="Purple", brow="#80609a",
            iris="#5a78b8", costume=10),
    replace(CHILD, name="HumanChild01", skin="peach", freckles=True, lashes=True, hair="HairStyle7", hair_colour="Red",
            brow="#b4553a", iris="#3f8f6f", costume=11),
    replace(CHILD, name="HumanChild02", skin="chestnut", hair="HairStyle8", hair_colour="Black", brow="#2d1c28",
            lips="#d4686c", costume=12),
    replace(CHILD, name="HumanChild03", skin="honey", lashes=True, hair="HairStyle6", hair_colour="DarkBrown",
            brow="#5a3a38", costume=24),
    replace(TODDLER, name="HumanChild04", skin="amber", hair="HairStyle14", hair_colour="DarkBrown", brow="#4d3038",
            costume=25),
    replace(BABY, name="HumanChild05", skin="porcelain", hair="HairStyle11", hair_colour="Blonde", iris="#5a90c8",
            costume=26),
    replace(CHILD, name="HumanChild06", skin="cocoa", lashes=True, hair="HairStyle4", hair_colour="DarkBrown",
            brow="#33202b", lips="#c0505e", costume=11),
    replace(CHILD, name="HumanChild07", skin="porcelain", freckles=True, hair="HairStyle8", hair_colour="Blonde",
            brow="#c99a52", iris="#5a90c8", costume=2),
    monster(1, "#7fd3c4", "#ffd766", "antennae", markings="spots", eye_white=True),
    monster(2, "#f58aa8", "#ffe2a0", "horns", markings="blaze", tail="curl"),
    monster(3, "#9ccf63", "#5fa64f", "fins", eye_white=True),
    monster(4, "#b58be0", "#ffb9b5", "long", hair="HairStyle19", hair_colour="Yellow"),
    monster(5, "#7ab8f0", "#fff3e2", "round", hair="HairStyle17", hair_colour="White"),
    monster(6, "#fffaf2", "#a9cdf2", "small", hair="HairStyle18", hair_colour="Blue", inner_ear="#a9cdf2",
            eye_white=False),
    monster(7, "#ffb455", "#e0683f", "pointed", markings="stripes", eye_white=True),
    monster(8, "#6fa0e8", "#ffd766", "antennae", markings="blaze", muzzle=""),
    monster(9, "#ef7f6f", "#8a4a9a", "horns", hair="HairStyle8", hair_colour="Purple"),
    monster(10, "#5fc2b0", "#f7a0b4", "fins", markings="blaze", costume=25),
    monster(11, "#cfa0e8", "#7a5ac0", "flap", inner_ear="#f3c4e8", costume=30),
    monster(12, "#ffd45f", "#ff8d45", "side", inner_ear="#ff9f6f", hair="HairStyle19", hair_colour="Orange", costume=22),
    monster(13, "#8f96c8", "#fff0c0", "horns", eye_white=True, markings="spots", costume=29),
    monster(14, "#8fdc6a", "#ff8fb0", "antennae", eyes=1, mouth_drop=2, markings="spots", tail="curl", costume=12),
    monster(15, "#f7a6d0", "#8a5ac8", "fins", eyes=3, tail="curl", costume=10),
    monster(16, "#a7e3f2", "#fffaf2", "horns", hair="HairStyle17", hair_colour="Blue", markings="blaze", cheeks=8, costume=23),
]

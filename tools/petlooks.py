#!/usr/bin/env python3
"""Makes the table of pets' pictures, PetVisualManager.json. Run it after tools/pictures/draw.py."""
import sys

from templates import ASSETS, picture, write_table

sys.path.insert(0, str(ASSETS.parent / "tools/pictures"))
from pets.cast import CAST  # noqa: E402
from pets.eggs import COLOURS, DYED, HATCHED, PATTERNS  # noqa: E402
from pets.kin import HEAD_X, MOODS  # noqa: E402
from pets.necklaces import NECKLACES  # noqa: E402

HAT_SINKS = 0.45  # hats don't shrink with pets: at half the usual size, a hat sits lower by half of this, in units


def units(p, height):
    return round(height * p.size / 100, 3)


def beside(p):
    """Returns how far behind the pet its droppings land, so that the tail doesn't hide them."""
    parts = [f"pets/{p.name}/{part}" for part in ("Body", "ExtraBody") if (ASSETS / f"pictures/pets/{p.name}/{part}.svg").exists()]
    return round(max(width - pivot for width, _, pivot, *_ in map(picture, parts)) + 0.15, 3)


def look(p):
    def part(name):
        return f"pets/{p.name}/{name}" if (ASSETS / f"pictures/pets/{p.name}/{name}.svg").exists() else ""

    made = {"petType": p.name, "face": [{"type": mood, "SVG": part("Face" + mood)} for mood in MOODS]}
    made |= {key: part(key[0].upper() + key[1:]) for key in ("head", "extraHead", "body", "extraBody") if part(key[0].upper() + key[1:])}
    return made | {
        "poop": f"pets/Poop{p.poop}", "mud": part("Mud"), "sleepMud": part("SleepMud"),
        "hatOffset": round(units(p, p.hat) - max(0, 1 - p.size) * HAT_SINKS, 3), "glassesOffset": units(p, p.eyes), "mouthOffset": units(p, p.mouth), "neckOffset": units(p, p.neck),
        "necklaceAttachToHead": p.neck_on_head, "poopHoleOffset": [beside(p), units(p, p.hole)],
        "overrideHeadHeight": units(p, p.head), "overrideHeadSleepHeight": units(p, p.head_asleep),
        "treatPosition": [units(p, 8), units(p, 34)],
    }


def in_colours(species, patterns):
    def colours(part):
        return [{"label": colour, "color": colour, "asset": f"pets/{species}/{colour}/{part}None",
                 "patterns": [{"pattern": pattern, "asset": f"pets/{species}/{colour}/{part}{pattern}"} for pattern in patterns]}
                for colour in COLOURS]

    return {"type": species, "headColors": colours("Head"), "bodyColors": colours("Body")}


def main():
    catalogue = {"type": "PetVisualManager", "petSVGs": [look(p) for p in CAST], "petNecklaces": [f"pets/Necklace{name}" for name in NECKLACES],
                 "hatchableAssets": [in_colours(species, PATTERNS) for species in HATCHED],
                 "dyedAssets": [in_colours(species, ("None",)) for species in DYED]}
    write_table("Managers/PetVisualManager", catalogue, "tools/pictures/pets")


if __name__ == "__main__":
    main()

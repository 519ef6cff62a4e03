#!/usr/bin/env python3
"""Makes the table of friends' parts, and a template for each friend, garment, hat and pair of glasses, from
assets/data/figures.json. Run it after tools/pictures/draw.py, which writes that file."""
import json

from templates import ASSETS, picture, touch_box, write_table, write_template

SOURCE = "tools/pictures/figure"
CATALOGUE = "Managers/AnimalVisualManagement/AnimalPartManager"
# The monsters, and the id of the place in which each hides at first.
SECRET = {"Monster01": 10100, "Monster02": 10300, "Monster03": 10600, "Monster04": 30400, "Monster05": 30100,
          "Monster06": 30700, "Monster07": 20200, "Monster08": 20100, "Monster09": 20400}
MEN, BABIES = {"Human02", "Human07", "Human09"}, {"HumanChild05"}
FACES = ("Normal", "Sleeping", "Happy")
USUAL_SCALE = {True: 0.7, False: 1.0}
HANGER = 0.05   # units from a garment's upper edge down to the hanger's hook

# These hats have ids of their own, while all others share one: {template: (id, look)}
HATS_OF_PLACES = {
    "GameItems/Ostrel/House1/Hat1": (10137, "StrawHat"), "GameItems/Ostrel/House1/Hat2": (10138, "Cap"),
    "GameItems/Ostrel/House1/Hat3": (10149, "Crown"), "GameItems/Ostrel/House1/Hat4": (10150, "MagicHat"),
    "GameItems/Ostrel/House1/Hat5": (10151, "BobbleHat"),
    "GameItems/Ostrel/ChineseNewYear/CNY_ItemHat": (11016, "FestiveHat"),
}


def sized(index, name):
    size, offset = touch_box(name)
    return {"Index": index, "Size": size, "Offset": offset}


def voice(name, entry):
    """Returns which voice the friend has when he is picked up. Its sounds are in assets/data/sounds."""
    if name.startswith("Human"):
        return "Baby" if name in BABIES else "Child" if entry["isChild"] else "Man" if name in MEN else "Woman"
    return name.rstrip("0123456789")


def body(name, entry):
    def part(which):
        return f"people/{name}/{which}"

    made = {"animalType": name, "face": [{"type": face, "SVG": part("Face" + face)} for face in FACES],
            "head": part("Head"), "defaultHairType": entry["hair"], "defaultHairColor": entry["hairColor"],
            "arm": part("Arm"), "fingers": part("Fingers"), "leg": part("Leg"), "body": part("Body"), "bodySitting": part("BodySitting"),
            "mud": "people/Mud", "childMud": "people/Mud", "isChild": entry["isChild"],
            "voice": f"sounds/Voice_{voice(name, entry)}"}
    if entry["scale"] != USUAL_SCALE[entry["isChild"]]:
        made["bodyScale"] = entry["scale"]
    if name in SECRET:
        made["hidesAt"] = SECRET[name]
    return made | {key: entry[key] for key in ("glassesOffset", "hatOffset", "mouthOffset")}


def costume(name, entry):
    return {"costumeTypeName": entry["name"], "costumeType": name,
            **{part: entry[part] for part in ("body", "bodySitting", "leg", "arm", "folded", "unfolded")},
            "hangerHeight": round(picture(entry["unfolded"])[1] - HANGER, 2)}


def decorations(names):
    made = {"visuals": names, "overrideColliders": [sized(i, name) for i, name in enumerate(names)]}
    lying = [{"Index": i, "visuals": f"{name}Lying"} for i, name in enumerate(names) if (ASSETS / f"pictures/{name}Lying.svg").exists()]
    return made | ({"overrideFoldStatuss": lying} if lying else {})


def catalogue(figures, types):
    return {
        "type": "AnimalPartsManager",
        "animalSVGs": [body(name, entry) for name, entry in types.items()],
        "hairSVGs": [{"hairType": name, "frontHairSVG": hair["front"], "backHairSVG": hair["back"],
                      "defaultColor": hair["defaultColor"], "hatHeight": hair["hatHeight"]}
                     for name, hair in figures["hairs"].items()],
        "hairColors": {"hairColors": [{"type": name, "color": colour} for name, colour in figures["hairColors"].items()]},
        "costumes": [{"costumeTypeName": "Nothing", "costumeType": "None"},
                     *(costume(name, entry) for name, entry in figures["costumes"].items())],
        "animalGlassesList": decorations(figures["glasses"]),
        "animalHatList": decorations(figures["hats"]),
    }


def templates(figures, types):
    """Yields the name and the content of every template."""
    for name, entry in types.items():
        made = {"template": "GameItems/Shared/Animal", "AnimalVisual": {"animalType": name, "costumeType": entry["costume"]}}
        if name in SECRET:
            made["Animal"] = {"isSecretAnimal": True}
        elif entry["costume"] == "None":
            raise SystemExit(f"{name} has no outfit: whoever is dressed would leave an invisible one behind")
        yield f"characters/{name}", made
    for name in figures["costumes"]:
        yield f"clothes/{name}", {"template": "GameItems/Shared/ItemCloth", "ItemWearable": {"costumeType": name}}
    for kind, template, component, field in (("hats", "ItemHat", "ItemHat", "hatType"),
                                             ("glasses", "ItemGlasses", "ItemGlasses", "glassType")):
        for i, name in enumerate(figures[kind]):
            yield name, {"template": f"GameItems/Shared/{template}", component: {field: i}}
    for template, (item, hat) in HATS_OF_PLACES.items():
        yield template, {"template": f"hats/{hat}", "ItemHat": {"itemId": item}}


def main():
    remark, _, table = (ASSETS / "data/figures.json").read_text().partition("\n")
    figures = json.loads(table)
    types = figures["types"]
    made = dict(templates(figures, types))
    write_table(CATALOGUE, catalogue(figures, types), SOURCE)
    for name, content in made.items():
        write_template(name, content, SOURCE)
    print(f"{len(types)} characters, {len(made) - len(types)} things to wear")


if __name__ == "__main__":
    main()

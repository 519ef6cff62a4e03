#!/usr/bin/env python3
"""Makes a template for each thing in tools/items/*.txt. Its touch box, the points for hands, and the areas on or in it come from
its picture. Run it after a change in the tables or the pictures."""
import json
import re

from templates import ASSETS, ROOT, picture, touch_box, write_template

IDS = ROOT / "src/game/core/scenes/ids"
SIZES = {"small": "ItemSmall", "big": "ItemBig", "huge": "ItemHuge"}
DENSITIES = {"floats": "LowerThanWater", "sinks": "HigherThanWater"}
SOUNDS = {"drop": "onDragEndSound", "pick": "onDragStartSound", "drag": "onDraggingSound"}
PLAIN = {*DENSITIES, "seat", "chair", "jug", "fireproof", "slim", "grows", "sore"}
MATERIALS = {"wood", "metal", "glass", "china", "paper", "soft", "rubber", "leaves", "stone", "food", "toy", "heavy"}
REACH = 0.95    # height of a friend's hand above the ground, in units
FINGERS = 0.42  # height of the part of a small thing that must be seen above the hand, in units
WITH_NUMBER = {"on", "in", "at", "edge", "hold", "pours", "pages", "bite"}


def enums(file):
    """Returns the NAMED_ENUMs of a header: {enum: {member: number}}."""
    found = {}
    for name, members in re.findall(r"NAMED_ENUM\((\w+),(.*?)\)", (IDS / file).read_text(), re.S):
        found[name], number = {}, -1
        for member in members.split(","):
            key, _, value = member.partition("=")
            number = int(value) if value.strip() else number + 1
            found[name][key.strip()] = number
    return found


def item_id(name, games=enums("Games.h")["Games"], scenes=enums("SceneNames.h"), items=enums("ItemNames.h")):
    game, place, thing = name.split("/")
    kinds = items.get(f"{place}Items") or items[f"{game}{place}Items"]
    return games[game] + scenes[f"{game}Scenes"][place] + kinds[thing]


def field(word):
    """Returns name and value of a field of the thing's class, from a word such as "foodType:Apple" or "seconds:[1,2]"."""
    name, _, value = word.partition(":")
    try:
        return name, json.loads(value)
    except ValueError:
        return name, value


def words_of_materials():
    """Returns the material for each word in tools/materials.txt: {"Spoon": "metal"}."""
    found = {}
    for line in (ROOT / "tools/materials.txt").read_text().splitlines():
        if not line.startswith("#"):
            material, *words = line.split()
            found |= dict.fromkeys(words, material)
    return found


def sounds(name, look, size, options, materials=words_of_materials()):
    """Returns the sounds for picking the thing up and putting it down, which depend on its material."""
    known = [materials[word] for text in (look, name) for word in re.findall("[A-Z][a-z]*", text.split("/")[-1]) if word in materials]
    usual = "heavy" if size == "huge" else "toy"
    material = next((key for key in options if key in MATERIALS), (known or [usual])[0]).capitalize()
    return {"drop": f"Drop_{material}", "pick": f"PickUp_{material}"}


def read_table(file):
    for number, line in enumerate(file.read_text().splitlines(), 1):
        words = line.split("#")[0].split()
        if not words:
            continue
        try:
            name, look, size, *more = words
            fields = dict(field(word) for word in more if ":" in word)
            more = [word for word in more if ":" not in word]
            options = {key: value for key, _, value in (word.partition("=") for word in more)}
            for key, value in options.items():
                if key not in PLAIN | MATERIALS | WITH_NUMBER | SOUNDS.keys() | {"class", "cup", "front", "key", "lid", "drops", "used", "shaken", "works"} or bool(value) == (key in PLAIN | MATERIALS):
                    raise ValueError(f"not understood: {key}")
                options[key] = float(value) if key in WITH_NUMBER else value
            for key, sound in sounds(name, look, size, options).items():
                options.setdefault(key, sound)
            yield name, look, SIZES[size], options, fields, item_id(name)
        except (KeyError, ValueError) as problem:
            raise SystemExit(f"tools/items/{file.name}, line {number}: {problem}")


def hands(look, options):
    """Returns the points where hands hold the thing, and the child objects that mark them."""
    _, height, _, low, points = picture(look)
    top = height - low
    middle = (0, round(options.get("hold", max(0.02, min(top * 0.4, top - FINGERS))), 2))
    left, right = points.get("handLeft"), points.get("handRight")
    # The thing's lower end mustn't hang down below the friend's shoes.
    left, right, middle = (at and (at[0], min(at[1], round(REACH - low, 2))) for at in (left, right, middle))
    places = {"Hold": (left or right or middle, ["Left", "Right"])}
    if left and right and left != right:
        places = {"HoldLeft": (left, ["Left"]), "HoldRight": (right, ["Right"])}
    return ([{"attachPoint": name, "handside": sides} for name, (_, sides) in places.items()],
            [{"name": name, "at": list(at)} for name, (at, _) in places.items()])


def area(look, options):
    """Returns the area on a tray or in a basket, or an empty list for other things. Anything dropped into its large box then
    stands on its second box, which is a line."""
    inside = "in" in options
    if not inside and "on" not in options:
        return []
    width, height, _, low, points = picture(look)
    top = height - low
    line = round(options.get("at", points.get("top", (0, top - 0.02))[1]), 3)
    lowest = min(top / 2, top - 0.45)  # lower than a plate, because a cup that a finger holds over the plate hangs down below it
    hides = picture(f"{look}Front" if "lid" in options else options.get("front", look))
    edge = {"edge": round(options.get("edge", hides[1] - hides[3]) - line, 3)} if inside else {}
    reach = round(max(width * 0.95, 0.6), 2), round(top + 0.3 - lowest, 2)
    return [{
        "template": "areas/InThing" if inside and "front" not in options else "areas/OnThing", "name": "Inside" if inside else "Top", "at": [0, line],
        "BoxCollider2D": [{"size": list(reach), "offset": [0, round(top + 0.3 - reach[1] / 2 - line, 3)]},
                          {"size": [round(width * (0.4 if inside else 0.7), 2), 0.01]}],
        "ActionAreaAttachRedirect": {"maxItems": int(options["in" if inside else "on"])} | edge |
                                    ({"onlySlim": True} if "slim" in options else {}) |
                                    ({"keepsFoodsApart": False} if inside and "fireproof" in options else {}),
    }]


def seat(look, options):
    if "seat" not in options and "chair" not in options:
        return []
    at = picture(look)[4]["seat"]
    return [{"template": "areas/ChildSeat" if "seat" in options else "areas/ChairSeat", "name": "Seat", "at": list(at),
             "BoxCollider2D": {"size": [1.2, 1.8], "offset": [0, round(0.7 - at[1], 3)]}}]


def sore(look, options):
    """Returns an area that covers the whole thing, so that plasters stick anywhere on it."""
    if "sore" not in options:
        return []
    size, offset = touch_box(look)
    return [{"template": "areas/Sore", "name": "Sore", "BoxCollider2D": {"size": size, "offset": offset}}]


def works(look, options):
    """Returns the end with which a tool works. It is at the position after "@" in the tool's line, or else at the picture's point
    "tip", or else in the middle."""
    if "works" not in options:
        return []
    end, _, at = options["works"].partition("@")
    _, height, _, low, points = picture(look)
    return [{"template": f"items/{end}", "at": [float(x) for x in at.split(",")] if at else list(points.get("tip", (0, round(height / 2 - low, 2))))}]


def shown(look, options):
    """Returns the thing's base template, its class, and the fields that show its picture."""
    picture_of = {"PictureRenderer": {"picture": look}}
    if "cup" in options:
        return "items/Cup", "ItemDrinkable", picture_of | {"below": {"Liquid": {"PictureRenderer": {"picture": options["cup"]}}}}
    if "jug" in options:
        _, height, _, _, points = picture(look)
        middle, (x, y) = round(height / 2, 2), points["spout"]
        return "items/Jug", "ItemJug", {"below": {
            "Look": {"at": [0, middle]}, "Look/Picture": {"at": [0, -middle]} | picture_of, "Look/Spout": {"at": [x, round(y - middle, 3)]}}}
    if "lid" in options:
        frames = [look] + [f"{look}Lid{step}" for step in (1, 2, 3)]
        opens = {"DoorMechanism": {"lock": "Lock"} if "key" in options else {"opensFor": "Before", "closesAfter": 1}}
        return "items/Box", "ItemWithLid", opens | {"below": {
            "Lid": {"PictureRenderer": {"picture": look}, "OstrelSVGAnimator": {"frames": frames}},
            "Front": {"PictureRenderer": {"picture": f"{look}Front"}}, "Surprise": {"EffectController": {"fxPrefab": f"effects/{options['lid']}"}}}}
    if options.get("class") in ("ItemInstrument", "OstrelRestaurantViolin"):
        return "items/Instrument", "ItemInstrument", picture_of
    if "pages" in options:
        size, offset = touch_box(look)
        return "items/Sheet", "SchoolExamPaper", picture_of | {"below": {"Lines": {"BoxCollider2D": {"size": [size[0] + 0.1, size[1] + 0.1], "offset": offset}}}}
    if "pours" in options or "drops" in options:
        _, height, _, low, points = picture(look)
        middle, (x, y) = round(height / 2 - low, 2), points.get("spout", (0, height - low))
        return "items/Shaker", "ItemShaker", {"below": {
            "Model": {"at": [0, middle]}, "Model/Look": {"at": [0, -middle]} | picture_of,
            "Model/Spout": {"at": [x, round(y - middle, 3)], "EffectController": {"fxPrefab": f"effects/{options.get('drops', 'Grains')}"}}}}
    if "bite" in options:
        return "items/PetToy", "ItemPetToy", picture_of | {"below": {"Bite": {"at": [0, options["bite"]]}}}
    if "grows" in options:
        return "items/Flower", "ItemPlant", {"below": {"Look": picture_of}}
    if "used" in options:
        picture_of["FlipBook"] = {"frames": [look, options["used"]], "playOnStart": False}
    return "items/Thing", "ItemDraggable", picture_of


def parents():
    """Returns the parent of each C++ class: {"ItemShaker": "ItemRotateWhenDrag"}."""
    code = "".join(file.read_text() for file in (ROOT / "src/game").rglob("*.h"))
    return dict(re.findall(r"(?:NAMED|DESCRIBED)\((\w+), (\w+), ", code))


def check_class(kind, usual, base, item, parents=parents()):
    """Raises an error if a thing of the class `kind` would lose fields that the template `base` sets for the class `usual`, such as
    the picture of a cup's drink. Derived classes keep these fields. Other classes may have the same values in fields of their own."""
    ancestor = kind
    while ancestor and ancestor != usual:
        ancestor = parents.get(ancestor)
    if ancestor:
        return
    text = re.sub("^//.*", "", (ASSETS / f"templates/{base}.json").read_text(), flags=re.M)
    lost = [name for name, value in json.loads(text)[usual].items() if name not in item and value not in item.values()]
    if lost:
        raise ValueError(f"{kind} isn't derived from {usual}, so the thing would lose the fields {', '.join(lost)} of {base}")


def tag(options):
    return {"tag": "IgnoreChangeColor"} if "fireproof" in options else {}


def lock(size, offset, options):
    """Returns the area in front of a lid. The lid opens when its key is held there, or any small thing if it has no key."""
    if "lid" not in options:
        return []
    name, opener = ("Lock", {"acceptedItemFilterType": "ItemId", "acceptedItems": [item_id(options["key"])]}) if "key" in options else \
        ("Before", {"acceptedItemFilterType": "Size", "acceptedItemSizes": "ItemSmall"})
    return [{"name": name, "layer": "Area", "BoxCollider2D": {"size": [round(size[0] + 0.3, 2), round(size[1] + 0.6, 2)], "offset": offset},
             "ActionAreaAttachHover": opener}]


def front(options):
    """Returns the front of a basket, which hides the lower ends of the contents. If the basket's own picture does that, returns
    an invisible part behind the contents: the basket then counts as behind them, and fingers reach them first."""
    if "lid" in options:
        return []
    if "front" not in options:
        return [{"name": "Depth", "PictureRenderer": {"sortingOrder": -2}, "SortedRendererData": {}}] if "in" in options else []
    return [{"name": "Front", **tag(options), "PictureRenderer": {"picture": options["front"], "sortingOrder": 40}, "SortedRendererData": {}}]


def template(look, size, options, fields, number):
    if look.startswith("food/"):
        return {"template": look, "ItemConsumable": {"itemId": number} | fields}
    size_of_box, offset = touch_box(*filter(None, (look, options.get("front"))))
    held, marks = hands(look, options)
    areas = area(look, options) + seat(look, options) + sore(look, options)
    item = {"itemId": number, "size": size}
    item |= {"density": DENSITIES[key] for key in options if key in DENSITIES}
    item |= {SOUNDS[key]: f"sounds/{value}" for key, value in options.items() if key in SOUNDS}
    if "pours" in options:
        item["rotateAngle"] = options["pours"]
    if "pages" in options:
        item |= {"originalPapersSVG": look, "papersSVG": [f"{look}{page + 1}" for page in range(int(options["pages"]))]}
    item |= {"animalAttachPoints": held} | fields
    base, usual, look_of_it = shown(look, options)
    if options.get("lid") and options["in"] == 1:
        item["roomFor"] = 1
        areas[0]["ActionAreaAttachRedirect"]["maxItems"] = 2  # so that a new thing can be dropped before the old one is pushed out
    if "lid" in options:
        look_of_it["below"]["Inside"] = {key: value for key, value in areas.pop(0).items() if key not in ("template", "name")}
    kind = options.get("class", usual)
    if kind != usual:
        item = {"sortedRendererController": "."} | item
        check_class(kind, usual, base, item)
    body = {kind: item} if kind == usual else {usual: None, kind: item}
    if "shaken" in options:
        body["PlaySoundByDrag"] = {"soundName": options["shaken"]}
    return {"template": base, **tag(options), **body, **look_of_it, "BoxCollider2D": {"size": size_of_box, "offset": offset},
            "children": marks + areas + lock(size_of_box, offset, options) + front(options) + works(look, options)}


def main():
    made = {}
    for file in sorted((ROOT / "tools/items").glob("*.txt")):
        for name, *rest in read_table(file):
            if name in made:
                raise SystemExit(f"tools/items/{file.name}: {name} is there already")
            try:
                made[name] = template(*rest), f"tools/items/{file.name}"
            except ValueError as problem:
                raise SystemExit(f"tools/items/{file.name}: {name}: {problem}")
    for name, (content, source) in made.items():
        write_template(f"GameItems/{name}", content, source)
    print(f"{len(made)} things")


if __name__ == "__main__":
    main()

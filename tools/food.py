#!/usr/bin/env python3
"""Makes the game's cookbook, and a template for each picture of each kind of food, from tools/food.txt."""
import re

from templates import ASSETS, ROOT, write_table, write_template

SOURCE = "tools/food.txt"
KINDS = ROOT / "src/game/core/items/FoodItemTypes.h"


def kinds():
    return re.findall(r"\b[A-Z]\w+(?= =|,|\))", re.search(r"NAMED_ENUM\(FoodItemTypes,(.*?)\n\n", KINDS.read_text(), re.S)[1])


def read_table(known):
    """Yields for each line of tools/food.txt: the kind of food, its pictures with their colours, and the pairs of foods that
    make it."""
    for number, line in enumerate((ROOT / SOURCE).read_text().splitlines(), 1):
        line = line.split("#")[0].strip()
        if not line:
            continue
        kind, _, rest = line.partition(":")
        looks, _, pairs = rest.partition("=")
        looks = [tuple(look.split()) for look in looks.split(",")]
        pairs = [tuple(name.strip() for name in pair.split("+")) for pair in pairs.split(",") if pair.strip()]
        strange = [name for name in (kind, *(name for pair in pairs for name in pair)) if name not in known]
        strange += [look[0] for look in looks if not (ASSETS / f"pictures/food/{look[0]}.svg").exists()]
        if strange or any(len(pair) != 2 for pair in pairs) or any(len(look) != 2 and look[2:] not in (("fried",), ("stock",)) for look in looks):
            raise SystemExit(f"tools/food.txt, line {number}: not understood: {', '.join(strange) or line}")
        yield kind, looks, pairs


def main():
    known = kinds()
    table = list(read_table(known))
    missing = set(known) - {kind for kind, *_ in table}
    made = [tuple(sorted(pair)) for _, _, pairs in table for pair in pairs]
    twice = {pair for pair in made if made.count(pair) > 1}
    if missing or twice:
        raise SystemExit(f"tools/food.txt: without a line: {sorted(missing)}; pairs named twice: {sorted(twice)}")
    write_table("Managers/FoodManager", {
        "type": "FoodManager",
        "foodItemData": [{"foodType": kind, "foodSVGs": [{"id": i, "foodSVG": f"food/{name}", "foodColor": colour} | ({"isFried": True} if mark == ["fried"] else {"isStock": True} if mark else {})
                                                         for i, (name, colour, *mark) in enumerate(looks)], "isCombination": bool(pairs)}
                         for kind, looks, pairs in table],
        "foodCombinationData": [{"foodType1": a, "foodType2": b, "resultType": kind} for kind, _, pairs in table for a, b in pairs],
    }, SOURCE)
    for kind, looks, _ in table:
        for i, (name, *_) in enumerate(looks):
            index = {"foodSVGIndex": i} if i else {}
            write_template(f"food/{name}", {"template": "GameItems/Shared/ItemFood", "ItemConsumable": {"foodType": kind} | index}, SOURCE)
    print(f"{len(table)} kinds of food, {len(made)} pairs that make dishes")


if __name__ == "__main__":
    main()

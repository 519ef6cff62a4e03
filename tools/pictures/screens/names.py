"""The games' names in each language, split for their logos: the invented name is written in big letters, and the rest on a
ribbon above or below it, depending on the language."""
import json
import re

from colours import ROOT

# Spellings of the invented names, some with the endings that grammar adds.
STEMS = {
    "Ostrel": "Ostrelin|Ostrel|Острель|奥斯特|奧斯特|オストレル|오스트렐|ออสเตรล",
    "Quorra": "Quorra|Куорра|库奥拉|庫奧拉|クオラ|쿠오라|ควอร์รา",
    "Belvane": "Belvanen|Belvane|Бельване|贝尔瓦尼|貝爾瓦尼|ベルヴァーネ|벨바네|เบลวาเน",
    "Lurra": "Lurran|Lurra|Лурра|露拉|ルーラ|루라|ลูรา",
}


def capitals(text, language):
    return (text.replace("i", "İ") if language == "Turkish" else text).upper()


def names(game):
    """Yields each language with (above, name, below). At least one of `above` and `below` is empty."""
    data = json.loads((ROOT / f"assets/texts/VeskGameNameData/{game}.json").read_text())
    for language, name in data["LocalisedTextDictionary"].items():
        parts = re.fullmatch(f"(.*?)({STEMS[game]})(.*)", name)
        if not parts:
            raise SystemExit(f"tools/pictures/screens/names.py: which part of \"{name}\" is invented?")
        above, stem, below = (part.strip(" -・") for part in parts.groups())
        yield language, (capitals(above, language), stem.upper(), capitals(below, language))

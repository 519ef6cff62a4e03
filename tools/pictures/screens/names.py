"""What the games are called in each language, taken apart for their logos: the invented name in big letters, and what it
is on a ribbon, above or below as the language has it."""
import json
import re

from colours import ROOT

# How the invented name is written, and how it ends where the language bends it.
STEMS = {
    "Ostrel": "Ostrelin|Ostrel|Острель|奥斯特|奧斯特|オストレル|오스트렐|ออสเตรล",
    "Quorra": "Quorra|Куорра|库奥拉|庫奧拉|クオラ|쿠오라|ควอร์รา",
    "Belvane": "Belvanen|Belvane|Бельване|贝尔瓦尼|貝爾瓦尼|ベルヴァーネ|벨바네|เบลวาเน",
    "Lurra": "Lurran|Lurra|Лурра|露拉|ルーラ|루라|ลูรา",
}


def capitals(text, language):
    return (text.replace("i", "İ") if language == "Turkish" else text).upper()


def names(game):
    """Each language's (above, name, below); one of the two is empty."""
    data = json.loads((ROOT / f"assets/texts/VeskGameNameData/{game}.json").read_text())
    for language, name in data["LocalisedTextDictionary"].items():
        parts = re.fullmatch(f"(.*?)({STEMS[game]})(.*)", name)
        if not parts:
            raise SystemExit(f"tools/pictures/screens/names.py: which part of \"{name}\" is invented?")
        above, stem, below = (part.strip(" -・") for part in parts.groups())
        yield language, (capitals(above, language), stem.upper(), capitals(below, language))

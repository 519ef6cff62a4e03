"""Splits the games' names for their logos. In "Quorra Plaza", the invented word "Quorra" is written in big letters, and the rest
on a ribbon. Some languages have the ribbon above."""
import json
import re

from colours import ROOT

# The invented words in the games' names, in all spellings. Finnish adds an ending, as in "Lurran".
STEMS = {
    "Ostrel": "Ostrelin|Ostrel|Острель|奥斯特|奧斯特|オストレル|오스트렐|ออสเตรล",
    "Quorra": "Quorra|Куорра|库奥拉|庫奧拉|クオラ|쿠오라|ควอร์รา",
    "Belvane": "Belvanen|Belvane|Бельване|贝尔瓦尼|貝爾瓦尼|ベルヴァーネ|벨바네|เบลวาเน",
    "Lurra": "Lurran|Lurra|Лурра|露拉|ルーラ|루라|ลูรา",
}


def capitals(text, language):
    return (text.replace("i", "İ") if language == "Turkish" else text).upper()


def names(game):
    """Yields (language, (text above the invented word, that word, text below it)). One of the two texts is empty."""
    data = json.loads((ROOT / f"assets/texts/VeskGameNameData/{game}.json").read_text())
    for language, name in data["LocalisedTextDictionary"].items():
        parts = re.fullmatch(f"(.*?)({STEMS[game]})(.*)", name)
        if not parts:
            raise SystemExit(f"tools/pictures/screens/names.py: which part of \"{name}\" is invented?")
        above, stem, below = (part.strip(" -・") for part in parts.groups())
        yield language, (capitals(above, language), stem.upper(), capitals(below, language))

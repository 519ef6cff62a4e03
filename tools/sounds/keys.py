"""Finds the musical key of each part of the background music by the chords in the recipes, and writes it into the music's file in
assets/data/sounds. The game's bells and birds sound in the same key.

    /usr/bin/python3 tools/sounds/keys.py
"""
import json
import re
from pathlib import Path

NAMES = "C C# D Eb E F F# G Ab A Bb B".split()
SCALE = (0, 2, 4, 5, 7, 9, 11)


def tone(name):
    return ("C D EF G A B".index(name[0]) + name.count("#") - name.count("b")) % 12


def key(chords):
    """Returns the major key that contains most tones of the chords. If several do, the last chord decides. A minor key counts as
    its major one."""
    inside = [0.0] * 12
    for chord in chords:
        root, kind = re.match(r"([A-G][#b]?)(m(?!aj))?", chord).groups()
        third = 3 if kind else 4
        for step in (0, third, 7):
            for home in range(12):
                inside[home] += (tone(root) + step - home) % 12 in SCALE
    root, kind = re.match(r"([A-G][#b]?)(m(?!aj))?", chords[-1]).groups()
    inside[(tone(root) + (3 if kind else 0)) % 12] += 1.5
    return inside.index(max(inside))


def parts():
    """Returns for each piece of music the musical key of each part, in the order in which the parts are played."""
    found, verses, verse, piece = {}, {}, "", None
    for file in sorted(Path("tools/sounds").glob("*.txt")):
        for line in file.read_text().splitlines():
            words = line.split()
            if not words or line.startswith("#"):
                continue
            if not line.startswith(" "):
                piece, verses = (found.setdefault(words[1], []), {}) if words[0] == "music" else (None, {})
            elif piece is None:
                continue
            elif words[0] == "verse":
                verse = words[1]
            elif words[0] == "chords":
                verses[verse] = [word for word in line.split(":", 1)[1].split() if word != "|"]
            elif words[0] == "play":
                higher = int(words[words.index("higher") + 1]) if "higher" in words else 0
                piece.append(NAMES[(key(verses[words[1]]) + higher) % 12])
    return found


def main():
    known = parts()
    for info in sorted(Path("assets/data/sounds").rglob("BGM_*.json")):
        text = re.sub(r', "keys": \[[^]]*\]', "", info.read_text())
        sound = json.loads(text)
        keys = known.get(sound["audioClips"][0], [])
        if "entries" not in sound:
            continue
        if len(keys) != len(sound["entries"]):
            print(f"{info.name}: {len(keys)} parts, {len(sound['entries'])} entries")
        info.write_text(re.sub(r'("entries": \[[^]]*\])', lambda m: m[1] + ', "keys": ' + json.dumps(keys), text))


if __name__ == "__main__":
    main()

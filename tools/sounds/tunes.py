"""Measures the background music in assets/sounds: is each part in one key, are the parts equally loud but different, and does the
end lead into the start?

    /usr/bin/python3 tools/sounds/tunes.py                 all pieces
    /usr/bin/python3 tools/sounds/tunes.py BGM_Day         only these

Overtones count as tones outside the key, too. Look for wrong notes only if their share is above 12 %, or 25 % in minor. Two parts
with a similarity above 0.95 are the same tune on nearly the same instruments. The step at the seam, where the music repeats, should
be no larger than most steps within the piece.
"""
import itertools
import json
import sys
from pathlib import Path

import numpy

from likeness import tones
from listen import SOUNDS, loudness, samples, table

RATE, WINDOW = 32000, 16384
NAMES = "C C# D Eb E F F# G Ab A Bb B".split()
SCALE = (0, 2, 4, 5, 7, 9, 11)


def alike(one, other):
    length = min(len(one), len(other))
    one, other = (numpy.sqrt(part[:length]) for part in (one, other))
    return float(numpy.mean((one * other).sum(1) / (numpy.linalg.norm(one, axis=1) * numpy.linalg.norm(other, axis=1) + 1e-9)))


def key_of(heard):
    """Returns the key, and the share of tones outside it in percent."""
    whole = heard.sum(0)
    inside = [sum(whole[(key + step) % 12] for step in SCALE) / whole.sum() for key in range(12)]
    return NAMES[int(numpy.argmax(inside))], 100 * (1 - max(inside))


def judge(name, entries):
    file = SOUNDS / f"{name}.ogg"
    wave = samples(file, RATE)
    parts = list(itertools.pairwise([*entries, len(wave) / RATE]))
    heard = [tones(wave[int(begin * RATE):int(end * RATE)], RATE, WINDOW, WINDOW, lowest=130, near=0.3) for begin, end in parts]
    keys, outside = zip(*map(key_of, heard))
    levels = [loudness(file, graph=f"atrim={begin}:{end},")[0] for begin, end in parts]
    jump = max(abs(one - other) for one, other in zip(levels, levels[1:] + levels[:1]))
    most = max((alike(*pair) for pair in itertools.combinations(heard, 2)), default=0)
    seam = abs(wave[0] - wave[-1]) / numpy.percentile(abs(numpy.diff(wave)), 99)
    return (f"| {name} | {len(wave) / RATE:.0f} | {len(parts)} | {' '.join(keys)} | {max(outside):.0f} "
            f"| {min(levels):.1f} to {max(levels):.1f} | {jump:.1f} | {most:.2f} | {seam:.1f} |")


def pieces():
    for info in sorted(Path("assets/data/sounds").rglob("BGM_*.json")):
        sound = json.loads(info.read_text())
        clip = sound["audioClips"][0]
        if "entries" in sound and (len(sys.argv) == 1 or clip in sys.argv[1:]):
            yield judge(clip, sound["entries"])


table("| Piece | Seconds | Parts | Keys (or their minor) | Most outside one, % | Parts, LUFS | Largest jump, dB | Most alike | Step at the seam |", pieces())

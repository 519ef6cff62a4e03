"""Measures the sounds of places: plays each place for ten minutes without touches, then a minute with taps, and prints two tables.

The argument House1:Television taps the television in House1, and measures the place a minute later, while it is still on.

Loudness is measured as in EBU R 128: LUFS of the whole recording, and of its loudest 0.4 seconds.

- "Unasked" are sounds that aren't music and play while nobody touches anything. Their loudness is relative to the music.
- The second table lists single sounds of this kind: the most frequent one with its average interval in seconds, and the loudest
  one. All views of the place are searched. If the sound isn't from the first view, the middle of its view follows.
- "Left on" lists sounds that still play a minute after the last tap, and their loudness.

The recordings stay in build/listen, except for those of ten minutes. A list beside each recording names its sounds: when each
began, its length in seconds, and its greatest volume. JOBS=3 uses only three processors. MINUTES=5 taps for five minutes.
"""
import json
import math
import os
import re
import subprocess
import sys
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

import numpy

from likeness import RATE, events, heard_before

OUT = Path("build/listen")
SOUNDS = Path("assets/sounds")
SECONDS = 60 * float(os.environ.get("MINUTES", 1))
UNTOUCHED = 600  # seconds without touches in each view
QUIET = -70.0
HEARD = -18  # least loudness of a single sound, in dB relative to the music
SAME, ALIKE = 0.88, 0.75  # least similarity at which a passage of music counts as a repetition, or as alike


def places():
    """Returns the names of all places, each with the name of its game."""
    text = Path("src/game/core/scenes/ids/SceneNames.h").read_text()
    found = {}
    for game, names in re.findall(r"NAMED_ENUM\((Ostrel|Quorra|Belvane|Lurra)Scenes,([^)]*)\)", text):
        for name in re.findall(r"(\w+) = ", names):
            if name != "Dummy":
                found[name] = game.lower()
    return found


def loudness(*files, graph=""):
    """Returns the loudness in LUFS, that of the loudest moment, and the true peak in dB."""
    inputs = [word for file in files for word in ("-i", str(file))]
    done = subprocess.run(["ffmpeg", "-nostdin", "-nostats", *inputs, "-filter_complex", graph + "ebur128=peak=true", "-f", "null", "-"],
                          capture_output=True, text=True)
    if done.returncode:
        sys.exit(done.stderr)
    moments = [float(m) for m in re.findall(r"\bM:\s*(-?[\d.]+)", done.stderr)]
    summary = done.stderr[done.stderr.rindex("Summary:"):]
    number = lambda name: float(re.search(name + r":\s*(-?[\d.]+|-inf)", summary)[1])
    return max(number("I"), QUIET), max(moments, default=QUIET), number("Peak")


def samples(file, rate, channels=1):
    done = subprocess.run(["ffmpeg", "-nostdin", "-v", "error", "-i", str(file), "-ac", str(channels), "-ar", str(rate), "-f", "f32le", "-"],
                          capture_output=True)
    wave = numpy.frombuffer(done.stdout, numpy.float32)
    return wave if channels == 1 else wave.reshape(-1, channels)


def repeats(file, rate=4000, least=5):
    """Returns the seconds after which a loop repeats itself: its length, or less if it contains the same passage several times."""
    wave = samples(file, rate)
    power = numpy.abs(numpy.fft.rfft(wave)) ** 2
    likeness = numpy.fft.irfft(power, len(wave)) / max(power.sum() * 2 / len(wave), 1e-9)
    again = numpy.flatnonzero(likeness[least * rate:len(wave) // 2 + 1] > 0.8)
    return (again[0] / rate + least) if len(again) else len(wave) / rate


def play(place, game, name, deeds):
    script = OUT / f"{name}.script"
    script.write_text(f"edition {game}\nload {place}\nwait 3\n{deeds}\n")
    done = subprocess.run(["build/play/vesk", "--silent", "--script", script, "--out", OUT], capture_output=True, text=True)
    if done.returncode:
        print(f"{name}: " + "\n".join(done.stderr.splitlines()[-3:]), file=sys.stderr)


def views(scene, game, name):
    """Returns camera positions that together show the whole place, without the position at which the place opens."""
    corner = lambda far, file: f"look world:{far},{far}\nwait 0.1\nstate Camera {file}"
    play(scene, game, f"{name}-views", "\n".join(["state Camera " + f"{name}-first", corner(-9999, f"{name}-from"), corner(9999, f"{name}-to")]))
    first, begin, end = (json.loads((OUT / f"{name}-{at}.json").read_text()) for at in ("first", "from", "to"))
    height = 2 * begin["components"][0]["size"]
    spots = [[]]
    for axis, step in enumerate((height * 16 / 9, height)):
        low, way = begin["position"][axis], end["position"][axis] - begin["position"][axis]
        count = math.ceil(way / step - 0.1) if way > 0.1 * step else 0
        spots = [spot + [low + way * at / max(count, 1)] for spot in spots for at in range(count + 1)]
    return [spot for spot in spots if math.dist(spot, first["position"][:2]) > 1]


def sounds_of(name):
    """Returns (begin, end, volume, clip) for each sound in the recording's list."""
    lines = (OUT / f"{name}.txt").read_text().splitlines()
    return [(float(begin), float(begin) + float(length), float(volume), clip.removeprefix("sounds/"))
            for begin, length, volume, clip in (line.split(maxsplit=3) for line in lines)]


def name_of(heard, listed):
    """Returns the sound that is listed for most moments in `heard`. If several play at once, the shortest counts."""
    found = []
    for second, _ in heard:
        then = [(end - begin, re.sub(r"_\d$", "", clip)) for begin, end, volume, clip in listed if begin - 0.05 <= second <= end and volume > 0]
        found += [min(then)[1]] if then else []
    return max(set(found), key=found.count, default="?")


def single_sounds(name, music):
    """Returns (mean interval in seconds, greatest dB relative to the music, name) for each sound that isn't continuous."""
    wave = samples(OUT / f"{name}.wav", RATE, 2)
    listed = sounds_of(name)
    # Long sounds, such as a television's, aren't single sounds, even if they get louder for a moment.
    running = {clip for begin, end, _, clip in listed if end - begin > 20 and not clip.startswith("Ambience_")}
    kinds = ((heard, name_of(heard, listed)) for heard in events(wave, music + HEARD))
    return [(len(wave) / RATE / len(heard), max(level for _, level in heard) - music, kind) for heard, kind in kinds if kind not in running]


def most_often_and_loudest(place, scene, game, before, music):
    """Returns two cells for the printed table: the most frequent and the loudest single sound in the whole place."""
    found = [(*sound, "") for sound in single_sounds(f"{place}-alone", music)]
    for x, y in views(scene, game, place):
        view = f"{place}-view"
        play(scene, game, view, f"{before}look world:{x:.1f},{y:.1f}\nwait 1\nhear {view} without BGM_\nwait {UNTOUCHED}")
        found += [(*sound, f" at {x:.0f},{y:.0f}") for sound in single_sounds(view, music) if sound[0] < UNTOUCHED / 2]
    told = lambda sound: f"{sound[0]:.0f} s {sound[2]} {sound[1]:+.0f} dB{sound[3]}"
    return f"| {told(min(found))} | {told(max(found, key=lambda sound: sound[1]))} " if found else "| – | – "


def left_on(place, music):
    """Returns the sounds that were started by taps and still play a minute later."""
    unasked = {clip for _, _, _, clip in sounds_of(f"{place}-alone")}
    silent = not any(clip.startswith("BGM_") for _, _, volume, clip in sounds_of(f"{place}-left") if volume > 0)
    loops = {}
    for begin, end, volume, clip in sounds_of(f"{place}-left"):
        if begin == 0 and end > 5 and volume > 0 and clip not in unasked and not clip.startswith("BGM_"):
            file = next(SOUNDS.glob(f"{clip}.*"), None)
            loops[clip] = loudness(file, graph="apad=whole_dur=0.5,")[0] + 20 * numpy.log10(volume) - music if file else 0
    return ", ".join(["no music"] * silent + [f"{clip} {level:+.0f} dB" for clip, level in sorted(loops.items(), key=lambda l: -l[1])]) or "–"


def judge(place, game):
    scene, _, tapped = place.partition(":")
    before = f"look {tapped}\nwait 1\ntap {tapped}\nwait 60\n" if tapped else ""
    place = re.sub(r"[^\w.,-]", "-", place)
    play(scene, game, place, f"{before}hear {place}\nwait 60\nhear {place}-touched\ntouches {SECONDS}\nwait 60\nhear {place}-left\nwait 10")
    play(scene, game, f"{place}-alone", f"{before}hear {place}-alone without BGM_\nwait {UNTOUCHED}")
    both, alone, touched = (OUT / f"{place}{part}.wav" for part in ("", "-alone", "-touched"))
    whole, loudest, peak = loudness(both)
    music, _, _ = loudness(both, alone, graph="[1]aeval=-val(0)|-val(1):c=same[less];[0][less]amix=inputs=2:duration=first:normalize=0,")
    _, unasked, _ = loudness(alone)
    tapped, tapped_loudest, tapped_peak = loudness(touched, graph=f"atrim=end={SECONDS},")
    tunes = {clip for _, _, _, clip in sounds_of(place) if "BGM_" in clip}
    length = min((repeats(next(SOUNDS.glob(f"{tune}.*"))) for tune in tunes), default=0)
    over = "silent" if unasked <= QUIET else f"{unasked - music:+.1f}"
    second = f"| {place} {most_often_and_loudest(place, scene, game, before, music)}| {left_on(place, music)} |"
    alone.unlink()  # more than 100 MB
    return (f"| {place} | {length:.0f} | {whole:.1f} | {loudest:.1f} | {music:.1f} | {over} | {tapped:.1f} | {tapped_loudest:.1f} "
            f"| {max(peak, tapped_peak):.1f} |", second)


def judge_sound(name):
    file = next(SOUNDS.glob(f"{name}.*"), None)
    if not file:
        sys.exit(f"There is neither a place nor a sound {name}.")
    whole, loudest, peak = loudness(file, graph="apad=whole_dur=0.5,")
    wave = numpy.abs(samples(file, 8000))
    heard = numpy.argmax(wave > wave.max() / 10) / 8000
    same = alike = often = "–"
    if name.startswith("BGM_"):
        before = heard_before(samples(file, RATE))
        same, alike = (f"{100 * numpy.mean(before > least):.0f}" for least in (SAME, ALIKE))
    elif kinds := events(samples(file, RATE, 2), whole + HEARD):
        often = f"{3600 / (len(wave) / 8000) * max(map(len, kinds)):.0f}"
    return (f"| {name} | {len(wave) / 8000:.2f} | {repeats(file):.0f} | {heard:.2f} | {whole:.1f} | {loudest:.1f} | {peak:.1f} "
            f"| {often} | {same} | {alike} |")


def table(head, rows):
    print(head)
    print("|---" * (head.count("|") - 1) + "|")
    for row in rows:
        print(row, flush=True)


def main():
    known = places()
    wanted = sys.argv[1:] or list(known)
    OUT.mkdir(parents=True, exist_ok=True)
    with ThreadPoolExecutor(int(os.environ.get("JOBS", os.cpu_count()))) as workers:
        if chosen := [name for name in wanted if name.split(":")[0] in known]:
            told = []
            table("| Place | Repeats after, s | Untouched, LUFS | Loudest moment | Music | Unasked against it, dB | Tapped, LUFS | Loudest moment "
                  "| Peak, dBTP |", (told.append(more) or row for row, more in workers.map(lambda name: judge(name, known[name.split(":")[0]]), chosen)))
            table("\n| Place | Most often unasked, against the music | Loudest | Left on by taps |", told)
        if others := [name for name in wanted if name not in chosen]:
            table("| Sound | Seconds | Repeats after | Heard after | LUFS | Loudest moment | Peak, dBTP | Most frequent sound, an hour "
                  "| As before, % | Alike, % |", workers.map(judge_sound, others))


if __name__ == "__main__":
    main()

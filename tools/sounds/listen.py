"""Plays each place for a minute untouched and a minute with a tapping finger, and prints how that sounds.

Loudness is EBU R 128: LUFS of the whole, and of the loudest 0.4 seconds. "Unasked" is what sounds beside the music while
nobody touches anything, against the music. The recordings stay in build/listen, each with a list of what sounded: when it
began, for how many seconds, how loud at most. JOBS=3 leaves room for others; MINUTES=5 listens longer.
"""
import os
import re
import subprocess
import sys
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

import numpy

OUT = Path("build/listen")
SOUNDS = Path("assets/sounds")
SECONDS = 60 * float(os.environ.get("MINUTES", 1))
QUIET = -70.0


def places():
    """The name of each place and of its game."""
    text = Path("src/game/core/scenes/ids/SceneNames.h").read_text()
    found = {}
    for game, names in re.findall(r"NAMED_ENUM\((Ostrel|Quorra|Belvane|Lurra)Scenes,([^)]*)\)", text):
        for name in re.findall(r"(\w+) = ", names):
            if name != "Dummy":
                found[name] = game.lower()
    return found


def loudness(*files, graph=""):
    """LUFS of the whole and of the loudest moment, and the true peak in dB."""
    inputs = [word for file in files for word in ("-i", str(file))]
    done = subprocess.run(["ffmpeg", "-nostdin", "-nostats", *inputs, "-filter_complex", graph + "ebur128=peak=true", "-f", "null", "-"],
                          capture_output=True, text=True)
    if done.returncode:
        sys.exit(done.stderr)
    moments = [float(m) for m in re.findall(r"\bM:\s*(-?[\d.]+)", done.stderr)]
    summary = done.stderr[done.stderr.rindex("Summary:"):]
    number = lambda name: float(re.search(name + r":\s*(-?[\d.]+|-inf)", summary)[1])
    return max(number("I"), QUIET), max(moments, default=QUIET), number("Peak")


def samples(file, rate):
    done = subprocess.run(["ffmpeg", "-nostdin", "-v", "error", "-i", str(file), "-ac", "1", "-ar", str(rate), "-f", "f32le", "-"],
                          capture_output=True)
    return numpy.frombuffer(done.stdout, numpy.float32)


def repeats(file, rate=4000, least=5):
    """Seconds until a loop sounds as it did before: its length, or less when it holds the same several times."""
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


def sounds_of(name):
    """(seconds, volume, clip) of all that its list names."""
    lines = (OUT / f"{name}.txt").read_text().splitlines()
    return [(float(begin), float(volume), clip) for begin, _, volume, clip in (line.split(maxsplit=3) for line in lines)]


def judge(place, game):
    play(place, game, place, f"hear {place}\nwait {SECONDS}\nhear {place}-touched\ntouches {SECONDS}")
    play(place, game, f"{place}-alone", f"hear {place}-alone without BGM_\nwait {SECONDS}")
    both, alone, touched = (OUT / f"{place}{part}.wav" for part in ("", "-alone", "-touched"))
    whole, loudest, peak = loudness(both)
    music, _, _ = loudness(both, alone, graph="[1]aeval=-val(0)|-val(1):c=same[less];[0][less]amix=inputs=2:normalize=0,")
    _, unasked, _ = loudness(alone)
    tapped, tapped_loudest, tapped_peak = loudness(touched)
    tunes = {clip for _, _, clip in sounds_of(place) if "BGM_" in clip}
    length = min((repeats(next(SOUNDS.glob(f"{tune}.*"))) for tune in tunes), default=0)
    over = "silent" if unasked <= QUIET else f"{unasked - music:+.1f}"
    return (f"| {place} | {length:.0f} | {whole:.1f} | {loudest:.1f} | {music:.1f} | {over} | {tapped:.1f} | {tapped_loudest:.1f} "
            f"| {max(peak, tapped_peak):.1f} |")


def judge_sound(name):
    file = next(SOUNDS.glob(f"{name}.*"), None)
    if not file:
        sys.exit(f"There is neither a place nor a sound {name}.")
    whole, loudest, peak = loudness(file, graph="apad=whole_dur=0.5,")
    wave = numpy.abs(samples(file, 8000))
    heard = numpy.argmax(wave > wave.max() / 10) / 8000
    return f"| {name} | {len(wave) / 8000:.2f} | {repeats(file):.0f} | {heard:.2f} | {whole:.1f} | {loudest:.1f} | {peak:.1f} |"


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
        if chosen := [name for name in wanted if name in known]:
            table("| Place | Repeats after, s | Untouched, LUFS | Loudest moment | Music | Unasked against it, dB | Tapped, LUFS | Loudest moment "
                  "| Peak, dBTP |", workers.map(lambda name: judge(name, known[name]), chosen))
        if others := [name for name in wanted if name not in known]:
            table("| Sound | Seconds | Repeats after | Heard after | LUFS | Loudest moment | Peak, dBTP |", workers.map(judge_sound, others))


if __name__ == "__main__":
    main()

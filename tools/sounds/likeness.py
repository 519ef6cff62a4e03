"""Analyses recordings: which tones sound when, how much of a piece is repeated, and which single sounds stand out."""
import numpy

RATE = 16000


def tones(wave, rate, window, hop, lowest=190, near=0.5):
    """Returns how loud each of the twelve tones is, every `hop` samples. `near` is how far a frequency may be from a tone, in
    semitones."""
    hz = numpy.fft.rfftfreq(window, 1 / rate)[1:]
    heights = 60 + 12 * numpy.log2(hz / 261.63)
    audible = (hz > lowest) & (hz < 2000) & (abs(heights - heights.round()) < near)
    heard = []
    for at in range(0, len(wave) - window, hop):
        power = abs(numpy.fft.rfft(wave[at:at + window] * numpy.hanning(window))[1:]) ** 2
        heard.append(numpy.bincount(heights.round().astype(int)[audible] % 12, power[audible], 12))
    return numpy.array(heard)


def heard_before(wave, passage=8, within=150, steps=10):
    """Returns for each passage of `passage` seconds how similar its tones are to those of an earlier passage, from 0 to 1. There
    is a result for each tenth of a second. A passage in another key counts as similar, too."""
    heard = numpy.sqrt(tones(wave, RATE, 4096, RATE // steps))
    heard -= heard.mean(1, keepdims=True)
    heard /= numpy.linalg.norm(heard, axis=1, keepdims=True) + 1e-9
    length = passage * steps
    best = numpy.zeros(max(len(heard) - length + 1, 1))
    for key in range(12):
        alike = (heard @ numpy.roll(heard, key, axis=1).T).astype(numpy.float32)
        for before in range(length, min(within * steps, len(heard) - length) + 1):
            sums = numpy.cumsum(numpy.r_[0, numpy.diagonal(alike, -before)])
            found = best[before:before + len(sums) - length]
            numpy.maximum(found, (sums[length:] - sums[:-length]) / length, out=found)
    return best


# Loudness by the standard EBU R 128, measured fifty times a second in frequency bands of a sixth of an octave.
HOP, WINDOW = RATE // 50, 1024
BANDS = 100 * 2 ** (numpy.arange(37) / 6)


def loudness_in_bands(channels):
    hz = numpy.fft.rfftfreq(WINDOW, 1 / RATE)
    weight = 10 ** (0.4 / (1 + (1500 / numpy.maximum(hz, 1)) ** 4)) * (hz > 60)
    band = numpy.searchsorted(BANDS, hz) - 1
    inside = (band[:, None] == numpy.arange(len(BANDS) - 1)) * weight[:, None] * 8 / 3 / WINDOW ** 2 * 2
    pieces = []
    count = (len(channels) - WINDOW) // HOP + 1
    for begin in range(0, count, 3000):
        at = HOP * numpy.arange(begin, min(begin + 3000, count))[:, None] + numpy.arange(WINDOW)
        pieces.append(sum(abs(numpy.fft.rfft(channels[at, side] * numpy.hanning(WINDOW), axis=1)) ** 2 @ inside
                          for side in range(channels.shape[1])))
    return numpy.concatenate(pieces)


def smoothed(values, count):
    sums = numpy.cumsum(numpy.concatenate([numpy.zeros((1, *values.shape[1:])), values]), axis=0)
    return (sums[count:] - sums[:-count]) / count


def events(channels, least):
    """Returns the sounds that stand out from continuous ones and are louder than `least` LUFS.

    Sounds with similar frequencies are in one list, as (second at which the sound begins, LUFS). Sounds that slowly get louder
    don't count. A series of sounds without a pause counts once."""
    bands = smoothed(loudness_in_bands(channels), 4)
    above = numpy.maximum(bands - 4 * numpy.median(bands, 0), 0)  # 6 dB
    now = above.sum(1)
    level = 10 * numpy.log10(smoothed(numpy.r_[now, numpy.zeros(19)], 20) + 1e-12)  # loudness of the next 0.4 seconds
    before = numpy.r_[numpy.zeros(15), now[:-15]]
    begins = (now > 4 * before) & (now >= numpy.r_[now[1:], 0]) & (now > numpy.r_[0, now[:-1]])
    kinds, pause = [], 40
    for at in numpy.flatnonzero(begins & (level > least)):
        look = numpy.convolve(numpy.sqrt(above[at]), [0.5, 1, 0.5], "same")
        look /= numpy.linalg.norm(look)
        kind = max(kinds, key=lambda kind: kind["look"] @ look, default=None)
        if kind is None or kind["look"] @ look < 0.8:
            kinds.append(kind := {"look": look, "last": -pause, "heard": []})
        if at - kind["last"] >= pause:
            kind["heard"].append((at * HOP / RATE, level[at]))
        kind["last"] = at
    return [kind["heard"] for kind in kinds]

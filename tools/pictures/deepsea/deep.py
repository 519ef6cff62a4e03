"""The deep sea's water, rocks and glowing plants, and the gate to the city below."""
import math

from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, line, oval, polygon, smooth, star

ROCK, GLOW = "#6a58b8", "#7df0dc"


def water(night):
    """The water, 20 units wide. Repeated side by side."""
    def draw(d):
        tones = ("#1d2a78", "#1b1f5e", "#221a55") if night else ("#3f8fdd", "#3558b8", "#41389c", "#4b3a9a")
        d.path(box(-1001, -1150, 2002, 1170), down(*tones))
        for x, wide in ((-700, 110), (-410, 70), (-60, 130), (360, 80), (720, 100)):
            d.path(polygon([(x, -1150), (x + wide, -1150), (x - 130 + wide * 1.5, -260), (x - 230, -260)]), down(("white", 0.05 if night else 0.17), ("white", 0)))
        for i in range(26):
            x, y, r = -960 + (i * 389) % 1920, -1100 + (i * 197) % 900, 3 + i % 4
            d.flat(oval(x, y, r), GLOW, 0.5)
    return draw


def ridge(night):
    """Distant rocks with arches, 20 units wide. Repeated side by side."""
    def draw(d):
        far, near = ("#2a2a74", "#33307e") if night else ("#4d66cf", "#5a55c0")
        for colour, points in ((far, [(-1001, -250), (-900, -330), (-760, -520), (-640, -540), (-560, -380), (-420, -300), (-240, -420), (-90, -610), (60, -590), (140, -400), (330, -300),
                                      (520, -340), (640, -480), (760, -470), (860, -330), (1001, -250)]),
                               (near, [(-1001, -180), (-800, -240), (-620, -180), (-420, -260), (-330, -390), (-220, -380), (-140, -230), (80, -190), (270, -280), (420, -420), (540, -390), (620, -230),
                                       (820, -170), (1001, -180)])):
            d.path(smooth([(-1001, 40, 0)] + [(x, y, 0 if abs(x) > 1000 else 1) for x, y in points] + [(1001, 40, 0)]), down(mix(colour, "#86a8ff", 0.28), colour))
        hole = "#26236a" if night else "#3f4cae"
        for x, y, rx, ry in ((-660, -330, 62, 90), (440, -250, 46, 70), (-10, -400, 60, 84)):
            d.flat(smooth([(x - rx, y + ry, 0.3), (x - rx, y - ry * 0.2), (x, y - ry), (x + rx, y - ry * 0.2), (x + rx, y + ry, 0.3)]), hole, 0.7)
        for i, (x, y) in enumerate(((-820, -270), (-520, -250), (-270, -300), (180, -250), (330, -330), (700, -300), (880, -240))):
            colour = (GLOW, "#ff9fd0", "#ffe07a")[i % 3]
            d.path(oval(x, y, 44), glow(colour, 0.4))
            d.flat(oval(x, y, 8), colour)
        d.room(-1000, -620, 2000, 640)
    return draw


def ground(d):
    """Soft violet sand with things that glimmer, 20 units wide. Repeated side by side."""
    crest = [(-1000 + i * 100, -196 + math.sin(i * math.tau / 10) * 11) for i in range(-1, 22)]
    with d.inside(box(-1001, -230, 2002, 250)):
        d.path(smooth([(-1200, 40, 0)] + crest + [(1200, 40, 0)]), down("#a394e6", "#8271cf", "#6a58b8"))
    for i in range(26):
        x, y = -940 + (i * 433) % 1880, -160 + (i * 71) % 150
        half = 24 + (i * 17) % 34
        d.line(line((x - half, y), (x, y + 6), (x + half, y - 1)), "#5d4bab", 5, 0.35)
    d.stamp(oval(0, 0, 4, 3), "#bff7ec", [(-970 + (i * 241) % 1940, -170 + (i * 97) % 165) for i in range(46)])
    for x, y, colour, turn in ((-700, -70, "#ff9fd0", 12), (160, -130, "#ffe07a", -20), (640, -50, GLOW, 30)):
        with d.placed(x, y, turn):
            d.form(star(0, 0, 17, 8, 5, r=5), colour, 3)
    d.room(-1000, -210, 2000, 210)


def polyps(on, colour):
    """A lamp: three glowing mushrooms, 2.2 units wide."""
    def draw(d):
        d.contact(0, 0, 90, 9)
        for x, high, r in ((-62, 120, 42), (54, 96, 36), (0, 190, 54)):
            d.line(smooth([(x * 0.4, -4), (x * 0.9, -high * 0.5), (x, -high)], closed=False), light(ROCK, 0.35), 17)
            if on:
                d.path(oval(x, -high, r * 2.1), glow(colour, 0.55))
            cap = smooth([(x - r, -high + 8, 0.3), (x - r * 0.8, -high - r * 0.55), (x, -high - r * 0.85), (x + r * 0.8, -high - r * 0.55), (x + r, -high + 8, 0.3), (x, -high + 17)])
            d.form(cap, light(colour, 0.3) if on else mix(colour, ROCK, 0.5), 5)
            d.flat(oval(x - r * 0.35, -high - r * 0.35, r * 0.14), "white", 0.8)
            d.flat(oval(x + r * 0.3, -high - r * 0.2, r * 0.1), "white", 0.6)
    return draw


def weed(d):
    """A ribbon of kelp with lights, 4.6 units high."""
    d.contact(0, 0, 50, 7)
    for x, high, bend in ((-24, 330, -34), (20, 450, 30), (50, 250, 56)):
        way = [(x * 0.4, -2), (x + bend * 0.6, -high * 0.34), (x - bend * 0.4, -high * 0.66), (x + bend * 0.5, -high)]
        d.line(smooth(way, closed=False), "#2f9d9a", 21)
        d.line(smooth(way, closed=False), "#57d0b8", 6)
        d.path(oval(way[-1][0], -high, 42), glow(GLOW, 0.6))
        d.flat(oval(way[-1][0], -high, 10), "#d6fff4")


def worms(out):
    """Tube worms, which pull in their feathers when somebody comes. `out`: 0 is pulled in, 2 is fully out."""
    def draw(d):
        d.room(-130, -330, 260, 336)
        d.contact(0, 0, 100, 9)
        for x, high, colour in ((-70, 130, "#ff8fb8"), (0, 190, "#ffb85c"), (70, 110, "#ff8fb8")):
            if out:
                for turn in range(-60, 61, 20):
                    with d.placed(x, -high, turn=turn):
                        d.line(smooth([(0, 10), (0, -34 * out * 0.8), (5, -56 * out * 0.9)], closed=False), colour, 13)
                d.flat(oval(x - 9, -high - 14, 5), "ink")
                d.flat(oval(x + 9, -high - 14, 5), "ink")
            d.form(smooth([(x - 26, -high, 0.2), (x + 26, -high, 0.2), (x + 21, 0, 0.3), (x - 21, 0, 0.3)]), "#cbbdf5", 5)
            d.flat(oval(x, -high, 26, 9), shade("#cbbdf5", 0.4))
            for y in range(30, high - 10, 34):
                d.line(line((x - 21, -y), (x, -y + 5), (x + 21, -y)), shade("#cbbdf5", 0.15), 4)
    return draw


def gate(step):
    """The gate to the city below: a ring of coral, 6 units wide and 6.4 high. Its shell rises with each `step` and shows a
    golden light."""
    def draw(d):
        d.room(-310, -660, 620, 670)
        d.contact(0, 0, 270, 12)
        d.form(smooth([(-300, 0, 0.3), (-310, -220), (-270, -470), (-130, -630), (0, -656), (130, -630), (270, -470), (310, -220), (300, 0, 0.3)]), ROCK, 14)
        hollow = smooth([(-150, -6, 0.2), (-196, -220), (-150, -420), (0, -490), (150, -420), (196, -220), (150, -6, 0.2)])
        d.path(hollow, None, "#ff9fb4", 46)
        d.path(hollow, None, light("#ff9fb4", 0.4), 13)
        with d.inside(hollow):
            d.path(box(-210, -500, 420, 510), down("#fff3b0", "#ffd065", "#f39a54"))
            for x, high in ((-104, 190), (0, 290), (104, 220)):
                d.flat(polygon([(x - 34, 0), (x - 34, -high), (x, -high - 66), (x + 34, -high), (x + 34, 0)], 4), "#fff0c0", 0.85)
                d.flat(box(x - 11, -high + 20, 22, 34, 11), "#f0a050")
            for i in range(5):
                d.form(box(-150 + i * 12, -96 + i * 24, 300 - i * 24, 14, 5), "#fff3dc", 2)
            up = (0, 150, 320, 470)[step]
            if step < 3:
                shell = smooth([(-230, 30, 0.3), (-240, -360), (0, -560), (240, -360), (230, 30, 0.3)])
                with d.placed(0, -up):
                    d.form(shell, "#bda2ea", 9)
                    for x in (-150, -75, 0, 75, 150):
                        d.line(smooth([(x * 0.3, 20), (x * 0.9, -220), (x * 1.1, -430)], closed=False), light("#bda2ea", 0.45), 11)
                    for s in (-1, 1):
                        d.line(line((s * 56 - 22, -210), (s * 56, -196), (s * 56 + 22, -210)), "ink", 8)
                        d.flat(oval(s * 92, -172, 22, 14), "rose", 0.8)
                    d.line(line((-20, -160), (0, -150), (20, -160)), "ink", 7)
        for x, y, r, colour in ((-250, -60, 40, "#ffb85c"), (-282, -140, 27, "#ff8fb8"), (250, -70, 44, "#ff8fb8"), (276, -160, 28, "#7df0dc"), (-200, -540, 30, "#7df0dc"), (196, -546, 34, "#ffb85c")):
            d.form(flower(x, y, r, 7, 0.25), colour, 4)
            d.flat(oval(x, y, r * 0.35), light(colour, 0.6))
    return draw


def lift(step):
    """The lift between two depths: an upright scallop, 2.8 units wide and 3.9 high. It opens, and a large bubble waits inside."""
    def draw(d):
        d.room(-160, -400, 320, 406)
        d.contact(0, 0, 120, 10)
        turn = (0, 12, 26, 38)[step]
        half = smooth([(0, 0, 0.2), (-26, -14), (-130, -170), (-124, -290), (-60, -352), (0, -364, 0.2)])
        if step:
            d.path(oval(0, -190, 150, 200), glow("#bff7ff", 0.8))
            size = (0, 60, 96, 116)[step]
            d.path(oval(0, -190, size, size * 1.45), "#c9f6ff", opacity=0.55)
            d.path(oval(0, -190, size, size * 1.45), None, "white", 6, 0.85)
            d.gleam(oval(-size * 0.45, -190 - size * 0.8, size * 0.2, size * 0.3), 0.9)
            for x, y, r in ((-30, -60, 9), (24, -100, 7), (8, -36, 6)):
                d.path(oval(x, y, r), None, "white", 3, 0.9)
        for s in (-1, 1):
            with d.placed(0, -4, turn=s * turn, flip=s > 0):
                d.form(half, "#ffb85c", 7)
                with d.inside(half):
                    for x in (-130, -86, -42, 0):
                        d.line(smooth([(0, 0), (x * 0.8, -190), (x, -370)], closed=False), light("#ffb85c", 0.5), 9)
                if step == 0:
                    d.line(line((-64, -170), (-46, -158), (-28, -170)), "ink", 7)
                    d.flat(oval(-76, -138, 17, 11), "coral", 0.6)
        if step == 0:
            d.line(line((-14, -132), (0, -124), (14, -132)), "ink", 6)
        d.form(smooth([(-96, 0, 0.3), (-84, -34), (0, -46), (84, -34), (96, 0, 0.3)]), "#ff8f7a", 5)
        for x in (-56, 0, 56):
            d.flat(oval(x, -18, 9), "#ffe0a0")
    return draw


PICTURES = {"Water": water(False), "WaterNight": water(True), "Ridge": ridge(False), "RidgeNight": ridge(True), "Ground": ground, "Weed": weed}
PICTURES |= {f"Polyps{name}{'On' if on else ''}": polyps(on, colour) for name, colour in (("Mint", GLOW), ("Rose", "#ff9fd0"), ("Gold", "#ffd75c")) for on in (False, True)}
PICTURES |= {f"Worms{i + 1}": worms(out) for i, out in enumerate((2, 1, 0))}
PICTURES |= {f"Gate{i + 1}": gate(i) for i in range(4)}
PICTURES |= {f"Lift{i + 1}": lift(i) for i in range(4)}

"""Machines with a face: the seashell that shows bones, the elephant that helps to breathe, the snail that listens, and the model
bear."""
import math

from drawing import down, glow
from firstaid import bones
from shapes import box, heart, line, oval, polygon, smooth, star


def fan(wide, high, waves=9):
    """Returns the outline of a scallop that stands on its hinge."""
    points = [(-wide * 0.2, 0, 0.2)]
    for i in range(waves * 2 + 1):
        a = math.pi * (1.08 - 1.16 * i / (waves * 2))
        r = 1 if i % 2 else 0.93
        points.append((math.cos(a) * wide * r, -high * 0.5 - math.sin(a) * high * 0.5 * r))
    return points + [(wide * 0.2, 0, 0.2)]


def scanner(d):
    """The seashell machine, 7 units wide. The shell shows the bones of the friend who lies on the cushion on the left."""
    d.contact(0, 3, 350, 16)
    with d.placed(90, -46):
        outline = smooth(fan(248, 500))
        d.form(outline, "#ff9f96", 14)
        with d.inside(outline):
            for i in range(-4, 5):
                d.line(line((i * 9, 0), (i * 66, -530)), "#ffc4b8", 11, 0.75)
        d.form(oval(0, -248, 196, 204), "#fff0e6", 9)
        d.path(oval(0, -248, 178, 186), down("#24407f", "#35599d", "#4a78b4"))
        for x, y, r in ((-96, -350, 5), (92, -376, 4), (120, -190, 5), (-124, -210, 4), (-50, -402, 4)):
            d.flat(oval(x, y, r), "white", 0.5)
    lower = smooth([(-330, -58, 0.3), (-180, -82), (90, -76), (330, -60, 0.3), (290, -14), (180, 0, 0.5), (-190, 0, 0.5), (-300, -16)])
    d.form(lower, "#ff9f96", 10)
    with d.inside(lower):
        for i in range(-6, 7):
            d.line(line((i * 30, 4), (i * 52, -90)), "#ffc4b8", 9, 0.7)
    d.form(smooth([(-316, -72, 0.3), (-300, -100), (-206, -110), (-112, -100), (-96, -72, 0.3), (-206, -56)]), "#e8f7ff", 7)
    d.stamp(star(0, 0, 9, 5, 5, r=2), "sky", [(-270, -82), (-206, -88), (-142, -82)])
    d.point("screen", 90, -296)


def wait(d):
    """The X-ray machine's screen while nobody is on its cushion: a friend drawn with dots, and a heart."""
    d.room(-150, -310, 300, 312)
    for x, y, r, n in ((0, -200, 66, 16), (0, -74, 48, 12)):
            d.stamp(oval(0, 0, 6), "#8fc4ee", [(x + r * math.cos(i * math.tau / n), y + r * math.sin(i * math.tau / n)) for i in range(n)])
    d.form(heart(0, -196, 48), "#ff8f88", 3)


def lit(kind):
    def draw(d):
        d.room(-150, -310, 300, 312)
        bones.KINDS[kind](d)
    return draw


def beam(d):
    d.path(box(-172, -16, 344, 32, 16), glow("#c8f6ff", 0.9))
    d.path(box(-160, -4, 320, 8, 4), "#f2feff", opacity=0.9)


def film(kind):
    def draw(d):
        d.form(box(-46, -100, 92, 100, 10), "#6d8fd0", 4)
        d.path(box(-39, -93, 78, 86, 7), down("#24407f", "#3f69aa"))
        with d.placed(0, -14, scale=0.245):
            bones.KINDS[kind](d)
    return draw


# The elephant whose trunk puts patients to sleep

def breather(d):
    """A breathing machine like an elephant, 2.2 units high. Its trunk, a hose with a mask, is drawn separately."""
    for x in (-56, 56):
        d.form(oval(x, -13, 17), "slate", 4)
        d.flat(oval(x, -13, 7), "pearl")
    d.form(box(-88, -40, 176, 20, 10), "pearl", 4)
    for s in (-1, 1):
        d.form(smooth([(s * 56, -170), (s * 118, -190), (s * 134, -130), (s * 100, -88), (s * 60, -100)]), "#a7c8ef", 7)
        d.flat(smooth([(s * 76, -160), (s * 108, -168), (s * 116, -130), (s * 96, -106), (s * 76, -116)]), "blush", 0.8)
    d.form(smooth([(-80, -38, 0.4), (-88, -120), (-60, -200), (0, -216), (60, -200), (88, -120), (80, -38, 0.4)]), "#a7c8ef", 10)
    for s in (-1, 1):
        d.flat(oval(s * 35, -152, 9, 12), "ink")
        d.flat(oval(s * 35 - 3, -156, 3.6), "white")
        d.path(oval(s * 54, -128, 18, 12), glow("coral", 0.6))
    d.form(oval(0, -122, 22, 17), "#8fb4e3", 4)
    d.form(box(-44, -88, 88, 40, 12), "white", 4, glint=0)
    d.path(box(-37, -81, 74, 26, 8), "#7394bf")
    d.point("root", 0, -122)


def breather_screen(d):
    d.path(box(-37, -26, 74, 26, 8), "#c5f7e0")
    d.line(smooth([(-30, -12), (-18, -20), (-6, -8), (6, -20), (18, -8), (30, -14)], closed=False), "teal", 5)


def mask(d):
    d.form(smooth([(-25, -15, 0.4), (0, -28), (25, -15, 0.4), (24, 14), (0, 27), (-24, 14)]), "#c8f1ff", 5)
    d.path(smooth([(-14, -6), (0, -13), (14, -6), (12, 8), (0, 15), (-12, 8)]), "white", opacity=0.75)
    d.form(heart(0, 1, 17), "coral", 2)


# The snail that cheers patients up

def listener(d):
    for x in (-50, 50):
        d.form(oval(x, -11, 15), "slate", 4)
        d.flat(oval(x, -11, 6), "pearl")
    foot = smooth([(-112, -30, 0.4), (-118, -130), (-96, -176), (-56, -170), (-52, -76), (92, -66), (124, -26, 0.4), (0, -18)])
    for x, tip in ((-100, -118), (-70, -64)):
        d.line(line((x, -164), (tip, -214)), "#ffd98a", 8)
        d.flat(oval(tip, -216, 9), "coral")
    d.form(foot, "#ffe3a3", 8)
    d.form(oval(26, -116, 84, 82), "rose", 10)
    d.line(smooth([(26, -112), (46, -128), (20, -148), (-12, -120), (16, -76), (70, -92), (74, -154), (20, -178)], closed=False), "#ffd0d9", 11)
    for x in (-98, -72):
        d.flat(oval(x, -146, 6, 9), "ink")
        d.flat(oval(x - 2, -149, 2.5), "white")
    d.line(line((-96, -122), (-85, -114), (-74, -122)), "ink", 5)
    d.form(box(-8, -64, 96, 34, 11), "white", 4, glint=0)
    d.path(box(-2, -58, 84, 22, 7), "#a97a99")
    d.point("root", 26, -112)


def listener_screen(d):
    d.path(box(-42, -22, 84, 22, 7), "#fff2b8")
    for x, high in ((-30, 8), (-18, 15), (-6, 10), (6, 17), (18, 9), (30, 14)):
        d.line(line((x, -3), (x + 0.1, -3 - high)), "coral", 6)


def listening_head(d):
    d.form(oval(0, 0, 27), "pearl", 5)
    d.form(oval(0, 0, 18), "butter", 3)
    d.line(line((-5, 7), (-4.9, -8)), "coral", 3.5)
    d.line(line((-5, -8), (7, -10)), "coral", 3.5)
    d.line(line((7, -10), (7.1, 4)), "coral", 3.5)
    d.flat(oval(-8, 7, 4.5, 3.6), "coral")
    d.flat(oval(4, 4, 4.5, 3.6), "coral")


# The model bear

def model(d):
    """A wooden bear with three little windows, 2.6 units high."""
    for s in (-1, 1):
        d.form(oval(s * 58, -232, 28), "oak", 5)
        d.flat(oval(s * 58, -230, 14), "blush")
        d.form(smooth([(s * 66, -132), (s * 104, -96), (s * 100, -64), (s * 74, -66), (s * 56, -96)]), "oak", 6)
        d.form(smooth([(s * 14, -40), (s * 66, -40), (s * 78, -8), (s * 60, 0), (s * 18, 0)]), "oak", 6)
    d.form(smooth([(-72, -38), (-82, -96), (-52, -146), (52, -146), (82, -96), (72, -38), (0, -22)]), "oak", 9)
    d.form(smooth([(0, -256), (76, -236), (96, -186), (70, -140), (0, -126), (-70, -140), (-96, -186), (-76, -236)]), "oak", 9)
    for s in (-1, 1):
        d.flat(oval(s * 46, -176, 7, 9), "ink")
        d.flat(oval(s * 46 - 2, -179, 2.6), "white")
        d.path(oval(s * 62, -158, 15, 10), glow("coral", 0.6))
    d.form(oval(0, -160, 18, 13), "#fff0d6", 2)
    d.flat(oval(0, -164, 8, 6), "ink")
    for x, y, r in ((0, -214, 27), (-30, -100, 25), (30, -76, 27)):
        d.form(oval(x, y, r + 5), "walnut", 2)
        d.path(oval(x, y, r), down("#7a4350", "#a96560"))
    with d.faded(0.35):
        d.flat(smooth([(-18, -206), (-12, -226), (0, -229), (12, -226), (18, -206), (0, -201)]), "blush")
        d.flat(heart(-30, -99, 32), "blush")
        for s in (-1, 1):
            d.flat(smooth([(30 + s * 3, -88), (30 + s * 12, -92), (30 + s * 18, -70), (30 + s * 4, -64)]), "blush")


def lid(colour):
    """The round lid over an organ in the wooden model of a bear. The pivot is its middle."""
    def draw(d):
        d.path(oval(0, 0, 28), "#dff4fb", opacity=0.28)
        d.path(oval(0, 0, 28), None, colour, 7)
        d.gleam(polygon([(-19, 6), (-12, 12), (12, -18), (4, -22)]), 0.45)
        d.form(oval(0, 29, 6), "butter", 2)
    return draw


def shine(d):
    d.path(oval(0, 0, 42), glow("#ffe9a0", 0.9))


def cerebrum(d):
    d.form(smooth([(-24, -8, 0.5), (-30, -24), (-20, -42), (0, -46), (20, -42), (30, -24), (24, -8, 0.5), (0, -2)]), "#ffb3c0", 4)
    d.line(line((0, -45), (-3, -36), (0, -28)), "#e98aa0", 4)
    for s in (-1, 1):
        d.line(line((s * 13, -38), (s * 20, -31), (s * 13, -26)), "#e98aa0", 3.5)
    smiling(d, -18)


def organ_heart(d):
    d.form(heart(0, -22, 52), "coral", 5)
    smiling(d, -22)


def lungs(d):
    d.line(line((0, -48), (0.1, -30)), "#8fc4ee", 8)
    for s in (-1, 1):
        d.form(smooth([(s * 3, -34), (s * 15, -44), (s * 28, -22), (s * 21, -5, 0.5), (s * 8, -4), (s * 3, -14)]), "#9bd4f4", 4)
    smiling(d, -16, 15)


def smiling(d, y, apart=9):
    for s in (-1, 1):
        d.flat(oval(s * apart, y, 3, 4), "ink")
    d.line(line((-5, y + 5), (0, y + 8), (5, y + 5)), "ink", 2.6)


PICTURES = {"Scanner": scanner, "ScanWaits": wait, "ScanBeam": beam, "Breather": breather, "BreatherScreen": breather_screen, "Mask": mask, "Listener": listener, "ListenerScreen": listener_screen, "ListeningHead": listening_head,
            "Model": model, "LidPlum": lid("plum"), "LidCherry": lid("cherry"), "LidOcean": lid("ocean"), "Shine": shine, "Cerebrum": cerebrum, "Heart": organ_heart, "Lungs": lungs}
PICTURES |= {f"Scan{kind}": lit(kind) for kind in bones.KINDS} | {f"Film{kind}": film(kind) for kind in bones.KINDS}
MIDDLE = ("ScanBeam",)

"""Furniture along the paths: gate, lamps and bench, and small surprises."""
from colours import light, mix, shade
from drawing import down
from home.parts import board, leaf, top
from shapes import box, flower, heart, line, oval, polygon, smooth
from world.hiding import eyes

ARCH = smooth([(-226, 0, 0), (-232, -200), (-214, -400), (-120, -520), (0, -556), (120, -520), (214, -400), (232, -200), (226, 0, 0), (112, 0, 0), (112, -300), (84, -372), (0, -404), (-84, -372),
               (-112, -300), (-112, 0, 0)])
OPENING = smooth([(-112, 0, 0), (-112, -300), (-84, -372), (0, -404), (84, -372), (112, -300), (112, 0, 0)])
DAY_SKY = "#a8e0f3", "#e2f5e6", "#ffeccb"


def gate_arch(d):
    """A hedge with roses, which has grown over the gate."""
    for s in (-1, 1):
        d.contact(s * 170, 0, 74, 8)
    d.form(ARCH, "#56a558", 14)
    with d.inside(ARCH):
        for x, y in ((-180, -90), (-170, -260), (-150, -400), (-60, -470), (60, -480), (156, -390), (180, -250), (164, -90)):
            d.line(line((x - 22, y), (x, y - 16), (x + 22, y)), "#8fcf78", 7, 0.8)
    for i, (x, y) in enumerate(((-200, -150), (-150, -200), (-196, -320), (-130, -446), (-40, -510), (50, -450), (130, -470), (190, -340), (150, -190), (204, -130), (-150, -40), (160, -40), (0, -430))):
        d.form(flower(x, y, 22, 6, 0.3), ("#ff9cae", "#fff3ee", "coral")[i % 3], 4)
        d.form(oval(x, y, 7), "butter", 2)


def beyond(paint, night=False):
    """The view through the gate, behind its leaves. `paint` draws the landscape below the sky."""
    def seen(colour):
        return mix(colour, "#3a478f", 0.5) if night else colour

    def draw(d):
        d.path(OPENING, down("#4254a6", "#6a80cc", "#8a9cd2") if night else down(*DAY_SKY))
        with d.inside(OPENING):
            paint(d, seen, night)
    return draw


def street(d, seen, night):
    d.form(box(-96, -214, 126, 190, 4), seen("#fbe3c0"), 4)
    d.form(polygon([(-114, -208, 6), (-33, -284, 8), (48, -208, 6)]), seen("cherry"), 4)
    for x in (-70, -14):
        d.form(box(x - 16, -180, 32, 40, 5), "butter" if night else "sky", 2)
    d.form(box(-52, -94, 38, 70, (18, 18, 0, 0)), seen("teal"), 3)
    d.form(oval(82, -130, 50), seen("leaf"), 5)
    d.form(box(76, -90, 12, 70, 3), seen("wood"), 2)
    d.path(polygon([(-120, -30), (120, -30), (160, 4), (-160, 4)]), seen("#f3d7b2"))


def pond(d, seen, night):
    for x, r in ((-88, 56), (-14, 44), (70, 60)):
        d.form(oval(x, -190, r), seen("#9bd992"), 6)
    d.path(box(-120, -170, 240, 174), down(seen("#c3e58c"), seen("#86c75a")))
    d.path(oval(8, -84, 94, 46), down(seen("#bff0ec"), seen("#3cb2cf")))
    with d.placed(-14, -74, scale=0.9):
        d.form(smooth([(-52, -34, 0.3), (0, -26), (46, -40), (52, -4), (0, 12), (-40, 2)]), seen("#ffd85a"), 5)
        d.form(oval(34, -62, 26), seen("#ffd85a"), 4)
        d.form(smooth([(54, -68), (82, -60, 0.4), (54, -52)]), seen("tangerine"), 2)
        d.flat(oval(42, -66, 5), "ink")
    d.path(polygon([(-60, -24), (60, -24), (110, 4), (-110, 4)]), seen("#f8dfae"))


def gate(open_by):
    """The two leaves of the gate. `open_by` opens them, from 0 to 1."""
    def draw(d):
        for s in (-1, 1):
            wide = 110 * (1 - open_by * 0.72)
            a, b = (s * 110, s * (110 - wide))
            slats = 5
            high = 196
            d.line(line((a, -52), (b, -52 + open_by * 12)), "#fff8ea", 14)
            d.line(line((a, -140), (b, -140 + open_by * 4)), "#fff8ea", 14)
            for i in range(slats):
                x = a + (b - a) * (i + 0.5) / slats
                w = wide / slats * 0.72
                up = high + 24 * (1 - abs(i - 2) / 2)
                d.form(box(x - w / 2, -up, w, up - 8, (w / 2, w / 2, 3, 3)), "white", 3, glint=0)
            d.form(heart(s * (110 - wide * 0.5), -104, 26 * (1 - open_by * 0.5)), "coral", 2)
        d.room(-116, -410, 232, 412)
    return draw


def lamp(lit):
    """A lamp like a tulip on its stalk."""
    def draw(d):
        d.contact(0, 0, 38, 7)
        d.line(smooth([(0, -4), (8, -120), (-6, -250), (0, -366)], closed=False), "#3f9366", 13)
        leaf(d, 2, -10, 130, 38, "#5fb872", 0.2)
        leaf(d, -2, -10, 104, -40, "#5fb872", 0.22)
        colour = "#ffdf86" if lit else "#ff9a8e"
        d.form(smooth([(0, -352), (-46, -372), (-54, -430), (-40, -470, 0.3), (-20, -448), (0, -478, 0.3), (20, -448), (40, -470, 0.3), (54, -430), (46, -372)]), colour, 7)
        d.form(smooth([(0, -354), (-24, -390), (-20, -440), (0, -474, 0.3), (20, -440), (24, -390)]), light(colour, 0.35), 4)
        d.point("glow", 0, -414)
    return draw


def bench(d):
    """A bench between two swans."""
    d.contact(0, 0, 160, 9)
    for y in (-156, -124):
        board(d, -146, y, 292, 23, "#ffdc92", 9)
    for s in (-1, 1):
        d.form(box(s * 112 - 8, -76, 16, 76, 4), "#eae2ee", 3)
    top(d, -152, -84, 304, "#ffdc92", 14, 12)
    for s in (-1, 1):
        d.line(smooth([(s * 144, -70), (s * 166, -104), (s * 148, -140), (s * 162, -168)], closed=False), "#fffaf2", 16)
        d.form(oval(s * 166, -172, 15), "#fffaf2", 3, glint=0)
        d.flat(smooth([(s * 178, -180), (s * 200, -168, 0.3), (s * 178, -164)]), "tangerine")
        d.flat(oval(s * 168, -175, 3), "ink")
    d.point("seat", 0, -76)


def snail(d):
    """The foot and the spring of a snail to rock on."""
    d.contact(0, 0, 70, 8)
    for y in (-8, -22, -36, -50):
        d.line(line((-30, y), (0, y + 7), (30, y - 4)), "slate", 8)


def snail_body(d):
    """The snail on the spring. The pivot is where the spring holds it."""
    d.form(smooth([(-130, -10), (-90, -34), (20, -36), (60, -60), (74, -130), (104, -150), (136, -128), (132, -74), (104, -18), (40, 6), (-70, 8)]), "#ffcf9a", 9)
    for root, x, y in ((94, 88, -196), (118, 128, -190)):
        d.line(line((root, -138), (x, y)), "#ffcf9a", 9)
        d.form(oval(x, y, 11), "coral", 2)
    d.flat(oval(112, -122, 6, 8), "ink")
    d.flat(oval(110, -125, 2.4), "white")
    d.line(line((104, -98), (114, -92), (124, -98)), shade("#ffcf9a", 0.5), 4)
    d.path(oval(94, -100, 10, 7), "coral", opacity=0.5)
    d.point("seat", -34, -96)


def snail_shell(d):
    shell = smooth([(-104, -18), (-116, -84), (-100, -122), (-60, -100), (0, -98), (40, -116), (44, -60), (24, -14), (-40, -4)])
    d.form(shell, "#8f7fd6", 10)
    d.line(smooth([(-84, -32), (-96, -70), (-60, -88), (-20, -70), (-22, -36), (-50, -28), (-60, -50), (-42, -58)], closed=False), "#d6ccff", 9)
    d.line(line((58, -96), (88, -104)), "cherry", 12)


def mole(step):
    """A mole that comes out of its hill with a flower. At `step` 0 it only looks over the edge, so that nobody mistakes the hill
    for a flower bed."""
    def draw(d):
        d.flat(oval(0, -58, 38, 10), "#5b3b34")
        with d.inside(box(-70, -208, 140, 152)):
            with d.placed(0, (18, 8, -6, -18)[step]):
                d.form(smooth([(-30, -30), (-34, -84), (0, -116), (34, -84), (30, -30)]), "#7d6f92", 6)
                d.form(oval(0, -78, 13, 10), "#ffa9b2", 3)
                for s in (-1, 1):
                    d.flat(oval(s * 14, -94, 4, 5), "ink")
                    d.form(oval(s * 34, -54, 11, 8), "#ffb9bb", 2)
                if step:
                    d.line(line((38, -50), (44, -92)), "forest", 4)
                    d.form(flower(44, -98, 16, 6, 0.3), "butter", 3)
                    d.flat(oval(44, -98, 5), "tangerine")
        d.form(smooth([(-88, 4), (-80, -16), (-62, -24), (-58, -42), (-38, -56), (0, -49), (38, -56), (56, -44), (64, -26), (80, -18), (88, 4), (0, 9)]),
               "#a9714e", 7)
        for x, y, r in ((-50, -16, 12), (-16, -26, 13), (24, -18, 14), (54, -12, 10), (-24, -2, 9), (4, -2, 8), (-96, 2, 8), (98, 1, 9)):
            d.form(oval(x, y, r, r * 0.74), "#b98260", 3)
        d.room(-108, -190, 216, 200)
    return draw


def toadstool(look, out=True):
    """A toadstool house for somebody small. Its door is open while he is at home."""
    def draw(d):
        d.contact(0, 0, 100, 9)
        d.form(smooth([(-70, 0, 0.3), (-78, -60), (-62, -140), (62, -140), (78, -60), (70, 0, 0.3), (0, 6)]), "#fff2dc", 9, glint=0)
        d.flat(box(-36, -104, 72, 102, (36, 36, 4, 4)), "#44294a")
        if look is not None and look != "shut":
            eyes(d, 0, -60, look, 0.78)
        if not out:
            d.form(box(-36, -104, 72, 102, (36, 36, 4, 4)), "teal", 4)
            d.form(oval(20, -50, 6), "butter", 2)
        d.path(box(-36, -104, 72, 102, (36, 36, 4, 4)), None, "wood", 8)
        cap = smooth([(-136, -116, 0.5), (-118, -196), (-50, -254), (0, -262), (50, -254), (118, -196), (136, -116, 0.5), (60, -130), (0, -134), (-60, -130)])
        d.form(cap, "coral", 12)
        for x, y, r in ((-76, -168, 20), (-18, -214, 24), (54, -186, 21), (14, -152, 12), (98, -146, 12)):
            d.form(oval(x, y, r, r * 0.86), "#fff7ea", 3, glint=0)
        d.room(-140, -268, 280, 276)
    return draw


def blanket(d):
    """A picnic blanket, seen at a low angle."""
    d.path(polygon([(-322, -108, 16), (300, -112, 16), (356, 10, 20), (-368, 14, 20)]), "ink", opacity=0.14)
    cloth = polygon([(-318, -114, 16), (304, -118, 16), (358, 0, 20), (-366, 4, 20)])
    d.form(cloth, "#fff6e6", 5, glint=0)
    with d.inside(cloth):
        for i in range(-4, 5):
            d.path(polygon([(i * 76 - 17, -122), (i * 76 + 17, -122), (i * 90 + 21, 10), (i * 90 - 21, 10)]), "#ff8d80", opacity=0.55)
        for y, h in ((-106, 14), (-74, 17), (-36, 21)):
            d.path(box(-380, y, 760, h), "#ff8d80", opacity=0.55)


def stump(d):
    """A tree stump as a picnic table."""
    d.contact(0, 0, 120, 9)
    d.form(smooth([(-84, -120), (-86, -50), (-124, 0, 0.3), (0, 8), (124, 0, 0.3), (86, -50), (84, -120)]), "wood", 10)
    for x in (-50, -10, 38):
        d.line(line((x, -96), (x + 5, -50), (x - 2, -14)), shade("wood", 0.2), 5, 0.7)
    d.form(smooth([(-118, -128), (-80, -146), (0, -152), (80, -146), (118, -128), (80, -110), (0, -104), (-80, -110)]), "oak", 6)
    for r in (0.7, 0.42, 0.16):
        d.path(oval(0, -128, 112 * r, 21 * r), None, shade("oak", 0.15), 3)
    d.point("top", 0, -126)


def singing_flower(d):
    d.contact(0, 0, 30, 5)
    d.line(smooth([(0, 0), (-7, -70), (4, -150)], closed=False), "forest", 9)
    leaf(d, 0, -30, 66, 60, "leaf")
    leaf(d, 0, -50, 60, -58, "leaf")
    d.form(flower(4, -172, 60, 10, 0.26), "butter", 6)
    d.form(oval(4, -172, 31), "#b97242", 4)
    for s in (-1, 1):
        d.flat(oval(4 + s * 11, -178, 4, 5.5), "ink")
        d.path(oval(4 + s * 18, -166, 5, 4), "coral", opacity=0.7)
    d.line(line((-6, -164), (4, -157), (14, -164)), "ink", 3.4)


def bush(d):
    d.contact(0, 0, 120, 9)
    d.form(smooth([(-124, 2), (-138, -46), (-92, -96), (-40, -126), (20, -118), (78, -104), (126, -56), (124, 2), (0, 7)]), "#62b069", 10)
    d.stamp(flower(0, 0, 15, 6, 0.32), "#d6b7ff", [(-92, -42), (-56, -86), (-10, -56), (20, -98), (58, -50), (92, -70), (-30, -22), (98, -22)])
    d.stamp(oval(0, 0, 4.5), "butter", [(-92, -42), (-56, -86), (-10, -56), (20, -98), (58, -50), (92, -70), (-30, -22), (98, -22)])


def poplar(d):
    """A slender tree beside the pond."""
    d.contact(0, 0, 62, 8)
    d.form(box(-13, -110, 26, 110, 5), "wood", 4)
    d.form(smooth([(0, -620, 0.5), (54, -480), (82, -300), (74, -150), (34, -84), (-34, -84), (-74, -150), (-82, -300), (-54, -480)]), "#6dbb74", 14)
    for x, y in ((-26, -440), (14, -350), (-34, -250), (26, -190), (6, -520)):
        d.line(line((x - 18, y), (x, y - 16), (x + 18, y)), "#a8dd96", 6, 0.75)


def willow(d):
    """A willow, whose branches hang down to the water."""
    d.contact(0, 0, 90, 10)
    d.form(smooth([(-40, 0, 0.3), (-18, -60), (-30, -220), (-70, -330), (70, -330), (26, -220), (20, -60), (44, 0, 0.3), (0, 6)]), "#a27b58", 8)
    d.form(smooth([(-210, -290), (-186, -420), (-90, -508), (20, -522), (124, -480), (204, -390), (216, -280), (100, -300), (0, -290), (-100, -300)]), "#8fcb72", 14)
    for i, x in enumerate(range(-206, 214, 34)):
        low, high = -96 - (i * 47) % 74 - (70 if abs(x) < 60 else 0), -352 - (i * 61) % 60 - (40 if abs(x) < 130 else 0)
        d.form(smooth([(x - 16, high + 20), (x - 20, (low + high) / 2), (x, low, 0.5), (x + 20, (low + high) / 2), (x + 16, high + 20), (x, high)]), ("#8fcb72", "#a6d97f", "#7fbf6d")[i % 3], 5)


PICTURES = {
    "GateArch": gate_arch, "Gate1": gate(0), "Gate2": gate(0.5), "Gate3": gate(1), "GateStreet": beyond(street), "GateStreetNight": beyond(street, night=True),
    "GatePond": beyond(pond), "GatePondNight": beyond(pond, night=True), "Tulip": lamp(False), "TulipOn": lamp(True), "Bench": bench,
    "Spring": snail, "Snail": snail_body, "SnailShell": snail_shell, "Mole1": mole(0), "Mole2": mole(1), "Mole3": mole(2), "Mole4": mole(3),
    "ToadstoolPeep": toadstool(0), "ToadstoolLeft": toadstool(-1), "ToadstoolRight": toadstool(1), "ToadstoolDark": toadstool("shut"), "ToadstoolHome": toadstool(None, out=False),
    "Blanket": blanket, "Stump": stump, "SingingFlower": singing_flower, "Bush": bush, "Poplar": poplar, "Willow": willow,
}

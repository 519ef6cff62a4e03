"""The sea and the islands of the map, seen a little from above."""
import math

from colours import light, shade
from drawing import down
from hub.parts import flag
from shapes import box, flower, line, oval, polygon, smooth

SOON = {
    "English": "Coming soon!", "German": "Bald da!", "French": "Bientôt !", "Spanish": "¡Muy pronto!", "Italian": "In arrivo!",
    "Dutch": "Binnenkort!", "Portuguese": "Em breve!", "Danish": "Kommer snart!", "Swedish": "Kommer snart!",
    "Norwegian": "Kommer snart!", "Finnish": "Tulossa pian!", "Polish": "Już wkrótce!", "Turkish": "Çok yakında!",
    "Russian": "Скоро!", "Indonesian": "Segera hadir!", "Thai": "เร็ว ๆ นี้!", "Japanese": "もうすぐ！", "Korean": "곧 만나요!",
    "ChineseSimplified": "即将推出！", "ChineseTraditional": "即將推出！",
}


def shore(width, height, waves, grow=0.0):
    """Returns the outline of an island around 0, 0. `grow` makes it wider on all sides."""
    points = []
    for i in range(len(waves)):
        a = i * 2 * math.pi / len(waves)
        # Larger than an ellipse, so that there is room in the corners.
        full = 1 / (abs(math.cos(a)) ** 2.8 + abs(math.sin(a)) ** 2.8) ** (1 / 2.8)
        points.append((math.cos(a) * full * (width / 2 + grow) * waves[i], math.sin(a) * full * (height / 2 + grow) * waves[i]))
    return smooth(points)


def island(width, height, waves, grass, ways, tufts="white"):
    def draw(d):
        with d.placed(0, 74):
            d.flat(shore(width, height, waves, 74), "#4c9fd6", 0.35)
        with d.placed(0, 46):
            d.flat(shore(width, height, waves, 62), "#e9fbff", 0.75)
            d.flat(shore(width, height, waves, 38), "#c89a63")
        d.form(shore(width, height, waves, 36), light("sand", 0.35), 12, drop=20)
        top = shore(width, height, waves, -34)
        with d.placed(0, 12):
            d.flat(top, shade(grass, 0.2))
        d.path(top, down(light(grass, 0.42), light(grass, 0.18), grass))
        with d.inside(top):
            for points in ways:
                way = smooth(points, closed=False)
                d.line(way, shade("sand", 0.14), 98)
                d.line(way, light("sand", 0.5), 84)
            for i in range(46):
                x, y = (i * 743) % width - width / 2, (i * 389) % height - height / 2
                d.line(line((x - 13, y - 9), (x - 5, y + 4), (x, y - 14)), shade(grass, 0.13), 6, 0.8)
            places = [((i * 977) % width - width / 2, (i * 571) % height - height / 2) for i in range(30)]
            d.stamp(flower(0, 0, 15, 5, 0.3), tufts, places)
            d.stamp(oval(0, 0, 5), "marigold", places)
    return draw


CALM = (1, 1.01, 0.99, 1.01, 1.0, 1.02, 0.99, 0.98, 0.99, 1.01, 0.99, 1.02, 1.01, 0.99, 1.01, 0.98)
LIVELY = (1, 1.03, 0.97, 1.03, 1.0, 0.97, 1.03, 1.02, 0.97, 0.98, 1.03, 0.99, 1.02, 1.03, 0.97, 0.98)


def sea(d):
    """The sea, from the horizon down."""
    d.path(box(-1000, 0, 2000, 1900), down("#a5e0f2", "#6fc4ea", "#55b0e3", "#4a9fd9"))


def open_sea(d):
    """More sea, below the picture of sea()."""
    d.path(box(-1000, 0, 2000, 1000), down("#4a9fd9", "#4292cf", "#3f8ac8"))


def far_island(d):
    """An island on the horizon, pale because it is far away."""
    d.path(smooth([(-420, 20, 0.2), (-300, -30), (-190, -96), (-80, -70), (20, -130), (130, -84), (230, -60), (330, -20),
                   (440, 20, 0.2)]), down("#b7dfd6", "#cfe9dd"))


def waves(d):
    for x, y, size in ((-700, 0, 1), (-260, 90, 1.2), (240, -30, 0.9), (690, 70, 1.1)):
        with d.placed(x, y, scale=size):
            d.line(smooth([(-90, 0), (-45, -18), (0, 0), (45, -18), (90, 0)], closed=False), "white", 11, 0.55)


def sail(d):
    """A small boat."""
    d.line(line((0, -40), (0, -300)), "wood", 13)
    d.form(smooth([(14, -300, 0.3), (120, -170), (150, -66, 0.3), (14, -66, 0.3)]), "white", 7, glint=0)
    d.form(smooth([(-14, -250, 0.3), (-90, -150), (-110, -66, 0.3), (-14, -66, 0.3)]), "coral", 6)
    d.form(smooth([(-170, -46, 0.3), (170, -46, 0.3), (120, 26), (0, 38), (-120, 26)]), "wood", 7)
    d.line(smooth([(-190, 34), (-90, 22), (0, 36), (90, 22), (190, 34)], closed=False), "white", 11, 0.8)


def whale(d):
    d.line(smooth([(-40, -190), (-46, -250), (-92, -270), (-110, -240)], closed=False), "#d9f4fc", 17)
    d.line(smooth([(-40, -190), (-34, -256), (12, -276), (34, -242)], closed=False), "#d9f4fc", 17)
    d.form(smooth([(190, -40), (240, -110), (220, -190), (270, -160), (340, -200), (320, -110), (250, -20)]), "ocean", 8)
    body = smooth([(-240, 0, 0.4), (-250, -90), (-150, -180), (0, -186), (130, -130), (250, -40), (220, 10, 0.4), (0, 16)])
    d.form(body, "ocean", 14)
    with d.inside(body):
        d.flat(smooth([(-270, -40), (-150, -62), (-20, -34), (80, 20), (-100, 60), (-280, 40)]), "cream")
    d.flat(oval(-150, -96, 12, 16), "ink")
    d.flat(oval(-154, -102, 4.5), "white")
    d.flat(oval(-112, -72, 18, 12), "coral", 0.55)
    d.line(line((-214, -70), (-190, -56), (-160, -58)), "ink", 7)
    d.line(smooth([(-300, 14), (-180, 0), (-60, 16), (60, 0), (180, 16), (300, 2)], closed=False), "white", 14, 0.85)


def balloon(d):
    for x in (-52, 52):
        d.line(line((x, -110), (x * 0.62, -14)), "wood", 7)
    d.form(smooth([(0, -480), (130, -450), (186, -340), (150, -220), (64, -100, 0.4), (-64, -100, 0.4), (-150, -220),
                   (-186, -340), (-130, -450)]), "coral", 14)
    for x, colour in ((-1, "butter"), (1, "butter")):
        d.form(smooth([(x * 8, -478), (x * 92, -450), (x * 112, -340), (x * 92, -210), (x * 38, -100, 0.3), (x * 14, -100, 0.3),
                       (x * 36, -220), (x * 46, -340), (x * 40, -440)]), colour, 5)
    d.gleam(oval(-118, -390, 17, 34), 0.5)
    d.form(box(-48, -18, 96, 70, (6, 6, 22, 22)), "oak", 6)
    for y in (8, 28):
        d.line(line((-42, y), (42, y)), "wood", 5)


def coming_soon(text):
    """A board on two legs, with bunting and a text."""
    def draw(d):
        d.contact(0, 4, 330, 18)
        for s in (-1, 1):
            d.form(box(s * 220 - 20, -190, 40, 196, 10), "wood", 6)
        d.form(box(-320, -400, 640, 230, 44), "white", 9, glint=0)
        d.form(box(-296, -376, 592, 182, 30), "plum", 8)
        d.text(0, -236, text, 92, "white", 540)
        d.line(smooth([(-300, -404), (-150, -350), (0, -392), (150, -350), (300, -404)], closed=False), "pearl", 6)
        for i, colour in enumerate(("coral", "leaf", "ocean", "plum", "rose", "teal")):
            x = -250 + i * 100
            y = -372 + (18 if i in (1, 4) else 8 if i in (0, 5) else 2)
            d.form(polygon([(x - 26, y - 8, 3), (x + 26, y - 8, 3), (x, y + 32, 5)]), colour, 3)
        flag(d, -300, -396, 90, "coral", -1)
        flag(d, 300, -396, 90, "ocean", 1)
    return draw


PICTURES = {
    "Sea": sea, "OpenSea": open_sea, "FarIsland": far_island, "Waves": waves, "Sailboat": sail, "Whale": whale, "Balloon": balloon,
    "IslandOstrel": island(4150, 1440, CALM, "leaf", [
        [(-2000, -160), (-1200, -120), (-300, -170), (600, -120), (1400, -160), (2100, -120)],
        [(-2000, 560), (-1100, 600), (-200, 560), (700, 600), (2100, 560)], [(-330, -170), (-420, 200), (-330, 600)],
        [(900, -140), (980, 200), (880, 600)]]),
    "IslandQuorra": island(4150, 1440, tuple(reversed(CALM)), "#8ed9a8", [
        [(-2000, -120), (-600, -90), (600, -90), (2000, -120)], [(-2000, 570), (-700, 600), (700, 600), (2000, 570)],
        [(0, -100), (0, 600)]], "blush"),
    "IslandBelvane": island(3700, 1250, LIVELY, "#b9d978", [[(-1900, -60), (-900, -10), (200, -70), (1900, 0)]]),
    "IslandLurra": island(3300, 1250, tuple(reversed(LIVELY)), "#cdb2ee", [
        [(-1600, -60), (0, -20), (1600, -70)], [(0, -20), (60, 560)]], "cream"),
    "IslandOstrelPortrait": island(1830, 3400, CALM, "leaf", [
        [(-900, y), (-300, y - 30), (300, y + 20), (900, y)] for y in (-1290, -570, 150, 870, 1580)] + [
        [(-40, -1300), (50, -900), (-30, -560), (40, -200), (-40, 160), (50, 500), (-20, 880), (30, 1200), (-20, 1590)]]),
    "IslandQuorraPortrait": island(1830, 3400, tuple(reversed(CALM)), "#8ed9a8", [
        [(-900, y), (-300, y + 20), (300, y - 20), (900, y)] for y in (-1290, -570, 150, 870, 1580)] + [
        [(40, -1290), (-40, -900), (30, -570), (-50, -200), (30, 150), (-30, 500), (20, 870)]], "blush"),
    "IslandBelvanePortrait": island(1830, 1900, LIVELY, "#b9d978", [
        [(-900, y), (-200, y + 30), (300, y - 30), (900, y)] for y in (-500, 210, 920)] + [[(0, -510), (60, -150), (-40, 210), (40, 560), (0, 920)]]),
    "IslandLurraPortrait": island(1830, 3100, tuple(reversed(LIVELY)), "#cdb2ee", [
        [(-900, -900), (0, -860), (900, -910)], [(0, -860), (-80, -400), (0, 220), (80, 700), (0, 1360)], [(-900, 1380), (0, 1360), (900, 1380)]], "cream"),
    **{"ComingSoon" + language: coming_soon(text) for language, text in SOON.items()},
}

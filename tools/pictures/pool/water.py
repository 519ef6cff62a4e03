"""The pool, cut open so that the swimmers show, and the rain tree that stands in it."""
import math

from colours import light, mix, shade
from drawing import Gradient, across, down
from shapes import box, flower, heart, line, oval, smooth

HALF, LINE = 1200, 300     # half the pool's width, and the height of its surface above the view's lower edge, in pixels
BASIN = smooth([(-HALF, -LINE, 0), (HALF, -LINE, 0), (HALF, -130, 0.5), (HALF - 50, 0, 0.5), (HALF - 90, 40, 0), (90 - HALF, 40, 0), (50 - HALF, 0, 0.5), (-HALF, -130, 0.5)])


def basin(d):
    """The pool's rim, and the tiles behind the swimmers."""
    d.path(box(-HALF - 34, -LINE - 34, HALF * 2 + 68, 60, 22), down("#fffdf6", "#f9dfe0"))
    d.path(smooth([(-HALF - 34, -LINE - 6, 0), (HALF + 34, -LINE - 6, 0), (HALF + 34, -120, 0.5), (HALF - 14, 4, 0.5), (HALF - 50, 50, 0), (50 - HALF, 50, 0), (14 - HALF, 4, 0.5), (-HALF - 34, -120, 0.5)]),
           across("#fffdf6", "#ffe9e4", "#fffdf6"))
    d.path(BASIN, down("#7fe3e2", "#4fcbdc", "#37b2d4", "#3a9fce"))
    with d.inside(BASIN):
        for y in range(-250, 20, 52):
            d.path(box(-HALF, y, HALF * 2, 3.5), "white", opacity=0.26)
        for x in range(-HALF, HALF, 80):
            d.path(box(x, -LINE, 3.5, LINE + 30), "white", opacity=0.2)
        for x in (-980, -560, -130, 240, 640, 1010):
            d.path("M%d %dL%d %dL%d 20L%d 20Z" % (x - 30, -LINE, x + 70, -LINE, x - 60, x - 230), Gradient([("white", 0.28), ("white", 0)]))
        d.path(box(-HALF, -24, HALF * 2, 70), down("#8fe2e4", "#6fd0de"))
        d.path(box(-HALF, -26, HALF * 2, 5), "white", opacity=0.6)
        # Steps at both ends.
        for s in (-1, 1):
            for k in range(3):
                w = 170 - k * 52
                d.form(box(s * HALF - (0 if s < 0 else w), -76 - k * 60 + 10, w, 300, (0 if s < 0 else 16, 16 if s < 0 else 0, 0, 0)), mix("#bff2ee", "#4fcbdc", 0.25 + 0.1 * k), 5)


def tile_fish(colour):
    """A fish made of tiles, which looks alive."""
    def draw(d):
        pale = light(colour, 0.1)
        d.form(smooth([(-82, -32, 0.2), (-40, 0), (10, -38), (70, 0), (10, 38), (-40, 0), (-82, 32, 0.2), (-66, 0)]), pale, 5)
        for x, y in ((-8, -12), (-8, 12), (14, 0), (-30, 0)):
            d.flat(box(x - 8, y - 8, 16, 16, 4), light(pale, 0.5), 0.8)
        d.flat(oval(40, -8, 7), "#2b6f98")
        d.flat(oval(38, -10, 2.6), "white")
    return draw


def surface(d):
    """The water in front of the swimmers, clear enough to see their feet."""
    top = [(-HALF + i * HALF * 2 / 30, -LINE + math.sin(i * 1.7) * 5) for i in range(31)]
    d.path(smooth([(x, y, 0.5) if i in (0, 30) else (x, y) for i, (x, y) in enumerate(top)] + [(HALF, -130, 0.5), (HALF - 50, 0, 0.5), (HALF - 90, 40, 0), (90 - HALF, 40, 0), (50 - HALF, 0, 0.5), (-HALF, -130, 0.5)]),
           Gradient([("#a8f4ee", 0.55), ("#5ad0e0", 0.36), ("#38a8d2", 0.3)]))
    d.line(smooth(top, closed=False), "white", 9, 0.9)
    for i in range(16):
        x, y = -1090 + (i * 433) % 2180, -LINE + 30 + (i * 17) % 60
        d.line(line((x - 40, y), (x, y - 6), (x + 40, y)), "white", 5, 0.5)


# The rain tree: a lotus on a long stem. Its flower is 3.6 units above the water.
CAP = -690


def rain_tree(d):
    """The tree's stem, which stands on the ground of the pool. Friends bathe below its flower."""
    d.form(smooth([(-26, CAP + 40, 0), (26, CAP + 40, 0), (20, -420), (28, -200), (60, -10), (0, 6), (-60, -10), (-28, -200), (-20, -420)]), "#ffd873", 9)
    for i, y in enumerate(range(CAP + 80, -40, 74)):
        d.line(line((-22, y), (0, y + 10), (22, y)), "#ff9f6b", 13)
    for s in (-1, 1):
        d.form(smooth([(s * 14, -360), (s * 70, -420), (s * 128, -410), (s * 100, -366), (s * 50, -344)]), "#67c27c", 5)


def rain_cap(d):
    """The rain tree's flower, from which water falls. The pivot is where the stem ends."""
    for s in (-1, 1):
        d.form(smooth([(0, 0), (s * 150, 34), (s * 280, 6), (s * 330, -66, 0.3), (s * 210, -90), (s * 70, -60)]), "#ef7fa6", 10)
    for s in (-1, 1):
        d.form(smooth([(0, 14), (s * 130, -2), (s * 226, -66), (s * 236, -142, 0.3), (s * 120, -124), (s * 20, -60)]), "#f896b6", 10)
        d.form(smooth([(s * -10, 16), (s * 70, -20), (s * 120, -104), (s * 104, -180, 0.3), (s * 26, -130), (s * -16, -50)]), "#ffb0c8", 9)
    d.form(smooth([(0, 22), (-54, -40), (-52, -130), (0, -206, 0.3), (52, -130), (54, -40)]), "#ffc9d8", 9)
    d.form(smooth([(-330, -60, 0.3), (-200, -2), (0, 16), (200, -2), (330, -60, 0.3), (250, 22), (90, 52), (-90, 52), (-250, 22)]), "#f7a0bd", 10)
    for x in range(-220, 221, 55):
        d.form(oval(x, 36 - abs(x) * 0.09, 9), "#5ccbd4", 2)


def rain(frame):
    """Water that falls from the flower's edge down to the surface, 3.4 units long."""
    def draw(d):
        for i in range(13):
            x = -252 + i * 42
            shift = ((i * 5 + frame * 3) % 9) * 12
            for y in range(-40, 330, 108):
                a, b = max(0, y + shift), min(336, y + shift + 66)
                if b > a + 12:
                    d.line(line((x, a), (x, b)), "#d8fbff", 9, 0.85)
            d.line(line((x, 10), (x, 332)), "#9fe9f3", 16, 0.28)
            d.path(oval(x, 338, 26, 8), "white", opacity=0.7 if (i + frame) % 3 else 0.3)
        d.room(-290, 0, 580, 350)
    return draw


def otter(look):
    """An otter that swims on its back with a ball on its tummy. The pivot is at the water's surface."""
    def draw(d):
        fur = "#b9825a"
        d.form(smooth([(80, 16), (140, 6), (186, -14), (170, 12), (110, 30)]), shade(fur, 0.1), 5)
        d.form(smooth([(-70, 10), (-50, -28), (30, -34), (96, -12), (104, 12), (40, 26), (-40, 26)]), fur, 9)
        d.form(smooth([(-46, -4), (-20, -30), (40, -30), (80, -8), (30, 4)]), "#f6dcb8", 5)
        for x in (96, 116):
            d.form(smooth([(x - 14, -2), (x - 8, -34), (x + 12, -36), (x + 12, 0)]), shade(fur, 0.14), 3)
        d.form(oval(-84, -34, 46, 43), fur, 8)
        for x in (-118, -52):
            d.form(oval(x, -70, 13), fur, 3)
        d.form(oval(-84, -22, 27, 20), "#f6dcb8", 3)
        d.flat(oval(-84, -32, 9, 6), "ink")
        if look == "glad":
            for x in (-104, -64):
                d.line(line((x - 8, -42), (x, -51), (x + 8, -42)), "ink", 4.5)
            d.flat(smooth([(-96, -22), (-72, -22), (-84, -6)]), "#a14a56")
        else:
            for x in (-104, -64):
                d.flat(oval(x, -44, 6, 7), "ink")
                d.flat(oval(x - 2, -47, 2.2), "white")
            d.line(line((-94, -20), (-84, -15), (-74, -20)), "ink", 3)
        lift = 44 if look == "glad" else 0
        d.form(oval(22, -56 - lift, 30), "#ff8fa6", 6)
        d.flat(smooth([(-2, -74 - lift), (24, -66 - lift), (50, -66 - lift), (52, -54 - lift), (22, -52 - lift), (-8, -56 - lift)]), "#fff3d8")
        for x in (-8, 52):
            d.form(smooth([(x - 12, -20), (x - 6, -44 - lift * 0.5), (x + 10, -44 - lift * 0.5), (x + 10, -18)]), shade(fur, 0.08), 3)
        d.room(-140, -136, 330, 170)
    return draw


def ladder(d):
    """The ladder out of the water."""
    for x in (-34, 34):
        d.line(smooth([(x + 30, -310), (x + 26, -350), (x, -352), (x - 2, -300), (x - 2, -120)], closed=False), "#dfe6f2", 12)
        d.line(smooth([(x + 27, -312), (x + 23, -352), (x - 3, -354), (x - 5, -300), (x - 5, -120)], closed=False), "white", 4)
    for y in (-270, -220, -170):
        d.line(line((-34, y), (34, y)), "#f59bb3", 12)


PICTURES = {"Basin": basin, "Surface": surface, "RainTree": rain_tree, "RainCap": rain_cap, "Rain1": rain(0), "Rain2": rain(1), "Rain3": rain(2), "Otter": otter("calm"), "OtterGlad": otter("glad"), "Ladder": ladder,
            "FishRose": tile_fish("#ff6f92"), "FishYellow": tile_fish("#ffd23d")}

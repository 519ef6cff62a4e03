"""The bay: sea up to the horizon, warm sand, distant islands, and the lagoon, which is cut open so that its inside shows."""
import math

from colours import light, mix, shade
from drawing import Gradient, across, down, glow
from shapes import box, line, oval, polygon, smooth, star

SEA = ("#8fe0e2", "#45c3cf", "#31aec6")
SAND = ("#ffe9bd", "#f8d79b", "#eec184")


def endless(d):
    """Crops the picture to a width of 20 units. Its own soft edges would show as seams where copies meet side by side."""
    d.sides = (-1002, 2004)


def sky(d):
    d.path(box(-1000, -700, 2000, 700), down("#5fc0f0", "#9fe0f4", "#dff6ee", "#fff3d3"))


def sky_night(d):
    d.path(box(-1000, -700, 2000, 700), down("#20245c", "#3a4696", "#5f74bd", "#a592cc"))


def sea(d):
    """The sea, 20 units wide; repeated side by side. Its upper edge is the horizon, and its lower edge is hidden by the sand."""
    endless(d)
    d.path(box(-1005, -270, 2010, 270), down("#3aa6cf", "#3dbccb", "#74dcd3", "#a4ebda", "#b4f0dc"))
    for i in range(26):
        y = -250 + (i * 83) % 190
        x = -960 + (i * 367) % 1860
        half = 22 + (y + 250) * 0.26
        d.line(line((x - half, y), (x, y - 3 - half * 0.06), (x + half, y)), "white", 3 + (y + 250) * 0.014, 0.42)


def surf(d):
    """The last wave, which runs up the sand. 20 units wide; repeated side by side."""
    def edge(shift, high):
        return [(-1000 + i * 100, shift + math.sin(i * math.tau / 5) * high + math.sin(i * math.tau / 20 * 3) * 7) for i in range(-1, 22)]
    endless(d)
    with d.inside(box(-1005, -40, 2010, 80)):
        for shift, colour, opacity in ((17, "#e4b77c", 0.5), (8, "white", 0.92), (-6, "#b4f0dc", 1)):
            d.path(smooth([(-1100, -40, 0)] + edge(shift, 10) + [(1100, -40, 0)]), colour, opacity=opacity)


def sand(d):
    """The beach, 20 units wide. Repeated side by side."""
    endless(d)
    d.path(box(-1005, -330, 2010, 360), down(*SAND))
    for i in range(34):
        x, y = -950 + (i * 433) % 1900, -290 + (i * 71) % 290
        half = 26 + (i * 17) % 34
        d.line(line((x - half, y), (x, y + 7), (x + half, y - 1)), shade(SAND[1], 0.16), 5, 0.38)
    d.stamp(oval(0, 0, 3.4, 2.4), shade(SAND[2], 0.12), [(-970 + (i * 241) % 1940, -300 + (i * 97) % 300) for i in range(70)])
    d.stamp(oval(0, 0, 3, 2.2), "white", [(-970 + (i * 317) % 1940, -300 + (i * 59) % 300) for i in range(50)])
    for x, y, colour, turn in ((-760, -60, "coral", 12), (210, -150, "marigold", -20), (690, -34, "rose", 30)):
        with d.placed(x, y, turn):
            d.form(star(0, 0, 17, 8, 5, r=5), mix(colour, "sand", 0.25), 3)


def footprints(d):
    """Small footprints that lead to the water."""
    for i in range(7):
        x, y = i * 52, -i * 7 + (14 if i % 2 else -14)
        with d.placed(x, y, 82):
            d.flat(oval(0, 0, 9, 14), shade(SAND[1], 0.2), 0.7)
            d.stamp(oval(0, 0, 3), mix(SAND[1], shade(SAND[1], 0.2), 0.7), [(-8, -17), (-3, -20), (3, -20), (8, -17)])


def isle(d, points, green):
    d.form(smooth(points), green, 10, glint=0.3)


def volcano(d):
    """A distant island with a volcano."""
    blue = mix("teal", "#bfe9f2", 0.55)
    isle(d, [(-290, 0, 0), (-220, -60), (-120, -86), (-40, -210, 0.5), (10, -214, 0.5), (90, -96), (200, -40), (290, 0, 0)], blue)
    d.flat(smooth([(-42, -208, 0.4), (12, -212, 0.4), (20, -180), (0, -166), (-16, -184), (-34, -164), (-52, -182)]), mix("coral", blue, 0.35))
    for x, y, r in ((-10, -244, 20), (18, -282, 29), (64, -316, 37)):
        d.flat(oval(x, y, r), "white", 0.55)


def far_light(d):
    """An islet with a lighthouse."""
    isle(d, [(-140, 0, 0), (-90, -34), (-20, -52), (70, -36), (140, 0, 0)], mix("leaf", "#cdeef0", 0.42))
    d.form(polygon([(-34, -44), (-24, -150), (0, -150), (10, -44)]), "white", 4, glint=0)
    d.flat(polygon([(-30, -84), (-27, -116), (3, -116), (6, -84)]), "coral")
    d.form(box(-28, -176, 32, 28, (14, 14, 3, 3)), "butter", 3)


# The lagoon is 28 units wide. Its surface is 3.2 units above the lower edge of the view.

WIDE, LINE = 2800, 320
BED = [(-1400, -292, 0), (-1330, -294), (-1240, -258), (-1120, -150), (-960, -86), (-700, -64), (-420, -92), (-100, -62), (240, -88),
       (560, -58), (860, -74), (1060, -140), (1220, -250), (1330, -294), (1400, -292, 0)]


def lagoon(d):
    """The lagoon's water behind the swimmers."""
    water = smooth([(-1380, -290, 0), (-1300, -LINE + 4, 0.4), (-1200, -LINE, 0.2), (1200, -LINE, 0.2), (1300, -LINE + 4, 0.4), (1380, -290, 0), (1270, -200), (1100, -40), (1000, 20, 0), (-1050, 20, 0), (-1160, -80), (-1270, -240)])
    d.path(water, down("#7fe0d8", "#3fbfcd", "#2b96bd", "#2f7fb0"))
    with d.inside(water):
        for x in (-820, -420, 90, 470, 840):
            d.path(polygon([(x - 30, -LINE), (x + 66, -LINE), (x - 60, 0), (x - 230, 0)]), Gradient([("white", 0.24), ("white", 0)]))
        for x, high, colour in ((-900, 120, "teal"), (-300, 150, "forest"), (-250, 110, "teal"), (330, 130, "forest"), (750, 160, "teal"), (800, 110, "leaf")):
            for s in (-1, 0, 1):
                d.line(smooth([(x + s * 14, -40), (x + s * 22 + 10, -40 - high * 0.4), (x + s * 30 - 8, -40 - high * 0.75), (x + s * 38, -40 - high)], closed=False),
                       mix(colour, "#3fbfcd", 0.35), 11)
        d.form(smooth([(-620, -40), (-600, -130), (-520, -170), (-440, -140), (-400, -40)]), mix("plum", "#3f9fc0", 0.55), 8)
        d.form(smooth([(900, -40), (920, -150), (1000, -190), (1090, -160), (1120, -40)]), mix("plum", "#3f9fc0", 0.55), 8)


def lagoon_bed(d):
    """The lagoon's ground with corals. Things that sink lie in front of it."""
    bed = smooth(BED + [(1400, 30, 0), (-1400, 30, 0)])
    with d.inside(bed):
        d.path(box(-1405, -310, 2810, 360), down(*SAND))  # matches the beach's sand, whose picture lies 20 pixels lower
        d.line(smooth([(x, y + 6) for x, y in BED[2:-2]], closed=False), "white", 8, 0.5)
        for i in range(22):
            x, y = -1000 + (i * 331) % 2000, -40 + (i * 23) % 50
            d.line(line((x - 34, y), (x, y + 6), (x + 34, y - 1)), shade(SAND[1], 0.16), 5, 0.4)
    for x, y, colour, size in ((-745, -62, "coral", 1), (-664, -60, "rose", 0.7), (392, -70, "marigold", 0.8), (470, -64, "coral", 1.1), (985, -96, "rose", 0.9)):
        with d.placed(x, y, scale=size):
            for turn, high in ((-42, 52), (-16, 80), (12, 74), (40, 56)):
                with d.placed(turn=turn):
                    d.line(line((0, 8), (3, -high / 2), (0, -high)), shade(colour, 0.12), 17)
                    d.line(line((-1, 8), (2, -high / 2), (-1, -high)), colour, 12)


def lagoon_front(d):
    """The lagoon's water in front of the swimmers, clear enough to see their feet."""
    line_up = [(-1380, -292, 0), (-1290, -LINE + 4, 0.6)] + [(-1290 + i * 2580 / 28, -LINE + (6 if i % 2 else -6)) for i in range(1, 28)] + [(1290, -LINE + 4, 0.6), (1380, -292, 0)]
    ground = [(x, y + 4) for x, y in reversed(BED[2:-2])]
    d.path(smooth(line_up + ground), Gradient([("#8fe8e2", 0.34), ("#4cc8d2", 0.2), ("#2b96bd", 0.14)]))
    d.line(smooth([(p[0], p[1] + 2) for p in line_up[2:-2]], closed=False), "white", 8, 0.85)
    for i in range(15):
        x, y = -1180 + (i * 433) % 2300, -LINE + 26 + (i * 13) % 42
        d.line(line((x - 36, y), (x, y - 5), (x + 36, y)), "white", 4, 0.45)


PICTURES = {"Sky": sky, "SkyNight": sky_night, "Sea": sea, "Surf": surf, "Sand": sand, "Footprints": footprints, "Volcano": volcano, "FarLight": far_light,
            "Lagoon": lagoon, "LagoonBed": lagoon_bed, "LagoonFront": lagoon_front}

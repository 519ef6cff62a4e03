"""The open sea: a wide sky, waves up to the horizon, and the water behind and in front of the ship, which is cut open."""
import math

from colours import mix
from drawing import down
from horizon import endless
from shapes import box, line, oval, polygon, smooth, star

LINE = 320  # height of the water's surface above the view's lower edge, in pixels
RIM = 27  # half the width of the rim between the water and the cabins, in pixels


def sky(night):
    def draw(d):
        tones = ("#1f2460", "#39458f", "#6f7cc0", "#c49bc4") if night else ("#4fb1ee", "#a5def6", "#e9f6ee", "#ffe3c8")
        d.path(box(-1000, -700, 2000, 700), down(*tones))
    return draw


def waves(d):
    """The sea up to the horizon, which is its upper edge. 20 units wide; repeated side by side."""
    d.path(box(-1008, 0, 2016, 900), down("#3f9fd8", "#2f8fce", "#2a7fc0", "#2a7fc0"))
    for i in range(30):
        y = 14 + (i * 61) % 230
        x = -950 + (i * 367) % 1880
        half = 18 + y * 0.2
        d.line(line((x - half, y), (x, y - 3 - half * 0.07), (x + half, y)), "white", 3 + y * 0.012, 0.4)


def depth(d):
    """The inside of the water. Its upper edge is the surface. 20 units wide; repeated side by side."""
    def crest(shift):
        return [(-1000 + i * 50, -LINE + shift + math.sin(i * math.tau / 10) * 9) for i in range(-2, 43)]
    with d.inside(box(-1008, -360, 2016, 370)):
        d.path(smooth([(-1100, 20, 0)] + crest(-8) + [(1100, 20, 0)]), "white")
        d.path(smooth([(-1100, 20, 0)] + crest(2) + [(1100, 20, 0)]), down("#69cfe6", "#3aa5d6", "#2b6fb8"))
        for x, wide in ((-780, 90), (-420, 60), (-60, 110), (350, 70), (760, 90)):
            d.path(polygon([(x, -300), (x + wide, -300), (x + wide * 1.2 - 110, 20), (x - 170, 20)]), down(("white", 0.22), ("white", 0)))
    d.room(-1000, -340, 2000, 340)


def ground(d):
    """The ground of the sea, with corals behind it, 22 units wide. Things that sink lie on it. It hides the whale's lowest part."""
    for i, (x, high) in enumerate(((-980, 70), (-760, 46), (-400, 60), (-130, 80), (140, 50), (430, 74), (690, 56), (960, 66))):
        colour = ("#f98fa9", "#ffb63d", "#bda2ea")[i % 3]
        for dx, tall in ((-20, 0.7), (0, 1), (22, 0.6)):
            d.line(smooth([(x + dx * 0.3, -50), (x + dx, -60 - high * tall * 0.5), (x + dx * 1.3, -60 - high * tall)], closed=False), mix(colour, "#3aa5d6", 0.3), 15)
    with d.inside(box(-1100, -120, 2200, 130)):
        d.path(smooth([(-1200, 30, 0), (-1120, -82), (-800, -92), (-450, -80), (0, -90), (400, -80), (780, -90), (1120, -82), (1200, 30, 0)]), down("#f6e2b4", "#ecd09a"))


def front(left):
    """The water in front of the swimmers, up to the rim of the cabins."""
    def draw(d):
        d.flat(box(-1100 if left else RIM - 1100, -LINE + 14, 2200 - RIM, LINE - 14), "#5cc3e4", 0.42)
    return draw


def isle(kind):
    """An island that appears on the horizon while a friend steers. 7 units wide. The water hides its lower edge."""
    def draw(d):
        if kind == "Volcano":
            d.form(smooth([(-330, 0, 0), (-240, -70), (-110, -110), (-60, -250, 0.4), (60, -250, 0.4), (120, -100), (250, -60), (330, 0, 0)]), "#6fc0a0", 9)
            d.flat(smooth([(-58, -248, 0.3), (58, -248, 0.3), (74, -190), (40, -170), (14, -206), (-22, -160), (-66, -196)]), "coral")
            for x, y, r in ((0, -292, 28), (36, -334, 36), (4, -378, 26)):
                d.flat(oval(x, y, r), "white", 0.85)
        elif kind == "Ice":
            d.form(polygon([(-320, 0), (-250, -120, 14), (-150, -96, 14), (-70, -280, 18), (40, -210, 16), (110, -240, 14), (220, -80, 14), (320, 0)]), "#e4f4fb", 12)
            d.form(polygon([(-70, -280, 14), (40, -210, 14), (10, -100, 10), (-60, -150, 10)]), "#ffffff", 4)
            with d.placed(150, -150):
                d.form(smooth([(-30, 40), (-32, -20), (0, -56), (32, -20), (30, 40)]), "navy", 4)
                d.flat(oval(0, 12, 19, 28), "white")
                d.flat(oval(-9, -22, 5), "white"); d.flat(oval(9, -22, 5), "white")
                d.flat(polygon([(-8, -12), (8, -12), (0, 0)], 2), "marigold")
        elif kind == "Pyramids":
            d.form(smooth([(-340, 0, 0), (-200, -34), (0, -46), (200, -34), (340, 0, 0)]), "#f4d39a", 5)
            for x, size, colour in ((-120, 200, "#f2b968"), (90, 270, "#f7c97a")):
                d.form(polygon([(x - size * 0.72, -20, 6), (x, -size, 8), (x + size * 0.72, -20, 6)]), colour, 16)
            d.line(line((240, -26), (246, -90)), "wood", 12)
            for turn in (-70, -30, 30, 70):
                with d.placed(246, -90, turn=turn):
                    d.form(smooth([(-9, 4), (0, -66, 0.3), (9, 4)]), "leaf", 2)
        else:
            d.form(smooth([(-260, 0, 0), (-180, -46), (0, -66), (180, -46), (260, 0, 0)]), "leaf", 7)
            d.form(polygon([(-50, -50, 4), (-34, -290, 4), (34, -290, 4), (50, -50, 4)]), "white", 6, glint=0)
            for y in (-120, -210):
                d.flat(polygon([(-46 - (y + 120) * 0.08, y + 40), (-42 - (y + 120) * 0.08, y), (42 + (y + 120) * 0.08, y), (46 + (y + 120) * 0.08, y + 40)]), "coral")
            d.form(box(-34, -344, 68, 56, 12), "butter", 4)
            d.form(smooth([(-46, -340, 0.2), (0, -392, 0.5), (46, -340, 0.2)]), "coral", 4)
        d.flat(box(-330, -5, 660, 8, 4), "white", 0.6)
    return draw


def sail(d):
    """A little boat on the horizon, 1.7 units wide."""
    d.form(polygon([(-4, -30, 4), (-4, -170, 8), (-74, -34, 8)]), "coral", 4)
    d.form(polygon([(8, -30, 4), (8, -140, 8), (62, -34, 8)]), "white", 4, glint=0)
    d.line(line((2, -176), (2.1, -20)), "wood", 6)
    d.form(smooth([(-84, -26, 0.2), (84, -26, 0.2), (56, 2, 0.3), (-56, 2, 0.3)]), "butter", 4)
    d.flat(box(-80, -1, 160, 6, 3), "white", 0.6)


PICTURES = {"Sail": sail, "Sky": sky(False), "SkyNight": sky(True), "Waves": endless(waves), "Depth": endless(depth), "Ground": ground, "WaterLeft": front(True), "WaterRight": front(False)}
PICTURES |= {f"Isle{kind}": isle(kind) for kind in ("Volcano", "Ice", "Pyramids", "Lighthouse")}

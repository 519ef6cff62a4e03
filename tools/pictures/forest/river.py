"""The river, cut open, and the waterfall. The water's surface is 3 units above the view's lower edge."""
from colours import mix, shade
from drawing import Gradient, down
from shapes import box, flower, line, oval, polygon, smooth

LINE = 300
WATER = smooth([(-830, -LINE, 0), (900, -LINE, 0), (900, 30, 0), (-560, 30, 0), (-690, -90), (-790, -230)])
BED = [(-868, -LINE - 26), (-800, -LINE + 10), (-740, -190), (-640, -96), (-480, -60), (-220, -78), (60, -54), (340, -76), (620, -58), (900, -80)]


def river(d):
    """The water behind the swimmers."""
    d.path(WATER, down("#98e6d4", "#56c7c1", "#36a0b4", "#327f9f"))
    with d.inside(WATER):
        for x in (-520, -170, 200, 520):
            d.path(polygon([(x - 30, -LINE), (x + 60, -LINE), (x - 40, 0), (x - 190, 0)]), Gradient([("white", 0.26), ("white", 0)]))
        for x, high, colour in ((-560, 110, "forest"), (-300, 150, "teal"), (-262, 110, "leaf"), (130, 140, "forest"), (430, 110, "teal")):
            for s in (-1, 0, 1):
                d.line(smooth([(x + s * 14, -40), (x + s * 22 + 10, -40 - high * 0.4), (x + s * 30 - 8, -40 - high * 0.75), (x + s * 38, -40 - high)], closed=False), mix(colour, "#56c7c1", 0.35), 11)


def bed(d):
    """The river bed with pebbles. Things that sink lie in front of it."""
    ground = smooth([(-868, -LINE - 26, 0.4), *BED[1:], (910, 40, 0), (-640, 40, 0), (-742, -74), (-836, -200)])
    with d.inside(box(-880, -420, 1782, 452)):
        d.path(ground, down("#d7c59a", "#c3aa83", "#a98f74"))
        with d.inside(ground):
            d.line(smooth([(x, y + 5) for x, y in BED], closed=False), "#7cc272", 16)
            for i in range(34):
                x, y = -660 + (i * 331) % 1560, -44 + (i * 29) % 60
                d.form(oval(x, y, 17 + (i * 7) % 16, 10 + (i * 5) % 8), ("#b9b3c6", "#dcd3cb", "#a7a6ba", "#e3c9a4")[i % 4], 3)


def front(d):
    """The water in front of the swimmers, which is almost clear, and its surface with small waves."""
    with d.inside(WATER):
        d.path(box(-840, -LINE, 1750, 330), Gradient([("#7fe0d8", 0.3), ("#3fa6c0", 0.42), ("#2f7fb0", 0.3)]))
        for i in range(15):
            x, y = -740 + i * 114, -LINE + 22 + (i * 37) % 76
            d.line(line((x - 34, y), (x, y - 7), (x + 34, y)), "white", 5, 0.55)
    d.line(smooth([(-828 + i * 72, -LINE + (5 if i % 2 else -4)) for i in range(25)], closed=False), "white", 8, 0.75)
    d.room(-830, -LINE - 6, 1730, 330)


def cliff(d):
    """The rock from which the waterfall comes, at the right end of the river. The pivot is at the water's surface, below the
    fall."""
    for x, y, w, h, c in ((-236, 0, 150, 250, "#b0a9c3"), (190, 0, 190, 420, "#a49cb9"), (-150, 0, 150, 520, "#beb7ce"), (110, 0, 150, 640, "#b5adc6")):
        d.form(smooth([(x - w * 0.6, y + 24, 0.3), (x - w * 0.56, y - h * 0.5), (x - w * 0.4, y - h, 0.6), (x + w * 0.36, y - h * 1.03, 0.6), (x + w * 0.58, y - h * 0.55), (x + w * 0.62, y + 24, 0.3)]), c, 14)
    d.form(smooth([(-216, -690, 0.4), (-180, -742), (0, -756), (220, -740), (330, -700, 0), (330, 24, 0), (250, 24, 0), (210, -300), (150, -640), (0, -660), (-150, -640)]), "#b0a9c3", 12)
    d.path(smooth([(-118, -660, 0), (118, -660, 0), (112, 20, 0), (-112, 20, 0)]), down("#8f87a8", "#746f95"))
    for x, y, w in ((-186, -706, 92), (110, -744, 150), (-262, -250, 66), (266, -430, 60), (-216, -520, 40)):
        d.form(smooth([(x - w, y + 12, 0.5), (x - w * 0.6, y - 18), (x, y - 26), (x + w * 0.6, y - 18), (x + w, y + 12, 0.5), (x + w * 0.4, y + 26), (x, y + 12), (x - w * 0.5, y + 28)]), "#7cc56c", 6)
    for x, y in ((-250, -286), (-200, -738), (270, -464)):
        for turn in (-40, 0, 40):
            with d.placed(x, y, turn):
                d.form(smooth([(-7, 0), (-10, -26), (0, -52, 0.3), (10, -26), (7, 0)]), "#5aa860", 2)


def fall(step):
    """The waterfall. The pivot is at the water's surface."""
    def draw(d):
        d.path(smooth([(-104, -712, 0.5), (0, -728), (104, -712, 0.5), (112, -400), (122, 6, 0.3), (-122, 6, 0.3), (-112, -400)]), down("#c9f4ee", "#8fe0df", "#bff1ec"))
        for i, x in enumerate((-78, -40, -6, 34, 74)):
            for k in range(4):
                y = -690 + (k * 190 + i * 67 + step * 63) % 700
                if y < -70:
                    d.line(line((x, y), (x * 1.03, y + 50), (x * 1.05, y + 96)), "white", 11 if i % 2 else 7, 0.72)
        for i, x in enumerate((-140, -92, -44, 4, 50, 98, 142)):
            r = 30 + ((i + step) * 13) % 17
            d.form(oval(x, 4 - (i + step) % 2 * 7, r * 1.15, r), "white", 5, glint=0)
        d.room(-184, -736, 368, 780)
    return draw


def lily(d):
    d.form(smooth([(-92, -6), (-50, -22), (30, -24), (92, -8), (50, 10), (-46, 10)]), "#6fc26a", 4)
    d.line(line((-40, -6), (0, -9), (50, -6)), "#a9e08e", 4)
    d.form(flower(58, -26, 24, 7, 0.36), "rose", 4)
    d.form(oval(58, -26, 8), "butter", 2)


def frog(step):
    """A frog that sits on a leaf. The pivot is at its feet."""
    def draw(d):
        lift, skin = (0, 0, 46, 92, 46)[step], "#8bd45c"
        with d.placed(0, -lift):
            for s in (-1, 1):
                if step < 2:
                    d.form(oval(s * 40, -14, 25, 16), shade(skin, 0.1), 4)
                else:
                    d.line(smooth([(s * 24, -14), (s * 44, 14), (s * 30, 40)], closed=False), shade(skin, 0.1), 14)
            d.form(smooth([(-44, -6), (-50, -40), (-34, -70), (34, -70), (50, -40), (44, -6), (0, 0)]), skin, 7)
            d.form(oval(0, -18, 27, 16), "#f0f7c4", 3)
            if step == 1:
                d.form(oval(0, -22, 33, 24), "#f7fbd4", 4)
            for s in (-1, 1):
                d.form(oval(s * 25, -72, 19), skin, 4)
                d.form(oval(s * 25, -74, 12), "white", 2, glint=0)
                d.flat(oval(s * 24, -73, 6.5, 8), "ink")
                d.path(oval(s * 36, -46, 9, 6), "coral", opacity=0.6)
            d.line(line((-20, -46), (0, -36), (20, -46)), shade(skin, 0.5), 5)
        d.room(-66, -190, 132, 200)
    return draw


def otter(step):
    """An otter that floats on its back with a shell. The pivot is at the water's surface."""
    def draw(d):
        fur = "#a8755a"
        rock = (0, 5, 0, -5)[step % 4]
        with d.placed(0, 0, rock * 0.6):
            d.form(smooth([(96, -6), (160, -22), (212, -8, 0.4), (160, 10), (90, 14)]), shade(fur, 0.1), 5)
            for x, y in ((96, -36), (118, -30)):
                d.form(oval(x, y, 15, 19), shade(fur, 0.1), 3)
            d.form(smooth([(-70, -20), (-20, -52), (60, -46), (112, -14), (80, 18), (-40, 22)]), fur, 9)
            d.form(smooth([(-46, -24), (-8, -44), (54, -38), (84, -16), (30, -8), (-30, -10)]), "#f3dcb8", 4)
            for s in (-1, 1):
                d.form(oval(-96 + s * 32, -68, 11), fur, 2)
            d.form(oval(-96, -40, 46, 40), fur, 8)
            d.form(oval(-96, -26, 28, 20), "#f3dcb8", 3)
            d.flat(oval(-96, -36, 9, 7), "ink")
            for s in (-1, 1):
                if step >= 4:
                    d.line(line((-96 + s * 23 - 8, -48), (-96 + s * 23, -57), (-96 + s * 23 + 8, -48)), "ink", 5)
                else:
                    d.flat(oval(-96 + s * 23, -51, 6, 7.5), "ink")
                    d.flat(oval(-96 + s * 23 - 2, -54, 2), "white")
            d.line(line((-106, -22), (-96, -16), (-86, -22)), "ink", 4)
            up = 20 if step == 5 else 0
            d.form(smooth([(-14, -54 - up), (10, -92 - up, 0.6), (36, -92 - up, 0.6), (58, -54 - up), (22, -44 - up)]), "#ffb9a0", 5)
            for x in (8, 22, 36):
                d.line(line((22, -48 - up), (x, -84 - up)), "#f08f78", 3.5)
            for x in (-22, 64):
                d.line(line((x + (18 if x < 0 else -12), -30), (x, -56 - up * 0.6)), shade(fur, 0.1), 17)
        d.room(-150, -130, 370, 156)
    return draw


def reeds(d):
    for x, high, turn in ((-34, 190, -8), (0, 230, 2), (30, 170, 10)):
        with d.placed(x, 0, turn):
            d.line(line((0, 0), (0.1, -high)), "#5aa860", 7)
            d.form(box(-10, -high - 40, 20, 62, 10), "#a8643f", 3)
    for x, high, turn in ((-54, 150, -20), (-16, 180, -6), (18, 160, 7), (48, 140, 22)):
        with d.placed(x, 0, turn):
            d.form(smooth([(-9, 0, 0.2), (-9, -high * 0.5), (0, -high, 0.3), (9, -high * 0.5), (9, 0, 0.2)]), "#6fc26a", 3)


PICTURES = {
    "River": river, "RiverBed": bed, "RiverFront": front, "Cliff": cliff, "Fall1": fall(0), "Fall2": fall(1), "Fall3": fall(2), "Lily": lily,
    **{f"Frog{i + 1}": frog(i) for i in range(5)}, **{f"Otter{i + 1}": otter(i) for i in range(6)}, "Reeds": reeds,
}

"""In the teapot: the snail that brings the ice cream, its tubs, and the flower that gives syrup."""
from cafe.land import GOLD, LILAC, MINT
from colours import light, shade
from drawing import down, glow
from home.parts import top
from shapes import box, heart, line, oval, polygon, smooth

SKIN = "#a9dcd6"
SYRUPS = {"Pink": "#f56a9c", "Blue": "#4f9df0", "Green": "#5fc27a"}


def swirl(d):
    """The snail's house: soft ice in a waffle."""
    d.form(smooth([(-168, -60, 0.2), (168, -60, 0.2), (120, 6, 0.4), (-120, 6, 0.4)]), "oak", 9)
    with d.inside(smooth([(-168, -60, 0.2), (168, -60, 0.2), (120, 6, 0.4), (-120, 6, 0.4)])):
        for x in range(-220, 230, 44):
            d.line(line((x, -70), (x + 60, 20)), shade("oak", 0.2), 5)
            d.line(line((x + 60, -70), (x, 20)), shade("oak", 0.2), 5)
    for i, (y, half, high, colour) in enumerate(((-92, 190, 66, "#f9b1c9"), (-172, 158, 60, "#fff0df"), (-244, 124, 54, LILAC), (-306, 88, 46, "#f9b1c9"), (-356, 54, 38, "#fff0df"))):
        d.form(smooth([(-half, y + 6), (-half * 0.8, y - high * 0.7), (0, y - high), (half * 0.8, y - high * 0.5), (half, y + 16), (half * 0.7, y + high * 0.62), (0, y + high * 0.8), (-half * 0.75, y + high * 0.6)]), colour, 10)
    d.form(smooth([(-24, -380), (8, -428, 0.2), (30, -376), (4, -362)]), LILAC, 5)
    for x, y, colour in ((-120, -104, "sky"), (-40, -76, "butter"), (60, -98, MINT), (130, -84, "coral"), (-90, -182, "butter"), (20, -164, "coral"), (94, -184, "sky"), (-50, -252, "coral"), (46, -246, MINT), (-16, -312, "butter")):
        with d.placed(x, y, turn=x % 90):
            d.flat(box(-12, -4, 24, 8, 4), colour)


def snail(look):
    """The snail, 4.9 units high. She looks to the left. `look` 0: at ease. 1: her eyes are pulled in. 2: they are stretched."""
    def draw(d):
        d.room(-330, -520, 640, 524)
        d.contact(0, 3, 290, 12)
        foot = smooth([(-262, -8, 0.3), (-290, -80), (-262, -196), (-196, -244), (-132, -210), (-116, -120), (-60, -76), (120, -70), (300, -14, 0.3), (200, 0), (-200, 0)])
        with d.placed(54, -52):
            swirl(d)
        for s, x in ((-1, -244), (1, -178)):
            reach = (96, 34, 142)[look]
            tip = (x + s * reach * 0.2, -226 - reach)
            d.line(line((x, -216), tip), SKIN, 17)
            d.form(oval(*tip, 30), "white", 4, glint=0)
            d.flat(oval(tip[0] - 5, tip[1] + 2, 13, 16), "ink")
            d.flat(oval(tip[0] - 9, tip[1] - 5, 5), "white")
        d.form(foot, SKIN, 11)
        d.path(oval(-252, -140, 26, 18), glow("coral", 0.6))
        d.path(oval(-168, -140, 26, 18), glow("coral", 0.6))
        if look == 2:
            d.flat(oval(-212, -136, 17, 19), "#7c2b46")
            d.flat(oval(-212, -127, 11, 8), "#ff9a9a")
        else:
            d.line(line((-234, -144), (-212, -130), (-190, -144)), "ink", 7)
        d.form(polygon([(-212, -92, 4), (-262, -116, 10), (-262, -66, 10)]), "#f56a9c", 4)
        d.form(polygon([(-212, -92, 4), (-162, -116, 10), (-162, -66, 10)]), "#f56a9c", 4)
        d.form(oval(-212, -92, 12), GOLD, 3)
    return draw


def tub(colour):
    """The back of a tub on legs. The ice cream lies between this picture and the tub's front."""
    def draw(d):
        d.contact(0, 2, 92, 8)
        for s in (-1, 1):
            d.line(line((s * 60, -50), (s * 76, -3)), GOLD, 11)
        d.path(oval(0, -152, 106, 24), shade(colour, 0.34))
    return draw


def tub_front(colour):
    def draw(d):
        front = smooth([(-108, -154, 0), (-60, -134), (0, -128), (60, -134), (108, -154, 0), (92, -62), (60, -36), (-60, -36), (-92, -62)])
        d.form(front, colour, 9)
        d.line(line((-107, -152), (0, -126), (107, -152)), GOLD, 8)
        d.form(oval(0, -84, 32), "white", 4, glint=0)
        d.form(polygon([(-12, -84, 3), (12, -84, 3), (0, -60, 3)]), "oak", 2)
        d.form(oval(0, -92, 14, 13), shade(colour, 0.06), 3)
    return draw


def ice(colour, bits):
    """The ice cream in a tub: scoops side by side."""
    def draw(d):
        for x, y, r in ((-54, -14, 40), (54, -14, 40), (0, -30, 46), (-26, 0, 36), (28, 0, 36)):
            d.form(oval(x, y, r, r * 0.86), colour, 6)
        for i, (x, y) in enumerate(((-60, -26), (-20, -50), (18, -36), (56, -26), (-34, -12), (36, -8), (2, -14))):
            d.flat(oval(x, y, 4.4), bits[i % len(bits)])
    return draw


def counter(d):
    """The counter on which syrup falls onto ice cream. It is 4.8 units wide, and its top is 1.3 high."""
    d.contact(0, 2, 230, 10)
    d.form(box(-214, -116, 428, 116, 14), CHINA, 7, glint=0)
    for i, colour in enumerate(SYRUPS.values()):
        x = -124 + i * 124
        d.form(box(x - 50, -94, 100, 78, 12), light(colour, 0.5), 5)
        d.flat(heart(x, -54, 36), colour)
    top(d, -236, -138, 472, "#d9b3ec", 13, 10)


CHINA = "#fff4ea"


def stalk(d):
    """The stem of the plant that gives syrup, with three branches for its blossoms."""
    d.room(-190, -430, 380, 430)
    d.form(smooth([(-16, 0, 0.2), (-12, -200), (-15, -330, 0.3), (15, -330, 0.3), (12, -200), (16, 0, 0.2)]), "#5bb09a", 5)
    for x in (-124, 0.1, 124):
        d.line(smooth([(0, -300), (x * 0.35, -398), (x * 0.85, -404), (x, -346)], closed=False), "#5bb09a", 15)
    for s in (-1, 1):
        d.form(smooth([(s * 8, -190, 0.2), (s * 50, -250), (s * 112, -246, 0.2), (s * 70, -196)]), "#7cc9a0", 5)


def blossom(colour):
    """A hanging blossom, out of which syrup runs."""
    def draw(d):
        d.form(oval(0, -4, 16, 12), "#5bb09a", 4)
        d.form(smooth([(-16, 0, 0.4), (16, 0, 0.4), (34, 40), (54, 80, 0.2), (26, 70), (0, 86, 0.3), (-26, 70), (-54, 80, 0.2), (-34, 40)]), colour, 7)
        d.flat(oval(0, 74, 9, 11), "butter")
        for s in (-1, 1):
            d.flat(oval(s * 13, 36, 4.6, 6), "ink")
        d.line(line((-6, 50), (0, 54), (6, 50)), "ink", 3.4)
    return draw


def syrup_jet(colour, step):
    """Syrup that runs from a blossom down to the counter, 1.3 units high."""
    def draw(d):
        d.room(-26, -136, 52, 142)
        s = 4 if step else -4
        d.line(smooth([(0, -130), (s, -96), (-s, -50), (0, -2)], closed=False), colour, 17)
        d.line(smooth([(-4, -120), (s - 4, -96), (-s - 4, -60)], closed=False), "white", 4, 0.5)
        d.form(oval(0, -2, 23, 7), colour, 2)
    return draw


def syrup_on(colour):
    """Syrup on a ball of ice cream. Its pivot is the same as the ball's."""
    def draw(d):
        d.room(-29, -50, 58, 52)
        d.form(smooth([(0, -49), (13, -45), (25, -29), (26, -17), (20, -12), (15, -22), (9, -20), (6, -9), (0, -7), (-5, -19), (-11, -21), (-15, -11), (-21, -10), (-26, -18), (-24, -30), (-13, -45)]), colour, 3)
        d.gleam(oval(-9, -37, 5, 3.4), 0.65)
    return draw


def cup(d):
    d.form(smooth([(34, -52), (56, -58), (58, -26), (30, -18), (31, -26), (48, -32), (47, -48), (35, -43)]), "#f9b4cb", 3)
    d.form(smooth([(-40, -64, 0.2), (40, -64, 0.2), (36, -26), (18, 0, 0.4), (-18, 0, 0.4), (-36, -26)]), CHINA, 5, glint=0)
    d.path(oval(0, -64, 40, 8), shade(CHINA, 0.45))
    d.line(line((-39, -62), (0, -55), (39, -62)), GOLD, 4)
    d.flat(heart(0, -30, 24), "#f58fae")


def cup_front(d):
    """The cup's front, which covers the lower end of a ball of ice cream."""
    d.room(-40, -72, 80, 72)
    d.form(smooth([(-40, -63, 0), (-20, -57), (20, -57), (40, -63, 0), (36, -26), (18, 0, 0.4), (-18, 0, 0.4), (-36, -26)]), CHINA, 5, glint=0)
    d.line(line((-39, -62), (0, -55), (39, -62)), GOLD, 4)
    d.flat(heart(0, -30, 24), "#f58fae")


def cup_drink(d):
    """The drink in a cup. It is white, because the game gives it the drink's colour."""
    d.room(-40, -72, 80, 72)
    d.path(oval(0, -63, 35, 6), "white")


def kettle(d):
    """The café's small teapot, which looks like the big one."""
    d.line(smooth([(-44, -76), (-84, -82), (-84, -40), (-42, -28)], closed=False), "#f9b4cb", 11)
    d.form(smooth([(40, -50, 0.3), (62, -58), (72, -92, 0.2), (92, -98, 0.2), (84, -62), (66, -30), (40, -22, 0.3)]), CHINA, 4, glint=0)
    d.form(smooth([(-34, -96, 0.5), (34, -96, 0.5), (58, -50), (34, 0, 0.4), (-34, 0, 0.4), (-58, -50)]), CHINA, 7, glint=0)
    d.form(smooth([(-36, -94, 0.2), (0, -116), (36, -94, 0.2), (0, -88)]), "#f9b4cb", 4)
    d.form(oval(0, -118, 9), GOLD, 3)
    d.line(line((-36, -93), (0, -86), (36, -93)), GOLD, 4)
    d.flat(heart(0, -44, 32), LILAC)
    d.point("spout", 88, -97)


PICTURES = {"Snail1": snail(0), "Snail2": snail(1), "Snail3": snail(2), "TubRose": tub("#f9b4cb"), "TubRoseFront": tub_front("#f9b4cb"), "TubMint": tub(MINT),
            "TubMintFront": tub_front(MINT), "IceLilac": ice("lilac", ("white", "butter")), "IceSky": ice("sky", ("white", "rose")), "SyrupCounter": counter, "SyrupStalk": stalk,
            "Cup": cup, "CupFront": cup_front, "CupDrink": cup_drink, "Pot": kettle,
            **{f"Blossom{name}": blossom(colour) for name, colour in SYRUPS.items()}, **{f"Syrup{name}": syrup_on(colour) for name, colour in SYRUPS.items()},
            **{f"Jet{name}{i + 1}": syrup_jet(colour, i) for name, colour in SYRUPS.items() for i in (0, 1)}}

"""The great white bear. Friends slide from between its ears down its back. Its pivot is on the ground below its nose."""
from colours import light, shade
from drawing import Gradient, across, down, glow
from mountain.land import snowy
from shapes import box, line, oval, polygon, smooth

# The slope from the deck to its foot, which the sledges follow.
RUN = [(60, -468), (170, -470), (290, -436), (420, -408), (580, -380), (760, -330), (950, -266), (1140, -196), (1320, -128), (1480, -72), (1620, -36), (1760, -18)]


def body(d):
    """The bear's back under deep snow, with the slope on it."""
    d.path(oval(620, 6, 1260, 30), glow("#5a6cb4", 0.3))
    back = smooth([(-60, 10, 0), (-40, -420), (120, -520), (290, -500), (420, -474), (600, -446), (780, -398), (970, -334), (1160, -264), (1350, -194), (1500, -146), (1640, -112),
                   (1740, -62), (1790, 10, 0)])
    snowy(d, back, 24, 8)
    with d.inside(back):
        d.path(box(-100, -540, 1950, 560), Gradient([("#ffffff", 0), ("#c4d2f5", 0.75)]))
        # the flank, an arm and a leg under the snow
        d.path(smooth([(420, 30), (400, -150), (520, -280), (680, -260), (760, -120), (740, 30)]), across("#ffffff", "#dbe5fb"), opacity=0.85)
        d.path(smooth([(980, 40), (990, -90), (1100, -170), (1260, -140), (1340, -40), (1350, 40)]), across("#ffffff", "#dbe5fb"), opacity=0.85)
    snowy(d, oval(1765, -62, 74, 70), 14)
    track = smooth(RUN, closed=False)
    d.line(smooth([(x, y + 13) for x, y in RUN], closed=False), "#a9c3ef", 92, 0.5)
    d.line(track, "#ffffff", 88)
    d.line(smooth([(x, y + 3) for x, y in RUN], closed=False), "#b7dcf8", 62)
    d.line(smooth([(x + 4, y - 12) for x, y in RUN], closed=False), "#e2f4ff", 10, 0.9)
    d.line(smooth([(x - 2, y + 18) for x, y in RUN], closed=False), "#98c6ec", 7, 0.8)


def head(d):
    for s in (-1, 1):
        snowy(d, oval(s * 262, -408, 92, 88), 14)
        d.path(oval(s * 258, -398, 54, 52), down("#f7b8c8", "#f3c9d6"))
    shape = smooth([(0, -480), (150, -474), (274, -412), (348, -280), (352, -140), (290, -26), (160, 10), (0, 14), (-160, 10), (-290, -26), (-352, -140), (-348, -280), (-274, -412), (-150, -474)])
    snowy(d, shape, 26, 10)
    with d.inside(shape):
        d.path(oval(0, 20, 420, 170), glow("#a9bdee", 0.65))
        for s in (-1, 1):
            d.path(oval(s * 246, -142, 74, 52), glow("#ff9db4", 0.8))


def face(eyes, mouth):
    """The face. It has the same pivot as the head."""
    def draw(d):
        snowy(d, smooth([(0, -218), (92, -196), (132, -128), (108, -52), (0, -28), (-108, -52), (-132, -128), (-92, -196)]), 12)
        d.form(smooth([(0, -206), (54, -200), (66, -172), (30, -140), (0, -132), (-30, -140), (-66, -172), (-54, -200)]), "#5a5f9e", 8)
        d.gleam(oval(-22, -188, 17, 8), 0.55)
        dark = "#4b4a86"
        for s in (-1, 1):
            x = s * 176
            state = eyes if isinstance(eyes, str) else eyes[s > 0]
            if state == "shut":
                d.line(line((x - 46, -232), (x, -206), (x + 46, -232)), dark, 13)
                d.line(line((x + s * 40, -228), (x + s * 58, -216)), dark, 9)
            elif state == "glad":
                d.line(line((x - 44, -212), (x, -252), (x + 44, -212)), dark, 14)
            else:
                d.form(oval(x, -232, 40, 44), "#fffdf8", 4, glint=0)
                d.flat(oval(x + 4, -226, 26, 30), dark)
                d.flat(oval(x - 5, -238, 10), "white")
            d.line(line((x - 30, -302), (x, -314 - (12 if state == "open" else 0)), (x + 30, -302)), "#c3cff0", 12)
        if mouth == "laugh":
            d.flat(smooth([(-62, -112, 0.3), (0, -100), (62, -112, 0.3), (44, -58), (0, -40), (-44, -58)]), "#6d3560")
            d.form(smooth([(-30, -58), (0, -74), (30, -58), (0, -46)]), "rose", 3)
        elif mouth == "sneeze":
            d.flat(oval(0, -86, 34, 32), "#6d3560")
        else:
            d.line(line((0, -134), (0, -104)), dark, 8)
            d.line(line((-52, -100), (-26, -84), (0, -104)), dark, 8)
            d.line(line((0, -104), (26, -84), (52, -100)), dark, 8)
        d.room(-240, -340, 480, 330)
    return draw


def bubble(d):
    """The bubble at the bear's nose, which grows and shrinks as it breathes."""
    d.path(oval(34, 34, 42), Gradient([("#ffffff", 0.25), ("#c9e8ff", 0.45), ("#9fc8f6", 0.85)], radial=True))
    d.gleam(oval(20, 18, 11, 8), 0.9)
    d.gleam(oval(50, 52, 6), 0.5)


def paw(d):
    d.path(oval(0, 4, 150, 20), glow("#5a6cb4", 0.3))
    shape = smooth([(-130, 6, 0.3), (-138, -70), (-70, -128), (20, -132), (110, -100), (140, -30), (128, 6, 0.3)])
    snowy(d, shape, 14)
    for x in (-66, -6, 56):
        d.line(line((x, -34), (x + 2, -8), (x, 2)), "#b6c6ee", 9)


def deck(d):
    """A wooden deck with a flag between the bear's ears, where the rides begin."""
    for x in (-118, 0, 118):
        d.form(box(x - 8, -6, 16, 34, 4), shade("oak", 0.15), 3)
    d.form(polygon([(-140, -18, 5), (140, -18, 5), (152, 2, 5), (-152, 2, 5)]), light("oak", 0.3), 2)
    d.form(box(-152, 0, 304, 16, 6), "oak", 3)
    for i in range(7):
        d.line(line((-112 + i * 37, -16), (-118 + i * 39, 0)), shade("oak", 0.2), 3)
    d.form(polygon([(96, -12, 3), (150, -4, 3), (132, 12, 3), (84, 10, 3)]), "cherry", 2)


def gate(d):
    """A sign that shows a sledge ride: somebody sits, and an arrow points down the slope."""
    d.form(box(-6, -136, 12, 136, 5), "white", 3, glint=0)
    for y in (-30, -90):
        d.flat(box(-6, y - 26, 12, 26), "cherry")
    with d.placed(0, 108):
        d.form(polygon([(-96, -336, 16), (60, -336, 12), (114, -284, 10), (60, -232, 12), (-96, -232, 16)]), "cherry", 6)
        d.flat(oval(-42, -306, 13), "white")
        d.line(smooth([(-46, -288), (-52, -266), (-24, -262), (-14, -250)], closed=False), "white", 13)
        d.line(line((-44, -280), (-20, -282)), "white", 8)
        d.line(line((-74, -246), (34, -246)), "white", 8)
        d.line(line((34, -246), (46, -256)), "white", 8)
        d.line(line((46, -304), (68, -284)), "white", 10)
        d.line(line((68, -284), (46, -264)), "white", 10)


def flag(colour):
    """A slalom flag, which stands beside the slope."""
    def draw(d):
        d.line(line((0, 0), (0, -104)), "white", 8)
        d.line(line((2, 0), (2, -104)), "#b6c6ee", 3)
        d.form(smooth([(2, -104, 0), (34, -98), (62, -106, 0), (56, -82), (62, -58, 0), (32, -54), (2, -60, 0)]), colour, 4)
    return draw


# At night, the game darkens the background, but less where a picture's name ends with "Night". So the bear stays bright.
PICTURES = {"BearBody": body, "BearBodyNight": body, "BearHead": head, "BearHeadNight": head, "BearPawNight": paw, "BearSleeps": face("shut", "smile"), "BearPeeks": face(("shut", "open"), "smile"), "BearLooks": face("open", "smile"),
            "BearLaughs": face("glad", "laugh"), "BearSneezes": face("shut", "sneeze"), "BearBubble": bubble, "BearPaw": paw, "Deck": deck, "StartSign": gate,
            "FlagRed": flag("cherry"), "FlagBlue": flag("ocean")}

"""The camp: a tent like a fox, and the fireplace."""
from colours import light, shade
from drawing import down, glow
from home.parts import leaf
from shapes import box, line, oval, smooth, star

FUR = "#f38a45"
OPENING = smooth([(0, -226, 0.3), (64, -150), (112, -30), (118, 0, 0.2), (-118, 0, 0.2), (-112, -30), (-64, -150)])


def tent(d):
    """The part of the tent behind the friend who sits in it."""
    d.contact(0, 0, 260, 16)
    # The fox's tail, which lies beside the tent.
    d.form(smooth([(190, -10), (260, -64), (312, -150), (340, -190), (362, -120), (344, -40), (290, 0), (220, 6)]), FUR, 11)
    d.form(smooth([(318, -150), (340, -196, 0.5), (362, -124), (350, -108), (332, -122), (320, -108)]), "#fff3dc", 4, glint=0)
    for s in (-1, 1):
        d.form(smooth([(s * 52, -374), (s * 116, -462, 0.4), (s * 176, -316), (s * 100, -300)]), FUR, 10)
        d.form(smooth([(s * 84, -372), (s * 116, -428, 0.4), (s * 146, -326), (s * 100, -318)]), "#6a3c46", 3)
    d.form(smooth([(0, -420), (96, -380), (168, -280), (226, -100), (248, 0, 0.3), (0, 8), (-248, 0, 0.3), (-226, -100), (-168, -280), (-96, -380)]), FUR, 20)
    for s in (-1, 1):
        d.form(smooth([(s * 16, -250), (s * 90, -262), (s * 190, -206), (s * 226, -90), (s * 236, -4, 0.3), (s * 122, -2, 0.3), (s * 106, -60), (s * 62, -160)]), "#fff3dc", 8, glint=0)
    d.path(OPENING, down("#5d3350", "#8c4a52", "#b9695a"))
    with d.inside(OPENING):
        d.form(smooth([(-130, -28), (-60, -44), (60, -44), (130, -28), (130, 10, 0), (-130, 10, 0)]), "teal", 5)
        d.stamp(star(0, 0, 9, r=2), "butter", [(-70, -18), (-26, -26), (24, -18), (70, -24)])
        for x, y in ((-40, -112), (0, -94), (40, -112)):
            d.path(oval(x, y, 30), glow("butter", 0.35))
            d.form(oval(x, y, 8), "butter", 2)
        d.line(smooth([(-90, -130), (-40, -122), (0, -104), (40, -122), (90, -130)], closed=False), "#ffe9b0", 3, 0.7)


def face(eyes):
    """The fox's face. The pivot is between the eyes."""
    def draw(d):
        for s in (-1, 1):
            x = s * 74
            if eyes == "shut":
                d.line(line((x - 24, -4), (x, 12), (x + 24, -4)), "ink", 9)
            elif eyes == "glad" or (eyes == "wink" and s > 0):
                d.line(line((x - 24, 8), (x, -14), (x + 24, 8)), "ink", 9)
            else:
                d.flat(oval(x, 0, 20, 24), "ink")
                d.flat(oval(x - 7, -8, 7), "white")
            d.path(oval(s * 128, 44, 24, 16), "coral", opacity=0.55)
        d.form(smooth([(-30, 46), (0, 36), (30, 46), (16, 68), (0, 76), (-16, 68)]), "ink", 5)
        d.gleam(oval(-9, 50, 8, 4), 0.5)
        d.room(-152, -30, 304, 110)
    return draw


def flaps(d):
    """The tent's flaps, in front of the friend who sits in it."""
    for s in (-1, 1):
        d.form(smooth([(s * 118, 2, 0.2), (s * 112, -30), (s * 86, -104), (s * 74, -128, 0.3), (s * 96, -60), (s * 60, -14), (s * 52, 4, 0.3)]), light(FUR, 0.35), 5)
    d.room(-120, -140, 240, 144)


def fireplace(d):
    """A ring of stones with logs. The flames are drawn behind it."""
    d.contact(0, 4, 190, 16)
    for x, y, turn in ((-60, -34, 14), (62, -34, -14), (0, -42, 3)):
        with d.placed(x, y, turn):
            d.form(box(-96, -17, 192, 34, 16), "walnut", 6)
            for s in (-1, 1):
                d.form(oval(s * 88, 0, 12, 16), "oak", 2)
                d.line(oval(s * 88, 0, 5, 8), "wood", 2.5)
    for i, x in enumerate((-156, -104, -48, 10, 66, 118, 164)):
        y = (-6, 2, 7, 8, 6, 1, -7)[i]
        d.form(smooth([(x - 32, y), (x - 24, y - 26 - i % 3 * 4), (x + 4, y - 35 - i % 2 * 5), (x + 28, y - 22), (x + 32, y), (x, y + 6)]), ("stone", "#c4c4cf", "#a7a6ba")[i % 3], 7)


def grate(d):
    """Two forked branches with a bar across. Cups hang from hooks on the bar, and the pot stands below it."""
    for s in (-1, 1):
        d.form(smooth([(s * 190, 0), (s * 176, -200), (s * 168, -372), (s * 190, -414, 0.4), (s * 150, -384), (s * 128, -412, 0.4), (s * 148, -340), (s * 156, -190), (s * 166, 0)]), "#a9734c", 7)
    d.form(smooth([(-226, -372), (0, -382), (226, -372), (228, -354), (0, -360), (-228, -354)]), "#bd8358", 6)
    leaf(d, 216, -368, 44, 60, "leaf")
    leaf(d, -216, -368, 40, -64, "leaf")
    leaf(d, -206, -352, 34, -110, "forest")
    for x in (-112, -50, 112):
        d.line(smooth([(x, -370), (x, -344), (x + 7, -337), (x + 13, -343)], closed=False), "#f2dfbb", 4)


def flames(step):
    """A fire with a face, lively but friendly."""
    def draw(d):
        lean = (-10, 4, 12, -2)[step]
        tall = (0, 14, 4, 20)[step]
        d.path(oval(0, -70, 230, 150), glow("#ffb347", 0.34))
        d.form(smooth([(-140, -10), (-150, -80), (-118, -150 - tall * 0.6, 0.3), (-92, -100), (-56, -170), (-10 + lean, -236 - tall, 0.3), (36, -160), (74, -110), (112 + lean, -164 + tall * 0.4, 0.3), (148, -78), (138, -10), (0, 8)]), "#ff7d42", 8)
        d.form(smooth([(-100, -8), (-104, -64), (-70, -112, 0.4), (-40, -90), (lean, -168 - tall * 0.6, 0.3), (42, -90), (80, -118, 0.4), (102, -60), (96, -8), (0, 6)]), "marigold", 6)
        d.form(smooth([(-60, -6), (-58, -48), (-20, -74), (lean * 0.5, -108, 0.4), (28, -72), (58, -46), (58, -6), (0, 4)]), "#ffe890", 4)
        for s in (-1, 1):
            d.flat(oval(s * 20, -46, 7, 9 if step != 2 else 2.5), "#8a4a2c")
            d.path(oval(s * 38, -32, 10, 7), "coral", opacity=0.6)
        d.flat(smooth([(-11, -34, 0.3), (11, -34, 0.3), (6, -22), (-6, -22)]), "#8a4a2c")
        d.room(-232, -262, 464, 270)
    return draw


def log(d):
    d.contact(0, 0, 150, 10)
    d.form(box(-146, -76, 292, 76, 34), "#b57c52", 12)
    for x, y in ((-70, -40), (10, -24), (54, -50)):
        d.line(line((x, y), (x + 22, y + 2), (x + 46, y)), shade("#b57c52", 0.2), 5, 0.6)
    d.form(oval(128, -38, 25, 37), "oak", 4)
    d.line(oval(128, -38, 13, 21), "wood", 4)
    d.form(smooth([(-146, -66), (-110, -90), (-40, -88), (0, -80), (50, -88), (80, -74), (20, -62), (-60, -68), (-100, -56)]), "#86c765", 5)
    d.form(smooth([(-128, -84, 0.3), (-112, -112), (-92, -84, 0.3)]), "coral", 3)


def stump(d):
    d.contact(0, 0, 92, 10)
    d.form(smooth([(-98, 0, 0.3), (-74, -30), (-70, -84, 0.2), (70, -84, 0.2), (74, -30), (98, 0, 0.3), (0, 6)]), "#b57c52", 10)
    d.form(oval(0, -84, 72, 18), "oak", 4)
    d.line(oval(0, -84, 42, 10), "wood", 3.5)
    d.line(oval(0, -84, 16, 4), "wood", 3.5)
    leaf(d, 64, -30, 38, 66, "leaf")


def table(d):
    """A table made from a slice of a tree trunk, on three legs."""
    d.contact(0, 0, 130, 10)
    for x in (-86, 0, 86):
        d.form(smooth([(x - 13, -110, 0), (x + 13, -110, 0), (x * 1.15 + 9, 0, 0.3), (x * 1.15 - 9, 0, 0.3)]), "walnut", 4)
    d.form(oval(0, -112, 142, 24), "#b57c52", 6)
    d.form(oval(0, -120, 138, 20), "oak", 3)
    d.line(oval(0, -120, 88, 12), "wood", 3)
    d.line(oval(0, -120, 40, 6), "wood", 3)


PICTURES = {
    "Tent": tent, "TentFace": face("open"), "TentBlinks": face("shut"), "TentWinks": face("wink"), "TentLaughs": face("glad"), "TentFlaps": flaps,
    "Fireplace": fireplace, "Grate": grate, **{f"Flames{i + 1}": flames(i) for i in range(4)}, "Log": log, "Stump": stump, "Table": table,
}

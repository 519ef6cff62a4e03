"""Butterflies, a bee, a ladybird, a scarab beetle, and a visitor from space."""
from colours import light, shade
from shapes import flower, heart, line, oval, smooth, star


def face(d, x, y, size=1.0, eye="open"):
    for s in (-1, 1):
        if eye == "open":
            d.flat(oval(x + s * 10 * size, y, 5.5 * size, 7 * size), "ink")
            d.flat(oval(x + s * 10 * size - 1.6, y - 2.6, 2 * size), "white")
        else:
            d.line(line((x + s * 10 * size - 5, y + 1), (x + s * 10 * size, y - 5), (x + s * 10 * size + 5, y + 1)), "ink", 3.5)
        d.path(oval(x + s * 18 * size, y + 9 * size, 5 * size, 4 * size), "#ff8f7c", opacity=0.75)
    d.line(line((x - 5 * size, y + 9 * size), (x, y + 13 * size), (x + 5 * size, y + 9 * size)), "ink", 3)


def feelers(d, y, colour="ink", spread=20, height=30):
    for s in (-1, 1):
        d.line(line((s * 6, y), (s * spread * 0.6, y - height * 0.7), (s * spread, y - height)), colour, 4)
        d.flat(oval(s * spread, y - height, 5), colour)


def butterfly(colour, second, dot, mark, wide=1.0, lift=0, eye="open"):
    """A butterfly. `wide` tells how far its wings are open, from 0 to 1."""
    def draw(d):
        with d.placed(0, -lift):
            for s in (-1, 1):
                w = s * wide
                low = smooth([(w * 6, -48), (w * 46, -56), (w * 64, -30), (w * 44, -6), (w * 16, -16)])
                high = smooth([(w * 6, -56), (w * 34, -108), (w * 78, -116), (w * 90, -80), (w * 62, -50), (w * 22, -44)])
                d.form(low, second, 5)
                d.form(high, colour, 6)
                if wide > 0.5:
                    with d.inside(high):
                        d.flat(oval(w * 74, -92, 13 * wide, 14), dot)
                        mark(d, w * 44, -76, 18)
                    d.flat(oval(w * 42, -30, 8 * wide, 8), dot)
            feelers(d, -92, shade("walnut", 0.2))
            d.form(smooth([(0, -76), (11, -60), (9, -20), (0, -4), (-9, -20), (-11, -60)]), "walnut", 3)
            d.form(oval(0, -80, 20, 19), light("walnut", 0.25), 3)
            face(d, 0, -82, 0.8, eye)
        d.room(-60, -110, 120, 110)
    return draw


def hearts(d, x, y, size):
    d.flat(heart(x, y, size), "#fff3cf")


def stars(d, x, y, size):
    d.flat(star(x, y, size * 0.72, r=2), "#fff3cf")


def bee(wing=0, lift=20, eye="open"):
    def draw(d):
        with d.placed(0, -lift):
            for s in (-1, 1):
                with d.placed(s * 16, -72, s * (28 + wing * 26)):
                    d.form(oval(0, -26, 17, 30), "#dff3fb", 3, glint=0)
                    d.path(oval(-3, -30, 6, 16), "white", opacity=0.8)
            body = oval(0, -42, 44, 38)
            d.form(smooth([(34, -40), (58, -34, 0.2), (36, -26)]), "ink", 1)
            d.form(body, "butter", 7)
            with d.inside(body):
                d.flat(box_bar(16, 12), "#5a4038")
                d.flat(box_bar(38, 12), "#5a4038")
            feelers(d, -74, "#5a4038", 16, 22)
            face(d, -14, -46, 0.95, eye)
        d.room(-50, -120, 110, 120)
    return draw


def box_bar(x, width):
    return smooth([(x, -90, 0), (x + width, -90, 0), (x + width + 4, -42), (x + width, 6, 0), (x, 6, 0), (x + 4, -42)])


def beetle(colour, marks, wings=0.0, lift=0, step=0, eye="open"):
    """A ladybird or a scarab beetle, from the front. `wings` raises its wing cases."""
    def draw(d):
        with d.placed(0, -lift):
            for i, x in enumerate((-34, -12, 12, 34)):
                d.line(line((x, -14), (x * 1.2, -4 - (5 if (i + step) % 2 else 0))), "#4b3b50", 7)
            if wings:
                for s in (-1, 1):
                    with d.placed(s * 20, -50, s * 62 * wings):
                        d.form(oval(0, -34, 15, 34), "#dff3fb", 2, glint=0)
            d.form(oval(0, -36, 46, 34), shade(colour, 0.4), 5)
            for s in (-1, 1):
                with d.placed(s * 4, -68, -s * 34 * wings):
                    case = smooth([(0, 0, 0.3), (s * 30, 4), (s * 48, 36), (s * 30, 56), (0, 60, 0.3)])
                    d.form(case, colour, 6)
                    with d.inside(case):
                        marks(d, s)
            feelers(d, -62, "#4b3b50", 17, 22)
            d.form(oval(0, -42, 25, 22), "#5f4a5e", 4)
            for s in (-1, 1):
                d.form(oval(s * 10, -46, 9, 10), "white", 1, glint=0)
            face(d, 0, -45, 0.9, eye)
        d.room(-50, -100, 100, 100)
    return draw


def dots(d, s):
    d.stamp(oval(0, 0, 7, 8), "#4b3b50", [(s * 33, 16), (s * 36, 38), (s * 18, 50)])


def shine(d, s):
    d.path(oval(s * 30, 20, 8, 20), "#ffe59a", opacity=0.8)
    d.line(line((s * 8, 60), (s * 24, 34), (s * 46, 30)), "#ffe59a", 4)


def alien(eye="open", arms="down", lift=0):
    def draw(d):
        skin = "#8fe07a"
        with d.placed(0, -lift):
            for s in (-1, 1):
                d.form(smooth([(s * 8, -22), (s * 20, -20), (s * 22, -4), (s * 12, 0), (s * 4, -4)]), skin, 3)
                end = (s * 50, -84) if arms == "up" or (arms == "wave" and s > 0) else (s * 40, -26)
                d.line(line((s * 20, -50), end), shade(skin, 0.06), 12)
            feelers(d, -124, shade(skin, 0.2), 26, 28)
            d.form(smooth([(0, -68), (26, -54), (24, -18), (0, -10), (-24, -18), (-26, -54)]), "lilac", 5)
            d.flat(star(0, -36, 11, r=2), "butter")
            d.form(smooth([(0, -136), (46, -118), (44, -80), (0, -58), (-44, -80), (-46, -118)]), skin, 8)
            for s in (-1, 1):
                with d.placed(s * 19, -96, s * 14):
                    if eye == "open":
                        d.flat(oval(0, 0, 11, 16), "ink")
                        d.flat(oval(-3, -6, 4), "white")
                    else:
                        d.line(line((-11, 3), (0, -8), (11, 3)), "ink", 5)
            d.line(line((-8, -74), (0, -68), (8, -74)), "ink", 4)
        d.room(-55, -150, 110, 150)
    return draw


def flutters(name, *look):
    """Returns all pictures of a flying butterfly by their names."""
    return {name: butterfly(*look), f"{name}Half": butterfly(*look, wide=0.62), f"{name}Shut": butterfly(*look, wide=0.24), f"{name}Rises": butterfly(*look, wide=0.3, lift=22, eye="glad"),
            f"{name}Flies": butterfly(*look, lift=44, eye="glad"), f"{name}Flaps": butterfly(*look, wide=0.4, lift=54, eye="glad")}


PICTURES = {
    **flutters("Butterfly1", "tangerine", "butter", "raspberry", hearts), **flutters("Butterfly2", "#5aa9ec", "lilac", "navy", stars),
    "Bee": bee(), "BeeUp": bee(1, 23), "BeeBlinks": bee(0, 20, "shut"), "BeeDances1": bee(0, 40, "glad"), "BeeDances2": bee(1, 54, "glad"), "BeeDances3": bee(0, 34, "glad"),
    "Ladybug": beetle("cherry", dots), "LadybugSteps": beetle("cherry", dots, step=1), "LadybugBlinks": beetle("cherry", dots, eye="shut"),
    "LadybugOpens": beetle("cherry", dots, 0.7, 6, eye="glad"), "LadybugFlies": beetle("cherry", dots, 1, 40, eye="glad"), "LadybugFlaps": beetle("cherry", dots, 0.8, 46, eye="glad"),
    "Scarab": beetle("teal", shine), "ScarabSteps": beetle("teal", shine, step=1), "ScarabBlinks": beetle("teal", shine, eye="shut"),
    "ScarabOpens": beetle("teal", shine, 0.7, 6, eye="glad"), "ScarabFlies": beetle("teal", shine, 1, 40, eye="glad"), "ScarabFlaps": beetle("teal", shine, 0.8, 46, eye="glad"),
    "Alien": alien(), "AlienBlinks": alien("shut"), "AlienWaves": alien("open", "wave"), "AlienCheers": alien("glad", "up", 14), "AlienHops": alien("glad", "up", 34),
}

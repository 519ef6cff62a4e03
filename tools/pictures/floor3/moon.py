"""Decoration in front of the third floor's window: a moon to swing on, and stars that ring. The pivot is where they hang."""
from colours import light
from drawing import glow
from shapes import line, oval, smooth, star

MOON = [(-58, 196, 0.3), (-128, 262), (-140, 352), (-84, 430), (18, 448), (112, 402), (146, 318, 0.3), (96, 356), (24, 362), (-34, 318), (-52, 258)]


def moon(awake):
    """The moon. A friend sits on it at the point "seat"."""
    def draw(d):
        for x, y in ((-62, 144), (138, 266)):
            d.line(line((x * 0.6, 0), (x, y)), "#f6e2a8", 6)
        with d.placed(0, -60):
            d.form(smooth(MOON), "#ffd866", 10)
            d.flat(oval(-104, 300, 12), light("marigold", 0.3), 0.55)
            d.flat(oval(84, 398, 10), light("marigold", 0.3), 0.55)
            for x in (-66, -14):
                if awake:
                    d.flat(oval(x, 374, 8, 10), "ink")
                    d.flat(oval(x - 3, 370, 3), "white")
                else:
                    d.line(line((x - 11, 372), (x, 380), (x + 11, 372)), "ink", 4.5)
                d.flat(oval(x + (-16 if x < -40 else 18), 394, 10, 7), "coral", 0.5)
            d.line(line((-52, 396), (-40, 406 if awake else 401), (-28, 396)), "ink", 4)
            d.form(smooth([(-134, 268, 0.2), (-122, 214), (-64, 176), (-10, 196), (-50, 206), (-66, 250, 0.2)]), "ocean", 5)
            d.form(oval(-8, 202, 14), "white", 3)
            d.line(smooth([(-138, 272), (-100, 250), (-62, 252)], closed=False), "white", 15)
            d.point("seat", 20, 352)
    return draw


def chime(lit):
    def draw(d):
        if not lit:
            d.line(line((0, 0), (0.1, 128)), "#f6e2a8", 4)
        else:
            d.flat(star(0, 160, 58, 29, r=8), "#fff3b8", 0.45)
        d.form(star(0, 160, 46 if lit else 40, 23 if lit else 20, r=7), "#fff0a0" if lit else "marigold", 5)
        for s in (-1, 1):
            d.flat(oval(s * 8, 158, 3, 4), "ink")
        d.line(line((-5, 168), (0, 172 if lit else 170), (5, 168)), "ink", 2.4)
    return draw


def moonlight(d):
    """The moon's glow at night."""
    d.path(oval(4, 270, 230), glow("#ffb95a", 0.2))
    with d.placed(0, -60):
        d.path(smooth(MOON), "#ffc76a", opacity=0.35)


def starlight(d):
    d.path(oval(0, 160, 84), glow("#ffb95a", 0.22))
    d.path(star(0, 160, 40, 20, r=7), "#ffc76a", opacity=0.4)


PICTURES = {"MoonLight": moonlight, "ChimeLight": starlight, "Moon": moon(False), "MoonAwake": moon(True), "Chime": chime(False), "ChimeLit": chime(True)}

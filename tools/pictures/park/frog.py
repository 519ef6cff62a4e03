"""The frog that sells snacks. They can be seen in its belly, and come out at its feet."""
from colours import light, shade
from drawing import down
from shapes import box, flower, line, oval, smooth

SKIN = "#74cb5e"
WINDOW = box(-138, -404, 276, 284, 40)
SHELVES = (-312, -222, -132)


def body(d):
    d.contact(0, 2, 250, 15)
    for s in (-1, 1):
        d.form(smooth([(s * 110, -20), (s * 150, -150), (s * 246, -170), (s * 276, -80), (s * 262, -14), (s * 200, 2)]), shade(SKIN, 0.1), 12)
    d.form(smooth([(-176, -8, 0.4), (-226, -130), (-216, -330), (-170, -448), (0, -480), (170, -448), (216, -330), (226, -130), (176, -8, 0.4), (0, 4)]), SKIN, 16)
    d.form(box(-152, -418, 304, 312, 52), "#fff3d0", 6, glint=0)
    d.path(WINDOW, down("#fffdf2", "#fdeccb", "#f6d7a8"))
    with d.inside(WINDOW):
        for y in SHELVES:
            d.flat(box(-138, y, 276, 9, 3), "#eac48c")
            d.flat(box(-138, y + 9, 276, 12), "#f1d5a4", 0.8)
    # The opening where the snacks come out.
    d.flat(box(-112, -96, 224, 88, 26), "#42304f")
    d.path(box(-100, -52, 200, 42, 16), down("#f391a5", "#ffb9bf"))


def front(d):
    """The glass in front of the frog's belly, and the edge of the tray for snacks."""
    with d.inside(WINDOW):
        d.line(line((-150, -240), (-20, -420)), "white", 34, 0.24)
        d.line(line((-120, -170), (50, -420)), "white", 10, 0.24)
    d.path(WINDOW, None, shade(SKIN, 0.24), 7)
    d.form(smooth([(-132, -34, 0.4), (-60, -22), (0, -19), (60, -22), (132, -34, 0.4), (118, 2), (60, 12), (0, 14), (-60, 12), (-118, 2)]), light(SKIN, 0.16), 7)
    for s in (-1, 1):
        d.form(smooth([(s * 122, -4), (s * 150, -46), (s * 196, -48), (s * 236, -38), (s * 266, -8), (s * 250, 12), (s * 190, 16), (s * 140, 14)]), SKIN, 9)
        for x in (164, 204):
            d.line(line((s * x, 10), (s * (x + 4), -12)), shade(SKIN, 0.28), 5)
    d.room(-140, -420, 280, 440)


def head(eyes, mouth):
    """The frog's head. The pivot is its chin."""
    def draw(d):
        for s in (-1, 1):
            d.form(oval(s * 108, -150, 72, 70), SKIN, 10)
        d.form(smooth([(-226, -54), (-206, -126), (-110, -164), (0, -160), (110, -164), (206, -126), (226, -54), (170, 12), (0, 36), (-170, 12)]), SKIN, 14)
        for s in (-1, 1):
            if eyes == "shut":
                d.line(line((s * 108 - 36, -156), (s * 108, -138), (s * 108 + 36, -156)), shade(SKIN, 0.45), 9)
            elif eyes == "glad":
                d.line(line((s * 108 - 36, -146), (s * 108, -180), (s * 108 + 36, -146)), shade(SKIN, 0.45), 10)
            else:
                d.form(oval(s * 108, -156, 49), "white", 4, glint=0)
                y = -138 if eyes == "down" else -154
                d.flat(oval(s * 104, y, 26, 29), "ink")
                d.flat(oval(s * 104 - 9, y - 11, 9), "white")
            d.path(oval(s * 168, -50, 30, 20), "#ff9d8d", opacity=0.6)
        if mouth == "open":
            d.flat(smooth([(-128, -66, 0.3), (0, -52), (128, -66, 0.3), (96, -4), (0, 18), (-96, -4)]), "#7c2f4c")
            d.form(smooth([(-62, -2), (-40, -24), (0, -18), (40, -24), (62, -2), (0, 14)]), "rose", 3)
        else:
            d.line(line((-138, -60), (0, -2), (138, -60)), shade(SKIN, 0.42), 9)
        d.stamp(oval(0, 0, 5, 6), shade(SKIN, 0.4), [(-14, -92), (14, -92)])
        # A crown of water lilies.
        for x, y, size in ((-52, -166, 22), (0, -176, 30), (52, -166, 22)):
            d.form(flower(x, y, size, 6, 0.34), "#ffb3c6" if x else "#fff2f4", 4)
            d.form(oval(x, y, size * 0.34), "marigold", 2)
        d.room(-230, -236, 460, 276)
    return draw


def button(d):
    """The button. Its arrow points to where the snacks come out."""
    d.form(oval(0, 6, 51), shade("#fff3d0", 0.24), 3)
    d.form(oval(0, 0, 44), "coral", 8)
    d.flat(smooth([(-10, -22, 0.2), (10, -22, 0.2), (10, 0, 0), (24, 0, 0.2), (0, 26, 0.3), (-24, 0, 0.2), (-10, 0, 0)]), "white")
    d.gleam(smooth([(-31, -8), (-22, -28), (-2, -36), (-16, -24), (-25, -6)]), 0.5)


PICTURES = {"FrogBody": body, "FrogFront": front, "FrogHead": head("open", "shut"), "FrogBlink": head("shut", "shut"), "FrogLooksDown": head("down", "open"), "FrogGlad": head("glad", "open"),
            "FrogButton": button}

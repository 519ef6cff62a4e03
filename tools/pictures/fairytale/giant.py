"""A friendly giant with a ginger beard, who sits behind his table and opens his mouth for cake."""
from colours import light, shade
from drawing import glow
from fairytale.land import PAPER, cut
from shapes import box, line, oval, polygon, smooth

SKIN, BEARD, TUNIC = "peach", "#ef8a4a", "#5fae74"


def body(d):
    """The giant from the ground up to his neck. The table hides his lower end."""
    torso = smooth([(-300, 0, 0.2), (-318, -170), (-280, -330), (-160, -420), (0, -440), (160, -420), (280, -330), (318, -170), (300, 0, 0.2)])
    cut(d, torso, TUNIC, 18)
    with d.inside(torso):
        d.path(box(-340, -60, 680, 80), shade(TUNIC, 0.3))
        for x in (-180, 180):
            d.line(line((x, -360), (x * 1.1, -60)), shade(TUNIC, 0.18), 10)
    d.form(polygon([(-70, -440, 12), (70, -440, 12), (0, -330, 12)]), "cream", 5)
    for y in (-290, -230):
        d.form(oval(0, y, 17), "butter", 4)


def hand(d):
    """A hand that lies on the table."""
    d.form(smooth([(-96, -20, 0.3), (-102, -84), (-60, -112), (10, -104), (30, -20, 0.3)]), TUNIC, 7)
    d.form(box(6, -108, 30, 100, 12), "cream", 4)
    d.form(smooth([(26, -14), (28, -88), (70, -98), (124, -74), (138, -34), (116, -8), (60, -4)]), SKIN, 7)
    for x in (74, 100, 122):
        d.line(line((x, -12), (x + 4, -40)), shade(SKIN, 0.2), 5)


def head(d):
    """The head without its face. The pivot is the chin."""
    hair = smooth([(-176, -190), (-200, -300), (-130, -400), (130, -400), (200, -300), (176, -190), (150, -110), (-150, -110)])
    cut(d, hair, BEARD, 12)
    for s in (-1, 1):
        d.form(oval(s * 176, -214, 34, 42), SKIN, 5)
        d.flat(oval(s * 180, -212, 16, 22), shade(SKIN, 0.16))
    d.form(smooth([(0, -390), (140, -360), (172, -240), (150, -110), (0, -40), (-150, -110), (-172, -240), (-140, -360)]), SKIN, 12)
    brim = smooth([(-226, -330, 0.3), (-120, -362), (0, -372), (120, -362), (226, -330, 0.3), (120, -306), (0, -314), (-120, -306)])
    top = smooth([(-172, -344, 0.2), (-140, -470), (-20, -540), (110, -500), (172, -344, 0.2)])
    d.path(top, PAPER, PAPER, 16)
    d.form(top, "forest", 12)
    d.form(brim, "forest", 7)
    d.line(line((-164, -366), (0, -386), (164, -366)), "butter", 15)
    d.form(smooth([(110, -380), (150, -480), (226, -580, 0.2), (232, -470), (170, -386)]), "cherry", 6)
    d.line(line((128, -384), (180, -470), (222, -560)), light("cherry", 0.4), 5)


def face(eyes, mouth):
    """The face. It has the same pivot as the head. 0 means that the eyes or the mouth are shut."""
    def draw(d):
        d.room(-190, -330, 380, 420)
        beard = smooth([(-158, -180, 0.3), (-90, -128), (0, -150), (90, -128), (158, -180, 0.3), (164, -70), (118, 20), (50, 66), (0, 84), (-50, 66), (-118, 20), (-164, -70)])
        d.form(beard, BEARD, 12)
        for x in (-90, -40, 10, 60):
            d.line(line((x, 26), (x + 14, -10), (x + 8, -44)), shade(BEARD, 0.16), 7, 0.7)
        if mouth:
            hole = oval(0, -66 + 14 * mouth, 34 + 26 * mouth, 6 + 48 * mouth)
            d.flat(hole, "#7a2742")
            with d.inside(hole):
                d.flat(oval(0, -20 + 34 * mouth, 42, 30), "rose")
                d.flat(box(-40, -140, 80, 32 + 6 * mouth, 8), "white")
        else:
            d.line(line((-48, -88), (0, -58), (48, -88)), "#7a2742", 9)
        d.form(smooth([(0, -128), (54, -146), (112, -118), (84, -92), (0, -104), (-84, -92), (-112, -118), (-54, -146)]), light(BEARD, 0.1), 6)
        for s in (-1, 1):
            x, y = s * 70, -224
            if eyes:
                d.flat(oval(x, y, 19, 25 * eyes), "ink")
                d.flat(oval(x - 6, y - 9 * eyes, 7), "white")
            else:
                d.line(line((x - 24, y - 4), (x, y + 12), (x + 24, y - 4)), "ink", 9)
            d.line(line((x - s * 32, y - 62), (x, y - 70), (x + s * 36, y - 46)), BEARD, 15)
            d.path(oval(s * 116, -176, 40, 28), glow("coral", 0.6))
        d.form(oval(0, -168, 42, 34), light("coral", 0.35), 6)
    return draw


PICTURES = {"GiantBody": body, "GiantHand": hand, "GiantHead": head, "GiantFace1": face(1, 0), "GiantFace2": face(0, 0), "GiantFace3": face(1, 0.6), "GiantFace4": face(1, 1), "GiantFace5": face(0, 0.35)}

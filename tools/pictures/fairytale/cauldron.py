"""The witch's cauldron in layers: its inside, the brew, and the belly with its face. The brew is white, because the game colours
it."""
import math

from colours import light, shade
from drawing import down, glow
from shapes import box, line, oval, smooth

IRON, RIM = "#5b5796", -372


def back(d):
    """Logs, embers, and the far half of the cauldron's rim."""
    d.contact(0, 2, 240, 16)
    for x, turn in ((-110, 8), (108, -9), (0, 0)):
        with d.placed(x, -20, turn):
            d.form(box(-92, -22, 184, 42, 20), "walnut", 7)
            d.form(oval(86, 0, 14, 20), "oak", 2)
    d.form(oval(0, RIM, 196, 44), light(IRON, 0.14), 6)
    d.flat(oval(0, RIM + 2, 168, 33), "#2f2858")


def fire(step):
    def draw(d):
        d.room(-130, -120, 260, 125)
        for i, x in enumerate((-78, -26, 30, 82)):
            high = 62 + 26 * math.sin(step * 1.6 + i * 1.9)
            lean = 9 * math.sin(step * 2.1 + i)
            d.form(smooth([(x - 30, 0), (x - 22, -high * 0.5), (x + lean, -high, 0.2), (x + 24, -high * 0.46), (x + 30, 0)]), "tangerine", 3)
            d.flat(smooth([(x - 15, 0), (x - 9, -high * 0.3), (x + lean * 0.6, -high * 0.6, 0.2), (x + 12, -high * 0.26), (x + 15, 0)]), "butter")
    return draw


def brew(d):
    """The brew with its foam. The pivot is the middle of the surface."""
    d.path(oval(0, 0, 166, 31), "#d9d9d9")
    tops = [(-150, -6), (-120, -26), (-74, -22), (-40, -38), (8, -30), (52, -40), (96, -22), (130, -25), (152, -5)]
    d.path(smooth([*tops, (90, 22), (0, 30), (-90, 22)]), down("white", "#e6e6e6"))
    for x, y, r in ((-104, -14, 15), (-50, -24, 19), (24, -20, 16), (76, -24, 20), (-8, 4, 13), (118, -8, 12), (-84, 8, 9), (48, 8, 10)):
        d.path(oval(x, y, r), "#f4f4f4", "#cfcfcf", 3)
        d.flat(oval(x - r * 0.3, y - r * 0.35, r * 0.25), "white")


def drips(d):
    """Brew that runs down over the near half of the rim."""
    points = [(-150, 10, 0.3), (-130, 62), (-112, 88), (-94, 60), (-76, 44), (-54, 74), (-38, 120), (-18, 78), (10, 50), (44, 62), (60, 92), (78, 60), (104, 36), (124, 60), (140, 50), (152, 8, 0.3)]
    d.path(smooth([*points, (80, 28), (0, 36), (-80, 28)]), down("white", "#dedede"))
    for x, y in ((-113, 72), (-38, 100), (60, 76)):
        d.flat(oval(x - 4, y - 8, 4, 8), "white")


def bubble(d):
    d.path(oval(0, 0, 26), "#eeeeee", "#ffffff", 4, 0.85)
    d.flat(oval(-9, -10, 6), "white")


def belly(eyes):
    """The cauldron's front with its face. It hides the things in the cauldron."""
    def draw(d):
        for s in (-1, 1):
            d.form(smooth([(s * 116, -60), (s * 162, -56), (s * 168, -6), (s * 130, 0)]), shade(IRON, 0.1), 5)
            d.path(oval(s * 218, -252, 30, 38), None, "#e9b95f", 15)
        body = smooth([(-194, RIM + 4, 0.2), (0, RIM + 44), (194, RIM + 4, 0.2), (226, -250), (204, -130), (120, -48), (0, -34), (-120, -48), (-204, -130), (-226, -250)])
        d.form(body, IRON, 20, glint=0.2)
        with d.inside(body):
            d.path(oval(0, -30, 230, 76), glow("#ff9a5a", 0.55))
            d.gleam(smooth([(-186, -310), (-168, -322), (-176, -220), (-150, -140), (-190, -200)]), 0.18)
        d.line(smooth([(-192, RIM + 6), (-110, RIM + 38), (0, RIM + 46), (110, RIM + 38), (192, RIM + 6)], closed=False), light(IRON, 0.3), 22)
        for s in (-1, 1):
            x, y = s * 74, -216
            if eyes:
                d.form(oval(x, y, 34, 38), "#fff6da", 3, glint=0)
                d.flat(oval(x + 3, y + 4, 20, 24), "ink")
                d.flat(oval(x - 5, y - 7, 8), "white")
            else:
                d.line(line((x - 28, y), (x, y + 16), (x + 28, y)), "#fff6da", 9)
            d.path(oval(s * 128, -168, 30, 19), glow("rose", 0.8))
        d.flat(smooth([(-42, -168, 0.3), (0, -160), (42, -168, 0.3), (26, -130), (0, -120), (-26, -130)]), "#2f2858")
        d.flat(oval(0, -129, 18, 9), "rose")
        d.flat(box(10, -164, 13, 12, 3), "white")
    return draw


PICTURES = {"CauldronBack": back, "Fire1": fire(0), "Fire2": fire(1), "Fire3": fire(2), "Fire4": fire(3), "Brew": brew, "Drips": drips, "Bubble": bubble, "CauldronFront": belly(True), "CauldronBlink": belly(False)}

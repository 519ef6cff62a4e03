"""An old magic tree, which dozes until it is tapped. Its hollow has two shelves."""
import math

from colours import light, shade
from drawing import down, glow
from fairytale.land import PAPER, cut
from shapes import box, line, oval, polygon, smooth, star

BARK = "#9a6a8c"
HOLLOW = smooth([(-205, -50, 0.3), (-222, -190), (-200, -350), (-110, -430), (0, -448), (110, -430), (200, -350), (222, -190), (205, -50, 0.3)])


def crown(d):
    """The tree's leaves, behind the trunk."""
    puffs = ((0, -700, 170), (-330, -720, 190), (330, -730, 190), (-190, -900, 200), (200, -905, 205), (0, -960, 200), (-430, -600, 110), (430, -610, 115))
    for x, y, r in puffs:
        d.flat(oval(x, y, r + 9), PAPER)
    for i, (x, y, r) in enumerate(puffs):
        d.form(oval(x, y, r), ("#a98be6", "#b596ea", "#9a80dd")[i % 3], 16)
    for i in range(26):
        a, r = i * 2.4, 60 + i * 15
        x, y = math.cos(a) * r * 1.15, -790 + math.sin(a) * r * 0.55
        d.flat(smooth([(x - 15, y + 3), (x, y - 13), (x + 15, y + 3), (x, y + 9)]), ("#cdb4f5", "#8d72d2")[i % 2], 0.7)


def tree(d):
    with d.placed(scale=0.8):
        grown(d)


def grown(d):
    d.contact(0, 6, 400, 20)
    crown(d)
    trunk = smooth([(-400, 4, 0.2), (-318, -70), (-282, -240), (-270, -480), (-330, -680, 0.5), (-250, -700), (-150, -610), (0, -640), (150, -610), (250, -700), (330, -680, 0.5), (270, -480),
                    (282, -240), (318, -70), (400, 4, 0.2), (210, 2), (0, 10), (-210, 2)])
    cut(d, trunk, BARK, 18)
    with d.inside(trunk):
        for x in (-256, -232, 236, 262):
            d.line(smooth([(x, -560), (x * 1.03, -340), (x * 1.01, -180), (x * 1.2, 0)], closed=False), shade(BARK, 0.25), 9, 0.5)
    d.path(HOLLOW, light(BARK, 0.25), light(BARK, 0.25), 34)
    d.path(HOLLOW, down("#4b3564", "#6d4a78", "#8a5f80"))
    with d.inside(HOLLOW):
        d.path(oval(0, -250, 260, 240), glow("#ffc97a", 0.5))
        for x, y, r in ((-140, -370, 9), (120, -390, 7), (30, -410, 6), (-40, -180, 6), (160, -190, 7), (-170, -150, 6)):
            d.flat(star(x, y, r * 1.6, r * 0.6, 4, r=1), "butter", 0.8)
        for y in (-58, -252):
            d.form(box(-240, y, 480, 22, 8), "oak", 5)
    for x, y, r, colour in ((-306, -20, 34, "leaf"), (-270, -6, 24, "mint"), (292, -14, 32, "leaf"), (336, 0, 20, "mint")):
        d.form(oval(x, y, r, r * 0.6), colour, 4)
    for x, y in ((-318, -330), (312, -300)):
        d.form(smooth([(x - 44, y, 0.3), (x, y - 34), (x + 44, y, 0.3), (x, y + 10)]), "tangerine", 4)
        d.stamp(oval(0, 0, 5, 4), "white", [(x - 16, y - 10), (x + 6, y - 18), (x + 20, y - 6)])


def face(eyes, mouth):
    """The tree's face, above the hollow."""
    def draw(d):
        d.room(-180, -95, 360, 190)
        for s in (-1, 1):
            x = s * 96
            if eyes:
                d.form(oval(x, -14, 42, 44 * eyes), "#fff6da", 3, glint=0)
                with d.inside(oval(x, -14, 42, 44 * eyes)):
                    d.flat(oval(x, -6, 22, 25), "#3d2b4f")
                    d.flat(oval(x - 8, -16, 7), "white")
            else:
                d.line(line((x - 36, -16), (x, 4), (x + 36, -16)), "#4a2e50", 10)
            d.line(line((x - 38, -66 - eyes * 12), (x, -78 - eyes * 12), (x + 38, -66 - eyes * 12)), shade(BARK, 0.42), 13)
            d.path(oval(s * 150, 34, 34, 22), glow("coral", 0.6))
        d.form(smooth([(-26, 20), (0, -24), (26, 20), (0, 34)]), light(BARK, 0.2), 5)
        if mouth:
            d.flat(oval(0, 66, 26, 24 * mouth), "#5c2648")
        else:
            d.line(line((-40, 56), (0, 74), (40, 56)), "#4a2e50", 9)
    return draw


def lantern(lit):
    """A glowing fruit that hangs from a branch."""
    def draw(d):
        d.line(line((0, 0), (0, 70)), "#5d4a78", 5)
        if lit:
            d.path(oval(0, 110, 92), glow("butter", 0.7))
        d.form(smooth([(0, 62), (40, 84), (42, 124), (0, 160), (-42, 124), (-40, 84)]), "#ffe58a" if lit else "#e7dcf6", 5)
        d.form(smooth([(-34, 80, 0.3), (0, 54), (34, 80, 0.3), (0, 88)]), "leaf", 3)
        d.flat(star(0, 118, 17, 7, r=2), "white", 0.8)
    return draw


def owl(fold):
    """An owl that sits in the tree."""
    def draw(d):
        d.room(-60, -130, 120, 130)
        for s in (-1, 1):
            d.form(polygon([(s * 16, -110, 4), (s * 46, -134, 5), (s * 44, -88, 4)]), "#7aa7e8", 3)
        d.form(smooth([(0, -118), (46, -100), (52, -50), (30, -4), (-30, -4), (-52, -50), (-46, -100)]), "#7aa7e8", 7)
        d.flat(smooth([(0, -66), (28, -46), (22, -10), (-22, -10), (-28, -46)]), "#fff0dc")
        for s in (-1, 1):
            d.form(oval(s * 20, -84, 21), "white", 2, glint=0)
            if fold:
                d.line(line((s * 20 - 12, -84), (s * 20, -77), (s * 20 + 12, -84)), "ink", 5)
            else:
                d.flat(oval(s * 20, -82, 11), "ink")
                d.flat(oval(s * 20 - 4, -87, 4), "white")
        d.form(polygon([(-8, -72, 2), (8, -72, 2), (0, -56, 2)]), "marigold", 2)
    return draw


PICTURES = {"Tree": tree, "TreeFace1": face(0, 0), "TreeFace2": face(0.5, 0.4), "TreeFace3": face(1, 1), "Lantern": lantern(False), "LanternOn": lantern(True), "Owl": owl(False), "OwlBlink": owl(True)}

"""The animals of the lagoon: a turtle as large as an island, an octopus, and fish."""
from colours import light, mix, shade
from drawing import down, glow
from home.parts import leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star

SKIN = mix("leaf", "teal", 0.45)
SHELL = smooth([(-330, -60, 0.3), (-290, -180), (-180, -276), (0, -306), (180, -276), (290, -180), (330, -60, 0.3), (180, -24), (-180, -24)])


def turtle(d):
    """The turtle. The pivot is the middle of the shell's lower edge. Friends can sit on its back."""
    for x, y, turn, length in ((-210, -40, 200, 190), (190, -40, 158, 170)):
        with d.placed(x, y, turn):
            d.form(smooth([(-46, 10), (-74, -80), (-50, -length), (10, -length - 20), (46, -90), (40, 10)]), SKIN, 9)
    d.form(smooth([(300, -90), (392, -64, 0.3), (310, -40)]), SKIN, 5)
    d.form(SHELL, "teal", 16)
    with d.inside(SHELL):
        for x, y, rx, ry in ((0, -172, 92, 76), (-186, -140, 74, 66), (186, -140, 74, 66), (-94, -262, 74, 50), (94, -262, 74, 50), (-282, -62, 56, 50),
                             (282, -62, 56, 50), (-96, -46, 72, 44), (96, -46, 72, 44)):
            d.form(polygon([(x - rx, y, 18), (x - rx * 0.5, y - ry, 18), (x + rx * 0.5, y - ry, 18), (x + rx, y, 18), (x + rx * 0.5, y + ry, 18),
                            (x - rx * 0.5, y + ry, 18)]), mix("leaf", "butter", 0.25), 8)
    d.line(smooth([(-328, -64), (-180, -30), (180, -30), (328, -64)], closed=False), light("butter", 0.2), 22)
    for x, y, colour in ((-252, -196, "coral"), (-222, -216, "butter"), (246, -200, "rose")):
        d.form(flower(x, y, 23, 5, 0.26), colour, 3)
        d.flat(oval(x, y, 7), "cream")
    d.point("left", -90, -262)
    d.point("right", 90, -262)


def head(eyes, mouth="smile"):
    """The turtle's head, which looks to the left. The pivot is at its neck."""
    def draw(d):
        d.line(smooth([(40, 30), (-30, -10), (-70, -90)], closed=False), shade(SKIN, 0.14), 92)
        d.line(smooth([(38, 24), (-32, -14), (-72, -94)], closed=False), SKIN, 80)
        d.form(smooth([(-160, -236), (-80, -262), (-6, -222), (8, -150), (-28, -92), (-110, -80), (-196, -106), (-220, -164)]), SKIN, 11)
        for x in (-166, -98):
            d.form(oval(x, -186, 27, 29), "white", 3, glint=0)
            if eyes == "open":
                d.flat(oval(x - 5, -183, 13, 16), "ink")
                d.flat(oval(x - 10, -189, 5), "white")
            else:
                d.form(oval(x, -186, 27, 29), light(SKIN, 0.15), 3)
                d.line(line((x - 17, -182), (x, -172 if eyes == "shut" else -200), (x + 17, -182)), "ink", 6)
        d.flat(oval(-62, -142, 17, 12), "coral", 0.65)
        if mouth == "sing":
            d.flat(oval(-146, -124, 20, 23), shade("cherry", 0.5))
            d.flat(oval(-146, -112, 12, 8), "coral")
        else:
            d.line(smooth([(-190, -136), (-150, -116), (-96, -130)], closed=False), "ink", 6)
    return draw


def octopus(up):
    """An octopus that looks out of a jar on the ground of the sea."""
    def draw(d):
        y = -74 - up * 78
        for s in (-1, 1):
            d.line(smooth([(s * 20, -70), (s * 58, -92 - up * 28), (s * 84, -66 - up * 44), (s * 76, -96 - up * 50)], closed=False), "lilac", 19)
        d.form(smooth([(-52, -50, 0.4), (-58, y - 34), (-34, y - 78), (0, y - 90), (34, y - 78), (58, y - 34), (52, -50, 0.4)]), "lilac", 8)
        for s in (-1, 1):
            d.form(oval(s * 19, y - 30, 13, 15), "white", 2, glint=0)
            d.flat(oval(s * 17, y - 28, 6.5, 8), "ink")
            d.flat(oval(s * 36, y - 10, 8, 6), "rose", 0.8)
        d.line(line((-9, y - 8), (0, y - 1), (9, y - 8)), "ink", 4)
        d.form(smooth([(-52, -74, 0.2), (52, -74, 0.2), (78, -32), (48, 0, 0.4), (-48, 0, 0.4), (-78, -32)]), "brick", 8)
        d.form(box(-62, -88, 124, 20, 9), light("brick", 0.15), 4)
        d.line(smooth([(-72, -36), (-36, -28), (0, -38), (36, -28), (72, -36)], closed=False), "butter", 7)
        d.room(-92, -270, 184, 270)
    return draw


def fish(colour, stripe):
    """A fish that faces left."""
    def draw(d):
        d.form(smooth([(36, 0), (74, -30, 0.3), (64, 0), (74, 30, 0.3)]), shade(colour, 0.08), 4)
        body = smooth([(-56, 0), (-30, -30), (8, -32), (46, 0), (8, 32), (-30, 30)])
        d.form(body, colour, 5)
        with d.inside(body):
            for x in (-8, 20):
                d.line(line((x, -36), (x + 7, 0), (x, 36)), stripe, 11)
        d.flat(oval(-32, -6, 6, 7), "ink")
        d.flat(oval(-34, -9, 2.3), "white")
        d.line(line((-48, 10), (-40, 13), (-34, 9)), "ink", 3)
    return draw


def clam(open):
    """A clam on the ground of the sea. Pearls can lie in it."""
    def draw(d):
        up = 62 + open * 96
        shell = smooth([(-114, -34, 0.2), (-112, -36 - up * 0.55), (-66, -34 - up * 0.92), (0, -34 - up), (66, -34 - up * 0.92), (112, -36 - up * 0.55), (114, -34, 0.2)])
        d.form(shell, "rose", 9)
        with d.inside(shell):
            for x in (-84, -42, 0, 42, 84):
                d.line(line((x * 0.72, -30), (x, -44 - up)), light("rose", 0.4), 9, 0.8)
            if open:
                d.path(smooth([(-98, -30), (-94, -40 - up * 0.5), (0, -22 - up * 0.86), (94, -40 - up * 0.5), (98, -30)]), down(light("rose", 0.8), light("rose", 0.4)))
        d.room(-124, -206, 248, 208)
    return draw


def clam_front(d):
    edge = [(-120, -42, 0.3), (-88, -26), (-58, -40), (-30, -24), (0, -38), (30, -24), (58, -40), (88, -26), (120, -42, 0.3), (96, -8), (40, 4), (-40, 4), (-96, -8)]
    d.form(smooth(edge), "rose", 8)
    for s in (-1, 1):
        d.flat(oval(s * 34, -10, 5, 6), "ink")
    d.line(line((-9, -8), (0, -2), (9, -8)), "ink", 4)


# The rock and lighthouse are drawn this many pixels below their pivot. Objects with a higher pivot are further back.
BEHIND = 85


def rock(d):
    """The rock on which the lighthouse stands."""
    with d.placed(0, BEHIND):
        islet(d)


def islet(d):
    d.form(smooth([(-250, 210, 0.3), (-232, 60), (-160, -12), (-60, -36), (70, -40), (170, -8), (240, 70), (262, 210, 0.3)]), mix("slate", "sand", 0.45), 16)
    d.form(smooth([(-170, 4), (-60, -42), (70, -46), (176, 0), (90, 8), (0, -4), (-90, 10)]), "leaf", 6)
    for x, y, r in ((-150, 90, 30), (120, 60, 38), (30, 130, 34)):
        d.flat(oval(x, y, r, r * 0.6), mix("slate", "sand", 0.6), 0.7)
    d.form(smooth([(-300, 214, 0.2), (-240, 176), (-120, 158), (0, 172), (130, 152), (250, 178), (310, 214, 0.2)]), "#f8d79b", 6)


def lighthouse(lit):
    def draw(d):
        with d.placed(0, BEHIND):
            tower(d)

    def tower(d):
        if lit:
            d.path(oval(0, -560, 190), glow("butter", 0.75))
        body = polygon([(-66, -500, 4), (66, -500, 4), (104, 0, 8), (-104, 0, 8)])
        d.form(body, "white", 12, glint=0)
        with d.inside(body):
            for y in (-430, -240, -50):
                d.flat(polygon([(-130, y - 50), (130, y - 50), (130, y + 46), (-130, y + 46)]), "coral", 0.95)
        for y in (-336, -146):
            d.form(box(-20, y - 30, 40, 52, (20, 20, 4, 4)), "butter" if lit else "#6fcdec", 3)
        d.form(box(-86, -522, 172, 26, 9), "navy", 4)
        glass = box(-48, -606, 96, 86, 10)
        d.form(glass, "butter" if lit else "#bfeaf7", 4)
        d.form(oval(0, -560, 21), "cream" if lit else "white", 3)
        for x in (-48, 0, 48):
            d.line(line((x, -604), (x + 0.1, -522)), "navy", 6)
        d.form(smooth([(0, -684, 0.3), (58, -628), (70, -600, 0.3), (-70, -600, 0.3), (-58, -628)]), "coral", 6)
        d.form(oval(0, -688, 11), "butter", 3)
        d.form(box(-30, -82, 60, 82, (30, 30, 3, 3)), "navy", 4)
        d.form(heart(0, -44, 20), "butter", 2)
    return draw


PICTURES = {
    **{f"Clam{i}": clam(i / 4) for i in range(5)}, "ClamFront": clam_front, "Rock": rock,
    "Lighthouse": lighthouse(False), "LighthouseOn": lighthouse(True),
    "Turtle": turtle, "TurtleHead": head("open"), "TurtleBlink": head("shut"), "TurtleSing": head("glad", "sing"),
    **{f"Octopus{i}": octopus(i / 3) for i in range(4)},
    "FishOrange": fish("tangerine", "white"), "FishBlue": fish("ocean", "butter"), "FishRose": fish("rose", "white"),
}

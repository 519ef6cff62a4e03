"""The old oak: it sleeps, and laughs when it is tickled."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import box, flower, line, oval, smooth

BARK = "#a9734c"
HOLLOW = smooth([(-42, -506), (-46, -560), (0, -596), (46, -560), (42, -506), (0, -492)])
SIZE = 0.8


def grown(draw):
    """Returns a function that draws a part of the tree smaller, so that its crown fits the view."""
    def scaled(d):
        with d.placed(scale=SIZE):
            draw(d)
    return scaled


def trunk(d):
    d.contact(0, 0, 230, 14)
    # The branch on the right, from which the swing hangs.
    d.form(smooth([(60, -380), (170, -450), (330, -484), (470, -488, 0.5), (480, -460, 0.5), (350, -444), (210, -396), (100, -290)]), BARK, 9)
    d.form(smooth([(-110, -900, 0), (-96, -640), (-126, -420), (-134, -200), (-176, -60), (-250, -4, 0.2), (-120, 2), (-40, -8), (40, 4), (130, 0), (246, -4, 0.2), (172, -66), (132, -200),
                   (122, -420), (104, -640), (120, -900, 0)]), BARK, 18)
    for x, y in ((-90, -140), (92, -170), (-74, -470), (82, -440), (-64, -700), (50, -660), (0, -760)):
        d.line(smooth([(x, y - 44), (x + 9, y), (x - 4, y + 44)], closed=False), shade(BARK, 0.3), 6, 0.6)
    for x, turn in ((474, 60), (488, 96), (462, 130)):
        leaf(d, x, -472, 56, turn, "leaf")
    d.point("swing", 360, -460)


def face(eyes, mouth):
    """The face, between the roots and the hollow. The pivot is the nose."""
    def draw(d):
        dark = shade(BARK, 0.55)
        for s in (-1, 1):
            x = s * 46
            if eyes == "shut":
                d.line(line((x - 22, -44), (x, -32), (x + 22, -44)), dark, 7)
            elif eyes == "glad":
                d.line(line((x - 22, -38), (x, -62), (x + 22, -38)), dark, 8)
            else:
                d.form(oval(x, -46, 23, 25), "#fff9e8", 3, glint=0)
                d.flat(oval(x + 2, -43, 12, 14), "ink")
                d.flat(oval(x - 2, -50, 4.5), "white")
            d.form(smooth([(x - 28, -82), (x, -98 - (10 if eyes != "shut" else 0)), (x + 28, -82), (x, -78)]), "#7fb54f", 3)
            d.path(oval(s * 72, 2, 21, 15), "#ff9d7c", opacity=0.5)
        d.form(smooth([(-20, 8), (-16, -22), (0, -30), (16, -22), (20, 8), (0, 18)]), light(BARK, 0.22), 5)
        if mouth == "laugh":
            d.flat(smooth([(-58, 30, 0.3), (0, 40), (58, 30, 0.3), (42, 78), (0, 92), (-42, 78)]), "#572a35")
            d.form(smooth([(-30, 78), (0, 62), (30, 78), (0, 90)]), "rose", 3)
        elif mouth == "yawn":
            d.flat(oval(0, 58, 25, 31), "#572a35")
            d.form(oval(0, 74, 15, 11), "rose", 2)
        else:
            d.line(line((-38, 40), (0, 58), (38, 40)), dark, 7)
        d.room(-104, -120, 208, 220)
    return draw


def crown(d):
    """The tree's crown, over the trunk's upper end. The pivot is there."""
    tones = (("#5fa653", ((-420, -70, 140), (-280, -20, 130), (-120, 0, 130), (60, 6, 130), (240, -16, 134), (410, -66, 140), (-340, -220, 150), (350, -220, 150))),
             ("#79c257", ((-360, -150, 140), (-190, -110, 140), (0, -96, 146), (190, -112, 140), (360, -156, 136), (-230, -270, 140), (230, -270, 140), (0, -300, 150))),
             ("#a2da74", ((-260, -232, 104), (-90, -212, 104), (100, -222, 104), (270, -236, 98), (-120, -350, 92), (80, -356, 92))))
    for colour, clumps in tones:
        for x, y, r in clumps:
            d.form(flower(x, y, r, 9, 0.1), colour, 10, glint=0.1)


def acorn(d, x=0, y=0):
    d.form(smooth([(x - 15, y), (x + 15, y), (x + 11, y + 24), (x, y + 34, 0.4), (x - 11, y + 24)]), "marigold", 3)
    d.form(smooth([(x - 20, y + 4), (x - 14, y - 13), (x, y - 18), (x + 14, y - 13), (x + 20, y + 4), (x, y + 8)]), "walnut", 3)


def squirrel(step):
    """A squirrel that looks out of the hollow, high in the trunk."""
    def draw(d):
        d.path(HOLLOW, None, light(BARK, 0.28), 16)
        d.path(HOLLOW, down("#3f2739", "#6a4036"))
        rise = (120, 52, 18, 0)[step]
        with d.inside(HOLLOW):
            with d.placed(0, rise):
                d.form(smooth([(22, -500), (52, -540), (46, -588), (26, -574), (28, -530)]), "#d9773c", 4)
                for s in (-1, 1):
                    d.form(smooth([(s * 12, -560), (s * 24, -588, 0.4), (s * 28, -556)]), "#e2864a", 2)
                d.form(oval(0, -536, 31, 30), "#e2864a", 5)
                d.form(smooth([(-18, -530), (0, -540), (18, -530), (12, -512), (-12, -512)]), "#fff0dc", 2)
                for s in (-1, 1):
                    d.flat(oval(s * 12, -544, 5, 6), "ink")
                    d.flat(oval(s * 12 - 1.5, -546, 1.9), "white")
                d.flat(oval(0, -531, 4, 3), "ink")
                acorn(d, 0, -510)
        d.room(-56, -606, 112, 124)
    return draw


def swing(d):
    """The swing: a board on two ropes, with flowers. The pivot is where it hangs."""
    for x in (-48, 48):
        d.line(line((x * 0.8, 0), (x, 280)), "#f2dfbb", 8)
        for y in (84, 190):
            d.form(flower(x * 0.9, y, 14, 5, 0.3), "coral", 2)
            d.flat(oval(x * 0.9, y, 4), "butter")
    d.form(box(-66, 274, 132, 20, 8), "cherry", 5)


PICTURES = {"Oak": grown(trunk), "OakCrown": grown(crown), "OakSleeps": grown(face("shut", "smile")), "OakYawns": grown(face("shut", "yawn")),
            "OakLooks": grown(face("open", "smile")), "OakLaughs": grown(face("glad", "laugh")),
            "Squirrel1": grown(squirrel(0)), "Squirrel2": grown(squirrel(1)), "Squirrel3": grown(squirrel(2)), "Squirrel4": grown(squirrel(3)), "OakSwing": swing, "Acorn": acorn}

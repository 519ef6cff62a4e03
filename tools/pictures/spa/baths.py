"""Two animals that are tubs: a frog full of warm water, and a hippo full of mud."""
from colours import light, shade
from drawing import down
from shapes import box, flower, line, oval, smooth

FROG, BELLY = "#6fca83", "#d5f2b4"
HIPPO = "#a997d8"


# --- The frog, 6.8 units wide. Friends sit between its back and its belly.

def frog(d):
    """The frog's back with the water. Its head is a separate picture."""
    d.contact(0, 0, 330, 13)
    for s in (-1, 1):
        d.form(smooth([(s * 210, -150), (s * 316, -196), (s * 350, -116), (s * 318, -20), (s * 210, -10)]), shade(FROG, 0.12), 8)
    d.form(smooth([(-252, -170), (-170, -290), (0, -330), (170, -290), (252, -170), (230, -60), (-230, -60)]), FROG, 10)
    tub = smooth([(-250, -150), (-200, -216), (0, -236), (200, -216), (250, -150), (200, -84), (-200, -84)])
    d.path(tub, None, shade(FROG, 0.2), 10)
    d.path(tub, down("#57b9d6", "#8fe0ec"))
    for x, y, wide in ((-120, -190, 30), (40, -206, 38), (150, -176, 24)):
        d.line(line((x - wide, y), (x, y - 5), (x + wide, y)), "white", 5, 0.6)


def frog_front(d):
    """The frog's belly, its hands on the rim, and the foam above them."""
    shape = smooth([(-262, -138, 0.3), (-130, -118), (0, -112), (130, -118), (262, -138, 0.3), (268, -70), (206, -8), (0, 4), (-206, -8), (-268, -70)])
    for x, y, r in ((-226, -142, 24), (-190, -138, 28), (-150, -130, 25), (-112, -128, 30), (-66, -122, 27), (-26, -122, 31), (20, -120, 27), (62, -124, 30), (108, -126, 27),
                    (150, -132, 30), (194, -138, 26), (228, -142, 23)):
        d.form(oval(x, y, r, r * 0.8), "white", 5, glint=0)
    d.form(shape, FROG, 12)
    d.flat(smooth([(-190, -96), (0, -84), (190, -96), (176, -30), (0, -4), (-176, -30)]), BELLY)
    d.flat(oval(0, -42, 7), shade(BELLY, 0.2))
    for s in (-1, 1):
        d.form(smooth([(s * 190, 0, 0.3), (s * 196, -52), (s * 262, -76), (s * 326, -40), (s * 330, 0, 0.3)]), FROG, 7)
        for x in (206, 252, 298):
            d.form(oval(s * x, -2, 25, 13), light(FROG, 0.25), 3)
        d.form(smooth([(s * 282, -150), (s * 250, -178), (s * 196, -166), (s * 200, -142), (s * 256, -118)]), FROG, 6)
        for x, y in ((178, -166), (186, -146), (204, -130)):
            d.form(oval(s * x, y, 16, 12), light(FROG, 0.25), 3)


def frog_head(eyes, cheeks, mouth):
    """The frog's head. The pivot is the chin. It opens its eyes, fills its cheeks and blows."""
    def draw(d):
        d.room(-250, -300, 500, 320)
        for s in (-1, 1):
            if cheeks:
                d.form(oval(s * 150, -66, 40 + cheeks * 16, 36 + cheeks * 11), light(FROG, 0.2), 5)
        d.form(smooth([(0, 8), (-110, -4), (-182, -62), (-160, -142), (-80, -184), (80, -184), (160, -142), (182, -62), (110, -4)]), FROG, 10)
        d.flat(smooth([(0, 0), (-104, -10), (-150, -52), (0, -66), (150, -52), (104, -10)]), BELLY)
        for s in (-1, 1):
            d.form(oval(s * 88, -184, 54, 54), FROG, 6)
            if eyes:
                d.form(oval(s * 88, -190, 38), "white", 3, glint=0)
                d.flat(oval(s * 84, -188, 20, 24), "ink")
                d.flat(oval(s * 84 - 7, -198, 7), "white")
            else:
                d.line(line((s * 88 - 30, -184), (s * 88, -166), (s * 88 + 30, -184)), shade(FROG, 0.55), 8)
            d.flat(oval(s * 126, -92, 25, 17), "rose", 0.6)
            d.flat(oval(s * 16, -116, 5), shade(FROG, 0.4))
        if mouth:
            d.flat(oval(0, -58, 20 + mouth * 4, 16 + mouth * 7), "#7a2f52")
        else:
            d.line(smooth([(-104, -76), (-58, -50), (0, -42), (58, -50), (104, -76)], closed=False), shade(FROG, 0.55), 7)
        # A water lily as its hat.
        for turn, colour in ((-64, "#f79fc0"), (64, "#f79fc0"), (-34, "#fbc4da"), (34, "#fbc4da"), (0, "#fff2f6")):
            with d.placed(0, -176, turn=turn):
                d.form(smooth([(0, 6, 0.2), (-19, -30), (0, -70, 0.2), (19, -30)]), colour, 3)
    return draw


# --- The hippo, 6.6 units wide, with its head at the right end

def hippo(d):
    d.contact(0, 0, 320, 13)
    d.form(smooth([(-300, -136), (-336, -172), (-346, -214), (-322, -210), (-296, -166)]), HIPPO, 4)
    d.form(smooth([(-312, -120), (-280, -216), (-130, -262), (60, -262), (200, -230), (250, -120), (180, -40), (-240, -40)]), HIPPO, 10)
    tub = smooth([(-270, -140), (-220, -198), (-40, -222), (130, -204), (190, -140), (130, -84), (-210, -84)])
    d.path(tub, None, shade(HIPPO, 0.25), 10)
    d.path(tub, down("#8a5a44", "#b07c58"))
    for x, y, wide in ((-150, -176, 30), (10, -190, 34), (110, -166, 20)):
        d.line(line((x - wide, y), (x, y - 5), (x + wide, y)), "#d3a27a", 6, 0.8)


def hippo_front(d):
    for x, y, r in ((-238, -132, 25), (-190, -126, 31), (-140, -122, 26), (-86, -120, 32), (-30, -118, 27), (26, -120, 32), (80, -124, 27), (128, -130, 30), (170, -138, 22)):
        d.form(oval(x, y, r, r * 0.72), "#b07c58", 5)
    shape = smooth([(-306, -142, 0.3), (-170, -112), (-40, -106), (100, -114), (214, -146, 0.3), (250, -60), (180, -14), (-60, -2), (-250, -14), (-318, -76)])
    d.form(shape, HIPPO, 12)
    for x in (-238, 150):
        d.form(box(x - 46, -54, 92, 56, (26, 26, 12, 12)), HIPPO, 6)
        for dx in (-26, 0, 26):
            d.flat(oval(x + dx, -4, 11, 8), "#f3eefc")
    for x, y, wide in ((-170, -112, 11), (-60, -104, 9), (60, -110, 12)):      # mud that runs over the rim
        d.form(smooth([(x - wide, y - 10, 0.3), (x + wide, y - 10, 0.3), (x + wide * 0.8, y + 26), (x, y + 42), (x - wide * 0.8, y + 26)]), "#b07c58", 3)
    d.flat(flower(-20, -50, 25, 5, 0.3), "#cdbff0")
    d.flat(oval(-20, -50, 9), "butter")


def hippo_head(step):
    """The hippo's head. The pivot is below the chin. At `step` 0 it dozes; then it opens its mouth."""
    def draw(d):
        d.room(-190, -360, 380, 370)
        for s in (-1, 1):
            d.form(oval(s * 84 + 10, -314, 27, 30), HIPPO, 4)
            d.flat(oval(s * 84 + 10, -312, 14, 16), "rose")
        d.form(smooth([(-112, -210), (-90, -306), (10, -330), (112, -306), (132, -210), (100, -130), (-80, -130)]), HIPPO, 9)
        gap = step * 15
        if step:
            d.flat(smooth([(-118, -122), (10, -136), (138, -122), (122, -50 + gap * 0.4), (10, -26 + gap * 0.4), (-102, -50 + gap * 0.4)]), "#7a2f52")
            d.flat(oval(10, -44 + gap * 0.4, 60, 18 + gap * 0.2), "#ef7d95")
            d.form(smooth([(-118, -76 + gap, 0.3), (10, -52 + gap), (138, -76 + gap, 0.3), (110, -16 + gap * 0.3), (10, 2 + gap * 0.3), (-92, -16 + gap * 0.3)]), light(HIPPO, 0.12), 6)
            for s in (-1, 1):
                d.form(box(s * 66 - 3, -92 + gap, 26, 32, (8, 8, 3, 3)), "white", 2, glint=0)
        snout = smooth([(-146, -112 - gap * 0.4), (-120, -186 - gap * 0.4), (10, -206 - gap * 0.4), (140, -186 - gap * 0.4), (166, -112 - gap * 0.4), (110, -72 - gap * 0.5), (10, -66 - gap * 0.5),
                        (-90, -72 - gap * 0.5)])
        if not step:
            d.form(smooth([(-110, -90), (130, -90), (104, -18), (10, 2), (-84, -18)]), light(HIPPO, 0.08), 6)
        d.form(snout, light(HIPPO, 0.2), 8)
        for s in (-1, 1):
            d.flat(oval(s * 52 + 10, -156 - gap * 0.4, 13, 10), shade(HIPPO, 0.45))
            d.flat(oval(s * 108 + 10, -118 - gap * 0.4, 22, 15), "rose", 0.55)
            if step:
                d.form(oval(s * 44 + 10, -246, 22, 25), "white", 2, glint=0)
                d.flat(oval(s * 44 + 8, -243, 12, 15), "ink")
                d.flat(oval(s * 44 + 4, -250, 4.5), "white")
            else:
                d.line(line((s * 44 - 12, -246), (s * 44 + 10, -234), (s * 44 + 32, -246)), shade(HIPPO, 0.6), 7)
        # A towel around its head.
        d.form(smooth([(-98, -276, 0.4), (-78, -336), (10, -362), (98, -336), (118, -276, 0.4), (10, -306)]), "#ffeeb0", 6)
        d.line(smooth([(-60, -296), (-20, -334), (44, -348)], closed=False), shade("#ffeeb0", 0.14), 5)
        d.line(smooth([(0, -304), (46, -318), (90, -314)], closed=False), shade("#ffeeb0", 0.14), 5)
    return draw


PICTURES = {"Frog": frog, "FrogFront": frog_front, "FrogHead1": frog_head(False, 0, 0), "FrogHead2": frog_head(True, 0, 0), "FrogHead3": frog_head(True, 2, 0),
            "FrogHead4": frog_head(True, 1, 1), "FrogHead5": frog_head(True, 0, 2), "Hippo": hippo, "HippoFront": hippo_front}
PICTURES |= {f"HippoHead{step + 1}": hippo_head(step) for step in range(4)}

"""An escalator to the next floor, which is 9 units further right and 12 units higher than the pivot. Its pictures lie one over
the other, and the riders are between Steps and Front."""
from colours import light
from drawing import down
from shapes import box, line, oval, polygon, smooth

WIDE, HIGH, STEPS = 900, 1200, 20
RUN, RISE = WIDE / STEPS, HIGH / STEPS


def band(low, high):
    """Returns the outline of a band along the whole escalator, from `low` to `high` above the steps. Its ends are level."""
    return polygon([(-110, -high), (0, -high, 40), (WIDE, -HIGH - high, 40), (WIDE + 110, -HIGH - high),
                    (WIDE + 110, -HIGH - low), (WIDE + 20, -HIGH - low, 40), (20, -low, 40), (-110, -low)])


def back(d):
    d.path(band(0, 104), "#dff4fb", opacity=0.4)
    d.line(smooth([(-96, -104), (-4, -106), (WIDE * 0.5, -HIGH * 0.5 - 106), (WIDE - 4, -HIGH - 106), (WIDE + 96, -HIGH - 106)], closed=False, pull=0.15), "slate", 15)
    d.path(band(-84, 6), down(light("stone", 0.4), "stone"))


def steps(d):
    """The steps. The game shifts them upwards by up to one step. The lowest step, below the floor, then fills the gap."""
    for i in range(STEPS):
        x, y = i * RUN - RUN, -i * RISE + RISE
        d.path(box(x, y - RISE, RUN + 1, RISE), down("#8088aa", "#5f678b"))
        d.path(box(x - 3, y - RISE - 5, RUN + 6, 12, 3), "#ffd968")
        for k in range(4):
            d.line(line((x + 6 + k * 11, y - RISE + 14), (x + 6.1 + k * 11, y - 4)), "#4d5479", 2.4)


def front(d):
    d.form(band(-110, -14), "white", 8, glint=0)
    d.line(smooth([(-90, 60), (10, 58), (WIDE * 0.5, -HIGH * 0.5 + 60), (WIDE + 12, -HIGH + 60), (WIDE + 90, -HIGH + 60)], closed=False, pull=0.1), "coral", 14)
    glass = band(-14, 88)
    d.path(glass, "#e9faff", opacity=0.3)
    with d.inside(glass):
        for i in range(1, 9):
            x, y = i * 105, -i * 140
            d.line(line((x - 20, y + 6), (x + 26, y - 80)), "white", 12, 0.45)
    d.line(smooth([(-98, -90), (-4, -92), (WIDE * 0.5, -HIGH * 0.5 - 92), (WIDE - 4, -HIGH - 92), (WIDE + 98, -HIGH - 92)], closed=False, pull=0.15), "navy", 18)
    d.line(smooth([(-92, -95), (-4, -97), (WIDE * 0.5, -HIGH * 0.5 - 97), (WIDE - 4, -HIGH - 97), (WIDE + 92, -HIGH - 97)], closed=False, pull=0.15), "white", 4, 0.4)


def landing(d):
    """The escalator's upper end, which shows above the edge of the next floor. Friends step on here to go down."""
    glass = polygon([(-52, -2, 4), (6, -78, 14), (104, -78, 22), (104, -2, 4)])
    d.path(glass, down("#e6f8fd", "#b9e2ee"), opacity=0.82)
    with d.inside(glass):
        for x in (10, 54):
            d.line(line((x, 0), (x + 52, -84)), "white", 12, 0.55)
    d.form(box(-62, -20, 182, 20, 6), "white", 4, glint=0)
    d.line(line((-54, -10), (112, -9.9)), "coral", 6)
    d.line(smooth([(-66, -10), (-30, -56), (2, -92), (50, -96), (98, -92), (120, -62), (112, -24)], closed=False), "navy", 18)
    d.line(smooth([(-56, -30), (-28, -62), (4, -97), (50, -101), (96, -97)], closed=False), "white", 4, 0.4)
    # The sign with an arrow down the steps.
    d.line(line((146, -4), (146.1, -190)), "slate", 10)
    d.form(oval(146, -214, 50), "teal", 5)
    d.path(oval(146, -214, 50), None, "white", 7)
    d.line(line((118, -232), (134, -232)) + line((134, -232), (134, -216)) + line((134, -216), (150, -216)) + line((150, -216), (150, -200)) + line((150, -200), (168, -200)), "white", 8)
    d.flat(polygon([(140, -184, 3), (164, -184, 3), (152, -170, 3)]), "butter")


def arrow(d):
    d.form(polygon([(0, -60, 12), (56, 4, 12), (24, 4, 5), (24, 54, 10), (-24, 54, 10), (-24, 4, 5), (-56, 4, 12)]), "leaf", 7)
    d.path(polygon([(0, -60, 12), (56, 4, 12), (24, 4, 5), (24, 54, 10), (-24, 54, 10), (-24, 4, 5), (-56, 4, 12)]), None, "white", 8)


PICTURES = {"EscalatorBack": back, "EscalatorSteps": steps, "EscalatorFront": front, "EscalatorLanding": landing, "EscalatorArrow": arrow}

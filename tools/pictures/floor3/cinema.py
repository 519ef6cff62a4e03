"""The big entrance of the cinema: a theatre's front, two door leaves that slide apart, and two signs that turn."""
import math

from colours import light
from drawing import down, glow
from floor3.parts import GOLD, lamp_row
from home.parts import gleams
from shapes import box, line, oval, polygon, smooth, star

WIDE, HIGH = 1000, 560
OPEN, TALL = 220, 430          # half the doorway's width, and its height, in pixels
WINE = "#a8345a"


def poster(d, x, colour, draw):
    d.form(box(x - 82, -352, 164, 236, 10), GOLD, 5)
    d.path(box(x - 70, -340, 140, 212, 5), down(light(colour, 0.35), colour))
    draw(d, x)


def whale(d, x):
    d.form(smooth([(x - 52, -216), (x - 20, -252), (x + 30, -246), (x + 48, -214), (x + 20, -188), (x - 34, -190)]), "ocean", 5)
    d.form(smooth([(x - 48, -218, 0), (x - 66, -254), (x - 38, -242, 0)]), "ocean", 2)
    d.flat(oval(x + 26, -220, 4.5), "ink")
    d.line(smooth([(x + 6, -252), (x, -284), (x - 16, -292)], closed=False), "white", 6)
    d.line(smooth([(x + 6, -252), (x + 12, -284), (x + 28, -292)], closed=False), "white", 6)


def rocket(d, x):
    with d.placed(x, -226, 24):
        for s in (-1, 1):
            d.form(polygon([(s * 12, 10, 2), (s * 34, 44, 5), (s * 12, 36, 2)]), "cherry", 3)
        d.form(smooth([(0, -66, 0.3), (24, -20), (20, 38, 0.3), (-20, 38, 0.3), (-24, -20)]), "white", 5)
        d.form(oval(0, -12, 11), "sky", 3)
        d.form(smooth([(-12, 42), (12, 42), (0, 72, 0)]), "marigold", 3)


def front(d):
    """The entrance without its door leaves. The pivot is the middle of its lower edge."""
    d.contact(0, 0, WIDE / 2, 12)
    d.form(box(-WIDE / 2, -HIGH, WIDE, HIGH, (30, 30, 4, 4)), WINE, 9)
    for x in (-478, 478, -240, 240):
        d.form(box(x - 18, -HIGH + 60, 36, HIGH - 60, 6), light(WINE, 0.22), 5)
        d.form(box(x - 24, -34, 48, 34, 5), GOLD, 4)
    poster(d, -360, "#6d8fe0", whale)
    poster(d, 360, "#7a58b8", rocket)
    # The foyer: a lit carpet that leads into the dark.
    doorway = box(-OPEN, -TALL, OPEN * 2, TALL, (26, 26, 0, 0))
    d.path(doorway, down("#2b1f46", "#4c2a55"))
    with d.inside(doorway):
        d.path(polygon([(-60, -190), (60, -190), (190, 0), (-190, 0)]), down("#b33b5e", "#e0627a"))
        d.path(box(-92, -330, 184, 116, 8), "#9fdcf5")
        d.path(oval(0, -270, 190, 130), glow("#bfeaff", 0.55))
        d.flat(star(0, -270, 36, 16, 5, r=4), "butter")
        for s in (-1, 1):
            d.form(smooth([(s * 220, -440, 0), (s * 120, -440, 0), (s * 140, -250), (s * 190, -120), (s * 196, 0, 0), (s * 220, 0, 0)]), "#d0466a", 7)
            d.line(line((s * 150, -205), (s * 200, -190)), GOLD, 10)
    d.path(doorway, None, GOLD, 13)
    # The marquee above the entrance, with its bulbs.
    d.form(box(-WIDE / 2 - 22, -HIGH - 12, WIDE + 44, 118, 26), "#5d2a70", 8)
    d.path(box(-WIDE / 2 - 10, -HIGH, WIDE + 20, 94, 20), None, GOLD, 7)
    lamp_row(d, -WIDE / 2, -HIGH + 18, WIDE, 20, 9)
    lamp_row(d, -WIDE / 2, -HIGH + 76, WIDE, 20, 9)
    d.point("door", 0, 0)
    d.point("sign", 0, -HIGH + 20)


def leaf(d):
    """A door leaf that hangs from a rail, 2.2 units wide. The pivot is the middle of its lower edge."""
    w = OPEN / 2
    body = box(-w - 1, -TALL - 2, w * 2 + 2, TALL, 5)
    d.form(body, "#8e2348", 7)
    d.path(box(-w + 14, -TALL + 20, w * 2 - 28, TALL - 36, 8), None, GOLD, 5)
    pane = oval(0, -290, 56)
    d.path(pane, down("#ffe7a8", "#ffc873"))
    gleams(d, pane, -36, -330, 70, 0.5)
    d.path(pane, None, GOLD, 9)
    d.form(star(0, -120, 40, 18, 5, r=4), GOLD, 4)


def reel(d):
    """The sign with a film reel, which turns around its middle."""
    d.form(oval(0, 0, 82), "#7ed3e8", 7)
    d.path(oval(0, 0, 82), None, "white", 7)
    for i in range(5):
        a = math.radians(i * 72 - 90)
        d.flat(oval(math.cos(a) * 46, math.sin(a) * 46, 20), ("#2f3a6b", "#ff9a6a")[i == 0])
    d.form(oval(0, 0, 14), GOLD, 3)


def sun_star(d):
    d.form(star(0, 0, 92, 52, 8, r=9), "#ffcf56", 7)
    d.form(oval(0, 0, 42), "#fff3c4", 4)
    for s in (-1, 1):
        d.flat(oval(s * 14, -5, 5, 6.5), "ink")
        d.flat(oval(s * 25, 7, 6, 4), "coral", 0.6)
    d.line(line((-9, 12), (0, 18), (9, 12)), "ink", 4)


PICTURES = {"CinemaFront": front, "CinemaLeaf": leaf, "SignReel": reel, "SignStar": sun_star}
MIDDLE = {"SignReel", "SignStar"}

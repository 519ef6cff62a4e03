"""Things that belong to the street."""
from colours import light, shade
from shapes import box, heart, line, oval, smooth


def basketball(d):
    ball = oval(0, -27, 27)
    d.form(ball, "tangerine", 6)
    with d.inside(ball):
        for way in (line((-30, -27), (30, -26.9)), line((0, -56), (0.1, 2)), smooth([(-20, -54), (-9, -27), (-20, 0)], closed=False),
                    smooth([(20, -54), (9, -27), (20, 0)], closed=False)):
            d.line(way, shade("tangerine", 0.5), 3.4)
    d.gleam(oval(-11, -39, 5, 4), 0.5)


def scooter(d):
    """A scooter that heads to the right, without its wheels."""
    d.line(line((48, -14), (76, -116)), "slate", 9)
    d.line(line((60, -120), (92, -112)), "coral", 12)
    d.form(box(-66, -30, 122, 15, 7), "teal", 4)
    d.line(line((-44, -27), (34, -26.9)), light("teal", 0.4), 4)
    d.form(smooth([(-72, -34), (-60, -40), (-38, -30), (-60, -26)]), "marigold", 3)
    d.form(heart(69, -88, 24), "rose", 2)
    d.point("seat", -6, -29)


def scooter_wheel(d):
    d.form(oval(0, 0, 16), "ink", 2)
    d.form(oval(0, 0, 9), "butter", 2)
    d.flat(box(-1.5, -8, 3, 16, 1), "tangerine")


PICTURES = {"Basketball": basketball, "Scooter": scooter, "ScooterWheel": scooter_wheel}

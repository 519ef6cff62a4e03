"""The open patrol car, for two friends. All pivots are on the street below its middle."""
from colours import light, shade
from drawing import down, glow
from police.parts import BLUE, GOLD, NAVY, badge, ribbon
from shapes import box, line, oval, polygon, smooth

WHITE = "#fdfaf4"


def back(d):
    """The parts behind the friends in the car: seats, the roll bar and the windscreen."""
    d.contact(0, 0, 360, 14)
    d.path(smooth([(-262, -190, 0), (-262, -370), (-216, -424, 0.5), (196, -424, 0.5), (256, -350), (296, -190, 0)], closed=False), None, "#7d8cc0", 20)
    d.path(smooth([(-268, -190, 0), (-268, -370), (-218, -430, 0.5), (196, -430, 0.5)], closed=False), None, "#c5cff0", 6)
    d.path(polygon([(206, -408, 12), (226, -398, 8), (292, -206, 6), (216, -206, 6)]), down(("#bfe9fb", 0.75), ("#e9f9ff", 0.55)))
    d.flat(box(-280, -240, 560, 120, 30), "#4a4377")
    for x, colour in ((-150, "coral"), (66, "coral")):
        d.form(box(x - 92, -322, 172, 196, (40, 40, 14, 14)), colour, 9)
        d.form(box(x - 92, -150, 190, 44, 16), light(colour, 0.15), 6)


def front(d):
    """The car's body, which hides the friends' laps."""
    body = smooth([(-352, -60, 0.2), (-362, -140), (-340, -206, 0.3), (-250, -218, 0.2), (-100, -190), (120, -190), (216, -216, 0.2), (318, -196), (372, -140), (372, -60, 0.2), (0, -40)])
    d.form(body, WHITE, 14)
    with d.inside(body):
        d.path(box(-400, -66, 800, 60), down(BLUE, NAVY))
        ribbon(d, -384, -118, 800, 26)
        d.line(line((-20, -196), (-20.1, -64)), "#d5dcee", 5)
        d.flat(oval(-340, -160, 24, 20), "cherry")
    d.line(line((-250, -214), (-100, -188), (118, -188), (212, -214)), "#c3cdea", 8)
    d.form(box(-64, -166, 38, 11, 5), "#b9c4e8", 2)
    d.path(oval(368, -158, 60), glow("#fff2b8", 0.9))
    d.form(oval(344, -158, 23, 27), "#fff8d8", 4, glint=0)
    d.form(box(-384, -72, 60, 28, 12), "#b9c4e8", 4)
    d.form(box(326, -72, 64, 28, 12), "#b9c4e8", 4)
    badge(d, 96, -140, 42)
    for x in (-226, 226):
        d.flat(oval(x, -56, 76, 74), "#2d3f74")


def wheel(d):
    """A wheel. The pivot is its middle, around which it turns."""
    d.form(oval(0, 0, 64), "ink", 7)
    d.form(oval(0, 0, 39), "#dfe6f8", 5)
    for i in range(5):
        with d.placed(0, 0, i * 72):
            d.flat(oval(0, -22, 7), "#8e9dd0")
    d.flat(oval(0, 0, 11), GOLD)


def siren(left, right):
    """The siren on the bar above the friends' heads. The pivot is the middle of its lower edge."""
    def draw(d):
        d.room(-200, -150, 400, 175)
        for x, colour, lit in ((-56, "#4aa3f0", left), (56, "#ff6f6a", right)):
            if lit:
                d.path(oval(x, -34, 138, 108), glow(colour, 0.85))
            d.form(box(x - 54, -62, 108, 62, (30, 30, 4, 4)), ("#a5e9ff" if colour[1] == "4" else "#ffb09c") if lit else shade(colour, 0.05), 6)
            d.gleam(oval(x - 26, -42, 7, 12), 0.8)
        d.form(box(-124, -8, 248, 22, 9), NAVY, 4)
    return draw


PICTURES = {"CarBack": back, "CarFront": front, "Wheel": wheel, "Siren": siren(False, False), "SirenLeft": siren(True, False), "SirenRight": siren(False, True)}
MIDDLE = ()

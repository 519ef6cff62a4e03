"""The ride around the sun: friends sit in four planets. The wheel and the seats have their pivot where they turn."""
import math

from colours import light, shade
from drawing import glow
from school.building import pencil
from shapes import box, line, oval, smooth, star

REACH = 280


def stand(d):
    """The stand. The axle is 4.3 units above the floor."""
    d.contact(0, 0, 250, 12)
    for s in (-1, 1):
        with d.placed(s * 186, -26, -s * 22.5):
            pencil(d, 0, 0, 440, 44, "lilac" if s < 0 else "teal")
    d.form(box(-236, -34, 472, 36, 14), "ocean", 6)
    for i, colour in enumerate(("butter", "coral", "butter", "coral", "butter")):
        d.form(star(-160 + i * 80, -17, 13, 6, r=2), colour, 1)


def wheel(d):
    d.room(-REACH, -REACH, REACH * 2, REACH * 2)
    d.path(oval(0, 0, REACH), None, "#7f8fd0", 12)
    d.path(oval(0, 0, REACH - 2), None, "#c8d2f6", 4)
    for turn in range(0, 180, 90):
        a = math.radians(turn)
        x, y = math.cos(a) * REACH, math.sin(a) * REACH
        d.line(line((-x, -y), (x, y + 0.1)), "#7f8fd0", 19)
        d.line(line((-x, -y - 3), (x, y - 2.9)), "#c8d2f6", 5)
    for k in range(16):
        a = math.radians(k * 22.5 + 11.25)
        d.form(star(math.cos(a) * REACH, math.sin(a) * REACH, 19, 9, r=2), "butter", 2)
    for k in range(12):
        a = math.radians(k * 30)
        with d.placed(math.cos(a) * 96, math.sin(a) * 96, k * 30 + 90):
            d.form(smooth([(-22, 10, 0), (0, -48, 0.2), (22, 10, 0)]), "tangerine" if k % 2 else "marigold", 4)


def sun(d):
    """The sun in the middle. Its face stays upright while everything else turns."""
    d.path(oval(0, 0, 150), glow("#ffe9a0", 0.5))
    d.form(oval(0, 0, 96), "butter", 9, glint=0.4)
    for s in (-1, 1):
        d.flat(oval(s * 34, -12, 10, 13), "ink")
        d.flat(oval(s * 34 - 3, -17, 4), "white")
        d.flat(oval(s * 56, 16, 15, 10), "coral", 0.55)
    d.line(line((-22, 22), (0, 40), (22, 22)), "ink", 6)


def seat_back(colour):
    def draw(d):
        d.room(-90, -40, 180, 90)
        d.flat(oval(0, -12, 82, 24), shade(colour, 0.45))
        d.point("seat", 0, 0)
    return draw


def bowl(d, colour):
    shape = smooth([(-86, -14, 0.2), (0, 4), (86, -14, 0.2), (72, 44), (30, 72), (-30, 72), (-72, 44)])
    d.form(shape, colour, 8)
    return shape


def saturn(d):
    bowl(d, "marigold")
    d.path(oval(0, 26, 116, 17), None, "coral", 13)
    d.path(smooth([(-74, 4, 0.2), (0, 18), (74, 4, 0.2), (70, 24), (0, 32), (-70, 24)]), light("marigold", 0.2))


def earth(d):
    shape = bowl(d, "sky")
    with d.inside(shape):
        d.flat(smooth([(-70, 10), (-30, 4), (-16, 30), (-40, 54), (-66, 40)]), "leaf")
        d.flat(smooth([(10, 14), (48, 0), (76, 18), (54, 44), (26, 40)]), "leaf")
        d.flat(oval(0, 66, 22, 8), "white")


def moon(d):
    shape = bowl(d, "#e8e4f2")
    with d.inside(shape):
        for x, y, r in ((-46, 20, 14), (10, 40, 18), (50, 16, 11), (-16, 62, 9)):
            d.flat(oval(x, y, r, r * 0.8), "#c6c0dc")


def saucer(d):
    shape = bowl(d, "rose")
    with d.inside(shape):
        for y in (16, 46):
            d.line(line((-90, y - 8), (0, y + 10), (90, y - 8)), "#ffe0e6", 11)


PICTURES = {"RideStand": stand, "RideWheel": wheel, "RideSun": sun, "Saturn": saturn, "Earth": earth, "Moon": moon, "Pluto": saucer}
PICTURES |= {f"{name}Back": seat_back(colour) for name, colour in (("Saturn", "marigold"), ("Earth", "sky"), ("Moon", "stone"), ("Pluto", "rose"))}

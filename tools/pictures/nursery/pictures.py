"""Things for small children and patients: a pram, plasters, and the spot that hurts."""
import patterns
from colours import shade
from drawing import drawn
from nursery import toys
from shapes import box, heart, line, oval, smooth


def pram(d):
    """The pram's hood and far side. The near side is a separate picture and hides the lower half of the child in the pram."""
    hood = smooth([(-74, -62, 0), (-88, -120), (-62, -176), (-8, -196), (26, -186, 0.3), (4, -120), (2, -62, 0)])
    d.form(hood, shade("teal", 0.1), 5)
    with d.inside(hood):
        for x in (-56, -24, 8):
            d.line(line((-30, -62), (x - 8, -130), (x, -204)), shade("teal", 0.3), 3)
    d.form(box(-62, -84, 132, 40, 8), "#2f5d63", 3, glint=0)
    d.point("seat", 18, -62)


def pram_front(d):
    d.line(line((62, -70), (104, -92), (112, -118)), "slate", 6)
    d.line(line((101, -121), (123, -115)), "coral", 9)
    for a, b in ((-46, 44), (46, -44)):
        d.line(line((a, -24), (b, -44)), "slate", 6)
    body = smooth([(-84, -80, 0), (84, -80, 0), (76, -48), (46, -30), (-46, -30), (-76, -48)])
    d.form(body, "teal", 6)
    with d.inside(body):
        patterns.dots(d, (-80, -66, 80, -34), "white", 22, 3)
    d.form(box(-90, -88, 180, 13, 6), "cream", 2)
    d.form(heart(0, -57, 24), "coral", 2)


def sore_spot(d):
    d.flat(oval(0, 0, 17), "coral", 0.45)
    for s in (-1, 1):
        d.line(line((s * 7, -7), (s * -7, 7)), "cherry", 4.5)


PICTURES = {"things/Pram": pram, "things/PramFront": pram_front, "effects/SoreSpot": sore_spot}


def pictures():
    return drawn({"": [PICTURES, toys]})

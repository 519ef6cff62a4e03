"""The carrier with its small door, and a basket to sleep in. Each has a part in front of the pet."""
from drawing import down
from petcare.tools import paw
from shapes import box, heart, line, oval, polygon, smooth

DOOR_W, DOOR_H = 136, 132


def hole(x, y, width, height, r):
    """Returns a rectangle that cuts a hole into the outline to which it is added. For this, its corners run the other way round."""
    return polygon([(x, y, r), (x, y + height, r), (x + width, y + height, r), (x + width, y, r)])


def carrier_back(d):
    d.path(box(-90, -166, 180, 156, 26), down("#27465f", "#3d6a86"))
    d.form(oval(0, -22, 80, 15), "butter", 3)


def carrier(d):
    """The carrier, with an opening for the door. The opening's middle is at x = 0, 88 pixels above the carrier's foot."""
    d.path(smooth([(-40, -178), (-36, -212), (36, -212), (40, -178)], closed=False), None, "marigold", 15)
    d.form(box(-106, -182, 212, 182, (44, 44, 18, 18)) + hole(-72, -158, 144, 138, 22), "teal", 8, glint=0.15)
    d.form(box(-110, -16, 220, 17, 8), "marigold", 3)
    for s in (-1, 1):
        paw(d, s * 89, -88, 0.46, "cream")
        d.flat(heart(s * 89, -40, 12), "butter")


def door(openness):
    """The carrier's door, a grating with its hinge on the left. The pivot is the middle of its lower edge."""
    def draw(d):
        width = max(DOOR_W * (1 - openness), 14)
        left = -DOOR_W / 2
        if openness < 0.95:
            for i in range(1, 5):
                x = left + width * i / 5
                d.line(line((x, -DOOR_H + 8), (x + 0.1, -8)), "pearl", 6)
            d.line(line((left + 6, -DOOR_H / 2), (left + width - 4, -DOOR_H / 2)), "pearl", 6)
        d.path(box(left + 4, -DOOR_H + 4, width - 8, DOOR_H - 8, min(16, width / 3)), None, "white", 9)
        if openness < 0.8:
            d.form(heart(left + width - 12, -DOOR_H / 2, 24 * (1 - openness * 0.6)), "coral", 2)
    return draw


def bed(d):
    """The basket with its cushion, on which the pet lies. The rim in front of the pet is a separate picture."""
    d.form(smooth([(-96, -20), (-92, -56), (-50, -72), (0, -76), (50, -72), (92, -56), (96, -20), (0, 0)]), "#b5764a", 6)
    d.form(oval(0, -36, 82, 24), "sky", 5)
    d.stamp(heart(0, 0, 11), "white", [(-48, -38), (-16, -46), (18, -45), (50, -38)])


def bed_front(d):
    rim = smooth([(-98, -34, 0.4), (-50, -20), (0, -16), (50, -20), (98, -34, 0.4), (88, -6), (40, 0, 0.6), (-40, 0, 0.6), (-88, -6)])
    d.form(rim, "oak", 5)
    with d.inside(rim):
        for x in range(-90, 100, 20):
            d.line(line((x, -32), (x + 10, 2)), "#c98d57", 4, 0.8)
            d.line(line((x + 10, -32), (x, 2)), "#f3d09c", 3, 0.7)
    d.form(oval(0, -10, 15, 12), "coral", 2)
    paw(d, 0, -9, 0.36, "white")


PICTURES = {"CarrierBack": carrier_back, "Carrier": carrier, "Bed": bed, "BedFront": bed_front}
PICTURES |= {f"SmallDoor{i + 1}": door(i / 4) for i in range(5)}
MIDDLE = set()

"""The wheel of fortune: eight sectors, a ring of bulbs, and a little door for the gifts."""
import math

from arcade.parts import neon, ticket
from colours import light, shade
from drawing import Drawing, down, glow
from shapes import box, line, oval, polygon, smooth, star

RADIUS = 212
# Clockwise from the pointer: how many tickets a sector gives, or 4 for a gift, and its colour. The scene has the same numbers.
SECTORS = ((1, "sky"), (2, "butter"), (1, "mint"), (3, "coral"), (1, "lilac"), (2, "butter"), (1, "rose"), (4, "marigold"))


def gift(d, scale=1):
    with d.placed(scale=scale):
        d.form(box(-34, -42, 68, 62, 8), "raspberry", 5)
        d.form(box(-40, -56, 80, 22, 8), "rose", 4)
        d.flat(box(-8, -56, 16, 76), "butter")
        for s in (-1, 1):
            d.form(smooth([(0, -56, 0), (s * 18, -84), (s * 36, -70), (s * 20, -54)]), "butter", 3)


def stand(d):
    """The cabinet, and the ring of bulbs behind the wheel. The wheel's middle is at 0, -475."""
    d.contact(0, 0, 280, 12)
    d.form(box(-120, -420, 240, 420, 10), "plum", 9)
    d.form(oval(0, -475, 256), "marigold", 10, glint=0.4)
    d.flat(oval(0, -475, 222), shade("plum", 0.5))
    body = smooth([(-276, 0, 0), (-276, -190, 0.3), (-206, -232, 0.5), (0, -216), (206, -232, 0.5), (276, -190, 0.3), (276, 0, 0)])
    d.form(body, "plum", 10)
    neon(d, smooth([(-264, -8, 0), (-264, -184, 0.3), (-204, -220, 0.5), (0, -204), (204, -220, 0.5), (264, -184, 0.3), (264, -8, 0)], closed=False), "rose", 5)
    d.form(box(-98, -182, 196, 176, 22), "marigold", 6, glint=0.4)


def wheel(d):
    """The wheel of fortune. The pivot is its middle."""
    slip, parcel = Drawing(), Drawing()
    ticket(slip)
    gift(parcel)
    d.form(oval(0, 0, RADIUS), "white", 8)
    for i, (award, colour) in enumerate(SECTORS):
        with d.placed(turn=i * 45):
            a = math.radians(22.5)
            x, y = math.sin(a) * (RADIUS - 10), -math.cos(a) * (RADIUS - 10)
            d.path(smooth([(0, 0, 0), (-x, y, 0), (0, 10 - RADIUS), (x, y, 0)]), down(colour, light(colour, 0.3)))
            d.line(line((0, 0), (-x, y)), "white", 5)
            if award == 4:
                d.add(parcel, 0, -116, scale=0.98)
            else:
                for n in range(award):
                    d.add(slip, (n - (award - 1) / 2) * 9, -104 - (n - (award - 1) / 2) * 36, scale=0.72)
    d.form(oval(0, 0, 40), "cherry", 6, glint=0.5)
    d.form(star(0, 0, 25, 12, 5, r=3), "butter", 3)


def pointer(d):
    """The pivot is the pointer's tip."""
    d.form(polygon([(0, 4, 6), (-40, -66, 16), (40, -66, 16)]), "cherry", 7, glint=0.45)
    d.form(oval(0, -48, 12), "butter", 3)


def aim(d):
    """A light on the sector below the pointer. The pivot is the middle of that sector."""
    a = math.radians(22.5)
    x, y, foot = math.sin(a) * RADIUS, 130 - math.cos(a) * RADIUS, 130
    outline = smooth([(0, foot, 0), (-x, y, 0), (0, 130 - RADIUS), (x, y, 0)])
    d.path(outline, glow("white", 0.55))
    neon(d, outline, "butter", 7)


def bulb(lit):
    def draw(d):
        d.room(-34, -34, 68, 68)
        if lit:
            d.path(oval(0, 0, 33), glow("butter", 0.8))
        d.form(oval(0, 0, 14), "butter" if lit else "walnut", 4, glint=0.7 if lit else 0.2)
        if lit:
            d.flat(oval(-2, -2, 8), "white")
    return draw


def hatch(d):
    """The compartment for a gift. The pivot is the middle of its floor."""
    d.path(box(-80, -146, 160, 150, 14), down("#2b1b5a", "#7a4aa0"))
    d.flat(box(-80, -14, 160, 18, (0, 0, 14, 14)), "lilac")
    d.stamp(star(0, 0, 9, 4, 4, r=1), "butter", [(-52, -112), (50, -118), (0, -128)])


def door(step, steps=6):
    """The compartment's door, which slides up. `step` 0 is shut. The pivot is the same as the compartment's."""
    def draw(d):
        d.room(-80, -146, 160, 150)
        high = 150 * (1 - step / (steps - 1))
        if high < 1:
            return
        area = box(-80, -146, 160, high, 14 if high > 30 else 2)
        d.form(area, "teal", 5, glint=0.35)
        with d.inside(area):
            with d.placed(0, high - 212):
                gift(d, 0.9)
    return draw


PICTURES = {"WheelStand": stand, "Wheel": wheel, "WheelPointer": pointer, "WheelAim": aim, "WheelBulb": bulb(False), "WheelBulbLit": bulb(True),
            "WheelHatch": hatch} | {f"WheelDoor{i + 1}": door(i) for i in range(6)}

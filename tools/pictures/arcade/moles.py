"""The moles, the meadow with their holes, and the hammer."""
import math

from arcade.parts import neon, screen
from colours import light, shade
from drawing import down
from shapes import box, line, oval, smooth, star

FUR = "#8d6a72"


def back(d):
    """The mole machine's back: a sky, and a sign for the remaining time."""
    d.contact(0, 0, 290, 12)
    d.form(box(-286, -590, 572, 590, (40, 40, 10, 10)), "teal", 10)
    sky = box(-262, -560, 524, 420, 30)
    d.path(sky, down("sky", light("sky", 0.6)))
    with d.inside(sky):
        d.flat(oval(196, -512, 34), "butter")
        for x, y, r in ((-190, -500, 24), (-160, -508, 32), (-126, -498, 22), (70, -470, 18), (96, -476, 24), (122, -468, 16)):
            d.flat(oval(x, y, r), "white", 0.9)
        for x, r in ((-200, 120), (0, 150), (210, 130)):
            d.flat(oval(x, -330, r, 60), "mint")
    d.form(box(-196, -738, 392, 158, 34), "leaf", 9)
    neon(d, box(-186, -728, 372, 138, 28), "butter", 5)
    screen(d, -160, -708, 320, 100, 18)


def hole(d, x, y, rx=74):
    """The dark inside of a mole's hole. turf() draws the near rim in front of it."""
    d.flat(oval(x, y, rx, 15), "#4c3348")


def turf(x1, x2, top, foot, colour, holes, flowers):
    """A part of the meadow with holes. It hides the moles that are down."""
    def draw(d):
        area = box(x1, top, x2 - x1, foot - top, (26, 26, 10, 10))
        d.form(area, colour, 9)
        for x in holes:
            hole(d, x, top + 3)
            d.form(smooth([(x - 92, top + 30, 0.4), (x - 72, top + 5), (x, top + 22), (x + 72, top + 5), (x + 92, top + 30, 0.4), (x, top + 52)]), "wood", 5)
        with d.inside(area):
            d.stamp(smooth([(-13, 0, 0), (-9, -18, 0), (-4, -4, 0), (0, -25, 0), (4, -4, 0), (9, -18, 0), (13, 0, 0)]), light(colour, 0.35),
                    [(x1 + 30 + (i * 89) % (x2 - x1 - 60), top + 82 + (i * 37) % max(1, foot - top - 92)) for i in range(9)])
            for x, y, petals in flowers:
                d.form(oval(x, y, 14), petals, 3)
                d.flat(oval(x, y, 6), "butter")
    return draw


def mole(look):
    """A mole. The pivot is level with the rim of its hole, which hides everything below."""
    def draw(d):
        d.room(-76, -170, 152, 200)
        top = -150 if look == "dip" else -160
        wide = 66 if look == "dip" else 62
        body = smooth([(0, top), (wide * 0.8, top + 30), (wide, -70), (wide, 8, 0), (-wide, 8, 0), (-wide, -70), (-wide * 0.8, top + 30)])
        for s in (-1, 1):
            d.form(oval(s * 44, top + 26, 14), FUR, 3)
        d.form(body, FUR, 8, glint=0.35)
        with d.inside(body):
            d.flat(oval(0, 4, 42, 58), light(FUR, 0.45))
        for s in (-1, 1):  # paws on the rim
            d.form(oval(s * 52, -10, 18, 13), "blush", 3)
        eyes = top + 46
        for s in (-1, 1):
            if look == "dizzy":
                d.line(line((s * 25 - 9, eyes - 9), (s * 25 + 9, eyes + 9)), "ink", 6)
                d.line(line((s * 25 - 9, eyes + 9), (s * 25 + 9, eyes - 9)), "ink", 6)
            elif look in ("laugh", "dip"):
                d.line(line((s * 25 - 11, eyes + 4), (s * 25, eyes - 8), (s * 25 + 11, eyes + 4)), "ink", 6)
            else:
                d.flat(oval(s * 25, eyes, 10, 12), "ink")
                d.gleam(oval(s * 25 - 3, eyes - 5, 4), 1)
            d.flat(oval(s * 43, eyes + 22, 10, 7), "coral", 0.55)
        snout = eyes + 30
        if look == "laugh":
            d.path(smooth([(-22, snout + 10, 0.3), (22, snout + 10, 0.3), (0, snout + 38)]), "#8c2f55")
            d.flat(box(-9, snout + 11, 18, 10, 3), "white")
        elif look == "dizzy":
            d.line(smooth([(-20, snout + 24), (-10, snout + 17), (0, snout + 24), (10, snout + 17), (20, snout + 24)], closed=False), "ink", 5)
        else:
            d.line(line((-13, snout + 16), (0, snout + 24), (13, snout + 16)), "ink", 5)
        d.form(oval(0, snout, 20, 15), "rose", 4, glint=0.5)
    return draw


def stars(step):
    """Stars that circle over a dizzy mole's head. There are none if `step` is None."""
    def draw(d):
        d.room(-80, -40, 160, 80)
        if step is None:
            return
        for i in range(4):
            a = math.radians(i * 90 + step * 22.5)
            y = math.sin(a) * 17
            d.form(star(math.cos(a) * 58, y, 14 + y * 0.25, None, 5, r=2), "butter", 2)
    return draw


def hammer(d):
    """The hammer. The pivot is where it is held."""
    d.form(box(-10, -104, 20, 116, 9), "oak", 4)
    d.form(box(-58, -158, 116, 66, 18), "cherry", 7, glint=0.4)
    for s in (-1, 1):
        d.form(box(s * 50 - 13, -164, 26, 78, 11), "butter", 4, glint=0.5)
    d.form(star(0, -125, 20, 9.5, 5, r=3), "butter", 3)


def grip(d):
    d.form(oval(0, 4, 15), "teal", 4, glint=0.4)


def hammer_rest(d):
    """The hook on the machine's front, where the hammer hangs."""
    d.form(box(-50, -178, 100, 184, 24), shade("leaf", 0.35), 5)
    d.line(box(-42, -170, 84, 168, 18), "butter", 3, 0.6)


PICTURES = {
    "MolesBack": back,
    "MolesHill": turf(-262, 262, -352, -150, "leaf", (-168, 0, 168), [(-84, -270, "white"), (90, -262, "rose")]),
    "MolesFront": turf(-290, 290, -192, 0, "forest", (-92, 92), [(-104, -70, "rose"), (92, -40, "white")]),
    "MoleNormal": mole("normal"), "MoleDipping": mole("dip"), "MoleLaughing": mole("laugh"), "MoleDizzy": mole("dizzy"),
    "MoleNoStars": stars(None), "Hammer": hammer, "HammerGrip": grip, "HammerRest": hammer_rest,
} | {f"MoleStars{i + 1}": stars(i) for i in range(4)}

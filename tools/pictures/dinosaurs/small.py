"""The small dinosaurs, which all look to the right, and the roly-poly."""
import math

from colours import light, shade
from shapes import heart, line, oval, polygon, smooth

STEPS = 6


def eye(d, x, y, size=1.0, shut=False):
    if shut:
        d.line(line((x - 8 * size, y + 2), (x, y - 6 * size), (x + 8 * size, y + 2)), "ink", 4)
        return
    d.flat(oval(x, y, 9 * size, 10 * size), "ink")
    d.flat(oval(x - 3 * size, y - 4 * size, 3.4 * size), "white")


def leg(d, x, y, swing, colour, wide=13, long=30):
    with d.placed(x, y, swing):
        d.form(smooth([(-wide, -6, 0.5), (-wide * 0.9, long - 8), (-wide * 1.05, long, 0.5), (wide * 1.25, long, 0.5), (wide * 1.1, long - 12), (wide, -6, 0.5)]), colour, 3)
        d.stamp(oval(0, 0, 3, 2.6), "cream", [(wide * 0.1, long - 3), (wide * 0.75, long - 3)])


def stride(step):
    """Returns the angles of a leg and of the leg next to it, and how high the body bobs. `step` None: the dinosaur stands."""
    if step is None:
        return 0, 0, 0
    a = step * 2 * math.pi / STEPS
    return math.sin(a) * 24, -math.sin(a) * 24, abs(math.cos(a)) * 4


def triceratops(step=None):
    skin, frill = "coral", "butter"

    def draw(d):
        d.room(-64, -104, 140, 106)
        one, other, bob = stride(step)
        for x, swing in ((-26, other), (22, one)):
            leg(d, x, -30, swing, shade(skin, 0.16))
        with d.placed(0, -bob):
            d.form(smooth([(-62, -36, 0.3), (-40, -62), (0, -74), (34, -62), (40, -34), (16, -20), (-26, -20)]), skin, 5)
            d.stamp(oval(0, 0, 5, 4.4), shade(skin, 0.14), [(-28, -56), (-12, -64), (-14, -48)])
        for x, swing in ((-30, one), (16, other)):
            leg(d, x, -30, swing, light(skin, 0.1))
        with d.placed(34, -58 - bob * 1.4):
            d.form(smooth([(-22, 22), (-30, -6), (-18, -34), (4, -40), (16, -26), (12, 16)]), frill, 4)
            d.stamp(oval(0, 0, 4), "tangerine", [(-20, -8), (-15, -23), (-2, -31)])
            for x, y, turn, size in ((14, -22, 40, 1), (34, -4, 52, 0.6)):
                with d.placed(x, y, turn, size):
                    d.form(polygon([(-6, 2, 2), (6, 2, 2), (0, -22, 3)]), "cream", 2)
            d.form(smooth([(-10, -14), (10, -22), (30, -8), (40, 10, 0.5), (28, 22), (0, 24), (-12, 10)]), light(skin, 0.08), 4)
            eye(d, 10, -2)
            d.flat(oval(6, 12, 6, 4), "raspberry", 0.35)
            d.line(line((22, 15), (30, 14), (34, 8)), shade(skin, 0.4), 3)
    return draw


def stegosaurus(step=None):
    skin, plates = "leaf", "lilac"

    def draw(d):
        d.room(-76, -112, 150, 114)
        one, other, bob = stride(step)
        for x, swing in ((-24, other), (22, one)):
            leg(d, x, -28, swing, shade(skin, 0.16), 12, 28)
        with d.placed(0, -bob):
            for x, y, turn, size in ((-50, -50, -40, 0.6), (-30, -68, -20, 0.9), (-4, -78, -2, 1.1), (22, -70, 18, 0.85)):
                with d.placed(x, y, turn, size):
                    d.form(polygon([(-13, 8, 4), (-15, -14, 5), (0, -31, 4), (15, -14, 5), (13, 8, 4)]), plates, 3)
            d.form(smooth([(-76, -40, 0.2), (-44, -58), (-4, -74), (32, -62), (50, -48), (68, -46), (74, -34), (62, -24), (40, -28), (20, -18), (-26, -18), (-48, -32)]), skin, 5)
            eye(d, 58, -38, 0.85)
            d.line(line((60, -27), (67, -27), (71, -32)), shade(skin, 0.4), 3)
            d.flat(oval(50, -30, 5, 4), "coral", 0.5)
            d.stamp(oval(0, 0, 5, 4.4), shade(skin, 0.14), [(-20, -52), (0, -60), (12, -48)])
        for x, swing in ((-30, one), (16, other)):
            leg(d, x, -28, swing, light(skin, 0.1), 12, 28)
    return draw


def chick(step=None):
    """A small dinosaur that walks upright. It wears the shell from which it hatched on its head."""
    skin = "teal"

    def draw(d):
        d.room(-62, -132, 126, 134)
        one, other, bob = stride(step)
        leg(d, 8, -30, other, shade(skin, 0.16), 11, 30)
        with d.placed(0, -bob, -bob * 0.6):
            d.form(smooth([(-60, -28, 0.2), (-34, -42), (-22, -70), (0, -86), (24, -70), (30, -40), (14, -18), (-18, -18), (-36, -28)]), skin, 5)
            d.flat(smooth([(16, -72), (28, -46), (16, -22), (0, -24), (2, -52)]), light("butter", 0.2))
            d.form(smooth([(18, -54), (36, -52), (40, -44), (20, -42)]), light(skin, 0.14), 2)
            d.form(smooth([(-18, -84), (-20, -108), (4, -122), (28, -112), (52, -98), (54, -80), (32, -70), (0, -70)]), light(skin, 0.05), 5)
            d.form(polygon([(-24, -100, 2), (-22, -124, 12), (2, -136, 14), (26, -126, 12), (30, -106, 2), (20, -112, 2), (12, -100, 2), (2, -110, 2), (-8, -98, 2), (-16, -106, 2)]), "cream", 4)
            eye(d, 22, -92)
            d.line(smooth([(28, -78), (40, -77), (50, -84)], closed=False), shade(skin, 0.4), 3)
            d.flat(oval(10, -80, 7, 5), "rose", 0.6)
        leg(d, -6, -30, one, light(skin, 0.1), 12, 30)
    return draw


def flyer(skin, crest, flap=None, round_=False):
    """A flying dinosaur with wings of skin, a long crest and a long snout. `flap` goes from -1, wings down, to 1. None: they are
    folded."""
    def wing(d, colour, far):
        if flap is None:
            with d.placed(-4 - far * 10, -46, -10 * far):
                d.form(smooth([(14, 8), (4, -22, 0.3), (-30, -44), (-64, -48, 0), (-50, -26), (-56, -10, 0.1), (-34, -4), (-28, 14, 0.1), (-8, 16)]), colour, 4)
            return
        tip = -62 * flap
        with d.placed(-2 + far * 10, -46):
            d.form(smooth([(16, 4), (6, tip * 0.55 - 8, 0.3), (-26, tip - 4), (-68, tip, 0), (-52, tip * 0.62 + 8), (-50, tip * 0.34 + 18, 0.1), (-32, tip * 0.2 + 12),
                           (-24, 22, 0.1), (-6, 14)]), colour, 4)

    def draw(d):
        d.room(-74, -128, 152, 130)
        with d.placed(0, -6 * (flap or 0)):
            wing(d, shade(skin, 0.2), 1)
            for x in (-8, 9):
                back = 12 if flap is not None else 0
                d.line(line((x, -20), (x - back, -5)), shade(skin, 0.1), 10)
                d.form(oval(x + 4 - back, -5, 10, 5.5), shade(skin, 0.1), 2)
            d.form(smooth([(-48, -14, 0.2), (-20, -42), (4, -62), (24, -54), (26, -30), (12, -14), (-14, -12)] if not round_
                          else [(-44, -18, 0.2), (-24, -46), (2, -62), (27, -54), (30, -30), (14, -11), (-16, -10)]), skin, 5)
            d.flat(smooth([(20, -48), (24, -32), (10, -18), (-4, -20), (4, -38)]), light("butter", 0.3))
            with d.placed(14, -72):
                d.form(smooth([(6, -16), (-20, -28), (-56, -44, 0.1), (-34, -14), (-10, 6)]), crest, 4)
                d.form(smooth([(0, 20), (24, 18), (52, 10, 0.4), (26, 4)]), shade(skin, 0.12), 2)
                d.form(smooth([(-18, 8), (-18, -10), (0, -22), (20, -16), (40, -4), (62, 4, 0.2), (40, 11), (14, 12), (0, 20)]), light(skin, 0.08), 4)
                d.flat(oval(42, 0, 2.4, 1.8), shade(skin, 0.45))
                d.line(smooth([(16, 6), (24, 12), (40, 10), (52, 7)], closed=False), shade(skin, 0.4), 2.6)
                eye(d, 7, -4, 0.95)
                d.flat(oval(0, 9, 6, 4), "raspberry", 0.35)
            wing(d, light(skin, 0.14), 0)
    return draw


def tumbler(d):
    """A roly-poly dinosaur. The pivot is the middle of its round lower half."""
    skin = "rose"
    for x, y, turn in ((-26, -92, -24), (0, -102, 0), (26, -92, 24)):
        with d.placed(x, y, turn):
            d.form(polygon([(-13, 8, 4), (13, 8, 4), (0, -20, 5)]), "teal", 3)
    d.form(smooth([(0, -98), (38, -82), (44, -48), (50, -6), (40, 28), (0, 46), (-40, 28), (-50, -6), (-44, -48), (-38, -82)]), skin, 8)
    d.flat(smooth([(0, -18), (32, -8), (36, 20), (0, 42), (-36, 20), (-32, -8)]), light("butter", 0.4))
    d.flat(heart(0, 12, 28), "coral")
    for s in (-1, 1):
        eye(d, s * 18, -62, 1.1)
        d.flat(oval(s * 28, -46, 8, 5.5), "raspberry", 0.4)
        d.form(smooth([(s * 40, -32), (s * 58, -22), (s * 56, -10), (s * 42, -16)]), light(skin, 0.15), 3)
    d.line(line((-10, -50), (0, -42), (10, -50)), shade(skin, 0.45), 4)


WALKERS = {"Triceratops": triceratops, "Stegosaurus": stegosaurus, "Chick": chick}
FLYERS = {"Pteranodon": ("rose", "plum"), "Pterodactyl": ("sky", "coral")}
FLAPS = (1, 0.4, -0.5, -1, -0.3, 0.6)

PICTURES = {"Tumbler": tumbler}
for name, make in WALKERS.items():
    PICTURES |= {name: make()} | {f"{name}{i + 1}": make(i) for i in range(STEPS)}
for name, (skin, crest) in FLYERS.items():
    PICTURES |= {name: flyer(skin, crest)} | {f"{name}{i + 1}": flyer(skin, crest, flap, name == "Pterodactyl") for i, flap in enumerate(FLAPS)}

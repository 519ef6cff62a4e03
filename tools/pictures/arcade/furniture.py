"""A chair with joysticks for arms, and a box with a star in which somebody may hide."""
from arcade.parts import neon
from colours import light, shade
from home.parts import cushion, leg
from shapes import box, line, oval, smooth, star
from world.hiding import chest_pictures


def chair(d):
    d.contact(0, 0, 122, 8)
    for x in (-70, 70):
        leg(d, x, -24, 24, "slate", 18)
    back = smooth([(-80, -40, 0), (-94, -170), (-84, -250), (-40, -276), (40, -276), (84, -250), (94, -170), (80, -40, 0)], pull=0.9)
    d.form(back, "plum", 8)
    neon(d, smooth([(-66, -110), (-74, -180), (-62, -238), (0, -256), (62, -238), (74, -180), (66, -110)], closed=False), "mint", 5)
    d.form(star(0, -190, 32, 16, r=5), "butter", 4)
    cushion(d, -74, -98, 148, 36, light("plum", 0.2), 5)
    d.form(box(-84, -66, 168, 46, 12), "plum", 6)
    neon(d, line((-64, -42), (64, -41.9)), "rose", 5)
    for s, colour in ((-1, "cherry"), (1, "sky")):
        d.form(box(s * 92 - 23, -112, 46, 90, 14), shade("plum", 0.12), 6)
        d.line(line((s * 92, -112), (s * 92 + 0.1, -142)), "pearl", 10)
        d.form(oval(s * 92, -154, 21), colour, 6, glint=0.5)
    d.point("seat", 0, -92)


def body(d):
    d.form(box(-110, -98, 220, 98, 14), "#5c48a8", 7)
    neon(d, box(-96, -84, 192, 70, 10), "mint", 5)
    for x, colour in ((-66, "cherry"), (66, "butter")):
        d.form(oval(x, -49, 15), colour, 4, glint=0.5)
    for a, b in (((-20, -49), (20, -48.9)), ((0, -69), (0.1, -29))):
        d.line(line(a, b), "pearl", 15)


def lid(d, lift):
    d.form(box(-118, -154 - lift, 236, 60, (26, 26, 8, 8)), "#7460c4", 7)
    neon(d, line((-92, -110 - lift), (92, -109.9 - lift)), "rose", 5)
    d.form(star(0, -134 - lift, 26, 13, r=4), "butter", 3)


PICTURES = {"Chair": chair, **{f"Box{name}": draw for name, draw in chest_pictures("#7460c4", body, lid).items()}}

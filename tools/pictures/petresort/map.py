"""The building that stands for the animal resort on the map, and its sign."""
from drawing import down
from hub.parts import door, ground
from hub.signs import sticker
from shapes import line, oval, polygon, smooth


def building(d):
    ground(d, 330)
    for s in (-1, 1):
        d.form(polygon([(s * 70, -470, 10), (s * 200, -650, 34), (s * 250, -420, 14)]), "fox", 7)
        d.form(polygon([(s * 120, -470, 8), (s * 190, -590, 22), (s * 222, -430, 10)]), "blush", 4)
    d.form(smooth([(-270, 0, 0.2), (-284, -260), (-250, -460), (-120, -530), (120, -530), (250, -460), (284, -260), (270, 0, 0.2)]),
           "fox", 13)
    for s in (-1, 1):
        d.form(oval(s * 116, -330, 62), "white", 6, glint=0)
        d.path(oval(s * 116, -330, 46), down("#8bd4f2", "#d9f3fb"))
        d.gleam(oval(s * 116 - 14, -346, 12, 9), 0.9)
    d.flat(smooth([(-26, -262), (26, -262), (0, -234)]), "ink")
    for s in (-1, 1):
        for y in (-236, -206):
            d.line(line((s * 70, y), (s * 160, y + (y + 221) * 0.5)), "ink", 6, 0.5)
    door(d, 0, "teal", 140, 170)
    d.point("sign", 0, -680)


def sign(d):
    with d.placed(0, 0, -28):
        d.form(smooth([(-56, -22, 0.3), (56, -22, 0.3), (76, -56), (112, -34), (98, 0), (112, 34), (76, 56), (56, 22, 0.3),
                       (-56, 22, 0.3), (-76, 56), (-112, 34), (-98, 0), (-112, -34), (-76, -56)]), "butter", 8)


ON_MAP = {"PetResort": building, "SignPetResort": sticker(sign)}

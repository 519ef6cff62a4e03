"""The building that stands for the café on the map, and its sign."""
from drawing import down
from hub.parts import door, ground
from hub.signs import sticker
from shapes import heart, line, oval, polygon, smooth


def building(d):
    ground(d, 320)
    d.path(smooth([(230, -300), (350, -290), (350, -130), (210, -110)]), None, "rose-", 40)
    d.form(smooth([(-270, -420, 0.2), (270, -420, 0.2), (250, -160), (180, -10, 0.5), (-180, -10, 0.5), (-250, -160)]), "rose", 14)
    d.form(oval(0, -420, 272, 46), "white", 6, glint=0)
    d.path(oval(0, -422, 236, 32), down("#a9653c", "#8f5a3c"))
    d.form(heart(-60, -424, 66), "cream", 2, glint=0)
    door(d, 0, "plum", 130, 190)
    for s in (-1, 1):
        d.form(oval(s * 150, -210, 50), "white", 5, glint=0)
        d.path(oval(s * 150, -210, 37), down("#ffe7a8", "#ffd36b"))
    for x in (-80, 10, 100):
        d.line(smooth([(x, -480), (x + 26, -520), (x - 14, -560), (x + 10, -600)], closed=False), "white", 17, 0.75)
    d.point("sign", 0, -710)


def sign(d):
    d.form(polygon([(-72, 10, 6), (72, 10, 6), (52, 104, 12), (-52, 104, 12)]), "teal", 7)
    for x in (-30, 0, 30):
        d.line(line((x * 1.2, 24), (x * 0.9, 94)), "mint", 9)
    d.form(smooth([(-94, 10), (-88, -34), (-52, -42), (-40, -82), (0, -98), (40, -82), (52, -42), (88, -34), (94, 10), (0, 22)]),
           "rose", 10)
    d.form(oval(0, -100, 19), "cherry", 4)


ON_MAP = {"EnchantedCafe": building, "SignEnchantedCafe": sticker(sign)}

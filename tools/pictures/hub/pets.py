"""The island of pets and fairy tales."""
from colours import shade
from drawing import down
from home.houses import windows
from hub.parts import door, doors, flag, ground, ledge, plaque, striped_roof, tent, wall
from shapes import box, heart, line, oval, polygon, smooth, star

BRIGHT = ("coral", "marigold", "butter", "leaf", "teal", "ocean", "plum", "rose")


def amusement(d):
    ground(d, 360)
    for s in (-1, 1):
        d.line(line((0, -330), (s * 150, 0)), "slate", 24)
    for i in range(8):
        with d.placed(0, -330, i * 45):
            d.line(line((0, 0), (0.1, -230)), "white", 10)
    d.path(oval(0, -330, 232), None, "plum", 20)
    for i in range(8):
        with d.placed(0, -330, i * 45), d.placed(0, -232, -i * 45):
            d.form(smooth([(-40, -8, 0.3), (40, -8, 0.3), (30, 42), (0, 50), (-30, 42)]), BRIGHT[i], 5)
            d.line(line((-36, -8), (0, -40), (36, -8)), shade(BRIGHT[i], 0.2), 6)
    d.form(star(0, -330, 46, 25, 5, r=8), "butter", 5)
    d.form(box(-76, -92, 152, 92, 10), "cream", 5)
    striped_roof(d, 152, -120, 40, ("cherry", "white"), 6, 12)
    d.point("sign", 0, -740)


def pet_resort(d):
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


def first_aid(d):
    """The turtle with the clinic in its shell."""
    ground(d, 330)
    for x in (-150, 190):
        d.form(smooth([(x - 66, 0, 0.3), (x - 70, -50), (x, -90), (x + 70, -50), (x + 66, 0, 0.3)]), "#8fd9a8", 7)
    d.form(smooth([(-130, -60), (-220, -120), (-250, -260, 0.3), (-170, -270, 0.3), (-150, -170), (-80, -130)]), "#8fd9a8", 8)
    shell = smooth([(-220, -26, 0.2), (-196, -220), (-90, -350), (40, -385), (170, -350), (276, -220), (300, -26, 0.2)])
    d.form(shell, "#1f8f8c", 13)
    with d.inside(shell):
        for x, y in ((40, -300), (-74, -236), (154, -236), (-74, -108), (154, -108), (268, -170), (-188, -170), (-74, -364), (154, -364)):
            d.form(polygon([(x - 68, y, 10), (x - 34, y - 58, 10), (x + 34, y - 58, 10), (x + 68, y, 10), (x + 34, y + 58, 10), (x - 34, y + 58, 10)]), "teal", 6)
    d.form(smooth([(-60, -16, 0.2), (-56, -150), (40, -212), (136, -150), (140, -16, 0.2)]), "white", 6, glint=0)
    doors(d, 40, "sky", 130, 140, "pearl")
    d.form(heart(40, -300, 70), "coral", 4)
    d.form(oval(-212, -310, 82, 76), "#8fd9a8", 9)
    for side in (-1, 1):
        d.flat(oval(-212 + side * 32, -312, 10, 14), "ink")
        d.flat(oval(-212 + side * 32 - 3, -318, 4), "white")
        d.flat(oval(-212 + side * 50, -284, 13, 8), "coral", 0.45)
    d.line(line((-232, -282), (-212, -270), (-192, -282)), "ink", 6)
    d.form(smooth([(-266, -360, 0.2), (-276, -410, 0.4), (-212, -426), (-148, -410, 0.4), (-158, -360, 0.2), (-212, -374)]), "white", 5, glint=0)
    d.form(heart(-212, -394, 28), "coral", 2)
    d.point("sign", 0, -550)


def cafe(d):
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


def fairy_tale(d):
    ground(d, 350)
    for x, wide, high, colour in ((-220, 120, 330, "#f1d7f5"), (220, 120, 330, "#f1d7f5"), (0, 180, 460, "#fbe9fb")):
        wall(d, wide, high, colour, x=x)
        tent(d, x, -high + 4, wide + 46, 170, ("plum", "lilac"), 3)
        flag(d, x, -high - 156, 64, "butter")
        d.path(oval(x, -high + 90, 22, 32), down("#ffe7a8", "#ffc95e"))
    outline = wall(d, 400, 220, "#f7dff7")
    for x in range(-180, 181, 72):
        d.form(box(x - 22, -256, 44, 50, 8), "#f7dff7", 4)
    door(d, 0, "wood", 130, 160, "lilac")
    d.point("sign", 0, -800)


PICTURES = {"AmusementPark": amusement, "PetResort": pet_resort, "FirstAidCenter": first_aid, "EnchantedCafe": cafe,
            "FairytaleRide": fairy_tale}

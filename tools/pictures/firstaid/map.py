"""The building that stands for the first-aid centre on the map, and its sign."""
from hub.parts import doors, ground
from hub.signs import sticker
from shapes import box, heart, line, oval, polygon, smooth


def building(d):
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


def sign(d):
    d.form(box(-92, -60, 184, 150, 24), "cherry", 9)
    d.line(smooth([(-36, -60), (-34, -96), (34, -96), (36, -60)], closed=False), "cherry-", 16)
    d.line(line((0, -26), (0, 56)), "white", 28)
    d.line(line((-41, 15), (41, 15)), "white", 28)


ON_MAP = {"FirstAidCenter": building, "SignFirstAidCenter": sticker(sign)}

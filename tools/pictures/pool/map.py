"""The building that stands for the swimming pool on the map, and its sign."""
from colours import shade
from drawing import down
from hub.parts import ground
from hub.signs import sticker
from shapes import line, oval, smooth


def building(d):
    ground(d, 360)
    d.form(oval(0, -46, 340, 84), "white", 7, glint=0)
    d.path(oval(0, -50, 312, 66), down("#6cc3ee", "#a7e2f6"))
    for x, y in ((-160, -62), (30, -40), (170, -70)):
        d.line(line((x - 34, y), (x, y - 10), (x + 34, y)), "white", 7, 0.8)
    for x in (-216, -136):
        d.line(line((x, -90), (x, -400)), "pearl", 18)
    for y in (-160, -240, -320):
        d.line(line((-214, y), (-138, y)), "coral", 13)
    slide = smooth([(-130, -390), (-40, -370), (70, -300), (120, -200), (70, -120), (10, -76)], closed=False)
    d.line(slide, shade("rose", 0.2), 66)
    d.line(slide, "rose", 48)
    d.form(oval(180, -66, 58, 26), "butter", 5)
    d.path(oval(180, -68, 24, 9), "#7fcdf0")
    d.point("sign", 40, -500)


def sign(d):
    d.path(oval(0, 0, 70), None, "white", 56)
    for i in range(4):
        with d.placed(turn=i * 90 + 20):
            d.line(smooth([(70, 0), (64, 28), (50, 50)], closed=False), "cherry", 52)


ON_MAP = {"SwimmingPool": building, "SignSwimmingPool": sticker(sign)}

"""Where ships and planes go to."""
import atlantis.king as atlantis_king
import home.outside
import mountain.bear
import mountain.hut
from colours import light, shade
from drawing import down, glow
from hub.parts import door, flag, ground, light_dot, tent, wall
from hub.town import drawn
from shapes import box, flower, line, oval, polygon, smooth, star


def water(d, half, y=0, high=26):
    """The sea in front of what floats in it."""
    d.path(smooth([(-half, y, 0.4), (-half * 0.6, y - high * 0.5), (-half * 0.2, y), (half * 0.2, y - high * 0.5),
                   (half * 0.6, y), (half, y - high * 0.3, 0.4), (half * 0.7, y + high), (0, y + high * 1.4),
                   (-half * 0.7, y + high)]), "#7cc8ec")
    d.line(line((-half * 0.7, y + 8), (-half * 0.4, y), (-half * 0.1, y + 8)), "white", 7, 0.7)
    d.line(line((half * 0.2, y + 14), (half * 0.45, y + 6), (half * 0.7, y + 14)), "white", 7, 0.7)


def ship(d):
    """A whale with a captain's cap, and a deck on her back."""
    d.form(box(10, -420, 84, 150, 16), "coral", 7)
    d.flat(box(10, -388, 84, 24), "white")
    d.form(box(-70, -330, 260, 100, 18), "white", 7, glint=0)
    d.stamp(oval(0, 0, 20), "sky-", [(-26 + i * 86, -280) for i in range(3)])
    d.form(smooth([(230, -150), (300, -260), (236, -330), (226, -372, 0.4), (316, -340), (392, -384, 0.4), (392, -330), (350, -260), (320, -90)]), "#5a8fd8", 9)
    shape = smooth([(-350, -110), (-330, -220), (-220, -276), (-90, -244), (200, -232), (300, -180), (320, -80), (220, 12, 0.4), (-220, 12, 0.4), (-330, -30)])
    d.form(shape, "#5a8fd8", 14)
    with d.inside(shape):
        d.flat(smooth([(-380, -100, 0), (-290, -70), (-200, -100), (-150, -150, 0.5), (-120, -80), (340, -50, 0), (340, 60, 0), (-380, 60, 0)]), "#e6f1fb")
        d.line(smooth([(-380, -100, 0), (-290, -70), (-200, -100), (-150, -150, 0.5)], closed=False), "#3f5c98", 9)
    d.form(oval(-178, -180, 24, 27), "white", 3, glint=0)
    d.flat(oval(-183, -177, 14, 17), "ink")
    d.flat(oval(-112, -146, 22, 14), "rose", 0.7)
    d.form(smooth([(-300, -270), (-310, -320), (-230, -350), (-140, -320), (-150, -262)]), "white", 6, glint=0)
    d.form(smooth([(-306, -268, 0.3), (-226, -288), (-148, -264, 0.3), (-150, -240), (-230, -254), (-320, -238)]), "navy", 4)
    water(d, 400)
    d.point("sign", 0, -570)


def spa(d):
    """A water lily on its leaf."""
    d.path(oval(0, -6, 330, 66), down("#5fc9d4", "#8be3dc"))
    d.form(oval(0, -14, 286, 48), "#93dba6", 6)
    for turn, length, colour in ((-66, 310, "#f6a0c2"), (66, 310, "#f6a0c2"), (-40, 380, "#f79fc0"), (40, 380, "#f79fc0"), (-16, 420, "#f9b3cf"), (16, 420, "#f9b3cf"), (0, 400, "#fde2ea")):
        with d.placed(0, -20, turn=turn):
            d.form(smooth([(0, 10, 0.3), (-78, -length * 0.34), (-58, -length * 0.68), (0, -length, 0.12), (58, -length * 0.68), (78, -length * 0.34)]), colour, 7)
    for turn in (-54, 54):
        with d.placed(0, -16, turn=turn):
            d.form(smooth([(0, 10, 0.3), (-66, -90), (-44, -180), (0, -240, 0.12), (44, -180), (66, -90)]), "#fff0f4", 6)
    door(d, 0, "teal", 116, 170)
    d.point("sign", 0, -570)


def pool(d):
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


def forest(d):
    ground(d, 330)
    d.path(oval(0, -20, 320, 54), down("forest", shade("forest", 0.1)))
    for x, y, size in ((-170, -46, 1.15), (150, -50, 1.3), (-20, -30, 1.0), (-250, -10, 0.7), (254, -8, 0.74)):
        d.add(drawn(home.outside, "TreeFir"), x, y, scale=size)
    tent(d, 70, -4, 230, 170, ("marigold", "cream"), 4)
    d.form(polygon([(70, -130, 5), (108, 0, 5), (32, 0, 5)]), "walnut", 4)
    d.point("sign", -10, -560)


def beach(d):
    ground(d, 360)
    d.path(oval(0, -20, 350, 62), down(light("sand", 0.45), "sand"))
    palm(d, -210, -30, 1)
    with d.placed(90, -40, 8):
        d.line(line((0, 0), (0, -300)), "white", 15)
        tent(d, 0, -226, 360, 110, ("coral", "white"), 6)
    d.form(polygon([(30, -24, 9), (176, -24, 9), (206, -84, 9), (220, -78, 9), (192, 2, 9), (30, 2, 9)]), "ocean", 5)
    d.form(oval(-70, -26, 36), "white", 5, glint=0)
    for i, colour in enumerate(("cherry", "butter", "teal")):
        with d.placed(-70, -26, i * 120):
            d.flat(smooth([(0, 0, 0), (-17, -31), (17, -31)]), colour)
    d.point("sign", 40, -500)


def palm(d, x, y, size):
    with d.placed(x, y, scale=size):
        d.line(smooth([(0, 0), (10, -130), (50, -270)], closed=False), shade("wood", 0.15), 36)
        d.line(smooth([(0, 0), (10, -130), (50, -270)], closed=False), "wood", 26)
        for turn in (-100, -62, -22, 24, 66, 102):
            with d.placed(50, -276, turn):
                d.form(smooth([(-14, 0), (-34, -90), (0, -190, 0.3), (34, -90), (14, 0)]), "leaf", 6)
        for dx in (-16, 18):
            d.form(oval(50 + dx, -256, 18), "walnut", 4)


def deep_sea(d):
    d.line(line((40, -320), (40, -390), (96, -390)), "marigold", 24)
    d.form(box(-64, -330, 170, 110, 30), "marigold", 7)
    d.form(smooth([(-290, -130), (-220, -220), (0, -250), (200, -220), (290, -120), (200, -20), (0, 10), (-220, -20)]),
           "butter", 13)
    for x in (-130, 10, 150):
        d.form(oval(x, -124, 50), "white", 5, glint=0)
        d.path(oval(x, -124, 36), down("#8bd4f2", "#d9f3fb"))
        d.gleam(oval(x - 12, -136, 9, 7), 0.9)
    d.form(smooth([(-280, -120), (-350, -190), (-366, -120), (-350, -50)]), "coral", 6)
    water(d, 400, -6, 30)
    d.point("sign", 0, -500)


def bear_mountain(d):
    ground(d, 370)
    for x, y, wide, high, colour in ((150, 0, 440, 400, "#8f9ccb"), (-90, 0, 560, 560, "#a5b1dc")):
        peak = polygon([(x, y - high, 34), (x + wide / 2, y, 20), (x - wide / 2, y, 20)])
        d.form(peak, colour, 16)
        with d.inside(peak):
            d.flat(smooth([(x - wide, y - high * 0.62), (x - wide * 0.13, y - high * 0.6), (x - wide * 0.05, y - high * 0.72),
                           (x + wide * 0.05, y - high * 0.56), (x + wide * 0.13, y - high * 0.7), (x + wide, y - high * 0.64),
                           (x + wide, y - high * 1.3), (x - wide, y - high * 1.3)]), "white")
    for part in ("BearBody", "BearHead", "BearSleeps"):
        d.add(drawn(mountain.bear, part), -190, 0, scale=0.31)
    d.add(drawn(mountain.hut, "Hat"), 236, 22, scale=0.2)
    d.add(drawn(mountain.hut, "Pompon"), 236, -124, scale=0.2)
    d.point("sign", -90, -660)


def desert(d):
    ground(d, 370)
    d.path(oval(0, -20, 360, 60), down("#ffe2a1", "marigold"))
    for x, wide, high, colour in ((140, 340, 260, "sand"), (-70, 460, 380, "butter")):
        d.form(polygon([(x, -high, 12), (x + wide / 2, -8, 10), (x - wide / 2, -8, 10)]), colour, 8)
        d.flat(polygon([(x, -high + 8, 8), (x + wide / 2 - 8, -10, 6), (x + wide * 0.14, -10, 6)]), shade(colour, 0.16))
    d.flat(smooth([(-102, -8, 0.2), (-102, -60), (-70, -86), (-38, -60), (-38, -8, 0.2)]), "walnut")
    for x, y, size in ((-290, -10, 1), (270, 0, 0.8)):
        with d.placed(x, y, scale=size):
            d.line(line((0, 0), (0, -150)), "forest", 36)
            d.line(smooth([(0, -60), (52, -64, 0.4), (54, -116)], closed=False), "forest", 24)
            d.line(smooth([(0, -84), (-48, -88, 0.4), (-50, -126)], closed=False), "forest", 24)
    d.point("sign", -70, -490)


def atlantis(d):
    d.path(oval(0, -190, 360, 270), glow("#c9f4ff", 0.7))
    d.add(drawn(atlantis_king, "KingAsleep"), 0, 10, scale=0.55)
    for x, y, r in ((-270, -260, 18), (-246, -330, 11), (262, -300, 20), (286, -230, 10), (250, -430, 13)):
        d.path(oval(x, y, r), None, "white", 6)
    water(d, 390, 0, 34)
    d.point("sign", 0, -500)


PICTURES = {"Ship": ship, "Spa": spa, "SwimmingPool": pool, "Forest": forest, "Beach": beach, "DeepSea": deep_sea,
            "Mountain": bear_mountain, "Desert": desert, "Atlantis": atlantis}

"""The hall: walls of writing paper with the striped edge of an airmail letter, envelope flaps as its ceiling, and stamps as
windows."""
from colours import light, shade
from drawing import across, down
from home.houses import door_frame, open_doorway
from shapes import box, heart, line, oval, polygon, smooth, star

HIGH, DEEP = 812, 190


def airmail(d, x1, x2, y, high, step=100):
    """Draws slanting stripes, which continue without a seam where the picture is repeated."""
    d.path(box(x1, y, x2 - x1, high), "white")
    x = x1 // step * step
    while x < x2 + step:
        for k, colour in ((0, "cherry"), (step / 2, "ocean")):
            a = x + k
            d.flat(polygon([(a, y), (a + step * 0.28, y), (a + step * 0.28 - high * 0.5, y + high), (a - high * 0.5, y + high)]), colour)
        x += step


def wall(d):
    d.slice()
    d.path(box(-203, -HIGH, 406, HIGH), down("#ffe6ae", "#fff0cc", "#fff6e0"))
    for x in (-100, 100):                      # hearts like watermarks in writing paper
        for y in range(-640, -80, 112):
            shape = heart(x + (50 if (y // 112) % 2 else -50), y, 34)
            d.flat(shape, "#fbd998", 0.65)
    for y in range(-696, -60, 112):
        d.line(line((-203, y), (203, y + 0.1)), "#f7d79c", 3, 0.6)
    with d.inside(box(-203, -62, 406, 62)):
        airmail(d, -203, 203, -62, 62)
    d.path(box(-203, -70, 406, 9), "#f6c878")
    d.path(box(-203, -10, 406, 10), ("#2c4f7c"), opacity=0.25)


def ground(d):
    """Blue and white tiles, seen a little from above."""
    d.slice()
    d.path(box(-203, -DEEP, 406, DEEP + 2), "#a9d3ee")
    for i, (top, foot) in enumerate(((-190, -154), (-154, -108), (-108, -52), (-52, 2))):
        for k in range(-3, 3):
            if (i + k) % 2 == 0:
                d.flat(box(k * 100, top, 100, foot - top), "#c9e5f5")
    d.path(box(-203, -DEEP, 406, 34), down(("#29507e", 0.22), ("#29507e", 0)))
    d.path(box(-203, 0, 406, 60), down("#5f9ccb", "#4b84b5"))


def flap(paper, lining, seal):
    """An envelope's flap, 8 units wide, which hangs from the ceiling. The pivot is the middle of its upper edge."""
    def draw(d):
        d.path(polygon([(-404, 8), (404, 8), (18, 152, 26), (-18, 152, 26)]), "#a9713c", opacity=0.16)
        d.path(polygon([(-404, -10), (404, -10), (16, 138, 24), (-16, 138, 24)]), down(shade(paper, 0.05), paper))
        d.path(polygon([(-330, -10), (330, -10), (12, 110, 20), (-12, 110, 20)]), lining)
        for x in range(-280, 300, 56):
            d.flat(heart(x, 14, 18), light(lining, 0.5))
        for x in range(-140, 150, 56):
            d.flat(heart(x, 48, 18), light(lining, 0.5))
        d.form(oval(0, 132, 34), seal, 5)
        d.flat(heart(0, 134, 32), light(seal, 0.6))
    return draw


def toothed(x, y, wide, high, r=17):
    """Returns the outline of a stamp, with round teeth on all four sides."""
    points = []
    across, up = round(wide / (r * 2)), round(high / (r * 2))
    for k in range(across * 2 + 1):
        points.append((x + wide * k / (across * 2), y - (0 if k % 2 else r * 0.5)))
    for k in range(1, up * 2 + 1):
        points.append((x + wide + (0 if k % 2 else r * 0.5), y + high * k / (up * 2)))
    for k in range(1, across * 2 + 1):
        points.append((x + wide - wide * k / (across * 2), y + high + (0 if k % 2 else r * 0.5)))
    for k in range(1, up * 2):
        points.append((x - (0 if k % 2 else r * 0.5), y + high - high * k / (up * 2)))
    return smooth(points)


def town(d, dark, night):
    d.flat(oval(-130, -20, 260, 90), dark("#a7d98a"))
    d.flat(oval(170, -10, 240, 96), dark("#8fcc78"))
    for x, high, colour, roof in ((-190, 62, "#fbd793", "cherry"), (-128, 86, "#f7c1b3", "ocean"), (130, 70, "#fff0d0", "coral"), (186, 92, "#d9d0f0", "cherry")):
        d.form(box(x - 25, -50 - high, 50, high + 20, 3), dark(colour), 4)
        d.form(polygon([(x, -88 - high, 4), (x + 33, -48 - high, 4), (x - 33, -48 - high, 4)]), dark(roof), 3)
        d.stamp(box(-6, -8, 12, 16, 2), "#ffe9a0" if night else "white", [(x - 11, -34 - high * 0.6), (x + 11, -34 - high * 0.6)])
    # A balloon that brings post from far away.
    d.form(smooth([(60, -360), (112, -330), (116, -272), (76, -222), (44, -222), (4, -272), (8, -330)]), dark("cherry"), 6)
    d.flat(smooth([(60, -360), (82, -320), (82, -262), (68, -222), (52, -222), (38, -262), (38, -320)]), dark("#fff0d4"))
    for x in (46, 74):
        d.line(line((x, -222), (x * 0.6 + 24, -196)), dark("walnut"), 2.5)
    d.form(box(45, -198, 30, 22, 5), dark("oak"), 3)


def harbour(d, dark, night):
    """Draws the harbour for post that comes by ship."""
    d.path(box(-230, -176, 460, 150), down(dark("#5fb3e0"), dark("#3f8fd2")))
    d.form(smooth([(96, -170, 0.2), (130, -212), (176, -222), (226, -170, 0.2)]), dark("#8fcc78"), 4)
    d.form(polygon([(154, -218, 3), (176, -218, 3), (181, -300, 3), (149, -300, 3)]), dark("white"), 3)
    d.flat(box(151, -276, 28, 16), dark("cherry"))
    d.form(box(152, -318, 26, 20, 4), "#ffe9a0" if night else "butter", 3)
    d.form(polygon([(165, -342, 4), (186, -316, 3), (144, -316, 3)]), dark("cherry"), 2)
    d.form(box(-92, -196, 110, 44, 6), dark("#fff0d4"), 4)
    d.stamp(oval(0, 0, 8), "#ffe9a0" if night else "sky", [(-70, -174), (-38, -174), (-6, -174)])
    d.form(box(-62, -242, 34, 50, 4), dark("cherry"), 3)
    d.flat(box(-62, -228, 34, 12), dark("white"))
    d.form(smooth([(-146, -154, 0.2), (54, -154, 0.2), (28, -92), (-112, -92)], pull=0.7), dark("navy"), 6)
    d.form(box(-66, -138, 44, 30, 4), dark("cream"), 2)
    d.flat(heart(-44, -121, 17), dark("cherry"))
    for y in (-84, -62):
        for x in range(-210 + (y + 84), 220, 74):
            d.line(line((x, y), (x + 16, y - 7), (x + 32, y)), "white", 4, 0.5)


def window(view_of, night):
    """A window like a giant stamp, 5.2 units wide. The pivot is the middle of its lower edge."""
    def draw(d):
        d.path(toothed(-254, -408, 520, 416), "#a9713c", opacity=0.2)
        d.path(toothed(-260, -416, 520, 416), "white")
        view = box(-222, -378, 444, 340, 8)
        d.path(view, down("#26306b", "#5b62ad", "#a985c2") if night else down("#7ccbf4", "#c9edf8", "#fff0d4"))
        dark = (lambda c: shade(c, 0.55)) if night else (lambda c: c)
        with d.inside(view):
            if night:
                d.form(oval(-140, -310, 34), "#fff2b8", 4)
                d.stamp(star(0, 0, 8, 3, 4, r=1), "#fff2b8", [(-60, -350), (20, -330), (190, -340), (-190, -230), (170, -180), (-20, -250)])
            else:
                d.form(oval(-144, -312, 38), "butter", 4)
                for x, y in ((-60, -214), (166, -290)):
                    d.form(smooth([(x - 62, y), (x - 42, y - 26), (x - 6, y - 40), (x + 32, y - 24), (x + 60, y)]), "white", 3, glint=0)
            view_of(d, dark, night)
        d.path(view, None, "#f2c96f", 8)
        for k in range(3):
            d.line(line((-262, -96 + k * 18), (-230, -104 + k * 18), (-196, -96 + k * 18), (-162, -104 + k * 18)), "navy", 5, 0.35)
    return draw


def picture_stamp(colour, drawing):
    """A framed stamp from far away. The pivot is the middle of its lower edge."""
    def draw(d):
        d.path(toothed(-62, -164, 134, 170, 11), "#a9713c", opacity=0.2)
        d.path(toothed(-67, -170, 134, 170, 11), "white")
        view = box(-50, -153, 100, 136, 5)
        d.path(view, down(light(colour, 0.5), colour))
        with d.inside(view):
            drawing(d)
    return draw


def whale(d):
    d.flat(oval(0, -10, 90, 40), "ocean")
    d.form(smooth([(-38, -62), (-34, -88), (-6, -98), (20, -86), (30, -66), (42, -86, 0.3), (48, -62), (26, -44), (-20, -44)]), "navy", 4)
    d.flat(oval(-22, -72, 4), "white")
    for s in (-1, 1):
        d.line(line((-6, -100), (-6 + s * 7, -118), (-6 + s * 16, -112)), "white", 4)


def mountain(d):
    d.form(polygon([(-6, -124, 8), (60, -20, 2), (-64, -20, 2)]), "plum", 5)
    d.flat(polygon([(-6, -124, 8), (12, -95, 3), (0, -86, 3), (-10, -96, 3), (-22, -92, 3)]), "white")
    d.flat(oval(0, -10, 80, 28), "leaf")


def palm(d):
    d.flat(oval(0, -10, 60, 26), "sand")
    d.line(line((-4, -24), (4, -60), (-2, -98)), "walnut", 8)
    for x, y in ((-38, -96), (-28, -118), (32, -94), (26, -120)):
        d.line(line((-2, -98), (x * 0.6, y - 8), (x, y + 8)), "forest", 9)
    d.form(oval(30, -132, 11), "butter", 2)


def world_map(d):
    """A map of the world with the routes of the post, 4.4 units wide. The pivot is the middle of its lower edge."""
    d.path(box(-214, -232, 440, 232, 10), "#a9713c", opacity=0.2)
    d.form(box(-220, -240, 440, 236, 12), "marigold", 5)
    sea = box(-206, -226, 412, 208, 6)
    d.path(sea, down("#a5dcf3", "#7fc4ea"))
    with d.inside(sea):
        for points, colour in ((((-186, -196), (-120, -210), (-90, -172), (-120, -140), (-150, -120), (-176, -156)), "leaf"),
                               (((-120, -118), (-82, -110), (-78, -76), (-104, -34), (-122, -70)), "moss"),
                               (((-24, -200), (60, -212), (160, -200), (178, -150), (120, -122), (84, -136), (40, -132), (-20, -160)), "leaf"),
                               (((-30, -130), (30, -124), (44, -92), (16, -44), (-10, -70), (-36, -100)), "marigold"),
                               (((120, -84), (168, -90), (178, -56), (136, -46)), "coral")):
            d.form(smooth(list(points)), colour, 3)
        for a, b, c in (((-130, -164), (-50, -214), (30, -168)), ((30, -168), (100, -130), (148, -70)), ((-130, -164), (-70, -110), (4, -96))):
            for i in range(1, 10):
                u = i / 10
                d.flat(oval((1 - u) ** 2 * a[0] + 2 * u * (1 - u) * b[0] + u * u * c[0], (1 - u) ** 2 * a[1] + 2 * u * (1 - u) * b[1] + u * u * c[1], 3.6), "white")
        for x, y in ((-130, -164), (30, -168), (148, -70), (4, -96)):
            d.form(heart(x, y - 8, 24), "cherry", 2)


def tube(d):
    """A horizontal glass tube, 4 units long. The pivot is the middle of its left end."""
    d.path(box(0, -34, 402, 68), down(("#cfeefb", 0.85), ("#8fcdef", 0.55), ("#b7e2f7", 0.85)))
    d.line(line((0, -20), (400, -19.9)), "white", 7, 0.8)
    d.line(line((0, 27), (400, 27.1)), "ocean", 4, 0.35)
    d.form(box(-13, -42, 26, 84, 6), "marigold", 4)


def tube_bend(d):
    """A bend of the tube, from below to the right. The game can mirror it. The pivot is where the middle lines of both ends
    meet."""
    d.path("M-34 90C-34 10 10 -34 90 -34L90 34C50 34 34 50 34 90Z", down(("#cfeefb", 0.85), ("#8fcdef", 0.6)))
    d.line(line((-19, 88), (0, 0), (88, -20)), "white", 7, 0.8)


def tube_up(d):
    """An upright tube, 1 unit high. The pivot is its lower end."""
    d.path(box(-34, -100, 68, 102), across(("#cfeefb", 0.85), ("#8fcdef", 0.55), ("#b7e2f7", 0.85)))
    d.line(line((-19, -98), (-18.9, 0)), "white", 7, 0.8)
    d.form(box(-43, -26, 86, 26, 6), "marigold", 4)


def flying_letter(d):
    """A letter that flies through the tube."""
    for s in (-1, 1):
        d.form(smooth([(s * 22, -4), (s * 46, -26), (s * 54, -8), (s * 42, 6)]), "white", 2, glint=0)
    d.form(box(-30, -22, 60, 42, 5), "cream", 3)
    d.line(line((-28, -19), (0, 4), (28, -19)), "sand-", 4)
    d.flat(heart(0, 4, 15), "cherry")


def frame(d):
    d.contact(0, 0, 124, 8)
    d.path(toothed(-124, -412, 248, 412, 14), "white")
    door_frame(d, 190, 380, "#f2c96f")


def door(d):
    frame(d)
    d.form(box(-95, -380, 190, 380, (57, 57, 3, 3)), "cherry", 6)
    d.path(oval(0, -276, 52), None, shade("cherry", 0.25), 10)
    d.path(oval(0, -276, 50), down("#8fd0ee", "#d8f3fb"))
    d.line(line((-24, -288), (-4, -310)), "white", 7, 0.7)
    d.form(box(-62, -176, 124, 84, 8), "cream", 4)                       # a letter as the door's name plate
    d.line(line((-55, -169), (0, -124), (55, -169)), "sand-", 6)
    d.form(heart(0, -126, 34), "ocean", 3)
    d.form(oval(74, -206, 11), "butter", 3)
    d.point("floor", 0, 0)


def door_open(d):
    frame(d)
    open_doorway(d, "cherry")
    d.form(box(-84, -160, 34, 66, 4), "cream", 2)
    d.flat(heart(-67, -128, 18), "ocean")
    d.flat(oval(-66, -270, 15, 46), "#bfe6f4")
    d.point("floor", 0, 0)


def rug(d):
    """A letter as a doormat."""
    d.form(polygon([(-150, -26, 8), (150, -26, 8), (178, 26, 8), (-178, 26, 8)]), "cherry", 4)
    d.flat(polygon([(-136, -19, 5), (136, -19, 5), (158, 18, 5), (-158, 18, 5)]), "cream")
    d.line(line((-134, -17), (0, 9), (134, -17)), "#eac88d", 5)
    d.flat(oval(0, 5, 17, 7), "cherry")


def lamp(d):
    """A lamp. The pivot is where it hangs."""
    d.line(line((0, 0), (0.1, 64)), "navy", 6)
    d.form(smooth([(-20, 56, 0.2), (20, 56, 0.2), (72, 112, 0.2), (0, 122), (-72, 112, 0.2)], pull=0.8), "cherry", 5)
    d.form(oval(0, 122, 28, 18), "#fff3bd", 3)
    d.line(line((-58, 106), (0, 114), (58, 106)), "white", 5, 0.7)


PICTURES = {"Wall": wall, "Ground": ground, "FlapRed": flap("#fff8e6", "coral", "cherry"), "FlapBlue": flap("#fff8e6", "sky", "ocean"),
            "Window": window(town, False), "WindowNight": window(town, True),
            "WindowSea": window(harbour, False), "WindowSeaNight": window(harbour, True), "Map": world_map, "StampWhale": picture_stamp("sky", whale), "StampMountain": picture_stamp("lilac", mountain),
            "StampPalm": picture_stamp("butter", palm), "Tube": tube, "TubeBend": tube_bend, "TubeUp": tube_up, "FlyingLetter": flying_letter,
            "Door": door, "DoorOpen": door_open, "Rug": rug, "Lamp": lamp}
MIDDLE = ("FlyingLetter",)

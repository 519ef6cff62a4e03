"""The café is a teapot of the giants, cut open."""
from cafe.land import GOLD, LILAC, MINT, rose
from colours import light, shade
from drawing import down
from home.parts import board
from shapes import box, heart, line, oval, polygon, smooth

CHINA = "#fff4ea"
BODY = [(-600, 0, 0), (-800, -130), (-905, -380), (-800, -640), (-470, -800, 0.5), (470, -800, 0.5), (800, -640), (905, -380), (800, -130), (600, 0, 0)]
ROOM = [(-585, -26, 0), (-730, -150), (-822, -380), (-725, -600), (-440, -728, 0.5), (440, -728, 0.5), (725, -600), (822, -380), (730, -150), (585, -26, 0)]


def window(sky, bushes):
    def draw(d):
        d.form(oval(0, 0, 92), GOLD, 5)
        glass = oval(0, 0, 76)
        d.path(glass, down(*sky))
        with d.inside(glass):
            d.flat(oval(-30, 84, 70, 46), bushes[0])
            d.flat(oval(46, 88, 60, 44), bushes[1])
            d.gleam(polygon([(-66, 50), (-36, 62), (34, -70), (4, -76)]), 0.35)
        d.line(line((0, -76), (0.1, 76)), CHINA, 9)
        d.line(line((-76, 0), (76, 0.1)), CHINA, 9)
    return draw


def pot(d):
    d.contact(0, 4, 760, 20)
    handle = smooth([(-780, -600), (-960, -668), (-1130, -560), (-1120, -360), (-980, -210), (-820, -170)], closed=False)
    d.line(handle, shade(CHINA, 0.16), 92)
    d.line(handle, CHINA, 76)
    d.line(handle, GOLD, 9, 0.9)
    spout = smooth([(760, -420, 0.3), (930, -440), (1030, -560), (1090, -690, 0.3), (1236, -742, 0.2), (1250, -690, 0.3), (1190, -560), (1130, -360), (980, -190), (760, -130, 0.3)])
    d.form(spout, CHINA, 14, glint=0)
    d.line(line((1092, -690), (1170, -708), (1246, -714)), GOLD, 13)
    d.form(smooth(BODY), CHINA, 18, glint=0)
    for s in (-1, 1):
        for x, y, r, colour in ((852, -400, 27, "#f6a2c0"), (826, -318, 19, LILAC), (822, -482, 20, "#ffc9a8")):
            rose(d, s * x, y, r, colour)
    room = smooth(ROOM)
    d.path(room, None, GOLD, 16)
    d.path(room, down("#ffe9c8", "#ffe3d2", "#fbd5dc"))
    with d.inside(room):
        for i in range(-11, 12):
            d.flat(box(i * 80 - 20, -760, 40, 560), "#fff6e6", 0.6)
        for i in range(-10, 11):
            for j in range(5):
                if (i + j) % 2:
                    d.flat(heart(i * 80 + 40, -640 + j * 84, 17), "#f3a9c0", 0.4)
        d.path(box(-900, -228, 1800, 230), down("#cdbcf3", "#b9a4ea"))
        for i in range(-9, 10):
            d.form(box(i * 96 - 42, -206, 84, 146, (42, 42, 10, 10)), "#d9cbf7", 4)
        d.form(box(-900, -240, 1800, 20, 8), GOLD, 4)
        d.path(box(-900, -46, 1800, 60), down("#bfeadd", "#9fdccb"))
        d.path(smooth(ROOM), None, "#7a3f70", 20, 0.13)
    d.form(smooth([(-640, -14, 0.2), (640, -14, 0.2), (600, 8, 0.3), (-600, 8, 0.3)]), GOLD, 5)


def lid(d):
    """The teapot's lid. A tap lifts it a little."""
    d.form(smooth([(-500, 0, 0.2), (-470, -44), (-240, -104), (0, -122), (240, -104), (470, -44), (500, 0, 0.2), (0, 22)]), "#f9b4cb", 13)
    d.line(line((-486, -6), (0, 15), (486, -6)), GOLD, 13)
    for x, y in ((-300, -56), (-150, -78), (150, -78), (300, -56)):
        d.flat(heart(x, y, 30), "white", 0.75)
    d.form(oval(0, -160, 58, 54), GOLD, 9)
    d.gleam(oval(-20, -180, 14, 10), 0.6)


def shelf(d):
    """A shelf that hangs on the wall, 4.6 units wide."""
    board(d, -230, -4, 460, 20, "oak", 9)
    for s in (-1, 1):
        d.line(smooth([(s * 176, 16), (s * 176, 54), (s * 150, 58), (s * 152, 36)], closed=False), GOLD, 9)
    d.form(box(-236, 12, 472, 9, 4), "#f9b4cb", 2)


def stream(step):
    """Rainbow tea that runs from the spout down into the bath, 5.2 units high."""
    def draw(d):
        d.room(-66, -530, 132, 560)
        for i, colour in enumerate(("#ff9db4", "#ffc98a", "#fff0a0", "#a6e6c4", "#a8c4fa", "#cbb0f6")):
            x = -30 + i * 12
            sway = (4, -4, 0)[(i + step) % 3]
            d.line(smooth([(x * 0.4 - 8, -520), (x * 0.8 + sway, -360), (x - sway, -190), (x + sway, 0)], closed=False), colour, 14)
        d.line(smooth([(-14, -500), (-20, -330 + step * 30), (-24, -200 + step * 30)], closed=False), "white", 5, 0.7)
        for i in range(6):
            x = -50 + i * 20
            d.form(oval(x, -2 - (i + step) % 3 * 7, 13, 11), "white", 2, glint=0)
    return draw


def drop(d):
    """A drop that hangs from the spout while no tea runs."""
    d.form(smooth([(0, 6, 0.2), (15, 38), (0, 54), (-15, 38)]), "#a8c4fa", 4)
    d.flat(oval(-3, 40, 6, 7), "#ff9db4")
    d.gleam(oval(-5, 30, 3, 5), 0.8)


PICTURES = {"SpoutDrop": drop, "Teapot": pot, "Lid": lid,
            "Window": window(("#a9a6ee", "#f3cdec", "#ffe6cf"), ("#7cc9b4", "#6fbfb0")),
            "WindowNight": window(("#2c2c86", "#4a4aa8", "#7a6cc0"), ("#2f5a86", "#294f7c")),
            "Shelf": shelf, "Stream1": stream(0), "Stream2": stream(1), "Stream3": stream(2)}

"""The rides: a whale that swings, a giraffe with a basket that rises, and swans to sit in."""
from colours import light, mix, shade
from drawing import Gradient, down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def gallows(d):
    """Two masts that carry the swinging whale. It hangs 7.9 units above the ground."""
    d.contact(0, 4, 420, 16)
    for s in (-1, 1):
        d.form(polygon([(s * 6 - 18, -800), (s * 6 + 18, -800), (s * 330 + 26, 0), (s * 330 - 26, 0)], 8), "#a48be6", 8)
        for k in (0.25, 0.45, 0.65, 0.85):
            x, y = s * (6 + 324 * k), -800 * (1 - k)
            d.line(line((x - 17, y + 10), (x + 17, y - 10)), "#fff3e0", 10, 0.85)
        d.form(box(s * 330 - 60, -30, 120, 32, (12, 12, 4, 4)), "plum", 5)


def hub(d):
    d.form(oval(0, 0, 56), "#ffc95a", 7)
    d.form(star(0, 0, 36, 18, 5, r=4), "#fff6de", 3)


def whale(d):
    """The part of the whale behind the riders. The pivot is where it hangs; its benches are 5.7 units lower."""
    for x in (-150, 150):
        d.line(line((0, 0), (x, -(-520))), "#ffc95a", 15)
    d.form(smooth([(246, 560), (330, 500), (350, 420), (290, 372, 0.3), (350, 384), (384, 410, 0.2), (420, 376), (470, 372, 0.3), (412, 430), (392, 520), (330, 630)]), "#4a93dc", 8)
    d.form(smooth([(-290, 520, 0.3), (0, 508), (290, 520, 0.3), (250, 620), (-250, 620)]), "#2f6cb0", 7)


def whale_front(d):
    """The whale's side, in front of the riders, who sit in a row."""
    side = smooth([(-356, 540), (-300, 574), (-120, 590), (160, 590), (330, 552, 0.4), (330, 640), (220, 720), (0, 752), (-200, 736), (-330, 672), (-372, 596)])
    d.form(side, "#5aa9ec", 13)
    with d.inside(side):
        d.path(smooth([(-380, 668), (-240, 690), (0, 700), (220, 676), (340, 640), (300, 790), (-380, 790)]), down("#fff8ee", "#dceeff"))
        for i in range(9):
            d.line(line((-280 + i * 60, 704), (-270 + i * 60, 730), (-262 + i * 60, 760)), "#b9d6f2", 5)
    d.flat(oval(-268, 626, 14, 18), "ink")
    d.flat(oval(-273, 619, 5.6), "white")
    d.path(oval(-236, 656, 26, 16), glow("#ff7b9a", 0.8))
    d.line(line((-346, 650), (-312, 674), (-276, 668)), "ink", 7)
    d.form(smooth([(-60, 660), (30, 664), (56, 730), (20, 772, 0.3), (-40, 724)]), "#4a93dc", 6)
    for i in range(6):
        d.form(flower(-150 + i * 84, 606, 15, 5, 0.3), ("#ffd45e", "#ff86a8", "#fff6de")[i % 3], 2)


def giraffe(d):
    """A giraffe, 9.6 units high. A basket moves up and down its neck."""
    d.contact(0, 4, 210, 14)
    fur, spots = "#ffc65c", "#e88a4a"
    for x in (-112, -40, 52, 124):
        d.form(smooth([(x - 28, -250), (x + 28, -250), (x + 24, -60), (x + 34, 0, 0.2), (x - 34, 0, 0.2), (x - 24, -60)]), fur, 6)
        d.form(box(x - 33, -30, 66, 30, (10, 10, 4, 4)), "#9a5a4c", 4)
    d.line(smooth([(162, -280), (206, -240), (204, -150)], closed=False), fur, 14)
    d.form(oval(204, -140, 15, 24), "#9a5a4c", 3)
    neck = smooth([(-92, -230, 0.2), (-70, -500), (-62, -800, 0.2), (62, -800, 0.2), (70, -500), (92, -230, 0.2)])
    d.form(neck, fur, 10)
    with d.inside(neck):
        for i in range(9):
            for s in (-1, 1):
                d.form(smooth([(s * 56 - 18, -270 - i * 64), (s * 56 + 16, -282 - i * 64), (s * 56 + 20, -252 - i * 64), (s * 56 - 8, -240 - i * 64)]), spots, 3)
        d.flat(box(-17, -800, 34, 600, 8), "#fff3d6", 0.9)
        for y in range(-780, -220, 40):
            d.line(line((-10, y), (10, y)), "#e0a050", 5)
    body = smooth([(-160, -240), (-130, -330), (0, -350), (140, -330), (176, -250), (130, -180), (-110, -176)])
    d.form(body, fur, 10)
    for x, y, r in ((-120, -270, 26), (116, -284, 30), (136, -226, 20), (-104, -214, 18)):
        d.form(oval(x, y, r, r * 0.8), spots, 4)
    for s in (-1, 1):
        d.line(line((s * 30, -930), (s * 36, -978)), "#e88a4a", 13)
        d.form(oval(s * 37, -986, 16), "#9a5a4c", 3)
        d.form(smooth([(s * 66, -900), (s * 130, -934), (s * 142, -900), (s * 84, -866)]), fur, 5)
    d.form(smooth([(0, -950), (78, -920), (86, -846), (70, -770), (0, -744), (-70, -770), (-86, -846), (-78, -920)]), fur, 9)
    d.form(smooth([(0, -824), (64, -804), (62, -762), (0, -734), (-62, -762), (-64, -804)]), "#fff0d0", 5)
    for s in (-1, 1):
        d.flat(oval(s * 40, -866, 12, 16), "ink")
        d.flat(oval(s * 40 - 4, -872, 5), "white")
        d.flat(oval(s * 17, -794, 5, 7), "#9a5a4c")
        d.path(oval(s * 62, -834, 17, 11), glow("#ff7b8c", 0.8))
    d.line(line((-24, -768), (0, -756), (24, -768)), "#9a5a4c", 6)


def basket(d):
    """The part of the basket behind the friend who sits in it. 3.4 units wide."""
    d.form(smooth([(-160, -30, 0.2), (-150, -190), (-90, -222), (90, -222), (150, -190), (160, -30, 0.2)]), "#d9487f", 7)
    d.form(heart(0, -150, 76), "#ff9cbd", 4)


def basket_front(d):
    d.form(smooth([(-176, -86, 0.3), (176, -86, 0.3), (156, 6), (120, 22), (-120, 22), (-156, 6)]), "#ff7ba3", 8)
    d.form(box(-184, -100, 368, 24, 11), "#fff0dc", 4)
    for x in range(-120, 121, 60):
        d.form(star(x, -32, 18, 9, 5, r=3), "#ffdf7a", 2)


# Outline of the swans' pond. The water is 13 units wide, and its surface is 0.15 units above the pivot.
BASIN = [(-650, -15, 0), (650, -15, 0), (632, 56), (560, 100, 0.4), (-560, 100, 0.4), (-632, 56)]


def water(d):
    d.form(smooth([(-690, -24, 0.3), (-640, -42), (640, -42), (690, -24, 0.3), (664, 66), (590, 124, 0.3), (-590, 124, 0.3), (-664, 66)]), "#fff0dc", 8)
    for i in range(17):
        d.form(oval(-640 + i * 80, -34, 13), ("#ff7ba3", "#ffc95a", "#66cfc4")[i % 3], 2)
    d.path(smooth(BASIN), down("#8fdcf0", "#5aa8e6", "#5a7fd8"))


def water_front(d):
    waves = [(-646 + i * 1292 / 20, -15 + (6 if i % 2 else -6)) for i in range(21)]
    d.path(smooth([(*waves[0], 0), *waves[1:-1], (*waves[-1], 0), *BASIN[2:]]), down(("#d2fbff", 0.55), ("#6fc2f0", 0.45), ("#5a8ae0", 0.5)))
    d.line(smooth(waves, closed=False), "white", 8, 0.9)
    for x, y in ((-480, 34), (-260, 62), (-60, 30), (180, 58), (360, 28), (520, 56)):
        d.line(line((x - 34, y), (x, y - 8), (x + 34, y)), "white", 6, 0.5)


MOUTH = [(-240, 0, 0.1), (-232, -150), (-120, -252), (0, -266), (120, -252), (232, -150), (240, 0, 0.1)]


def tunnel(d):
    """The dark inside of the frog's mouth, behind the swans that swim there."""
    d.path(smooth([(x * 1.08, y * 1.05, *round_) for x, y, *round_ in MOUTH]), down("#3c3578", "#6b55a8", "#9a7fd0"))
    for x, y, r in ((-130, -130, 9), (-60, -200, 12), (40, -180, 8), (110, -120, 12), (0, -120, 9), (160, -70, 8), (-170, -60, 8)):
        d.flat(star(x, y, r, r * 0.4, 4, r=1), "#fff3b0")
    d.form(heart(0, -90, 60), "#ff86a8", 4)


def tunnel_front(d):
    """The frog's cheeks, upper lip and eyes, in front of the swans."""
    for s in (-1, 1):
        d.form(oval(s * 140, -410, 74), "#7ecf6a", 8)
        d.form(oval(s * 140, -416, 48), "white", 4, glint=0)
        d.flat(oval(s * 132, -408, 24, 28), "ink")
        d.flat(oval(s * 124, -420, 9), "white")
    d.form(smooth([(-310, 0, 0.2), (-306, -200), (-200, -360), (0, -396), (200, -360), (306, -200), (310, 0, 0.2), *MOUTH[::-1]]), "#7ecf6a", 9)
    d.line(smooth(MOUTH, closed=False), "#ff9db4", 20)
    for s in (-1, 1):
        d.path(oval(s * 258, -200, 34, 22), glow("#ff7b9a", 0.7))


def swan(colour, size):
    """The part of a swan behind the friend who sits in it. It looks to the left. The pivot is at the water's surface."""
    def draw(d):
        with d.placed(scale=size):
            body(d)

    def body(d):
        d.form(smooth([(120, -40), (180, -104), (206, -90), (198, -50), (150, 10)]), colour, 6)
        d.form(smooth([(-156, 10), (-140, -60), (140, -60), (162, 10), (100, 40), (-100, 40)]), shade(colour, 0.18), 6)
    return draw


def swan_front(colour, size):
    def draw(d):
        with d.placed(scale=size):
            body(d)

    def body(d):
        d.form(smooth([(-190, -40), (-120, -48), (0, -36), (120, -48), (196, -56, 0.4), (176, 20), (110, 58), (-90, 58), (-170, 24)]), colour, 10)
        d.form(smooth([(-60, -20), (60, -32), (150, -60, 0.3), (130, 10), (30, 34), (-50, 22)]), light(colour, 0.5), 6)
        d.form(smooth([(-190, 0), (-130, -30), (-140, -130), (-176, -190), (-160, -232), (-196, -262), (-238, -236), (-226, -170), (-196, -100)]), colour, 8)
        d.form(smooth([(-226, -238), (-278, -216), (-270, -202), (-222, -208)]), "#ff9a4a", 3)
        d.flat(oval(-204, -230, 7, 9), "ink")
        d.flat(oval(-206, -233, 3), "white")
        d.flat(oval(-192, -212, 10, 7), "#ff7b8c", 0.6)
        for s in (-1, 0, 1):
            d.form(polygon([(-194 + s * 13 - 8, -262), (-194 + s * 17, -290), (-194 + s * 13 + 8, -262)], 2), "#ffc95a", 2)
    return draw


PICTURES = {"Gallows": gallows, "Hub": hub, "Whale": whale, "WhaleFront": whale_front, "Giraffe": giraffe, "Lift": basket, "LiftFront": basket_front, "Water": water, "WaterFront": water_front,
            "Tunnel": tunnel, "TunnelFront": tunnel_front, "SwanWhite": swan("#fffaf2", 1.25), "SwanWhiteFront": swan_front("#fffaf2", 1.25), "SwanRose": swan("#ffb3c9", 0.8), "SwanRoseFront": swan_front("#ffb3c9", 0.8)}

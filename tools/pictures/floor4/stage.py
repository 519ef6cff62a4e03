"""The little stage, the violin case, and the wall on which blocks fall in a game."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, line, oval, smooth, star

COLUMNS, ROWS, SIZE = 6, 9, 54


def curtain(d, side):
    for i, (x, wide) in enumerate(((232, 34), (200, 36), (166, 34))):
        d.form(smooth([(side * x, -470, 0), (side * (x - wide), -470, 0), (side * (x - wide - 2 + i * 3), -260), (side * (x - wide * 0.55 + 8), -190, 0.5),
                       (side * (x - wide + 4), -52, 0.3), (side * (x + 4), -52, 0.3), (side * (x + 4), -200)]), "cherry" if i != 1 else "coral", 5)
    d.form(smooth([(side * 244, -206), (side * 166, -186), (side * 164, -170), (side * 244, -182)]), "butter", 2)


def stage(d):
    d.contact(0, 0, 270, 9)
    night = box(-236, -480, 472, 440, 12)
    d.path(night, down("#4b5aa6", "#7a6cc0", "#c98ad0"))
    d.stamp(star(0, 0, 9, 4, 4, r=1), "cream", [(-110, -400), (-40, -440), (60, -390), (120, -430), (-70, -330), (110, -320), (10, -350)])
    with d.inside(night):
        d.path(oval(0, -60, 190, 250), glow("#fff3c0", 0.55))
    curtain(d, -1)
    curtain(d, 1)
    for i in range(6):
        d.form(box(-246 + i * 82, -500, 82, 62, (0, 0, 41, 41)), ("coral", "cherry")[i % 2], 4)
    d.form(box(-256, -514, 512, 28, 12), "butter", 4)
    d.form(star(0, -506, 36, 17, r=4), "marigold", 4)
    d.form(box(-256, -62, 512, 26, 8), "oak", 3)
    d.form(box(-248, -38, 496, 40, 8), "plum", 5)
    for x in range(-210, 220, 60):
        d.path(oval(x, -18, 19), glow("#fff3c0", 0.8))
        d.flat(oval(x, -18, 8), "#fffbe2")
    d.flat(oval(-66, -48, 58, 7), shade("oak", 0.16))


def microphone(d):
    """A microphone with a holder for an instrument, at the point "cradle"."""
    d.form(oval(0, -4, 44, 8), "navy", 3)
    d.line(line((0, -8), (0.1, -196)), "slate", 9)
    d.line(line((0, -190), (-46, -222)), "slate", 8)
    with d.placed(-50, -224, -56):
        d.form(box(-9, -4, 18, 34, 6), "ink", 2)
        d.form(oval(0, -16, 19, 22), "pearl", 4)
        for x in (-8, 0, 8):
            d.line(line((x, -30), (x + 0.1, -4)), "stone", 2)
    d.form(smooth([(-42, -62), (-30, -40), (0, -34), (30, -40), (42, -62), (30, -26), (0, -18), (-30, -26)]), "marigold", 3)
    d.point("cradle", 0, -36)


CASE = [(-96, -22), (-88, -50), (-58, -66), (-26, -54), (0, -58), (30, -46), (80, -44), (96, -30), (94, -10), (60, -2), (-66, -2)]


def case_closed(d):
    d.line(smooth([(-26, -56), (-20, -76), (8, -78), (16, -54)], closed=False), "walnut", 8)
    d.form(smooth(CASE), "plum", 6)
    d.line(smooth([(-94, -28), (-50, -34), (0, -29), (50, -27), (95, -24)], closed=False), "butter", 4)
    for x in (-50, 44):
        d.form(box(x, -38, 16, 17, 4), "butter", 2)
    d.form(heart(-4, -14, 15), "coral", 1.5)


def case_open(d):
    """The open violin case. Its lid stands at the back, and a violin can lie on the velvet."""
    d.form(box(-96, -170, 192, 100, 30), "plum", 5)
    d.flat(box(-86, -161, 172, 84, 24), "rose")
    d.stamp(heart(0, 0, 15), light("rose", 0.35), [(x, -126) for x in (-54, -18, 18, 54)])
    d.form(box(-100, -94, 200, 94, 30), "plum", 6)
    d.path(box(-90, -86, 180, 76, 24), down(shade("coral", 0.14), "coral"))
    for x in (-60, 48):
        d.form(box(x, -8, 14, 10, 3), "butter", 1.5)


def wall(d):
    """The wall of the game with falling blocks. The pivot is the upper left corner of the first cell."""
    wide, high = COLUMNS * SIZE, ROWS * SIZE
    d.line(line((wide / 2 - 20, -30), (wide / 2 - 66, -86)), "slate", 7)
    d.line(line((wide / 2 + 20, -30), (wide / 2 + 66, -86)), "slate", 7)
    d.form(oval(wide / 2 - 68, -90, 14), "coral", 3)
    d.form(oval(wide / 2 + 68, -90, 14), "butter", 3)
    d.form(box(-36, -36, wide + 72, high + 106, 36), "teal", 9)
    d.form(box(-12, -12, wide + 24, high + 24, 16), "navy", 3, glint=0)
    d.path(box(-2, -2, wide + 4, high + 4, 8), down("#34407a", "#4a5aa0"))
    for x in range(1, COLUMNS):
        d.line(line((x * SIZE, 4), (x * SIZE + 0.1, high - 4)), "#5b6bb3", 2, 0.6)
    for y in range(1, ROWS):
        d.line(line((4, y * SIZE), (wide - 4, y * SIZE + 0.1)), "#5b6bb3", 2, 0.6)
    for i, c in enumerate(("coral", "marigold", "leaf", "sky")):
        d.form(oval(wide / 2 - 66 + i * 44, high + 42, 13), c, 3)


def block(colour, mark):
    def draw(d):
        d.form(box(-25.5, -25.5, 51, 51, 12), colour, 5)
        d.gleam(box(-17, -19, 22, 6, 3), 0.5)
        d.flat(mark, light(colour, 0.45))
    return draw


PICTURES = {
    "Stage": stage, "MicrophoneStand": microphone, "ViolinCase": case_closed, "ViolinCaseOpen": case_open, "BlockWall": wall,
    "BlockRed": block("cherry", heart(0, 3, 20)), "BlockOrange": block("tangerine", oval(0, 3, 8)), "BlockYellow": block("marigold", star(0, 3, 12, 6, r=2)),
    "BlockGreen": block("leaf", oval(0, 3, 8)), "BlockTeal": block("teal", heart(0, 3, 20)), "BlockBlue": block("ocean", star(0, 3, 12, 6, r=2)),
    "BlockPink": block("rose", heart(0, 3, 20)),
}

"""A woolly mammoth, which watches the ice hockey from behind the barrier and blows snow when it is pleased."""
from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, line, oval, smooth

WOOL = "#c48b68"
DARK = "#5a3650"


def strands(d, points, colour, wide=30, long=70):
    """Draws locks of hair that hang down side by side."""
    for i, (x, y) in enumerate(points):
        d.form(smooth([(x - wide, y - long * 0.4), (x + wide, y - long * 0.4), (x + wide * 0.8, y + long * 0.2), (x + 3, y + long, 0.3), (x - wide * 0.8, y + long * 0.2)]),
               colour, 5, glint=0.1)


def body(d):
    d.path(oval(0, 2, 300, 20), glow("#5a6cb4", 0.3))
    for x in (-190, 190, -96, 96):
        d.form(box(x - 54, -150, 108, 152, 34), shade(WOOL, 0.12 if abs(x) < 100 else 0), 10)
        for k in (-28, 0, 28):
            d.form(oval(x + k, -8, 13, 11), "#f6e2cf", 2)
    hump = smooth([(-276, -110), (-292, -250), (-230, -390), (-110, -460), (0, -474), (110, -460), (230, -390), (292, -250), (276, -110), (140, -80), (0, -76), (-140, -80)])
    d.form(hump, WOOL, 22, glint=0.12)
    strands(d, [(-256 + i * 51, -112 + (i % 2) * 14) for i in range(11)], WOOL, 31, 60)


def head(d):
    """The head from the front, with earmuffs. The pivot is between the eyes."""
    for s in (-1, 1):
        ear = smooth([(s * 110, -60), (s * 200, -88), (s * 252, -30), (s * 236, 56), (s * 172, 92), (s * 116, 44)])
        d.form(ear, mix(WOOL, "walnut", 0.15), 8)
    d.form(smooth([(0, -176), (92, -160), (150, -90), (160, 10), (124, 104), (50, 150), (-50, 150), (-124, 104), (-160, 10), (-150, -90), (-92, -160)]), light(WOOL, 0.06), 16, glint=0.16)
    strands(d, [(-84, -122), (84, -122), (-44, -112), (44, -112), (0, -106)], shade(WOOL, 0.16), 32, 60)
    for s in (-1, 1):
        tusk = smooth([(s * 70, 82), (s * 112, 74), (s * 176, 190), (s * 224, 196), (s * 262, 150, 0.3), (s * 256, 222), (s * 190, 264), (s * 124, 232)])
        d.form(tusk, "#fff4dc", 6, glint=0)
    d.line(smooth([(-156, -50), (-130, -190), (0, -236), (130, -190), (156, -50)], closed=False), "cherry", 20)
    d.line(smooth([(-150, -70), (-124, -190), (0, -231), (110, -196)], closed=False), light("cherry", 0.3), 5)
    for s in (-1, 1):
        d.form(flower(s * 168, -24, 56, 9, 0.08), "cherry", 9)


def eyes(state):
    def draw(d):
        for s in (-1, 1):
            x = s * 74
            if state == "open":
                d.form(oval(x, 0, 25, 28), "#fffdf8", 3, glint=0)
                d.flat(oval(x + 2, 3, 16, 19), DARK)
                d.flat(oval(x - 4, -5, 6), "white")
            elif state == "glad":
                d.line(line((x - 25, 10), (x, -14), (x + 25, 10)), DARK, 9)
            else:
                d.line(line((x - 24, 2), (x, 14), (x + 24, 2)), DARK, 9)
            d.path(oval(s * 106, 48, 26, 17), "#ff9d8c", opacity=0.55)
        d.room(-136, -32, 272, 100)
    return draw


def trunk(d):
    """The trunk, which swings. The pivot is its upper end."""
    shape = smooth([(-50, -14), (50, -14), (44, 90), (36, 186), (52, 246), (96, 258, 0.6), (106, 292, 0.6), (58, 306), (2, 282), (-34, 206), (-46, 96)])
    d.form(shape, light(WOOL, 0.12), 12, glint=0.14)
    with d.inside(shape):
        for y in (50, 88, 126, 164, 202):
            d.line(line((-46, y), (0, y + 12), (46, y)), shade(WOOL, 0.18), 6, 0.7)
    d.flat(oval(102, 275, 9, 15), shade(WOOL, 0.4))


PICTURES = {"Mammoth": body, "MammothNight": body, "MammothHead": head, "MammothEyes": eyes("open"), "MammothBlinks": eyes("shut"), "MammothGlad": eyes("glad"), "MammothTrunk": trunk}

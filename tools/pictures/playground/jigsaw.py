"""Three jigsaw puzzles of three by three pieces, and their board. The pivot of a piece is the middle of its lower edge, without
its knobs."""
from colours import shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star

CELL = 135
SIDE = CELL * 3


def eye(d, x, y, r=7):
    d.flat(oval(x, y, r * 1.7), "white")
    d.flat(oval(x + r * 0.3, y, r), "ink")
    d.flat(oval(x - r * 0.1, y - r * 0.4, r * 0.36), "white")


def red_dinosaur(d):
    """A cheerful dinosaur with a big head and tiny arms."""
    d.path(box(0, 0, SIDE, SIDE), down("#b6ecdd", "#dff6df"))
    d.flat(oval(64, 62, 34), "butter")
    d.path(oval(64, 62, 70), glow("#fff3b0", 0.7))
    d.path(smooth([(0, 300, 0), (110, 280), (260, 300), (SIDE, 270, 0), (SIDE, SIDE, 0), (0, SIDE, 0)]), down("#7cc98a", "#5fb27c"))
    d.flat(smooth([(306, 200), (322, 180), (346, 168), (368, 182), (388, 196), (376, 210), (320, 212)]), "white", 0.9)
    body = smooth([(20, 258, 0.2), (64, 270), (110, 250), (142, 204), (170, 150), (176, 96), (210, 54), (270, 44), (330, 62), (352, 96),
                   (340, 124), (290, 132), (256, 142), (262, 200), (256, 260), (244, 300), (214, 322), (140, 322), (70, 300)])
    for x in (168, 226):
        d.form(smooth([(x - 24, 300), (x + 22, 296), (x + 20, 360), (x + 38, 374), (x + 30, 384), (x - 22, 384), (x - 22, 350)]), shade("cherry", 0.08), 5)
    d.form(body, "cherry", 10)
    with d.inside(body):
        d.flat(smooth([(262, 142), (228, 180), (222, 240), (236, 320), (300, 300), (290, 160)]), "#ffd2a6")
        d.stamp(oval(0, 0, 11, 9), shade("cherry", 0.16), [(170, 180), (148, 228), (190, 246), (120, 274), (200, 120)])
    for x, y in ((186, 66), (160, 108), (150, 150), (122, 196), (92, 234)):
        d.form(smooth([(x + 14, y - 12, 0), (x - 18, y - 16, 0), (x - 4, y + 20, 0)]), "marigold", 3)
    d.line(line((258, 190), (286, 198), (292, 184)), "cherry", 13)
    eye(d, 256, 80, 9)
    d.flat(oval(330, 84, 4, 5), shade("cherry", 0.4))
    d.line(line((262, 116), (300, 122), (336, 106)), shade("cherry", 0.45), 5)
    d.flat(oval(280, 104, 11, 7), "#ff9c93", 0.8)
    for x, y, c in ((340, 340, "butter"), (60, 350, "rose")):
        d.form(flower(x, y, 19, 5), c, 2)
        d.flat(oval(x, y, 6), "tangerine")


def green_dinosaur(d):
    """A dinosaur with a long neck, which eats a flower."""
    d.path(box(0, 0, SIDE, SIDE), down("#ffdca0", "#fff0c9"))
    d.path(smooth([(0, 220, 0), (70, 150), (130, 210), (230, 250, 0), (0, 260, 0)]), "#f2b08e")
    d.path(smooth([(0, 262, 0), (150, 244), (290, 268), (SIDE, 250, 0), (SIDE, SIDE, 0), (0, SIDE, 0)]), down("#f6cf86", "#eebd74"))
    for x in (112, 206):
        d.form(box(x, 280, 42, 88, (10, 10, 16, 16)), shade("leaf", 0.16), 5)
    body = smooth([(8, 314, 0.2), (50, 282), (92, 234), (150, 214), (210, 222), (244, 196), (262, 130), (268, 76), (298, 44), (346, 42), (376, 68),
                   (366, 94), (322, 98), (312, 140), (300, 220), (276, 290), (220, 322), (130, 324), (60, 308)])
    d.form(body, "leaf", 10)
    with d.inside(body):
        d.flat(smooth([(90, 340), (120, 300), (200, 306), (270, 270), (300, 190), (330, 260), (260, 360)]), "#d6efae")
        d.stamp(oval(0, 0, 12, 10), "forest", [(130, 250), (170, 240), (152, 276), (214, 262), (284, 120), (276, 166), (94, 276)])
    for x in (92, 184):
        d.form(box(x, 288, 44, 90, (10, 10, 16, 16)), "leaf", 5)
        d.stamp(oval(0, 0, 5, 4), "#fff6d8", [(x + 9, 374), (x + 21, 375), (x + 33, 374)])
    eye(d, 322, 66, 8)
    d.flat(oval(362, 64, 3.5, 4.5), "forest")
    d.line(line((330, 86), (352, 90), (368, 80)), "forest", 4.5)
    d.line(line((372, 92), (386, 130), (378, 250)), "forest", 6)
    d.form(flower(376, 92, 22, 6), "raspberry", 2)
    d.flat(oval(376, 92, 8), "butter")
    d.form(smooth([(40, 44), (72, 26), (108, 40), (130, 58), (84, 66), (30, 62)]), "white", 3)
    d.form(star(190, 70, 22, 10), "tangerine", 3)
    for x, y in ((40, 372), (340, 350)):
        d.form(smooth([(x - 26, y), (x, y - 22), (x + 26, y), (x, y + 10)]), "stone", 4)


def flyer(d):
    """A flying dinosaur above the clouds, with goggles and a scarf."""
    d.path(box(0, 0, SIDE, SIDE), down("#6fb6ef", "#b8e2f8"))
    for x, y, s in ((52, 350, 1.1), (190, 382, 1.3), (340, 340, 1.2), (350, 40, 0.7)):
        with d.placed(x, y, scale=s):
            d.flat(smooth([(-70, 10), (-50, -20), (-16, -26), (10, -44), (44, -24), (72, -8), (62, 18), (-50, 22)]), "white")
    d.form(star(58, 60, 26, 12), "butter", 3)
    d.form(heart(330, 150, 36), "rose", 3)
    d.form(smooth([(196, 196, 0.3), (130, 110), (40, 130, 0), (60, 160), (28, 186, 0), (64, 200), (46, 240, 0), (110, 232), (190, 250, 0.3)]), "#8d62c4", 7)
    d.form(smooth([(214, 190, 0.3), (260, 90), (360, 76, 0), (346, 116), (388, 130, 0), (352, 152), (376, 190, 0), (310, 206), (226, 250, 0.3)]), "plum", 7)
    d.form(smooth([(170, 300), (150, 346), (112, 366, 0.2), (130, 330), (140, 290)]), "#8d62c4", 4)
    d.form(smooth([(206, 150), (246, 176), (252, 240), (226, 304), (190, 316), (158, 290), (156, 220), (172, 172)]), "lilac", 8)
    d.flat(smooth([(206, 200), (228, 226), (226, 276), (200, 300), (178, 276), (182, 226)]), "cream")
    for x in (178, 222):
        d.form(oval(x, 314, 17, 12), "#8d62c4", 3)
    d.form(smooth([(150, 90), (206, 62), (262, 90), (272, 130), (244, 164), (206, 174), (168, 164), (140, 130)]), "lilac", 8)
    for x, turn in ((164, -24), (248, 24)):
        with d.placed(x, 84, turn):
            d.form(smooth([(-13, 4), (0, -38, 0), (13, 4)]), "butter", 3)
    d.line(line((142, 116), (206, 106), (270, 116)), "walnut", 10)
    for x in (180, 232):
        d.form(oval(x, 114, 24), "butter", 3)
        d.flat(oval(x, 114, 17), "#e9fbff")
        d.flat(oval(x + 3, 115, 8), "ink")
        d.flat(oval(x, 111, 3), "white")
    d.line(line((188, 148), (206, 156), (226, 148)), "plum", 5)
    d.form(smooth([(164, 172), (206, 184), (250, 172), (244, 192), (206, 202), (168, 192)]), "cherry", 3)
    d.form(smooth([(168, 180, 0), (110, 176), (84, 200, 0), (98, 212), (80, 226, 0), (130, 214), (172, 196, 0)]), "cherry", 3)


MOTIFS = {"Red": red_dinosaur, "Green": green_dinosaur, "Flyer": flyer}
# Direction of the knob on each inner edge: 1 is right or down, and -1 is left or up.
ACROSS = ((1, -1), (-1, 1), (1, 1))      # for each row: the edges after its first and second piece
ALONG = ((-1, 1, -1), (1, -1, 1))        # for the first and second row: the edges below its three pieces


def edge(ax, ay, bx, by, knob):
    """Returns one edge of a piece as curves from a to b. `knob` 1 is on the left of that direction, -1 on the right, and 0 is a
    straight edge."""
    if not knob:
        return f"L{bx:.1f} {by:.1f}"
    ux, uy = (bx - ax) / CELL, (by - ay) / CELL

    def p(along, out):
        return f"{ax + ux * along + uy * out * knob:.1f} {ay + uy * along - ux * out * knob:.1f}"

    m = CELL / 2
    return (f"C{p(m * 0.5, 2)} {p(m - 8, -4)} {p(m - 10, 4)}C{p(m - 12, 12)} {p(m - 21, 9)} {p(m - 21, 20)}"
            f"C{p(m - 21, 32)} {p(m - 10, 37)} {p(m, 37)}C{p(m + 10, 37)} {p(m + 21, 32)} {p(m + 21, 20)}"
            f"C{p(m + 21, 9)} {p(m + 12, 12)} {p(m + 10, 4)}C{p(m + 8, -4)} {p(m * 1.5, 2)} {p(CELL, 0)}")


def outline(column, row):
    x, y = column * CELL, row * CELL
    up = -ALONG[row - 1][column] if row else 0
    right = ACROSS[row][column] if column < 2 else 0
    below = ALONG[row][column] if row < 2 else 0
    left = -ACROSS[row][column - 1] if column else 0
    corners = [(x, y), (x + CELL, y), (x + CELL, y + CELL), (x, y + CELL)]
    d = f"M{x:.1f} {y:.1f}"
    for i, knob in enumerate((up, right, below, left)):
        d += edge(*corners[i], *corners[(i + 1) % 4], knob)
    return d + "Z"


def piece(motif, column, row):
    def draw(d):
        shape = outline(column, row)
        with d.placed(-(column + 0.5) * CELL, -(row + 1) * CELL):
            with d.inside(shape):
                motif(d)
                d.path(shape, None, "ink", 3, 0.28)
                with d.placed(1.5, 1.5):
                    d.path(shape, None, "white", 3.5, 0.55)
    return draw


def outlines(motif):
    """The faint picture on the board, with the outlines of the pieces. The pivot is the middle of its lower edge."""
    def draw(d):
        with d.placed(-SIDE / 2, -SIDE):
            area = box(0, 0, SIDE, SIDE)
            d.flat(area, "#fff6e0")
            with d.inside(area):
                with d.faded(0.26):
                    motif(d)
                for row in range(3):
                    for column in range(3):
                        d.path(outline(column, row), None, "#9a7b66", 3, 0.75)
    return draw


def board(d):
    d.form(box(-234, -470, 468, 470, 26), "teal", 8)
    d.form(box(-214, -450, 428, 430, 14), shade("teal", 0.2), 2, glint=0)
    for x in (-218, 218):
        for y in (-454, -16):
            d.form(oval(x, y, 9), "butter", 2)
    d.point("picture", 0, -30)


def rails(d):
    """Two rails, between which the board moves up and down, and the cave that the board usually hides."""
    for x in (-196, 196):
        d.form(box(x - 13, -920, 26, 920, 12), "oak", 5)
        d.line(line((x, -900), (x + 0.1, -20)), shade("oak", 0.2), 4)
    d.form(box(-222, -936, 444, 34, 14), "wood", 5)
    for x in (-196, 196):
        d.form(oval(x, -919, 24), "butter", 4)
        d.flat(oval(x, -919, 8), "walnut")
    cave = smooth([(-140, -20, 0.2), (-156, -150), (-110, -280), (0, -330), (110, -280), (156, -150), (140, -20, 0.2)])
    d.form(smooth([(-172, 0, 0.2), (-196, -150), (-136, -322), (0, -376), (136, -322), (196, -150), (172, 0, 0.2)]), "#b98a9c", 10)
    d.path(cave, down("#4a3560", "#6c4f86"))
    with d.inside(cave):
        d.form(smooth([(-150, 0, 0), (-90, -52), (0, -26), (90, -56), (150, 0, 0)]), "#8a6aa6", 4)


def cave_friend(out):
    """A friendly creature that lives in the cave. `out` 0: only eyes in the dark. 1: it has come out."""
    def draw(d):
        area = box(-130, -260, 260, 252)
        d.flat(area, "ink", 0.01)
        if not out:
            for x, y in ((-60, -110), (44, -170)):
                for s in (-1, 1):
                    d.flat(oval(x + s * 15, y, 10, 12), "#fff4b8")
                    d.flat(oval(x + s * 15, y + 2, 4, 7), "ink")
            return
        with d.inside(area):
            with d.placed(0, 150 * (1 - out)):
                d.form(smooth([(-64, 20), (-58, -70), (-34, -110), (34, -110), (58, -70), (64, 20)]), "#6fdcc0", 8)
                d.flat(smooth([(-34, 20), (-26, -66), (26, -66), (34, 20)]), "cream")
                for x, turn in ((-34, -24), (0, 0), (34, 24)):
                    with d.placed(x, -196 + abs(x) * 0.5, turn):
                        d.form(smooth([(-15, 6, 0), (0, -34, 0), (15, 6, 0)]), "coral", 3)
                d.form(smooth([(0, -202), (62, -180), (78, -130), (50, -90), (0, -80), (-50, -90), (-78, -130), (-62, -180)]), "#6fdcc0", 9)
                for s in (-1, 1):
                    d.flat(oval(s * 32, -142, 15, 17), "white")
                    d.flat(oval(s * 30, -140, 8, 11), "ink")
                    d.flat(oval(s * 30 - 3, -145, 3), "white")
                    d.flat(oval(s * 52, -114, 10, 7), "coral", 0.6)
                d.line(line((-18, -108), (0, -100), (18, -108)), "forest", 5)
    return draw


def button(arrow):
    def draw(d):
        d.form(box(-15, -190, 30, 190, 8), "oak", 4)
        d.form(oval(0, -4, 44, 12), "wood", 4)
        d.form(oval(0, -232, 62), "cream", 6)
        d.form(oval(0, -238 + (6 if arrow else 0), 48), "cherry", 8 if not arrow else 3)
        for s in (-1, 1):
            y = -238 + s * 9 + (6 if arrow else 0)
            d.form(polygon([(-17, y + s * 1, 3), (17, y + s * 1, 3), (0, y + s * 20, 3)]), "white", 1)
    return draw


PICTURES = {f"CaveFriend{i + 1}": cave_friend(i / 4) for i in range(5)} | {
    "Board": board, "BoardRails": rails, "BoardButton": button(False), "BoardButtonDown": button(True)}
for name, motif in MOTIFS.items():
    PICTURES[f"Jigsaw{name}"] = outlines(motif)
    for i in range(9):
        PICTURES[f"Jigsaw{name}{i + 1}"] = piece(motif, i % 3, i // 3)

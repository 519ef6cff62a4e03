"""The classroom's furniture, and chalk drawings that fill the blackboard. The pivot of a drawing is the middle of the board. Its
moving parts are separate pictures."""
from colours import light, shade
from drawing import down, glow
from home.parts import knob, leg, panel, top
from school.building import BOARD, CRAYONS, pencil
from shapes import box, heart, line, oval, polygon, smooth, star

WHITE, YELLOW, PINK, BLUE, GREEN = "#fbfaf2", "#ffe28a", "#ffb3bf", "#a5dcf7", "#b5e8a8"


def chalk(d, outline, colour, width=8, filled=0.2):
    if filled:
        d.flat(outline, colour, filled)
    d.line(outline, colour, width, 0.95)


def blackboard(d):
    """The blackboard on the wall, 10 units wide. The pivot is its middle."""
    d.path(box(-512, -262, 1036, 552, 20), "ink", opacity=0.13)
    d.form(box(-508, -268, 1016, 536, 18), "oak", 7)
    d.path(box(-478, -238, 956, 476, 8), down(shade(BOARD, 0.12), BOARD, light(BOARD, 0.1)))
    with d.inside(box(-478, -238, 956, 476, 8)):
        for x, y, r in ((-300, 90, 190), (180, -120, 230), (340, 160, 150)):
            d.path(oval(x, y, r, r * 0.5), glow("white", 0.1))
    d.form(box(-300, 250, 600, 26, 9), light("oak", 0.2), 4)


def sea(d):
    for row, (y, colour) in enumerate(((40, BLUE), (110, BLUE), (178, WHITE))):
        d.line(smooth([(x, y + (14 if (x // 60 + row) % 2 else -12)) for x in range(-420, 421, 60)], closed=False), colour, 8, 0.9)
    chalk(d, oval(340, -160, 40), YELLOW)
    for x, y in ((-370, -150), (-300, -180)):
        d.line(smooth([(x - 26, y), (x - 12, y - 14), (x, y, 0), (x + 12, y - 14), (x + 26, y)], closed=False), WHITE, 7)


def whale(d):
    chalk(d, smooth([(-190, 0), (-170, -84), (-70, -124), (50, -96), (130, -30), (170, -44, 0.4), (196, -100, 0.3), (222, -62), (262, -70, 0.3),
                     (236, -10), (180, 20), (100, 58), (-90, 62)]), BLUE, 10, 0.34)
    d.line(line((-184, -6), (-120, 18), (-60, 4)), WHITE, 8)
    d.flat(oval(-112, -50, 11, 13), WHITE)
    d.line(line((-10, 34), (26, 70), (56, 36)), BLUE, 8)
    for x in (-150, -100, -50):
        d.line(line((x, 34), (x + 22, 40)), WHITE, 5, 0.8)


def spout(d):
    """Water from the whale's back. The pivot is its lower end."""
    for s in (-1, 1):
        d.line(smooth([(0, 0), (s * 8, -60), (s * 44, -84), (s * 62, -48)], closed=False), WHITE, 8)
    d.line(line((0, -10), (0.1, -86)), BLUE, 8)


def space(d):
    chalk(d, oval(-320, -90, 62), PINK, 9, 0.3)
    d.line(smooth([(-420, -66), (-330, -60), (-230, -110), (-250, -134), (-300, -124)], closed=False), YELLOW, 9)
    chalk(d, oval(330, 120, 74), GREEN, 9, 0.25)
    for x, y, r in ((310, 98, 14), (356, 140, 20), (340, 84, 8)):
        d.line(oval(x, y, r), GREEN, 6)
    for i, (x, y) in enumerate(((-180, -180), (-400, 120), (-220, 150), (180, -170), (400, -130), (260, -40), (-90, 180))):
        d.line(star(x, y, 24, 11, r=3), (YELLOW, WHITE)[i % 2], 6)


def rocket(d):
    chalk(d, smooth([(0, -170, 0.3), (62, -60), (54, 84, 0.3), (-54, 84, 0.3), (-62, -60)]), WHITE, 10, 0.3)
    d.line(line((-50, -80), (0, -70), (50, -80)), PINK, 9)
    chalk(d, oval(0, -18, 28), BLUE, 9, 0.4)
    for s in (-1, 1):
        chalk(d, smooth([(s * 58, 10, 0), (s * 108, 70), (s * 104, 116, 0), (s * 54, 82, 0)]), PINK, 9, 0.4)


def flame(d):
    """The rocket's flame. The pivot is its upper end."""
    chalk(d, smooth([(-36, 0, 0), (36, 0, 0), (30, 50), (0, 104, 0), (-30, 50)]), YELLOW, 8, 0.4)
    d.line(smooth([(-12, 6), (0, 54), (12, 6)], closed=False), PINK, 8)


def rails(d):
    d.line(line((-440, 150), (440, 150.1)), WHITE, 9)
    for x in range(-420, 421, 60):
        d.line(line((x, 152), (x - 12, 178)), WHITE, 7)
    d.line(smooth([(-440, 60), (-300, -60), (-160, 40), (0, -90), (170, 50), (300, -30), (440, 50)], closed=False), GREEN, 8)
    for x in (-380, 380):
        d.line(line((x, 146), (x + 0.1, 90)), YELLOW, 8)
        chalk(d, oval(x, 58, 38), GREEN)
    for x, y in ((-150, -170), (120, -180)):
        chalk(d, smooth([(x - 74, y), (x - 46, y - 34), (x - 4, y - 46), (x + 38, y - 28), (x + 66, y)]), WHITE, 7)


def train(d):
    """A train. The pivot is on the ground below its wheels."""
    chalk(d, box(100, -96, 130, 74, 14), PINK, 9, 0.35)
    chalk(d, box(96, -146, 64, 74, 8), PINK, 9, 0.35)
    d.line(line((204, -98), (204.1, -136)), PINK, 15)
    chalk(d, box(112, -132, 32, 32, 5), YELLOW, 6, 0.5)
    for i, colour in enumerate((YELLOW, BLUE)):
        x = -46 - i * 150
        chalk(d, box(x, -84, 116, 62, 8), colour, 9, 0.3)
        d.line(line((x + 118, -30), (x + 144, -29.9)), WHITE, 8)
        for k in range(i + 1):
            chalk(d, heart(x + (58 if i == 0 else 34 + k * 50), -108, 36), WHITE, 6, 0.5)
    for x in (-172, -112, -24, 42, 126, 200):
        chalk(d, oval(x, -16, 18), WHITE, 8, 0.3)


def numbers(d):
    for i, (x, colour) in enumerate(((-330, YELLOW), (-60, PINK), (280, BLUE))):
        d.text(x, -66, str(i + 1), 190, colour, 200)
        d.line(line((x - 60 - i * 30, 176), (x, 180), (x + 60 + i * 30, 176)), GREEN, 8)


def chick(d):
    """A chick. The pivot is at its feet."""
    chalk(d, smooth([(-46, -46), (-26, -92), (16, -96), (40, -62), (62, -66, 0.4), (50, -20), (0, -8), (-36, -16)]), YELLOW, 8, 0.5)
    d.line(line((-46, -60), (-66, -50), (-44, -46.1)), "#ffbf7a", 7)
    d.flat(oval(-18, -66, 6), WHITE)
    d.line(line((6, -50), (24, -36), (40, -50)), YELLOW, 6)
    for x in (-12, 14):
        d.line(line((x, -8), (x + 0.1, 4)), "#ffbf7a", 6)


def desk_back(colour):
    """The chair of a pupil's desk, behind the pupil."""
    def draw(d):
        d.contact(0, 0, 134, 9)
        d.form(box(-52, -206, 104, 130, 22), colour, 6)
        d.flat(box(-24, -186, 48, 12, 6), shade(colour, 0.25))
        d.form(box(-60, -106, 120, 20, 8), colour, 4)
        d.point("seat", 0, -100)
    return draw


def desk_front(colour):
    """The pupil's desk, with a groove for pens, in front of the pupil."""
    def draw(d):
        for x in (-104, 104):
            leg(d, x, -76, 76, "slate", 15)
        d.form(box(-112, -92, 224, 44, 9), colour, 5)
        d.form(star(0, -70, 15, 8, r=2), "white", 2, glint=0)
        top(d, -128, -118, 256, "oak", 13, 12)
        d.line(line((-84, -109), (84, -108.9)), shade("oak", 0.2), 4)
    return draw


def teacher_desk(d):
    d.contact(0, 0, 214, 10)
    d.form(box(-190, -146, 380, 140, 7), "#d98f59", 6)
    d.path(box(-96, -130, 192, 112, 6), down("#6d3f35", "#8d5a43"))
    d.flat(box(-96, -24, 192, 8, 3), "#b9805a")
    for x in (-143, 143):
        for y in (-128, -74):
            panel(d, x - 36, y, 72, 46, "#d98f59")
            knob(d, x, y + 23)
    top(d, -214, -166, 428, "#e0995f", 15, 13)
    d.point("top", 0, -156)


def teacher_doors(part):
    """The two doors in the middle of the teacher's desk. `part` opens them, from 0 to 1."""
    def draw(d):
        d.room(-100, -134, 200, 120)
        for s in (-1, 1):
            wide = 94 * (1 - part * 0.78)
            outer = s * 96
            d.form(polygon([(outer, -130, 3), (outer - s * wide, -130 + part * 7, 3), (outer - s * wide, -18 + part * 9, 3), (outer, -18, 3)]), "teal", 4)
            if part < 0.5:
                knob(d, outer - s * (wide - 13), -76)
                d.flat(heart(outer - s * wide * 0.5, -74, 26 * (1 - part)), light("teal", 0.45))
    return draw


def cubbies(d):
    """Boxes for the pupils, in two rows of five. The shelves are 1.3 units apart."""
    d.contact(0, 0, 340, 10)
    d.form(box(-336, -276, 672, 272, 10), "oak", 7)
    for row in (0, 1):
        for column in range(5):
            x, y = -322 + column * 129.5, -264 + row * 132
            colour = ("blush", "butter", "mint", "#a9dcf6", "lilac", "#a9dcf6", "lilac", "blush", "butter", "mint")[row * 5 + column]
            d.path(box(x, y, 120, 118, 9), down(shade(colour, 0.3), shade(colour, 0.08), colour))
            d.path(box(x, y + 100, 120, 18, 4), light(colour, 0.3))
    d.form(box(-346, -290, 692, 22, 8), light("oak", 0.2), 4)
    for x in (-300, 300):
        d.form(box(x - 22, -10, 44, 14, 5), "walnut", 3)


def rack(d):
    """Three shelves between two pencils, 3.4 units wide."""
    d.contact(0, 0, 176, 8)
    pencil(d, -160, 0, 372, 24, "coral")
    pencil(d, 160, 0, 372, 24, "teal")
    d.path(box(-148, -300, 296, 290), "#8fcfc4", opacity=0.9)
    for y in (-30, -132, -234):
        d.path(box(-148, y + 12, 296, 26), down(("ink", 0.16), ("ink", 0)))
        top(d, -172, y - 12, 344, "oak", 10, 8)


def books(d):
    """A seat made of three big books."""
    d.contact(0, 0, 78, 7)
    for i, (colour, x, wide) in enumerate((("ocean", 0, 150), ("coral", -6, 136), ("leaf", 5, 142))):
        y = -30 - i * 28
        d.form(box(x - wide / 2, y, wide, 30, 7), colour, 4)
        d.flat(box(x - wide / 2 + 16, y + 6, wide - 14, 17, 4), "#fff5e0")
        d.line(line((x - wide / 2 + 18, y + 14), (x + wide / 2, y + 14.1)), "#e3cfae", 3)
    d.point("seat", 0, -84)


def world_map(d):
    """A map of the world, 5 units wide. The pivot is on its upper edge."""
    d.form(box(-250, 6, 500, 286, 6), "#a9dff2", 4)
    with d.inside(box(-250, 6, 500, 286, 6)):
        for x in range(-200, 250, 50):
            d.line(line((x, 0), (x + 0.1, 300)), "white", 2, 0.5)
        for y in (76, 146, 216):
            d.line(line((-250, y), (250, y + 0.1)), "white", 2, 0.5)
        for outline, colour in ((smooth([(-214, 50), (-150, 34), (-96, 56), (-110, 94), (-146, 116), (-150, 146), (-180, 112)]), "leaf"),
                                (smooth([(-140, 156), (-96, 166), (-84, 200), (-116, 262), (-136, 210)]), "marigold"),
                                (smooth([(-22, 64), (20, 50), (30, 86), (0, 104), (-24, 92)]), "lilac"),
                                (smooth([(-30, 122), (30, 118), (54, 156), (18, 240), (-4, 200), (-36, 156)]), "butter"),
                                (smooth([(44, 54), (130, 34), (210, 56), (196, 108), (150, 146), (104, 128), (60, 108)]), "coral"),
                                (smooth([(150, 190), (196, 180), (212, 212), (176, 234), (146, 220)]), "teal")):
            d.form(outline, colour, 3)
        d.flat(smooth([(60, 250), (84, 232), (110, 236), (126, 224, 0), (124, 250), (96, 262)]), "ocean")
    for y in (0, 290):
        d.form(box(-264, y - 9, 528, 19, 9), "walnut", 4)


def lamp(lit):
    """A lamp that hangs from the roof."""
    def draw(d):
        d.line(line((0, 0), (0.1, 92)), "slate", 6)
        if lit:
            d.path(oval(0, 186, 120), glow("#fff0b0", 0.75))
        d.form(oval(0, 178, 34), "#fff8d2" if lit else "#e8e6da", 4)
        d.form(smooth([(-20, 84, 0.3), (20, 84, 0.3), (44, 120), (96, 168, 0.2), (92, 180, 0.2), (-92, 180, 0.2), (-96, 168, 0.2), (-44, 120)]), "butter" if lit else "marigold", 7)
        d.point("glow", 0, 170)
    return draw


def bell_frame(d):
    """The school bell's posts and roof, 4.2 units wide."""
    d.contact(0, 0, 176, 7)
    for x in (-152, 152):
        d.form(box(x - 17, -430, 34, 430, 5), "coral", 5)
        d.form(box(x - 28, -24, 56, 24, 6), "white", 3, glint=0)
    d.form(polygon([(0, -530, 14), (212, -420, 10), (-212, -420, 10)]), BOARD, 7)
    d.form(box(-212, -432, 424, 24, 9), "white", 4, glint=0)
    d.form(heart(0, -458, 36), "butter", 2)


def bell(d):
    """The bell. The pivot is where it hangs and swings."""
    d.form(box(-84, -14, 168, 30, 10), "walnut", 5)
    d.form(oval(0, 254, 29), "slate", 5)
    body = smooth([(-34, 22, 0.3), (34, 22, 0.3), (74, 70), (92, 150), (104, 196), (134, 232, 0.2), (130, 246, 0.2), (-130, 246, 0.2), (-134, 232, 0.2), (-104, 196), (-92, 150), (-74, 70)])
    d.form(body, "marigold", 14, glint=0.5)
    with d.inside(body):
        d.line(line((-120, 206), (0, 212), (120, 206)), "#fff0b0", 9, 0.8)
        d.line(line((-84, 96), (0, 102), (84, 96)), shade("marigold", 0.2), 6)
        d.path(smooth([(-56, 60), (-40, 62), (-58, 186), (-82, 190)]), "white", opacity=0.5)
    d.form(star(0, 152, 32, 16, r=3), "#fff0b0", 3)


def rope(d):
    """The rope that hangs down from the bell, low enough for everybody, and the arm that holds it."""
    d.form(box(-240, -18, 262, 20, 8), "coral", 4)
    d.form(oval(0, 2, 20), "walnut", 3)
    d.line(line((0, 0), (0.1, 560)), "#f5dfae", 13)
    for y in range(10, 556, 22):
        d.line(line((-6, y + 9), (6, y)), "#d2a767", 4)
    d.form(oval(0, 572, 26), "coral", 5)
    d.form(smooth([(-14, 592, 0), (14, 592, 0), (30, 656, 0.2), (0, 664), (-30, 656, 0.2)]), "coral", 4)


def mat(d):
    """The doormat."""
    d.form(oval(0, 0, 106, 19), "leaf", 3)
    d.flat(oval(0, -1, 84, 13), light("leaf", 0.35))
    for i in range(5):
        d.flat(oval(-56 + i * 28, -1, 7, 5), CRAYONS[i])


PICTURES = {
    "Blackboard": blackboard, "ChalkSea": sea, "ChalkWhale": whale, "ChalkSpout": spout, "ChalkSpace": space, "ChalkRocket": rocket, "ChalkFlame": flame,
    "ChalkRails": rails, "ChalkTrain": train, "ChalkNumbers": numbers, "ChalkChick": chick, "TeacherDesk": teacher_desk, "Cubbies": cubbies, "Rack": rack,
    "Books": books, "Map": world_map, "Lamp": lamp(False), "LampOn": lamp(True), "BellFrame": bell_frame, "Bell": bell, "Rope": rope, "Mat": mat}
PICTURES |= {f"Desk{name}": desk_back(colour) for name, colour in (("Coral", "coral"), ("Teal", "teal"), ("Lilac", "lilac"))}
PICTURES |= {f"Desk{name}Front": desk_front(colour) for name, colour in (("Coral", "coral"), ("Teal", "teal"), ("Lilac", "lilac"))}
PICTURES |= {f"TeacherDoors{i + 1}": teacher_doors(i / 3) for i in range(4)}

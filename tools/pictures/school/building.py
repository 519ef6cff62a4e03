"""The school, a giant exercise book: walls of squared paper in a spiral binding, a fence of coloured pencils, and a ruler as a
bridge to the bell. Slices are 8 units wide and fit side by side."""
from colours import light, mix, shade
from drawing import across, down, glow
from home.houses import door_frame, open_doorway
from home.parts import gleams
from school.bags import BAGS, bag
from shapes import box, line, oval, polygon, smooth, star

HALF, HIGH = 403, 1012  # half a slice's width, and its height, in pixels; slices overlap a little, so that no seam shows
BOARD = "#2f7f6e"
CRAYONS = ("coral", "marigold", "butter", "leaf", "teal", "ocean", "lilac", "rose")


def pencil(d, x, foot, high, width, colour, muted=0.0):
    """Draws an upright pencil with its tip at the top."""
    def tone(name):
        return mix(name, "#fdf6e6", muted)

    w, tip = width / 2, width * 1.15
    d.path(box(x - w, foot - high + tip, width, high - tip, 2), across(tone(light(colour, 0.35)), tone(colour), tone(colour), tone(shade(colour, 0.22))))
    d.line(line((x - w * 0.3, foot - high + tip + 6), (x - w * 0.3 + 0.1, foot - 4)), tone(light(colour, 0.5)), width * 0.09, 0.7)
    d.line(line((x + w * 0.42, foot - high + tip + 6), (x + w * 0.42 + 0.1, foot - 4)), tone(shade(colour, 0.2)), width * 0.07, 0.6)
    wood = polygon([(x - w * 0.28, foot - high + tip * 0.3), (x + w * 0.28, foot - high + tip * 0.3), (x + w, foot - high + tip + 4),
                    (x + w * 0.5, foot - high + tip * 1.14), (x, foot - high + tip), (x - w * 0.5, foot - high + tip * 1.14), (x - w, foot - high + tip + 4)])
    d.path(wood, across(tone("#fbe2b8"), tone("#f2cb93"), tone("#d9a56f")))
    d.path(polygon([(x, foot - high, width * 0.1), (x + w * 0.36, foot - high + tip * 0.38), (x - w * 0.36, foot - high + tip * 0.38)]), tone(shade(colour, 0.08)))


def wall(d):
    area = box(-HALF, -HIGH, HALF * 2, HIGH)
    d.path(area, down("#fff7e2", "#fffaf0", "#fdf1da"))
    with d.inside(area):
        for x in range(-400, 401, 50):
            d.line(line((x, -HIGH), (x + 0.1, 0)), "#c3ddec", 2.6, 0.75)
        for y in range(-1000, -200, 50):
            d.line(line((-HALF, y), (HALF, y + 0.1)), "#c3ddec", 2.6, 0.75)
        for y in (-850, -842):
            d.line(line((-HALF, y), (HALF, y + 0.1)), "#f5a7a0", 2.6, 0.8)
        # The fence of coloured pencils along the floor.
        d.path(box(-HALF, -262, HALF * 2, 40), down(("ink", 0), ("ink", 0.1)))
        for i in range(17):
            pencil(d, -400 + i * 50, 0, 232, 51, CRAYONS[i % 8], 0.34)
        d.path(box(-HALF, -60, HALF * 2, 64), down(("#5b2b70", 0), ("#5b2b70", 0.24)))


def ground(d):
    """The wooden floor of a gym, with its lines."""
    area = box(-HALF, -192, HALF * 2, 198)
    d.path(area, down("#dca269", "#efbd84", "#f4c892"))
    with d.inside(area):
        for row, y in enumerate((-192, -158, -116, -64)):
            d.line(line((-HALF, y), (HALF, y + 0.1)), "#cb9058", 3.5)
            for k in range(4):
                x = -390 + k * 200 + (row % 2) * 100
                d.line(line((x, y), (x + 0.1, (-158, -116, -64, 4)[row])), "#cb9058", 3)
                d.line(line((x + 40, y + 16), (x + 110, y + 18)), "#fbdcae", 4, 0.55)
        d.path(box(-HALF, -192, HALF * 2, 30), down(("#7c4a2c", 0.5), ("#7c4a2c", 0)))
        d.path(box(-HALF, -28, HALF * 2, 9), "white", opacity=0.85)
        d.flat(box(-HALF, -8, HALF * 2, 14), "#b97a48")


def binding(d):
    """The spiral binding over the wall's upper edge. The pivot is at its top."""
    d.path(box(-HALF, -6, HALF * 2, 44), down("#23695c", BOARD))
    d.path(box(-HALF, 36, HALF * 2, 16), down(("ink", 0.22), ("ink", 0)))
    for i in range(8):
        x = -350 + i * 100
        d.flat(oval(x, 74, 13), shade("#fff3dc", 0.42))
        for k in (-9, 9):
            d.line(line((x + k - 2, 72), (x + k - 9, 30), (x + k - 2, -8)), "#8d93ad", 8)
            d.line(line((x + k - 4, 68), (x + k - 11, 30), (x + k - 4, -6)), "#eef0f7", 3)


def pillar(colour):
    """A pencil as high as the hall, as a column."""
    def draw(d):
        d.contact(0, 2, 62, 7)
        pencil(d, 0, 0, 986, 104, colour)
        d.form(box(-56, -66, 112, 66, (4, 4, 16, 16)), "#f7a8b4", 6)
        d.form(box(-57, -104, 114, 42, 4), "#c7cbdb", 5)
        for y in (-94, -80):
            d.line(line((-55, y), (55, y + 0.1)), "#8d93ad", 3)
        d.form(star(0, -560, 34, 17, r=4), "white", 3, glint=0)
    return draw


def bridge(d):
    """A ruler as a bridge, 11 units wide. Friends stand on it. The pivot is the left end of its front edge."""
    d.path(box(0, -100, 1100, 102), down("#e5b077", "#f5cd96"))
    for x in range(40, 1100, 120):
        d.line(line((x + 14, -98), (x, 0)), "#d09a61", 4)
    d.path(box(0, 56, 1100, 30), down(("ink", 0.25), ("ink", 0)))
    d.form(box(-8, -4, 1116, 66, 7), "butter", 5)
    for i in range(55):
        x = 10 + i * 20
        d.line(line((x, 2), (x + 0.1, 32 if i % 5 == 0 else 17)), "#7a4a3a", 4)
    for i in range(1, 11):
        d.text(10 + i * 100, 55, str(i), 24, "#7a4a3a", 40)


def ladder(d):
    """A ladder of two pencils with rungs of chalk."""
    for s, colour in ((-1, "ocean"), (1, "ocean")):
        pencil(d, s * 46, 0, 600, 22, colour)
    for i in range(9):
        d.form(box(-54, -66 - i * 56, 108, 17, 8), ("white", "#ffd0cc", "#fff0b0", "#c9ecd6", "#c9e6f7")[i % 5], 3, glint=0)


def apple(night):
    """A window like an apple, 5 units wide. The pivot is the middle of its lower edge."""
    def draw(d):
        outline = smooth([(0, -420, 0.6), (70, -456), (170, -446), (232, -350), (216, -190), (132, -50), (52, -24), (0, -42, 0.6),
                          (-52, -24), (-132, -50), (-216, -190), (-232, -350), (-170, -446), (-70, -456)])
        d.form(outline, "cherry", 9)
        with d.placed(0, -44, scale=0.86):
            with d.placed(0, 22):
                pane = outline
                d.path(pane, down("#26306b", "#5b62ad", "#a985c2") if night else down("#86cff4", "#cdeefa", "#fff2d2"))
                with d.inside(pane):
                    if night:
                        d.form(oval(90, -330, 40), "#fff2b8", 5)
                        d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff2b8", [(-150, -300), (-60, -380), (10, -280), (150, -230), (-110, -210)])
                    else:
                        d.path(oval(100, -330, 100), glow("#fff6c8", 0.9))
                        d.form(oval(100, -330, 42), "butter", 4)
                        for x, y in ((-110, -300), (40, -220)):
                            d.form(smooth([(x - 74, y), (x - 46, y - 34), (x - 4, y - 46), (x + 38, y - 28), (x + 66, y)]), "white", 4, glint=0)
                    hill = "#3f5a86" if night else "#a7d77f"
                    d.flat(smooth([(-260, -130, 0), (-120, -176), (40, -120), (180, -160), (260, -130, 0), (260, 0, 0), (-260, 0, 0)]), hill)
                    d.flat(smooth([(-260, -80, 0), (-60, -104), (120, -70), (260, -96, 0), (260, 0, 0), (-260, 0, 0)]), shade(hill, 0.14))
                    for x, y, r in ((-120, -150, 34), (132, -130, 28)):
                        d.line(line((x, y + 10), (x + 0.1, y + 52)), "#4d3a52" if night else "wood", 9)
                        d.flat(oval(x, y, r), "#31527a" if night else "forest")
                gleams(d, pane, -170, -390, 150, 0.35)
                d.line(line((0, -410), (0.1, -40)), "white", 13)
                d.line(line((-220, -236), (220, -235.9)), "white", 13)
                d.path(pane, None, "white", 12)
        d.line(line((0, -424), (8, -476), (34, -510)), "walnut", 17)
        d.form(smooth([(14, -470, 0), (50, -524), (128, -520, 0), (96, -466)]), "leaf", 5)
    return draw


def doodle(strokes, lit=False):
    """A crayon drawing on the wall. Its lines shine at night."""
    def draw(d):
        for colour, width, d_path in strokes:
            if lit:
                d.line(d_path, colour, width * 3, 0.2)
            d.line(d_path, colour, width, 0.5 if lit else 0.85)
    return draw


SUN = [("marigold", 9, oval(0, 0, 42))] + [("marigold", 8, line((x * 58, y * 58), (x * 84, y * 84 + 0.1))) for x, y in
                                         ((1, 0), (0.7, 0.7), (0, 1), (-0.7, 0.7), (-1, 0), (-0.7, -0.7), (0, -1), (0.7, -0.7))]
SUN += [("marigold", 6, line((-15, -8), (-14.9, -4))), ("marigold", 6, line((15, -8), (15.1, -4))), ("marigold", 6, line((-18, 12), (0, 24), (18, 12)))]
ROCKET = [("coral", 9, smooth([(0, -110, 0.3), (38, -40), (34, 40, 0.3), (-34, 40, 0.3), (-38, -40)])), ("ocean", 8, oval(0, -28, 16)),
          ("coral", 8, line((-36, 6), (-66, 44), (-34, 40.1))), ("coral", 8, line((36, 6), (66, 44), (34, 40.1))),
          ("marigold", 8, line((-18, 56), (-8, 92), (0, 62.1))), ("marigold", 8, line((0, 62), (12, 98), (20, 56.1)))]
HOUSE = [("ocean", 9, box(-62, -80, 124, 84, 5)), ("coral", 9, polygon([(0, -146, 5), (80, -80, 5), (-80, -80, 5)])),
         ("wood", 8, box(-16, -46, 32, 50, 5)), ("leaf", 8, line((-110, 6), (0, 8), (110, 6))), ("ocean", 7, box(28, -58, 22, 22, 3))]
CAT = [("lilac", 9, smooth([(-46, -20), (-44, -76, 0), (-20, -56), (20, -56), (44, -76, 0), (46, -20), (0, 12)])),
       ("lilac", 7, line((-18, -26), (-17.9, -20))), ("lilac", 7, line((18, -26), (18.1, -20))), ("rose", 7, line((-9, -8), (0, 0), (9, -8))),
       ("lilac", 5, line((-40, -8), (-78, -14.1))), ("lilac", 5, line((40, -8), (78, -14.1))), ("lilac", 5, line((-38, 2), (-74, 10.1))), ("lilac", 5, line((38, 2), (74, 10.1)))]
SNAIL = [("teal", 9, smooth([(0, -30), (12, -44), (28, -30), (14, -6), (-20, -10), (-26, -50), (14, -76), (58, -40), (44, 6)], closed=False)),
         ("marigold", 9, smooth([(70, 14), (0, 16), (-70, 14), (-88, -14), (-82, -48)], closed=False)), ("marigold", 6, line((-84, -46), (-100, -74.1))), ("marigold", 6, line((-82, -46), (-70, -76.1)))]
DOODLES = {"Sun": SUN, "Rocket": ROCKET, "House": HOUSE, "Cat": CAT, "Snail": SNAIL}


def hopscotch(d):
    """Squares for hopscotch on the floor, 7 units wide."""
    for i, (x, y) in enumerate(((0, 0), (86, 0), (172, -21), (172, 21), (258, 0), (344, -21), (344, 21), (430, 0))):
        colour = CRAYONS[i]
        high = 38 if y else 76
        y0 = y * 0.95 - high / 2 + (0 if y else 0)
        d.flat(polygon([(x + 8 - y0 * 0.25, y0, 4), (x + 88 - y0 * 0.25, y0, 4), (x + 88 - (y0 + high) * 0.25, y0 + high, 4), (x + 8 - (y0 + high) * 0.25, y0 + high, 4)]), light(colour, 0.2), 0.75)
        d.text(x + 50 - (y0 + high / 2) * 0.25, y0 + high / 2 + 11, str(i + 1), 34, "white", 40)


def frame(d):
    d.contact(0, 0, 124, 8)
    door_frame(d, 190, 380, "butter")
    for y in range(-300, -10, 22):
        d.line(line((-110, y), (-99 if y % 44 else -92, y + 0.1)), "#7a4a3a", 3)


def door(d):
    """A door like an exercise book with a name plate."""
    frame(d)
    d.form(box(-95, -380, 190, 380, (57, 57, 3, 3)), "ocean", 6)
    d.flat(polygon([(-95, -330), (-58, -372), (-58, 0), (-95, 0)]), shade("ocean", 0.28))
    d.form(box(-36, -326, 110, 96, 12), "white", 4, glint=0)
    d.form(oval(19, -268, 26, 25), "cherry", 4)
    d.line(line((19, -292), (24, -308)), "walnut", 5)
    d.form(smooth([(22, -300, 0), (36, -314), (52, -308, 0), (40, -298)]), "leaf", 2)
    for y in (-196, -170):
        d.line(line((-22, y), (60, y + 0.1)), "white", 6, 0.8)
    d.form(oval(70, -118, 12), "butter", 3)
    d.point("floor", 0, 0)


def door_open(d):
    frame(d)
    open_doorway(d, "ocean")
    d.flat(box(-84, -300, 34, 74, 6), "white")
    d.flat(oval(-67, -262, 11, 16), "cherry")
    d.point("floor", 0, 0)


def front(lit):
    """The school from the street, 9 units wide: an upright exercise book between two pencils. The door is in front of it."""
    def draw(d):
        d.contact(0, 2, 440, 13)
        for x, colour in ((-372, "coral"), (372, "marigold")):
            pencil(d, x, 0, 800, 92, colour)
            d.form(box(x - 50, -52, 100, 52, (4, 4, 14, 14)), "#f7a8b4", 5)
            d.form(box(x - 51, -84, 102, 34, 4), "#c7cbdb", 4)
        d.form(box(-322, -716, 652, 716, (10, 30, 10, 4)), "#fff5de", 5, glint=0)
        d.form(box(-330, -726, 640, 726, (26, 26, 4, 4)), BOARD, 10)
        d.line(box(-300, -664, 580, 640, 20), light(BOARD, 0.35), 6, 0.7)
        for x in range(-290, 300, 58):
            d.flat(oval(x, -688, 10), shade(BOARD, 0.5))
            d.line(line((x - 3, -690), (x - 13, -728), (x - 3, -762)), "#eef0f7", 7)
        d.form(box(-170, -640, 320, 150, 22), "white", 5, glint=0)
        with d.placed(-10, -498, scale=0.26):
            apple(False)(d)
        for s in (-1, 1):
            for y in (-580, -552):
                d.line(line((s * 106 - 44, y), (s * 106 + 24, y + 0.1)), "#c3ddec", 9)
        for s in (-1, 1):
            pane = box(s * 205 - 67, -350, 114, 190, (57, 57, 8, 8))
            d.form(box(s * 205 - 78, -361, 136, 212, (68, 68, 10, 10)), "white", 4, glint=0)
            d.path(pane, down("#ffdf8c", "#fff3c6") if lit else down("sky", "#d6f1fb"))
            with d.inside(pane):
                with d.placed(s * 205 - 10, -158, scale=0.92):
                    bag(*BAGS[0 if s < 0 else 1])(d)
                gleams(d, pane, s * 205 - 60, -330, 90, 0.3)
            d.form(box(s * 205 - 86, -164, 152, 20, 7), "butter", 3)
    return draw


def front_light(d):
    """The lights of the front at night: both windows and the sign."""
    for s in (-1, 1):
        d.path(oval(s * 205, -256, 150, 170), glow("#ffcf70", 0.42))
        d.path(box(s * 205 - 67, -350, 114, 190, (57, 57, 8, 8)), down("#d89a50", "#b8763c"), opacity=0.55)
    d.path(oval(-10, -565, 230, 120), glow("#ffcf70", 0.4))


PICTURES = {"Front": front(False), "FrontLight": front_light, "FrontNight": front(True), "Wall": wall, "Ground": ground, "Binding": binding, "Bridge": bridge, "Ladder": ladder, "Apple": apple(False), "AppleNight": apple(True),
            "Hopscotch": hopscotch, "Door": door, "DoorOpen": door_open}
PICTURES |= {f"Pillar{name}": pillar(colour) for name, colour in (("Coral", "coral"), ("Teal", "teal"), ("Lilac", "lilac"), ("Butter", "marigold"))}
PICTURES |= {f"Doodle{name}": doodle(strokes) for name, strokes in DOODLES.items()}
PICTURES |= {f"Doodle{name}Light": doodle(strokes, True) for name, strokes in DOODLES.items()}

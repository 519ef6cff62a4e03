"""The restaurant's rooms: a giant's table with his dishes, such as a pot that is the kitchen."""
import math

from colours import light, shade
from drawing import across, down, glow
from home.houses import door_frame, open_doorway
from home.parts import gleams, knob
from shapes import box, flower, heart, line, oval, polygon, smooth, star

HIGH, DEEP = 1030, 100
COPPER, NOODLE = "#e08a5a", "#ffd97d"


def leaf(d, x, y, length, turn, colour="leaf"):
    with d.placed(x, y, turn):
        d.path(smooth([(0, 0, 0), (length * 0.34, -length * 0.45), (0, -length, 0), (-length * 0.34, -length * 0.45)]), colour)
        d.line(line((0, -length * 0.12), (0.2, -length * 0.75)), shade(colour, 0.2), max(1.6, length * 0.05))


def wall(d):
    """The giant's wallpaper above a band of tiles, 4 units wide."""
    d.slice()
    d.path(box(-203, -HIGH, 406, HIGH), down("#ffd7a0", "#ffe6bd", "#fff2d9"))
    for x in (-200, -100, 0, 100):
        d.path(box(x, -HIGH, 50, HIGH), "#fffaf0", opacity=0.5)
    for i, x in enumerate((-125, -25, 75, 175)):
        for y in range(-950 + (i % 2) * 90, -190, 180):
            leaf(d, x, y, 34, -38, "#f3c98b")
            leaf(d, x, y, 34, 38, "#f3c98b")
            d.flat(oval(x, y + 12, 10), "#f7b795")
    for row in range(3):
        for i in range(9):
            d.path(box(-225 + i * 50 + 1.5, -158 + row * 50 + 1.5, 47, 47, 5), ("#9fd8bd", "#c4ead3")[(row + i) % 2])
    d.path(box(-203, -176, 406, 20), down("#ef7a6c", "cherry"))
    d.path(box(-203, -176, 406, 5), "white", opacity=0.45)


def cloth(d):
    """A checked tablecloth, seen from above at a low angle, which hangs over the table's edge. 4 units wide."""
    d.slice()
    d.path(box(-203, -DEEP, 406, DEEP + 90), "#fffaf0")
    for x in range(-200, 200, 80):
        d.path(box(x, -DEEP, 40, DEEP + 90), "cherry", opacity=0.36)
    for y, high in ((-92, 14), (-62, 18), (-24, 22), (22, 27)):
        d.path(box(-203, y, 406, high), "cherry", opacity=0.36)
    d.path(box(-203, -DEEP, 406, 22), down(("ink", 0.2), ("ink", 0)))


def vine(d):
    """Tomatoes and basil on a cord, 8 units wide. The pivot is where the cord hangs."""
    d.line(smooth([(-402, 0), (-200, 62), (0, 80), (200, 62), (402, 0)], closed=False), "forest", 9)
    for i in range(17):
        x = -384 + i * 48
        y = 80 * (1 - (x / 402) ** 2)
        leaf(d, x, y - 6, 62 + (i * 17) % 18, 180 + ((i * 53) % 90 - 45), ("leaf", "forest", "#6fbf6a")[i % 3])
    for i in range(6):
        x = -330 + i * 132
        y = 80 * (1 - (x / 402) ** 2) + 34
        for dx, dy, r in ((-15, 0, 19), (15, 4, 19), (0, 27, 18)):
            d.form(oval(x + dx, y + dy, r), "cherry", 4)
        d.flat(star(x, y - 10, 15, 6, r=1), "forest")


def vine_light(d):
    """Lamps between the tomatoes on a cord. They shine at night."""
    for i in range(5):
        x = -264 + i * 132
        y = 80 * (1 - (x / 402) ** 2) + 30
        d.path(oval(x, y, 74), glow("#ffd27a", 0.5))
        d.form(oval(x, y, 13, 17), "#fff3c0", 3)


def window(night):
    """A window with hills and vineyards, 6 units wide. At night, the moon is a slice of cheese. The pivot is the middle of the
    sill."""
    def draw(d):
        frame = box(-310, -600, 620, 600, (300, 300, 6, 6))
        d.form(frame, "white", 8, glint=0)
        glass = box(-280, -570, 560, 552, (276, 276, 4, 4))
        d.path(glass, down(*(("#2a2f78", "#5559a6", "#8f7bbd") if night else ("#74cdf6", "#bfeafb", "#fff1cf"))))
        with d.inside(glass):
            if night:
                d.path(oval(90, -440, 120), glow("#fff2b8", 0.5))
                d.form(oval(90, -440, 52), "#ffe48a", 6)
                d.stamp(oval(0, 0, 9), "#f2c45f", [(72, -455), (108, -425), (84, -418)])
                d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff2b8", [(-180, -380), (-90, -500), (-30, -400), (200, -320), (-220, -280), (10, -320)])
            else:
                d.path(oval(100, -420, 130), glow("#fffbe0", 0.9))
                d.flat(oval(100, -420, 50), "#ffe07a")
                for x, y in ((-130, -420), (190, -310)):
                    d.form(smooth([(x - 80, y), (x - 54, y - 32), (x - 8, y - 50), (x + 40, y - 30), (x + 74, y)]), "white", 4, glint=0)
            hills = (("#6a6bb0", "#4f5f9c", "#3d4f83") if night else ("#b9dd9a", "#93cc7f", "#6fb76c"))
            d.path(smooth([(-300, -190), (-150, -270), (20, -200), (170, -290), (320, -210), (320, 20, 0), (-320, 20, 0)]), hills[0])
            d.path(smooth([(-300, -110), (-120, -170), (80, -120), (240, -190), (320, -150), (320, 20, 0), (-320, 20, 0)]), hills[1])
            for row in range(4):
                d.line(line((-260, -96 + row * 20), (-110, -132 + row * 22), (70, -86 + row * 22)), hills[2], 7, 0.8)
            for x, y, s in ((130, -160, 1), (176, -176, 1.25), (222, -182, 0.95)):
                d.path(smooth([(x, y - 120 * s, 0.4), (x + 19 * s, y - 40 * s), (x, y), (x - 19 * s, y - 40 * s)]), hills[2])
            house = "#c9a3bb" if night else "#fff0d2"
            d.form(box(-206, -236, 74, 54, 3), house, 3)
            d.form(polygon([(-216, -232), (-169, -270), (-122, -232)], 4), "brick" if not night else "#8a5583", 3)
            d.flat(box(-178, -216, 18, 20, 4), "#ffe58f" if night else "sky")
        d.line(line((0, -24), (0.1, -580)), "white", 14)
        d.line(line((-286, -280), (286, -279.9)), "white", 14)
        d.form(box(-336, -22, 672, 30, 8), "cherry", 5)
    return draw


def teapot(d):
    """A teapot as high as a house, without its lid, which is a separate picture. The exit is in its belly. The pivot is its
    foot."""
    d.contact(0, 0, 330, 14)
    blue = "#5cc3c9"
    d.path(smooth([(-250, -470), (-400, -520), (-450, -380), (-380, -230), (-250, -170)], closed=False), None, shade(blue, 0.2), 64)
    d.path(smooth([(-250, -474), (-400, -524), (-450, -384), (-380, -236), (-250, -176)], closed=False), None, blue, 50)
    d.form(smooth([(240, -170, 0.4), (330, -250), (380, -400), (440, -520, 0), (520, -520, 0), (478, -390), (430, -220), (330, -90), (240, -70, 0.4)]), blue, 9)
    d.form(oval(480, -520, 44, 13), light(blue, 0.35), 3)
    d.flat(oval(480, -520, 31, 8), shade(blue, 0.5))
    body = smooth([(-120, -578), (120, -578), (290, -440), (322, -250), (250, -50), (180, -14), (-180, -14), (-250, -50), (-322, -250), (-290, -440)])
    d.form(body, blue, 14)
    with d.inside(body):
        d.path(box(-340, -470, 680, 46), "#fff8ec", opacity=0.9)
        for i in range(15):
            d.flat(heart(-315 + i * 45, -447, 24), "coral")
        for s in (-1, 1):
            for x, y, r, c in ((226, -330, 40, "white"), (196, -210, 27, "butter"), (262, -236, 23, "blush"), (214, -108, 30, "white")):
                leaf(d, s * x - 22, y + 24, 44, -60, "forest")
                leaf(d, s * x + 22, y + 24, 44, 60, "forest")
                d.form(flower(s * x, y, r, 6, 0.3), c, 3)
                d.flat(oval(s * x, y, r * 0.3), "marigold")
    d.gleam(smooth([(-226, -404), (-180, -480), (-130, -520), (-160, -460), (-200, -390), (-246, -330)]), 0.5)
    d.form(box(-190, -30, 380, 30, 12), shade(blue, 0.08), 5)


def teapot_lid(d):
    """The teapot's lid. The pivot is the middle of its lower edge."""
    d.form(smooth([(-150, 0, 0.3), (-120, -44), (0, -70), (120, -44), (150, 0, 0.3)]), "#5cc3c9", 8)
    d.form(box(-160, -14, 320, 22, 10), "#fff8ec", 4)
    d.form(oval(0, -92, 34, 32), "cherry", 6)
    d.path(smooth([(0, -120, 0), (20, -146), (44, -142), (24, -122)]), "leaf")


def front(d):
    """The restaurant as seen from the street: a teapot with its lid."""
    teapot(d)
    with d.placed(0, -566):
        teapot_lid(d)


def front_light(d):
    """The lights on the teapot at night: hearts and flowers."""
    for x in range(-225, 226, 45):
        d.path(oval(x, -447, 46), glow("#ff9a70", 0.2))
        d.flat(heart(x, -447, 24), "#e08a60")
    for x, y in ((226, -330), (196, -210), (262, -236), (214, -108)):
        d.path(oval(x, y, 66), glow("#ffcf70", 0.35))
    d.path(oval(-195, -262, 110), glow("#ffcf70", 0.4))


def front_door(d):
    d.contact(0, 0, 124, 8)
    door_frame(d, 190, 380, "#fff8ec")
    leaf_of_door = box(-95, -380, 190, 380, (57, 57, 3, 3))
    d.form(leaf_of_door, "cherry", 6)
    glass = oval(0, -262, 58)
    d.path(glass, None, "butter", 14)
    d.path(glass, down("#8fd0ee", "#d8f3fb"))
    gleams(d, glass, -32, -300, 70, 0.5)
    with d.placed(0, -96):     # a crossed spoon and fork
        for turn in (-32, 32):
            with d.placed(0, 0, turn):
                d.line(line((0, 56), (0.1, -20)), "butter", 9)
                if turn < 0:
                    d.form(oval(0, -38, 16, 22), "butter", 3)
                else:
                    for x in (-11, 0, 11):
                        d.line(line((x, -26), (x + 0.1, -56)), "butter", 7)
                    d.line(line((-11, -26), (0, -16), (11, -26)), "butter", 8)
    knob(d, 72, -176, "butter", 11)
    d.point("floor", 0, 0)


def front_door_open(d):
    d.contact(0, 0, 124, 8)
    door_frame(d, 190, 380, "#fff8ec")
    open_doorway(d, "cherry")
    knob(d, -47, -168, r=7)
    d.point("floor", 0, 0)


def board(d):
    """The gallery: a chopping board, 13 units wide. The pivot is the left end of its front edge."""
    d.path(box(0, -100, 1304, 110, 10), down("#d9a06c", "#f3c994"))
    for i, x in enumerate(range(40, 1150, 150)):
        d.line(line((x + 14, -96), (x + 6, -50), (x, -2)), "#cf9560", 4, 0.7)
        d.line(line((x + 60, -60 + i % 3 * 14), (x + 96, -64 + i % 3 * 14)), "#cf9560", 4, 0.5)
    d.flat(oval(1242, -52, 34, 15), shade("oak", 0.45))
    d.path(box(0, 42, 1300, 28), down(("ink", 0.25), ("ink", 0)))
    d.form(box(-6, -4, 1316, 50, 16), "#e2a96f", 7)
    d.line(line((20, 14), (1290, 14.1)), "#f6d3a2", 5, 0.8)


def fork_pillar(d):
    """A fork as a column below the gallery. The pivot is the lower end of its handle."""
    d.contact(0, 0, 56, 5)
    d.form(smooth([(-20, -380, 0), (20, -380, 0), (30, -60), (34, -16), (0, 0), (-34, -16), (-30, -60)]), "pearl", 7)
    d.form(smooth([(-66, -560, 0), (-46, -560, 0), (-42, -470, 0), (-28, -470, 0), (-24, -560, 0), (-6, -560, 0), (-5, -470, 0), (5, -470, 0), (6, -560, 0), (24, -560, 0),
                   (28, -470, 0), (42, -470, 0), (46, -560, 0), (66, -560, 0), (64, -440), (22, -372, 0), (-22, -372, 0), (-64, -440)], pull=0.6), "pearl", 7)
    d.gleam(box(-14, -350, 8, 260, 4), 0.8)
    d.flat(heart(0, -52, 28), "coral")


def spoon_pillar(d):
    d.contact(0, 0, 56, 5)
    d.form(smooth([(-18, -400, 0), (18, -400, 0), (30, -60), (34, -16), (0, 0), (-34, -16), (-30, -60)]), "pearl", 7)
    d.form(oval(0, -462, 66, 100), "pearl", 9)
    d.path(oval(0, -466, 48, 78), down("#c3c9da", "#eef1f8"))
    d.gleam(oval(-18, -500, 11, 26), 0.8)
    d.flat(heart(0, -52, 28), "coral")


def ladder(d):
    """A ladder of breadsticks, which leans on the gallery."""
    for x in (-46, 46):
        d.line(line((x + 16, 0), (x - 16, -640)), "#d99a55", 22)
        d.line(line((x + 13, -6), (x - 19, -632)), "#f6cd8d", 9, 0.8)
    for i in range(10):
        y = -50 - i * 60
        shift = 16 + y * 0.05
        d.line(line((-58 + shift, y), (58 + shift, y + 0.1)), "#d99a55", 20)
        d.line(line((-56 + shift, y - 4), (56 + shift, y - 3.9)), "#f6cd8d", 8, 0.8)
        d.stamp(oval(0, 0, 3.4, 2.2), "#fff6dc", [(-30 + shift, y - 2), (0 + shift, y + 4), (28 + shift, y - 3)])


def pot(d):
    """The kitchen: a copper pot, cut open, 16 units wide. The pivot is the middle of its bottom."""
    for s in (-1, 1):
        d.path(smooth([(s * 790, -700), (s * 900, -690), (s * 912, -560), (s * 790, -540)], closed=False), None, shade(COPPER, 0.3), 46)
        d.path(smooth([(s * 790, -704), (s * 896, -694), (s * 908, -564), (s * 790, -546)], closed=False), None, light(COPPER, 0.1), 32)
    d.form(box(-810, -900, 1620, 902, (10, 10, 150, 150)), COPPER, 18)
    inside = box(-764, -870, 1528, 856, (6, 6, 116, 116))
    d.path(inside, down("#fbdcb2", "#f7c496", "#e59d70"))
    with d.inside(inside):
        d.stamp(oval(0, 0, 26, 24), "#fff0d0", [(-750 + x * 80 + (row % 2) * 40, -850 + row * 74) for row in range(12) for x in range(20)])
        d.path(inside, down(("#fbdcb2", 0.72), ("#f7c496", 0.72), ("#e59d70", 0.66)))
        d.path(box(-764, -870, 90, 860), across(("#8a4534", 0.35), ("#8a4534", 0)))
        d.path(box(674, -870, 90, 860), across(("#8a4534", 0), ("#8a4534", 0.35)))
        d.path(oval(0, -420, 640, 430), glow("#fff3cf", 0.5))
    d.form(box(-836, -934, 1672, 58, 28), light(COPPER, 0.25), 9)
    d.line(line((-800, -916), (800, -915.9)), "white", 7, 0.5)
    for s in (-1, 1):
        for y in (-704, -546):
            d.form(oval(s * 786, y, 17), "butter", 4)


def plate_clock(d):
    """A plate as a wall clock. The pivot is its middle."""
    d.path(oval(0, 8, 92), glow("ink", 0.25))
    d.form(oval(0, 0, 82), "white", 7, glint=0)
    d.path(oval(0, 0, 70), None, "sky", 5)
    d.path(oval(0, 0, 54), None, "pearl", 4)
    for i in range(12):
        a = math.radians(i * 30)
        d.flat(oval(math.sin(a) * 62, -math.cos(a) * 62, 7 if i % 3 == 0 else 4), "cherry" if i % 3 == 0 else "ocean")


def spoon_hand(d):
    d.line(line((0, 8), (0.1, -24)), "slate", 7)
    d.form(oval(0, -32, 9, 12), "slate", 2)


def fork_hand(d):
    d.line(line((0, 10), (0.1, -38)), "slate", 6)
    for x in (-7, 0, 7):
        d.line(line((x, -40), (x + 0.1, -58)), "slate", 4)
    d.line(line((-7, -40), (0, -33), (7, -40)), "slate", 5)
    d.form(oval(0, 0, 8), "cherry", 2)


PICTURES = {
    "Wall": wall, "Cloth": cloth, "Vine": vine, "VineLight": vine_light, "Window": window(False), "WindowNight": window(True), "Teapot": teapot,
    "TeapotLid": teapot_lid, "Front": front, "FrontLight": front_light, "Door": front_door, "DoorOpen": front_door_open, "Board": board, "Fork": fork_pillar, "Spoon": spoon_pillar, "Ladder": ladder,
    "Pot": pot, "Clock": plate_clock, "ClockHour": spoon_hand, "ClockMinute": fork_hand,
}

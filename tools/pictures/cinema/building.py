"""Walls, stage, balcony and lamps of the picture palace. Slices of wall are 4 units wide; their pivot is where they meet the
floor."""
from colours import light, shade
from drawing import Gradient, across, down, glow
from home.parts import strip
from shapes import box, line, oval, polygon, smooth, star

VELVET, WINE, GOLD, BRASS = "#a32c50", "#6f1f42", "marigold", "#d98f34"
HIGH = 810
MIDDLE = {"Beam", "Popping", "Sugar"}


def bulbs(d, x, y, width, step=40):
    for i in range(int(width / step)):
        bx = x + step / 2 + i * step
        d.path(oval(bx, y, 21), glow("#ffe9a0", 0.65))
        d.flat(oval(bx, y, 8), "#fffbe2")


def cornice(d, y):
    """The golden edge under the ceiling, with its bulbs."""
    d.path(box(-203, -HIGH, 406, HIGH + y), down(shade(WINE, 0.4), WINE))
    strip(d, y - 16, 40, GOLD)
    bulbs(d, -200, y + 4, 400)


def fan(d, x, y, size):
    """Rays that open upwards, as on old theatre walls."""
    for i in range(5):
        with d.placed(x, y, -56 + i * 28):
            d.flat(smooth([(0, 0, 0), (size * 0.13, -size * 0.7), (0, -size, 0), (-size * 0.13, -size * 0.7)]), GOLD, 0.42)
    d.flat(oval(x, y, size * 0.13), GOLD, 0.6)


def foyer_wall(d):
    d.slice()
    area = box(-203, -HIGH, 406, HIGH)
    d.path(area, down("#8c2c4e", "#b8465c", "#c95a5c"))
    with d.inside(area):
        for x in (-100, 100):
            for y in (-590, -410, -230):
                fan(d, x, y, 92)
        for x in (-200, 0, 200):
            for y in (-500, -320):
                fan(d, x, y, 92)
        d.path(box(-203, -170, 406, 170), down("#7a3f3c", "#5e2c38"))
        for x in (-150, -50, 50, 150):
            d.flat(box(x - 40, -146, 80, 112, 8), "#8f4d43")
            d.path(box(x - 40, -146, 80, 112, 8), None, BRASS, 3)
        strip(d, -186, 20, GOLD)
        cornice(d, -690)
    d.path(box(-203, -22, 406, 22), "#4a2434")


def hall_wall(d):
    """Long curtains from the ceiling to the floor."""
    d.slice()
    area = box(-203, -HIGH, 406, HIGH)
    d.path(area, "#4b1c45")
    with d.inside(area):
        for i in range(-1, 9):
            x = -200 + i * 50
            d.path(box(x, -HIGH, 50, HIGH), across("#35143a", "#64265a", "#53204f", "#35143a"))
        for i in range(-1, 5):
            x = -200 + i * 100
            d.path(smooth([(x, -HIGH, 0), (x + 100, -HIGH, 0), (x + 100, -700, 0), (x + 50, -648), (x, -700, 0)]), down(WINE, VELVET))
            d.line(line((x, -700), (x + 50, -648), (x + 100, -700)), GOLD, 7)
        d.path(box(-203, -60, 406, 60), down("#2e1233", "#240e2a"))
    d.path(box(-203, -22, 406, 22), "#2a1230")


def carpet(colour, second):
    def draw(d):
        d.slice()
        surface = box(-203, -190, 406, 192)
        d.path(surface, down(shade(colour, 0.35), colour, light(colour, 0.08)))
        with d.inside(surface):
            for r, (y, size) in enumerate(((-176, 7), (-148, 9), (-112, 12), (-68, 15), (-18, 18))):
                d.stamp(polygon([(0, -size * 0.7, 1), (size * 1.5, 0, 1), (0, size * 0.7, 1), (-size * 1.5, 0, 1)]), second,
                        [(x + (r % 2) * 50, y) for x in range(-200, 240, 100)])
        d.path(box(-203, 0, 406, 14), "#2a1230")
    return draw


def threshold(d):
    """The brass strip where two carpets meet."""
    d.path(box(-9, -190, 18, 192), down(BRASS, GOLD, "butter"))


def arch(d):
    """Between the foyer and the hall: a golden column with a gathered curtain."""
    d.path(box(-62, -HIGH, 124, HIGH), across(BRASS, "butter", GOLD, BRASS, shade(BRASS, 0.25)))
    for x in (-34, -11, 12, 35):
        d.line(line((x, -100), (x + 0.1, -680)), shade(BRASS, 0.2), 5, 0.5)
    d.form(box(-82, -84, 164, 84, (12, 12, 2, 2)), GOLD, 7)
    d.form(box(-84, -HIGH + 30, 168, 96, (4, 4, 22, 22)), GOLD, 7)
    d.form(star(0, -HIGH + 78, 32, 14, 5, r=4), "cream", 3)
    cloth = smooth([(-78, -690, 0), (78, -690, 0), (92, -520), (40, -360), (60, -300), (96, -120, 0.3), (36, -96, 0.3), (10, -290), (14, -370), (-50, -520)])
    d.form(cloth, VELVET, 8, glint=0.06)
    for x in (-30, 10, 48):
        d.line(smooth([(x, -680), (x + 16, -520), (34, -380)], closed=False), shade(VELVET, 0.3), 6, 0.6)
    d.form(box(8, -352, 58, 22, 10), GOLD, 3)


def screen(d):
    """The empty screen. The pivot is its middle."""
    area = box(-424, -244, 848, 488, 10)
    d.path(area, down("#d9cfdc", "#bfb3ca"))
    d.path(oval(0, 0, 380, 210), glow("#fffdf2", 0.55))
    d.flat(star(0, 0, 58, 26, 5, r=6), "#e9dfe6")


def stage(d):
    """The frame, curtains and ledge around the screen. Their opening is 800 by 450 pixels, and its middle is the pivot."""
    for s in (-1, 1):
        with d.placed(0, 0, flip=s < 0):
            drape = smooth([(392, -270, 0), (560, -270, 0), (566, 0), (560, 262, 0), (404, 262, 0), (420, 104), (392, -60)])
            d.form(drape, VELVET, 10, glint=0.06)
            with d.inside(drape):
                for i in range(5):
                    x = 414 + i * 34
                    d.line(smooth([(x - 6, -300), (x + 6, 0), (x, 270)], closed=False), shade(VELVET, 0.36), 11, 0.6)
                    d.line(smooth([(x + 9, -300), (x + 20, 0), (x + 14, 270)], closed=False), light(VELVET, 0.25), 4, 0.45)
                d.line(line((400, 88), (480, 116), (580, 104)), GOLD, 18)
                d.line(line((400, 85), (480, 112), (580, 100)), "butter", 5)
    for i in range(9):
        x = -558 + i * 124
        d.form(smooth([(x, -274, 0), (x + 126, -274, 0), (x + 126, -214, 0), (x + 63, -178), (x, -214, 0)]), (WINE, VELVET)[i % 2], 6, glint=0.06)
        d.line(line((x + 3, -214), (x + 63, -178), (x + 123, -214)), GOLD, 9)
    d.form(box(-580, -300, 1160, 38, 12), GOLD, 6)
    bulbs(d, -570, -281, 1140, 57)
    d.form(box(-580, 226, 1160, 64, 10), "#8a4d38", 7)
    d.form(box(-586, 222, 1172, 20, 8), GOLD, 4)
    bulbs(d, -570, 264, 1140, 95)


def balcony(d):
    """The balcony for the projector, 8.6 units wide. The pivot is the middle of its upper edge. Its posts reach the floor."""
    for s in (-1, 1):
        d.path(box(s * 400 - 22, 0, 44, 332), across(BRASS, "butter", BRASS, shade(BRASS, 0.3)))
        d.form(box(s * 400 - 34, 306, 68, 28, 6), GOLD, 4)
    d.path(box(-430, -78, 860, 82), down("#2c1230", "#4a2038"))
    d.path(box(-430, -78, 860, 6), "#5d2c44")
    d.form(box(-438, 0, 876, 30, 8), "#a3603f", 5)
    for i in range(7):
        x = -430 + i * 123
        d.form(smooth([(x, 24, 0), (x + 123, 24, 0), (x + 123, 56, 0), (x + 61, 92), (x, 56, 0)]), (VELVET, WINE)[i % 2], 5, glint=0.06)
        d.line(line((x + 2, 56), (x + 61, 92), (x + 121, 56)), GOLD, 6)
    d.form(box(-440, 22, 880, 14, 6), GOLD, 3)


def sconce(lit):
    def draw(d):
        if lit:
            d.path(oval(0, -44, 92), glow("#ffd98a", 0.55))
        d.form(smooth([(-10, -30), (10, -30), (16, 6), (0, 38, 0.2), (-16, 6)]), GOLD, 4)
        for i in range(5):
            with d.placed(0, -24, -56 + i * 28):
                d.form(smooth([(0, 4, 0), (13, -44), (0, -72, 0.4), (-13, -44)]), "#fff1b8" if lit else "#c9a98c", 2, glint=0.4 if lit else 0.1)
    return draw


def chandelier(lit):
    """Hangs from its pivot."""
    def draw(d):
        glass = "#fff3c4" if lit else "#b9a3ad"
        d.line(line((0, 0), (0.1, 84)), GOLD, 9)
        if lit:
            d.path(oval(0, 130, 210, 120), glow("#ffdf95", 0.5))
        for y, wide, count in ((88, 78, 5), (138, 132, 7)):
            d.form(box(-wide, y, wide * 2, 18, 9), GOLD, 4)
            for i in range(count):
                x = -wide + 12 + i * (2 * wide - 24) / (count - 1)
                d.form(smooth([(x, y + 14, 0), (x + 11, y + 36), (x, y + 54), (x - 11, y + 36)]), glass, 2, glint=0.5)
                d.form(smooth([(x, y - 26, 0.3), (x + 8, y - 8), (x, y + 2), (x - 8, y - 8)]), "#ffe28a" if lit else "#9b8797", 1)
        d.form(star(0, 210, 22, 10, 5, r=3), glass, 2)
    return draw


def dark(d):
    """The darkness in the hall while a film runs. The screen stays bright and softly lights what is around it. The pivot is its
    middle."""
    night, soft, side, top, foot = "#150a2c", 110, 418, -60, 222
    outer = "M-640 -400L2000 -400L2000 720L-640 720Z"
    # Above the screen, the darkness ends at the curtain's lower edge, whose arcs are 124 pixels wide.
    hem = "".join(f"L{x} {-175 - 38 * (((x + 558) % 124 - 62) / 62) ** 2:.0f}" for x in range(392, -393, -7))
    left, right, high, low = -side - soft, side + soft, top - soft, foot + soft
    d.path(f"{outer}M-392 {high}L{left} {high}L{left} {low}L{right} {low}L{right} {high}L392 {high}{hem}Z", night)
    d.path(box(-740, -400, 100, 1120), across((night, 0), (night, 1)))
    d.path(box(-side, foot, 2 * side, soft), down((night, 0), (night, 1)))
    for s in (-1, 1):
        d.path(box(min(s * side, s * (side + soft)), top, soft, foot - top), across(*[(night, 0), (night, 1)][::s]))
        d.path(box(min(s * side, s * 392), high, side - 392, soft), down((night, 1), (night, 0)))
        for y, up in ((top, soft), (foot, 0)):
            with d.inside(box(min(s * side, s * (side + soft)), y - up, soft, soft)):
                d.path(box(s * side - soft, y - soft, 2 * soft, 2 * soft), Gradient([(night, 0), (night, 1)], radial=True))


def beam(d):
    """The light from the projector on the right, which widens towards the screen. The picture is square, like all effects."""
    cone = polygon([(420, -14), (420, 14), (-420, 270), (-420, -150)])
    d.path(cone, across(("#fff6cf", 0), ("#fff6cf", 0.2), ("#fffbe6", 0.6)))
    d.room(-430, -430, 860, 860)


def popping(d):
    d.form(smooth([(-14, 2), (-10, -12), (3, -15), (15, -5), (10, 11), (-6, 12)]), "#fff1bd", 3)


def sugar(d):
    d.line(smooth([(-16, 4), (-6, -10), (4, 6), (16, -6)], closed=False), "blush", 5)


def poster(frame, back, draw_film):
    """A film's poster, whose frame has the colour of the film's reel."""
    def draw(d):
        d.form(box(-92, -262, 184, 262, 12), frame, 6)
        inner = box(-76, -246, 152, 230, 6)
        d.path(inner, down(*back))
        with d.inside(inner):
            draw_film(d)
        bulbs(d, -92, -272, 184, 46)
    return draw


def posters():
    from cinema import films

    def whale(d):
        with d.placed(0, -128, -10, 0.62):
            films.whale(d)
        with d.placed(-30, -52, 0, 0.7):
            films.little_fish(d)

    def rocket(d):
        d.stamp(star(0, 0, 6, 2.6, 4, r=1), "cream", [(-56, -220), (40, -200), (-30, -160), (56, -120), (-58, -90)])
        with d.placed(6, -30, 14, 0.95):
            films.rocket(d)

    def cat(d):
        with d.placed(-10, -44, 0, 0.9):
            films.cat(d)
        with d.placed(44, -36, 0, 0.7):
            films.wool(d)

    def chick(d):
        with d.placed(0, -46, 0, 1.05):
            films.chick(d)
        with d.placed(0, -36, 0, 1.02):
            films.shell(d)

    return {
        "PosterBlue": poster("ocean", ("#2a6fb5", "#86cff4"), whale), "PosterRed": poster("cherry", ("#2b2f6e", "#6a58b8"), rocket),
        "PosterOrange": poster("tangerine", ("#f8d9a0", "#e8a66a"), cat), "PosterYellow": poster("butter", ("#9fe0f2", "#bfe58f"), chick),
    }


def rope(d):
    """Golden posts with a velvet rope, for the queue."""
    for x in (-110, 110):
        d.contact(x, 0, 30, 5)
        d.form(box(x - 24, -10, 48, 10, 5), GOLD, 2)
        d.form(box(x - 6, -112, 12, 104, 5), GOLD, 3)
        d.form(oval(x, -118, 13), GOLD, 3)
    d.line(line((-108, -100), (0, -50), (108, -100)), VELVET, 15)
    d.line(line((-100, -99), (0, -56), (100, -99)), light(VELVET, 0.3), 4, 0.6)


def door_frame(d):
    """The frame of the swing door, and a bright hall behind it."""
    d.form(box(-150, -432, 300, 432, (26, 26, 2, 2)), GOLD, 8)
    opening = box(-124, -400, 248, 400, (16, 16, 0, 0))
    d.path(opening, down("#ffe9b8", "#f7c98c"))
    with d.inside(opening):
        d.flat(oval(0, 0, 150, 44), "#b57f8a")
        d.path(oval(0, -250, 130), glow("#fffbe6", 0.8))
    d.form(box(-170, -500, 340, 78, 18), VELVET, 6)
    bulbs(d, -166, -500 + 12, 332, 41)
    for i in (-1, 0, 1):
        d.form(star(i * 70, -452, 24 if i else 30, None, 5, r=3), "butter", 3)


def door_leaf(d):
    """The left leaf; its pivot is at the hinge."""
    d.form(box(0, -398, 124, 398, (14, 4, 0, 0)), VELVET, 6, glint=0.1)
    d.form(oval(66, -282, 36), GOLD, 4)
    d.path(oval(66, -282, 26), down("#ffe9b8", "#f3bf7e"))
    d.form(box(96, -214, 13, 96, 6), GOLD, 3)
    d.form(box(10, -52, 104, 40, 5), GOLD, 3)
    for y in (-150, -100):
        d.stamp(oval(0, 0, 4), GOLD, [(x, y) for x in (28, 50, 72)])


PICTURES = {
    "WallFoyer": foyer_wall, "WallHall": hall_wall, "CarpetFoyer": carpet("#9c3048", "#d98a3e"), "CarpetHall": carpet("#5a2150", "#8a3a62"),
    "Arch": arch, "Threshold": threshold, "Screen": screen, "Stage": stage, "Balcony": balcony, "SconceOff": sconce(False), "SconceOn": sconce(True),
    "ChandelierOff": chandelier(False), "ChandelierOn": chandelier(True), "Dark": dark, "Beam": beam, "Popping": popping, "Sugar": sugar,
    "DoorFrame": door_frame, "DoorLeaf": door_leaf,
} | posters()

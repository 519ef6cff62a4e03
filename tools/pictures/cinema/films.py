"""The four films: each has a background, and parts that move on it. The screen is 800 by 450 pixels, and a background's pivot is
its middle. The files in assets/data/cinema tell how the parts move."""
from colours import light, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star

SCREEN = box(-424, -244, 848, 488, 8)


# --- Film: The whale who looks for a friend

def sea(d):
    d.path(SCREEN, down("#5cc0e8", "#2a7fc2", "#1d4f97"))
    with d.inside(SCREEN):
        for x in (-320, -120, 90, 300):
            d.path(polygon([(x, -250), (x + 70, -250), (x - 20, 250), (x - 150, 250)]), "#d6f4ff", opacity=0.12)
        d.form(smooth([(-430, 180), (-260, 158), (-60, 186), (140, 160), (300, 182), (430, 164), (430, 260, 0), (-430, 260, 0)]), "#f0d79a", 4)
        for x, colour in ((-350, "coral"), (-300, "raspberry"), (310, "tangerine"), (366, "coral")):
            for k in (-1, 0, 1):
                d.line(smooth([(x, 190), (x + k * 14, 150), (x + k * 30, 110 + abs(k) * 16)], closed=False), colour, 15)
        for x in (-210, 220):
            d.line(smooth([(x, 190), (x - 12, 140), (x + 10, 90), (x - 6, 40)], closed=False), "forest", 12)


def whale(d):
    """The whale, which looks to the left. The pivot is its middle."""
    d.form(smooth([(-110, 6), (-92, -48), (-20, -66), (50, -38), (94, -10), (112, -58, 0.4), (84, -78), (128, -76, 0.5), (166, -92), (150, -44), (126, -4), (70, 40), (-20, 56), (-88, 40)]), "#4f7fd0", 9)
    d.flat(smooth([(-106, 12), (-60, 20), (0, 20), (50, 30), (-20, 54), (-86, 38)]), "#cfe6fb")
    d.flat(oval(-70, -10, 7, 9), "ink")
    d.flat(oval(-72, -13, 2.6), "white")
    d.line(line((-102, 14), (-84, 20), (-66, 12)), "ink", 4)
    d.flat(oval(-52, 8, 10, 6), "rose", 0.7)
    d.form(smooth([(-10, 26), (24, 30), (20, 66), (0, 74)]), "#3f6cbb", 4)


def little_fish(d):
    d.form(smooth([(18, 0), (40, -20, 0.4), (36, 0), (40, 20, 0.4)]), "tangerine", 3)
    d.form(oval(0, 0, 28, 20), "butter", 4)
    d.line(line((4, -16), (8, 0), (4, 16)), "tangerine", 6)
    d.flat(oval(-13, -4, 4, 5), "ink")
    d.line(line((-25, 6), (-19, 9), (-13, 6)), "ink", 2.6)


def bubble(d):
    d.path(oval(0, 0, 12), "white", opacity=0.3)
    d.path(oval(0, 0, 12), None, "white", 3, 0.8)
    d.gleam(oval(-4, -5, 3), 0.9)


def love(d):
    d.form(heart(0, 0, 46), "rose", 4)


# --- Film: A flower for the moon

def space(d):
    d.path(SCREEN, down("#1c1f55", "#4a3d92", "#8a5bb0"))
    with d.inside(SCREEN):
        d.stamp(star(0, 0, 8, 3, 4, r=1), "cream", [(-380 + (i * 97) % 770, -220 + (i * 61) % 330) for i in range(22)])
        d.form(oval(-290, -120, 44), "tangerine", 6)
        d.line(smooth([(-360, -100), (-290, -108), (-222, -146)], closed=False), "butter", 10)
        d.form(smooth([(-30, 260, 0), (20, 120), (160, 66), (320, 84), (440, 170), (440, 260, 0)]), "#f2e3b8", 10)
        for x, y, r in ((130, 130, 24), (270, 118, 16), (330, 176, 30), (60, 196, 18)):
            d.flat(oval(x, y, r, r * 0.5), "#d9c08c")


def rocket(d):
    """The rocket. The pivot is at its foot."""
    d.form(smooth([(-22, -40), (-50, -10), (-46, 2), (-20, -12)]), "tangerine", 3)
    d.form(smooth([(22, -40), (50, -10), (46, 2), (20, -12)]), "tangerine", 3)
    d.form(smooth([(0, -150, 0.5), (30, -104), (32, -46), (20, -8, 0.4), (-20, -8, 0.4), (-32, -46), (-30, -104)]), "cherry", 6)
    d.form(oval(0, -80, 20), "cream", 3)
    d.path(oval(0, -80, 14), down("#bfe9ff", "#7cc8f3"))
    for s in (-1, 1):
        d.form(oval(s * 8, -88, 4.4), "honeybear", 1)
    d.form(oval(0, -78, 10.5), "honeybear", 2)
    for s in (-1, 1):
        d.flat(oval(s * 4, -80, 1.6), "ink")


def flame(d):
    d.form(smooth([(-14, 0), (14, 0), (10, 26), (0, 48, 0.3), (-10, 26)]), "marigold", 3)
    d.flat(smooth([(-7, 2), (7, 2), (0, 27, 0.3)]), "cream")


def moon_flower(d):
    d.line(smooth([(0, 0), (-4, -40), (2, -72)], closed=False), "leaf", 9)
    for s in (-1, 1):
        d.form(smooth([(0, -26, 0), (s * 30, -46), (s * 34, -30), (s * 12, -16)]), "leaf", 2)
    d.form(flower(2, -88, 34, 6, 0.3), "rose", 4)
    d.form(oval(2, -88, 12), "butter", 2)
    for s in (-1, 1):
        d.flat(oval(2 + s * 4, -90, 1.7), "ink")


def dancing_star(d):
    d.form(star(0, 0, 34, 17, 5, r=6), "butter", 4)
    for s in (-1, 1):
        d.flat(oval(s * 7, -3, 2.6, 3.4), "ink")
    d.line(line((-6, 6), (0, 10), (6, 6)), "ink", 2.6)


# --- Film: The cat and the ball of wool

def parlour(d):
    d.path(SCREEN, down("#f6dcae", "#efc591"))
    with d.inside(SCREEN):
        for x in range(-400, 440, 80):
            d.flat(box(x, -250, 36, 400), "#f2cf9c")
        d.form(box(-440, 128, 880, 130), "#b87850", 4)
        d.form(box(-440, 120, 880, 16), "cream", 2)
        window = box(-300, -170, 170, 190, 12)
        d.path(window, down("#86cff4", "#e6f7f2"))
        d.path(window, None, "cream", 14)
        d.line(line((-215, -166), (-214.9, 16)), "cream", 8)
        d.form(smooth([(90, 130, 0), (84, 10), (120, -46), (240, -50), (284, 4), (280, 130, 0)]), "teal", 8)
        d.form(box(70, 34, 40, 104, 18), "teal", 5)
        d.form(box(264, 34, 40, 104, 18), "teal", 5)
        d.form(box(104, 74, 166, 56, 14), light("teal", 0.2), 5)
        d.form(oval(0, 196, 280, 30), "#d9687a", 4)


def cat(d):
    """The cat, running to the right. The pivot is at its feet."""
    fur, pale = "#f39a4a", "#fde0b6"
    d.line(smooth([(-50, -44), (-84, -60), (-80, -104), (-62, -112)], closed=False), fur, 15)
    for x, lean in ((-36, -8), (-18, 6), (24, -6), (42, 8)):
        d.line(line((x, -30), (x + lean, -7)), shade(fur, 0.1), 15)
    d.form(smooth([(-58, -44), (-40, -74), (20, -76), (56, -56), (50, -26), (-44, -22)]), fur, 6)
    for x in (-30, -8, 14):
        d.line(line((x, -73), (x + 4, -54)), "#cf6f2a", 6)
    for s in (-1, 1):
        d.form(polygon([(56 + s * 12, -108, 3), (56 + s * 33, -136, 5), (56 + s * 34, -96, 3)]), fur, 2)
    d.form(oval(56, -90, 36, 31), fur, 6)
    d.flat(oval(60, -79, 17, 12), pale)
    for x in (44, 74):
        d.flat(oval(x, -95, 4.4, 6), "ink")
        d.flat(oval(x - 1, -97, 1.6), "white")
    d.flat(oval(60, -84, 4, 3), "raspberry")
    d.line(line((53, -76), (60, -73), (67, -76)), "ink", 2.6)


def cat_asleep(d):
    """The cat, curled up. The film makes it breathe by stretching it a little."""
    fur = "#f39a4a"
    d.form(smooth([(-70, -4), (-76, -40), (-34, -68), (30, -64), (74, -34), (70, -4)]), fur, 7)
    for x in (-30, -4, 22):
        d.line(line((x, -64), (x + 4, -42)), "#cf6f2a", 6)
    d.line(smooth([(68, -12), (30, -2), (-20, -6)], closed=False), shade(fur, 0.08), 16)
    for s in (-1, 1):
        d.form(polygon([(-46 + s * 10, -48, 3), (-46 + s * 29, -72, 5), (-46 + s * 30, -36, 3)]), fur, 2)
    d.form(oval(-46, -30, 33, 27), fur, 5)
    for x in (-60, -34):
        d.line(line((x - 6, -33), (x, -29), (x + 6, -33)), "ink", 3)
    d.flat(oval(-47, -23, 4, 3), "raspberry")


def wool(d):
    """The ball of wool. The pivot is its middle, so that it can roll."""
    d.form(oval(0, 0, 31), "raspberry", 5)
    for a in (-50, 10, 70):
        with d.placed(0, 0, a):
            d.line(line((-25, -9), (0, -17), (25, -9)), light("raspberry", 0.4), 4)
            d.line(line((-27, 5), (0, -4), (27, 5)), light("raspberry", 0.4), 4)


def dream(d):
    d.path(oval(0, 0, 44, 32), "white", opacity=0.9)
    d.flat(oval(-38, 36, 8), "white", 0.9)
    d.flat(oval(-52, 52, 5), "white", 0.9)
    with d.placed(0, 0, 0, 0.62):
        wool(d)


# --- Film: The egg that rolled away

def meadow(d):
    d.path(SCREEN, down("#8fdcf6", "#d9f5ea"))
    with d.inside(SCREEN):
        d.path(oval(270, -130, 110), glow("#fff3b0", 0.9))
        d.form(oval(270, -130, 46), "butter", 5)
        for x, y, r in ((-140, -170, 30), (-100, -180, 40), (-56, -168, 30), (60, -120, 22), (90, -128, 30)):
            d.flat(oval(x, y, r * 1.4, r), "white")
        d.form(smooth([(-440, -70), (-300, -58), (-120, 40), (80, 120), (260, 128), (440, 110), (440, 260, 0), (-440, 260, 0)]), "#9ad063", 6)
        d.form(smooth([(-440, 190), (-180, 176), (60, 206), (440, 180), (440, 260, 0), (-440, 260, 0)]), "#7ebd52", 4)
        d.form(oval(-360, -70, 46, 16), "oak", 4)
        for i in range(7):
            d.line(line((-396 + i * 12, -74), (-404 + i * 15, -90)), "wood", 5)


def egg(d):
    """The egg. The pivot is its middle, so that it can roll."""
    d.form(smooth([(0, -42), (26, -22), (31, 8), (18, 32), (-18, 32), (-31, 8), (-26, -22)]), "cream", 5)
    d.stamp(oval(0, 0, 5.5), "sky", [(-12, -12), (12, -2), (-6, 16), (10, 22)])


def shell(d):
    """The lower half of the eggshell. The pivot is at its foot."""
    d.form(polygon([(-32, -36, 2), (-20, -26), (-9, -38), (3, -26), (14, -38), (24, -27), (33, -37, 2), (28, -8, 12), (14, 0, 8), (-14, 0, 8), (-28, -8, 12)]), "cream", 4)
    d.stamp(oval(0, 0, 5), "sky", [(-14, -16), (4, -11), (17, -19)])


def shell_top(d):
    d.form(polygon([(-32, 0, 2), (-20, 9), (-9, -2), (3, 9), (14, -2), (24, 8), (33, 0, 2), (26, -24, 12), (8, -38, 12), (-10, -38, 12), (-27, -22, 12)]), "cream", 4)


def chick(d):
    """The chick. The pivot is at its feet."""
    for s in (-1, 1):
        d.line(line((s * 9, -14), (s * 11, -3)), "tangerine", 5)
        d.form(smooth([(s * 24, -44), (s * 44, -50), (s * 40, -30), (s * 25, -26)]), "marigold", 2)
    d.form(oval(0, -42, 31, 32), "butter", 5)
    d.line(line((0, -72), (-5, -84)), "marigold", 5)
    d.line(line((1, -72), (6, -83)), "marigold", 5)
    for s in (-1, 1):
        d.flat(oval(s * 11, -50, 4, 5), "ink")
        d.flat(oval(s * 11 - 1.2, -52, 1.5), "white")
        d.flat(oval(s * 20, -40, 5, 3.4), "rose", 0.7)
    d.form(polygon([(-7, -43, 2), (7, -43, 2), (0, -33, 2)]), "tangerine", 1)


def bloom(colour):
    def draw(d):
        d.line(line((0, 0), (0.1, -44)), "forest", 6)
        d.form(flower(0, -54, 22, 6, 0.3), colour, 3)
        d.form(oval(0, -54, 8), "butter", 1.5)
    return draw


def curtain(d):
    """A black picture before the film begins and after it ends."""
    d.flat(SCREEN, "#120a20")


PICTURES = {
    "Sea": sea, "Whale": whale, "LittleFish": little_fish, "Bubble": bubble, "Love": love,
    "Space": space, "Rocket": rocket, "Flame": flame, "MoonFlower": moon_flower, "DancingStar": dancing_star,
    "Parlour": parlour, "Cat": cat, "CatAsleep": cat_asleep, "Wool": wool, "Dream": dream,
    "Meadow": meadow, "Egg": egg, "Shell": shell, "ShellTop": shell_top, "Chick": chick,
    "BloomRose": bloom("rose"), "BloomPlum": bloom("lilac"), "BloomCoral": bloom("coral"), "FilmEnd": curtain,
}
MIDDLE = set()

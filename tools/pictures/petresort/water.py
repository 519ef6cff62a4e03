"""The pond, cut open so that its fish show, and an old tree in blossom, with birdhouses on its branch."""
from colours import light, mix, shade
from drawing import Gradient, down
from shapes import box, flower, heart, line, oval, polygon, smooth

# Outline of the pond in pixels. The water's surface is 15 above the pivot, and the view's lower edge is 145 below the pivot.
BASIN = [(-640, -15, 0), (640, -15, 0), (612, 50), (540, 106), (420, 138), (300, 160, 0), (-320, 160, 0), (-430, 136), (-540, 104), (-616, 48)]


def pond(d):
    """The water behind the fish."""
    d.form(smooth([(-672, -26, 0.3), (-640, -40), (-560, -30, 0.3), (560, -30, 0.3), (640, -40), (672, -26, 0.3), (650, 60), (560, 140), (480, 170, 0), (-480, 170, 0), (-570, 138), (-650, 58)]), "#f0cfa2", 9)
    water = smooth(BASIN)
    d.path(water, down("#a2ece8", "#62cddb", "#3d9fcb"))
    with d.inside(water):
        for x in (-440, -120, 210, 480):
            d.path(polygon([(x - 20, -20), (x + 44, -20), (x - 30, 170), (x - 130, 170)]), Gradient([("white", 0.26), ("white", 0)]))
        for x, high, colour in ((-520, 70, "leaf"), (-490, 100, "forest"), (-240, 84, "teal"), (150, 76, "forest"), (182, 106, "leaf"), (500, 90, "teal")):
            d.line(smooth([(x, 160), (x + 9, 160 - high * 0.4), (x - 7, 160 - high * 0.7), (x + 5, 160 - high)], closed=False), mix(colour, "#62cddb", 0.3), 11)
        for x, r in ((-330, 46), (-280, 30), (330, 40), (376, 54)):
            d.form(oval(x, 160, r, r * 0.7), mix("lilac", "#3d9fcb", 0.3), 5)
        d.path(smooth([(-640, 146), (-300, 132), (0, 142), (300, 130), (640, 146), (640, 200, 0), (-640, 200, 0)]), down("#f3dcaa", "#e2c08c"))


def pond_front(d):
    """The water in front of the fish and the swimmers, with lilies and stones along its edge."""
    waves = [(-636 + i * 1272 / 18, -15 + (5 if i % 2 else -5)) for i in range(19)]
    d.path(smooth([(*waves[0], 0), *waves[1:-1], (*waves[-1], 0), *BASIN[2:]]), down(("#d6fbf4", 0.36), ("#62cddb", 0.17), ("#3d9fcb", 0.14)))
    d.line(smooth(waves, closed=False), "white", 7, 0.85)
    for x, size in ((-470, 1), (250, 0.8), (420, 1.05)):
        with d.placed(x, -14, scale=size):
            d.form(smooth([(-62, -2), (0, -12), (62, -2), (40, 13), (-40, 13)]), "#6dc48a", 4)
            for s in (-1, 0, 1):
                with d.placed(-8, -8, s * 38):
                    d.form(smooth([(-10, 0), (-12, -22), (0, -38, 0.2), (12, -22), (10, 0)]), "#ffc9dc" if s else "#fff0f4", 2)
    for x, r, colour in ((-660, 34, "stone"), (-610, 22, "lilac"), (648, 30, "pearl"), (604, 20, "stone")):
        d.form(smooth([(x - r, -8), (x - r * 0.6, -r - 4), (x + r * 0.3, -r - 8), (x + r, -12), (x + r * 0.8, 6), (x - r * 0.8, 6)]), colour, 5)


def fish(colour, fin, mark):
    """A fish that looks to the left."""
    def draw(d):
        d.form(smooth([(24, 0, 0.4), (50, -24, 0.3), (62, -20), (54, 0), (62, 20), (50, 24, 0.3)]), fin, 3)
        d.form(smooth([(-6, -19), (8, -36, 0.4), (24, -28), (26, -12)]), fin, 3)
        body = smooth([(-46, 2), (-32, -18), (0, -24), (34, -7), (34, 7), (0, 23), (-32, 18)])
        d.form(body, colour, 5)
        with d.inside(body):
            for x in (-4, 16):
                d.line(line((x, -26), (x + 7, 0), (x, 26)), mark, 8)
        d.form(smooth([(-8, 4), (10, 6), (14, 18), (0, 15)]), fin, 2)
        d.flat(oval(-27, 9, 6, 4), "coral", 0.5)
        d.line(line((-43, 7), (-38, 10), (-33, 8)), "ink", 2.6)
    return draw


def fish_eye(openness):
    def draw(d):
        d.room(-8, -9, 16, 18)
        if openness:
            d.flat(oval(0, 0, 6.5, 8 * openness), "ink")
            d.flat(oval(-2, -2.6 * openness, 2.5), "white")
        else:
            d.line(line((-6, 0), (0, 3.6), (6, 0)), "ink", 2.8)
    return draw


def koi(mouth):
    """The oldest fish of the pond, which looks to the right."""
    def draw(d):
        d.form(smooth([(-50, 0, 0.4), (-92, -38, 0.3), (-112, -26), (-96, 0), (-112, 28), (-92, 38, 0.3)]), "#fff0e4", 4)
        d.form(smooth([(-30, -30), (-6, -58, 0.4), (26, -48), (30, -26)]), "#fff0e4", 4)
        body = smooth([(86, 2), (62, -30), (0, -40), (-62, -12), (-62, 12), (0, 38), (62, 30)])
        d.form(body, "#fff5ea", 7)
        with d.inside(body):
            for x, y, rx, ry in ((-34, -16, 30, 22), (14, -30, 26, 20), (54, -26, 22, 16), (-6, 26, 22, 14)):
                d.flat(oval(x, y, rx, ry), "tangerine")
        d.flat(oval(54, -6, 8, 10), "ink")
        d.flat(oval(51, -10, 3.4), "white")
        d.flat(oval(50, 12, 9, 6), "coral", 0.5)
        for y in (14, 20):
            d.line(line((74, y - 2), (90, y + 8), (86, y + 22)), "marigold", 3.4)
        if mouth:
            d.flat(oval(82, 6, 6, 7), "#8a3048")
        else:
            d.line(line((82, 8), (75, 13), (68, 11)), "ink", 3.4)
    return draw


def bubble(d):
    d.flat(oval(0, 0, 15), "white", 0.35)
    d.path(oval(0, 0, 14), None, "white", 3, 0.9)
    d.gleam(oval(-5, -5, 4), 0.9)


def tree(d):
    """The tree. Its branch reaches out to the right, 7.5 units above the ground, at the point "bough"."""
    d.contact(0, 2, 130, 14)
    for dx, dy, r, colour in ((-150, -820, 130, "#f29bb6"), (150, -900, 150, "#f29bb6"), (-10, -930, 140, "#f6adc4")):
        d.form(oval(dx, dy, r, r * 0.84), colour, 10)
    trunk = smooth([(-92, 0, 0.2), (-50, -60), (-42, -300), (-52, -560), (-130, -760, 0.3), (-96, -780, 0.3), (-20, -640), (0, -800, 0.3), (40, -800, 0.3), (44, -700), (240, -760), (470, -768), (600, -742, 0.3),
                    (604, -720, 0.3), (470, -738), (250, -722), (62, -610), (46, -300), (56, -60), (96, 0, 0.2)])
    d.form(trunk, "#a9725a", 13)
    for y in (-130, -260, -400):
        d.line(line((-22, y), (-14, y - 60)), shade("#a9725a", 0.2), 6)
    d.form(heart(4, -210, 54), "#c98c6c", 3, glint=0)
    for dx, dy, r, colour in ((-120, -740, 92, "#ffc2d2"), (40, -870, 120, "#ffc2d2"), (-40, -800, 70, "#ffdbe4"), (190, -830, 84, "#ffd0dc"), (330, -800, 62, "#ffc2d2"), (450, -806, 46, "#ffdbe4"), (580, -762, 44, "#ffc2d2")):
        d.form(oval(dx, dy, r, r * 0.8), colour, 9)
    for i in range(16):
        x, y = -170 + (i * 167) % 560, -960 + (i * 71) % 210
        if abs(x - 40) < 260:
            d.form(flower(x, y, 13, 5, 0.3), "white", 1.5)
            d.flat(oval(x, y, 4), "marigold")
    for x in (150, 330, 510):
        d.path(oval(x, -718, 15), None, "marigold", 8)
    d.point("bough", 330, -705)


PICTURES = {"Pond": pond, "PondFront": pond_front, "FishRose": fish("rose", "#ffd0da", "#ffe3e8"), "FishMint": fish("teal", "#b9efdc", "#d4f7ea"), "FishSun": fish("marigold", "#fff0b8", "#fff3cc"),
            "FishEye1": fish_eye(1), "FishEye2": fish_eye(0.5), "FishEye3": fish_eye(0), "Koi": koi(False), "KoiBlows": koi(True), "Bubble": bubble, "Tree": tree}

"""The dining room: a bowl of noodles to bathe in with its slide, tables, chairs like fruit, and things that sound when they are
tapped."""
import math

from colours import light, shade
from drawing import across, down, glow
from home.parts import leg
from restaurant.building import NOODLE, leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star

SAUCE = "#e8543f"


def strand(d, points, width=13):
    """Draws one noodle with a gleam."""
    d.line(smooth(points, closed=False), shade(NOODLE, 0.16), width)
    d.line(smooth([(x - 1, y - 2) for x, y in points], closed=False), light(NOODLE, 0.25), width * 0.62)


def heap(d, half, low, high, rows, seed):
    """Draws a heap of noodles in loops."""
    for row in range(rows):
        for i in range(7):
            k = (i * 37 + row * 53 + seed * 29) % 100 / 100
            x = -half + (i + 0.5 + k * 0.4) * half * 2 / 7
            room = 1 - abs(x) / half
            y = low - (high * room ** 0.5) * row / max(1, rows - 1)
            strand(d, [(x - 62, y + 10), (x - 30, y - 24 - 14 * k), (x + 14, y - 4 + 10 * k), (x + 44, y - 26), (x + 70, y + 8)])


def bowl(d):
    """The part of the bowl behind the friends who bathe in it."""
    d.contact(0, 0, 280, 13)
    d.form(oval(0, -150, 292, 46), "white", 5, glint=0)
    d.flat(oval(0, -146, 270, 36), SAUCE)
    d.form(smooth([(-252, -150, 0.2), (-180, -196), (-60, -216), (70, -212), (190, -190), (252, -150, 0.2), (0, -112)]), shade(NOODLE, 0.12), 4)
    heap(d, 236, -146, 62, 3, 1)


def bowl_front(d):
    outline = smooth([(-292, -152, 0), (-200, -118), (0, -106), (200, -118), (292, -152, 0), (262, -70), (170, -18), (110, 0, 0.3), (-110, 0, 0.3), (-170, -18), (-262, -70)])
    d.form(smooth([(-268, -146, 0.2), (-190, -172), (0, -162), (190, -172), (268, -146, 0.2), (190, -100), (0, -90), (-190, -100)]), shade(NOODLE, 0.12), 4)
    heap(d, 250, -128, 26, 2, 2)
    for x, y, r in ((-168, -158, 31), (20, -146, 34), (186, -160, 29)):
        d.form(oval(x, y, r, r * 0.92), "#b2673f", 7)
        d.path(smooth([(x - r * 0.8, y - r * 0.3, 0.4), (x, y - r * 0.98), (x + r * 0.8, y - r * 0.3, 0.4), (x + r * 0.45, y + r * 0.12), (x + 2, y - r * 0.2), (x - r * 0.4, y + r * 0.2)]), SAUCE)
    leaf(d, 74, -160, 44, -50)
    leaf(d, 74, -160, 44, 20, "forest")
    d.form(outline, "white", 9, glint=0)
    with d.inside(outline):
        d.path(box(-300, -78, 600, 24), "cherry")
        d.path(box(-300, -46, 600, 9), "cherry", opacity=0.7)
    d.line(smooth([(-290, -150), (-200, -118), (0, -106), (200, -118), (290, -150)], closed=False), "white", 13)
    for x, y in ((-214, -112), (120, -104)):
        strand(d, [(x - 16, y - 34), (x - 2, y + 4), (x + 4, y + 38), (x + 20, y + 46), (x + 26, y + 26)])


WAY = [(20, -8), (-40, -14), (-110, 12), (-190, 86), (-262, 186), (-336, 272), (-418, 318)]


def slide(d):
    """The slide, a noodle as wide as a friend, from the gallery down into the bowl. The pivot is its upper end."""
    way = smooth(WAY, closed=False)
    low = smooth([(x + 4, y + 22) for x, y in WAY], closed=False)
    d.line(low, "ink", 96, 0.1)
    d.line(smooth([(x, y + 12) for x, y in WAY], closed=False), shade(NOODLE, 0.25), 98)
    d.line(way, NOODLE, 96)
    for shift, colour, width in ((-40, light(NOODLE, 0.55), 13), (36, shade(NOODLE, 0.1), 12)):
        d.line(smooth([(x + shift * 0.45, y + shift) for x, y in WAY], closed=False), colour, width)
    d.line(smooth([(x - 4, y - 10) for x, y in WAY], closed=False), light(NOODLE, 0.5), 20, 0.5)
    for x, y in ((-150, 56), (-300, 232)):
        d.flat(oval(x, y, 15, 11), SAUCE, 0.8)
    d.line(smooth([(x + 18, y + 42) for x, y in WAY], closed=False), shade(NOODLE, 0.16), 20)
    d.line(smooth([(x + 16, y + 38) for x, y in WAY], closed=False), light(NOODLE, 0.35), 8)


def table(colour):
    """A round table with a long tablecloth."""
    def draw(d):
        d.contact(0, 0, 150, 9)
        d.form(box(-70, -30, 140, 30, 10), "walnut", 4)
        hem = [(x, -8 if i % 2 else -26) for i, x in enumerate(range(184, -185, -46))]
        cloth = smooth([(-172, -150, 0.2), (172, -150, 0.2)] + hem, pull=0.8)
        d.form(cloth, colour, 7)
        with d.inside(cloth):
            for x in range(-150, 180, 60):
                d.path(polygon([(x - 14, -156), (x + 14, -156), (x * 1.08 + 16, 0), (x * 1.08 - 16, 0)]), "white", opacity=0.5)
            for y in (-126, -78, -34):
                d.path(box(-200, y, 400, 24), "white", opacity=0.5)
            for x in (-112, -38, 38, 112):
                d.line(line((x * 0.96, -130), (x * 1.1, -26)), shade(colour, 0.25), 5, 0.35)
        d.form(oval(0, -152, 177, 18), light(colour, 0.35), 3)
        d.flat(oval(0, -153, 160, 12), "white", 0.55)
        d.point("top", 0, -148)
    return draw


def chair(fruit):
    """A chair with a slice of fruit as its back."""
    def draw(d):
        d.contact(0, 0, 62, 6)
        for x in (-42, 42):
            leg(d, x, -70, 66, shade("wood", 0.12), 13)
        for x in (-30, 30):
            d.line(line((x, -84), (x, -120)), "wood", 13)
        fruit(d)
        d.form(smooth([(-58, -92, 0.4), (0, -104), (58, -92, 0.4), (56, -74, 0.4), (-56, -74, 0.4)]), "cream", 5)
        d.form(box(-58, -84, 116, 17, 8), "oak", 4)
        for x in (-48, 48):
            leg(d, x, -71, 71, "wood", 14)
        d.point("seat", 0, -92)
    return draw


def tomato(d):
    d.form(oval(0, -162, 64, 58), "cherry", 6)
    d.flat(oval(0, -162, 51, 46), "#ff9a86")
    for i in range(5):
        with d.placed(0, -162, i * 72):
            d.form(smooth([(-14, -16), (0, -8), (14, -16), (13, -35), (0, -41), (-13, -35)]), SAUCE, 2)
            d.stamp(oval(0, 0, 2.6, 3.6), "butter", [(-5, -25), (5, -25), (0, -33)])


def lemon(d):
    d.form(smooth([(-66, -160), (-46, -206), (0, -222), (46, -206), (66, -160), (46, -114), (0, -102), (-46, -114)]), "butter", 6)
    d.flat(oval(0, -162, 50, 46), "#fffbe0")
    for i in range(8):
        with d.placed(0, -162, i * 45):
            d.flat(smooth([(0, -7, 0), (13, -34), (0, -41), (-13, -34)]), "#ffd24d")


def kiwi(d):
    d.form(oval(0, -162, 63, 57), "#a2764c", 6)
    d.flat(oval(0, -162, 54, 48), "#8fce5a")
    d.flat(oval(0, -162, 20, 17), "#f4f7d0")
    d.stamp(oval(0, 0, 3, 4), "ink", [(math.sin(a * 0.52) * 30, -162 - math.cos(a * 0.52) * 26) for a in range(12)])


def lamp(lit):
    """A colander on a cord as a lamp, which shines through its holes."""
    def draw(d):
        d.line(line((0, 0), (0.1, 96)), "slate", 6)
        for s in (-1, 1):
            d.path(smooth([(s * 80, 196), (s * 106, 188), (s * 104, 168), (s * 78, 170)], closed=False), None, "pearl", 8)
        if lit:
            d.path(oval(0, 206, 96, 46), glow("#ffe9a0", 0.9))
        d.form(oval(0, 202, 30, 26), "#fff6c9" if lit else "pearl", 4)
        d.form(smooth([(-90, 206, 0), (-74, 128), (0, 88), (74, 128), (90, 206, 0), (0, 196)]), "cherry", 8)
        for row, (y, n) in enumerate(((118, 3), (146, 5), (174, 6))):
            d.stamp(oval(0, 0, 6.5), "#fff2a8" if lit else shade("cherry", 0.4), [((i - (n - 1) / 2) * 23, y - abs(i - (n - 1) / 2) * -3) for i in range(n)])
        d.form(box(-94, 198, 188, 14, 7), light("cherry", 0.2), 3)
        d.point("glow", 0, 206)
    return draw


def music_stand(d):
    """A stand on which a violin and its bow hang."""
    d.contact(0, 0, 70, 6)
    for s in (-1, 1):
        d.line(line((0, -52), (s * 52, -5)), "walnut", 11)
    d.line(line((0, -30), (0.1, -190)), "walnut", 12)
    d.form(smooth([(-80, -176), (0, -196), (80, -176), (80, -160), (0, -176), (-80, -160)], pull=0.8), "butter", 4)
    for x in (-58, 58):
        d.form(oval(x, -164, 13), "cherry", 3)
    d.form(heart(0, -196, 40), "cherry", 4)


def glass_bar(d):
    """A sideboard for six glasses that ring."""
    d.contact(0, 0, 190, 9)
    for x in (-150, 150):
        leg(d, x, -30, 30, "walnut", 18)
    d.form(box(-180, -142, 360, 118, 10), "#5cc3c9", 7)
    for i in range(3):
        d.form(box(-168 + i * 114, -130, 108, 94, 8), light("#5cc3c9", 0.3), 3)
        x, colour = -114 + i * 114, ("coral", "butter", "coral")[i]  # a note, because these glasses make music
        d.line(line((x + 6, -66), (x + 6, -112), (x + 24, -100)), colour, 7)
        d.form(oval(x - 6, -62, 14, 10), colour, 3)
    d.form(box(-192, -160, 384, 22, 10), "oak", 5)
    d.line(line((-180, -154), (180, -153.9)), "white", 5, 0.4)


TONES = ("cherry", "tangerine", "butter", "leaf", "sky", "lilac")


def glass(number, ringing):
    """A glass that rings. A fuller one sounds lower."""
    def draw(d):
        bowl_of = smooth([(-24, -104, 0), (24, -104, 0), (26, -64), (8, -40, 0.5), (-8, -40, 0.5), (-26, -64)])
        with d.placed(0, 0, 0 if not ringing else 5):
            d.line(line((0, -40), (0.1, -8)), "#cfe7f2", 7)
            d.form(oval(0, -5, 22, 5), "#cfe7f2", 1.5)
            d.path(bowl_of, "#e8f7fd", opacity=0.9)
            with d.inside(bowl_of):
                y = -48 - (5 - number) * 9
                d.path(box(-30, y, 60, 70), down(light(TONES[number], 0.25), TONES[number]))
                d.flat(oval(0, y, 26, 4), light(TONES[number], 0.5))
            d.path(bowl_of, None, "white", 3)
            d.gleam(smooth([(-18, -96), (-13, -98), (-12, -66), (-18, -62)]), 0.8)
            if ringing:
                for s in (-1, 1):
                    d.line(line((s * 34, -100), (s * 41, -82), (s * 34, -64)), TONES[number], 5)
        d.room(-46, -116, 92, 118)
    return draw


def menu(d):
    """A blackboard for the wall, without today's dish, which is a separate picture. The pivot is its middle."""
    slate = "#3f6f63"
    d.path(box(-112, -120, 232, 262, 18), "ink", opacity=0.14)
    d.form(box(-120, -134, 240, 264, 18), "oak", 6)
    d.path(box(-102, -116, 204, 228, 8), down(shade(slate, 0.15), slate))
    for y, wide in ((58, 130), (80, 90)):
        d.line(smooth([(-wide / 2, y), (-wide / 6, y - 5), (wide / 6, y + 4), (wide / 2, y - 2)], closed=False), "white", 5, 0.75)
    for x in (-76, 76):
        d.form(star(x, -92, 14, 6, r=2), "butter", 1)
    d.flat(heart(0, 98, 18), "coral")
    d.flat(oval(0, 30, 76, 13), "white", 0.9)


def fountain(d):
    """A fountain of three plates, from which chocolate runs."""
    d.contact(0, 0, 96, 7)
    d.form(smooth([(-80, -24, 0.3), (-50, -44), (50, -44), (80, -24, 0.3), (66, 0, 0.4), (-66, 0, 0.4)]), "butter", 6)
    d.line(line((0, -40), (0.1, -250)), "marigold", 22)
    for y, half in ((-92, 104), (-176, 74), (-248, 46)):
        d.form(smooth([(-half, y, 0), (0, y + 12), (half, y, 0), (half * 0.5, y + 34), (0, y + 42), (-half * 0.5, y + 34)]), "butter", 5)
        d.form(oval(0, y, half, half * 0.14), "walnut", 2)
    d.form(heart(0, -276, 46), "cherry", 4)


def chocolate(step):
    """The chocolate that runs over the plates' edges. Each `step` is one picture of the animation."""
    def draw(d):
        for y, half, low in ((-92, 104, -30), (-176, 74, -100), (-248, 46, -184)):
            edge = [(x, low + 9 * math.sin(i * 1.9 + step * math.pi / 2)) for i, x in enumerate((half * 0.86, half * 0.5, 0, -half * 0.5, -half * 0.86))]
            curtain = smooth([(-half, y, 0.3), (half, y, 0.3)] + edge, pull=0.8)
            d.path(curtain, across("#6d3a28", "#9a5c3f", "#7c4630", "#5f3224"))
            with d.inside(curtain):
                for i in range(6):
                    x = (i - 2.5) / 2.8 * half
                    part = (i * 0.37 + step / 4) % 1
                    d.line(line((x, y + part * (low - y) * 0.7), (x + 0.1, y + 20 + part * (low - y) * 0.7)), "#c98a63", 5, 0.7)
            d.path(oval(0, y, half, half * 0.15), "#8a5038")
    return draw


def rug(d):
    """A carpet like a pizza."""
    d.form(oval(0, 0, 230, 40), "#d99a55", 6)
    d.flat(oval(0, -1, 206, 32), SAUCE)
    d.form(oval(0, -2, 196, 29), "butter", 2)
    for x, y in ((-120, -6), (-40, 12), (20, -16), (96, 6), (146, -8), (-78, -18)):
        d.form(oval(x, y, 24, 8), "cherry", 2)
    for x, y in ((-160, 4), (-6, 0), (60, 16), (60, -18)):
        d.flat(oval(x, y, 11, 4), "forest")


PICTURES = {
    "Bowl": bowl, "BowlFront": bowl_front, "Slide": slide, "TableRed": table("coral"), "TableGreen": table("#6cc49a"),
    "ChairTomato": chair(tomato), "ChairLemon": chair(lemon), "ChairKiwi": chair(kiwi), "Lamp": lamp(False), "LampOn": lamp(True),
    "MusicStand": music_stand, "GlassBar": glass_bar, "Menu": menu, "Fountain": fountain, "Rug": rug,
}
PICTURES |= {f"Glass{i + 1}": glass(i, False) for i in range(6)} | {f"Glass{i + 1}Ringing": glass(i, True) for i in range(6)}
PICTURES |= {f"Chocolate{i + 1}": chocolate(i) for i in range(4)}

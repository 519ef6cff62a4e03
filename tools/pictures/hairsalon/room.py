"""The hair salon's walls of water, its floor of scales, the shell in the middle, and the furniture around it."""
import math

from drawing import down, glow
from home.parts import gleams, leaf, pot, strip, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star

WALL, DEEP = 812, 190
GLASS = box(-110, -452, 220, 264, 4)  # the dresser's mirror


def wall(d):
    """A wall of waves, dark at the bottom and light at the top, with a row of portholes. 4 units wide."""
    d.slice()
    area = box(-203, -WALL, 406, WALL)
    d.path(area, down("#d6f6ee", "#a3e3dc", "#6fcdcb"))
    with d.inside(area):
        for i, (y, colour) in enumerate(((-330, "#7fd3cf"), (-230, "#62c3c4"), (-130, "#4bb0b6"))):
            points = [(-310, 10, 0), (-310, y, 0)]
            for k in range(-2, 11):
                points.append((-200 + k * 50, y + (16 if (k + i) % 2 else -16)))
            d.path(smooth(points + [(310, 10, 0)]), colour, opacity=0.8)
        for x, y, r in ((-150, -400, 13), (-122, -446, 8), (40, -380, 10), (66, -430, 15), (150, -470, 8), (-40, -300, 9), (120, -250, 12), (-100, -190, 10)):
            d.path(oval(x, y, r), None, "white", 3.5, 0.55)
            d.flat(oval(x - r * 0.35, y - r * 0.35, r * 0.22), "white", 0.8)
    for i in range(4):
        d.form(box(i * 100 - 200, -WALL, 100, 70, (0, 0, 50, 50)), ("white", "blush")[i % 2], 4, glint=0)
    d.path(box(-203, -26, 406, 26), down("white", "#cfeeea"))


def ground(d):
    """A floor of shining scales, which are smaller towards the wall. 4 units wide."""
    d.slice()
    area = box(-203, -DEEP, 406, DEEP + 2)
    d.path(area, down("#f7c3c8", "#fbd8d6"))
    with d.inside(area):
        for row, (y, wide) in enumerate(((-190, 40), (-160, 50), (-124, 50), (-82, 66.7), (-34, 66.7))):
            high = wide * 0.72
            count = round(400 / wide)
            for i in range(-1, count + 1):
                x = -200 + (i + (row % 2) * 0.5) * wide
                d.path(smooth([(x, y, 0), (x + wide, y, 0), (x + wide * 0.86, y + high * 0.7), (x + wide / 2, y + high), (x + wide * 0.14, y + high * 0.7)]),
                       ("#fde6df", "#f9cfd0")[(i + row) % 2], "#f1b3bb", 2.5)
    d.path(box(-203, 0, 406, 210), down("#e49daa", "#c97f95"))
    strip(d, -4, 22, "white")


def rib(angle, inner, outer):
    a = math.radians(angle)
    return math.sin(a) * inner, -math.cos(a) * inner, math.sin(a) * outer, -math.cos(a) * outer


def shell(d):
    """The big shell behind the machine, 9 units wide. The pivot is on the floor."""
    count, spread = 11, 172
    edge = []
    for i in range(count * 2 + 1):
        angle = math.radians(-spread / 2 + i * spread / (count * 2))
        r = 640 if i % 2 else 588
        edge.append((math.sin(angle) * r * 0.76, -80 - math.cos(angle) * r))
    outline = smooth([(-70, 0, 0)] + edge + [(70, 0, 0)], pull=1.1)
    d.form(outline, "#ff9fa6", 12)
    with d.inside(outline):
        d.path(oval(0, -100, 420, 560), glow("#fff0dc", 0.95))
        for i in range(count + 1):
            angle = math.radians(-spread / 2 + i * spread / count)
            x, y = math.sin(angle) * 600 * 0.76, -80 - math.cos(angle) * 600
            d.line(line((0, -20), (x * 0.55, y * 0.55 - 20), (x, y)), "#f0828f", 9, 0.65)
            d.line(line((8, -20), (x * 0.55 + 12, y * 0.55 - 20), (x + 14, y)), "white", 5, 0.45)
    for i in range(count):
        angle = math.radians(-spread / 2 + (i + 0.5) * spread / count)
        x, y = math.sin(angle) * 598 * 0.76, -80 - math.cos(angle) * 598
        d.path(oval(x, y, 34), glow("#fff6cf", 0.85))
        d.form(oval(x, y, 15), "#fffbe6", 3, glint=0)
    for s in (-1, 1):
        d.form(smooth([(s * 40, 2, 0), (s * 60, -80), (s * 150, -96), (s * 190, -30), (s * 170, 2, 0)]), "#ff8c98", 8)


def dresser(d):
    """A dressing table with bulbs around its mirror. In the mirror, the game shows the friend beside the table."""
    d.contact(0, 0, 160, 8)
    for s in (-1, 1):
        d.line(line((s * 116, -130), (s * 126, -6)), "marigold", 13)
    d.form(box(-142, -484, 284, 330, 30), "white", 7, glint=0)
    d.path(GLASS, down("#e9fbff", "#b3e6f2"))
    for x, y in [(s * 126, -200 - i * 64) for s in (-1, 1) for i in range(5)] + [(i * 62, -468) for i in (-1, 0, 1)]:
        d.path(oval(x, y, 24), glow("#ffedb0", 0.8))
        d.flat(oval(x, y, 9), "#fffbe6")
    d.form(box(-140, -150, 280, 40, 8), "coral", 5)
    for x in (-70, 70):
        d.form(smooth([(x - 16, -136), (x, -124), (x + 16, -136), (x, -118)]), "butter", 2)
    top(d, -160, -172, 320, "white", 14, 14)
    d.point("top", 0, -164)


def mirror_shine(d):
    """The gleams on the dressing table's mirror."""
    gleams(d, GLASS, -80, -440, 160, 0.3)


def stool(d):
    """A round stool that turns."""
    d.contact(0, 0, 56, 5)
    d.form(oval(0, -8, 48, 9), "marigold", 3)
    d.line(line((0, -10), (0.1, -66)), "marigold", 13)
    d.form(box(-56, -92, 112, 32, 15), "teal", 5)
    d.line(line((-40, -84), (40, -83.9)), "white", 4, 0.5)
    d.point("seat", 0, -86)


def shelf(d):
    """A shelf on the wall: a plank of driftwood on two starfish."""
    for x in (-112, 112):
        d.form(star(x, 14, 30, 15, 5, r=7), "coral", 4)
    d.path(box(-166, 2, 332, 12, 6), down(("ink", 0.16), ("ink", 0)))
    top(d, -172, -28, 344, "#f6d7b0", 14, 10)
    d.point("top", 0, -22)


def television(d):
    """A television whose screen is a hole. The programme is drawn behind it. The pivot is where the television hangs."""
    for s in (-1, 1):
        d.line(line((0, -4), (s * 130, 74)), "marigold", 7)
    d.form(oval(0, -2, 13), "marigold", 3)
    inner = box(-160, 102, 320, 300, 46)
    for x, y, w, h, r in ((-196, 66, 392, 42, (60, 60, 0, 0)), (-196, 396, 392, 62, (0, 0, 60, 60)), (-196, 100, 42, 304, 0), (154, 100, 42, 304, 0)):
        d.path(box(x, y, w, h, r), "coral")
    d.path(inner, None, "coral", 30)
    d.path(inner, None, "white", 9)
    d.line(line((-150, 78), (130, 78.1)), "white", 6, 0.5)
    for i, colour in enumerate(("butter", "mint", "white")):
        d.form(oval(-50 + i * 50, 430, 13), colour, 3)


def screen(colours, decorate):
    """The background of a television programme. The pivot is its middle."""
    def draw(d):
        area = box(-166, -156, 332, 312, 30)
        d.path(area, down(*colours))
        with d.inside(area):
            decorate(d)
    return draw


def beams(d):
    for i in range(0, 12, 2):
        a, b = (math.radians(i * 30), math.radians(i * 30 + 30))
        d.path(polygon([(0, 0), (math.cos(a) * 300, math.sin(a) * 300), (math.cos(b) * 300, math.sin(b) * 300)]), "white", opacity=0.3)


def plant(d):
    """A little palm in a pot."""
    for turn, length in ((-62, 62), (-34, 78), (-8, 88), (22, 80), (52, 66)):
        leaf(d, 0, -40, length, turn, "leaf" if turn % 4 else "forest", 0.3)
    pot(d, "white", 26, 34)
    d.form(heart(0, -18, 18), "coral", 1.5)


def orchid(d):
    for s, high in ((-1, 104), (1, 88)):
        d.line(line((0, -40), (s * 6, -high + 10), (s * 26, -high)), "forest", 4)
        for i in range(3):
            x, y = s * (4 + i * 11), -high + 16 - (0, 8, 14)[i] + i * 3
            d.form(flower(x, y, 13, 5, 0.3), ("rose", "blush")[i % 2], 2)
            d.flat(oval(x, y, 3.5), "butter")
    leaf(d, 0, -38, 40, -64, "leaf", 0.34)
    leaf(d, 0, -38, 40, 64, "leaf", 0.34)
    pot(d, "teal", 24, 30)


def rug(d):
    """The carpet in front of the machine."""
    d.form(oval(0, 0, 330, 58), "white", 5, glint=0)
    d.form(oval(0, -2, 296, 46), "#7fd9d0", 3)
    d.path(oval(0, -2, 240, 34), None, "white", 6)


def bubble_lamp(d):
    """A lamp like a bubble. The pivot is where it hangs."""
    d.line(line((0, 0), (0.1, 70)), "marigold", 6)
    d.path(oval(0, 120, 110), glow("#fff3c0", 0.6))
    d.form(oval(0, 118, 52), "#fffbe6", 5, glint=0)
    for x, y, r in ((-50, 160, 22), (46, 172, 16), (-14, 192, 12)):
        d.form(oval(x, y, r), "#fff7dc", 3, glint=0)


PICTURES = {
    "Wall": wall, "Ground": ground, "Shell": shell, "Dresser": dresser, "MirrorShine": mirror_shine, "Stool": stool, "Shelf": shelf, "Rug": rug, "BubbleLamp": bubble_lamp,
    "Television": television,
    "ScreenSun": screen(("#ffe08a", "#ffb98a"), beams),
    "ScreenStars": screen(("#7f8fe0", "#c7a6ee"), lambda d: d.stamp(star(0, 0, 15, 7, 5, r=2), "#fff2b8", [(-120, -100), (-60, -40), (110, -110), (130, 10), (-130, 60), (60, 110), (-40, 120)])),
    "ScreenHearts": screen(("#ffc3d0", "#ff9fb5"), lambda d: d.stamp(heart(0, 0, 36), "white", [(x, y) for x in (-110, 0, 110) for y in (-110, 0, 110)])),
    "ScreenSea": screen(("#a6ecf2", "#53c3cf"), lambda d: d.stamp(oval(0, 0, 15), "white", [(-120, 90), (-100, 30), (-128, -40), (110, 100), (128, 40), (100, -20), (122, -90)])),
    "Palm": plant, "Orchid": orchid,
}

"""Small surprises in the corners of the house. A tap plays most of them as a short animation."""
import math

from colours import light, shade
from drawing import down
from home.kitchen import MIRROR_GLASS, bath_mirror
from home.parts import leaf, pane
from playable.doors import frames
from shapes import box, heart, line, oval, polygon, smooth


def mouse_hole(part):
    """A hole in the skirting board, out of which a mouse looks with a piece of cheese."""
    def draw(d):
        hole = smooth([(-30, 0, 0), (-30, -28), (0, -52), (30, -28), (30, 0, 0)])
        d.path(hole, down("#2e1c3a", "#5a3a55"))
        with d.inside(hole), d.placed(-34 + part * 34, 6 - part * 9):
            for s in (-1, 1):
                d.form(oval(s * 13, -34, 9), "mouse", 2)
                d.flat(oval(s * 13, -33, 5), "blush")
            d.form(smooth([(-19, -12), (-12, -30), (12, -30), (19, -12), (8, 6), (-8, 6)]), "mouse", 3)
            for s in (-1, 1):
                d.flat(oval(s * 7, -18, 2.6, 3.2), "ink")
            d.flat(oval(0, -10, 3.4, 2.6), "rose")
            if part == 1:
                d.form(polygon([(-16, 8, 2), (16, 8, 2), (13, -5, 2)]), "butter", 2)
        d.path(smooth([(-32, 0, 0), (-32, -28), (0, -55), (32, -28), (32, 0, 0)], closed=False), None, light("oak", 0.3), 5)
    return draw


def cuckoo_clock(part, wall="wood", roof="cherry", shutter="coral", bird="sky"):
    """A cuckoo clock. Its bird comes out of the little door under the roof. Its hands are separate pictures at the point
    "hands"."""
    def draw(d):
        for x, y in ((-18, 96), (18, 76)):
            d.line(line((x, 20), (x + 0.1, y)), "butter", 2.6)
            d.form(smooth([(x - 6, y), (x + 6, y), (x + 8, y + 20), (x, y + 26), (x - 8, y + 20)]), "walnut", 2)
        d.flat(box(-46, -68, 100, 106, 8), "ink", 0.12)
        d.form(box(-48, -70, 96, 102, 8), wall, 5)
        for s in (-1, 1):
            leaf(d, s * 40, 38, 38, s * 46, "leaf")
            leaf(d, s * 30, 40, 30, s * 96, "forest")
        d.form(oval(0, -2, 31), "cream", 2, glint=0)
        for i in range(12):
            with d.placed(0, -2, turn=i * 30):
                d.line(line((0, -25), (0.1, -23)), "walnut", 3.4 if i % 3 == 0 else 2.4)
        d.flat(box(-17, -76, 34, 36, (14, 14, 3, 3)), "#3a2446")
        if part:
            with d.placed(0, -46 + (1 - part) * 8, scale=0.7 + part * 0.5):
                d.form(smooth([(-15, 0), (-13, -20), (0, -28), (13, -20), (15, 0), (0, 6)]), "sky", 3)
                d.form(polygon([(-6, -11, 1), (6, -11, 1), (0, -2 + part * 3, 1)]), "tangerine", 1)
                for s in (-1, 1):
                    d.flat(oval(s * 6, -16, 2.2), "ink")
                d.line(line((0, -28), (-3, -35)), "ocean", 3)
        else:
            d.form(box(-17, -76, 34, 36, (14, 14, 3, 3)), shutter, 2)
            d.flat(heart(0, -58, 13), "cream")
        d.form(polygon([(0, -122, 5), (64, -66, 5), (54, -56, 4), (0, -102, 3), (-54, -56, 4), (-64, -66, 5)]), roof, 4)
        d.room(-68, -126, 136, 250)
        d.point("hands", 0, -2)
    return draw


def niche(d):
    """A hollow in the wall behind a picture. The pivot is the middle of its lower edge."""
    hole = box(-46, -76, 92, 76, 6)
    d.form(box(-54, -84, 108, 92, 9), "stone", 3)
    d.path(hole, down("#4b3557", "#7a5a70"))
    d.flat(box(-46, -8, 92, 8, 2), shade("stone", 0.12))


def boat(d):
    d.form(oval(26, -62, 13), "butter", 2)
    d.form(smooth([(-38, -34, 0), (2, -34, 0), (-6, -20), (-30, -20)]), "cherry", 2)
    d.form(polygon([(-20, -80, 2), (-20, -38, 1), (4, -38, 2)]), "white", 1, glint=0)
    d.form(polygon([(-24, -72, 2), (-24, -38, 1), (-36, -38, 2)]), "white", 1, glint=0)
    for x, y in ((-40, -14), (4, -11), (30, -22)):
        d.line(line((x, y), (x + 9, y - 3), (x + 18, y)), "white", 3, 0.8)


def hiding_picture(part, frame="butter", colours=("#fce3b4", "#ffc39a", "#57a8d8", "ocean"), paint=boat):
    """A painting that swings aside on its left nail. `paint` draws what is on it."""
    def draw(d):
        with d.placed(-56, -96, turn=part * 84), d.placed(56, 96):
            d.flat(box(-62, -100, 130, 116, 6), "ink", 0.14 * (1 - part * 0.5))
            d.form(box(-66, -106, 132, 116, 8), frame, 5)
            canvas = box(-54, -94, 108, 92, 3)
            d.path(canvas, down(*colours))
            with d.inside(canvas):
                paint(d)
    return draw


def spider(part):
    """A spider that comes down from its web in a corner of the room. The pivot is the corner."""
    def draw(d):
        for x, y in ((0, 66), (34, 56), (60, 30), (68, 0)):
            d.line(line((0, 0), (x, y)), "white", 2, 0.8)
        for k in (0.36, 0.66, 0.94):
            d.line(smooth([(0, 66 * k), (14 * k, 54 * k), (34 * k, 56 * k), (44 * k, 40 * k), (60 * k, 30 * k), (58 * k, 14 * k), (68 * k, 0)],
                          closed=False), "white", 2, 0.7)
        x, y = 30, 34 + part * 104
        d.line(line((x, 20), (x + 0.1, y)), "white", 2, 0.9)
        for s in (-1, 1):
            for i, lift in enumerate((-10, -2, 6, 13)):
                d.line(line((x + s * 8, y + 12), (x + s * 21, y + lift + 2), (x + s * 25, y + lift + 12 - part * 6)), "plum", 3)
        d.form(oval(x, y + 12, 16, 15), "plum", 3)
        for s in (-1, 1):
            d.flat(oval(x + s * 6, y + 8, 4.6), "white")
            d.flat(oval(x + s * 6, y + 9, 2.2), "ink")
        d.line(line((x - 5, y + 17), (x, y + 20), (x + 5, y + 17)), "white", 2)
        d.room(-2, -2, 72, 176)
    return draw


def misty_mirror(part):
    """A mirror that mists up, and a smile that a finger draws on it."""
    def draw(d):
        bath_mirror(d)
        if part:
            with d.inside(MIRROR_GLASS):
                d.flat(MIRROR_GLASS, "white", 0.75 * min(1, part * 1.6))
            if part > 0.3:
                d.path(oval(0, 0, 32), None, "#8cc7dd", 6)
            if part > 0.6:
                for s in (-1, 1):
                    d.line(line((s * 11, -12), (s * 11, -5)), "#8cc7dd", 6)
            if part == 1:
                d.line(smooth([(-16, 9), (0, 19), (16, 9)], closed=False), "#8cc7dd", 6)
    return draw


def music_box(part):
    """A music box with a dancer. `part` is how far she has turned, from 0 to 1. None: the box is shut."""
    def draw(d):
        d.contact(0, 0, 44, 4)
        if part is not None:
            d.form(polygon([(-38, -40, 4), (38, -40, 4), (33, -88, 9), (-33, -88, 9)]), "raspberry", 3)
            pane(d, box(-25, -80, 50, 36, 6))
            turn = math.cos(part * math.tau)
            d.line(line((0, -40), (0.1, -52)), "peach", 4)
            d.form(smooth([(-18, -52), (0, -66), (18, -52), (8, -48), (-8, -48)]), "rose", 2)
            d.form(smooth([(-5, -60), (-4, -71), (4, -71), (5, -60)]), "rose", 1)
            for s in (-1, 1):
                d.line(smooth([(s * 4, -70), (s * 13 * max(0.4, abs(turn)), -80), (s * 4, -92)], closed=False), "peach", 3)
            d.form(oval(0, -78, 6.5), "peach", 1.5)
            d.flat(smooth([(-7, -78), (-5, -85), (5, -85), (7, -78), (0, -82)]), "walnut")
            d.flat(oval(0, -87, 3.2), "walnut")
            if turn > 0:
                for s in (-1, 1):
                    d.flat(oval(s * 2.4 + turn, -77, 1), "ink")
        d.form(box(-40, -42, 80, 42, 7), "rose", 4)
        d.form(heart(0, -20, 20), "butter", 2)
        d.line(line((40, -20), (50, -20), (50, -30)), "marigold", 4)
        d.flat(oval(50, -32, 4), "coral")
        if part is None:
            d.form(box(-43, -54, 86, 15, 7), "raspberry", 3)
        d.room(-46, -98, 104, 100)
    return draw


def telephone(d):
    """A telephone. Its receiver lies at the point "hook" and can be taken off."""
    d.contact(0, 0, 44, 5)
    for s in (-1, 1):
        d.line(line((s * 20, -44), (s * 22, -57)), shade("mint", 0.25), 8)
    d.form(smooth([(-26, -48, 0.3), (26, -48, 0.3), (34, -26), (46, 0, 0.4), (-46, 0, 0.4), (-34, -26)], pull=0.8), "mint", 5)
    d.form(oval(0, -23, 21), "cream", 2, glint=0)
    for i in range(10):
        a = math.radians(i * 31 - 230)
        d.flat(oval(14 * math.cos(a), -23 + 14 * math.sin(a), 2.8), "teal")
    d.flat(heart(0, -23, 10), "coral")
    d.point("hook", 0, -44)


def fish_bowl(part):
    """A bowl in which a goldfish swims round."""
    def draw(d):
        d.contact(0, 0, 34, 4)
        glass = smooth([(-30, -76, 0.2), (-48, -52), (-46, -22), (-26, 0, 0.4), (26, 0, 0.4), (46, -22), (48, -52), (30, -76, 0.2)])
        water = smooth([(-46, -58, 0.1), (-46, -22), (-26, 0, 0.4), (26, 0, 0.4), (46, -22), (46, -58, 0.1)])
        d.path(glass, "#dff3fb", opacity=0.75)
        with d.inside(glass):
            d.path(water, down("#a9dcf0", "sky"))
            d.flat(smooth([(-50, -8), (-10, -14), (20, -8), (50, -12), (50, 4), (-50, 4)]), "butter")
            d.line(smooth([(-24, -8), (-30, -20), (-20, -32), (-28, -44)], closed=False), "leaf", 6)
            a = part * math.tau
            with d.placed(6 + 22 * math.cos(a), -34 - 7 * math.sin(2 * a), flip=math.sin(a) < 0, scale=0.9):
                d.form(polygon([(9, 0, 1), (23, -11, 3), (23, 11, 3)]), "cherry", 1.5)
                d.form(oval(0, 0, 15, 10), "tangerine", 2.5)
                d.flat(oval(-7, -2, 2.2), "ink")
            d.stamp(oval(0, 0, 2.4), "white", [(-12, -44 + part * 8), (-8, -52 + part * 4)])
        d.path(glass, None, "white", 3, 0.9)
        d.gleam(smooth([(-38, -46), (-32, -58), (-30, -44), (-32, -24), (-38, -26)]), 0.5)
        d.room(-52, -80, 104, 84)
    return draw


PICTURES = {
    **frames("MouseHole", 4, mouse_hole), **frames("CuckooClock", 4, cuckoo_clock), "Niche": niche,
    **frames("HidingPicture", 5, hiding_picture), **frames("Spider", 6, spider), **frames("MistyMirror", 5, misty_mirror),
    "MusicBox": music_box(None), **{f"MusicBoxOpen{i + 1}": music_box(i / 6) for i in range(6)},
    "Telephone": telephone, **{f"FishBowl{i + 1}": fish_bowl(i / 12) for i in range(12)},
}

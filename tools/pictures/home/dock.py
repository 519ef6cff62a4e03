"""The dock, which is the friends' room at the lower edge of the screen, and the little house that opens it."""
import copy
import re

import figure.people
from colours import HAIRS, light, mix, rgb, shade
from drawing import down, glow
from figure.faces import draw_face
from figure.hair import STYLES, draw_hair
from figure.heads import draw_head
from home.parts import cushion
from shapes import box, flower, heart, line, oval, polygon, smooth, star

CAST = {who.name: who for who in figure.people.CAST}
HAIR = {name: (style, colour) for name, style, _, colour in STYLES}
WIDE, DEEP = 800, 430  # size of one piece of the room in pixels; its pivot is the middle of the upper edge


def tinted(drawing, colour):
    """Returns a copy of a white drawing with a colour, as the game tints pictures."""
    tint = rgb(colour)

    def multiplied(text):
        return re.sub(r"#([0-9a-f]{6})\b", lambda m: "#" + "".join(
            f"{int(m[1][i:i + 2], 16) * part // 255:02x}" for i, part in zip((0, 2, 4), tint)), text)

    result = copy.copy(drawing)
    result.parts = [multiplied(part) for part in drawing.parts]
    result.defs = {key: (name, multiplied(text)) for key, (name, text) in drawing.defs.items()}
    return result


def head(d, name, x, y, scale, mood="Happy", turn=0):
    """Draws a friend's head with its top at y. The chin is about 130 pixels lower, times `scale`."""
    who = CAST[name]
    style, colour = HAIR[who.hair]
    front, back = draw_hair(style)
    tint = HAIRS[who.hair_colour or colour]
    for part in (back and tinted(back, tint), draw_head(who), draw_face(who, mood), front and tinted(front, tint)):
        if part:
            d.add(part, x, y, turn, scale)


def eaves(d, left, right):
    """The edge of the floor above: a beam with a row of round shingles."""
    for i, x in enumerate(range(left + 25, right, 50)):
        d.form(smooth([(x - 25, 12, 0), (x + 25, 12, 0), (x + 24, 32), (x, 46), (x - 24, 32)], pull=0.9),
               "coral" if i % 2 else "blush", 3)
    d.path(box(left - 1, -1, right - left + 2, 19), down(light("oak", 0.35), "oak", shade("oak", 0.2)))


def bunting(d, left, right, y, flags):
    d.line(line((left, y), ((left + right) / 2, y + 34), (right, y)), "white", 3)
    for i, colour in enumerate(("marigold", "teal", "rose", "sky", "leaf", "coral", "lilac")[:flags]):
        t = (i + 0.5) / flags
        x, sag = left + (right - left) * t, 4 * 34 * t * (1 - t)
        with d.placed(x, y + sag, turn=(t - 0.5) * -18):
            d.form(polygon([(-15, -1, 2), (15, -1, 2), (0, 30, 4)]), colour, 2)


def round_window(d, x, y):
    d.form(oval(x, y, 58), "white", 5, glint=0)
    sky = oval(x, y, 47)
    d.path(sky, down("#4f6bb0", "#8fa8e0", "#f3c6cf"))
    with d.inside(sky):
        d.stamp(star(0, 0, 4.5, r=1), "butter", [(x - 26, y - 20), (x + 4, y - 32), (x + 30, y + 4)])
        d.form(oval(x + 14, y - 10, 13), "butter", 3)
        d.flat(oval(x - 20, y + 52, 40, 28), "leaf")
        d.flat(oval(x + 30, y + 54, 40, 24), "forest")
    for ends in (((x, y - 47), (x + 0.1, y + 47)), ((x - 47, y), (x + 47, y + 0.1))):
        d.line(line(*ends), "white", 6)


def room(d):
    """A piece of the room, which is repeated side by side."""
    half = WIDE // 2
    wall = mix("lilac", "white", 0.55)
    d.path(box(-half - 1, 0, WIDE + 2, 262), down(shade(wall, 0.12), wall, light(wall, 0.2)))
    d.stamp(heart(0, 0, 15), shade(wall, 0.1), [(x + (60 if row % 2 else 20), 74 + row * 46)
                                               for row in range(4) for x in range(-half, half, 80)])
    d.path(oval(-200, 146, 150, 116), glow("#fff0b0", 0.75))
    d.path(box(-half - 1, 246, WIDE + 2, 16), "white")
    d.path(box(-half - 1, 261, WIDE + 2, DEEP - 261), down(shade("oak", 0.16), "oak", light("oak", 0.2)))
    for y, high, shift in ((280, 23, 0), (303, 30, 130), (333, 40, 60), (373, 57, 160)):
        d.line(line((-half, y), (half, y + 0.1)), shade("oak", 0.2), 2)
        for x in range(-half + shift, half, 200):
            d.line(line((x, y), (x + 0.1, y + high)), shade("oak", 0.2), 2)
    # The bench along the whole wall. Children stand on it, so that they can be seen next to grown-ups.
    d.path(box(-half - 1, 316, WIDE + 2, 12), down(shade("oak", 0.35), shade("oak", 0.05)))
    d.path(box(-half - 1, 290, WIDE + 2, 27), down(shade("coral", 0.18), "coral"))
    d.path(box(-half - 1, 262, WIDE + 2, 30), down(light("blush", 0.1), light("blush", 0.45)))
    d.path(box(-half - 1, 288, WIDE + 2, 5), "white")
    d.stamp(star(0, 0, 8, r=2), "butter", [(x, 305) for x in range(-half + 40, half, 80)])
    # A rug, a lamp, a window, a child's drawing, and cushions to sit on.
    d.form(oval(0, 366, 300, 32), "teal", 4)
    d.path(oval(0, 364, 262, 23), None, "butter", 5)
    d.line(line((-200, 40), (-199.9, 92)), "slate", 4)
    d.form(oval(-200, 142, 13), "#fff6cf", 2)
    d.form(smooth([(-214, 92), (-200, 88), (-186, 92), (-152, 138, 0.2), (-200, 130), (-248, 138, 0.2)]), "marigold", 5)
    round_window(d, 190, 150)
    d.flat(box(-58, 128, 92, 72, 6), "ink", 0.12)
    d.form(box(-62, 122, 92, 72, 6), "coral", 4)
    d.path(box(-53, 131, 74, 54, 3), "cream")
    d.form(heart(-16, 158, 34), "rose", 2)
    bunting(d, 20, 360, 48, 7)
    bunting(d, -394, -240, 48, 3)
    for x, colour, mark in ((-330, "rose", "white"), (330, "sky", "butter")):
        cushion(d, x - 44, 228, 88, 50, colour, 6, 5)
        d.flat(flower(x, 252, 12, 5, 0.3), mark)
    eaves(d, -half, half)


def little_house(d, inside):
    """Draws the dock's house, which stands in the middle of the room's upper edge."""
    d.path(oval(0, 4, 150, 18), glow("ink", 0.3))
    d.form(box(-104, -106, 208, 118, (10, 10, 16, 16)), "cream", 7)
    window = smooth([(-84, 2, 0.2), (-84, -62), (-50, -96), (0, -104), (50, -96), (84, -62), (84, 2, 0.2)], pull=0.95)
    d.path(window, None, "white", 12)
    d.path(window, down("#ffb45c", "#ffe3a0"))
    inside(d, window)
    d.form(polygon([(0, -188, 22), (138, -92, 14), (122, -72, 12), (0, -146, 16), (-122, -72, 12), (-138, -92, 14)]),
           "coral", 6)
    d.form(heart(0, -158, 24), "white", 2, glint=0)


def friends_at_home(d, window):
    with d.inside(window):
        head(d, "HumanChild03", 0, -82, 0.44)
        head(d, "Cat", -54, -56, 0.46, turn=-6)
        head(d, "Bear", 54, -58, 0.46, turn=6)
    d.form(box(-92, -4, 184, 18, 8), "oak", 4)


def friends_are_out(d, window):
    """Draws an arrow down into the house's window, as a tap now closes the dock."""
    with d.inside(window):
        d.path(oval(0, -50, 90, 70), glow("white", 0.8))
    arrow = polygon([(-54, -62, 12), (-30, -80, 10), (0, -50, 6), (30, -80, 10), (54, -62, 12), (0, -10, 14)])
    with d.placed(2, 5):
        d.flat(arrow, shade("teal", 0.4), 0.45)
    d.form(arrow, "teal", 5)
    d.form(box(-92, -4, 184, 18, 8), "oak", 4)


def house(inside):
    def draw(d):
        with d.placed(scale=0.88):
            little_house(d, inside)
    return draw


PICTURES = {"Room": room, "HouseFriends": house(friends_at_home), "HouseClose": house(friends_are_out)}

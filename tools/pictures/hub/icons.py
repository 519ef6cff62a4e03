"""Icons for the grown-ups' screens: some are white on a coloured tile, and some plain white, so that they can take any colour."""
import math

import deepsea.map
import hall.map
import petstore.map
import toystore.map
from colours import light, shade
from drawing import down, glow
from hub.buttons import button
from shapes import box, heart, line, oval, polygon, smooth, star


def tile(colour, symbol):
    def draw(d):
        d.path(box(-60, -54, 120, 120, 34), shade(colour, 0.25))
        d.path(box(-60, -60, 120, 120, 34), down(light(colour, 0.22), colour))
        symbol(d, "white")
    return draw


def alone(symbol):
    def draw(d):
        symbol(d, "white")
        d.room(-50, -50, 100, 100)
    return draw


def grown_ups(d, colour):
    for x, y, size in ((-18, 2, 1), (27, 12, 0.78)):
        d.path(oval(x, y - 26 * size, 17 * size), colour)
        d.path(smooth([(x - 27 * size, y + 34 * size, 0.3), (x - 22 * size, y + 4 * size), (x, y - 4 * size), (x + 22 * size, y + 4 * size),
                       (x + 27 * size, y + 34 * size, 0.3)]), colour)


def gear(d, colour):
    teeth = []
    for i in range(8):
        for turn, r in ((-0.2, 30), (-0.13, 42), (0.13, 42), (0.2, 30)):
            a = (i / 8) * 2 * math.pi + turn
            teeth.append((math.sin(a) * r, -math.cos(a) * r, 3))
    d.path(polygon(teeth) + oval(0, 0, 13), colour)


def info(d, colour):
    d.path(oval(0, -27, 8), colour)
    d.line(line((0, -6), (0, 30)), colour, 15)


def question(d, colour):
    d.line(smooth([(-17, -18), (-2, -36), (18, -22), (10, -4), (0, 8)], closed=False), colour, 13)
    d.path(oval(0, 29, 8), colour)


def shield(d, colour):
    d.path(smooth([(0, -42, 0.4), (32, -30, 0.4), (31, 4), (0, 40, 0.4), (-31, 4), (-32, -30, 0.4)]), colour)
    d.line(smooth([(-13, -2, 0), (-3, 9, 0), (15, -13, 0)], closed=False), "teal" if colour == "white" else "white", 9)


def star_(d, colour):
    d.path(star(0, 2, 40, 19, 5, r=6), colour)


def mail(d, colour):
    d.path(box(-38, -26, 76, 54, 10), colour)
    d.line(smooth([(-32, -18, 0), (0, 8, 0), (32, -18, 0)], closed=False), "marigold", 7)


def paper(d, colour):
    d.path(box(-28, -38, 56, 76, 9), colour)
    for y, wide in ((-18, 17), (-2, 17), (14, 8)):
        d.line(line((-17, y), (wide, y)), "ocean", 7)


def bin_(d, colour):
    d.path(polygon([(-25, -16, 3), (25, -16, 3), (20, 38, 8), (-20, 38, 8)]), colour)
    d.line(line((-32, -27), (32, -27)), colour, 10)
    d.line(line((-9, -37), (9, -37)), colour, 9)
    for x in (-8, 8):
        d.line(line((x, -4), (x * 0.85, 25)), "cherry", 5)


def heart_(d, colour):
    d.path(heart(0, 4, 78), colour)


def speaker(d, colour):
    d.path(polygon([(-36, -13, 4), (-20, -13, 2), (2, -32, 5), (2, 32, 5), (-20, 13, 2), (-36, 13, 4)]), colour)
    for r in (14, 29):
        d.line(smooth([(10 + r * 0.35, -r * 0.8), (10 + r * 0.75, 0), (10 + r * 0.35, r * 0.8)], closed=False), colour, 8)


def note(d, colour):
    d.path(oval(-18, 25, 13, 10), colour)
    d.path(oval(22, 17, 13, 10), colour)
    d.line(smooth([(-9, 23, 0), (-9, -28, 0), (31, -36, 0), (31, 15, 0)], closed=False), colour, 9)


def paw(d, colour):
    d.path(smooth([(0, -4), (24, 16), (14, 34), (-14, 34), (-24, 16)]), colour)
    for x, y in ((-30, -6), (-12, -26), (12, -26), (30, -6)):
        d.path(oval(x, y, 9, 12), colour)


def app(sky, ground, symbol, x=6, y=20, size=0.82):
    """The app icon of a game: its own friend or thing in the morning sun."""
    def draw(d):
        frame = box(-120, -120, 240, 240, 56)
        d.path(frame, down(*sky))
        with d.inside(frame):
            d.path(oval(-62, -66, 84), glow("#fff0a8", 0.8))
            d.flat(oval(-62, -66, 30), "#ffdc66")
            d.flat(smooth([(-160, 60), (-40, 34), (160, 66), (160, 200, 0), (-160, 200, 0)]), ground)
            with d.placed(x, y, scale=size):
                symbol(d)
    return draw


def cross(d, colour):
    for a, b in (((-24, -24), (24, 24)), ((24, -24), (-24, 24))):
        d.line(line(a, b), colour, 14)


def arrow(way):
    def draw(d, colour):
        d.line(smooth([(-12 * way, -28, 0), (14 * way, 0, 0), (-12 * way, 28, 0)], closed=False), colour, 14)
    return draw


PICTURES = {
    "ButtonParents": button("teal", grown_ups), "TileInfo": tile("ocean", info), "TileHelp": tile("marigold", question),
    "TileSettings": tile("slate", gear), "TilePrivacy": tile("teal", shield), "TileReview": tile("tangerine", star_),
    "TileMail": tile("marigold", mail), "TilePaper": tile("ocean", paper), "TileDelete": tile("cherry", bin_),
    "TileMaker": tile("rose", heart_), "TileSound": tile("leaf", speaker), "TileMusic": tile("plum", note),
    "SignPaw": alone(paw), "AppIcon": app(("#79c6f2", "#d5f0f9"), "leaf", toystore.map.sign, 12, 42, 0.95), "SignClose": alone(cross), "SignBack": alone(arrow(-1)), "SignForward": alone(arrow(1)),
    "AppIconQuorra": app(("#b9a2ea", "#fbdcec"), "plum", hall.map.sign),
    "AppIconBelvane": app(("#6fd0e6", "#fdf0c8"), "ocean", deepsea.map.sign),
    "AppIconLurra": app(("#8fd3c0", "#fdf3d0"), "leaf", petstore.map.sign),
}

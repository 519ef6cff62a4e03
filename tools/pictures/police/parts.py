"""Shapes that are used all over the police station: stars, the chequered ribbon, the shield and the blue light."""
import math

from colours import light, shade
from drawing import glow
from shapes import box, line, oval, smooth, star

NAVY, BLUE, SKY, GOLD, CREAM = "#34508f", "#4a8fd6", "#76b7f0", "marigold", "#fff6e4"


def badge(d, x, y, size, colour=GOLD, dot=True):
    """Draws a sheriff's star with balls on its tips."""
    for i in range(5):
        a = math.radians(-90 + i * 72)
        d.form(oval(x + math.cos(a) * size, y + math.sin(a) * size, size * 0.17), colour, size * 0.05)
    d.form(star(x, y, size, size * 0.52, r=size * 0.08), colour, size * 0.1)
    if dot:
        d.flat(oval(x, y, size * 0.27), light(colour, 0.5))


def ribbon(d, x, y, width, size, dark=NAVY, rows=2):
    """Draws a ribbon of white and dark squares. x and y are its upper left corner."""
    d.flat(box(x, y, width, size * rows), "white")
    count = round(width / size)
    for row in range(rows):
        d.stamp(box(0, 0, size, size), dark, [(x + i * size, y + row * size) for i in range(row % 2, count, 2)])


def shield(x, y, width, height):
    """Returns the outline of a shield whose lower tip is at x, y."""
    w, h = width / 2, height
    return smooth([(x, y, 0.3), (x - w * 0.62, y - h * 0.2), (x - w * 0.97, y - h * 0.52), (x - w, y - h * 0.9, 0.1), (x - w * 0.5, y - h * 0.93), (x, y - h, 0.2),
                   (x + w * 0.5, y - h * 0.93), (x + w, y - h * 0.9, 0.1), (x + w * 0.97, y - h * 0.52), (x + w * 0.62, y - h * 0.2)])


def dome(d, x, y, size, colour=BLUE, lit=False):
    """Draws a round warning light on its foot."""
    if lit:
        d.path(oval(x, y - size * 0.5, size * 2.2), glow("#7fd0ff", 0.8))
    d.form(smooth([(x - size * 0.7, y, 0), (x - size * 0.66, y - size * 0.7), (x, y - size * 1.25), (x + size * 0.66, y - size * 0.7), (x + size * 0.7, y, 0)]),
           "#9be4ff" if lit else colour, size * 0.14)
    d.gleam(oval(x - size * 0.28, y - size * 0.75, size * 0.13, size * 0.26), 0.75)
    d.form(box(x - size * 0.85, y - size * 0.1, size * 1.7, size * 0.32, size * 0.12), NAVY, size * 0.07)


def cap(d, x, y, size, colour=NAVY):
    """Draws an officer's cap. x and y are the middle of its rim. At `size` 1 it fits a head."""
    with d.placed(x, y, scale=size):
        d.form(smooth([(-86, -18, 0.2), (-112, -58), (-70, -88), (0, -100), (70, -88), (112, -58), (86, -18, 0.2), (0, -8)]), colour, 8)
        d.form(smooth([(-86, -30, 0), (0, -20), (86, -30, 0), (84, -2, 0), (0, 10), (-84, -2, 0)], pull=0.8), shade(colour, 0.25), 3)
        d.form(smooth([(-78, -4, 0), (0, 6), (78, -4, 0), (66, 22), (0, 34), (-66, 22)]), "ink", 5)
        d.line(line((-46, 14), (0, 22), (40, 15)), "white", 4, 0.35)
        badge(d, 0, -48, 24)

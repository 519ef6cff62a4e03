"""Shapes that many pieces of furniture share: boards, cushions, panels, knobs, glass, leaves."""
from colours import light, shade
from drawing import down, slant
from shapes import box, line, oval, polygon, smooth


def board(d, x, y, width, height, colour, r=5, depth=4, grain=True):
    """Draws a piece of wood. x and y are its upper left corner."""
    outline = box(x, y, width, height, min(r, height / 2))
    d.form(outline, colour, depth)
    if grain:
        with d.inside(outline):
            long, short = (width, height) if width > height else (height, width)
            for k, (along, across) in enumerate(((0.12, 0.35), (0.5, 0.68))):
                size = min(long * 0.3, 70)
                if width > height:
                    a = (x + width * along, y + height * across)
                    d.line(line(a, (a[0] + size * 0.5, a[1] + 1.2), (a[0] + size, a[1])), shade(colour, 0.13), 2)
                elif short > 16:
                    a = (x + width * across, y + height * along)
                    d.line(line(a, (a[0] + 1.2, a[1] + size * 0.5), (a[0], a[1] + size)), shade(colour, 0.13), 2)


def top(d, x, y, width, colour, thick=12, depth=9):
    """Draws a table top seen a little from above: its surface, and then its front edge. y is the back edge of the surface."""
    d.form(polygon([(x + depth, y), (x + width - depth, y), (x + width, y + depth + 3), (x, y + depth + 3)], 4),
           light(colour, 0.3), 1)
    d.form(box(x, y + depth, width, thick, 5), colour, 3)


def leg(d, x, y, height, colour, width=14, foot=0.75):
    w, f = width / 2, width / 2 * foot
    d.form(smooth([(x - w, y, 0), (x + w, y, 0), (x + f, y + height - 3, 0.3), (x, y + height),
                   (x - f, y + height - 3, 0.3)], pull=0.7), colour, 3)


def cushion(d, x, y, width, height, colour, depth=5, bulge=4):
    """Draws a soft cushion. x and y are its upper left corner."""
    b = bulge
    outline = smooth([(x, y + height * 0.2), (x + width * 0.06, y + 1), (x + width * 0.5, y - b),
                      (x + width * 0.94, y + 1), (x + width, y + height * 0.2), (x + width + b * 0.5, y + height * 0.5),
                      (x + width, y + height * 0.8), (x + width * 0.94, y + height - 1),
                      (x + width * 0.5, y + height + b * 0.4), (x + width * 0.06, y + height - 1),
                      (x, y + height * 0.8),
                      (x - b * 0.5, y + height * 0.5)])
    d.form(outline, colour, depth)
    return outline


def panel(d, x, y, width, height, colour, r=6):
    """Draws a panel that is set into a door or the front of a drawer."""
    d.flat(box(x - 1.5, y - 1.5, width + 3, height + 3, r + 1), shade(colour, 0.2))
    d.flat(box(x + 1, y + 1, width, height, r), light(colour, 0.3))
    d.flat(box(x, y, width, height, r), shade(colour, 0.05))


def knob(d, x, y, colour="butter", r=5):
    d.flat(oval(x + 1, y + 2.4, r), "ink", 0.2)
    d.form(oval(x, y, r), colour, r * 0.35)
    d.gleam(oval(x - r * 0.35, y - r * 0.4, r * 0.25), 0.8)


def handle(d, x, y, length, colour="pearl", width=7, upright=False):
    end = (x, y + length) if upright else (x + length, y + 0.1)
    d.line(line((x + 1.5, y + 3), (end[0] + 1.5, end[1] + 3)), "ink", width, 0.18)
    d.line(line((x, y), (end[0] + 0.1, end[1])), colour, width)
    inner = (x - 1, y + length - 2) if upright else (x + length - 2, y - 1.1)
    d.line(line((x + (0 if upright else 2) - (1 if upright else 0), y + (2 if upright else -1.2)),
                (inner[0] + 0.1, inner[1])), "white", width * 0.3, 0.8)


def pane(d, outline, sky=("sky", "#d6f1fb")):
    """Draws glass that gets paler towards its lower right."""
    d.path(outline, slant(*sky))


def gleams(d, outline, x, y, length, opacity=0.4):
    with d.inside(outline):
        d.line(line((x + length * 0.55, y), (x, y + length)), "white", length * 0.16, opacity)
        d.line(line((x + length * 0.85, y + length * 0.05), (x + length * 0.3, y + length * 1.05)), "white",
               length * 0.07, opacity)


def leaf(d, x, y, length, turn, colour="leaf", wide=0.36, vein=True):
    """Draws a leaf. x and y are its stalk. `turn` 0 points up."""
    with d.placed(x, y, turn=turn):
        w = length * wide
        d.form(smooth([(0, 0, 0), (w, -length * 0.42), (w * 0.62, -length * 0.8), (0, -length, 0),
                       (-w * 0.62, -length * 0.8), (-w, -length * 0.42)]), colour, 2.5)
        if vein:
            d.line(line((0, -length * 0.1), (0.3, -length * 0.78)), shade(colour, 0.2), max(1.6, length * 0.04))


def pot(d, colour, width=40, height=46):
    d.form(smooth([(-width, -height, 0), (width, -height, 0), (width * 0.74, -4), (0, 3), (-width * 0.74, -4)],
                  pull=0.8), colour, 5)
    d.form(box(-width - 4, -height - 8, width * 2 + 8, 15, 6), light(colour, 0.15), 3)


def strip(d, y, high, colour):
    """Draws a strip along a slice of wall or floor. Its colour is the same from left to right, so that it matches the next
    slice."""
    d.path(box(-204, y, 408, high), down(light(colour, 0.22), colour))
    d.path(box(-204, y + high - 4, 408, 4), shade(colour, 0.2))

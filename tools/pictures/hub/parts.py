"""Parts that the map's buildings share. The buildings stand on y = 0 and are about 600 pixels wide. A child must recognise each
from far away."""
import home.houses
from colours import light, shade
from drawing import Drawing, glow
from home.houses import door_frame, door_leaf
from home.parts import gleams, pane
from shapes import box, line, oval, polygon, smooth


def ground(d, half):
    d.contact(0, 2, half, 16)


def wall(d, width, height, colour, r=10, x=0, y=0):
    outline = box(x - width / 2, y - height, width, height, r)
    d.form(outline, colour, 9)
    return outline


def ledge(d, x, y, width, colour, height=30):
    d.form(box(x - width / 2, y - height, width, height, 10), colour, 5)


def door(d, x, colour, width=120, height=200, frame="white"):
    with d.placed(x):
        door_frame(d, width, height, frame)
        door_leaf(d, 0, 0, width, height, colour)


def doors(d, x, colour, width=190, height=210, frame="white"):
    """Draws a glass door with two leaves."""
    d.form(box(x - width / 2 - 14, -height - 14, width + 28, height + 14, (20, 20, 0, 0)), frame, 4, glint=0)
    for s in (-1, 1):
        left = x + (s - 1) * width / 4
        d.form(box(left, -height, width / 2, height, (12, 12, 0, 0)), colour, 4)
        glass = box(left + 13, -height + 15, width / 2 - 26, height - 50, 8)
        pane(d, glass)
        gleams(d, glass, left + 22, -height + 40, 46)


def big_window(d, x, y, width, height, frame="white", r=14):
    """Draws a window and returns the outline of its pane, so that something can be drawn in it. x and y are the middle of its
    lower edge."""
    d.form(box(x - width / 2 - 12, y - height - 12, width + 24, height + 24, r + 6), frame, 5, glint=0)
    glass = box(x - width / 2, y - height, width, height, r)
    pane(d, glass, ("#a4daf2", "#e6f7fb"))
    return glass


def shine(d, glass, x, y, length):
    gleams(d, glass, x, y, length, 0.55)


def plaque(d, x, y, r, colour, rim="white"):
    """Draws a round shield for a sign, with its shadow."""
    d.flat(oval(x + 4, y + 9, r + 13), "ink", 0.14)
    d.form(oval(x, y, r + 13), rim, 5, glint=0)
    d.form(oval(x, y, r), colour, 6)


def board(d, x, y, width, height, colour, rim="white", r=20):
    d.flat(box(x - width / 2 - 8, y - height / 2, width + 24, height + 18, r + 8), "ink", 0.14)
    d.form(box(x - width / 2 - 12, y - height / 2 - 12, width + 24, height + 24, r + 8), rim, 5, glint=0)
    d.form(box(x - width / 2, y - height / 2, width, height, r), colour, 6)


def flag(d, x, y, height, colour, side=1):
    d.line(line((x, y), (x, y - height)), "stone", 8)
    top = y - height
    d.form(smooth([(x + side * 4, top, 0.3), (x + side * 42, top + 8), (x + side * 84, top - 2, 0.4),
                   (x + side * 82, top + 46, 0.4), (x + side * 42, top + 58), (x + side * 4, top + 50, 0.3)]), colour, 4)


def light_dot(d, x, y, r, colour="butter"):
    d.path(oval(x, y, r * 2.4), glow(colour, 0.55))
    d.flat(oval(x, y, r), light(colour, 0.3))


def striped_roof(d, width, y, height, colours, count=8, overhang=30):
    """Draws a cloth roof above a shop front. y is its upper edge."""
    step = (width + overhang * 2) / count
    for i in range(count):
        top = -width / 2 + i * width / count
        low = -width / 2 - overhang + i * step
        d.form(smooth([(top, y, 0), (top + width / count, y, 0), (low + step, y + height, 0.2),
                       (low + step / 2, y + height + 24), (low, y + height, 0.2)], pull=0.9), colours[i % len(colours)], 3,
               glint=0.12)


def tent(d, x, y, width, height, colours, count=6):
    """Draws a pointed cloth roof. y is its lower edge."""
    for i in range(count):
        left, right = (x - width / 2 + width * k / count for k in (i, i + 1))
        d.form(polygon([(x, y - height, 3), (right, y, 3), ((left + right) / 2, y + 20, 8), (left, y, 3)]),
               colours[i % len(colours)], 3, glint=0.15)


def stair(d, width, colour="pearl"):
    d.form(box(-width / 2, -14, width, 18, 6), colour, 3, glint=0)
    d.flat(box(-width / 2 + 10, -16, width - 20, 5, 2), shade(colour, 0.15))


def drawn(module, name):
    """Returns a drawing from another place's file, which can be added to a picture."""
    d = Drawing()
    module.PICTURES[name](d)
    return d


def street_house(name, colour):
    """A house of the street, with its door."""
    def draw(d):
        front = drawn(home.houses, name)
        d.add(front)
        d.add(drawn(home.houses, colour), front.points["door"][0])
        d.point("sign", 0, front.area()[1] - 70)
    return draw


def shop(wall_colour, cloth, goods):
    """A small shop under striped cloth."""
    def draw(d):
        ground(d, 290)
        wall(d, 480, 360, wall_colour)
        ledge(d, 0, -346, 510, cloth[0], 40)
        glass = big_window(d, -106, -56, 190, 150)
        with d.inside(glass):
            goods(d)
        shine(d, glass, -160, -180, 56)
        door(d, 126, cloth[0], 112, 180)
        striped_roof(d, 480, -326, 84, cloth, 7, 24)
        d.point("sign", 0, -500)
    return draw


def water(d, half, y=0, high=26):
    """Draws the sea in front of a floating thing."""
    d.path(smooth([(-half, y, 0.4), (-half * 0.6, y - high * 0.5), (-half * 0.2, y), (half * 0.2, y - high * 0.5),
                   (half * 0.6, y), (half, y - high * 0.3, 0.4), (half * 0.7, y + high), (0, y + high * 1.4),
                   (-half * 0.7, y + high)]), "#7cc8ec")
    d.line(line((-half * 0.7, y + 8), (-half * 0.4, y), (-half * 0.1, y + 8)), "white", 7, 0.7)
    d.line(line((half * 0.2, y + 14), (half * 0.45, y + 6), (half * 0.7, y + 14)), "white", 7, 0.7)

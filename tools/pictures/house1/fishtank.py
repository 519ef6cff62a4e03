"""A fish tank on its cabinet, in which two fish swim. The parts in front of them are a separate picture."""
import math

from colours import light, shade
from drawing import down
from home.parts import board, gleams, knob, leaf, panel
from shapes import box, heart, oval, polygon, smooth

LEFT, TOP, WIDTH, HEIGHT = -146, -262, 226, 172
GLASS = box(LEFT, TOP, WIDTH, HEIGHT, 14)
SURFACE = TOP + 24


def plant(d, x, height, colour, bend=1):
    for i in range(3):
        high = height * (1 - i * 0.22)
        d.path(smooth([(x + i * 8 - 8, -98), (x + i * 8 - 8 + bend * 9, -98 - high * 0.4), (x + i * 8 - 12, -98 - high * 0.7),
                       (x + i * 8 - 8 + bend * 7, -98 - high)], closed=False), None, shade(colour, i * 0.1), 8)


def castle(d):
    """The castle in the tank, with a heart-shaped gate."""
    for x, high in ((-24, 58), (26, 44)):
        d.form(box(x - 13, -98 - high, 26, high, 3), "rose", 3)
        d.form(polygon([(x - 18, -98 - high, 3), (x, -126 - high, 3), (x + 18, -98 - high, 3)]), "plum", 3)
        d.flat(oval(x, -84 - high, 4, 6), shade("plum", 0.3))
    d.form(box(-14, -138, 30, 40, 3), light("rose", 0.15), 3)
    d.flat(heart(1, -119, 17), shade("plum", 0.3))


def fish_tank(d):
    d.contact(0, 0, 152, 8)
    for x in (-126, 126):
        d.form(box(x - 9, -12, 18, 13, 4), "walnut", 2)
    board(d, -146, -82, 292, 74, "oak", 10, 6)
    for x in (-134, -43, 48):
        panel(d, x, -70, 86, 50, "mint", 9)
        knob(d, x + 43, -45)
    board(d, -154, -94, 308, 16, "wood", 6, 3)
    d.path(GLASS, down("#eaf8fd", "#d3eefa"))
    with d.inside(GLASS):
        d.path(box(LEFT, SURFACE, WIDTH, HEIGHT), down("#a5e2f4", "#5fb6e2", "#4290cb"))
        for x in (-104, -30, 34):
            d.path(polygon([(x, SURFACE), (x + 26, SURFACE), (x - 14, -92), (x - 62, -92)]), "white", opacity=0.12)
        plant(d, -122, 104, "leaf")
        plant(d, 52, 86, "teal", -1)
        with d.placed(-28):
            castle(d)
        d.form(smooth([(-160, -106), (-90, -114), (-20, -104), (40, -112), (100, -104), (100, -70, 0), (-160, -70, 0)]), "sand", 4)
        d.stamp(oval(0, 0, 4, 3), shade("sand", 0.2), [(-118, -98), (-70, -103), (6, -97), (50, -102)])
    d.point("top", 116, -88)
    d.point("surface", LEFT + WIDTH / 2, SURFACE)


def tank_front(d):
    """Pebbles, the light on the water, and the glass, in front of the fish."""
    with d.inside(GLASS):
        for x, size, colour in ((-132, 13, "stone"), (-112, 9, "lilac"), (60, 12, "pearl"), (42, 8, "coral")):
            d.form(oval(x, -94, size, size * 0.7), colour, 2)
        leaf(d, -88, -90, 34, -24, "forest")
        leaf(d, -84, -90, 28, 22, "leaf")
        d.path(box(LEFT, SURFACE - 2, WIDTH, 6, 3), "white", opacity=0.6)
        gleams(d, GLASS, LEFT + 16, TOP + 10, 70, 0.28)
    d.path(GLASS, None, "white", 5, 0.9)
    d.form(box(LEFT - 6, TOP - 8, WIDTH + 12, 15, 7), "teal", 3)


def fish(colour, belly, fin, long, high):
    """A fish that looks to the right. Its tail beats in four pictures."""
    def draw(beat):
        def draw_frame(d):
            swing = math.sin(beat * math.tau) * 6
            tail = -long * 0.8
            d.form(smooth([(tail, 0, 0.2), (tail - 19, -17 + swing, 0.3), (tail - 13, swing * 0.7), (tail - 19, 17 + swing, 0.3)]), fin, 2)
            d.form(smooth([(-long * 0.5, -high * 0.6), (-6, -high - 12, 0.4), (long * 0.45, -high * 0.7)]), fin, 2)
            body = smooth([(-long, 0), (-long * 0.45, -high * 0.85), (long * 0.3, -high), (long, -high * 0.1), (long * 0.35, high),
                           (-long * 0.45, high * 0.85)])
            d.form(body, colour, 4)
            with d.inside(body):
                d.flat(smooth([(-long, high), (0, high * 0.35), (long, high * 0.3), (long, high * 1.3), (-long, high * 1.3)]), belly, 0.8)
                for x in (-long * 0.5, -long * 0.12):
                    d.path(smooth([(x, -high), (x + 6, 0), (x, high)], closed=False), None, belly, 5, 0.7)
            with d.placed(-2, high * 0.25, turn=swing * 3):
                d.form(smooth([(4, 0, 0.2), (-11, 4), (-8, 13), (2, 9)]), fin, 1.5)
            d.flat(oval(long * 0.42, high * 0.28, 5, 3.4), "rose", 0.7)
            d.room(-46, -40, 92, 76)
        return draw_frame
    return draw


def smile(long, high):
    def draw(d):
        d.path(smooth([(long * 0.68, high * 0.26), (long * 0.8, high * 0.36), (long * 0.92, high * 0.16)], closed=False), None, "ink", 2.6)
        d.room(-46, -40, 92, 76)
    return draw


def eye(open_):
    def draw(d):
        if open_ > 0.3:
            d.flat(oval(0, 0, 7, 8 * open_), "white")
            d.flat(oval(1.5, 0.5, 4.6, 5.8 * open_), "ink")
            d.flat(oval(0, -2, 1.7), "white")
        else:
            d.path(smooth([(-6, 0), (0, 3), (6, 0)], closed=False), None, "ink", 2.8)
        d.room(-8, -9, 16, 18)
    return draw


def blowing(body, long, high):
    """The fish with round cheeks, eyes and mouth, blowing bubbles."""
    def draw(d):
        body(0.25)(d)
        d.flat(oval(long * 0.42, -high * 0.22, 8.5, 9.5), "white")
        d.flat(oval(long * 0.42 + 2, -high * 0.22, 5, 6), "ink")
        d.flat(oval(long * 0.42, -high * 0.22 - 3, 2), "white")
        d.form(oval(long * 0.96, high * 0.1, 6, 7), "coral", 1.5)
        d.flat(oval(long * 0.98, high * 0.1, 3, 4), shade("plum", 0.4))
    return draw


def bubble(d):
    d.path(oval(0, 0, 20), "white", opacity=0.45)
    d.path(oval(0, 0, 17.5), None, "white", 5)
    d.gleam(oval(-7, -8, 5, 3.6), 0.95)


GOLD = fish("tangerine", "#fff0c9", "coral", 30, 19), 30, 19
BLUE = fish("lilac", "#ffe6f2", "plum", 25, 22), 25, 22

PICTURES = {
    "FishTank": fish_tank, "FishTankFront": tank_front,
    **{f"Fish{name}{i + 1}": draw(i / 4) for name, (draw, _, _) in (("Gold", GOLD), ("Lilac", BLUE)) for i in range(4)},
    "FishGoldSmile": smile(*GOLD[1:]), "FishLilacSmile": smile(*BLUE[1:]),
    "FishGoldBlowing": blowing(*GOLD), "FishLilacBlowing": blowing(*BLUE),
    **{f"FishEye{i + 1}": eye(open_) for i, open_ in enumerate((1, 0.6, 0))}, "FishBubble": bubble,
}

"""Animals that walk on the spot while a place is loading, and bouncing dots below them."""
import math

from colours import shade
from shapes import flower, line, oval, smooth

FRAMES = 12


def wave(t, shift=0.0):
    """Returns a value that swings between -1 and 1, once for each round of t from 0 to 1."""
    return math.sin((t + shift) * 2 * math.pi)


def eye(d, x, y, size=1.0):
    d.flat(oval(x, y, 7.5 * size, 9.5 * size), "ink")
    d.flat(oval(x - 2.4 * size, y - 3.4 * size, 2.7 * size), "white")


def duck(d, t):
    """A duckling that waddles."""
    d.contact(0, 0, 84, 10)
    for shift, colour in ((0.5, shade("tangerine", 0.25)), (0, "tangerine")):
        swing, lift = wave(t, shift) * 24, max(0, wave(t, shift + 0.25)) * 20
        x = swing + 2
        d.line(line((2, -52), (x, -10 - lift)), colour, 9)
        d.form(smooth([(x - 12, -4 - lift), (x + 4, -15 - lift), (x + 32, -4 - lift), (x + 8, 2 - lift)]), colour, 2)
    bob = abs(wave(t)) * 8
    with d.placed(0, -bob, wave(t) * 4):
        d.form(smooth([(-96, -120), (-76, -88), (-50, -46), (6, -36), (62, -56), (76, -100), (56, -136), (6, -136),
                       (-40, -114), (-70, -112)]), "butter", 9)
        d.form(oval(42, -178, 54, 52), "butter", 9)
        d.form(smooth([(88, -186), (122, -178), (126, -166), (94, -156), (82, -168)]), "tangerine", 3)
        d.line(line((30, -228), (24, -248), (36, -256)), "marigold", 8)
        eye(d, 58, -186)
        d.flat(oval(46, -164, 10, 7), "coral", 0.4)
        with d.placed(-6, -96, 12 + wave(t, 0.2) * 22):
            d.form(smooth([(10, -22), (-34, -20), (-62, 2), (-34, 20), (8, 20), (24, 0)]), shade("butter", 0.1), 5)


def bunny(d, t):
    """A rabbit that hops."""
    up = max(0, wave(t)) * 62
    down_ = max(0, -wave(t)) * 0.1
    d.contact(0, 0, 84 - up * 0.5, 10)
    stretch = 1 + up / 500 - down_
    ears = 26 * wave(t, -0.14)
    with d.placed(0, -up):
        d.form(oval(-72, -64, 21), "white", 4, glint=0)
        for x, turn in ((-34, 0), (30, 0)):
            with d.placed(x, -14, turn + up * 0.5):
                d.form(smooth([(-26, 8), (-30, -8), (0, -20), (36, -8), (42, 10), (0, 14)]), "lilac", 4)
        with d.placed(0, 0, -up * 0.12):
            for x, lean in ((8, -14), (34, 6)):
                with d.placed(x, -176 * stretch, lean - ears):
                    d.form(smooth([(-13, 0), (-19, -54), (0, -96), (19, -54), (13, 0)]), "lilac", 5)
                    d.flat(smooth([(-5, -16), (-8, -54), (0, -76), (8, -54), (5, -16)]), "blush")
            d.form(smooth([(-72, -60), (-44, -112 * stretch), (10, -120 * stretch), (50, -80), (44, -22), (0, -8),
                           (-50, -14)]), "lilac", 9)
            d.form(oval(24, -148 * stretch, 54, 46), "lilac", 8)
            eye(d, 42, -154 * stretch)
            d.flat(oval(72, -146 * stretch, 7, 5.5), "rose")
            d.flat(oval(34, -134 * stretch, 11, 7), "rose", 0.55)
            d.line(line((56, -132 * stretch), (64, -127 * stretch), (70, -134 * stretch)), "ink", 3.5)


def snail(d, t):
    """A snail with a flower on its house, in no hurry."""
    d.contact(0, 0, 116, 9)
    pull = wave(t) * 8
    d.form(smooth([(-124 - pull, -2), (-92, -22), (30, -26), (62, -70), (58, -122), (92, -136), (118, -108), (110, -46),
                   (98 + pull, -6), (40, 3), (-60, 3)]), "mint", 7)
    for x, tip, lean in ((76, 66, -6), (100, 116, 6)):
        y = -178 + wave(t, 0.1 if lean < 0 else 0.3) * 7
        d.line(line((x, -126), (tip, y)), shade("mint", 0.1), 8)
        d.form(oval(tip, y - 4, 11), "white", 2, glint=0)
        d.flat(oval(tip + 2, y - 4, 5.5), "ink")
    d.line(line((90, -98), (99, -91), (109, -98)), "ink", 4)
    d.flat(oval(80, -98, 9, 6), "coral", 0.4)
    with d.placed(-16, -86 - abs(wave(t)) * 3, wave(t) * 3):
        d.form(oval(0, 0, 74), "coral", 10)
        d.line(smooth([(-50, 20), (-30, -44), (30, -46), (48, 8), (10, 42), (-20, 22), (-10, -10), (14, -8)], closed=False),
               "cherry", 9, 0.75)
        with d.placed(8, -74, -wave(t) * 10):
            d.line(line((0, 4), (0.1, -26)), "forest", 6)
            d.form(flower(0, -38, 21, 6, 0.3), "butter", 3)
            d.form(oval(0, -38, 7), "tangerine", 1)


def dots(d, t):
    for i, colour in enumerate(("coral", "marigold", "leaf", "ocean")):
        up = max(0, wave(t, -i * 0.13)) * 40
        x = (i - 1.5) * 62
        d.contact(x, 8, 17 - up * 0.15, 4, 0.2)
        d.form(oval(x, -12 - up, 17), colour, 4)
    d.room(-130, -80, 260, 100)


def frames(draw):
    return [lambda d, i=i: (draw(d, i / FRAMES), d.room(-150, -300, 300, 320)) for i in range(FRAMES)]


PICTURES = {f"{name}{i + 1:02}": one
            for name, draw in (("Duck", duck), ("Bunny", bunny), ("Snail", snail), ("Dots", dots))
            for i, one in enumerate(frames(draw))}

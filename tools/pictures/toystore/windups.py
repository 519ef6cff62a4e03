"""Small toys on the shelf. Each does one thing when it is tapped. The pivot is where they stand."""
from colours import light
from shapes import box, even, heart, line, oval, polygon, smooth, star


def eyes(d, x, y, apart, size=5):
    for s in (-1, 1):
        d.flat(oval(x + s * apart, y, size * 0.85, size * 1.1), "ink")
        d.flat(oval(x + s * apart - size * 0.3, y - size * 0.45, size * 0.34), "white")


def jack(height, lean=0, lid=1.0, shake=0):
    """A jack-in-the-box. `height` tells how far the clown is out, and `lid` how far the lid is open."""
    def draw(d):
        d.room(-86, -196, 172, 196)
        if lid > 0:
            with d.placed(46, -78, lid * 100):
                d.form(box(-92, -9, 92, 13, 5), "ocean", 3)
        if height > 0:
            top, x = -74 - height, lean
            turns = 5
            points = [(x * (i / turns / 2) ** 1.5 + (15 if i % 2 else -15), -58 + (top + 64) * i / turns / 2) for i in range(turns * 2 + 1)]
            d.line(smooth(points, closed=False), "slate", 5)
            with d.placed(x, top, lean * 0.35):
                for s in (-1, 1):
                    d.form(smooth([(s * 12, 2), (s * 34, -8), (s * 38, 12), (s * 20, 16)]), "butter", 2)
                d.form(oval(0, 4, 18, 9), "coral", 2)
                for s in (-1, 1):
                    d.form(oval(s * 27, -24, 13), "tangerine", 3)
                d.form(oval(0, -24, 28, 26), "#ffe3cf", 4)
                d.form(smooth([(-25, -40, 0.3), (0, -47), (25, -40, 0.3), (6, -84), (-4, -84)]), "teal", 4)
                d.form(oval(1, -86, 8), "butter", 2)
                eyes(d, 0, -30, 11)
                d.form(oval(0, -21, 6.4), "cherry", 1.5)
                for s in (-1, 1):
                    d.flat(oval(s * 18, -18, 5, 3.6), "blush")
                d.line(line((-10, -12), (0, -6), (10, -12)), "cherry--", 3.4)
        with d.placed(shake, 0):
            d.form(box(-46, -78, 92, 78, 7), "coral", 6)
            for x, colour in ((-46, "butter"), (36, "butter")):
                d.flat(box(x, -78, 10, 78, 4), colour)
            d.form(star(0, -38, 25, 12, r=3), "butter", 3)
            d.line("M46 -34L62 -34L62 -22", "slate", 5)
            d.form(oval(62, -20, 7), "teal", 2)
        if lid <= 0:
            with d.placed(shake, 0):
                d.form(box(-50, -88, 100, 14, 5), "ocean", 3)
    return draw


JACK = [jack(0, lid=0), jack(0, lid=0, shake=-3), jack(0, lid=0, shake=3), jack(34, lid=0.7), jack(84, -4), jack(54, 8), jack(74, 16), jack(60, -14),
        jack(70, -20), jack(64, 12), jack(68, 16), jack(64, -8), jack(66, -10), jack(64, 4), jack(46, 0), jack(20, 0, 0.6), jack(0, lid=0, shake=2),
        jack(0, lid=0)]


def drummer(left, right, hop=0):
    """A wind-up bear with a drum. `left` and `right` are its sticks: 1 is up, and 0 is on the drum."""
    def draw(d):
        d.room(-62, -158, 124, 158)
        fur, pale = "#c68a55", "#f3d4ab"
        with d.placed(0, -hop):
            for s in (-1, 1):
                d.form(oval(s * 25, -9, 21, 11), fur, 3)
            d.form(even([(0, -96), (26, -88), (38, -46), (28, -10), (0, -6)]), "teal", 5)
            for s in (-1, 1):
                d.form(oval(s * 30, -140, 13), fur, 3)
                d.flat(oval(s * 30, -139, 7), pale)
            d.form(oval(0, -116, 41, 35), fur, 6)
            d.form(oval(0, -104, 18, 13), pale, 2)
            eyes(d, 0, -120, 17)
            d.flat(oval(0, -109, 5.4, 4), "ink")
            d.line(line((-7, -101), (0, -97), (7, -101)), "ink", 2.6)
            for s in (-1, 1):
                d.flat(oval(s * 27, -107, 5, 3.6), "blush")
            d.form(polygon([(-18, -146, 2), (18, -146, 2), (14, -164, 4), (-14, -164, 4)]), "cherry", 3)
            d.flat(box(-20, -149, 40, 6, 3), "butter")
            d.form(box(-30, -58, 60, 40, 7), "cherry", 4)
            d.stamp(polygon([(0, -11), (8, 0), (0, 11), (-8, 0)]), "butter", [(-20, -37), (0, -37), (20, -37)])
            d.form(oval(0, -58, 31, 9), "white", 2)
            for s, up in ((-1, left), (1, right)):
                with d.placed(s * 35, -76, s * (-16 - up * 62)):
                    d.line(line((0, 0), (-s * 6, 22)), fur, 15)
                    d.line(line((-s * 6, 22), (-s * 30, 18)), "oak", 5)
                    d.form(oval(-s * 31, 18, 6), "butter", 1.5)
    return draw


BEAR = [drummer(*pose) for pose in ((0.2, 0.2), (1, 0, 4), (0.6, 0.5, 2), (0, 1, 0), (0.5, 0.6, 2))]


def top(d):
    """A spinning top."""
    d.form(polygon([(-7, -18, 1), (7, -18, 1), (0, 0, 2)]), "slate", 1.5)
    shape = smooth([(-52, -66), (-30, -92), (30, -92), (52, -66), (34, -34), (0, -14), (-34, -34)])
    d.form(shape, "lilac", 6)
    with d.inside(shape):
        d.path(line((-56, -66), (0, -52), (56, -66)), None, "butter", 12)
        d.path(line((-46, -42), (0, -28), (46, -42)), None, "teal", 8)
        d.stamp(star(0, 0, 7, r=1), "white", [(x, -78 + abs(x) * -0.06) for x in (-28, 0, 28)])
    d.form(box(-5, -118, 10, 28, 4), "oak", 2)
    d.form(oval(0, -122, 12), "cherry", 2.5)
    d.gleam(smooth([(-42, -68), (-28, -84), (-12, -88), (-26, -74)]), 0.6)


def wobbler(d):
    """A penguin that rights itself."""
    d.form(smooth([(0, -150), (28, -140), (38, -108), (36, -88), (52, -50), (42, -14), (0, 0), (-42, -14), (-52, -50), (-36, -88), (-38, -108), (-28, -140)]),
           "navy", 7)
    d.flat(smooth([(0, -78), (26, -72), (35, -42), (24, -14), (0, -8), (-24, -14), (-35, -42), (-26, -72)]), "white")
    d.flat(smooth([(-2, -118), (14, -130), (28, -112), (18, -90), (0, -86), (-18, -90), (-28, -112), (-14, -130)]), "white")
    eyes(d, 0, -111, 13)
    d.form(smooth([(-9, -102), (0, -106), (9, -102), (0, -92)]), "tangerine", 1.5)
    for s in (-1, 1):
        d.flat(oval(s * 20, -99, 5, 3.6), "blush")
        d.form(smooth([(s * 40, -76), (s * 58, -58), (s * 60, -36), (s * 45, -46)]), light("navy", 0.1), 2)
    d.form(smooth([(-36, -86), (0, -78), (36, -86), (35, -72), (0, -64), (-35, -72)]), "cherry", 3)
    d.form(heart(0, -40, 26), "coral", 2)


def cabinet(d):
    """The low, long cabinet on which the toys stand."""
    d.contact(0, 0, 330, 9)
    d.form(box(-320, -96, 640, 92, 8), "teal", 6)
    for i, colour in enumerate(("coral", "butter", "lilac", "sky")):
        d.form(box(-308 + i * 156, -80, 148, 66, 8), colour, 4)
        d.form(oval(-234 + i * 156, -47, 9), "white", 2)
    d.form(box(-330, -110, 660, 20, 8), "cream", 4)
    d.flat(box(-324, -110, 648, 7, 4), "white")


PICTURES = {"Top": top, "Wobbler": wobbler, "Cabinet": cabinet}
PICTURES |= {f"Jack{i + 1}": draw for i, draw in enumerate(JACK)}
PICTURES |= {f"Drummer{i + 1}": draw for i, draw in enumerate(BEAR)}
MIDDLE = set()

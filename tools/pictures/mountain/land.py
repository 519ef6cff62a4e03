"""Sky, mountains, fir trees and snow. Pictures that are 20 units wide are repeated side by side."""
from colours import light, mix, shade
from drawing import Gradient, down, glow
from horizon import WIDE, endless, sky
from shapes import box, line, oval, polygon, smooth

SNOW = "#f3f6ff"


def snowy(d, outline, depth, low=None):
    """Draws a white shape with blue shade at its lower right."""
    d.path(outline, "#c3d0f1")
    with d.inside(outline):
        with d.placed(-depth * 0.8, -(depth if low is None else low)):
            d.path(outline, down("#ffffff", "#f8faff"))


def peak(d, x, high, half, rock, snow):
    """Draws a mountain with light from the left, so that its right side is in the shade."""
    top = (x, -high)
    left, right = (x - half, 0), (x + half * 1.05, 0)
    d.path(polygon([(top[0], top[1], 26), right, left]), down(light(rock, 0.35), rock))
    ridge = [(x + high * 0.03, -high * 0.8), (x - half * 0.1, -high * 0.55), (x + half * 0.12, -high * 0.3), (x, 0)]
    with d.inside(polygon([(top[0], top[1], 26), right, left])):
        d.path(smooth([(top[0], top[1] - 20, 0), *ridge, (x + half * 1.2, 40, 0), (x + half * 1.2, -high, 0)]), shade(rock, 0.16), opacity=0.55)
        cap = [(x - half, -high - 40, 0), (x + half, -high - 40, 0), (x + half * 0.56, -high * 0.5, 0), (x + half * 0.4, -high * 0.6, 0.3),
               (x + half * 0.24, -high * 0.47, 0.3), (x + half * 0.08, -high * 0.62, 0.3), (x - half * 0.14, -high * 0.44, 0.3), (x - half * 0.3, -high * 0.58, 0.3),
               (x - half * 0.52, -high * 0.46, 0)]
        d.path(smooth(cap), down(snow, snow, light(snow, 0.2)))
        d.path(smooth([(top[0], top[1] - 20, 0), ridge[0], ridge[1], (x + half * 0.1, -high * 0.4, 0), (x + half, -high * 0.4, 0), (x + half, -high, 0)]),
               mix("lilac", rock, 0.4), opacity=0.28)


def peaks(d):
    """Distant mountains, pink in the morning sun."""
    with d.inside(box(-WIDE / 2 - 8, -700, WIDE + 16, 700)):
        for at in (-WIDE, 0, WIDE):
            for x, high, half in ((-880, 330, 330), (-330, 420, 380), (300, 350, 350), (760, 450, 400)):
                peak(d, x + at, high, half, "#c9b6e6", "#fff1ee")
            for x, high, half in ((-620, 260, 300), (30, 250, 290), (520, 230, 270)):
                peak(d, x + at, high, half, "#b3aee0", "#fff8f6")
        d.path(box(-WIDE / 2 - 8, -190, WIDE + 16, 190), Gradient([("#f3f0ff", 0), ("#f3f0ff", 0.9)]))


def fir(d, x, y, high, green="#5b9c8e"):
    """Draws a fir tree with snow on its branches."""
    half = high * 0.3
    d.form(box(x - high * 0.04, y - high * 0.14, high * 0.08, high * 0.14, 2), "walnut", 2)
    for k, (low, top, wide) in enumerate(((0.1, 0.52, 1), (0.34, 0.76, 0.78), (0.58, 1, 0.54))):
        w = half * wide
        a, b = y - high * low, y - high * top
        bough = smooth([(x, b, 0.4), (x + w * 0.5, (a + b) / 2 + high * 0.03), (x + w, a, 0.3), (x + w * 0.45, a + high * 0.02), (x, a + high * 0.045),
                        (x - w * 0.45, a + high * 0.02), (x - w, a, 0.3), (x - w * 0.5, (a + b) / 2 + high * 0.03)])
        d.form(bough, green, max(2, high * 0.02), glint=0.12)
        with d.inside(bough):
            c = b + (a - b) * (0.5 if k == 2 else 0.74)
            d.path(smooth([(x - w, b - 9, 0), (x + w, b - 9, 0), (x + w * 0.66, c + high * 0.03, 0.4), (x + w * 0.3, c - high * 0.01, 0.5), (x + w * 0.04, c + high * 0.05, 0.5),
                           (x - w * 0.28, c - high * 0.01, 0.5), (x - w * 0.7, c + high * 0.04, 0.4)]), "white", opacity=0.95)


def wood(d):
    """Small fir trees on the hills at the back."""
    hill = [(-WIDE / 2 + i * 250, -(96, 142, 118, 88, 128, 150, 104, 120)[i % 8]) for i in range(-1, 10)]
    with d.inside(box(-WIDE / 2 - 8, -420, WIDE + 16, 420)):
        trees = [(-960 + (i * 271) % 1960, 96 + (i * 53) % 92) for i in range(17)]
        for at in (-WIDE, 0, WIDE):
            for x, high in trees:
                if -1120 < x + at < 1120:
                    fir(d, x + at, -70 - (x * 7) % 30, high, "#86b7b4")
        d.path(smooth([(hill[0][0], 0, 0), *hill, (hill[-1][0], 0, 0)]), down("#ffffff", "#e6ebfb", "#dfe5f8"))


def snow(d):
    """The snow on the ground, with soft hollows."""
    edge = [(-WIDE / 2 + i * 250, -(345, 332, 350, 338, 326, 342, 352, 334)[i % 8]) for i in range(-1, 10)]
    shape = smooth([(edge[0][0], 20, 0), *edge, (edge[-1][0], 20, 0)])
    with d.inside(box(-WIDE / 2 - 8, -400, WIDE + 16, 401)):
        d.path(shape, down("#ffffff", "#eef3ff", "#dce6fb"))
        with d.inside(shape):
            for i in range(13):
                x, y = -940 + (i * 389) % 1900, -285 + (i * 83) % 270
                half = 70 + (i * 37) % 80
                d.path(smooth([(x - half, y), (x - half * 0.3, y - 9), (x + half, y - 2), (x + half * 0.2, y + 9)]), "#c9d6f4", opacity=0.4)
            d.stamp(oval(0, 0, 4, 2.8), "white", [(-960 + (i * 241) % 1920, -300 + (i * 97) % 290) for i in range(46)])


def paw_prints(d):
    """The tracks of a small animal that hopped by."""
    for i in range(8):
        x, y = i * 44, -i * 5 + (10 if i % 2 else -10)
        d.path(oval(x, y, 11, 7), "#b9c9ee", opacity=0.8)
        d.stamp(oval(0, 0, 3, 2.4), "#b9c9ee", [(x + 12, y - 6), (x + 15, y), (x + 12, y + 6)])


BAUBLES = [(-40, -190, "coral"), (46, -138, "marigold"), (10, -262, "sky"), (-78, -92, "sky"), (84, -84, "coral"), (-14, -120, "butter")]


def tree(d):
    d.contact(0, 2, 110, 14, 0.2)
    fir(d, 0, 0, 480, "#4e9484")
    for x, y, colour in BAUBLES:
        d.form(oval(x, y, 12), colour, 3)
        d.gleam(oval(x - 4, y - 4, 3), 0.7)


def tree_lights(d):
    """The glowing baubles of the tree at night."""
    for x, y, colour in BAUBLES:
        d.path(oval(x, y, 50), glow(colour, 0.8))
        d.form(oval(x, y, 12), light(colour, 0.5), 1)


def cabin(d):
    """The cabin of a cable car, pale because it is far away. The pivot is on the cable."""
    d.line(line((0, 0), (0, -42 + 80)), mix("slate", "#b9c9f2", 0.4), 6)
    d.form(oval(0, 0, 11), mix("slate", "#b9c9f2", 0.4), 3)
    d.form(box(-62, 36, 124, 96, 28), mix("cherry", "#c9cdf4", 0.5), 8)
    d.form(box(-48, 52, 42, 40, 12), "#d6f1fb", 2, glint=0)
    d.form(box(6, 52, 42, 40, 12), "#d6f1fb", 2, glint=0)
    d.path(box(-62, 102, 124, 10), "white", opacity=0.9)


def rope(d):
    d.path(box(-WIDE / 2, -2, WIDE, 3), "slate", opacity=0.55)


PICTURES = {"Sky": sky("#7fb4ee", "#a9cdf6", "#d9dcfa", "#ffe3e4", "#fff2dc"), "SkyNight": sky("#1a2259", "#2d3c86", "#5560a8", "#8b82bd", "#a894c4"),
            "Peaks": endless(peaks), "Wood": endless(wood), "Snow": endless(snow), "PawPrints": paw_prints, "Fir": tree, "FirNight": tree, "FirLamps": tree_lights,
            "CableCar": cabin, "Rope": endless(rope)}

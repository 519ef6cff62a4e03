"""The railway on its long shelf. The train drives to the left."""
from colours import light
from shapes import box, oval, polygon, smooth, star


def train(d):
    """The train without its wheels. The pivot is between the engine and the wagon."""
    d.line("M-2 -20L18 -20", "slate", 7)
    # The engine
    d.form(box(-92, -30, 90, 14, 5), "slate", 2)
    d.form(polygon([(-92, -30, 3), (-108, -12, 3), (-84, -12, 3)]), "butter", 2)
    d.form(box(-92, -66, 60, 38, 15), "cherry", 5)
    d.flat(box(-70, -66, 7, 38), "butter")
    d.form(polygon([(-86, -62, 1), (-68, -62, 1), (-64, -94, 3), (-90, -94, 3)]), "ocean", 3)
    d.form(box(-93, -100, 32, 9, 4), "butter", 2)
    d.form(oval(-92, -47, 9, 11), "butter", 2)
    d.form(box(-40, -92, 42, 66, 6), "ocean", 5)
    d.form(box(-32, -83, 26, 26, 6), "#d6f1fb", 2)
    d.form(oval(-19, -66, 10, 9), "#c68a55", 2)
    for s in (-1, 1):
        d.form(oval(-19 + s * 7, -74, 4), "#c68a55", 1)
        d.flat(oval(-19 + s * 4, -67, 1.6, 2.2), "ink")
    d.form(box(-46, -100, 54, 12, 5), "butter", 3)
    # The wagon, full of presents
    d.form(box(34, -78, 26, 34, 4), "lilac", 3)
    d.flat(box(44, -78, 6, 34), "white")
    d.form(oval(76, -62, 17), "coral", 4)
    d.flat(star(76, -62, 9, r=1), "butter")
    d.form(box(18, -52, 84, 36, 7), "teal", 5)
    d.flat(box(22, -42, 76, 6, 3), "butter")


def wheel(d):
    d.form(oval(0, 0, 14), "slate", 2.5)
    d.flat(oval(0, 0, 9.5), "butter")
    for turn in (0, 60, 120):
        with d.placed(0, 0, turn):
            d.flat(box(-8, -1.6, 16, 3.2, 1.5), "slate")
    d.flat(oval(0, 0, 3.4), "cherry")


MOUNTAIN = [(-138, 0, 0), (-134, -44), (-104, -84), (-74, -104), (-40, -150), (0, -168), (34, -146), (66, -112), (106, -84), (134, -42), (138, 0, 0)]


def mountain(d):
    """A mountain as long as the train, which passes behind it."""
    shape = smooth(MOUNTAIN)
    d.form(shape, "leaf", 9)
    with d.inside(shape):
        d.flat(smooth([(-60, -130), (-40, -112), (-22, -126), (0, -106), (22, -124), (44, -108), (62, -140), (0, -190)]), "white")
        d.path(smooth([(-140, -24), (-60, -44), (30, -18), (140, -36)], closed=False), None, light("leaf", 0.3), 12)
    for x, y, r in ((-98, -34, 15), (100, -30, 17)):
        d.form(box(x - 3, y, 6, 20, 2), "walnut", 1)
        d.form(polygon([(x - r, y + 4, 3), (x + r, y + 4, 3), (x, y - r * 2.3, 3)]), "forest", 3)
    # A little house, as a door into the mountain.
    d.form(box(-34, -62, 68, 62, 6), "cream", 4)
    d.form(polygon([(-46, -58, 4), (46, -58, 4), (0, -92, 5)]), "coral", 4)
    d.form(box(-9, -30, 18, 30, (9, 9, 0, 0)), "wood", 2)
    for x in (-22, 22):
        d.flat(box(x - 7, -46, 14, 15, 3), "navy")


def lights(d):
    """The lights on the mountain: lit windows and a chain of bulbs."""
    for x in (-22, 22):
        d.flat(oval(x, -38, 17, 17), "#ffe27a", 0.35)
        d.flat(box(x - 7, -46, 14, 15, 3), "#fff09a")
    d.line(smooth([(-118, -62), (-70, -84), (-30, -106), (10, -110), (60, -92), (116, -66)], closed=False), "slate", 2)
    for i, (x, y) in enumerate(((-104, -66), (-70, -82), (-36, -101), (4, -107), (44, -97), (82, -81), (110, -67))):
        colour = ("#ffe27a", "#ff9fb0", "#9be7ff")[i % 3]
        d.flat(oval(x, y, 15), colour, 0.38)
        d.flat(oval(x, y, 6.5), colour)


def shelf(d):
    """The shelf with the rails. The wheels roll at the height of the pivot."""
    for x in range(-608, 620, 32):
        d.flat(box(x - 8, -3, 16, 9, 2), "walnut")
    d.form(box(-642, 4, 1284, 22, 8), "oak", 5)
    d.flat(box(-636, 4, 1272, 6, 3), light("oak", 0.5))
    d.form(box(-632, -4, 1264, 5, 2), "stone", 1.5)
    for x in (-600, -240, 600):
        d.form(smooth([(x - 8, 26, 0), (x + 8, 26, 0), (x + 7, 52), (x - 7, 52)]), "wood", 2)


PICTURES = {"Train": train, "TrainWheel": wheel, "Mountain": mountain, "MountainLights": lights, "Railway": shelf}
MIDDLE = {"TrainWheel"}

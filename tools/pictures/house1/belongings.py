"""Things that the family owns."""
from colours import light, shade
from drawing import down
from home.parts import gleams, leaf, pot
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def both_hands(d, x, y):
    d.point("handLeft", x, y)
    d.point("handRight", x, y)


# Pictures on the screens of the tablet and the laptop

def clouds(d, x, y, w, h):
    d.path(box(x, y, w, h), down("sky", "#e4f5ee"))
    d.flat(oval(x + w * 0.78, y + h * 0.24, h * 0.13), "butter")
    d.flat(smooth([(x - 4, y + h * 0.74), (x + w * 0.3, y + h * 0.56), (x + w * 0.62, y + h * 0.74), (x + w + 4, y + h * 0.62),
                   (x + w + 4, y + h + 3), (x - 4, y + h + 3)]), "leaf")
    for k, size in ((0.24, 0.1), (0.36, 0.13), (0.5, 0.09)):
        d.flat(oval(x + w * k, y + h * 0.3, h * size * 1.3, h * size), "white")


def cat(d, x, y, w, h):
    d.flat(box(x, y, w, h), "blush")
    cx, cy, r = x + w / 2, y + h * 0.6, h * 0.3
    for s in (-1, 1):
        d.flat(polygon([(cx + s * r * 1.05, cy - r * 1.35, 2), (cx + s * r * 1.1, cy, 1), (cx + s * r * 0.1, cy - r * 0.7, 1)]), "ginger")
    d.form(oval(cx, cy, r * 1.2, r), "ginger", 2)
    for s in (-1, 1):
        d.flat(oval(cx + s * r * 0.5, cy - r * 0.1, r * 0.14, r * 0.18), "ink")
    d.line(line((cx - r * 0.25, cy + r * 0.3), (cx, cy + r * 0.45), (cx + r * 0.25, cy + r * 0.3)), "ink", 2)


def painting(d, x, y, w, h):
    d.flat(box(x, y, w, h), "cream")
    d.line(smooth([(x + w * 0.12, y + h * 0.75), (x + w * 0.3, y + h * 0.3), (x + w * 0.48, y + h * 0.7), (x + w * 0.66, y + h * 0.34)], closed=False),
           "ocean", h * 0.09)
    d.flat(flower(x + w * 0.78, y + h * 0.32, h * 0.16, 5, 0.3), "coral")
    for i, colour in enumerate(("coral", "butter", "leaf", "ocean", "lilac")):
        d.flat(oval(x + w * (0.14 + i * 0.18), y + h * 0.9, h * 0.05), colour)


SHOWN = {"Clouds": clouds, "Cat": cat, "Painting": painting}
TABLET, LAPTOP = (-33, -52, 66, 46), (-38, -60, 76, 46)


def screen(place, paint):
    """What a device shows when it is on. It lies over the picture of the device, and has the same pivot."""
    def draw(d):
        outline = box(*place, 3)
        with d.inside(outline):
            paint(d, *place)
        gleams(d, outline, place[0] + 12, place[1] + 2, 34, 0.22)
    return draw


def tablet(d):
    d.form(box(-41, -58, 82, 58, 8), "white", 3, glint=0)
    d.path(box(*TABLET, 3), down("#4a4563", "#5d5a7c"))
    d.flat(oval(37, -29, 2), "stone")
    both_hands(d, 0, -8)


def laptop(d):
    d.form(box(-45, -67, 90, 62, 7), "teal", 3)
    d.path(box(*LAPTOP, 3), down("#4a4563", "#5d5a7c"))
    d.form(polygon([(-44, -10, 3), (44, -10, 3), (54, 0, 4), (-54, 0, 4)]), "pearl", 2)
    d.flat(polygon([(-36, -8, 1), (36, -8, 1), (40, -4, 1), (-40, -4, 1)]), "stone")
    both_hands(d, 0, -6)


def phone_screen(d):
    outline = box(-12, -52, 24, 44, 3)
    d.path(outline, down("#8fd8f5", "#c9b3f2"))
    for i, colour in enumerate(("coral", "butter", "leaf", "white", "tangerine", "teal")):
        d.flat(box(-9.5 + i % 3 * 7, -46 + i // 3 * 8, 5, 5, 1.5), colour)
    d.flat(heart(0, -18, 13), "white")


def receiver(d):
    """The receiver of an old telephone, with the end of its curly cord."""
    d.line(smooth([(32, -8), (44, -2), (36, 3), (50, 6), (42, 11), (56, 13)], closed=False), shade("mint", 0.3), 4)
    d.path(smooth([(-38, -16), (-26, -34), (0, -39), (26, -34), (38, -16)], closed=False), None, shade("mint", 0.2), 15)
    d.path(smooth([(-38, -17), (-26, -35), (0, -40), (26, -35), (38, -17)], closed=False), None, "mint", 12)
    for s in (-1, 1):
        d.form(box(s * 35 - 14, -20, 28, 18, (5, 5, 9, 9)), "mint", 3)
        d.line(line((s * 35 - 8, -5), (s * 35 + 8, -4.9)), "white", 3)
    both_hands(d, 0, -36)


# Tools and sports

def dumbbell(d):
    d.line(line((-22, -20), (22, -19.9)), "stone", 9)
    d.line(line((-18, -22), (18, -21.9)), "white", 2.4, 0.8)
    for s in (-1, 1):
        d.form(box(s * 27 - 8, -38, 16, 36, 6), "coral", 3)
        d.form(box(s * 40 - 6, -32, 12, 24, 5), "tangerine", 3)
    both_hands(d, 0, -20)


def spatula(d):
    """A spatula for turning food in a pan."""
    d.line(line((0, -6), (0.1, -44)), "coral", 8)
    d.line(line((0, -44), (0.1, -58)), "stone", 5)
    d.form(smooth([(-13, -56, 0.3), (13, -56, 0.3), (16, -86, 0.4), (0, -90), (-16, -86, 0.4)], pull=0.6), "slate", 2.5)
    for x in (-7, 0, 7):
        d.line(line((x, -64), (x * 1.1, -78)), "pearl", 3)
    both_hands(d, 0, -20)


def wooden_spoon(d):
    d.line(line((0, -5), (0.1, -56)), "oak", 8)
    d.form(smooth([(0, -96), (14, -82), (11, -62), (0, -54), (-11, -62), (-14, -82)]), "oak", 3)
    d.flat(heart(0, -75, 13), shade("oak", 0.25))
    both_hands(d, 0, -20)


def key(d):
    d.line(line((0, -28), (0.1, -4)), "marigold", 8)
    for y in (-6, -16):
        d.line(line((3, y), (14, y + 0.1)), "marigold", 7)
    d.form(heart(0, -42, 38), "marigold", 3)
    d.flat(heart(0, -42, 14), "walnut")
    both_hands(d, 0, -40)


def fish_food(d):
    """A tin of fish food with holes in its lid."""
    d.form(box(-20, -50, 40, 50, 6), "ocean", 4)
    d.form(box(-22, -58, 44, 12, 5), "butter", 2)
    d.stamp(oval(0, 0, 2), "walnut", [(-10, -54), (0, -54), (10, -54)])
    d.flat(oval(0, -24, 16, 15), "#d9f3fb")
    d.form(smooth([(-10, -24), (0, -31), (8, -25), (14, -31, 0.2), (14, -18, 0.2), (8, -23), (0, -17)]), "tangerine", 1.5)
    d.flat(oval(-5, -26, 1.7), "ink")
    both_hands(d, 0, -24)


# The fir tree and its decorations

def bauble_star(d):
    d.form(star(0, -26, 29, 14, r=5), "butter", 4)
    for s in (-1, 1):
        d.flat(oval(s * 7, -27, 2.4, 3), "ink")
        d.flat(oval(s * 12, -21, 3, 2), "rose", 0.8)
    d.line(line((-4, -20), (0, -17.5), (4, -20)), "ink", 2)
    both_hands(d, 0, -24)


LIGHTS = [(-14, -244), (15, -222), (-30, -206), (4, -190), (36, -174), (-44, -152), (-10, -142), (26, -130), (54, -110), (-60, -92), (-24, -84),
          (14, -76), (48, -66)]


def fir(d):
    """A fir tree with its lights off. Friends decorate it."""
    d.contact(0, 0, 50, 7)
    d.form(box(-9, -56, 18, 40, 3), "walnut", 3)
    pot(d, "coral", 30, 34)
    d.flat(heart(0, -18, 15), "white")
    for top, low, wide in ((-190, -52, 84), (-236, -112, 66), (-284, -170, 46)):
        d.form(smooth([(0, top, 0.4), (wide * 0.46, (top + low) / 2), (wide, low, 0.4), (wide * 0.5, low + 6), (0, low - 2), (-wide * 0.5, low + 6),
                       (-wide, low, 0.4), (-wide * 0.46, (top + low) / 2)], pull=0.7), "forest", 7)
    d.stamp(oval(0, 0, 3.4), light("forest", 0.45), LIGHTS)


def fir_lights(first):
    """The lights on the tree. Every second one is bright."""
    def draw(d):
        for i, (x, y) in enumerate(LIGHTS):
            colour = ("butter", "coral", "sky", "rose")[i % 4]
            if i % 2 == first:
                d.flat(oval(x, y, 11), colour, 0.35)
            d.flat(oval(x, y, 5.5 if i % 2 == first else 4.2), light(colour, 0.5) if i % 2 == first else colour)
    return draw


# Plants and a seat

def small_cactus(d):
    d.form(box(-13, -68, 26, 50, 13), "forest", 4)
    for s, y in ((-1, -42), (1, -50)):
        d.line(line((s * 10, y), (s * 20, y - 1), (s * 21, y - 12)), "forest", 9)
    for x in (-4, 5):
        d.line(line((x, -58), (x, -32)), light("forest", 0.4), 2)
    d.form(flower(0, -70, 10, 6, 0.3), "rose", 2)
    pot(d, "butter", 19, 22)
    for s in (-1, 1):
        d.flat(oval(s * 6, -13, 1.8), "ink")
    d.line(line((-3, -8), (0, -6.4), (3, -8)), "ink", 1.8)


def small_fern(d):
    for turn, length in ((-74, 38), (74, 38), (-48, 46), (48, 46), (-22, 52), (22, 52), (0, 56)):
        leaf(d, 0, -24, length, turn, "leaf" if turn % 4 else "forest", 0.3)
    pot(d, "lilac", 20, 24)
    d.stamp(oval(0, 0, 2.6), "white", [(-9, -14), (0, -10), (9, -14)])


def small_chair(d):
    """A child's chair, light enough to be carried."""
    for s in (-1, 1):
        d.line(line((s * 24, -44), (s * 29, -5)), shade("ocean", 0.1), 10)
        d.line(line((s * 22, -50), (s * 24, -100)), "ocean", 9)
    back = smooth([(-28, -78, 0.3), (-26, -104), (0, -112), (26, -104), (28, -78, 0.3)], pull=0.8)
    d.form(back, "ocean", 4)
    d.flat(star(0, -93, 11, 5.5, r=2), "butter")
    d.form(box(-34, -54, 68, 15, 7), "butter", 3)
    d.point("seat", 0, -54)
    both_hands(d, 0, -96)


PICTURES = {
    "Tablet": tablet, **{f"Tablet{name}": screen(TABLET, paint) for name, paint in SHOWN.items()},
    "Laptop": laptop, **{f"Laptop{name}": screen(LAPTOP, paint) for name, paint in SHOWN.items()},
    "PhoneScreen": phone_screen, "Receiver": receiver, "Dumbbell": dumbbell, "Spatula": spatula,
    "WoodenSpoon": wooden_spoon, "Key": key, "FishFood": fish_food, "TreeStar": bauble_star, "Fir": fir,
    "FirLights1": fir_lights(0), "FirLights2": fir_lights(1), "SmallCactus": small_cactus, "SmallFern": small_fern,
    "ChildsChair": small_chair,
}

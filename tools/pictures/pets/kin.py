"""Parts that all pets share: the fields that describe a pet, eyes, mouths, patterns, mud and droppings.

Heads are drawn around their middle and are 84 pixels wide, so friends' hats and glasses fit at about half size. Bodies stand on
y = 0. The head's middle is above HEAD_X, and the rump points to the right. A sleeping pet's head is lower, in front of the body."""
from dataclasses import dataclass, field, replace

from colours import light, mix, shade
from drawing import glow
from shapes import box, even, flower, heart, line, mirrored, oval, polygon, smooth, star

HEAD_X = -16
MOODS = ("Normal", "Sleeping", "Happy")


@dataclass(frozen=True)
class Pet:
    name: str = ""
    kind: str = ""               # selects the functions that draw the pet, such as "cat"
    size: float = 1.0
    fur: str = "ginger"
    belly: str = "#fff3e2"
    mark: str = "#d9783a"
    paws: str = ""
    inner: str = "blush"         # colour of the ears' inside
    ears: str = ""
    tail: str = ""
    coat: str = ""               # markings of fur, skin or feathers, such as "tabby"
    crest: str = ""              # name of what else grows on the head, such as a tuft
    nose: str = "#e8707c"
    iris: str = "#7a9a4a"
    ink: str = "ink"
    lashes: bool = False
    blush: str = "coral"
    pattern: str = ""            # on pets that hatch from eggs: Dot, Strip (stripes) or Star
    dots: str = ""               # the pattern's colour; empty: a lighter fur
    more: dict = field(default_factory=dict, hash=False, compare=False)

    # Heights in pixels: of the head's middle above the ground, then of the hat, eyes and mouth above the head's middle.
    head: float = 84
    head_asleep: float = 42
    hat: float = 34
    eyes: float = 0
    eye_x: float = 17
    eye: float = 1.0
    mouth: float = -15
    neck: float = 48             # height of a necklace above the ground, or above the head's middle if neck_on_head is set
    neck_on_head: bool = False
    hole: float = 10
    poop: str = "Swirl"
    mud: tuple = ((32, -22, 14), (12, -44, 8))  # spots on the body: x, y, size


def skull(wide=42, tall=35, cheeks=0.0, crown=0.0):
    """Returns the outline of a soft, wide head. `cheeks` and `crown` push it outwards there."""
    return even([(0, -tall), (wide * 0.38 + crown * 0.6, -tall * 0.92), (wide * 0.71 + crown, -tall * 0.68), (wide * 0.93 + crown * 0.6, -tall * 0.28),
                 (wide + cheeks, tall * 0.24), (wide * 0.76 + cheeks, tall * 0.8), (0, tall)])


# Faces

def eyes(d, p, mood):
    for side in (-1, 1):
        eye(d, p, side, side * p.eye_x, -p.eyes, mood)


def eye(d, p, side, x, y, mood):
    s = p.eye
    if mood == "Sleeping":
        d.line(line((x - 6.5 * s, y), (x, y + 4.6 * s), (x + 6.5 * s, y)), p.ink, 3)
        return
    rx, ry = 6.4 * s, 7.8 * s
    d.flat(oval(x, y, rx, ry), p.ink)
    d.flat(oval(x, y + ry * 0.42, rx * 0.72, ry * 0.46), p.iris, 0.85)
    big = 0.46 if mood == "Happy" else 0.38
    d.flat(oval(x - rx * 0.26, y - ry * 0.36, rx * big, rx * big * 1.1), "white")
    d.flat(oval(x + rx * 0.36, y + ry * 0.4, rx * 0.2), "white", 0.9)
    if p.lashes:
        for out, up in ((3.4, 0.95), (4.6, 0.45)):
            d.line(line((x + side * rx * 0.8, y - ry * (up - 0.3)), (x + side * (rx + out), y - ry * up)), p.ink, 2)


def cheeks(d, p, x=29, y=11, opacity=0.5):
    for side in (-1, 1):
        d.path(oval(side * x, y, 8.5, 6.2), glow(p.blush, opacity))


def grin(d, y, wide, deep=9, tongue=True):
    """Draws a laughing mouth."""
    hole = smooth([(-wide, y, 0), (0, y + 2), (wide, y, 0), (wide * 0.66, y + deep * 0.72), (0, y + deep), (-wide * 0.66, y + deep * 0.72)])
    d.flat(hole, "#6d2341")
    if tongue:
        with d.inside(hole):
            d.flat(oval(0, y + deep * 1.05, wide * 0.72, deep * 0.55), "#ff8b8b")


def smile(d, p, y, wide, mood, width=2.6):
    if mood == "Happy":
        grin(d, y - 1, wide * 1.1, wide * 1.15)
    else:
        d.line(line((-wide, y - 1), (0, y + wide * 0.42), (wide, y - 1)), p.ink, width)


def snub(d, p, mood, y=9, size=1.0):
    """Draws a little nose over a mouth like a 3 that lies on its side, as for cats, dogs and hamsters."""
    s = size
    if mood == "Happy":
        grin(d, y + 5 * s, 7.5 * s, 10 * s)
    d.line(line((-8 * s, y + 5 * s), (-4 * s, y + 8.4 * s), (0, y + 5 * s, 0), (4 * s, y + 8.4 * s), (8 * s, y + 5 * s)), p.ink, 2.3)
    d.flat(smooth([(-5.4 * s, y - 2.6 * s), (0, y - 4 * s), (5.4 * s, y - 2.6 * s), (3.4 * s, y + 1.6 * s), (0, y + 3.6 * s), (-3.4 * s, y + 1.6 * s)]), p.nose)
    d.flat(oval(-1.8 * s, y - 1.8 * s, 1.7 * s, 1 * s), "white", 0.55)


# Skin

def patterned(d, p, left, top, width, height):
    """Fills a rectangle with the pet's pattern. The caller must cut it off at the pet's outline."""
    colour = p.dots or mix(p.fur, "white", 0.62)
    rows = range(int(height / 17) + 2)
    if p.pattern == "Strip":
        for row in rows:
            y = top + row * 17
            d.line(line((left - 4, y + 4), (left + width / 2, y - 4), (left + width + 4, y + 4)), colour, 6)
        return
    places = [(left + column * 19 + (row % 2) * 9.5, top + row * 17) for row in rows for column in range(int(width / 19) + 2)]
    d.stamp(oval(0, 0, 4.6) if p.pattern == "Dot" else star(0, 0, 7, 3.6, r=1.2), colour, places)


def splash(d, spots):
    """Draws mud: soft blots with a drop beside them."""
    for x, y, r in spots:
        for dx, dy, rx, ry in ((-0.35, 0, 0.75, 0.6), (0.4, -0.18, 0.7, 0.52), (0.2, 0.3, 0.6, 0.42), (1.25, 0.5, 0.22, 0.22), (-1.15, -0.4, 0.16, 0.16)):
            d.flat(oval(x + dx * r, y + dy * r, rx * r, ry * r), "#8a5a3c")
        d.flat(oval(x - r * 0.4, y - r * 0.26, r * 0.32, r * 0.15), "#b9855c", 0.9)


# Droppings

def swirl(colours, gem=None):
    def draw(d):
        for i, (y, rx, ry) in enumerate(((-7, 18, 8), (-17, 13, 7.5), (-26, 8, 6.5))):
            d.form(oval(-1 if i % 2 else 1, y, rx, ry), colours[i % len(colours)], 2.5)
        d.form(smooth([(-4.5, -29), (-1, -37), (6, -41, 0.3), (6, -33), (3.5, -28)]), colours[-1], 1.5)
        if gem:
            d.flat(star(-9, -18, 3.4, 1.5, 4, r=0.4), gem)
            d.flat(star(11, -9, 3.4, 1.5, 4, r=0.4), gem)
    return draw


def crumbs(colour):
    def draw(d):
        for x, y, r in ((-10, -5, 6.5), (3, -5.5, 7), (14, -4.5, 5.5), (-3, -14, 6.5), (8, -13, 5)):
            d.form(oval(x, y, r, r * 0.82), colour, 1.8)
    return draw


def blob(d):
    d.form(smooth([(-19, -3), (-14, -11), (-3, -10), (3, -16), (12, -11), (19, -5), (13, 0), (-13, 0)]), "#f2efe2", 2)
    d.flat(oval(-3, -5, 5, 2.6), "moss")
    d.flat(oval(7, -7, 2.4, 1.7), "moss")


POOPS = {"Swirl": swirl(["#a06a48"]), "Dark": swirl(["#7d5340"]), "Rainbow": swirl(["#ff9db8", "#ffd86f", "#8fdcc4", "#b7a4f0"], "white"),
         "Ember": swirl(["#7a5aa8", "#e06a5a", "marigold"], "butter"), "Crumbs": crumbs("#8f5f45"), "Green": crumbs("#7f9a4f"), "Blob": blob}

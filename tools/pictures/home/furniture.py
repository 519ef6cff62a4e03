"""Tables, cupboards and other large furniture of the living room, the bedroom and the hall."""
import patterns
from colours import light, shade
from drawing import down, glow
from home.parts import board, gleams, knob, leg, panel, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def table(colour, cloth=None):
    def draw(d):
        d.contact(0, 0, 176, 8)
        for x in (-136, 136):
            leg(d, x, -130, 118, shade(colour, 0.16), 17)
        d.form(box(-148, -134, 296, 22, 4), shade(colour, 0.1), 3)
        for x in (-150, 150):
            leg(d, x, -132, 132, colour, 20)
        top(d, -176, -156, 352, colour, 13, 14)
        if cloth:
            d.form(smooth([(-110, -155, 0), (110, -155, 0), (122, -140, 0), (114, -96, 0), (0, -74, 0), (-114, -96, 0),
                           (-122, -140, 0)], pull=0.6), cloth, 4)
            patterns.dots(d, (-92, -140, 94, -100), "white", 26, 4)
        d.point("top", 0, -148)
    return draw


def coffee_table(d):
    d.contact(0, 0, 120, 7)
    for x in (-84, 84):
        d.line(line((x, -62), (x * 1.14, -6)), "walnut", 13)
    top(d, -122, -84, 244, "oak", 13, 13)
    d.point("top", 0, -76)


def bedside_table(d):
    d.contact(0, 0, 64, 6)
    for x in (-44, 44):
        leg(d, x, -24, 24, "oak", 13)
    d.form(box(-56, -108, 112, 88, 6), "oak", 5)
    for y in (-96, -58):
        panel(d, -46, y, 92, 32, "oak")
        knob(d, 0, y + 16, "white")
    top(d, -62, -122, 124, "oak", 10, 9)
    d.point("top", 0, -116)


def shelf(colour):
    """A shelf for the wall. The pivot is the middle of its lower edge."""
    def draw(d):
        for x in (-88, 88):
            d.line(line((x, -10), (x, 8), (x * 0.86, -6)), "slate", 7)
        d.path(box(-124, 0, 248, 10, 5), down(("ink", 0.16), ("ink", 0)))
        top(d, -130, -30, 260, colour, 12, 10)
        d.point("top", 0, -24)
    return draw


def bookcase(colour):
    def draw(d):
        d.contact(0, 0, 128, 8)
        d.form(box(-122, -372, 244, 372, 10), colour, 7)
        for i in range(4):
            y = -358 + i * 88
            d.flat(box(-108, y, 216, 76, 4), shade(colour, 0.34))
            d.path(box(-108, y, 216, 30, 4), down(("ink", 0.26), ("ink", 0)))
            d.flat(box(-108, y + 70, 216, 8, 2), light(colour, 0.35))
            d.point(f"shelf{i + 1}", 0, y + 73)
    return draw


def chest_of_drawers(d):
    d.contact(0, 0, 120, 7)
    for x in (-90, 90):
        leg(d, x, -20, 20, "walnut", 15)
    d.form(box(-112, -184, 224, 168, 8), "sky", 6)
    for i in range(3):
        y = -174 + i * 50
        d.form(box(-102, y, 204, 44, 7), light("sky", 0.3), 3)
        for x in (-52, 52):
            knob(d, x, y + 22, "white", 6)
    top(d, -120, -200, 240, "oak", 11, 10)
    d.point("top", 0, -194)


def coat_hooks(d):
    """Coat hooks on the wall. The pivot is their middle."""
    board(d, -100, -14, 200, 28, "oak", 12)
    for i, x in enumerate((-72, -24, 24, 72)):
        d.line(line((x, 0), (x, 14), (x + 7, 17), (x + 10, 9)), "slate", 6)
        knob(d, x, -1, ("coral", "butter", "teal", "lilac")[i], 7)
        d.point(f"hook{i + 1}", x, 14)


def television(d):
    d.contact(0, 0, 130, 6)
    d.form(box(-54, -12, 108, 12, 5), "slate", 3)
    d.form(box(-10, -30, 20, 22, 2), "slate", 3)
    d.form(box(-128, -178, 256, 152, 12), "ink", 5)
    screen = box(-117, -168, 234, 130, 6)
    d.path(screen, down("#5a7fb8", "#8fc6dd"))
    with d.inside(screen):
        d.form(smooth([(-130, -40), (-120, -80), (-60, -96), (0, -72), (60, -90), (130, -70), (130, -30)]), "leaf", 5)
        d.form(oval(64, -136, 15), "butter", 3)
    gleams(d, screen, -70, -160, 90, 0.22)


def toy_box(d):
    """An open toy box. Its front is a separate picture."""
    d.contact(0, 0, 108, 7)
    d.form(polygon([(-92, -100, 8), (92, -100, 8), (98, -170, 14), (-98, -170, 14)]), "coral", 5)
    d.form(star(0, -136, 22, 12, r=4), "butter", 3)
    d.flat(box(-96, -102, 192, 50, 4), shade("walnut", 0.3))
    d.point("inside", 0, -30)


def toy_box_front(d):
    d.form(box(-100, -88, 200, 88, 10), "sky", 6)
    d.form(box(-106, -96, 212, 20, 9), "butter", 4)
    for x, colour in ((-60, "coral"), (0, "white"), (60, "leaf")):
        d.form(oval(x, -38, 19), colour, 4)
    d.flat(heart(-60, -37, 17), "white")
    d.flat(flower(0, -38, 12, 6, 0.3), "marigold")
    d.flat(star(60, -38, 12, r=2), "white")


def fireplace(lit):
    def draw(d):
        d.contact(0, 0, 150, 7)
        d.form(box(-136, -216, 272, 216, 6), "#f1d9c9", 6)
        with d.inside(box(-136, -216, 272, 216, 6)):
            d.stamp(box(0, 0, 40, 18, 5), shade("#f1d9c9", 0.07), [(x, y) for x,
                                                                   y in patterns.spread(-130, -200, 130, -10, 52)])
        d.form(box(-82, -146, 164, 146, (70, 70, 2, 2)), shade("brick", 0.2), 3)
        d.flat(box(-70, -134, 140, 134, (60, 60, 0, 0)), "#4b2c46")
        for y, turn in ((-14, 3), (-28, -5)):
            with d.placed(0, y, turn=turn):
                board(d, -46, -9, 92, 17, "wood", 8)
        if lit:
            d.path(oval(0, -50, 90, 66), glow("#ffb04d", 0.6))
            d.form(smooth([(-36, -22), (-42, -56), (-26, -88, 0.2), (-16, -64), (0, -116, 0.2), (16, -68),
                           (28, -84, 0.2), (42, -52), (36, -22), (0, -14)]), "tangerine", 3)
            d.flat(smooth([(-20, -22), (-22, -46), (0, -84, 0.3), (22, -46), (20, -22), (0, -16)]), "butter")
        top(d, -156, -236, 312, "oak", 14, 10)
        d.point("top", 0, -230)
    return draw


PICTURES = {
    "Table": table("oak", "teal"), "TableWhite": table("white"), "CoffeeTable": coffee_table,
    "BedsideTable": bedside_table, "ShelfOak": shelf("oak"),
    "ShelfWhite": shelf("white"), "Bookcase": bookcase("oak"), "ChestOfDrawers": chest_of_drawers, "CoatHooks": coat_hooks,
    "Television": television, "ToyBox": toy_box, "ToyBoxFront": toy_box_front,
    "Fireplace": fireplace(False), "FireplaceOn": fireplace(True),
}

"""The counter of a shop with its till, and money."""
from colours import light, shade
from drawing import down, glow
from home.parts import panel, top
from shapes import box, heart, line, oval, polygon, star

# For each digit, which of its bars are lit: top, upper left, upper right, middle, lower left, lower right, bottom.
BARS = ("1110111", "0010010", "1011101", "1011011", "0111010", "1101011", "1101111", "1010010", "1111111", "1111011")


def digit(value):
    """A digit on the till's display. All are equally large, and narrow enough for a decimal point beside them. The pivot is the
    middle."""
    def draw(d):
        d.room(-7, -14, 14, 28)
        for on, (ax, ay, bx, by) in zip(BARS[value], ((-3, -11, 3, -11), (-5, -9, -5, -2), (4.9, -9, 4.9, -2), (-3, 0, 3, 0),
                                                      (-5, 2, -5, 9), (4.9, 2, 4.9, 9), (-3, 11, 3, 11))):
            if on == "1":
                d.line(line((ax, ay), (bx + 0.1, by)), "#b9f5a8", 4)
    return draw


def dot(d):
    d.flat(oval(0, 0, 2), "#b9f5a8")


def counter(colour, front):
    """A shop's counter without its top, which is a separate picture in front of the drawer. `front` draws the shop's own
    decoration on the left of the drawer."""
    def draw(d):
        d.contact(0, 0, 222, 9)
        d.flat(box(-196, -16, 392, 16, 2), "slate")
        d.form(box(-206, -148, 412, 136, 8), colour, 7)
        front(d)
        d.flat(box(98, -126, 100, 44, 5), shade("navy", 0.3))
    return draw


def panels(d):
    for i in range(3):
        panel(d, -190 + i * 94, -118, 80, 84, light("sky", 0.25), 8)
    for x, shape, colour in ((-150, heart(-150, -76, 30), "coral"), (-56, star(-56, -76, 17, r=2), "butter"), (38, oval(38, -76, 14), "leaf")):
        d.form(shape, colour, 3)


def counter_top(colour, board):
    def draw(d):
        d.flat(box(94, -150, 108, 27, (0, 0, 5, 5)), shade(colour, 0.02))
        d.flat(box(96, -126, 104, 5, 2), "ink", 0.16)
        top(d, -216, -168, 432, board, 16, 14)
        d.form(box(-204, -164, 122, 13, 5), "slate", 2)
        for x in range(-190, -90, 14):
            d.line(line((x + 4, -162), (x, -153)), "stone", 2)
        d.form(box(-70, -165, 74, 14, 4), "ink", 2)
        d.path(box(-62, -162, 58, 8, 3), down("#ff9a9a", "#e5484f"))
        d.point("scanner", -33, -157)
    return draw


def drawer(colour):
    """The till's drawer, with its tray behind its front. The pivot is the middle of the front's lower edge."""
    def draw(d):
        d.form(polygon([(-42, -64, 3), (42, -64, 3), (47, -36, 2), (-47, -36, 2)]), "walnut", 3)
        for x in (-14, 14):
            d.line(line((x, -62), (x * 1.08, -38)), shade("walnut", 0.3), 3)
        d.form(box(-49, -40, 98, 40, 6), light(colour, 0.35), 4)
        d.form(oval(0, -20, 12), "butter", 3)
        d.flat(star(0, -20, 8, r=1), "marigold")
    return draw


def till(colour, keys=("white", "butter"), crest=None):
    """The till. `crest` draws the decoration on its top, behind the display."""
    def draw(d):
        d.form(polygon([(-50, -62, 8), (50, -62, 8), (56, 0, 6), (-56, 0, 6)]), colour, 5)
        for i in range(12):
            x, y = -34 + i % 4 * 22, -48 + i // 4 * 15
            d.form(box(x - 8, y - 5, 17, 11, 3), keys[i % 4 == 3], 1.5, glint=0)
        d.form(box(-7, -74, 14, 16, 2), "slate", 2)
        if crest:
            crest(d)
        d.form(box(-54, -114, 108, 44, 9), colour, 4)
        d.flat(box(-46, -107, 92, 31, 5), "#2d3a3a")
        d.point("display", 0, -91.5)
    return draw


def coin(d):
    d.form(oval(0, -19, 19), "marigold", 3)
    d.flat(oval(0, -19, 14.5), light("marigold", 0.3))
    d.flat(star(0, -19, 10, r=1.5), shade("marigold", 0.08))
    d.gleam(oval(-8, -27, 3, 2), 0.7)


def scan_light(d):
    d.path(oval(0, 0, 60, 26), glow("#ff6a6a", 0.75))
    d.line(line((-34, 0), (34, 0.1)), "#ffd0d0", 4)


PICTURES = {
    **{f"furniture/Digit{i}": digit(i) for i in range(10)}, "furniture/DigitDot": dot,
    "furniture/ShopCounter": counter("sky", panels), "furniture/ShopCounterTop": counter_top("sky", "oak"), "furniture/TillDrawer": drawer("sky"),
    "furniture/Till": till("coral"), "things/Coin": coin, "effects/ScanLight": scan_light,
}

"""The big button of the title screen, and the shopping centre behind it."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth, star

BRIGHT = ("coral", "marigold", "leaf", "ocean", "plum", "rose")


def play_button(d):
    d.path(oval(0, 20, 196, 192), glow("ink", 0.35))
    d.form(oval(0, 8, 170), shade("coral", 0.45), 4)
    d.form(oval(0, 0, 170), "white", 10, glint=0)
    d.path(oval(0, 0, 148), down(light("coral", 0.3), "coral", shade("coral", 0.12)))
    d.gleam(smooth([(-118, -44), (-84, -98), (-24, -126), (38, -122), (-10, -104), (-60, -78), (-96, -34)]), 0.45)
    triangle = polygon([(-46, -78, 26), (86, 0, 30), (-46, 78, 26)])
    with d.placed(3, 9):
        d.flat(triangle, shade("coral", 0.42), 0.6)
    d.form(triangle, "white", 7, glint=0)


def plaza(d):
    """The shopping centre behind its forecourt."""
    d.contact(0, 0, 760, 14)
    for s in (-1, 1):
        d.form(box(s * 500 - 250, -330, 500, 330, 12), "cream", 9)
        d.form(box(s * 500 - 264, -352, 528, 34, 10), "rose" if s < 0 else "marigold", 5)
        for i in range(3):
            shop_window(d, s * 500 - 156 + i * 156, -30, ("coral", "teal", "plum", "ocean", "leaf", "cherry")[i + (s > 0) * 3])
            d.form(box(s * 500 - 208 + i * 156, -286, 104, 68, 9), "sky", 4)
            d.gleam(polygon([(s * 500 - 190 + i * 156, -278, 2), (s * 500 - 166 + i * 156, -278, 2),
                             (s * 500 - 186 + i * 156, -226, 2), (s * 500 - 202 + i * 156, -226, 2)]), 0.4)
    d.form(smooth([(-270, 0, 0.2), (-270, -400, 0.4), (-140, -520), (0, -556), (140, -520), (270, -400, 0.4), (270, 0, 0.2)]),
           "white", 10, glint=0)
    glass = smooth([(-236, -30, 0.2), (-236, -390, 0.4), (-126, -488), (0, -520), (126, -488), (236, -390, 0.4),
                    (236, -30, 0.2)])
    d.path(glass, down("#bfe9f7", "sky", "#a3d6ee"))
    with d.inside(glass):
        for x in (-118, 0, 118):
            d.line(line((x, 0), (x, -560)), "white", 10)
        for y in (-150, -270, -390):
            d.line(line((-260, y), (260, y)), "white", 10)
        d.gleam(polygon([(-210, -60), (-120, -60), (60, -520), (-30, -520)]), 0.22)
    for s in (-1, 1):
        d.form(box(s * 56 - 52, -150, 104, 150, (10, 10, 0, 0)), "teal", 5)
        d.form(box(s * 56 - 38, -136, 76, 120, 8), "mint", 3)
        d.form(box(s * 12 - 4, -90, 8, 42, 4), "butter", 1)
    d.form(star(0, -582, 46, 24, 5, r=7), "butter", 6)
    for i, x in enumerate((-640, -420, 420, 640)):
        d.line(line((x, -350), (x, -440)), "stone", 7)
        d.form(smooth([(x + 3, -438, 0.4), (x + 62, -430), (x + 70, -402), (x + 3, -396, 0.4)]), BRIGHT[i], 4)


def shop_window(d, x, y, colour):
    d.form(box(x - 60, y - 122, 120, 122, 8), "pearl", 4)
    d.form(box(x - 50, y - 106, 100, 96, 6), light(colour, 0.7), 3)
    for i in range(4):
        d.form(smooth([(x - 66 + i * 33, y - 146, 0.2), (x - 33 + i * 33, y - 146, 0.2), (x - 33 + i * 33, y - 106, 0.6),
                       (x - 49 + i * 33, y - 96), (x - 66 + i * 33, y - 106, 0.6)]), "white" if i % 2 else colour, 3)
    d.form((heart(x, y - 46, 44), star(x, y - 46, 26, 13, 5, r=4), oval(x, y - 46, 20))[int(abs(x)) // 40 % 3], colour, 3)


def white(d):
    """A white square, which is enlarged to cover the screen. Scenes can tint it."""
    d.path("M-10-10L10-10L10 10L-10 10Z", "#ffffff")


PICTURES = {"PlayButton": play_button, "White": white}

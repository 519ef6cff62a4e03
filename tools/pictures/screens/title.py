"""The title: the games' names and the big button."""
from colours import light, shade
from drawing import down, glow
from screens.letters import word
from shapes import box, heart, line, oval, polygon, smooth, star

BRIGHT = ("coral", "marigold", "leaf", "ocean", "plum", "rose")


def ribbon(d, y, half, colour):
    for s in (-1, 1):
        d.form(polygon([(s * (half - 30), y - 6, 4), (s * (half + 74), y - 6, 5), (s * (half + 46), y + 42, 4),
                        (s * (half + 74), y + 90, 5), (s * (half - 30), y + 90, 4)]), shade(colour, 0.25), 4)
    d.form(smooth([(-half, y - 46, 0.2), (0, y - 58), (half, y - 46, 0.2), (half, y + 76, 0.2), (0, y + 69),
                   (-half, y + 76, 0.2)], pull=1.6), colour, 6)


def logo_ostrel(d):
    d.path(oval(0, -110, 640, 290), glow("white", 0.5))
    ribbon(d, 26, 226, "cherry")
    word(d, "OSTREL", -86, BRIGHT, 1.75)
    word(d, "TOWN", 66, ("white",), 0.66, dance=(3, -3), steps=(2, -2), cloud=False)
    sun_face(d, -548, -288)
    d.form(heart(556, -262, 84), "rose", 6)
    d.gleam(oval(536, -282, 9, 7))


def logo_quorra(d):
    d.path(oval(0, -110, 640, 290), glow("white", 0.5))
    ribbon(d, 26, 240, "teal")
    word(d, "QUORRA", -86, ("plum", "rose", "marigold", "teal", "ocean", "coral"), 1.6)
    word(d, "PLAZA", 66, ("white",), 0.66, dance=(3, -3), steps=(2, -2), cloud=False)
    d.form(star(-560, -256, 56, 29, 5, r=8), "butter", 6)
    bag(d, 572, -240)


def logo_belvane(d):
    d.path(oval(0, -110, 660, 290), glow("white", 0.5))
    ribbon(d, 26, 250, "ocean")
    word(d, "BELVANE", -86, ("coral", "marigold", "teal", "ocean", "rose", "leaf", "tangerine"), 1.42)
    word(d, "ISLAND", 66, ("white",), 0.62, dance=(3, -3), steps=(2, -2), cloud=False)
    little_palm(d, -556, -214)
    d.form(star(566, -252, 58, 30, 5, turn=-78, r=11), "coral", 6)
    d.stamp(oval(0, 0, 5), "butter", [(566, -252), (566, -280), (590, -262), (582, -230), (550, -230), (542, -262)])


def logo_lurra(d):
    d.path(oval(0, -110, 640, 290), glow("white", 0.5))
    ribbon(d, 26, 262, "forest")
    word(d, "LURRA", -86, ("tangerine", "rose", "plum", "teal", "marigold"), 1.75)
    word(d, "RESORT", 66, ("white",), 0.62, dance=(3, -3), steps=(2, -2), cloud=False)
    for x, y, turn, colour in ((-520, -250, -18, "coral"), (520, -250, 18, "teal")):
        with d.placed(x, y, turn):
            d.form(smooth([(0, -16), (42, 16), (36, 50), (0, 42), (-36, 50), (-42, 16)]), colour, 5)
            for px, py in ((-54, -14), (-21, -46), (21, -46), (54, -14)):
                d.form(oval(px, py, 17, 21), colour, 4)


def little_palm(d, x, y):
    with d.placed(x, y):
        d.form(oval(6, 72, 62, 18), "sand", 4)
        d.line(line((0, 68), (4, 10), (22, -36)), "wood", 17)
        for turn in (-98, -52, -8, 38, 84):
            with d.placed(22, -38, turn):
                d.form(smooth([(-6, 0), (-17, -38), (0, -80, 0.3), (17, -38), (6, 0)]), "leaf", 4)


def sun_face(d, x, y):
    with d.placed(x, y):
        for i in range(10):
            with d.placed(turn=i * 36):
                d.line(line((0, -52), (0.1, -66)), "marigold", 11)
        d.form(oval(0, 0, 44), "butter", 6)
        for s in (-1, 1):
            d.flat(oval(s * 15, -5, 4.6, 6), "ink")
            d.flat(oval(s * 25, 8, 6, 4), "coral", 0.5)
        d.line(line((-10, 10), (0, 18), (10, 10)), "ink", 4.5)


def bag(d, x, y):
    with d.placed(x, y, 8):
        d.line(line((-18, -44), (-16, -76), (16, -76), (18, -44)), shade("coral", 0.3), 8)
        d.form(polygon([(-40, -50, 8), (40, -50, 8), (47, 38, 10), (-47, 38, 10)]), "coral", 6)
        d.form(heart(0, -2, 34), "white", 2, glint=0)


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
    """The shopping centre, seen over its forecourt."""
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
    """Covers the screen, in any colour."""
    d.path("M-10-10L10-10L10 10L-10 10Z", "#ffffff")


PICTURES = {"LogoOstrel": logo_ostrel, "LogoQuorra": logo_quorra, "LogoBelvane": logo_belvane, "LogoLurra": logo_lurra,
            "PlayButton": play_button, "White": white}

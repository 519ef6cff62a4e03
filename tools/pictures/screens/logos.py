"""The games' logos for the title screen and the map, in each language."""
from colours import shade
from drawing import glow
from screens.letters import height, manner, width, word
from screens.names import names
from shapes import box, heart, line, oval, polygon, smooth, star

WIDE, HIGH = 1078, 240  # largest size of the name in big letters, in pixels
RIBBON = 600            # largest width of the smaller text on a ribbon


def ribbon(d, y, half, colour, high):
    """Draws the ribbon for a logo's smaller text. Its ends hang down, or stand up if `high` (above the big letters)."""
    end = y - 42 if high else y + 42
    for s in (-1, 1):
        d.form(polygon([(s * (half - 30), end - 48, 4), (s * (half + 74), end - 48, 5), (s * (half + 46), end, 4),
                        (s * (half + 74), end + 48, 5), (s * (half - 30), end + 48, 4)]), shade(colour, 0.25), 4)
    d.form(smooth([(-half, y - 46, 0.2), (0, y - 58), (half, y - 46, 0.2), (half, y + 76, 0.2), (0, y + 69),
                   (-half, y + 76, 0.2)], pull=1.6), colour, 6)


def on_ribbon(d, text, y, colour, high):
    top, bottom = height(text)
    size = min(0.66 * manner(text)[1], RIBBON / width(text), 94 / (bottom - top + manner(text)[0]))
    half = width(text) * size / 2
    ribbon(d, y, max(200, half + 74), colour, high)
    middle = y - 4 if high else y + 14
    word(d, text, middle - (top + bottom) / 2 * size, ("white",), size, dance=(3, -3), steps=(2, -2), cloud=False)
    if half < 90:
        for s in (-1, 1):
            d.form(star(s * (half + 62), middle + 2, 20, 10, 5, r=4), "butter", 2)


def logo(above, name, below, colours, colour, beside):
    """Returns a function that draws a logo. `beside(d, half, high)` draws the decoration next to the name, which is 2 * `half`
    wide."""
    def draw(d):
        top, bottom = height(name)
        size = min(1.75 * manner(name)[1], WIDE / width(name), HIGH / (bottom - top))
        line = 16 - bottom * size / 2 if above else -52 - (bottom + 19.5) * size
        d.path(oval(0, -110, 640, 290), glow("white", 0.5))
        on_ribbon(d, above or below, line + (top - 19.5) * size - 80 if above else 26, colour, bool(above))
        word(d, name, line, colours, size)
        with d.placed(0, line):
            beside(d, width(name) * size / 2, 100 * size)
    return draw


def sun_and_heart(d, half, high):
    sun_face(d, -half - 12, -high - 26)
    d.form(heart(half + 44, -high - 12, 84), "rose", 6)
    d.gleam(oval(half + 24, -high - 32, 9, 7))


def star_and_bag(d, half, high):
    d.form(star(-half - 21, -high - 10, 56, 29, 5, r=8), "butter", 6)
    bag(d, half + 48, -high - 8)


def palm_and_starfish(d, half, high):
    little_palm(d, -half - 45, 14 - high)
    with d.placed(half + 60, -high - 26):
        d.form(star(0, 0, 58, 30, 5, turn=-78, r=11), "coral", 6)
        d.stamp(oval(0, 0, 5), "butter", [(0, 0), (0, -28), (24, -10), (16, 22), (-16, 22), (-24, -10)])


def paws(d, half, high):
    for s, colour in ((-1, "coral"), (1, "teal")):
        with d.placed(s * (half + 82), 4 - high, s * 18):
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


LOGOS = {
    "Ostrel": (("coral", "marigold", "leaf", "ocean", "plum", "rose"), "cherry", sun_and_heart),
    "Quorra": (("plum", "rose", "marigold", "teal", "ocean", "coral"), "teal", star_and_bag),
    "Belvane": (("coral", "marigold", "teal", "ocean", "rose", "leaf", "tangerine"), "ocean", palm_and_starfish),
    "Lurra": (("tangerine", "rose", "plum", "teal", "marigold"), "forest", paws),
}


def pictures():
    """Returns one picture for each spelling of a name. Languages with the same spelling share the picture of the first one."""
    drawn = {}
    for game, manner in LOGOS.items():
        for language, parts in names(game):
            drawn.setdefault((game, parts), ("Logo" + game + language.replace("English", ""), logo(*parts, *manner)))
    return dict(drawn.values())


PICTURES = pictures()

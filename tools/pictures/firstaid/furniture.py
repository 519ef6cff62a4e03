"""Furniture and decoration of the clinic."""
from colours import light, mix, shade
from drawing import down, glow
from home.parts import board, cushion, knob, leg, top
from home.seats import blanket
from playable.doors import drawer_inside, frames
from shapes import box, flower, heart, line, oval, polygon, smooth, star

TONES = ("coral", "butter", "mint", "sky")


def bench(d):
    """A bench like a caterpillar with three seats, 5.4 units long. Its head looks at the friends who wait."""
    d.contact(0, 2, 260, 13)
    for x in (-170, -10, 150):
        for s in (-1, 1):
            d.form(oval(x + s * 34, -12, 20, 14), "tangerine", 3)
    for x, colour in ((150, "mint"), (-10, "butter"), (-170, "rose")):
        d.form(smooth([(x - 86, -20, 0.5), (x - 90, -64), (x - 74, -90, 0.5), (x + 74, -90, 0.5), (x + 90, -64), (x + 86, -20, 0.5)]), colour, 9)
        d.form(smooth([(x - 70, -86), (x, -102), (x + 70, -86), (x, -74)]), light(colour, 0.5), 2)
        d.flat(heart(x, -46, 30), "white", 0.75)
    for s in (-1, 1):
        d.line(line((246 + s * 16, -158), (246 + s * 32, -198)), "forest", 7)
        d.form(oval(246 + s * 34, -204, 11), "coral", 3)
    d.form(oval(246, -110, 56, 56), "leaf", 8)
    for s in (-1, 1):
        d.flat(oval(246 + s * 20, -120, 7, 10), "ink")
        d.flat(oval(246 + s * 20 - 2, -123, 3), "white")
        d.path(oval(246 + s * 34, -98, 13, 9), glow("coral", 0.8))
    d.line(line((234, -94), (246, -84), (258, -94)), "ink", 5)


def counter(d):
    """The counter, 5 units wide. Its top is 1.5 units high."""
    d.contact(0, 2, 250, 12)
    d.form(box(-240, -138, 480, 138, 18), "white", 7, glint=0)
    for i in range(4):
        x = -174 + i * 116
        for y in (-70, -16):
            d.flat(box(x - 50, y - 46, 100, 46, 14), shade(TONES[i], 0.4))
    top(d, -254, -162, 508, "teal", 14, 10)


def drawer(colour):
    """A drawer of the counter, with a heart as its handle. `part` pulls it out towards the viewer, from 0 to 1."""
    def at(part):
        def draw(d):
            with d.placed(0, 20 * part, scale=1 + 0.05 * part):
                if part:
                    d.flat(box(-45, 2, 90, 9, 4), "ink", 0.2)
                d.form(box(-50, -46, 100, 46, 14), colour, 4)
                d.flat(heart(0, -23, 20), "white", 0.95)
        return draw
    return at


def shelf(d):
    """A shelf like a wave on the wall, 5 units long."""
    d.form(smooth([(-250, -4, 0.2), (250, -4, 0.2), (246, 20, 0.4), (180, 30), (110, 18), (40, 32), (-30, 18), (-100, 32), (-170, 18), (-246, 24, 0.4)]), "teal", 5)
    d.form(box(-252, -8, 504, 13, 6), light("teal", 0.45), 2)


def couch(d):
    """A couch to lie on, 4 units long, with its head end on the left."""
    d.contact(0, 2, 214, 12)
    for x in (-160, 160):
        d.form(oval(x, -16, 18), "slate", 4)
        d.flat(oval(x, -16, 7), "pearl")
    d.form(star(-196, -164, 84, 48, 5, r=22), "coral", 8)
    for s in (-1, 1):
        d.flat(oval(-196 + s * 15, -174, 5, 7), "ink")
    d.line(line((-206, -156), (-196, -150), (-186, -156)), "ink", 4)
    board(d, -204, -72, 408, 38, "white", 16, grain=False)
    d.flat(box(-180, -58, 360, 10, 5), "mint")
    cushion(d, -188, -112, 376, 46, "#e6fbf4", 5, 2)
    cushion(d, -174, -146, 108, 46, "white", 6, 5)
    d.form(box(188, -124, 20, 92, 10), "white", 4, glint=0)


def table(d):
    """A table whose top rests on a coral. It is 3.8 units wide and 1.5 high."""
    d.contact(0, 2, 110, 10)
    for s in (-1, 1):
        d.line(smooth([(0, -8), (s * 14, -70), (s * 90, -134)], closed=False), "rose", 22)
    d.line(line((0, -6), (0.1, -134)), "rose", 30)
    d.form(smooth([(-78, 0, 0.3), (-50, -22), (50, -22), (78, 0, 0.3)]), "rose", 5)
    top(d, -190, -162, 380, "white", 14, 10)


def lamp(on):
    """A lamp like a jellyfish that hangs from the ceiling. The pivot is its upper end."""
    def draw(d):
        d.room(-90, 0, 180, 230)
        d.line(line((0, 0), (0.1, 70)), "white", 5)
        for x, long in ((-44, 60), (-22, 78), (0, 66), (22, 82), (44, 58)):
            d.line(smooth([(x, 130), (x + 8, 130 + long * 0.35), (x - 7, 130 + long * 0.7), (x + 3, 130 + long)], closed=False), "#ffe2a0" if on else "#c9b8e6", 8)
        bell = smooth([(-76, 136, 0.3), (-72, 92), (0, 56), (72, 92), (76, 136, 0.3), (38, 128), (0, 138), (-38, 128)])
        d.form(bell, "#fff0b8" if on else "#cfc0ea", 7)
        for s in (-1, 1):
            if on:
                d.flat(oval(s * 22, 104, 5, 7), "ink")
            else:
                d.line(line((s * 22 - 8, 104), (s * 22, 108), (s * 22 + 8, 104)), "ink", 4)
        d.line(line((-7, 115), (0, 120), (7, 115)), "ink", 3.5)
    return draw


def chart(d):
    """A chart for testing eyes, with animals that get smaller and smaller. The pivot is where it hangs."""
    d.line(line((-60, 18), (0, 0), (60, 18)), "wood", 5)
    d.form(box(-84, 16, 168, 232, 14), "white", 5, glint=0)
    d.flat(box(-84, 16, 168, 16, 6), "coral")
    for y, r, places in ((82, 31, (0,)), (146, 20, (-38, 38)), (192, 13, (-50, 0, 50)), (224, 8, (-52, -18, 18, 52))):
        for i, x in enumerate(places):
            bear(d, x, y, r, ("#b9794a", "#8fd9a8", "#f98fa9", "#86cff4")[(i + int(r)) % 4])


def bear(d, x, y, r, colour):
    for s in (-1, 1):
        d.flat(oval(x + s * r * 0.7, y - r * 0.65, r * 0.36), colour)
    d.flat(oval(x, y, r, r * 0.88), colour)
    for s in (-1, 1):
        d.flat(oval(x + s * r * 0.36, y - r * 0.08, r * 0.13), "ink")
    d.flat(oval(x, y + r * 0.3, r * 0.3, r * 0.2), "#fff0d6")


def ruler(d):
    """A seahorse with a scale for measuring how tall a friend is. It hangs on the wall and is 3.4 units high."""
    d.form(box(-36, -340, 72, 340, 20), "butter", 6)
    for i in range(1, 16):
        long = 34 if i % 3 == 0 else 18
        d.line(line((-30, -i * 21), (-30 + long, -i * 21 + 0.1)), "tangerine", 4)
    d.stamp(heart(0, 0, 17), "coral", [(18, -62), (18, -125), (18, -188), (18, -251)])
    d.form(oval(0, -352, 44, 38), "tangerine", 6)
    for s in (-1, 1):
        d.flat(oval(s * 16, -358, 5, 7), "ink")
    d.line(line((-9, -340), (0, -334), (9, -340)), "ink", 4)


def poster(d):
    """A friendly heart with a plaster."""
    d.form(box(-74, 0, 148, 176, 14), "#fff9ec", 5, glint=0)
    d.path(box(-64, 10, 128, 156, 10), down("#c9eef2", "#e7f7ef"))
    d.form(heart(0, 84, 92), "coral", 6)
    for s in (-1, 1):
        d.flat(oval(s * 16, 76, 5, 7), "ink")
    d.line(line((-10, 92), (0, 99), (10, 92)), "ink", 4.5)
    with d.placed(29, 50, 36):
        d.form(box(-22, -8, 44, 16, 8), "#f3c39a", 2)
        d.flat(box(-8, -7, 16, 14, 4), "cream")


def mobile(d):
    """A mobile with fish that turn above the bed."""
    d.line(line((0, 0), (0.1, 44)), "white", 4)
    d.line(line((-92, 52), (0, 44), (92, 52)), "wood", 8)
    for x, long, colour in ((-88, 46, "coral"), (-30, 76, "butter"), (32, 52, "sky"), (88, 80, "lilac")):
        d.line(line((x, 48), (x + 0.1, 48 + long)), "white", 3)
        y = 62 + long
        d.form(smooth([(x - 26, y), (x - 4, y - 15), (x + 16, y, 0.4), (x + 32, y - 14, 0.3), (x + 32, y + 14, 0.3), (x + 16, y, 0.4), (x - 4, y + 15)]), colour, 3)
        d.flat(oval(x - 13, y - 3, 3), "ink")


def basin(d):
    """A washbasin like a shell. Its tap is at the same spot as in all washbasins."""
    d.contact(0, 0, 50, 6)
    d.form(smooth([(-18, -100), (18, -100), (16, -20), (36, 0, 0.3), (-36, 0, 0.3), (-16, -20)], pull=0.7), "white", 5, glint=0)
    shell = smooth([(-92, -142, 0.3), (92, -142, 0.3), (76, -106), (36, -86), (-36, -86), (-76, -106)])
    d.form(shell, "#ffb8ab", 6)
    with d.inside(shell):
        for i in range(-3, 4):
            d.line(line((i * 9, -84), (i * 27, -146)), "#ffd6cb", 6, 0.8)
    d.form(box(-96, -152, 192, 15, 7), "white", 3, glint=0)
    d.path(smooth([(-16, -150), (-16, -196), (8, -208), (19, -190)], closed=False), None, "butter", 12)
    d.form(oval(-16, -206, 13, 8), "coral", 3)


def plant(d):
    d.contact(0, 2, 50, 7)
    for turn, long in ((-40, 140), (-14, 190), (14, 176), (42, 130)):
        with d.placed(0, -60, turn):
            d.form(smooth([(-10, 0), (-22, -long * 0.5), (6, -long, 0.3), (20, -long * 0.5), (10, 0)]), ("forest", "leaf")[turn % 4 == 0], 5)
    d.form(smooth([(-48, -74, 0.2), (48, -74, 0.2), (36, 0, 0.4), (-36, 0, 0.4)]), "sky", 6)
    for s in (-1, 1):
        d.flat(oval(s * 13, -42, 4, 6), "ink")
    d.line(line((-7, -30), (0, -26), (7, -30)), "ink", 3.5)


DRAWERS = {name: picture for tone in TONES for name, picture in frames(f"Drawer{tone.capitalize()}", 4, drawer(tone)).items()}
PICTURES = DRAWERS | {"DrawerInside": drawer_inside(96, 42), "Bench": bench, "Counter": counter, "Shelf": shelf, "Couch": couch, "Blanket": blanket("mint", "hearts", "white"), "Table": table, "LampOn": lamp(True), "LampOff": lamp(False),
            "EyeChart": chart, "Ruler": ruler, "Poster": poster, "Mobile": mobile, "Basin": basin, "Plant": plant}

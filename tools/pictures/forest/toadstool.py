"""The toadstool house, a room in the stem below a cap as wide as a roof, and smaller toadstools."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import box, flower, heart, line, oval, smooth

STEM = "#fbe9c9"
ROOM = smooth([(-226, -22, 0.25), (-232, -210), (-190, -372), (0, -424), (190, -372), (232, -210), (226, -22, 0.25), (0, -18)])


def dot(d, x, y, rx, ry, turn=0):
    with d.placed(x, y, turn):
        d.form(oval(0, 0, rx, ry), "#fff4dd", min(rx, ry) * 0.16, glint=0)


def house(d):
    """The stem with its room. The cap lies on it, 4.25 units above the ground."""
    d.contact(0, 0, 330, 20)
    for s in (-1, 1):
        d.form(smooth([(s * 210, -70), (s * 300, -34), (s * 332, 0, 0.4), (s * 200, 8)]), shade(STEM, 0.06), 8)
    d.form(smooth([(-268, 0, 0.4), (-262, -60), (-276, -230), (-230, -440, 0), (230, -440, 0), (276, -230), (262, -60), (268, 0, 0.4), (0, 10)]), STEM, 18)
    d.path(ROOM, None, shade(STEM, 0.16), 16)
    d.path(ROOM, down("#f6b98e", "#f9cf9d", "#fbdcae"))
    with d.inside(ROOM):
        for i, x in enumerate(range(-210, 240, 60)):
            d.line(smooth([(x, -430), (x * 1.05, -240), (x, -60)], closed=False), "#f0ab80", 5, 0.55)
            for j in range(3):
                d.flat(heart(x + 30, -330 + j * 96 + (i % 2) * 44, 15), "#fbe0bd", 0.9)
        d.path(box(-260, -74, 520, 80), down("#d99c6c", "#c5835a"))
        for y in (-56, -36):
            d.line(line((-250, y), (250, y + 0.1)), "#b8754f", 4, 0.6)
        d.path(smooth([(-232, -400, 0), (-150, -380), (-190, -200), (-206, -70), (-240, -60, 0)]), "#a85c54", opacity=0.12)
        # A window with a view.
    d.form(oval(96, -268, 62), "#fff4dd", 5, glint=0)
    with d.inside(oval(96, -268, 48)):
        d.path(box(40, -320, 110, 110), down("#9be0d8", "#dff5cf"))
        d.form(smooth([(30, -240), (80, -262), (160, -238), (160, -200, 0), (30, -200, 0)]), "#8fd09c", 3)
        d.form(smooth([(104, -262, 0.3), (120, -290), (138, -262, 0.3), (120, -256)]), "coral", 2)
        d.flat(box(116, -258, 8, 20, 3), "#fff3dc")
    d.line(line((96, -314), (96.1, -222)), "#fff4dd", 7)
    d.line(line((50, -268), (142, -267.9)), "#fff4dd", 7)


def cap(d):
    """The cap. The pivot is where it lies on the stem."""
    for x in (-150, 150):
        d.path(oval(x * 0.2, 8, 240, 26), shade(STEM, 0.3), opacity=0.25)
    under = smooth([(-462, -26, 0.3), (-240, 16), (0, 32), (240, 16), (462, -26, 0.3), (300, -120), (0, -140), (-300, -120)])
    d.form(under, light("blush", 0.25), 6)
    with d.inside(under):
        for i in range(-9, 10):
            d.line(line((i * 24, -70), (i * 50, 40)), shade("blush", 0.1), 4, 0.55)
    hat = smooth([(-478, -26, 0.35), (-452, -150), (-330, -284), (-130, -362), (30, -372), (190, -346), (360, -256), (456, -140), (478, -26, 0.35), (300, -62), (0, -78), (-300, -62)])
    d.form(hat, "cherry", 24)
    with d.inside(hat):
        d.path(smooth([(-430, -150), (-300, -290), (-100, -364), (-240, -240), (-350, -120)]), "white", opacity=0.14)
        for args in ((-330, -168, 58, 50, -34), (-196, -290, 44, 34, -24), (-190, -108, 36, 30, 0), (250, -250, 52, 42, 30), (368, -132, 46, 42, 40), (-410, -66, 30, 26, -30), (222, -104, 34, 28, 6), (90, -342, 40, 22, 8), (450, -50, 30, 24, 20)):
            dot(d, *args)
    # The spot for a small round window in which a snail lives.
    d.point("dormer", 10, -196)


def chimney(d):
    d.form(smooth([(-30, 0, 0), (-26, -86, 0.4), (26, -86, 0.4), (30, 0, 0)]), "brick", 6)
    for x, y in ((-12, -22), (12, -44), (-10, -66)):
        d.flat(box(x - 9, y - 5, 18, 9, 3), shade("brick", 0.16))
    d.form(smooth([(-48, -82, 0.4), (0, -118), (48, -82, 0.4), (0, -74)]), "butter", 5)


DORMER = oval(0, 0, 60)


def dormer(step):
    """The round window in the toadstool's cap: shut at `step` 0, then with a snail."""
    def draw(d):
        d.form(oval(0, 0, 80), "#fff4dd", 7, glint=0)
        d.path(DORMER, down("#5a3558", "#8b5468"))
        if step == 0:
            d.form(DORMER, "#8fd7cf", 5)
            d.line(line((0, -56), (0.1, 56)), "#fff4dd", 8)
            d.line(line((-56, 0), (56, 0.1)), "#fff4dd", 8)
            d.gleam(smooth([(-44, -16), (-26, -40), (-12, -44), (-30, -18)]), 0.5)
        else:
            with d.inside(DORMER):
                with d.placed(0, (0, 62, 26, 6, 6)[step]):
                    d.form(oval(22, 24, 44), "lilac", 8)
                    d.line(smooth([(22, 52), (-6, 34), (6, 2), (36, 4), (42, 30), (22, 34), (18, 22)], closed=False), shade("lilac", 0.24), 7)
                    for s in (-1, 1):
                        d.line(line((-22 + s * 10, 4), (-22 + s * 17, -26)), "#f4c98c", 7)
                        d.form(oval(-22 + s * 17, -30, 10), "white", 2, glint=0)
                        if step == 4:
                            d.line(line((-22 + s * 17 - 6, -29), (-22 + s * 17, -34), (-22 + s * 17 + 6, -29)), "ink", 4)
                        else:
                            d.flat(oval(-22 + s * 17, -30, 5), "ink")
                    d.form(smooth([(-46, 12), (-22, -4), (4, 12), (8, 70), (-44, 70)]), "#f4c98c", 5)
                    d.line(line((-30, 18), (-21, 26), (-12, 18)), "#8a5a3c", 4)
                    d.path(oval(-38, 18, 6, 5), "coral", opacity=0.7)
        d.room(-82, -82, 164, 164)
    return draw


def bed(d):
    """A walnut shell filled with moss."""
    d.contact(0, 0, 200, 12)
    for s in (-1, 1):
        d.form(smooth([(s * 110, -10), (s * 132, -44), (s * 158, -10), (s * 136, 2)]), "walnut", 4)
    d.form(smooth([(-206, -138, 0.4), (-150, -116), (0, -104), (150, -104), (200, -110, 0.4), (190, -50), (130, -22), (0, -14), (-130, -22), (-196, -56)]), "wood", 12)
    d.form(smooth([(-186, -112), (-100, -126), (80, -122), (184, -104), (100, -84), (-120, -84)]), "leaf", 6)
    d.form(smooth([(-190, -112), (-176, -146), (-130, -152), (-96, -132), (-108, -104), (-160, -98)]), "white", 5, glint=0)
    d.flat(heart(-142, -122, 22), "blush")
    d.point("pillow", -142, -132)


def blanket(d):
    """A blanket made of a leaf."""
    cover = smooth([(-22, -176), (50, -196), (140, -172), (204, -116, 0.4), (196, -66), (110, -38), (30, -34), (-26, -48, 0.5), (-12, -110)])
    d.form(cover, "#5cb37c", 10)
    with d.inside(cover):
        d.line(smooth([(-30, -112), (80, -112), (210, -98)], closed=False), "#a6dc9a", 7)
        for x in (16, 62, 108, 150):
            d.line(line((x, -112), (x + 24, -144), (x + 30, -200)), "#a6dc9a", 5)
            d.line(line((x, -111), (x + 22, -80), (x + 28, -30)), "#a6dc9a", 5)
    d.form(oval(140, -86, 17, 14), "cherry", 3)
    d.stamp(oval(0, 0, 3), "ink", [(134, -90), (146, -84), (137, -80)])


def shelf(d):
    """A mushroom that grows on the wall and is a shelf."""
    d.form(smooth([(-112, -22, 0.4), (112, -22, 0.4), (86, 10), (0, 22), (-86, 10)]), "#ffb27a", 8)
    d.form(smooth([(-116, -24, 0.4), (0, -30), (116, -24, 0.4), (96, -12), (0, -6), (-96, -12)]), "#ffe3bd", 3)


def lamp(lit):
    """A small toadstool that glows at night."""
    def draw(d):
        d.contact(0, 0, 56, 8)
        d.form(smooth([(-20, 0, 0.4), (-15, -90), (-18, -196, 0), (18, -196, 0), (15, -90), (20, 0, 0.4)]), STEM, 5)
        leaf(d, 14, -46, 44, 48, "leaf")
        leaf(d, -14, -66, 38, -50, "forest")
        colour = "#ffe07a" if lit else "#8fd7cf"
        hat = smooth([(-82, -186, 0.3), (-66, -246), (0, -282), (66, -246), (82, -186, 0.3), (0, -174)])
        d.form(hat, colour, 9)
        with d.inside(hat):
            for args in ((-42, -222, 14, 12), (4, -252, 17, 13), (46, -214, 13, 11), (-4, -202, 9, 7)):
                d.flat(oval(*args), "#fff9e6")
        for x in (-14, 14):
            if lit:
                d.line(line((x - 5, -150), (x, -156), (x + 5, -150)), "#8a5a3c", 4)
            else:
                d.line(line((x - 5, -154), (x, -149), (x + 5, -154)), "#8a5a3c", 4)
    return draw


def bouncer(high, wide, colour):
    """A soft toadstool to jump on. `high` is how far its cap springs up, in pixels."""
    def draw(d):
        d.contact(0, 0, 120 * wide, 12)
        top = -118 - high
        d.form(smooth([(-70 * wide, 0, 0.3), (-52 * wide, -50), (-56 * wide, top + 30, 0), (56 * wide, top + 30, 0), (52 * wide, -50), (70 * wide, 0, 0.3), (0, 6)]), STEM, 9)
        for s in (-1, 1):
            d.flat(oval(s * 19, -48 - high * 0.3, 6.5, 8), "ink")
            d.flat(oval(s * 19 - 2, -51 - high * 0.3, 2.2), "white")
            d.path(oval(s * 35, -36 - high * 0.3, 9, 6), "coral", opacity=0.6)
        d.line(line((-10, -37 - high * 0.3), (0, -29 - high * 0.3), (10, -37 - high * 0.3)), "ink", 4)
        hat = smooth([(-160 * wide, top + 34, 0.4), (-140 * wide, top - 8), (-60 * wide, top - 26 - high * 0.3), (60 * wide, top - 26 - high * 0.3), (140 * wide, top - 8), (160 * wide, top + 34, 0.4), (70 * wide, top + 46), (-70 * wide, top + 46)])
        d.form(hat, colour, 12)
        with d.inside(hat):
            for x, y, r in ((-108, 10, 17), (-50, -10, 20), (14, 12, 17), (70, -8, 21), (124, 16, 15)):
                dot(d, x * wide, top + y, r, r * 0.72)
        d.room(-160 * wide, -190, 320 * wide, 190)
    return draw


PICTURES = {
    "House": house, "HouseCap": cap, "Chimney": chimney, **{f"Snail{i + 1}": dormer(i) for i in range(5)}, "Bed": bed, "Shelf": shelf, "Blanket": blanket, "Lamp": lamp(False), "LampOn": lamp(True),
    "Bouncer": bouncer(0, 1.1, "tangerine"), "BouncerDown": bouncer(-46, 1.18, "tangerine"), "BouncerUp": bouncer(36, 1.04, "tangerine"),
    "BouncerLilac": bouncer(0, 0.9, "#a58be0"), "BouncerLilacDown": bouncer(-40, 0.98, "#a58be0"), "BouncerLilacUp": bouncer(34, 0.84, "#a58be0"),
}
MIDDLE = tuple(f"Snail{i + 1}" for i in range(5))

"""The pond, the great duck to ride on, and the animals that live there."""
from colours import light, rgb, shade
from drawing import down
from home.parts import leaf
from shapes import box, heart, line, oval, smooth

SHORE = smooth([(-985, -120), (-900, -196), (-640, -216), (-300, -232), (60, -222), (420, -234), (760, -210), (950, -168), (992, -104), (900, -40), (620, -6),
                (240, 2), (-160, -4), (-560, 4), (-860, -34)])


def pond(d):
    """The pond. The pivot is on its near shore. PondFront hides the lower half of everything that swims."""
    with d.placed(0, 5, scale=1.012):
        d.path(SHORE, down("#d7c78d", "#f8e4b4"))
    d.path(SHORE, down("#bff0ec", "#83dbe2", "#4fc3d8", "#3cb2cf"))
    with d.inside(SHORE):
        for x, w, h in ((-800, 120, 60), (-590, 150, 76), (-180, 110, 54), (110, 140, 70), (560, 150, 80), (800, 110, 56)):
            d.path(smooth([(x - w, -236), (x + w, -236), (x + w * 0.7, -236 + h * 0.7), (x, -236 + h), (x - w * 0.7, -236 + h * 0.7)]), "#62b9a8", opacity=0.3)
        for x, y, w in ((-720, -150, 90), (-420, -110, 70), (-230, -176, 60), (20, -90, 110), (300, -150, 80), (520, -104, 90), (760, -130, 60), (-560, -60, 80), (680, -56, 70)):
            d.line(line((x - w, y), (x, y + 7), (x + w, y)), "white", 5, 0.5)
    for x, y, size in ((-700, -186, 0.9), (-610, -172, 0.7), (600, -190, 0.85), (850, -120, 1.1)):
        pad(d, x, y, size)


def by_night(colour):
    """Returns a darker colour. At night, moonlight makes furniture brighter than the water behind it; this compensates for that."""
    return "#" + "".join(f"{round(v * part):02x}" for v, part in zip(rgb(colour), (0.6, 0.62, 0.88)))


def pond_front(seen=lambda colour: colour):
    """The water in front, which hides everything below the surface."""
    def draw(d):
        near, nearest, light_on_it = seen("#42b8d1"), seen("#3cb2cf"), seen("#fffdf8")
        with d.inside(SHORE):
            d.path(box(-1000, -78, 2000, 90), down((near, 0), (near, 0.9), (near, 1), (nearest, 1)))
            for x, y, w in ((-690, -28, 80), (-300, -24, 90), (60, -22, 80), (420, -26, 90), (740, -34, 60)):
                d.line(line((x - w, y), (x, y + 5), (x + w, y)), light_on_it, 5, 0.5)
        d.room(-1000, -80, 2000, 90)
    return draw


def pad(d, x, y, size, bloom=True):
    with d.placed(x, y, scale=size):
        d.form(smooth([(-56, 0), (-30, -13), (10, -15), (48, -10), (58, 0), (40, 11), (0, 15), (-38, 11)]), "#62bd6b", 4)
        d.line(line((-2, -1), (40, -9)), "#a3dd8f", 3)
        if bloom:
            for turn in (-58, -30, 30, 58, 0):
                leaf(d, -14, -4, 36, turn, "#ffb0c4", 0.3, vein=False)
            d.flat(oval(-14, -8, 7, 4), "butter")


def lily_frog(look):
    """A frog that sits on a lily pad, and sings or shuts its eyes."""
    def draw(d):
        pad(d, 0, -6, 1.25, bloom=False)
        d.form(smooth([(-34, -12), (-38, -40), (-20, -62), (20, -62), (38, -40), (34, -12), (0, -6)]), "#7fcf58", 6)
        for s in (-1, 1):
            d.form(smooth([(s * 22, -10), (s * 52, -16), (s * 50, -34), (s * 32, -38)]), "#6fbf4c", 4)
            d.form(oval(s * 18, -66, 14), "#7fcf58", 3)
            if look == "shut":
                d.line(line((s * 18 - 7, -66), (s * 18, -62), (s * 18 + 7, -66)), "ink", 3)
            else:
                d.flat(oval(s * 18, -66, 8.5), "white")
                d.flat(oval(s * 18 + 1, -65, 5), "ink")
        d.flat(smooth([(-22, -30), (0, -36), (22, -30), (16, -12), (-16, -12)]), "#e8f6bd")
        if look == "sing":
            d.flat(oval(0, -42, 11, 9), "#8c3550")
            d.flat(oval(0, -37, 7, 4), "rose")
            d.form(oval(0, -22, 19, 15), "#f2fbd0", 4)
        else:
            d.line(line((-17, -45), (0, -37), (17, -45)), shade("#6fbf4c", 0.4), 3.5)
        d.room(-76, -86, 152, 100)
    return draw


# The duck boat, which looks to the right. Friends sit between its far side and its near side.
DUCK = "#ffd85a"


def boat_back(d):
    d.form(smooth([(-236, -244, 0.3), (-176, -214), (-70, -196), (60, -200), (130, -230), (150, -120), (60, -60), (-130, -60), (-200, -130)]), shade(DUCK, 0.18), 8)
    d.flat(smooth([(-190, -196), (-60, -184), (70, -188), (110, -150), (60, -84), (-130, -84)]), "#c7743f")
    for x in (-150, -2):
        d.form(box(x - 52, -206, 104, 110, (26, 26, 6, 6)), "coral", 6)
        d.form(heart(x, -172, 26), "blush", 2)
    d.point("left", -150, -112)
    d.point("right", -2, -112)


def boat_front(d):
    hull = smooth([(-252, -262, 0.3), (-206, -196), (-120, -160), (0, -152), (84, -172), (128, -236), (214, -232), (236, -150), (206, -54), (120, 10), (-122, 12), (-228, -58), (-263, -150)])
    d.form(hull, DUCK, 18)
    d.line(smooth([(-212, -196), (-120, -160), (0, -152), (86, -172)], closed=False), light(DUCK, 0.6), 10)
    with d.inside(hull):
        d.path(box(-260, -34, 520, 60), "#fff6da")
        d.path(box(-260, -38, 520, 10), "coral")


def boat_wing(d):
    """The duck's wing. The pivot is its shoulder, around which it turns."""
    d.form(smooth([(26, -14), (20, -40), (-30, -46), (-96, -34), (-168, -44, 0.3), (-146, -8), (-158, 6, 0.4), (-116, 22), (-118, 34, 0.4), (-60, 42), (6, 26)]), shade(DUCK, 0.08), 9)
    for y, x in ((-12, -118), (8, -92)):
        d.line(line((x, y), (x + 46, y + 6), (x + 86, y - 2)), shade(DUCK, 0.26), 5)


def boat_head(beak):
    """The duck's head. The pivot is the lower end of the neck, around which it nods."""
    def draw(d):
        d.form(smooth([(-62, 34), (-54, -40), (-58, -100), (44, -100), (54, -40), (66, 34), (0, 52)]), DUCK, 12)
        lower = 16 if beak == "open" else 0
        d.form(smooth([(66, -142, 0.4), (120, -134 + lower), (168, -136 + lower, 0.6), (140, -110 + lower), (72, -112 + lower)]), shade("tangerine", 0.16), 4)
        if beak == "open":
            d.flat(smooth([(66, -156), (140, -146), (130, -124), (70, -126)]), "#8c3550")
        d.form(smooth([(-96, -160), (-82, -222), (-28, -262), (42, -256), (88, -210), (92, -152), (54, -100), (-20, -88), (-74, -108)]), DUCK, 14)
        d.form(smooth([(62, -188, 0.5), (104, -172), (176, -166, 0.5), (182, -148, 0.5), (120, -136), (70, -138, 0.5)]), "tangerine", 5)
        d.flat(oval(20, -186, 17, 21), "ink")
        d.flat(oval(14, -194, 6.5), "white")
        d.flat(oval(25, -176, 3.4), "white")
        d.path(oval(6, -142, 22, 14), "#ff9f7a", opacity=0.55)
        # A sailor's cap, and a bow round the neck.
        d.form(smooth([(-74, -232), (-66, -282), (-6, -304), (46, -286), (54, -250)]), "white", 6, glint=0)
        d.form(smooth([(-84, -226), (-40, -256), (20, -268), (64, -252), (62, -236), (10, -248), (-38, -236), (-78, -208)]), "ocean", 4)
        d.form(oval(-6, -306, 13), "coral", 3)
        for s in (-1, 1):
            d.form(smooth([(0, -62), (s * 54, -90), (s * 62, -40), (s * 46, -30)]), "coral", 5)
        d.form(oval(0, -60, 17), "cherry", 4)
        d.room(-104, -324, 300, 378)
    return draw


def duck(body, head, wing, size, look="swim", collar=None):
    """One of the ducks that come for food. It looks to the right. The pivot is at the water's surface."""
    def draw(d):
        with d.placed(scale=size):
            if look == "eat":  # head under water
                d.form(smooth([(-40, 16), (-46, -30), (-26, -72), (-2, -96, 0.3), (22, -72), (44, -28), (40, 16)]), body, 9)
                d.form(smooth([(-30, -20), (-8, -60), (18, -50), (24, -14), (0, 0)]), wing, 5)
                for x in (-22, 20):
                    d.line(line((x, -62), (x * 1.5, -92)), "tangerine", 6)
                    d.form(smooth([(x * 1.5 - 13, -88), (x * 1.5, -108), (x * 1.5 + 13, -90)]), "tangerine", 2)
                d.line(line((-62, 4), (0, 12), (62, 4)), "white", 5, 0.8)
            else:
                lift = 34 if look == "quack" else 0
                d.form(smooth([(-76, -46, 0.2), (-46, -36), (0, -40), (34, -34), (56, -16), (44, 14), (0, 24), (-46, 16), (-68, -12)]), body, 9)
                d.form(smooth([(14, -22), (18, -70), (62, -74), (60, -20)]), head, 5)
                if collar:
                    d.form(smooth([(16, -34), (40, -28), (61, -34), (60, -22), (38, -16), (16, -22)]), collar, 2)
                d.form(oval(40, -80, 29, 27), head, 7)
                if look == "quack":
                    d.form(smooth([(62, -78), (92, -66, 0.4), (62, -64)]), shade("tangerine", 0.15), 2)
                d.form(smooth([(62, -90), (98, -86 if look == "swim" else -94, 0.4), (94, -76 if look == "swim" else -84, 0.4), (62, -74)]), "tangerine", 3)
                d.flat(oval(48, -86, 5.5, 7), "ink")
                d.flat(oval(46, -89, 2), "white")
                d.path(oval(40, -72, 8, 5), "rose", opacity=0.6)
                d.form(smooth([(14, -22), (-6, -34 - lift), (-46, -32 - lift * 1.6), (-60, -18 - lift * 1.3, 0.4), (-34, -2), (0, 0)]), wing, 5)
            d.room(-80, -114, 184, 140)
    return draw


def looks(name, *colours, **more):
    return {f"{name}{look.title()}": duck(*colours, look=look, **more) for look in ("swim", "eat", "quack")}


def reeds(d):
    d.contact(0, 0, 60, 5)
    for i, (x, high, bend) in enumerate(((-44, 150, -22), (-22, 214, -8), (0, 178, 10), (24, 232, 14), (46, 160, 30))):
        d.line(line((x * 0.6, 0), (x, -high * 0.5), (x + bend, -high)), "#5da75f", 6)
        if i % 2:
            d.form(box(x + bend - 9, -high - 8, 18, 58, 9), "walnut", 4)
    for x, turn, length in ((-34, -34, 130), (-12, -12, 168), (14, 12, 150), (36, 36, 136)):
        leaf(d, x * 0.6, 0, length, turn, "#79c267", 0.1, vein=False)


def feeding_post(d):
    """A little table at the shore with duck food, and a duck on its sign."""
    d.contact(0, 0, 44, 7)
    d.form(box(-11, -120, 22, 120, 5), "wood", 4)
    d.form(smooth([(-74, -132, 0.2), (74, -132, 0.2), (60, -110), (0, -104), (-60, -110)]), "oak", 5)
    d.form(box(-80, -142, 160, 16, 7), light("oak", 0.3), 3)
    d.form(oval(0, -62, 31), "#fff6e2", 4, glint=0)
    d.form(smooth([(-18, -62, 0.4), (-6, -58), (6, -66), (18, -54), (8, -44), (-10, -44)]), DUCK, 2)
    d.form(oval(8, -72, 9), DUCK, 2)
    d.flat(smooth([(16, -74), (25, -70, 0.3), (16, -67)]), "tangerine")
    d.point("top", 0, -138)


PICTURES = {
    "Pond": pond, "PondFront": pond_front(), "PondFrontNight": pond_front(by_night), "LilyFrog": lily_frog("open"), "LilyFrogBlink": lily_frog("shut"), "LilyFrogSings": lily_frog("sing"),
    "DuckBoatBack": boat_back, "DuckBoat": boat_front, "DuckBoatWing": boat_wing, "DuckBoatHead": boat_head("shut"), "DuckBoatHeadQuack": boat_head("open"),
    **looks("Duck", "#fffaf0", "#fffaf0", "#f1e4d4", 1.0), **looks("Drake", "#e9dcc8", "#3f9c77", "#b98a63", 1.04, collar="white"), **looks("Duckling", "#ffe07a", "#ffe07a", "#f9c957", 0.62),
    "Reeds": reeds, "FeedingPost": feeding_post,
}

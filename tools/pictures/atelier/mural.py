"""The big picture on the studio's wall, which a child can colour in, and its paints. Each field is white; the game colours it.
The pivot of every field is the middle of the canvas's lower edge."""
from colours import light, shade
from drawing import down
from shapes import box, line, mirrored, oval, polygon, smooth, star

GREY = "#b9b2c6"
WIDE, HIGH = 660, 440

# Outlines of the fields by name, from back to front. Their touch boxes are in assets/templates/furniture/Mural.json.
FIELDS = {
    "Sky": box(-WIDE / 2, -HIGH, WIDE, HIGH),
    "Sun": star(-212, -338, 84, 58, tips=12, r=14),
    "Cloud": smooth([(20, -330), (6, -362), (40, -384), (70, -416), (118, -408), (150, -388), (186, -376), (190, -344), (150, -326), (80, -322)]),
    "Hill": smooth([(40, -150, 0), (110, -236), (200, -296), (280, -250), (330, -240, 0), (330, -150, 0)]),
    "Sea": smooth([(-330, -196, 0), (-240, -204), (-140, -192), (-40, -204), (80, -192), (190, -204), (330, -192, 0), (330, 0, 0), (-330, 0, 0)]),
    "Sail": smooth([(24, -296, 0.2), (92, -176, 0.2), (24, -168, 0.2)], pull=0.7),
    "Boat": smooth([(-52, -158, 0.2), (100, -158, 0.2), (74, -112, 0.5), (-20, -112, 0.5)], pull=0.8),
    "Whale": smooth([(-296, -96), (-270, -142), (-210, -158), (-150, -142), (-104, -112), (-76, -142, 0.3), (-46, -128, 0.5), (-62, -92),
                     (-110, -58), (-190, -44), (-262, -54)]),
    "Meadow": smooth([(-60, 0, 0), (0, -46), (100, -84), (220, -104), (330, -96, 0), (330, 0, 0)]),
    "House": box(190, -190, 96, 106, 5),
    "Roof": polygon([(238, -262, 8), (306, -184, 7), (170, -184, 7)]),
    "Tree": smooth([(118, -92), (84, -116), (92, -160), (128, -186), (162, -162), (170, -118), (142, -94)]),
    "Flower": star(18, -62, 46, 28, tips=7, r=16),
}


def field(name):
    def draw(d):
        outline = FIELDS[name]
        d.path(outline, down("#ffffff", "#f1eef6"))
        with d.inside(outline):
            DETAILS.get(name, lambda d: None)(d)
        if name != "Sky":
            d.path(outline, None, GREY, 6)
    return draw


def whale(d):
    d.flat(smooth([(-296, -80), (-230, -72), (-150, -80), (-110, -50), (-190, -30), (-280, -40)]), "white")
    d.line(line((-290, -82), (-230, -74), (-166, -84)), GREY, 5)
    d.flat(oval(-246, -104, 8, 9), "#6d6480")


def waves(d):
    for x, y in ((-300, -170), (-20, -130), (-300, -20), (-160, -18), (120, -150), (250, -160)):
        d.line(line((x, y), (x + 24, y - 9), (x + 48, y)), "#dcd8e6", 5)


def house(d):
    d.flat(box(226, -136, 34, 60, (15, 15, 0, 0)), "#dcd8e6")


def flower_eye(d):
    d.flat(oval(18, -62, 14), "#e6e2ee")


DETAILS = {"Whale": whale, "Sea": waves, "House": house, "Flower": flower_eye,
           "Boat": lambda d: d.stamp(oval(0, 0, 8), "#dcd8e6", [(-4, -138), (24, -138), (52, -138)])}


def frame(d):
    """The frame around the canvas, and the ledge for the paints."""
    d.path(box(-WIDE / 2 - 30, -HIGH - 16, WIDE + 66, HIGH + 40, 12), "ink", opacity=0.13)
    wood = "#c88d58"
    for x in (-WIDE / 2 - 22, WIDE / 2 - 2):
        d.form(box(x, -HIGH - 22, 24, HIGH + 44, 6), wood, 4)
    for y in (-HIGH - 22, -2):
        d.form(box(-WIDE / 2 - 22, y, WIDE + 44, 24, 6), wood, 4)
    d.form(box(-WIDE / 2 - 34, 88, WIDE + 68, 18, 7), light(wood, 0.15), 4)
    for x in (-250, 250):
        d.form(polygon([(x - 8, 104, 2), (x + 8, 104, 2), (x + 4, 134, 4), (x - 4, 134, 4)]), shade(wood, 0.1), 2)


def frame_hole(d):
    """The mural's mast, tree trunk and whale's spout, which a child can't colour in."""
    d.line(line((20, -160), (20.1, -300)), "#8f7f94", 6)
    d.line(line((128, -84), (128.1, -118)), "#8f7f94", 12)
    d.line(line((-206, -166), (-216, -196), (-236, -202)), "#ffffff", 9)
    d.line(line((-206, -166), (-196, -196), (-176, -202)), "#ffffff", 9)


def tin(d):
    """A tin full of paint, which runs over its rim. The game tints it."""
    d.form(smooth(mirrored([(0, -70), (31, -68, 0.2), (30, -4, 0.3), (0, 2)]), pull=0.7), "#f4f1f8", 6)
    d.flat(smooth([(-31, -66, 0.3), (31, -66, 0.3), (30, -44), (20, -36), (12, -48), (0, -26), (-10, -46), (-20, -34), (-30, -48)]), "white")
    d.flat(oval(0, -68, 31, 9), "white")
    d.path(oval(0, -68, 31, 9), None, "#cfc9dc", 4)


TIP = smooth([(-9, -12, 0.3), (9, -12, 0.3), (7, 4), (0, 14, 0.3), (-7, 4)])


def brush(d):
    """The brush in the chosen paint. The pivot is its tip. A pale edge makes it visible in front of the same colour."""
    with d.placed(turn=16):
        d.path(TIP, "white", "white", 5)
        d.line(line((0, -20), (0.1, -92)), "#c88d58", 11)
        d.line(line((-2, -30), (-1.9, -88)), light("#c88d58", 0.4), 3)
        d.form(box(-8, -32, 16, 22, 3), "pearl", 3)


def bristles(d):
    """The brush's bristles, full of paint. The game tints them."""
    with d.placed(turn=16):
        d.form(TIP, "white", 2)


def splash(d):
    """A drop that flies off where paint lands. White, because the game tints it."""
    d.flat(smooth([(0, -16, 0.4), (8, -2), (6, 9), (0, 12), (-6, 9), (-8, -2)]), "white")


PICTURES = {f"Mural{name}": field(name) for name in FIELDS} | {
    "MuralFrame": frame, "MuralLines": frame_hole, "PaintTin": tin, "PaintBrush": brush, "PaintBristles": bristles,
    "PaintDrop": splash}

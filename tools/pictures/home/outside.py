"""Plants and furniture of the street and the garden."""
from colours import light, shade
from drawing import down
from home.parts import board, gleams, leaf, leg, top
from shapes import box, flower, line, oval, polygon, smooth, star


def tree_round(d):
    d.contact(0, 0, 90, 12)
    d.form(smooth([(-30, 0, 0.4), (-16, -40), (-16, -160), (-40, -236), (-16, -220), (4, -250), (18, -206), (50, -230),
                   (20, -150), (18, -40), (36, 0, 0.4), (0, 6)], pull=0.8), "wood", 6)
    crown = smooth([(-70, -170), (-140, -200), (-158, -280), (-118, -340), (-104, -420), (-30, -458), (48, -448),
                    (112, -400), (150, -330), (152, -246), (110, -184), (40, -162), (-10, -178)])
    d.form(crown, "leaf", 16)
    with d.inside(crown):
        for x, y, r in ((-90, -330, 34), (-20, -396, 32), (60, -350, 34), (-30, -270, 32), (70, -244, 28),
                        (-100, -236, 24)):
            d.line(line((x - r, y + 8), (x - r * 0.6, y - r * 0.5), (x, y - r * 0.72), (x + r * 0.6, y - r * 0.5)),
                   light("leaf", 0.42), 7, 0.8)


def tree_apple(d):
    tree_round(d)
    for x, y in ((-92, -280), (-30, -340), (34, -264), (86, -330), (-64, -402), (26, -412), (104, -250)):
        d.form(smooth([(x, y - 13), (x + 13, y - 14), (x + 16, y + 2), (x + 6, y + 15), (x - 6, y + 15),
                       (x - 16, y + 2), (x - 13, y - 14)]), "cherry", 4)
        d.line(line((x, y - 13), (x + 3, y - 20)), "walnut", 3)
        d.gleam(oval(x - 6, y - 5, 3.2, 4), 0.6)


def tree_fir(d):
    d.contact(0, 0, 80, 10)
    d.form(box(-15, -70, 30, 70, 5), "walnut", 5)
    for y, w, h in ((-50, 118, 150), (-150, 94, 140), (-246, 70, 140)):
        d.form(smooth([(0, y - h, 0.4), (w * 0.5, y - h * 0.45), (w, y - 6, 0.4), (w * 0.5, y + 6), (w * 0.14, y - 6),
                       (-w * 0.3, y + 8), (-w, y - 6, 0.4), (-w * 0.5, y - h * 0.45)], pull=0.9), "forest", 9)


def tree_blossom(d):
    d.contact(0, 0, 84, 11)
    d.form(smooth([(-26, 0, 0.4), (-14, -50), (-20, -150), (-60, -220), (-14, -196), (6, -240), (16, -190), (56, -226),
                   (18, -146), (14, -50), (28, 0, 0.4), (0, 5)], pull=0.8), "walnut", 5)
    d.form(smooth([(-60, -180), (-128, -196), (-150, -264), (-100, -318), (-76, -388), (0, -408), (72, -384),
                   (106, -320), (146, -270), (130, -200), (60, -176), (0, -190)]), "#ffc1cd", 14)
    d.stamp(flower(0, 0, 15, 5, 0.3), "white", [(-96, -250), (-54, -320), (0, -366), (54, -320), (98, -256),
                                                (-20, -262), (36, -226), (-66, -214)])
    d.stamp(oval(0, 0, 4.5), "coral", [(-96, -250), (-54, -320), (0, -366), (54, -320), (98, -256), (-20, -262),
                                       (36, -226), (-66, -214)])


def bush(d):
    d.contact(0, 0, 96, 9)
    d.form(smooth([(-92, 2), (-108, -34), (-78, -62), (-62, -100), (-10, -112), (26, -96), (66, -92), (86, -54),
                   (108, -28), (92, 2), (0, 6)]), "forest", 9)
    d.stamp(flower(0, 0, 10, 5, 0.3), "blush", [(-62, -44), (-24, -78), (16, -46), (58, -66), (76, -26), (-18, -22)])
    d.stamp(oval(0, 0, 3), "butter", [(-62, -44), (-24, -78), (16, -46), (58, -66), (76, -26), (-18, -22)])


def flower_bed(d):
    d.contact(0, 0, 140, 7)
    for i, x in enumerate(range(-116, 120, 29)):
        high = 62 + (i * 37) % 34
        colour = ("cherry", "butter", "lilac", "white", "coral")[i % 5]
        d.line(line((x, 0), (x + (i % 3 - 1) * 5, -high)), "forest", 5)
        leaf(d, x, -12, 34, 50 if i % 2 else -50, "leaf")
        fx = x + (i % 3 - 1) * 5
        d.form(flower(fx, -high, 21, 6, 0.3), colour, 4)
        d.form(oval(fx, -high, 7), "marigold" if colour != "butter" else "walnut", 2)
    d.form(smooth([(-140, 2), (-130, -14), (-60, -18), (0, -14), (70, -18), (132, -13), (140, 2), (0, 5)]), "walnut", 4)


def fence(d):
    """A fence of six boards, which is repeated every 3 units."""
    for y in (-82, -34):
        d.form(box(-150, y, 300, 13, 2), "white", 3, glint=0)
    for x in range(-125, 150, 50):
        d.form(polygon([(x, -122, 5), (x + 16, -104, 4), (x + 16, 0, 2), (x - 16, 0, 2), (x - 16, -104, 4)]), "white",
               4, glint=0)


def bench(d):
    d.contact(0, 0, 150, 9)
    for x in (-112, 112):
        d.line(line((x, -150), (x, -70)), "slate", 11)
        leg(d, x, -74, 74, "slate", 15)
    for y in (-152, -122):
        board(d, -148, y, 296, 22, "oak", 8)
    top(d, -150, -82, 300, "oak", 13, 12)
    for x in (-1, 1):
        d.line(line((x * 138, -84), (x * 142, -108), (x * 124, -112)), "slate", 9)
    d.point("seat", 0, -74)


def lantern(lit):
    def draw(d):
        d.contact(0, 0, 34, 7)
        d.form(smooth([(-26, 0, 0.3), (-20, -22), (-8, -36), (-6, -360), (6, -360), (8, -36), (20, -22), (26, 0, 0.3)],
                      pull=0.7), "slate", 4)
        d.form(box(-13, -106, 26, 12, 5), "slate", 2)
        glass = polygon([(-22, -372, 5), (22, -372, 5), (33, -452, 5), (-33, -452, 5)])
        d.path(glass, down("#fff6c8", "#ffcf5c") if lit else down("#d5ecf3", "#a8cbdc"))
        gleams(d, glass, -18, -440, 44, 0.6)
        d.path(glass, None, "slate", 6)
        d.form(smooth([(-44, -450), (-26, -470), (0, -488, 0.4), (26, -470), (44, -450), (0, -445)]), "slate", 4)
        d.form(oval(0, -492, 7), "butter", 2)
        d.form(box(-18, -376, 36, 12, 5), "slate", 3)
        d.point("glow", 0, -414)
    return draw


def mailbox(d):
    d.contact(0, 0, 26, 6)
    board(d, -8, -110, 16, 110, "oak")
    d.form(box(-42, -172, 84, 68, (30, 30, 8, 8)), "cherry", 6)
    d.flat(box(-24, -146, 48, 9, 4), shade("cherry", 0.45))
    d.line(line((42, -118), (52, -118), (52, -164)), "butter", 7)
    d.form(box(46, -176, 24, 17, 4), "butter", 2)


def fountain(d):
    d.contact(0, 0, 170, 12)
    for s in (-1, 1):
        d.line(line((0, -196), (s * 30, -232), (s * 66, -196), (s * 78, -128)), "#c9eef8", 11, 0.9)
        d.line(line((0, -196), (s * 14, -222), (s * 32, -196), (s * 38, -132)), "white", 7, 0.8)
    d.form(smooth([(-15, -60), (-12, -180), (12, -180), (15, -60)], pull=0.5), "pearl", 4)
    d.form(smooth([(-82, -132), (0, -138), (82, -132), (48, -104), (0, -98), (-48, -104)]), "pearl", 5)
    d.flat(oval(0, -131, 70, 6), "sky")
    d.form(smooth([(-166, -66, 0.3), (166, -66, 0.3), (150, -10), (120, 0), (-120, 0), (-150, -10)], pull=0.8), "stone",
           7)
    d.form(box(-174, -76, 348, 20, 10), "pearl", 4)
    d.flat(oval(0, -72, 150, 6), "sky")


def butterfly(fold):
    """One of two pictures of a flying butterfly. `fold` is how wide its wings are open."""
    def draw(d):
        for s in (-1, 1):
            d.form(smooth([(0, 0), (s * 14 * fold, -22), (s * 30 * fold, -22), (s * 28 * fold, -4), (s * 8 * fold, 2)]),
                   "tangerine", 2)
            d.form(smooth([(0, 2), (s * 20 * fold, 2), (s * 22 * fold, 14), (s * 8 * fold, 18)]), "butter", 2)
            d.flat(oval(s * 21 * fold, -13, 4 * fold, 4), "white")
            d.line(line((0, -10), (s * 4, -18), (s * 8, -21)), "ink", 2)
        d.line(line((0, -10), (0.1, 12)), "ink", 5)
    return draw


def speech_bubble(d):
    """A speech bubble. Its text is at the point "text", and its tail points down to the pivot."""
    d.form(smooth([(-14, -34, 0), (14, -34, 0), (2, -14), (0, 0, 0), (-6, -16)], pull=0.8), "white", 1, glint=0)
    d.form(box(-112, -126, 224, 96, 44), "white", 6, glint=0)
    d.point("text", 0, -79)


def lawn(d):
    """The garden's lawn, 10 units wide. Repeated side by side."""
    d.path(box(-501, -300, 1002, 300), down("#a5d86c", "leaf", shade("leaf", 0.12)))
    d.stamp("M-9 0L-5 -13L-2 -2L2 -17L5 -2L10 -11L9 0Z", shade("leaf", 0.12),
            [(-470 + i * 67, -266 + (i * 97) % 250) for i in range(15)])
    daisies = [(-430, -90), (-250, -210), (-80, -60), (130, -170), (330, -70), (430, -230), (30, -260)]
    d.stamp(flower(0, 0, 8, 6, 0.3), "white", daisies)
    d.stamp(oval(0, 0, 2.8), "butter", daisies)


def play_street(d):
    """The paving of a street without cars. The stones get larger towards the viewer. 10 units wide; repeated side by side."""
    d.path(box(-503, -175, 1006, 175), "#e9cfb4")
    y, high, row = -160, 22, 0
    while y < 0:
        colours = ("#f8e6cb", "#f4dcbf", "#f9e9d4", "#f2d6bb")
        for i in range(-1, 10):
            x = -500 + i * 100 + (50 if row % 2 else 0)
            left, right = max(x + 2, -503), min(x + 98, 503)
            if left < right:
                d.path(box(left, y + 2, right - left, min(high, -y) - 3, 6), colours[(i * 3 + row) % 4 if 0 <= i < 9 else row % 4])
        y, high, row = y + high, high * 1.22, row + 1
    d.path(box(-503, -175, 1006, 15), down("#fffaf0", "#eddccb"))
    d.path(box(-503, -161, 1006, 4), "#cdb29d")


def chalk_drawing(d):
    """A chalk drawing on the ground: the sun above flowers, seen at a low angle."""
    def chalk(shape, colour, wide=5):
        d.path(shape, None, colour, wide, 0.9)

    for x, top, colour in ((-176, -12, "#f98fa9"), (-96, -20, "#ffffff"), (120, -18, "#b9a4f2"), (196, -10, "#f98fa9")):
        chalk(smooth([(x, 28), (x + 5, top + 22), (x, top + 10)], closed=False), "#8fd694")
        chalk(smooth([(x + 2, 26), (x + 20, 20), (x + 32, 10), (x + 14, 12)]), "#8fd694", 4)
        chalk(flower(x, top, 17, 5, 0.35), colour)
    chalk(oval(12, 0, 36, 17), "#ffcf6b")
    for x, y in ((0, -1), (0.72, -0.7), (1, 0), (0.72, 0.7), (0, 1), (-0.72, 0.7), (-1, 0), (-0.72, -0.7)):
        chalk(line((12 + x * 48, y * 23), (12 + x * 66, y * 32)), "#ffcf6b")


def grill(d):
    """A round grill on three legs, full of embers. Things lie on its grate."""
    d.contact(0, 0, 60, 6)
    for x in (-1, 1):
        d.line(line((x * 34, -70), (x * 46, -4)), "slate", 8)
    d.line(line((0, -70), (0.1, -4)), shade("slate", 0.3), 7)
    d.form(oval(46, -9, 10), "ink", 2)
    d.form(smooth([(-62, -118, 0.2), (62, -118, 0.2), (50, -82), (24, -66), (-24, -66), (-50, -82)]), "cherry", 6)
    d.form(oval(0, -118, 64, 9), "slate", 2)
    d.flat(oval(0, -118, 57, 6.6), "ink")
    for x in range(-48, 49, 12):
        d.line(line((x, -123 + abs(x) * 0.05), (x * 1.03, -113 - abs(x) * 0.05)), "pearl", 2.4)
    for s in (-1, 1):
        d.line(line((s * 64, -104), (s * 78, -104)), "walnut", 9)
    d.point("top", 0, -118)


def grill_flames(d):
    for i, x in enumerate((-46, -30, -14, 2, 18, 34, 48)):
        h = (15, 20, 14, 22, 16, 20, 13)[i]
        d.path(smooth([(x - 6, 0), (x - 4, -h * 0.5), (x, -h, 0.3), (x + 5, -h * 0.4), (x + 6, 0), (x, 4)]), down("butter", "tangerine", "cherry"))


PICTURES = {
    "Grill": grill, "GrillFlames": grill_flames,
    "TreeRound": tree_round, "TreeApple": tree_apple, "TreeFir": tree_fir, "TreeBlossom": tree_blossom, "Bush": bush,
    "FlowerBed": flower_bed, "Fence": fence, "Bench": bench,
    "Lantern": lantern(False), "LanternOn": lantern(True), "Mailbox": mailbox,
    "ButterflyOpen": butterfly(1), "ButterflyShut": butterfly(0.35),
    "SpeechBubble": speech_bubble, "Lawn": lawn, "PlayStreet": play_street, "ChalkDrawing": chalk_drawing,
}

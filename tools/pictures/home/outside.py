"""The street and the garden."""
import patterns
from colours import light, shade
from drawing import Drawing, down, glow
from home.parts import board, gleams, handle, knob, leaf, leg, pane, panel, top
from shapes import box, flower, line, oval, polygon, smooth


def windows(d, places, *size, **look):
    """The same window at several places."""
    one = Drawing()
    window(one, 0, 0, *size, **look)
    for x, y in places:
        d.add(one, x, y)


def window(d, x, y, width, height, frame="white", sill=True, curtain="cream", flowers=None):
    """A house window seen from the street; x, y is its lower middle."""
    left, up = x - width / 2, y - height
    d.flat(box(left - 8, up - 6, width + 18, height + 16, 12), "ink", 0.12)
    d.form(box(left - 9, up - 9, width + 18, height + 18, 12), frame, 4, glint=0)
    glass = box(left, up, width, height, 6)
    pane(d, glass, ("#8fd0ee", "#d3eff6"))
    with d.inside(glass):
        for s in (-1, 1):
            d.form(smooth([(x + s * width * 0.52, up - 5, 0), (x + s * width * 0.12, up - 5, 0), (x + s * width * 0.24, up + height * 0.4), (x + s * width * 0.42, up + height * 0.66), (x + s * width * 0.52, up + height * 0.66, 0)]),
                   curtain, 3)
    gleams(d, glass, x - width * 0.2, up + height * 0.45, height * 0.4)
    d.line(line((x, up), (x + 0.1, y)), frame, 6)
    d.line(line((left, up + height * 0.42), (left + width, up + height * 0.42 + 0.1)), frame, 6)
    if sill:
        d.form(box(left - 17, y + 3, width + 34, 13, 5), frame, 3, glint=0)
    if flowers:
        for i in range(int(width // 17)):
            fx = left + 10 + i * 17
            leaf(d, fx, y - 4, 17, -30 + (i % 3) * 30, "leaf", vein=False)
            d.form(flower(fx, y - 13 - (i % 2) * 7, 10, 5, 0.3), flowers, 2)
            d.flat(oval(fx, y - 13 - (i % 2) * 7, 3.2), "butter")
        d.form(polygon([(left - 6, y - 8), (left + width + 6, y - 8), (left + width, y + 14), (left, y + 14)], 5), "brick", 3)


def door_leaf(d, x, y, width, height, colour, pane_shape=True):
    """A shut house door; x, y is its lower middle."""
    left, up = x - width / 2, y - height
    d.form(box(left, up, width, height, (width * 0.3, width * 0.3, 3, 3)), colour, 5)
    if pane_shape:
        glass = box(left + width * 0.2, up + height * 0.1, width * 0.6, height * 0.3, (width * 0.24, width * 0.24, 5, 5))
        d.path(glass, None, shade(colour, 0.24), 7)
        pane(d, glass)
        gleams(d, glass, x - width * 0.16, up + height * 0.14, height * 0.18)
    panel(d, left + width * 0.18, up + height * 0.5, width * 0.64, height * 0.17, colour)
    panel(d, left + width * 0.18, up + height * 0.73, width * 0.64, height * 0.19, colour)
    knob(d, x + width * 0.38, y - height * 0.43, r=7)


def door_frame(d, width, height, frame="white"):
    d.form(box(-width / 2 - 16, -height - 16, width + 32, height + 16, (width * 0.36, width * 0.36, 0, 0)), frame, 5, glint=0)


def house_door(colour):
    def draw(d):
        d.contact(0, 0, 124, 8)
        door_frame(d, 190, 380)
        door_leaf(d, 0, 0, 190, 380, colour)
        d.point("floor", 0, 0)
    return draw


def house_door_open(colour):
    def draw(d):
        d.contact(0, 0, 124, 8)
        door_frame(d, 190, 380)
        hole = box(-95, -380, 190, 380, (57, 57, 0, 0))
        d.path(hole, down("#5e3f66", "#8a5a6c", "#e0a679"))
        with d.inside(hole):
            d.path(polygon([(-95, 0), (95, 0), (50, -52), (-50, -52)]), "#eeb985")
            d.path(oval(14, -230, 120, 130), glow("#ffe0a0", 0.5))
        d.form(polygon([(-95, -376, 8), (-38, -352, 20), (-38, 8, 2), (-95, 0, 2)]), colour, 3)
        panel(d, -84, -190, 34, 62, colour)
        panel(d, -84, -106, 34, 76, colour)
        d.path(polygon([(-84, -338, 6), (-50, -324, 10), (-50, -226, 4), (-84, -228, 4)]), "#bfe6f4")
        knob(d, -47, -168, r=6)
        d.point("floor", 0, 0)
    return draw


def bricks(d, area, colour):
    left, up, right, low = area
    places = [(x + ((i * 53) % 40), y + ((i * 31) % 18)) for i, (x, y) in enumerate(patterns.spread(left + 20, up + 20, right - 40, low - 20, 118))]
    d.stamp(box(0, 0, 40, 15, 5), colour, places)
    d.stamp(box(0, 0, 26, 15, 5), colour, [(x + 46, y) for x, y in places[::2]])


def roof(d, width, y, height, colour, overhang=34):
    w = width / 2 + overhang
    outline = polygon([(-w * 0.7, y - height, 16), (w * 0.7, y - height, 16), (w, y, 10), (-w, y, 10)])
    d.form(outline, colour, 8)
    with d.inside(outline):
        rows = int(height // 34)
        for r in range(rows):
            ry = y - height + 34 * (r + 1)
            points = [(-w + (17 if r % 2 else 0) + i * 34, ry) for i in range(int(w * 2 // 34) + 2)]
            d.stamp("M-17 -3C-14 9 14 9 17 -3", shade(colour, 0.13), points)
    d.flat(box(-w + 6, y - 3, w * 2 - 12, 12, 6), "ink", 0.14)


def gable(d, width, y, height, colour, trim="white", wall="cream"):
    w = width / 2
    d.form(polygon([(0, y - height, 6), (w, y + 4, 2), (-w, y + 4, 2)]), wall, 4)
    for s in (-1, 1):
        d.form(polygon([(0, y - height - 30, 10), (s * (w + 40), y + 10, 8), (s * (w + 16), y + 22, 8), (0, y - height + 12, 4)]), colour, 5)


def house_red(d):
    d.contact(0, 2, 370, 16)
    d.form(box(160, -930, 62, 240, 6), "walnut", 5)
    d.form(box(152, -944, 78, 24, 8), "pearl", 4)
    gable(d, 620, -620, 250, "cherry", wall="#fbe3bd")
    wall = box(-310, -622, 620, 622, 6)
    d.form(wall, "#fbe3bd", 8)
    with d.inside(wall):
        bricks(d, (-310, -600, 310, -40), shade("#fbe3bd", 0.08))
        d.flat(box(-310, -40, 620, 40), "brick")
        d.path(box(-310, -622, 620, 34), down(("ink", 0.2), ("ink", 0)))
    d.form(oval(0, -702, 46), "white", 4, glint=0)
    pane(d, oval(0, -702, 35))
    d.line(line((0, -737), (0.1, -667)), "white", 5)
    d.line(line((-35, -702), (35, -701.9)), "white", 5)
    windows(d, ((-180, -430), (180, -430)), 118, 136, flowers="rose", curtain="coral")
    window(d, 0, -440, 110, 126, curtain="coral")
    windows(d, ((-192, -92), (192, -92)), 116, 156, curtain="butter")
    d.point("door", 0, 0)


def house_teal(d):
    d.contact(0, 2, 350, 16)
    wall = box(-290, -640, 580, 640, 6)
    d.form(wall, "#9bd6c6", 8)
    with d.inside(wall):
        for y in range(-610, -40, 36):
            d.line(line((-300, y), (300, y + 0.1)), shade("#9bd6c6", 0.09), 3)
        d.flat(box(-290, -40, 580, 40), "slate")
        d.path(box(-290, -640, 580, 40), down(("ink", 0.22), ("ink", 0)))
    roof(d, 580, -632, 170, "navy")
    for x in (-118, 118):
        d.form(polygon([(x, -824, 8), (x + 74, -734, 6), (x + 58, -720, 4), (x - 58, -720, 4), (x - 74, -734, 6)]), "navy", 4)
        d.form(box(x - 52, -736, 104, 100, 4), "cream", 4)
        window(d, x, -650, 62, 66, sill=False, curtain="mint")
    windows(d, ((-180, -436), (180, -436)), 106, 144, curtain="white", flowers="butter")
    window(d, 0, -436, 106, 144, curtain="white")
    windows(d, ((-186, -92), (186, -92)), 120, 160, curtain="lilac")
    d.point("door", 0, 0)


def house_yellow(d):
    d.contact(0, 2, 300, 14)
    wall = box(-250, -680, 500, 680, 6)
    d.form(wall, "#ffd98c", 8)
    with d.inside(wall):
        d.flat(box(-250, -34, 500, 34), "tangerine")
        for x in (-250, 218):
            d.stamp(box(0, 0, 34, 26, 4), "#fff0cf", [(x, y) for y in range(-664, -40, 62)])
        d.path(box(-250, -680, 500, 34), down(("ink", 0.2), ("ink", 0)))
    roof(d, 500, -672, 180, "plum")
    windows(d, ((-120, -496), (120, -496)), 120, 130, curtain="white", flowers="cherry")
    window(d, 144, -92, 122, 150, curtain="sky")
    awning(d, -110, -468, 250)
    d.point("door", -110, 0)


def awning(d, x, y, width, colours=("coral", "white")):
    """Striped cloth over a door or shop window, from its upper middle."""
    step = width / 8
    d.flat(box(x - width / 2 - 4, y + 40, width + 8, 26, 12), "ink", 0.12)
    for i in range(8):
        left = x - width / 2 + i * step
        colour = colours[i % 2]
        slope = (i - 3.5) * 3
        d.form(smooth([(left + slope * -0.6, y, 0), (left + step - slope * 0.6 - 0.0, y, 0), (left + step + slope * 0.4, y + 46, 0), (left + step / 2 + slope * 0.4, y + 62), (left + slope * 0.4, y + 46, 0)]), colour, 2, glint=0)


def tree_round(d):
    d.contact(0, 0, 90, 12)
    d.form(smooth([(-30, 0, 0.4), (-16, -40), (-16, -160), (-40, -236), (-16, -220), (4, -250), (18, -206), (50, -230), (20, -150), (18, -40), (36, 0, 0.4), (0, 6)], pull=0.8), "wood", 6)
    crown = smooth([(-70, -170), (-140, -200), (-158, -280), (-118, -340), (-104, -420), (-30, -458), (48, -448), (112, -400), (150, -330), (152, -246), (110, -184), (40, -162), (-10, -178)])
    d.form(crown, "leaf", 16)
    with d.inside(crown):
        for x, y, r in ((-90, -330, 34), (-20, -396, 32), (60, -350, 34), (-30, -270, 32), (70, -244, 28), (-100, -236, 24)):
            d.line(line((x - r, y + 8), (x - r * 0.6, y - r * 0.5), (x, y - r * 0.72), (x + r * 0.6, y - r * 0.5)), light("leaf", 0.42), 7, 0.8)


def tree_apple(d):
    tree_round(d)
    for x, y in ((-92, -280), (-30, -340), (34, -264), (86, -330), (-64, -402), (26, -412), (104, -250)):
        d.form(smooth([(x, y - 13), (x + 13, y - 14), (x + 16, y + 2), (x + 6, y + 15), (x - 6, y + 15), (x - 16, y + 2), (x - 13, y - 14)]), "cherry", 4)
        d.line(line((x, y - 13), (x + 3, y - 20)), "walnut", 3)
        d.gleam(oval(x - 6, y - 5, 3.2, 4), 0.6)


def tree_fir(d):
    d.contact(0, 0, 80, 10)
    d.form(box(-15, -70, 30, 70, 5), "walnut", 5)
    for y, w, h in ((-50, 118, 150), (-150, 94, 140), (-246, 70, 140)):
        d.form(smooth([(0, y - h, 0.4), (w * 0.5, y - h * 0.45), (w, y - 6, 0.4), (w * 0.5, y + 6), (w * 0.14, y - 6), (-w * 0.3, y + 8), (-w, y - 6, 0.4), (-w * 0.5, y - h * 0.45)], pull=0.9), "forest", 9)


def tree_blossom(d):
    d.contact(0, 0, 84, 11)
    d.form(smooth([(-26, 0, 0.4), (-14, -50), (-20, -150), (-60, -220), (-14, -196), (6, -240), (16, -190), (56, -226), (18, -146), (14, -50), (28, 0, 0.4), (0, 5)], pull=0.8), "walnut", 5)
    d.form(smooth([(-60, -180), (-128, -196), (-150, -264), (-100, -318), (-76, -388), (0, -408), (72, -384), (106, -320), (146, -270), (130, -200), (60, -176), (0, -190)]), "#ffc1cd", 14)
    d.stamp(flower(0, 0, 15, 5, 0.3), "white", [(-96, -250), (-54, -320), (0, -366), (54, -320), (98, -256), (-20, -262), (36, -226), (-66, -214)])
    d.stamp(oval(0, 0, 4.5), "coral", [(-96, -250), (-54, -320), (0, -366), (54, -320), (98, -256), (-20, -262), (36, -226), (-66, -214)])


def bush(d):
    d.contact(0, 0, 96, 9)
    d.form(smooth([(-92, 2), (-108, -34), (-78, -62), (-62, -100), (-10, -112), (26, -96), (66, -92), (86, -54), (108, -28), (92, 2), (0, 6)]), "forest", 9)
    d.stamp(flower(0, 0, 10, 5, 0.3), "blush", [(-62, -44), (-24, -78), (16, -46), (58, -66), (76, -26), (-18, -22)])
    d.stamp(oval(0, 0, 3), "butter", [(-62, -44), (-24, -78), (16, -46), (58, -66), (76, -26), (-18, -22)])


def hedge(d):
    d.contact(0, 0, 200, 8)
    d.form(smooth([(-196, 2, 0.3), (-204, -50), (-190, -104), (-140, -110), (-90, -116), (-40, -108), (20, -117), (80, -108), (140, -115), (190, -104), (204, -50), (196, 2, 0.3)]), "forest", 10)
    for x, y in ((-150, -70), (-90, -40), (-40, -76), (20, -44), (80, -74), (140, -46)):
        d.line(line((x - 10, y), (x, y - 8), (x + 10, y)), light("forest", 0.3), 5, 0.7)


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
    """Six boards; repeats every 3 units."""
    for y in (-82, -34):
        d.form(box(-150, y, 300, 13, 2), "white", 3, glint=0)
    for x in range(-125, 150, 50):
        d.form(polygon([(x, -122, 5), (x + 16, -104, 4), (x + 16, 0, 2), (x - 16, 0, 2), (x - 16, -104, 4)]), "white", 4, glint=0)


def garden_gate(d):
    for x in (-74, 74):
        board(d, x - 12, -150, 24, 150, "white")
        d.form(oval(x, -156, 15), "white", 4, glint=0)
    d.line(line((-62, -20), (62, -96)), "white", 11)
    for y in (-96, -20):
        d.form(box(-62, y - 6, 124, 12, 3), "white", 3, glint=0)
    for i, x in enumerate((-42, -14, 14, 42)):
        high = 120 + (14 if i in (1, 2) else 0)
        d.form(polygon([(x, -high, 5), (x + 10, -high + 12, 4), (x + 10, 0, 2), (x - 10, 0, 2), (x - 10, -high + 12, 4)]), "white", 3, glint=0)
    knob(d, 52, -84, "slate", 5)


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
        d.form(smooth([(-26, 0, 0.3), (-20, -22), (-8, -36), (-6, -360), (6, -360), (8, -36), (20, -22), (26, 0, 0.3)], pull=0.7), "slate", 4)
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


def sign(d):
    """A wooden arrow for the way to another place; texts go on its point."""
    d.contact(0, 0, 26, 6)
    board(d, -9, -190, 18, 190, "wood")
    d.form(polygon([(-84, -186, 8), (70, -186, 8), (108, -152, 8), (70, -118, 8), (-84, -118, 8)]), "oak", 5)
    d.point("text", 6, -152)


def fountain(d):
    d.contact(0, 0, 170, 12)
    for s in (-1, 1):
        d.line(line((0, -196), (s * 30, -232), (s * 66, -196), (s * 78, -128)), "#c9eef8", 11, 0.9)
        d.line(line((0, -196), (s * 14, -222), (s * 32, -196), (s * 38, -132)), "white", 7, 0.8)
    d.form(smooth([(-15, -60), (-12, -180), (12, -180), (15, -60)], pull=0.5), "pearl", 4)
    d.form(smooth([(-82, -132), (0, -138), (82, -132), (48, -104), (0, -98), (-48, -104)]), "pearl", 5)
    d.flat(oval(0, -131, 70, 6), "sky")
    d.form(smooth([(-166, -66, 0.3), (166, -66, 0.3), (150, -10), (120, 0), (-120, 0), (-150, -10)], pull=0.8), "stone", 7)
    d.form(box(-174, -76, 348, 20, 10), "pearl", 4)
    d.flat(oval(0, -72, 150, 6), "sky")


def birdhouse(d):
    board(d, -8, -150, 16, 150, "wood")
    d.contact(0, 0, 22, 5)
    d.form(box(-40, -220, 80, 76, 6), "sky", 5)
    d.form(polygon([(0, -274, 8), (58, -216, 6), (-58, -216, 6)]), "coral", 5)
    d.form(oval(0, -186, 15), shade("sky", 0.55), 2)
    d.line(line((0, -162), (0.1, -156)), "wood", 7)


def butterfly(fold):
    """Two frames for a flip-book."""
    def draw(d):
        for s in (-1, 1):
            d.form(smooth([(0, 0), (s * 14 * fold, -22), (s * 30 * fold, -22), (s * 28 * fold, -4), (s * 8 * fold, 2)]), "tangerine", 2)
            d.form(smooth([(0, 2), (s * 20 * fold, 2), (s * 22 * fold, 14), (s * 8 * fold, 18)]), "butter", 2)
            d.flat(oval(s * 21 * fold, -13, 4 * fold, 4), "white")
            d.line(line((0, -10), (s * 4, -18), (s * 8, -21)), "ink", 2)
        d.line(line((0, -10), (0.1, 12)), "ink", 5)
    return draw


def speech_bubble(d):
    """Texts go on its point; its tail points down to the pivot."""
    d.form(smooth([(-14, -34, 0), (14, -34, 0), (2, -14), (0, 0, 0), (-6, -16)], pull=0.8), "white", 1, glint=0)
    d.form(box(-112, -126, 224, 96, 44), "white", 6, glint=0)
    d.point("text", 0, -79)


def lawn(d):
    """Ground of the garden, 10 wide, repeats."""
    d.path(box(-501, -300, 1002, 300), down("#a5d86c", "leaf", shade("leaf", 0.12)))
    d.stamp("M-9 0L-5 -13L-2 -2L2 -17L5 -2L10 -11L9 0Z", shade("leaf", 0.12), [(-470 + i * 67, -266 + (i * 97) % 250) for i in range(15)])
    daisies = [(-430, -90), (-250, -210), (-80, -60), (130, -170), (330, -70), (430, -230), (30, -260)]
    d.stamp(flower(0, 0, 8, 6, 0.3), "white", daisies)
    d.stamp(oval(0, 0, 2.8), "butter", daisies)


def pavement(d):
    """Pavement with kerb and road, 10 wide, repeats."""
    d.path(box(-501, -200, 1002, 84), down("#f0e2d2", "#e2d0c2"))
    for x in range(-500, 500, 100):
        d.line(line((x + 14, -198), (x, -120)), "#cfb9b0", 3)
    d.path(box(-501, -124, 1002, 18), "#c7b4b4")
    d.path(box(-501, -124, 1002, 6), "#f8eee2")
    d.path(box(-501, -106, 1002, 106), down("#8d88a6", "#a29cb8"))
    d.stamp(box(0, 0, 90, 11, 5), "#efe7ee", [(x, -54) for x in (-475, -275, -75, 125, 325)])


PICTURES = {
    "HouseRed": house_red, "HouseTeal": house_teal, "HouseYellow": house_yellow, "DoorRed": house_door("cherry"), "DoorRedOpen": house_door_open("cherry"), "DoorBlue": house_door("ocean"),
    "DoorBlueOpen": house_door_open("ocean"), "DoorGreen": house_door("forest"), "DoorGreenOpen": house_door_open("forest"), "TreeRound": tree_round, "TreeApple": tree_apple, "TreeFir": tree_fir,
    "TreeBlossom": tree_blossom, "Bush": bush, "Hedge": hedge, "FlowerBed": flower_bed, "Fence": fence, "GardenGate": garden_gate, "Bench": bench, "Lantern": lantern(False), "LanternOn": lantern(True),
    "Mailbox": mailbox, "Sign": sign, "Fountain": fountain, "Birdhouse": birdhouse, "ButterflyOpen": butterfly(1), "ButterflyShut": butterfly(0.35), "SpeechBubble": speech_bubble, "Lawn": lawn, "Pavement": pavement,
}

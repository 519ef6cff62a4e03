"""House fronts and their doors."""
import patterns
from colours import shade
from drawing import Drawing, down, glow
from home.parts import gleams, knob, leaf, pane, panel
from shapes import box, flower, line, oval, polygon, smooth


def windows(d, places, *size, **look):
    """Draws the same window at several places."""
    one = Drawing()
    window(one, 0, 0, *size, **look)
    for x, y in places:
        d.add(one, x, y)


def window(d, x, y, width, height, frame="white", sill=True, curtain="cream", flowers=None):
    """Draws a window seen from the street. x and y are the middle of its lower edge."""
    left, up = x - width / 2, y - height
    d.flat(box(left - 8, up - 6, width + 18, height + 16, 12), "ink", 0.12)
    d.form(box(left - 9, up - 9, width + 18, height + 18, 12), frame, 4, glint=0)
    glass = box(left, up, width, height, 6)
    pane(d, glass, ("#8fd0ee", "#d3eff6"))
    with d.inside(glass):
        for s in (-1, 1):
            d.form(smooth([(x + s * width * 0.52, up - 5, 0), (x + s * width * 0.12, up - 5, 0),
                           (x + s * width * 0.24, up + height * 0.4), (x + s * width * 0.42, up + height * 0.66),
                           (x + s * width * 0.52, up + height * 0.66, 0)]),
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
        d.form(polygon([(left - 6, y - 8), (left + width + 6, y - 8), (left + width, y + 14), (left, y + 14)], 5),
               "brick", 3)


def door_leaf(d, x, y, width, height, colour, pane_shape=True):
    """Draws a shut house door. x and y are the middle of its lower edge."""
    left, up = x - width / 2, y - height
    d.form(box(left, up, width, height, (width * 0.3, width * 0.3, 3, 3)), colour, 5)
    if pane_shape:
        glass = box(left + width * 0.2, up + height * 0.1, width * 0.6, height * 0.3,
                    (width * 0.24, width * 0.24, 5, 5))
        d.path(glass, None, shade(colour, 0.24), 7)
        pane(d, glass)
        gleams(d, glass, x - width * 0.16, up + height * 0.14, height * 0.18)
    panel(d, left + width * 0.18, up + height * 0.5, width * 0.64, height * 0.17, colour)
    panel(d, left + width * 0.18, up + height * 0.73, width * 0.64, height * 0.19, colour)
    knob(d, x + width * 0.38, y - height * 0.43, r=7)


def door_frame(d, width, height, frame="white"):
    d.form(box(-width / 2 - 16, -height - 16, width + 32, height + 16, (width * 0.36, width * 0.36, 0, 0)), frame, 5,
           glint=0)


def house_door(colour):
    def draw(d):
        d.contact(0, 0, 124, 8)
        door_frame(d, 190, 380)
        door_leaf(d, 0, 0, 190, 380, colour)
        d.point("floor", 0, 0)
    return draw


def open_doorway(d, colour):
    """Draws the lit room behind a door, and the door's leaf, which is open to the left."""
    hole = box(-95, -380, 190, 380, (57, 57, 0, 0))
    d.path(hole, down("#5e3f66", "#8a5a6c", "#e0a679"))
    with d.inside(hole):
        d.path(polygon([(-95, 0), (95, 0), (50, -52), (-50, -52)]), "#eeb985")
        d.path(oval(14, -230, 120, 130), glow("#ffe0a0", 0.5))
    d.form(polygon([(-95, -376, 8), (-38, -352, 20), (-38, 8, 2), (-95, 0, 2)]), colour, 3)


def house_door_open(colour):
    def draw(d):
        d.contact(0, 0, 124, 8)
        door_frame(d, 190, 380)
        open_doorway(d, colour)
        panel(d, -84, -190, 34, 62, colour)
        panel(d, -84, -106, 34, 76, colour)
        d.path(polygon([(-84, -338, 6), (-50, -324, 10), (-50, -226, 4), (-84, -228, 4)]), "#bfe6f4")
        knob(d, -47, -168, r=6)
        d.point("floor", 0, 0)
    return draw


def bricks(d, area, colour):
    left, up, right, low = area
    places = [(x + ((i * 53) % 40), y + ((i * 31) % 18)) for i, (x, y) in enumerate(patterns.spread(left + 20, up + 20,
                                                                                                    right - 40,
                                                                                                    low - 20, 118))]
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
        d.form(polygon([(0, y - height - 30, 10), (s * (w + 40), y + 10, 8), (s * (w + 16), y + 22, 8),
                        (0, y - height + 12, 4)]), colour, 5)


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


def studio_window(d, x, y, width, height):
    """Draws a high, arched window with iron bars. x and y are the middle of its lower edge."""
    iron, round_top = "#2b8a86", width * 0.48
    d.form(box(x - width / 2 - 9, y - height - 9, width + 18, height + 12, (round_top, round_top, 6, 6)), iron, 4)
    glass = box(x - width / 2, y - height, width, height, (round_top * 0.92, round_top * 0.92, 3, 3))
    pane(d, glass)
    gleams(d, glass, x - width * 0.2, y - height * 0.6, width * 0.6)
    for i in (-1, 1):
        d.line(line((x + i * width / 6, y - height + 5), (x + i * width / 6 + 0.1, y)), iron, 5)
    for i in range(1, 4):
        d.line(line((x - width / 2, y - height * i / 4), (x + width / 2, y - height * i / 4 + 0.1)), iron, 4)
    d.form(box(x - width / 2 - 18, y, width + 36, 14, 5), "#f7e2c4", 3)


def house_teal(d):
    """The artists' house, with high windows, a glass house at its side, and a terrace as its roof."""
    iron, wall = "#2b8a86", "#fbeeda"
    d.contact(0, 2, 360, 16)
    # The furniture on the terrace.
    d.form(box(-130, -870, 8, 150, 3), "#f3e0bd", 2)
    d.form(smooth([(-206, -838, 0), (-160, -884), (-126, -900), (-92, -884), (-46, -838, 0), (-126, -846)]), "coral", 5)
    d.form(smooth([(-150, -843, 0), (-126, -898, 0), (-102, -843, 0)], pull=0.3), "#fff3dd", 2)
    for turn in (-100, -60, -20, 24, 64, 104):
        leaf(d, 150, -778, 62, turn, "forest" if turn % 3 else "leaf", 0.24, vein=False)
    d.form(box(132, -784, 36, 50, 7), "brick", 3)
    d.line(line((-226, -852), (-10, -812), (226, -852)), "#6d5a72", 4)
    for x, y, colour in ((-190, -842, "butter"), (-30, -806, "coral"), (30, -807, "mint"), (90, -816, "sky"), (196, -844, "rose")):
        d.form(oval(x, y + 8, 7, 9), colour, 2)
    # The glass house.
    d.form(smooth([(214, -350, 0), (290, -330), (340, -262), (342, -200, 0), (342, 0, 0), (214, 0, 0)], pull=0.8), iron, 4)
    glass = smooth([(226, -338, 0), (284, -320), (328, -258), (330, -200, 0), (330, -52, 0), (226, -52, 0)], pull=0.8)
    pane(d, glass)
    with d.inside(glass):
        for turn in (-70, -30, 8, 44, 80):
            leaf(d, 278, -130, 84, turn, "leaf", 0.2)
        d.form(box(254, -132, 46, 90, 8), "brick", 3)
    for y in (-130, -210, -290):
        d.line(line((222, y), (334, y + 0.1)), iron, 4)
    d.line(line((278, -326), (278.1, -52)), iron, 4)
    d.flat(box(214, -50, 128, 50), "#f0d3ab")
    # The house itself.
    front = box(-240, -710, 470, 710, 6)
    d.form(front, wall, 8)
    with d.inside(front):
        bricks(d, (-240, -690, 230, -50), shade(wall, 0.07))
        d.flat(box(-240, -44, 470, 44), "#df8a68")
    d.form(box(-254, -726, 498, 26, 7), iron, 4)
    for x in range(-240, 240, 24):
        d.line(line((x, -782), (x + 0.1, -726)), iron, 5)
    d.form(box(-250, -792, 490, 13, 6), "#c88d58", 3)
    for x in (-166, 156):
        studio_window(d, x, -430, 104, 218)
        studio_window(d, x, -84, 84, 200)
    studio_window(d, -5, -478, 104, 170)
    # The whale above the door.
    d.form(smooth([(-46, -424), (-40, -446), (-14, -456), (16, -446), (32, -430), (46, -444, 0.3), (58, -434, 0.4), (46, -416), (20, -408), (-26, -408)]), "#3fa5b5", 4)
    d.flat(oval(-28, -432, 3.4), "ink")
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
    """Draws striped cloth above a door or shop window. x and y are the middle of its upper edge."""
    step = width / 8
    d.flat(box(x - width / 2 - 4, y + 40, width + 8, 26, 12), "ink", 0.12)
    for i in range(8):
        left = x - width / 2 + i * step
        colour = colours[i % 2]
        slope = (i - 3.5) * 3
        d.form(smooth([(left + slope * -0.6, y, 0), (left + step - slope * 0.6 - 0.0, y, 0),
                       (left + step + slope * 0.4, y + 46, 0), (left + step / 2 + slope * 0.4, y + 62),
                       (left + slope * 0.4, y + 46, 0)]), colour, 2, glint=0)


PICTURES = {
    "HouseRed": house_red, "HouseTeal": house_teal, "HouseYellow": house_yellow, "DoorRed": house_door("cherry"),
    "DoorRedOpen": house_door_open("cherry"), "DoorBlue": house_door("ocean"),
    "DoorBlueOpen": house_door_open("ocean"), "DoorGreen": house_door("forest"),
}

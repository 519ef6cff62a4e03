"""Doors, drawers, lids and curtains, drawn in several pictures from shut to open. The space behind each is a separate picture."""
import math

from colours import light, shade
from drawing import down, glow
from home.parts import gleams, handle, knob, leg
from shapes import box, heart, line, oval, polygon, smooth, star

ANGLES = (0, 24, 52, 84, 108, 126)  # angles of a door's leaf while it opens, in degrees


def frames(name, count, draw):
    """Returns a dictionary with `count` pictures of a movement. `draw(part)` returns one of them. `part` runs from 0 to 1."""
    return {f"{name}{i + 1}": draw(i / (count - 1)) for i in range(count)}


def leaf_of_door(d, hinge, side, y, width, height, angle, colour, rim=16):
    """Draws a door's leaf that swings towards the viewer around its outer edge. `side` is -1 for the left leaf of a pair."""
    a = math.radians(angle)
    edge = hinge - side * width * math.cos(a)
    drop, grow = 16 * math.sin(a), 10 * math.sin(a)
    corners = [(hinge, y), (edge, y + drop - grow), (edge, y + height + drop), (hinge, y + height)]

    def inside(u, v):  # a point of the leaf: u is the distance from the hinge, v from the upper edge, both from 0 to 1
        x = hinge + (edge - hinge) * u
        upper, lower = y + (drop - grow) * u, y + height + drop * u
        return x, upper + (lower - upper) * v

    if abs(edge - hinge) < 10:  # the leaf is seen from its edge
        x = min(hinge, edge) - 3
        d.form(box(x, y, abs(edge - hinge) + 6, height + drop, 3), shade(colour, 0.08), 2)
        return
    d.form(polygon([(*c, 5) for c in corners]), colour if angle < 90 else light(colour, 0.08), 4)
    u, v = rim / width, rim / height
    d.flat(polygon([(*inside(*p), 4) for p in ((u, v), (1 - u, v), (1 - u, 1 - v), (u, 1 - v))]), shade(colour, 0.08))
    if angle < 90:
        x, upper = inside(0.9, 0.42)
        d.line(line((x, upper), (x + 0.1, upper + min(44, height * 0.2))), "butter", 8 if height > 150 else 6)


def pair_of_doors(left, y, width, height, colour):
    def at(part):
        def draw(d):
            angle = ANGLES[round(part * (len(ANGLES) - 1))]
            for side in (-1, 1):
                leaf_of_door(d, left if side < 0 else left + width, side, y, width / 2 - 2, height, angle, colour)
        return draw
    return at


def wardrobe_inside(d):
    """The inside of the wardrobe. The board in its middle shows children that no friend fits in."""
    d.contact(0, 0, 142, 9)
    for x in (-108, 108):
        leg(d, x, -20, 20, "walnut", 18)
    d.form(box(-132, -386, 264, 370, 8), "#f7c9a8", 7)
    d.form(box(-122, -370, 244, 268, 4), "walnut", 4)
    d.path(box(-122, -370, 244, 268, 4), down(("ink", 0.3), ("ink", 0.05)))
    d.form(box(-7, -370, 14, 268, 2), "#fbd9bd", 4)
    d.line(line((-120, -338), (120, -337.9)), "pearl", 8)
    d.form(box(-146, -402, 292, 24, 10), "oak", 4)
    d.form(box(-122, -94, 244, 68, 6), "#fbd9bd", 4)
    handle(d, -26, -60, 52, "butter", 8)


def cupboard_inside(d):
    """The inside of a cupboard on the wall. The pivot is the middle of its lower edge."""
    d.path(box(-116, 0, 232, 12, 6), down(("ink", 0.16), ("ink", 0)))
    d.form(box(-118, -150, 236, 150, 8), "mint", 5)
    d.flat(box(-106, -138, 212, 126, 4), shade("mint", 0.4))
    d.path(box(-106, -138, 212, 34, 4), down(("ink", 0.24), ("ink", 0)))
    for y in (-77, -16):
        d.flat(box(-106, y, 212, 8, 2), light("mint", 0.4))


def drawer_inside(width, height):
    """The inside of a drawer's opening. The pivot is the middle of its lower edge."""
    def draw(d):
        d.flat(box(-width / 2, -height, width, height, 6), shade("walnut", 0.5))
        d.flat(polygon([(-width / 2 + 10, -height + 8), (width / 2 - 10, -height + 8), (width / 2 - 2, 0), (-width / 2 + 2, 0)]),
               shade("oak", 0.24))
    return draw


def drawer_front(width, height, colour):
    """The drawer's front. As it opens, it comes towards the viewer and a little down."""
    def at(part):
        def draw(d):
            size = 1 + 0.05 * part
            with d.placed(0, 25 * part, scale=size):
                if part:
                    d.flat(box(-width / 2 + 5, 2, width - 10, 9, 4), "ink", 0.2)
                d.form(box(-width / 2, -height, width, height, 7), light(colour, 0.3), 3)
                for x in (-width / 4, width / 4):
                    knob(d, x, -height / 2, "white", 6)
        return draw
    return at


def oven_inside(d):
    d.contact(0, 0, 92, 7)
    d.flat(box(-74, -14, 148, 14, 3), "slate")
    d.form(box(-84, -196, 168, 186, 10), "cream", 6)
    d.form(box(-84, -196, 168, 42, (10, 10, 2, 2)), "coral", 4)
    for x in (-58, -30, 30, 58):
        knob(d, x, -174, "white", 8)
        d.line(line((x, -174), (x + 3, -180)), "coral", 2.5)
    d.form(box(-17, -184, 34, 20, 4), "ink", 2)
    d.flat(heart(0, -173, 12), "rose")
    d.flat(box(-66, -140, 132, 100, 8), "#4b2c46")
    d.path(oval(0, -92, 62, 46), glow("#ffb04d", 0.55))
    for y in (-58, -99):
        d.line(line((-64, y), (64, y + 0.1)), "stone", 3)
    d.point("shelf", 0, -58)


def oven_door(part):
    """The oven's door, which folds down around its lower edge."""
    def draw(d):
        a = math.radians(88 * part)
        y, x = -36 - 108 * math.cos(a) + 26 * math.sin(a), 70 + 9 * math.sin(a)
        low = -36
        if y > low:
            d.flat(polygon([(-72, low + 4), (72, low + 4), (x + 2, y + 8, 6), (-x - 2, y + 8, 6)]), "ink", 0.16)
        d.form(polygon([(-70, low, 4), (70, low, 4), (x, y, 8), (-x, y, 8)]), "cream" if part < 0.7 else "pearl", 3)
        reach = y - low

        def at(u, v):
            return (70 + (x - 70) * v) * u, low + reach * v

        glass = polygon([(*at(-0.74, 0.18), 5), (*at(0.74, 0.18), 5), (*at(0.74, 0.78), 5), (*at(-0.74, 0.78), 5)])
        d.path(glass, down("#7a4a5e", "#a8655f"), opacity=0.94)
        if part < 0.5:
            gleams(d, glass, -40, y + abs(reach) * 0.24, abs(reach) * 0.4, 0.22)
        if part < 0.9:
            d.line(line(at(-0.6, 0.9), at(0.6, 0.901)), "stone", 7)
    return draw


def curtain(colour):
    """Curtains that can be closed in front of a window. They have the same pivot as the window, the middle of the sill."""
    def at(part):
        def draw(d):
            def x(open_at):  # x of the curtain's edge: open_at while it is open, and 0 when shut
                return open_at * (1 - part)

            for s in (-1, 1):
                hem = -36 + 44 * part
                cloth = smooth([(s * 153, -221, 0), (s * x(60), -221, 0), (s * x(72), -160, 1 - part), (s * x(106), -96, 1 - part),
                                (s * x(102), hem - 4, 0.3), (s * 151, hem, 0.3), (s * 153, -110, 1 - part)])
                d.form(cloth, colour, 6)
                with d.inside(cloth):
                    for i in range(5):
                        u = 0.14 + i * 0.18
                        upper, middle, lower = (153 + (x(v) - 153) * u for v in (60, 106, 102))
                        d.line(line((s * upper, -214), (s * middle, -100), (s * lower, hem)), shade(colour, 0.16), 3)
                    if part > 0.4:
                        places = [(s * (24 + i % 2 * 34 + i // 2 * 46), -182 + i % 4 * 48) for i in range(6)]
                        d.stamp(star(0, 0, 8, r=1), light(colour, 0.5), places)
                if part == 0:
                    d.form(box(s * 130 - 26, -104, 52, 12, 6), "butter", 2)
            d.line(line((-160, -220), (160, -219.9)), "walnut", 8)
            for s in (-1, 1):
                d.form(oval(s * 164, -220, 9), "walnut", 2)
        return draw
    return at


def present_back(d):
    d.contact(0, 0, 72, 6)
    d.form(box(-58, -96, 116, 90, 6), shade("walnut", 0.3), 3)


def present_front(colour, ribbon):
    def draw(d):
        d.form(box(-62, -84, 124, 84, 7), colour, 6)
        d.form(box(-13, -84, 26, 84, 1), ribbon, 3)
        d.stamp(star(0, 0, 7, r=1), light(colour, 0.5), [(-40, -60), (38, -48), (-34, -24), (40, -16)])
    return draw


def present_lid(colour, ribbon):
    """The lid of a present, which jumps up and then leans on the right side."""
    def at(part):
        def draw(d):
            x, y = 84 * part ** 1.3, -84 - 110 * part * (1 - part) + 46 * part ** 2
            with d.placed(x, y, turn=72 * part):
                d.form(box(-69, -22, 138, 25, 7), light(colour, 0.12), 4)
                d.form(box(-14, -22, 28, 25, 1), ribbon, 3)
                for s in (-1, 1):
                    d.form(smooth([(0, -22, 0), (s * 14, -48), (s * 40, -46), (s * 36, -26), (s * 14, -20)]), ribbon, 3)
                d.form(oval(0, -25, 9, 8), ribbon, 2)
        return draw
    return at


PICTURES = {
    "furniture/WardrobeInside": wardrobe_inside,
    **frames("furniture/WardrobeDoors", 6, pair_of_doors(-122, -370, 244, 268, "#fbd9bd")),
    "furniture/CupboardInside": cupboard_inside,
    **frames("furniture/CupboardDoors", 6, pair_of_doors(-110, -142, 220, 134, light("mint", 0.25))),
    "furniture/DrawerInside": drawer_inside(204, 44),
    **frames("furniture/DrawerSky", 4, drawer_front(204, 44, "sky")),
    "furniture/OvenInside": oven_inside, **frames("furniture/OvenDoor", 5, oven_door),
    **frames("rooms/CurtainCoral", 6, curtain("coral")),
    "furniture/PresentBack": present_back,
    "furniture/PresentRose": present_front("rose", "butter"), **frames("furniture/PresentRoseLid", 6, present_lid("rose", "butter")),
    "furniture/PresentTeal": present_front("teal", "coral"), **frames("furniture/PresentTealLid", 6, present_lid("teal", "coral")),
}

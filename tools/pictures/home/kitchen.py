"""Furniture of the kitchen and the bathroom."""
import math
from functools import partial

from colours import light, shade
from drawing import down
from home.parts import gleams, handle, knob, pane, panel, top
from playable.doors import drawer_front, drawer_inside, frames, pair_of_doors
from shapes import box, line, oval, polygon, smooth


def cupboard(d, width, doors, height=166, colour="mint"):
    """Draws a kitchen cupboard with its worktop."""
    d.contact(0, 0, width / 2 + 12, 7)
    left = -width / 2
    d.flat(box(left + 8, -16, width - 16, 16, 2), "slate")
    d.form(box(left, -height + 10, width, height - 24, 6), colour, 5)
    each = (width - 12) / max(doors, 1)
    for i in range(doors):
        x = left + 6 + i * each
        d.form(box(x + 2, -height + 18, each - 4, height - 40, 6), light(colour, 0.25), 3)
        panel(d, x + 13, -height + 30, each - 26, height - 64, light(colour, 0.25), 6)
        knob(d, x + (each - 12 if i % 2 == 0 else 12), -height + 56, "white", 5)
    top(d, left - 8, -height - 6, width + 16, "oak", 12, 12)


def counter(d):
    """An open cupboard with one shelf. Its doors are separate pictures."""
    cupboard(d, 200, 0)
    d.flat(box(-92, -146, 184, 124, 5), shade("mint", 0.42))
    d.path(box(-92, -146, 184, 34, 5), down(("ink", 0.24), ("ink", 0)))
    for y in (-86, -28):
        d.flat(box(-92, y, 184, 8, 2), light("mint", 0.35))
    d.point("top", 0, -166)


def counter_drawers(d):
    d.contact(0, 0, 72, 6)
    d.flat(box(-52, -16, 104, 16, 2), "slate")
    d.form(box(-60, -156, 120, 142, 6), "mint", 5)
    for i in range(3):
        d.form(box(-53, -148 + i * 44, 106, 39, 6), light("mint", 0.25), 3)
        handle(d, -18, -130 + i * 44, 36, "white", 6)
    top(d, -68, -172, 136, "oak", 12, 12)
    d.point("top", 0, -166)


def sink(d):
    """A sink in the worktop. The water from the tap is a separate picture."""
    cupboard(d, 200, 2)
    d.form(polygon([(-62, -172, 6), (62, -172, 6), (70, -160, 6), (-70, -160, 6)]), "pearl", 2)
    d.flat(polygon([(-54, -170, 5), (54, -170, 5), (60, -162, 5), (-60, -162, 5)]), "stone")
    tap(d, 0, -170)
    d.point("bowl", 0, -164)


def tap(d, x, y, size=1.0):
    with d.placed(x, y, scale=size):
        d.line(line((-6, 0), (-6, -44), (4, -62), (26, -62), (34, -50), (34, -42)), "stone", 12)
        d.line(line((-8, -4), (-8, -44), (3, -63), (22, -64)), "white", 3.4, 0.8)
        for s, colour in ((-1, "coral"), (1, "sky")):
            d.form(oval(-6 + s * 20, -8, 8, 7), colour, 2)
        d.form(box(-16, -8, 20, 9, 3), "stone", 2)
    d.point("tap", x + 34 * size, y - 40 * size)


def water(d):
    """The water from the tap. The pivot is its upper end."""
    d.path(smooth([(-5, 0, 0), (5, 0, 0), (6, 30), (5, 42), (10, 46), (-10, 46), (-5, 42), (-6, 30)]), "#bfe8f7",
           opacity=0.9)
    d.line(line((-1.5, 2), (-1.4, 38)), "white", 2.6, 0.9)


def stove(d):
    d.contact(0, 0, 92, 7)
    d.flat(box(-74, -16, 148, 16, 2), "slate")
    d.form(box(-82, -156, 164, 142, 8), "white", 5, glint=0)
    d.form(box(-76, -150, 152, 26, 6), "coral", 3)
    for i, x in enumerate((-56, -28, 28, 56)):
        d.form(oval(x, -137, 8), "white", 2, glint=0)
        d.line(line((x, -137), (x + (2, -3, 3, 0)[i], -143)), "slate", 3)
    d.flat(oval(0, -137, 6), "#6fd48a")
    oven = box(-60, -104, 120, 74, 12)
    d.form(box(-68, -116, 136, 94, 10), "pearl", 3)
    d.path(oven, down("#59406b", "#8a5a6c"))
    d.line(line((-54, -62), (54, -61.9)), "stone", 3, 0.8)
    gleams(d, oven, -40, -100, 62, 0.3)
    handle(d, -44, -110, 88, "stone", 7)
    d.form(polygon([(-78, -174, 5), (78, -174, 5), (88, -160, 4), (-88, -160, 4)]), "slate", 2)
    d.form(box(-88, -161, 176, 9, 4), "stone", 2)
    for x in (-40, 40):
        d.flat(oval(x, -167, 27, 4.6), "ink")
        for s in (-1, 1):
            d.line(line((x + s * 30, -166), (x + s * 25, -179)), "ink", 4)
        d.line(line((x - 33, -180), (x + 33, -179.9)), "ink", 4.5)
    d.point("burnerLeft", -40, -182)
    d.point("burnerRight", 40, -182)


def stove_flame(d):
    """A flame on a burner, which licks at the pot above it."""
    d.path(oval(0, 0, 30, 4), down("tangerine", "ocean"), opacity=0.9)
    for x, height in ((-35, 24), (35, 24), (-25, 17), (25, 17), (-13, 14), (13, 14), (0, 16)):
        lean = x * 0.3
        d.path(smooth([(x - 6, 1), (x - 5 + lean * 0.5, -height * 0.5), (x + lean, -height, 0.3), (x + 5 + lean * 0.5, -height * 0.45),
                       (x + 6, 1), (x, 4)]), down("butter", "tangerine", "ocean"))


def fridge(d):
    d.contact(0, 0, 92, 8)
    for x in (-58, 58):
        d.flat(box(x - 8, -8, 16, 8, 2), "slate")
    d.form(box(-82, -352, 164, 346, 26), "sky", 8)
    d.line(line((-80, -238), (80, -237.9)), shade("sky", 0.26), 4)
    handle(d, 58, -300, 40, "white", 10, upright=True)
    handle(d, 58, -210, 62, "white", 10, upright=True)
    d.gleam(smooth([(-66, -320), (-58, -334), (-44, -338), (-52, -322), (-58, -270), (-66, -268)]), 0.35)
    with d.placed(-22, -176, turn=-5):
        d.form(box(-26, -30, 52, 58, 3), "white", 2, glint=0)
        d.line(line((-14, 10), (-14, -6), (0, -16), (14, -6), (14, 10), (-14, 10)), "coral", 3)
        d.flat(oval(14, -18, 4), "butter")
        d.form(oval(0, -27, 6), "cherry", 1.6)
    for x, y, colour in ((24, -140, "butter"), (-46, -118, "leaf"), (10, -270, "coral")):
        d.form(oval(x, y, 7), colour, 2)


def fridge_open(d):
    d.contact(0, 0, 92, 8)
    for x in (-58, 58):
        d.flat(box(x - 8, -8, 16, 8, 2), "slate")
    d.form(box(-82, -352, 164, 346, 26), "sky", 8)
    inside = box(-70, -340, 140, 322, 16)
    d.path(inside, down("#f3fbff", "#d3e9f3"))
    for i, y in enumerate((-256, -182, -108)):
        d.flat(box(-70, y, 140, 6, 2), "#a9cbdd")
        d.point(f"shelf{i + 1}", 0, y + 2)
    d.form(box(-62, -78, 124, 52, 8), "#bfe0ee", 3)
    handle(d, -18, -64, 36, "white", 5)
    d.point("shelf4", 0, -30)
    d.path(oval(0, -330, 16, 6), "#fff2b8")
    door = polygon([(82, -340, 8), (142, -318, 16), (142, -26, 16), (82, -18, 8)])
    d.form(door, "#e8f4fa", 4)
    for y in (-250, -170, -90):
        d.form(polygon([(92, y, 3), (134, y + 6, 3), (134, y + 32, 4), (92, y + 28, 4)]), "#bfe0ee", 2)
    for x, y, colour in ((104, -252, "tangerine"), (122, -246, "leaf"), (108, -172, "white"), (122, -166, "coral")):
        d.form(box(x - 6, y - 20, 12, 26, 4), colour, 2)


def hood(d):
    """The hood on the wall above the stove. The pivot is the middle of its lower edge."""
    d.form(box(-24, -150, 48, 90, 3), "pearl", 4)
    d.form(smooth([(-30, -76, 0.3), (30, -76, 0.3), (92, -14, 0.2), (92, 0, 0.2), (-92, 0, 0.2), (-92, -14, 0.2)],
                  pull=0.8), "pearl", 5)
    d.line(line((-84, -10), (84, -9.9)), "coral", 6)


def cookie_jar(d, cookies=True):
    """A glass jar for cookies, which stands on a worktop."""
    glass = smooth([(-30, -62, 0), (30, -62, 0), (38, -44), (36, -6), (26, 0, 0.5), (-26, 0, 0.5), (-36, -6), (-38, -44)], pull=0.7)
    d.path(glass, "#dff3fb", opacity=0.75)
    for x, y in ((-20, -11), (4, -10), (24, -13), (-8, -27), (17, -30), (-23, -31), (2, -43)) if cookies else ():
        d.form(oval(x, y, 13, 10), "oak", 2)
        d.stamp(oval(0, 0, 2.2), "walnut", [(x - 4, y - 3), (x + 4, y), (x - 1, y + 4)])
    d.path(glass, None, "white", 3, 0.9)
    d.gleam(smooth([(-28, -46), (-22, -54), (-20, -40), (-22, -14), (-28, -14)]), 0.6)
    d.form(box(-33, -72, 66, 13, 6), "coral", 3)
    d.form(oval(0, -77, 9, 7), "butter", 2)


def wall_cupboard(d):
    """A cupboard for the wall. The pivot is the middle of its lower edge."""
    d.path(box(-94, -4, 188, 16, 5), down(("ink", 0.18), ("ink", 0)))
    d.form(box(-100, -130, 200, 130, 8), "mint", 5)
    for s in (-1, 1):
        x = -94 if s < 0 else 2
        d.form(box(x, -124, 92, 118, 6), light("mint", 0.25), 3)
        panel(d, x + 12, -112, 68, 94, light("mint", 0.25), 6)
        knob(d, s * 12, -26, "white", 5)


def washing_machine(d):
    """A washing machine with its open drum. The door is a separate picture."""
    d.contact(0, 0, 84, 7)
    d.form(box(-74, -164, 148, 160, 12), "white", 6, glint=0)
    d.form(box(-64, -154, 128, 28, 8), "pearl", 2)
    d.form(oval(42, -140, 9), "coral", 2)
    d.flat(box(-54, -148, 44, 16, 5), "#6d7493")
    d.form(oval(0, -68, 52), "pearl", 3)
    drum = oval(0, -68, 46)
    d.path(drum, down("#5a6f9b", "#94b3d1"))
    d.stamp(oval(0, 0, 3), "#4d6089", [(x, y) for y, row in ((-98, (-12, 12)), (-84, (-26, 0, 26)), (-70, (-36, -12, 12, 36))) for x in row])
    d.point("top", 0, -164)


def washing_door(part):
    """The washing machine's round door, which swings to the right."""
    turn = math.cos(math.radians(118 * part))

    def draw(d):
        across, middle = max(abs(turn) * 50, 9), 50 - turn * 50
        if turn > 0.3:
            glass = oval(middle, -68, across * 0.8, 40)
            d.flat(glass, "#bfe0ee", 0.34)
            gleams(d, glass, middle - across * 0.44, -94, across * 0.96, 0.5)
            d.line(oval(middle, -68, across * 0.88, 44), "pearl", 12 * max(turn, 0.5))
        else:
            d.form(oval(middle, -68, across + 3, 50), "pearl", 3)
            d.flat(oval(middle + 2, -68, across * 0.6, 36), "#bfe0ee")
        d.form(oval(middle - turn * 44, -68, 4, 12), "coral", 1.5)
    return draw


def bathtub(d):
    """The bathtub's back and inside. The front is a separate picture, so that a friend can sit in between."""
    d.contact(0, 0, 180, 8)
    d.form(smooth([(-176, -112, 0.3), (-150, -126), (150, -126), (176, -112, 0.3), (150, -60), (-150, -60)], pull=0.7),
           "pearl", 4)
    tap(d, 132, -118)
    d.point("sit", -30, -30)


def bathtub_front(d):
    for x in (-118, 118):
        d.form(smooth([(x - 17, -26), (x + 17, -26), (x + 12, -4), (x, 2), (x - 12, -4)]), "butter", 3)
    d.form(smooth([(-170, -104, 0), (170, -104, 0), (160, -48), (124, -14), (0, -10), (-124, -14), (-160, -48)]),
           "white", 9, glint=0)
    d.form(box(-184, -116, 368, 20, 10), "white", 4, glint=0)
    for x in (-60, 0, 60):
        d.line(line((x - 11, -54), (x, -61), (x + 11, -54)), "sky", 5, 0.7)


def foam(d):
    """Foam between the bathtub's back and front, over the bather's lap."""
    d.form(smooth([(-156, -96), (-150, -126), (-118, -138), (-92, -124), (-66, -146), (-30, -136), (-4, -150),
                   (30, -134), (60, -146), (88, -126), (122, -136), (148, -118), (154, -96), (0, -80)]), "white", 6,
                   glint=0)
    for x, y, r in ((-120, -118, 9), (-40, -122, 12), (40, -118, 10), (96, -112, 8)):
        d.path(oval(x, y, r), None, "#bfe3f2", 3)


def toilet(d):
    d.contact(0, 0, 56, 6)
    d.form(box(-42, -176, 84, 70, 12), "white", 5, glint=0)
    d.form(box(-48, -184, 96, 15, 7), "white", 3, glint=0)
    d.form(oval(0, -178, 12, 5), "sky", 2)
    d.form(smooth([(-46, -84), (46, -84), (42, -44), (24, -18), (32, 0, 0.3), (-32, 0, 0.3), (-24, -18), (-42, -44)],
                  pull=0.9), "white", 5, glint=0)
    d.form(oval(0, -92, 54, 16), "coral", 4)
    d.flat(oval(0, -94, 35, 8), "#bfe3f2")
    d.point("seat", 0, -94)


def washbasin(d):
    d.contact(0, 0, 44, 5)
    d.form(smooth([(-16, -100), (16, -100), (14, -20), (26, 0, 0.3), (-26, 0, 0.3), (-14, -20)], pull=0.7), "white", 4,
           glint=0)
    d.form(smooth([(-82, -138, 0.3), (82, -138, 0.3), (72, -108), (36, -92), (-36, -92), (-72, -108)], pull=0.9),
           "white", 5, glint=0)
    d.form(box(-88, -148, 176, 16, 8), "white", 3, glint=0)
    d.flat(oval(0, -143, 60, 4), "pearl")
    tap(d, -6, -144, 0.8)
    d.point("bowl", 10, -140)


MIRROR_GLASS = box(-50, -62, 100, 124, 20)


def bath_mirror(d):
    """A mirror for the bathroom wall. The pivot is its middle."""
    d.flat(box(-56, -66, 120, 142, 26), "ink", 0.12)
    d.form(box(-60, -72, 120, 144, 26), "white", 4, glint=0)
    pane(d, MIRROR_GLASS, ("#c4e6f1", "#f2fbfd"))
    gleams(d, MIRROR_GLASS, -30, -50, 76, 0.6)


def bin_back(d):
    d.contact(0, 0, 42, 5)
    d.form(smooth([(-42, -92, 0), (42, -92, 0), (33, -4), (0, 2), (-33, -4)], pull=0.8), "leaf", 5)
    d.flat(oval(0, -92, 42, 8), shade("leaf", 0.5))
    d.point("inside", 0, -60)


def bin_front(d):
    d.form(smooth([(-42, -92, 0), (0, -84), (42, -92, 0), (33, -4), (0, 2), (-33, -4)], pull=0.8), "leaf", 5)
    for x in (-17, 0, 17):
        d.line(line((x, -68), (x * 0.85, -18)), shade("leaf", 0.2), 4)


PICTURES = {
    "Counter": counter, **frames("CounterDoors", 6, pair_of_doors(-94, -148, 188, 128, light("mint", 0.25))), "CounterDrawers": counter_drawers,
    "DrawerInsideSmall": drawer_inside(106, 36), **frames("DrawerMint", 4, drawer_front(106, 39, "mint")), "Sink": sink, "TapWater": water, "Stove": stove,
    "StoveFlame": stove_flame, "Fridge": fridge, "FridgeOpen": fridge_open, "Hood": hood, "WallCupboard": wall_cupboard, "CookieJar": cookie_jar, "CookieJarEmpty": partial(cookie_jar, cookies=False),
    "WashingMachine": washing_machine, **frames("WashingDoor", 5, washing_door), "Bathtub": bathtub,
    "BathtubFront": bathtub_front, "BathFoam": foam, "Toilet": toilet, "Washbasin": washbasin,
    "BathMirror": bath_mirror, "Bin": bin_back, "BinFront": bin_front,
}

"""The salon's counter, with a pearl on its till, and its door, which looks like the way to the deep sea."""
from colours import light, shade
from drawing import down
from home.houses import door_frame, open_doorway
from home.kitchen import tap
from home.parts import cushion, gleams, top
from playable import shop
from shapes import box, line, oval, smooth, star


def waves(d):
    """Draws the front of the counter: waves, a comb and starfish."""
    area = box(-194, -124, 274, 98, 10)
    d.path(area, down("#ffe3dc", "#ffd0cd"))
    with d.inside(area):
        for y, colour in ((-74, "#8adcd6"), (-52, "#5cc6c6")):
            d.flat(smooth([(-204, 10, 0), (-204, y, 0)] + [(-190 + i * 28, y + (9 if i % 2 else -9)) for i in range(11)] + [(96, y, 0), (96, 10, 0)]), colour)
    for x, y, r, colour in ((-150, -80, 26, "coral"), (34, -66, 20, "butter")):
        d.form(star(x, y, r, r * 0.55, r=7), colour, 3)
    d.form(box(-98, -102, 90, 18, 6), "plum", 3)
    for x in range(-92, -12, 11):
        d.line(line((x, -86), (x + 0.1, -66)), "plum", 5)


def pearl(d):
    d.form(smooth([(-48, -108, 0), (-56, -140), (-34, -162), (0, -170), (34, -162), (56, -140), (48, -108, 0)]), "blush", 4)
    for x in (-30, 0, 30):
        d.line(line((x * 0.6, -112), (x * 1.1, -156)), shade("blush", 0.16), 4)
    d.form(oval(0, -126, 17), "white", 4, glint=0)


def frame(d):
    d.contact(0, 0, 124, 8)
    for y in range(-270, 0, 44):
        for s in (-1, 1):
            d.form(oval(s * 104, y, 20, 26), "white" if y % 88 else "blush", 4, glint=0)
    door_frame(d, 190, 380, "blush")


def door(d):
    frame(d)
    d.form(box(-95, -380, 190, 380, (57, 57, 3, 3)), "teal", 6)
    for r, colour in ((62, "white"), (50, "#8fd0ee")):
        d.form(oval(0, -270, r), colour, 4, glint=0)
    gleams(d, oval(0, -270, 50), -34, -300, 60)
    shell = smooth([(-18, -30, 0), (-76, -92), (-66, -140), (-34, -160), (0, -168), (34, -160), (66, -140), (76, -92), (18, -30, 0)])
    d.form(shell, "coral", 5)
    for x in (-52, -26, 0, 26, 52):
        d.line(line((x * 0.25, -40), (x * 0.95, -146 + abs(x) * 0.3)), light("coral", 0.4), 5)
    d.form(star(74, -188, 17, 9, r=5), "butter", 3)
    d.point("floor", 0, 0)


def door_open(d):
    frame(d)
    open_doorway(d, "teal")
    d.form(oval(-66, -268, 19, 42), "#bfe6f4", 3)
    d.form(smooth([(-72, -40, 0), (-87, -100), (-66, -150), (-46, -100), (-60, -38, 0)]), "coral", 3)
    d.point("floor", 0, 0)


def scallop(d, x, y, wide, high, colour):
    """Draws a shell that stands on its hinge."""
    tips = [(x + wide * (i / 6 - 1), y - high * (0.5 + 0.5 * (1 - (i / 6 - 1) ** 2) ** 0.5) + (10 if i % 2 else 0)) for i in range(13)]
    d.form(smooth([(x - wide * 0.62, y, 0)] + tips + [(x + wide * 0.62, y, 0)]), colour, 7)
    for i in range(2, 12, 2):
        d.line(line((x + wide * (i / 6 - 1) * 0.4, y - 8), (tips[i][0] * 0.96 + x * 0.04, tips[i][1] + 22)), light(colour, 0.45), 6)


def sofa(d):
    """A sofa with two shells to lean on, between two snails."""
    d.contact(0, 0, 226, 9)
    for x in (-160, 160):
        d.form(star(x, -14, 25, 14, r=8), "butter", 3)
    for x, colour in ((-92, "coral"), (92, "lilac")):
        scallop(d, x, -64, 96, 158, colour)
        cushion(d, x - 86, -100, 170, 38, "cream", 5)
    d.form(box(-190, -68, 380, 48, 20), "teal", 6)
    d.stamp(oval(0, 0, 7), "white", [(x, -44) for x in range(-150, 151, 50)])
    for s in (-1, 1):
        d.form(box(s * 190 - 24, -106, 48, 84, 16), "teal", 6)
        d.form(oval(s * 190, -112, 35), "blush", 6)
        d.path(smooth([(s * 190 + s * x, -112 + y) for x, y in ((24, 4), (4, 24), (-20, 4), (-4, -18), (15, -3), (3, 10), (-6, 1))], closed=False), None, shade("blush", 0.25), 6)
    d.point("seatLeft", -86, -96)
    d.point("seatRight", 86, -96)


def washbasin(d):
    """A clam on a fish's tail, as a washbasin."""
    d.contact(0, 0, 48, 5)
    d.form(smooth([(-20, -104, 0), (20, -104, 0), (12, -44), (46, -4, 0.2), (0, -16), (-46, -4, 0.2), (-12, -44)]), "teal", 5)
    for y in (-84, -64):
        d.line(line((-13, y), (0, y + 8), (13, y)), light("teal", 0.4), 4)
    d.form(smooth([(-86, -140, 0.2), (86, -140, 0.2), (70, -106), (38, -90), (0, -86), (-38, -90), (-70, -106)]), "blush", 5)
    for x in (-48, -24, 0, 24, 48):
        d.line(line((x * 1.2, -134), (x * 0.7, -98)), shade("blush", 0.14), 4)
    d.form(smooth([(-92, -140, 0.3)] + [(x, -150 + (5 if i % 2 else 0)) for i, x in enumerate(range(-78, 79, 26))] + [(92, -140, 0.3), (0, -132)]), "white", 3, glint=0)
    tap(d, -6, -144, 0.8)
    d.point("bowl", 10, -140)


def table(d):
    """A table on two corals."""
    d.contact(0, 0, 120, 7)
    for x in (-76, 76):
        for path in (((x, -4), (x + 0.1, -62)), ((x, -26), (x - 16, -36), (x - 24, -60)), ((x, -18), (x + 18, -30), (x + 24, -58))):
            d.line(line(*path), "coral", 13)
    top(d, -122, -84, 244, "oak", 13, 13)
    d.point("top", 0, -76)


PICTURES = {"Sofa": sofa, "Washbasin": washbasin, "Table": table, "Counter": shop.counter("#f58f94", waves), "CounterTop": shop.counter_top("#f58f94", "white"), "TillDrawer": shop.drawer("blush"),
            "Till": shop.till("teal", ("white", "blush"), pearl), "Door": door, "DoorOpen": door_open}

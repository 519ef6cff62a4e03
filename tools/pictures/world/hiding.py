"""Hiding places."""
from colours import light, shade
from drawing import down
from playable.doors import leaf_of_door, wardrobe_inside
from shapes import box, line, oval, polygon, smooth, star


def eyes(d, x, y, look, size=1.0):
    """Draws two big eyes in the dark. `look` tells where they look, from -1 to 1. None: nothing is drawn."""
    if look is None:
        return
    for side in (-1, 1):
        ex = x + side * 19 * size
        d.flat(oval(ex, y, 14 * size, 13 * size), "#fff7cf")
        d.flat(oval(ex + look * 5 * size, y + 1, 6.5 * size, 8 * size), "ink")
        d.flat(oval(ex + look * 5 * size - 2, y - 3, 2.2 * size), "white")


def chest_body(d):
    d.form(box(-112, -96, 224, 96, 10), "wood", 7)
    for y in (-66, -34):
        d.line(line((-104, y), (104, y + 0.1)), shade("wood", 0.2), 3)
    for x in (-82, 82):
        d.form(box(x - 12, -98, 24, 98, 5), "butter", 3)


def chest_lid(d, lift):
    """Draws the chest's lid, which has its hinge at the back. `lift` raises its front edge."""
    d.form(smooth([(-118, -94 - lift, 0.15), (-114, -130 - lift), (-70, -158 - lift), (70, -158 - lift), (114, -130 - lift),
                   (118, -94 - lift, 0.15)], pull=0.9), light("wood", 0.15), 7)
    for x in (-82, 82):
        d.form(polygon([(x - 12, -94 - lift, 3), (x - 11, -150 - lift, 8), (x + 11, -150 - lift, 8), (x + 12, -94 - lift, 3)]),
               "butter", 3)
    d.form(star(0, -124 - lift, 18, 9, r=4), "coral", 3)


def chest(lift, look=None, body=chest_body, lid=chest_lid):
    """A chest. `lift` opens it a little, and somebody looks out through the gap."""
    def draw(d):
        d.contact(0, 0, 122, 8)
        if lift:
            d.flat(box(-108, -100 - lift, 216, lift + 16, 4), "#3a2446")
            eyes(d, 0, -92 - lift / 2, look, 0.9)
        body(d)
        lid(d, lift)
        d.room(-124, -210, 248, 214)
    return draw


def chest_open(colour):
    def draw(d):
        d.contact(0, 0, 122, 8)
        d.form(polygon([(-112, -96, 6), (112, -96, 6), (104, -190, 26), (-104, -190, 26)]), light(colour, 0.15), 6)
        d.flat(polygon([(-100, -98, 4), (100, -98, 4), (93, -178, 20), (-93, -178, 20)]), shade(colour, 0.25))
        d.flat(box(-108, -108, 216, 40, 5), "#4b2f4f")
        d.point("inside", 0, -34)
    return draw


def chest_front(colour, body=chest_body):
    def draw(d):
        body(d)
        d.form(box(-116, -102, 232, 16, 7), light(colour, 0.2), 3)
    return draw


def chest_pictures(colour, body=chest_body, lid=chest_lid):
    """Returns all pictures of the template furniture/Chest. A place can give its chest another body and lid, drawn at the same
    spots."""
    return {"ChestShut": chest(0, None, body, lid), "ChestPeep": chest(26, 0, body, lid), "ChestPeepLeft": chest(34, -1, body, lid),
            "ChestPeepRight": chest(34, 1, body, lid), "ChestOpen": chest_open(colour), "ChestFront": chest_front(colour, body)}


def wardrobe_hiding(angle, look=None):
    """A wardrobe with one door a little open, and somebody in it."""
    def draw(d):
        wardrobe_inside(d)
        d.path(box(-122, -370, 244, 268, 4), down("#2e1c3a", "#4b2f4f"))
        eyes(d, 26, -214, look, 0.8)
        leaf_of_door(d, -122, -1, -370, 120, 268, 0, "#fbd9bd")
        leaf_of_door(d, 122, 1, -370, 120, 268, angle, "#fbd9bd")
    return draw


def knock(d):
    """Strokes that fly away from the spot where somebody knocks."""
    for turn in (-32, 0, 32):
        with d.placed(turn=turn):
            d.line(line((0, -26), (0.1, -52)), "#fff3c4", 15)
            d.line(line((0, -26), (0.1, -52)), "marigold", 9)


PICTURES = {
    **{f"furniture/{name}": draw for name, draw in chest_pictures("wood").items()},
    "furniture/WardrobePeep": wardrobe_hiding(54, 0), "furniture/WardrobePeepLeft": wardrobe_hiding(60, -1),
    "furniture/WardrobeDark": wardrobe_hiding(46), "effects/Knock": knock,
}

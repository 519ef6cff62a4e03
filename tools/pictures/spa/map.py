"""The building that stands for the spa on the map, and its sign."""
from drawing import down
from hub.parts import door
from hub.signs import sticker
from shapes import oval, smooth


def building(d):
    """A water lily on its leaf."""
    d.path(oval(0, -6, 330, 66), down("#5fc9d4", "#8be3dc"))
    d.form(oval(0, -14, 286, 48), "#93dba6", 6)
    for turn, length, colour in ((-66, 310, "#f6a0c2"), (66, 310, "#f6a0c2"), (-40, 380, "#f79fc0"), (40, 380, "#f79fc0"), (-16, 420, "#f9b3cf"), (16, 420, "#f9b3cf"), (0, 400, "#fde2ea")):
        with d.placed(0, -20, turn=turn):
            d.form(smooth([(0, 10, 0.3), (-78, -length * 0.34), (-58, -length * 0.68), (0, -length, 0.12), (58, -length * 0.68), (78, -length * 0.34)]), colour, 7)
    for turn in (-54, 54):
        with d.placed(0, -16, turn=turn):
            d.form(smooth([(0, 10, 0.3), (-66, -90), (-44, -180), (0, -240, 0.12), (44, -180), (66, -90)]), "#fff0f4", 6)
    door(d, 0, "teal", 116, 170)
    d.point("sign", 0, -570)


def sign(d):
    for turn, colour in ((-72, "lilac"), (72, "lilac"), (-38, "rose"), (38, "rose"), (0, "blush")):
        with d.placed(0, 74, turn):
            d.form(smooth([(0, 10, 0), (42, -60), (0, -150, 0.2), (-42, -60)]), colour, 6)


ON_MAP = {"Spa": building, "SignSpa": sticker(sign)}

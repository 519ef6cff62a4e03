"""The building that stands for the school on the map, and its sign."""
import school.building as classrooms
from colours import light
from hub.signs import sticker
from hub.parts import drawn
from shapes import box, polygon


def building(d):
    d.add(drawn(classrooms, "Front"), 0, 0, scale=0.84)
    d.add(drawn(classrooms, "Door"), -8, 4, scale=0.84)
    d.point("sign", 0, -720)


def sign(d):
    with d.placed(0, 0, 38):
        d.form(polygon([(-30, 66, 4), (30, 66, 4), (0, 118, 8)]), "peach", 4)
        d.form(box(-30, -74, 60, 142, 4), "marigold", 6)
        d.flat(box(-9, -74, 18, 142), light("marigold", 0.4))
        d.form(box(-30, -90, 60, 20, 3), "stone", 3)
        d.form(box(-30, -118, 60, 32, (14, 14, 2, 2)), "rose", 4)
        d.flat(polygon([(-9, 101, 2), (9, 101, 2), (0, 116, 4)]), "ink")


ON_MAP = {"School": building, "SignSchool": sticker(sign)}

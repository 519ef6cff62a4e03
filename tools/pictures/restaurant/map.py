"""The building that stands for the restaurant on the map, and its sign."""
import restaurant.building as tea_house
from hub.signs import sticker
from shapes import line, oval, polygon


def building(d):
    """The big teapot, as it stands on the street."""
    with d.placed(0, 0, scale=0.74):
        tea_house.front(d)
        tea_house.front_door(d)
    d.point("sign", 0, -590)


def sign(d):
    d.form(polygon([(-88, -72, 8), (88, -72, 8), (0, 108, 14)]), "butter", 8)
    d.line(line((-92, -70), (0, -100), (92, -70)), "wood", 32)
    for x, y in ((-36, -34), (34, -36), (2, 22)):
        d.form(oval(x, y, 18), "cherry", 4)
    d.flat(oval(-6, -50, 8, 5), "leaf")
    d.flat(oval(24, 10, 8, 5), "leaf")


ON_MAP = {"Restaurant": building, "SignRestaurant": sticker(sign)}

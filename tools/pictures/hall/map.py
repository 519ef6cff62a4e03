"""The building that stands for the shopping centre on the map, and its sign."""
import screens.title
from hub.signs import sticker
from shapes import polygon, smooth, star


def building(d):
    screens.title.plaza(d)
    d.point("sign", 0, -740)


def sign(d):
    d.line(smooth([(-34, -50), (-32, -100), (32, -100), (34, -50)], closed=False), "plum", 14)
    d.form(polygon([(-76, -58, 12), (76, -58, 12), (90, 98, 16), (-90, 98, 16)]), "rose", 9)
    d.form(star(0, 26, 46, 23, 5, r=7), "butter", 4)


ON_MAP = {"ShoppingQuorra": building, "SignShoppingQuorra": sticker(sign)}

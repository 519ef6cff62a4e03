"""The building that stands for the hair salon on the map, and its sign."""
from hub.parts import shop
from hub.signs import sticker
from shapes import oval, smooth


def mirror(d):
    d.form(oval(-106, -120, 44, 54), "white", 5, glint=0)
    d.form(oval(-106, -120, 32, 42), "sky", 3)


def sign(d):
    for s in (-1, 1):
        with d.placed(0, 6, s * 26):
            d.form(smooth([(-12, 10), (-15, -90, 0.3), (0, -122, 0.2), (15, -90, 0.3), (12, 10)]), "pearl", 5)
            d.path(oval(0, 56, 32, 38), None, "teal", 21)
    d.form(oval(0, 6, 12), "butter", 3)


ON_MAP = {"HairSalon": shop("#d5f2ea", ("teal", "white"), mirror), "SignHairSalon": sticker(sign)}

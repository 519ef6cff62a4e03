"""The building that stands for the pet store on the map, and its sign."""
from hub.parts import shop
from hub.signs import sticker
from shapes import oval, smooth


def fish_bowl(d):
    d.form(oval(-106, -96, 50, 46), "sky", 4)
    d.form(smooth([(-130, -96), (-106, -114), (-86, -98), (-66, -114), (-66, -80), (-86, -94), (-106, -80)]), "tangerine", 3)


def sign(d):
    d.form(smooth([(0, -20), (62, 12), (84, 70), (40, 100), (0, 90), (-40, 100), (-84, 70), (-62, 12)]), "tangerine", 10)
    for x, y, turn in ((-88, -26, -24), (-34, -76, -8), (34, -76, 8), (88, -26, 24)):
        with d.placed(x, y, turn):
            d.form(oval(0, 0, 28, 36), "tangerine", 6)


ON_MAP = {"PetStore": shop("#ffe8cf", ("leaf", "white"), fish_bowl), "SignPetStore": sticker(sign)}

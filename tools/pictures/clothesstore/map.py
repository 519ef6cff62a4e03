"""The building that stands for the clothes store on the map, and its sign."""
from hub.parts import shop
from hub.signs import sticker
from shapes import box, oval, polygon, smooth


def clothes(d):
    for x, colour in ((-160, "ocean"), (-106, "marigold"), (-52, "leaf")):
        d.form(polygon([(x - 24, -160, 6), (x + 24, -160, 6), (x + 30, -80, 6), (x - 30, -80, 6)]), colour, 3)


def sign(d):
    d.form(smooth([(-48, -112, 0.3), (-20, -84), (20, -84), (48, -112, 0.3), (42, -34), (104, 92, 0.4), (0, 110),
                   (-104, 92, 0.4), (-42, -34)]), "raspberry", 9)
    d.form(box(-48, -40, 96, 20, 8), "butter", 3)
    d.stamp(oval(0, 0, 9), "white", [(-48, 62), (0, 70), (48, 62), (-24, 22), (24, 22)])


ON_MAP = {"ClothesStore": shop("#ffdfe6", ("rose", "white"), clothes), "SignClothesStore": sticker(sign)}

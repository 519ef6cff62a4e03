"""The building that stands for the toy store on the map, and its sign."""
from hub.parts import shop
from hub.signs import sticker
from shapes import box, line, oval, polygon


def toys(d):
    d.form(oval(-160, -86, 28), "cherry", 4)
    d.form(box(-126, -110, 50, 50, 8), "butter", 4)
    d.form(polygon([(-60, -62, 5), (-10, -62, 5), (-35, -120, 7)]), "leaf", 4)


def sign(d):
    for s in (-1, 1):
        d.form(oval(s * 66, -66, 34), "honeybear", 5)
        d.flat(oval(s * 66, -64, 17), "blush")
    d.form(oval(0, 8, 104, 92), "honeybear", 12)
    d.form(oval(0, 38, 46, 36), "cream", 5)
    d.flat(oval(0, 22, 15, 11), "ink")
    d.line(line((-16, 46), (0, 56), (16, 46)), "ink", 6)
    for s in (-1, 1):
        d.flat(oval(s * 44, -10, 10, 13), "ink")
        d.flat(oval(s * 70, 22, 15, 10), "coral", 0.5)


ON_MAP = {"ToyStore": shop("#fff0c4", ("ocean", "white"), toys), "SignToyStore": sticker(sign)}

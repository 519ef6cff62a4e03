"""Rings to be stacked on a stick."""
from shapes import box, oval, star

RINGS = {"Red": ("cherry", 44), "Yellow": ("butter", 38), "Green": ("leaf", 32), "Blue": ("ocean", 27)}


def stick(d):
    d.form(box(-46, -14, 92, 14, 6), "oak", 3)
    d.form(box(-6, -112, 12, 100, 5), "oak", 2)
    d.form(star(0, -112, 17, 9, r=3), "coral", 2.5)


def back(colour, width):
    """The far half of a ring, behind the stick."""
    def draw(d):
        d.form(oval(0, -22, width, 7), colour, 1)
        d.flat(oval(0, -22, width * 0.5, 3.6), colour + "--")
    return draw


def front(colour, width):
    def draw(d):
        d.form(box(-width, -22, width * 2, 22, 10), colour, 3)
        d.gleam(box(-width * 0.7, -17, width * 0.5, 4, 2), 0.55)
    return draw


PICTURES = {"StackingStick": stick}
for name, (colour, width) in RINGS.items():
    PICTURES |= {f"Ring{name}": front(colour, width), f"Ring{name}Back": back(colour, width)}
MIDDLE = set()

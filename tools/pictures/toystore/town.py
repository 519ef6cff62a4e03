"""A little town of wooden houses."""
from shapes import box, line, oval, polygon

HOUSES = [("butter", "coral", 0), ("sky", "navy", 16), ("blush", "raspberry", 8), ("mint", "teal", 24), ("lilac", "plum", 0), ("cream", "tangerine", 30)]


def house(wall, roof, taller):
    def draw(d):
        top = -46 - taller
        d.form(box(12, top - 30, 9, 24, 2), roof + "-", 1.5)
        d.form(box(-25, top, 50, -top, 4), wall, 4)
        d.form(polygon([(-33, top + 5, 4), (33, top + 5, 4), (0, top - 31, 5)]), roof, 4)
        d.form(box(-7, -23, 14, 23, (7, 7, 0, 0)), "wood", 1.5)
        d.flat(oval(3.5, -11, 1.4), "butter")
        for y in range(top + 12, -24, 18):
            for x in (-15, 15):
                d.flat(box(x - 5, y, 10, 11, 2), "white")
                d.flat(box(x - 3.6, y + 1.4, 7.2, 8.2, 1), "#9fdcf6")
    return draw


def tree(d):
    d.form(box(-4, -20, 8, 20, 2), "walnut", 1.5)
    d.form(oval(0, -44, 24, 28), "leaf", 5)
    d.stamp(oval(0, 0, 4), "cherry", [(-9, -50), (8, -38), (4, -58), (-8, -32)])
    d.line(line((0, -20), (0, -34)), "walnut", 3)


PICTURES = {f"House{i + 1}": house(*looks) for i, looks in enumerate(HOUSES)} | {"Tree": tree}
MIDDLE = set()

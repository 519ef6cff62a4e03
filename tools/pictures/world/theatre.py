"""A little theatre on the wall. Toys move across its stage. The pivot is the middle of the stage's floor."""
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, smooth, star

HALF, OPEN, HIGH = 168, 62, 128  # half the theatre's width, half the opening's width, and the opening's height, in pixels


def theatre_back(d):
    d.path(box(-HALF + 8, -HIGH - 20, 2 * HALF - 16, HIGH + 30, 6), down("#4b5aa8", "#8fa8e0"))
    d.stamp(star(0, 0, 7, r=2), "butter", [(-40, -96), (4, -112), (42, -84)])


def theatre_front(d):
    d.flat(box(-HALF - 4, 14, 2 * HALF + 16, 26, 8), "ink", 0.12)
    for side in (-1, 1):
        outline = smooth([(side * HALF, -HIGH - 14, 0), (side * (OPEN + 4), -HIGH - 14, 0), (side * (OPEN - 6), -HIGH * 0.6),
                          (side * (OPEN + 12), -HIGH * 0.3), (side * OPEN, 6, 0), (side * HALF, 6, 0)], pull=0.8)
        d.form(outline, "cherry", 6)
        for x in (86, 110, 134):
            d.line(line((side * x, -HIGH - 8), (side * (x + 3), -HIGH * 0.5), (side * x, 2)), shade("cherry", 0.22), 4)
        d.form(box(side * (HALF + 4) - 11, -HIGH - 30, 22, HIGH + 48, 8), "oak", 4)
    d.form(box(-HALF - 16, 2, 2 * HALF + 32, 24, 8), "oak", 5)
    for i in range(7):
        x = (i - 3) * 48
        d.form(smooth([(x - 25, -HIGH - 26, 0), (x + 25, -HIGH - 26, 0), (x + 22, -HIGH - 2), (x, -HIGH + 12), (x - 22, -HIGH - 2)]),
               "marigold" if i % 2 else light("cherry", 0.1), 3)
    d.form(box(-HALF - 16, -HIGH - 44, 2 * HALF + 32, 24, 10), "oak", 5)
    d.form(oval(0, -HIGH - 40, 26), "butter", 4)
    d.flat(heart(0, -HIGH - 39, 26), "cherry")


PICTURES = {"rooms/TheatreBack": theatre_back, "rooms/TheatreFront": theatre_front}

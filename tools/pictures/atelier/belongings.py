"""Things that the artists carry about."""
from colours import shade
from shapes import box, line, smooth, star


def folding_chair(d):
    """A painter's folding chair."""
    d.line(line((-30, -2), (30, -66)), "#c88d58", 10)
    d.line(line((30, -2), (-30, -66)), shade("#c88d58", 0.15), 10)
    for x in (-33, 33):
        d.line(line((x, -62), (x + 0.1, -138)), "#c88d58", 9)
    d.form(smooth([(-40, -72, 0.2), (40, -72, 0.2), (36, -58), (0, -54), (-36, -58)]), "teal", 4)
    d.form(box(-40, -134, 80, 34, 6), "teal", 4)
    d.form(star(0, -117, 12, 6, r=3), "butter", 1)
    d.point("seat", 0, -68)


PICTURES = {"FoldingChair": folding_chair}

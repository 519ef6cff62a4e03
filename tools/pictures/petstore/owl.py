"""An owl that lives in a knothole of the wall. The pivot is the middle of the hole."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from shapes import oval, smooth

HOLE = smooth([(0, -62), (44, -50), (58, 0), (42, 50), (0, 60), (-44, 48), (-58, -2), (-42, -50)])


def hole(up, awake):
    """The hole with the owl. `up` is how far the owl has come to the edge."""
    def draw(d):
        d.room(-80, -84, 160, 160)
        d.path(HOLE, None, "#8a5a3a", 30)
        d.path(HOLE, None, "#c98d57", 14)
        d.path(HOLE, down("#4c2f2f", "#6f452f"))
        with d.inside(HOLE), d.placed(0, 118 - 118 * up):
            d.form(smooth([(-40, 70), (-46, 10), (-38, -36), (-34, -52, 0.2), (-14, -42), (14, -42), (34, -52, 0.2), (38, -36), (46, 10), (40, 70)]), "oak", 6)
            d.flat(smooth([(-24, 70), (-26, 26), (0, 14), (26, 26), (24, 70)]), light("oak", 0.55))
            for x, y in ((-12, 36), (2, 36), (-5, 46), (10, 46)):
                d.line(smooth([(x - 5, y), (x, y + 4), (x + 5, y)], closed=False), shade("oak", 0.2), 3)
            for s in (-1, 1):
                d.flat(oval(s * 18, -10, 20), "cream")
                if awake:
                    d.flat(oval(s * 17, -9, 11), "ink")
                    d.flat(oval(s * 17 - 4, -13, 4), "white")
                else:
                    d.line(smooth([(s * 18 - 11, -9), (s * 18, -3), (s * 18 + 11, -9)], closed=False), "ink", 4.5)
            d.form(smooth([(-7, -2), (7, -2), (0, 11, 0.3)]), "marigold", 2)
        if not up:
            d.stamp(oval(0, 0, 6, 7), "#fff2b8", [(-13, 10), (13, 10)])
        leaf(d, -56, 40, 40, -120, "leaf")
        leaf(d, 52, 46, 34, 130, "leaf")
    return draw


PICTURES = {f"Owl{i + 1}": hole(*look) for i, look in enumerate(((0, False), (0.4, False), (0.8, False), (1, True)))}

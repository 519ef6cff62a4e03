"""The tree in the middle of the pet store, with two branches to lie on, and a hollow between its roots."""
from drawing import down
from home.parts import leaf, top
from petstore.room import paw
from shapes import flower, heart, line, oval, smooth

BARK = "#a56c45"
HOLLOW = smooth([(-92, -34, 0.3), (-104, -150), (-96, -262), (-84, -318, 0.2), (-38, -284), (0, -288), (38, -284), (84, -318, 0.2), (96, -262), (104, -150), (92, -34, 0.3)])


def crown(d):
    """The leaves at the top of the tree. They join those along the wall's upper edge."""
    for colour, clumps in (("#5f9f4a", ((-400, -700, 120), (-240, -742, 130), (-70, -760, 150), (110, -752, 150), (270, -738, 130), (410, -700, 115))),
                           ("leaf", ((-330, -760, 110), (-160, -790, 120), (20, -800, 125), (200, -790, 120), (350, -756, 105))),
                           ("#a3d977", ((-250, -806, 80), (-60, -822, 86), (130, -820, 86), (290, -802, 74)))):
        for x, y, r in clumps:
            d.form(flower(x, y, r, 9, 0.1), colour, 8, glint=0.1)


def tree(d):
    d.contact(0, 0, 230, 14)
    d.form(smooth([(-70, -820, 0), (-84, -560), (-116, -380), (-134, -160), (-176, -46), (-250, -4, 0.2), (-110, 2), (0, 6), (110, 2), (250, -4, 0.2), (176, -46),
                   (134, -160), (116, -380), (84, -560), (70, -820, 0)]), BARK, 16)
    for s, high in ((-1, -400), (1, -490)):
        d.form(smooth([(s * 60, high + 90), (s * 170, high + 34), (s * 330, high + 26), (s * 392, high + 6), (s * 330, high - 8), (s * 60, high - 14)]), BARK, 8)
        top(d, s * 240 - 150, high - 26, 300, "#c98d57", 13, 12)
        for x, turn in ((s * 388, s * 50), (s * 396, s * 100), (s * 372, s * 130)):
            leaf(d, x, high + 2, 52, turn, "leaf")
    for x, y in ((-40, -520), (36, -620), (-20, -690), (60, -400)):
        d.line(smooth([(x, y - 40), (x + 8, y), (x - 4, y + 40)], closed=False), "#875334", 6, 0.6)
    d.path(HOLLOW, None, "#c98d57", 26)
    d.path(HOLLOW, down("#4f3140", "#7d4f43"))
    with d.inside(HOLLOW):
        d.form(oval(0, -36, 110, 32), "coral", 6)
        d.stamp(heart(0, 0, 15), "cream", [(-62, -40), (0, -34), (62, -40)])
    with d.placed(0, -374):
        d.form(oval(0, 0, 43), "cream", 4, glint=0)
        paw(d, 0, 4, 1.15, "tangerine")
    d.point("seat", 0, -60)


PICTURES = {"Tree": tree, "Crown": crown}

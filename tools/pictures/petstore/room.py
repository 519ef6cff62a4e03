"""Walls of warm wood, a floor of grass, windows like cats' heads, and decoration between them."""
from drawing import down, glow
from home.parts import gleams, leaf, top
from shapes import box, flower, line, oval, smooth

WALL, DEEP = 812, 190


def paw(d, x, y, size, colour, opacity=1, turn=0):
    with d.placed(x, y, turn, size):
        d.flat(smooth([(-15, 8), (-11, -5), (0, -11), (11, -5), (15, 8), (0, 13)]), colour, opacity)
        for toe, high in ((-18, -12), (-7, -23), (7, -23), (18, -12)):
            d.flat(oval(toe, high, 6, 8), colour, opacity)


def wall(d):
    """The inside of the trunk, with a soft grain and leaves that hang down from above. 4 units wide."""
    d.slice()
    area = box(-203, -WALL, 406, WALL)
    d.path(area, down("#f9d9a0", "#f4c888", "#e9b171"))
    with d.inside(area):
        for i in range(9):
            x = -200 + i * 50
            sway = 0 if i in (0, 8) else (9, -7, 11)[i % 3]
            d.line(smooth([(x, -WALL), (x + sway, -600), (x - sway, -400), (x + sway, -200), (x, 0)], closed=False),
                   "#d99a5c", 7 if i % 4 == 0 else 3.5, 0.5 if i % 4 == 0 else 0.35)
        for x, y in ((-100, -250), (125, -520)):
            for r, opacity in ((26, 0.3), (15, 0.4), (6, 0.5)):
                d.path(oval(x, y, r * 0.7, r), None, "#c98648", 3.5, opacity)
        for row, (y, colour) in enumerate(((-716, "#6fb04f"), (-752, "leaf"), (-786, "#a3d977"))):
            for k in range(-1, 8):
                x = -200 + k * 80 + row * 40
                d.form(oval(x, y, 52, 44), colour, 5, glint=0.1)
    d.path(box(-203, -34, 406, 34), down("#8a5a3a", "#6f452f"))
    d.stamp(smooth([(-9, 2, 0), (-7, -20), (-1, -34, 0), (4, -18), (9, 2, 0)]), "#6fb04f", [(x, 0) for x in range(-190, 200, 20)])


def ground(d):
    """Grass with clover and the footprints of a small animal. 4 units wide."""
    d.slice()
    area = box(-203, -DEEP, 406, DEEP + 2)
    d.path(area, down("#8fcb62", "#b5df82"))
    with d.inside(area):
        for x, y, wide in ((-110, -150, 80), (75, -110, 110), (-70, -50, 110), (130, -24, 60)):
            d.path(oval(x, y, wide, 13), "#c9ea98", opacity=0.5)
        for i, x in enumerate((-150, -70, 10, 90, 170)):
            paw(d, x, -88 + (i % 2) * 26, 0.62, "#6dab48", 0.5, 82)
        for x, y in ((-178, -120), (-20, -160), (112, -160), (-110, -18), (54, -28)):
            d.flat(flower(x, y, 9, 5, 0.4), "white", 0.95)
            d.flat(oval(x, y, 3), "butter")
    d.path(box(-203, 0, 406, 210), down("#a06a42", "#774a33"))
    d.stamp(smooth([(-16, -3, 0), (16, -3, 0), (11, 15), (0, 22), (-11, 15)]), "#8fcb62", [(x, 0) for x in range(-184, 200, 32)])


def window(night):
    """A window like a cat's head, 3.2 units wide, with a meadow behind it. The pivot is the middle of its lower edge."""
    def draw(d):
        head = smooth([(-150, -250, 0.2), (-132, -318, 0.3), (-60, -262), (0, -268), (60, -262), (132, -318, 0.3), (150, -250, 0.2), (160, -140), (110, -30), (0, 0), (-110, -30), (-160, -140)])
        d.path(head, None, "#8a5a3a", 34)
        d.path(head, down("#2f3d78", "#6f7fc2") if night else down("#8ed7f7", "#e2f7ff"))
        with d.inside(head):
            if night:
                d.path(oval(60, -200, 60), glow("#fff2b8", 0.7))
                d.flat(oval(60, -200, 25), "#fff2b8")
                d.stamp(oval(0, 0, 3.5), "#fff6cf", [(-110, -210), (-60, -160), (-20, -230), (112, -140), (10, -130), (-120, -280), (120, -280)])
            else:
                for x, y in ((-70, -190), (72, -160)):
                    for dx, r in ((-24, 15), (0, 23), (26, 16)):
                        d.flat(oval(x + dx, y - r * 0.3, r + 4, r), "white", 0.9)
            d.flat(oval(-80, 10, 170, 92), "#3f6f72" if night else "#a6d977")
            d.flat(oval(110, 20, 160, 84), "#35605f" if night else "#7fc25c")
        d.path(head, None, "#f7dcae", 13)
        gleams(d, head, -140, -260, 130, 0.25)
        for s in (-1, 1):      # the window bars, which are the cat's whiskers
            for y in (-104, -78):
                d.line(line((s * 122, y), (s * 196, y + (y + 91) * 0.8)), "#f7dcae", 7)
        d.form(smooth([(-17, -98), (17, -98), (0, -78)]), "rose", 3)
    return draw


def doorway(d):
    """The doorway: a frame of roots, and behind it the bright shopping centre."""
    arch = box(-116, -400, 232, 400, (20, 20, 0, 0))
    d.path(arch, None, "#8a5a3a", 40)
    d.path(arch, down("#e9dcf8", "#f8d6e6"))
    with d.inside(arch):
        d.flat(box(-140, -46, 280, 50), "#d9b8dc")
        for x, y in ((-60, -300), (50, -330), (0, -220)):
            d.path(oval(x, y, 60), glow("white", 0.8))
    d.path(arch, None, "#c98d57", 14)
    for x, y, turn in ((-150, -330, -60), (-126, -400, -30), (150, -330, 60), (126, -400, 30), (-70, -436, -10), (70, -436, 10)):
        leaf(d, x, y, 60, turn, "leaf")


def shelf(d):
    """A shelf for the wall: a split log on two mushrooms."""
    for x in (-112, 112):
        d.form(box(x - 9, 10, 18, 42, 8), "cream", 3)
        d.form(smooth([(x - 36, 26), (x - 24, 4), (x + 24, 4), (x + 36, 26), (x, 31)]), "cherry", 4)
        d.stamp(oval(0, 0, 4.5), "white", [(x - 17, 18), (x, 14), (x + 18, 19)])
    top(d, -172, -28, 344, "#c98d57", 20, 10)
    for s in (-1, 1):
        d.form(oval(s * 170, -8, 12, 14), "#f7dcae", 2)
        d.path(oval(s * 170, -8, 6, 7), None, "#c98d57", 2.5)
    d.point("top", 0, -22)


def burrows(d):
    """A hill with five round holes in which pets can lie, three below and two above. 4 units wide."""
    d.contact(0, 0, 206, 9)
    hill = smooth([(-204, 0, 0), (-206, -110), (-178, -190), (-120, -262), (0, -292), (120, -262), (178, -190), (206, -110), (204, 0, 0)])
    d.form(hill, "#86c65c", 10)
    with d.inside(hill):
        for x, y in ((-166, -160), (168, -164), (0, -270), (-66, -140), (66, -142)):
            d.flat(flower(x, y, 10, 5, 0.4), "white")
            d.flat(oval(x, y, 3.4), "butter")
    for x, y in ((-132, -20), (0, -20), (132, -20), (-66, -152), (66, -152)):
        hole = smooth([(x - 54, y, 0.3), (x - 57, y - 44), (x - 38, y - 86), (x, y - 102), (x + 38, y - 86), (x + 57, y - 44), (x + 54, y, 0.3)])
        d.path(hole, None, "#c98d57", 13)
        d.path(hole, down("#5e3b33", "#8a5a3a"))
        with d.inside(hole):
            d.form(oval(x, y, 60, 15), ("rose", "sky", "butter", "lilac", "coral")[(x // 66) % 5], 3)


def rug(d):
    """A carpet like a great paw, flat on the grass, to play on."""
    for x, y in ((-170, -40), (-62, -62), (62, -62), (170, -40)):
        d.form(oval(x, y, 56, 17), "tangerine", 4, glint=0.1)
    d.form(smooth([(-210, 8), (-140, -24), (0, -36), (140, -24), (210, 8), (110, 42), (0, 34), (-110, 42)]), "tangerine", 5, glint=0.1)
    d.path(smooth([(-172, 8), (-120, -12), (0, -22), (120, -12), (172, 8), (96, 28), (0, 22), (-96, 28)]), None, "cream", 5, 0.8)


def lantern(d):
    """A lamp: a glass acorn full of fireflies. The pivot is where it hangs."""
    d.line(smooth([(0, 0), (7, 30), (-5, 60), (0, 88)], closed=False), "#6fa04a", 6)
    leaf(d, 2, 40, 34, 68, "leaf")
    d.path(oval(0, 146, 128), glow("#fff0a8", 0.6))
    d.form(smooth([(-42, 118), (-46, 150), (-22, 192), (0, 208, 0.3), (22, 192), (46, 150), (42, 118)]), "#fff6c4", 5, glint=0)
    d.form(smooth([(-54, 122), (-40, 92), (0, 80), (40, 92), (54, 122), (0, 130)]), "walnut", 4)
    for x, y in ((-16, 150), (14, 142), (4, 174)):
        d.path(oval(x, y, 15), glow("#ffcf4a", 0.9))
        d.flat(oval(x, y, 4.5), "marigold")


PICTURES = {"Wall": wall, "Ground": ground, "Window": window(False), "WindowNight": window(True), "Doorway": doorway, "Shelf": shelf, "Burrows": burrows,
            "Rug": rug, "Lantern": lantern}

"""Furniture and decoration of the playground, its door, and small things to carry."""
from colours import shade
from drawing import down, glow
from playground.building import frond
from shapes import box, line, oval, smooth, star


def tent(d):
    """The inside of a tent, behind the friend who sits in it."""
    d.flat(oval(0, 0, 232, 18), "ink", 0.14)
    for s in (-1, 1):
        d.line(line((s * 40, -500), (s * -14, -420)), "oak", 12)
    d.form(smooth([(0, -452, 0.2), (120, -210, 0.5), (218, 0, 0), (-218, 0, 0), (-120, -210, 0.5)]), "#5d4a86", 4)
    d.path(smooth([(0, -430, 0.2), (100, -200, 0.5), (190, -6, 0), (-190, -6, 0), (-100, -200, 0.5)]), down("#4a3a70", "#7a62a6"))
    d.line(line((-92, -190), (0, -160), (92, -190)), "cream", 3)
    for i, (x, y) in enumerate(((-70, -178), (-36, -163), (0, -158), (36, -163), (70, -178))):
        d.path(oval(x, y, 22), glow("#fff0b0", 0.8))
        d.flat(oval(x, y + 2, 8), "#fff6cf")
    rug = smooth([(-170, -14), (0, -34), (170, -14), (150, 2), (-150, 2)])
    d.form(rug, "coral", 3)
    d.form(smooth([(-146, -24), (-120, -52), (-76, -48), (-66, -20), (-100, -10)]), "butter", 4)
    d.form(smooth([(70, -18), (84, -48), (126, -50), (146, -22), (110, -10)]), "teal", 4)


def tent_front(d):
    """The tent's two flaps, which are drawn aside."""
    for s in (-1, 1):
        flap = smooth([(0, -462, 0), (s * 124, -216, 0.5), (s * 232, 6, 0), (s * 126, 10, 0), (s * 92, -130, 0.7), (s * 30, -300, 0.7), (0, -352, 0)])
        d.form(flap, "cream", 7)
        with d.inside(flap):
            for y in (-400, -290, -180, -70):
                d.line(line((s * -20, y - 34), (s * 260, y + 66)), "plum", 27)
        d.form(oval(s * 88, -134, 13, 17), "butter", 3)
    d.form(star(0, -452, 28, 13, r=3), "butter", 4)


def chime_beam(d):
    """The beam of a wind chime, which hangs from the roof on ropes. The pivot is where they are tied."""
    for s in (-1, 1):
        d.line(line((s * 20, 0), (s * 150, 196)), "cream", 7)
    d.form(box(-178, 186, 356, 30, 14), "walnut", 5)
    for x in (-178, 178):
        d.form(oval(x, 201, 20), "wood", 4)
    for turn, x in ((150, -130), (196, -40), (170, 60), (206, 140)):
        frond(d, x, 190, 46, turn + 180, "leaf")


def chime_bar(turn):
    """A bar of the chime. White, because the game gives each its own colour. `turn` is its angle while it swings."""
    def draw(d):
        with d.placed(0, 0, turn):
            d.line(line((0, 0), (0.1, 46)), "white", 4)
            d.form(box(-19, 44, 38, 150, 17), "white", 8, glint=0)
            d.flat(oval(0, 60, 5), "stone")
            d.line(line((-8, 80), (-8, 168)), "white", 5)
            d.line(line((0, 194), (0.1, 222)), "pearl", 4)
            d.form(star(0, 232, 18, 9, r=2), "white", 3)
    return draw


def door(opened):
    """A stone mouth as a doorway, with the bright shopping centre behind its door. `opened` goes from 0 to 1."""
    def draw(d):
        way = box(-104, -382, 208, 382, (104, 104, 0, 0))
        frame = smooth([(-146, 0, 0), (-152, -180), (-140, -320), (-70, -424), (0, -440), (70, -424), (140, -320), (152, -180), (146, 0, 0)])
        d.form(frame, "#b98aa8", 9)
        for i, x in enumerate((-84, -42, 0, 42, 84)):
            y = -404 + abs(x) * 0.5 + (x / 60) ** 2 * 10
            d.form(smooth([(x - 17, y - 10, 0), (x + 17, y - 10, 0), (x, y + 32, 0)]), "cream", 3)
        for s in (-1, 1):
            d.form(oval(s * 78, -428, 27), "#b98aa8", 4)
            d.flat(oval(s * 78, -432, 17), "white")
            d.flat(oval(s * 74, -430, 9), "ink")
        d.path(way, down("#fff8e2", "#ffe9bd"))
        with d.inside(way):
            d.flat(box(-110, -50, 220, 50), "#efc890")
            d.flat(box(-110, -54, 220, 6), "forest")
        if opened:
            d.path(way, glow("#ffffff", 0.5))
        wide = 208 - 152 * opened
        with d.inside(way):
            leaf = box(-104, -382, wide, 382, (100 * (1 - opened * 0.7), 100 * (1 - opened) + 6, 0, 0))
            d.form(leaf, "teal", 8)
            middle = -104 + wide / 2
            for y in (-300, -200, -100):
                d.line(line((-100, y), (-104 + wide - 4, y + 0.1)), shade("teal", 0.14), 4)
            if opened < 0.9:
                squeeze = 1 - opened * 0.6
                d.form(smooth([(middle - 30 * squeeze, -196), (middle, -222), (middle + 30 * squeeze, -196), (middle, -164)]), "butter", 3)
                for dx, dy in ((-32, -226), (0, -246), (32, -226)):
                    d.form(oval(middle + dx * squeeze, dy, 10 * squeeze, 16), "butter", 2)
            d.form(oval(-104 + wide - 18, -150, 9), "butter", 2)
    return draw


def fern(d):
    for i, turn in enumerate((-58, 58, -32, 34, -8, 12)):
        frond(d, 0, -16, 74 - abs(turn) * 0.3, turn, ("leaf", "forest", "#9fd678")[i % 3])
    d.form(box(-15, -30, 30, 18, 6), "cherry", 3)
    d.line(line((-5, -12), (-9, -1)), "forest", 6)
    d.line(line((5, -12), (9, -1)), "forest", 6)


def leaves(d):
    d.line(line((-34, -8), (2, -26), (38, -66)), "wood", 7)
    for x, y, turn, size in ((-10, -20, -40, 40), (4, -28, 60, 42), (14, -38, -34, 44), (26, -50, 78, 38), (38, -66, 24, 42)):
        with d.placed(x, y, turn):
            d.form(smooth([(0, 0, 0), (size * 0.36, -size * 0.5), (0, -size, 0), (-size * 0.36, -size * 0.5)]), "leaf", 3)
    d.form(oval(-2, -14, 9), "cherry", 2)
    d.form(oval(14, -20, 8), "cherry", 2)


def basket(d):
    d.line(line((-40, -56), (0, -118), (40, -56)), "wood", 9)
    d.form(oval(0, -56, 50, 13), shade("oak", 0.3), 2)


def basket_front(d):
    body = smooth([(-52, -58, 0.1), (0, -46), (52, -58, 0.1), (42, -8, 0.4), (0, 0), (-42, -8, 0.4)])
    d.form(body, "oak", 6)
    with d.inside(body):
        for y in (-36, -20):
            d.line(line((-52, y - 6), (0, y + 5), (52, y - 6)), "wood", 6)
        for x in range(-40, 41, 16):
            d.line(line((x * 1.1, -60), (x * 0.85, 0)), shade("oak", 0.14), 3)
    d.form(smooth([(-4, -34), (-22, -46), (-22, -24), (-4, -30), (4, -30), (22, -24), (22, -46), (4, -34)]), "teal", 2)


def drumstick(d):
    with d.placed(0, -12, 38):
        d.line(line((0, 4), (0.1, -72)), "wood", 9)
        d.form(oval(0, -82, 18), "coral", 4)
        d.gleam(oval(-6, -88, 4), 0.7)
        d.line(line((0, 2), (0.1, -12)), "teal", 11)
        d.point("tip", 0, -82)


PICTURES = {"Tent": tent, "TentFront": tent_front, "ChimeBeam": chime_beam, "Fern": fern, "Leaves": leaves, "Basket": basket, "BasketFront": basket_front,
            "Drumstick": drumstick}
PICTURES |= {f"ChimeBar{i + 1}": chime_bar(turn) for i, turn in enumerate((0, 9, 15, -7, -12))}
PICTURES |= {f"Door{i + 1}": door(i / 3) for i in range(4)}

"""Birds from the front: a round body on two feet, a face, and two wings, which are folded or spread."""
from colours import light, shade
from shapes import flower, heart, line, oval, smooth


def feet(d, colour="marigold"):
    for s in (-1, 1):
        for x in (-9, 0, 9):
            d.line(line((s * 17, -12), (s * 17 + x, -1)), shade(colour, 0.1), 6)


def wings(d, pose, colour, tip, reach=66):
    """Draws the wings. `pose` is "shut", "up" or "down"."""
    for s in (-1, 1):
        if pose == "shut":
            d.form(smooth([(s * 34, -82), (s * 52, -60), (s * 44, -22), (s * 30, -10, 0.4), (s * 26, -44)]), colour, 5)
            continue
        rise = -52 if pose == "up" else 26
        outline = smooth([(s * 30, -78), (s * reach, -84 + rise), (s * (reach + 30), -66 + rise * 1.25, 0.5), (s * (reach + 16), -46 + rise), (s * (reach - 8), -34 + rise * 0.7), (s * 32, -36)])
        d.form(outline, colour, 6)
        with d.inside(outline):
            d.form(oval(s * (reach + 22), -60 + rise * 1.3, 30, 26), tip, 3)


def eyes(d, kind, y=-88, apart=18, size=9, white=0):
    for s in (-1, 1):
        x = s * apart
        if white:
            d.form(oval(x, y, white), "#fffaf0", 2, glint=0)
        if kind == "open" or (kind == "wink" and s < 0):
            d.flat(oval(x, y, size, size * 1.15), "ink")
            d.flat(oval(x - size * 0.3, y - size * 0.4, size * 0.36), "white")
        else:
            d.line(line((x - size, y + 2), (x, y - 7 if kind == "glad" else y + 8), (x + size, y + 2)), "ink", 5)


def cockatoo(eye="open", wing="shut", crest=0, beak="shut", lift=0):
    def draw(d):
        with d.placed(0, -lift):
            feet(d, "slate")
            d.form(smooth([(-12, -24), (-20, 14), (0, 22, 0.5), (20, 14), (12, -24)]), "#ffe9b0", 3)
            for i, x in enumerate((-26, -10, 8, 26)):
                d.form(smooth([(x * 0.5 - 8, -116), (x * (1 + crest * 0.9) - 8, -150 - crest * 14 + abs(i - 1.5) * 5), (x * (1 + crest * 0.9) + 6, -160 - crest * 18 + abs(i - 1.5) * 7, 0.5), (x * 0.5 + 9, -116)]), "butter" if i % 2 else "marigold", 3)
            wings(d, wing, "#f4ead9", "#ffd6c4")
            d.form(smooth([(0, -128), (36, -114), (40, -84), (44, -48), (28, -12), (0, -6), (-28, -12), (-44, -48), (-40, -84), (-36, -114)]), "#fffaf0", 8, glint=0)
            if wing == "shut":
                wings(d, wing, "#f6ecdc", "white")
            eyes(d, eye, -96, 20)
            for s in (-1, 1):
                d.path(oval(s * 29, -78, 10, 7), "#ff9d7c", opacity=0.7)
            if beak == "open":
                d.flat(oval(0, -72, 11, 12), "#7c2f4c")
                d.form(oval(0, -66, 8, 5), "rose", 1)
            d.form(smooth([(-14, -86), (0, -94), (14, -86), (7, -74), (0, -66 if beak == "shut" else -76, 0.3), (-7, -74)]), "slate", 3)
            d.form(heart(0, -40, 16), "#ffd6c4", 1)
        d.room(-30, -100, 60, 100)
    return draw


def woodpecker(eye="open", wing="shut", lean=0, lift=0):
    """A woodpecker. `lean` moves its beak forward, to the right."""
    def draw(d):
        with d.placed(0, -lift, lean):
            feet(d, "slate")
            wings(d, wing, "#44538c", "white")
            d.form(smooth([(-30, -20), (-66, -10), (-74, 6, 0.4), (-44, 4), (-14, -12)]), "navy", 4)
            d.form(smooth([(0, -124), (32, -108), (36, -78), (42, -48), (26, -12), (0, -6), (-28, -12), (-42, -48), (-36, -78), (-32, -108)]), "#fff1d8", 7, glint=0)
            if wing == "shut":
                d.form(smooth([(-34, -84), (-8, -66), (-6, -36), (-30, -12, 0.3), (-44, -40)]), "#44538c", 5)
                d.stamp(oval(0, 0, 4, 3), "white", [(-30, -58), (-20, -44), (-32, -36)])
            d.form(smooth([(-36, -96), (-44, -132, 0.4), (-22, -128), (-16, -150, 0.4), (4, -134), (22, -144, 0.4), (34, -104), (10, -112), (-14, -110)]), "cherry", 6)
            eyes(d, eye, -90, 15, 8)
            d.path(oval(-24, -74, 9, 7), "#ff9d7c", opacity=0.7)
            d.form(smooth([(6, -84), (20, -88), (62, -74, 0.2), (22, -68), (6, -72)]), "marigold", 4)
            d.form(oval(0, -26, 15, 11), "#ffb1a0", 2)
    return draw


def owl(eye="open", wing="shut", turn=0, lift=0):
    def draw(d):
        body = "#b98a6c"
        with d.placed(0, -lift):
            feet(d)
            wings(d, wing, "#9a6d58", light(body, 0.3))
            d.form(smooth([(0, -112), (28, -120), (54, -142, 0.3), (54, -92), (56, -48), (34, -10), (0, -4), (-34, -10), (-56, -48), (-54, -92), (-54, -142, 0.3), (-28, -120)]), body, 9)
            d.form(smooth([(0, -66), (30, -56), (28, -16), (0, -8), (-28, -16), (-30, -56)]), "#f6dfbd", 4)
            d.stamp("M-6 0Q0 9 6 0", shade(body, 0.05), [(-12, -46), (6, -46), (-4, -32), (14, -32), (-14, -20), (4, -20)])
            if wing == "shut":
                wings(d, wing, "#a3755d", "white")
            with d.placed(turn * 9, 0):
                for s in (-1, 1):
                    d.form(oval(s * 23, -92, 26), "#f9e8cb", 4, glint=0)
                eyes(d, eye, -92, 22, 12, 0 if eye != "open" else 18)
                d.form(smooth([(-9, -82), (0, -88), (9, -82), (0, -64, 0.3)]), "marigold", 3)
            d.form(flower(34, -132, 13, 5, 0.3), "rose", 2)
            d.flat(oval(34, -132, 4), "butter")
    return draw


PICTURES = {
    "Cockatoo": cockatoo(), "CockatooBlinks": cockatoo("shut"), "CockatooNods": cockatoo("open", crest=0.5, lift=4), "CockatooCalls": cockatoo("glad", crest=1, beak="open"),
    "CockatooUp": cockatoo("glad", "up", 1, "open", 34), "CockatooDown": cockatoo("glad", "down", 1, "open", 52),
    "Woodpecker": woodpecker(), "WoodpeckerBlinks": woodpecker("shut"), "WoodpeckerBack": woodpecker("open", lean=-10), "WoodpeckerPecks": woodpecker("shut", lean=24),
    "WoodpeckerUp": woodpecker("glad", "up", lift=34), "WoodpeckerDown": woodpecker("glad", "down", lift=52),
    "Owl": owl(), "OwlBlinks": owl("shut"), "OwlWinks": owl("wink"), "OwlLeft": owl(turn=-1), "OwlRight": owl(turn=1), "OwlUp": owl("glad", "up", lift=30), "OwlDown": owl("glad", "down", lift=46),
}

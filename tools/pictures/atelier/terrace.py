"""Furniture and decoration of the artists' roof terrace."""
from colours import light, shade
from drawing import down, glow
from home.parts import cushion
from shapes import box, line, oval, polygon, smooth, star

IRON = "#2b8a86"
WOOD = "#c88d58"


def telescope(d):
    """A telescope that looks up to the right. What it shows is a separate picture above it."""
    d.contact(0, 0, 90, 8)
    for x in (-74, 8, 74):
        d.line(line((0, -130), (x, -4)), shade(WOOD, 0.1) if x == 8 else WOOD, 13)
    d.form(oval(0, -136, 24), "marigold", 4)
    with d.placed(0, -150, turn=-32):
        d.form(box(-112, -24, 46, 48, 8), "slate", 5)
        d.form(box(-74, -32, 130, 64, 10), IRON, 7)
        d.form(box(48, -40, 76, 80, 10), "#3aa39c", 7)
        for x in (-60, 46):
            d.form(box(x, -42, 15, 84, 5), "marigold", 3)
        d.form(box(118, -46, 18, 92, 7), "marigold", 4)
        d.flat(oval(136, 0, 9, 38), "#bfeaf0")
        d.stamp(star(0, 0, 10, 5, r=2), "butter", [(-12, -6), (22, 8)])


def sight(draw_inside):
    """The round picture of what the telescope shows. The pivot is its middle."""
    def draw(d):
        d.flat(oval(4, 6, 112), "ink", 0.16)
        d.form(oval(0, 0, 110), "marigold", 6)
        hole = oval(0, 0, 95)
        with d.inside(hole):
            d.path(box(-100, -100, 200, 200), down("#15204a", "#34437f"))
            d.stamp(oval(0, 0, 2.6), "#fff3d6", [(-90 + (i * 67) % 180, -88 + (i * 43) % 176) for i in range(22)])
            draw_inside(d)
        d.gleam(smooth([(-70, -36), (-46, -66), (-14, -80), (-36, -58), (-58, -26)]), 0.4)
    return draw


def saturn(d):
    d.form(oval(0, 0, 38), "#f6c078", 7)
    with d.placed(turn=-18):
        d.line(smooth([(-36, -6), (-72, 2), (-40, 16), (0, 20), (40, 16), (72, 2), (36, -6)], closed=False), "#ffe3b0", 10)


def comet(d):
    for y, w in ((-14, 8), (0, 14), (14, 8)):
        d.line(line((-70, 46 + y), (30, -24 + y * 0.4)), "#9fdcf0", w, 0.55)
    d.form(star(36, -28, 32, 17, r=8), "butter", 4)


def star_whale(d):
    points = [(-66, 8), (-40, -30), (6, -38), (44, -14), (72, -44), (60, -4), (24, 26), (-34, 30)]
    d.line(smooth([p + (0.01,) for p in points]), "#cfe9ff", 3, 0.6)
    d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff3c4", points)
    d.stamp(star(0, 0, 7, 3, 4, r=1), "butter", [(-40, -4)])


def moon_house(d):
    d.form(oval(0, 92, 96, 70), "#fff0c8", 8)
    for x, y, r in ((-44, 56, 9), (40, 62, 12), (4, 78, 7)):
        d.flat(oval(x, y, r, r * 0.6), "#e6d3a6")
    d.form(box(-18, -8, 36, 36, 5), "coral", 3)
    d.form(polygon([(0, -38, 5), (28, -6, 4), (-28, -6, 4)]), "teal", 3)
    d.flat(box(-7, 8, 14, 20, (7, 7, 0, 0)), "butter")


def pool(d):
    """A pool on the deck, with a ladder. Friends who sit in it are behind its front."""
    d.contact(0, 0, 206, 10)
    d.form(oval(0, -92, 200, 34), "#fffaf0", 5, glint=0)
    d.path(oval(0, -90, 184, 26), down("#49b9c6", "#7fdce0"))
    for x, y in ((-120, -92), (-20, -98), (70, -88)):
        d.line(line((x, y), (x + 22, y - 5), (x + 44, y)), "white", 5, 0.7)


def pool_front(d):
    outline = smooth([(-200, -92, 0), (-150, -66), (0, -56), (150, -66), (200, -92, 0), (194, -22, 0.4), (120, 2), (0, 8), (-120, 2), (-194, -22, 0.4)])
    d.form(outline, "#fffaf0", 7, glint=0)
    with d.inside(outline):
        for i, x in enumerate(range(-200, 200, 50)):
            if i % 2 == 0:
                d.path(polygon([(x, -110), (x + 50, -110), (x + 46, 20), (x + 4, 20)]), "coral")
    d.line(smooth([(-198, -92), (-150, -66), (0, -56), (150, -66), (198, -92)], closed=False), "white", 12)
    for x in (116, 156):
        d.line(smooth([(x, -10), (x, -110), (x - 4, -126), (x - 14, -116)], closed=False), IRON, 8)
    for y in (-40, -72):
        d.line(line((116, y), (156, y)), IRON, 7)


def hammock(d):
    """A hammock between two posts. The cloth is behind the friend who lies in it, and the edge is in front."""
    d.contact(0, 0, 200, 8)
    for s in (-1, 1):
        d.form(polygon([(s * 196 - 10, 0, 3), (s * 186 - 10, -214, 5), (s * 186 + 10, -214, 5), (s * 196 + 10, 0, 3)]), WOOD, 5)
        d.line(line((s * 186, -196), (s * 140, -130)), "#f3e0bd", 6)
    d.form(smooth([(-146, -136, 0), (0, -110), (146, -136, 0), (100, -70), (0, -48), (-100, -70)]), shade("teal", 0.12), 5)
    cushion(d, -132, -128, 60, 32, "butter")
    d.point("pillow", -104, -110)


def hammock_front(d):
    cloth = smooth([(-146, -136, 0), (-90, -88), (0, -72), (90, -88), (146, -136, 0), (104, -58), (0, -30), (-104, -58)])
    d.form(cloth, "teal", 6)
    with d.inside(cloth):
        for x in range(-130, 150, 36):
            d.line(line((x, -150), (x * 0.86, -20)), "#ffe9c4", 9, 0.85)
    for x in range(-84, 90, 24):
        d.line(line((x, -38 - abs(x) * 0.16), (x, -16 - abs(x) * 0.2)), "#ffe9c4", 4)


def washing_line(d):
    """A washing line with four clothes."""
    for s in (-1, 1):
        d.contact(s * 190, 0, 26, 5)
        d.line(line((s * 190, -2), (s * 190 + 0.1, -290)), WOOD, 14)
        d.line(line((s * 190 - 34, -278), (s * 190 + 34, -278)), WOOD, 11)
    d.line(line((-190, -276), (0, -262), (190, -276)), "white", 6)
    for x in (-135, -45, 45, 135):
        d.form(box(x - 5, -282 + (14 - abs(x) * 0.08), 10, 24, 3), ("coral", "marigold")[x % 4 // 2], 2)


def dovecote(d):
    """A dovecote. A dove looks out when it is tapped."""
    d.contact(0, 0, 40, 6)
    d.form(box(-11, -170, 22, 170, 4), WOOD, 4)
    d.form(box(-66, -296, 132, 128, 8), "#fffaf0", 6, glint=0)
    for x in (-32, 32):
        d.flat(box(x - 20, -262, 40, 56, (20, 20, 4, 4)), "#5a4468")
    d.form(box(-76, -206, 152, 14, 5), WOOD, 3)
    d.form(polygon([(0, -372, 12), (92, -292, 8), (-92, -292, 8)]), "coral", 6)
    d.flat(oval(0, -322, 11), "#5a4468")


def dove(d):
    """The dove. The pivot is at its feet."""
    d.form(smooth([(-30, -8), (-16, -40), (0, -64), (20, -62), (26, -44), (18, -20), (0, 0), (-18, 0)]), "#dfe7f5", 5)
    d.form(smooth([(-42, -12, 0.2), (-20, -36), (6, -30), (2, -10), (-16, -4)]), "#b9c8e6", 3)
    d.flat(polygon([(25, -52, 1), (38, -46, 2), (25, -43, 1)]), "marigold")
    d.flat(oval(14, -52, 4), "ink")


def parasol(d):
    d.contact(0, 0, 56, 7)
    d.form(box(-8, -370, 16, 366, 4), "#f3e0bd", 3)
    d.form(box(-40, -16, 80, 18, 8), "stone", 3)
    canopy = smooth([(-200, -330, 0), (-120, -410), (0, -446), (120, -410), (200, -330, 0), (100, -342), (0, -334), (-100, -342)])
    d.form(canopy, "coral", 7)
    with d.inside(canopy):
        for a, b in ((-130, -60), (0, 62), (130, 210)):
            d.path(polygon([(0, -450), (a, -320), (b, -320)]), "#fff3dd")
    for x in range(-180, 200, 40):
        d.form(oval(x, -334 - (1 - abs(x) / 200) * 6, 12, 9), "butter", 2)
    d.form(oval(0, -450, 11), "butter", 3)


def fairy_lights(lit):
    """Lights across the terrace, 8 units wide. The pivot is the middle of their upper edge."""
    def draw(d):
        d.line(smooth([(-400, 0), (-200, 46), (0, 4), (200, 46), (400, 0)], closed=False), "#6d5a72", 4)
        for i, (x, y) in enumerate(((-330, 22), (-260, 40), (-200, 48), (-130, 38), (-60, 16), (60, 16), (130, 38), (200, 48), (260, 40), (330, 22))):
            colour = ("butter", "coral", "mint", "sky", "rose")[i % 5]
            if lit:
                d.path(oval(x, y + 14, 42), glow(colour, 0.6))
            d.form(smooth([(x, y), (x + 10, y + 12), (x, y + 26), (x - 10, y + 12)]), light(colour, 0.5) if lit else colour, 3)
    return draw


PICTURES = {
    "Telescope": telescope, "SightSaturn": sight(saturn), "SightComet": sight(comet), "SightWhale": sight(star_whale), "SightMoon": sight(moon_house),
    "RoofPool": pool, "RoofPoolFront": pool_front, "Hammock": hammock, "HammockFront": hammock_front, "WashingLine": washing_line,
    "Dovecote": dovecote, "Dove": dove, "Parasol": parasol, "FairyLights": fairy_lights(False),
    "FairyLightsNight": fairy_lights(True),
}

"""The street on New Year's Eve: an evening sky, mountains, and houses with curved roofs."""
from colours import light, mix, shade
from drawing import down
from home.parts import knob
from horizon import OVERLAP, WIDE, endless, sky
from shapes import box, flower, line, oval, polygon, smooth
from world.sky import recoloured, window_light

GLASS, LIT = ("#8f9fe0", "#d9dcf6"), ("#ffb648", "#fff0b4")


def mountains(d):
    """Mountains with a wall and towers along their ridge, 20 units wide. Repeated side by side."""
    def ridge(heights, colours):
        step = 2000 / len(heights)
        points = [(-1000 + i * step, -heights[i % len(heights)]) for i in range(-1, len(heights) + 2)]
        d.path(smooth([(points[0][0], 0, 0), *points, (points[-1][0], 0, 0)]), down(*colours))
        return points

    with d.inside(box(-WIDE / 2 - OVERLAP, -470, WIDE + 2 * OVERLAP, 470)):
        ridge((250, 400, 300, 440, 330), ("#b79be0", "#d9b3df", "#f3c7cf"))
        crest = ridge((170, 240, 190, 290, 210, 260), ("#9078c4", "#b58bc6", "#dba2b8"))
        d.line(smooth([(x, y - 4) for x, y in crest], closed=False), "#8069b6", 13)
        for x, y in crest[1:-1]:
            d.form(box(x - 20, y - 42, 40, 52, 4), "#8a73c0", 4)
            d.form(polygon([(x - 30, y - 40, 4), (x + 30, y - 40, 4), (x, y - 66, 4)]), "#7560aa", 3)


def pavement(d):
    """Light paving slabs with a carpet of clouds along their far edge. 10 units wide; repeated side by side."""
    d.slice(1000)
    d.path(box(-508, -175, 1016, 175), "#d9a9a0")
    y, high, row = -150, 27, 0
    colours = ("#f6d3bd", "#f1c9b6", "#f8dac5", "#eec2b2")
    while y < 0:
        for i in range(-1, 9):
            x = -500 + i * 125 + (62 if row % 2 else 0)
            d.path(box(x + 2, y + 2, 121, min(high, -y) - 3, 7), colours[(i % 8 * 3 + row) % 4])
        y, high, row = y + high, high * 1.24, row + 1
    d.path(box(-508, -176, 1016, 26), down("#f0645f", "#cf4352"))
    for x in range(-475, 500, 50):
        d.line(smooth([(x - 17, -157), (x - 12, -167), (x, -169), (x + 12, -166), (x + 16, -158), (x + 8, -155), (x + 4, -161)], closed=False), "butter", 4)


def roof(d, y, width, height, colour="teal"):
    """Draws a curved roof. y is where it meets the wall."""
    w = width / 2
    eaves = [(w * 0.9, y + 8), (0, y + 20), (-w * 0.9, y + 8)]
    d.path(box(-w * 0.84, y + 10, w * 1.68, 34), down(("ink", 0.26), ("ink", 0)))
    outline = smooth([(-w * 0.56, y - height, 0.2), (w * 0.56, y - height, 0.2), (w * 0.7, y - height * 0.42), (w + 34, y - 34, 0.15), *eaves,
                      (-w - 34, y - 34, 0.15), (-w * 0.7, y - height * 0.42)])
    d.form(outline, colour, 10)
    with d.inside(outline):
        count = max(6, int(width // 46))
        for i in range(count + 1):
            t = i / count * 2 - 1
            d.line(smooth([(t * w * 0.56, y - height), (t * w * 0.7, y - height * 0.42), (t * w * 0.98, y + 16)], closed=False), shade(colour, 0.2), 6)
            d.line(smooth([(t * w * 0.56 - 7, y - height), (t * w * 0.7 - 8, y - height * 0.42), (t * w * 0.98 - 10, y + 16)], closed=False), light(colour, 0.3), 4, 0.7)
    d.line(smooth([(w + 34, y - 34), *eaves, (-w - 34, y - 34)], closed=False), "butter", 12)
    for s in (-1, 1):
        d.form(oval(s * (w + 36), y - 42, 13), "butter", 3)
        d.form(smooth([(s * w * 0.5, y - height + 6), (s * w * 0.62, y - height - 4), (s * w * 0.64, y - height - 34, 0.4), (s * w * 0.5, y - height - 14)]), "butter", 3)
    d.form(box(-w * 0.56, y - height - 14, w * 1.12, 20, 9), "butter", 4)


def wall(d, x, y, width, height, colour):
    outline = box(x - width / 2, y - height, width, height, 5)
    d.form(outline, colour, 8, glint=0.15)


def column(d, x, y, height):
    d.form(box(x - 12, y - height, 24, height, 4), "cherry", 5)
    d.form(box(x - 17, y - 14, 34, 14, 4), "stone", 3)


def lattice(d, x, y, width, height, round_one=False):
    """Draws a window with square bars. x and y are the middle of its lower edge."""
    left, up = x - width / 2, y - height
    frame = oval(x, y - height / 2, width / 2 + 11, height / 2 + 11) if round_one else box(left - 11, up - 11, width + 22, height + 22, 10)
    glass = oval(x, y - height / 2, width / 2, height / 2) if round_one else box(left, up, width, height, 5)
    d.form(frame, "cherry", 4)
    d.path(glass, down(*GLASS))
    with d.inside(glass):
        for i in (0.28, 0.72):
            d.line(line((left + width * i, up), (left + width * i + 0.1, y)), "cherry", 6)
            d.line(line((left, up + height * i), (left + width, up + height * i + 0.1)), "cherry", 6)
        inner = box(left + width * 0.28, up + height * 0.28, width * 0.44, height * 0.44)
        d.path(inner, down(*GLASS))
        d.path(inner, None, "cherry", 6)


def door(d, x, height=300):
    """Draws a door with two leaves and rings."""
    d.form(box(x - 92, -height - 16, 184, height + 16, 8), "butter", 4)
    for s in (-1, 1):
        leaf = box(x + (2 if s > 0 else -80), -height, 78, height, 4)
        d.form(leaf, "cherry", 5)
        d.stamp(oval(0, 0, 5), "butter", [(x + s * 41 + i * 18, -height + 34 + j * 30) for i in (-1, 0, 1) for j in range(3)])
        d.path(oval(x + s * 20, -height * 0.42, 10), None, "butter", 5)
        knob(d, x + s * 20, -height * 0.42 - 10, "butter", 6)


def signboard(d, x, y, width, emblem):
    d.form(box(x - width / 2, y - 54, width, 54, 9), "#4a3d86", 5)
    d.path(box(x - width / 2 + 7, y - 47, width - 14, 40, 6), None, "butter", 4)
    emblem(d, x, y - 27)


def cup(d, x, y):
    d.form(smooth([(x - 20, y - 10, 0.3), (x + 20, y - 10, 0.3), (x + 12, y + 12), (x - 12, y + 12)]), "cream", 3)
    for s in (-8, 8):
        d.line(line((x + s, y - 22), (x + s + 3, y - 18), (x + s, y - 14)), "cream", 3)


def blossom(d, x, y):
    d.form(flower(x, y, 18, 5, 0.3), "rose", 3)
    d.flat(oval(x, y, 5), "butter")


def fish(d, x, y):
    d.form(smooth([(x - 24, y), (x - 6, y - 13), (x + 14, y - 3), (x + 28, y - 13, 0.3), (x + 26, y + 12, 0.3), (x + 12, y + 4), (x - 8, y + 12)]), "tangerine", 3)
    d.flat(oval(x - 13, y - 2, 3), "ink")


TEA_WINDOWS = ((-190, -108, 118, 130), (190, -108, 118, 130), (-155, -434, 100, 100), (0, -428, 124, 110), (155, -434, 100, 100))
SHOP_WINDOWS = ((-138, -120, 130, 130), (138, -120, 130, 130), (0, -420, 150, 130))
TOWER_WINDOWS = ((0, -318, 104, 96), (0, -548, 86, 80), (0, -760, 62, 58))


def tea_house(d):
    """A house with two storeys, 6 units wide."""
    d.contact(0, 2, 330, 14)
    wall(d, 0, 0, 560, 350, "#ffe6c4")
    d.flat(box(-280, -46, 560, 46), "#b98a96")
    for x in (-268, -112, 112, 268):
        column(d, x, 0, 340)
    door(d, 0, 270)
    for x, y, w, h in TEA_WINDOWS[:2]:
        lattice(d, x, y, w, h)
    roof(d, -334, 640, 84)
    wall(d, 0, -404, 470, 190, "#ffe6c4")
    for x, y, w, h in TEA_WINDOWS[2:]:
        lattice(d, x, y, w, h, round_one=x == 0)
    for x in (-224, -86, 86, 224):
        column(d, x, -404, 170)
    roof(d, -582, 560, 130)
    signboard(d, 0, -284, 170, cup)


def shop(d):
    """A house with one and a half storeys, 5 units wide."""
    d.contact(0, 2, 280, 14)
    wall(d, 0, 0, 460, 350, "#ffd3c2")
    d.flat(box(-230, -46, 460, 46), "#b98a96")
    for x in (-220, 220):
        column(d, x, 0, 340)
    for x, y, w, h in SHOP_WINDOWS[:2]:
        lattice(d, x, y, w, h, round_one=True)
    d.form(box(-46, -248, 92, 248, 6), "#4a3d86", 5)
    d.line(line((0, -240), (0.1, -6)), "butter", 4)
    knob(d, -14, -130, "butter", 6)
    knob(d, 14, -130, "butter", 6)
    signboard(d, 0, -258, 150, fish)
    roof(d, -344, 540, 70, "plum")
    wall(d, 0, -400, 330, 170, "#ffd3c2")
    lattice(d, *SHOP_WINDOWS[2])
    roof(d, -560, 420, 120, "plum")


def tower(d):
    """A tower with four roofs, each smaller than the one below. 4.6 units wide."""
    d.contact(0, 2, 240, 12)
    wall(d, 0, 0, 380, 250, "#fff0d8")
    d.flat(box(-190, -46, 380, 46), "#b98a96")
    for x in (-178, -104, 104, 178):
        column(d, x, 0, 240)
    hole = smooth([(-70, 0, 0), (-70, -130), (0, -200), (70, -130), (70, 0, 0)])
    d.path(hole, None, "butter", 16)
    d.path(hole, down("#5a3f7c", "#8a5a8c"))
    roof(d, -240, 480, 66, "teal")
    for (x, y, w, h), width, up in zip(TOWER_WINDOWS, (300, 230, 170), (-300, -530, -744)):
        wall(d, 0, up, width, 170 - (300 - width) * 0.3, "#fff0d8")
        lattice(d, x, y, w, h, round_one=True)
    roof(d, -458, 390, 64, "teal")
    roof(d, -672, 310, 60, "teal")
    roof(d, -862, 240, 90, "teal")
    d.form(oval(0, -984, 20), "butter", 4)
    d.form(oval(0, -1014, 12), "cherry", 3)


def gate(sky, hills, pond):
    """The gate at the end of the street. A garden shows through its round opening. The sun and the moon are above the street,
    not in there."""
    def draw(d):
        d.contact(0, 2, 260, 12)
        wall(d, 0, 0, 470, 380, "#ffe6c4")
        d.flat(box(-235, -46, 470, 46), "#b98a96")
        hole = oval(0, -172, 148)
        d.form(oval(0, -172, 166), "cherry", 6)
        with d.inside(hole):
            d.path(hole, down(*sky))
            d.form(smooth([(-170, -110), (-80, -160), (10, -116), (90, -146), (170, -110), (170, 0, 0), (-170, 0, 0)]), hills, 5)
            d.path(oval(0, -30, 160, 50), down(*pond))
            d.form(smooth([(-120, -52, 0.3), (-40, -92), (40, -92), (120, -52, 0.3), (76, -56), (0, -76), (-76, -56)]), "cherry", 4)
        roof(d, -366, 520, 70, "plum")
    return draw


def bamboo(d):
    """A small group of bamboos."""
    d.contact(0, 0, 110, 9)
    for x, high, lean in ((-62, 420, -16), (-22, 520, -6), (24, 460, 8), (66, 380, 20)):
        steps = int(high // 70)
        for i in range(steps):
            a, b = i / steps, (i + 1) / steps
            d.form(polygon([(x + lean * a - 10, -high * a, 4), (x + lean * a + 10, -high * a, 4), (x + lean * b + 9, -high * b + 4, 4), (x + lean * b - 9, -high * b + 4, 4)]), "leaf", 4)
        for i in range(2, steps + 1):
            for s in (-1, 1):
                cx, cy = x + lean * i / steps, -high * i / steps
                d.form(smooth([(cx, cy, 0.2), (cx + s * 30, cy - 24), (cx + s * 66, cy - 14 + i % 2 * 14, 0.2), (cx + s * 32, cy - 4)]), "forest" if i % 2 else "teal", 3)


NIGHT = {GLASS[0]: LIT[0], GLASS[1]: LIT[1]}
PICTURES = {
    "Sky": sky("#7d7ad0", "#c795d4", "#ffb0a4", "#ffdca6"), "SkyNight": sky("#1f1f5c", "#3a3488", "#6a4ea0", "#b06fa6"),
    "Mountains": endless(mountains), "Pavement": pavement,
    "TeaHouse": tea_house, "TeaHouseNight": recoloured(tea_house, NIGHT), "TeaHouseGlow": window_light(*TEA_WINDOWS),
    "Shop": shop, "ShopNight": recoloured(shop, NIGHT), "ShopGlow": window_light(*SHOP_WINDOWS),
    "Tower": tower, "TowerNight": recoloured(tower, NIGHT), "TowerGlow": window_light(*TOWER_WINDOWS),
    "Gate": gate(("#8b86d6", "#f3b1bd", "#ffdca6"), mix("forest", "#b58bc6", 0.4), ("#9fc3ee", "#d8c8f0")),
    "GateNight": gate(("#1f1f5c", "#3a3488", "#6a4ea0"), mix("forest", "#2a2c63", 0.6), ("#3d4488", "#7a68b8")),
    "Bamboo": bamboo,
}

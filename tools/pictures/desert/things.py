"""Things in the desert: the diggers' tools, treasures of the temple, and jars for everything."""
import math

from colours import light, mix, shade
from drawing import down
from shapes import box, flower, heart, line, oval, polygon, smooth, star

GOLD, BLUE = "marigold", "#27a7b4"


def amphora(d):
    """A jar in its stand, as caravans carry them."""
    for s in (-1, 1):
        d.line(smooth([(s * 20, -142), (s * 54, -146), (s * 54, -108), (s * 38, -94)], closed=False), "brick-", 12)
    d.form(smooth([(24, -156, 0.3), (20, -132), (52, -96), (50, -50), (22, -6), (0, 1), (-22, -6), (-50, -50), (-52, -96), (-20, -132), (-24, -156, 0.3)]), "brick", 8, glint=0.35)
    d.form(box(-30, -164, 60, 14, 7), "brick+", 3)
    d.stamp(smooth([(-7, 5), (0, -7, 0.4), (7, 5)]), "cream", [(x, -86) for x in range(-36, 37, 18)])
    d.line(line((-49, -72), (0, -67), (49, -72)), "cream", 4)
    for s in (-1, 1):
        d.line(line((s * 30, 0), (s * 34, -30)), "wood", 8)
    d.line(line((-33, -18), (33, -17.9)), "wood", 8)


def gold_cup(d):
    d.form(smooth([(-24, 0, 0.3), (-18, -9), (-5, -14), (-5, -28), (5, -28), (5, -14), (18, -9), (24, 0, 0.3)]), GOLD, 3)
    d.form(smooth([(-32, -72, 0.3), (32, -72, 0.3), (28, -44), (12, -26), (-12, -26), (-28, -44)]), GOLD, 5, glint=0.6)
    for s in (-1, 1):
        d.line(smooth([(s * 29, -64), (s * 43, -62), (s * 40, -44), (s * 25, -42)], closed=False), "marigold-", 5)
    d.form(oval(0, -72, 33, 10), "butter", 2)
    with d.inside(oval(0, -72, 28, 7.8)):  # the empty inside of the cup, with its golden far wall
        d.flat(oval(0, -72, 28, 7.8), shade("marigold", 0.16))
        d.flat(oval(0, -66.5, 23, 7), shade("marigold", 0.3))
    d.form(oval(0, -50, 7), "coral", 2)
    d.stamp(oval(0, 0, 3), BLUE, [(-17, -53), (17, -53)])
    d.point("top", 0, -72)


def cup_liquid(d):
    """The drink in the cup, a little above the brim. White, because the game gives it the drink's colour."""
    d.flat(smooth([(-28, -72), (-19, -81), (0, -85), (19, -81), (28, -72), (15, -65.6), (0, -64.2), (-15, -65.6)]), "#e6e0ea")
    d.flat(smooth([(-20, -75), (-14, -80), (0, -83), (13, -80.6), (6, -78), (-10, -76)]), "white")
    d.room(-34, -86, 68, 86)


def cup_shine(d):
    """A gleam on the golden cup, which the game tints like the drink."""
    d.path(smooth([(-22, -62), (-10, -60), (-8, -44), (-15, -40), (-22, -50)]), "white", opacity=0.55)
    d.room(-34, -80, 68, 80)


def wood_chest(d):
    """The inside of a chest that is open at the top."""
    d.flat(polygon([(-74, -76, 3), (74, -76, 3), (80, -50, 3), (-80, -50, 3)]), "walnut-")
    d.flat(box(-72, -58, 144, 52, 3), "walnut--")


def wood_chest_front(d):
    outline = box(-82, -62, 164, 62, 9)
    d.form(outline, "wood", 6)
    for y in (-42, -20):
        d.line(line((-78, y), (78, y + 0.1)), shade("wood", 0.16), 3)
    for x in (-66, 50):
        d.form(box(x, -64, 16, 64, 4), "butter", 2)
    d.form(smooth([(-16, -66, 0.3), (16, -66, 0.3), (14, -36), (0, -28), (-14, -36)]), "butter", 3)
    d.form(box(-9, -52, 18, 11, 5), "coral", 2)  # a clasp that needs no key
    d.room(-82, -64, 164, 64)


def wood_chest_cover(d):
    d.form(smooth([(-84, 0, 0.2), (-80, -36), (-46, -50), (46, -50), (80, -36), (84, 0, 0.2)]), "wood", 6, glint=0.3)
    for x in (-66, 50):
        d.form(smooth([(x, 0, 0.2), (x + 2, -44, 0.4), (x + 16, -46, 0.4), (x + 16, 0, 0.2)]), "butter", 2)
    d.form(flower(0, -25, 15, 6, 0.3), "coral", 2)
    d.flat(oval(0, -25, 5), "butter")


def shovel(d):
    d.form(box(-5, -128, 10, 92, 4), "oak", 2)
    d.form(box(-20, -142, 40, 16, 8), "coral", 4)
    d.form(smooth([(-22, -48, 0.3), (22, -48, 0.3), (25, -20), (0, 2, 0.5), (-25, -20)]), "stone", 4, glint=0.5)


def dirt_brush(d):
    """A broad, soft brush with its bristles at the bottom."""
    for i in range(9):
        x = -28 + i * 7
        d.line(line((x * 0.84, -34), (x * 1.15, -3 - (i % 2) * 3)), ("cream", "butter+")[i % 2], 8)
    d.form(box(-29, -46, 58, 16, 5), "marigold", 3)
    d.form(smooth([(-26, -44, 0.3), (26, -44, 0.3), (12, -66), (9, -104), (0, -114), (-9, -104), (-12, -66)]), "coral", 4)
    d.flat(oval(0, -102, 4), "white")


def pen(d):
    """A reed that writes in colours."""
    d.form(smooth([(0, 2, 0.1), (-6, -14, 0.4), (-6, -74, 0.4), (6, -74, 0.4), (6, -14, 0.4)]), "oak", 2)
    d.flat(smooth([(0, 2, 0.1), (-5, -11), (5, -11)]), "plum")
    d.form(smooth([(0, -66), (22, -84), (26, -118), (6, -106)]), "teal", 3)
    d.line(line((0, -66), (10, -92), (22, -112)), "teal+", 3)


def papyrus_roll(d):
    """The diggers' newspaper, on old paper."""
    d.form(box(-34, -76, 68, 70, 3), "#f8e3b4", 3, glint=0.2)
    for y in (-82, -8):
        d.form(box(-41, y, 82, 13, 6), "#eccb8c", 3)
    with d.placed(-15, -48):
        d.flat(smooth([(-11, 8), (-9, -6), (-12, -15, 0.3), (-4, -9), (4, -9), (12, -15, 0.3), (9, -6), (11, 8)]), "coral")
    for i in range(3):
        d.line(line((4, -58 + i * 10), (25, -57.9 + i * 10)), "plum", 3.4, 0.75)
    d.stamp(oval(0, 0, 3), BLUE, [(-22, -22), (-10, -22)])
    d.line(line((2, -22), (24, -21.9)), "plum", 3.4, 0.75)


def news_with_face(d):
    """The papyrus newspaper with a face drawn on it."""
    papyrus_roll(d)
    for x in (-19, -11):
        d.flat(oval(x, -50, 1.9, 2.4), "ink")
    d.line(smooth([(-19, -45), (-15, -43), (-11, -45)], closed=False), "ink", 1.8)
    for y in (-50, -46):
        d.line(line((-32, y - 1), (-24, y)), "ink", 1.5)
        d.line(line((-6, y), (2, y - 1)), "ink", 1.5)
    d.flat(heart(14, -22, 13), "raspberry")


def news_with_flowers(d):
    papyrus_roll(d)
    for x, colour in ((-24, "raspberry"), (-8, "marigold"), (8, "lilac"), (24, "raspberry")):
        d.line(line((x, -11), (x + 0.1, -22)), "leaf", 2.6)
        d.flat(flower(x, -25, 6.5, 5), colour)
    d.flat(star(16, -62, 7, 3.5, r=1), "marigold")


def fruit_bag(d):
    """A bag woven from palm leaves."""
    d.line(smooth([(-34, -70), (-26, -116), (26, -116), (34, -70)], closed=False), "wood", 8)
    d.flat(oval(0, -72, 50, 11), "walnut")


def fruit_bag_front(d):
    outline = smooth([(-54, -73, 0.3), (0, -64), (54, -73, 0.3), (58, -28), (40, 0), (-40, 0), (-58, -28)])
    d.form(outline, "moss", 5)
    with d.inside(outline):
        for x in range(-70, 90, 20):
            d.line(line((x, -80), (x - 40, 8)), "moss+", 4, 0.7)
            d.line(line((x - 40, -80), (x, 8)), "moss-", 4, 0.4)
    d.room(-58, -76, 116, 76)


def cat_pot(d):
    """A jar with paws. Its head is the lid."""
    d.form(smooth([(-32, -76, 0.3), (32, -76, 0.3), (42, -44), (34, -2, 0.4), (-34, -2, 0.4), (-42, -44)]), BLUE, 6)
    d.flat(oval(0, -76, 29, 6), shade(BLUE, 0.5))
    d.line(line((-39, -54), (0, -49), (39, -54)), "butter", 5)
    for s in (-1, 1):
        d.form(oval(s * 15, -5, 13, 8), light(BLUE, 0.3), 2)
    d.flat(heart(0, -28, 17), "coral")
    d.point("top", 0, -72)


def cat_pot_cover(d):
    for s in (-1, 1):
        d.form(smooth([(s * 8, -36, 0.3), (s * 25, -62, 0.35), (s * 33, -24, 0.3)]), "ink+", 3)
        d.flat(smooth([(s * 16, -40, 0.3), (s * 24, -53, 0.35), (s * 28, -34, 0.3)]), "rose")
    d.form(smooth([(-35, -2, 0.4), (-37, -28), (0, -46), (37, -28), (35, -2, 0.4), (0, 3)]), "ink+", 5)
    for s in (-1, 1):
        d.form(oval(s * 14, -22, 7, 8), "butter", 1)
        d.flat(oval(s * 14, -22, 2.4, 6), "ink")
    d.flat(smooth([(-4, -13), (4, -13), (0, -8)]), "rose")


def sceptre(d):
    """A sceptre that ends in the head of a friendly animal."""
    d.form(box(-5, -150, 10, 150, 4), GOLD, 2)
    d.form(smooth([(-6, -142), (-4, -168), (12, -184), (40, -160), (38, -150), (14, -152), (6, -140)]), GOLD, 4)
    d.form(smooth([(-4, -164), (-10, -192, 0.4), (8, -178)]), BLUE, 2)
    d.flat(oval(13, -166, 3.4), "ink")
    for y in (-120, -60, -16):
        d.form(box(-8, y, 16, 9, 4), BLUE, 2)


def colourful_pot(d):
    """A pot with bands in many colours."""
    outline = smooth([(-26, -84, 0.3), (26, -84, 0.3), (22, -70), (46, -42), (30, -2, 0.4), (-30, -2, 0.4), (-46, -42), (-22, -70)])
    d.form(outline, "cream", 5)
    with d.inside(outline):
        for y, colour in ((-68, "raspberry"), (-54, "marigold"), (-40, "teal"), (-26, "coral"), (-12, "plum")):
            d.line(smooth([(-54 + i * 12, y + (4 if i % 2 else -4)) for i in range(10)], closed=False), colour, 7)
    d.form(oval(0, -84, 27, 6), "butter", 2)
    d.flat(oval(0, -84, 20, 3.6), "walnut")
    d.point("top", 0, -80)


def bean_bag(d):
    """An armchair of soft cushions."""
    d.form(smooth([(0, -142), (42, -134), (64, -100), (66, -40), (0, -20), (-66, -40), (-64, -100), (-42, -134)]), "plum", 8, glint=0.3)
    for s in (-1, 1):
        d.line(line((s * 10, -128), (s * 32, -104), (s * 38, -62)), "plum--", 3, opacity=0.4)
    d.form(heart(0, -92, 30), "butter", 2)
    d.form(smooth([(-56, -48), (0, -60), (56, -48), (62, -20), (48, -2), (-48, -2), (-62, -20)]), "lilac", 7, glint=0.4)
    d.line(line((-22, -40), (0, -35), (22, -40)), "plum", 3, opacity=0.4)
    for s in (-1, 1):
        d.form(smooth([(s * 66, -78), (s * 92, -62), (s * 98, -30), (s * 86, -4), (s * 56, -1), (s * 44, -26), (s * 46, -62)]), "plum", 7, glint=0.35)
        d.line(line((s * 62, -62), (s * 74, -50), (s * 74, -34)), "plum--", 3, opacity=0.4)
    d.point("seat", 0, -50)


def compass(case, face):
    def draw(d):
        d.form(oval(0, -72, 8), case, 2)
        d.form(oval(0, -33, 34), case, 5, glint=0.5)
        d.form(oval(0, -33, 26), face, 2, glint=0)
        for i in range(8):
            a = math.radians(i * 45)
            d.flat(oval(math.cos(a) * 21, -33 + math.sin(a) * 21, 2.2 if i % 2 else 3.2), case)
        with d.placed(0, -33, 28):
            d.flat(polygon([(0, -20), (6, 0), (-6, 0)], 1), "cherry")
            d.flat(polygon([(0, 20), (6, 0), (-6, 0)], 1), "ocean")
        d.flat(oval(0, -33, 3), "ink")
    return draw


def cut_stone(colour, sides, size):
    """A sparkling jewel."""
    def draw(d):
        with d.placed(0, -size):
            points = [(math.cos(math.radians(i * 360 / sides + 90)) * size, math.sin(math.radians(i * 360 / sides + 90)) * size) for i in range(sides)]
            d.form(polygon(points, 4), colour, 5, glint=0.5)
            inner = [(x * 0.55, y * 0.55) for x, y in points]
            d.flat(polygon(inner, 3), light(colour, 0.35), 0.8)
            for (x, y), (a, b) in zip(points, inner):
                d.line(line((x * 0.93, y * 0.93), (a, b)), light(colour, 0.5), 2, 0.6)
            d.gleam(star(-size * 0.36, -size * 0.4, 7, 2, 4, r=0.3), 0.95)
    return draw


def flower_basket(d):
    d.line(smooth([(-44, -52), (-38, -118), (38, -118), (44, -52)], closed=False), "oak", 8)
    d.flat(oval(0, -52, 48, 10), "walnut")


def flower_basket_front(d):
    outline = smooth([(-54, -53, 0.3), (0, -44), (54, -53, 0.3), (40, 0, 0.4), (-40, 0, 0.4)])
    d.form(outline, "oak", 4)
    with d.inside(outline):
        for i, y in enumerate((-38, -24, -10)):
            for x in range(-60, 61, 18):
                d.line(line((x + i % 2 * 9, y), (x + 9 + i % 2 * 9, y + 0.1)), shade("oak", 0.22), 6)
    d.room(-54, -56, 108, 56)


def desert_flower(colour, petals, heart_colour):
    def draw(d):
        d.line(line((0, 0), (3, -34), (0, -62)), "forest", 6)
        d.form(smooth([(2, -24), (20, -36), (26, -28), (12, -18)]), "leaf", 2)
        d.form(flower(0, -70, 25, petals, 0.34), colour, 4, glint=0.3)
        d.form(oval(0, -70, 8), heart_colour, 2)
    return draw


def striped(d, path, width):
    """Draws a golden line with darker edges."""
    d.line(smooth(path, closed=False), "marigold-", width)
    d.line(smooth(path, closed=False), GOLD, width * 0.72)


def crook(d):
    """A queen's sceptre, bent like a shepherd's crook."""
    striped(d, [(0, -6), (0, -100), (4, -136), (30, -146), (38, -118), (26, -108)], 13)
    for y in range(-104, -8, 24):
        d.form(box(-8, y, 16, 11, 4), BLUE, 2)


def flail(d):
    """A flail with three strings of beads that swing."""
    striped(d, [(0, -6), (0, -124)], 12)
    for y in range(-100, -8, 24):
        d.form(box(-7, y, 14, 11, 4), BLUE, 2)
    for x, turn in ((6, -14), (12, -26), (18, -40)):
        with d.placed(x, -128, turn):
            for i, colour in enumerate(("coral", "butter", "teal", "butter", "coral")):
                d.form(oval(0, 8 + i * 13, 6.5, 7), colour, 2)
    d.form(box(-10, -136, 38, 14, 7), GOLD, 3)


def sekhem(d):
    """A golden sceptre with a flat, broad end."""
    striped(d, [(0, -6), (0, -60)], 12)
    d.form(smooth([(-9, -60, 0.3), (9, -60, 0.3), (22, -124), (0, -146), (-22, -124)]), GOLD, 5, glint=0.5)
    d.form(smooth([(0, -70, 0.3), (10, -112), (0, -130), (-10, -112)]), BLUE, 3)
    d.form(smooth([(-24, -66), (0, -74), (24, -66), (16, -54), (-16, -54)]), "coral", 3)


def ankh(d):
    """An ankh: a cross with a loop, which means life."""
    d.path(smooth([(0, -48, 0.4), (28, -86), (0, -116), (-28, -86)]), None, "marigold-", 16)
    d.path(smooth([(0, -49, 0.4), (27, -86), (0, -115), (-27, -86)]), None, GOLD, 11)
    d.form(smooth([(-7, -50, 0.3), (7, -50, 0.3), (11, 0, 0.4), (-11, 0, 0.4)]), GOLD, 3)
    d.form(smooth([(-36, -54, 0.4), (0, -48), (36, -54, 0.4), (36, -38, 0.4), (0, -43), (-36, -38, 0.4)]), GOLD, 3)
    d.form(oval(0, -46, 8), "coral", 2)


def hatchet(d):
    """A toy hatchet of foam."""
    d.form(box(-6, -112, 12, 112, 5), "oak", 3)
    d.form(smooth([(2, -112, 0.4), (40, -122), (50, -92), (40, -62), (2, -72, 0.4)]), "sky", 5, glint=0.4)
    d.form(box(-14, -108, 26, 32, 6), "coral", 3)
    d.flat(heart(30, -93, 15), "white")


def kopesh(d):
    """A toy of the old Egyptian sword: straight above the hand, then curved like a sickle."""
    blade = smooth([(-7, -40, 0), (-8, -74), (2, -88), (20, -100), (25, -120), (14, -140), (-10, -154, 0.2), (26, -157), (52, -136),
                    (54, -104), (34, -80), (10, -66), (7, -40, 0)])
    d.form(blade, GOLD, 4, glint=0.5)
    d.line(smooth([(14, -149), (40, -132), (43, -106), (26, -85)], closed=False), "cream", 4)
    d.form(box(-7, -40, 14, 40, 5), "ocean", 2)
    d.stamp(box(-7, 0, 14, 5), "butter", [(0, -30), (0, -18)])
    d.form(box(-20, -46, 40, 11, 5), BLUE, 3)
    d.form(oval(0, 0, 9), "cherry", 2)


def fan(d):
    """A fan of feathers."""
    for i, colour in zip(range(-3, 4), ("coral", "butter", "teal", "raspberry", "teal", "butter", "coral")):
        with d.placed(0, -64, i * 24):
            d.form(smooth([(-5, 0), (-14, -56), (0, -82), (14, -56), (5, 0)]), colour, 3, glint=0.3)
            d.form(oval(0, -62, 7, 9), "white", 1, glint=0)
            d.flat(oval(0, -62, 3.4, 4.6), "navy")
    d.form(smooth([(-24, -58), (0, -84), (24, -58), (0, -46)]), GOLD, 4)
    d.form(box(-5, -58, 10, 58, 4), "wood", 2)


def breeze(d):
    """A curl of the fan's wind."""
    curl = smooth([(-34, 8), (-14, -2), (10, 2), (26, -4), (28, -18), (16, -22), (10, -13)], closed=False)
    d.line(curl, "white", 6)


def sistrum(d):
    """A rattle."""
    d.path(smooth([(-20, -50, 0.3), (-26, -96), (0, -122), (26, -96), (20, -50, 0.3)]), None, "marigold-", 12)
    d.path(smooth([(-20, -50, 0.3), (-25, -96), (0, -121), (25, -96), (20, -50, 0.3)]), None, GOLD, 8)
    for i, y in enumerate((-98, -82, -66)):
        d.line(line((-34, y), (34, y + 0.1)), "stone", 4)
        for x in ((-12, 10), (-4, 14), (-14, 4))[i]:
            d.form(oval(x, y, 7), ("coral", "butter", "teal")[i], 2)
    d.form(smooth([(-12, -50, 0.3), (12, -50, 0.3), (8, -2, 0.4), (-8, -2, 0.4)]), BLUE, 3)


def snake_pot(out):
    """A pot from which a snake looks out when it is tapped."""
    def draw(d):
        if out:
            body = [(-4, -62), (-14, -92), (10, -112), (-4, -140), (2, -156)]
            d.line(smooth(body, closed=False), "forest", 24)
            d.line(smooth([(x - 2, y - 1) for x, y in body], closed=False), "leaf", 18)
            for x, y in ((-8, -84), (0, -104), (2, -126)):
                d.flat(oval(x, y, 5), "butter")
            d.form(smooth([(-22, -158), (-16, -178), (4, -184), (24, -172), (24, -154), (2, -146)]), "leaf", 4)
            for x in (-7, 12):
                d.flat(oval(x, -168, 4.5, 5.5), "ink")
                d.flat(oval(x - 1.4, -170, 1.7), "white")
            d.line(line((-3, -156), (3, -153), (10, -157)), "ink", 2.6)
            d.flat(heart(3, -190, 13), "coral")
        else:
            d.room(-48, -200, 96, 200)
    return draw


def snake_pot_body(d):
    d.form(smooth([(-32, -68, 0.3), (32, -68, 0.3), (50, -36), (34, 0, 0.4), (-34, 0, 0.4), (-50, -36)]), "tangerine", 6)
    d.form(oval(0, -68, 34, 8), "tangerine+", 2)
    d.flat(oval(0, -68, 26, 5), "walnut--")
    d.line(smooth([(-38, -34), (-20, -42), (0, -28), (20, -42), (38, -34)], closed=False), "cream", 6)
    d.flat(oval(38, -34, 4.5), "cream")


def snake_pot_lip(d):
    """The pot's rim, in front of the snake."""
    d.form(smooth([(-34, -68, 0.2), (0, -60), (34, -68, 0.2), (40, -52), (0, -46), (-40, -52)]), "tangerine+", 2)


PICTURES = {
    "Amphora": amphora, "GoldCup": gold_cup, "GoldCupLiquid": cup_liquid, "GoldCupShine": cup_shine,
    "WoodChest": wood_chest, "WoodChestFront": wood_chest_front, "WoodChestCover": wood_chest_cover, "Shovel": shovel, "DirtBrush": dirt_brush,
    "ReedPen": pen, "PapyrusNews": papyrus_roll, "PapyrusNews1": news_with_face, "PapyrusNews2": news_with_flowers, "FruitBag": fruit_bag, "FruitBagFront": fruit_bag_front, "CatPot": cat_pot, "CatPotCover": cat_pot_cover,
    "Sceptre": sceptre, "ColourfulPot": colourful_pot, "BeanBag": bean_bag, "CompassGold": compass(GOLD, "cream"), "CompassBlue": compass("ocean", "#e9fbf7"),
    "GemRuby": cut_stone("cherry", 6, 23), "GemEmerald": cut_stone("leaf", 8, 22), "GemSapphire": cut_stone("ocean", 5, 24), "GemTopaz": cut_stone("marigold", 7, 21),
    "FlowerBasket": flower_basket, "FlowerBasketFront": flower_basket_front,
    "DesertRose": desert_flower("rose", 5, "butter"), "DesertStar": desert_flower("#fff6ea", 8, "marigold"), "DesertBell": desert_flower("lilac", 6, "coral"),
    "Crook": crook, "Flail": flail, "Sekhem": sekhem, "Ankh": ankh, "Hatchet": hatchet, "Kopesh": kopesh, "FeatherFan": fan, "Breeze": breeze, "Sistrum": sistrum,
    "SnakePot": snake_pot_body, "SnakePotLip": snake_pot_lip, "SnakeOut": snake_pot(True),
}

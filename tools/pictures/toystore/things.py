"""Things that the toy store sells."""
from colours import light, shade
from drawing import Drawing
from home.lids import opens
from home.toys import teddy
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def brick(colour, sign):
    def draw(d):
        d.form(box(-30, -60, 60, 60, 8), colour, 5)
        d.form(box(-21, -51, 42, 42, 6), "cream", 2)
        d.form(sign, colour, 2)
    return draw


def arch(d):
    d.form("M-44 0L-44 -52L44 -52L44 0L22 0C22 -34 -22 -34 -22 0Z", "teal", 4)


def roof(d):
    d.form(polygon([(-44, 0, 4), (44, 0, 4), (0, -46, 5)]), "coral", 4)


def pillar(d):
    d.form(box(-16, -74, 32, 74, 6), "butter", 4)


def car(colour):
    def draw(d):
        d.form(box(-30, -52, 54, 26, (12, 16, 2, 2)), light(colour, 0.3), 3)
        for x in (-24, 1):
            d.flat(box(x, -46, 19, 17, 4), "#d6f1fb")
        d.form(box(-50, -32, 100, 24, (9, 12, 5, 5)), colour, 4)
        d.flat(star(0, -20, 8, r=1), "butter")
        for x in (-27, 28):
            d.form(oval(x, -9, 12), "slate", 2)
            d.flat(oval(x, -9, 5), "butter")
    return draw


def ship(d):
    d.form(box(-3, -92, 6, 66, 2), "walnut", 1)
    d.form(polygon([(-7, -88, 3), (-7, -36, 3), (-42, -36, 3)]), "white", 3)
    d.form(polygon([(7, -82, 3), (7, -36, 3), (38, -36, 3)]), "sky", 3)
    d.form(smooth([(-56, -30, 0), (56, -30, 0), (40, -1, 0.3), (-38, -1, 0.3)]), "cherry", 5)
    d.flat(box(-50, -26, 100, 6, 3), "white")


def saucer(d):
    d.form(oval(0, -38, 25, 26), "#bfeaf6", 4)
    d.form(oval(0, -36, 12, 14), "leaf", 3)
    for s in (-1, 1):
        d.flat(oval(s * 5, -39, 2.6, 3.6), "ink")
        d.line(line((s * 20, -10), (s * 27, 0)), "slate", 4)
    d.form(oval(0, -20, 54, 15), "lilac", 5)
    d.stamp(oval(0, 0, 4), "butter", [(-34, -19), (-12, -14), (12, -14), (34, -19)])


def puffer(d):
    for x, y, a in ((-30, -62, -40), (0, -76, 0), (30, -62, 40), (40, -34, 85), (-40, -34, -85), (-26, -10, -130), (24, -10, 130)):
        with d.placed(x, y, a):
            d.form(polygon([(-7, 6, 1), (7, 6, 1), (0, -11, 2)]), "marigold", 1.5)
    d.form(smooth([(34, -36), (60, -54), (56, -36), (60, -20)]), "marigold", 3)
    d.form(oval(0, -38, 40, 37), "butter", 6)
    d.flat(oval(-4, -20, 26, 15), "cream")
    for x in (-20, 8):
        d.flat(oval(x, -46, 7, 8), "white")
        d.flat(oval(x - 1, -45, 4, 5), "ink")
    d.form(oval(-7, -29, 6, 5), "coral", 1)


def egg_ball(d):
    d.form(smooth([(-52, -28), (-26, -50), (26, -50), (52, -28), (26, -6), (-26, -6)]), "wood", 5)
    d.line(line((-20, -30), (20, -30)), "white", 4)
    for x in (-14, -5, 5, 14):
        d.line(line((x, -36), (x, -24)), "white", 3)


def tennis(d):
    ball = oval(0, -20, 20)
    d.form(ball, "#d3e35a", 3)
    with d.inside(ball):
        d.line(line((-16, -42), (-6, -20), (-16, 2)), "white", 3.5)
        d.line(line((16, -42), (6, -20), (16, 2)), "white", 3.5)


def bow(d):
    d.line(line((-14, -104), (-14, 0)), "cream", 2.5)
    d.line(smooth([(-14, -104), (12, -88), (22, -52), (12, -16), (-14, 0)], closed=False), "wood", 8)
    d.form(box(16, -63, 11, 22, 5), "coral", 2)


def arrow(d):
    d.line(line((-44, -12), (40, -12)), "oak", 5)
    d.form(oval(46, -12, 9, 11), "cherry", 2)
    for y, turn in ((-18, 1), (-6, -1)):
        d.form(polygon([(-50, y - turn * 6, 2), (-30, y - turn * 6, 2), (-24, -12, 2), (-42, -12, 2)]), "teal", 1.5)


def mallet(d):
    d.line(line((-32, -9), (28, -9)), "oak", 5)
    d.form(oval(33, -10, 10), "coral", 2)
    d.point("tip", 33, -10)


def violin_part(d):
    """The neck of a golden violin, with its curled end."""
    d.form(box(-7, -58, 14, 58, 4), "marigold", 3)
    d.form(oval(0, -64, 17), "marigold", 3)
    d.line(smooth([(0, -64), (7, -66), (3, -73), (-8, -70), (-9, -58), (4, -53)], closed=False), "butter", 3.5)
    for y in (-40, -24):
        d.line(line((-14, y), (14, y)), "#d08a22", 6)


def toy_box(name, colour):
    def front(d):
        d.form(box(-42, -49, 84, 49, 6), colour, 5)
        d.flat(box(-6, -49, 12, 49), "butter")
        d.form(heart(0, -27, 25), "white", 2)

    def lid(d):
        """The lid. The pivot is the middle of its lower edge."""
        d.form(box(-47, -17, 94, 17, 6), light(colour, 0.35), 3)
        d.flat(box(-6, -17, 12, 17), "butter")

    def inside(d):
        d.flat(box(-40, -57, 80, 20, 5), shade(colour, 0.45))

    return opens(name, front, lid, inside, [(0, -49), (4, -64, 8), (17, -73, 26), (30, -56, 46)])


def big_bear(d):
    small = Drawing()
    teddy(small)
    d.add(small, 0, 0, scale=2.4)
    d.point("seat", 0, -52)  # the bear's lap


def bouquet(d):
    for x, y, c in ((-24, -76, "rose"), (24, -78, "lilac"), (0, -94, "coral"), (-8, -66, "butter"), (14, -62, "white")):
        d.line(line((x * 0.2, -24), (x, y)), "forest", 4)
        d.form(flower(x, y, 17), c, 2)
        d.flat(oval(x, y, 5), "marigold")
    d.form(polygon([(-31, -58, 4), (0, -46, 2), (31, -58, 4), (9, 0, 4), (-9, 0, 4)]), "sky", 4)
    d.form(heart(0, -25, 17), "coral", 1)


def scepter(d):
    d.form(box(-4.5, -92, 9, 92, 4), "marigold", 2)
    d.form(oval(0, -2, 8, 6), "marigold", 1.5)
    d.form(star(0, -106, 27, 13, r=3), "butter", 4)
    d.form(oval(0, -105, 7), "raspberry", 1.5)
    d.point("tip", 0, -106)


def captain_duck(d):
    """A white toy duck for the bath, with a life belt and a captain's hat."""
    d.form(smooth([(-26, -34), (-42, -48, 0.4), (-42, -24), (-24, -2), (18, -2), (34, -18), (28, -38), (0, -36)]), "white", 5)
    d.form(oval(12, -56, 20, 19), "white", 4)
    d.form(smooth([(28, -60), (46, -58), (46, -51), (28, -48)]), "tangerine", 2)
    d.flat(oval(18, -60, 3.2, 4), "ink")
    d.flat(oval(17, -61.6, 1.2), "white")
    d.flat(oval(8, -50, 4.5, 3), "blush")
    d.form(polygon([(-8, -74, 3), (30, -74, 3), (34, -92, 5), (-12, -92, 5)]), "ocean", 3)
    d.form(box(-9, -77, 46, 7, 3), "ink", 1)
    d.flat(star(11, -84, 6, r=1), "butter")
    belt = box(-45, -31, 86, 20, 10)
    d.form(belt, "cherry", 4)
    with d.inside(belt):
        for x in (-30, 2, 30):
            d.flat(box(x - 6, -31, 12, 20), "white")


def basket(d):
    """A shopping basket with a ribbon of stars."""
    d.path(smooth([(-36, -40), (-28, -76), (0, -86), (28, -76), (36, -40)], closed=False), None, "marigold", 7)
    outline = smooth([(-44, -42, 0), (44, -42, 0), (36, -4, 0.3), (30, 0, 0.3), (-30, 0, 0.3), (-36, -4, 0.3)], pull=0.6)
    d.form(outline, "teal", 4)
    with d.inside(outline):
        d.flat(box(-50, -32, 100, 20, 0), "cream")
        d.stamp(star(0, 0, 7.5, r=1.5), "coral", [(-28, -22), (-9, -22), (9, -22), (28, -22)])
    d.form(box(-47, -48, 94, 12, 6), "marigold", 2)
    d.point("top", 0, -42)


PICTURES = {
    "CaptainDuck": captain_duck, "BrickPink": brick("rose", heart(0, -30, 24)), "BrickYellow": brick("marigold", oval(0, -30, 12)), "BlockA": arch, "BlockB": roof, "BlockC": pillar,
    "CarBlue": car("ocean"), "CarRed": car("cherry"), "Ship": ship, "Saucer": saucer, "Puffer": puffer, "EggBall": egg_ball, "Tennis": tennis, "Bow": bow, "Arrow": arrow,
    "Mallet": mallet, "ViolinPart": violin_part, "BigBear": big_bear,
    "Basket": basket, "Bouquet": bouquet, "Scepter": scepter,
} | toy_box("BoxRosy", "coral") | toy_box("BoxPink", "rose") | toy_box("BoxGreen", "leaf")
MIDDLE = set()

"""Toys."""
import patterns
from colours import light
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def ball(d):
    disc = oval(0, -35, 35)
    d.form(disc, "white", 6, glint=0)
    with d.inside(disc):
        for i, colour in enumerate(("coral", "butter", "teal")):
            with d.placed(0, -35, turn=i * 120 + 20):
                d.flat(smooth([(0, 0, 0), (-20, -20), (-12, -44, 0), (22, -44, 0), (16, -18)]), colour)
        d.path("M-36 -30C-24 8 24 8 36 -30L40 4L-40 4Z", "ink", opacity=0.1)
    d.form(oval(0, -35, 6), "white", 1.5, glint=0)
    d.gleam(smooth([(-22, -46), (-14, -58), (-4, -62), (-10, -52), (-17, -42)]), 0.75)


def football(d):
    disc = oval(0, -34, 34)
    d.form(disc, "white", 6, glint=0)
    with d.inside(disc):
        d.flat(flower(0, -36, 12, 5, 0.1), "ink")
        for i in range(5):
            with d.placed(0, -36, turn=i * 72 + 36):
                d.line(line((0, -11), (0.1, -24)), "slate", 2.6)
                d.flat(oval(0, -36, 11, 9), "ink")


def teddy(d):
    fur, pale = "honeybear", "#f0cf9f"
    for s in (-1, 1):
        d.form(smooth([(s * 12, -20), (s * 34, -24), (s * 42, -8), (s * 30, 0), (s * 12, -2)]), fur, 3)
        d.flat(oval(s * 33, -11, 6.5, 7), pale)
        d.form(smooth([(s * 20, -44), (s * 40, -40), (s * 46, -28), (s * 36, -22), (s * 20, -28)]), fur, 3)
        d.form(oval(s * 22, -91, 11), fur, 2.5)
        d.flat(oval(s * 22, -90, 6), pale)
    d.form(oval(0, -28, 27, 27), fur, 5)
    d.flat(oval(0, -25, 16, 17), pale)
    d.form(smooth([(0, -96), (24, -88), (32, -70), (22, -52), (0, -47), (-22, -52), (-32, -70), (-24, -88)]), fur, 5)
    d.form(oval(0, -61, 13, 10), pale, 2)
    for s in (-1, 1):
        d.flat(oval(s * 12, -73, 3.4, 4), "ink")
        d.flat(oval(s * 12 - 1, -74.6, 1.2), "white")
    d.flat(oval(0, -65, 4.6, 3.4), "ink")
    d.line(line((-5, -57), (0, -54.5), (5, -57)), "ink", 2)
    for s in (-1, 1):
        d.form(smooth([(0, -46), (s * 13, -52), (s * 14, -41)]), "coral", 1.5)


def bunny(d):
    fur = "#f6dfe8"
    for s in (-1, 1):
        with d.placed(s * 9, -76, turn=s * 12):
            d.form(smooth([(-7, 6), (-9, -24), (0, -40), (9, -24), (7, 6)]), fur, 2.5)
            d.flat(smooth([(-3, 0), (-4, -22), (0, -31), (4, -22), (3, 0)]), "rose")
        d.form(oval(s * 16, -6, 14, 8), fur, 2)
    d.form(smooth([(0, -50), (20, -40), (24, -14), (14, -1), (-14, -1), (-24, -14), (-20, -40)]), "sky", 4)
    patterns.dots(d, (-12, -34, 14, -8), "white", 12, 2.4)
    d.form(oval(0, -64, 25, 21), fur, 4)
    for s in (-1, 1):
        d.flat(oval(s * 9, -66, 2.8, 3.6), "ink")
        d.flat(oval(s * 15, -59, 4, 3), "rose", 0.6)
    d.flat(oval(0, -60, 3, 2.2), "raspberry")


def tin_soldier(d):
    """A tin soldier with a tall hat, a red coat and a drum."""
    for x in (-9, 9):
        d.form(box(x - 8, -26, 16, 22, 3), "ocean", 2)
        d.form(box(x - 10, -9, 21, 10, 5), "ink", 2)
    for side in (-1, 1):
        d.line(line((side * 20, -52), (side * 27, -36)), "cherry", 11)
        d.form(oval(side * 28, -30, 6), "white", 1.5, glint=0)
    coat = smooth([(-17, -62, 0.4), (17, -62, 0.4), (22, -40), (21, -22, 0.4), (-21, -22, 0.4), (-22, -40)])
    d.form(coat, "cherry", 3)
    with d.inside(coat):
        for side in (-1, 1):
            d.line(line((side * 18, -64), (-side * 14, -28)), "white", 5)
    d.form(box(-21, -31, 42, 7, 3), "butter", 1.5)
    for side in (-1, 1):
        d.form(oval(side * 20, -58, 8, 5), "butter", 1.5)
    d.form(oval(0, -76, 18, 17), "peach", 3)
    for side in (-1, 1):
        d.flat(oval(side * 7, -76, 2.5, 3.2), "ink")
        d.flat(oval(side * 12, -70, 3.6, 2.6), "coral", 0.6)
    d.line(line((-5, -68), (0, -65), (5, -68)), "cherry", 2.2)
    d.form(smooth([(0, -120), (9, -134), (0, -148), (-9, -134)]), "cherry", 2)
    d.form(smooth([(-17, -86, 0.3), (17, -86, 0.3), (20, -104), (17, -124, 0.5), (-17, -124, 0.5), (-20, -104)]), "navy", 4)
    d.line(line((-19, -87), (0, -83), (19, -87)), "butter", 5)
    d.form(star(0, -104, 9, 4.5, r=1.5), "butter", 1.5)


def robot(d):
    for s in (-1, 1):
        d.form(box(s * 13 - 8, -18, 16, 18, 4), "slate", 2)
        d.line(line((s * 26, -48), (s * 36, -34)), "stone", 7)
        d.form(oval(s * 37, -31, 7), "coral", 2)
    d.form(box(-27, -58, 54, 44, 9), "sky", 4)
    d.form(box(-17, -50, 34, 17, 5), "white", 1.5, glint=0)
    for x, c in ((-9, "coral"), (0, "butter"), (9, "leaf")):
        d.flat(oval(x, -41.5, 3.2), c)
    d.line(line((0, -98), (0.1, -110)), "slate", 4)
    d.form(oval(0, -112, 6), "cherry", 1.5)
    d.form(box(-25, -98, 50, 38, 12), "sky", 4)
    d.flat(box(-18, -90, 36, 20, 9), "ink")
    for s in (-1, 1):
        d.flat(oval(s * 8, -80, 4), "#9ff0e0")


def block(letter_colour, sign):
    def draw(d):
        with d.placed(scale=1.5):
            d.form(box(-20, -40, 40, 40, 6), letter_colour, 3)
            d.form(box(-14, -34, 28, 28, 4), "cream", 1.5, glint=0)
            d.form(sign, letter_colour, 1.5)
    return draw


def soft_ball(colour, band, sign):
    def draw(d):
        disc = oval(0, -30, 30)
        d.form(disc, colour, 5)
        with d.inside(disc):
            d.path("M-34 -40C-20 -28 20 -28 34 -40L34 -20C20 -8 -20 -8 -34 -20Z", band)
            d.stamp(sign, "white", [(-20, -23), (0, -21), (20, -23)])
        d.gleam(smooth([(-18, -42), (-10, -52), (-2, -55), (-8, -46), (-13, -38)]), 0.7)
    return draw


def rocking_horse(d):
    """A rocking horse that looks to the right. A child can sit on it."""
    wood, mane = "#f2c48d", "coral"
    for x, foot in ((-34, -46), (34, 46)):
        d.form(polygon([(x - 11, -62, 4), (x + 11, -62, 4), (foot + 8, -14, 4), (foot - 8, -14, 4)]), wood, 3)
    d.line(line((-84, -22), (0, -4), (84, -22)), "cherry", 11)
    d.line(line((-82, -26), (0, -8), (82, -26)), light("cherry", 0.3), 3)
    d.form(smooth([(-48, -84), (-66, -92), (-76, -74), (-70, -52), (-62, -72), (-48, -70)]), mane, 3)
    d.form(smooth([(-54, -88), (0, -82), (40, -92), (52, -70), (38, -50), (-40, -50), (-56, -66)]), wood, 6)
    horse_head(d)
    d.form(smooth([(-32, -90), (0, -82), (22, -88), (20, -68), (0, -64), (-30, -68)]), "teal", 3)
    d.flat(star(-4, -75, 7, r=1), "butter")
    d.point("seat", -6, -84)


def horse_head(d):
    """The horse's head, drawn again in front of the rider. A grown-up hides the first one."""
    wood, mane = "#f2c48d", "coral"
    d.form(smooth([(22, -78), (30, -128), (46, -142), (70, -134), (92, -112), (86, -98), (66, -102), (56, -74)]), wood, 5)
    d.form(smooth([(16, -80), (14, -118), (34, -148), (52, -152), (46, -136), (34, -118), (32, -84)]), mane, 3)
    d.form(smooth([(44, -138, 0.4), (50, -158, 0), (60, -138, 0.4)]), wood, 2)
    d.line(line((60, -104), (68, -118), (70, -132)), "teal", 4)
    d.line(line((66, -106), (40, -92), (16, -92)), "teal", 4)
    d.flat(oval(66, -122, 3.8, 4.6), "ink")
    d.flat(oval(65, -124, 1.4), "white")
    d.flat(oval(84, -106, 2.2), "walnut")


def car(d):
    d.form(smooth([(-50, -16), (-48, -32), (-30, -36), (-16, -54), (14, -54), (28, -36), (48, -31), (50, -14),
                   (0, -10)]), "coral", 5)
    for s in (-1, 1):
        d.flat(smooth([(s * 3 - 1, -48), (s * 3 - 1, -36, 0), (s * 21 - 1, -36, 0), (s * 13 - 1, -48)]), "#d6f1fb")
    for x in (-28, 28):
        d.form(oval(x, -11, 11), "slate", 2)
        d.flat(oval(x, -11, 4.6), "pearl")
    d.flat(oval(46, -25, 3.6), "butter")


def rubber_duck(d):
    d.form(smooth([(-34, -30), (-44, -40, 0.4), (-42, -16), (-24, -1), (14, -1), (32, -14), (30, -32), (8, -38),
                   (-14, -28)]), "butter", 5)
    d.form(oval(14, -52, 19, 18), "butter", 4)
    d.form(smooth([(28, -56), (44, -54), (44, -48), (28, -45)]), "tangerine", 2)
    d.flat(oval(19, -56, 3.2, 4), "ink")
    d.flat(oval(18, -57.6, 1.2), "white")
    d.form(smooth([(-20, -24), (2, -26), (4, -12), (-12, -8)]), light("butter", 0.3), 2)


def kite(d):
    d.line(line((0, 0), (-10, 14), (6, 26), (-6, 40)), "slate", 2.6)
    for x, y, c in ((-9, 14, "coral"), (6, 27, "teal")):
        for s in (-1, 1):
            d.form(smooth([(x, y), (x + s * 10, y - 6), (x + s * 10, y + 5)]), c, 1)
    d.form(polygon([(0, -110, 4), (38, -66, 4), (0, 0, 4), (-38, -66, 4)]), "coral", 4)
    d.flat(polygon([(0, -106), (34, -66), (0, -66)]), "butter")
    d.flat(polygon([(-34, -66), (0, -66), (0, -6)]), "teal")
    d.line(line((0, -108), (0.1, -2)), "white", 2.6)
    d.line(line((-36, -66), (36, -65.9)), "white", 2.6)


def kite_string(d):
    """The kite's string, from its middle to the hand that holds it."""
    d.line(line((0, -60), (9, 20), (-7, 130), (0, 250)), "slate", 2.2)


def balloon(colour):
    """A balloon on its string. The pivot is the hand at the string's lower end."""
    def draw(d):
        d.line(line((0, -66), (5, -44), (-4, -22), (0, 0)), "slate", 2.2)
        d.form(polygon([(0, -72, 1), (7, -62, 2), (-7, -62, 2)]), colour, 1)
        d.form(smooth([(0, -152), (28, -140), (36, -112), (22, -84), (0, -69), (-22, -84), (-36, -112), (-28, -140)]),
               colour, 6)
        d.gleam(smooth([(-22, -122), (-14, -136), (-6, -140), (-12, -128), (-17, -114)]), 0.65)
        d.point("handRight", 0, 0)
    return draw


def bucket_and_spade(d):
    d.line(line((-27, -44), (-20, -68), (0, -76), (20, -68), (27, -44)), "butter", 4.4)
    d.line(line((14, -30), (34, -80)), "coral", 7)
    d.form(oval(35, -84, 9, 6), "coral", 2)
    d.form(smooth([(-30, -46, 0), (30, -46, 0), (22, -3), (0, 2), (-22, -3)], pull=0.8), "ocean", 4)
    d.form(box(-33, -51, 66, 11, 5), light("ocean", 0.2), 2)
    d.form(star(0, -23, 12, 6, r=3), "butter", 2)


PICTURES = {
    "Ball": ball, "Football": football, "Teddy": teddy, "Bunny": bunny, "TinSoldier": tin_soldier, "Robot": robot,
    "BlockStar": block("cherry", star(0, -20, 11, 5.5, r=2)), "BlockHeart": block("ocean", heart(0, -20, 19)),
    "BlockRound": block("leaf", oval(0, -20, 9)), "BlockFlower": block("marigold", flower(0, -20, 11, 5, 0.3)),
    "ToyCar": car, "RubberDuck": rubber_duck, "Kite": kite, "KiteString": kite_string,
    "BalloonRed": balloon("cherry"), "BalloonBlue": balloon("ocean"), "BalloonYellow": balloon("butter"),
    "SandBucket": bucket_and_spade, "RockingHorse": rocking_horse, "RockingHorseHead": horse_head,
    "BallStars": soft_ball("ocean", "navy", star(0, 0, 8, r=1)), "BallHearts": soft_ball("rose", "raspberry", heart(0, 0, 13)),
    "BallDots": soft_ball("leaf", "forest", oval(0, 0, 5)),
}

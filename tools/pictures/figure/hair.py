"""Hair in front of and behind the head. Drawn in white and greys: the game tints it with the hair's colour."""

from drawing import Drawing
from shapes import even, flower, line, oval, smooth

BASE, STRAND, SHINE = "#f1eef4", "#c9bfd3", "#ffffff"
# Upper outline of the hair on the skull, from one side to the other.
CAP = [(-80, 66), (-83, 40), (-66, 6), (-34, -12), (0, -16), (34, -12), (66, 6), (83, 40), (80, 66)]


def lock(d, outline, depth=5):
    d.form(outline, BASE, depth, glint=0)


def strands(d, *lines, width=2.6):
    for points in lines:
        d.line(line(*points), STRAND, width)


def shine(d, *points, width=5):
    d.line(line(*points), SHINE, width, 0.9)


def cap(d, hairline, depth=5):
    """Draws the hair on the skull. `hairline` is its lower edge, from the right temple to the left one."""
    lock(d, smooth(CAP + hairline), depth)
    shine(d, (-52, 16), (-36, 3), (-16, -3))


def bald(front, back):
    pass


def side_parting(front, back):
    lock(back, even([(0, -8), (50, 0), (82, 44), (80, 88), (62, 108), (0, 112)]))
    cap(front, [(72, 62), (66, 44), (44, 40), (8, 38), (-22, 20, 0), (-30, 36), (-54, 46), (-68, 50), (-73, 66)])
    strands(front, ((-22, 18), (-20, 4), (-12, -9)), ((2, 31), (34, 34), (58, 30)), ((8, 18), (36, 18), (60, 12)))


def bob(front, back):
    lock(back, even([(0, -10), (54, -2), (90, 44), (98, 100), (88, 134), (60, 140), (0, 134)]), 7)
    cap(front, [(72, 58), (62, 44), (42, 48), (20, 44), (0, 48), (-20, 44), (-42, 48), (-62, 44), (-72, 58)])
    for s in (-1, 1):
        lock(front, smooth([(s * 62, 20), (s * 84, 40), (s * 94, 90), (s * 90, 132), (s * 74, 138), (s * 70, 108),
                            (s * 74, 76), (s * 68, 48)]), 4)
    strands(front, ((-22, 40), (-24, 24), (-18, 10)), ((18, 40), (22, 24), (18, 10)))


def long_straight(front, back):
    lock(back, even([(0, -10), (54, -2), (88, 44), (96, 110), (100, 176), (86, 214), (48, 220), (0, 214)]), 8)
    strands(back, ((-86, 120), (-86, 170), (-78, 204)), ((86, 120), (86, 170), (78, 204)))
    cap(front, [(76, 84), (70, 52), (50, 30), (14, 12), (0, 6, 0), (-14, 12), (-50, 30), (-70, 52), (-76, 84)])
    strands(front, ((8, 2), (44, 16), (70, 42)), ((-8, 2), (-44, 16), (-70, 42)))


def afro(front, back):
    lock(back, flower(0, 34, 122, 15, 0.07), 9)
    lock(front, smooth([(-86, 62), (-100, 40), (-92, 12), (-84, -18), (-56, -34), (-32, -52), (0, -48), (32, -52),
                        (56, -34), (84, -18), (92, 12),
                        (100, 40), (86, 62), (72, 54), (62, 38), (44, 40), (26, 30), (8, 34), (-8, 28), (-26, 34),
                        (-44, 30), (-60, 42), (-72, 52)]), 6)
    for x, y, r in ((-58, 2, 9), (-24, -22, 10), (16, -14, 9), (52, -8, 10), (-36, 16, 7), (74, 24, 8), (34, 16, 7),
                    (-76, 30, 7)):
        strands(front, ((x - r, y + 2), (x - r * 0.3, y - r * 0.8), (x + r * 0.8, y)))


def ponytail(front, back):
    lock(back, smooth([(44, -30), (84, -52), (124, -30), (138, 22), (124, 76), (138, 104, 0), (102, 96), (88, 56),
                       (92, 10), (64, -2)]), 7)
    strands(back, ((98, -24), (118, 14), (108, 66)), ((110, -30), (130, 16), (122, 60)))
    back.form(oval(60, -18, 13, 12), "#b9a9c9", 3)
    lock(back, even([(0, -10), (52, 0), (84, 44), (78, 84), (0, 92)]))
    cap(front, [(74, 70), (68, 48), (52, 36), (24, 28), (-16, 34), (-48, 52), (-66, 54), (-74, 70)])
    strands(front, ((-60, 40), (-16, 16), (40, -4)), ((-36, 42), (6, 20), (52, 8)))


def two_buns(front, back):
    for s in (-1, 1):
        lock(back, oval(s * 60, -22, 31, 29), 6)
        strands(back, ((s * 44, -32), (s * 62, -38), (s * 76, -22), (s * 64, -10), (s * 54, -20)))
    lock(back, even([(0, -8), (50, 0), (83, 44), (78, 84), (0, 90)]))
    cap(front, [(73, 68), (66, 46), (46, 34), (20, 24), (0, 8, 0), (-20, 24), (-46, 34), (-66, 46), (-73, 68)])
    strands(front, ((0, 4), (0, -13)), ((14, 16), (36, 12), (54, 0)), ((-14, 16), (-36, 12), (-54, 0)))


def braids(front, back):
    lock(back, even([(0, -8), (50, 0), (84, 44), (82, 92), (60, 108), (0, 110)]))
    for s in (-1, 1):
        for i in range(4):
            lock(back, oval(s * (92 + (i % 2) * 4), 104 + i * 23, 16 - i, 15), 4)
        back.form(oval(s * 94, 187, 8, 7), "#b9a9c9", 2)
        lock(back, smooth([(s * 86, 190), (s * 102, 190), (s * 108, 214), (s * 92, 208, 0), (s * 80, 214)]), 3)
    cap(front, [(74, 78), (68, 50), (54, 42), (34, 46), (12, 38), (0, 8, 0), (-12, 38), (-34, 46), (-54, 42), (-68, 50),
                (-74, 78)])
    strands(front, ((0, 6), (0, -13)), ((24, 38), (26, 20), (16, 4)), ((-24, 38), (-26, 20), (-16, 4)))


def tousled(front, back):
    lock(back, even([(0, -8), (50, 0), (84, 44), (86, 80), (70, 104, 0), (48, 106), (0, 104)]))
    lock(front, smooth([(-76, 70), (-92, 54, 0), (-84, 34), (-94, 12, 0), (-70, 2), (-66, -26, 0), (-38, -16),
                        (-18, -42, 0), (4, -22), (36, -38, 0),
                        (44, -14), (76, -22, 0), (74, 8), (98, 20, 0), (84, 40), (90, 62, 0), (76, 70), (68, 48),
                        (52, 56, 0), (42, 36), (18, 52, 0),
                        (6, 32), (-16, 50, 0), (-28, 32), (-52, 56, 0), (-64, 46)]))
    strands(front, ((-36, 26), (-30, 8), (-18, -6)), ((10, 26), (18, 8), (28, -8)), ((48, 30), (56, 14), (62, 4)))
    shine(front, (-60, 16), (-46, 2), (-32, -4))


def top_bun(front, back):
    lock(back, oval(0, -34, 36, 30), 6)
    strands(back, ((-18, -42), (2, -54), (22, -38), (8, -26), (-8, -32)))
    lock(back, even([(0, -8), (50, 0), (82, 44), (74, 82), (0, 88)]))
    cap(front, [(73, 64), (64, 40), (46, 40), (26, 24), (0, 16), (-26, 24), (-46, 40), (-64, 40), (-73, 64)])
    strands(front, ((-56, 28), (-34, 8), (-10, -8)), ((56, 28), (34, 8), (10, -8)), ((0, 10), (0, -10)))


def sides_only(front, back):
    lock(back, even([(0, 40), (60, 36), (86, 52), (88, 84), (72, 104), (0, 104)]))
    for s in (-1, 1):
        lock(front, smooth([(s * 69, 34), (s * 82, 38), (s * 92, 54), (s * 89, 72), (s * 82, 82), (s * 74, 72),
                            (s * 70, 56)]), 4)
    strands(front, ((-8, 2), (-2, -8), (10, -10)), ((2, 2), (10, -4), (20, -4)), width=3.4)


def baby_curl(front, back):
    lock(front, smooth([(-30, 10), (-20, -8), (2, -16), (26, -10), (34, 8), (18, 12), (4, 20), (-10, 13)]), 3)
    lock(front, smooth([(-6, -8), (-6, -28), (12, -38), (28, -28), (24, -14), (14, -18), (15, -26), (6, -25),
                        (8, -10)]), 3)


def long_waves(front, back):
    lock(back, even([(0, -12), (56, -4), (92, 40), (90, 74), (106, 104), (98, 136), (112, 168), (98, 196), (78, 188),
                     (56, 204), (28, 192), (0, 202)]), 8)
    strands(back, ((-92, 110), (-84, 138), (-96, 172)), ((92, 110), (84, 138), (96, 172)))
    cap(front, [(78, 88), (72, 58), (54, 42), (20, 32), (-24, 4, 0), (-36, 24), (-60, 40), (-72, 60), (-78, 88)])
    strands(front, ((-16, 6), (24, 16), (60, 36)), ((-8, -6), (36, 4), (70, 30)))


def locks(front, back):
    for s in (-1, 1):
        for i, (x, length) in enumerate(((90, 112), (78, 140), (62, 150))):
            lock(back, smooth([(s * (x - 12), 40), (s * (x + 6), 34), (s * (x + 10), length - 20), (s * x, length),
                               (s * (x - 9), length - 18)]), 4)
    lock(back, even([(0, -8), (50, 0), (86, 44), (84, 96), (0, 108)]))
    cap(front, [(75, 66), (68, 50), (48, 30), (16, 22), (0, 24), (-16, 22), (-48, 30), (-68, 50), (-75, 66)])
    strands(front, ((0, 18), (0, -13)), ((22, 18), (20, -10)), ((-22, 18), (-20, -10)), ((44, 24), (42, -4)),
            ((-44, 24), (-42, -4)), ((62, 38), (62, 10)),
            ((-62, 38), (-62, 10)), width=3.2)


def bowl(front, back):
    lock(back, even([(0, -8), (52, 0), (86, 44), (86, 78), (70, 96), (0, 98)]))
    cap(front, [(84, 78), (72, 76), (68, 52), (36, 44), (0, 42), (-36, 44), (-68, 52), (-72, 76), (-84, 78)])
    strands(front, ((-30, 38), (-28, 16), (-14, -4)), ((6, 36), (6, 18), (2, 2)), ((42, 38), (38, 16), (22, -4)))


def quiff(front, back):
    lock(back, even([(0, -8), (50, 0), (80, 44), (76, 84), (0, 92)]))
    lock(front, smooth([(-78, 66), (-81, 36), (-66, 4), (-44, -14), (-46, -34), (-16, -48), (26, -46), (58, -32),
                        (74, -2), (82, 36), (78, 66),
                        (70, 44), (58, 26), (28, 28), (-6, 30), (-38, 22), (-54, 16), (-66, 36)]))
    strands(front, ((-34, 12), (-24, -16), (8, -32)), ((-10, 20), (6, -8), (36, -26)), ((20, 20), (34, 0), (56, -12)))
    shine(front, (-34, -24), (-18, -36), (4, -38))


def half_up(front, back):
    lock(back, even([(0, -10), (54, -2), (88, 44), (94, 104), (92, 152), (70, 166), (0, 160)]), 8)
    lock(back, oval(0, -30, 25, 21), 5)
    cap(front, [(76, 92), (72, 58), (60, 36), (40, 44), (14, 46), (-14, 46), (-40, 44), (-60, 36), (-72, 58),
                (-76, 92)])
    strands(front, ((-30, 38), (-32, 18), (-20, 0)), ((0, 40), (0, 18)), ((30, 38), (32, 18), (20, 0)))


def wool(front, back):
    lock(back, flower(0, 40, 104, 11, 0.1), 7)
    lock(front, smooth([(-72, 52), (-88, 40), (-86, 16), (-70, 4), (-66, -18), (-40, -22), (-24, -36), (0, -28),
                        (24, -36), (40, -22), (66, -18), (70, 4),
                        (86, 16), (88, 40), (72, 52), (58, 42), (44, 46), (30, 34), (14, 42), (0, 32), (-14, 42),
                        (-30, 34), (-44, 46), (-58, 42)]))
    for x, y in ((-48, 8), (-12, -8), (28, 0), (58, 18)):
        strands(front, ((x - 10, y), (x - 2, y - 9), (x + 8, y - 3), (x + 3, y + 5)))


def tuft(front, back):
    lock(front, smooth([(-26, 16), (-30, -10), (-14, -30, 0), (-6, -20), (8, -42, 0), (14, -22), (32, -28, 0), (30, -4),
                        (26, 14), (16, 34, 0), (6, 20),
                        (-6, 36, 0), (-12, 18)]), 4)
    strands(front, ((-8, 14), (-6, -4), (0, -18)), ((10, 14), (12, -2), (14, -14)))


def crest(front, back):
    lock(front, smooth([(-22, 26), (-28, -6), (-26, -46, 0), (-12, -30), (2, -66, 0), (14, -34), (32, -50, 0),
                        (30, -10), (22, 24), (0, 36)]), 5)
    strands(front, ((-10, 18), (-12, -8), (-14, -24)), ((4, 20), (6, -12), (4, -38)), ((15, 14), (20, -8), (24, -26)))


# For each style: its name, the function that draws it, how much it raises a hat, and its usual colour.
STYLES = [("Bald", bald, 0, "DarkBrown"), ("HairStyle1", side_parting, 8, "DarkBrown"),
          ("HairStyle2", bob, 10, "Black"),
          ("HairStyle3", long_straight, 8, "Blonde"), ("HairStyle4", afro, 30, "Black"),
          ("HairStyle5", ponytail, 8, "Orange"),
          ("HairStyle6", two_buns, 10, "DarkBrown"), ("HairStyle7", braids, 8, "RedBrown"),
          ("HairStyle8", tousled, 14, "LightBrown"),
          ("HairStyle9", top_bun, 12, "White"), ("HairStyle10", sides_only, 0, "Grey"),
          ("HairStyle11", baby_curl, 6, "Blonde"),
          ("HairStyle12", long_waves, 10, "RedBrown"), ("HairStyle13", locks, 8, "Black"),
          ("HairStyle14", bowl, 10, "Black"),
          ("HairStyle15", quiff, 26, "DarkBrown"), ("HairStyle16", half_up, 12, "Purple"),
          ("HairStyle17", wool, 18, "SheepBeige"),
          ("HairStyle18", tuft, 8, "MonkeyBrown"), ("HairStyle19", crest, 14, "Blue")]


def draw_hair(style):
    """Returns the pictures in front of and behind the head. A picture is None if the style has nothing there."""
    front, back = Drawing(), Drawing()
    style(front, back)
    return front if front.parts else None, back if back.parts else None

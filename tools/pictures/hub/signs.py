"""What hangs over each place of the map and can be tapped: a big sticker that says what is there. Around 0, 0."""
from colours import light, shade
from drawing import Drawing
from hub.parts import tent
from shapes import box, heart, line, oval, polygon, smooth, star

EDGE = 26  # of the white rim


class Rim(Drawing):
    """Takes what a sticker is drawn with, and keeps only the white rim around it."""

    def __init__(self, under):
        super().__init__()
        self.under = under

    def path(self, d, fill=None, stroke=None, width=0, opacity=1):
        colour = shade("ocean", 0.45) if self.under else "white"
        super().path(d, colour if fill else None, colour, width + EDGE)

    def form(self, d, *rest, **more):
        self.path(d, "white")

    def flat(self, d, *rest, **more):
        pass

    stamp = gleam = contact = flat


def sticker(draw):
    def finished(d):
        for under in (True, False):
            rim = Rim(under)
            with rim.placed(0, 10 if under else 0):
                draw(rim)
            d.add(rim)
        draw(d)
        d.room(-130, -130, 260, 260)
    return finished


def house(wall, roof_colour):
    def draw(d):
        d.form(box(-66, -20, 132, 112, 10), wall, 6)
        d.form(polygon([(0, -112, 16), (106, -8, 14), (-106, -8, 14)]), roof_colour, 8)
        d.form(box(-22, 26, 44, 66, (20, 20, 2, 2)), roof_colour, 4)
        d.flat(heart(0, -40, 44), "white")
    return draw


def pizza(d):
    d.form(polygon([(-88, -72, 8), (88, -72, 8), (0, 108, 14)]), "butter", 8)
    d.line(line((-92, -70), (0, -100), (92, -70)), "wood", 32)
    for x, y in ((-36, -34), (34, -36), (2, 22)):
        d.form(oval(x, y, 18), "cherry", 4)
    d.flat(oval(-6, -50, 8, 5), "leaf")
    d.flat(oval(24, 10, 8, 5), "leaf")


def apple(d):
    d.line(line((2, -60), (10, -104)), "walnut", 12)
    d.form(smooth([(12, -82), (44, -116), (86, -106), (58, -74)]), "leaf", 5)
    d.form(smooth([(0, -62), (52, -76), (96, -30), (84, 48), (38, 94), (0, 82), (-38, 94), (-84, 48), (-96, -30), (-52, -76)]),
           "cherry", 12)
    d.gleam(oval(-52, -24, 15, 23), 0.55)


def letter(d):
    d.form(box(-104, -68, 208, 140, 14), "cream", 7)
    d.line(line((-92, -56), (0, 16), (92, -56)), "sand-", 10)
    d.form(heart(0, 12, 62), "cherry", 5)


def duck(d):
    d.form(smooth([(-104, 10), (-80, 72), (0, 90), (84, 66), (98, 6), (70, -14), (10, 2), (-60, 4)]), "butter", 9)
    d.form(oval(38, -42, 52, 50), "butter", 8)
    d.form(smooth([(80, -48), (116, -40), (118, -26), (84, -18)]), "tangerine", 3)
    d.flat(oval(54, -54, 8, 11), "ink")
    d.flat(oval(51, -58, 3), "white")
    d.form(smooth([(-40, 30), (0, 18), (34, 30), (10, 58), (-26, 56)]), "marigold", 4)


def bus(d):
    d.form(box(-106, -76, 212, 136, (36, 36, 18, 18)), "coral", 8)
    for x in (-72, -4, 64):
        d.flat(box(x - 26, -52, 52, 48, 12), "#c9edf8")
    d.line(line((-98, 20), (98, 20)), "white", 10)
    for x in (-58, 58):
        d.form(oval(x, 62, 28), "ink", 4)
        d.flat(oval(x, 62, 11), "pearl")


def badge(d):
    d.form(star(0, 8, 118, 66, 5, r=18), "butter", 9)
    d.form(oval(0, 8, 44), "ocean", 5)
    d.flat(star(0, 8, 27, 14, 5, r=3), "white")


def pencil(d):
    with d.placed(0, 0, 38):
        d.form(polygon([(-30, 66, 4), (30, 66, 4), (0, 118, 8)]), "peach", 4)
        d.form(box(-30, -74, 60, 142, 4), "marigold", 6)
        d.flat(box(-9, -74, 18, 142), light("marigold", 0.4))
        d.form(box(-30, -90, 60, 20, 3), "stone", 3)
        d.form(box(-30, -118, 60, 32, (14, 14, 2, 2)), "rose", 4)
        d.flat(polygon([(-9, 101, 2), (9, 101, 2), (0, 116, 4)]), "ink")


def lantern(d):
    d.line(line((0, -110), (0, -70)), "walnut", 8)
    d.line(line((0, 74), (0, 112)), "butter", 12)
    d.form(oval(0, 0, 92, 74), "cherry", 10)
    for x in (-44, 0, 44):
        d.line(smooth([(x * 0.7, -62), (x, 0), (x * 0.7, 62)], closed=False), shade("cherry", 0.15), 7)
    for y in (-78, 60):
        d.form(box(-40, y, 80, 20, 7), "butter", 3)


def bag(d):
    d.line(smooth([(-34, -50), (-32, -100), (32, -100), (34, -50)], closed=False), "plum", 14)
    d.form(polygon([(-76, -58, 12), (76, -58, 12), (90, 98, 16), (-90, 98, 16)]), "rose", 9)
    d.form(star(0, 26, 46, 23, 5, r=7), "butter", 4)


def dress(d):
    d.form(smooth([(-48, -112, 0.3), (-20, -84), (20, -84), (48, -112, 0.3), (42, -34), (104, 92, 0.4), (0, 110),
                   (-104, 92, 0.4), (-42, -34)]), "raspberry", 9)
    d.form(box(-48, -40, 96, 20, 8), "butter", 3)
    d.stamp(oval(0, 0, 9), "white", [(-48, 62), (0, 70), (48, 62), (-24, 22), (24, 22)])


def teddy(d):
    for s in (-1, 1):
        d.form(oval(s * 66, -66, 34), "honeybear", 5)
        d.flat(oval(s * 66, -64, 17), "blush")
    d.form(oval(0, 8, 104, 92), "honeybear", 12)
    d.form(oval(0, 38, 46, 36), "cream", 5)
    d.flat(oval(0, 22, 15, 11), "ink")
    d.line(line((-16, 46), (0, 56), (16, 46)), "ink", 6)
    for s in (-1, 1):
        d.flat(oval(s * 44, -10, 10, 13), "ink")
        d.flat(oval(s * 70, 22, 15, 10), "coral", 0.5)


def scissors(d):
    for s in (-1, 1):
        with d.placed(0, 6, s * 26):
            d.form(smooth([(-12, 10), (-15, -90, 0.3), (0, -122, 0.2), (15, -90, 0.3), (12, 10)]), "pearl", 5)
            d.path(oval(0, 56, 32, 38), None, "teal", 21)
    d.form(oval(0, 6, 12), "butter", 3)


def paw(d):
    d.form(smooth([(0, -20), (62, 12), (84, 70), (40, 100), (0, 90), (-40, 100), (-84, 70), (-62, 12)]), "tangerine", 10)
    for x, y, turn in ((-88, -26, -24), (-34, -76, -8), (34, -76, 8), (88, -26, 24)):
        with d.placed(x, y, turn):
            d.form(oval(0, 0, 28, 36), "tangerine", 6)


def popcorn(d):
    for x, y in ((-62, -62), (-26, -90), (22, -92), (62, -62), (-40, -40), (0, -56), (40, -38)):
        d.form(oval(x, y, 32, 28), "cream", 5)
    for i in range(6):
        left, right = -84 + i * 28, -56 + i * 28
        d.form(polygon([(left, -26, 3), (right, -26, 3), (right * 0.74, 108, 3), (left * 0.74, 108, 3)]),
               ("cherry", "white")[i % 2], 2, glint=0.1)


def joystick(d):
    d.form(box(-96, 40, 192, 62, 24), "plum", 7)
    d.line(line((0, 50), (0, -40)), "stone", 22)
    d.form(oval(0, -62, 50), "cherry", 8)
    d.gleam(oval(-17, -82, 12, 9), 0.7)
    d.form(oval(-60, 58, 17, 10), "butter", 3)
    d.form(oval(60, 58, 17, 10), "leaf", 3)


def slide(d):
    for x in (-92, -36):
        d.line(line((x, 104), (x, -80)), "ocean", 16)
    for y in (64, 14, -36):
        d.line(line((-90, y), (-38, y)), "butter", 12)
    d.line(smooth([(-36, -76), (10, -50), (50, 40), (112, 84)], closed=False), "coral", 44)


def anchor(d):
    d.path(oval(0, -84, 22), None, "navy", 16)
    d.line(line((0, -56), (0, 92)), "navy", 24)
    d.line(line((-48, -34), (48, -34)), "navy", 22)
    d.line(smooth([(-92, 26), (-64, 82), (0, 98), (64, 82), (92, 26)], closed=False), "navy", 24)


def lotus(d):
    for turn, colour in ((-72, "lilac"), (72, "lilac"), (-38, "rose"), (38, "rose"), (0, "blush")):
        with d.placed(0, 74, turn):
            d.form(smooth([(0, 10, 0), (42, -60), (0, -150, 0.2), (-42, -60)]), colour, 6)


def ring(d):
    d.path(oval(0, 0, 70), None, "white", 56)
    for i in range(4):
        with d.placed(turn=i * 90 + 20):
            d.line(smooth([(70, 0), (64, 28), (50, 50)], closed=False), "cherry", 52)


def fir(d):
    d.line(line((0, 110), (0, 70)), "wood", 24)
    for y, wide in ((84, 96), (30, 78), (-24, 58)):
        d.form(polygon([(0, y - 98, 12), (wide, y, 14), (-wide, y, 14)]), "forest", 8)


def umbrella(d):
    with d.placed(0, 0, 10):
        d.line(line((0, 112), (0, -60)), "wood", 14)
        tent(d, 0, 0, 220, 104, ("coral", "butter"), 6)


def fish(d):
    d.form(smooth([(70, -4), (116, -52), (118, 48)]), "tangerine", 6)
    d.form(smooth([(-110, 0), (-60, -62), (20, -60), (84, -4), (20, 56), (-60, 60)]), "tangerine", 10)
    for x in (-24, 30):
        d.line(line((x, -46), (x + 12, 0), (x, 46)), "white", 17)
    d.flat(oval(-68, -14, 9, 12), "ink")
    d.flat(oval(-71, -19, 3.4), "white")


def peak(d):
    outline = polygon([(0, -108, 18), (112, 92, 18), (-112, 92, 18)])
    d.form(outline, "#95a2d2", 9)
    with d.inside(outline):
        d.flat(smooth([(-60, -20), (-28, -8), (-10, -30), (14, -6), (36, -28), (70, -12), (60, -140), (-60, -140)]), "white")


def pyramid(d):
    d.form(polygon([(0, -96, 10), (112, 86, 12), (-112, 86, 12)]), "butter", 8)
    d.flat(polygon([(0, -86, 8), (104, 80, 10), (30, 80, 6)]), "marigold")
    d.flat(smooth([(-44, 80, 0.2), (-44, 44), (-22, 26), (0, 44), (0, 80, 0.2)]), "walnut")


def shell(d):
    d.form(smooth([(-104, -6), (-84, -70), (-36, -100), (0, -104), (36, -100), (84, -70), (104, -6), (40, 76), (34, 98), (-34, 98),
                   (-40, 76)]), "blush", 10)
    for x in (-64, -32, 0, 32, 64):
        d.line(line((x * 1.05, -64 + abs(x) * 0.35), (x * 0.3, 66)), "rose", 8)


def wheel(d):
    for s in (-1, 1):
        d.line(line((0, -10), (s * 62, 110)), "slate", 16)
    for i in range(4):
        with d.placed(0, -10, i * 45):
            d.line(line((0, -78), (0.1, 78)), "pearl", 9)
    d.path(oval(0, -10, 78), None, "plum", 14)
    for i, colour in enumerate(("coral", "marigold", "butter", "leaf", "teal", "ocean", "lilac", "rose")):
        with d.placed(0, -10, i * 45):
            d.form(oval(0, -82, 20), colour, 4)


def bone(d):
    with d.placed(0, 0, -28):
        d.form(smooth([(-56, -22, 0.3), (56, -22, 0.3), (76, -56), (112, -34), (98, 0), (112, 34), (76, 56), (56, 22, 0.3),
                       (-56, 22, 0.3), (-76, 56), (-112, 34), (-98, 0), (-112, -34), (-76, -56)]), "butter", 8)


def cross(d):
    d.form(box(-92, -60, 184, 150, 24), "cherry", 9)
    d.line(smooth([(-36, -60), (-34, -96), (34, -96), (36, -60)], closed=False), "cherry-", 16)
    d.line(line((0, -26), (0, 56)), "white", 28)
    d.line(line((-41, 15), (41, 15)), "white", 28)


def cupcake(d):
    d.form(polygon([(-72, 10, 6), (72, 10, 6), (52, 104, 12), (-52, 104, 12)]), "teal", 7)
    for x in (-30, 0, 30):
        d.line(line((x * 1.2, 24), (x * 0.9, 94)), "mint", 9)
    d.form(smooth([(-94, 10), (-88, -34), (-52, -42), (-40, -82), (0, -98), (40, -82), (52, -42), (88, -34), (94, 10), (0, 22)]),
           "rose", 10)
    d.form(oval(0, -100, 19), "cherry", 4)


def wand(d):
    with d.placed(0, 0, 34):
        d.line(line((0, 112), (0, -10)), "plum", 20)
        d.form(star(0, -44, 78, 40, 5, r=12), "butter", 8)
    for x, y, r in ((-86, -20, 14), (96, 40, 12)):
        d.form(star(x, y, r * 1.6, r * 0.6, 4, r=2), "butter", 2)


def question(d):
    """Somebody hides here."""
    d.form(oval(0, 0, 96, 100), "plum", 11)
    for s in (-1, 1):
        d.form(oval(s * 34, -24, 27, 32), "white", 4, glint=0)
        d.flat(oval(s * 32 + 5, -18, 12, 16), "ink")
    d.form(smooth([(-54, 34), (0, 46), (54, 34), (30, 74), (-30, 74)]), "cherry", 4)
    for x in (-24, 18):
        d.flat(polygon([(x, 42, 2), (x + 20, 44, 2), (x + 9, 60, 3)]), "white")


def download(d):
    d.form(oval(0, 0, 104), "leaf", 11)
    d.line(line((0, -58), (0, 30)), "white", 28)
    d.line(smooth([(-42, -4, 0), (0, 40, 0), (42, -4, 0)], closed=False), "white", 28)


SIGNS = {
    "House1": house("cream", "cherry"), "House2": house("mint", "navy"), "Restaurant": pizza, "Supermarket": apple,
    "Postoffice": letter, "Park": duck, "Ostrel1": bus, "PoliceStation": badge, "School": pencil, "ChineseNewYear": lantern,
    "ShoppingQuorra": bag, "ClothesStore": dress, "ToyStore": teddy, "HairSalon": scissors, "PetStore": paw, "Cinema": popcorn,
    "Arcade": joystick, "PlayGround": slide,
    "Ship": anchor, "Spa": lotus, "SwimmingPool": ring, "Forest": fir, "Beach": umbrella, "DeepSea": fish, "Mountain": peak,
    "Desert": pyramid, "Atlantis": shell,
    "AmusementPark": wheel, "PetResort": bone, "FirstAidCenter": cross, "EnchantedCafe": cupcake, "FairytaleRide": wand,
    "Secret": question, "Download": download,
}
PICTURES = {f"Sign{name}": sticker(draw) for name, draw in SIGNS.items()}

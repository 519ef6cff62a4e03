"""The bakery in the fox-shaped house: its furniture, and everything for baking a cake."""
from colours import light, mix, shade
from drawing import down, glow
from home.parts import board, knob, top
from petresort.land import paw
from playable.doors import drawer_inside, frames
from shapes import box, flower, heart, line, oval, polygon, smooth, star

CREAMS = ("#fff3e0", "rose", "mint", "sky", "lilac", "butter")


TONES = ("blush", "mint", "butter", "sky", "lilac")


def drawer(colour):
    """One of the counter's five drawers, which opens towards the viewer."""
    def at(part):
        def draw(d):
            with d.placed(0, 26 * part, scale=1 + 0.05 * part):
                if part:
                    d.flat(box(-45, 2, 90, 9, 4), "ink", 0.2)
                d.form(box(-50, -92, 100, 92, 12), colour, 5)
                with d.placed(0, -46, scale=0.9):
                    paw(d, "white", 0.9)
        return draw
    return at


def counter(d):
    """The counter, 6.4 units wide and 1.5 high."""
    d.contact(0, 2, 320, 10)
    d.form(box(-306, -138, 612, 138, 14), "white", 7, glint=0)
    for i in range(5):
        x = -240 + i * 120
        d.flat(box(x - 50, -112, 100, 92, 12), shade(TONES[i], 0.4))
    top(d, -320, -162, 640, "oak", 14, 10)
    d.point("top", 0, -157)


def cake_table(d):
    """A round table for the big cake."""
    d.contact(0, 2, 90, 9)
    d.form(smooth([(-20, -120, 0.2), (20, -120, 0.2), (16, -30), (74, -4, 0.3), (-74, -4, 0.3), (-16, -30)]), "rose", 6)
    cloth = smooth([(-118, -146, 0.3), (118, -146, 0.3), (122, -104), (92, -88), (60, -104), (30, -86), (0, -104), (-30, -86), (-60, -104), (-92, -88), (-122, -104)])
    d.form(cloth, "white", 5, glint=0)
    d.path(oval(0, -146, 118, 13), down("#fffaf3", "#ffe9e2"))
    d.stamp(heart(0, 0, 14), "rose", [(-92, -114), (-46, -116), (0, -116), (46, -116), (92, -114)])
    d.point("top", 0, -148)


def stand(d):
    """A stand with three plates for cakes and biscuits."""
    d.contact(0, 2, 70, 8)
    d.form(box(-8, -330, 16, 330, 6), "butter", 3)
    d.form(heart(0, -350, 44), "coral", 4)
    for y, half in ((-96, 116), (-196, 92), (-290, 66)):
        d.form(smooth([(-half, y, 0.2), (half, y, 0.2), (half * 0.7, y + 19), (-half * 0.7, y + 19)]), "mint", 4)
        d.path(oval(0, y, half, 7), light("mint", 0.5))
    d.form(smooth([(-60, -2, 0.2), (-40, -20), (40, -20), (60, -2, 0.2)]), "butter", 4)


def oven(d):
    """An oven like a clay bear. It bakes in its mouth, and the opening for wood is below."""
    d.contact(0, 2, 190, 13)
    for s in (-1, 1):
        d.form(oval(s * 128, -378, 52), "brick", 8)
        d.flat(oval(s * 128, -374, 28), "blush")
    d.form(smooth([(-186, 0, 0.2), (-196, -200), (-150, -350), (0, -410), (150, -350), (196, -200), (186, 0, 0.2)]), "brick", 13)
    for s in (-1, 1):
        d.flat(oval(s * 72, -324, 12, 15), "ink")
        d.flat(oval(s * 72 - 4, -330, 4.6), "white")
        d.path(oval(s * 124, -290, 30, 20), glow("coral", 0.6))
    d.form(smooth([(-26, -308), (0, -320), (26, -308), (0, -286)]), "#6a3545", 4)
    mouth = smooth([(-144, -110, 0.3), (-146, -196), (-100, -262), (0, -280), (100, -262), (146, -196), (144, -110, 0.3)])
    d.path(mouth, None, "#ffd9b8", 20)
    d.path(mouth, down("#6f3344", "#a5503f"))
    with d.inside(mouth):
        d.path(oval(0, -104, 150, 60), glow("marigold", 0.45))
    for i in range(8):
        d.line(line((-126 + i * 36, -116), (-126.1 + i * 36, -104)), "stone", 5)
    d.line(line((-140, -116), (140, -116)), "pearl", 9)
    d.path(smooth([(-80, -10, 0), (-80, -62), (0, -88), (80, -62), (80, -10, 0)]), None, "#ffd9b8", 12)
    d.path(smooth([(-80, -10, 0), (-80, -62), (0, -88), (80, -62), (80, -10, 0)]), down("#5c2c40", "#84404a"))
    for x, turn in ((-30, 14), (26, -14)):
        with d.placed(x, -20, turn):
            d.form(box(-44, -9, 88, 18, 9), "walnut", 4)


def fire(step):
    def draw(d):
        d.room(-72, -72, 144, 74)
        for i, x in enumerate((-44, -14, 18, 46)):
            high = (46, 66, 56, 40)[(i + step) % 4]
            d.path(smooth([(x - 20, 0), (x - 18, -high * 0.4), (x - 3 + step * 2, -high, 0.2), (x + 16, -high * 0.4), (x + 20, 0)]), down("#ffe27a", "#ff9a3d"))
            d.flat(smooth([(x - 9, 0), (x - 7, -high * 0.25), (x, -high * 0.55, 0.2), (x + 8, -high * 0.25), (x + 9, 0)]), "#fff6c8")
    return draw


def tray(d):
    """A shelf on the wall, 5 units wide."""
    d.form(box(-250, -4, 500, 22, 10), "oak", 5)
    for x in (-190, 0, 190):
        d.form(smooth([(x - 7, 16, 0), (x + 7, 16, 0), (x + 5, 40), (x - 5, 40)]), "wood", 3)


# The flour

def bowl(d):
    d.form(smooth([(-92, -84, 0.2), (92, -84, 0.2), (80, -34), (36, -4, 0.4), (-36, -4, 0.4), (-80, -34)]), "sky", 8)
    d.path(oval(0, -84, 92, 15), shade("sky", 0.28))
    d.stamp(oval(0, 0, 8), "white", [(-60, -52), (-22, -46), (22, -46), (60, -52), (-40, -26), (0, -22), (40, -26)])


def flour(d):
    d.form(smooth([(-78, 0), (-46, -13), (0, -24), (46, -13), (78, 0), (0, 10)]), "white", 3, glint=0)


def bowl_front(d):
    """The front of the bowl, which hides the flour's lower half."""
    front = smooth([(-92, -84, 0), (-40, -72), (40, -72), (92, -84, 0), (80, -34), (36, -4, 0.4), (-36, -4, 0.4), (-80, -34)])
    d.form(front, "sky", 8)
    d.stamp(oval(0, 0, 8), "white", [(-60, -52), (-22, -46), (22, -46), (60, -52), (-40, -26), (0, -22), (40, -26)])


# Moulds

def cake_mold(d):
    d.form(smooth([(-92, -62, 0.2), (92, -62, 0.2), (78, -2, 0.4), (-78, -2, 0.4)]), "#c9cfe0", 6)
    d.path(oval(0, -62, 92, 12), shade("#c9cfe0", 0.25))


def cake_mold_front(d):
    d.form(smooth([(-92, -62, 0), (-40, -51), (40, -51), (92, -62, 0), (78, -2, 0.4), (-78, -2, 0.4)]), "#c9cfe0", 6)
    for x in (-48, -16, 16, 48):
        d.line(line((x * 1.1, -48), (x * 0.95, -8)), light("#c9cfe0", 0.6), 6)


def batter(half, colour="#ffe7b4"):
    def draw(d):
        d.form(smooth([(-half, 0), (-half * 0.5, -8), (half * 0.1, -5), (half * 0.6, -9), (half, 0), (0, 10)]), colour, 3)
    return draw


def rising(half):
    """The cake in its mould, in four steps from batter to a brown cake. `half` is half its width."""
    def at(step):
        def draw(d):
            high = (14, 26, 40, 52)[step] * half / 84
            d.room(-half - 6, -60 * half / 84, half * 2 + 12, 70 * half / 84)
            d.form(smooth([(-half, 4), (-half * 0.98, -high * 0.6), (-half * 0.5, -high), (half * 0.5, -high), (half * 0.98, -high * 0.6), (half, 4), (0, 10)]),
                   mix("#ffe7b4", "#d9975a", step / 3), 5)
        return draw
    return at


def cup(colour):
    """The front of a paper cup for a cupcake."""
    def draw(d):
        d.form(smooth([(-43, -40, 0), (-15, -33), (15, -33), (43, -40, 0), (31, -2, 0.4), (-31, -2, 0.4)]), colour, 4)
        for x in (-24, -8, 8, 24):
            d.line(line((x * 1.18, -31), (x * 0.9, -6)), light(colour, 0.5), 4)
    return draw


def cup_back(colour):
    def draw(d):
        d.form(oval(0, -40, 43, 9), shade(colour, 0.3), 1)
    return draw


def cookie_mold(d):
    """A baking sheet with three hollows."""
    d.form(box(-118, -30, 236, 30, 12), "slate", 5)
    d.form(box(-124, -38, 248, 16, 8), "stone", 4)
    d.flat(star(-72, -24, 17, 9, 5, r=2), shade("slate", 0.2))
    d.flat(oval(0, -24, 16, 12), shade("slate", 0.2))
    d.flat(heart(72, -23, 28), shade("slate", 0.2))


# The big cake and its decoration

def big_cake(d):
    """A cake with two tiers."""
    d.form(smooth([(-90, -66, 0.2), (90, -66, 0.2), (88, -6, 0.3), (-88, -6, 0.3)]), "#ffeccf", 7)
    d.line(line((-87, -36), (0, -29), (87, -36)), "#f2a7b6", 9)
    d.path(oval(0, -66, 90, 13), "#fff8ea")
    d.form(smooth([(-60, -128, 0.2), (60, -128, 0.2), (58, -66, 0.3), (-58, -66, 0.3)]), "#ffeccf", 6)
    d.line(line((-57, -97), (0, -91), (57, -97)), "#f2a7b6", 8)
    d.path(oval(0, -128, 60, 10), "#fff8ea")
    d.form(oval(0, -3, 102, 8), "pearl", 2)


def icing(colour):
    def draw(d):
        for y, half, count in ((-70, 90, 8), (-131, 60, 6)):
            drip = [(-half, y - 3)]
            for i in range(count):
                x = -half + (i + 0.5) * half * 2 / count
                drip += [(x, y + (26 if i % 2 else 14)), (x + half / count, y + 5)]
            d.form(smooth([*drip[:-1], (half, y - 3), (half * 0.6, y - 12), (-half * 0.6, y - 12)]), colour, 4)
            for i in range(count - 1):
                x = -half + (i + 1) * half * 2 / count
                d.form(smooth([(x - 13, y - 4), (x - 8, y - 16), (x + 1, y - 24, 0.3), (x + 9, y - 15), (x + 13, y - 4)]), light(colour, 0.3), 2)
    return draw


def candy(i):
    def draw(d):
        colour = ("coral", "teal", "marigold", "plum")[i]
        if i == 0:
            d.form(star(0, -16, 19, 10, 5, r=3), colour, 3)
        elif i == 1:
            d.form(heart(0, -15, 30), colour, 3)
        elif i == 2:
            d.form(oval(0, -15, 14), colour, 3)
        else:
            d.form(flower(0, -16, 17, 5, 0.3), colour, 3)
        d.gleam(oval(-4, -20, 4, 3), 0.7)
    return draw


def pastry_bag(colour):
    """A bag of icing. Its tip points up, as the game turns the bag over when a friend uses it."""
    def draw(d):
        d.form(smooth([(-32, -4, 0.3), (32, -4, 0.3), (34, -34), (12, -96, 0.3), (-12, -96, 0.3), (-34, -34)]), colour, 5)
        d.form(polygon([(-12, -94, 2), (12, -94, 2), (6, -120, 2), (-6, -120, 2)]), "pearl", 3)
        d.form(box(-26, -10, 52, 13, 6), shade(colour, 0.15), 3)
        d.form(heart(0, -46, 24), "white", 2, glint=0)
    return draw


def sprinkles(d):
    """A shaker of coloured sugar."""
    d.form(smooth([(-25, 0, 0.3), (-29, -40), (-23, -62, 0.3), (23, -62, 0.3), (29, -40), (25, 0, 0.3)]), "#f3f8ff", 5)
    for i in range(9):
        d.flat(oval(-16 + i % 3 * 16, -12 - i // 3 * 15, 5.4), ("coral", "teal", "marigold", "plum", "rose")[i % 5])
    d.form(box(-25, -80, 50, 22, 9), "coral", 4)
    d.stamp(oval(0, 0, 2.6), "white", [(-12, -72), (0, -74), (12, -72)])
    d.point("spout", 0, -80)


def decoration(d):
    """A little sugar fox for the top of a cake."""
    for s in (-1, 1):
        d.form(polygon([(s * 6, -58, 4), (s * 24, -84, 5), (s * 28, -48, 5)]), "fox", 3)
    d.form(smooth([(-20, 0, 0.3), (-18, -26), (18, -26), (20, 0, 0.3)]), "fox", 4)
    d.form(oval(0, -44, 29, 23), "fox", 4)
    d.flat(smooth([(-24, -40), (0, -46), (24, -40), (14, -24), (0, -21), (-14, -24)]), "white")
    for s in (-1, 1):
        d.flat(oval(s * 11, -46, 3.2, 4), "ink")
    d.flat(oval(0, -36, 3.6, 3), "ink")


# Tools

def sieve(d):
    d.line(line((28, -26), (84, -34)), "wood", 11)
    d.form(smooth([(-44, -34, 0.2), (32, -34, 0.2), (22, -8), (-34, -8)]), "stone", 4)
    for x in (-30, -16, -2, 12):
        d.line(line((x, -30), (x + 2, -10)), "pearl", 3)
    d.form(box(-48, -40, 84, 11, 5), "pearl", 2)


def stirrer(d):
    d.line(line((0, -4), (0.1, -84)), "wood", 10)
    d.form(smooth([(-17, -84), (-14, -122), (0, -132), (14, -122), (17, -84), (0, -74)]), "coral", 4)


def whisk(d):
    d.form(box(-7, -52, 14, 52, 7), "teal", 3)
    for r in (22, 13, 4):
        d.path(smooth([(0, -52, 0), (-r, -92), (0, -124), (r, -92)]), None, "stone", 4)


# Things that guests bring

def pet_box(is_open):
    """A blue travelling box for pets. If it is open, its front lies on the ground."""
    def draw(d):
        d.line(line((-34, -148), (-30, -176), (30, -176), (34, -148)), shade("ocean", 0.3), 10)
        d.form(box(-104, -152, 208, 152, 24), "ocean", 8)
        if is_open:
            inside = box(-84, -134, 168, 122, 16)
            d.path(inside, down("#2f5d96", "#5a94cf"))
            with d.inside(inside):
                d.form(smooth([(-84, -26), (0, -36), (84, -26), (84, 0), (-84, 0)]), "butter", 4)
        else:
            d.form(box(-84, -134, 168, 122, 16), "sky", 6)
            for x in (-46, -15, 15, 46):
                d.line(line((x, -116), (x + 0.1, -66)), "#2f5d96", 9)
            with d.placed(0, -36, scale=0.8):
                paw(d, "white")
    return draw


def bag_open(d):
    """A new bag for droppings, with two handles. A picture on it shows what it is for."""
    for s in (-1, 1):
        d.line(smooth([(s * 8, -54), (s * 10, -78), (s * 26, -78), (s * 29, -58)], closed=False), "forest", 6)
    d.form(smooth([(-34, -62, 0.3), (-14, -54), (14, -54), (34, -62, 0.3), (32, -14), (18, 0, 0.4), (-18, 0, 0.4), (-32, -14)]), "leaf", 5)
    d.line(smooth([(-34, -62), (-14, -54), (14, -54), (34, -62)], closed=False), light("leaf", 0.5), 6)
    heap_mark(d)


def bag_tied(d):
    for s in (-1, 1):
        d.form(smooth([(0, -58), (s * 22, -82, 0.4), (s * 30, -66)]), "leaf", 3)
    d.form(smooth([(-10, -58, 0.3), (10, -58, 0.3), (32, -36), (28, -8), (0, 0), (-28, -8), (-32, -36)]), "leaf", 5)
    d.form(box(-12, -64, 24, 10, 5), "forest", 2)
    heap_mark(d)


def heap_mark(d):
    d.flat(oval(0, -25, 21, 17), "white")
    for y, rx in ((-17, 13), (-24, 9.5), (-31, 5.5)):
        d.flat(oval(0, y, rx, 5), "walnut")
    for s in (-1, 1):
        d.flat(oval(s * 4, -21, 1.7, 2.2), "white")


def basket_front(d):
    d.form(smooth([(-86, -120, 0.2), (86, -120, 0.2), (76, -2, 0.4), (-76, -2, 0.4)]), "oak", 7)
    for j in range(4):
        for i in range(7):
            x = -66 + i * 22 + (j % 2) * 8
            d.line(line((x - 7, -100 + j * 26), (x + 7, -100 + j * 26 + 0.1)), shade("oak", 0.2), 7)


def basket_open(d):
    """An open basket. Its lid with a checked lining leans at the back."""
    lid = box(-90, -206, 180, 96, 20)
    d.form(lid, "coral", 6)
    lining = box(-76, -194, 152, 90, 12)
    d.form(lining, "cream", 3, glint=0)
    with d.inside(lining):
        for x in range(-66, 80, 38):
            d.line(line((x, -196), (x + 0.1, -100)), "rose", 15, 0.5)
        for y in (-178, -140):
            d.line(line((-80, y), (80, y + 0.1)), "rose", 15, 0.5)
    d.form(box(-86, -132, 172, 36, 10), "#7a4a4a", 3, glint=0)


def basket(look):
    """A laundry basket in which somebody may hide. `look` tells where the eyes look."""
    def draw(d):
        d.room(-108, -176, 216, 178)
        basket_front(d)
        lid = -140 if look is None else -166
        if look is not None:
            d.path(box(-80, -158, 160, 40, 10), down("#5c3440", "#7a4a4a"))
            for s in (-1, 1):
                if look == "shut":
                    d.line(line((s * 26 - 11, -138), (s * 26, -133), (s * 26 + 11, -138)), "white", 5)
                    continue
                d.flat(oval(s * 26, -138, 13, 14), "white")
                d.flat(oval(s * 26 + look * 5, -137, 6.5, 8), "ink")
        d.form(box(-94, lid, 188, 24, 11), "coral", 5)
        d.form(oval(0, lid - 4, 15, 10), "butter", 3)
    return draw


PICTURES = {"BasketOpen": basket_open, "BasketFront": basket_front, "Counter": counter, "CakeTable": cake_table, "CakeStand": stand, "Oven": oven, "WallShelf": tray, "Bowl": bowl, "BowlFront": bowl_front, "Flour": flour, "CakeMold": cake_mold, "CakeMoldFront": cake_mold_front,
            "Batter": batter(84), "CupBatter": batter(37), "CookieMold": cookie_mold, "BigCake": big_cake, "Sprinkles": sprinkles, "CakeDecoration": decoration, "CakeSieve": sieve, "CakeStirrer": stirrer,
            "CakeWhisk": whisk, "PetBoxOpen": pet_box(True), "PetBoxShut": pet_box(False), "PoopBag": bag_open, "PoopBagTied": bag_tied,
            "CupBlue": cup("ocean"), "CupBlueBack": cup_back("ocean"), "CupGreen": cup("leaf"), "CupGreenBack": cup_back("leaf"),
            "BasketPeep": basket(0), "BasketPeepLeft": basket(-1), "BasketPeepRight": basket(1), "BasketBlink": basket("shut")}
PICTURES |= {f"OvenFire{i + 1}": fire(i) for i in range(4)}
PICTURES |= {"CakeRises4": rising(84)(3)} | {f"CupcakeRises{i + 1}": rising(37)(i) for i in range(4)}
PICTURES |= {f"Icing{i + 1}": icing(colour) for i, colour in enumerate(CREAMS)} | {f"PastryBag{i + 1}": pastry_bag(colour) for i, colour in enumerate(CREAMS)}
PICTURES |= {"DrawerInside": drawer_inside(96, 88)} | {name: picture for tone in TONES for name, picture in frames(f"Drawer{tone.capitalize()}", 4, drawer(tone)).items()}
PICTURES |= {f"Candy{i + 1}": candy(i) for i in range(4)}

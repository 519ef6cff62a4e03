"""Dishes that are made from two kinds of food."""
from colours import light, shade
from food.parts import (bowl, broccoli, bun, crust, cubes, fried_egg, frill, heap, leaves, mushroom, noodles, oven_dish, spots,
                        steam, tomato_slice, wedge)
from shapes import box, line, oval, polygon, smooth, star


def in_bowl(colour, base, height, toppings, loops=False, sign=None):
    """A heap of food in a bowl, with something on top."""
    def draw(d):
        def content(d):
            if loops:
                noodles(d, base, height)
            else:
                heap(base, height)(d)
            toppings(d)
        bowl(d, colour, content, sign)
    return draw


def in_oven_dish(colour, toppings, lid="butter"):
    def draw(d):
        def content(d):
            toppings(d)
            crust(d, lid)
        oven_dish(d, colour, content)
    return draw


def on_toast(toppings):
    """A slice of bread that lies flat, with something on it."""
    def draw(d):
        d.form(smooth([(-42, -10, 0.5), (-36, -19), (0, -22), (36, -19), (42, -10, 0.5), (40, -1, 0.5), (-40, -1, 0.5)]), "wood", 3)
        d.form(smooth([(-37, -12, 0.5), (-32, -18), (0, -20), (32, -18), (37, -12, 0.5), (0, -7)]), "#ffe6b3", 1)
        toppings(d)
    return draw


def burger(filling, under=0):
    """A burger. `filling` draws what is between the halves of the roll, from y = -15 up to about -31."""
    def draw(d):
        d.form(smooth([(-37, -16, 0.3), (37, -16, 0.3), (33, -2), (0, 0), (-33, -2)]), "oak", 3)
        filling(d)
        bun(d, 0, -31 + under, 38)
    return draw


def pancake(colour, toppings, count=3):
    """A stack of pancakes with something on top."""
    def draw(d):
        for i in range(count):
            d.form(smooth([(-40 + i * 2, -6 - i * 9), (0, -12 - i * 9), (40 - i * 2, -6 - i * 9), (36, -i * 9), (0, 1 - i * 9), (-36, -i * 9)]),
                   colour if i % 2 == 0 else light(colour, 0.2), 2.5)
        toppings(d, -10 - count * 9 + 9)
    return draw


def rolled(filling):
    """A rolled-up wrap, whose right end is open."""
    def draw(d):
        filling(d)
        d.form(smooth([(-42, -26), (-38, -36), (26, -40, 0.5), (36, -20), (28, -1, 0.5), (-38, -4), (-45, -14)]), "sand", 5)
        d.line(line((-34, -10), (-4, -24), (26, -30)), shade("sand", 0.16), 3)
        spots(d, ((-22, -26), (4, -32), (12, -12)), 3.6, (shade("sand", 0.14),), 0.6)
    return draw


def taco(filling):
    def draw(d):
        filling(d)
        d.form(smooth([(-42, -6, 0.3), (-38, -26), (-20, -40), (0, -42), (20, -40), (38, -26), (42, -6, 0.3), (0, 0)]), "marigold", 4)
        d.stamp(oval(0, 0, 2.6, 2), shade("marigold", 0.16), [(-20, -18), (0, -28), (18, -16), (-4, -10)])
    return draw


def balls(colours, extra=None):
    """Six balls in a pile."""
    def draw(d):
        for i, (x, y) in enumerate(((-27, -13), (0, -13), (27, -13), (-14, -33), (14, -33), (0, -52))):
            colour = colours[i % len(colours)]
            d.form(oval(x, y, 14.5, 13.5), colour, 3.5)
            d.flat(oval(x - 4, y - 5, 3.4, 2.4), light(colour, 0.4))
            if extra:
                extra(d, x, y)
    return draw


def stuffed_caps(d):
    for x, y in ((-24, 0), (24, 0), (0, -17)):
        with d.placed(x, y):
            d.form(smooth([(-22, -15, 0.4), (22, -15, 0.4), (14, -3), (0, 0), (-14, -3)]), "wood", 3)
            d.form(smooth([(-21, -15), (-10, -24), (2, -26), (13, -23), (21, -15), (0, -10)]), "butter", 2)
            broccoli(d, 0, -17, 0.34)


def lettuce_wraps(d):
    for x, turn in ((-20, -14), (20, 14)):
        with d.placed(x, 0, turn=turn):
            mushroom(d, 0, -22, 0.62)
            spots(d, ((-9, -33), (9, -34)), 5, ("marigold", "tangerine"))
            d.form(smooth([(-19, -34, 0.4), (0, -26), (19, -34, 0.4), (20, -14), (0, 0), (-20, -14)]), "leaf", 3)
            d.line(line((0, -4), (0.2, -24)), light("leaf", 0.5), 2.4)


def pizza(d):
    """A whole pizza, seen at a slant from above."""
    d.form(oval(0, -22, 47, 22), "wood", 4)
    d.form(oval(0, -24, 40, 17.5), "butter", 2)
    for x, y in ((-22, -28), (4, -34), (24, -24), (-4, -18)):
        tomato_slice(d, x, y, 7.5, 0.6)
    leaves(d, ((-8, -26, 60), (14, -14, -40), (14, -30, 20)), 9, "forest")


def quiche(d):
    front, above = wedge(70, 30, 14)
    d.form(above, "#ffe08e", 1)
    d.form(front, "butter", 3)
    spots(d, ((-20, -16), (2, -20), (20, -14), (-8, -8)), 5, ("forest", "leaf"))
    mushroom(d, -2, -34, 0.42)
    d.form(polygon([(-36, -7, 2), (36, -7, 2), (34, 0, 4), (-34, 0, 4)]), "wood", 2)
    d.form(box(-38, -32, 8, 30, 4), "wood", 2)


def omelet(d):
    d.form(smooth([(-46, -6, 0.4), (-36, -26), (-8, -34), (22, -32), (42, -20), (47, -6, 0.4), (0, 0)]), "butter", 4)
    leaves(d, ((-24, -5, -60), (-8, -4, -20), (8, -4, 30), (24, -5, 60)), 13, "forest")
    d.form(smooth([(-46, -6, 0.4), (-36, -26), (-8, -34), (22, -32), (42, -20), (47, -6, 0.4), (24, -14), (0, -11), (-24, -14)]), "#ffe58e", 3)
    tomato_slice(d, 0, -27, 7)


def naan(d):
    d.form(smooth([(-48, -8), (-34, -24), (-4, -28), (30, -23), (50, -10), (34, 0), (0, 1), (-34, 0)]), "oak", 3)
    for x, y in ((-24, -15), (-2, -20), (20, -14), (-4, -8)):
        d.form(oval(x, y, 10, 5.6), "plum", 1.2)
        d.flat(oval(x, y - 0.6, 7.4, 3.6), "cream")


def murtabak(d):
    """A folded pancake, cut into two squares that show their filling."""
    for x in (-22, 22):
        d.form(box(x - 21, -34, 42, 34, 5), "oak", 3.5)
        d.flat(box(x - 21, -20, 42, 8), "butter")
        spots(d, ((x - 12, -16), (x, -16), (x + 12, -16)), 3, ("leaf", "cherry"))
        d.stamp(oval(0, 0, 4, 2), shade("oak", 0.14), [(x - 8, -28), (x + 8, -7)])


def curry_bread(d):
    d.form(smooth([(-42, -12), (-32, -32), (0, -40), (32, -32), (42, -12), (30, 0), (-30, 0)]), "wood", 5)
    d.form(smooth([(-16, -22), (0, -30), (17, -23), (14, -11), (0, -7), (-14, -11)]), "marigold", 1.5)
    cubes(d, ((-6, -14), (7, -16)), 8, "tangerine")
    d.stamp(oval(0, 0, 2, 1.4), "sand", [(-30, -18), (-22, -28), (26, -26), (31, -14), (0, -35)])


def poached_eggs(d):
    """Eggs in a pan of tomato sauce."""
    for s in (-1, 1):
        d.form(box(s * 49 - 9, -21, 18, 8, 4), "slate", 1.5)
    d.form(oval(0, -22, 45, 12), "slate", 2)
    d.flat(oval(0, -22, 40, 9.5), "cherry")
    fried_egg(d, -16, -20, 0.62)
    fried_egg(d, 17, -22, 0.62)
    leaves(d, ((0, -14, 70), (-2, -27, -30)), 8)
    d.form(smooth([(-45, -21, 0), (0, -9), (45, -21, 0), (36, -3), (20, 0, 0.4), (-20, 0, 0.4), (-36, -3)]), "slate", 4)
    d.point("fireproof", 0, -10)


def steamed_tomatoes(d):
    """Tomatoes in a bamboo steamer."""
    for x, y in ((-19, -24), (19, -24), (0, -28)):
        d.form(oval(x, y, 14, 13), "cherry", 3)
        d.flat(star(x, y - 10, 7, 2.6, 6, r=0.6), "forest")
    steam(d, 0, -44)
    d.form(box(-42, -25, 84, 25, 6), "oak", 4)
    for y in (-20, -5):
        d.line(line((-40, y), (40, y + 0.1)), shade("oak", 0.2), 2.4)
    for x in (-24, 0, 24):
        d.line(line((x, -20), (x + 0.1, -5)), light("oak", 0.3), 3)
    d.point("fireproof", 0, -12)


def salad_greens(d):
    leaves(d, ((-24, -28, -50), (24, -28, 50), (-12, -32, -22), (13, -32, 24), (0, -32, 0)), 23, "leaf")
    tomato_slice(d, -12, -40, 7.5, 0.8)
    tomato_slice(d, 14, -38, 7.5, 0.8)
    spots(d, ((1, -47), (-24, -35), (26, -34)), 4, ("butter", "marigold"))


def egg_halves(d):
    for x, y in ((-15, -45), (13, -47), (0, -37)):
        d.form(oval(x, y, 9.5, 7.5), "white", 1.5, glint=0)
        d.flat(oval(x, y, 4.6, 3.6), "marigold")
    leaves(d, ((-26, -34, -30), (26, -34, 30)), 11)


PICTURES = {
    "BreadWithFriedEgg": on_toast(lambda d: fried_egg(d, 0, -15, 1.15)),
    "BroccoliCheeseStuffedMushroomCaps": stuffed_caps,
    "BroccoliWithCheeseCasserole": in_oven_dish("teal", lambda d: [broccoli(d, x, -24, 0.62) for x in (-24, 0, 24)]),
    "BrownRiceWithMushroom": in_bowl("walnut", "#d9b083", 20, lambda d: [mushroom(d, x, y, 0.5) for x, y in ((-15, -38), (15, -38), (0, -44))]),
    "Burrito": rolled(lambda d: spots(d, ((30, -32), (37, -22), (32, -10), (41, -14), (39, -30)), 6, ("white", "cherry", "leaf", "butter"))),
    "CauliflowerBroccoliBalls": balls(("#f2d9a0", "leaf")),
    "CauliflowerCheeseOcenDish": in_oven_dish("coral", lambda d: [broccoli(d, x, -24, 0.62, "white", "leaf") for x in (-24, 0, 24)]),
    "CauliflowerStampot": in_bowl("sky", "#ffeeb8", 26, lambda d: (leaves(d, ((-18, -38, -30), (16, -38, 30), (0, -46, 0)), 10, "forest"),
                                                                   d.form(oval(0, -42, 10, 4), "wood", 1))),
    "FriedRice": in_bowl("cherry", "#ffe3a0", 24, lambda d: (fried_egg(d, 0, -47, 0.7), spots(
        d, ((-20, -38), (20, -38), (-8, -35), (10, -34)), 3.6, ("leaf", "tangerine")))),
    "MacAndCheese": in_bowl("ocean", "marigold", 22, lambda d: [
        d.line(line((x - 6, y), (x, y - 7), (x + 6, y)), "butter", 5.4) for x, y in ((-18, -35), (0, -44), (18, -35), (-8, -38), (9, -36))]),
    "Murtabak": murtabak, "MushroomSpinachQuiche": quiche,
    "PastaBolognese": in_bowl("leaf", "butter", 20, lambda d: (d.form(smooth([(-20, -42), (-8, -52), (8, -53), (21, -42), (10, -36), (-8, -37)]),
                                                                      "cherry", 2), leaves(d, ((0, -46, 20),), 10)), True),
    "Pizza": pizza,
    "PotatoAndEggSalad": in_bowl("lilac", "sand", 18, egg_halves),
    "PotatoSpinachPancakes": pancake("marigold", lambda d, y: leaves(d, ((-5, y, -50), (5, y, 50), (0, y, 0)), 14, "forest")),
    "RoundBreadSandwich": burger(lambda d: (d.form(frill(-40, 40, -25, 11, 5), "leaf", 2), [tomato_slice(d, x, -27, 13, 0.32) for x in (-18, 18)])),
    "ShiitakeMushroomLettuceWraps": lettuce_wraps,
    "SpaghettiWithTofuMeatballs": in_bowl("tangerine", "butter", 20, lambda d: spots(d, ((-15, -44), (14, -45), (0, -52)), 8.5, ("wood",), 1), True),
    "SpanishPoachedEggsInTomatoSauce": poached_eggs, "SpinachOmelet": omelet,
    "SpinachPasta": in_bowl("blush", "#cfe08a", 22, lambda d: leaves(d, ((-14, -40, -40), (14, -40, 40), (0, -44, 0)), 13, "forest"), True),
    "TofuBurger": burger(lambda d: (d.form(box(-35, -29, 70, 12, 5), "cream", 3, glint=0), d.form(frill(-40, 40, -29, 8, 5), "leaf", 2)), -3),
    "TofuCurry": in_bowl("plum", "marigold", 16, lambda d: (cubes(d, ((-14, -38), (13, -38), (0, -42)), 12),
                                                            leaves(d, ((-26, -33, -30), (26, -33, 30)), 9))),
    "TofuTacos": taco(lambda d: (leaves(d, ((-26, -30, -40), (0, -40, 0), (26, -30, 40)), 18), cubes(d, ((-14, -40), (14, -40)), 12))),
    "VeggieSalad": in_bowl("oak", "leaf", 12, salad_greens), "SteamedTomatoes": steamed_tomatoes, "EggplantNaan": naan,
    "TofuToast": on_toast(lambda d: (cubes(d, ((-21, -13), (0, -12), (21, -13)), 15), leaves(d, ((-10, -22, -30), (11, -22, 30)), 9))),
    "EggplantPancake": pancake("lilac", lambda d, y: (d.form(oval(0, y + 2, 15, 5), "plum", 1.5), d.flat(oval(0, y + 1, 11, 3.2), "cream"))),
    "CurryBread": curry_bread,
    "Meatballs": balls(("wood",), lambda d, x, y: d.line(line((x - 6, y + 2), (x + 5, y + 3)), "cherry", 4)),
}

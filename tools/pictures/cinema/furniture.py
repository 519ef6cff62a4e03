"""The cinema's organ, and a box of popcorn as large as a chest, in which somebody may hide."""
from colours import light, shade
from playable.fun import keyboard, sheet_music
from shapes import box, line, oval, polygon, smooth, star
from world.hiding import chest_pictures


def organ(d):
    """Golden pipes behind a case of red lacquer."""
    for i, high in enumerate((278, 294, 310, 326, 326, 310, 294, 278)):
        x = (i - 3.5) * 36
        d.form(box(x - 15, -high, 30, high - 200, (15, 15, 3, 3)), "butter", 5)
        d.form(polygon([(x - 6, 20 - high, 2), (x + 6, 20 - high, 2), (x, 34 - high, 4)]), shade("marigold", 0.4), 0)
    d.contact(0, 0, 166, 8)
    d.form(box(-150, -232, 300, 232, 8), "cherry", 7)
    d.form(box(-162, -246, 324, 20, 8), "marigold", 3)
    for s in (-1, 1):
        d.form(box(s * 140 - 13, -226, 26, 226, 8), "marigold", 3)
        d.form(star(s * 94, -194, 18, 9, r=2), "butter", 2)
    d.form(smooth([(-110, -78, 0.1), (110, -78, 0.1), (112, -40), (60, -24), (0, -34), (-60, -24), (-112, -40)]), shade("cherry", 0.3), 4)
    d.stamp(oval(0, 0, 6), "butter", [(x, -60) for x in range(-90, 91, 30)])
    d.form(box(-164, -158, 328, 66, 8), shade("cherry", 0.25), 4)
    keyboard(d)
    sheet_music(d)


def carton(d):
    outline = polygon([(-112, -98, 4), (112, -98, 4), (100, 0, 8), (-100, 0, 8)])
    d.form(outline, "cream", 7)
    with d.inside(outline):
        for i in range(-2, 3):
            d.flat(polygon([(i * 50 - 14, -100), (i * 50 + 14, -100), (i * 45 + 12, 2), (i * 45 - 12, 2)]), "cherry")
    d.form(oval(0, -48, 38, 32), "butter", 4)
    d.form(star(0, -48, 22, 11, r=3), "cherry", 2)


def popcorn(d, lift):
    """The popcorn. Somebody who hides below it lifts it by `lift` pixels."""
    d.form(smooth([(-116, -96 - lift, 0.2), (-100, -132 - lift), (-56, -158 - lift), (0, -170 - lift), (56, -158 - lift), (100, -132 - lift), (116, -96 - lift, 0.2)]),
           light("butter", 0.35), 6)
    puffs(d, ((-92, -112), (-58, -112), (-22, -110), (16, -112), (52, -110), (90, -112), (-72, -140), (-36, -144), (2, -142), (40, -146), (74, -138),
              (-20, -170), (22, -170)), lift)


def puffs(d, places, lift=0):
    for i, (x, y) in enumerate(places):
        for dx, dy, r in ((-9, 4, 14), (10, 3, 14), (0, -9, 15)):
            d.form(oval(x + dx, y + dy - lift, r), ("#fff6da", "#ffeeba")[i % 2], 4, glint=0.1)
        d.line(line((x - 4, y - 1 - lift), (x, y + 4 - lift), (x + 5, y - lift)), "marigold", 3)


def popcorn_behind(d):
    """The rear part of the popcorn box, behind a friend who sits in it."""
    d.contact(0, 0, 122, 8)
    popcorn(d, 0)
    d.point("inside", 0, -34)


def popcorn_before(d):
    carton(d)
    puffs(d, [(x, -100 - (x // 30) % 2 * 4) for x in range(-90, 91, 30)])


CHEST = chest_pictures("cherry", carton, popcorn) | {"ChestOpen": popcorn_behind, "ChestFront": popcorn_before}
PICTURES = {"Organ": organ, **{f"Popcorn{name}": draw for name, draw in CHEST.items()}}

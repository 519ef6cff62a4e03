"""The fronts of the shops: each has its own colours and its own roof over the window. The sign of the hub map hangs at
the point "sign", and the door stands at the point "door". The pivot is where the front meets the floor."""
from colours import shade
from drawing import down
from home.parts import gleams
from shapes import box, heart, line, oval, polygon, smooth, star

WIDE, HIGH = 740, 560


def cloth(colours, points=7):
    """A striped awning."""
    def draw(d):
        step = (WIDE + 40) / points
        for i in range(points):
            x = -WIDE / 2 - 20 + i * step
            d.form(polygon([(x + step * 0.1, -HIGH + 60), (x + step * 0.9, -HIGH + 60), (x + step, -HIGH + 140), (x + step, -HIGH + 172, 22), (x, -HIGH + 172, 22), (x, -HIGH + 140)]),
                   colours[i % 2], 4, glint=0.15)
    return draw


def bulbs(colour):
    """A band of light bulbs, as over a theatre."""
    def draw(d):
        d.form(box(-WIDE / 2 - 24, -HIGH + 64, WIDE + 48, 84, 18), colour, 6)
        for i in range(13):
            d.flat(oval(-WIDE / 2 + 10 + i * 60, -HIGH + 106, 14), ("#fff6cf", "butter")[i % 2])
    return draw


def wave(colour, second):
    """A soft wave of two colours."""
    def draw(d):
        for dy, tint in ((22, second), (0, colour)):
            low = [(x, -HIGH + 140 + dy + (18 if i % 2 else -10)) for i, x in enumerate(range(380, -400, -95))]
            d.form(smooth([(-390, -HIGH + 62, 0.2), (390, -HIGH + 62, 0.2)] + low), tint, 4)
    return draw


def front(wall, frame, roof, goods):
    def draw(d):
        d.contact(0, 0, 370, 12)
        d.form(box(-WIDE / 2, -HIGH + 30, WIDE, HIGH - 30, (24, 24, 4, 4)), wall, 8)
        d.form(box(-WIDE / 2 - 8, -40, WIDE + 16, 40, 6), frame, 5)
        glass = box(-WIDE / 2 + 36, -372, 380, 306, 18)
        d.path(glass, down("#fff8e2", "#ffeabf"))
        with d.inside(glass):
            goods(d, -WIDE / 2 + 226)
        gleams(d, glass, -300, -372, 150, 0.3)
        d.path(glass, None, frame, 14)
        opening = box(96, -396, 230, 396, (24, 24, 0, 0))
        d.path(opening, down(shade(wall, 0.45), shade(wall, 0.3)))
        d.path(opening, None, frame, 12)
        roof(d)
        d.point("sign", 0, -HIGH - 10)
        d.point("door", 211, 0)
    return draw


def shelf(d, x, y):
    d.form(box(x - 170, y, 340, 14, 5), "oak", 3)


def toys(d, x):
    shelf(d, x, -84)
    shelf(d, x, -220)
    d.form(oval(x - 120, -126, 40), "cherry", 6)
    d.form(box(x - 60, -156, 70, 70, 10), "ocean", 5)
    d.form(star(x - 25, -120, 24, 12, 5, r=3), "butter", 2)
    d.form(polygon([(x + 40, -86, 6), (x + 130, -86, 6), (x + 85, -176, 10)]), "leaf", 5)
    for i, colour in enumerate(("coral", "marigold", "teal", "plum")):
        d.form(box(x - 140 + i * 74, -268, 50, 48, 8), colour, 4)


def clothes(d, x):
    d.line(line((x - 160, -320), (x + 160, -319.9)), "slate", 9)
    for i, colour in enumerate(("coral", "sky", "butter", "lilac")):
        cx = x - 120 + i * 80
        d.line(line((cx, -318), (cx + 0.1, -290)), "slate", 5)
        d.form(polygon([(cx - 22, -290, 8), (cx + 22, -290, 8), (cx + 34, -130 + (i % 2) * 30, 10), (cx - 34, -130 + (i % 2) * 30, 10)]), colour, 5)


def salon(d, x):
    d.form(oval(x, -210, 92, 112), "white", 8, glint=0)
    d.path(oval(x, -210, 74, 94), down("#d5f0fb", "#a9dcf2"))
    shelf(d, x, -84)
    for i, colour in enumerate(("rose", "teal", "butter")):
        d.form(box(x - 150 + i * 36, -130, 26, 46, (10, 10, 4, 4)), colour, 3)
        d.form(box(x + 66 + i * 36, -130, 26, 46, (10, 10, 4, 4)), colour, 3)


def pets(d, x):
    shelf(d, x, -84)
    for s, colour in ((-1, "oak"), (1, "coral")):
        d.form(smooth([(x + s * 84 - 70, -84), (x + s * 84 - 62, -116), (x + s * 84, -108), (x + s * 84 + 62, -116), (x + s * 84 + 70, -84)]), colour, 5)
    d.line(line((x, -370), (x + 0.1, -300)), "slate", 5)
    d.path(box(x - 46, -300, 92, 110, (46, 46, 8, 8)), None, "butter-", 7)


def films(d, x):
    for i, (colour, shape) in enumerate((("sky", star(0, 0, 44, 20, 5, r=5)), ("blush", heart(0, 0, 74)))):
        with d.placed(x - 88 + i * 176, -220):
            d.form(box(-72, -110, 144, 220, 10), colour, 5)
            d.form(shape, ("butter", "cherry")[i], 4)


def games(d, x):
    d.flat(box(x - 200, -380, 400, 330), "navy")
    for i, colour in enumerate(("butter", "coral", "mint", "sky", "rose", "leaf", "marigold")):
        d.flat(box(x - 150 + (i * 47) % 290, -330 + (i * 83) % 230, 44, 44, 6), colour)


def playground(d, x):
    d.line(smooth([(x - 130, -290), (x - 40, -250), (x + 40, -130), (x + 150, -90)], closed=False), "coral", 40)
    d.line(line((x - 130, -290), (x - 129.9, -60)), "ocean", 16)
    d.line(line((x - 60, -240), (x - 59.9, -60)), "ocean", 16)
    d.stamp(oval(0, 0, 17), "butter", [(x + 20 + i * 32, -74 - (i % 2) * 8) for i in range(5)])


FRONTS = {
    "ToyStore": front("#ffd27a", "cherry", cloth(("cherry", "cream")), toys),
    "ClothesStore": front("#bfe6dd", "teal", wave("raspberry", "blush"), clothes),
    "HairSalon": front("#d9c8f2", "plum", wave("teal", "mint"), salon),
    "PetStore": front("#cdeaa8", "forest", cloth(("tangerine", "cream")), pets),
    "Cinema": front("#a8456f", "marigold", bulbs("cherry"), films),
    "Arcade": front("#6a58b8", "teal", bulbs("navy"), games),
    "PlayGround": front("#8fd8f0", "ocean", cloth(("leaf", "butter")), playground),
}


PICTURES = {f"Front{name}": draw for name, draw in FRONTS.items()}

"""Stands for goods: half a melon, a loaf with shelves, a tooth for toothbrushes, an apple with toy balls, and cartons with eyes."""
from functools import partial

from colours import light, shade
from drawing import down, glow
from home.parts import gleams, leaf, top
from shapes import box, flower, heart, line, oval, polygon, smooth, star
from supermarket.building import face


def arch(half, high, low=0):
    """Returns the outline of the upper half of a round object, such as a melon."""
    return smooth([(-half, low, 0), (-half * 0.985, -high * 0.3), (-half * 0.8, -high * 0.68), (-half * 0.42, -high * 0.94), (0, -high),
                   (half * 0.42, -high * 0.94), (half * 0.8, -high * 0.68), (half * 0.985, -high * 0.3), (half, low, 0)])


def melon(d):
    """Half a melon with three shelves, 6.4 units wide and 4.6 high."""
    d.contact(0, 0, 330, 12)
    rind = arch(320, 462)
    d.form(rind, "#3f9f5b", 12)
    with d.inside(rind):
        for x in (-250, -130, 0, 130, 250):
            d.line(smooth([(x * 1.3, 0), (x * 1.06, -240), (x * 0.5, -470)], closed=False), "#2f7f4c", 18, 0.5)
    d.path(arch(290, 424), "#e8f6cf")
    flesh = arch(272, 400)
    d.path(flesh, down("#ff8f86", "#ff6f70"))
    with d.inside(flesh):
        d.path(oval(-70, -300, 190, 120), glow("#ffc0a8", 0.55))
        for x, y in ((-228, -70), (-196, -190), (-120, -300), (120, -300), (196, -190), (228, -70), (0, -340), (-70, -226), (76, -226), (-120, -92), (124, -92), (0, -100)):
            with d.placed(x, y, turn=x * 0.16):
                d.form(smooth([(0, -13, 0.4), (8, 3), (0, 11), (-8, 3)]), "#5b3244", 2)
    for name, half, y in (("shelf1", 168, -270), ("shelf2", 240, -156), ("shelf3", 268, -40)):
        d.flat(box(-half, y + 12, half * 2, 16, 6), "#a5323f", 0.25)
        top(d, -half - 8, y - 8, half * 2 + 16, "#8fd06c", 12, 8)
        d.point(name, 0, y - 1)
    d.form(box(-330, -22, 660, 24, 10), "#d9a869", 4)


def worm(step):
    """A worm in the melon's rind. `step` 0 is inside, and 3 is fully out. The pivot is the middle of its hole."""
    def draw(d):
        d.room(-60, -96, 120, 130)
        hole = oval(0, 0, 33, 30)
        d.flat(oval(0, 0, 38, 35), "#2f7f4c")
        d.flat(hole, "#3b2140")
        if not step:
            for s in (-1, 1):
                d.flat(oval(s * 9, 3, 5), "white")
                d.flat(oval(s * 9, 4, 2.6), "ink")
            return
        with d.inside(smooth([(-60, -120, 0), (60, -120, 0), (60, 0, 0), (33, 0), (24, 22), (0, 30), (-24, 22), (-33, 0), (-60, 0, 0)])):
            with d.placed(0, 70 - step * 30):
                for y in (44, 22):
                    d.form(oval(0, y, 21, 18), "#f9b1c0", 4)
                d.form(oval(0, -8, 26), "#f9b1c0", 5)
                face(d, 0, -8, 0.85)
                d.form(box(-19, -42, 38, 10, 5), "plum", 2)
                d.form(box(-13, -58, 26, 18, 5), "plum", 2)
    return draw


def loaf(d):
    """A loaf of bread as a shelf for bread and cakes, 3.8 units wide and 4.4 high."""
    d.contact(0, 0, 196, 10)
    d.form(box(-172, -320, 344, 320, 18), "#f7d79c", 9)
    crust = smooth([(-176, -290), (-204, -340), (-170, -398), (-96, -420), (0, -428), (96, -420), (170, -398), (204, -340), (176, -290), (0, -300)])
    d.form(crust, "#d68f49", 11)
    with d.inside(crust):
        for x in (-116, -38, 40, 118):
            d.path(smooth([(x - 12, -394), (x + 26, -404), (x + 10, -336), (x - 24, -330)]), "#f9dca6", opacity=0.9)
    inside = box(-142, -286, 284, 262, 16)
    d.path(inside, down("#9c5f3c", "#c98a57"))
    d.path(oval(0, -266, 120, 40), glow("#ffe9a8", 0.75))
    for name, y in (("shelf1", -196), ("shelf2", -112), ("shelf3", -28)):
        d.form(box(-146, y, 292, 13, 5), "#ffe6b5", 2)
        d.point(name, 0, y + 3)
    for x in (-100, 0, 100):
        d.form(heart(x, -12, 20), "cherry", 2)


def tooth(d):
    """A smiling tooth with three holes for toothbrushes, at the points "hole1" to "hole3"."""
    d.contact(0, 0, 82, 7)
    d.form(smooth([(-92, -150), (-64, -190), (-22, -184), (0, -176), (22, -184), (64, -190), (92, -150), (84, -70), (60, 0, 0.3), (28, -4, 0.3), (0, -44), (-28, -4, 0.3), (-60, 0, 0.3), (-84, -70)]),
           "white", 8, glint=0)
    for i, x in enumerate((-48, 0, 48)):
        d.flat(oval(x, -174, 17, 6), "#9db4d2")
        d.point(f"hole{i + 1}", x, -168)
    face(d, 0, -108, 1.6)


def tooth_front(d):
    """The tooth's front, which hides the toothbrushes' handles."""
    d.form(smooth([(-92, -148, 0.3), (-70, -170, 0.2), (0, -169), (70, -170, 0.2), (92, -148, 0.3), (86, -78), (0, -62), (-86, -78)]), "white", 5, glint=0)
    face(d, 0, -108, 1.6)


def gum_apple(d, balls=True):
    """A glass apple full of toy balls, on a stand with a chute. 4.4 units high."""
    d.contact(0, 0, 112, 9)
    d.form(smooth([(-108, 0, 0.2), (-92, -64), (-74, -128, 0.3), (74, -128, 0.3), (92, -64), (108, 0, 0.2)]), "cherry", 9)
    d.flat(box(-40, -62, 80, 52, 14), "#7d2233")
    d.form(box(-50, -18, 100, 16, 7), "butter", 3)
    d.form(oval(0, -94, 20), "butter", 4)
    d.line(line((0, -94), (36, -78)), "marigold-", 13)
    d.line(line((0, -95), (36, -80)), "marigold", 9)
    d.form(oval(42, -78, 14), "sky", 3)
    d.line(line((2, -396), (8, -446)), "walnut", 13)
    leaf(d, 8, -416, 80, 66, "leaf")
    glass = smooth([(0, -400), (60, -418), (136, -372), (152, -270), (112, -162), (54, -122), (0, -130), (-54, -122), (-112, -162), (-152, -270), (-136, -372), (-60, -418)])
    d.path(glass, down("#ffe0dc", "#ffc9c6"))
    with d.inside(glass):
        colours = ("butter", "sky", "rose", "leaf", "lilac", "tangerine", "mint")
        for row in range(5 if balls else 0):
            for k in range(7):
                x, y = -158 + k * 54 + (27 if row % 2 else 0), -150 - row * 42
                d.form(oval(x, y, 27), colours[(k * 3 + row * 2) % 7], 5)
                d.flat(box(x - 27, y - 2.5, 54, 5, 2), "white", 0.7)
        d.path(glass, ("white"), opacity=0.12)
        d.line(smooth([(-118, -340), (-130, -270), (-110, -200)], closed=False), "white", 17, 0.75)
    d.path(glass, None, "cherry", 13)


def cartons(eyes, wide_open=False):
    """A pile of three cartons. Somebody looks out of the lowest."""
    def draw(d):
        d.contact(0, 0, 146, 9)
        if not wide_open:
            d.form(box(-64, -254, 130, 92, 6), "#dfae74", 5)
            d.flat(box(-8, -254, 20, 92), "#f3d6a6")
            d.form(heart(34, -200, 26), "cherry", 2)
        d.form(box(-138, -166, 276, 166, 8), "#d29d62", 8)
        d.flat(box(-138, -166, 276, 14, 5), "#e9c08c")
        if wide_open:
            d.flat(box(-122, -160, 244, 40, 4), "#6a4234")
            for s in (-1, 1):
                d.form(polygon([(s * 138, -164, 3), (s * 184, -216, 5), (s * 70, -222, 5), (s * 44, -164, 3)]), "#e9c08c", 4)
            d.form(box(-138, -140, 276, 140, 8), "#d29d62", 8)
        else:
            d.form(box(-70, -108, 140, 52, 24), "#4b2b3c", 3, glint=0)
            for s in (-1, 1):
                if eyes is None:
                    d.line(line((s * 26 - 11, -80), (s * 26, -75), (s * 26 + 11, -80)), "#ffe9b8", 4)
                else:
                    d.flat(oval(s * 26, -82, 14), "white")
                    d.flat(oval(s * 26 + eyes * 6, -80, 7), "ink")
        d.form(star(-100, -34, 18, r=2), "butter", 2)
        d.form(star(100, -34, 18, r=2), "butter", 2)
    return draw


def carton_front(d):
    d.form(box(-138, -140, 276, 140, 8), "#d29d62", 8)
    d.form(star(-100, -34, 18, r=2), "butter", 2)
    d.form(star(100, -34, 18, r=2), "butter", 2)
    face(d, 0, -70, 1.7)


def cake_table(d):
    """A round table like a biscuit on a stick of sugar, with a seat on each side."""
    d.contact(0, 0, 74, 7)
    d.form(box(-60, -20, 120, 20, 10), "rose", 4)
    d.form(box(-15, -140, 30, 128, 8), "white", 4, glint=0)
    with d.inside(box(-15, -140, 30, 128, 8)):
        for y in range(-150, 10, 34):
            d.line(line((-20, y + 18), (20, y)), "cherry", 12)
    d.form(box(-142, -154, 284, 22, 11), "#c98145", 4)
    d.form(oval(0, -154, 142, 13), "#e9ad6c", 2)
    d.stamp(oval(0, 0, 10, 3), "#7a4630", [(-90, -156), (-36, -150), (24, -158), (84, -152), (-4, -162)])
    d.point("top", 0, -152)


def rack(d):
    """A rack for newspapers and books, made of biscuit sticks. 2.6 units wide."""
    d.contact(0, 0, 130, 8)
    for x in (-112, 112):
        d.form(box(x - 10, -196, 20, 196, 9), "#e8b476", 4)
        d.form(oval(x, -200, 17), "cherry", 4)
    for name, y in (("shelf1", -118), ("shelf2", -22)):
        d.form(box(-118, y, 236, 15, 6), "#f0c388", 3)
        d.line(line((-112, y - 34), (112, y - 33.9)), "#e8b476", 7)
        d.point(name, 0, y + 2)


def bucket(d, flowers=True):
    """A green bucket for flowers, with handles like ears."""
    for i, (x, y, colour) in enumerate(((-52, -206, "rose"), (44, -214, "butter"), (-4, -238, "white"), (-78, -164, "lilac"), (76, -168, "coral"), (18, -180, "rose"), (-28, -172, "butter")) if flowers else ()):
        d.line(line((x * 0.5, -110), (x * 0.8, y * 0.7), (x, y)), "forest", 5)
        leaf(d, x * 0.7, y * 0.72, 34, x * 0.5 + 30 * (-1) ** i, "leaf", vein=False)
        d.form(flower(x, y, 25, 6, 0.35), colour, 4)
        d.form(oval(x, y, 9), "marigold" if colour != "butter" else "tangerine", 2)
    for s in (-1, 1):
        d.path(oval(s * 66, -92, 16), None, "#3f9f5b", 8)
    d.contact(0, 0, 62, 6)
    d.form(smooth([(-74, -124, 0), (74, -124, 0), (56, -4, 0.3), (0, 2), (-56, -4, 0.3)], pull=0.8), "#7cc653", 7)
    d.form(box(-79, -132, 158, 17, 8), "#b5dc5a", 3)
    face(d, 0, -66, 1.4)
    d.point("top", 0, -124)


PICTURES = {"Melon": melon, "Loaf": loaf, "Tooth": tooth, "ToothFront": tooth_front, "GumApple": gum_apple, "GumAppleEmpty": partial(gum_apple, balls=False), "CakeTable": cake_table, "Rack": rack,
            "Bucket": bucket, "BucketEmpty": partial(bucket, flowers=False), "Carton": cartons(0), "CartonLeft": cartons(-1), "CartonRight": cartons(1), "CartonAsleep": cartons(None), "CartonOpen": cartons(0, True),
            "CartonFront": carton_front}
PICTURES |= {f"Worm{step + 1}": worm(step) for step in range(4)}

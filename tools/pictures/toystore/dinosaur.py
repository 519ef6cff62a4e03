"""The big toy dinosaur and its controls. The pivot is between its feet."""
from colours import light, shade
from shapes import box, line, oval, polygon, smooth, star

SKIN, BELLY, SPIKES = "leaf", "#fff0b8", "tangerine"


def dinosaur(jaw=0, nod=0, arm=0, hop=0, lean=0, glad=False, snack=0):
    """The dinosaur. `jaw` opens its mouth. `snack` tells how much of a biscuit is left."""
    def draw(d):
        d.room(-190, -412, 390, 420)
        d.contact(10, 0, 130, 12)
        with d.placed(0, -hop, lean):
            d.form(smooth([(60, -120), (120, -92), (168, -58), (196, -74), (186, -26), (130, -8), (50, -20)]), SKIN, 7)
            for x, y, turn in ((92, -236, 42), (116, -192, 62), (124, -146, 80), (140, -100, 48), (178, -76, 20)):
                with d.placed(x, y, turn):
                    d.form(polygon([(-19, 8, 4), (19, 8, 4), (0, -27, 5)]), SPIKES, 3)
            d.form(smooth([(0, -268), (70, -254), (112, -176), (112, -84), (66, -24), (0, -14), (-62, -28), (-88, -92), (-68, -180), (-48, -250)]), SKIN, 10)
            d.flat(smooth([(-18, -220), (26, -180), (34, -96), (0, -34), (-50, -42), (-76, -92), (-58, -172)]), BELLY)
            for y in (-168, -128, -88):
                d.line(line((-60, y), (-22, y + 7), (20, y)), shade(BELLY, 0.16), 4)
            for x in (-52, 58):
                d.form(smooth([(x - 38, -4, 0.4), (x - 34, -46), (x, -62), (x + 34, -46), (x + 36, -4, 0.4)]), light(SKIN, 0.08), 6)
                d.stamp(oval(0, 0, 8, 7), "white", [(x - 24, -8), (x - 4, -7), (x + 16, -8)])
            with d.placed(10, -258, nod):
                for x, y, turn in ((26, -126, 6), (62, -100, 38), (80, -62, 62)):
                    with d.placed(x, y, turn):
                        d.form(polygon([(-18, 8, 4), (18, 8, 4), (0, -24, 5)]), SPIKES, 3)
                if jaw:
                    with d.placed(-8, -20, -jaw * 26):
                        d.form(smooth([(30, -22), (-40, -16), (-112, -20), (-122, 2), (-60, 22), (30, 20)]), shade(SKIN, 0.06), 5)
                        d.flat(smooth([(10, -24), (-50, -20), (-104, -20), (-80, 0), (-20, 6)]), "raspberry")
                d.flat(smooth([(20, -50), (-100, -44), (-60, -6 + jaw * 26), (24, 0)]), "#7c2f58" if jaw else SKIN)
                d.form(smooth([(0, -136), (58, -122), (82, -66), (58, -6), (0, -18 if jaw else 2), (-70, -22 if jaw else 0), (-132, -26), (-146, -58), (-112, -84), (-62, -94), (-44, -124)]),
                       SKIN, 8)
                if jaw:
                    d.stamp(polygon([(-8, 0, 1), (8, 0, 1), (0, 15, 2)]), "white", [(-118, -27), (-92, -24), (-66, -22)])
                else:
                    d.line(smooth([(-134, -34), (-90, -24), (-44, -28), (-22, -42)], closed=False), shade(SKIN, 0.42), 5)
                d.flat(oval(-126, -64, 5, 4), shade(SKIN, 0.42))
                if glad:
                    d.line(line((-46, -84), (-30, -98), (-14, -84)), "ink", 7)
                else:
                    d.flat(oval(-30, -88, 16, 19), "white")
                    d.flat(oval(-33, -87, 10, 13), "ink")
                    d.flat(oval(-37, -93, 4), "white")
                d.flat(oval(-22, -52, 13, 8), "coral", 0.55)
                if snack:
                    with d.inside(box(-180, -80, 10 + 56 * snack, 100)):
                        d.form(star(-134, -18, 28, 17, 5, r=6), "oak", 3)
            with d.placed(-44, -176, arm):
                d.form(smooth([(-4, -18), (-44, -8), (-62, 14), (-46, 26), (-8, 16)]), light(SKIN, 0.1), 4)
                d.stamp(oval(0, 0, 5), "white", [(-60, 12), (-57, 22), (-47, 27)])
    return draw


def console(d):
    d.contact(0, 0, 76, 7)
    d.form(box(-16, -70, 32, 70, 4), "slate", 4)
    d.form(smooth([(-76, -66, 0.2), (-66, -118, 0.3), (66, -118, 0.3), (76, -66, 0.2)]), "lilac", 6)
    d.flat(smooth([(-66, -74, 0.2), (-59, -110, 0.3), (59, -110, 0.3), (66, -74, 0.2)]), light("lilac", 0.4))
    d.flat(oval(34, -92, 16, 7), "plum")


def button(lit):
    def draw(d):
        d.room(-34, -26, 68, 36)
        if lit:
            d.flat(oval(0, -7, 33, 19), "#fff09a", 0.6)
        d.form(oval(0, 0, 26, 10), "slate", 2)
        d.form(smooth([(-21, -1), (-19, -8 if lit else -15), (0, -12 if lit else -21), (19, -8 if lit else -15), (21, -1), (0, 6)]), "#ffe15c" if lit else "cherry", 3)
    return draw


def lever(d):
    d.line(line((0, 0), (0, -48)), "slate", 9)
    d.form(oval(0, -54, 15), "teal", 3)


POSES = {
    "Dinosaur": [{}],
    "DinosaurRoar": [{"nod": 6, "arm": 10}, {"nod": 12, "jaw": 0.5, "arm": 24}, {"nod": 14, "jaw": 1, "arm": 38, "lean": 2}, {"nod": 11, "jaw": 0.9, "arm": 30, "lean": 1}],
    "DinosaurDance": [{"lean": -5, "arm": 30, "glad": True}, {"hop": 12, "arm": 50, "glad": True, "nod": 4}, {"lean": 5, "arm": 30, "glad": True}, {"hop": 12, "arm": 10, "glad": True, "nod": -4}],
    "DinosaurMunch": [{"jaw": 0.8, "snack": 1, "nod": 4}, {"snack": 0.8, "nod": -2, "glad": True}, {"jaw": 0.7, "snack": 0.6, "nod": 3}, {"snack": 0.4, "nod": -2, "glad": True},
                      {"jaw": 0.5, "nod": 2}, {"glad": True, "arm": 20}],
}

PICTURES = {"DinosaurConsole": console, "ButtonOff": button(False), "ButtonOn": button(True), "Lever": lever}
for name, poses in POSES.items():
    PICTURES |= {f"{name}{i + 1}": dinosaur(**pose) for i, pose in enumerate(poses)}
MIDDLE = set()

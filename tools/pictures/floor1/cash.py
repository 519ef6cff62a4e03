"""The cash machine: a pig with a screen as its face. Coins come out of its belly."""
from colours import light, shade
from drawing import down
from shapes import box, line, oval, polygon, star

PINK, DEEP = "#ff9fb0", "#e06a86"
SCREEN = box(-64, -52, 128, 104, 22)


def back(d):
    """The inside of the cash machine, behind the coins."""
    d.contact(0, 0, 104, 9)
    d.flat(box(-86, -150, 172, 120, 12), shade(DEEP, 0.45))


def front(d):
    """The cash machine's front. Coins can be seen and taken in its opening, from 0.55 to 1.05 units above the floor."""
    for s in (-1, 1):
        d.form(polygon([(s * 34, -322, 8), (s * 96, -350, 14), (s * 84, -276, 8)]), DEEP, 4)
        d.form(box(s * 58 - 24, -22, 48, 22, (4, 4, 10, 10)), DEEP, 4)
    d.form(box(-100, -330, 200, 224, (56, 56, 6, 6)), PINK, 9)
    d.form(box(-100, -56, 200, 44, (6, 6, 22, 22)), PINK, 7)
    for s in (-1, 1):
        d.form(box(s * 80 - 20, -112, 40, 62, 3), PINK, 4)
    d.path(box(-62, -106, 124, 52, 12), None, "butter", 9)
    d.form(box(-78, -304, 156, 132, 30), light(PINK, 0.5), 5)
    d.form(oval(0, -140, 46, 25), "#ff8ba0", 4)
    for s in (-1, 1):
        d.flat(oval(s * 16, -140, 7, 11), shade(DEEP, 0.3))
        d.flat(oval(s * 78, -150, 11, 7), "coral", 0.6)


def face(eyes, mouth, glow="#2f7f9f", extra=None):
    """A face on the machine's screen."""
    def draw(d):
        d.path(SCREEN, down(glow, shade(glow, 0.25)))
        with d.inside(SCREEN):
            d.path(polygon([(-64, -52), (-20, -52), (-58, 52), (-100, 52)]), "white", opacity=0.12)
            if extra:
                extra(d)
            eyes(d)
            mouth(d)
        d.path(SCREEN, None, "white", 6)
    return draw


def open_eyes(d):
    for s in (-1, 1):
        d.flat(oval(s * 27, -10, 9, 13), "white")


def shut_eyes(d):
    for s in (-1, 1):
        d.line(line((s * 27 - 12, -8), (s * 27, -16), (s * 27 + 12, -8)), "white", 6)


def sad_eyes(lean):
    def draw(d):
        for s in (-1, 1):
            d.flat(oval(s * 27 + lean, -6, 8, 11), "white")
            d.line(line((s * 38 + lean, -26), (s * 16 + lean, -32)), "white", 5)
    return draw


def smile(d):
    d.line(line((-18, 18), (0, 30), (18, 18)), "white", 6)


def pout(lean):
    def draw(d):
        d.line(line((-15 + lean, 31), (lean, 20), (15 + lean, 31)), "white", 6)
    return draw


def counting(step):
    """The screen while the machine pays: coins rain down, and then an arrow points at the coins below the screen."""
    def draw(d):
        d.path(SCREEN, down("#3f8fd2", "#2c5f9f"))
        with d.inside(SCREEN):
            if step < 9:
                for i, x in enumerate((-40, -13, 14, 41)):
                    y = -90 + (step * 24 + i * 37) % 170
                    d.form(oval(x, y, 14), "butter", 3)
                    d.flat(star(x, y, 8, 4, r=1), "marigold")
            else:
                y = 4 if step % 2 else -6
                d.form(polygon([(-16, y - 34, 5), (16, y - 34, 5), (16, y, 2), (38, y, 6), (0, y + 38, 6), (-38, y, 6), (-16, y, 2)]), "butter", 4)
        d.path(SCREEN, None, "white", 6)
    return draw


def nothing(step):
    """The sad face on the screen when there is no money. It shakes its head."""
    lean = (0, -9, -14, -9, 0, 9, 14, 9)[step]
    return face(sad_eyes(lean), pout(lean), "#8a6fb0")


PICTURES = {
    "Atm": back, "AtmFront": front, "AtmFace1": face(open_eyes, smile), "AtmFace2": face(shut_eyes, smile),
} | {f"AtmCount{i + 1}": counting(i) for i in range(11)} | {f"AtmEmpty{i + 1}": nothing(i) for i in range(8)}
MIDDLE = {name for name in PICTURES if name not in ("Atm", "AtmFront")}

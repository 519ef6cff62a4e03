"""A fair in the evening: distant tents, a caterpillar train above them, the plaza, and chains of coloured lamps."""
import math

from colours import mix, shade
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth

BRIGHT = ("raspberry", "marigold", "teal", "ocean", "tangerine", "plum")


def sky(*colours):
    def draw(d):
        d.path(box(-250, -1300, 500, 1300), down(*colours))
    return draw


def tent(d, x, y, width, high, colour, haze):
    """A striped roof on a low wall. `haze`, from 0 to 1, makes the tent paler, as if it were far away."""
    far = "#f3b6cf"
    a, b = mix(colour, far, haze), mix("#fff4e4", far, haze * 0.8)
    half = width / 2
    d.flat(box(x - half * 0.86, y - high * 0.42, width * 0.86, high * 0.44), b)
    for i in range(4):
        d.flat(box(x - half * 0.86 + i * width * 0.215, y - high * 0.42, width * 0.108, high * 0.44), a)
    roof = smooth([(x, y - high, 0.1), (x + half * 0.38, y - high * 0.62), (x + half, y - high * 0.4, 0.2), (x - half, y - high * 0.4, 0.2), (x - half * 0.38, y - high * 0.62)])
    d.flat(roof, b)
    with d.inside(roof):
        for i in range(-2, 3):
            d.flat(polygon([(x, y - high), (x + (i * 0.4 - 0.1) * width * 0.62, y - high * 0.36), (x + (i * 0.4 + 0.1) * width * 0.62, y - high * 0.36)]), a)
    d.line(line((x, y - high), (x, y - high - 30)), a, 5)
    d.flat(polygon([(x, y - high - 34), (x + 36, y - high - 22), (x, y - high - 10)], 3), a)


def tents(d):
    """A row of tents, 20 units wide, which is repeated side by side."""
    d.sides = (-1002, 2004)
    with d.inside(box(-1020, -560, 2040, 580)):
        hills = [(-1300 + i * 250, -(150, 220, 170, 250, 190, 230, 180, 210)[i % 8]) for i in range(12)]
        d.path(smooth([(-1300, 40, 0), *hills, (1500, 40, 0)]), down("#d99bd0", "#eab0cf", "#f7cbd0"))
        for i, (x, width, high) in enumerate(((-880, 250, 300), (-610, 190, 230), (-330, 280, 350), (-60, 200, 250), (210, 260, 310), (500, 200, 260), (760, 270, 340))):
            tent(d, x, -90, width, high, BRIGHT[i % 6], 0.62)
        for i, (x, width, high) in enumerate(((-750, 220, 210), (-470, 250, 240), (-180, 210, 200), (90, 240, 230), (360, 230, 215), (640, 240, 230), (900, 180, 200))):
            tent(d, x, -20, width, high, BRIGHT[(i + 3) % 6], 0.4)
        d.path(box(-1020, -60, 2040, 80), down(("#8f6fc0", 0), ("#8f6fc0", 0.35)))


def railway(d):
    """The train's track, high above the tents. 20 units wide; repeated side by side. The pivot is on the rail."""
    d.sides = (-1002, 2004)
    with d.inside(box(-1020, -30, 2040, 560)):
        for x in range(-1000, 1001, 250):
            d.line(line((x, 10), (x, 520)), "#c08ad0", 13)
            for s in (-1, 1):
                d.line(line((x, 90), (x + s * 66, 12)), "#c08ad0", 8)
        d.flat(box(-1030, -2, 2060, 15), "#fbe3ee")
        d.flat(box(-1030, 13, 2060, 9), "#a874c4")


def train(d):
    """A caterpillar train with passengers. It runs to the right."""
    for i in range(5):
        x = -260 + i * 104
        colour = ("leaf", "teal")[i % 2]
        d.form(oval(x, -42, 60, 42), colour, 6)
        for wheel in (-24, 24):
            d.form(oval(x + wheel, -8, 12), "marigold", 3)
        fur = ("rose", "butter", "sky", "honeybear", "lilac")[i]
        for s in (-1, 1):
            d.flat(oval(x + s * 17, -112, 9), fur)
        d.form(oval(x, -92, 25, 23), fur, 3)
        for s in (-1, 1):
            d.flat(oval(x + s * 9, -94, 3.4, 4.4), "ink")
        d.form(smooth([(x - 40, -72), (x, -62), (x + 40, -72), (x + 46, -44), (x, -30), (x - 46, -44)]), colour, 4)
    d.form(oval(276, -66, 66, 62), "leaf", 8)
    for x in (250, 296):
        d.line(line((x, -120), (x + 8, -146), (x + 20, -158)), "forest", 6)
        d.form(oval(x + 21, -160, 10), "marigold", 2)
    for x in (274, 312):
        d.flat(oval(x, -76, 7, 10), "ink")
        d.flat(oval(x - 2, -80, 3), "white")
    d.flat(oval(258, -54, 13, 9), "coral", 0.6)
    d.line(line((276, -44), (296, -34), (316, -46)), "ink", 5)


def plaza(d):
    """The ground of checked stones, which are smaller towards the back. 20 units wide; repeated side by side."""
    d.sides = (-1002, 2004)
    with d.inside(box(-1020, -215, 2040, 230)):
        d.path(box(-1020, -215, 2040, 230), down("#f6cfd6", "#fbe0cf", "#ffecd2"))
        rows = (-215, -186, -150, -106, -54, 15)
        for j in range(5):
            top, low = rows[j], rows[j + 1]
            for i in range(-11, 11):
                if (i + j) % 2 == 0:
                    d.flat(polygon([(i * 100 + 3, top + 2), (i * 100 + 97, top + 2), (i * 100 + 97, low - 2), (i * 100 + 3, low - 2)], 9), ("#f0b4cb", "#c9b2ea")[j % 2], 0.5)
        d.flat(box(-1020, -215, 2040, 8), "white", 0.6)
    for x, j, colour in ((-850, 3, "butter"), (-450, 3, "rose"), (-150, 2, "butter"), (150, 4, "lilac"), (350, 3, "butter"), (750, 3, "rose"), (850, 4, "butter")):
        y, tips = (rows[j] + rows[j + 1]) / 2, [(i * math.pi / 5, 15 if i % 2 else 32) for i in range(10)]
        # Stars in the pavement.
        d.flat(polygon([(x + r * math.sin(a), y - r * 0.5 * math.cos(a)) for a, r in tips], 4), colour, 0.7)


def lamps(lit):
    """A chain of lamps to hang between two poles, 10 units wide. The pivot is on its upper edge."""
    def draw(d):
        chain = [(-500 + i * 50, 20 + 92 * (1 - ((i - 10) / 10) ** 2)) for i in range(21)]
        d.line(smooth(chain, closed=False), "#7a5aa0", 5)
        for i, (x, y) in enumerate(chain[1:-1]):
            colour = ("#ff86a8", "#ffd45e", "#6fe0cf", "#8fc6ff", "#ffa466")[i % 5]
            if lit:
                d.path(oval(x, y + 22, 44), glow(colour, 0.75))
            d.flat(box(x - 6, y - 2, 12, 12, 3), "#7a5aa0")
            d.form(oval(x, y + 22, 14, 17), mix(colour, "white", 0.45) if lit else colour, 3)
            d.gleam(oval(x - 5, y + 16, 4, 5), 0.8)
    return draw


def bench(d):
    """A bench in the shape of a caterpillar."""
    d.contact(0, 2, 180, 10)
    for i in range(4):
        x = -126 + i * 76
        d.form(box(x - 10, -34, 20, 34, (4, 4, 10, 10)), "tangerine", 3)
        d.form(oval(x, -56, 50, 36), ("teal", "leaf")[i % 2], 6)
    d.form(box(-160, -92, 270, 18, 9), "butter", 4)
    d.form(oval(162, -96, 52, 50), "leaf", 7)
    for x in (146, 178):
        d.line(line((x, -140), (x + 4, -160), (x + 12, -168)), "forest", 5)
        d.form(oval(x + 13, -170, 8), "raspberry", 2)
        d.flat(oval(x + 3, -104, 6, 8), "ink")
        d.flat(oval(x + 1, -107, 2.4), "white")
    d.line(line((154, -80), (166, -72), (178, -81)), "ink", 4)


def lantern(lit):
    """A street lamp like a lollipop. It shines at night."""
    def draw(d):
        d.contact(0, 2, 44, 8)
        d.form(box(-9, -360, 18, 360, 8), "white", 4, glint=0)
        d.form(box(-28, -26, 56, 26, (10, 10, 4, 4)), "raspberry", 4)
        if lit:
            d.path(oval(0, -414, 150), glow("#ffd98a", 0.6))
        d.form(oval(0, -414, 66), "#fff2b0" if lit else "#ffd4de", 7)
        curl = [(math.cos(a * 0.6) * (4 + a * 3.5), -414 + math.sin(a * 0.6) * (4 + a * 3.5)) for a in range(16)]
        d.line(smooth(curl, closed=False), "#ff8d5c" if lit else "raspberry", 12)
        d.gleam(oval(-24, -440, 14, 10), 0.6)
    return draw


def rabbit(step):
    """A rabbit that comes out of a top hat. `step` 0 is only the hat, and 3 shows most of the rabbit."""
    def draw(d):
        d.room(-62, -204, 124, 206)
        d.contact(0, 0, 60, 8)
        d.form(oval(0, -78, 60, 10), "plum", 3)
        d.flat(oval(0, -79, 40, 6), "#47284f")
        up = (0, 22, 44, 66)[step]
        if up:
            with d.inside(box(-38, -220, 76, 141)):
                d.form(box(-23, -50 - up, 46, 90, 12), "white", 3)
                for s in (-1, 1):
                    d.form(smooth([(s * 6, -70 - up), (s * 8, -104 - up), (s * 19, -114 - up), (s * 25, -90 - up), (s * 22, -62 - up)]), "white", 3)
                d.form(oval(0, -50 - up, 33, 31), "white", 4)
                for s in (-1, 1):
                    d.flat(oval(s * 13, -54 - up, 4, 5.5), "ink")
                    d.flat(oval(s * 21, -42 - up, 6, 4), "rose", 0.7)
                d.flat(oval(0, -45 - up, 5, 3.6), "raspberry")
        d.form(box(-40, -78, 80, 72, (4, 4, 12, 12)), "plum", 6)
        d.flat(box(-40, -74, 80, 15), "raspberry")
    return draw


PICTURES = {"Sky": sky("#7f78dc", "#c49be6", "#f8b9d2", "#ffd9ae"), "SkyNight": sky("#201f57", "#41358a", "#7c4f9f", "#c0749f"), "Tents": tents, "Railway": railway,
            "Train": train, "Plaza": plaza, "Lamps": lamps(False), "LampsNight": lamps(True), "Bench": bench, "Lollipop": lantern(False),
            "LollipopOn": lantern(True), "Rabbit1": rabbit(0), "Rabbit2": rabbit(1), "Rabbit3": rabbit(2), "Rabbit4": rabbit(3)}

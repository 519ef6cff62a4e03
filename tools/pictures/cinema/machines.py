"""Projector, popcorn and sugar machines, ticket machine, statue and seats. Their pivot is where they stand."""
import math

from cinema.building import BRASS, GOLD, WINE
from colours import light
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth, star

MIDDLE = {"Rotor1", "Rotor2", "Rotor3", "Rotor4"}


def projector(d):
    """The projector, which faces left. Its own reel turns at the point "reel". The reel with the film goes to the point
    "film"."""
    d.contact(0, 0, 110, 9)
    for x, lean in ((-60, -26), (60, 26), (0, 0)):
        d.line(line((x * 0.4, -78), (x + lean, -6)), "walnut", 15)
        d.form(oval(x + lean, -6, 13, 7), GOLD, 2)
    d.form(box(-74, -92, 148, 22, 8), GOLD, 4)
    for s in (-1, 1):
        d.line(line((s * 24, -150), (s * 62, -222)), BRASS, 16)
    d.form(box(-92, -178, 196, 92, 20), "#2f8f90", 8)
    d.form(box(-92, -112, 196, 14, 2), GOLD, 2)
    d.form(box(-140, -158, 56, 44, 8), GOLD, 5)
    d.form(box(-162, -166, 26, 60, 8), "slate", 4)
    d.path(oval(-162, -136, 8, 25), down("#fffbe2", "#ffe08a"))
    d.point("reel", -62, -226)
    d.point("film", 62, -226)


def next_knob(d):
    d.form(oval(0, 0, 25), "marigold", 4)
    d.form(polygon([(-8, -12, 3), (13, 0, 3), (-8, 12, 3)]), "cream", 1)


def stop_knob(d):
    d.form(oval(0, 0, 25), "cherry", 4)
    d.form(box(-9, -9, 18, 18, 4), "cream", 1)


def reel_shelf(d):
    """Two boards for film reels."""
    d.contact(0, 0, 120, 8)
    d.form(box(-118, -232, 236, 232, 12), "#8a4d38", 7)
    for y in (-222, -112):
        d.flat(box(-104, y, 208, 98, 6), "#4f2a36")
        d.form(box(-108, y + 94, 216, 14, 4), GOLD, 3)


# --- The popcorn popper

def popper(d):
    """The back of the popcorn wagon: a glass cabinet whose floor is 1.7 units above the ground."""
    d.contact(0, 0, 170, 12)
    d.flat(box(-150, -382, 300, 226, 14), "#6f2b3f")
    d.path(box(-138, -372, 276, 212, 10), down("#ffe9b0", "#f5b968"))
    d.path(oval(0, -330, 120, 60), glow("#fffbe2", 0.8))
    d.line(line((0, -376), (0.1, -340)), "slate", 9)
    d.form(smooth([(-46, -344, 0.3), (46, -344, 0.3), (38, -296), (0, -286), (-38, -296)]), "stone", 5)
    d.form(box(-50, -350, 100, 12, 6), "pearl", 2)


def popper_front(d):
    """The parts of the wagon in front of the popcorn: frame, glass, roof and body."""
    for s in (-1, 1):
        d.form(box(s * 146 - 10, -384, 20, 232, 6), GOLD, 4)
    for i in range(6):
        x = -174 + i * 58
        d.form(smooth([(x, -440, 0), (x + 58, -440, 0), (x + 58, -384, 0), (x + 29, -362), (x, -384, 0)]), ("cherry", "cream")[i % 2], 4, glint=0.1)
    d.form(box(-180, -452, 360, 26, 12), GOLD, 4)
    d.form(star(0, -468, 34, 16, 5, r=4), "butter", 4)
    body = box(-158, -158, 316, 112, 12)
    d.form(body, "cherry", 8)
    d.form(box(-166, -166, 332, 18, 7), GOLD, 4)
    d.form(oval(-40, -100, 34), "butter", 4)
    for x, y in ((-52, -104), (-32, -112), (-38, -90)):
        d.form(smooth([(x - 12, y), (x - 6, y - 11), (x + 5, y - 11), (x + 12, y - 1), (x + 5, y + 9), (x - 7, y + 8)]), "#fff6d6", 2)
    for s in (-1, 1):
        d.form(oval(s * 96, -38, 38), GOLD, 5)
        d.flat(oval(s * 96, -38, 27), "#8e2a3c")
        for i in range(4):
            a = math.radians(i * 45)
            d.line(line((s * 96 - math.cos(a) * 26, -38 - math.sin(a) * 26), (s * 96 + math.cos(a) * 26, -38 + math.sin(a) * 26)), GOLD, 5)
        d.form(oval(s * 96, -38, 8), "butter", 2)


def heap(d):
    """Popcorn that fills the cabinet."""
    d.form(smooth([(-136, 0, 0), (-130, -30), (-70, -52), (0, -60), (70, -50), (130, -28), (136, 0, 0)]), "#f7dc92", 4)
    for i in range(34):
        x = -122 + (i * 53) % 246
        y = -6 - (i * 29) % 46 * (1 - abs(x) / 190)
        d.form(smooth([(x - 11, y), (x - 6, y - 10), (x + 4, y - 11), (x + 12, y - 2), (x + 6, y + 8), (x - 5, y + 8)]), ("#fff3c4", "#ffe9a6")[i % 2], 2)


def lever(angle, lamp):
    """The popper's lever, in front of the wagon's body. The pivot is where it turns."""
    def draw(d):
        d.form(box(-22, -26, 44, 52, 12), "slate", 4)
        with d.placed(0, 0, angle):
            d.line(line((0, 0), (0.1, -58)), "pearl", 10)
            d.form(oval(0, -64, 17), lamp, 4)
            d.gleam(oval(-5, -70, 4), 0.7)
        d.room(-80, -84, 160, 168)
    return draw


def flap(step):
    """The low glass door in front of the popcorn. `step` 0 is shut, and 4 is folded down."""
    def draw(d):
        high = 36 * math.cos(math.radians(step * 22.5)) + 6
        low = 26 * math.sin(math.radians(step * 22.5))
        area = box(-134, -high, 268, high + low * 0.4, 6)
        d.path(area, "white", opacity=0.34)
        d.path(area, None, GOLD, 7)
        d.form(box(-22, -high - 6, 44, 12, 6), "butter", 2)
        d.room(-140, -68, 280, 82)
    return draw


# --- The snack counter

def counter(colour):
    """A counter, 3.2 units wide and 1.5 high. Machines stand on it."""
    def draw(d):
        d.contact(0, 0, 165, 9)
        d.form(box(-160, -144, 320, 144, 8), colour, 8)
        for x in (-106, 0, 106):
            d.flat(box(x - 42, -120, 84, 94, 42), light(colour, 0.16))
            d.path(box(x - 42, -120, 84, 94, 42), None, GOLD, 4)
        d.form(box(-164, -18, 328, 18, 5), BRASS, 3)
        d.form(box(-168, -160, 336, 22, 8), "cream", 4)
    return draw


def popcorn_machine(d):
    """A machine for the counter: a glass ball full of popcorn above the spot for the bucket."""
    d.form(box(-82, -306, 164, 306, 16), "#d84456", 8)
    d.path(box(-62, -126, 124, 118, 12), down("#5d2440", "#7c3350"))
    d.form(box(-70, -14, 140, 14, 5), GOLD, 3)
    d.form(box(-30, -146, 60, 26, 8), GOLD, 3)
    ball = oval(0, -262, 88, 78)
    d.path(ball, down("#fff4d0", "#ffdf9a"))
    with d.inside(ball):
        for i in range(40):
            x, y = -84 + (i * 37) % 170, -250 + (i * 23) % 74
            d.form(smooth([(x - 12, y), (x - 6, y - 11), (x + 5, y - 11), (x + 13, y - 1), (x + 6, y + 9), (x - 6, y + 9)]), ("#fff3c4", "#ffe39a")[i % 2], 2)
    d.line(line((-60, -292), (-44, -314), (-20, -326)), "white", 9, 0.8)
    d.path(ball, None, "white", 5, 0.5)
    d.form(box(-44, -354, 88, 22, 10), GOLD, 4)
    d.form(oval(0, -362, 11), "cherry", 3)


def button(colour, sign, lit=False):
    """A button that shines while its machine runs. The pivot is its middle."""
    def draw(d):
        if lit:
            d.flat(oval(0, 1, 36), "#fff09a", 0.8)
        d.form(oval(0, 3, 31), "butter" if lit else "slate", 3)
        d.form(oval(0, 0, 26), colour, 5)
        sign(d)
    return draw


def on_sign(d):
    d.line(smooth([(-8, -7), (-11, 2), (0, 11), (11, 2), (8, -7)], closed=False), "cream", 5)
    d.line(line((0, -12), (0.1, -1)), "cream", 5)


def corn_sign(d):
    d.form(smooth([(-14, 2), (-9, -11), (3, -14), (14, -4), (9, 10), (-7, 11)]), "#fff6d6", 2)


def candy_machine(step):
    """The candyfloss machine: a round tub of glass and tin. It shakes a little from one `step` to the next."""
    def draw(d):
        x = (0, 1.6, -1.6)[step]
        d.form(box(-70, -42, 140, 42, 10), "#56b9b4", 6)
        d.form(box(-78, -10, 156, 10, 4), GOLD, 2)
        with d.placed(x, 0):
            d.form(smooth([(-112, -96, 0.2), (112, -96, 0.2), (92, -46, 0.4), (-92, -46, 0.4)]), "rose", 7)
            d.form(oval(0, -98, 114, 25), "pearl", 4)
            d.flat(oval(0, -97, 100, 18), "#a8708e")
    return draw


def candy_front(d):
    """The front half of the machine's glass."""
    glass = smooth([(-112, -98, 0), (-60, -80), (0, -74), (60, -80), (112, -98, 0), (118, -172, 0), (60, -154), (0, -150), (-60, -154), (-118, -172, 0)])
    d.path(glass, "#ffe6f2", opacity=0.26)
    d.line(smooth([(-118, -172), (-60, -154), (0, -150), (60, -154), (118, -172)], closed=False), "white", 5, 0.7)
    d.line(line((-92, -150), (-88, -108)), "white", 7, 0.6)


def rotor(step):
    def draw(d):
        d.form(oval(0, 0, 26, 9), GOLD, 3)
        for i in range(4):
            a = math.radians(i * 90 + step * 22.5)
            d.flat(oval(math.cos(a) * 16, math.sin(a) * 5 - 1, 4.4, 2.4), "cherry")
    return draw


def candy_sign(d):
    """A sign shaped like candyfloss, which stands behind the machine."""
    d.line(line((0, 0), (0.1, -210)), "cream", 12)
    for x, y, r in ((-34, -236, 44), (34, -236, 44), (0, -276, 52), (0, -222, 46)):
        d.form(oval(x, y, r), "rose", 6)
    for x, y in ((-20, -280), (22, -240), (-30, -228)):
        d.line(line((x - 14, y), (x, y - 11), (x + 14, y)), light("rose", 0.55), 5, 0.8)


# --- The entrance

def ticket_machine(d):
    """The ticket machine. Its slot is at the point "slot", and tickets come out below it."""
    d.contact(0, 0, 82, 8)
    d.form(box(-74, -306, 148, 306, (70, 70, 8, 8)), "#2f8f90", 8)
    d.path(box(-74, -306, 148, 306, (70, 70, 8, 8)), None, GOLD, 7)
    d.form(oval(0, -238, 42), "cream", 3)
    with d.placed(0, -222, -12, 0.94):
        d.form(polygon([(-38, -40, 5), (38, -40, 5), (38, -28), (32, -20, 5), (38, -12), (38, 0, 5), (-38, 0, 5), (-38, -12), (-32, -20, 5), (-38, -28)]), "butter", 3)
        d.form(star(0, -20, 13, 6, 5, r=2), "cherry", 1.5)
    d.flat(box(-46, -112, 92, 84, 8), "#1d5d66")
    d.form(box(-82, -16, 164, 16, 5), GOLD, 3)


def ticket_plate(d):
    """The plate from under which tickets come out."""
    d.form(box(-56, -186, 112, 84, 10), GOLD, 5)
    d.form(box(-50, -114, 100, 14, 6), "slate", 3)


def ticket_button(pressed):
    def draw(d):
        d.form(oval(0, 4, 35), GOLD, 4)
        d.form(oval(0, 3 if pressed else -3, 28, 26 if pressed else 28), "cherry", 3 if pressed else 6)
        d.form(star(0, 2 if pressed else -4, 13, 6, 5, r=2), "butter", 1)
        d.room(-38, -36, 76, 78)
    return draw


def statue(step):
    """A golden bear that takes tickets with its paws. It lifts its star from `step` 0 to 4."""
    def draw(d):
        d.contact(0, 0, 96, 9)
        d.form(box(-90, -62, 180, 62, 8), WINE, 7)
        d.form(box(-98, -74, 196, 20, 7), GOLD, 4)
        d.form(box(-98, -12, 196, 12, 5), GOLD, 3)
        d.form(star(0, -34, 17, 8, 5, r=2), "butter", 2)
        gold, pale, deep = "#f3b545", "#ffdf8e", "#c37f2b"
        for s in (-1, 1):
            d.form(oval(s * 32, -84, 30, 16), gold, 4)
        d.form(smooth([(0, -206), (44, -190), (56, -130), (44, -86), (-44, -86), (-56, -130), (-44, -190)]), gold, 8)
        d.flat(oval(0, -128, 32, 36), pale)
        turn = step * 34
        for s in (-1, 1):
            with d.placed(s * 44, -178, s * (-20 - turn)):
                d.form(smooth([(-14, -6), (14, -6), (17, 46), (0, 66), (-17, 46)]), gold, 5)
        for s in (-1, 1):
            d.form(oval(s * 40, -280, 19), gold, 4)
            d.flat(oval(s * 40, -279, 10), deep)
        d.form(oval(0, -240, 54, 48), gold, 8)
        d.form(oval(0, -224, 24, 18), pale, 3)
        d.flat(oval(0, -232, 8, 6), deep)
        d.line(line((-10, -218), (0, -213), (10, -218)), deep, 4)
        for s in (-1, 1):
            if step > 2:
                d.line(line((s * 22 - 8, -246), (s * 22, -253), (s * 22 + 8, -246)), deep, 5)
            else:
                d.flat(oval(s * 22, -248, 5.4, 7), deep)
        a = step / 4
        d.form(star(math.sin(a * math.pi) * 96, -150 - a * 170, 30 + a * 14, 14 + a * 7, 5, r=4), "#fff0a8", 4)
        d.room(-130, -370, 260, 370)
    return draw


# --- Seats

def seat(step):
    """A folding seat. `step` 0 is folded up, and 4 folded down. A friend sits at the point "seat"."""
    def draw(d):
        t = step / 4
        d.contact(0, 0, 74, 7)
        for s in (-1, 1):
            d.form(box(s * 58 - 9, -84, 18, 84, 5), BRASS, 3)
        d.form(smooth([(-62, -64, 0.2), (-66, -180), (-44, -222), (0, -232), (44, -222), (66, -180), (62, -64, 0.2)]), GOLD, 5)
        d.form(smooth([(-54, -66, 0.2), (-57, -178), (-38, -212), (0, -221), (38, -212), (57, -178), (54, -66, 0.2)]), "#c93a58", 6)
        d.stamp(oval(0, 0, 4.4), "#8e2444", [(-24, -184), (24, -184), (0, -158), (-24, -132), (24, -132)])
        top, low = -152 + t * 56, -78 + t * 12
        colour = light("#c93a58", 0.1) if step > 1 else "#9c2c4c"
        wide = 108 + t * 16
        d.form(box(-wide / 2, top, wide, low - top, 12), colour, 4)
        if step > 1:
            d.flat(box(-wide / 2 + 4, top + 2, wide - 8, 9 + t * 7, 8), light("#c93a58", 0.35))
        else:
            d.path(box(-42, top + 12, 84, low - top - 24, 8), None, GOLD, 4)
        for s in (-1, 1):
            d.form(box(s * 66 - 12, -136, 24, 15, 7), "walnut", 3)
            d.form(box(s * 66 - 6, -124, 12, 60, 4), BRASS, 2)
        d.point("seat", 0, -90)
        d.room(-84, -236, 168, 236)
    return draw


PICTURES = {
    "Projector": projector, "KnobNext": next_knob, "KnobStop": stop_knob, "ReelShelf": reel_shelf,
    "Popper": popper, "PopperFront": popper_front, "PopperHeap": heap,
    "CounterRose": counter("#a8345a"), "CounterTeal": counter("#2c7f86"), "PopcornMachine": popcorn_machine,
    "ButtonOn": button("forest-", on_sign), "ButtonOnLit": button("leaf", on_sign, lit=True),
    "ButtonCorn": button("wood-", corn_sign), "ButtonCornLit": button("marigold", corn_sign, lit=True),
    "CandyMachineFront": candy_front, "CandySign": candy_sign,
    "TicketMachine": ticket_machine, "TicketPlate": ticket_plate, "TicketButton": ticket_button(False), "TicketButtonDown": ticket_button(True),
} | {f"Lever{i + 1}": lever(-50 + i * 25, ("cherry", "cherry", "tangerine", "leaf", "leaf")[i]) for i in range(5)} \
  | {f"PopperDoor{i + 1}": flap(i) for i in range(5)} | {f"CandyMachine{i + 1}": candy_machine(i) for i in range(3)} \
  | {f"Rotor{i + 1}": rotor(i) for i in range(4)} | {f"Statue{i + 1}": statue(i) for i in range(5)} \
  | {f"Seat{i + 1}": seat(i) for i in range(5)}

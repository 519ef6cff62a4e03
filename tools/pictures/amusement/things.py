"""What visitors of the park carry about."""
import math

from colours import light, shade
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def fan(d):
    """The handle and the ring of a small fan. Its blades are a separate picture."""
    d.form(box(-11, -66, 22, 66, (8, 8, 11, 11)), "#ff7ba3", 4)
    d.form(oval(0, -42, 7), "#ffdf7a", 2)
    d.path(oval(0, -100, 40), None, "#ffb648", 9)
    d.path(oval(0, -100, 37), None, "#fff0c4", 2)
    d.point("handLeft", 0, -26)
    d.point("handRight", 0, -26)


def blades(d):
    """The fan's blades: a flower of four petals around the pivot."""
    for i, colour in enumerate(("#59c7e8", "#ffd45e", "#59c7e8", "#ff86a8")):
        with d.placed(0, 0, i * 90):
            d.form(smooth([(0, -4), (-17, -18), (-9, -33), (9, -31), (13, -14)]), colour, 3)
    d.form(oval(0, 0, 9), "#fff6ea", 2)


def folded(d):
    d.form(box(-96, -112, 192, 112, 8), "#fff3d8", 5, glint=0)
    for x in (-32, 32):
        d.line(line((x, -108), (x, -4)), "#e2c9a2", 4)
    d.form(oval(-62, -64, 20), "#7d8ce8", 3)
    for i in range(6):
        a = i * math.pi / 3
        d.line(line((-62, -64), (-62 + math.cos(a) * 19, -64 + math.sin(a) * 19)), "#fff3d8", 2.6)
    d.form(heart(0, -62, 40), "#ff7ba3", 3)
    d.form(star(64, -62, 23, 12), "#ffb648", 3)


def unfolded(d):
    """An unfolded map of the park, 4.6 units wide."""
    sheet = polygon([(-230, -322), (-115, -336), (0, -322), (115, -336), (230, -322), (230, -8), (115, 0), (0, -8), (-115, 0), (-230, -8)], 6)
    d.form(sheet, "#fff3d8", 7, glint=0)
    with d.inside(sheet):
        d.flat(smooth([(-210, -290), (-60, -308), (120, -300), (212, -270), (206, -60), (80, -30), (-120, -34), (-212, -70)]), "#bfe6b4")
        d.line(smooth([(-190, -70), (-120, -130), (-20, -100), (60, -170), (170, -140)], closed=False), "#fbd9a4", 25)
        d.flat(smooth([(96, -112), (176, -120), (190, -72), (130, -50), (88, -74)]), "#7ec8f0")
        for x in (-115, 115):
            d.flat(box(x - 3, -340, 6, 345), "#d9b98a", 0.55)
        d.flat(box(-3, -330, 6, 330), "#d9b98a", 0.55)
    d.form(oval(-138, -214, 50), "#7d8ce8", 5)
    for i in range(8):
        a = i * math.pi / 4
        d.line(line((-138, -214), (-138 + math.cos(a) * 46, -214 + math.sin(a) * 46)), "#fff3d8", 4)
    d.form(smooth([(-40, -196, 0.2), (0, -258), (40, -196, 0.2)]), "#4fb795", 4)
    d.form(box(-30, -198, 60, 34, 4), "#ffd9a0", 3)
    d.form(smooth([(66, -226), (126, -232), (160, -262, 0.3), (156, -206), (110, -190), (74, -200)]), "#5aa9ec", 4)
    d.form(oval(-60, -66, 22), "#9d74d8", 3)
    for s in (-1, 1):
        d.flat(oval(-60 + s * 8, -70, 6), "white")
        d.flat(oval(-60 + s * 8, -70, 3), "ink")
    d.form(smooth([(128, -86), (146, -100), (158, -86), (150, -76), (130, -76)]), "white", 2)
    d.line(line((-12, -136), (12, -112)), "cherry", 8)
    d.line(line((12, -136), (-12, -112)), "cherry", 8)


def card(colour, face):
    """A visitor's card on a ribbon."""
    def draw(d):
        d.line(smooth([(-20, -84), (-26, -122), (0, -138), (26, -122), (20, -84)], closed=False), shade(colour, 0.1), 6)
        d.form(box(-35, -90, 70, 90, 10), colour, 4)
        d.form(box(-27, -72, 54, 44, 7), "#fffaf0", 2, glint=0)
        for s in (-1, 1):
            if face == "Rabbit":
                d.flat(oval(s * 8, -67, 4, 11), "#f5d6dc")
            elif face == "Bear":
                d.flat(oval(s * 12, -62, 6), "honeybear")
            else:
                d.flat(polygon([(s * 4, -60), (s * 15, -72), (s * 16, -54)], 2), "ginger")
        d.flat(oval(0, -49, 16, 14), {"Rabbit": "#f5d6dc", "Bear": "honeybear", "Cat": "ginger"}[face])
        for s in (-1, 1):
            d.flat(oval(s * 6, -51, 2.4, 3.2), "ink")
        for y in (-19, -10):
            d.flat(box(-22, y, 44 if y == -19 else 28, 5, 2), "white", 0.85)
    return draw


def ticket(d):
    bites = (-42, -26, -10)
    right = "".join(f"L54 {y - 5}C47 {y - 5} 47 {y + 5} 54 {y + 5}" for y in bites)
    left = "".join(f"L-54 {y + 5}C-47 {y + 5} -47 {y - 5} -54 {y - 5}" for y in reversed(bites))
    d.form(f"M-54 -52L54 -52{right}L54 0L-54 0{left}Z", "#ffcf5a", 4)
    d.line(line((24, -48), (24, -4)), "#e8914a", 3)
    d.form(star(-14, -26, 19, 9.5), "#ff6f9a", 2)
    d.flat(heart(39, -25, 15), "#ff6f9a")


def passport(colour, emblem):
    """A booklet for stamps, with one ride on its cover."""
    def draw(d):
        d.form(box(-36, -96, 78, 96, 7), "#fff6e4", 3, glint=0)
        d.form(box(-42, -99, 78, 98, 9), colour, 5)
        d.flat(box(-42, -96, 10, 92, 4), shade(colour, 0.2))
        d.form(oval(2, -56, 25), "#fff3d8", 3, glint=0)
        emblem(d)
        d.flat(box(-18, -20, 40, 6, 3), "#ffe08a")
    return draw


def wheel(d):
    d.path(oval(2, -56, 15), None, "#7d6ade", 4)
    for i in range(4):
        a = i * math.pi / 4
        d.line(line((2 - math.cos(a) * 15, -56 - math.sin(a) * 15), (2 + math.cos(a) * 15, -56 + math.sin(a) * 15)), "#7d6ade", 3)


def tortoise(d):
    d.form(smooth([(-14, -48, 0.2), (-8, -66), (12, -66), (18, -48, 0.2)]), "#4fb795", 3)
    d.flat(oval(-15, -50, 6), "#8ccf72")


def whale(d):
    d.form(smooth([(-16, -56), (0, -66), (12, -56), (22, -68, 0.3), (20, -50), (4, -44), (-12, -46)]), "#4a93dc", 3)


def giraffe(d):
    d.form(box(0, -62, 9, 24, 3), "#ffb648", 2)
    d.form(smooth([(-14, -62), (2, -74), (12, -66), (8, -56), (-10, -54)]), "#ffb648", 2)


def swan(d):
    d.form(smooth([(-8, -46), (18, -56, 0.3), (12, -42), (-4, -40)]), "#f59ab6", 2)
    d.line(smooth([(-6, -46), (-12, -58), (-4, -70), (-14, -68)], closed=False), "#f59ab6", 5)


PICTURES = {"Fan": fan, "FanBlades": blades, "MapFolded": folded, "MapOpen": unfolded, "Ticket": ticket,
            "IDCard1": card("#ff7ba3", "Rabbit"), "IDCard2": card("#4fb7c8", "Bear"), "IDCard3": card("#8d78d8", "Cat"),
            "Passport1": passport("#4a7fdc", wheel), "Passport2": passport("#ff8d5c", tortoise), "Passport3": passport("#8d60c8", whale),
            "Passport4": passport("#2fa596", giraffe), "Passport5": passport("#d9487f", swan)}

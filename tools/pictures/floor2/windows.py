"""Decoration of the shop windows: a puppy, birds and a neon sign. Also the pet shop's door."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth

FUR, EAR = "#f0c08a", "#c98a5a"


def puppy(d):
    """A puppy in its basket, 1.5 units wide. Its face is a separate picture at the point "face"."""
    d.form(smooth([(-56, -26), (-50, -62), (0, -76), (52, -62), (58, -26)]), FUR, 5)
    d.form(smooth([(48, -56), (74, -78), (80, -62), (60, -40)]), FUR, 3)
    d.form(smooth([(-78, 0), (-80, -40), (-66, -44), (-40, -30), (40, -30), (66, -44), (80, -40), (78, 0)], pull=0.8), "#7fb3ec", 6)
    d.flat(heart(30, -13, 18), "white")
    for s in (-1, 1):
        d.form(smooth([(-18 + s * 42, -104), (-18 + s * 58, -88), (-18 + s * 50, -54), (-18 + s * 36, -66)]), EAR, 4)
    d.form(oval(-18, -78, 45, 38), FUR, 5)
    for x in (-50, 14):
        d.form(oval(x, -36, 15, 10), light(FUR, 0.3), 2)
    d.point("face", -18, -78)


def face(happy):
    def draw(d):
        d.room(-38, -26, 76, 56)
        d.flat(oval(0, 12, 19, 14), "#fff1df")
        d.flat(oval(0, 4, 7.5, 5.5), "ink")
        if happy:
            d.form(smooth([(-10, 14), (10, 14), (6, 26), (-6, 26)]), "coral", 2)
            for s in (-1, 1):
                d.flat(oval(s * 19, -7, 7, 8.5), "ink")
                d.flat(oval(s * 19 - 2, -10, 2.8), "white")
        else:
            d.line(line((-7, 15), (0, 18), (7, 15)), "ink", 3)
            for s in (-1, 1):
                d.line(line((s * 19 - 8, -6), (s * 19, -1), (s * 19 + 8, -6)), "ink", 3.6)
        for s in (-1, 1):
            d.flat(oval(s * 29, 7, 7, 4.5), "#ff9d9d", 0.7)
    return draw


def bird(colour, wing):
    def draw(d):
        d.form(polygon([(-18, -12, 2), (-38, -22, 3), (-36, -4, 3)]), shade(colour, 0.15), 2)
        d.form(oval(0, -16, 22, 19), colour, 4)
        d.form(oval(0, -8, 12, 9), light(colour, 0.6), 1)
        d.form(smooth([(-14, -22), (2, -20), (-6, -6), (-18, -10)]), wing, 2)
        d.form(polygon([(19, -22, 1), (32, -16, 2), (19, -12, 1)]), "marigold", 1.5)
        d.flat(oval(10, -21, 3.6, 4.4), "ink")
        d.flat(oval(9, -22.5, 1.4), "white")
    return draw


def house(colour):
    """A birdhouse that hangs in the window. A bird hides behind it."""
    def draw(d):
        d.line(line((0, -74), (0.1, -100)), "oak", 5)
        d.form(box(-32, -48, 64, 56, 8), colour, 4)
        d.form(polygon([(-46, -40, 5), (0, -80, 6), (46, -40, 5)]), "cherry", 4)
        d.flat(oval(0, -22, 13), "#5b3d52")
        d.line(line((0, 0), (0.1, 8)), "walnut", 5)
    return draw


def neon(step):
    """A neon sign with scissors and a heart. Its colours change with each `step`."""
    def draw(d):
        pink, blue, yellow = (("#ff6fb1", "#58e0ff", "#ffe066"), ("#58e0ff", "#ffe066", "#ff6fb1"), ("#ffe066", "#ff6fb1", "#58e0ff"))[step % 3]
        d.path(oval(0, 0, 132, 96), glow("#6b4a9c", 0.75))
        d.form(box(-96, -66, 192, 132, 30), "#4a3578", 5)
        def tube(path, colour):
            d.line(path, colour, 15, 0.35)
            d.line(path, colour, 8)
            d.line(path, "white", 2.6, 0.9)
        tube(heart(46, 2, 50), pink)
        tube(oval(-58, 32, 13), blue)
        tube(oval(-22, 32, 13), blue)
        tube(line((-51, 20), (-26, -42)), yellow)
        tube(line((-29, 20), (-54, -42)), yellow)
    return draw


def door(step):
    """The pet shop's door, 2.2 units wide, with a flap for small customers. `step` 0 is shut, and 3 is open."""
    def draw(d):
        d.room(-112, -394, 224, 394)
        width = (224, 160, 92, 40)[step]
        lean = (0, 9, 14, 9)[step]
        d.form(polygon([(-112, -390, 12), (-112 + width, -390 - lean, 12), (-112 + width, -4 + lean, 3), (-112, -4, 3)]), "#ff9d55", 7)
        if step == 3:
            return
        squeeze, cx = width / 224, -112 + width / 2
        d.path(oval(cx, -268, 74 * squeeze, 78), down("#d9f4ff", "#fff2cf"))
        d.path(oval(cx, -268, 74 * squeeze, 78), None, "cream", 9)
        d.form(box(cx - 60 * squeeze, -122, 120 * squeeze, 106, 26 * squeeze), "cream", 4)
        with d.placed(cx, -62):
            d.form(oval(0, 10, 19 * squeeze, 15), "forest", 2)
            for i, x in enumerate((-24, -8, 8, 24)):
                d.flat(oval(x * squeeze, (-8, -18, -18, -8)[i], 7 * squeeze, 9), "forest")
        d.form(oval(-112 + width - 18 * squeeze, -168, 10 * squeeze, 12), "butter", 2)
    return draw


PICTURES = {"Puppy": puppy, "PuppyAsleep": face(False), "PuppyHappy": face(True), "BirdBlue": bird("#6fb8ee", "#4a8fd0"),
            "BirdYellow": bird("#ffd257", "#f5a93c"), "BirdRose": bird("#ff9db8", "#e8708f"), "BirdHouseMint": house("mint"), "BirdHouseButter": house("butter")}
PICTURES |= {f"Neon{i + 1}": neon(i) for i in range(3)} | {f"PetShopDoor{i + 1}": door(i) for i in range(4)}
MIDDLE = ("Neon1", "Neon2", "Neon3")

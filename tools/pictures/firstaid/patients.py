"""Two large patients with a little ache: a giraffe and a crocodile."""
from colours import shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth

COAT, SPOT = "#ffd27a", "#d98f4f"
CROC, BELLY = "#86cf8f", "#e9f5c4"


def patches(d, outline, places):
    with d.inside(outline):
        for x, y, r in places:
            d.form(polygon([(x - r, y - r * 0.3), (x - r * 0.2, y - r), (x + r * 0.9, y - r * 0.5), (x + r * 0.8, y + r * 0.6), (x - r * 0.3, y + r)], r * 0.45), SPOT, 3)


def giraffe(d):
    """The giraffe sits on a cushion. It is 6.2 units high without its head, a separate picture, whose place is marked by a
    point."""
    d.contact(0, 2, 210, 14)
    d.form(smooth([(-215, -8, 0.4), (-210, -52), (0, -74), (210, -52), (215, -8, 0.4), (0, 4)]), "rose", 9)
    d.stamp(heart(0, 0, 20), "white", [(-150, -30), (-90, -18), (92, -18), (150, -30)])
    d.line(smooth([(120, -130), (190, -150), (214, -230)], closed=False), COAT, 18)
    d.form(oval(216, -244, 21, 30), "walnut", 4)
    body = smooth([(-148, -44, 0.4), (-168, -150), (-112, -290), (-58, -350), (58, -350), (112, -290), (168, -150), (148, -44, 0.4)])
    d.form(body, COAT, 14)
    patches(d, body, ((-120, -220, 36), (124, -190, 38), (-140, -110, 30), (110, -290, 28)))
    d.flat(smooth([(0, -300), (76, -220), (84, -110), (0, -62), (-84, -110), (-76, -220)]), "#fff0cf")
    neck = smooth([(-66, -310, 0.2), (-58, -470), (-50, -640, 0.2), (50, -640, 0.2), (58, -470), (66, -310, 0.2)])
    d.form(neck, COAT, 10)
    patches(d, neck, ((-40, -396, 25), (46, -452, 27), (-42, -530, 26), (40, -596, 23)))
    for s in (-1, 1):
        arm = smooth([(s * 112, -276), (s * 168, -200), (s * 150, -110), (s * 104, -106), (s * 104, -190), (s * 72, -258)])
        d.form(arm, COAT, 7)
        d.form(oval(s * 127, -108, 27, 22), "walnut", 4)
        leg = smooth([(s * 50, -108), (s * 140, -108), (s * 190, -56), (s * 180, -16), (s * 110, -10), (s * 66, -44)])
        d.form(leg, COAT, 9)
        d.form(oval(s * 162, -32, 40, 35), "walnut", 5)
        d.flat(heart(s * 162, -30, 26), "blush")
    scarf = smooth([(-84, -350, 0.3), (0, -326), (84, -350, 0.3), (88, -306, 0.3), (0, -280), (-88, -306, 0.3)])
    d.form(scarf, "teal", 6)
    d.form(smooth([(34, -300, 0.2), (80, -306, 0.2), (100, -200, 0.2), (52, -192, 0.2)]), "teal", 5)
    for y in (-278, -248, -218):
        d.line(line((47 + (-278 - y) * -0.16, y), (86 + (-278 - y) * -0.16, y - 4)), "white", 7)
    d.point("head", 0, -612)


def giraffe_head(d):
    """The giraffe's head. The pivot is where it sits on the neck."""
    for s in (-1, 1):
        d.line(line((s * 38, -150), (s * 50, -218)), COAT, 15)
        d.form(oval(s * 51, -226, 18), "walnut", 4)
        with d.placed(s * 92, -120, s * 68):
            d.form(smooth([(-24, 0), (-26, -50), (0, -92, 0.4), (26, -50), (24, 0)]), COAT, 5)
            d.flat(smooth([(-11, -10), (-12, -46), (0, -70, 0.4), (12, -46), (11, -10)]), "blush")
    skull = smooth([(0, -172), (88, -144), (106, -70), (92, 10), (54, 46), (0, 54), (-54, 46), (-92, 10), (-106, -70), (-88, -144)])
    d.form(skull, COAT, 12)
    d.form(smooth([(0, -38), (76, -18), (88, 22), (50, 58), (0, 66), (-50, 58), (-88, 22), (-76, -18)]), "#fff0cf", 7)
    for s in (-1, 1):
        d.flat(oval(s * 27, -4, 6, 8), SPOT)
    patches(d, skull, ((0, -146, 22),))


def giraffe_face(mood):
    def draw(d):
        d.room(-100, -140, 200, 200)
        eyes(d, mood, 52, -78, 21, 27)
        if mood == "Happy":
            smile(d, 0, 16, 34, 26)
        else:
            d.line(smooth([(-21, 27), (-7, 23), (7, 29), (21, 25)], closed=False), "ink", 7)
    return draw


def eyes(d, mood, x, y, wide, high):
    for s in (-1, 1):
        if mood == "Happy":
            d.path(oval(s * (x + 26), y + high + 8, 25, 16), glow("coral", 0.75))
        if mood == "Blink":
            d.line(line((s * x - wide, y), (s * x, y + 8), (s * x + wide, y)), "ink", 8)
            continue
        eye = oval(s * x, y, wide, high)
        d.flat(eye, "ink")
        d.flat(oval(s * x - wide * 0.3, y - high * 0.36, wide * 0.38), "white")
        if mood == "Sore":
            d.flat(oval(s * x + wide * 0.3, y + high * 0.4, wide * 0.2), "white", 0.8)
            d.line(line((s * (x - wide), y - high - 17), (s * (x + wide * 0.9), y - high - 4)), "ink", 7)


def smile(d, x, y, wide, high):
    hole = smooth([(x - wide, y, 0.3), (x, y + 5), (x + wide, y, 0.3), (x + wide * 0.6, y + high * 0.8), (x, y + high), (x - wide * 0.6, y + high * 0.8)])
    d.flat(hole, "#8a3350")
    with d.inside(hole):
        d.flat(oval(x, y + high * 1.05, wide * 0.6, high * 0.45), "#ff9aa0")


def croc(d):
    """A crocodile on a beach towel, 8 units long. It opens its mouth for friends who look at its teeth."""
    d.contact(0, 3, 400, 16)
    d.form(polygon([(-400, -24, 8), (400, -24, 8), (424, 6, 8), (-424, 6, 8)]), "white", 4, glint=0)
    for x in range(-360, 400, 120):
        d.flat(polygon([(x, -24), (x + 56, -24), (x + 59, 5), (x, 5)]), "coral", 0.85)
    tail = smooth([(180, -150), (330, -120), (400, -190), (392, -270, 0.4), (440, -180), (410, -60), (300, -18), (180, -16)])
    d.form(tail, CROC, 10)
    for x, y, turn in ((20, -216, 0), (90, -214, 6), (160, -196, 14), (226, -164, 20), (292, -140, 12)):
        with d.placed(x, y, turn):
            d.form(polygon([(-30, 14, 4), (0, -26, 9), (30, 14, 4)]), "teal", 4)
    # the mouth, from behind to the front
    inside = smooth([(-10, -210), (-150, -262), (-330, -330), (-390, -300), (-360, -130), (-300, -80), (-30, -70), (40, -140)])
    d.path(inside, down("#a8405c", "#d3637a"))
    body = smooth([(-50, -196), (60, -222), (190, -180), (270, -110), (260, -24, 0.4), (-20, -18), (-80, -60), (-36, -130)])
    d.form(body, CROC, 14)
    with d.inside(body):
        d.flat(smooth([(-80, -40), (60, -74), (230, -56), (260, 0), (-80, 0)]), BELLY)
    upper = smooth([(20, -150), (-60, -186), (-200, -236), (-362, -292), (-398, -330), (-384, -382), (-320, -392), (-180, -344), (-90, -330), (-30, -318), (40, -250), (70, -180)])
    for x, y in ((-344, -284), (-286, -264), (-228, -244), (-170, -224)):
        with d.placed(x, y, 20):
            d.form(polygon([(-19, -8, 5), (19, -8, 5), (0, 36, 10)]), "white", 3, glint=0)
    d.form(upper, CROC, 13)
    for x, y in ((-364, -368), (-330, -378)):
        d.flat(oval(x, y, 7, 5), shade(CROC, 0.4))
    for x, y, r in ((-250, -340, 12), (-206, -318, 9), (-160, -318, 11), (20, -196, 13), (60, -160, 10)):
        d.flat(oval(x, y, r, r * 0.7), shade(CROC, 0.12))
    lower = smooth([(60, -130), (-60, -106), (-250, -100), (-372, -112, 0.5), (-402, -76), (-360, -34), (-200, -22), (0, -18), (80, -60)])
    d.form(lower, CROC, 10)
    with d.inside(lower):
        d.flat(smooth([(-410, -40), (-200, -54), (60, -40), (80, 0), (-410, 0)]), BELLY)
    for x in (-30, 190):
        d.form(smooth([(x - 40, -70), (x + 30, -78), (x + 54, -20), (x + 30, 0), (x - 50, 0), (x - 66, -18)]), CROC, 7)
        for i in range(3):
            d.form(oval(x - 46 + i * 28, -7, 13, 10), BELLY, 2)
    d.point("eyes", -52, -318)


def croc_face(mood):
    """The two eyes on top of the crocodile's head. The pivot is between them."""
    def draw(d):
        d.room(-70, -64, 140, 130)
        for x, r in ((-34, 34), (32, 38)):
            d.form(oval(x, -14, r + 6, r + 8), CROC, 5)
            if mood == "Blink":
                d.line(line((x - 22, -12), (x, -4), (x + 22, -12)), "ink", 7)
            elif mood == "Happy":
                d.line(line((x - 20, -6), (x, -24), (x + 20, -6)), "ink", 9)
            else:
                d.flat(oval(x, -14, r - 5), "white")
                d.flat(oval(x - 5, -10, 18, 21), "ink")
                d.flat(oval(x - 11, -18, 7), "white")
                d.flat(oval(x + 1, -1, 3.6), "white", 0.8)
                side = -1 if x < 0 else 1
                d.line(line((x - side * 18, -62), (x + side * 14, -54)), shade(CROC, 0.4), 7)
        if mood == "Happy":
            d.path(oval(50, 34, 28, 18), glow("coral", 0.7))
    return draw


def tooth(pressed):
    def draw(d):
        d.room(-27, -64, 54, 68)
        high = 46 if pressed else 58
        d.form(smooth([(-22, 0, 0.3), (-21, -high * 0.6), (0, -high, 0.5), (21, -high * 0.6), (22, 0, 0.3)]), "butter" if pressed else "white", 4, glint=0)
    return draw



def sore_spot(d):
    """A spot that aches. The dotted outline of a plaster shows what helps."""
    d.path(oval(0, 0, 46), glow("coral", 0.75))
    d.flat(box(-36, -15, 72, 30, 15), "white", 0.55)
    ring = [(-24 + i * 12, s * 15) for i in range(5) for s in (-1, 1)] + [(s * 35, y) for s in (-1, 1) for y in (-6, 6)]
    d.stamp(oval(0, 0, 2.6), "cherry", ring)
    d.flat(heart(0, 1, 17), "coral")


PICTURES = {"SoreSpot": sore_spot, "Giraffe": giraffe, "GiraffeHead": giraffe_head, "Crocodile": croc, "Tooth": tooth(False), "ToothPressed": tooth(True)}
PICTURES |= {f"GiraffeFace{mood}": giraffe_face(mood) for mood in ("Sore", "Happy", "Blink")} | {f"CrocodileFace{mood}": croc_face(mood) for mood in ("Sore", "Happy", "Blink")}

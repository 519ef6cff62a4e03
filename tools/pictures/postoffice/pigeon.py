"""The post pigeon, large enough to carry a friend, and the platform from which it starts."""
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

FEATHERS = "#8fa9dc"


def pigeon(d):
    """The pigeon, which looks to the left. It is 4.4 units high. The pivot is between its feet."""
    for x in (-34, 26):                                          # feet
        d.line(line((x, -66), (x + 2, -12)), "tangerine", 13)
        for k in (-24, 0, 20):
            d.line(line((x + 2, -12), (x + k, -3)), "tangerine", 11)
    for i, (y, colour) in enumerate(((-150, shade(FEATHERS, 0.3)), (-132, shade(FEATHERS, 0.16)), (-114, FEATHERS))):   # tail
        d.form(smooth([(110, y - 30), (210, y - 30 + i * 10), (254, y - 8 + i * 14), (206, y + 18 + i * 8), (110, y + 24)]), colour, 5)
    body = smooth([(-108, -316), (-150, -240), (-146, -150), (-86, -80), (10, -56), (104, -84), (162, -142), (160, -196), (90, -214), (20, -222), (-24, -258), (-36, -318)])
    d.form(body, FEATHERS, 11)
    with d.inside(body):
        d.flat(oval(-112, -130, 96, 92), "#dfe7fa")
        d.flat(smooth([(-150, -250), (-88, -228), (-30, -262), (-30, -232), (-86, -196), (-152, -214)]), "teal", 0.8)   # the shining collar
        d.flat(smooth([(-150, -226), (-88, -204), (-30, -240), (-30, -222), (-86, -186), (-152, -196)]), "lilac", 0.9)
    d.form(oval(-78, -346, 76, 70), light(FEATHERS, 0.1), 8)
    d.form(polygon([(-138, -352, 10), (-196, -324, 12), (-134, -310, 10)]), "tangerine", 4)                            # beak
    d.form(oval(-134, -356, 16, 10), "white", 2)
    d.form(oval(-96, -358, 25, 28), "white", 3, glint=0)
    d.flat(oval(-101, -354, 14, 17), "ink")
    d.flat(oval(-106, -361, 5), "white")
    d.flat(oval(-66, -322, 17, 10), "rose", 0.65)
    # the postman's cap
    d.form(smooth([(-132, -392, 0.3), (-118, -434), (-66, -450), (-20, -432), (-12, -388, 0.3), (-70, -402)]), "cherry", 5)
    d.form(smooth([(-124, -392), (-70, -406), (-12, -390), (-12, -378), (-70, -392), (-124, -380)]), "butter", 2)
    d.form(smooth([(-116, -396), (-168, -390), (-182, -376), (-124, -378)]), "navy", 3)
    d.form(box(-92, -436, 38, 26, 4), "cream", 2)
    d.flat(heart(-73, -423, 14), "cherry")
    # the saddle
    d.form(smooth([(-26, -236), (6, -222), (64, -218), (102, -226), (108, -208), (88, -192), (0, -192), (-30, -214)]), "cherry", 5)
    d.point("seat", 40, -214)


def wing(angle):
    """A wing, in front of the rider's legs. The pivot is the shoulder."""
    def draw(d):
        with d.placed(0, 0, angle):
            outline = smooth([(-46, -8), (-30, -40), (30, -46), (112, -26), (190, 22), (148, 30), (158, 52), (106, 48), (104, 70), (50, 54), (-12, 42)])
            d.form(outline, shade(FEATHERS, 0.12), 8)
            with d.inside(outline):
                d.line(line((-10, 26), (60, 22), (150, 44)), "#e7edfb", 11, 0.9)
                d.line(line((-16, 6), (60, -2), (160, 22)), "#e7edfb", 8, 0.7)
    return draw


def satchel(d):
    """The open bag on the pigeon's chest. The pivot is the middle of its lower edge."""
    d.form(box(-62, -66, 124, 66, (8, 8, 24, 24)), "walnut", 6)
    d.form(smooth([(-66, -70, 0.2), (66, -70, 0.2), (60, -36), (0, -22), (-60, -36)], pull=0.8), "wood", 4)
    d.form(oval(0, -30, 10), "butter", 2)


def field(d):
    """The round platform with a heart, on which the pigeon lands. The pivot is the middle of its lower edge."""
    d.contact(0, 0, 290, 14)
    d.form(box(-270, -56, 540, 56, (8, 8, 24, 24)), "navy", 6)
    for x in range(-230, 260, 66):
        d.form(oval(x, -26, 12), "butter", 3)
    d.form(oval(0, -60, 272, 40), "ocean", 4)
    d.path(oval(0, -62, 224, 29), None, "white", 7)
    d.flat(heart(0, -62, 46), "white")


def tower(d):
    """The tower in which the pigeon sleeps, as high as the hall. It is behind the platform. The pivot is its foot."""
    d.form(box(-150, -560, 300, 560, 8), "#ffdf90", 8)
    for y in range(-500, -40, 70):
        for x in (-120, -40, 40):
            d.flat(box(x + (38 if (y // 70) % 2 else 0), y, 50, 20, 6), "#f7cc6d", 0.8)
    d.form(polygon([(0, -720, 14), (196, -548, 10), (-196, -548, 10)]), "cherry", 8)
    for row, y in enumerate((-590, -634)):
        for x in range(-110 + row * 34, 130 - row * 30, 44):
            d.line(line((x - 18, y), (x, y + 14), (x + 18, y)), shade("cherry", 0.16), 5)
    d.path(oval(0, -440, 84), "cream")
    d.path(oval(0, -440, 74), down("#573b66", "#8c5f71"))
    d.form(smooth([(-74, -406), (-30, -392), (10, -402), (74, -404), (60, -380), (0, -364), (-60, -380)]), "sand", 5)   # its nest
    d.form(box(-96, -372, 192, 20, 8), "wood", 4)
    d.flat(star(0, -640, 20), "butter")


EGGS = (-32, "rose"), (24, "sky")


def eggs(cracked):
    """The eggs in the tower's nest. They have the same pivot as the tower."""
    def draw(d):
        for x, colour in EGGS:
            d.form(oval(x, -412, 25, 31), "white", 4, glint=0)
            d.flat(heart(x, -402, 15), colour)
            if cracked:
                d.line(line((x - 24, -416), (x - 14, -426), (x - 5, -414), (x + 5, -427), (x + 14, -415), (x + 24, -424)), "#6a5a78", 4)
    return draw


def chicks(d):
    """The chicks, which look out of their eggshells."""
    for x, colour in EGGS:
        for s in (-1, 1):
            d.line(line((x, -456), (x + s * 5, -468)), "marigold", 4)
        d.form(oval(x, -428, 25, 29), "butter", 4)
        for s in (-1, 1):
            d.flat(oval(x + s * 10, -436, 4, 5), "ink")
            d.flat(oval(x + s * 10 - 1, -438, 1.5), "white")
            d.flat(oval(x + s * 17, -427, 4, 3), "rose", 0.7)
        d.form(polygon([(x - 6, -430, 2), (x + 6, -430, 2), (x, -421, 2)]), "tangerine", 1)
        d.form(polygon([(x - 25, -412), (x - 14, -404), (x - 5, -413), (x + 5, -404), (x + 14, -413), (x + 25, -408), (x + 20, -388, 8), (x, -381, 12), (x - 20, -388, 8)]), "white", 3, glint=0)
        d.flat(heart(x, -394, 11), colour)


PICTURES = {"Pigeon": pigeon, "Wing1": wing(14), "Wing2": wing(-34), "Wing3": wing(-78), "Satchel": satchel, "Field": field, "Loft": tower,
            "LoftEggs": eggs(False), "LoftEggsCracked": eggs(True), "LoftChicks": chicks}

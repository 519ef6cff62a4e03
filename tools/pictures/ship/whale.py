"""The ship, a whale. The head is at the left end and the tail at the right one. The belly between them is cut open."""
from colours import light, shade
from drawing import down
from shapes import box, line, oval, smooth

SKIN, BELLY, CREAM, CALF = "#5a8fd8", "#e6f1fb", "#fff3dc", "#5fb0ee"


def head(d):
    """The head, 14 units wide. The pivot is where the cabins begin, at the lower edge of the view."""
    shape = smooth([(160, -560, 0), (0, -668), (-190, -762), (-480, -850), (-800, -840), (-1100, -690), (-1290, -480), (-1290, -300), (-1080, -130), (-640, -36), (-200, -10), (160, -10, 0)])
    d.form(shape, SKIN, 22)
    with d.inside(shape):
        mouth = [(-1340, -440, 0), (-1180, -370), (-960, -330), (-760, -370), (-620, -500, 0.6)]
        throat = mouth + [(-560, -380), (-300, -250), (80, -200, 0), (80, 60, 0), (-1340, 60, 0)]
        d.path(smooth(throat), down(BELLY, shade(BELLY, 0.12)))
        for k in range(6):
            y = -270 + k * 46
            d.line(smooth([(-1250 + k * 90, y), (-900 + k * 40, y + 74), (-480, y + 110), (80, y + 130)], closed=False), shade(BELLY, 0.18), 9, 0.8)
        d.line(smooth(mouth, closed=False), shade(SKIN, 0.5), 15)
        for x, y, r in ((-1060, -560, 12), (-1010, -590, 8), (-960, -560, 10), (-250, -700, 13), (-190, -670, 9)):
            d.flat(oval(x, y, r), light(SKIN, 0.35))
    d.flat(oval(-540, -468, 62, 36), "rose", 0.6)
    d.form(smooth([(-330, -250), (-200, -290), (-90, -210), (-170, -90), (-340, 0, 0.4), (-420, -30), (-370, -140)]), SKIN, 12)
    d.point("eye", -640, -600)
    d.point("spout", -330, -800)


def eye(state):
    """An eye. The pivot is its middle. `state` 0: open. 1: looks up. 2: half shut. 3: smiles."""
    def draw(d):
        d.room(-84, -100, 168, 180)
        if state == 3:
            d.line(smooth([(-62, 12), (-30, -26), (0, -36), (30, -26), (62, 12)], closed=False), shade(SKIN, 0.55), 15)
            return
        d.form(oval(0, 0, 70, 76), "white", 5, glint=0)
        look = -16 if state == 1 else 6
        d.flat(oval(-12, look, 42, 50), "ink")
        d.flat(oval(-28, look - 20, 15), "white")
        d.flat(oval(2, look + 20, 7), "white", 0.7)
        if state == 2:
            d.form(smooth([(-76, 8, 0.3), (-64, -62), (0, -84), (64, -62), (76, 8, 0.3), (0, 18)]), SKIN, 3)
        d.line(smooth([(-66, -84), (-20, -104), (34, -96)], closed=False), shade(SKIN, 0.4), 12)
    return draw


def cap(d):
    """The captain's cap, 4 units wide, which sits at an angle."""
    d.form(smooth([(-176, -60), (-220, -150), (-110, -206), (60, -214), (206, -160), (170, -60)]), "white", 10, glint=0)
    d.form(smooth([(-178, -70, 0.3), (0, -96), (174, -70, 0.3), (172, -10, 0.3), (0, -34), (-176, -10, 0.3)]), "navy", 6)
    d.form(smooth([(-190, -14, 0.3), (0, -42), (60, -36), (-20, 26), (-140, 34)]), "ink", 5)
    d.line(line((-170, -20), (0, -46), (168, -20)), "marigold", 9)
    with d.placed(-20, -118):  # an anchor
        for path in (line((0, -32), (0.1, 34)), line((-18, -14), (18, -14)), smooth([(-32, 10), (-20, 30), (0, 36), (20, 30), (32, 10)], closed=False)):
            d.line(path, "marigold", 9)
        d.path(oval(0, -40, 9), None, "marigold", 7)


def tail(d):
    """The tail. The pivot is where the cabins end."""
    shape = smooth([(-160, -560, 0), (0, -668), (180, -650), (380, -560), (560, -580), (660, -760, 0.4), (780, -760, 0.4), (790, -560), (690, -340), (480, -170), (220, -50), (-60, -10, 0)])
    d.form(shape, SKIN, 20)
    with d.inside(shape):
        d.path(smooth([(-80, -200, 0), (240, -210), (500, -270), (700, -420), (640, -140), (300, 60), (-80, 60, 0)]), BELLY)
        for k in range(3):
            d.line(smooth([(-80, -150 + k * 50), (220, -160 + k * 50), (480, -230 + k * 50)], closed=False), shade(BELLY, 0.18), 9, 0.8)


def fluke(turn):
    """The fin at the end of the tail. The pivot is where it is joined to the tail."""
    def draw(d):
        d.room(-330, -330, 660, 400)
        with d.placed(0, 0, turn=turn):
            d.form(smooth([(-56, 30, 0.4), (-70, -60), (-190, -70), (-300, -170), (-310, -270, 0.3), (-170, -250), (-40, -190), (0, -150, 0.3), (40, -190), (170, -250), (310, -270, 0.3), (300, -170),
                           (190, -70), (70, -60), (56, 30, 0.4)]), SKIN, 14)
            for s in (-1, 1):
                d.line(smooth([(s * 60, -110), (s * 150, -150), (s * 240, -220)], closed=False), light(SKIN, 0.3), 10)
    return draw


def calf(blows):
    """The whale's child, 5 units long, on which friends can ride. The pivot is below its belly."""
    def draw(d):
        d.room(-270, -250, 560, 270)
        d.form(smooth([(150, -70), (214, -110), (236, -180), (196, -216, 0.4), (262, -204), (284, -236, 0.4), (286, -160), (256, -90), (170, -10)]), CALF, 6)
        shape = smooth([(-250, -90), (-220, -170), (-110, -196), (40, -164), (170, -100), (190, -50), (90, -4), (-120, 0), (-230, -34)])
        d.form(shape, CALF, 10)
        with d.inside(shape):
            d.path(smooth([(-280, -76, 0), (-180, -62), (-120, -92, 0.6), (-60, -48), (100, -40), (200, -60, 0), (200, 40, 0), (-280, 40, 0)]), BELLY)
            for y in (-40, -20):
                d.line(smooth([(-200, y), (-60, y + 12), (110, y + 8)], closed=False), shade(BELLY, 0.18), 5)
        if blows:
            d.line(line((-150, -112), (-132, -122), (-114, -112)), "ink", 7)
        else:
            d.flat(oval(-132, -116, 14, 18), "ink")
            d.flat(oval(-137, -122, 5), "white")
        d.flat(oval(-92, -90, 17, 11), "rose", 0.7)
        d.form(smooth([(-40, -50), (10, -58), (30, -20), (-4, 16), (-30, 6)]), CALF, 5)
    return draw


def rim(d):
    """One side of the frame around the cabins in the whale: skin with a rope, 5.6 units high."""
    d.form(box(-26, -566, 52, 566, 14), SKIN, 8)
    for k in range(14):
        d.line(line((-20, -20 - k * 40), (20, -40 - k * 40)), CREAM, 9)


def cabin(wall, panel):
    """A cabin's wall: boards at the bottom, and two of the whale's ribs. 4 units wide."""
    def draw(d):
        d.slice()
        d.path(box(-203, -562, 406, 464), down(light(wall, 0.1), wall))
        for x in (-150, -50, 50, 150):
            d.flat(box(x - 3, -540, 6, 430, 3), shade(wall, 0.08), 0.5)
        d.path(box(-203, -240, 406, 142), down(panel, shade(panel, 0.1)))
        for x in range(-200, 201, 50):
            d.line(line((x, -232), (x + 0.1, -104)), shade(panel, 0.16), 4)
        d.flat(box(-203, -250, 406, 15), light(panel, 0.35))
        for s in (-1, 1):
            d.line(smooth([(s * 202, -100), (s * 196, -330), (s * 172, -460), (s * 110, -548)], closed=False), shade(CREAM, 0.22), 34)
            d.line(smooth([(s * 202, -100), (s * 196, -330), (s * 172, -460), (s * 110, -548)], closed=False), CREAM, 25)
        d.path(box(-203, -562, 406, 40), down(("ink", 0.3), ("ink", 0)))
        d.path(box(-203, -100, 406, 104), down("#e9b77c", "#d99c60"))
        for y in (-72, -40, -6):
            d.line(line((-210, y), (210, y + 0.1)), "#b97a45", 4, 0.7)
        for x, y in ((-90, -98), (110, -70), (-40, -38)):
            d.line(line((x, y), (x + 0.1, y + 28)), "#b97a45", 4, 0.7)
        d.path(box(-203, -100, 406, 18), down(("ink", 0.2), ("ink", 0)))
    return draw


def deck(d):
    """The planks of the deck, and below them the whale's back. 4 units wide. The pivot is on the lower edge."""
    d.slice()
    d.path(box(-203, -100, 406, 86), down("#f7dcae", "#e8bd84"))
    for y in (-76, -48):
        d.line(line((-210, y), (210, y + 0.1)), "#c89358", 4, 0.7)
    for x, y in ((-120, -98), (60, -74), (-20, -46), (170, -46)):
        d.line(line((x, y), (x + 0.1, y + 24)), "#c89358", 4, 0.7)
    d.path(box(-203, -20, 406, 44), down(light(SKIN, 0.25), SKIN, shade(SKIN, 0.2)))
    for x in range(-175, 200, 50):
        d.flat(oval(x, 2, 8), light(SKIN, 0.5))


def rail(d):
    """The railing: a rope between posts like fish that stand on their tails. 4 units wide; repeated side by side."""
    for x in (-100, 100):
        d.form(smooth([(x, -128), (x + 20, -96), (x + 14, -44), (x + 7, -24), (x + 20, 0, 0.3), (x - 20, 0, 0.3), (x - 7, -24), (x - 14, -44), (x - 20, -96)]), "coral", 4)
        d.flat(oval(x - 6, -98, 6), "white"); d.flat(oval(x - 7, -97, 3), "ink")
    for y, width in ((-92, 9), (-52, 9)):
        for a, b in ((-200, -112), (-88, 88), (112, 200)):
            d.line(line((a, y + (0 if a != -200 else 12)), ((a + b) / 2, y + (14 if a == -88 else 8)), (b, y + (0 if b != 200 else 12))), "#ffffff", width)


PICTURES = {"Head": head, "Cap": cap, "Tail": tail, "Rim": rim, "Calf": calf(False), "CalfBlows": calf(True), "Deck": deck, "Rail": rail, "CabinBlue": cabin("#8fd0d8", "#3f8f9f"), "CabinRed": cabin("#f9b9a0", "#c9605c"),
            "CabinYellow": cabin("#ffe9a8", "#e2a04c")}
PICTURES |= {f"Eye{state + 1}": eye(state) for state in range(4)}
PICTURES |= {f"Fluke{i + 1}": fluke(turn) for i, turn in enumerate((0, -10, -20, 12))}

"""The big butterfly in the studio, which a child can colour in. Each field is white; the game colours it. The pivot of every
field is where the wings are joined. The touch boxes in assets/templates/school/Butterfly.json match these outlines."""
from drawing import down
from shapes import box, line, oval, smooth

GREY = "#a9a2bb"
WING = {
    "Upper": smooth([(16, -30, 0.3), (60, -150), (190, -272), (310, -262), (338, -160), (280, -40), (150, 6), (30, 6, 0.4)]),
    "Lower": smooth([(18, 8, 0.4), (140, 14), (250, 40), (272, 130), (210, 226), (120, 218), (50, 120)]),
    "Eye": oval(232, -160, 62, 66),
    "Pupil": oval(232, -160, 29, 31),
    "Drop": smooth([(70, -46, 0.2), (120, -120), (156, -96), (130, -44)]),
    "Spot": oval(176, 122, 46, 44),
}


def field(name, side):
    def draw(d):
        with d.placed(flip=side < 0):
            d.path(WING[name], down("#ffffff", "#f1eef6"))
            d.path(WING[name], None, GREY, 7)
    return draw


def body(d):
    d.form(smooth([(-14, -96), (14, -96), (26, -50), (20, 60), (0, 176, 0.3), (-20, 60), (-26, -50)]), "#70608c", 5)
    for y in (-20, 14, 48, 82):
        d.line(line((-19, y), (0, y + 7), (19, y)), "#a493bd", 6)
    for s in (-1, 1):
        d.line(smooth([(s * 8, -140), (s * 30, -210), (s * 64, -236)], closed=False), "#70608c", 7)
        d.form(oval(s * 66, -238, 12), "coral", 2)
    d.form(oval(0, -126, 42, 39), "#70608c", 5)
    for s in (-1, 1):
        d.flat(oval(s * 15, -132, 11, 13), "white")
        d.flat(oval(s * 14, -130, 6, 8), "ink")
        d.flat(oval(s * 28, -112, 8, 5), "rose", 0.8)
    d.line(line((-10, -108), (0, -100), (10, -108)), "white", 4)


def ledge(d):
    """The ledge for the paints, 7 units wide."""
    d.path(box(-352, 4, 708, 24, 6), "ink", opacity=0.14)
    d.form(box(-356, -10, 712, 22, 9), "oak", 4)
    for x in (-270, 270):
        d.form(smooth([(x - 12, 10, 0), (x + 12, 10, 0), (x + 5, 44), (x - 5, 44)]), "walnut", 2)


PICTURES = {"ButterflyBody": body, "PaintLedge": ledge}
PICTURES |= {f"{word}{name}": field(name, side) for word, side in (("Left", -1), ("Right", 1)) for name in WING}
